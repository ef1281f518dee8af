namespace Nivra.Rules;

/// <summary>How often the player has come during an attendance event.</summary>
public sealed class AttendanceCheck
{
    public int EventType, EventID, DayCount, RemainTimeMin;

    /// <summary>Today's reward is taken.</summary>
    public bool RecvReward;

    /// <summary>The day reached, with the one whose reward waits.</summary>
    public int DayCountMax => RecvReward ? DayCount : DayCount + 1;
}

/// <summary>The attendance events as the server reported them.</summary>
public sealed class AttendanceManager : Singleton<AttendanceManager>
{
    readonly List<AttendanceCheck> events = [];

    public override void Init() => events.Clear();

    public void AddEvent(AttendanceCheck news)
    {
        if (GetData(news.EventID) is { } held)
            (held.DayCount, held.RecvReward, held.RemainTimeMin) = (news.DayCount, news.RecvReward, news.RemainTimeMin);
        else
            events.Add(news);
    }

    public AttendanceCheck? GetData(int eventId) => events.Find(held => held.EventID == eventId);
    public bool IsReward() => events.Exists(held => !held.RecvReward);
}
