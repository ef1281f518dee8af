namespace Nivra.Rules;

/// <summary>A talk for each day of the month.</summary>
public sealed class StoryDailytalkTBL() : StoryTBL<StoryDailytalkTBL, StoryDailyTalkRef>(
    row => new(row), talk => talk.number, Guard.NamingTheRow)
{
    public static StoryDailyTalkRef? GetTodayData(DateTime today) => I.Group(today.Day)?[0];

    /// <summary>Talks belong to nobody: they stand as in the file.</summary>
    protected override IEnumerable<StoryDailyTalkRef> Stories => Rows;
}

public sealed class StoryDailyTalkRef(TableRow row) : IStory
{
    public int ReferenceID { get; } = row.Int(0);
    public readonly int number = row.Int(1);
    public readonly int storyNameId = row.Int(2);
    public readonly DateTime openDate = row.Time(4);
    public readonly int[] rewardIndex = row.Ints(5, 4);
}
