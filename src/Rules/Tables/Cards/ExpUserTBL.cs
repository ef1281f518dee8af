namespace Nivra.Rules;

/// <summary>The levels of the player.</summary>
public sealed class ExpUserTBL() : AbstactReferenceContainer<ExpUserTBL, ExpUserReferenceData>(row => new(row))
{
    public static int MaxLevel => I.LastId;

    public static ExpUserReferenceData? GetDataByExp(int exp) =>
        I.Found.FirstOrDefault(level => level.exp > exp) ?? GetData(MaxLevel);

    /// <summary>What the player is given on the way from one level to another.</summary>
    public static int RubiesFor(int from, int to) =>
        I.Found.Where(level => level.ReferenceID > from && level.ReferenceID <= to).Sum(level => level.CashReward);
}

public sealed class ExpUserReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>Experience in all at which the level is left.</summary>
    public readonly int exp = row.Int(1);

    public readonly int CashReward = row.Int(3);
}
