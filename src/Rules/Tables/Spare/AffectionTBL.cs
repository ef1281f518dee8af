/*
 * Reads the affection levels of each group, with their costs, ability gains and rewards, and finds
 * one by group and level.
 */
namespace Nivra.Rules;

public enum ABILITYTYPE { None, Attack, Defence, Health, Heal, Critical }

public sealed class AffectionTBL() : AbstactReferenceContainer<AffectionTBL, AffectionReferenceData>(row => new(row))
{
    /// <summary>
    /// The sum is an int, so this calls the inherited lookup by id: group 100 at level 3 gives row
    /// 103. Group numbers must lie further apart than the highest level, or the sum meets another
    /// group's row.
    /// </summary>
    public static AffectionReferenceData? GetData(int group, byte level) => GetData(group + level);
}

public sealed class AffectionReferenceData(TableRow row)
{
    /// <summary>Group and level added up.</summary>
    public readonly int ReferenceID = row.Int(0);

    public readonly int GroupID = row.Int(1);
    public readonly byte Level = row.Byte(3);
    public readonly int Levelup_ItemID = row.Int(4);
    public readonly int Levelup_ItemCount = row.Int(5);
    public readonly int Levelup_HeartCount = row.Int(6);
    public readonly ABILITYTYPE AblityType = (ABILITYTYPE)row.Int(7);
    public readonly int AblityValue = row.Int(8);
    public readonly int StoryID = row.Int(9);
    public readonly REWARD_ITEM_TYPE RewardType = (REWARD_ITEM_TYPE)row.Int(10);
    public readonly int RewardValue = row.Int(11);
}
