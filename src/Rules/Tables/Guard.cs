namespace Nivra.Rules;

/// <summary>What a table does about a row that it can't read. Every line in the log tells file, line and column.</summary>
/// <param name="Lines">For the log: made of the bad row and the number of the last good one.</param>
/// <param name="KeepsHalfRows">The row stays, with the cells before the bad one.</param>
/// <param name="EndsTable">The rows behind it aren't read.</param>
public sealed record Guard(Func<TableRow, int, IEnumerable<string>> Lines, bool KeepsHalfRows = false, bool EndsTable = false)
{
    const string Failed = "## Table Load Failed, ";

    /// <summary>For tables of which a part would do more harm than none.</summary>
    public static readonly Guard None = Saying(Failed + "num=") with { EndsTable = true };

    public static readonly Guard Plain = new((row, _) => [row.Fault]);

    public static readonly Guard NamingTheCell =
        new((row, _) => [$"{Failed}{row.Shown(row.BadColumn)}, current index {row.BadColumn}, {row.Fault}"], KeepsHalfRows: true);

    public static readonly Guard NamingTheRow =
        new((row, _) => [$"{Failed}id = {row.Id}, current index {row.BadColumn}, {row.Fault}"]);

    public static readonly Guard NamingEachCell = new((row, last) =>
        Enumerable.Range(0, row.Count).Select(column => $"{Failed}{row.Shown(column)}num={last}, {row.Fault}"));

    /// <param name="words">The number of the last good row follows them.</param>
    public static Guard Saying(string words) => new((row, last) => [$"{words}{last}, {row.Fault}"]);
}
