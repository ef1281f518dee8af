namespace Nivra.Server;

/// <summary>What the player did, by day, week and round, and ever. Every rule reports here; all missions read it.</summary>
public sealed class Deeds
{
    public DateTime Date { get; set; }
    public Dictionary<MISSION_TYPE, long> Today { get; set; } = [];
    public Dictionary<MISSION_TYPE, long> Week { get; set; } = [];
    public Dictionary<MISSION_TYPE, long> Ever { get; set; } = [];

    /// <summary>Older accounts have none: all they ever did counts for the festival that they find.</summary>
    public Dictionary<MISSION_TYPE, long>? Round { get; set; }

    public void Add(MISSION_TYPE deed, long count)
    {
        foreach (var span in (ReadOnlySpan<Span>)[Span.Day, Span.Week, Span.Round, Span.Ever])
            In(span)[deed] = In(span).GetValueOrDefault(deed) + count;
    }

    public long Count(MISSION_TYPE deed, Span span) => In(span).GetValueOrDefault(deed);

    Dictionary<MISSION_TYPE, long> In(Span span)
    {
        Date = Day.Forget(Date, Today.Clear, Week.Clear, () => Round?.Clear());
        Round ??= new(Ever);
        return span switch { Span.Day => Today, Span.Week => Week, Span.Round => Round, _ => Ever };
    }
}

static class DeedsOfPlayer
{
    /// <summary>The player did something that missions may ask for.</summary>
    public static void Did(this Request request, MISSION_TYPE deed, long count = 1) => request.Get<Deeds>().Add(deed, count);
}
