namespace Nivra.Rules;

/// <summary>Stories by what they belong to: a chapter, a heroine, an aide. A story's id is also the group of its lines.</summary>
public abstract class StoryTBL<TTable, TRow>(Func<TableRow, TRow> read, Func<TRow, int> group, Guard? guard = null)
    : AbstactReferenceContainer<TTable, TRow>(read, group, guard: guard)
    where TTable : StoryTBL<TTable, TRow>, new()
    where TRow : class, IStory
{
    int[] keys = [];

    public static IReadOnlyList<TRow>? GetStoryList(int owner) => I.Group(owner);

    /// <summary>The ids of all stories, those of one owner together.</summary>
    public static IReadOnlyList<int> GetAllStoryKeyList() => I.keys;

    protected virtual IEnumerable<TRow> Stories => Groups.Values.SelectMany(stories => stories);

    protected override void Loaded() => keys = [.. Stories.Select(story => story.ReferenceID)];
}

public interface IStory
{
    int ReferenceID { get; }
}
