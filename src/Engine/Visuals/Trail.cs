namespace Nivra.Engine;

/// <summary>A ribbon along the way that its object took over the canvas.</summary>
public sealed class Trail(string texture = "") : Visual, ILateUpdate
{
    public string Texture { get; set; } = texture;

    /// <summary>Seconds after which a place is forgotten.</summary>
    public float Seconds { get; set; } = .4f;

    /// <summary>Canvas pixels at the head; the end is a point.</summary>
    public float Width { get; set; } = 24;

    /// <summary>Colour at the end.</summary>
    public Color End { get; set; } = Color.Transparent;

    public void LateUpdate()
    {
    }

    protected internal override void Draw(Painter painter)
    {
    }
}
