namespace Nivra.Rules;

/// <summary>The cards among which the player chooses whom to look for.</summary>
public sealed class SummonSelectTBL() : AbstactReferenceContainer<SummonSelectTBL, SummonSelectRefData>(
    row => new(row), group: choice => choice.groupId)
{
    public static IReadOnlyList<SummonSelectRefData>? GetGroupData(int group) => I.Group(group);
}

public sealed class SummonSelectRefData(TableRow row)
{
    public readonly int cardId = row.Int(0);
    public readonly int groupId = row.Int(1);
}
