namespace Nivra.Game;

/// <summary>Who may answer the call, before the altar: the banner's guest, or one after the other of those with the brightest stars.</summary>
sealed class SummonBackdrop : Component
{
    const double Each = 8, Change = .5;

    static readonly ParticleStyle stars = new()
    {
        Sprite = "shine/glow", Rate = 6, Head = 8, Life = (3, 7), Speed = (20, 70), Angle = (80, 100), Size = (6, 20), Shape = SpawnShape.Box,
        Growth = [0, 1, .6f, 1, 0], Colors = [Color.Transparent, Color.White, Colors.Read("ffd0f0"), Color.Transparent],
    };

    readonly Image ground = Picture("", Place.Fill(), Fit.Cover), aide = Picture("", Place.BottomMiddle(0, 80, 640, 1138), Fit.Contain);
    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -330, 810, 1440), withGround: false).At(Place.Fill());
    Sequence? turns;
    int shown;

    public SummonBackdrop() => Node.Add(ground, new Particles(stars).At(Place.Fill()), aide, model);

    public void Apply(summon_Info banner)
    {
        if (shown == banner.nID + 1000 * banner.Guest()) return;
        shown = banner.nID + 1000 * banner.Guest();
        ground.Sprite = $"ui_bg_summon_{banner.nID}";
        turns?.Stop();
        turns = Node.Run(Turns(banner));
    }

    /// <summary>Sequences end when the screen is hidden.</summary>
    protected override void Deactivated() => shown = 0;

    IEnumerable<Wait> Turns(summon_Info banner)
    {
        var (row, heroines) = (banner.SummonData, banner.SummonData.OfHeroines());
        int[] all = !banner.ForEverybody() ? [banner.Guest()] : [.. row.Pool(3).Concat(row.Pool(2)).Select(card => card.nCardID)];
        if (all.Length > 1) World.Random.Shuffle(all);
        for (var i = 0; all.Length > 0; i = (i + 1) % all.Length)
        {
            Node figure = heroines ? model : aide;
            (model.Node.On, aide.Node.On) = (heroines, !heroines);
            if (heroines) model.Apply(CharacterTBL.GetData(all[i])?.SkinID ?? 0);
            else aide.Sprite = $"aide_full_{all[i]}";
            figure.Opacity = 0;
            figure.FadeTo(1, Change);
            yield return Wait.For(Each);
            if (all.Length == 1) continue;
            figure.FadeTo(0, Change);
            yield return Wait.For(Change);
        }
    }
}
