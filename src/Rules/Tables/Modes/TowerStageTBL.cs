/*
 * Groups the floors by tower, with StageNum as the key for their order. A tower without floors
 * gives an empty list and a count of 0. The count comes from these rows, not from the FinalStage
 * that TowerTypeTBL reads.
 */
namespace Nivra.Rules;

/// <summary>The floors of the towers.</summary>
public sealed class TowerStageTBL() : AbstactReferenceContainer<TowerStageTBL, TowerStageReferenceData>(
    row => new(row), group: floor => (int)floor.TowerType, order: floor => floor.StageNum, guard: Guard.Plain, unique: true)
{
    public static IReadOnlyList<TowerStageReferenceData> GetSubTowerStageList(TOWER_TYPE type) => I.Group((int)type) ?? None;

    public static int GetStageCount(TOWER_TYPE type) => I.Group((int)type)?.Count ?? 0;
}

public sealed class TowerStageReferenceData(TableRow row)
{
    /// <summary>
    /// Can be set in an object initializer, which runs after the constructor and so replaces the id
    /// read from the row.
    /// </summary>
    public int ReferenceID { get; init; } = row.Int(0);
    public readonly TOWER_TYPE TowerType = (TOWER_TYPE)row.Int(1);
    public readonly int StageNum = row.Int(2);
    public readonly int MonsterSetID = row.Int(3);
    public readonly string StageBackGround = row.Text(4);
    public readonly string BGM = row.Text(5);
    public readonly REWARD_ITEM_TYPE[] RewardItemType = row.RewardKinds(6, 3);
    public readonly int[] RewardItemID = row.Ints(7, 3, step: 3);
    public readonly int[] RewardItemCount = row.Ints(8, 3, step: 3);
}
