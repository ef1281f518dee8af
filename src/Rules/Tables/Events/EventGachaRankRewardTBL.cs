namespace Nivra.Rules;

/// <summary>Rewards for a rank among those who draw. A row holds up to the rank of the next one.</summary>
public sealed class EventGachaRankRewardTBL() : AbstactReferenceContainer<EventGachaRankRewardTBL, EventGachaRankRewardRefData>(
    row => new(row), guard: "## Event Gacha Reward Table Load Failed, num=")
{
    public static List<EventGachaRankRewardRefData> GetRankDataList() => I.Rows;
}

public sealed class EventGachaRankRewardRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int rank = row.Int(2);
    public readonly DropItem_Info[] rankRewardItems = row.Rewards(3, 3);
}
