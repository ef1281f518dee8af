/*
 * Builds the popup's tree: stars, a view of the ground with the opponents, the prizes, and the
 * start button. What differs between stages is kept in fields, for Apply, ShowTitle and
 * ShowRewards to fill in. view, prizes, box and idle are separate nodes because ShowRewards moves
 * or hides them by kind of stage.
 */
namespace Nivra.Game;

public sealed partial class StageInfoPopup
{
    readonly OpponentTeam opponents = new();
    readonly Image[] stars = new Image[3];
    readonly RewardRow rewards = new(4);
    readonly UI_GoodsInfo ticket = new() { Prefix = "x" };
    readonly IdleRates rates = new();
    Label title = null!, note = null!, power = null!, prizesName = null!;
    Image buff = null!, place = null!;
    Button box = null!;
    Node view = null!, prizes = null!, idle = null!;
    InstantBattleUI startButton = null!;

    protected override void Layout(Node root)
    {
        // The stars have to exist before the tree is built, since Row takes them as its parts.
        // Their sprites stay blank until ShowTitle sets them.
        for (var i = 0; i < stars.Length; i++) stars[i] = Picture("", Place.At(0, 0, 56, 56), Fit.Contain);

        root.Add(Popup(out title, 656, 968, Leave,
            Row(Place.Top(56), gap: 4, parts: [stars[0], stars[1], stars[2]]),
            Text(Texts.AboutStars, Place.Top(28, down: 60), Style.Small, color: Style.Faint),
            view = Glimpse(Place.Top(360, down: 104), "masks/stage", out place,
                new Box { Color = Style.Night.Fade(.1f), Lower = Style.Night.Fade(.55f) }.At(Place.Fill()),
                opponents.At(Place.Top(OpponentTeam.Height, down: 20)),
                Group(Place.Bottom(56, up: 4),
                    new Box { Color = Style.Shade.Fade(.75f) }.At(Place.Fill()),
                    buff = Picture("", Place.MiddleRight(16, 0, 48, 48), Fit.Contain),
                    power = Text("", Place.Right(120, from: 72), 28, Align.Right),
                    note = Text("", Place.Fill(left: 24, right: 200), Style.Small, Align.Left))),
            prizes = Group(Place.Fill(),
                prizesName = Text("", Place.Top(32, down: 476), color: Style.Faint),
                rewards.At(Place.Top(112, down: 512))),
            box = IconButton("items/chest_gold", Place.TopMiddle(0, 644, 88, 88), OnClickRandomBoxItemButton),
            idle = Group(Place.Top(96, down: 632), Text(Texts.IdleHere, Place.Top(28), Style.Small, color: Style.Faint)),
            startButton = new InstantBattleUI(OnSelectBattleReadyButton).At(InstantBattleUI.Alone),
            ticket.At(Place.BottomRight(0, 44, 112, 40))));
        // The rates join the group of their heading, so switching idle off hides both.
        idle.Add(rates.At(Place.Bottom(64)));
        // Glimpse hands place out while the tree is built, so this can only follow root.Add.
        place.Part = new(0, .45f, 1, .4f);
        // Both rows end above the strip with the power.
        opponents.Node.Scale = new(.9f);
    }
}
