using System.Globalization;
using System.Text.Json;

namespace Nivra.Game;

/// <summary>
/// An object of a reply. A number, flag or list that is missing or unreadable ends the handler, and the log says so.
/// </summary>
public readonly struct Row(JsonElement values)
{
    public bool Has(string key) => values.TryGetProperty(key, out var value) && value.ValueKind != JsonValueKind.Null;

    /// <summary>
    /// Empty for what is missing. Names and letters may come from anybody: wherever they are shown, tags in them are only words.
    /// </summary>
    public string Text(string key) => Label.Literal(Raw(key));

    string Raw(string key) => !values.TryGetProperty(key, out var value) ? "" : value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Null => "",
        _ => value.GetRawText(),
    };

    public int Int(string key) => Number<int>(key);
    public long Long(string key) => Number<long>(key);
    public byte Byte(string key) => Number<byte>(key);

    /// <summary>For the few numbers that a server may leave out.</summary>
    public int IntOr0(string key) => int.TryParse(Raw(key), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Written "True" or "False".</summary>
    public bool Flag(string key) => bool.TryParse(Raw(key), out var flag) ? flag : throw Unreadable(key);

    T Number<T>(string key) where T : IParsable<T> =>
        T.TryParse(Raw(key), CultureInfo.InvariantCulture, out var number) ? number : throw Unreadable(key);

    FormatException Unreadable(string key) => new(Has(key) ? $"{key} is '{Raw(key)}'" : $"{key} is missing");

    /// <summary>The rows that the text under a key holds.</summary>
    public List<Row> Rows(string key)
    {
        if (!Has(key)) throw Unreadable(key);
        using var text = JsonDocument.Parse(Raw(key));
        return [.. text.RootElement.Clone().EnumerateArray().Select(row => new Row(row))];
    }

    /// <summary>For the lists that a server may leave out.</summary>
    public List<Row> RowsIfAny(string key) => Has(key) ? Rows(key) : [];

    /// <summary>The first row under a key that always has one.</summary>
    public Row First(string key) => Rows(key) is [var first, ..] ? first : throw new FormatException($"{key} has no row");

    /// <summary>The reward that this row grants.</summary>
    public DropItem_Info Reward() => new((REWARD_ITEM_TYPE)Byte("cRewardType"), Int("cRewardID"), Long("cRewardCount"))
    {
        nUidx = Has("cRewardUidx") ? Int("cRewardUidx") : IntOr0("cRewardKey"),
    };
}
