/*
 * Asks the server for other players' profiles and for the hall of fame, and puts the replies where
 * the screens read them. Each call hands Post or Send a handler that reads the reply by key: a
 * profile goes to UserInfoPopup, everything else into the shared RankingManager.I. HOFList fills
 * the mission list in which HOFReward later marks what was taken. A strict read that fails ends
 * the handler halfway, so the order of reading and writing matters.
 */
using System.Globalization;

namespace Nivra.Game;

/// <summary>Profiles of other players, and the hall of fame.</summary>
public static partial class NetManager
{
    /// <summary>
    /// Reads leniently: a row without these keys gives id 0 and an empty name instead of ending the
    /// handler.
    /// </summary>
    static UserInfoData UserOf(Row row) => new()
    {
        userID = row.IntOr0("cUserIdx"), userName = row.Text("cUserName"), userLevel = row.IntOr0("cUserLevel"),
        profileCardID = row.IntOr0("cProfileID"), profileframeID = row.IntOr0("cFrameID"),
    };

    /// <summary>Opens a player's profile.</summary>
    /// <param name="type">Where he was seen.</param>
    public static void OtherUserInfo(int user, int type, Action<bool>? done = null)
    {
        // For an id of 0 or less nothing is sent, and done isn't called either.
        if (user <= 0) return;
        Post(NETCALL.OtherUserInfo, "OtherUserInfo", [("pUserIdx", user), ("pType", type)], reply =>
        {
            var info = reply.First("oInfo");
            var who = UserOf(info);
            who.desc = info.Text("cDesc");
            who.decks.AddRange(DeckOf(reply, "oDeckInfo", DECK_INDEX.E_NORMAL_1, "oSyncCardInfo"));
            // Each deck row names two aides by prefix, as in cAide1CardIdx, cAide1Star and
            // cAide1Level. All go into one list, without those that AideTBL doesn't know.
            foreach (var row in reply.Rows("oDeckInfo"))
                foreach (var aide in (string[])["cAide1", "cAide2"])
                    if (AideTBL.GetData(row.Int(aide + "CardIdx")) is { } known)
                        who.slotAide.Add(new(known.ReferenceID, 0)
                        {
                            Star = row.Byte(aide + "Star"), Level = row.Int(aide + "Level"),
                        });
            // Only now, since Dress looks the aides up in the list filled above.
            foreach (var card in who.decks) Dress(card, who.slotAide);
            GlobalUI.Get<UserInfoPopup>().Apply(who);
        }, done, overlay: true);

        // In a profile the slots hold ids, and what they name counts.
        static void Dress(CardData card, List<AideData> aides)
        {
            // Find takes the first match: an aide listed in two deck rows shows the star and level
            // of the first.
            for (var slot = 0; slot < 2; slot++)
                card.AttachAide(slot, aides.Find(aide => aide.BaseData.ReferenceID == card.GetAideSlotKey(slot)));
            for (var slot = 0; slot < 4; slot++) card.AttachGear(slot, ItemEquipTBL.GetData(card.GetEquipSlot(slot)));
        }
    }

    /// <summary>The best of each kind, and where a reward waits.</summary>
    public static void HOFInfo(Action<bool>? done = null) => Send(NETCALL.HOFInfo, "HOFInfo", [], reply =>
    {
        foreach (var row in reply.RowsIfAny("oInfo"))
            RankingManager.I.AddInfoList((HOF_Type)row.Byte("cType"), row.Long("cCount"), UserOf(row));
        Refill(RankingManager.I.hof_Rewardlist, reply, "oRewardInfo", row => (HOF_Type)row.Byte("cMissionType"));
    }, done);

    public static void HOFList(HOF_Type type, Action<bool>? done = null) =>
        Send(NETCALL.HOFList, "HOFList", [("pType", (int)type)], reply =>
        {
            var hall = RankingManager.I;
            // The kind comes from the reply, not from the argument.
            hall.missionType = (HOF_Type)reply.Byte("oMissionType");
            // Three cases: without oInfo the player's old rank and count stay, an empty list sets
            // both to 0, and a row sets its own.
            if (reply.Has("oInfo"))
                (hall.myRank, hall.myCount) = reply.Rows("oInfo") is [var me, ..] ? (me.Int("cRank"), me.Long("cCount")) : (0, 0);
            Refill(hall.hof_Ranklist, reply, "oRankInfo",
                row => new() { rank = row.Int("cRank"), count = row.Long("cCount"), userInfo = UserOf(row) });
            // Emptied before any row is read, so missions of the kind shown before don't depend on
            // the reply to go.
            hall.hof_Missionlist.Clear();
            Refill(hall.hof_Missionlist, reply, "oRewardInfo", row => new()
            {
                missionID = row.Int("cMissionUID"), isReward = row.Flag("cIsReward"), userInfo = UserOf(row),
                dateTime = DateTime.Parse(row.Text("cRegDate"), CultureInfo.InvariantCulture),
            });
        }, done);

    /// <param name="mission">0 takes all that are due.</param>
    public static void HOFReward(HOF_Type type, int mission, Action<bool>? done = null) => Send(
        NETCALL.HOFReward, "HOFReward", [("pMissionType", (int)type), ("pMissionID", mission)], reply =>
        {
            var kind = (HOF_Type)reply.Byte("oMissionType");
            var rewards = reply.Rewards();
            // One request may settle several missions, so each row is matched by its id; one that
            // the list doesn't hold is skipped.
            foreach (var row in reply.Rows("oMissionInfo"))
                if (RankingManager.I.hof_Missionlist.Find(held => held.missionID == row.Int("cMissionUID")) is { } honour)
                    honour.isReward = row.Flag("cIsReward");
            RankingManager.I.SetMissionReward(kind);
            NetReceive.Show(rewards);
        }, done);
}
