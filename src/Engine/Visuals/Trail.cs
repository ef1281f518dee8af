/*
 * Remembers where the object was on the canvas, oldest first, and draws a band through those
 * places that narrows and turns to End as they age. LateUpdate drops expired places and adds the
 * current one; Draw only reads them. Activated empties the list, so that no band reaches back to
 * where the object was before.
 */
namespace Nivra.Engine;

/// <summary>A ribbon along the way that its object took over the canvas.</summary>
public sealed class Trail : Visual, ILateUpdate
{
    const int Most = 64;

    readonly (Vector2 At, double When)[] places = new (Vector2, double)[Most];
    int count;

    /// <summary>Seconds after which a place is forgotten.</summary>
    public float Seconds { get; set; } = .4f;

    /// <summary>Canvas pixels at the head; the end is a point.</summary>
    public float Width { get; set; } = 24;

    /// <summary>Colour at the end.</summary>
    public Color End { get; set; } = Color.Transparent;

    protected internal override void Activated() => count = 0;

    public void LateUpdate()
    {
        var gone = 0;
        while (gone < count && Time.Now - places[gone].When > Seconds) gone++;
        // When all 64 are still fresh the oldest goes, so the write below stays within the array.
        if (count - gone == Most) gone++;
        if (gone > 0) Array.Copy(places, gone, places, 0, count -= gone);
        var here = Node.Center;
        if (count > 0 && Vector2.Distance(places[count - 1].At, here) < 2) return;
        places[count++] = (here, Time.Now);
    }

    protected internal override void Draw(Painter painter)
    {
        // Places are kept in canvas space, but the painter takes the object's own, hence the
        // inverse.
        if (count < 2 || !Matrix3x2.Invert(Node.World, out var back)) return;
        Span<Corner> corners = stackalloc Corner[6];
        var (left, right, color) = Side(0);
        for (var i = 1; i < count; i++)
        {
            var (nextLeft, nextRight, nextColor) = Side(i);
            corners[0] = new(left, default, color);
            corners[1] = corners[4] = new(nextLeft, default, nextColor);
            corners[2] = corners[3] = new(right, default, color);
            corners[5] = new(nextRight, default, nextColor);
            painter.Triangles(null, corners);
            (left, right, color) = (nextLeft, nextRight, nextColor);
        }

        (Vector2, Vector2, Color) Side(int at)
        {
            var way = places[Math.Min(at + 1, count - 1)].At - places[Math.Max(at - 1, 0)].At;
            // With Seconds .4 and Width 24, a place .1 old has share .75 and reaches 9 pixels to
            // each side.
            var share = Math.Clamp(1 - (float)((Time.Now - places[at].When) / Seconds), 0, 1);
            // The tiny offset keeps Normalize from yielding NaN where both neighbours coincide.
            var aside = Vector2.Normalize(new Vector2(-way.Y, way.X) + new Vector2(1e-6f)) * Width / 2 * share;
            return (Vector2.Transform(places[at].At + aside, back), Vector2.Transform(places[at].At - aside, back), Color.Lerp(End, Color, share));
        }
    }
}
