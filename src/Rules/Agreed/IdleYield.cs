namespace Nivra.Rules;

/// <summary>
/// How much of one thing the chest gathers, in a minute or up to now. The lab may add less than a piece to a minute.
/// </summary>
public sealed record IdleYield(REWARD_ITEM_TYPE Kind, int Id, decimal Count)
{
    /// <summary>What a minute brings for certain while this stage is the furthest.</summary>
    public static IdleYield[] OfMinute(StageReferenceData stage, int resourceLab)
    {
        var tenths = LabResourceTBL.GetBonusStatPers(resourceLab) ?? [0, 0, 0];
        return
        [
            new(REWARD_ITEM_TYPE.USER_EXP, 0, stage.Accumulate_UserExp),
            new(REWARD_ITEM_TYPE.GOLD, 0, Raised(stage.Accumulate_Gold, 0)),
            new(stage.Accumulate_RewardType, stage.Accumulate_RewardID, Raised(stage.Accumulate_RewardCount, 1)),
            new(stage.Accumulate_RewardType_2, stage.Accumulate_RewardID_2, Raised(stage.Accumulate_RewardCount_2, 2)),
        ];

        decimal Raised(int amount, int place) => amount + amount * (decimal)tenths[place] / 1000;
    }
}
