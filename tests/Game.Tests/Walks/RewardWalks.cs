/*
 * Claims letters and missions through the screens and checks the rewards shown against the gold,
 * the rubies and the states in the client's managers. The clock is then moved past midnight and
 * past the week, to see which missions come back. The last walk starts from a new day, does what
 * several missions ask for, and returns to the list to find it counted.
 */
namespace Nivra.Game.Tests;

/// <summary>Letters and missions: what waits is taken once, and comes again with the day and the week.</summary>
public sealed class RewardWalks : Walk
{
    static long Sum(List<DropItem_Info> rewards, REWARD_ITEM_TYPE kind) =>
        rewards.Where(one => one.eType == kind).Sum(one => one.nCount);

    [Fact]
    public void LettersAreTakenAndThrownAway()
    {
        var (gold, rubies) = (PlayerData.I.Gold, PlayerData.I.Cash);
        Tap(Texts.Mail);
        Tap<MailData>(letter => letter.titleId == (int)Nivra.Server.Letter.Pass);
        // A letter's body has the text number that follows its title's.
        Read((int)Nivra.Server.Letter.Pass + 1);
        Tap(Texts.Claim);
        Assert.Equal(50, Assert.Single(TakeRewards()).nCount);
        Assert.Equal(rubies + 50, PlayerData.I.Cash);

        Tap(Texts.DeleteRead);
        // The letter just claimed is gone; the two that are left still have something to take.
        Assert.Equal([true, true], MailManager.I.mailList.Select(letter => letter.isGetItem));

        Tap(Texts.ClaimAll);
        Assert.Equal(60_000, Sum(TakeRewards(), REWARD_ITEM_TYPE.GOLD));
        Assert.Equal(gold + 60_000, PlayerData.I.Gold);
        // Opens the second of the letters, to throw that one away by itself before the rest go
        // together.
        Tap("menu/mail", place: 1);
        Tap(Texts.Delete);
        Assert.Single(MailManager.I.mailList);
        Tap(Texts.DeleteRead);
        Read(Texts.NoLetters);
        Back();
        See(Texts.Journey);
    }

    [Fact]
    public void MissionsPayTheirRewardsAndTheirPoints()
    {
        Tap(Texts.Missions);
        var gold = PlayerData.I.Gold;
        Tap<MissionData>(IsStages, Texts.Claim);
        // Compares with the gold in the reward window, so the mission's amount may change without
        // harm to this walk.
        Assert.Equal(gold + Sum(TakeRewards(), REWARD_ITEM_TYPE.GOLD), PlayerData.I.Gold);
        Tap("20");
        Assert.Equal(5_000, Sum(TakeRewards(), REWARD_ITEM_TYPE.GOLD));

        Tap(Texts.ThisWeek);
        Tap(Texts.ClaimAll);
        Assert.Equal(20_000, Sum(TakeRewards(), REWARD_ITEM_TYPE.GOLD));
        Assert.Equal((MissionState.Clear, MissionState.Clear), Stages());

        GoHome();
        PassMidnight();
        Tap(Texts.Missions);
        // From Clear and Clear, midnight brings back the daily mission alone; the end of the week
        // brings back both.
        Assert.Equal((MissionState.Ready, MissionState.Clear), Stages());
        GoHome();
        PassWeek();
        Tap(Texts.Missions);
        Assert.Equal((MissionState.Ready, MissionState.Ready), Stages());

        static bool IsStages(MissionData mission) => mission.missionType == MISSION_TYPE.Main_Stage_Clear;
        static MissionState In(MissionCategory list) => MissionManager.I.GetMissionList(list).First(IsStages).state;
        static (MissionState Today, MissionState Week) Stages() => (In(MissionCategory.Daily), In(MissionCategory.Weekly));
    }

    [Fact]
    public void WhatIsDoneOnTheWayCountsForItsMissionsAndLetters()
    {
        // A new day sets the daily counts to zero, so that one deed reads as 1 of 3 or 1 of 1
        // below.
        PassMidnight();
        GoHome();
        Tap(Texts.Missions);
        var youngest = InventoryManager.I.GetCardList(PROPERTY.NONE).Where(card => card.Star > 0).MinBy(card => card.LEVEL);
        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.NIVRA_LevelUp, Texts.Go);
        Tap<CardData>(card => card == youngest);
        Tap(Texts.RaiseLevel);
        Back();
        Back();
        // The count is waited for, as the screen may be back before it has the new number.
        Until(() => CanRead("(1 / 3)"), "Back at the missions, the new level isn't counted");
        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.Accumulated_Reward, Texts.Go);
        Tap(Texts.Claim);
        TakeRewards();
        while (GlobalUI.IsShown(UI_TYPE.AccumulatedPopup)) Back();
        Until(() => CanRead("(1 / 1)"), "Back at the missions, the chest isn't counted");

        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.AD_Play, Texts.WatchAd);
        WatchAdvert();
        Assert.Equal(1, Done(MISSION_TYPE.AD_Play));

        Tap<MissionData>(mission => mission.missionType == MISSION_TYPE.Arena_Battle_Play, Texts.Go);
        Tap(Texts.Duel);
        Tap(Texts.SetOut);
        SkipBattle();
        Linger(1);
        // An offer may lie over the battle's result and would catch the tap on the way back.
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) Back();
        Tap(Texts.GoBack);
        Scene(nameof(MainScene));
        GoHome();
        Tap(Texts.Missions);
        Assert.Equal(1, Done(MISSION_TYPE.Arena_Battle_Play));

        GoHome();
        Tap(Texts.Shop);
        var price = CashShopProductTBL.GetData(41001)!.COST;
        Tap(price);
        Tap(price);
        Tap(Texts.Pay);
        GoHome();
        Tap(Texts.Mail);
        // Counts the purchase letters in the whole mailbox, not those added by this order.
        Assert.Equal(2, MailManager.I.mailList.Count(letter => letter.titleId == (int)Nivra.Server.Letter.Purchase));

        // Reads the client's daily list, which shows what the server last told it, and throws if
        // no mission asks for this deed.
        static long Done(MISSION_TYPE deed) =>
            MissionManager.I.GetMissionList(MissionCategory.Daily).First(mission => mission.missionType == deed).count;
    }
}
