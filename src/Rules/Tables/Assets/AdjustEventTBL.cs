/*
 * Finds an event's token by its name, through an index that Store fills beside the base table's
 * own.
 */
namespace Nivra.Rules;

/// <summary>The marks under which an analytics service counts what happens in the game.</summary>
public sealed class AdjustEventTBL() : AbstactReferenceContainer<AdjustEventTBL, AdjustEventRefData>(
    row => new(row), guard: Guard.Plain)
{
    readonly Dictionary<string, AdjustEventRefData> byName = [];

    public static string GetTokenKey(string name)
    {
        // An unknown name is logged and gives an empty string, so callers get no exception.
        if (I.byName.TryGetValue(name, out var found)) return found.token_key;
        Logger.E("Not Exist Adjust Token Key : " + name);
        return "";
    }

    protected override void Store(AdjustEventRefData mark, TableRow row)
    {
        // The name is tried first, so a repeated one never reaches the base table and its row is
        // refused at cell 1.
        if (byName.TryAdd(mark.event_name, mark)) base.Store(mark, row);
        else row.Refuse(1);
    }
}

public sealed class AdjustEventRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly string event_name = row.Text(1);
    public readonly string token_key = row.Text(2);
    /// <summary>
    /// Only the exact text "True" counts; "true" or "1" gives false.
    /// </summary>
    public readonly bool is_unique = row.Text(3) == "True";
}
