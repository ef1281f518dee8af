/*
 * Builds the node tree of the campaign screen and keeps in fields the nodes that ShowTheme,
 * ShowDifficulty and ShowWayOn later fill, show or hide. Touches go from here to the class's
 * handlers: the map calls SelectSubStage, the arrows change the theme, and the large button starts
 * the next stage.
 */
namespace Nivra.Game;

public sealed partial class MainStageUI
{
    readonly UI_GoodsInfo ruby = new(() => GlobalUI.Get<TopbarUI>().OnShopRuby()), ticket = new() { Prefix = "x" };
    /// <summary>
    /// The fields set to null! get their values in Layout and must not be read before it has run.
    /// </summary>
    StageMap map = null!;
    Label title = null!, chapter = null!, nextAreaText = null!;
    Button previous = null!, following = null!, idleRewards = null!;
    UI_Button difficultyButton = null!;
    Node nextArea = null!, curtain = null!;
    ThemaStars rewards = null!;
    InstantBattleUI instantBattle = null!, nextAreaButton = null!;

    // What the tutorial points at.
    public Node TutoBattleReadyRect => instantBattle;

    protected override void Layout(Node root)
    {
        const float Bottom = StageMap.Foot;
        // The curtain stands after the map and before the controls, so Travel darkens the map
        // alone. nextArea and instantBattle share one place, and ShowWayOn never shows both; it
        // also hides instantBattle when there is no next stage, on which the NextStage! in its
        // callback relies.
        root.Add(
            map = new StageMap(SelectSubStage),
            curtain = new Box { Color = Style.Night }.At(Place.Fill()),
            new Ways(Leave, home: false),
            chapter = new Label("", Style.Small) { OutlineWidth = 3, Outline = Style.Dark }
                .At(Place.Top(28, down: 12, side: 240)),
            title = new Label("", 40) { OutlineWidth = 4, Outline = Style.Dark, Shrink = true }
                .At(Place.Top(52, down: 40, side: 184)),
            ruby.At(Place.TopRight(16, 24, 160, 48)),
            previous = IconButton("buttons/arrow_left", Place.BottomLeft(8, Bottom + 16, 64, 64), OnBackStage),
            following = IconButton("buttons/arrow_right", Place.BottomRight(8, Bottom + 16, 64, 64), OnNextStage),
            Group(Place.Bottom(Bottom),
                Picture("panels/bottom_bar", Place.Fill()),
                rewards = new ThemaStars().At(Place.Top(128, down: 12, side: 12)),
                difficultyButton = Button("", Look.Secondary, Place.BottomLeft(16, 28, 148, Style.ButtonHeight),
                    OnClickDifficultyButton).Marked(OtherDifficultyWaits),
                idleRewards = IconButton("items/chest_gold", Place.BottomRight(44, 20, 88, 88), OnThemaRewardPopUp),
                instantBattle = new InstantBattleUI(() => StageStart(NextStage!.ReferenceID)).At(InstantBattleUI.Alone),
                ticket.At(Place.BottomRight(16, 40, 140, 48)),
                nextArea = Group(InstantBattleUI.Alone,
                    nextAreaText = Text("", Place.Fill(), color: Style.Gold),
                    nextAreaButton = new InstantBattleUI(OnNextStage, Texts.NewRoad, "menu/stages").At(Place.Fill()))));
        var corner = Place.TopRight(-4, -4, 28, 28);
        // Each arrow is marked when rewards wait on its side: on theme 3, one in theme 1 marks the
        // left arrow and one in theme 5 the right. The conditions read difficulty and theme when
        // they run, so they follow the player from place to place.
        previous.Node.Add(new IssueMark(() => Progress.GetRewardThemas(difficulty).Any(number => number < theme)).At(corner));
        following.Node.Add(new IssueMark(() => Progress.GetRewardThemas(difficulty).Any(number => number > theme)).At(corner));
        curtain.Opacity = 0;
        // The curtain fills the screen even at opacity 0, so it must let touches through to the
        // map.
        curtain.Touchable = false;
    }
}
