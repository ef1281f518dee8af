using System.Globalization;

namespace Nivra.Rules.Tests;

/// <summary>A new player in a world of a few rows. Cells that a test doesn't name are 0.</summary>
sealed class SmallWorld
{
    /// <summary>
    /// Columns run from 0 to 39; a test that names a higher one gets an exception from Row.
    /// </summary>
    const int Cells = 40;

    readonly Dictionary<string, string> files = [];

    public ManualClock Clock { get; } = new(new DateTime(2026, 3, 2)); // a Monday

    public SmallWorld()
    {
        // World has to be complete before the tables load, since loading reads through
        // World.Table. That function looks into files at each call, so rows added later are found
        // by the next Init.
        World.Clock = Clock;
        World.Settings = new MemorySettings();
        World.Screens = new Nobody();
        World.Requests = new Nobody();
        World.Platform = new Nobody();
        World.Table = name => files.TryGetValue(name, out var text) ? System.Text.Encoding.UTF8.GetBytes(text) : null;
        TBLManager.I.Init();
        Restart();
    }

    public SmallWorld Row(string file, int id, params (int Column, object Value)[] cells)
    {
        var row = Enumerable.Repeat("0", Cells).ToArray();
        row[0] = $"{id}";
        foreach (var (column, value) in cells) row[column] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        // The first row of a file brings a header line with it, because the loaders skip the first
        // line. Later rows are appended in the order of the calls, and a repeated id is kept as a
        // second row.
        files[file] = files.GetValueOrDefault(file, "header\n") + string.Join(',', row) + "\n";
        TBLManager.I.Init();
        return this;
    }

    /// <summary>Whole tables as their files hold them, but for the header.</summary>
    public SmallWorld Tables(Dictionary<string, IEnumerable<string>> tables)
    {
        // This replaces whatever Row has put into the same file.
        foreach (var (file, rows) in tables) files[file] = string.Join("\n", rows.Prepend("header"));
        TBLManager.I.Init();
        return this;
    }

    public SmallWorld Default(DefaultData key, int value) => Row("table_default_data", (int)key, (3, value));

    public SmallWorld Heroine(int id, PROPERTY element = PROPERTY.FIRE, int attack = 1000) =>
        Row("table_char_base", id, (3, 1), (5, 1), (6, 1), (7, (int)element), (9, attack), (12, 500), (17, 1));

    public SmallWorld Event(int mainId, params int[] missionEvents)
    {
        // The date cells need a real date, as the "0" of an unnamed cell is none.
        const string someDay = "2026-01-01 00:00:00";
        Row("table_event_main", mainId, (3, someDay), (4, someDay));
        foreach (var id in missionEvents) Row("table_event_sub", id, (1, mainId), (2, 3), (8, someDay), (9, someDay));
        return this;
    }

    /// <summary>What the title screen and the login do.</summary>
    public void Restart()
    {
        PlayerData.I.Init();
        // A shared level left from an earlier test would lift the cards of the next player.
        PlayerData.I.SynchronizationLevel = 0;
        InventoryManager.I.Init();
        AideInventoryManager.I.Init();
        ItemInvenManager.I.Init();
        StageManager.I.Init();
        ArenaManager.I.Init();
        MiniGameManager.I.Init();
        MissionManager.I.Init();
        EventManager.I.Init();
        PackageManager.I.Init();
        StrategyManager.I.Init();
        TrainingManager.I.Init();
        AttributeDungeonManager.I.Init();
        RankingManager.I.Init();
        DeckManager.I.Init();
    }

    /// <summary>Takes a heroine into the inventory, where her key is 1000 more than her id.</summary>
    public static CardData Own(int id, int level = 1)
    {
        // A heroine not yet met stands in the inventory with the key -1. She is put there first,
        // and AddNewCard then gives her a real key: Own(3) leads to 1003.
        if (InventoryManager.I.GetCardByIdx(id) == null) InventoryManager.I.Invenlist.Add(new CardData(id, -1, true));
        InventoryManager.I.AddNewCard(1000 + id, id, 1, true);
        InventoryManager.I.LevelupCard(1000 + id, level);
        return InventoryManager.I.GetCardByIdx(id)!;
    }
}
