namespace Nivra.Content;

/// <summary>
/// The groups of a drawing that the game moves against each other. Each covers what lies behind it a little further than it
/// shows.
/// </summary>
static class Layers
{
    public static readonly string[] Names = ["far", "middle", "near"];

    public static string Open(int layer) => $"<g id=\"{Names[layer]}\">";
}
