namespace Nivra.Engine;

/// <summary>A corner of a triangle: place seen from the object's pivot, place in the picture from 0 to 1 with y down.</summary>
public readonly record struct Corner(Vector2 At, Vector2 Uv, Color Color);

/// <summary>Triangles that their owner shapes.</summary>
public sealed class Mesh(string texture = "") : Visual
{
    /// <summary>Empty for plain colours.</summary>
    public string Texture { get; set; } = texture;

    /// <summary>Three corners for each triangle, in any direction.</summary>
    public List<Corner> Corners { get; } = [];

    protected internal override void Draw(Painter painter)
    {
    }
}
