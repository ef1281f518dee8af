namespace Nivra.Game;

/// <summary>A small box beside what it explains. It goes with that, and with the next press.</summary>
public abstract class Tip : baseUI, IUpdate
{
    /// <summary>Seconds after which another tap isn't in a hurry.</summary>
    const double Calm = .35;

    Node target = null!;

    /// <summary>The frame in which it opened. The press of a very quick tap is reported only after that.</summary>
    long opened;

    double asked = -Calm;

    protected void OpenBeside(Node target)
    {
        OnEnter();
        (this.target, opened) = (target, Time.Frame);
        // It goes with each press: under quick taps it would flicker, and waits for the last of them.
        var isHasty = Time.Real < asked + Calm;
        (asked, Node.Opacity) = (Time.Real, isHasty ? 0 : 1);
        Node.FadeTo(1, .1).Delay(isHasty ? Calm : 0).RealTime();
    }

    /// <summary>By then a button in the box has acted.</summary>
    public void Update()
    {
        if (!target.Active || Pointer.IsDown || Pointer.JustPressed && Time.Frame > opened + 1) Node.Hide();
    }
}
