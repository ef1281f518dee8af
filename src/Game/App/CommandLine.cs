namespace Nivra.Game;

static class CommandLine
{
    /// <summary>The word that follows an option; null without either.</summary>
    public static string? Option(this string[] args, string name) => args.SkipWhile(word => word != name).ElementAtOrDefault(1);
}
