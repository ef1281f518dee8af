/*
 * Groups the pages of cut-scenes by scene, and gives out either all groups or the pages of one,
 * null if there is none.
 */
namespace Nivra.Rules;

/// <summary>The pages of the cut-scenes.</summary>
public sealed class CutSceneGroupTBL() : AbstactReferenceContainer<CutSceneGroupTBL, CutSceneGroupRefData>(
    row => new(row), group: page => page.Group, guard: Guard.Plain)
{
    public static IReadOnlyDictionary<int, IReadOnlyList<CutSceneGroupRefData>> GetData() => I.Groups;

    public static IReadOnlyList<CutSceneGroupRefData>? GetDataGroup(int group) => I.Group(group);
}

public sealed class CutSceneGroupRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Group = row.Int(1);
    public readonly int cutsceneNum = row.Int(2);

    /// <summary>1: a comic, else a picture to touch.</summary>
    public readonly int type = row.Int(3);

    public readonly string illustCutTouchEffect = row.Text(5);
    /// <summary>
    /// One cell holds several sounds, parted by semicolons: "a;b" gives two. An empty cell gives an
    /// array with one empty string, not an empty array.
    /// </summary>
    public readonly string[] illustCutTouchSound = row.Text(6).Split(';');
    public readonly string cutSceneObjectTemplate = row.Text(7);
}
