namespace Nivra.Engine;

/// <summary>
/// Places the shown children one after the other, and makes its object as long as they need if asked to.
/// It does so anew whenever one of them comes, goes or is given another place or size.
/// </summary>
public sealed class Stack : Component
{
    /// <summary>From top to bottom; else from left to right.</summary>
    public bool Vertical { get; init; }
    public float Spacing { get; init; }

    /// <summary>Free room before the first and after the last child.</summary>
    public float Padding { get; init; }

    /// <summary>Where the children lie when there is room left: 0 at the beginning, 0.5 in the middle, 1 at the end.</summary>
    public float Align { get; init; }

    /// <summary>The object's length follows its children.</summary>
    public bool Fit { get; init; }

    protected internal override void Activated() => Stage.Unsettle(this);
    protected internal override void Resized() => Stage.Unsettle(this);

    public void Arrange()
    {
        // By index: lists rearrange their cells while they scroll, and nothing may be left behind.
        var (children, length) = (Node.Children, 2 * Padding - Spacing);
        for (var i = 0; i < children.Count; i++) if (children[i].On) length += Length(children[i]) + Spacing;
        length = Math.Max(length, 0);
        if (Fit) Node.Resize(Vertical ? Node.Place.Size.X : length, Vertical ? length : Node.Place.Size.Y);

        var at = Padding + (Fit ? 0 : ((Vertical ? Node.Size.Y : Node.Size.X) - length) * Align);
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.On) continue;
            var (place, own) = (child.Place, Length(child));
            child.Put(Vertical
                ? place with { AnchorMin = new(place.AnchorMin.X, 1), AnchorMax = new(place.AnchorMax.X, 1),
                    Position = new(place.Position.X, -at - own * (1 - place.Pivot.Y)) }
                : place with { AnchorMin = new(0, place.AnchorMin.Y), AnchorMax = new(0, place.AnchorMax.Y),
                    Position = new(at + own * place.Pivot.X, place.Position.Y) });
            at += own + Spacing;
        }
    }

    float Length(Node child) => Vertical ? child.Place.Size.Y * child.Scale.Y : child.Place.Size.X * child.Scale.X;
}
