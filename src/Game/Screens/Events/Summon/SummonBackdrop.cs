namespace Nivra.Game;

/// <summary>Who may answer the call, before the altar: the banner's guest, or one after the other of those with the brightest stars.</summary>
sealed class SummonBackdrop : Component
{
    const double Each = 8, Change = .5;

    readonly Scenery ground = new();
    readonly Image aide = Picture("", Place.BottomMiddle(-8, 488, 432, 768), Fit.Contain);
    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -370, 756, 1344), withGround: false).At(Place.Fill());
    Sequence? turns;
    int shown;

    public SummonBackdrop() => Node.Add(ground, new Particles(SummonSparks.Rising(1)).At(Place.Fill()), aide, model);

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
        int[] all = !banner.ForEverybody() ? [banner.Guest()] : [.. row.Pool(3).Select(card => card.nCardID)];
        World.Random.Shuffle(all.AsSpan());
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
