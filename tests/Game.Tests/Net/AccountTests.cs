/*
 * Checks what the server keeps of an account: its making, its token, the turn of the day and the
 * idle reward. Each test owns a Player, sends its calls with Player.Ask, which tells whether they
 * succeeded, and reads the outcome from PlayerData and the managers. Time goes on through the
 * player's clock, and Restart shows what survives outside the running game. Two tests pass
 * NetManager by and hand the server a sealed body, to see the raw answer.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class AccountTests
{
    const int StarSeed = 100002;

    [Fact]
    public void ANewAccountIsMadeAndSurvivesARestart()
    {
        using var player = new Player();
        var me = PlayerData.I;
        Assert.True(me.bFirstEnter);
        Assert.Equal((1, 1, 0), (me.UserLevel, me.EnchanceLabLevel, me.TutorialStep));
        Assert.True(InventoryManager.I.GetCardByIdx(3303)?.Star > 0);
        Assert.NotEmpty(DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1));
        Assert.Equal(new DateTime(2026, 3, 4), me.ServerTime.Date);
        var index = me.UserIndex;

        player.Restart();
        // Not a first entry, and the same index: the account was found again, not made a second
        // time.
        Assert.False(PlayerData.I.bFirstEnter);
        Assert.Equal(index, PlayerData.I.UserIndex);
        Assert.NotEmpty(DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1));
    }

    [Fact]
    public void ACallThatTheServerLacksDoesntEndTheSession()
    {
        using var player = new Player();
        var body = Envelope.Seal([("pCorvAccessToken", "mine")], NetManager.Cipher);
        // An unknown call gets an error code, but the token comes back unchanged, so the client
        // can go on using it.
        Assert.Equal("""{"oCode":"500","oCorvAccessToken":"mine"}""", player.Server.Answer("/Game/GetShop.aspx", body));
    }

    [Fact]
    public void WhoAsksForAnAccountThatIsThereGetsNoTokenForIt()
    {
        using var player = new Player();
        var body = Envelope.Seal([("pUserIdx", $"{PlayerData.I.UserIndex}"), ("pUserName", "Thief")], NetManager.Cipher);
        // The index belongs to an account that exists, so the answer is a refusal with an empty
        // token, whatever name was sent.
        Assert.Equal("""{"oCode":"109","oCorvAccessToken":""}""", player.Server.Answer("/Game/UserInit.aspx", body));
    }

    [Fact]
    public void DaysPassWhetherTheGameIsOpenOrNot()
    {
        using var player = new Player();
        player.Give(new(REWARD_ITEM_TYPE.RUBY, 0, 10_000), new(REWARD_ITEM_TYPE.ITEM, 100021, 10));
        for (var stage = 101; stage <= 103; stage++) player.Win(stage);
        UseTheDay();
        Assert.True(Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Daily, 0, done)));
        var choice = PlayerData.I.GetSummonData(3)!.selectCardList[0];
        Assert.True(Player.Ask(done => NetManager.SetSelectPickup(3, choice, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncBuySlot(forItems: false, done)));
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, InventoryManager.I.Invenlist.First(card => card.Star > 0).CardKey, false, done)));
        // Card key 0 empties the slot again; the lock checked further down is that of this slot.
        Assert.True(Player.Ask(done => NetManager.CharacterLvSyncEquip(1, 0, false, done)));

        player.Clock.Pass(13 * 3600); // past midnight, with the game open
        Assert.True(PlayerData.I.dailyTimer.IsEndTime());
        // With the game open nothing is reloaded, so the client has to ask for the new day itself;
        // after the restart below no such call is made.
        Assert.True(Player.Ask(NetManager.ResetDailyData));
        Player.Frames(3);
        NothingIsUsed();
        UseTheDay();
        // Neither the slot's lock nor the chosen card is a daily matter: both outlast 13 hours,
        // and both are gone 20 days later.
        Assert.True(PlayerData.I.SynchronizationList[0].LockTimer.REMAIN_TIME > 0);
        Assert.Equal(choice, PlayerData.I.GetSummonData(3)!.targetId);

        player.Clock.Pass(20 * 24 * 3600);
        player.Restart();
        NothingIsUsed();
        Assert.True(PlayerData.I.SynchronizationList[0].LockTimer.REMAIN_TIME <= 0);
        Assert.Equal(0, PlayerData.I.GetSummonData(3)!.targetId);
        // Twenty days away count only up to the limit, and taking the reward sets the time back to
        // zero.
        Assert.Equal(PlayerData.MaxIdleSeconds, PlayerData.I.GetARElapsedTimeSec());
        Assert.True(Player.Ask(NetManager.AccumulatedRewardGet));
        Assert.Equal(0, PlayerData.I.GetARElapsedTimeSec());
    }

    /// <summary>At stage 2-5, where the lab opens, a percent of two seeds a minute.</summary>
    [Fact]
    public void WhatTheLabAddsToTheChestComesHoweverOftenItIsEmptied()
    {
        using var player = new Player();
        player.WinUpTo(205);
        var plain = TenHours(visits: 1);
        player.Change(account => account.Get<Profile>().ResourceLab = 2);
        Assert.Equal(plain + plain / 100, TenHours(visits: 1));
        // Forty visits are 900 seconds apart. At two seeds a minute each finds 30, and a percent
        // of that is .3 of a seed. If the fractions were dropped at each visit the lab would add
        // nothing; carried over, they make the same 12 on 1200 as a single visit.
        Assert.Equal(plain + plain / 100, TenHours(visits: 40));

        long TenHours(int visits)
        {
            var before = ItemInvenManager.I.GetItemCount(StarSeed);
            for (var visit = 0; visit < visits; visit++)
            {
                player.Clock.Pass(10 * 3600 / visits);
                Assert.True(Player.Ask(NetManager.AccumulatedRewardSet));
                // What the chest shows plus what is already held. After a restart, taking it must
                // give exactly this, so nothing shown is lost or counted twice.
                var expected = StageManager.I.AccumulatedRewardList.Single(reward => reward.nID == StarSeed).nCount
                    + ItemInvenManager.I.GetItemCount(StarSeed);
                player.Restart();
                Assert.True(Player.Ask(NetManager.AccumulatedRewardGet));
                Assert.Equal(expected, ItemInvenManager.I.GetItemCount(StarSeed));
            }
            return ItemInvenManager.I.GetItemCount(StarSeed) - before;
        }
    }

    static void UseTheDay()
    {
        Assert.True(Player.Ask(NetManager.FastAccumulatedRewardGet));
        Assert.True(Player.Ask(done => NetManager.SummonByEvent(1, 1, true, done)));
        // The same summon is refused the second time, so when this method succeeds again after
        // midnight, the day has really begun anew.
        Assert.False(Player.Ask(done => NetManager.SummonByEvent(1, 1, true, done)));
        Assert.True(Player.Ask(done => NetManager.TrainingCenterClear(TRAINING_REWARD_TYPE.GOLD, 100, done)));
    }

    static void NothingIsUsed()
    {
        // The missions are asked for first, because the last check reads the client's list. The
        // other values must already be reset by the call or the restart before.
        Assert.True(Player.Ask(done => NetManager.MissionList(MissionCategory.Daily, done)));
        Assert.Equal((0, false, 0), (PlayerData.I.FAR_RecvCount, PlayerData.I.isAdNivraSummon, TrainingManager.I.ClearInfo!.playCount));
        Assert.All(MissionManager.I.GetMissionList(MissionCategory.Daily), mission => Assert.Equal((0, false), (mission.count, mission.isReward)));
    }
}
