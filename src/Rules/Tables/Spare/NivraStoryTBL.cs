/*
 * Groups story entries by storyGroup and hands out all groups at once, keyed by that number, each
 * entry pointing to a love collection.
 */
namespace Nivra.Rules;

public sealed class NivraStoryTBL() : AbstactReferenceContainer<NivraStoryTBL, NivraStoryRefData>(
    row => new(row), group: story => story.storyGroup, guard: Guard.Plain)
{
    public static IReadOnlyDictionary<int, IReadOnlyList<NivraStoryRefData>> GetData() => I.Groups;
}

public sealed class NivraStoryRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int storyGroup = row.Int(1);
    public readonly int loveCollectionID = row.Int(3);
}
