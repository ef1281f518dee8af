/*
 * Reads which groups a rank mode has on a day.
 */
namespace Nivra.Rules;

public sealed class ModeSetTBL() : AbstactReferenceContainer<ModeSetTBL, ModeSetReferenceData>(row => new(row))
{
    /// <summary>
    /// The last id, not a count of rows.
    /// </summary>
    public static int MaxLimit => I.LastId;
}

public sealed class ModeSetReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int RankModeType = row.Int(1);
    public readonly int Day = row.Int(4);
    /// <summary>
    /// Several numbers from one cell.
    /// </summary>
    public readonly int[] Group = row.List(5);
}
