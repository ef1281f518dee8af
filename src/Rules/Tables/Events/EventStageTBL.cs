/*
 * Event stages build on the campaign's stage table, which also does the lookup by theme; only
 * story, monsters and rewards are read here.
 */
namespace Nivra.Rules;

/// <summary>The stages of events.</summary>
public sealed class EventStageTBL() : CampaignStageTBL<EventStageTBL, EventStageRefData>(row => new(row))
{
    public static IReadOnlyList<EventStageRefData> GetStageList(int theme) => GetSubStageList(theme);
}

public sealed class EventStageRefData(TableRow row) : CampaignStage(row)
{
    public readonly int StoryID = row.Int(4);
    public readonly int MonsterSetID = row.Int(6);
    public readonly REWARD_ITEM_TYPE[] RewardItemType = row.RewardKinds(7, 4);
    /// <summary>
    /// Ids come from columns 8, 11, 14 and 17, the counts from the column after each.
    /// </summary>
    public readonly int[] RewardItemID = row.Ints(8, 4, step: 3);
    public readonly int[] RewardItemCount = row.Ints(9, 4, step: 3);
}
