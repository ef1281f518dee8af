/*
 * Sends scores and asks for rankings, rewards and decks of the ranked modes. Score reports and
 * ranking lists drop their replies. The reward goes to RankRewardPopup, the open stages to
 * RankingStageManager and another player's cards to UserDeckManager. Tell and User are shared with
 * the account calls of this class.
 */
namespace Nivra.Game;

/// <summary>The rankings of the ranked modes, which only other servers keep.</summary>
public static partial class NetManager
{
    /// <summary>
    /// RankedStages is the fixed length of the stage list that GetRankList hands over. OtherDeck is
    /// the deck number under which another player's cards are filed.
    /// </summary>
    const int RankedStages = 5, OtherDeck = 7;

    public static void SetRankScore(RankModeType type, long score) =>
        Tell(NETCALL.SetRankScore, "/Rank/SetRankScore.aspx", ("pType", (int)type), ("pScore", score));

    /// <summary>The best hundred. The first five modes each have a call of their own.</summary>
    public static void GetRank(RankModeType type) => AskRanking(NETCALL.GetRank, "/Rank/GetRankTop100.aspx", type);

    public static void GetHallofFame(RankModeType type) => AskRanking(NETCALL.HallofFame, "/Rank/GetLegendRoomList.aspx", type);

    /// <summary>
    /// Each mode has its own call number, counted from the first: mode 1 uses first itself, mode 3
    /// first + 2. The NETCALL values must therefore stay consecutive and in the order of
    /// RankModeType.
    /// </summary>
    static void AskRanking(NETCALL first, string path, RankModeType type) =>
        Post(first + (int)type - 1, path, [("pType", (int)type), User], _ => { }, null, overlay: true);

    public static void GetRankRewardInfo() => Tell(NETCALL.GetRankRewardInfo, "/Rank/GetRankRewardInfo.aspx");

    public static void SetRankReward(RankModeType type) => Send(
        NETCALL.SetRankReward, "/Rank/SetRankReward.aspx", [("pType", (int)type)], reply =>
        {
            var info = reply.First("oInfo");
            GlobalUI.Get<RankRewardPopup>().Apply(type, info.Int("cRewardValue1"), info.Int("cRewardValue2"), info.Int("cRank"));
        });

    public static void SetChallengeScore(int type, int round, int isSave, long score, int[] items, int maxBit, int[] positionBits)
    {
        Tell(NETCALL.SetChallegeScore, "/Rank/SetChallengeScore.aspx", ("pType", type), ("pRoundNum", round), ("pIsSave", isSave),
            ("pScore", score), ("pMaxBit", maxBit), ("pItem", Commas(items)), ("pPositionBit", Commas(positionBits)));

        // A comma follows every value, the last one too: 3 and 5 become "3,5,", and an empty array
        // gives an empty text.
        static string Commas(int[] values) => string.Concat(values.Select(value => $"{value},"));
    }

    public static void GetChallengeInfo(int type) =>
        Tell(NETCALL.GetChallegeInfo, "/Rank/GetChallengeInfo.aspx", ("pType", type));

    /// <summary>Which stages are ranked now, and for how long.</summary>
    public static void GetRankList() => Send(NETCALL.GetRankList, "GetRankList", [], reply =>
    {
        // Rows after the fifth are ignored. Two rows with the same cIndex make ToDictionary throw,
        // before anything is stored.
        var stages = reply.Rows("oInfo").Take(RankedStages).ToDictionary(row => row.Int("cIndex"), row => row.Long("leftSec"));
        RankingStageManager.I.challengeRewardReaminTime = reply.Long("oInfinityremaintime");
        // Filled up with zeros to five and sorted: stages 3 and 7 become 0, 0, 0, 3, 7. The added
        // zeros bring no time of their own in the dictionary.
        RankingStageManager.I.SetStageData(stages.Keys.Concat(new int[RankedStages - stages.Count]).Order(), stages);
    });

    public static void GetOtherTeamDeck(int user) => Post(NETCALL.OtherTeamDeck, "GetYourDeck", [("pUserIdx", user)], reply =>
    {
        List<CardData> cards = [];
        // Cards that CharacterTBL doesn't know are left out, so the deck may be shorter than the
        // reply.
        foreach (var row in reply.Rows("oInfo").Where(row => CharacterTBL.GetData(row.Int("cCardIdx")) != null))
        {
            cards.Add(new(row.Int("cCardIdx"), row.Int("cUidx"), inTheInventory: false) { Star = row.Byte("cLimit") });
            cards[^1].SetLevel(row.Int("cLevel"));
        }
        // Stored after all rows were read, so a bad row leaves the former deck and its owner in
        // place together.
        UserDeckManager.I.m_ReqUserIndex = user;
        UserDeckManager.I.AddDeck(OtherDeck, cards);
    }, null, overlay: true);
}
