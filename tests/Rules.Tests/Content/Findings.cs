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

    /// <summary>As long as files are still to be written, faults are told but don't fail.</summary>
    public void Report()
    {
        var text = string.Join('\n', found.Select(kind => $"{kind.Key}: {Examples(kind.Value)}"));
        if (text.Length > 0 && GameData.Missing.Length > 0) Assert.Skip(text);
        Assert.True(text.Length == 0, text);
    }

    static string Examples(List<string> places) =>
        string.Join("; ", places.Take(10)) + (places.Count > 10 ? $" … {places.Count} in all" : "");
}
