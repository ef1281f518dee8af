using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Time passes while a screen is open. What it then asks for is granted, or refused in a sentence.</summary>
[Collection("stage")]
public sealed class RefusalTests : IDisposable
{
    const int Hour = 3600, ToMidnight = 12 * Hour;

    readonly Player player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void WhatWasBegunBeforeMidnightEndsAfterIt()
    {
        player.WinUpTo(210);
        player.Clock.Pass(4 * 24 * Hour + ToMidnight - 60); // Sunday night
        player.Change(account =>
            (account.Get<Modes>().Subjugation, account.Get<Modes>().SubjugationWeek) = (6, Day.WeekOf(Day.Today)));
        var talk = StoryDailytalkTBL.GetTodayData(World.Clock.Now)!.ReferenceID;
        Assert.True(Player.Ask(done => NetManager.MiniGameStart(eMiniGameType.FindHidden, done)));
        Assert.True(Player.Ask(NetManager.SetSubjugationInfo));
        Assert.True(WinsAtTheFestival());

        player.Clock.Pass(120);
        Assert.True(Player.Ask(done => NetManager.SetSubjugationClear(7, done)));
        Assert.True(Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_EVENT_STAGE_CNT, 0, 9150, done)));
        foreach (var isFirst in (bool[])[true, false])
        {
            Assert.Equal(isFirst,
                Player.Ask(done => NetManager.MiniGameClear(eMiniGameType.FindHidden, 10101, 30, (_, _) => { }, done)));
            Assert.Equal(isFirst, Player.Ask(done => NetManager.StoryDailyTalkResult(talk, 1, done)));
        }
        Assert.Equal(0, PlayerData.I.dailyTalkCount);
        Assert.True(Player.Ask(NetManager.SetSubjugationInfo));
        Assert.Equal(3, SubjugationManager.I.m_LastIndex);

        // Yesterday's advert pays for nothing today.
        player.Clock.Pass(24 * Hour);
        Assert.Equal((true, false), (WinsAtTheFestival(), WinsAtTheFestival()));

        static bool WinsAtTheFestival() => Player.Ask(done =>
            NetManager.EventStageClear(9150, EventStageTBL.GetStageList(7001)[0].ReferenceID, 0, done));
    }

    [Fact]
    public void WhatRanOutWhileThePlayerThoughtItOver()
    {
        player.WinUpTo(110);
        var card = InventoryManager.I.GetCardByIdx(3303)!.CardKey;
        Assert.True(Player.Ask(done => NetManager.RegistHotDealProduct(70110, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncBuySlot(forItems: false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, card, false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, 0, false, done)));
        var rubies = PlayerData.I.Cash;

        player.Clock.Pass(8 * 24 * Hour);
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, 0, wakes: true, done)));
        Assert.Equal(rubies, PlayerData.I.Cash);
        Assert.True(Player.Ask(done => NetManager.SetSelectPickup(3, PlayerData.I.GetSummonData(3)!.selectCardList[0], done)));
        Refused(113411, done => NetManager.IAP_PaymentStart(70110, done));
        Refused(700055, done => NetManager.EventMissionReward(9130, 5001, done));
        Refused(700102, done => NetManager.StoryReward(101203, 3, done));

        static void Refused(int text, Action<Action<bool>> request)
        {
            Assert.False(Player.Ask(request));
            Assert.Equal(StringTBL.GetData(text), Player.Popup);
        }
    }
}
