namespace Nivra.Rules;

/// <summary>The stages of the campaign.</summary>
public sealed class StageTBL() : CampaignStageTBL<StageTBL, StageReferenceData>(row => new(row));

public sealed class StageReferenceData(TableRow row) : CampaignStage(row)
{
    public readonly int MonsterSetID = row.Int(4);

    /// <summary>A text that announces what the stage opens; 0 for none.</summary>
    public readonly int EventIno = row.Int(5);

    public readonly DropItem_Info[] dropItems = row.Rewards(6, 4);

    /// <summary>What a minute of idling yields while this is the furthest stage.</summary>
    public readonly int Accumulate_UserExp = row.Int(18);

    public readonly int Accumulate_Gold = row.Int(19);
    public readonly REWARD_ITEM_TYPE Accumulate_RewardType = (REWARD_ITEM_TYPE)row.Int(20);
    public readonly int Accumulate_RewardID = row.Int(21);
    public readonly int Accumulate_RewardCount = row.Int(22);
    public readonly REWARD_ITEM_TYPE Accumulate_RewardType_2 = (REWARD_ITEM_TYPE)row.Int(23);
    public readonly int Accumulate_RewardID_2 = row.Int(24);
    public readonly int Accumulate_RewardCount_2 = row.Int(25);
    public readonly int[] Accumulate_DropGroupID = row.Ints(26, 3);
}
