namespace Nivra.Engine;

/// <summary>Shows what its object holds only where a sprite, stretched over the object, has substance.</summary>
public sealed class Mask(string shape = "") : Component
{
    public string Shape
    {
        get => shape;
        set => (shape, found) = (value, null);
    }

    Sprite? found;
    internal Sprite? Found => found ??= Assets.Sprite(shape);

    /// <summary>Shows all but the shape instead: a hole.</summary>
    public bool Inverted { get; set; }
}
