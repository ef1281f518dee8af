/*
 * Plays sessions against the server through NetManager and mostly ends them with Mirror.Same,
 * which restarts the player and compares the client's state before and after. Along the way the
 * tests check amounts, limits and refusals. Player.Ask returns what the callback heard, so
 * Assert.False means that the server has to refuse. The steps of a test build on the account that
 * the earlier ones left, so their order can't be changed freely. Where playing would take too
 * long, player.Change writes to the account directly, and Clock.Pass moves the time on.
 */
using Nivra.Server;
using static Nivra.Game.Tests.Mirror;

namespace Nivra.Game.Tests;

/// <summary>
/// The strongest test of the server's replies: a session is played through the real requests, then the player logs in anew and
/// has to find the same state. It meets every reply that the client takes otherwise than the server meant it.
/// </summary>
[Collection("stage")]
public sealed class MirrorTests
{
    [Fact]
    public void ANewPlayer()
    {
        using var player = new Player();
        Same(player);
    }

    [Fact]
    public void TheTitleForgetsEverythingOfThePlayer()
    {
        using var player = new Player();
        player.Change(MidGame.Fill);
        Lists();
        // Makes sure that there is something to forget; otherwise the empty result after Init
        // would prove nothing.
        Assert.NotEmpty(Remembered());
        PlayerState.Init();
        Same([], [.. Remembered()]);
    }

    [Fact]
    public void TheCampaignWithItsRewards()
    {
        using var player = new Player();
        // Odd stages are won with one heroine lost and even ones with none, so the ten don't all
        // carry the same result into the comparison.
        for (var stage = 101; stage <= 110; stage++) player.Win(stage, deadCount: stage % 2);
        player.Win(101);
        Assert.True(Player.Ask(done => NetManager.SetThemaReward(1, 1, done)));
        Assert.True(Player.Ask(done => NetManager.SetThemaReward(1, 2, done)));
        // The second step of the theme's reward was paid one line above and must not be paid
        // again.
        Assert.False(Player.Ask(done => NetManager.SetThemaReward(1, 2, done)));
        Assert.True(Player.Ask(done => NetManager.StoryReward(101103, 3, done)));
        player.Clock.Pass(3 * 3600 + 30);
        Assert.True(Player.Ask(NetManager.AccumulatedRewardSet));
        // Read before collecting, since what the list shows has to be exactly what is then paid.
        var shown = StageManager.I.AccumulatedRewardList.Single(reward => reward.eType == REWARD_ITEM_TYPE.GOLD).nCount;
        var gold = PlayerData.I.Gold;
        Assert.True(Player.Ask(NetManager.AccumulatedRewardGet));
        Assert.Equal(gold + shown, PlayerData.I.Gold);
        // Only whole units of time are paid: of 3 hours and 30 seconds, the 30 seconds stay on the
        // clock after collecting.
        Assert.Equal(30, PlayerData.I.GetARElapsedTimeSec());
        player.Clock.Pass(3600);
        Assert.True(Player.Ask(NetManager.AccumulatedRewardGet)); // it has filled anew
        Assert.True(Player.Ask(NetManager.FastAccumulatedRewardGet));
        Assert.True(Player.Ask(NetManager.FastAccumulatedRewardGet));
        Same(player);
    }

    [Fact]
    public void MissionsFollowWhatThePlayerDoes()
    {
        using var player = new Player();
        for (var stage = 101; stage <= 103; stage++) player.Win(stage);
        // The wins are counted by the server, and the client learns the new counts only with the
        // lists.
        Lists();
        var daily = MissionManager.I.GetMissionList(MissionCategory.Daily);
        var clear = daily.Find(mission => mission.missionType == MISSION_TYPE.Main_Stage_Clear)!;
        Assert.Equal(MissionState.Reward, clear.state);
        Assert.True(Player.Ask(done => NetManager.MissionReward(MissionCategory.Daily, clear.index, done)));
        // The same mission again is refused, although the client still knows its index.
        Assert.False(Player.Ask(done => NetManager.MissionReward(MissionCategory.Daily, clear.index, done)));
        // One mission claimed puts 20 on the count of all daily goals at once; they share the same
        // progress.
        Assert.All(MissionManager.I.GetMissionList(MissionCategory.DailyReward), goal => Assert.Equal(20, goal.count));
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Daily, 0, done)));
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Guide, 1, done)));
        var advert = daily.Find(mission => mission.missionType == MISSION_TYPE.AD_Play)!.index;
        Assert.True(Player.Ask(done => NetManager.ViewAdsMission(advert, done)));
        // The mission was looked up by its type, so the test doesn't hang on a row number. One
        // advert makes its count 1.
        Assert.Equal(1, MissionManager.I.GetMissionData(advert)!.count);
        Same(player);
    }

    [Fact]
    public void EveryStageWonAndEveryWareBoughtCounts()
    {
        const int Road = 9150;
        using var player = new Player();
        player.Change(MidGame.Fill);
        Lists();
        // Measured as a difference, because the filled account needn't begin at 0.
        var (won, traded) = (Count(MISSION_TYPE.Main_Stage_Clear), Count(MISSION_TYPE.Shop_Buy));
        player.Win(101);
        // A hard stage and an event stage feed the same weekly mission as the campaign, hence won
        // + 3 below.
        Assert.True(Player.Ask(done => NetManager.SetStageHardClear(HardStageTBL.GetFirstStageID(), 0, false, done)));
        var first = EventStageTBL.GetStageList(EventSubTBL.GetData(Road)!.m_TypeValue1)[0].ReferenceID;
        Assert.True(Player.Ask(done => NetManager.EventStageClear(Road, first, 0, done)));
        var ware = TradeShopListTBL.GetGroup(301)!.Find(ware => ware.sale_item_id == 1102)!.ReferenceID;
        // One purchase of three pieces adds 3 to the mission: pieces count, not purchases.
        Assert.True(Player.Ask(done => NetManager.TradeShopBuy(ware, 3, done)));
        Lists();
        Assert.Equal((won + 3, traded + 3), (Count(MISSION_TYPE.Main_Stage_Clear), Count(MISSION_TYPE.Shop_Buy)));

        static int Count(MISSION_TYPE kind) =>
            MissionManager.I.GetMissionList(MissionCategory.Weekly).Find(mission => mission.missionType == kind)!.count;
    }

    [Fact]
    public void EveryAdvertThatPaidCounts()
    {
        using var player = new Player();
        player.Change(MidGame.Fill);
        Lists();
        var mission = MissionManager.I.GetMissionList(MissionCategory.Daily)
            .Find(mission => mission.missionType == MISSION_TYPE.AD_Play)!.index;
        // Needs an outing whose heroine is active (Star above 0), since it is sent for her below.
        var date = StoryDateTBL.All.First(date => InventoryManager.I.GetCardByIdx(date.CharacterID)?.Star > 0);
        var heroine = InventoryManager.I.GetCardByIdx(date.CharacterID)!.CardKey;
        var talk = StoryDailytalkTBL.GetTodayData(World.Clock.Now)!.ReferenceID;
        // One entry for each way to be paid for an advert. After entry i the daily mission must
        // stand at i + 1, so no advert may have counted before the loop.
        Action<Action<bool>>[] paid =
        [
            done => NetManager.SummonByEvent(1, 1, true, done),
            done => NetManager.AideSummonByEvent(6, 1, true, done),
            done => NetManager.MiniGameStart(eMiniGameType.FindHidden, done, forAdvert: true),
            done => NetManager.AffectionUpByDate(heroine, date.ReferenceID, 10, done, forAdvert: true),
            done => NetManager.StoryDailyTalkResult(talk, 1, done, forAdvert: true),
            done => NetManager.EventBoxOpen(9600, true, done),
            Clear(PROPERTY.FIRE, forAdvert: true),
            done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_ATT_DUNGEON_CNT, (int)PROPERTY.WIND, 0, done),
        ];
        // The third play of the day is the first that isn't free.
        foreach (var element in (PROPERTY[])[PROPERTY.FIRE, PROPERTY.WIND])
            for (var play = 0; play < 2; play++) Assert.True(Player.Ask(Clear(element)));
        foreach (var (i, advert) in paid.Index())
        {
            Assert.True(Player.Ask(advert), $"Advert {i} is refused");
            // The count is held by the server, so it has to be fetched again before it is
            // compared.
            Lists();
            Assert.True(MissionManager.I.GetMissionData(mission)!.count == i + 1, $"Advert {i} doesn't count");
        }
        // The last advert bought one more play for this element. The play itself isn't an advert:
        // it succeeds, and the count stays at 8.
        Assert.True(Player.Ask(Clear(PROPERTY.WIND)));
        Lists();
        Assert.Equal(paid.Length, MissionManager.I.GetMissionData(mission)!.count);
        Same(player);

        // Returns the request instead of sending it, so that it serves both the plays beforehand
        // and the list of adverts. The element's first stage is used.
        static Action<Action<bool>> Clear(PROPERTY element, bool forAdvert = false) => done => NetManager.AttributeDungeonClear(
            element, AttributeDungeonStageTBL.GetAttDungeonStageList(element)[0].ReferenceID, done, forAdvert);
    }

    [Fact]
    public void TheOtherBattles()
    {
        using var player = new Player();
        player.WinUpTo(899);
        // Sets the ReferenceData that the next line reads; without it there would be no stage to
        // send.
        TowerManager.I.ApplyStage(TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER)[0].ReferenceID);
        Assert.True(Player.Ask(done => NetManager.ClearInfinityTower(TOWER_TYPE.BASIC_TOWER, TowerManager.I.ReferenceData!.ReferenceID, done)));
        // Takes an element whose row names day 3 in one of its three places. If there were none,
        // Find would return null and the test would stop here.
        var open = AttributeDungeonTBL.GetData().Find(row => row.OpenDay1 == 3 || row.OpenDay2 == 3 || row.OpenDay3 == 3)!.attType;
        var dungeon = AttributeDungeonStageTBL.GetAttDungeonStageList(open)[0].ReferenceID;
        // Three plays in a day are granted and the fourth is refused, which the next line checks.
        for (var play = 0; play < 3; play++) Assert.True(Player.Ask(done => NetManager.AttributeDungeonClear(open, dungeon, done)));
        Assert.False(Player.Ask(done => NetManager.AttributeDungeonClear(open, dungeon, done)));
        Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, 0, 0, done)));
        Assert.True(Player.Ask(done => NetManager.TrainingCenterClear(TRAINING_REWARD_TYPE.A_CHIP, 12_345, done)));
        // The level comes from the table, so it is one that exists.
        Assert.True(Player.Ask(done => NetManager.StrategyTrainingClear(StrategyDayRewardTBL.GerDataList()[2].Level, 12, done)));
        Assert.True(Player.Ask(NetManager.StrategyTrainingReward));
        Assert.True(Player.Ask(NetManager.StrategyTrainingRank));
        // The player must stand in the list himself, with the same rank that the client was told.
        Assert.Contains(StrategyManager.I.rankList, place => place.userId == PlayerData.I.UserIndex && place.rank == StrategyManager.I.newRank);
        // Looks up each level in the table and expects a row for that very level. A rival with a
        // level that doesn't exist gives null and fails.
        Assert.All(StrategyManager.I.rankList, place => Assert.Equal(place.strategyLevel, StrategyDayRewardTBL.GetDataByLevel(place.strategyLevel)?.Level));
        Assert.True(Player.Ask(done => NetManager.SetSubjugationClear(1, done)));
        Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_HARD_STAGE_CNT, 0, 0, done)));
        // Selects the hard stage on the client before its result is sent.
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.HARD, 10101);
        Assert.True(Player.Ask(done => NetManager.SetStageHardClear(10101, 0, forAdvert: true, done)));
        Same(player);
    }

    [Fact]
    public void HeroinesAndAidesGrow()
    {
        using var player = new Player();
        // Ample stock, so that no later step fails for lack of means. Only the 15 tickets are
        // tight: ten are spent at once, and the five that remain are too few for the next ten
        // summons.
        player.Give(new(REWARD_ITEM_TYPE.GOLD, 0, 10_000_000), new(REWARD_ITEM_TYPE.RUBY, 0, 100_000), new(REWARD_ITEM_TYPE.ITEM, 100001, 1_000_000), new(REWARD_ITEM_TYPE.ITEM, 100002, 1_000_000),
            new(REWARD_ITEM_TYPE.ITEM, 110011, 5_000), new(REWARD_ITEM_TYPE.ITEM, 110012, 5_000), new(REWARD_ITEM_TYPE.ITEM, 110013, 5_000),
            new(REWARD_ITEM_TYPE.ITEM, 110014, 5_000), new(REWARD_ITEM_TYPE.ITEM, 110015, 5_000), new(REWARD_ITEM_TYPE.ITEM, 100021, 15),
            new(REWARD_ITEM_TYPE.CARD, 3303, 500), new(REWARD_ITEM_TYPE.CARD, 1302, 50), new(REWARD_ITEM_TYPE.AIDE, 20001, 60), new(REWARD_ITEM_TYPE.AIDE, 20002, 60));

        // Summons: tickets first, then rubies, and one for an advert
        Assert.True(Player.Ask(done => NetManager.SummonByEvent(1, 10, false, done)));
        Assert.Equal(5, ItemInvenManager.I.GetItemCount(100021));
        var rubies = PlayerData.I.Cash;
        Assert.True(Player.Ask(done => NetManager.SummonByEvent(2, 10, false, done)));
        // Ten summons for rubies cost 1500.
        Assert.Equal(rubies - 1500, PlayerData.I.Cash);
        Assert.True(Player.Ask(done => NetManager.AideSummonByEvent(6, 1, true, done)));
        // The summon for an advert is granted once; the same request again is refused.
        Assert.False(Player.Ask(done => NetManager.AideSummonByEvent(6, 1, true, done)));
        // A hundred summons on this banner, after which its reward can be claimed.
        for (var i = 0; i < 10; i++) Assert.True(Player.Ask(done => NetManager.AideSummonByEvent(7, 10, false, done)));
        Assert.True(Player.Ask(done => NetManager.SummonPickupReward(7, done)));
        // This banner offers six heroines and refuses to summon until one of them is chosen, as
        // the next lines show.
        var choice = PlayerData.I.GetSummonData(3)!.selectCardList;
        Assert.Equal(6, choice.Count);
        Assert.False(Player.Ask(done => NetManager.SummonByEvent(3, 1, false, done)));
        Assert.True(Player.Ask(done => NetManager.SetSelectPickup(3, choice[2], done)));
        Assert.True(Player.Ask(done => NetManager.SummonByEvent(3, 1, false, done)));

        var heroine = InventoryManager.I.GetCardByIdx(3303)!;
        Assert.True(Player.Ask(done => NetManager.SetCardLevelup(heroine.CardKey, 11, done)));
        // Heroine is the client's own object, so the reply must have changed it in place.
        Assert.Equal(11, heroine.LEVEL);
        while (heroine.IsUpgrade()) Assert.True(Player.Ask(done => NetManager.SetCardUpgrade(heroine.CardKey, done)));
        // Level 100 and the exchange of her surplus pieces follow only after the last upgrade.
        Assert.True(heroine.IS_MAX);
        Assert.True(Player.Ask(done => NetManager.SetCardLevelup(heroine.CardKey, 100, done)));
        Assert.True(Player.Ask(done => NetManager.ConvertCardToMileage([heroine.CardKey], [], done)));
        var other = InventoryManager.I.GetCardByIdx(1302)!;
        // The summons above may have activated her already, so this is asked only while her stars
        // are at 0.
        if (other.Star == 0) Assert.True(Player.Ask(done => NetManager.SetCardActive(other, done)));
        Assert.True(Player.Ask(done => NetManager.SetCardLevelup(other.CardKey, 20, done)));
        Assert.True(Player.Ask(done => NetManager.ResetCardLevel(other.CardKey, done)));

        // Copied to an array first, because the activations change the very property that the lazy
        // filter would still be reading.
        foreach (var aide in AideInventoryManager.I.Invenlist.Where(aide => aide.IsActiveCard()).ToArray())
            Assert.True(Player.Ask(done => NetManager.SetAideActive(aide, done)));
        // An aide of the heroine's own class, since the aide is put into her slots below.
        var first = AideInventoryManager.I.Invenlist.First(aide => aide.Star > 0 && aide.BaseData.Class == heroine.BaseData.Class);
        Assert.True(Player.Ask(done => NetManager.SetAideLevelup(first.CardKey, 12, done)));
        var aideWithPieces = AideInventoryManager.I.GetCardByIdx(20001)!;
        Assert.True(Player.Ask(done => NetManager.SetAideUpgrade(aideWithPieces.CardKey, done)));
        Assert.Equal(2, aideWithPieces.Star);
        Assert.True(Player.Ask(done => NetManager.SetAideSwap(heroine.CardKey, 1, 0, 0, 0, first.CardKey, done)));
        // Moves the aide within the same heroine: the fourth and fifth arguments name where she
        // comes from, slot 1, and the second where she goes. Afterwards she must be found in slot
        // 2 only.
        Assert.True(Player.Ask(done => NetManager.SetAideSwap(heroine.CardKey, 2, 0, heroine.CardKey, 1, first.CardKey, done)));
        Assert.Equal(2, heroine.GetSlotAideIndex(first.CardKey));
        Assert.True(Player.Ask(done => NetManager.ChangeTeamCard(DECK_INDEX.E_NORMAL_2, [other.CardKey, 0, heroine.CardKey, 0, 0, 0], 1234, done)));
        Same(player);
    }

    [Fact]
    public void ItemsEquipmentAndAffection()
    {
        using var player = new Player();
        // The time item used below is paid by the progress in the campaign, so a stage has to be
        // won first.
        player.Win(101);
        // The last entry searches for a costume that isn't its heroine's standard one and whose
        // heroine is active, so that SetCardSkin has something to put on her.
        player.Give([new(REWARD_ITEM_TYPE.GOLD, 0, 10_000_000), new(REWARD_ITEM_TYPE.RUBY, 0, 100_000),
            .. new[] { 110011, 120001, 130001, 130002, 130011, 160001, 160002, 160003, 170110, 170120, 170210, 170310, 180001 }
                .Select(item => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, item, 100)),
            new(REWARD_ITEM_TYPE.ITEM, 100001, 1_000_000), new(REWARD_ITEM_TYPE.ITEM, 170151, 2), new(REWARD_ITEM_TYPE.ITEM, 170153, 2),
            new(REWARD_ITEM_TYPE.NIVRA_COSTUME, SkinTBL.All.First(skin => skin.ReferenceID != CharacterTBL.GetData(skin.BaseCharID)?.SkinID
                && InventoryManager.I.GetCardByIdx(skin.BaseCharID)?.Star > 0).ReferenceID, 1)]);
        // Throws when the item is no longer in the bag, so the steps must not use up anything that
        // is asked for later.
        static int Key(int item) => ItemInvenManager.I.GetItemByID(item)!.ItemKey;

        Assert.True(Player.Ask(done => NetManager.SetItemMix(Key(110011), 25, done)));
        Assert.True(Player.Ask(done => NetManager.UseItemBox(Key(130001), 7, [], done)));
        // The first two kinds are chosen three times each. That makes 6 and fits the six boxes
        // opened next; the same choice for five boxes is refused.
        var choices = ItemBoxTBL.GetItemBoxGroupList(1011).Select((_, i) => new DropItem_Info { nSelectCount = i < 2 ? 3 : 0 }).ToArray();
        Assert.True(Player.Ask(done => NetManager.UseItemBox(Key(130011), 6, choices, done)));
        Assert.False(Player.Ask(done => NetManager.UseItemBox(Key(130011), 5, choices, done)));
        var gold = PlayerData.I.Gold;
        Assert.True(Player.Ask(done => NetManager.UseItemTimeGoods(Key(160001), 2, done)));
        // Two pieces yield 120 times the gold of stage 101, so each is worth 60 units of it.
        Assert.Equal(gold + 120 * StageTBL.GetData(101)!.Accumulate_Gold, PlayerData.I.Gold);
        Assert.True(Player.Ask(done => NetManager.UseItemAll([Key(130002), Key(160002), Key(180001)], done)));

        var (one, two) = (InventoryManager.I.GetCardByIdx(3303)!, InventoryManager.I.Invenlist.First(card => card.Star > 0 && card.BaseData.ReferenceID != 3303));
        Assert.True(Player.Ask(done => NetManager.SetEquipItemSwap(one.CardKey, 1, 0, one.CardKey, 1, Key(170110), done)));
        Assert.True(Player.Ask(done => NetManager.SetEquipItemSwap(two.CardKey, 1, 0, two.CardKey, 1, Key(170120), done)));
        // Both sides are filled this time, so the two heroines exchange their pieces in one
        // request.
        Assert.True(Player.Ask(done => NetManager.SetEquipItemSwap(one.CardKey, 1, Key(170110), two.CardKey, 1, Key(170120), done)));
        Assert.Equal((Key(170120), Key(170110)), (one.GetEquipSlot(0), two.GetEquipSlot(0)));
        // With no second heroine and no new item, the piece is simply taken off. AutoEquip puts
        // the same one on again.
        Assert.True(Player.Ask(done => NetManager.SetEquipItemSwap(two.CardKey, 1, Key(170110), 0, 1, 0, done)));
        // Pairs of an equipment part and an item key; 0 names no item for that part.
        Assert.True(Player.Ask(done => NetManager.AutoEquip(two.CardKey, [(3, Key(170110)), (4, Key(170210)), (5, Key(170310)), (6, 0)], done)));
        Assert.True(Player.Ask(done => NetManager.SetEquipItemMix(170110, 30, done)));
        Assert.True(Player.Ask(done => NetManager.SetEquipItemMix(170151, 3, done)));
        Assert.True(Player.Ask(done => NetManager.SetEquipItemMixAuto(Equip_Parts.Weapon, 4, done)));

        Assert.True(Player.Ask(done => NetManager.AffectionUpByPresent(one.CardKey, [new(REWARD_ITEM_TYPE.ITEM, 120001) { nSelectCount = 20 }], done)));
        // Twenty presents must lift her affection beyond the first level.
        Assert.True(one.affectData.level > 1);
        var date = StoryDateTBL.All.First(date => InventoryManager.I.GetCardByIdx(date.CharacterID)?.Star > 0);
        Assert.True(Player.Ask(done => NetManager.AffectionUpByDate(InventoryManager.I.GetCardByIdx(date.CharacterID)!.CardKey, date.ReferenceID, 10, done)));
        // Single also shows that nothing so far has brought a second costume.
        var costume = InventoryManager.I.skinList.Single();
        Assert.True(Player.Ask(done => NetManager.SetCardSkin(InventoryManager.I.GetCardByIdx(costume.BaseCharID)!.CardKey, costume.ReferenceID, done)));
        // There may be no talk for the day of the clock, in which case this step is left out.
        if (StoryDailytalkTBL.GetTodayData(World.Clock.Now) is { } talk)
            Assert.True(Player.Ask(done => NetManager.StoryDailyTalkResult(talk.ReferenceID, 2, done)));
        Assert.True(Player.Ask(done => NetManager.UpdateUserProfile(ProfilePart.Name, "별지기", done)));
        Assert.False(Player.Ask(done => NetManager.UpdateUserProfile(ProfilePart.Face, "1", done)));
        Assert.True(Player.Ask(done => NetManager.EnchancelabLevelUp(eLabType.Enhance, done)));
        Assert.True(Player.Ask(done => NetManager.EnchancelabLevelUp(eLabType.Resource, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncBuySlot(forItems: false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncBuySlot(forItems: false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, two.CardKey, false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, 0, false, done)));
        // A slot that was just emptied can't be filled at once. The next call, with true, lifts
        // that, and then the same request succeeds.
        Assert.False(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, two.CardKey, false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, 0, true, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, two.CardKey, false, done)));
        Same(player);
    }

    [Fact]
    public void OpeningAllCountsThePiecesFromBoxesOnce()
    {
        const int pieces = 180001;
        using var player = new Player();
        // Looks for a random box that can contain the very pieces that are opened in the same
        // request.
        var box = ItemTBL.GetTypeDataList(ITEM_CATEGORY.RANDOM_BOX)
            .First(box => ItemBoxTBL.GetItemBoxGroupList(box.CategoryValue).Any(entry => entry.ItemID == pieces)).ReferenceID;
        player.Give(new(REWARD_ITEM_TYPE.ITEM, box, 101), new(REWARD_ITEM_TYPE.ITEM, pieces, 101));
        // Pieces that come out of the boxes meet the 101 that are being used up. The client has to
        // add and subtract them just as the server does, which Same compares. The keys are
        // computed here rather than looked up in the bag.
        Assert.True(Player.Ask(done => NetManager.UseItemAll([Server.Key.Of(box), Server.Key.Of(pieces)], done)));
        Same(player);
    }

    [Fact]
    public void HeroinesAreRated()
    {
        using var player = new Player();
        Assert.True(Player.Ask(done => NetManager.GetCardAssessmentInfo(3303, done)));
        // The popup's words are compared, since it is they that show a rating. They must change
        // with the player's vote and be the same again after a restart, which proves that the vote
        // was saved.
        var unrated = Shown();
        Assert.True(Player.Ask(done => NetManager.AddCardAssessment(3303, 1, done)));
        var rated = Shown();
        Assert.NotEqual(unrated, rated);
        player.Restart();
        Assert.True(Player.Ask(done => NetManager.GetCardAssessmentInfo(3303, done)));
        Assert.Equal(rated, Shown());

        static List<string> Shown() => Player.Words(GlobalUI.Get<CardEvaluationPopup>());
    }

    [Fact]
    public void StarsAndMissionsPayOnce()
    {
        const int stages = 9150, missions = 9130, pass = 9400;
        using var player = new Player();
        player.WinUpTo(899);
        var theme = EventSubTBL.GetData(stages)!.m_TypeValue1;
        // The stages are marked as won directly in the account, with one heroine lost in each.
        // That is enough for the theme rewards claimed below and spares many battles.
        player.Change(account =>
        {
            foreach (var stage in HardStageTBL.GetSubStageList(HardStageThemeTBL.All[0].ReferenceID))
                account.Get<Server.Campaign>().Hard.Clear(stage.ReferenceID, deadCount: 1);
            foreach (var stage in EventStageTBL.GetStageList(theme))
                account.Get<Server.Events>().Of(stages).Stages.Clear(stage.ReferenceID, deadCount: 1);
        });
        Lists();
        var step = MissionPassTBL.All.First(step => step.groupID == EventSubTBL.GetData(pass)!.m_TypeValue1).ReferenceID;
        // Rewards of different kinds, all of which must work once and then be refused.
        Action<Action<bool>>[] claims =
        [
            done => NetManager.SetStageHardThemaReward(HardStageThemeTBL.All[0].ReferenceID, done),
            done => NetManager.EventStageThemeReward(stages, theme, done),
            done => NetManager.MiniGameReward(eMiniGameType.FindDifference, 101, done),
            done => NetManager.MiniGameReward(eMiniGameType.SlidingPuzzle, 101, done),
            done => NetManager.EventMissionReward(missions, 5001, done),
            done => NetManager.EventMissionPassReward(pass, step, done),
        ];
        Assert.All(claims, claim =>
        {
            var before = Wealth();
            // The parts of a tuple are evaluated from left to right, so the first is the claim and
            // the second its repetition.
            Assert.Equal((true, false), (Player.Ask(claim), Player.Ask(claim)));
            Assert.True(Wealth() > before);
        });
        Same(player);

        // Gold, rubies and pieces are simply added up, as the sum only has to grow. Within this
        // test the local function hides Mirror.Wealth.
        static long Wealth() => PlayerData.I.Gold + PlayerData.I.Cash + ItemInvenManager.I.Invenlist.Sum(item => item.StackCount);
    }

    [Fact]
    public void ANewWeekWithTheGameOpen()
    {
        using var player = new Player();
        player.WinUpTo(410);
        Lists();
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Weekly, 0, done)));
        Assert.True(Player.Ask(done => NetManager.StrategyTrainingClear(StrategyDayRewardTBL.GerDataList()[2].Level, 12, done)));
        Assert.True(Player.Ask(done =>
            NetManager.SingleArenaGameResult(ArenaManager.I.opponents[0].userIdx, eBattleResult.Win, done)));
        // Two levels are won in order, so that something is there for the new week to reset.
        for (var level = 1; level <= 2; level++) Assert.True(Player.Ask(done => NetManager.SetSubjugationClear(level, done)));

        // Far enough to pass the end of the week, as the next line confirms.
        player.Clock.Pass(5 * 24 * 3600);
        Assert.True(PlayerData.I.weeklyTimer.IsEndTime());
        // The client's timer has run out, but its lists are still those of last week. Fetching
        // them must bring zeroed missions and a timer that runs again.
        Lists();
        Assert.False(PlayerData.I.weeklyTimer.IsEndTime());
        Assert.All(MissionManager.I.GetMissionList(MissionCategory.Weekly),
            mission => Assert.Equal((0, false), (mission.count, mission.isReward)));
        // Level 2 was reached before, and the new week starts again at 1. The arena season that
        // ended leaves a reward to collect.
        Assert.Equal((1, true), (SubjugationManager.I.m_LastIndex, ArenaManager.I.IsSingleRankReward()));
        var rubies = PlayerData.I.Cash;
        Assert.True(Player.Ask(NetManager.StrategyTrainingRankReward));
        // Only an increase is asked for, as the amount isn't fixed by this test.
        Assert.True(PlayerData.I.Cash > rubies);
        Same(player);
    }

    [Fact]
    public void TheFirstOfTheTeamArenaMeetsThoseBelow()
    {
        using var player = new Player();
        // Index 0 stands for the player, who is put above all the rivals.
        player.Change(account => account.Get<Server.TeamArena>().Ranking = [0, .. Server.Rival.All(1).Select(rival => rival.Index)]);
        Assert.True(Player.Ask(NetManager.TeamArenaMyInfo));
        // Nobody stands above him, so his five opponents are the next five below, ranks 2 to 6.
        Assert.Equal([2, 3, 4, 5, 6], ArenaManager.I.teamArenaOpponents.Select(rival => rival.rankNo));
    }

    [Fact]
    public void LettersAndCoupons()
    {
        using var player = new Player();
        foreach (var stars in (int[])[5, 100, 5, 0, 0]) Assert.True(Player.Ask(done => NetManager.SetReview(stars, "", done)));
        Lists();
        // All five reviews were accepted, yet there are only two letters: the welcome and one
        // thank-you. Reviewing again brings no further letter.
        Assert.Equal(2, MailManager.I.mailList.Count);
        var (welcome, thanks) = (MailManager.I.mailList[0].UID, MailManager.I.mailList[1].UID);
        var rubies = PlayerData.I.Cash;
        // Once it is read, only the presents inside keep the welcome from being thrown away.
        foreach (var letter in (long[])[welcome, thanks]) Assert.True(Player.Ask(done => NetManager.ReadMail(letter, done)));
        // The presents of a letter are handed out once; the repeated request is refused and the
        // rubies rise by 100 only.
        Assert.True(Player.Ask(done => NetManager.ReceiveMail(thanks, done)));
        Assert.False(Player.Ask(done => NetManager.ReceiveMail(thanks, done)));
        Assert.False(Player.Ask(done => NetManager.DeleteMail(welcome, done)));
        Assert.Equal(rubies + 100, PlayerData.I.Cash);
        Same(player);

        // 0 stands for all letters that may go: the emptied thank-you disappears, and the welcome
        // with its presents stays.
        Assert.True(Player.Ask(done => NetManager.DeleteMail(0, done)));
        Assert.Equal(welcome, Assert.Single(MailManager.I.mailList).UID);
        Assert.True(Player.Ask(NetManager.ReceiveMailAll));
        // The five pieces were the content of the welcome letter.
        Assert.Equal(5, ItemInvenManager.I.GetItemCount(100021));
        Assert.True(Player.Ask(NetManager.CheckIssue));
        // Mirror leaves bNew out of its comparison, so it is checked by hand here.
        Assert.False(MailManager.I.bNew);

        // Small letters and a space at the end are accepted, and the same code in capitals is then
        // refused: both count as one code, which is used up.
        foreach (var (code, works) in new[] { ("starkeeper ", true), ("STARKEEPER", false), ("OBSERVATORY", false), ("FIRSTLIGHT", false), ("", false) })
            Assert.Equal(works, Player.Ask(done => NetManager.UseCoupon(code, done)));
        Same(player);
        // Letters don't last for ever: after 31 days none is left.
        player.Clock.Pass(31 * 24 * 3600);
        player.Restart();
        Lists();
        Assert.Empty(MailManager.I.mailList);
    }

    [Fact]
    public void BothShops()
    {
        using var player = new Player();
        player.Give(new(REWARD_ITEM_TYPE.GOLD, 0, 1_000_000), new(REWARD_ITEM_TYPE.ITEM, 100006, 500));
        // Refused here and accepted further down, once the payments have been made.
        Assert.False(Buys(60000));
        Assert.True(Buys(30101));
        Assert.False(Buys(30101));
        // A product that is given away can't be bought for money, so the payment isn't even
        // started.
        Assert.False(Player.Ask(done => NetManager.IAP_PaymentStart(30101, done)));

        // Money: goods come by letter, each payment counts once, passes last thirty days
        var rubies = PlayerData.I.Cash;
        // Pairs of a product and the id of its payment. Product 20001 is paid for twice, under
        // different ids, so its days have to add up.
        foreach (var (product, payment) in new[] { (10001, "a"), (20001, "b"), (20001, "c"), (30205, "d"), (50001, "e") })
        {
            Assert.True(Player.Ask(done => NetManager.IAP_PaymentStart(product, done)));
            Assert.True(Player.Ask(done => NetManager.IAP_PaymentFinish(product, payment, "token", done)));
            // The token differs from the first time, but the payment's id is the same, and that is
            // what makes it a repetition.
            Assert.False(Player.Ask(done => NetManager.IAP_PaymentFinish(product, payment, "again", done)));
        }
        Assert.False(Player.Ask(done => NetManager.IAP_PaymentStart(10001, done)));
        Assert.True(Player.Ask(done => NetManager.IAP_PaymentFinish(10001, "f", "token", done))); // the store had taken his money already
        // Two passes of thirty days each make 60.
        Assert.Equal((4, 60), (PackageManager.I.AddMonthlyTypeValue(MonthlyType.Accumulated_Time), PackageManager.I.GetPackageData(20001)!.remainDay));
        Assert.True(Buys(60000));
        Lists();
        // The second call must succeed as well, and must not hand out anything twice.
        for (var twice = 0; twice < 2; twice++) Assert.True(Player.Ask(NetManager.ReceiveMailAll));
        // 240 + 600 + 50 + 300 = 1190 rubies. A letter that was lost or paid twice would change
        // the sum.
        Assert.Equal(rubies + 2 * 120 + 2 * 300 + 50 + 300, PlayerData.I.Cash);
        Same(player);

        // Exchange
        Assert.False(Player.Ask(done => NetManager.TradeShopBuy(Ware(101, 0), 1, done)));
        // The exchange refused the purchase before this. The progress opens it, and CheckIssue
        // then reports that there is something new.
        player.WinUpTo(305);
        Assert.True(Player.Ask(NetManager.CheckIssue));
        Assert.True(TradeShopManager.I.isIssue);
        Assert.True(Player.Ask(NetManager.TradeShopInfo));
        rubies = PlayerData.I.Cash;
        Assert.True(Player.Ask(done => NetManager.TradeShopBuy(Ware(102, 0), 1, done)));
        Assert.True(Player.Ask(done => NetManager.TradeShopBuy(Ware(102, 100021), 2, done)));
        // Both purchases together cost 192 rubies.
        Assert.Equal(rubies - 2 * 96, PlayerData.I.Cash);
        // What was accepted a moment ago is refused the second time.
        Assert.False(Player.Ask(done => NetManager.TradeShopBuy(Ware(102, 100021), 2, done)));
        Assert.True(Player.Ask(done => NetManager.TradeShopBuy(Ware(301, 1102), 3, done)));
        // Three pieces at 60 each: 180 of the 500 are gone.
        Assert.Equal(500 - 3 * 60, ItemInvenManager.I.GetItemCount(100006));
        var wares = TradeShopManager.I.randomList[TradeShopType.RandomShop];
        Assert.Equal(8, wares.Count);
        Assert.True(Player.Ask(done => NetManager.TradeShopBuy(wares[0], 1, done)));
        // Five renewals in a row are granted, the sixth is refused.
        for (var reset = 0; reset < 5; reset++) Assert.True(Player.Ask(done => NetManager.TradeShopReset(TradeShopType.RandomShop, done)));
        Assert.False(Player.Ask(done => NetManager.TradeShopReset(TradeShopType.RandomShop, done)));
        Assert.True(Player.Ask(done => NetManager.RegistHotDealProduct(70110, done)));
        Same(player);
        // The offer is still there after the restart within Same.
        Assert.Single(PackageManager.I.GetHotDealList());

        // Some shops are renewed on Mondays only. Ten days later everything can be bought again, and each day's letter has come
        player.Clock.Pass(24 * 3600);
        Assert.True(Player.Ask(NetManager.TradeShopInfo));
        Assert.Equal(Ware(301, 1102), Assert.Single(TradeShopManager.I.shopBuyList).index);
        player.Clock.Pass(9 * 24 * 3600);
        Lists();
        // Ten of the 60 days have passed.
        Assert.Equal(50, PackageManager.I.GetPackageData(20001)!.remainDay);
        // The days that went by are gathered in a single letter: 500 for ten days, 50 for each.
        Assert.Equal(500, Assert.Single(MailManager.I.mailList, mail => mail.isGetItem).itemList[0].nCount);
        Assert.Equal((0, 0), (TradeShopManager.I.shopBuyList.Count, TradeShopManager.I.GetResetCount(TradeShopType.RandomShop)));
        Assert.True(Buys(30101));
        Same(player);

        static bool Buys(int product) => Player.Ask(done => NetManager.BuyFreeProduct(product, done));
        // Finds a ware by what it sells, so the test doesn't hang on row numbers. A ware that
        // isn't in the shop's table throws.
        static int Ware(int shop, int id) => TradeShopListTBL.GetGroup(shop)!.Find(ware => ware.sale_item_id == id)!.ReferenceID;
    }

    [Fact]
    public void ArenasAndTheHallOfFame()
    {
        using var player = new Player();
        const int ticket = 100003, token = 100006;
        player.Give(new(REWARD_ITEM_TYPE.GOLD, 0, 100_000), new(REWARD_ITEM_TYPE.ITEM, ticket, 3));
        // The keys of all active heroines, who form the player's deck for the arena.
        var (arena, keys) = (ArenaManager.I, InventoryManager.I.Invenlist.Where(card => card.Star > 0).Select(card => card.CardKey).ToArray());
        Assert.True(Player.Ask(done => NetManager.ChangeTeamCard(DECK_INDEX.E_PVP_1VS1_1, keys, 1700, done)));
        Lists();
        // Before the first battle there is no rank, which is shown as 0, and the season starts at
        // 1000 points.
        Assert.Equal((0, 1000, 5), (arena.mySingleArenaInfo.rankNo, arena.mySingleArenaInfo.point, arena.opponents.Count));

        // An opponent fights with the power that the list shows
        var opponent = arena.opponents[0];
        Assert.True(Player.Ask(done => arena.GetOppenentDeck(eArenaType.single, opponent.userIdx, done)));
        Assert.Equal(opponent.power, DeckManager.I.GetDeckPower(arena.arenaDeck[0].arenaCardList).totalOverall);

        // Eleven battles, of which only the first is lost. The remainder by 5 goes round the five
        // opponents.
        for (var battle = 0; battle < 11; battle++)
        {
            Assert.True(Player.Ask(done => NetManager.SingleArenaGameResult(arena.opponents[battle % 5].userIdx, battle == 0 ? eBattleResult.Lose : eBattleResult.Win, done)));
            Assert.Equal(battle > 0, arena.ClearInfo!.subPoint > 0);
        }
        // The loss gives 5 tokens and each of the ten wins gives 10, so 105. Only one of three
        // tickets is gone after eleven battles, so ten of them cost none.
        Assert.Equal((2, 5 + 10 * 10), (ItemInvenManager.I.GetItemCount(ticket), ItemInvenManager.I.GetItemCount(token)));
        // The player himself isn't accepted as an opponent, and the refused battle must not be
        // counted.
        Assert.False(Player.Ask(done => NetManager.SingleArenaGameResult(PlayerData.I.UserIndex, eBattleResult.Win, done)));
        Assert.Equal((11, 11), (arena.todayPlayCount, arena.totalPlayCount));
        Assert.True(Player.Ask(NetManager.SingleArenaPlayReward));
        Assert.False(Player.Ask(NetManager.SingleArenaPlayReward));
        Lists();
        Assert.Equal(arena.mySingleArenaInfo.rankNo, arena.arenaRanking.Single(place => place.userIdx == PlayerData.I.UserIndex).rankNo);
        // The record has the newest battle first, so the lost one stands at the end.
        Assert.Equal([.. Enumerable.Repeat(true, 10), false], arena.arenaBattleRecord.Select(battle => battle.bWin));

        // Team arena: a win takes the other's rank, and the rank yields something by the minute
        arena.arenaType = eArenaType.team;
        // Both are taken before the battle. The object in above keeps the old rank of the
        // opponent, which the win then gives to the player.
        var (before, above) = (arena.myTeamArenaInfo.rankNo, arena.teamArenaOpponents[0]);
        Assert.True(Player.Ask(done => arena.GetOppenentDeck(eArenaType.team, above.userIdx, done)));
        // A team has several decks, so their powers are added up before they are compared with the
        // list.
        Assert.Equal(above.power, arena.arenaDeck.Sum(deck => DeckManager.I.GetDeckPower(deck.arenaCardList).totalOverall));
        Assert.True(Player.Ask(done => NetManager.TeamArenaGameResult(above.userIdx, eBattleResult.Win, done)));
        // In the team arena the point of ClearInfo carries the new rank. It must be the
        // opponent's, and a smaller number than before.
        Assert.True(above.rankNo < before && arena.ClearInfo!.point == above.rankNo);
        Assert.True(Player.Ask(NetManager.TeamArenaBattleRecord));
        Assert.Equal([(true, before, above.rankNo)],
            arena.arenaBattleRecord.Select(battle => (battle.bWin, battle.prevRank, battle.rankNo)));
        Assert.True(Player.Ask(NetManager.TeamArenaRanking));
        // Ranks start at 1 and the list at 0. The list has to begin with the first of the ranking.
        Assert.Equal(PlayerData.I.UserIndex, arena.arenaRanking[above.rankNo - 1].userIdx);
        player.Clock.Pass(3600);
        Assert.True(Player.Ask(NetManager.CheckIssue));
        var gathered = arena.myTeamArenaInfo.point;
        var tokens = ItemInvenManager.I.GetItemCount(token);
        // One hour is 60 minutes at 4 tokens each.
        Assert.Equal(60 * 4, gathered);
        Assert.True(Player.Ask(arena.TeamArenaPlayReward));
        Assert.Equal(tokens + gathered, ItemInvenManager.I.GetItemCount(token));
        // Team was set only for the requests above; what follows is about the single arena again.
        arena.arenaType = eArenaType.single;

        // The hall of fame, and people in it
        player.Change(account => account.Get<Server.Deeds>().Add(MISSION_TYPE.Accumulate_TrainingCenter_Score, 20_000));
        Lists();
        var due = RankingManager.I.hof_Rewardlist.Count;
        Assert.True(Player.Ask(done => NetManager.HOFReward(HOF_Type.Tranning, 0, done)));
        Assert.False(Player.Ask(done => NetManager.HOFReward(HOF_Type.Tranning, 0, done)));
        // Claiming removes exactly one reward from the list of those due, and the refused
        // repetition removes none.
        Assert.Equal(due - 1, RankingManager.I.hof_Rewardlist.Count);
        // Once for the first in the ranking and once for the player himself; both must be found.
        foreach (var who in new[] { RankingManager.I.hof_Ranklist[0].userInfo.userID, PlayerData.I.UserIndex })
            Assert.True(Player.Ask(done => NetManager.OtherUserInfo(who, 1, done)));
        Same(player);

        // A week later the season is over: a reward is due, the points are back at 1000 and the
        // past season stands in the record.
        player.Clock.Pass(7 * 24 * 3600);
        player.Restart();
        Lists();
        Assert.True(arena.IsSingleRankReward() && arena.mySingleArenaInfo.point == 1000 && arena.arenaSeasonRecord.Count == 1);
        Assert.True(Player.Ask(NetManager.SingleArenaRankReward));
        Assert.False(Player.Ask(NetManager.SingleArenaRankReward));
        Same(player);
    }

    [Fact]
    public void MiniGames()
    {
        using var player = new Player();
        player.WinUpTo(210);
        player.Restart();
        var stars = 0;
        // More seconds give more stars, and the limits differ from game to game. The values lie
        // right at them: 39 gives two stars and 40 three in the first game, 215 gives two and 216
        // three in the puzzle.
        foreach (var (game, theme, stage, seconds, expected) in new[]
        {
            (eMiniGameType.FindDifference, 101, 10101, 19, 1), (eMiniGameType.FindDifference, 101, 10101, 40, 3), (eMiniGameType.FindDifference, 101, 10102, 39, 2),
            (eMiniGameType.FindHidden, 101, 10101, 20, 2), (eMiniGameType.SlidingPuzzle, 101, 10101, 215, 2), (eMiniGameType.SlidingPuzzle, 101, 10101, 216, 3),
        })
        {
            // A stage without data hasn't been cleared before. The callback then replaces the
            // value by whether there were rewards exactly on a first clear, so it must end as
            // true.
            var isFirst = MiniGameManager.I.GetStageData(game, stage) == null;
            Assert.True(Player.Ask(done => NetManager.MiniGameStart(game, done)));
            Assert.True(Player.Ask(done => NetManager.MiniGameClear(game, stage, seconds, (count, rewards) => (stars, isFirst) = (count, isFirst == rewards.Count > 0), done)));
            Assert.Equal((expected, true), (stars, isFirst));
            // Claimed once here; the same claim after the loop is refused.
            if (game == eMiniGameType.FindHidden) Assert.True(Player.Ask(done => NetManager.MiniGameReward(game, theme, done)));
        }
        Assert.False(Player.Ask(done => NetManager.MiniGameReward(eMiniGameType.FindHidden, 101, done)));
        // Three plays, but only the best result of a stage counts: 3 stars for 10101 (1, then 3)
        // and 2 for 10102 make 5.
        Assert.Equal((3, 5), (MiniGameManager.I.GetPlayCount(eMiniGameType.FindDifference), MiniGameManager.I.GetFindThemeStar(eMiniGameType.FindDifference, 101)));
        Same(player);
    }

    [Fact]
    public void EventsAndAttendance()
    {
        const int week = 9100, everyDay = 9200, pass = 9300, patrons = 9500, boxes = 9600, dungeon = 9110, wheel = 9120, missions = 9130, stages = 9150, ticket = 150001;
        using var player = new Player();
        player.Give(new(REWARD_ITEM_TYPE.RUBY, 0, 1_000), new(REWARD_ITEM_TYPE.USER_EXP, 0, 5_000), new(REWARD_ITEM_TYPE.ITEM, ticket, 40));
        // Five stages are won first, as progress for the missions that are claimed further down.
        for (var stage = 101; stage <= 105; stage++) player.Win(stage);
        Lists();
        var events = EventManager.I;
        Assert.Equal([2001], events.GetIngEventMainDatas().Select(main => main.m_RefData.m_Index));
        Assert.True(Player.Ask(NetManager.CheckIssue));
        // Mirror leaves this flag out of its comparison, so it is checked here.
        Assert.True(events.isAttendanceIssue);

        // A gift a day, and its bonus for an advert
        Assert.Equal((0, 1, 0), Attendance(week));
        // The triple holds the days attended, the gifts open and the state. It goes from (0, 1, 0)
        // to (1, 0, 1) with the gift and to (1, 0, 2) with the bonus; a third claim is refused and
        // changes nothing.
        Assert.True(Ask(NetManager.EventAttendanceReward, week));
        Assert.Equal((1, 0, 1), Attendance(week));
        Assert.True(Ask(NetManager.EventAttendanceReward, week));
        Assert.False(Ask(NetManager.EventAttendanceReward, week));
        Assert.Equal((1, 0, 2), Attendance(week));

        // Boxes: one is free
        Assert.True(Player.Ask(done => NetManager.EventBoxOpen(boxes, false, done)));
        Assert.False(Player.Ask(done => NetManager.EventBoxOpen(boxes, false, done)));
        // Two more boxes may be opened for adverts, and the third advert is refused.
        for (var box = 0; box < 2; box++) Assert.True(Player.Ask(done => NetManager.EventBoxOpen(boxes, true, done)));
        Assert.False(Player.Ask(done => NetManager.EventBoxOpen(boxes, true, done)));

        // Draws
        for (var draw = 0; draw < 3; draw++) Assert.True(Player.Ask(done => NetManager.EventGacha(wheel, 10, done)));
        // Three times ten draws use 30 of the 40 tickets. The same 30 must appear as the player's
        // count in the ranking of draws.
        Assert.Equal(10, ItemInvenManager.I.GetItemCount(ticket));
        Assert.True(Ask(NetManager.EventGachaReward, wheel));
        Assert.False(Ask(NetManager.EventGachaReward, wheel));
        Assert.True(Ask(NetManager.EventRankGacha, wheel));
        Assert.Equal(30, events.m_MyGachaRank.count);

        // Dungeon: three free battles, five for rubies
        var steps = EventDungeonTBL.GetEventDungeonRefDataList(EventSubTBL.GetData(dungeon)!.m_TypeValue1)!;
        var rubies = PlayerData.I.Cash;
        for (var battle = 0; battle < 4; battle++)
        {
            // Selects the step on the client before its result is sent.
            events.SetDungeonReferenceData(EventSubTBL.GetData(dungeon)!, steps[battle]);
            Assert.True(Player.Ask(done => NetManager.EventDungeonClear(dungeon, steps[battle].m_Index, done)));
        }
        // The four battles cost 20 rubies in all. Rubies among the rewards are added, because they
        // would otherwise hide a part of the price.
        Assert.Equal(rubies - 20 + events.m_DungeonClearRewardList.Where(reward => reward.eType is REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE).Sum(reward => reward.nCount), PlayerData.I.Cash);
        // Steps 0 to 3 are won, so this one would skip step 4 and is refused.
        Assert.False(Player.Ask(done => NetManager.EventDungeonClear(dungeon, steps[5].m_Index, done)));

        // Stages: one free battle, then an advert each
        var theme = EventSubTBL.GetData(stages)!.m_TypeValue1;
        foreach (var (stage, place) in EventStageTBL.GetStageList(theme).Take(3).Select((stage, place) => (stage, place)))
        {
            // Only the first fight of the day is free. The other two stages are refused, and then
            // accepted after an advert each.
            Assert.Equal(place == 0, Fight(stage));
            if (place == 0) continue;
            Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_EVENT_STAGE_CNT, 0, stages, done)));
            Assert.True(Fight(stage));
        }
        // Three stages don't yet earn the reward of the theme.
        Assert.False(Player.Ask(done => NetManager.EventStageThemeReward(stages, theme, done)));
        Assert.True(Player.Ask(done => NetManager.StoryReward(1500101, 4, done)));
        Assert.False(Player.Ask(done => NetManager.StoryReward(1500110, 4, done)));

        // Missions, and a pass with its bought track
        Lists();
        Assert.True(Ask(NetManager.EventMissionRewardAll, missions));
        // Still closed to the player here; the payment comes one line later.
        Assert.False(Ask(NetManager.EventMissionRewardAll, patrons));
        Assert.True(Player.Ask(done => NetManager.IAP_PaymentFinish(50001, "1", "token", done)));
        Assert.True(Ask(NetManager.EventMissionPassRewardAll, 9400));
        // All that could be claimed was paid by the call before, so there is nothing left.
        Assert.False(Ask(NetManager.EventMissionPassRewardAll, 9400));
        Lists();
        Assert.True(Ask(NetManager.EventMissionPassRewardAll, pass));
        // Compares two conditions in one: a step is rewarded exactly when its count has been
        // reached, and its bought track is paid exactly when the free one is.
        Assert.All(events.GetMissionPassList(1), step => Assert.Equal((step.missionCount >= step.missionNeedCount, step.isReward), (step.isReward, step.isPassReward)));
        Same(player);

        player.Clock.Pass(24 * 3600);
        player.Restart();
        Lists();
        // The day attended stays, a new gift is open, and the state is back at 0.
        Assert.Equal((1, 1, 0), Attendance(week));
        // The boxes and battles of the day start again at 0, while the three stars of the third
        // stage are kept.
        Assert.Equal((0, 0, 3), (events.GetRandomBoxCount(boxes), events.GetEventDungeonClearData(dungeon)!.m_TodayPlayCount, events.GetStageStar(EventStageTBL.GetStageList(theme)[2].ReferenceID)));
        Assert.True(Ask(NetManager.EventAttendanceReward, everyDay));

        // Lets a request that takes only the event part be named without writing a lambda for it.
        static bool Ask(Action<int, Action<bool>?> request, int part) => Player.Ask(done => request(part, done));
        (int, int, int) Attendance(int part) => events.GetEventAttendanceData(part) is { } state ? (state.m_DayCount, state.m_RewardCount, state.m_State) : default;
        static bool Fight(EventStageRefData stage)
        {
            // The stage has to be selected on the client first. It is then won without losing a
            // heroine, which is worth the three stars checked at the end.
            EventManager.I.SetStageReferenceData(EventSubTBL.GetData(stages)!, stage);
            return Player.Ask(done => NetManager.EventStageClear(stages, stage.ReferenceID, 0, done));
        }
    }
}
