namespace Nivra.Rules;

/// <summary>Stories by what they belong to: a chapter, a heroine, an aide. A story's id is also the group of its lines.</summary>
public abstract class StoryTBL<TTable, TRow>(Func<TableRow, TRow> read, Func<TRow, int> group, string? guard = null)
    : AbstactReferenceContainer<TTable, TRow>(read, group, guard)
    where TTable : StoryTBL<TTable, TRow>, new()
    where TRow : class, IStory
{
    public static List<TRow>? GetStoryList(int owner) => I.Group(owner);

    /// <summary>The ids of all stories, those of one owner together.</summary>
    public static List<int> GetAllStoryKeyList() => [.. I.Stories.Select(story => story.ReferenceID)];

    protected IEnumerable<TRow> Stories => Groups.Values.SelectMany(stories => stories);
}

public interface IStory
{
    int ReferenceID { get; }
}
