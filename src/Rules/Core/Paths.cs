namespace Nivra.Rules;

public static class Paths
{
    /// <summary>As the player reads a path: Korean fonts draw a won sign for the backslash.</summary>
    public static string Shown(string text) => text.Replace(Path.DirectorySeparatorChar, '/');
}
