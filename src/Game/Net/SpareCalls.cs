/*
 * Wraps calls about the account, cards, missions and attendance, each with its NETCALL number, its
 * name and its parameters. Where the reply changes nothing, Tell sends the call and drops the
 * answer; the others write the reply's rows into PlayerData and the inventory, collection and
 * attendance managers. TakeOne applies a single reward row and TakeAttendance the calendar rows,
 * so that several calls can share them. The only state kept here is SendAttendance, which holds
 * back a second attendance call while one is out.
 */
namespace Nivra.Game;

/// <summary>
/// Calls about the account, its cards and missions that game servers know and no screen sends. The server inside the program
/// doesn't answer them, nor those of <c>SpareRankings</c> and <c>SpareShops</c>.
/// </summary>
public static partial class NetManager
{
    /// <summary>The day's attendance is on its way: it isn't reported twice.</summary>
    static bool SendAttendance;

    /// <summary>
    /// Read anew at each use, like LinkToken below, so a call carries the values of the player who
    /// is logged in when it is sent.
    /// </summary>
    static (string, object) User => ("pUserIdx", PlayerData.I.UserIndex);
    static (string, object) LinkToken => ("pLinkToken", PlayerData.I.oLinktoken);

    /// <summary>A call whose reply tells nothing that the game keeps.</summary>
    static void Tell(NETCALL call, string name, params (string, object)[] values) => Send(call, name, values, _ => { });

    // Account

    public static void SetPlayTicket(int isUse, int count) =>
        Tell(NETCALL.SetShoes, "SetShoes", ("pIsUse", isUse), ("pShoesCnt", count));

    /// <summary>
    /// The name is a path of its own here, with folder and ending, where most calls give a bare
    /// word.
    /// </summary>
    public static void SendLog(string text) => Tell(NETCALL.SetGameLog, "/Log/clientLog.aspx", ("pClientLog", text));

    public static void ClientPing() => Post(NETCALL.client_ping, "ClientPing", [], _ => { }, null, overlay: false);

    /// <param name="admitted">Runs when the player takes part in the closed test; anybody else is shown out.</param>
    public static void MemberCheckAlpha(Action admitted) => Post(
        NETCALL.MemberCheckAlpha, "MemberCheckAlpha", [("pVantorID", ServiceManager.GetID())],
        _ => admitted(), null, overlay: true);

    /// <summary>
    /// The reply brings the whole new balance in oLastGold. Nothing is subtracted here.
    /// </summary>
    public static void SetGameBuff(int gold) => Send(
        NETCALL.SetGameBuff, "SetGameBuff", [("pUseGold", gold)], reply => PlayerData.I.SetGold(reply.Long("oLastGold")));

    public static void GetDungeonInfo() => Tell(NETCALL.GetDungeonInfo, "GetDungeonInfo");

    public static void SetDungeonClear(int stage) => Tell(NETCALL.SetDungeonClear, "SetDungeonClear", ("pStage", stage));

    // Cards

    public static void GetCollection() => Send(NETCALL.GetCollection, "GetCollection", [],
        reply => reply.Rows("oInfo").ForEach(row => CollectionManager.I.AddCard(row.Int("cCardIdx"))));

    public static void GetCardSkin() => Send(NETCALL.GetCardSkin, "GetCardSkin", [LinkToken],
        reply => reply.Rows("oInfo").ForEach(row => InventoryManager.I.AddSkin(row.Int("cSkinIdx"))));

    /// <summary>The costume itself comes with the next <see cref="GetCardSkin"/>.</summary>
    public static void BuyCardSkin(int skin) => Send(
        NETCALL.BuyCardSkin, "BuyCardSkin", [("pSkinIdx", skin), LinkToken], reply => PlayerData.I.SetRuby(reply.Int("oRuby")));

    public static void SummonByItem(int key, int count, Action<bool>? done = null) => Draw(
        NETCALL.SummonItem, "SummonItem", [("pItemUidx", key), ("pItemCount", count)], reply =>
        {
            // Both lists are read before anything changes: if one is missing, the handler ends
            // with the item and the cards untouched.
            var (info, drawn) = (reply.First("oInfo"), reply.Rows("oSummonInfo"));
            // UseItem gets the count that is left, not the count spent: 3 used out of 10 arrive as
            // 7.
            ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
            foreach (var row in drawn) KeepCard(row.Int("cUidx"), row.Int("cCardID"));
            ShowCards(drawn.Select(row => row.Int("cCardID")));
        }, done);

    /// <summary>
    /// Every card kept this way starts at level 1 with star 0 and is marked as new, whatever else
    /// its row says.
    /// </summary>
    static void KeepCard(int key, int id) => InventoryManager.I.NewCard(key, id, level: 1, star: 0, isNew: true);

    /// <summary>
    /// Takes a whole sequence, as from SummonByItem, or a single id, as from TakeOne.
    /// </summary>
    static void ShowCards(params IEnumerable<int> ids) => GlobalUI.Get<SummonResultPopup>().Apply(
        [.. ids.Select(id => new SummonedCard(REWARD_ITEM_TYPE.CARD, id, 0, IsFirst: false))], 0);

    /// <summary>A reward in the older form: a new balance, or something with its key.</summary>
    /// <param name="keepsCard">Otherwise a heroine is only shown.</param>
    static void TakeOne(Row row, bool keepsCard)
    {
        // A kind without a case below is passed over without an error, and the caller goes on.
        switch ((REWARD_ITEM_TYPE)row.Byte("cItemType"))
        {
            case REWARD_ITEM_TYPE.GOLD: PlayerData.I.SetGold(row.Long("cGold")); break;
            // Both kinds of ruby set the same balance, since cRuby is the total.
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: PlayerData.I.SetRuby(row.Int("cRuby")); break;
            case REWARD_ITEM_TYPE.ITEM:
                ItemInvenManager.I.AddItem(row.Int("cItemUidx"), row.Int("cItemID"), row.Long("cItemCount"), isNew: true);
                break;
            // An id that CharacterTBL doesn't know fails the guard and matches no other case, so
            // the card is neither kept nor shown.
            case REWARD_ITEM_TYPE.CARD when CharacterTBL.GetData(row.Int("cItemID")) is { } card:
                if (keepsCard) KeepCard(row.Int("cItemUidx"), card.ReferenceID);
                // Only cards of type NIVRA open the result popup; others enter the inventory
                // without one.
                if (card.CardType == CARD_TYPE.NIVRA) ShowCards(card.ReferenceID);
                break;
        }
    }

    // Missions

    public static void GetDailyMission() => Tell(NETCALL.GetDailyMission, "GetDailyMission", LinkToken);
    public static void SetDailyMission(int type) => Tell(NETCALL.SetDailyMission, "SetDailyMission", ("pType", type));
    public static void SetDailyMissionreward(int type) =>
        Tell(NETCALL.SetDailyMissionReward, "SetDailyMissionReward", ("pType", type));

    public static void GetMainMission() => Tell(NETCALL.GetMainMission, "GetMainMission");

    public static void SetMainMissionReward(int mission) =>
        Tell(NETCALL.SetMainMissionReward, "SetMainMissionReward", ("pMissionID", mission));

    public static void GetSeasonMission() => Tell(NETCALL.GetSeasonMission, "GetSeasonMission");

    public static void SetSeasonMissionReward(int mission, byte vip) =>
        Tell(NETCALL.SetSeasonMissionReward, "SetSeasonMissionReward", ("pMissionID", mission), ("pVipReward", vip));

    public static void GetAchieveUser() => Tell(NETCALL.GetAchieve, "GetAchieveUser");

    public static void GetAchieveReward(byte type) => Send(
        NETCALL.AchieveReward, "GetAchieveReward", [("pType", type)], reply => TakeOne(reply.First("oInfo"), keepsCard: true));

    // Attendance

    public static void Attendance()
    {
        if (SendAttendance) return;
        // Set before sending, so that a second call made before the answer returns at once. The
        // done callback clears it whatever its argument says, which lets a failed report be tried
        // again.
        SendAttendance = true;
        Send(NETCALL.Attendance, "setAttendance", [], reply =>
        {
            TakeAttendance(reply.Rows("oMyAttendance"));
            // Runs only once the attendance rows were read; an unreadable row ends the handler
            // before it.
            BuyPackageList();
        }, _ => SendAttendance = false);
    }

    public static void SetAttendanceReward(int calendar) => Send(
        NETCALL.SetAttendanceReward, "SetAttendanceReward", [("pEventID", calendar)], reply =>
        {
            // The reward is applied first, so it stays even if the attendance rows then turn out
            // to be missing.
            TakeOne(reply.First("oRewardInfo"), keepsCard: true);
            TakeAttendance(reply.Rows("oAttendanceInfo"));
        });

    /// <summary>
    /// The received mark is a number here, while Flag accepts only "True" or "False". Just 1 counts
    /// as received: 0 and 2 both give false, and 256, which no byte can hold, ends the handler.
    /// </summary>
    static void TakeAttendance(List<Row> rows) => rows.ForEach(row => AttendanceManager.I.AddEvent(new()
    {
        EventType = row.Int("cEventType"), EventID = row.Int("cEventID"), DayCount = row.Int("cCount"),
        RecvReward = row.Byte("cIsRecv") == 1, RemainTimeMin = row.Int("cRemainLeftMin"),
    }));
}
