namespace Nivra.Server;

/// <summary>
/// When an event, a banner or a shop is open. The tables give its first time; what lasts no longer than a round comes again with
/// every round, so the calendar never runs out. A round is a festival: two weeks from a Monday.
/// </summary>
/// <param name="End">The first moment that no longer belongs to it.</param>
public readonly record struct Period(DateTime Start, DateTime End)
{
    public static readonly TimeSpan Round = TimeSpan.FromDays(14);

    public bool IsOpen => Start <= Day.Now && Day.Now < End;
    public bool IsOver => End <= Day.Now;
    public int SecondsLeft => Day.SecondsUntil(End);

    /// <summary>The number of a day's round.</summary>
    public static int RoundOf(DateTime day) => (int)Math.Floor((day - Day.FirstMonday) / Round);

    public static DateTime StartOf(int round) => Day.FirstMonday + round * Round;

    public static Period Of(EventMainRefData main) => Of(main.m_EventStart, main.m_EventEnd);
    public static Period Of(EventSubRefData part) => Of(part.m_EventStart, part.m_EventEnd);
    public static Period Of(SummonListRefData banner) => Of(banner.startTime, banner.endTime);
    public static Period Of(CashShopReferenceData shop) => Of(shop.m_EventStart, shop.m_EventEnd);

    /// <summary>The one that is open now, else the next.</summary>
    static Period Of(DateTime start, DateTime lastSecond)
    {
        var end = lastSecond.AddSeconds(1);
        if (end - start > Round) return new(start, end);
        var later = Round * (Math.Floor((Day.Now - end) / Round) + 1);
        return new(start + later, end + later);
    }
}
