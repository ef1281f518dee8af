namespace Nivra.Rules;

/// <summary>The levels of strategy battles: the day's reward and how strong the enemies are.</summary>
public sealed class StrategyDayRewardTBL() : AbstactReferenceContainer<StrategyDayRewardTBL, StrategyDayRewardReferenceData>(
    row => new(row))
{
    public static IReadOnlyList<StrategyDayRewardReferenceData> GerDataList() => I.Rows;

    public static StrategyDayRewardReferenceData? GetDataByLevel(int level) => I.Rows.Find(row => row.Level >= level);
}

public sealed class StrategyDayRewardReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Level = row.Int(1);
    public readonly REWARD_ITEM_TYPE[] RewardItemType = row.RewardKinds(2, 5);
    public readonly int[] RewardItemID = row.Ints(3, 5, step: 3);
    public readonly int[] RewardItemCount = row.Ints(4, 5, step: 3);

    /// <summary>The stars of all enemies.</summary>
    public readonly int Mon_grade = row.Int(17);

    /// <summary>In percent, on top of the enemies' own factors.</summary>
    public readonly int Stats_multi = row.Int(18);
}
