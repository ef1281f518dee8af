namespace Nivra.Rules;

public enum TRAINING_REWARD_TYPE { NONE, GOLD, A_CHIP, S_CHIP }

/// <summary>The training centre, today.</summary>
public sealed class TainingClearInfo
{
    public int score, rank, playCount;

    /// <summary>Adverts watched for further plays.</summary>
    public int adCount;

    /// <summary>Red dot: plays are left.</summary>
    public bool bIssue = true;
}

/// <summary>A boss fought for damage.</summary>
public sealed class TrainingManager : Singleton<TrainingManager>
{
    /// <summary>Missing until the top bar or a reply makes the day's first record.</summary>
    public TainingClearInfo? ClearInfo { get; private set; }

    /// <summary>Until the training day ends.</summary>
    public CustomTimer DayTimer { get; } = new();

    /// <summary>Rewards of the last run.</summary>
    public List<DropItem_Info> ClearResultTraining { get; private set; } = [];

    /// <summary>What the player wants for the next run.</summary>
    public TRAINING_REWARD_TYPE rewardType { get; set; }

    /// <summary>Most damage ever done in a run.</summary>
    public int maxScore { get; private set; }

    /// <summary>As the server named it last; 0 is none.</summary>
    public int newRank { get; private set; }

    // The last run
    public int CurrScore { get; private set; }
    public int CurrLevel { get; private set; }
    public bool IsNewRecord { get; private set; }

    public override void Init()
    {
        ClearInfo = null;
        DayTimer.Reset();
        ClearResultTraining = [];
        rewardType = TRAINING_REWARD_TYPE.NONE;
        maxScore = newRank = CurrScore = CurrLevel = 0;
        IsNewRecord = false;
    }

    public void SetRemainTime(int seconds) => DayTimer.StartTimer(seconds);

    public void AddTainingClearInfo(int playCount, int adCount, int score, int rank)
    {
        SetTainingClearInfo(playCount, score, rank);
        SetTainingADCount(adCount);
    }

    public void SetTainingClearInfo(int playCount, int score, int rank)
    {
        ClearInfo ??= new();
        (ClearInfo.playCount, ClearInfo.score, ClearInfo.rank) = (playCount, score, rank);
        ClearInfo.bIssue = playCount < DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num);
        maxScore = Math.Max(maxScore, score);
        if (rank > 0) newRank = rank;
    }

    public void SetTainingADCount(int count) => (ClearInfo ??= new()).adCount = count;

    public void SetClearResult(List<DropItem_Info> rewards) => ClearResultTraining = rewards;

    public void InitialTrainingInfo() => ClearInfo ??= new();

    /// <summary>After the battle and before the server's reply, so that the record to beat is the old one.</summary>
    public void SetBattleResult(int level, int score) => (CurrLevel, CurrScore, IsNewRecord) = (level, score, score > maxScore);

    public bool IsIssue() => ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.TRAINING_CENTER) && ClearInfo is { bIssue: true };
}
