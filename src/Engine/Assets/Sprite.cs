using Microsoft.Xna.Framework;

namespace Nivra.Engine;

/// <summary>A drawable picture by name: a rectangle of an atlas page, or a whole <see cref="Engine.Picture"/>.</summary>
public sealed record Sprite(string Name, Picture Picture, Rectangle Source, Slices Slices)
{
    public int Width => Source.Width;
    public int Height => Source.Height;

    /// <summary>
    /// Of a layer of a place only these are stored, and its source says no more than its size. An image can show it.
    /// </summary>
    public Piece[]? Pieces { get; init; }
}

/// <summary>A rectangle of a texture, and where its upper left corner lies in its sprite.</summary>
public readonly record struct Piece(Rectangle Source, Point At);

/// <summary>Widths of the borders that keep their size when a sprite is stretched. All 0: it is stretched as a whole.</summary>
public readonly record struct Slices(int Left, int Top, int Right, int Bottom)
{
    public bool None => this == default;
}
