namespace Nivra.Rules;

/// <summary>The levels of the player.</summary>
public sealed class ExpUserTBL() : AbstactReferenceContainer<ExpUserTBL, ExpUserReferenceData>(row => new(row))
{
    public static int MaxLevel => I.LastId;

    public static ExpUserReferenceData? GetDataByExp(int exp) =>
        I.Found.FirstOrDefault(level => level.exp > exp) ?? GetData(MaxLevel);
}

public sealed class ExpUserReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>Experience in all at which the level is left.</summary>
    public readonly int exp = row.Int(1);

    public readonly int CashReward = row.Int(3);
}
