namespace Nivra.Rules;

/// <summary>The tuning numbers of the game.</summary>
public sealed class DefaultDataTBL() : AbstactReferenceContainer<DefaultDataTBL, DefaultDataReferenceData>(row => new(row))
{
    static readonly HashSet<DefaultData> missing = [];

    public static int GetData(DefaultData key)
    {
        if (GetData((int)key) is { } row) return row.data;
        if (missing.Add(key)) Logger.E($"table_default_data has no {key} ({(int)key})");
        return 0;
    }

    /// <summary>What one more costs where five prices follow each other: from the fifth on it is always the same.</summary>
    /// <param name="bought">How many were paid for before.</param>
    public static int PriceOfMore(DefaultData first, int bought) => GetData(first + Math.Min(bought, 4));

    /// <summary>As a factor where the table holds percent.</summary>
    public static float GetValue(DefaultData key) => key switch
    {
        DefaultData.property_count_rate or DefaultData.property_count_rate_2 or DefaultData.fever_time_att_bonus or
        DefaultData.fever_time_skill_charge_bonus or DefaultData.pvp_add_hp_rate or DefaultData.pvp_heal_rate =>
            GetData(key) * 0.01f,
        _ => GetData(key),
    };
}

public sealed class DefaultDataReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int data = row.Int(3);
}
