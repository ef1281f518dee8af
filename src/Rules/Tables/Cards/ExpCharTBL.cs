using System.Globalization;

namespace Nivra.Rules;

/// <summary>The levels of the heroines' cards: what the next one costs and what each brings.</summary>
public sealed class ExpCharTBL() : AbstactReferenceContainer<ExpCharTBL, ExpCharReferencdData>(row => new(row))
{
    /// <summary>All levels between the two, the target's own row not included; nothing beyond the last one.</summary>
    public static Price? Cost(int from, int target)
    {
        var price = new Price();
        for (var level = from; level < target; level++)
        {
            if (GetData(level) is not { } row) return null;
            price.Add(row.costGold, row.costItem1_ID, row.costItem1_Count);
            price.Add(0, row.costItem2_ID, row.costItem2_Count);
        }
        return price;
    }

    public static float GetBonusStatPer(int level) => GetData(level)?.AddBonusPer ?? 0;

    /// <summary>The first card level at which the skill in a slot (0 to 3) has a level; 0 when there is none.</summary>
    public static int GetCharLevelFromSkillLevel(int slot, int skillLevel)
    {
        foreach (var level in I.Rows)
            if (level.m_SkillLevels[slot] == skillLevel)
                return level.ReferenceID;
        return 0;
    }
}

public sealed class ExpCharReferencdData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int costGold = row.Int(1);
    public readonly int costItem1_ID = row.Int(2);
    public readonly int costItem1_Count = row.Int(3);
    public readonly int costItem2_ID = row.Int(4);
    public readonly int costItem2_Count = row.Int(5);
    public readonly float AddBonusPer = row.Float(6);
    public readonly int SkillLevelInfo = row.Int(7);
    public readonly byte[] m_SkillLevels = SkillLevels(row, 7);

    /// <summary>Four pairs of digits, slot and skill level: 11213141 is level 1 for all.</summary>
    static byte[] SkillLevels(TableRow row, int column)
    {
        var digits = row.Int(column).ToString(CultureInfo.InvariantCulture).TrimStart('-');
        if (digits.Length >= 8) return [Level(1), Level(3), Level(5), Level(7)];
        row.Refuse(column);
        return new byte[4];

        byte Level(int place) => (byte)(digits[place] - '0');
    }
}
