namespace Nivra.Rules;

/// <summary>The stages of the rank mode with the seconds that each has left.</summary>
public sealed class RankingStageManager : Singleton<RankingStageManager>
{
    readonly List<(int Stage, long Seconds)> stages = [];

    public long challengeRewardReaminTime { get; set; }

    /// <summary>The stage in focus; none after a reset.</summary>
    public RankModeStageReferenceData? CurrentData { get; set; }

    public override void Init()
    {
        stages.Clear();
        challengeRewardReaminTime = 0;
        CurrentData = null;
    }

    public void SetStageData(IEnumerable<int> ids, IReadOnlyDictionary<int, long> secondsLeft)
    {
        stages.Clear();
        stages.AddRange(ids.Select(id => (id, secondsLeft.GetValueOrDefault(id))));
    }

    public long GetLeftSeconds(int stage) => stages.Find(held => held.Stage == stage).Seconds;

    public MonsterDetailReferenceData? GetBossDetailData() =>
        CurrentData?.StageMonster is [var boss, ..] ? MonsterDetailTBL.GetData(boss) : null;
}
