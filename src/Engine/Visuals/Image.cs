namespace Nivra.Engine;

/// <summary>How a picture whose shape differs from its object's fills it.</summary>
public enum Fit { Stretch, Contain, Cover }

/// <summary>The way in which a partly filled image grows. Turning ones begin at the top.</summary>
public enum FillWay { Right, Left, Up, Down, Clockwise, CounterClockwise }

/// <summary>A sprite or a whole texture by name. Sprites with borders are stretched between them.</summary>
public sealed class Image(string sprite = "") : Visual
{
    Sprite? found;
    bool sought;

    /// <summary>Empty shows nothing.</summary>
    public string Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            sprite = value;
            sought = false;
        }
    }

    public Fit Fit { get; set; }

    /// <summary>The share that is shown, 0 to 1.</summary>
    public float Fill { get; set; } = 1;
    public FillWay FillWay { get; set; }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>
    /// The shown part as shares of the picture, from its lower left corner. What lies outside repeats whole pictures.
    /// </summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    /// <summary>Canvas pixels of the picture in its own size; nothing without a picture.</summary>
    public Vector2 SpriteSize => Found is { } picture ? new(picture.Width, picture.Height) : Vector2.Zero;

    Sprite? Found
    {
        get
        {
            if (sought) return found;
            sought = true;
            return found = sprite == "" ? null : Assets.Sprite(sprite);
        }
    }

    protected internal override void Activated() => Found?.Picture.Prepare();

    protected internal override void Draw(Painter painter)
    {
        if (Found is not { } picture || Fill <= 0 || picture.Picture.Texture is not { } texture) return;
        var (to, part) = (Node.Bounds, Part);
        if (Fit != Fit.Stretch)
            Keep(picture.Width * part.Width / Math.Max(picture.Height * part.Height, 1e-3f), ref to, ref part);
        var tint = painter.Tint(Color);
        var turning = FillWay >= FillWay.Clockwise;
        if (!picture.Slices.None && !turning)
        {
            // A bar keeps its round ends however short it is.
            painter.Sliced(picture, Filled(to, Fill), FlipX, FlipY, tint);
            return;
        }

        // From the upper left corner, y down, as textures count.
        var uv = new Microsoft.Xna.Framework.Vector4(part.X, 1 - part.Top, part.Right, 1 - part.Y);
        if (FlipX) (uv.X, uv.Z) = (uv.Z, uv.X);
        if (FlipY) (uv.Y, uv.W) = (uv.W, uv.Y);
        if (picture.Pieces != null) painter.Pieces(picture, to, uv, tint);
        else if (Fill >= 1) painter.Picture(texture, to, Painter.Uv(picture, uv), tint);
        else if (turning) Turn(painter, texture, to, Painter.Uv(picture, uv));
        else
        {
            var cut = Filled(to, Fill);
            var (left, right) = ((cut.X - to.X) / to.Width, (cut.Right - to.X) / to.Width);
            var (top, bottom) = ((to.Top - cut.Top) / to.Height, (to.Top - cut.Y) / to.Height);
            painter.Picture(texture, cut, Painter.Uv(picture, new(uv.X + (uv.Z - uv.X) * left, uv.Y + (uv.W - uv.Y) * top,
                uv.X + (uv.Z - uv.X) * right, uv.Y + (uv.W - uv.Y) * bottom)), tint);
        }
    }

    Rect Filled(Rect all, float share) => FillWay switch
    {
        FillWay.Right => all with { Width = all.Width * share },
        FillWay.Left => all with { X = all.X + all.Width * (1 - share), Width = all.Width * share },
        FillWay.Up => all with { Height = all.Height * share },
        FillWay.Down => all with { Y = all.Y + all.Height * (1 - share), Height = all.Height * share },
        _ => all,
    };

    void Keep(float shape, ref Rect to, ref Rect part)
    {
        var own = to.Width / Math.Max(to.Height, 1e-3f);
        if (Fit == Fit.Contain)
        {
            var size = own > shape ? new Vector2(to.Height * shape, to.Height) : new Vector2(to.Width, to.Width / shape);
            to = new(to.Center.X - size.X / 2, to.Center.Y - size.Y / 2, size.X, size.Y);
        }
        else
        {
            var size = own > shape
                ? new Vector2(part.Width, part.Height * shape / own)
                : new Vector2(part.Width * own / shape, part.Height);
            part = new(part.Center.X - size.X / 2, part.Center.Y - size.Y / 2, size.X, size.Y);
        }
    }

    /// <summary>Slices from the middle to the edge, eighth by eighth.</summary>
    void Turn(Painter painter, Microsoft.Xna.Framework.Graphics.Texture2D texture, Rect to, Microsoft.Xna.Framework.Vector4 uv)
    {
        Span<Corner> corners = stackalloc Corner[24];
        var (count, end) = (0, Fill * 8);
        for (var eighth = 0; eighth < end; eighth++)
        {
            corners[count++] = At(Vector2.Zero);
            corners[count++] = At(Edge(eighth));
            corners[count++] = At(Edge(Math.Min(eighth + 1, end)));
        }
        painter.Triangles(texture, corners[..count]);

        // The point of the edge, from -1 to 1, in the direction of so many eighths of a turn.
        Vector2 Edge(float eighths)
        {
            var angle = eighths * MathF.PI / 4;
            var way = new Vector2(MathF.Sin(angle), MathF.Cos(angle));
            way /= Math.Max(Math.Abs(way.X), Math.Abs(way.Y));
            return FillWay == FillWay.Clockwise ? way : way with { X = -way.X };
        }

        Corner At(Vector2 share)
        {
            var (x, y) = ((share.X + 1) / 2, (share.Y + 1) / 2);
            return new(
                new(to.X + to.Width * x, to.Y + to.Height * y),
                new(uv.X + (uv.Z - uv.X) * x, uv.W + (uv.Y - uv.W) * y),
                Color);
        }
    }
}
