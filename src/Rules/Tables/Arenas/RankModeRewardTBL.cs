namespace Nivra.Rules;

/// <summary>What the ranks of the ranked modes are called, and what they earn.</summary>
public sealed class RankModeRewardTBL() : AbstactReferenceContainer<RankModeRewardTBL, RankModeRewardReferenceData>(
    row => new(row))
{
    public static IReadOnlyList<RankModeRewardReferenceData> GetDataList() => I.Rows;

    /// <summary>A format for the player's rank.</summary>
    public static string GetRewardString(RankModeType type) =>
        I.Rows.Find(rank => rank.rankType == type) is { } rank ? StringTBL.GetData(rank.RewardName) : "";

    /// <summary>The name of the rank for the player's level.</summary>
    public static string GetRankName(RankModeType type)
    {
        var level = PlayerData.I.UserLevel;
        return I.Rows.Find(rank => rank.rankType == type && rank.min_lv <= level && rank.max_lv >= level) is { } rank
            ? StringTBL.GetData(rank.rank_name_text)
            : "";
    }
}

public sealed class RankModeRewardReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly RankModeType rankType = (RankModeType)row.Int(1);
    public readonly int ranktext = row.Int(2);
    public readonly REWARD_ITEM_TYPE[] RewardType = row.RewardKinds(4, 2, step: 2);
    public readonly int[] RewardValue = row.Ints(5, 2, step: 2);
    public readonly int RewardName = row.Int(8);
    public readonly int min_lv = row.Int(9);
    public readonly int max_lv = row.Int(10);
    public readonly int rank_name_text = row.Int(11);
}
