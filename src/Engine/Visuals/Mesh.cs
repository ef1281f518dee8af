using System.Runtime.InteropServices;

namespace Nivra.Engine;

/// <summary>A corner of a triangle: place seen from the object's pivot, place in the picture from 0 to 1 with y down.</summary>
public readonly record struct Corner(Vector2 At, Vector2 Uv, Color Color);

/// <summary>Triangles that their owner shapes.</summary>
/// <param name="texture">A whole picture; empty for plain colours.</param>
public sealed class Mesh(string texture = "") : Visual
{
    Sprite? found;

    /// <summary>Three corners for each triangle, in any direction.</summary>
    public List<Corner> Corners { get; } = [];

    protected internal override void Draw(Painter painter)
    {
        if (texture != "" && (found ??= Assets.Sprite(texture)) is null) return;
        painter.Triangles(found?.Picture.Texture, CollectionsMarshal.AsSpan(Corners));
    }
}
