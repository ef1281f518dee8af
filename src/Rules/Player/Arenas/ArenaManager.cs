namespace Nivra.Rules;

/// <summary>
/// The arenas: one deck against another player's, or three against three. Screens ask here for rankings, battles and decks;
/// the replies fill the lists.
/// </summary>
public sealed class ArenaManager : Singleton<ArenaManager>
{
    const int DecksOfTeam = 3;

    public ArenaManager() => Init();

    /// <summary>The arena of the coming or running battle.</summary>
    public eArenaType arenaType { get; set; }
    public string arenaBattleTitle { get; set; } = "";

    public ArenaDataInfo mySingleArenaInfo { get; private set; } = null!;
    public ArenaDataInfo myTeamArenaInfo { get; private set; } = null!;

    // Battles fought, today and for the rewards; the count whose reward was taken last
    public int todayPlayCount { get; set; }
    public int totalPlayCount { get; set; }
    public int recvPlayReward { get; set; }

    public int seasonNo { get; set; }
    public CustomTimer SeasonTimer { get; } = new();

    /// <summary>The last season's reward for rank is taken.</summary>
    public bool bSingleRankReward { get; set; }

    public List<ArenaDataInfo> upRankers { get; } = [];
    public List<ArenaDataInfo> teamArenaUpRankers { get; } = [];
    public List<ArenaOpponentInfo> opponents { get; } = [];
    public List<ArenaOpponentInfo> teamArenaOpponents { get; } = [];
    public List<ArenaDataInfo> arenaBattleRecord { get; } = [];
    public List<ArenaDataInfo> arenaRanking { get; } = [];
    public List<ArenaDataInfo> arenaSeasonRecord { get; } = [];

    /// <summary>The chosen opponent and his one or three decks.</summary>
    public ArenaOpponentInfo? m_CurrArenaOpponentInfo { get; private set; }
    public List<ArenaDeck> arenaDeck { get; } = [];

    public ArenaClearInfo? ClearInfo { get; private set; }

    /// <summary>Which of the three rounds of a team battle were won.</summary>
    public bool[] m_TeamBattleResults { get; } = new bool[DecksOfTeam];

    /// <summary>A request is under way: the arena screens take no taps.</summary>
    public bool bButtonPause { get; private set; }

    /// <summary>The next visit to an arena asks for new opponents.</summary>
    public bool bRefreshOpponent { get; set; }

    public override void Init()
    {
        arenaType = eArenaType.single;
        arenaBattleTitle = "";
        mySingleArenaInfo = new();
        myTeamArenaInfo = new();
        todayPlayCount = totalPlayCount = recvPlayReward = seasonNo = 0;
        SeasonTimer.Reset();
        bSingleRankReward = bButtonPause = false;
        bRefreshOpponent = true;
        m_CurrArenaOpponentInfo = null;
        ClearInfo = null;
        Array.Clear(m_TeamBattleResults);
        List<ArenaDataInfo>[] lists = [upRankers, teamArenaUpRankers, arenaBattleRecord, arenaRanking, arenaSeasonRecord];
        foreach (var list in lists) list.Clear();
        opponents.Clear();
        teamArenaOpponents.Clear();
        arenaDeck.Clear();
    }

    // Requests. The lock goes when the request is over, refused or not.

    /// <summary>For requests that a screen sends itself: locks the arena until the returned completion is called.</summary>
    public Action<bool> Pause(Action<bool>? done = null)
    {
        bButtonPause = true;
        return worked =>
        {
            bButtonPause = false;
            done?.Invoke(worked);
        };
    }

    public void GetRankingInfo(eArenaType arena, Action<bool>? done = null) => World.Requests.ArenaRanking(arena, Pause(done));

    public void GetBattleRecord(eArenaType arena, Action<bool>? done = null) =>
        World.Requests.ArenaBattleRecord(arena, Pause(done));

    public void GetOppenentDeck(eArenaType arena, int userIdx, Action<bool> done)
    {
        m_CurrArenaOpponentInfo = (arena == eArenaType.team ? teamArenaOpponents : opponents)
            .Find(opponent => opponent.userIdx == userIdx);
        World.Requests.ArenaOpponentDeck(arena, userIdx, Pause(done));
    }

    public void SingleArenaPlayReward(Action<bool> done) => World.Requests.ArenaPlayReward(eArenaType.single, Pause(done));

    public void TeamArenaPlayReward(Action<bool> done)
    {
        if (myTeamArenaInfo.point == 0) World.Screens.ShowMessage(StringTBL.GetData(700103));
        else World.Requests.ArenaPlayReward(eArenaType.team, Pause(done));
    }

    // Replies

    /// <summary>The battle's result: single arena, the new points; team arena, the new rank.</summary>
    /// <param name="before">Where it led from, if the server says so: a season or a night may have ended since it began.</param>
    public void AddArenaClearInfo(int point, int ticketKey, long ticketsLeft, DropItem_Info? reward, int? before = null)
    {
        if (arenaType == eArenaType.team)
            ClearInfo = new(point, before ?? myTeamArenaInfo.rankNo, reward);
        else
        {
            ClearInfo = new(point, point - (before ?? mySingleArenaInfo.point), reward);
            mySingleArenaInfo.point = point;
        }
        if (ticketKey != 0) ItemInvenManager.I.UseItem(ticketKey, ticketsLeft);
    }

    public void GetArenaPlayReward(List<DropItem_Info> rewards, int receivedCount)
    {
        recvPlayReward = receivedCount;
        World.Screens.ShowRewards(rewards, 100008);
    }

    public void GetTeamArenaPlayReward(List<DropItem_Info> rewards)
    {
        myTeamArenaInfo.point = 0;
        World.Screens.ShowRewards(rewards, 100008);
    }

    public void ReceiveArenaRankingReward(List<DropItem_Info> rewards, int rank)
    {
        bSingleRankReward = true;
        World.Screens.ShowRewards(rewards, 113216, string.Format(StringTBL.GetData(113215), rank));
    }

    // Questions

    public static int GetMyDeckPower(eArenaType arena) => arena == eArenaType.single
        ? Power(DECK_INDEX.E_PVP_1VS1_1)
        : Power(DECK_INDEX.E_PVP_3VS3_1) + Power(DECK_INDEX.E_PVP_3VS3_2) + Power(DECK_INDEX.E_PVP_3VS3_3);

    static int Power(DECK_INDEX deck) => DeckManager.I.GetDeckPower(DeckManager.I.GetDeckCardList(deck)).totalOverall;

    public bool IsSingleRankReward() => !bSingleRankReward && mySingleArenaInfo.prevRank != 0;

    /// <summary>A count of battles has been reached whose reward waits.</summary>
    public bool IsChallengeReward() =>
        ArenaCountTBL.GetData().Exists(row => recvPlayReward < row.Count && row.Count <= totalPlayCount);

    /// <summary>More than half of what can be gathered is there.</summary>
    public bool IsTeamReward() => DefaultDataTBL.GetData(DefaultData.t_arena_rank_reward_max_value) / 2 < myTeamArenaInfo.point;

    /// <summary>Red dot on the arena's button.</summary>
    public bool IsIssue(eArenaType arena) => arena == eArenaType.team
        ? ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.ARENA_3_VS_3) && IsTeamReward()
        : ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.ARENA)
            && (IsChallengeReward() || IsSingleRankReward()
                || todayPlayCount < DefaultDataTBL.GetData(DefaultData.arena_free_count));
}
