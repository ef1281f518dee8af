/*
 * Reads the actions of monsters, each with its attack, debuff and texts.
 */
namespace Nivra.Rules;

/// <summary>
/// Cast from column 7 by number. The values jump from 3 to barrier at 11 and run on to
/// random_destroy at 19; 4 to 10 have no name, and the cast lets them through without an exception.
/// </summary>
public enum ActionType
{
    None, Default, Special, Super_Special,
    barrier = 11, cardDestroy, trap, CardLock, CardDestroy2, Hinder_card, Bit_down, random_mix, random_destroy,
}

public sealed class MonsterActionTBL() : AbstactReferenceContainer<MonsterActionTBL, MonsterActionReferenceData>(row => new(row));

public sealed class MonsterActionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Name = row.Int(2);
    public readonly int ActionDesc = row.Int(4);
    public readonly string ActionIcon = row.Text(6);
    public readonly ActionType actionType = (ActionType)row.Int(7);
    public readonly int turn = row.Int(8);
    public readonly int AttValue = row.Int(9);
    public readonly string AttEffect = row.Text(10);
    public readonly int DebuffTurn = row.Int(11);
    public readonly int DebuffNum = row.Int(12);
    /// <summary>
    /// A list from a single cell, so its length differs by row.
    /// </summary>
    public readonly int[] DebuffValue = row.List(13);
    public readonly string AttackEffect = row.Text(14);
}
