using System.Globalization;

namespace Nivra.Game;

/// <summary>Options stand in any order, each before the words that belong to it. <c>options.txt</c> lists them.</summary>
static class CommandLine
{
    /// <summary>The list as it is shown to whoever asks for it.</summary>
    public static string Help { get; } = Read();

    /// <summary>Each option, and what has to follow it: <c>DIR</c>, <c>DAY</c>, <c>N</c> … or nothing.</summary>
    static readonly Dictionary<string, string> options = Help.Split('\n')
        .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        .Where(words => words.Length > 0)
        .DistinctBy(words => words[0])
        .ToDictionary(words => words[0], words => words[1].TrimEnd('…') is var next && next.All(char.IsUpper) ? next : "");

    static string Read()
    {
        using var list = new StreamReader(typeof(CommandLine).Assembly.GetManifestResourceStream("options.txt")!);
        return list.ReadToEnd();
    }

    /// <summary>The word that follows an option; null without either.</summary>
    public static string? Option(this string[] args, string name) => args.Words(name).FirstOrDefault();

    /// <summary>All words between an option and the next.</summary>
    public static IEnumerable<string> Words(this string[] args, string name) =>
        args.SkipWhile(word => word != name).Skip(1).TakeWhile(word => !options.ContainsKey(word));

    /// <summary>What the game doesn't understand, as a sentence for whoever typed it.</summary>
    public static string? Complaint(this string[] args)
    {
        if (args is [var first, ..] && !first.StartsWith("--")) return $"\"{first}\" belongs to no option.";
        if (args.FirstOrDefault(word => word.StartsWith("--") && !options.ContainsKey(word)) is { } unknown)
            return $"There is no option {unknown}. There are: {string.Join(' ', options.Keys)}";
        return args.Where(options.ContainsKey)
            .FirstOrDefault(option => options[option] is not "" and var kind && !Fits(args.Option(option), kind)) is { } bare
            ? $"{bare} needs {(options[bare] == "DAY" ? "a day such as 2026-05-01" : $"more: {bare} {options[bare]}")}" : null;
    }

    static bool Fits(string? word, string kind) => kind switch
    {
        "DAY" => DateTime.TryParse(word, CultureInfo.InvariantCulture, out _),
        "N" or "ID" => int.TryParse(word, out _),
        _ => !string.IsNullOrWhiteSpace(word),
    };
}
