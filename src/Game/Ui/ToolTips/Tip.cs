namespace Nivra.Game;

/// <summary>A small box beside what it explains. It goes with that, and with the next press.</summary>
public abstract class Tip : baseUI, IUpdate
{
    Node target = null!;

    /// <summary>The frame in which it opened. The press of a very quick tap is reported only after that.</summary>
    long opened;

    protected void OpenBeside(Node target)
    {
        OnEnter();
        (this.target, opened) = (target, Time.Frame);
    }

    /// <summary>By then a button in the box has acted.</summary>
    public void Update()
    {
        if (!target.Active || Pointer.IsDown || Pointer.JustPressed && Time.Frame > opened + 1) Node.Hide();
    }
}
