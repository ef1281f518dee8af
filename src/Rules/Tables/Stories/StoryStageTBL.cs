namespace Nivra.Rules;

/// <summary>Stories told in chapters, each opened by a stage.</summary>
public abstract class StoryChapterTBL<TTable>() : StoryTBL<TTable, StoryStageReferenceData>(
    row => new(row), story => story.chapter)
    where TTable : StoryChapterTBL<TTable>, new()
{
    public static IReadOnlyList<int> GetStoryChapterList() => [.. I.Groups.Keys];

    public static StoryStageReferenceData? GetStoryData(int story) => GetData(story);

    /// <summary>The story that a stage opens.</summary>
    public static StoryStageReferenceData? FindTypeValue(int stage) =>
        I.Stories.FirstOrDefault(story => story.type_value == stage);
}

/// <summary>The story of the campaign, a chapter for each theme.</summary>
public sealed class StoryStageTBL : StoryChapterTBL<StoryStageTBL>;

/// <summary>The stories of events, a chapter for each theme of event stages.</summary>
public sealed class StoryEventTBL : StoryChapterTBL<StoryEventTBL>;

public sealed class StoryStageReferenceData(TableRow row) : IStory
{
    public int ReferenceID { get; } = row.Int(0);
    public readonly int chapter = row.Int(1);
    public readonly byte chapter_num = row.Byte(2);
    public readonly int story_name = row.Int(3);

    /// <summary>The stage that opens it.</summary>
    public readonly int type_value = row.Int(5);

    public readonly REWARD_ITEM_TYPE reward_type = (REWARD_ITEM_TYPE)row.Int(6);
    public readonly int reward_item_id = row.Int(7);
    public readonly int reward_item_count = row.Int(8);
}
