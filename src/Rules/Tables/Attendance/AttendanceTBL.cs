/*
 * Attendance rewards are grouped on loading by the number of their type, so one lookup gives all
 * days of one calendar.
 */
namespace Nivra.Rules;

public enum AttendanceType { None, Summon_2000, Nomal, Event }

/// <summary>Gifts for each day on which the player comes back.</summary>
public sealed class AttendanceTBL() : AbstactReferenceContainer<AttendanceTBL, AttendanceRefData>(
    row => new(row), group: day => (int)day.Type)
{
    public static IReadOnlyList<AttendanceRefData> GetTypeList(AttendanceType type) => I.Group((int)type) ?? None;

    /// <summary>
    /// Picks the row with the highest Day, not the last one read, so the order of rows doesn't
    /// matter; null when there is no day to choose from.
    /// </summary>
    public static AttendanceRefData? GetTypeMaxDayData(AttendanceType type) => GetTypeList(type).MaxBy(day => day.Day);
}

public sealed class AttendanceRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly AttendanceType Type = (AttendanceType)row.Int(1);
    public readonly int Day = row.Int(3);
    public readonly DropItem_Info rewardItem = row.Reward(5);

    /// <summary>Given for watching an advert.</summary>
    public readonly DropItem_Info bonusRewardItem = row.Reward(8);
}
