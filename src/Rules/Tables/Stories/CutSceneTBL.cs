/*
 * Reads each row into a line and groups the lines by storyGroup, the page number that GetList
 * looks up. A faulty row is reported with its own id, or with the last value handed to the guard
 * when the id cell itself is the bad one.
 */
namespace Nivra.Rules;

/// <summary>The lines of the cut-scenes' pages.</summary>
public sealed class CutSceneTBL() : AbstactReferenceContainer<CutSceneTBL, CutSceneReferenceData>(
    row => new(row), group: line => line.storyGroup,
    guard: new((row, last) => [$"{row.Fault} line = {(row.BadColumn > 0 ? row.Id : last)}"]))
{
    public static IReadOnlyList<CutSceneReferenceData>? GetList(int page) => I.Group(page);
}

public sealed class CutSceneReferenceData(TableRow row)
{
    /// <summary>
    /// The fields read their columns in rising order, so after a bad cell the rest of the line is
    /// 0, false or empty.
    /// </summary>
    public readonly int ReferenceID = row.Int(0);
    public readonly int storyGroup = row.Int(1);

    /// <summary>Moves the animation of a comic on.</summary>
    public readonly bool bAniStep = row.Int(3) != 0;

    /// <summary>Shows a caption.</summary>
    public readonly bool bWriter = row.Int(4) != 0;

    public readonly string characterImage = row.Text(5);
    public readonly int charName = row.Int(6);
    public readonly int word = row.Int(9);
    public readonly string Sound = row.Text(11);
}
