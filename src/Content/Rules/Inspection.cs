using System.Text;
using System.Text.RegularExpressions;
using Serilog;
using Serilog.Core;
using Serilog.Events;

namespace Nivra.Content;

/// <summary>Looks over the finished tables for what no single row shows, and has the game's own reader try them.</summary>
sealed partial class Inspection(Tables tables) : ILogEventSink
{
    /// <summary>What the rows of a table are.</summary>
    static readonly Dictionary<string, string> things = new()
    {
        ["table_item"] = "item", ["table_char_base"] = "card", ["table_aide"] = "aide", ["table_char_skin"] = "costume",
        ["table_main_stage"] = "stage", ["table_default_data"] = "key", ["table_event_main"] = "event",
    };

    /// <summary>What the cells of a column name, in whichever table it is.</summary>
    static readonly Dictionary<string, string> names = new()
    {
        ["heroine"] = "card", ["monster"] = "card", ["aide"] = "aide", ["stage"] = "stage", ["from stage"] = "stage",
        ["event"] = "event", ["ticket"] = "item", ["gift"] = "item", ["music"] = "sound", ["sound"] = "sound", ["mood"] = "mood",
        ["name"] = "text", ["text"] = "text", ["label"] = "text", ["greeting"] = "text", ["speaker"] = "text",
    };

    /// <summary>All that can be named, such as "item 100021", and the file in which it stands.</summary>
    readonly Dictionary<string, string?> known = [];

    /// <summary>Letters of a date with its time, which are ordered like it.</summary>
    const int Date = 19;

    Faults Faults => tables.Faults;

    public void Run()
    {
        foreach (var (name, line) in tables.Media) known[$"sound {name}"] = line.File;
        foreach (var mood in Enum.GetValues<Mood>()) known[$"mood {mood:D}"] = known[$"mood {mood}".ToLowerInvariant()] = null;
        foreach (var (name, table) in tables.All) Count(name, table);
        Faults.Throw();
        foreach (var table in tables.All.Values)
            foreach (var (text, from) in table.Rows) References(table.Columns, text.Split(','), from);
        foreach (var key in Enum.GetValues<DefaultData>()) Need("key", $"{key:D}", null);
        Faults.Throw();
        Load();
        Faults.Throw();
    }

    void Count(string name, Tables.Table table)
    {
        var thing = table.Columns is [.., "ko", "en"] ? "text" : things.GetValueOrDefault(name);
        var taken = new Dictionary<string, Line?>();
        foreach (var (text, from) in table.Rows)
        {
            Faults.At = from;
            var cells = text.Split(',');
            if (cells.Length != table.Columns.Length)
                Faults.Add($"{name} gets {cells.Length} cells of it, not {table.Columns.Length}");
            if (thing == "text") Faults.Of(() => Read(cells[^2], cells[^1]));
            if (cells[0] != "") Faults.Of(() => Word.Whole(cells[0]));
            if (cells[0] != "" && !taken.TryAdd(cells[0], from) && taken[cells[0]] != from)
                Faults.Add($"the number {cells[0]} is taken by {taken[cells[0]]}");
            known[$"{thing} {cells[0]}"] = from?.File;
        }
    }

    /// <summary>Texts must be there, and whatever the game puts into them needs both of its brackets.</summary>
    static void Read(string korean, string english)
    {
        if (korean == "" || english == "") throw new FormatException("a text is needed in Korean and in English");
        CompositeFormat.Parse(korean);
        CompositeFormat.Parse(english);
    }

    void References(string[] columns, string[] cells, Line? from)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            if (cells[i] is "" or "0" && columns[i] != "item") continue;
            var thing = columns[i] switch
            {
                "item" => Enum.TryParse<REWARD_ITEM_TYPE>(cells[i - 1], out var kind) ? Reward.Thing(kind) : null,
                "says" => cells[i - 1] == "1" ? "text" : null,
                var column => names.GetValueOrDefault(column),
            };
            if (columns[i] == "to" && cells[i].Length == Date && cells[i - 1].Length == Date
                && string.CompareOrdinal(cells[i], cells[i - 1]) < 0)
            {
                Faults.At = from;
                Faults.Add($"{cells[i]} is before {cells[i - 1]}");
            }
            if (thing != null && cells[i] == "0")
            {
                Faults.At = from;
                Faults.Add($"which {thing}?");
            }
            // Some tables have a word for themselves where others have the number of a text.
            else if (thing != null && (thing != "text" || char.IsDigit(cells[i][0]))) Need(thing, cells[i], from);
        }
    }

    /// <summary>What is missing is told once, with a line that names it: a row may be put together from several.</summary>
    void Need(string thing, string what, Line? from)
    {
        var name = $"{thing} {what}";
        if (!known.TryAdd(name, null)) return;
        var word = new Regex($@"(?<!\w){Regex.Escape(what)}(?!\w)");
        // A short number stands in many lines that mean something else.
        Faults.At = (what.Length > 3 ? tables.Lines : []).Prepend(from)
            .FirstOrDefault(line => line != null && word.IsMatch(line.Text));
        if (Faults.At != null)
        {
            Faults.Add($"there is no {name}");
            return;
        }
        // Only the rules name it. It must have stood where its neighbours are.
        var neighbour = known.Where(one => one.Value != null).MaxBy(one => one.Key.AsSpan().CommonPrefixLength(name));
        Faults.Add(neighbour.Value!, $"{name} is missing");
    }

    void Load()
    {
        var log = Log.Logger;
        using var listening = new LoggerConfiguration().WriteTo.Sink(this).CreateLogger();
        Log.Logger = listening;
        World.Table = name => tables.All.TryGetValue(name, out var table) ? Encoding.UTF8.GetBytes($"{table}") : null;
        TBLManager.I.Init();
        Log.Logger = log;
    }

    void ILogEventSink.Emit(LogEvent line)
    {
        if (Place().Match(line.RenderMessage()) is not { Success: true } place) return;
        var table = tables.All[place.Groups["table"].Value];
        Faults.At = table.Rows[int.Parse(place.Groups["line"].Value) - 2].From;
        Faults.Add($"{table.Columns[int.Parse(place.Groups["column"].Value)]} can't be {place.Groups["cell"]}");
    }

    [GeneratedRegex("""(?<table>\w+) line (?<line>\d+), column (?<column>\d+): (?<cell>.*)""")]
    private static partial Regex Place();
}
