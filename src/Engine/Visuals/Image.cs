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

    /// <summary>The shown part as shares of the picture, from its lower left corner. Parts outside repeat the edge.</summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    /// <summary>Canvas pixels of the picture in its own size; nothing without a picture.</summary>
    public Vector2 SpriteSize => Found is { } picture ? new(picture.Width, picture.Height) : Vector2.Zero;

    /// <summary>Gives the object the size of its picture.</summary>
    public Image Natural(float scale = 1)
    {
        if (Found != null) Node.Resize(SpriteSize.X * scale, SpriteSize.Y * scale);
        return this;
    }

    Sprite? Found
    {
        get
        {
            if (sought) return found;
            sought = true;
            return found = sprite == "" ? null : Assets.Sprite(sprite);
        }
    }

    protected internal override void Draw(Painter painter)
    {
    }
}
