namespace Nivra.Engine;

/// <summary>A value picked with the finger between two ends.</summary>
public sealed class Slider : Control
{
    float value;

    /// <summary>The part left of the knob, and the knob; both lie in the object itself.</summary>
    public Node? Fill { get; init; }
    public Node? Knob { get; init; }

    public float Min { get; private set; }
    public float Max { get; private set; } = 1;
    public bool Whole { get; init; }

    /// <summary>Runs inside the call or the touch that really changes the value.</summary>
    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetSilently(value);
            if (this.value != before) Changed?.Invoke(this.value);
        }
    }

    public void SetSilently(float to)
    {
        value = Math.Clamp(Whole ? MathF.Round(to) : to, Min, Max);
        Look();
    }

    /// <summary>New ends and a value between them, without telling anybody.</summary>
    public void SetRange(float min, float max, float to)
    {
        (Min, Max) = (min, Math.Max(min, max));
        SetSilently(to);
    }

    protected internal override void Pressed() => Follow();
    protected internal override bool Drags(Vector2 way) => Math.Abs(way.X) >= Math.Abs(way.Y);
    protected internal override void Dragged(Vector2 by) => Follow();

    protected internal override void Activated() => Look();

    void Follow()
    {
        if (!Matrix3x2.Invert(Node.World, out var back)) return;
        var share = (Vector2.Transform(Pointer.Position, back).X - Node.Bounds.X) / Node.Size.X;
        Value = Min + Math.Clamp(share, 0, 1) * (Max - Min);
    }

    void Look()
    {
        var share = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (Fill is { } fill)
            fill.Place = fill.Place with
            {
                AnchorMin = fill.Place.AnchorMin with { X = 0 }, AnchorMax = fill.Place.AnchorMax with { X = share },
            };
        if (Knob is { } knob)
            knob.Place = knob.Place with
            {
                AnchorMin = knob.Place.AnchorMin with { X = share }, AnchorMax = knob.Place.AnchorMax with { X = share },
            };
    }
}
