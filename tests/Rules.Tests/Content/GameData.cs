namespace Nivra.Rules.Tests;

/// <summary>
/// The game's own tables as the last build of the content left them, or as people write them while there is none.
/// </summary>
static class GameData
{
    static readonly string Root = FindRoot();

    public static string[] Missing =>
        [.. TBLManager.Catalogue.SelectMany(entry => entry.Files).Where(name => PathOf(name) is null)];

    /// <summary>Loads all tables, and returns what the log says of them.</summary>
    public static string[] Load()
    {
        using var log = new Lines();
        World.Table = name => PathOf(name) is { } path ? File.ReadAllBytes(path) : null;
        TBLManager.I.Init();
        return [.. log];
    }

    public static string? PathOf(string name) => new[] { "build/content/tables", "content/tables" }
        .Select(folder => Path.Combine(Root, folder, name + ".csv"))
        .FirstOrDefault(File.Exists);

    static string FindRoot()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Nivra.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
