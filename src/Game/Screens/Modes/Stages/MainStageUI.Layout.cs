namespace Nivra.Game;

public sealed partial class MainStageUI
{
    readonly StageSelectBtn[] buttons = new StageSelectBtn[10];
    readonly RoadLine line = new();
    readonly Particles air = new(new());
    readonly UI_GoodsInfo ruby = new(), ticket = new();
    readonly Scenery ground = new();
    Label title = null!, chapter = null!, nextAreaText = null!;
    Button back = null!, previous = null!, following = null!, idleRewards = null!;
    UI_Button difficultyButton = null!;
    Node nextArea = null!, curtain = null!;
    ThemaStars rewards = null!;
    InstantBattleUI instantBattle = null!, nextAreaButton = null!;

    // What the tutorial points at.
    public Node TutoBattleReadyRect => instantBattle;
    public Node TutoBackButtonRect => back;

    protected override void Layout(Node root)
    {
        const float Bottom = 272, Up = 210;
        var pins = Group(Place.Fill());
        for (var i = buttons.Length - 1; i >= 0; i--)
        {
            var place = i;
            pins.Add((buttons[i] = new(() => SelectSubStage(place))).At(Place.At(0, 0, 0, 0)));
        }
        root.Add(
            // What the foot of the screen covers of the picture, it gains in sky above the road.
            ground.At(Place.At(0, Up, 768, 1366)),
            new Box { Color = Style.Night.Fade(.75f), Lower = Style.Night.Fade(0) }.At(Place.Top(220)),
            line.At(Place.At(0, 0, 0, 0)), air.At(Place.Fill()), pins,
            curtain = new Box { Color = Style.Night }.At(Place.Fill()),
            back = IconButton("buttons/back", Place.TopLeft(16, 16, 64, 64), Leave),
            chapter = new Label("", Style.Small) { OutlineWidth = 3, Outline = Style.Dark }.At(Place.Top(28, down: 12, side: 240)),
            title = new Label("", 40) { OutlineWidth = 4, Outline = Style.Dark, Shrink = true }.At(Place.Top(52, down: 40, side: 184)),
            Pressable(Place.TopRight(16, 24, 160, 48), GlobalUI.Get<TopbarUI>().OnShopRuby, ruby.At(Place.Fill())),
            previous = IconButton("buttons/arrow_left", Place.BottomLeft(8, Bottom + 16, 64, 64), OnBackStage),
            following = IconButton("buttons/arrow_right", Place.BottomRight(8, Bottom + 16, 64, 64), OnNextStage),
            Group(Place.Bottom(Bottom),
                Picture("panels/bottom_bar", Place.Fill()),
                rewards = new ThemaStars().At(Place.Top(128, down: 12, side: 12)),
                difficultyButton = Button("", Look.Secondary, Place.BottomLeft(16, 28, 152, Style.ButtonHeight), OnClickDifficultyButton),
                idleRewards = IconButton("items/chest_gold", Place.BottomRight(24, 20, 88, 88), OnThemaRewardPopUp),
                instantBattle = new InstantBattleUI(() => StageStart(NextStage!.ReferenceID)).At(Place.BottomMiddle(16, 16, 360, 100)),
                ticket.At(Place.BottomMiddle(16, 108, 140, 40)),
                nextArea = Group(Place.BottomMiddle(16, 12, 400, 120),
                    nextAreaText = Text("", Place.Fill(), color: Style.Gold),
                    nextAreaButton = new InstantBattleUI(OnNextStage, Texts.NewRoad, "menu/stages").At(Place.Fill(top: 12)))));
        curtain.Opacity = 0;
        curtain.Touchable = false;
        ground.Node.Attach(new Blocker());
    }
}
