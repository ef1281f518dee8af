namespace Nivra.Rules;

/// <summary>How fond a heroine is of the player, and what it does for her stats.</summary>
public sealed class ExpAffectionTBL() : AbstactReferenceContainer<ExpAffectionTBL, ExpAffectionRef>(row => new(row))
{
    public static int GetMaxLevel() => I.LastId;
}

public sealed class ExpAffectionRef(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>Experience in all at which the level is left; 0 on the last.</summary>
    public readonly int Exp = row.Int(1);

    public readonly int NeedExp = row.Int(2);

    /// <summary>Percent of the base stats that the level adds.</summary>
    public readonly int stats = row.Int(3);
}
