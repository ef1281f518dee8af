namespace Nivra.Game;

public sealed partial class BattleReadyUI
{
    readonly TeamSlot[] slots = new TeamSlot[DeckManager.Places];
    readonly OpponentTeam opponents = new();
    readonly Scenery ground = new();
    Label title = null!, monsterSetName = null!, deckName = null!, nobody = null!, opponentName = null!;
    Node starRow = null!, monsterSet = null!, formation = null!, deckPlate = null!;
    Button previousSet = null!, nextSet = null!, previousDeck = null!, nextDeck = null!;
    PowerBar power = null!;
    Filter elements = null!;
    Grid<CardData, DeckInvenCardCell> list = null!;
    Toggle skipBox = null!;
    InstantBattleUI start = null!;
    UI_Button auto = null!;

    // What the tutorial points at.
    public Node TutoBattleStartRect => start;
    public Node TutoAutoSetRect => auto;

    protected override void Layout(Node root)
    {
        const float Gap = 8, Foot = 112;
        formation = Group(Place.TopMiddle(0, 420, 3 * TeamSlot.Width + 2 * Gap, 2 * TeamSlot.Height + Gap));
        for (var i = 0; i < slots.Length; i++)
        {
            var place = i;
            slots[i] = new TeamSlot(i, () => OnClick_DeckCard(place), () => OnClickEmptySlot(place), OnDrop)
                .At(Place.TopLeft(i % 3 * (TeamSlot.Width + Gap), i / 3 * (TeamSlot.Height + Gap), TeamSlot.Width, TeamSlot.Height));
            formation.Add(slots[i]);
        }

        root.Add(
            ground,
            new Box { Color = Style.Night.Fade(.8f), Lower = Style.Night.Fade(.25f) }.At(Place.Top(340)),
            new Box { Color = Style.Night.Fade(.25f), Lower = Style.Night.Fade(.85f) }.At(Place.Fill(top: 340)),
            IconButton("buttons/back", Place.TopLeft(16, 12, 64, 64), Leave),
            IconButton("buttons/home", Place.TopRight(16, 12, 64, 64), GlobalUI.GoToHome),
            IconButton("buttons/help", Place.TopLeft(20, 92, 56, 56), () => GlobalUI.Get<BattleGuidePopup>().Apply()),
            title = Heading("", Place.Top(44, down: 10, side: 96)),
            starRow = Row(Place.TopMiddle(0, 52, 120, 32), gap: 4, parts: [Star(), Star(), Star()]),

            opponentName = Count(Place.TopMiddle(0, 56, 400, 32), Style.Body, Align.Middle),
            opponents.At(Place.TopMiddle(0, 92, 400, 256)),
            monsterSet = Group(Place.TopRight(24, 200, 80, 44), Picture("panels/currency_pill", Place.Fill()), monsterSetName = Text("", Place.Fill()),
                previousSet = IconButton("buttons/arrow_left", Place.TopMiddle(-26, 48, 48, 48), () => StepSet(-1)),
                nextSet = IconButton("buttons/arrow_right", Place.TopMiddle(26, 48, 48, 48), () => StepSet(1))),
            power = new PowerBar(OnClick_TeamBuffPopup).At(Place.Top(60, down: 354, side: 12)),

            previousDeck = IconButton("buttons/arrow_left", Place.TopLeft(56, 536, 64, 64), () => Step(-1)),
            nextDeck = IconButton("buttons/arrow_right", Place.TopRight(56, 536, 64, 64), () => Step(1)),
            formation,

            Panel(Place.Fill(8, 748, 8, Foot),
                elements = Filter.Elements(Place.TopLeft(16, 16, 400, 56), _ => ShowTeam()),
                list = Grid<CardData, DeckInvenCardCell>(Place.Fill(8, 80, 8, 4), 5, new(130, 162)),
                skipBox = CheckBox(Texts.ClearAtOnce, Place.TopRight(12, 20, 250, 48), OnClickSkipBox),
                nobody = Text(Texts.NobodyFits, Place.Fill(24, 72, 24, 4), color: Style.Faint, wrap: true)),
            deckPlate = Group(Place.TopMiddle(0, 722, 152, 44), Picture("panels/currency_pill", Place.Fill()), deckName = Text("", Place.Fill())),
            Group(Place.Bottom(Foot),
                auto = Button(Texts.AutoTeam, Look.Secondary, Place.BottomLeft(16, 16, 200, 80), OnClickAutoDeck),
                start = new InstantBattleUI(OnStartGameReady).At(Place.BottomRight(16, 12, 464, 92))));
        list.Chosen = OnClick_InvenCard;
        start.battleButton.Sound = "snd_ui_battle_start";
        ground.Node.Attach(new Blocker());
    }

    static Image Star() => Picture("", Place.At(0, 0, 32, 32), Fit.Contain);
}
