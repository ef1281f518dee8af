namespace Nivra.Rules;

/// <summary>The slots in which cards take on the level of the strongest, and what opening each costs.</summary>
public sealed class SynchronizationTBL() : AbstactReferenceContainer<SynchronizationTBL, SynchronizationRef>(row => new(row))
{
    public static int MaxSlotCount() => I.Found.Count;
}

public sealed class SynchronizationRef(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int cost_coin = row.Int(1);
    public readonly int cost_ruby = row.Int(2);
}
