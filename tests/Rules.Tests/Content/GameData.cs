namespace Nivra.Rules.Tests;

/// <summary>
/// The game's own tables as the last build of the content left them. `dotnet run --project src/Content tables` makes them anew.
/// </summary>
static class GameData
{
    static readonly string Folder = Path.Combine(Root(), "build", "content", "tables");

    public static string[] Missing =>
        [.. TBLManager.Catalogue.SelectMany(entry => entry.Files).Where(name => !File.Exists(PathOf(name)))];

    /// <summary>Loads all tables, and returns what the log says of them.</summary>
    public static string[] Load()
    {
        using var log = new Lines();
        World.Table = name => File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;
        TBLManager.I.Init();
        return [.. log];
    }

    public static string PathOf(string name) => Path.Combine(Folder, name + ".csv");

    static string Root()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Nivra.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
