namespace Nivra.Game;

public sealed partial class PlayerInfoGrowUI
{
    readonly StatBox[] stats =
        [new("skills/attack_up", 156), new("skills/defence_up", 156), new("skills/heal", 156), new("skills/speed_up", 156)];

    readonly SkillSlots skills = new();
    readonly GrowthPanel growth;
    readonly Label text_Level, AffectionLevel, text_Overall;
    readonly Node levelSyncObj;

    public PlayerInfoGrowUI()
    {
        growth = new GrowthPanel([10, 100], RaiseTo, () => UpgradePopup!.Ask(card), OnClickActiveCard);
        UpgradePopup = new StarQuestion(OnClick_UpgradeOk);
        Node.Add(
            Text("Lv.", Place.TopLeft(16, 8, 48, 40), Style.Body, Align.Left, Style.Faint),
            text_Level = Text("", Place.TopLeft(60, 2, 180, 48), 36, Align.Left),
            Picture("marks/favourite", Place.TopMiddle(26, 6, 40, 40), Fit.Contain),
            AffectionLevel = Text("", Place.TopMiddle(90, 4, 72, 44), Style.Large, Align.Left),
            Picture("common_icon_power_ally", Place.TopRight(126, 4, 44, 44), Fit.Contain),
            text_Overall = Text("", Place.TopRight(4, 4, 116, 44), Style.Large, Align.Left, Style.Gold),
            Row(Place.Top(44, down: 56), gap: 8, parts: [stats[0], stats[1], stats[2], stats[3]]),
            skills.At(Place.TopMiddle(0, 108, 512, 104)),
            growth.At(Place.Bottom(164)),
            levelSyncObj = Group(Place.BottomRight(0, 0, 320, 164),
                Text(Texts.InSeat, Place.Top(76), Style.Small, color: Style.Faint, wrap: true),
                Button(Texts.LeaveSeat, Look.Plain, Place.Bottom(Style.ButtonHeight, up: 4), onClickUnEquip)));
    }

    public StarQuestion UpgradePopup { get; }
    public LevelSyncCommonPopup commonPopup { get; } = new();

    public Node ActiveButton => growth.ActiveButton;
}
