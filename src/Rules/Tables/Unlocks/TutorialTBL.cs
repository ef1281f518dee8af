/*
 * Holds the tutorial steps and hands them out by group, keyed on each row's GroupNum.
 */
namespace Nivra.Rules;

/// <summary>The steps that show a new player around.</summary>
public sealed class TutorialTBL() : AbstactReferenceContainer<TutorialTBL, TutorialRefData>(
    row => new(row), group: step => step.GroupNum, guard: Guard.Plain)
{
    /// <summary>
    /// A group that no row names gives None instead of null, so callers can loop over the result
    /// unchecked.
    /// </summary>
    public static IReadOnlyList<TutorialRefData> GetDataListByGroup(int group) => I.Group(group) ?? None;
}

public sealed class TutorialRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int GroupNum = row.Int(1);
    public readonly int Num = row.Int(2);
    public readonly int Type = row.Int(4);
    public readonly int TypeValue = row.Int(5);
    /// <summary>
    /// Columns 3 and 4 lie between: column 3 isn't read.
    /// </summary>
    public readonly TUTORIAL_CONDITION_TYPE ConditionType = (TUTORIAL_CONDITION_TYPE)row.Int(6);
    public readonly int ConditionValue = row.Int(7);
    public readonly Mood Mood = row.Optional<Mood>(8);
}
