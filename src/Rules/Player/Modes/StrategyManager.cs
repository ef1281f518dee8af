namespace Nivra.Rules;

/// <summary>A line of the season's ranking.</summary>
public sealed class StrategyRankInfo
{
    public int rank, strategyLevel, turn, userId, userLevel, profileCardID, profileFrameID;
    public string userName = "";
}

/// <summary>The best of a past season.</summary>
public sealed class StrategySeasonRankInfo
{
    public int nSeasonNo, clearLevel, clearTurn, recordYear, recordMonth, recordDay;
    public int userId, userLevel, profileCardID, profileFrameID;
    public string name = "";
}

/// <summary>
/// Strategy training: a season's enemies at a level that the player chooses, ranked by level and then by turns.
/// </summary>
public sealed class StrategyManager : Singleton<StrategyManager>
{
    /// <summary>The level cleared last.</summary>
    public int ClearLevel { get; private set; }

    /// <summary>Until the season ends.</summary>
    public CustomTimer SeasonTimer { get; } = new();

    // The coming battle
    public StrategyReferenceData? ReferenceData { get; private set; }
    public StrategyDayRewardReferenceData? DayRewardReferenceData { get; private set; }
    public int set_Level { get; set; }
    public string strategyBattleTitle { get; set; } = "";

    // The player's record: rank 0 is no rank
    public int newRank { get; private set; }
    public int newLevel { get; private set; }
    public int newTurn { get; private set; }
    public bool newRecord { get; private set; }

    public bool IsTodayReward { get; set; }
    public bool IsRecvRankReward { get; set; }

    /// <summary>The season, which is also the id of its row.</summary>
    public int currentRefID { get; set; } = 1;

    public List<StrategyRankInfo> rankList { get; } = [];
    public List<StrategySeasonRankInfo> seasonRankList { get; } = [];

    public override void Init()
    {
        SeasonTimer.Reset();
        ReferenceData = null;
        DayRewardReferenceData = null;
        strategyBattleTitle = "";
        ClearLevel = set_Level = newRank = newLevel = newTurn = 0;
        newRecord = IsTodayReward = IsRecvRankReward = false;
        currentRefID = 1;
        InitialRank();
    }

    public void SetRemainTime(int seasonSeconds) => SeasonTimer.StartTimer(seasonSeconds);

    /// <summary>The server's record. After a battle the better one stays: a higher level, else fewer turns.</summary>
    /// <param name="isLogin">At the login or a new day it replaces the one held, which may be of a season that is over.</param>
    public void AddStrategyClearInfo(int level, int rank, int turn, bool isDayRewardTaken, bool isLogin)
    {
        ClearLevel = level;
        if (isLogin)
        {
            (newLevel, newTurn, newRank, IsTodayReward) = (level, turn, rank, isDayRewardTaken);
            // Midnight leaves the player's choice alone: he may be preparing that very battle.
            if (set_Level == 0) set_Level = Math.Max(level, StrategyDayRewardTBL.GetData(1)?.Level ?? 0);
            return;
        }
        if (level > newLevel || level == newLevel && (newTurn == 0 || turn < newTurn)) (newLevel, newTurn) = (level, turn);
        if (rank > 0 && (newRank == 0 || rank < newRank)) newRank = rank;
    }

    public void ApplyStageStrategy(StrategyReferenceData season, StrategyDayRewardReferenceData day) =>
        (ReferenceData, DayRewardReferenceData) = (season, day);

    /// <summary>Whether the server hears of a win. Only a higher level is celebrated as a new record.</summary>
    public bool CheckNewRecord(int level, int turn) =>
        (newRecord = level > newLevel) || level == newLevel && turn <= newTurn;

    /// <summary>Red dot: not ranked yet, or a reward waits.</summary>
    public bool IsIssue() => ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.STRATEGY) && (newRank == 0 || IsDayReward());

    public bool IsDayReward() => newRank > 0 && !IsTodayReward;

    public void InitialRank()
    {
        rankList.Clear();
        seasonRankList.Clear();
    }

    /// <param name="rank">That is paid for; 0 from a server that doesn't say.</param>
    public void GetStrategyTrainingRankReward(List<DropItem_Info> rewards, int rank = 0)
    {
        IsRecvRankReward = true;
        World.Screens.ShowRewards(rewards, 113112, string.Format(StringTBL.GetData(113078), rank > 0 ? rank : newRank));
    }
}
