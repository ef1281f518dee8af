namespace Nivra.Engine;

/// <summary>Geometry: computed when asked for, kept until the object or an ancestor moves.</summary>
public sealed partial class Node
{
    Place place = Place.At(0, 0, 0, 0);
    Vector2 scale = Vector2.One;
    float rotation;
    float opacity = 1;
    Vector2 size;
    Matrix3x2 world;
    bool known;

    public Place Place
    {
        get => place;
        set
        {
            if (place == value) return;
            Put(value);
            Restack();
        }
    }

    /// <summary>For the stack around it, which needn't hear of its own work.</summary>
    internal void Put(Place at)
    {
        if (place == at) return;
        place = at;
        Moved();
    }

    /// <summary>Distance of the pivot from the anchors.</summary>
    public Vector2 Position
    {
        get => place.Position;
        set => Place = place with { Position = value };
    }

    public Vector2 Scale
    {
        get => scale;
        set { if (scale != value) { scale = value; Moved(); } }
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation
    {
        get => rotation;
        set { if (rotation != value) { rotation = value; Moved(); } }
    }

    /// <summary>0 to 1, for the object with everything in it.</summary>
    public float Opacity
    {
        get => opacity;
        set => opacity = Math.Clamp(value, 0, 1);
    }

    /// <summary>Everything in the object is drawn without colour.</summary>
    public bool Grey { get; set; }

    /// <summary>
    /// Objects with an order of their own are drawn apart from their siblings: lower numbers behind, over all scenes.
    /// Null draws the object where it stands in the tree.
    /// </summary>
    public int? Order
    {
        get;
        set { if (field != value) { field = value; Stage.OrderChanged(); } }
    }

    /// <summary>Nothing in the object is drawn or touched outside its own rectangle.</summary>
    public bool Clips { get; set; }

    /// <summary>Pixels on each side that it still draws then: a mark on the corner of something inside sticks out.</summary>
    public Vector2 Overhang { get; set; }

    /// <summary>Off lets every touch through the object and all in it.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>Width and height as laid out in the parent.</summary>
    public Vector2 Size
    {
        get
        {
            Locate();
            return size;
        }
    }

    /// <summary>The own rectangle around the pivot.</summary>
    public Rect Bounds => new(-place.Pivot.X * Size.X, -place.Pivot.Y * Size.Y, size.X, size.Y);

    /// <summary>From the object's pivot to the canvas, whose origin is its centre.</summary>
    public Matrix3x2 World
    {
        get
        {
            Locate();
            return world;
        }
    }

    /// <summary>Centre on the canvas.</summary>
    public Vector2 Center => Vector2.Transform(Bounds.Center, World);

    /// <summary>The smallest upright rectangle on the canvas that holds the object.</summary>
    public Rect CanvasBounds => OnCanvas(Vector2.Zero);

    /// <summary>What is drawn of an object that clips.</summary>
    public Rect Opening => OnCanvas(Overhang);

    Rect OnCanvas(Vector2 more)
    {
        var own = Bounds;
        var (low, high) = (new Vector2(own.X, own.Y) - more, new Vector2(own.Right, own.Top) + more);
        var (a, b) = (Vector2.Transform(low, World), Vector2.Transform(new(high.X, low.Y), World));
        var (c, d) = (Vector2.Transform(new(low.X, high.Y), World), Vector2.Transform(high, World));
        low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    public bool Covers(Vector2 canvasPoint) =>
        Matrix3x2.Invert(World, out var back) && Bounds.Contains(Vector2.Transform(canvasPoint, back));

    /// <summary>Moves the pivot to a point of the canvas.</summary>
    public void MoveToCanvas(Vector2 point)
    {
        if (Parent is null || !Matrix3x2.Invert(Parent.World, out var back)) return;
        Position = Vector2.Transform(point, back) - Anchor(Parent);
    }

    public void Resize(float width, float height) => Place = place with { Size = new(width, height) };

    void Locate()
    {
        if (known) return;
        // What hears of a new size there may ask for this one, or change its own once more; two that disagree go on as they are.
        for (var tries = 0; tries < 3 && Parent is { known: false }; tries++) Parent.Locate();
        if (known) return;
        known = true;
        var before = size;
        if (Parent is null)
        {
            size = place.Size;
            world = Matrix3x2.Identity;
        }
        else
        {
            size = Parent.Size * (place.AnchorMax - place.AnchorMin) + place.Size;
            world = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(rotation * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(Anchor(Parent) + place.Position) * Parent.World;
        }
        if (size != before) for (var i = 0; i < components.Count; i++) components[i].Resized();
    }

    /// <summary>The point between the anchors to which the pivot's position counts, seen from the parent's pivot.</summary>
    Vector2 Anchor(Node parent)
    {
        var share = place.AnchorMin + (place.AnchorMax - place.AnchorMin) * place.Pivot;
        return (share - parent.place.Pivot) * parent.Size;
    }

    void Moved()
    {
        if (!known) return;
        known = false;
        foreach (var child in children) child.Moved();
    }
}
