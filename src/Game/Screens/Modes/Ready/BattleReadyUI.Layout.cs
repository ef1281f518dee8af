/*
 * Builds the screen before a battle, from top to bottom: the opponents, the power bar, the
 * player's formation in two rows, and the cards to choose from above the start buttons. Layout
 * stacks these by heights that build on each other, and ties each control to its handler. Fields
 * marked null! get their nodes only here, so nothing may use them before Layout has run.
 */
namespace Nivra.Game;

public sealed partial class BattleReadyUI
{
    /// <summary>
    /// Holds nulls until the loop in Layout fills it; the index is the place in the team.
    /// </summary>
    readonly TeamSlot[] slots = new TeamSlot[DeckManager.Places];
    readonly OpponentTeam opponents = new();
    readonly Scenery ground = new();
    readonly UI_GoodsInfo ruby = new();
    readonly WaveMarks monsterMarks = new(12);
    readonly Image[] starMarks = [Star(), Star(), Star()];
    Label title = null!, monsterSetName = null!, whyNobody = null!;
    Node starRow = null!, monsterSet = null!, nobody = null!;
    /// <summary>
    /// Two pairs of arrows: those by the opponents call StepSet, those beside the formation call
    /// Step, with -1 for back and 1 for on.
    /// </summary>
    Button previousSet = null!, nextSet = null!, previousDeck = null!, nextDeck = null!;
    PowerBar power = null!;
    /// <summary>
    /// The callback drops the chosen value, so ShowElement has to read the choice for itself.
    /// </summary>
    Filter elements = null!;
    Grid<CardData, DeckInvenCardCell> list = null!;
    Toggle skipBox = null!;
    /// <summary>
    /// Its Decision holds for a paid encounter, for waiting advice, or while cards are listed and
    /// the team still has a free place. Both halves of that last condition count: an empty list
    /// does not ask for more cards.
    /// </summary>
    InstantBattleUI start = null!;
    UI_Button auto = null!;

    // What the tutorial points at.
    public Node TutoBattleStartRect => start;
    public Node TutoAutoSetRect => auto;

    protected override void Layout(Node root)
    {
        const float Gap = 12, Foot = 120, Theirs = 92;
        // Each height starts where the one before ends, so a change to one moves all that follows.
        // Line is also where the red background gives way to the blue one.
        const float Line = Theirs + OpponentTeam.Height + Gap, Ours = Line + PowerBar.Height + Gap;
        // Bench is the top of the card area, one gap below the second row.
        const float Rows = 2 * TeamSlot.Height + Gap, Bench = Ours + Rows + Gap;
        // Has room for two rows of three; a seventh place would fall into a third row, over the
        // bench.
        var formation = Group(Place.TopMiddle(0, Ours, 3 * TeamSlot.Width + 2 * Gap, Rows)).Decides();
        for (var i = 0; i < slots.Length; i++)
        {
            // The handlers need a copy of their own: they would all share the loop's i, which has
            // run past the last slot by the time one is pressed.
            var place = i;
            // Three to a row from the left: place 4 comes to column 1 of row 1. Places 0 to 2 are
            // thus the front row.
            var (x, y) = (i % 3 * (TeamSlot.Width + Gap), i / 3 * (TeamSlot.Height + Gap));
            slots[i] = new TeamSlot(i, () => OnClick_DeckCard(place), () => OnClickEmptySlot(place))
                .At(Place.TopLeft(x, y, TeamSlot.Width, TeamSlot.Height));
            formation.Add(slots[i]);
        }

        // The card panel keeps Foot free at its bottom, which is exactly the height of the group
        // with the two buttons; both must change together.
        root.Add(
            ground,
            new Box { Color = Style.Night.Fade(.75f), Lower = Style.Night.Fade(0) }.At(Place.Top(176)),
            new Box { Color = Colors.Read("5a1030").Fade(0), Lower = Colors.Read("5a1030").Fade(.55f) }.At(Place.Top(Line)),
            new Box { Color = Colors.Read("16307a").Fade(.6f), Lower = Style.Night.Fade(.5f) }.At(Place.Fill(top: Line)),
            new Ways(Leave, goHome: OnClick_Home),
            ruby.At(Place.TopRight(16, 16, 144, 48)),
            IconButton("buttons/help", Place.TopRight(20, 80, 56, 56), () => GlobalUI.Get<BattleGuidePopup>().Apply()),
            title = Heading("", Place.Top(44, down: 10, side: 168)),
            starRow = Row(Place.TopMiddle(0, 52, 120, 32), gap: 4, parts: [.. starMarks]),

            opponents.At(Place.Top(OpponentTeam.Height, down: Theirs)),
            monsterSet = Group(Place.TopRight(8, 312, 112, 80),
                Picture("panels/dark_panel", Place.Fill()),
                monsterSetName = Strong("", Place.Top(36, down: 8, side: 8)),
                monsterMarks.At(Place.Bottom(20, up: 14)),
                previousSet = IconButton("buttons/arrow_left", Place.TopMiddle(-28, -56, 48, 48), () => StepSet(-1)),
                nextSet = IconButton("buttons/arrow_right", Place.TopMiddle(28, -56, 48, 48), () => StepSet(1))),
            power = new PowerBar(OnClick_TeamBuffPopup).At(Place.Top(PowerBar.Height, down: Line)),

            RowName(Texts.FrontRow, Ours + TeamSlot.Height / 2),
            RowName(Texts.BackRow, Ours + Rows - TeamSlot.Height / 2),
            previousDeck = IconButton("buttons/arrow_left", Place.TopLeft(32, Ours + Rows / 2 - 32, 64, 64), () => Step(-1)),
            nextDeck = IconButton("buttons/arrow_right", Place.TopRight(32, Ours + Rows / 2 - 32, 64, 64), () => Step(1)),

            Group(Place.Fill(top: Bench),
                Picture("panels/bottom_bar", Place.Fill()),
                elements = Filter.Elements(Place.TopLeft(20, 14, 400, 56), _ => ShowElement()),
                skipBox = CheckBox(Texts.ClearAtOnce, Place.TopRight(16, 18, 250, 48), OnClickSkipBox).Decides(),
                Panel(Place.Fill(8, 76, 8, Foot),
                    list = Grid<CardData, DeckInvenCardCell>(Place.Fill(4, 2, 4, 2), 6, new(108, 135), gap: 6),
                    nobody = Group(Place.Fill(),
                        new Image("menu/cards") { Color = Color.White.Fade(.5f) }.At(Place.At(0, 24, 80, 80)),
                        whyNobody = Text("", Place.At(0, -44, 640, 32), Style.Small, color: Style.Faint)))),
            formation,
            Group(Place.Bottom(Foot),
                auto = Button(Texts.AutoTeam, Look.Secondary, InstantBattleUI.Left, OnClickAutoDeck).Decides(),
                start = new InstantBattleUI(OnStartGameReady).At(InstantBattleUI.Right)));
        // Who wins with a full team knows the way; anybody else may have missed that there is something to do here.
        start.Node.Attach(new Decision
        {
            When = () => encounter.IsPaid || Advice.Waits || list.Items.Count > 0 && team.Cards.Count < DeckManager.Places,
        });
        // Has to follow root.Add, because list and start are assigned while its arguments are
        // built.
        list.Chosen = OnClick_InvenCard;
        start.battleButton.Sound = "snd_ui_battle_start";
        ground.Node.Attach(new Blocker());
    }

    /// <summary>
    /// Takes the middle of a row, and 16 is half the label's height. The back row's middle is
    /// counted up from the end of Rows, half a slot, which spares adding the gap.
    /// </summary>
    static Node RowName(int name, float middle) => Group(Place.TopLeft(24, middle - 16, 80, 32),
        new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.Fill()),
        Text(name, Place.Fill(8, 0, 8, 0), 18, color: Style.Faint));

    /// <summary>
    /// Makes a new image at each call, with no picture yet; the three marks need one node each.
    /// </summary>
    static Image Star() => Picture("", Place.At(0, 0, 32, 32), Fit.Contain);
}
