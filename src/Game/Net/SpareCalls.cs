namespace Nivra.Game;

/// <summary>
/// Calls that game servers know and no screen sends yet: a line for each, with its keys in their order and what the reply
/// changes. The server inside the program doesn't answer them.
/// </summary>
public static partial class NetManager
{
    /// <param name="Keys">What the game knows itself is filled in; the other values come from the sender, in this order.</param>
    /// <param name="Reply">Also hears what the sender gave.</param>
    sealed record SpareCall(string Path, string Keys, Action<Row, object[]>? Reply = null);

    /// <summary>Under way: none of them is sent twice at a time.</summary>
    static readonly HashSet<NETCALL> spareSent = [];

    public static void SendSpare(NETCALL call, Action<bool>? done, params object[] values)
    {
        if (!spareSent.Add(call)) return;
        var (spare, given) = (spareCalls[call], new Queue<object>(values));
        Post(call, spare.Path, [.. spare.Keys.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(key => (key, ValueOf(key)))],
            reply => spare.Reply?.Invoke(reply, values), worked =>
            {
                spareSent.Remove(call);
                done?.Invoke(worked);
            }, overlay: call != NETCALL.client_ping);

        object ValueOf(string key) => key switch
        {
            // A deck is asked for by the number of its owner.
            "pUserIdx" when call != NETCALL.OtherTeamDeck => PlayerData.I.UserIndex,
            "pLinkToken" => PlayerData.I.oLinktoken,
            "pVantorID" => ServiceManager.GetID(),
            _ => given.Dequeue(),
        };
    }

    static readonly SpareCall rankTop = new("/Rank/GetRankTop100.aspx", "pType pUserIdx");
    static readonly SpareCall legends = new("/Rank/GetLegendRoomList.aspx", "pType pUserIdx");

    static readonly Dictionary<NETCALL, SpareCall> spareCalls = new()
    {
        // Account
        [NETCALL.SetShoes] = new("SetShoes", "pUserIdx pIsUse pShoesCnt"),
        [NETCALL.SetGameLog] = new("/Log/clientLog.aspx", "pUserIdx pClientLog"),
        [NETCALL.client_ping] = new("ClientPing", ""),
        [NETCALL.MemberCheckAlpha] = new("MemberCheckAlpha", "pVantorID"),
        [NETCALL.SetGameBuff] = new("SetGameBuff", "pUserIdx pUseGold", (reply, _) => PlayerData.I.SetGold(reply.Long("oLastGold"))),

        // Cards
        [NETCALL.GetDungeonInfo] = new("GetDungeonInfo", "pUserIdx"),
        [NETCALL.SetDungeonClear] = new("SetDungeonClear", "pUserIdx pStage"),
        [NETCALL.GetCollection] = new("GetCollection", "pUserIdx", (reply, _) =>
            reply.Rows("oInfo").ForEach(row => CollectionManager.I.AddCard(row.Int("cCardIdx")))),
        [NETCALL.GetCardSkin] = new("GetCardSkin", "pUserIdx pLinkToken", (reply, _) =>
            reply.Rows("oInfo").ForEach(row => InventoryManager.I.AddSkin(row.Int("cSkinIdx")))),
        [NETCALL.BuyCardSkin] = new("BuyCardSkin", "pUserIdx pSkinIdx pLinkToken", (reply, _) => PlayerData.I.SetRuby(reply.Int("oRuby"))),
        [NETCALL.SummonItem] = new("SummonItem", "pUserIdx pItemUidx pItemCount", (reply, _) =>
        {
            var info = reply.First("oInfo");
            ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
            Welcome([.. reply.Rows("oSummonInfo").Select(row => (row.Int("cUidx"), row.Int("cCardID")))]);
        }),

        // Missions
        [NETCALL.SetDailyMission] = new("SetDailyMission", "pUserIdx pType"),
        [NETCALL.GetDailyMission] = new("GetDailyMission", "pUserIdx pLinkToken"),
        [NETCALL.GetMainMission] = new("GetMainMission", "pUserIdx"),
        [NETCALL.SetDailyMissionReward] = new("SetDailyMissionReward", "pUserIdx pType"),
        [NETCALL.SetMainMissionReward] = new("SetMainMissionReward", "pUserIdx pMissionID"),
        [NETCALL.GetSeasonMission] = new("GetSeasonMission", "pUserIdx"),
        [NETCALL.SetSeasonMissionReward] = new("SetSeasonMissionReward", "pUserIdx pMissionID pVipReward"),
        [NETCALL.GetAchieve] = new("GetAchieveUser", "pUserIdx"),
        [NETCALL.AchieveReward] = new("GetAchieveReward", "pUserIdx pType", (reply, _) => TakeOne(reply.First("oInfo"))),

        // Attendance
        [NETCALL.Attendance] = new("setAttendance", "pUserIdx", (reply, _) =>
        {
            TakeAttendance(reply.Rows("oMyAttendance"));
            SendSpare(NETCALL.BuyPackageList, null);
        }),
        [NETCALL.SetAttendanceReward] = new("SetAttendanceReward", "pUserIdx pEventID", (reply, _) =>
        {
            TakeOne(reply.First("oRewardInfo"));
            TakeAttendance(reply.Rows("oAttendanceInfo"));
        }),

        // Rankings
        [NETCALL.SetRankScore] = new("/Rank/SetRankScore.aspx", "pUserIdx pType pScore"),
        [NETCALL.GetRank] = rankTop, [NETCALL.GetRank2] = rankTop, [NETCALL.GetRank3] = rankTop, [NETCALL.GetRank4] = rankTop,
        [NETCALL.GetRank5] = rankTop, [NETCALL.HallofFame] = legends, [NETCALL.HallofFame2] = legends, [NETCALL.HallofFame3] = legends,
        [NETCALL.HallofFame4] = legends, [NETCALL.HallofFame5] = legends,
        [NETCALL.GetRankRewardInfo] = new("/Rank/GetRankRewardInfo.aspx", "pUserIdx"),
        [NETCALL.SetRankReward] = new("/Rank/SetRankReward.aspx", "pUserIdx pType", (reply, sent) =>
        {
            var info = reply.First("oInfo");
            World.Screens.ShowRewards(
                [.. Enumerable.Range(1, 2).Select(i => new DropItem_Info((REWARD_ITEM_TYPE)info.Int($"cRewardType{i}"), 0, info.Int($"cRewardValue{i}"))).Where(reward => reward.nCount > 0)],
                Texts.Rewards, string.Format(RankModeRewardTBL.GetRewardString((RankModeType)sent[0]), info.Int("cRank")));
        }),
        [NETCALL.SetChallegeScore] = new("/Rank/SetChallengeScore.aspx", "pUserIdx pType pRoundNum pIsSave pScore pMaxBit pItem pPositionBit"),
        [NETCALL.GetChallegeInfo] = new("/Rank/GetChallengeInfo.aspx", "pUserIdx pType"),
        [NETCALL.GetRankList] = new("GetRankList", "pUserIdx", (reply, _) =>
        {
            var stages = reply.Rows("oInfo").Take(5).ToDictionary(row => row.Int("cIndex"), row => row.Long("leftSec"));
            RankingStageManager.I.challengeRewardReaminTime = reply.Long("oInfinityremaintime");
            RankingStageManager.I.SetStageData(stages.Keys.Order(), stages);
        }),
        [NETCALL.OtherTeamDeck] = new("GetYourDeck", "pUserIdx", (reply, sent) =>
        {
            UserDeckManager.I.m_ReqUserIndex = (int)sent[0];
            UserDeckManager.I.AddDeck(7, [.. reply.Rows("oInfo").Where(row => CharacterTBL.GetData(row.Int("cCardIdx")) != null).Select(row =>
            {
                var card = new CardData(row.Int("cCardIdx"), row.Int("cUidx"), inTheInventory: false) { Star = row.Byte("cLimit") };
                card.SetLevel(row.Int("cLevel"));
                return card;
            })]);
        }),

        // Shops
        [NETCALL.SetShop] = new("GetShop", "pShopType"),
        [NETCALL.BuyShop] = new("BuyShop", "pUserIdx pProductID", (reply, _) => TakeBalance(reply.First("oBuyInfo"))),
        [NETCALL.GetPackage] = new("GetPackage", "pShopType pUserIdx pLinkToken"),
        [NETCALL.PackageHistory] = new("GetPackageHistory", "pUserIdx"),
        [NETCALL.BuyPackageList] = new("BuyPackageList", "pUserIdx"),
        [NETCALL.BuyPackageOnce] = new("BuyPackageOnce", "pUserIdx pPackageUID pUid pPaymentID pLinkToken", TakePackage),
        [NETCALL.BuyPackageOnceFree] = new("BuyPackageOnceFree", "pUserIdx pPackageUID pProductID", TakePackage),
        [NETCALL.BuyPackageDaily] = new("BuyPackageDaily", "pUserIdx pPackageUID pUid pPaymentID pLinkToken", TakePackage),
        [NETCALL.BuyPackageSummon] = new("BuyPackageSummon", "pUserIdx pPackageUID pUid pPaymentID pSummonType pSlot pCost pLinkToken"),
        [NETCALL.SetDailyPackageGet] = new("SetDailyPackageGet", "pUserIdx pPackageUID pProductID", (reply, sent) =>
        {
            TakeOne(reply.First("oRewardInfo"));
            TakePackage(reply, sent);
        }),
        [NETCALL.PaymentStart_OneStore] = new("PaymentStart_OneStore", "pUserIdx pLinkToken pProductCode pPackageUID pProductUID pProductType"),
        [NETCALL.PaymentFinish_OneStore] = new("Paymentfinish_OneStore",
            "pUserIdx pLinkToken pProductCode pOrderID pPurchaseToken pPackageName pProductPrice pProductType pPackageUID pPackageSubUID",
            TakePackage),
        [NETCALL.PaymentStart_GoogleStore] = new("PaymentStart_GoogleStore", "pUserIdx pPackageUID pProductUID"),
        [NETCALL.PaymentFinish_Cheat] = new("PaymentFinish_Cheat", "pUserIdx pPackageUID pProductID pDevPayload pProductCode", TakePackage),
    };

    static void TakeBalance(Row row)
    {
        PlayerData.I.SetGold(row.Long("cGold"));
        PlayerData.I.SetRuby(row.Int("cRuby"));
    }

    static void TakePackage(Row reply, object[] sent)
    {
        reply.Rows("oInfo").ForEach(TakeBalance);
        GlobalUI.ShowOKPupUp(StringTBL.GetData(902158));
    }

    static void TakeAttendance(List<Row> rows) => rows.ForEach(row => AttendanceManager.I.AddEvent(new()
    {
        EventType = row.Int("cEventType"), EventID = row.Int("cEventID"), DayCount = row.Int("cCount"),
        RecvReward = row.Byte("cIsRecv") == 1, RemainTimeMin = row.Int("cRemainLeftMin"),
    }));

    /// <summary>A reward in the older form: new balances, or something with its key.</summary>
    static void TakeOne(Row row)
    {
        switch ((REWARD_ITEM_TYPE)row.Byte("cItemType"))
        {
            case REWARD_ITEM_TYPE.GOLD: PlayerData.I.SetGold(row.Long("cGold")); break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: PlayerData.I.SetRuby(row.Int("cRuby")); break;
            case REWARD_ITEM_TYPE.CARD: Welcome([(row.Int("cItemUidx"), row.Int("cItemID"))]); break;
            case REWARD_ITEM_TYPE.ITEM:
                ItemInvenManager.I.AddItem(row.Int("cItemUidx"), row.Int("cItemID"), row.Long("cItemCount"), isNew: true, 0);
                break;
        }
    }

    /// <summary>Whole cards, with everything that a summon shows.</summary>
    static void Welcome((int Key, int Id)[] cards)
    {
        var whole = DefaultDataTBL.GetData(DefaultData.summon_perpect_piece_count);
        GlobalUI.Get<SummonResultPopup>().Apply([.. cards.Select(card => new SummonedCard(
            REWARD_ITEM_TYPE.CARD, card.Id, whole, AddCard(REWARD_ITEM_TYPE.CARD, card.Key, card.Id, whole, isWhole: true)))], 0);
    }
}
