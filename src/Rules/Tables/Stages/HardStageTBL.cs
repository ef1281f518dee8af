namespace Nivra.Rules;

/// <summary>The campaign's hard stages, fought by several decks.</summary>
public sealed class HardStageTBL() : CampaignStageTBL<HardStageTBL, HardStageRefData>(row => new(row));

public sealed class HardStageRefData(TableRow row) : CampaignStage(row)
{
    public readonly int[] MonsterSet = row.Ints(5, 5);

    /// <summary>How many decks fight on each side.</summary>
    public int MaxSetCount => MonsterSet.Count(set => set > 0);

    /// <summary>Given for the first clear only.</summary>
    public readonly DropItem_Info InitialDropItem = row.Reward(10);

    public readonly DropItem_Info[] dropItems = row.Rewards(13, 3);
    public readonly int m_ClearRewardBoxGroup = row.Int(22);
}
