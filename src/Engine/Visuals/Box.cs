namespace Nivra.Engine;

/// <summary>A plain or rounded rectangle, where no drawn panel is worth it: shades, bars, lines.</summary>
public sealed class Box : Visual
{
    /// <summary>Colour at the lower edge; null keeps one colour.</summary>
    public Color? Lower { get; set; }

    /// <summary>Of the corners; half the height gives a pill.</summary>
    public float Radius { get; set; }

    protected internal override void Draw(Painter painter) =>
        painter.Box(Node.Bounds, Radius, painter.Tint(Color), painter.Tint(Lower ?? Color));
}
