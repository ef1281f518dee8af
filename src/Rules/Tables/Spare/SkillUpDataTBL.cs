namespace Nivra.Rules;

/// <summary>What raising a skill costs.</summary>
public sealed class SkillUpDataTBL() : AbstactReferenceContainer<SkillUpDataTBL, SkillUpDataRefData>(
    row => new(row), guard: Guard.Saying("## SkillUpDataTBL Table Load Failed, num="));

public sealed class SkillUpDataRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    /// <summary>Six places, of which the file fills five.</summary>
    public readonly int[] ItemIndex = [.. row.Ints(1, 5), 0];
    public readonly int stonecost = row.Int(6);
    public readonly int goldCost = row.Int(7);
}
