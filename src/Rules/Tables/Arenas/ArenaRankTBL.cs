namespace Nivra.Rules;

/// <summary>Rewards for a rank in the arena.</summary>
public sealed class ArenaRankTBL() : AbstactReferenceContainer<ArenaRankTBL, ArenaRankReferenceData>(row => new(row, 3))
{
    public static IReadOnlyList<ArenaRankReferenceData> GetData() => I.Rows;

    public static int GetCount() => I.Rows.Count;
}

/// <summary>What a minute at a rank of the team arena yields. A row holds up to the rank of the next one.</summary>
public sealed class ArenaTeamRankTBL() : AbstactReferenceContainer<ArenaTeamRankTBL, ArenaRankReferenceData>(row => new(row, 1))
{
    public static IReadOnlyList<ArenaRankReferenceData> GetData() => I.Rows;
}

/// <summary>Three rewards, of which the team arena fills the first.</summary>
public sealed class ArenaRankReferenceData(TableRow row, int rewards) : IRankRow
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Rank = row.Int(1);
    public readonly REWARD_ITEM_TYPE[] RewardItemType = [.. row.RewardKinds(2, rewards), .. new REWARD_ITEM_TYPE[3 - rewards]];
    public readonly int[] RewardItemID = [.. row.Ints(3, rewards, step: 3), .. new int[3 - rewards]];
    public readonly int[] RewardItemCount = [.. row.Ints(4, rewards, step: 3), .. new int[3 - rewards]];
    public readonly bool isArenaTeam = rewards == 1;

    public int FirstRank => Rank;
}
