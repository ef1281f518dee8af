namespace Nivra.Game;

/// <summary>The one who waits at the end of a mode, alive and in full, with its name and its strength.</summary>
sealed class BossView : Component
{
    readonly Puppet model = new();
    readonly Image element;
    readonly Label name, power;
    readonly Node powerIcon;

    public BossView() => Node.Add(
        new Image { Sprite = "shine/glow", Color = Style.Night.Fade(.8f) }.At(Place.BottomMiddle(0, 40, 520, 120)),
        model.At(Place.Fill(bottom: 56)),
        new Box { Color = Style.Night.Fade(.75f), Radius = 24 }.At(Place.Bottom(48)),
        Row(Place.Bottom(48), gap: 8, parts: [
            element = Picture("", Place.At(0, 0, 44, 44), Fit.Contain),
            name = new Label("", Style.Large) { FitWidth = true, OutlineWidth = 3, Outline = Style.Dark }
                .At(Place.At(0, 0, 0, 48)),
            powerIcon = Picture("menu/boss", Place.At(0, 0, 40, 40), Fit.Contain),
            power = Text("", Place.At(0, 0, 96, 44), align: Align.Left)]));

    /// <summary>Not where the player chooses how strong it is, nor where it can't be beaten.</summary>
    public bool ShowsPower { init => powerIcon.On = power.Node.On = value; }

    public string BossName => name.Text;

    public void Show(eGameMode mode, int monsters)
    {
        if (MonsterSetTBL.GetData(monsters) is not { } set
            || CharacterTBL.GetData(Array.Find(set.MonsterID, id => id > 0)) is not { } boss)
        {
            Logger.E($"MonsterSetTBL not found data ID = {monsters}");
            return;
        }
        model.Figure = $"model_{boss.SkinID}";
        element.Sprite = Icons.Element(boss.Property);
        name.Text = StringTBL.GetData(boss.NameIndex);
        if (power.Node.On) power.Text = UIUtil.GetValueToString(DeckManager.I.GetMonsterPower(mode, set));
    }
}
