namespace Nivra.Engine;

/// <summary>Shows a share from 0 to 1 as the length of its filling.</summary>
public sealed class ProgressBar : Component
{
    /// <summary>The part that grows from the left; it lies in a frame whose whole width stands for 1.</summary>
    public required Node Fill { get; init { field = value; Look(); } }

    /// <summary>A picture with borders can't be narrower than these.</summary>
    public float Least { get; init; }

    public float Value
    {
        get;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Look();
        }
    }

    protected internal override void Resized() => Look();

    void Look()
    {
        Fill.On = Value > 0;
        var place = Fill.Place;
        var width = Fill.Parent?.Size.X ?? 0;
        var share = width > 0 ? Math.Max(Value, Math.Min(1, Least / width)) : Value;
        Fill.Place = place with { AnchorMin = place.AnchorMin with { X = 0 }, AnchorMax = place.AnchorMax with { X = share } };
    }
}
