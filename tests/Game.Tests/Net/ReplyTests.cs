using System.Text.Json.Nodes;

namespace Nivra.Game.Tests;

/// <summary>Replies as other servers write them: with less or more in them than ours, and to calls that ours lacks.</summary>
[Collection("stage")]
public sealed class ReplyTests : IDisposable, ITransport
{
    readonly Player player = new();
    readonly List<string> sent = [];

    /// <summary>Rewrites what our own server has answered.</summary>
    Action<JsonObject> alter = _ => { };

    /// <summary>Answers in its place.</summary>
    string? answer;

    public ReplyTests() => NetManager.Init(this);

    public void Dispose() => player.Dispose();

    public async Task<string> Post(string path, string body)
    {
        var values = JsonNode.Parse(NetManager.Cipher.decryptAES128((string)JsonNode.Parse(body)!["pCmd"]!)!)!.AsObject();
        sent.Add($"{path} {string.Join(' ', values.SkipLast(2).Select(pair => $"{pair.Key}={pair.Value}"))}");
        if (answer != null) return answer;
        var reply = JsonNode.Parse(await player.Transport.Post(path, body))!.AsObject();
        alter(reply);
        return reply.ToJsonString();
    }

    void Answer(params (string Key, string Value)[] values) =>
        answer = new JsonObject(values.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value.Replace('\'', '"'))))
        {
            ["oCode"] = 200,
        }.ToJsonString();

    void AlterRows(string key, Action<JsonObject> change) => alter = reply =>
    {
        if (reply[key] is not { } text) return;
        var rows = JsonNode.Parse((string)text!)!.AsArray();
        foreach (var row in rows) change(row!.AsObject());
        reply[key] = rows.ToJsonString();
    };

    [Fact]
    public void WhatMayBeLeftOutReadsAsNothing()
    {
        AlterRows("oInfo", row =>
        {
            row["cUserName"] = null;
            foreach (var column in (string[])["cDesc", "remainEndSecond"]) row.Remove(column);
        });
        player.Login();
        Assert.Equal(("", ""), (PlayerData.I.UserID, PlayerData.I.ProfileDesc));

        AlterRows("oRankInfo", row => row.Remove("cUserLevel"));
        Assert.True(Player.Ask(NetManager.StrategyTrainingRank));
        Assert.Equal(0, StrategyManager.I.rankList[0].userLevel);
        AlterRows("oRankInfo", row => row.Remove("cRank"));
        Assert.False(Player.Ask(NetManager.StrategyTrainingRank));
    }

    [Fact]
    public void AMissingListFailsAndChangesNothing()
    {
        player.WinUpTo(110);
        player.Clock.Pass(3600);
        Assert.True(Player.Ask(NetManager.GetMailList));
        Assert.True(Player.Ask(done => NetManager.MissionList(MissionCategory.Daily, done)));
        var mission = MissionManager.I.GetMissionList(MissionCategory.Daily).First(one => one.state == MissionState.Reward).index;
        Assert.True(Player.Ask(done => NetManager.BuyFreeProduct(30101, done)));
        (string Key, Action<Action<bool>> Request)[] calls =
        [
            ("oInfo", NetManager.GetMailList),
            ("oInfo", done => NetManager.ReceiveMail(MailManager.I.mailList[0].UID, done)),
            ("oInfo", done => NetManager.SingleArenaOpponentDeck(ArenaManager.I.opponents[0].userIdx, done)),
            ("oProductInfo", NetManager.IAP_PurchaseList),
            ("oRewardInfo", done => NetManager.SetThemaReward(1, 1, done)),
            ("oInfo", done => NetManager.SetThemaReward(1, 2, done)),
            ("oCategory", done => NetManager.MissionReward(MissionCategory.Daily, mission, done)),
            ("oInfo.cRuby", done => NetManager.UpdateUserProfile(ProfilePart.Name, "Robin", done)),
            ("oInfo.cFrameID", done => NetManager.UpdateUserProfile(ProfilePart.Words, "Tea?", done)),
            ("oAnsInfo.cLevel", NetManager.AccumulatedRewardGet),
        ];
        var before = Mirror.Lines();
        foreach (var (key, request) in calls)
        {
            var wasThere = false;
            if (key.Split('.') is [var list, var column]) AlterRows(list, row => wasThere = row.Remove(column));
            else alter = reply => wasThere = reply.Remove(key);
            Assert.Equal((false, true), (Player.Ask(request), wasThere));
            Assert.Equal(before, Mirror.Lines());
        }
    }

    [Fact]
    public void RewardsCountRowByRow()
    {
        const string hundred = "{'cRewardType':1,'cRewardID':0,'cRewardCount':100}";
        var gold = PlayerData.I.Gold;
        Answer(("oRewardInfo", $"[{hundred},{hundred},{hundred.Replace("100", "'many'")},{hundred}]"));
        Assert.False(Player.Ask(done => NetManager.UseCoupon("any", done)));
        Assert.Equal(gold + 200, PlayerData.I.Gold);

        // A dungeon has a single reward
        Answer(("oAnsInfo", "[{'cRuby':5,'cType':1,'cPlayCount':1,'cLastStageID':1001}]"),
            ("oItemInfo", $"[{hundred},{hundred}]"));
        Assert.True(Player.Ask(done => NetManager.AttributeDungeonClear(PROPERTY.FIRE, 1001, done)));
        Assert.Equal(gold + 300, PlayerData.I.Gold);
    }

    [Theory]
    [InlineData("oEventAttendanceInfo", 5, true)]
    [InlineData("oEventAttendanceInfo", 9140, false)] // the festival's
    [InlineData("oEventMissionInfo", 9500, true)]
    [InlineData("oEventMissionInfo", 10001, false)]
    [InlineData("oEventMissionPassInfo", 8, true)]
    [InlineData("oEventMissionPassInfo", 7, false)]
    public void TheDotOfTheAttendance(string key, int id, bool isLit)
    {
        Answer(("oInfo", "[{'cIsNewMail':'False','cMissioinReward':'False','cTradeShopFree':'False'}]"),
            (key, $"[{{'cEventID':{id}}}]"));
        Assert.True(Player.Ask(NetManager.CheckIssue));
        Assert.Equal(isLit, EventManager.I.isAttendanceIssue);
        Assert.Equal(key == "oEventMissionPassInfo", EventManager.I.m_MissionPassIssueIdxList.Contains(id));
    }

    [Theory]
    [InlineData(0, 59, 117, 1)]
    [InlineData(-5, 60, 117, 2)]
    [InlineData(600, 4000, 118, 11)]
    [InlineData(600, -1, 0, 0)]
    public void TheServersClose(int start, int end, int text, int minutes)
    {
        var (lobby, quit) = (OpenLobby(), 0);
        GlobalUI.Quit = () => quit++;
        Answer(("oInfo", $"[{{'remainStartSecond':{start},'remainEndSecond':{end}}}]"));
        Assert.True(Player.Ask(done => NetManager.GetStopServerTime("somebody", done)));
        Assert.Equal(text == 117, Player.Popup == Kit.Say(117, minutes));
        Assert.Equal(text == 118, Player.Words(lobby).Contains(Kit.Say(118, minutes)));
        GlobalUI.CloseUI(UI_TYPE.PopupOk);
        Assert.Equal(text == 117 ? 1 : 0, quit);
    }

    [Fact]
    public void AnEmptyChestOpensAllTheSame()
    {
        player.Win(101);
        var lobby = OpenLobby();
        answer = """{"oCode":"100105"}""";
        lobby.onClickAccumulatedPopup();
        Player.Frames(3);
        Assert.True(GlobalUI.IsShown(UI_TYPE.AccumulatedPopup));
    }

    static MainSceneUI OpenLobby()
    {
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        Player.Frames(200);
        return GlobalUI.Get<TopbarUI>().mainscene!;
    }

    [Fact]
    public void NobodyReadsTheAnswerToAReport()
    {
        var token = PlayerData.I.oCorvAccessToken;
        answer = """{"oCode":"12345"}""";
        NetManager.UserReport(900_001, 2, "rude");
        Player.Frames(3);
        Assert.Equal((token, null, false), (PlayerData.I.oCorvAccessToken, Player.Popup, GlobalUI.IsShown(UI_TYPE.LoadingUI)));
        Assert.Equal(["/Game/UserReport.aspx pUserIdx=1 pTargetUserIdx=900001 pType=2 pDesc=rude"], sent);
    }

    [Fact]
    public void WhatOnlyOtherServersAreAsked()
    {
        PlayerData.I.oLinktoken = "link";
        Answer(("oMyAttendance", "[{'cEventType':1,'cEventID':5,'cCount':3,'cIsRecv':0,'cRemainLeftMin':9}]"));
        NetManager.GetPackage();
        NetManager.SetChallengeScore(5, 2, 1, 900, [4, 5], 8, []);
        for (var twice = 0; twice < 2; twice++)
        {
            NetManager.GetRank(RankModeType.Combo2048);
            NetManager.Attendance();
        }
        Player.Frames(3);
        Assert.Equal(
        [
            "/Game/GetPackage.aspx pShopType=0 pUserIdx=1 pLinkToken=link",
            "/Rank/SetChallengeScore.aspx pUserIdx=1 pType=5 pRoundNum=2 pIsSave=1 pScore=900 pMaxBit=8 pItem=4,5, pPositionBit=",
            "/Rank/GetRankTop100.aspx pType=3 pUserIdx=1", "/Game/setAttendance.aspx pUserIdx=1",
            "/Rank/GetRankTop100.aspx pType=3 pUserIdx=1", "/Game/BuyPackageList.aspx pUserIdx=1",
        ], sent);
        Assert.Equal(4, AttendanceManager.I.GetData(5)!.DayCountMax);
    }

    [Fact]
    public void EachCallOfOtherServersSaysWhatItAsksAndKeepsWhatItHears()
    {
        PlayerData.I.oLinktoken = "link";
        var paid = 0;
        Answer(("oInfo", """
            [{'cCardIdx':1102,'cUidx':77,'cLevel':9,'cLimit':2,'cSkinIdx':33032,'cIndex':3,'leftSec':60,'cItemType':1,'cGold':500,
            'cRuby':40,'cProductType':'1','cProductID':'10002'}]
            """), ("oBuyInfo", "[{'cGold':600,'cRuby':30}]"), ("oRewardInfo", "[{'cItemType':3,'cRuby':20}]"),
            ("oAttendanceInfo", "[{'cEventType':1,'cEventID':6,'cCount':2,'cIsRecv':1,'cRemainLeftMin':9}]"),
            ("oLastGold", "300"), ("oRuby", "10"), ("oInfinityremaintime", "90"), ("oExpireTimeSec", "60"), ("oPayload", "any"));
        var arrived = Kit.Say(Texts.PackageArrived);
        (string Said, Action Ask, Func<object>? Hears, object? Heard)[] calls =
        [
            ("SetShoes pUserIdx=1 pIsUse=1 pShoesCnt=2", () => NetManager.SetPlayTicket(1, 2), null, null),
            ("/Log/clientLog pUserIdx=1 pClientLog=a line", () => NetManager.SendLog("a line"), null, null),
            ("ClientPing", NetManager.ClientPing, null, null),
            ($"MemberCheckAlpha pVantorID={ServiceManager.GetID()}", () => NetManager.MemberCheckAlpha(() => paid++), () => paid, 1),
            ("SetGameBuff pUserIdx=1 pUseGold=100", () => NetManager.SetGameBuff(100), () => PlayerData.I.Gold, 300),
            ("GetDungeonInfo pUserIdx=1", NetManager.GetDungeonInfo, null, null),
            ("SetDungeonClear pUserIdx=1 pStage=4", () => NetManager.SetDungeonClear(4), null, null),
            ("GetCollection pUserIdx=1", NetManager.GetCollection, () => CollectionManager.I.Has(1102), true),
            ("GetCardSkin pUserIdx=1 pLinkToken=link", NetManager.GetCardSkin, () => InventoryManager.I.skinList[^1].ReferenceID, 33032),
            ("BuyCardSkin pUserIdx=1 pSkinIdx=33033 pLinkToken=link", () => NetManager.BuyCardSkin(33033), () => PlayerData.I.Cash, 10),
            ("GetDailyMission pUserIdx=1 pLinkToken=link", NetManager.GetDailyMission, null, null),
            ("SetDailyMission pUserIdx=1 pType=2", () => NetManager.SetDailyMission(2), null, null),
            ("SetDailyMissionReward pUserIdx=1 pType=2", () => NetManager.SetDailyMissionreward(2), null, null),
            ("GetMainMission pUserIdx=1", NetManager.GetMainMission, null, null),
            ("SetMainMissionReward pUserIdx=1 pMissionID=5", () => NetManager.SetMainMissionReward(5), null, null),
            ("GetSeasonMission pUserIdx=1", NetManager.GetSeasonMission, null, null),
            ("SetSeasonMissionReward pUserIdx=1 pMissionID=5 pVipReward=1", () => NetManager.SetSeasonMissionReward(5, 1), null, null),
            ("GetAchieveUser pUserIdx=1", NetManager.GetAchieveUser, null, null),
            ("GetAchieveReward pUserIdx=1 pType=3", () => NetManager.GetAchieveReward(3), () => PlayerData.I.Gold, 500),
            ("SetAttendanceReward pUserIdx=1 pEventID=6",
                () => NetManager.SetAttendanceReward(6), () => (PlayerData.I.Cash, AttendanceManager.I.GetData(6)?.DayCount), (20, 2)),
            ("/Rank/SetRankScore pUserIdx=1 pType=5 pScore=900", () => NetManager.SetRankScore(RankModeType.Challenge, 900), null, null),
            ("/Rank/GetLegendRoomList pType=5 pUserIdx=1", () => NetManager.GetHallofFame(RankModeType.Challenge), null, null),
            ("/Rank/GetRankRewardInfo pUserIdx=1", NetManager.GetRankRewardInfo, null, null),
            ("/Rank/GetChallengeInfo pUserIdx=1 pType=5", () => NetManager.GetChallengeInfo(5), null, null),
            ("GetRankList pUserIdx=1", NetManager.GetRankList, () => RankingStageManager.I.challengeRewardReaminTime, 90),
            ("GetYourDeck pUserIdx=9", () => NetManager.GetOtherTeamDeck(9), () => UserDeckManager.I.GetDeckCardList(9, 7)!.Single().Level, 9),
            ("GetShop pShopType=0", NetManager.SetShop, null, null),
            ("BuyShop pUserIdx=1 pProductID=4", () => NetManager.BuyShop(4), () => (PlayerData.I.Gold, PlayerData.I.Cash), (600, 30)),
            ("GetPackageHistory pUserIdx=1", NetManager.GetPackageHistory, null, null),
            ("BuyPackageOnce pUserIdx=1 pPackageUID=1 pUid=2 pPaymentID=pay pLinkToken=link",
                () => NetManager.BuyPackageOnce(1, 2, "pay"), () => Player.Popup!, arrived),
            ("BuyPackageDaily pUserIdx=1 pPackageUID=1 pUid=2 pPaymentID=pay pLinkToken=link",
                () => NetManager.BuyPackageDaily(1, 2, "pay"), () => Player.Popup!, arrived),
            ("BuyPackageOnceFree pUserIdx=1 pPackageUID=1 pProductID=2", () => NetManager.BuyPackageOnceFree(1, 2), () => Player.Popup!, arrived),
            ("BuyPackageSummon pUserIdx=1 pPackageUID=1 pUid=2 pPaymentID=pay pSummonType=3 pSlot=4 pCost=5 pLinkToken=link",
                () => NetManager.BuyPackageSummon(1, 2, "pay", 3, 4, 5), null, null),
            ("PaymentStart_OneStore pUserIdx=1 pLinkToken=link pProductCode=code pPackageUID=1 pProductUID=2 pProductType=3",
                () => NetManager.PaymentStart_OneStore("code", 2, 3, 1), null, null),
            ("PaymentStart_GoogleStore pUserIdx=1 pPackageUID=1 pProductUID=2", () => NetManager.PaymentStart_Google(1, 2), null, null),
            ("PaymentFinish_Cheat pUserIdx=1 pPackageUID=1 pProductID=2 pDevPayload=any pProductCode=code",
                () => NetManager.PaymentEnd_Cheat(1, 2, "any", "code"), () => Player.Popup!, arrived),
            ("ChangeAttr pUserIdx=1 pUidx=77", () => NetManager.ChangeProperty(77, (id, key) => paid = id), () => paid, 1102),
            ("IAP_PaymentFininsh_Dev pUserIdx=1 pProductID=10002 pProductCode=code",
                () => NetManager.IAP_PaymentEnd_Dev(10002, "code", () => paid = 1), () => paid, 1),
        ];
        foreach (var (said, ask, hears, heard) in calls)
        {
            sent.Clear();
            ask();
            Player.Frames(3);
            Assert.Equal(said, sent[0].Replace("/Game/", "").Replace(".aspx", "").TrimEnd());
            Assert.Equal($"{heard}", $"{hears?.Invoke()}");
            GlobalUI.CloseAllPopup();
        }
    }

    [Fact]
    public void ASummonForAnItemSpendsItAndBringsItsCard()
    {
        ItemInvenManager.I.AddItem(55, 100021, 3, isNew: false);
        Answer(("oInfo", "[{'cItemUidx':55,'cLeftItemCount':2}]"), ("oSummonInfo", "[{'cUidx':77,'cCardID':1103}]"));
        Assert.True(Player.Ask(done => NetManager.SummonByItem(55, 1, done)));
        Assert.Equal((2, true), (ItemInvenManager.I.GetItemCount(100021), InventoryManager.I.GetCardByKey(77)?.bNewCard));
        Assert.True(GlobalUI.IsShown(UI_TYPE.SummonResultPopup));
    }

    [Fact]
    public void WhatOnlyOtherServersAnswer()
    {
        var (paid, cards) = (new PurchaseData("code", "order", "token", "nivra"), InventoryManager.I.Invenlist.Count);
        Answer(("oInfo", "[{'cGold':7,'cRuby':8,'cRewardValue1':50000,'cRewardValue2':300,'cRank':17}]"),
            ("oRewardInfo", "[{'cItemType':4,'cItemID':1103,'cItemUidx':77}]"));
        NetManager.PaymentFinish_OneStore(paid, 1000, type: 100, 1, 2);
        Player.Frames(3);
        Assert.Equal((10_000, null), (PlayerData.I.Gold, Player.Popup));
        NetManager.PaymentFinish_OneStore(paid, 1000, type: 99, 1, 2);
        Player.Frames(3);
        Assert.Equal((7, Kit.Say(Texts.PackageArrived)), (PlayerData.I.Gold, Player.Popup));

        NetManager.SetDailyPackageGet(1, 2);
        NetManager.SetRankReward(RankModeType.Challenge);
        Player.Frames(3);
        Assert.True(GlobalUI.IsShown(UI_TYPE.SummonResultPopup));
        Assert.Equal((cards, null), (InventoryManager.I.Invenlist.Count, InventoryManager.I.GetCardByKey(77)));
        var words = Player.Words(GlobalUI.Get<RankRewardPopup>());
        Assert.True(words.Contains("50,000") && words.Exists(line => line.Contains("17")), string.Join('|', words));
    }
}
