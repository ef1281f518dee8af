/*
 * Lists the entries tied to each heroine, grouped by charIndex when the table loads, so that a
 * look-up by character needs no search. Within a group the entries keep the order of the file.
 */
namespace Nivra.Rules;

public enum COLLECT_STATS_TYPE { None, Attack, Hp, Heal }

/// <summary>What a heroine opens up as communion grows.</summary>
public sealed class LoveCollectionTBL() : AbstactReferenceContainer<LoveCollectionTBL, LoveCollectionReferenceData>(
    row => new(row), group: entry => entry.charIndex)
{
    public static int MaxLevel => I.LastId;

    /// <summary>
    /// Null, not an empty list, for a character without entries.
    /// </summary>
    public static IReadOnlyList<LoveCollectionReferenceData>? GetDataList(int character) => I.Group(character);

    /// <summary>
    /// The highest first condition value among the character's entries, whatever its condition
    /// type. Values 3, 10 and 5 give 10; a character without entries gives 0, and so do negative
    /// values alone.
    /// </summary>
    public static int GetMaxLv(int character) =>
        Math.Max(0, (I.Group(character) ?? None).Select(entry => entry.conditionValue1).DefaultIfEmpty().Max());
}

public sealed class LoveCollectionReferenceData(TableRow row)
{
    /// <summary>
    /// Cast straight from the cell, so the order is part of the table's format; a 0 matches no
    /// named condition.
    /// </summary>
    public enum ConditionType { communionLevel = 1, Grade, Level, Limit }

    public enum IconType { None, Default, Ani, Costume }

    public readonly int ReferenceID = row.Int(0);
    public readonly int charIndex = row.Int(1);
    public readonly int number = row.Int(3);

    /// <summary>1: a story.</summary>
    public readonly int type = row.Int(4);

    public readonly int typeValue = row.Int(5);
    public readonly int stageText = row.Int(7);
    public readonly string BgImage = row.Text(8);
    public readonly string BGM = row.Text(9);
    public readonly ConditionType conditionType1 = (ConditionType)row.Int(10);
    public readonly int conditionValue1 = row.Int(11);
    public readonly ConditionType conditionType2 = (ConditionType)row.Int(12);
    public readonly int conditionValue2 = row.Int(13);
    public readonly IconType iconType = (IconType)row.Int(14);
    public readonly COLLECT_STATS_TYPE CollectStatsType = (COLLECT_STATS_TYPE)row.Int(15);
    public readonly int CollectStatsValue = row.Int(16);
}
