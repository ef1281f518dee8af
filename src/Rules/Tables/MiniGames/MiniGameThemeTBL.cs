namespace Nivra.Rules;

/// <summary>The themes of a mini-game.</summary>
public abstract class MiniGameThemeTBL<TTable>(string guard) : AbstactReferenceContainer<TTable, MiniGameThemeRefData>(
    row => new(row), guard: Guard.Saying(guard))
    where TTable : MiniGameThemeTBL<TTable>, new()
{
    /// <summary>
    /// An empty table gives int.MaxValue, where Min alone would throw, so no theme number compares
    /// as lower.
    /// </summary>
    public static int MinIndex => I.Rows.Select(theme => theme.m_Index).DefaultIfEmpty(int.MaxValue).Min();

    /// <summary>
    /// In the order of I.Rows, whereas GetThemeStep counts places in I.Found.
    /// </summary>
    public static IReadOnlyList<MiniGameThemeRefData> GetDataList() => I.Rows;

    /// <summary>The place of a theme, from 1 on; 0 when there is none.</summary>
    public static int GetThemeStep(int theme) => I.Found.Select(row => row.m_Index).ToList().IndexOf(theme) + 1;
}

public sealed class FindDifferenceThemeTBL() : MiniGameThemeTBL<FindDifferenceThemeTBL>(
    "## WrongPictureGroup Table Load Failed, num=");

public sealed class FindHiddenThemeTBL() : MiniGameThemeTBL<FindHiddenThemeTBL>(
    "## FindHiddenThemeRefData Table Load Failed, num=");

public sealed class SlidingPuzzleThemeTBL() : MiniGameThemeTBL<SlidingPuzzleThemeTBL>(
    "## Sliding Puzzle Theme Table Load Failed, num=");

public sealed class MiniGameThemeRefData(TableRow row)
{
    public readonly int m_Index = row.Int(0);

    /// <summary>The main stage that opens it.</summary>
    public readonly int m_OpenStage = row.Int(1);

    public readonly DropItem_Info[] dropItems = row.Rewards(2, 4);
}
