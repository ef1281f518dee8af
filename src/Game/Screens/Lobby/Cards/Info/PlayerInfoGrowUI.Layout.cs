namespace Nivra.Game;

public sealed partial class PlayerInfoGrowUI
{
    readonly Label[] stats = new Label[4];
    readonly SkillSlots skills = new();
    readonly GrowthPanel growth;
    readonly Label text_Level, text_Overall;
    readonly Node levelSyncObj;

    public PlayerInfoGrowUI()
    {
        growth = new GrowthPanel([10, 100], RaiseTo, () => UpgradePopup!.Ask(card), OnClickActiveCard);
        UpgradePopup = new StarQuestion(OnClick_UpgradeOk);
        (int Name, string Icon)[] rows = [(Texts.Attack, "skills/attack_up"), (Texts.Defence, "skills/defence_up"), (Texts.Health, "skills/heal"), (Texts.Speed, "skills/speed_up")];
        Node.Add(
            Text("Lv.", Place.TopLeft(4, 8, 48, 40), Style.Body, Align.Left, Style.Faint),
            text_Level = Text("", Place.TopLeft(48, 2, 180, 48), 36, Align.Left),
            Picture("common_icon_power_ally", Place.TopRight(160, 4, 44, 44), Fit.Contain),
            text_Overall = Text("", Place.TopRight(4, 4, 152, 44), Style.Large, Align.Right, Style.Gold),
            Row(Place.Top(44, down: 56), gap: 8, parts: [.. rows.Select((row, i) => Group(Place.At(0, 0, 156, 40),
                Picture("panels/dark_panel", Place.Fill()), Picture(row.Icon, Place.MiddleLeft(6, 0, 30, 30), Fit.Contain),
                stats[i] = Text("", Place.Fill(left: 40, right: 12), 22, Align.Right)))]),
            skills.At(Place.TopMiddle(0, 108, 512, 104)),
            growth.At(Place.Bottom(164)),
            levelSyncObj = Group(Place.BottomRight(0, 0, 320, 164),
                Text(Texts.InSeat, Place.Top(76), Style.Small, color: Style.Faint, wrap: true),
                Button(Texts.LeaveSeat, Look.Plain, Place.Bottom(Style.ButtonHeight, up: 4), onClickUnEquip)));
    }

    public StarQuestion UpgradePopup { get; }

    public Node ActiveButton => growth.ActiveButton;
}
