namespace Nivra.Rules;

/// <summary>The infinity tower: six towers of numbered floors.</summary>
public sealed class TowerManager : Singleton<TowerManager>
{
    /// <summary>Rewards that the result screen shows.</summary>
    const int ShownRewards = 3;

    /// <summary>The floor cleared last, per tower.</summary>
    readonly Dictionary<TOWER_TYPE, int> lastFloors = [];

    /// <summary>The chosen floor.</summary>
    public TowerStageReferenceData? ReferenceData { get; private set; }

    /// <summary>Rewards of the last clear.</summary>
    public List<DropItem_Info> ClearResult { get; private set; } = [];

    public override void Init()
    {
        lastFloors.Clear();
        ReferenceData = null;
        ClearResult = [];
    }

    public void ApplyStage(int floorId) => ReferenceData = TowerStageTBL.GetData(floorId);

    public void AddStageClearInfo(TOWER_TYPE tower, int floorId) => lastFloors[tower] = floorId;

    /// <summary>Id of the floor cleared last, -1 for none.</summary>
    public int GetLastStageID(TOWER_TYPE tower) => lastFloors.GetValueOrDefault(tower, -1);

    /// <summary>The tower's top floor.</summary>
    public static TowerStageReferenceData? GetLastStageData(TOWER_TYPE tower)
    {
        var top = TowerTypeTBL.GetFinalStage(tower);
        return top == 0 ? null : TowerStageTBL.GetSubTowerStageList(tower).Find(floor => floor.StageNum == top);
    }

    /// <summary>With this floor the whole tower is cleared.</summary>
    public static bool IsClearTower(TOWER_TYPE tower, int floorId) => GetLastStageData(tower)?.ReferenceID == floorId;

    public string GetStageStepName() => ReferenceData is { } floor
        ? $"{TowerTypeTBL.GetTypeName(floor.TowerType)}- {string.Format(StringTBL.GetData(100017), floor.StageNum)}"
        : "";

    public void SetClearResult(List<DropItem_Info> rewards)
    {
        ClearResult = [.. rewards.Take(ShownRewards)];
        if (ReferenceData is { } floor) AddStageClearInfo(floor.TowerType, floor.ReferenceID);
    }
}
