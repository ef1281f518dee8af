namespace Nivra.Game;

/// <summary>Options stand in any order, each before the words that belong to it.</summary>
static class CommandLine
{
    static readonly string[] options =
    [
        "--tour", "--screen", "--data", "--developer", "--korean", "--english", "--date",
        "--tap", "--picture", "--film", "--team", "--level", "--result",
    ];

    /// <summary>The word that follows an option; null without either.</summary>
    public static string? Option(this string[] args, string name) => args.Words(name).FirstOrDefault();

    /// <summary>All words between an option and the next.</summary>
    public static IEnumerable<string> Words(this string[] args, string name) =>
        args.SkipWhile(word => word != name).Skip(1).TakeWhile(word => !options.Contains(word));

    /// <summary>What the game doesn't understand, as a sentence for whoever typed it.</summary>
    public static string? Complaint(this string[] args) =>
        args.FirstOrDefault(word => word.StartsWith("--") && !options.Contains(word)) is { } unknown
            ? $"There is no option {unknown}. There are: {string.Join(' ', options)}"
            : args is [var first, ..] && !options.Contains(first) ? $"\"{first}\" belongs to no option." : null;
}
