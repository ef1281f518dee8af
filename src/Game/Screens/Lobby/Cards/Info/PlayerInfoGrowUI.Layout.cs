namespace Nivra.Game;

public sealed partial class PlayerInfoGrowUI
{
    readonly Label[] stats = new Label[4];
    readonly SkillSlots skills = new();
    readonly StateDetailListItem[] changes = [new(), new(), new(), new()];
    readonly LevelRaiser raiser;
    Label text_Level = null!, text_Overall = null!;
    Node GrowGroup = null!, ActiveGroup = null!, levelUpObj = null!, levelSyncObj = null!, topLevel = null!;
    Costs costs = null!;
    PiecePicture piece = null!, activePiece = null!;
    PieceGauge pieces = null!, activePieces = null!;
    UI_Button btn_Upgrade = null!, btn_ActiveCard = null!;
    UI_StarInfo UP_CurrentStar = null!, UP_ResultStar = null!;

    public PlayerInfoGrowUI()
    {
        raiser = new LevelRaiser([10, 100], RaiseTo);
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
            GrowGroup = Group(Place.Bottom(164), Pieces(), Level()),
            ActiveGroup = Group(Place.Bottom(164),
                activePiece = new PiecePicture().At(Place.MiddleLeft(16, 0, 128, 128)),
                activePieces = new PieceGauge().At(Place.TopRight(8, 20, 472, 40)),
                btn_ActiveCard = Button(Texts.Activate, Look.Gold, Place.BottomRight(8, 8, 472, Style.ButtonHeight), OnClickActiveCard)));
        UpgradePopup = UpgradeQuestion();
        UpgradePopup.Hide();
    }

    /// <summary>Asks before a star is added; it covers the whole screen.</summary>
    public Node UpgradePopup { get; }

    public Node ActiveButton => btn_ActiveCard;

    /// <summary>What makes her shine brighter.</summary>
    Node Pieces() => Group(Place.Left(320),
        piece = new PiecePicture().At(Place.TopLeft(0, 0, 76, 76)),
        pieces = new PieceGauge().At(Place.TopRight(0, 24, 236, 32)),
        btn_Upgrade = Button(Texts.AddStar, Look.Secondary, Place.Bottom(Style.ButtonHeight, up: 4), OnClick_Upgrade));

    Node Level() => Group(Place.Right(320),
        levelUpObj = Group(Place.Fill(),
            costs = new Costs().At(Place.Top(76)), topLevel = Text(Texts.TopLevel, Place.Top(76), color: Style.Gold), raiser.At(Place.Bottom(Style.ButtonHeight, up: 4))),
        levelSyncObj = Group(Place.Fill(),
            Text(Texts.InSeat, Place.Top(76), Style.Small, color: Style.Faint, wrap: true),
            Button(Texts.LeaveSeat, Look.Plain, Place.Bottom(Style.ButtonHeight, up: 4), onClickUnEquip)));

    Node UpgradeQuestion() => Popup(Texts.AddStar, 608, 608, () => CloseUpgradePopup(),
        UP_CurrentStar = new UI_StarInfo(36, big: true).At(Place.TopLeft(0, 8, 232, 40)),
        Picture("buttons/arrow_right", Place.TopMiddle(0, 6, 44, 44), Fit.Contain),
        UP_ResultStar = new UI_StarInfo(36, big: true).At(Place.TopRight(0, 8, 232, 40)),
        Column(Place.Top(256, down: 80), gap: 8, parts: [.. changes.Select(row => row.At(Place.Top(56)).Node)]),
        Button(Texts.Cancel, Look.Plain, Place.BottomLeft(0, 0, 264, Style.ButtonHeight), () => CloseUpgradePopup()),
        Button(Texts.AddStar, Look.Gold, Place.BottomRight(0, 0, 264, Style.ButtonHeight), OnClick_UpgradeOk));
}
