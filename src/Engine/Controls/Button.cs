namespace Nivra.Engine;

/// <summary>Answers a touch with a small give and calls its listeners in order.</summary>
public sealed class Button : Control
{
    /// <summary>Pixels by which even the widest gives way: a large picture that leapt under quick touches would flash.</summary>
    const float MostGiven = 12;

    readonly List<Action> listeners = [];
    Vector2? rest;

    /// <summary>Runs before the listeners of any button, so that a sound of theirs replaces the usual one.</summary>
    public static event Action<Control>? AnyClick;

    /// <summary>Lets other controls that were used sound like buttons.</summary>
    internal static void Used(Control control) => AnyClick?.Invoke(control);

    /// <summary>Size while pressed; 1 stays still.</summary>
    public float Give { get; set; } = .95f;

    protected override Vector2 Given => rest is { } scale ? Node.Scale / scale : Vector2.One;

    public Action? WhilePressed { get; set; }
    public Action? OnPressed { get; set; }
    public Action? OnReleased { get; set; }

    public Button OnClick(Action listener)
    {
        listeners.Add(listener);
        return this;
    }

    protected internal override void Clicked()
    {
        AnyClick?.Invoke(this);
        foreach (var listener in listeners.ToArray()) Node.Guard(Node, listener);
    }

    protected internal override void Pressed()
    {
        rest ??= Node.Scale;
        Node.ScaleTo(rest.Value * Math.Max(Give, 1 - MostGiven / Node.Size.X), .06).RealTime();
        OnPressed?.Invoke();
    }

    protected internal override void Released()
    {
        if (rest is not { } scale) return;
        Node.ScaleTo(scale, .2).Ease(Ease.OutBack).RealTime().Then(() => rest = null);
        OnReleased?.Invoke();
    }

    protected internal override void Held() => WhilePressed?.Invoke();
}
