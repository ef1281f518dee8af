namespace Nivra.Engine;

/// <summary>
/// The mouse as one finger. The front-most control under it gets it and keeps it until release, also outside the window.
/// The second click of a double click only goes where the first one went, and only if it means the same there: what has opened
/// meanwhile isn't touched. A <see cref="Decision"/> that comes beneath a finger that goes on tapping has time to be noticed.
/// The window reports what happens; tests and the tour do the same.
/// </summary>
public static class Pointer
{
    /// <summary>Canvas pixels a press may wander and still be a click.</summary>
    public const float DragThreshold = 15;

    /// <summary>Seconds after a press in which another one at the same place can only mean the same.</summary>
    const float DoubleClick = .5f;

    /// <summary>
    /// Seconds for which a decision has to lie beneath a finger that goes on tapping. After as many without a press, the finger
    /// has rested.
    /// </summary>
    const float Moment = 1.1f;

    /// <summary>What a click opens may take a long frame to appear, and the second click waits as long.</summary>
    const float LongestStep = .25f;

    static Control? target, dragged, under;
    static Vector2 pressedAt;
    static object? meant;
    static double now, pressedWhen, meantUntil, underSince;
    static bool wandered, done;

    /// <summary>Place on the canvas.</summary>
    public static Vector2 Position { get; private set; }

    public static bool IsDown { get; private set; }

    /// <summary>True in the frame after a press began, wherever it was.</summary>
    public static bool JustPressed { get; private set; }

    static bool pressedSince;

    /// <summary>The control that is being pressed.</summary>
    public static Control? Target => target;

    public static void Move(Vector2 position)
    {
        var way = position - Position;
        Position = position;
        if (!IsDown) return;
        if (!wandered && Vector2.Distance(position, pressedAt) > DragThreshold)
        {
            wandered = true;
            BeginDrag(position - pressedAt);
            way = position - pressedAt;
        }
        if (dragged is not { } control) return;
        try { control.Dragged(way); }
        catch (Exception error) { Node.Report(control.Node, error); }
    }

    static void BeginDrag(Vector2 way)
    {
        // Also from where a click would do nothing: a quick second touch may scroll.
        if (under is not { Node.Active: true } pressed) return;
        for (var at = pressed.Node; at != null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is Control { Enabled: true } control && control.Drags(way))
                {
                    Take(control);
                    return;
                }
    }

    /// <summary>Hands the press on the way to another control, which from now on is dragged.</summary>
    public static void Take(Control control)
    {
        if (!IsDown || dragged == control) return;
        if (target is { } pressed && pressed != control) Guarded(pressed, pressed.Lost);
        if (dragged is { } before) Guarded(before, before.DragEnded);
        (target, dragged, wandered) = (control, control, true);
        Guarded(control, control.DragBegan);
    }

    /// <summary>Ends a drag although the finger is still down; the rest of the press does nothing.</summary>
    public static void Drop()
    {
        if (dragged is not { } drag) return;
        (target, dragged) = (null, null);
        Guarded(drag, drag.DragEnded);
    }

    public static void Press()
    {
        if (IsDown) return;
        target = Meant();
        Notice(Position);
        if (Comes && under != target) underSince = now - Moment; // it was there before the finger
        // Presses are told once a frame: the second of two may seem to come that much later than it did.
        if (target != null) (meant, meantUntil) = (target.Meaning, target is Blocker ? now : now + DoubleClick + LastStep);
        (IsDown, pressedSince, wandered, done, pressedAt, pressedWhen, dragged) = (true, true, false, false, Position, now, null);
        if (target is { Enabled: true } control) Guarded(control, control.Pressed);
    }

    /// <summary>The press has been answered while it lasted: letting go is no click.</summary>
    public static void Answered() => done = true;

    /// <summary>Whom a press here would reach.</summary>
    static Control? Meant() => At(Position) is { } hit && !Surprises(hit) ? hit : null;

    /// <summary>It has come beneath a finger that goes on tapping where it has meant something else.</summary>
    static bool Surprises(Control hit)
    {
        if (Comes || hit.Meaning.Equals(meant)) return false;
        return now < meantUntil
            || GoesOn && (hit != under || now < underSince + Moment) && hit.Node.GetAbove<Decision>()?.When() == true;
    }

    /// <summary>The last press was elsewhere.</summary>
    static bool Comes => wandered || Vector2.Distance(Position, pressedAt) >= DragThreshold;

    static bool GoesOn => now < pressedWhen + Moment;

    static float LastStep => Math.Min(Time.RealDelta, LongestStep);

    /// <summary>A decision that takes no touch yet is seen all the same.</summary>
    static void Notice(Vector2 point)
    {
        if (At(point, seen: true) is var hit && hit != under) (under, underSince) = (hit, now);
    }

    public static void Release()
    {
        if (!IsDown) return;
        IsDown = false;
        var (pressed, drag) = (target, dragged);
        (target, dragged) = (null, null);
        if (drag != null) { Guarded(drag, drag.DragEnded); return; }
        if (pressed is not { Node.Active: true }) return;
        done |= !pressed.Enabled || !pressed.Meaning.Equals(meant); // a list may have moved on beneath the finger
        Guarded(pressed, pressed.Released);
        if (!wandered && !done && pressed.Node.Active && At(Position) == pressed) Guarded(pressed, pressed.Clicked);
    }

    public static void Wheel(float notches)
    {
        for (var at = At(Position)?.Node; at != null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is Control { Enabled: true } control && control.Wheel(notches)) return;
    }

    /// <summary>Presses and releases in the middle of an object. False when that didn't reach it.</summary>
    public static bool Tap(Node node)
    {
        Move(node.Center);
        var hit = Meant()?.Node;
        Press();
        Release();
        for (; hit != null; hit = hit.Parent) if (hit == node) return true;
        return false;
    }

    /// <summary>The front-most control at a point of the canvas.</summary>
    public static Control? At(Vector2 point) => At(point, seen: false);

    static Control? At(Vector2 point, bool seen)
    {
        if (!Stage.Canvas.Contains(point)) return null;
        var layers = Stage.Layers;
        for (var i = layers.Count - 1; i >= 0; i--)
            if (Reachable(layers[i], point) && At(layers[i], point, seen) is { } hit) return hit;
        return null;
    }

    /// <summary>A layer is drawn apart from its ancestors, but what they let through or cut off holds for it too.</summary>
    static bool Reachable(Node layer, Vector2 point)
    {
        for (var at = layer.Parent; at != null; at = at.Parent)
            if (!at.Touchable || at.Clips && !at.Covers(point)) return false;
        return true;
    }

    static Control? At(Node node, Vector2 point, bool seen)
    {
        if (!node.Active || node.Clips && !node.Covers(point)) return null;
        if (!node.Touchable && !(seen && node.Get<Decision>() != null)) return null;
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (node.Children[i].Order is null && At(node.Children[i], point, seen) is { } hit) return hit;
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Control control && control.Covers(point)) return control;
        return null;
    }

    internal static void Step()
    {
        (JustPressed, pressedSince) = (pressedSince, false);
        now += LastStep;
        if (!IsDown && GoesOn) Notice(pressedAt);
        if (!IsDown || dragged != null || wandered || target is not { Enabled: true } held) return;
        try { held.Held(); }
        catch (Exception error) { Node.Report(held.Node, error); }
    }

    internal static void Hidden(Node node)
    {
        if (target is not { } pressed || pressed.Node != node) return;
        var drag = dragged;
        (target, dragged) = (null, null);
        Guarded(pressed, drag is null ? pressed.Lost : pressed.DragEnded);
    }

    internal static void Reset() =>
        (target, dragged, meant, meantUntil, pressedWhen, IsDown, JustPressed, pressedSince) =
        (null, null, null, now, now - Moment, false, false, false);

    static void Guarded(Control control, Action call) => Node.Guard(control.Node, call);
}
