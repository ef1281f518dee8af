namespace Nivra.Server;

/// <summary>
/// A moment that can't lie further ahead than so much. If it does, the clock was put back, and all goes on from here; what it was
/// in another year waits, and counts again when its time is back.
/// </summary>
sealed class Moment(Func<TimeSpan> ahead)
{
    DateTime noted, later;

    public DateTime Noted
    {
        get => Settled().noted;
        set => noted = value;
    }

    /// <summary>What waits; nothing else reads it, but accounts keep it.</summary>
    public DateTime Later
    {
        get => Settled().later;
        set => later = value;
    }

    Moment Settled()
    {
        var most = Day.Now + ahead();
        if (noted > most.AddDays(7)) later = noted > later ? noted : later;
        else if (later > noted && later <= most) (noted, later) = (later, default);
        if (noted > most) noted = most;
        return this;
    }
}
