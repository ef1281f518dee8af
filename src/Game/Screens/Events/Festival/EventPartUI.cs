namespace Nivra.Game;

/// <summary>The screen of one part of an event. The hub opens it, and shows itself anew when the player comes back.</summary>
public abstract class EventPartUI : baseUI, IUpdate
{
    internal const string NoSuchEvent = "존재하지 않는 이벤트입니다!!";

    readonly CustomTimer m_CheckRemainTimer = new();

    protected static EventManager Events => EventManager.I;

    protected EventSubData Part { get; private set; } = null!;
    protected EventSubRefData Data => Part.m_RefData;
    protected string Title => StringTBL.GetData(Data.m_NameId);

    public bool HasEnded => !Part.m_bIngEvent;

    /// <summary>Seconds between two ticks.</summary>
    protected virtual int Interval => 60;

    public void Apply(EventSubData? data)
    {
        if (data == null)
        {
            Logger.E(NoSuchEvent);
            return;
        }
        Part = data;
        m_CheckRemainTimer.StartTimer(Interval);
        Open();
        Arrived();
    }

    /// <summary>From the hub, not back from a screen above.</summary>
    protected virtual void Arrived() { }

    protected virtual void Tick() => OnReveal();

    /// <summary>The server has told the events anew: this may be another day, or another festival.</summary>
    public virtual void UpdateContent() => OnReveal();

    public void Update()
    {
        if (m_CheckRemainTimer.ELAPSED_TIME < Interval) return;
        m_CheckRemainTimer.StartTimer(Interval);
        Tick();
    }

    protected MinutesLeft RemainTime(Place at, bool hasCaption = false) =>
        new MinutesLeft(() => Part.m_RemainTimer, hasCaption).At(at);
}
