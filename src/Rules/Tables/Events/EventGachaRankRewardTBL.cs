namespace Nivra.Rules;

/// <summary>Rewards for a rank among those who draw. A row holds up to the rank of the next one.</summary>
public sealed class EventGachaRankRewardTBL() : AbstactReferenceContainer<EventGachaRankRewardTBL, EventGachaRankRewardRefData>(
    row => new(row), guard: Guard.Saying("## Event Gacha Reward Table Load Failed, num="))
{
    public static IReadOnlyList<EventGachaRankRewardRefData> GetRankDataList() => I.Rows;
}

public sealed class EventGachaRankRewardRefData(TableRow row) : IRankRow
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int rank = row.Int(2);
    public readonly DropItem_Info[] rankRewardItems = row.Rewards(3, 3);

    public int FirstRank => rank;
}
