using System.Globalization;

namespace Nivra.Content;

/// <summary>
/// Words of sheets, stories and scores as numbers, or as one of several names. A <see cref="FormatException"/> says what is
/// wrong with one.
/// </summary>
static class Word
{
    public static int Whole(string word, int least = 0, int most = int.MaxValue) =>
        int.TryParse(word, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? Within(number, least, most) : throw new FormatException($"\"{word}\" is no whole number");

    /// <summary>With a comma for the point, 7.5 would be seventy-five.</summary>
    public static float Number(string word, float least = float.MinValue, float most = float.MaxValue) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? Within(number, least, most) : throw new FormatException($"\"{word}\" is no number such as 7 or 7.5");

    /// <summary>A member of an enumeration, by name or number.</summary>
    public static T Member<T>(string word) where T : struct, Enum =>
        Enum.TryParse<T>(word, ignoreCase: true, out var member) && Enum.IsDefined(member)
            ? member : throw Unknown(word, Enum.GetNames<T>());

    /// <summary>What a dictionary holds under a word.</summary>
    public static T In<T>(this IReadOnlyDictionary<string, T> known, string word) =>
        known.TryGetValue(word, out var found) ? found : throw Unknown(word, known.Keys);

    /// <summary>Most unknown words are known ones with a slip.</summary>
    public static FormatException Unknown(string word, IEnumerable<string> known)
    {
        const int Few = 25;
        int Way(string other) => Slips(word.ToLowerInvariant(), other.ToLowerInvariant());
        string[] all = [.. known.OrderBy(Way)];
        return new($"there is no \"{word}\"" +
            (all is [var nearest, ..] && Way(nearest) * 2 <= word.Length ? $"; is it \"{nearest}\"?"
            : all.Length <= Few ? $"; there are {string.Join(", ", all)}" : ""));
    }

    static T Within<T>(T number, T least, T most) where T : IComparable<T> =>
        number.CompareTo(least) < 0 ? throw new FormatException($"{number} is too little, the least is {least}")
        : number.CompareTo(most) > 0 ? throw new FormatException($"{number} is too much, the most is {most}")
        : number;

    /// <summary>How many letters must come, go or change to make one word of another.</summary>
    static int Slips(string a, string b)
    {
        int[] row = [.. Enumerable.Range(0, b.Length + 1)];
        foreach (var letter in a)
        {
            var before = row[0]++;
            for (var i = 1; i < row.Length; i++)
                (before, row[i]) = (row[i], Math.Min(before + (letter == b[i - 1] ? 0 : 1), Math.Min(row[i - 1], row[i]) + 1));
        }
        return row[^1];
    }
}
