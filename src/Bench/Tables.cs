using System.Diagnostics;
using nietras.SeparatedValues;
using Nivra.Engine;
using Nivra.Rules;

namespace Nivra.Bench;

static class Tables
{
    static readonly Dictionary<string, byte[]> files = Directory.GetFiles(Path.Combine(Assets.Folder(), "tables"))
        .ToDictionary(path => Path.GetFileNameWithoutExtension(path), File.ReadAllBytes);

    /// <summary>Loading all tables, in bare passes over their cells.</summary>
    public static double Load()
    {
        World.Table = name => files.GetValueOrDefault(name);
        return Fastest(TBLManager.I.Init) / Fastest(Pass);
    }

    public static double LookUp()
    {
        Load();
        var ids = StringTBL.All.ConvertAll(text => text.ReferenceID);
        const int rounds = 200;
        var length = 0L;
        var seconds = Fastest(() =>
        {
            for (var round = 0; round < rounds; round++)
                foreach (var id in ids)
                    length += StringTBL.GetData(id).Length;
        });
        return rounds * ids.Count / seconds;
    }

    static void Pass()
    {
        var reading = new Sep(',').Reader(o => o with { HasHeader = false, DisableColCountCheck = true, DisableQuotesParsing = true });
        var letters = 0L;
        foreach (var bytes in files.Values)
        {
            using var rows = reading.From(bytes);
            foreach (var row in rows)
                for (var column = 0; column < row.ColCount; column++)
                    letters += row[column].Span.Length;
        }
        GC.KeepAlive(letters);
    }

    /// <summary>Seconds of the best of many runs, the first of which the compiler still improves.</summary>
    static double Fastest(Action work)
    {
        var best = double.MaxValue;
        for (var until = Stopwatch.GetTimestamp() + 2 * Stopwatch.Frequency; Stopwatch.GetTimestamp() < until;)
        {
            var start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return best;
    }
}
