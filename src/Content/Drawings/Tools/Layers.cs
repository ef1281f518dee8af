namespace Nivra.Content;

/// <summary>The groups of a drawing that the game moves against each other. Each covers what lies behind it a little further than it shows.</summary>
static class Layers
{
    public static readonly string[] Names = ["far", "middle", "near"];

    public static string Open(int layer) => $"<g id=\"{Names[layer]}\">";

    public static bool Has(string file) => File.ReadAllText(file).Contains(Open(0));

    /// <summary>The drawing with nothing but this layer.</summary>
    public static Drawing Read(string file, int layer)
    {
        var svg = File.ReadAllText(file);
        for (var other = 0; other < Names.Length; other++)
            if (other != layer) svg = svg.Replace(Open(other), $"<g id=\"{Names[other]}\" display=\"none\">");
        return new(svg);
    }
}
