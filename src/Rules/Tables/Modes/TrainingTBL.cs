namespace Nivra.Rules;

/// <summary>The training boss: its hit points are cut into sections, each worth a reward.</summary>
public sealed class TrainingTBL() : AbstactReferenceContainer<TrainingTBL, TrainingReferenceData>(row => new(row))
{
    public static IReadOnlyList<TrainingReferenceData> GetData() => I.Rows;

    public static int GetCount() => I.Rows.Count;

    /// <summary>The level whose rewards a score earns, from 1 on; the highest holds for everything beyond.</summary>
    public static int LevelOf(int score) =>
        I.Rows.FindIndex(level => level.Point >= score) is >= 0 and var place ? place + 1 : I.Rows.Count;

    /// <summary>The hit points of a section, counted from 0; -1 when there is none.</summary>
    public static int GetPoint(int index)
    {
        var sections = I.Rows;
        if (index < 0 || index >= sections.Count) return -1;
        return sections[index].Point - (index == 0 ? 0 : sections[index - 1].Point);
    }

    /// <summary>
    /// Where damage leads that begins at a section: the sections left with the one reached, its hit points, and the damage
    /// done to it. The last section takes all damage that comes; once it is full, none is left.
    /// </summary>
    public static void CalcPoint(
        int curSection, int remainDamage, out int resultRemainSection, out int resultCurHP, out int resultRemainDamage)
    {
        var last = GetCount() - 1;
        var section = curSection;
        while (section < last && remainDamage >= GetPoint(section)) remainDamage -= GetPoint(section++);
        resultCurHP = Math.Max(0, GetPoint(section));
        resultRemainDamage = remainDamage;
        var isFull = section == last && (curSection == last || remainDamage >= resultCurHP);
        resultRemainSection = isFull ? 0 : last + 1 - section;
    }
}

public sealed class TrainingReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>Damage in all at which the section ends.</summary>
    public readonly int Point = row.Int(1);

    public readonly REWARD_ITEM_TYPE[] RewardItemType = row.RewardKinds(2, 5);
    public readonly int[] RewardItemID = row.Ints(3, 5, step: 3);
    public readonly int[] RewardItemCount = row.Ints(4, 5, step: 3);
}
