namespace Nivra.Game;

public sealed partial class StageInfoPopup
{
    readonly OpponentTeam opponents = new();
    readonly Image[] stars = new Image[3];
    readonly RewardRow rewards = new(4);
    readonly Node[] taken = new Node[4];
    readonly UI_GoodsInfo ticket = new();
    readonly IdleRates rates = new();
    Label title = null!, note = null!, power = null!;
    Image buff = null!;
    Button box = null!;
    Node idle = null!;
    InstantBattleUI startButton = null!;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < stars.Length; i++) stars[i] = Picture("", Place.At(0, 0, 56, 56), Fit.Contain);
        for (var i = 0; i < taken.Length; i++)
            rewards.Items[i].Node.Add(taken[i] = Group(Place.Fill(), new Box { Color = Style.Shade.Fade(.6f), Radius = 18 }.At(Place.Fill(2, 2, 2, 2)),
                Picture("marks/done", Place.At(0, 0, 64, 64), Fit.Contain)));

        root.Add(Popup(out title, 640, 912, Leave,
            Row(Place.Top(56), gap: 4, parts: [stars[0], stars[1], stars[2]]),
            note = Text("", Place.Top(32, down: 60), color: Style.Gold),
            Panel(Place.Top(284, down: 100),
                opponents.At(Place.At(0, 0, 400, 256)),
                buff = Picture("", Place.TopLeft(12, 12, 72, 72), Fit.Contain),
                Picture("menu/boss", Place.TopLeft(26, 96, 44, 44), Fit.Contain),
                power = Text("", Place.TopLeft(4, 140, 88, 32))),
            Text(Texts.FirstRewards, Place.Top(32, down: 396), color: Style.Faint),
            rewards.At(Place.Top(112, down: 432)),
            box = IconButton("items/chest_gold", Place.TopMiddle(0, 560, 88, 88), OnClickRandomBoxItemButton),
            idle = Group(Place.Top(104, down: 560), Text(Texts.IdleHere, Place.Top(32), color: Style.Faint)),
            startButton = new InstantBattleUI(OnSelectBattleReadyButton).At(Place.BottomMiddle(0, 8, 432, 104)),
            ticket.At(Place.BottomMiddle(0, 116, 140, 40))));
        idle.Add(rates.At(Place.Bottom(64)));
    }
}
