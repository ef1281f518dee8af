using System.Globalization;
using System.Text.Json;

namespace Nivra.Game;

/// <summary>
/// An object of a reply. Its values are texts or numbers; what is missing or no number ends the handler, and the log says so.
/// </summary>
public readonly struct Row(JsonElement values)
{
    public bool Has(string key) => values.TryGetProperty(key, out var value) && value.ValueKind != JsonValueKind.Null;

    public string Text(string key) => values.TryGetProperty(key, out var value)
        ? value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText()
        : throw new FormatException($"{key} is missing");

    public int Int(string key) => Number<int>(key);
    public long Long(string key) => Number<long>(key);
    public byte Byte(string key) => Number<byte>(key);

    /// <summary>Written "True" or "False".</summary>
    public bool Flag(string key) => bool.TryParse(Text(key), out var flag) ? flag : throw Unreadable(key);

    T Number<T>(string key) where T : IParsable<T> =>
        T.TryParse(Text(key), CultureInfo.InvariantCulture, out var number) ? number : throw Unreadable(key);

    FormatException Unreadable(string key) => new($"{key} is '{Text(key)}'");

    /// <summary>The rows that the text under a key holds; none for a missing key.</summary>
    public List<Row> Rows(string key)
    {
        if (!Has(key)) return [];
        using var text = JsonDocument.Parse(Text(key));
        return [.. text.RootElement.Clone().EnumerateArray().Select(row => new Row(row))];
    }

    /// <summary>The first row under a key that always has one.</summary>
    public Row First(string key) => Rows(key) is [var first, ..] ? first : throw new FormatException($"{key} has no row");

    /// <summary>The reward that this row grants.</summary>
    public DropItem_Info Reward() => new((REWARD_ITEM_TYPE)Byte("cRewardType"), Int("cRewardID"), Long("cRewardCount"))
    {
        nUidx = Has("cRewardUidx") ? Int("cRewardUidx") : Has("cRewardKey") ? Int("cRewardKey") : 0,
    };
}
