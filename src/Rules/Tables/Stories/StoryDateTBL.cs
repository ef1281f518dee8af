namespace Nivra.Rules;

/// <summary>What can happen on a date with a heroine.</summary>
public sealed class StoryDateTBL() : StoryTBL<StoryDateTBL, StoryDateRef>(row => new(row), story => story.CharacterID)
{
    /// <summary>One of her dates for her affection, drawn at random.</summary>
    /// <param name="besides">The last one: it only comes again when there is no other.</param>
    public static StoryDateRef? GetStoryDate(int character, int affection, int besides = 0)
    {
        var dates = (I.Group(character) ?? None).FindAll(date => date.MinLevel <= affection && affection <= date.MaxLevel);
        if (dates.Count > 1) dates.RemoveAll(date => date.ReferenceID == besides);
        return dates.Count == 0 ? null : dates[World.Random.Next(dates.Count)];
    }
}

public sealed class StoryDateRef(TableRow row) : IStory
{
    public int ReferenceID { get; } = row.Int(0);
    public readonly int Story_nameID = row.Int(1);
    public readonly int CharacterID = row.Int(3);
    public readonly int StoryLevel = row.Int(4);
    public readonly byte MinLevel = row.Byte(5);
    public readonly byte MaxLevel = row.Byte(6);
}
