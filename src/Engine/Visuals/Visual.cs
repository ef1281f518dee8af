namespace Nivra.Engine;

/// <summary>
/// Something that is seen where its object is. Opacity and the grey look also come from the object and its ancestors.
/// </summary>
public abstract class Visual : Component
{
    /// <summary>Multiplied with the picture's own colours.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Only this picture; <see cref="Node.Grey"/> turns the object grey with everything in it.</summary>
    public bool Grey { get; set; }

    /// <summary>Adds its light to what lies behind it.</summary>
    public bool Glow { get; set; }

    /// <summary>Towards 1 the picture lights up, until its whole shape has its <see cref="Color"/>.</summary>
    public float Flash { get; set; }

    /// <summary>1 is whole; towards 0 the picture crumbles away with a glowing edge.</summary>
    public float Whole { get; set; } = 1;

    /// <summary>Off hides this picture but neither the object nor its children.</summary>
    public bool Visible { get; set; } = true;

    /// <summary>Pictures on top of each other that must fade as one.</summary>
    internal virtual bool InLayers => false;

    internal virtual bool Shines => Glow;

    protected internal abstract void Draw(Painter painter);
}
