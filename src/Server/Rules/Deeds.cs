namespace Nivra.Server;

/// <summary>What the player did, by day, week and round, and ever. Every rule reports here; all missions read it.</summary>
public sealed class Deeds : Diary<Dictionary<MISSION_TYPE, long>>
{
    protected override Dictionary<MISSION_TYPE, long> Copy(Dictionary<MISSION_TYPE, long> from) => new(from);

    public void Add(MISSION_TYPE deed, long count)
    {
        foreach (var span in (ReadOnlySpan<Span>)[Span.Day, Span.Week, Span.Round, Span.Ever])
            In(span)[deed] = In(span).GetValueOrDefault(deed) + count;
    }

    public long Count(MISSION_TYPE deed, Span span) => In(span).GetValueOrDefault(deed);
}

static class DeedsOfPlayer
{
    /// <summary>The player did something that missions may ask for.</summary>
    public static void Did(this Request request, MISSION_TYPE deed, long count = 1) => request.Get<Deeds>().Add(deed, count);
}
