/*
 * Checks the ways cards are marked, listed and picked: selling, teams, leaders, filters, lending
 * and the pool of card widgets. The constructor opens the assets and enters the preview, and the
 * tests then read the inventory and the first team from the managers' singletons. Some tests tap
 * through Pointer after letting Stage frames pass, others call SelectCard or the panel's methods
 * directly. Afterwards they compare the records with the pictures and labels on show. Where one
 * choice has a class for records and another for widgets, the same steps go through both and must
 * agree.
 */
using static Nivra.Game.LIST_CARD_STATE;

namespace Nivra.Game.Tests;

/// <summary>Cards with their marks, the lists from which they are picked, and what they are picked for.</summary>
[Collection("stage")]
public sealed class PickingTests
{
    /// <summary>
    /// xUnit builds a new instance for each case, so this runs before each row of a theory too. The
    /// shared collection keeps test classes that use the same static stage from running side by
    /// side.
    /// </summary>
    public PickingTests()
    {
        Assets.Open(Assets.Folder());
        Preview.Enter();
    }

    static List<CardData> All => InventoryManager.I.Invenlist;
    static List<CardData> Team => DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1);
    /// <summary>
    /// First throws when no card with a key above 1 is out of use, so a test that needs a free card
    /// stops here instead of passing emptily.
    /// </summary>
    static CardData Free() => All.First(card => card.CardKey > 1 && !card.IsUse());

    /// <summary>
    /// Takes a widget from the pool under the popup canvas and binds it to the record, so that
    /// later checks of marks see what this record shows.
    /// </summary>
    static Card OnShow(CardData record)
    {
        var card = InvenCardObjectPool.Get(Stage.Find("PopupCanvas")!);
        card.ApplyData(record);
        return card;
    }

    static int Count(Node part, string sprite) => Tour.Shown<Image>(part).Count(image => image.Sprite == sprite);
    static bool IsChecked(Node card) => Count(card, "marks/done") > 0;
    /// <summary>
    /// Both halves are needed: the text alone could stand elsewhere on the stage, and the popup
    /// alone could be saying something else.
    /// </summary>
    static bool Told(int text) => GlobalUI.IsShown(UI_TYPE.PopupOk) && Tour.CanRead(text);

    /// <summary>
    /// The marks are a format pattern: {0} becomes the word for a team, {1} the arena mark. Deck 0
    /// is shown as team 1, so star 3 in deck 0 reads "+3", then the team word with 1. A deck of -1
    /// leaves the record without a team, and a star of 0 adds no label.
    /// </summary>
    [Theory]
    [InlineData(0, -1, "")]
    [InlineData(3, 0, "+3|{0} 1")]
    [InlineData(12, 5, "+12|{1}")]
    public void ACardShowsHerBirthHerAddedStarsAndHerTeam(int star, int deck, string marks)
    {
        var record = new CardData(All.First(card => card.BaseData.BoneStar == 4).BaseData.ReferenceID, 9, false) { Star = star };
        if (deck >= 0) record.SetSlotIndex((DECK_INDEX)deck, 0);
        var card = OnShow(record);
        // Star counts only what was added, so the four small stars from BoneStar stay four even
        // when Star is 12.
        Assert.Equal(4, Count(card, "star_small_on_1"));
        // Empty labels and the level are dropped, which leaves the added stars and the team mark
        // in the order they are shown.
        var words = Tour.Shown<Label>(card).Select(label => label.Text).Where(text => text != "" && !text.Contains("Lv."));
        Assert.Equal(string.Format(marks, Kit.Say(Texts.TeamNumber), Kit.Say(Texts.ArenaTeamMark)), string.Join('|', words));
    }

    /// <summary>
    /// Goes through the mixes of six elements and compares the effects the popup lights with those
    /// the deck manager grants. A mix that earns nothing gives null there, which becomes an empty
    /// list, so no effect may be lit.
    /// </summary>
    [Fact]
    public void TeamEffectsLightWhatEachMixOfElementsEarns()
    {
        var popup = GlobalUI.Get<TeamBuffPopup>();
        foreach (var mix in Mixes(6, PROPERTY.FIRE))
        {
            // One element gives the same record each time, so a mix of six equal elements is one
            // card six times over.
            CardData[] cards = [.. mix.Select(element => All.First(card => card.BaseData.Property == element))];
            popup.ApplyData(cards);
            // An earned effect is told by its ink colour; the percent sign leaves out headings and
            // other labels in that colour.
            var lit = Tour.Shown<Label>(popup).Where(label => label.Color == Style.Ink && label.Text.Contains('%'));
            var earned = DeckManager.I.GetTeamBuffData(cards)?.Ups ?? [];
            // Both sides are sorted because only the set of effects matters. One label can hold
            // several effects with three spaces between them, so it is split first.
            Assert.Equal(earned.Select(up => $"{AideData.GetStateTypeText(up.Stat)} +{up.Percent}%").Order(),
                lit.SelectMany(label => label.Text.Split("   ")).Order());
        }

        // Picks an element no lower than the last one and puts it before each mix of the remaining
        // cards, so a mix comes once and not again in another order. Zero cards must give one
        // empty mix rather than none, or the recursion would yield nothing at all.
        static IEnumerable<IEnumerable<PROPERTY>> Mixes(int cards, PROPERTY first) => cards == 0 ? [[]]
            : from element in Enum.GetValues<PROPERTY>()
              where element >= first && element <= PROPERTY.DARK
              from others in Mixes(cards - 1, element)
              select others.Prepend(element);
    }

    [Fact]
    public void TheGalleryShowsARowOfChances()
    {
        baseUI.Load<Gallery>(Stage.Scene).Sample();
        Sandbox.Settle();
        // 1 / 14 is 0.0714285…, hence 7.143%. The chance is the last label on a card, and a row
        // with fewer cards than InARow fails the comparison.
        Assert.Equal(Enumerable.Repeat("7.143%", SummonRateCard.InARow), // one of fourteen
            Tour.Shown<SummonRateCard>().Take(SummonRateCard.InARow).Select(card => Tour.Shown<Label>(card).Last().Text));
    }

    [Fact]
    public void TheListOfSixShowsOnlyWhoIsOwned()
    {
        var list = new InvenSlot();
        Stage.Find("PopupCanvas")!.Add(list.At(Place.Fill()));
        // Four records come from the inventory and the fifth is made here with key 0. The list
        // counts five entries but shows a frame for only four.
        list.Fill([.. All.Where(card => card.Star > 0).Take(4), new CardData(All[0].BaseData.ReferenceID, 0, false)]);
        Sandbox.Settle();
        Assert.Equal((5, 4), (list.Count, Tour.Shown<CardFrame>(list).Count()));
    }

    /// <summary>
    /// Half a second without movement picks the card; 1.2 seconds is too long, and a drag of 120 is
    /// no longer still, however short the press.
    /// </summary>
    [Theory]
    [InlineData(.5, 0, 1)]
    [InlineData(1.2, 0, 0)]
    [InlineData(.5, 120, 0)]
    public void OnlyAShortStillPressPicksACard(double seconds, float drag, int picks)
    {
        var (screen, picked) = (baseUI.Load<Inven_CardGrouUI>(Stage.Find("SubCanvas")!), 0);
        // The handler only counts, so the test sees a pick without opening the detail screen.
        screen.ShowCardDetailUI = _ => picked++;
        screen.OnEnter();
        Stage.Frame(.05);
        var at = screen.Node.GetBelow<InvenCard>()!.Node.Center;
        Pointer.Move(at);
        Pointer.Press();
        // Time passes only through frames, so the press is held by stepping .05 at a time. The
        // drag comes after the hold and before the release.
        for (var time = 0.0; time < seconds; time += .05) Stage.Frame(.05);
        Pointer.Move(at + new Vector2(0, drag));
        Pointer.Release();
        Assert.Equal(picks, picked);
    }

    [Fact]
    public void TheInventorysPanelRefusesMonstersAndAsksForRoom()
    {
        // The card is added before the screen is loaded, so that the list has a cell for key 900
        // to tap.
        InventoryManager.I.NewCard(900, 30011, level: 999, star: 1, isNew: false);
        var screen = baseUI.Load<Inven_CardGrouUI>(Stage.Find("SubCanvas")!);
        screen.OnEnter();
        Stage.Frame(.05);
        Pointer.Tap(Tour.Shown<Image>(screen).First(image => image.Sprite == "buttons/plus"));
        // IsBusy is read before Settle, while the request sent by the plus button is still under
        // way. Only afterwards can the label show the number of cards out of 100.
        Assert.True(NetManager.IsBusy);
        Sandbox.Settle();
        Assert.True(Tour.CanRead($"{All.Count} / 100"));
        Pointer.Tap(Tour.Shown<InvenCard>(screen).First(cell => cell.Item.m_CardData.CardKey == 900));
        Assert.True(Told(Texts.CardHasNoPage));
    }

    [Fact]
    public void WhoeverLendsHerStrengthIsChosenOnceAndNeverLocked()
    {
        var screen = baseUI.Load<PlayerLimitUI>(Stage.Find("SubCanvas")!);
        var cards = InventoryManager.I.GetCardList(InvenType.Limit);
        // The star is noted before anything is spent, because card.Star itself is what changes.
        var (card, helper, star) = (cards[0], cards[1], cards[0].Star);
        screen.Apply(card);
        Stage.Frame(.05);
        (helper.Lock, helper.Star) = (true, 0);
        Pick();
        Assert.True(Told(Texts.CantUseLocked));
        Assert.Null(screen.SelectCardData);
        // The refusal is closed before the next tap, so that the tap meets the list and not the
        // popup.
        GlobalUI.CloseAllPopup();
        helper.Lock = false;
        Pick();
        Assert.Equal(helper, screen.SelectCardData);
        // A second tap on the chosen card takes the choice back.
        Pick();
        Assert.Null(screen.SelectCardData);

        screen.OnLimit();
        // Asked before another frame passes: while the star is being added the screen refuses to
        // be left.
        Assert.False(screen.OnExit());
        // Fifty frames of .05 give the screen 2.5 seconds to play before the result is read.
        for (var i = 0; i < 50; i++) Stage.Frame(.05);
        Sandbox.Settle();
        Assert.Equal(star + 1, card.Star);
        Assert.True(Tour.CanRead(Texts.StarAdded));

        // Finds the cell by its record at each tap, so a list redrawn in between is still tapped
        // at the right card.
        void Pick() => Pointer.Tap(Tour.Shown<InvenCard>(screen).First(cell => cell.Item.m_CardData == helper));
    }

    [Fact]
    public void ATeamStaysMarkedThroughFiltersUntilThePanelIsLeft()
    {
        var panel = new InvenGroupUIEx().At(Place.Fill());
        Stage.Find("PopupCanvas")!.Add(panel);
        var grid = panel.Node.GetBelow<Grid<CardSlot, InvenCard>>()!;
        // The second card has another element than the first, so filtering by her element hides
        // the first one.
        var (first, second) = (Team[0], Team.First(card => card.BaseData.Property != Team[0].BaseData.Property));
        panel.ApplyInven(InvenType.TeamSetting, second.CardKey);
        Assert.Equal([second], Selected());

        // The panel works on this very list and not on a copy: selecting and unselecting a slot
        // changes it, and leaving the panel empties it. That is why the later checks can read the
        // variable.
        List<CardData> team = [first];
        panel.SetTeamSetting(team);
        Assert.Equal([first], Selected());
        panel.SetTeamCardSetting(SELECT, panel.GetInvenCardSlotByKey(second.CardKey)!);
        Stage.Frame(.05);
        // The element's number serves as the position of its toggle, so the order of the filter's
        // toggles must follow the enum.
        Pointer.Tap(Tour.Shown<Toggle>(panel.Node.GetBelow<Filter>()!).ElementAt((int)second.BaseData.Property));
        Assert.Equal([second], Selected());
        // A card that is filtered out has no slot, so looking her up gives null although she is
        // still in the team.
        Assert.Null(panel.GetInvenCardSlotByKey(first.CardKey));
        Assert.True(IsChecked(grid.Reach(grid.Items.ToList().FindIndex(slot => slot.m_CardData == second))!));

        panel.SetTeamCardSetting(NONE, panel.GetInvenCardSlotByKey(second.CardKey)!);
        // Unmarking the second card takes out only her; the first one stays in the list while the
        // filter hides her.
        Assert.Equal([first], team);
        panel.OnExit();
        Assert.Equal((0, null), (team.Count, panel.selectedCardList));

        IEnumerable<CardData> Selected() => grid.Items.Where(slot => slot.m_State == SELECT).Select(slot => slot.m_CardData);
    }

    /// <summary>
    /// The state is applied with the middle of three cards as its target. INACTIVE dims the others
    /// and selects her, TARGET selects her and resets the others, and NONE resets all three.
    /// </summary>
    [Theory]
    [InlineData(INACTIVE, "INACTIVE SELECT INACTIVE")]
    [InlineData(NONE, "NONE NONE NONE")]
    [InlineData(TARGET, "NONE SELECT NONE")]
    public void AStateSpreadsOverTheList(LIST_CARD_STATE state, string states)
    {
        var list = new PlayerInfoInvenItemFiller();
        list.Fill(Team.Take(3), Team[1].CardKey);
        list.UpdateInvenCardList(state, list.GetInvenCardItem(list.GetInvenCardIndex(Team[1])));
        Assert.Equal(states, string.Join(' ', Enumerable.Range(0, 3).Select(index => list.GetInvenCardItem(index).m_State)));
    }

    [Fact]
    public void TheOlderDeckScreenAddsUpItsCardsAndForgetsItsChoice()
    {
        var (screen, team) = (GlobalUI.Get<StageReadyUI>(), Team);
        screen.Sample();
        // The slice is a new list with the same records, so the deck manager's own list is not the
        // one handed over.
        screen.ApplyDeck(team[..2]);
        Assert.Equal(2, Tour.Shown<Card>(screen).Count());
        Assert.True(Tour.CanRead($"{team[0].GetOverall(null) + team[1].GetOverall(null):n0}"));
        screen.OnFilter(team[0].BaseData.Property);
        Assert.Equal(SELECT, screen.GetInvenCardSlotByKey(team[0].CardKey)!.m_State);
        // Leaving clears the choice. The filter is then lifted with NONE, so that the slot can be
        // looked up in the full list.
        screen.Leave();
        screen.OnFilter(PROPERTY.NONE);
        Assert.Equal(NONE, screen.GetInvenCardSlotByKey(team[0].CardKey)!.m_State);
    }

    [Theory]
    [InlineData(Texts.CardIsLocked)]
    [InlineData(Texts.CardIsInTeam)]
    [InlineData(Texts.CardIsProfile)]
    [InlineData(0)]
    public void ACardIsSoldUnlessSheIsNeeded(int refusal)
    {
        // The cases overlap on purpose of order: the locked card is also in a team and the profile
        // card, and the one in a team is also the profile card. Each must be refused for the first
        // reason that applies: lock, then team, then profile.
        var record = refusal is Texts.CardIsLocked or Texts.CardIsInTeam ? Team[0] : Free();
        record.Lock = refusal == Texts.CardIsLocked;
        if (refusal != 0) PlayerData.I.representCardKey = record.CardKey;
        var (entries, slot, cards, card) = (new SellCardGroup(), new CardSlot(record), new SellSetting(), OnShow(record));
        // Two rounds of tapping: a card that may be sold is chosen and then released, while a
        // needed one stays unchosen both times.
        foreach (var isChosen in (bool[])[refusal == 0, false])
        {
            entries.SelectCard(slot);
            cards.SelectCard(card);
            // The slot and the entries belong to the choice by records, the checked widget and its
            // list to the choice by widgets; all four must say the same.
            Assert.All([slot.m_State == SELECT, entries.SellCardList.Count > 0, IsChecked(card), cards.SelectCardList.Count > 0],
                sign => Assert.Equal(isChosen, sign));
        }
        Assert.True(refusal == 0 ? !GlobalUI.IsShown(UI_TYPE.PopupOk) : Told(refusal));
    }

    /// <summary>
    /// Two members and a rival. In the first two decks a tapped member stays and a popup says why;
    /// in the third she leaves. A rival who claims a taken slot replaces its holder in all three.
    /// </summary>
    [Theory]
    [InlineData(DECK_INDEX.E_NORMAL_1, true)]
    [InlineData(DECK_INDEX.E_PVP_3VS3_1, true)]
    [InlineData(DECK_INDEX.E_NORMAL_2, false)]
    public void ACardLeavesOnlySomeTeamsButGivesWayInAll(DECK_INDEX deck, bool stays)
    {
        var (members, rival) = (Team[..2], Free());
        // The inner assignment is evaluated first, so the deck is already the current one when
        // ChangeDeck runs.
        DeckManager.I.ChangeDeck(DeckManager.I.CURRENT_DECK_INDEX = deck, members);
        var (records, widgets) = (new TeamCardGroup(), new TeamSetting());
        Card[] cards = [OnShow(members[0]), OnShow(members[1]), OnShow(rival)];
        records.Apply(members);
        widgets.Apply(cards);

        Assert.Equal(stays, records.SelectCard(members[0]));
        widgets.SelectCard(cards[0]);
        Assert.Equal(stays, Told(Texts.TeamNeedsSomebody));

        // Slot 1 is where the second member stands, so picking the rival takes her place and
        // leaves slot 0 as it was.
        rival.SetSlotIndex(deck, 1);
        Assert.True(records.SelectCard(rival));
        widgets.SelectCard(cards[2]);
        Assert.Equal([stays, false, true], cards.Select(card => records.GetSelectCard(card.cardData!.CardKey)));
        Assert.Equal([stays, false, true], cards.Select(card => IsChecked(card)));
        // The starting cards are those given to Apply, so they don't change when the rival comes
        // in.
        Assert.Equal([true, true, false], cards.Select(widgets.IsStartCard));
        Assert.True(cards[2].bCheck);
        widgets.Clear();
        Assert.DoesNotContain(cards, card => IsChecked(card) || card.bCheck);
    }

    [Fact]
    public void TheLeaderIsNotHerOwnDeputy()
    {
        Card[] cards = [.. Team.Take(3).Select(OnShow)];
        LeaderSettingItem[] marks = [new(), new(), new()];
        foreach (var (card, mark) in cards.Zip(marks)) card.Node.Add(mark);
        var choice = new LeaderSetting();
        choice.Apply(cards, marks);
        // Card 1 becomes leader, and tapping her again changes nothing; both give false. Card 0
        // becomes deputy and gives true, and card 2 gives true without replacing anyone. ToList
        // makes the taps happen once, before the choice is read.
        Assert.Equal([false, false, true, true], ((int[])[1, 1, 0, 2]).Select(index => choice.SelectCard(cards[index])).ToList());
        Assert.Equal((cards[1], cards[0]), (choice.Leader, choice.SubLeader));
        Assert.Equal([0, 1, 0], marks.Select(mark => Count(mark, "marks/rank_1")));
        choice.Clear();
        Assert.DoesNotContain(marks, mark => mark.Node.On);
    }

    [Fact]
    public void ThePoolFollowsTheInventory()
    {
        Sandbox.EnterLobby();
        var heroine = Team.First(card => card.BaseData.Property == PROPERTY.FIRE);
        var target = Assert.Single(InvenCardObjectPool.GetCardList(heroine.BaseData.ReferenceID));
        Assert.Same(target, InvenCardObjectPool.Get(heroine));
        // A copy with the same ReferenceID finds no widget, so sharing the kind of card is not
        // enough.
        Assert.Null(InvenCardObjectPool.Get(InventoryManager.I.CopyCardData(heroine.BaseData.ReferenceID)!));
        Assert.False(target.Node.Active);

        // A boss and a slime of her element, and a slime of another.
        foreach (var (key, id) in ((int, int)[])[(901, 30511), (902, 30011), (903, 30012)])
            InventoryManager.I.NewCard(key, id, level: 1, star: 1, isNew: true);
        // Card 903 is left out for her element, and the slime comes before the boss although she
        // was added later.
        Assert.Equal([902, 901], InvenCardObjectPool.GetMaterailCardList(target).Select(card => card.cardData!.CardKey));
        var slime = InvenCardObjectPool.Get(902)!;
        InventoryManager.I.Remove(902);
        // Removing the card from the inventory also unbinds its widget, which is then handed out
        // again as a free one.
        Assert.Equal((null, null), (InvenCardObjectPool.Get(902), slime.cardData));
        Assert.Contains(slime, Enumerable.Range(0, 4).Select(_ => InvenCardObjectPool.Get()).ToList());
    }

    /// <summary>
    /// One node is made at first; the second New finds none left and makes two more, so three
    /// exist. Giving back "1" twice queues it once behind "3", hidden and opaque again. The next
    /// calls give "3" and "1", then the pool grows and gives "4".
    /// </summary>
    [Fact]
    public void APoolGrowsByItsStepAndTakesNothingBackTwice()
    {
        var made = 0;
        var pool = new GameObjectPool(() => new Node($"{++made}"), initSize: 1, stepSize: 2);
        var (first, second) = (pool.New(), pool.New());
        (first.On, first.Opacity) = (true, .5f);
        pool.Delete(first);
        pool.Delete(first);
        Assert.Equal((3, false, 1), (made, first.On, first.Opacity));
        Assert.Equal(["2", "3", "1", "4"], [second.Name, pool.New().Name, pool.New().Name, pool.New().Name]);
    }
}
