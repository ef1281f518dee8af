namespace Nivra.Rules;

/// <summary>The stages of a mini-game.</summary>
public abstract class MiniGameStageTBL<TTable, TRow>(Func<TableRow, TRow> read, string guard)
    : AbstactReferenceContainer<TTable, TRow>(read, group: stage => stage.m_Theme, guard: Guard.Saying(guard))
    where TTable : MiniGameStageTBL<TTable, TRow>, new()
    where TRow : MiniGameStageRefData
{
    public static IReadOnlyList<TRow> GetDataList(int theme) => I.Group(theme) ?? None;

    /// <summary>The place of a stage in its theme, from 1 on; 0 when it isn't there.</summary>
    public static int GetStageStep(int theme, int stage) =>
        GetDataList(theme).Select(row => row.m_Index).Distinct().ToList().IndexOf(stage) + 1;
}

public sealed class FindDifferenceStageTBL() : MiniGameStageTBL<FindDifferenceStageTBL, FindDifferenceStageRefData>(
    row => new(row), "## Find Difference Stage Table Load Failed, num=");

public sealed class FindHiddenStageTBL() : MiniGameStageTBL<FindHiddenStageTBL, FindHiddenStageRefData>(
    row => new(row), "## Find Hidden Stage Table Load Failed, num=");

public sealed class SlidingPuzzleStageTBL() : MiniGameStageTBL<SlidingPuzzleStageTBL, SlidingPuzzleStageRefData>(
    row => new(row), "## Sliding Puzzle Stage Table Load Failed, num=");

public abstract class MiniGameStageRefData(TableRow row)
{
    /// <summary>For a stage that names none of the crowded pictures.</summary>
    protected const int FirstPicture = 1;

    static readonly float[] whenFinding = [20, 40];

    /// <summary>Seconds left that are worth two stars, and three.</summary>
    public virtual float[] StarTimes => whenFinding;

    public readonly int m_Index = row.Int(0);
    public readonly int m_Theme = row.Int(1);
    public readonly DropItem_Info[] dropItems = row.Rewards(2, 3);
}

public sealed class FindDifferenceStageRefData(TableRow row) : MiniGameStageRefData(row)
{
    /// <summary>One of the crowded pictures, and the row of its pixels at which the shown part begins.</summary>
    public readonly int Picture = row.Optional(11, FirstPicture), Top = row.Optional(12);
}

public sealed class FindHiddenStageRefData(TableRow row) : MiniGameStageRefData(row)
{
    public readonly int[] m_HiddenNameID = row.Ints(11, 6);
    public readonly int Picture = row.Optional(17, FirstPicture);
}

public sealed class SlidingPuzzleStageRefData(TableRow row) : MiniGameStageRefData(row)
{
    /// <summary>Seconds for three, two and one star.</summary>
    public readonly float[] m_StarTimes = Array.ConvertAll(row.Ints(11, 3), seconds => (float)seconds);

    public override float[] StarTimes => m_StarTimes[..2];

    public readonly int m_Height = row.Int(14);
    public readonly int m_Width = row.Int(15);

    /// <summary>The cell left open, counted row by row.</summary>
    public readonly int m_EmptyIdx = row.Int(16);
}
