/*
 * Plays the screens of heroines and aides by touch and then compares what is shown with what the
 * managers and the account hold. A test sets the account up through Change or Give where it needs
 * to, picks a card by a condition rather than by name, and goes to it through Visit or VisitAide.
 * From there each tap works on the screen that the one before has left, so the order of the steps
 * is part of the test. Amounts, levels and keys are noted before the step that changes them.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Heroines and aides grow, dress, grow fond and take their seats.</summary>
public sealed class CardWalks : Walk
{
    /// <summary>
    /// Asked of the manager at each use. Its order matters: tests take the entry after a card for
    /// whom the right arrow shows next, and the last entry for the end of the list on screen.
    /// </summary>
    static List<CardData> Heroines => InventoryManager.I.GetCardList(PROPERTY.NONE);
    static List<AideData> Aides => AideInventoryManager.I.GetCardList(CLASS.NONE);
    static long Held(int item) => ItemInvenManager.I.GetItemCount(item);

    /// <summary>
    /// Only bursts on some screen count, not those that belong to the bare scene. A burst whose
    /// particles are gone has a Count of 0 and no longer counts, which lets a test see the stars
    /// end.
    /// </summary>
    static bool StarsFly => Tour.Shown<Particles>().Any(burst => burst is { Style.Sprite: "cards/star_gold", Count: > 0 }
        && burst.Node.GetAbove<baseUI>() != null);

    /// <summary>Opens the screen of the first such heroine, from home.</summary>
    CardData Visit(Func<CardData, bool> which)
    {
        // Chosen before anything is tapped; First throws if nobody meets the condition, so a test
        // with unfit data ends here and not in some later tap.
        var card = Heroines.First(which);
        GoHome();
        Tap("menu/cards");
        Tap(Texts.Heroines, place: 0);
        Tap<CardData>(other => other == card);
        See(UI_TYPE.PlayerInfoUI);
        // Tests go on reading this object, so the LEVEL or Star they compare later is that of the
        // card on the screen.
        return card;
    }

    /// <summary>
    /// The same way as Visit takes, but over the tab of the aides and to their own screen. It too
    /// starts from home, so it can be called in the middle of a test, whatever is open.
    /// </summary>
    AideData VisitAide(Func<AideData, bool> which)
    {
        var aide = Aides.First(which);
        GoHome();
        Tap("menu/cards");
        Tap(Texts.Aides);
        Tap<AideData>(other => other == aide);
        See(UI_TYPE.AideInfoUI);
        return aide;
    }

    /// <summary>Taps whatever lies in the middle of the window until a screen has gone.</summary>
    void TapThrough(UI_TYPE screen)
    {
        // Without this a screen that never opened would pass, as the loop would have nothing to do
        // and the last assertion would hold.
        See(screen);
        // The limit ends the loop if the screen won't go; the assertion after it then fails
        // instead of the walk hanging.
        for (var i = 0; i < 200 && GlobalUI.IsShown(screen); i++)
        {
            // An Ok button comes first, since a touch in the middle may not get past it. If
            // neither is there, the round only waits.
            if (CanTap(Texts.Ok)) Tap(Texts.Ok);
            else if (Pointer.At(new(0, -330)) is { } control) Pointer.Tap(control);
            Linger(.5);
        }
        Assert.False(GlobalUI.IsShown(screen));
    }

    /// <summary>What is seen again and again ends with the first touch, though it has hardly begun.</summary>
    static void TouchAway(UI_TYPE screen)
    {
        // No time passes between the touch and the check, so a screen that fades out first or asks
        // for a second touch fails here.
        Assert.True(Pointer.Tap(Pointer.At(new(0, -330))!));
        Assert.False(GlobalUI.IsShown(screen));
    }

    /// <summary>
    /// Expects the screen of a card that can rise. The first tap opens the preview with its new
    /// highest level, the second confirms it. The popup of the result must outlast one touch and go
    /// with the next, so the caller finds the card's screen again and can compare Star at once.
    /// </summary>
    void AddStar()
    {
        Tap(Texts.AddStar);
        Read(Texts.MostLevel);
        Tap(Texts.AddStar);
        See(UI_TYPE.UpgradeResultPopup);
        // The first touch only brings up what it has brought.
        Pointer.Tap(Pointer.At(new(0, -330))!);
        Assert.True(GlobalUI.IsShown(UI_TYPE.UpgradeResultPopup));
        Linger(.35);
        TouchAway(UI_TYPE.UpgradeResultPopup);
    }

    /// <summary>
    /// Goes through two heroines: one who is called, raised, reset and rated, then one who gains a
    /// star and from whom the walk leafs on through the others.
    /// </summary>
    [Fact]
    public void AHeroineIsCalledRaisedResetAndRated()
    {
        var card = Visit(card => card.IsActiveCard());
        // Affection is closed before the call and seen after it, so the pair of checks shows that
        // the call opened it.
        Assert.False(CanTap(Texts.Affection));
        Tap(Texts.Activate);
        TapThrough(UI_TYPE.SummonResultPopup);
        See(Texts.Affection);

        // Noted after the call and before the first level, as the reset has to bring back this
        // gold and this food. Rubies are the exception: they end lower by the fee.
        var (gold, rubies) = (PlayerData.I.Gold, PlayerData.I.Cash);
        var food = ExpCharTBL.Cost(1, 10)!.Items.Keys.ToDictionary(item => item, Held);
        Tap(Texts.RaiseLevel);
        Assert.True(StarsFly);
        // The tap before and this hold make three levels together, from 1 to 4. The button for
        // level 10 then covers the rest in one go.
        Hold(Texts.RaiseLevel, 1.3);
        Assert.Equal(4, card.LEVEL);
        Tap("Lv10");
        Assert.Equal(10, card.LEVEL);
        // Gives the last burst time to die, so that the next check finds no particles left.
        Linger(1);
        Assert.False(StarsFly);

        Tap(Texts.Reset);
        Tap(Texts.Ok);
        TakeRewards();
        Assert.Equal((1, gold), (card.LEVEL, PlayerData.I.Gold));
        Assert.All(food, item => Assert.Equal(item.Value, Held(item.Key)));
        Assert.Equal(rubies - DefaultDataTBL.GetData(DefaultData.level_reset_ruby), PlayerData.I.Cash);
        // Back at level 1 there is nothing to give back, so the button must be closed.
        Assert.False(CanTap(Texts.Reset));

        // The same rating may be sent again.
        Tap(Texts.Rating);
        Tap(Texts.Rate);
        // Without a star chosen there is nothing to send. Places count from 0, so place 3 is the
        // fourth star and the rating is 4.
        Assert.False(CanTap(Texts.Ok));
        Tap("star_big_off", place: 3);
        Tap(Texts.Ok);
        Back();
        Tap(Texts.Rating);
        Tap(Texts.Rate);
        See(Texts.Ok);
        // Picks one star but goes back without Ok. The four counted next show that an unsent
        // choice doesn't replace the rating sent before; the width of 32 keeps stars of other
        // sizes out of the count.
        Tap("star_big_on_1", place: 0);
        Back();
        Assert.Equal(4, Tour.Shown<Image>(GlobalUI.Get<CardEvaluationPopup>())
            .Count(star => star is { Sprite: "star_big_on_1", Node.Size.X: 32 }));

        card = Visit(card => card.Star > 0 && card.IsUpgrade());
        // Stars are noted before AddStar changes them. The card must not be the last of the list,
        // or the index after it would throw.
        var (stars, next) = (card.Star, Heroines[Heroines.IndexOf(card) + 1]);
        AddStar();
        Assert.Equal(stars + 1, card.Star);
        Tap("buttons/arrow_right");
        Read(next.BaseData.NameIndex);
        Tap("buttons/arrow_left");
        Read(card.BaseData.NameIndex);

        // The list follows whoever leafs on.
        for (var step = 0; step < 24; step++) Tap("buttons/arrow_right");
        Back();
        Assert.Contains(Tour.Shown<InvenCardCell>(), cell => cell.Item == GlobalUI.Get<PlayerInfoUI>().Shown);
    }

    /// <summary>
    /// The pass runs out while the question about the reset is still open. Saying Ok then must
    /// neither reset her nor take rubies; the button leads to the pass in the shop instead, and
    /// Back from there must end at her screen.
    /// </summary>
    [Fact]
    public void AResetIsFreeOnlyWhileThePassHoldsAndThePassesLeadBackToHer()
    {
        const int Strolling = 20003;
        var tomorrow = Day.Today.AddDays(1);
        Change(account => account.Get<Purchases>().Passes[Strolling] = new() { Until = tomorrow, NextGift = tomorrow });
        var card = Visit(card => card.LEVEL > 1);
        var (level, rubies) = (card.LEVEL, PlayerData.I.Cash);
        Tap(Texts.Reset);
        Read(Texts.FreeByPass);
        PassMidnight();
        Tap(Texts.Ok);
        Assert.Equal((level, rubies), (card.LEVEL, PlayerData.I.Cash));
        Tap(Texts.FreeWithPass);
        See(CashShopProductTBL.GetData(Strolling)!.COST);
        Back();
        See(UI_TYPE.PlayerInfoUI);
    }

    /// <summary>Another one of the same level may step in for her.</summary>
    [Theory]
    [InlineData(40)]
    [InlineData(50)]
    public void WhoResetsAGuideReadsHowFarTheSeatsSink(int next)
    {
        // Those who have been called and whose level is their own. A seated heroine shows a level
        // lent to her, so setting hers would not make her a guide.
        int[] free =
            [.. Heroines.Where(card => card is { Star: > 0, isLevelSync: false }).Select(card => card.BaseData.ReferenceID)];
        Change(account =>
        {
            // The first SyncSources of them become guides at level 50, and the rest get the level
            // under test.
            foreach (var (place, id) in free.Index())
                account.Get<Cards>().Heroines[id].Level = place < InventoryManager.SyncSources ? 50 : next;
        });
        Visit(card => card.LEVEL == 50 && !card.isLevelSync);
        Tap(Texts.Reset);
        Read(Texts.FreeWithPass);
        // With 40, nobody else has 50, so one reset lets the seats sink to 40 and the question
        // must say so. With 50, another steps in, the seats stay at 50 and the warning must be
        // missing.
        Assert.Equal(next < 50, CanRead(Kit.Say(Texts.SeatsSink, next)));
        Tap(Texts.Ok);
        TakeRewards();
        Assert.Equal(next, PlayerData.I.SynchronizationLevel);
    }

    [Fact]
    public void TheListWaitsWhereHeLeftItAndBeginsAnewForAnotherView()
    {
        // The last heroine is used because the list has to be scrolled to reach her; seeing her
        // again after Back shows that it kept its place.
        Visit(Heroines[^1].Equals);
        Back();
        Assert.Contains(Heroines[^1], InView());
        Tap(Texts.Aides);
        Tap(Texts.Heroines, place: 0);
        Assert.Contains(Heroines[0], InView());

        // A cell may exist and still lie outside the visible part of the list. It counts only if a
        // touch on its centre would meet a control.
        static IEnumerable<CardData> InView() =>
            Tour.Shown<InvenCardCell>().Where(cell => Pointer.At(cell.Node.Center) != null).Select(cell => cell.Item);
    }

    [Fact]
    public void AnAideIsCalledRaisedAndSentAlong()
    {
        var aide = VisitAide(aide => aide.IsActiveCard());
        Tap(Texts.Activate);
        TapThrough(UI_TYPE.SummonResultPopup);
        Tap(Texts.RaiseLevel);
        Assert.True(StarsFly);
        Tap("Lv10");
        Read(Kit.Say(Texts.BondTitle, aide.GetPropertyString(), 10));

        Tap("menu/cards");
        var friend = InventoryManager.I.GetCardByIdx(InventoryManager.I.GetEquipPossibleList(aide)[0])!;
        Tap<DropItem_Info>(entry => entry.nID == friend.BaseData.ReferenceID, Texts.Wear);
        // LINK_CHAR holds the CardKey of the heroine, while the lists on screen go by ReferenceID.
        // A key of 0 means that the aide goes with nobody.
        Assert.Equal(friend.CardKey, aide.LINK_CHAR);
        Tap("menu/companion");
        Assert.Contains(Tour.Shown<CardInfoUI>(GlobalUI.Get<AideEquipPopup>()),
            slot => slot.Filled && slot.GetIndex() == aide.BaseData.ReferenceID);
        Tap(Texts.TakeOffOne);
        Assert.Equal(0, aide.LINK_CHAR);

        aide = VisitAide(aide => aide.Star > 0 && aide.IsUpgrade());
        var stars = aide.Star;
        AddStar();
        Assert.Equal(stars + 1, aide.Star);
    }

    [Fact]
    public void GearAndAidesGoFromOneHeroineToAnother()
    {
        var giver = Heroines.First(card => card.GetAideSlotKey(0) > 0 && card.GetEquipSlot(0) > 0);
        var (sword, aide) = (giver.GetEquipSlot(0), AideInventoryManager.I.GetCardByKey(giver.GetAideSlotKey(0))!);
        // The same class lets her use what the giver wears, and the empty first slot makes sure
        // that the first piece comes from the free ones.
        var card = Visit(card => card.Star > 0 && card.GetEquipSlot(0) == 0 && card.BaseData.Class == giver.BaseData.Class);
        Tap(Texts.Equipment);

        Tap(Texts.FirstPart + 1);
        Tap<GearChoice>(choice => choice.Wearer == null, Texts.Wear);
        var first = card.GetEquipSlot(0);
        Tap(Texts.FirstPart + 1);
        Tap<GearChoice>(choice => choice.Wearer == giver, Texts.Change);
        // Change is a swap: she gets the sword, and the giver gets the piece she wore until then.
        Assert.Equal((sword, first), (card.GetEquipSlot(0), giver.GetEquipSlot(0)));
        Tap(Texts.FirstPart + 1);
        Tap(Texts.TakeOffOne);
        Assert.Equal(0, card.GetEquipSlot(0));

        Tap(Texts.Aide, place: 1);
        Tap<DropItem_Info>(entry => entry.nID == aide.BaseData.ReferenceID, Texts.Change);
        // Her second seat was empty, so nothing goes back to the giver, whose slot is left at 0.
        Assert.Equal((aide.CardKey, 0), (card.GetAideSlotKey(1), giver.GetAideSlotKey(0)));
        Tap(Texts.Aide, place: 1);
        Tap(Texts.Grow);
        See(UI_TYPE.AideInfoUI);
        Back();

        Tap(Texts.AutoEquip);
        Assert.DoesNotContain(0, Worn());
        Assert.False(card.isUpgradeEquipAllParts());
        Tap(Texts.AutoEquip);
        Read(Texts.NothingBetter);
        // Somebody else's aide, and one who fits her, so that this time both sides have an aide to
        // give and the swap can be seen both ways.
        var hers = Aides.First(aide => aide.Wearer != null && aide.Wearer != card && Fits(aide));
        var (mine, friend) = (card.GetAideSlotKey(0), hers.Wearer!);
        // GetSlotAideIndex counts from 1 and GetAideSlotKey from 0.
        var place = friend.GetSlotAideIndex(hers.CardKey) - 1;
        Tap(Texts.Aide, place: 0);
        Tap<DropItem_Info>(entry => entry.nID == hers.BaseData.ReferenceID, Texts.Change);
        Assert.Equal((hers.CardKey, mine), (card.GetAideSlotKey(0), friend.GetAideSlotKey(place)));
        Tap(Texts.TakeOff);
        Assert.Equal([0, 0, 0, 0, 0, 0], Worn());

        bool Fits(AideData aide) => AideInventoryManager.I.GetEquipPossibleList(card).Contains(aide.BaseData.ReferenceID);
        // Four slots for gear, then two for aides; 0 stands for an empty one, so six zeros mean
        // that everything is off.
        int[] Worn() => [.. Enumerable.Range(0, 4).Select(card.GetEquipSlot), card.GetAideSlotKey(0), card.GetAideSlotKey(1)];
    }

    /// <summary>
    /// Everybody who has been called wears the better sword except one, and a single plain sword is
    /// free. It must be within reach as soon as the choice opens.
    /// </summary>
    [Fact]
    public void TheFreePieceOfGearIsInViewHoweverManyBetterOnesOthersWear()
    {
        var swords = ItemEquipTBL.GetPartsList(Equip_Parts.Weapon);
        var (free, best) = (swords[0].ReferenceID, swords[1].ReferenceID);
        var id = Heroines.Last(card => card is { Star: > 0, isLevelSync: false }).BaseData.ReferenceID;
        Change(account =>
        {
            var (heroines, items) = (account.Get<Cards>().Heroines, account.Get<Bag>().Items);
            items.Clear();
            foreach (var (other, heroine) in heroines) heroine.Equipment = [other == id || heroine.Star == 0 ? 0 : best, 0, 0, 0];
            // The bag gets just as many better swords as are worn and marks them all as worn, so
            // none of them is free. The entry exists only once Add has made it, as the bag was
            // emptied before.
            var worn = heroines.Values.Count(heroine => heroine.Equipment[0] == best);
            account.Get<Bag>().Add(best, worn);
            items[best].Worn = worn;
            account.Get<Bag>().Add(free, 1);
        });
        var card = Visit(card => card.BaseData.ReferenceID == id);
        Tap(Texts.Equipment);
        Tap(Texts.FirstPart + 1);
        // What others wear is offered with Change, so Wear can only belong to the free piece.
        Tap(Texts.Wear);
        Assert.Equal(free, ItemInvenManager.I.GetItemByKey(card.GetEquipSlot(0))!.ITEM_ID);
    }

    [Fact]
    public void AGreyButtonSaysWhatIsMissing()
    {
        const int seed = 100002;
        Change(account =>
        {
            account.Get<Bag>().Take(seed, account.Get<Bag>().Items[seed].Count);
            foreach (var heroine in account.Get<Cards>().Heroines.Values)
                (heroine.Level, heroine.Affection) = (Math.Min(heroine.Level, 10), 10_000_000);
            // Has to follow the loop, which would cut this level down to 10. She ends at the
            // highest level that one star allows.
            account.Get<Cards>().Heroines.Values.First(heroine => heroine.Star == 1).Level = GradeDataTBL.GetMaxLevel(1, 0);
        });
        Visit(card => card is { LEVEL: 10, isLevelSync: false });
        Assert.False(CanTap(Texts.RaiseLevel));
        // The grey button can't be tapped by its text, so the touch goes to the middle of the
        // raiser. With all the seeds taken, it should name that item as missing.
        Pointer.Tap(Pointer.At(Tour.Shown<LevelRaiser>().Single().Node.Center)!);
        Read(ItemTBL.GetData(seed)!.NameID);

        Tap(Texts.Affection);
        Tap(Texts.Gifts);
        AskWhy(Texts.Give);
        Read(Texts.ClosestAlready);

        Visit(card => card.LEVEL > 10);
        AskWhy(Texts.RaiseLevel);
        Read(Texts.StarLiftsIt);
        Visit(card => card.IS_MAX);
        AskWhy(Texts.AddStar);
        Read(Texts.HasAllStars);
    }

    [Fact]
    public void PresentsAndDatesMakeHerFonder()
    {
        var card = Visit(card => card.Star > 0 && StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, 1) != null);
        Tap(Texts.Affection);
        Tap(Texts.Gifts);
        Assert.False(CanTap(Texts.Grow) || CanTap(Texts.Give));
        // A present she prefers counts double: the two given later are expected to add four times
        // its CategoryValue.
        var loved = GiftTBL.GetData(card.BaseData.ReferenceID)!.prefer_ID.Max();
        var (held, exp) = (Held(loved), card.affectData.exp);
        // Holding the present chooses all that are held, and holding minus goes down to none.
        // Three taps and one minus then leave two, which must outlast midnight.
        Hold(Icons.Item(loved), 3);
        Read($"{held}/{held}");
        Hold("buttons/minus", 3);
        for (var i = 0; i < 3; i++) Tap<DropItem_Info>(present => present.nID == loved);
        Tap("buttons/minus");
        PassMidnight();
        // The two bring her to another level, of which the bar and its number tell.
        var then = exp + 4 * ItemTBL.GetData(loved)!.CategoryValue;
        var level = AffectData.GetAffectionLevel(then);
        Assert.True(level > card.affectData.level);
        Read($"{AffectionCardCell.Share(level, then) * 100:0.0}%");
        Tap(Texts.Give);
        Assert.Equal((held - 2, then), (Held(loved), card.affectData.exp));
        if (GlobalUI.IsShown(UI_TYPE.AffectionLevelUpPopup)) TouchAway(UI_TYPE.AffectionLevelUpPopup);

        var free = DefaultDataTBL.GetData(DefaultData.go_out_count);
        var most = DefaultDataTBL.GetData(DefaultData.go_out_count_max);
        // With 2 free dates and 5 at most, the rounds read 2 of 2, 1 of 2, then 3/3, 2/3 and 1/3;
        // from the third on, each costs an advert.
        for (var date = 0; date < most; date++)
        {
            exp = card.affectData.exp;
            Read(date < free ? Kit.Say(Texts.DatesToday, free - date, free) : $"{most - date}/{most - free}");
            Tap(Texts.Date);
            if (date >= free) WatchAdvert();
            TapThrough(UI_TYPE.StoryDialoguePopup);
            Assert.True(card.affectData.exp > exp);
            if (GlobalUI.IsShown(UI_TYPE.AffectionLevelUpPopup)) TouchAway(UI_TYPE.AffectionLevelUpPopup);
        }
        See(Texts.Gifts);
        Assert.False(CanTap(Texts.Date));
        GoHome();
        PassMidnight();
        Visit(card.Equals);
        Tap(Texts.Affection);
        See(Texts.Date);
    }

    [Fact]
    public void AnAdvertForADateThatOutlastsTheDayCostsNothingOfTheNext()
    {
        var free = DefaultDataTBL.GetData(DefaultData.go_out_count);
        // Today's free dates are used up, so the next one needs an advert. It starts before
        // midnight and ends after it, and the new day must still have all its free dates.
        Change(account => account.Get<Uses>()[Use.Date] = free);
        Visit(card => card.Star > 0 && StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, 1) != null);
        Tap(Texts.Affection);
        Tap(Texts.Date);
        PassMidnight();
        WatchAdvert();
        TapThrough(UI_TYPE.StoryDialoguePopup);
        Read(Kit.Say(Texts.DatesToday, free, free));
    }

    [Fact]
    public void ACostumeIsTriedOnBoughtAndWorn()
    {
        const int Ribbons = 100011;
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, Ribbons, 10_000));
        var card = Visit(card => card.Star > 0 && Wanted(card) != null);
        var costume = Wanted(card)!;
        // The same puppet is read to the end, so each check sees what the screen made of it: grey
        // while she tries on what isn't owned, in colour once she wears her own.
        var figure = GlobalUI.Get<PlayerInfoUI>().Node.GetBelow<Live2DModel>()!.Puppet;
        Tap(Texts.Affection);
        Tap(Texts.Costumes);
        Tap<SkinReferenceData>(costume.Equals);
        Assert.True(figure.Grey);
        Assert.False(CanTap(Texts.Grow));
        Back();
        Assert.Equal(($"model_{card.SkinID}", false), (figure.Figure, figure.Grey));

        Tap(Texts.Costumes);
        Tap<SkinReferenceData>(costume.Equals);
        Tap(Texts.GetCostume);
        Tap<TradeShopListRefData>(ware => ware.sale_item_id == costume.ReferenceID, Icons.Item(Ribbons));
        Tap(Texts.Buy);
        TakeRewards();
        // Leaves the shop for the costumes, where the one just bought can now be put on with
        // Change.
        Back();
        Tap(Texts.Change);
        Assert.Equal((costume.ReferenceID, $"model_{costume.ReferenceID}", false), (card.SkinID, figure.Figure, figure.Grey));

        // Whoever goes home from there finds her first page next time.
        Tap(Texts.Costumes);
        Tap("buttons/home");
        Visit(card.Equals);
        See(Texts.Stats);

        static SkinReferenceData? Wanted(CardData card) =>
            SkinTBL.GetSkinList(card.BaseData.ReferenceID)?.Find(costume => !CostumeItem.IsOwned(costume));
    }

    [Fact]
    public void ACostumeForSomebodyWhoIsStillToBeCalledIsHersAlone()
    {
        const int Ribbons = 100011;
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, Ribbons, 10_000));
        var card = Heroines.First(card => card.IsActiveCard() && SkinTBL.GetSkinList(card.BaseData.ReferenceID)!.Count > 1);
        var costume = SkinTBL.GetSkinList(card.BaseData.ReferenceID)!.Find(costume => !CostumeItem.IsOwned(costume))!.ReferenceID;
        Tap(Texts.Exchange);
        Tap<TradeShopType>(shop => shop == TradeShopType.CostumeShop);
        Tap<TradeShopListRefData>(ware => ware.sale_item_id == costume, Icons.Item(Ribbons));
        Tap(Texts.Buy);
        Assert.False(CanRead(Texts.View)); // nobody is there who could put it on
        Tap(Icons.Costume(costume));
        Tap(Texts.View);

        var figure = GlobalUI.Get<PlayerInfoUI>().Node.GetBelow<Live2DModel>()!.Puppet;
        Assert.Equal(($"model_{costume}", true), (figure.Figure, figure.Grey));
        // Leafing away ends the trying on: when the walk comes back, she is in her own costume
        // again, still grey as she isn't called yet.
        Tap("buttons/arrow_right");
        var next = Heroines[Heroines.IndexOf(card) + 1];
        Assert.Equal(($"model_{next.SkinID}", next.Star == 0), (figure.Figure, figure.Grey));
        Tap("buttons/arrow_left");
        Assert.Equal(($"model_{card.SkinID}", true), (figure.Figure, figure.Grey));

        // Puts the costume on her again without the way through the shop, so that the call happens
        // while she tries it on. Afterwards she must stand there in her own, in colour.
        GlobalUI.Get<PlayerInfoUI>().OnClickCostume(costume);
        Tap(Texts.Activate);
        TapThrough(UI_TYPE.SummonResultPopup);
        Assert.Equal(($"model_{card.SkinID}", false), (figure.Figure, figure.Grey));
    }

    [Fact]
    public void TheCostumeThatSheTriesOnIsInViewInTheShop()
    {
        // The last costume in the shop is the one that takes the most scrolling, so the shop has
        // to go to it by itself.
        var ware = TradeShopListTBL.GetGroup(TradeShopTBL.OpenData(TradeShopType.CostumeShop)!.ReferenceID)!
            .Last(ware => SkinTBL.GetData(ware.sale_item_id) != null);
        var her = SkinTBL.GetData(ware.sale_item_id)!.BaseCharID;
        GlobalUI.Get<PlayerInfoUI>().Apply(InventoryManager.I.GetCardByIdx(her)!);
        GlobalUI.Get<PlayerInfoUI>().OnClickCostume(ware.sale_item_id);
        Tap(Texts.GetCostume);
        See(UI_TYPE.TradeShopUI);
        Linger(.5);
        Assert.True(IsInView(ware));
    }

    [Fact]
    public void SeatsAreBoughtFilledLeftAndWoken()
    {
        var id = Heroines.Last(card => card is { Star: > 0, isLevelSync: false }).BaseData.ReferenceID;
        // At level 1 her own level differs from the one a seat lends her, so the check after she
        // leaves can tell the two apart.
        Change(account => account.Get<Cards>().Heroines[id].Level = 1);
        var (card, seats) = (InventoryManager.I.GetCardByIdx(id)!, PlayerData.I.SynchronizationList);
        var (things, rubies) = (Held(SynchronizationCell.Material), PlayerData.I.Cash);
        Tap("menu/cards");
        Tap(Texts.LevelSync);
        Seat(4);
        Tap(Texts.Open, place: 0);
        Assert.True(StarsFly);
        Seat(5);
        Tap(Texts.Open, place: 1);
        // One seat is paid for with material and the other with rubies. The subtraction inside the
        // comparison also lowers the noted rubies, which the next purchase is measured against.
        Assert.Equal((things - Price(4).cost_coin, rubies -= Price(5).cost_ruby),
            (Held(SynchronizationCell.Material), PlayerData.I.Cash));

        Seat(4);
        Read(InventoryManager.I.GetCardCountState());
        Tap<CardCellInfo>(cell => cell.cardIndex == id);
        Tap(Texts.TakeSeat);
        Assert.Equal(InventoryManager.I.GetSynchronizationCardList()![^1].LEVEL, card.LEVEL);

        Seat(2);
        Tap(Texts.Open);
        Assert.Equal(rubies - DefaultDataTBL.GetData(DefaultData.synchronization_unlock_ruby), PlayerData.I.Cash);
        Seat(2);
        Read(Texts.OnlyBeginnersSit);
        Back();

        Seat(1);
        Read(Texts.LeaveSeat);
        Tap(Texts.Ok);
        // Seats are numbered from 1 on the screen and from 0 in this list, so seat 1 is the first
        // entry.
        Assert.Equal(0, seats[0].nCardKey);
        // The other way to leave a seat, from her own screen. She falls back to level 1 and can be
        // raised again.
        Visit(card.Equals);
        Tap(Texts.LeaveSeat);
        Tap(Texts.Ok);
        See(Texts.RaiseLevel);
        Assert.Equal(1, card.LEVEL);

        GoHome();
        Tap("menu/cards");
        Tap(Texts.LevelSync);
        // One second more than the rest that is left, so the lock has surely run out.
        Pass(TimeSpan.FromSeconds(seats[0].LockTimer!.REMAIN_TIME + 1)); // it has rested
        Seat(1);
        Read(InventoryManager.I.GetCardCountState());

        void Seat(int number) => Tap<LvSync_Info>(seat => seat.bSlot == number);
        static SynchronizationRef Price(int seat) => SynchronizationTBL.GetData(seat)!;
    }

    [Fact]
    public void SeatsAndSummonsWaitForTheirStages()
    {
        // Without any stage won, both locks must name the stage that opens them, and neither entry
        // can be used.
        Change(account => account.Get<Campaign>().Normal = new());
        Tap("menu/cards");
        foreach (var (place, stage) in ((int, string)[])[(0, "3-8"), (1, "1-4")])
        {
            Tap("marks/lock", place);
            Read(Kit.Say(Texts.OpenedByStage, stage));
        }
        Assert.False(CanTap(Texts.LevelSync) || CanTap(Texts.Summon));
    }

    [Fact]
    public void SpareShardsBecomeMileageAndAPictureBecomesAFavourite()
    {
        const int Mileage = 100009;
        var before = Held(Mileage);
        Tap("menu/cards");
        var list = GlobalUI.Get<InventoryUI>().Node.GetBelow<Grid<CardData, InvenCardCell>>()!;
        // Scrolls far down first; otherwise an offset of 0 after choosing the element would prove
        // nothing.
        list.GoTo(40);
        Tap(Icons.Element(PROPERTY.FIRE), place: 0);
        Assert.Equal(0, list.Offset.Y);

        Tap(Texts.ExchangePieces);
        Tap(Texts.ExchangeNow);
        // Exactly one reward is expected, and its count must be what the mileage grew by. A second
        // exchange finds nothing to spare.
        Assert.Equal(before + Assert.Single(TakeRewards()).nCount, Held(Mileage));
        Tap(Texts.ExchangePieces);
        Read(Texts.NoSparePieces);

        // The goods of the top bar lie in the corner of the viewer's heart.
        var aide = VisitAide(aide => aide.Star > 0 && StoryEntry.OfCard(aide.BaseData.ReferenceID) is [{ Read: false }, ..]);
        // The aide was picked for having an unread first story, so there is an entry at 0 and its
        // reading is the first.
        var story = StoryEntry.OfCard(aide.BaseData.ReferenceID)[0];
        Tap(Texts.Stories);
        Tap<StoryEntry>(entry => entry.Id == story.Id);
        TapThrough(UI_TYPE.StoryDialoguePopup);
        TakeRewards();
        Tap(Texts.StoryPictures);
        Tap<int>(picture => picture == story.Id);
        Tap("marks/favourite");
        Tap("buttons/back");
        // Favourites are kept by the picture's illust_id, not by the id of the story, so the row
        // is looked up first.
        Assert.Contains(IllustCell.Row(story.Id)!.illust_id, GameOption.favoriteIllustList);
        See(Texts.StoryPictures);
    }
}
