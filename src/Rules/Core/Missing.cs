namespace Nivra.Rules;

/// <summary>Rows that a rule looked for in vain, each told to the log once: stats are read thousands of times a second.</summary>
public static class Missing
{
    static readonly HashSet<(string, int)> told = [];

    public static void Once(string what, int id)
    {
        if (told.Add((what, id))) Logger.W($"No row for {what} {id}");
    }
}
