namespace Nivra.Engine;

/// <summary>Something that takes the pointer. A disabled control still swallows it.</summary>
public abstract class Control : Component
{
    public virtual bool Enabled { get; set; } = true;

    /// <summary>Canvas pixels by which the touch area is larger than the picture.</summary>
    public float Margin { get; set; }

    /// <summary>
    /// What a click here does: itself, in a list with the item that it belongs to, unless one control does several things in turn
    /// or several do the same. Two quick clicks in one place are taken as two only where they mean the same.
    /// </summary>
    public object Meaning { get => field ?? (this, Node.GetAbove<ICell>()?.Item); set; }

    /// <summary>Nothing lies before its middle.</summary>
    public bool IsInFront => Pointer.At(Node.Center) == this;

    /// <summary>Does what a tap does, wherever the pointer is; nothing while disabled or hidden.</summary>
    public void Click()
    {
        if (Enabled && Node.Active) Clicked();
    }

    /// <summary>Name of the sound it makes when it is used; empty is silent, null the usual one.</summary>
    public string? Sound { get; set; }

    protected internal virtual void Pressed() { }

    /// <summary>In every frame while pressed, until release, drag or hiding.</summary>
    protected internal virtual void Held() { }

    /// <summary>Let go, here or elsewhere.</summary>
    protected internal virtual void Released() { }

    /// <summary>The press went on to another control, or the object was hidden.</summary>
    protected internal virtual void Lost() => Released();

    protected internal virtual void Clicked() { }

    /// <summary>Whether a drag in this direction, begun here or on something inside, belongs to this control.</summary>
    protected internal virtual bool Drags(Vector2 way) => false;

    protected internal virtual void DragBegan() { }
    protected internal virtual void Dragged(Vector2 by) { }
    protected internal virtual void DragEnded() { }

    /// <summary>True when the wheel did something here; else the control behind may use it.</summary>
    protected internal virtual bool Wheel(float notches) => false;

    /// <summary>
    /// How large it is just now, beside its usual size: what gives under a finger is still touched at its edge.
    /// </summary>
    protected virtual Vector2 Given => Vector2.One;

    internal bool Covers(Vector2 point)
    {
        if (!Matrix3x2.Invert(Node.World, out var back)) return false;
        var (at, area) = (Vector2.Transform(point, back) * Given, Node.Bounds);
        return new Rect(area.X - Margin, area.Y - Margin, area.Width + 2 * Margin, area.Height + 2 * Margin).Contains(at);
    }
}

/// <summary>
/// On or around controls with which one touch pays, deletes or leaves for good: a finger that has been tapping in their place
/// since before they came doesn't mean them.
/// </summary>
public class Decision : Component
{
    /// <summary>Whether there is something to decide just now.</summary>
    public Func<bool> When { get; init; } = () => true;
}

/// <summary>Lets no touch through to what lies behind it.</summary>
public sealed class Blocker : Control;
