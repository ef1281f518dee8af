namespace Nivra.Rules;

/// <summary>A line of a ranking.</summary>
public sealed class Rank
{
    public int rank;
    public long count;
    public UserInfoData userInfo = new();
}

/// <summary>A mission of the hall of fame that someone was the first to fulfil.</summary>
public sealed class RankMissionData
{
    public int missionID;
    public bool isReward;
    public UserInfoData userInfo = new();
    public DateTime dateTime;
}

/// <summary>The hall of fame: the best player of each kind, and ranking and missions of the kind asked for last.</summary>
public sealed class RankingManager : Singleton<RankingManager>
{
    readonly Dictionary<HOF_Type, Rank> leaders = [];

    /// <summary>Kinds with a reward to take.</summary>
    public List<HOF_Type> hof_Rewardlist { get; } = [];

    public HOF_Type missionType { get; set; }
    public List<Rank> hof_Ranklist { get; } = [];
    public List<RankMissionData> hof_Missionlist { get; } = [];

    /// <summary>0 while the player has no rank.</summary>
    public int myRank { get; set; }
    public long myCount { get; set; }

    public override void Init()
    {
        leaders.Clear();
        hof_Rewardlist.Clear();
        hof_Ranklist.Clear();
        hof_Missionlist.Clear();
        missionType = default;
        myRank = 0;
        myCount = 0;
    }

    public void AddInfoList(HOF_Type type, long count, UserInfoData leader) =>
        leaders[type] = new() { count = count, userInfo = leader };
    public Rank? GetInfoData(HOF_Type type) => leaders.GetValueOrDefault(type);

    /// <summary>Rewards were taken: the kind's red dot goes with the last of them.</summary>
    public void SetMissionReward(HOF_Type type)
    {
        if (hof_Missionlist.TrueForAll(mission => mission.isReward)) hof_Rewardlist.Remove(type);
    }
}
