/*
 * Keeps the table files in memory and hands them out through World.Table, which answers null for a
 * name without a file. Load compares setting up the tables with Pass, a plain walk over the same
 * bytes, while LookUp times finding texts by their ids. Both call Open before they touch
 * TBLManager.
 */
using nietras.SeparatedValues;
using Nivra.Engine;
using Nivra.Rules;

namespace Nivra.Bench;

static class Tables
{
    static readonly Dictionary<string, byte[]> files = Directory.GetFiles(Path.Combine(Assets.Folder(), "tables"))
        .ToDictionary(path => Path.GetFileNameWithoutExtension(path), File.ReadAllBytes);

    /// <summary>The tables of the game, for everything that is measured.</summary>
    public static void Open() => World.Table = name => files.GetValueOrDefault(name);

    /// <summary>Loading all tables, in bare passes over their cells.</summary>
    public static double Load()
    {
        Open();
        return Timing.Ratio(TBLManager.I.Init, Pass);
    }

    public static double LookUp()
    {
        Open();
        TBLManager.I.Init();
        var ids = StringTBL.All.Select(text => text.ReferenceID).ToList();
        const int rounds = 200;
        var length = 0L;
        var seconds = Timing.Fastest(() =>
        {
            for (var round = 0; round < rounds; round++)
                foreach (var id in ids)
                    length += StringTBL.GetData(id).Length;
        });
        // With 5,000 ids, a run makes 200 * 5,000 = 1,000,000 lookups; in 0.01 s that is 100
        // million a second.
        return rounds * ids.Count / seconds;
    }

    static void Pass()
    {
        // The first row counts as data, rows may differ in length, and a comma within quotes
        // splits a cell.
        var reading = new Sep(',').Reader(o =>
            o with { HasHeader = false, DisableColCountCheck = true, DisableQuotesParsing = true });
        var letters = 0L;
        foreach (var bytes in files.Values)
        {
            using var rows = reading.From(bytes);
            foreach (var row in rows)
                for (var column = 0; column < row.ColCount; column++)
                    letters += row[column].Span.Length;
        }
        // Keeps the sum in use, so that the compiler can't drop the work behind it.
        GC.KeepAlive(letters);
    }
}
