/*
 * Gathers faults by kind, so that a test can go through all its data and fail once, in Report,
 * with up to ten examples of each kind; without a call of Report the faults stay unseen.
 */
namespace Nivra.Rules.Tests;

/// <summary>Faults in the game's data: a few examples of each kind.</summary>
sealed class Findings
{
    readonly Dictionary<string, List<string>> found = [];

    public void Add(string kind, object place)
    {
        if (!found.TryGetValue(kind, out var places)) found.Add(kind, places = []);
        places.Add($"{place}");
    }

    public void Rule(bool holds, string rule)
    {
        if (!holds) Add("Broken", rule);
    }

    public void Report() =>
        Assert.True(found.Count == 0, string.Join('\n', found.Select(kind => $"{kind.Key}: {Examples(kind.Value)}")));

    static string Examples(List<string> places) =>
        string.Join("; ", places.Take(10)) + (places.Count > 10 ? $" … {places.Count} in all" : "");
}
