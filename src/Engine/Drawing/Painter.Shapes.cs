/*
 * Turns rectangles, sprites, rounded boxes, free triangles and letters into textured triangles for
 * the batches. Shapes are given in the object's own space and Add carries them to the canvas
 * through World, while letters go through the matrix that BeginLine leaves behind. A shape calls
 * Begin before it adds vertices, since Begin may flush and so restart the vertex numbers. Pictures
 * of equal style that follow each other form one item until EndItem closes it. Colour, fading and
 * effects come from the fields that are set before a visual draws.
 */
using Microsoft.Xna.Framework.Graphics;
using Vector4 = Microsoft.Xna.Framework.Vector4;

namespace Nivra.Engine;

/// <summary>What visuals draw with.</summary>
public sealed partial class Painter
{
    /// <summary>A colour as it is drawn now: faded with the object, without cover when it glows.</summary>
    public Color Tint(Color color)
    {
        // Colours are multiplied by their cover, as the blend state expects. White at half opacity
        // becomes .5 in all four channels; when it glows, the cover is 0, so the background stays
        // whole and the colour is added to it.
        var alpha = opacity * color.A / 255f;
        return new(color.R / 255f * alpha, color.G / 255f * alpha, color.B / 255f * alpha, glow ? 0 : alpha);
    }

    /// <summary>A part of a sprite, given as shares from its upper left corner, as a rectangle of its texture.</summary>
    public static Vector4 Uv(Sprite sprite, Vector4 part)
    {
        // A source that begins at 100 and is 50 wide, in a picture 200 wide, puts the share .5 at
        // (100 + 25) / 200 = .625.
        var (source, picture) = (sprite.Source, sprite.Picture);
        return new((source.X + source.Width * part.X) / picture.Width, (source.Y + source.Height * part.Y) / picture.Height,
            (source.X + source.Width * part.Z) / picture.Width, (source.Y + source.Height * part.W) / picture.Height);
    }

    /// <summary>An upright piece of a texture.</summary>
    /// <param name="uv">Left, top, right and bottom in the texture.</param>
    public void Picture(Texture2D texture, Rect to, Vector4 uv, Color tint, Color? lower = null) =>
        Picture(texture, to, uv, tint, lower ?? tint, uv.X < 0 || uv.Y < 0 || uv.Z > 1 || uv.W > 1);

    /// <summary>
    /// The tint colours the upper two corners and foot the lower two, and the graphics card blends
    /// between them. The two triangles share the edge from upper right to lower left.
    /// </summary>
    void Picture(Texture2D texture, Rect to, Vector4 uv, Color tint, Color foot, bool wraps)
    {
        Begin(texture, wraps);
        var first = Add(new(to.X, to.Top), new(uv.X, uv.Y), tint);
        Add(new(to.Right, to.Top), new(uv.Z, uv.Y), tint);
        Add(new(to.X, to.Y), new(uv.X, uv.W), foot);
        Add(new(to.Right, to.Y), new(uv.Z, uv.W), foot);
        batches.Triangle(first, first + 1, first + 2);
        batches.Triangle(first + 2, first + 1, first + 3);
    }

    /// <summary>A piece of a texture on any four corners: upper left and right, lower left and right.</summary>
    public void Quad(Texture2D texture, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector4 uv, Color tint)
    {
        Begin(texture);
        var first = Add(a, new(uv.X, uv.Y), tint);
        Add(b, new(uv.Z, uv.Y), tint);
        Add(c, new(uv.X, uv.W), tint);
        Add(d, new(uv.Z, uv.W), tint);
        batches.Triangle(first, first + 1, first + 2);
        batches.Triangle(first + 2, first + 1, first + 3);
    }

    /// <summary>A sprite that is stored in pieces.</summary>
    /// <param name="part">Left, top, right and bottom as shares of the sprite.</param>
    internal void Pieces(Sprite sprite, Rect to, Vector4 part, Color tint)
    {
        // A sprite without a loaded texture draws nothing.
        if (sprite.Picture.Texture is not { } texture) return;
        var (size, page) = (new Vector2(sprite.Width, sprite.Height), new Vector2(sprite.Picture.Width, sprite.Picture.Height));
        // Both corners are in the sprite's pixels, y down. A mirrored part has first beyond last;
        // step then turns negative and the picture is laid out the other way round.
        var (first, last) = (new Vector2(part.X, part.Y) * size, new Vector2(part.Z, part.W) * size);
        var (origin, step) = (new Vector2(to.X, to.Top), new Vector2(to.Width, -to.Height) / (last - first));
        foreach (var (source, at) in sprite.Pieces!)
        {
            // The piece is cut to the wanted part. Min and Max put the two ends in order, so that
            // this works for mirrored parts too.
            var low = Vector2.Max(new(at.X, at.Y), Vector2.Min(first, last));
            var high = Vector2.Min(new(at.X + source.Width, at.Y + source.Height), Vector2.Max(first, last));
            if (low.X >= high.X || low.Y >= high.Y) continue;
            // Neighbours reckon their common edge from the same numbers, so no crack opens between them.
            var (a, b) = (origin + (low - first) * step, origin + (high - first) * step);
            // Leads from a place in the sprite to the same pixel on the page where the piece is
            // stored.
            var shift = new Vector2(source.X - at.X, source.Y - at.Y);
            var (from, until) = ((low + shift) / page, (high + shift) / page);
            Quad(texture, a, new(b.X, a.Y), new(a.X, b.Y), b, new(from.X, from.Y, until.X, until.Y), tint);
        }
    }

    /// <summary>A sprite whose borders keep their width; a place too small for them squeezes them.</summary>
    public void Sliced(Sprite sprite, Rect to, bool flipX, bool flipY, Color tint)
    {
        if (sprite.Picture.Texture is not { } texture) return;
        var borders = sprite.Slices;
        // Each vertex carries this mark until it is cleared below. Begin leaves B out when it
        // chooses the effect, so the mark alone doesn't make a style rich.
        look.B = 255;
        var x = Cuts(borders.Left, borders.Right, sprite.Width, to.X, to.Width, flipX);
        var y = Cuts(borders.Top, borders.Bottom, sprite.Height, to.Top, -to.Height, flipY);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var (left, right) = (Cut(x, column), Cut(x, column + 1));
                var (top, bottom) = (Cut(y, row), Cut(y, row + 1));
                // Squeezed borders leave no middle, and a border of no width leaves no strip.
                if (left.At == right.At || top.At == bottom.At) continue;
                Picture(texture, new(left.At, bottom.At, right.At - left.At, top.At - bottom.At),
                    Uv(sprite, new(left.Share, top.Share, right.Share, bottom.Share)), tint);
            }
        look.B = 0;

        // Finds the four cuts along one axis, as places and as shares of the sprite. The vertical
        // axis starts at the top with a negative length, so its cuts go down. Borders of 20 and 20
        // in a length of 30 are squeezed by .75, giving 0, 15, 15 and 30.
        static (Vector4 At, Vector4 Share) Cuts(int first, int last, int whole, float from, float length, bool flip)
        {
            // Mirrored, the far border comes first. Borders of 10 and 30 in a width of 100 are
            // swapped to 30 and 10; the shares 0, .3, .9, 1 then become 1, .7, .1, 0.
            if (flip) (first, last) = (last, first);
            var squeeze = Math.Min(1, Math.Abs(length) / Math.Max(first + last, 1));
            var way = Math.Sign(length) * squeeze;
            var at = new Vector4(from, from + first * way, from + length - last * way, from + length);
            var share = new Vector4(0, first / (float)whole, 1 - last / (float)whole, 1);
            return (at, flip ? Vector4.One - share : share);
        }

        static (float At, float Share) Cut((Vector4 At, Vector4 Share) cuts, int number) => number switch
        {
            0 => (cuts.At.X, cuts.Share.X),
            1 => (cuts.At.Y, cuts.Share.Y),
            2 => (cuts.At.Z, cuts.Share.Z),
            _ => (cuts.At.W, cuts.Share.W),
        };
    }

    /// <summary>A filled rectangle, perhaps with rounded corners.</summary>
    public void Box(Rect to, float radius, Color tint, Color lower)
    {
        // A radius beyond half the shorter side would make opposite corners overlap.
        radius = Math.Min(radius, Math.Min(to.Width, to.Height) / 2);
        // The disc is chosen by its radius in device pixels, so that it suits the size on the
        // screen. The root of the determinant is the mean scale of World. Beyond 400 pixels the
        // largest disc is stretched.
        var pixels = (int)MathF.Round(radius * scale * MathF.Sqrt(MathF.Abs(World.GetDeterminant())));
        var disc = glyphs.Disc(Math.Clamp(pixels, 0, 400));
        if (disc.Empty) return;
        var texture = glyphs.Texture(disc.Page);
        var (u, v) = ((disc.X + disc.Width / 2f) / Glyphs.Side, (disc.Y + disc.Height / 2f) / Glyphs.Side);
        // Corners too small to show need just one rectangle, which reads the middle of the disc
        // everywhere.
        if (pixels == 0) { Picture(texture, to, new(u, v, u, v), tint, lower); return; }
        var r = disc.Width / 2f / Glyphs.Side;
        // The colours where the rounded rows meet the middle one. For a height of 100 and a radius
        // of 20, they lie 20 and 80 percent of the way from tint to lower, so the gradient runs on
        // without a break.
        var (top, bottom) = (Microsoft.Xna.Framework.Color.Lerp(tint, lower, radius / to.Height),
            Microsoft.Xna.Framework.Color.Lerp(lower, tint, radius / to.Height));
        Row(to.Top - radius, radius, v - r, v, tint, top);
        Row(to.Y + radius, to.Height - 2 * radius, v, v, top, bottom);
        Row(to.Y, radius, v, v + r, bottom, lower);

        // Draws the left end, the stretched middle and the right end of one row. The middle reads
        // a single column of the disc. With a radius of half the height, the middle row has no
        // height and is left out.
        void Row(float y, float height, float from, float until, Color above, Color below)
        {
            if (height <= 0) return;
            Picture(texture, new(to.X, y, radius, height), new(u - r, from, u, until), above, below);
            Picture(texture, new(to.X + radius, y, to.Width - 2 * radius, height), new(u, from, u, until), above, below);
            Picture(texture, new(to.Right - radius, y, radius, height), new(u, from, u + r, until), above, below);
        }
    }

    /// <summary>Triangles, three corners each. Without a texture they are plain.</summary>
    public void Triangles(Texture2D? texture, ReadOnlySpan<Corner> corners)
    {
        // Zero doubles as the sign that a texture was given, and then the corners' own places in
        // it are used.
        var white = Vector2.Zero;
        if (texture is null)
        {
            var block = glyphs.Disc(0);
            if (block.Empty) return;
            texture = glyphs.Texture(block.Page);
            white = new Vector2(block.X + block.Width / 2f, block.Y + block.Height / 2f) / Glyphs.Side;
        }
        // One or two corners left over at the end are ignored.
        for (var i = 0; i + 2 < corners.Length; i += 3)
        {
            // Begin runs for each triangle, so that a long list can be flushed on its way. Only
            // textured triangles ask for wrapping.
            Begin(texture, white == default);
            var first = 0;
            for (var c = 0; c < 3; c++)
            {
                var corner = corners[i + c];
                var at = Add(corner.At, white == default ? corner.Uv : white, Tint(corner.Color));
                if (c == 0) first = at;
            }
            batches.Triangle(first, first + 1, first + 2);
        }
    }

    // ---- text ----

    Matrix3x2 line;
    /// <summary>
    /// Here zoom is the number of letter pixels to a unit of the object, and start the fraction of
    /// a pixel at which a sharp line begins.
    /// </summary>
    float zoom, start;
    bool sharp;

    /// <summary>Lays the pen on the beginning of a line of text.</summary>
    /// <param name="before">Where the text's object was in the last frame: what stands still is laid on whole pixels.</param>
    public void BeginLine(Vector2 pen, in Matrix3x2 before)
    {
        var size = MathF.Sqrt(MathF.Abs(World.GetDeterminant()));
        // Only turning and scaling count here; text that merely moves is still steady.
        var steady = before.M11 == World.M11 && before.M12 == World.M12 && before.M22 == World.M22;
        // Growing text isn't drawn anew for every size on its way.
        zoom = scale * (steady ? size : MathF.Pow(2, MathF.Round(MathF.Log2(Math.Max(size, .01f)))));
        // Letters can match device pixels one to one only when the object is upright, unmirrored
        // and equally scaled both ways.
        sharp = steady && World is { M12: 0, M21: 0, M11: > 0 } && World.M11 == World.M22;
        if (sharp)
        {
            var at = ToDevice(Vector2.Transform(pen, World));
            // Height is rounded only when nothing has moved since the last frame, otherwise slow
            // movement would go in jumps.
            if (before == World) at.Y = MathF.Round(at.Y);
            start = at.X - MathF.Floor(at.X);
            // Undoes ToDevice from the whole pixel at the left. The fraction isn't lost, as Letter
            // adds start to each distance.
            line = new(1 / scale, 0, 0, 1 / scale, (MathF.Floor(at.X) - middle.X) / scale, (middle.Y - at.Y) / scale);
        }
        else
        {
            start = 0;
            line = Matrix3x2.CreateScale(1 / zoom) * Matrix3x2.CreateTranslation(pen) * World;
        }
    }

    /// <param name="x">Distance from the beginning of the line.</param>
    /// <param name="outline">0 draws the letter, else its rim.</param>
    internal void Letter(in Letter letter, float x, float size, float outline, Color tint, Color foot)
    {
        var (at, step) = (start + x * zoom, 0);
        if (sharp)
        {
            // Splits the place into a whole pixel and a fine step, for which a letter of its own
            // is fetched. Were Steps 4, a place of 10.3 would round to 41 quarters: pixel 10 and
            // step 1. The mask needs Steps to be a power of two, and it also suits places left of
            // zero.
            var fine = (int)MathF.Round(at * Glyphs.Steps);
            step = fine & (Glyphs.Steps - 1);
            at = (fine - step) / Glyphs.Steps;
        }
        var glyph = glyphs.Letter(letter, size * zoom, outline * zoom, step);
        if (glyph.Empty) return;
        var (left, top) = (at + glyph.Left, (float)glyph.Up);
        var (right, bottom) = (left + glyph.Width, top - glyph.Height);
        var uv = new Vector4(glyph.X, glyph.Y, glyph.X + glyph.Width, glyph.Y + glyph.Height) / Glyphs.Side;
        var (upper, lower) = (tint, tint);
        if (foot != tint)
        {
            // The gradient is measured from the baseline, not from each letter's own edges, so
            // that neighbours match. At 40 pixels tall is 30: a top at 30 gets the full tint, one
            // at 20 two thirds of it, and all below the baseline the foot.
            var tall = size * zoom * .75f;
            upper = Microsoft.Xna.Framework.Color.Lerp(foot, tint, Math.Clamp(top / tall, 0, 1));
            lower = Microsoft.Xna.Framework.Color.Lerp(foot, tint, Math.Clamp(bottom / tall, 0, 1));
        }
        Begin(glyphs.Texture(glyph.Page));
        var first = Place(left, top, uv.X, uv.Y, upper);
        Place(right, top, uv.Z, uv.Y, upper);
        Place(left, bottom, uv.X, uv.W, lower);
        Place(right, bottom, uv.Z, uv.W, lower);
        batches.Triangle(first, first + 1, first + 2);
        batches.Triangle(first + 2, first + 1, first + 3);

        // Letters are laid out in pixels along the line, so they go through its matrix instead of
        // World.
        int Place(float px, float py, float u, float v, Color color) =>
            batches.Add(new(Vector2.Transform(new(px, py), line), new(u, v), color, look));
    }

    int Add(Vector2 at, Vector2 uv, Color tint) => batches.Add(new(Vector2.Transform(at, World), uv, tint, look));

    void Begin(Texture2D texture, bool wraps = false)
    {
        // Flushing closes the open item, so the comparison below can't return early and a new item
        // is opened.
        if (batches.Full) Flush();
        var next = new Style(texture, frame, (look.R | look.G | look.A) != 0 || frames[frame].Mask != null, wraps);
        if (drawing && next == style) return;
        // The old item must be closed while style still names its frame, because EndItem takes the
        // clip from there.
        EndItem();
        style = next;
        drawing = true;
        batches.Begin(next);
    }

    void EndItem()
    {
        if (!drawing) return;
        drawing = false;
        batches.End(frames[style.Frame].Clip);
    }
}
