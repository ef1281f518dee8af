using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>How far the player is with one part of an event. What it means depends on the part's kind.</summary>
public sealed class EventProgress
{
    /// <summary>When the period of all this began. Older accounts don't know, and go on in the one that runs.</summary>
    public DateTime? Since { get; set; }

    /// <summary>Draws made, or days attended.</summary>
    public int Count { get; set; }

    /// <summary>The last reward taken for a number of draws.</summary>
    public int Received { get; set; }

    /// <summary>The highest step of a dungeon.</summary>
    public int Step { get; set; }
    public Way Stages { get; set; } = new();

    [JsonConverter(typeof(AsWritten))]
    public DateTime Attended { get; set; }

    /// <summary>Of the day attended last: 1 waits for an advert, 2 is taken.</summary>
    public int Bonus { get; set; }

    // Today: battles won, boxes opened or a calendar's gift taken, and adverts watched for more

    [JsonConverter(typeof(AsWritten))]
    public DateTime Date { get; set; }
    public int Plays { get; set; }
    public int Adverts { get; set; }
    public Later<DayOfEvent> Later { get; set; } = [];
}

public sealed record DayOfEvent(int Plays, int Adverts);

/// <summary>How often the player had turned a wheel when its period ended.</summary>
public sealed record FinalDraws(DateTime Since, int Count);

public sealed class Events
{
    /// <summary>By part of an event.</summary>
    public Dictionary<int, EventProgress> Parts { get; set; } = [];
    public Later<EventProgress> Later { get; set; } = [];

    /// <summary>
    /// Rewards taken of missions and of the free track of passes, and of the track for those who bought the pass.
    /// </summary>
    public Missions Taken { get; set; } = new();
    public HashSet<int> TakenOfPass { get; set; } = [];

    /// <summary>Wheels whose prize hasn't been sent.</summary>
    public List<FinalDraws> Unpaid { get; set; } = [];

    /// <summary>In a period that has ended lately, as long as the player hasn't been shown the next.</summary>
    public EventProgress? JustEnded(EventSubRefData part)
    {
        var (progress, period) = (Parts.GetValueOrDefault(part.m_Index), Period.Of(part));
        var end = progress?.Since + (period.End - period.Start);
        return end > Day.Lately && end <= Day.Now ? progress : null;
    }

    /// <summary>In the part's period of now, and of today.</summary>
    public EventProgress Of(int part)
    {
        var row = EventSubTBL.GetData(part) ?? throw new Refusal(DBError);
        var start = Period.Of(row).Start;
        if (!Parts.TryGetValue(part, out var progress)) Parts.Add(part, progress = new());
        // What began long ago and never comes again is kept, whatever the clock says.
        if ((progress.Since ??= start) != start && !Day.Holds(progress.Since.Value, start))
            Parts[part] = progress = Later.Turn(progress.Since.Value, progress, start, _ => new() { Since = start }, over =>
            {
                if (row.m_Type == EVENT_TYPE.GACHA && over.Count > 0) Unpaid.Add(new(over.Since!.Value, over.Count));
            }, of: part);
        if (!Day.Holds(progress.Date, Span.Day))
            ((progress.Plays, progress.Adverts), progress.Date) = (progress.Later.Turn(
                progress.Date, new(progress.Plays, progress.Adverts), Day.Today, _ => new(0, 0)), Day.Today);
        return progress;
    }
}
