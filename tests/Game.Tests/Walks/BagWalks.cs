/*
 * Uses, combines, opens and forges what lies in the bag, and follows the links from an item's
 * explanation to other pages. Amounts are noted before a step and compared with Held or the
 * player's gold after it, mostly through values from the tables, so that the tests survive a
 * change of prices. TakeRewards stands between the tap and the check, since it clears away the
 * popup with what was gained. Slide and Hold play the finger on sliders and buttons, whose choice
 * Amount reads back from the label.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What lies in the bag is explained, opened, put together and forged.</summary>
public sealed class BagWalks : Walk
{
    const int Shard = 110011, Crystal = 110021, WoodenBox = 130001, SilverBox = 130002, ChestOfChoices = 130011;
    const int HourOfGold = 160001, FestivalTicket = 150001;

    static long Held(int item) => ItemInvenManager.I.GetItemCount(item);
    /// <summary>
    /// The label reads as chosen/possible, such as "2/24", and the slash tells it from the others
    /// in the popup.
    /// </summary>
    static string Amount => Tour.Shown<Label>(Tour.Shown<UI_Amount>().Single()).First(label => label.Text.Contains('/')).Text;

    void Open(int item) => Tap<ItemData>(held => held.ITEM_ID == item);

    /// <summary>Presses a slider at this share of its length.</summary>
    void Slide(int which, float share)
    {
        Linger(.5);
        var slider = Tour.Shown<Slider>().ElementAt(which).Node;
        // A share of .5 is the middle. On a slider 200 wide, .25 lies 50 to the left of it.
        Pointer.Move(slider.Center + new Vector2((share - .5f) * slider.Size.X, 0));
        Pointer.Press();
        Linger(.1);
        Pointer.Release();
    }

    [Fact]
    public void ThingsAreUsedInTheChosenAmounts()
    {
        Tap(Texts.Bag);
        var (shards, crystals) = (Held(Shard), Held(Crystal));
        Open(Shard);
        // The amount starts at the most possible, so one tap on minus leaves one set over: of 100
        // shards 95 are combined into 19 crystals, and 5 stay.
        Tap("buttons/minus");
        Tap(Texts.Combine);
        TakeRewards();
        Assert.Equal((5, crystals + shards / 5 - 1), (Held(Shard), Held(Crystal)));

        var gold = PlayerData.I.Gold;
        Open(HourOfGold);
        // Held long enough, the button runs down to 1 from wherever it started, which makes the
        // next steps countable.
        Hold("buttons/minus", 3);
        Assert.StartsWith("1/", Amount);
        Hold("buttons/plus", .55); // one step, and none for letting go
        Assert.StartsWith("2/", Amount);
        // Each touch is too short to repeat, so two of them must give two steps, from 2 to 4. Time
        // held must not carry over from one touch to the next.
        for (var touch = 0; touch < 2; touch++) Hold("buttons/plus", .4);
        Assert.True(Amount.StartsWith("4/"), $"Two short touches add up to a long one: from 2 to {Amount}");
        Hold("buttons/minus", 3);
        // The stage's gold is counted per minute, hence 60 of them for one hour.
        var hour = StageTBL.GetData(MidGame.Stage)!.Accumulate_Gold * 60;
        Read(UIUtil.GetValueToString(hour));
        Tap(Texts.UseItem);
        TakeRewards();
        Assert.Equal(gold + hour, PlayerData.I.Gold);

        Open(WoodenBox);
        Tap(Texts.UseItem);
        Assert.NotEmpty(TakeRewards());
        // A stack that is used up leaves no empty cell behind.
        Assert.DoesNotContain(Tour.Shown<InvenItemCell>(), cell => cell.Item.ITEM_ID == WoodenBox);

        // The second slider asks for all boxes and gets those that the first has left.
        var chests = Held(ChestOfChoices);
        var offer = ItemBoxTBL.GetItemBoxGroupList(ItemTBL.GetData(ChestOfChoices)!.CategoryValue);
        Open(ChestOfChoices);
        // Nothing is chosen yet, so there is nothing to use.
        Assert.False(CanTap(Texts.UseItem));
        // With 10 chests the first slider takes 3, the second gets the 7 that are left, and minus
        // makes them 6. One chest stays unopened.
        Slide(0, 3f / chests);
        Slide(1, .99f);
        Tap("buttons/minus", place: 1);
        Tap(Texts.UseItem);
        // False sorts before true, so the reward from the first offer comes first, in whatever
        // order the popup shows them.
        Assert.Equal([(offer[0].ItemID, 3 * offer[0].ItemCount), (offer[1].ItemID, (chests - 4) * offer[1].ItemCount)],
            TakeRewards().Select(reward => (reward.nID, reward.nCount)).OrderBy(reward => reward.nID != offer[0].ItemID));
        Assert.Equal(1, Held(ChestOfChoices));
    }

    [Fact]
    public void OpenAllSparesWhatIsLeftOutAndSaysWhenNothingIsThere()
    {
        Tap(Texts.Bag);
        var silver = Held(SilverBox);
        Tap(Texts.OpenAll);
        // All things are chosen when the popup opens, so this tap leaves the silver boxes out.
        Tap<UseItemData>(entry => entry.itemData.ITEM_ID == SilverBox);
        Tap(Texts.OpenAll);
        TakeRewards();
        Assert.Equal(0, Held(HourOfGold));
        // Other boxes may hold silver ones, so there can be more than before, but not fewer.
        Assert.InRange(Held(SilverBox), silver, long.MaxValue);

        Tap(Texts.OpenAll);
        var others = Tour.Shown<UseItemCell>().Count();
        // A tapped entry is no longer selected, so the next round finds another one, until none is
        // left.
        for (var i = 0; i < others; i++) Tap<UseItemData>(entry => entry.isSelect);
        AskWhy(Texts.OpenAll);
        Read(Texts.ChooseThings);
        Back();

        // Boxes may hold boxes.
        for (var round = 0; round < 5 && ItemAllUsePopup.Usable().Any(); round++)
        {
            // The same words stand on two buttons: the first opens the list, the second, in the
            // popup, opens the things.
            Tap(Texts.OpenAll);
            See(UI_TYPE.ItemAllUsePopup);
            Tap(Texts.OpenAll);
            TakeRewards();
        }
        Tap(Texts.OpenAll);
        Read(Texts.NothingToCombine);

        // What is too little for one more thing stays.
        var piece = ItemTBL.All.First(item => item is { MainCategory: ITEM_CATEGORY.CRAFT, SubCategory: > 1, CategoryValue: > 0 });
        // SubCategory is how many pieces make one thing. With 5 needed and 3 held, 8 are given: 11
        // make two things and leave 1. A piece that needs only one of itself would leave nothing,
        // hence the condition above.
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, piece.ReferenceID, 2 * piece.SubCategory + 1 - Held(piece.ReferenceID)));
        Tap(Texts.Bag);
        Tap(Texts.OpenAll);
        See(UI_TYPE.ItemAllUsePopup);
        Tap(Texts.OpenAll);
        TakeRewards();
        Assert.Equal(1, Held(piece.ReferenceID));
    }

    [Fact]
    public void TheForgeMakesOneStepOrAllOfThem()
    {
        // Each row tells how many of its pieces, and how much gold, make one of the next row.
        var ladder = ItemEquipTBL.GetPartsList(Equip_Parts.Ring);
        var (worn, gold, made) = (Held(ladder[0].ReferenceID), PlayerData.I.Gold, Held(ladder[1].ReferenceID));
        Tap(Texts.Bag);
        Tap(Texts.Equipment);
        Tap(Texts.Forge);
        Tap(Texts.FirstPart + (int)Equip_Parts.Ring);
        Tap(Texts.Least);
        Assert.False(CanTap(Texts.Forge));
        AskWhy(Texts.Forge);
        See(UI_TYPE.ShortMessageUI);
        // The least piece has nothing beneath it to be forged from, so the reason must be another
        // than a lack of material.
        Assert.False(CanRead(Texts.NotEnough));
        Tap(Texts.Most);
        Hold("buttons/minus", 2);
        Assert.StartsWith("1", Amount);
        Tap(Texts.Forge);
        TakeRewards();
        Assert.Equal((worn - ladder[0].NeedCount, made + 1, gold - ladder[0].Gold_Cost),
            (Held(ladder[0].ReferenceID), Held(ladder[1].ReferenceID), PlayerData.I.Gold));

        Tap<ItemEquipReferenceData>(row => row == ladder[^1]);
        // The same icon is shown several times. The place is that of the last one: with three of
        // them, 2.
        Do(Tour.Tap(Icons.Item(ladder[^1].ReferenceID), place: Tour.Shown<UI_ItemInfo>()
            .Count(slot => Icons.Item(slot.Info.nID) == Icons.Item(ladder[^1].ReferenceID)) - 1));
        Read(Texts.AboutForging);
        // The explanation counts the pieces of this part and grade for all classes together, not
        // only the one shown.
        var ofAllClasses = ItemEquipTBL.GetRandomItemList(ladder[^1].Parts, ladder[^1].Grade);
        Read(Kit.Say(Texts.Owned, ofAllClasses.Sum(row => Held(row.ReferenceID))));

        Tap(Texts.ForgeAll);
        See(UI_TYPE.ItemAllUsePopup);
        Back();
        // Closing the popup without forging must keep the chosen piece.
        Read(UIUtil.GetItemNameString(REWARD_ITEM_TYPE.ITEM, ladder[^1].ReferenceID));
        Tap(Texts.ForgeAll);
        See(UI_TYPE.ItemAllUsePopup);
        Tap(Texts.ForgeAll);
        TakeRewards();
        // Pairs each step with the next one and checks that too little is left for another: where
        // 3 are needed, at most 2. Steps that lead to a piece for a class are left out, because
        // forging all does not touch them.
        Assert.All(ladder.Zip(ladder.Skip(1)).Where(step => step.Second.EquipClass == CLASS.NONE),
            step => Assert.InRange(Held(step.First.ReferenceID), 0, step.First.NeedCount - 1));
        Assert.False(CanTap(Texts.ForgeAll) || CanTap(Texts.Forge));
        // Pieces for a class wait all the same.
        AskWhy(Texts.ForgeAll);
        See(Texts.Forge);
        Back();
        See(UI_TYPE.ItemInventoryUI);
    }

    [Fact]
    public void TheMissionLeadsToAPartThatCanBeForgedAsOftenAsTheGoldPays()
    {
        var first = ItemEquipTBL.GetPartsList(Equip_Parts.Armor)[0];
        Change(account =>
        {
            // Gold for exactly one piece, and of the weapons only those that are worn. Armour thus
            // shows the limit set by gold, and weapons the one set by what is worn.
            account.Get<Profile>().Gold = first.Gold_Cost;
            foreach (var (id, stack) in account.Get<Bag>().Items)
                if (ItemEquipTBL.GetData(id) is { Parts: Equip_Parts.Weapon }) stack.Count = stack.Worn;
        });
        GlobalUI.MissionMovePage(new(0, MissionCategory.Guide, MISSION_TYPE.EQUIP_SYNTHESIS, 1, 0, Texts.Forge, []));
        Read(UIUtil.GetItemNameString(REWARD_ITEM_TYPE.ITEM, first.ReferenceID));
        Assert.True(Amount == "1/2", $"With gold for one piece the forge offers {Amount}");
        Assert.False(CanRead(Texts.WornGearStays));
        Tap(Texts.FirstPart + (int)Equip_Parts.Weapon);
        Read(Texts.WornGearStays);
    }

    [Fact]
    public void AToolTipLeadsToWhatItExplains()
    {
        Tap(Texts.Bag);
        Open(FestivalTicket);
        Read(Kit.Say(Texts.Owned, Held(FestivalTicket)));
        Tap(Texts.GoThere);
        See(UI_TYPE.EventGachaUI);
        GoHome();

        // From a popup, which must not stay in front of her.
        Tap(Texts.Bag);
        Open(ChestOfChoices);
        // Taken from what is on offer, so the test does not depend on who is in the chest.
        var heroine = Tour.Shown<SelectRewardCell>().First().Item.nID;
        Tap<DropItem_Info>(entry => entry.nID == heroine);
        Tap(Texts.View);
        Read(InventoryManager.I.GetCardByIdx(heroine)!.NAME);
        // Her page must be in front, which it is only if the popup has closed.
        See(Texts.Grow);
        GoHome();

        var costume = SkinTBL.GetData(33032)!;
        Change(account => account.Get<Mailbox>().Send(Nivra.Server.Letter.Purchase,
            [new(REWARD_ITEM_TYPE.ITEM, WoodenBox, 1), new(REWARD_ITEM_TYPE.NIVRA_COSTUME, costume.ReferenceID, 1)]));
        Tap(Texts.Mail);
        // Picks the letter by its gift, since the mailbox may hold others.
        Tap<MailData>(letter => letter.itemList.Exists(gift => gift.nID == WoodenBox));
        Tap(Icons.Item(WoodenBox));
        Tap(Texts.Contents);
        See(UI_TYPE.ItemBoxInfoPopup);
        Read("%");
        GlobalUI.Get<ItemBoxInfoPopup>().Apply(ChestOfChoices); // nobody chooses by chance
        Assert.False(CanRead("%"));
        Back();
        // The box's popup is closed by now, and the letter beneath it is still open for its second
        // gift.
        Tap(Icons.Costume(costume.ReferenceID));
        Tap(Texts.View);
        See(UI_TYPE.PlayerInfoUI);
        Read(costume.NameID);
    }
}
