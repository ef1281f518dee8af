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
        Turn();
        foreach (var span in (ReadOnlySpan<Dictionary<MISSION_TYPE, long>>)[Today, Week, Ever])
            span[deed] = span.GetValueOrDefault(deed) + count;
    }

    /// <summary>Begins a new day and a new week when it is time. Whoever reads the counters calls it first.</summary>
    public void Turn()
    {
        if (Date == Day.Today) return;
        if (Day.WeekOf(Date) != Day.WeekOf(Day.Today)) Week.Clear();
        Today.Clear();
        Date = Day.Today;
    }
}

static class DeedsOfAccount
{
    /// <summary>The player did something that missions may ask for.</summary>
    public static void Did(this Request request, MISSION_TYPE deed, long count = 1) => request.Get<Deeds>().Add(deed, count);
}
