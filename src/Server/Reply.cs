/*
 * Gathers keyed values while a rule runs and turns them into one flat JSON object at the end. Set
 * and Rows both make text of their values with Say and add it to the same list, and ToJson writes
 * that list after the code and the token.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Nivra.Server;

/// <summary>
/// The answer to a request. Values travel as text; rows as the text of a JSON array, which the client reads a second time.
/// <code>reply.Row("oInfo", ("cStar", card.Star), ("cLevel", card.Level));</code>
/// </summary>
public sealed class Reply
{
    /// <summary>
    /// Keeps the order in which the rules set them; a key set twice is written twice.
    /// </summary>
    readonly List<(string Key, string Value)> values = [];

    public Reply Set(string key, object value)
    {
        values.Add((key, Say(value)));
        return this;
    }

    /// <summary>One row under a key.</summary>
    public Reply Row(string key, params (string Column, object Value)[] row) => Rows(key, [row]);

    public Reply Rows(string key, IEnumerable<(string Column, object Value)[]> rows)
    {
        using var bytes = new MemoryStream();
        // The inner block closes the writer, which flushes it; before that the stream may lack the
        // end of the text.
        using (var json = new Utf8JsonWriter(bytes))
        {
            json.WriteStartArray();
            foreach (var row in rows)
            {
                json.WriteStartObject();
                foreach (var (column, value) in row) json.WriteString(column, Say(value));
                json.WriteEndObject();
            }
            json.WriteEndArray();
        }
        // GetBuffer may be longer than what was written, so the length has to limit it.
        values.Add((key, Encoding.UTF8.GetString(bytes.GetBuffer(), 0, (int)bytes.Length)));
        return this;
    }

    /// <summary>A row for each of the things.</summary>
    public Reply Rows<T>(string key, IEnumerable<T> things, Func<T, (string Column, object Value)[]> row) =>
        Rows(key, things.Select(row));

    internal string ToJson(Result_Enum code, string token)
    {
        using var bytes = new MemoryStream();
        using (var json = new Utf8JsonWriter(bytes))
        {
            json.WriteStartObject();
            json.WriteString("oCode", Say((int)code));
            json.WriteString("oCorvAccessToken", token);
            foreach (var (key, value) in values) json.WriteString(key, value);
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
    }

    /// <summary>
    /// Flags match what Request.Flag reads. An enum goes as its number, so SUCCESS is "200"; null
    /// becomes empty text. The invariant culture keeps the player's language out of the numbers.
    /// </summary>
    static string Say(object value) => value switch
    {
        string text => text,
        bool flag => flag ? "True" : "False",
        DateTime date => date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        Enum member => Convert.ToInt64(member).ToString(CultureInfo.InvariantCulture),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
