namespace Nivra.Engine;

/// <summary>
/// Where an object lies in its parent: two anchors as shares of the parent's rectangle (0,0 is its lower left corner),
/// the object's own pivot, the pivot's distance from the anchors, and the size added to the distance of the anchors.
/// All in canvas pixels, y up.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size)
{
    static readonly Vector2 middle = new(.5f, .5f);

    /// <summary>Centre at a distance from the parent's centre.</summary>
    public static Place At(float x, float y, float width, float height) => Pinned(.5f, .5f, x, y, width, height);

    /// <summary>Covers the parent but for a margin at each side.</summary>
    public static Place Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) => new(
        Vector2.Zero, Vector2.One, middle,
        new Vector2(left - right, bottom - top) / 2, new Vector2(-left - right, -top - bottom));

    /// <summary>A strip along the upper edge.</summary>
    public static Place Top(float height, float down = 0, float side = 0) => new(
        new(0, 1), Vector2.One, new(.5f, 1), new(0, -down), new(-2 * side, height));

    /// <summary>A strip along the lower edge.</summary>
    public static Place Bottom(float height, float up = 0, float side = 0) => new(
        Vector2.Zero, new(1, 0), new(.5f, 0), new(0, up), new(-2 * side, height));

    /// <summary>A strip along the left edge.</summary>
    public static Place Left(float width, float from = 0, float side = 0) => new(
        Vector2.Zero, new(0, 1), new(0, .5f), new(from, 0), new(width, -2 * side));

    /// <summary>A strip along the right edge.</summary>
    public static Place Right(float width, float from = 0, float side = 0) => new(
        new(1, 0), Vector2.One, new(1, .5f), new(-from, 0), new(width, -2 * side));

    public static Place TopLeft(float x, float y, float width, float height) => Pinned(0, 1, x, -y, width, height);
    public static Place TopRight(float x, float y, float width, float height) => Pinned(1, 1, -x, -y, width, height);
    public static Place TopMiddle(float x, float y, float width, float height) => Pinned(.5f, 1, x, -y, width, height);
    public static Place BottomLeft(float x, float y, float width, float height) => Pinned(0, 0, x, y, width, height);
    public static Place BottomRight(float x, float y, float width, float height) => Pinned(1, 0, -x, y, width, height);
    public static Place BottomMiddle(float x, float y, float width, float height) => Pinned(.5f, 0, x, y, width, height);
    public static Place MiddleLeft(float x, float y, float width, float height) => Pinned(0, .5f, x, y, width, height);
    public static Place MiddleRight(float x, float y, float width, float height) => Pinned(1, .5f, -x, y, width, height);

    /// <summary>Anchor and pivot on the same point of parent and object.</summary>
    static Place Pinned(float ax, float ay, float x, float y, float width, float height) =>
        new(new(ax, ay), new(ax, ay), new(ax, ay), new(x, y), new(width, height));
}

/// <summary>A rectangle with its lower left corner, y up.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public Vector2 Size => new(Width, Height);
    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < Right && point.Y < Top;

    public Rect Overlap(Rect other)
    {
        var (x, y) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }
}
