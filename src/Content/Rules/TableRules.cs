namespace Nivra.Content;

/// <summary>Everything that follows from short rules, in place of long tables written by hand.</summary>
static class TableRules
{
    /// <summary>Writes all tables of the game.</summary>
    /// <returns>Lines for the index: names under which the game looks for drawings.</returns>
    public static IEnumerable<string> Write(string content, string folder)
    {
        var tables = new Tables(content);
        tables.Faults.Of(() => Fill(tables, content));
        new Inspection(tables).Run();
        tables.Write(folder);
        return tables.Names;
    }

    static void Fill(Tables tables, string content)
    {
        Items.Write(tables);
        Growth.Write(tables);
        Communion.Write(tables);
        var skills = new Skills(tables);
        Heroines.Write(tables, skills);
        Aides.Write(tables);
        Foes.Write(tables, skills);
        Summons.Write(tables);
        Stages.Write(tables);
        Modes.Write(tables);
        Missions.Write(tables);
        Events.Write(tables);
        Shops.Write(tables);
        MiniGames.Write(tables);
        Scripts.Write(tables, Path.Combine(content, "stories"));
        foreach (var file in TBLManager.Catalogue.SelectMany(entry => entry.Files)) tables.Expect(file);
    }
}
