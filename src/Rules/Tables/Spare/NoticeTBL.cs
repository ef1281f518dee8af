/*
 * Reads the notices and hands them out as a list.
 */
namespace Nivra.Rules;

public sealed class NoticeTBL() : AbstactReferenceContainer<NoticeTBL, NoticeRefData>(row => new(row))
{
    /// <summary>
    /// The last id, which equals the number of notices only while ids run from 1 without gaps.
    /// </summary>
    public static int MaxRefData => I.LastId;

    public static IReadOnlyList<NoticeRefData> GetDatalist() => I.Rows;
}

public sealed class NoticeRefData(TableRow row)
{
    /// <summary>
    /// Starts at 1, so a 0 in column 2 matches no name.
    /// </summary>
    public enum NoticeType { ok = 1, okMove }

    public enum MoveType { None, Package, Event }

    public readonly int ReferenceID = row.Int(0);
    public readonly NoticeType noticeType = (NoticeType)row.Int(2);
    public readonly MoveType moveType = (MoveType)row.Int(3);
    public readonly int moveValue = row.Int(4);
    public readonly string resource = row.Text(5);
}
