namespace Nivra.Game;

/// <summary>Short texts with numbers in them, each written once: a scrolling list shows the same ones again and again.</summary>
public static class Memo
{
    static readonly Dictionary<(string, long, long), string> written = [];

    /// <param name="format">Must be one of few: every text stays.</param>
    public static string Of(string format, long first, long second = 0)
    {
        if (!written.TryGetValue((format, first, second), out var text))
            written[(format, first, second)] = text = string.Format(format, first, second);
        return text;
    }
}
