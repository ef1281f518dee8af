namespace Nivra.Server;

/// <summary>What the player did, counted today, this week and ever. Every rule reports here; missions of all kinds read it.</summary>
public sealed class Deeds
{
    public DateTime Date { get; set; }
    public Dictionary<MISSION_TYPE, long> Today { get; set; } = [];
    public Dictionary<MISSION_TYPE, long> Week { get; set; } = [];
    public Dictionary<MISSION_TYPE, long> Ever { get; set; } = [];

    public void Add(MISSION_TYPE deed, long count)
    {
        foreach (var span in (ReadOnlySpan<Span>)[Span.Day, Span.Week, Span.Ever])
            In(span)[deed] = In(span).GetValueOrDefault(deed) + count;
    }

    public long Count(MISSION_TYPE deed, Span span) => In(span).GetValueOrDefault(deed);

    Dictionary<MISSION_TYPE, long> In(Span span)
    {
        if (Date != Day.Today)
        {
            if (Day.WeekOf(Date) != Day.WeekOf(Day.Today)) Week.Clear();
            Today.Clear();
            Date = Day.Today;
        }
        return span switch { Span.Day => Today, Span.Week => Week, _ => Ever };
    }
}

static class DeedsOfPlayer
{
    /// <summary>The player did something that missions may ask for.</summary>
    public static void Did(this Request request, MISSION_TYPE deed, long count = 1) => request.Get<Deeds>().Add(deed, count);
}
