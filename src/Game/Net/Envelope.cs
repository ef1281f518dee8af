using System.Globalization;
using System.Text;

namespace Nivra.Game;

/// <summary>
/// The text of a request: its values as a JSON object of texts, encrypted, in an object of one member.
/// It is plain ASCII without a blank; servers compare it byte by byte.
/// </summary>
static class Envelope
{
    public static string Seal(IEnumerable<(string Key, object Value)> values, AES cipher) =>
        Write([("pCmd", cipher.encryptAES128(Write(values)))]);

    internal static string Write(IEnumerable<(string Key, object Value)> values)
    {
        var text = new StringBuilder("{");
        foreach (var (key, value) in values)
        {
            if (text.Length > 1) text.Append(',');
            Quote(text, key);
            text.Append(':');
            Quote(text, Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
        }
        return text.Append('}').ToString();
    }

    static void Quote(StringBuilder text, string value)
    {
        text.Append('"');
        foreach (var letter in value)
            _ = letter switch
            {
                '"' or '\\' => text.Append('\\').Append(letter),
                '\b' => text.Append("\\b"),
                '\t' => text.Append("\\t"),
                '\n' => text.Append("\\n"),
                '\f' => text.Append("\\f"),
                '\r' => text.Append("\\r"),
                Label.Less => text.Append("\\u003C"), // a server gets back what it said
                < ' ' or > '~' or '<' => text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:X4}"),
                _ => text.Append(letter),
            };
        text.Append('"');
    }

    /// <summary>Values of a list parameter: each is followed by a bar.</summary>
    public static string List<T>(IEnumerable<T> values) => string.Concat(values.Select(value => $"{value}|"));
}
