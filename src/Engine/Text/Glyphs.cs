using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Nivra.Engine;

/// <summary>
/// A drawn letter or corner: where it stands in its page, and its upper left corner seen from the pen, in device pixels.
/// </summary>
readonly record struct Glyph(int Page, short X, short Y, short Width, short Height, short Left, short Up)
{
    public bool Empty => Width == 0;
}

/// <summary>
/// Letters as pictures, each drawn once for the size in which it appears on the device, so that text is always sharp.
/// </summary>
sealed class Glyphs(GraphicsDevice device) : IDisposable
{
    public const int Side = 1024;
    const int MostPages = 4;

    sealed class Page(GraphicsDevice device)
    {
        public readonly Texture2D Texture = new(device, Side, Side);
        public readonly byte[] Pixels = GC.AllocateArray<byte>(Side * Side * 4, pinned: true);
        public int Changed = Side, ChangedTo, X = 1, Y = 1, Row;
    }

    readonly Dictionary<ulong, Glyph> known = [];
    readonly List<Page> pages = [];
    bool crowded;

    public Texture2D Texture(int page) => pages[page].Texture;

    /// <summary>
    /// Parts of a pixel to which letters are placed; whole pixels would make the gaps between small letters uneven.
    /// </summary>
    public const int Steps = 4;

    /// <param name="size">Device pixels.</param>
    /// <param name="outline">Device pixels around the letter; 0 draws the letter itself.</param>
    /// <param name="step">Parts of a pixel by which the pen stands right of a whole one.</param>
    public Glyph Letter(Letter letter, float size, float outline, int step)
    {
        var (fine, rim) = ((int)MathF.Round(size * 4), (int)MathF.Round(outline * 4));
        var key = letter.Glyph | (ulong)(uint)letter.Face << 16 | (ulong)(uint)fine << 24
            | (ulong)(uint)rim << 40 | (ulong)(uint)step << 52;
        return known.TryGetValue(key, out var glyph) ? glyph : known[key] = Draw(letter, fine / 4f, rim / 4f, step);
    }

    // Apart from the question above, which would otherwise leave garbage each time.
    Glyph Draw(Letter letter, float size, float rim, int step)
    {
        using var font = Fonts.At(Fonts.Face(letter.Face), size);
        using var path = font.GetGlyphPath(letter.Glyph);
        if (path is null || path.IsEmpty) return default;
        path.Transform(SKMatrix.CreateTranslation(step / (float)Steps, 0));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (rim > 0)
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, rim * 2, SKStrokeJoin.Round);
        var box = path.Bounds;
        box.Inflate(rim + 1, rim + 1);
        return Draw(SKRectI.Ceiling(box, true), canvas => canvas.DrawPath(path, paint));
    }

    /// <summary>A full disc for rounded corners; radius 0 is a block of plain white.</summary>
    public Glyph Disc(int radius)
    {
        var key = (uint)radius | 1ul << 63;
        return known.TryGetValue(key, out var glyph) ? glyph : known[key] = DrawDisc(radius);
    }

    Glyph DrawDisc(int radius)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        var r = Math.Max(radius, 2);
        return Draw(new(-r, -r, r, r), canvas =>
        {
            if (radius == 0) canvas.Clear(SKColors.White);
            else canvas.DrawCircle(0, 0, radius, paint);
        });
    }

    Glyph Draw(SKRectI box, Action<SKCanvas> draw)
    {
        if (box.Width >= Side - 2 || box.Height >= Side - 2) return default;
        var number = pages.FindIndex(p => Fits(p));
        if (number < 0)
        {
            if (pages.Count == MostPages) { crowded = true; return default; }
            number = pages.Count;
            pages.Add(new Page(device));
        }
        var page = pages[number];
        if (page.X + box.Width + 1 > Side) (page.X, page.Y, page.Row) = (1, page.Y + page.Row + 1, 0);
        var (x, y) = (page.X, page.Y);
        var info = new SKImageInfo(box.Width, box.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var surface = SKSurface.Create(
            info, Marshal.UnsafeAddrOfPinnedArrayElement(page.Pixels, (y * Side + x) * 4), Side * 4))
        {
            surface.Canvas.Translate(-box.Left, -box.Top);
            draw(surface.Canvas);
            surface.Flush();
        }
        page.X += box.Width + 1;
        page.Row = Math.Max(page.Row, box.Height);
        page.Changed = Math.Min(page.Changed, y);
        page.ChangedTo = Math.Max(page.ChangedTo, y + box.Height);
        return new(number, (short)x, (short)y, (short)box.Width, (short)box.Height, (short)box.Left, (short)-box.Top);

        bool Fits(Page p) => p.X + box.Width + 1 <= Side
            ? p.Y + Math.Max(p.Row, box.Height) + 1 <= Side
            : p.Y + p.Row + box.Height + 2 <= Side;
    }

    /// <summary>Brings new letters to the graphics card, before they are drawn.</summary>
    public void Upload()
    {
        foreach (var page in pages)
        {
            if (page.Changed >= page.ChangedTo) continue;
            page.Texture.SetData(0, new Rectangle(0, page.Changed, Side, page.ChangedTo - page.Changed), page.Pixels,
                page.Changed * Side * 4, (page.ChangedTo - page.Changed) * Side * 4);
            (page.Changed, page.ChangedTo) = (Side, 0);
        }
    }

    /// <summary>When all pages are full, the letters on the screen start anew with empty ones. Between frames only.</summary>
    public void Tidy()
    {
        if (!crowded) return;
        crowded = false;
        known.Clear();
        foreach (var page in pages)
        {
            Array.Clear(page.Pixels);
            (page.X, page.Y, page.Row, page.Changed, page.ChangedTo) = (1, 1, 0, 0, Side);
        }
    }

    public void Dispose()
    {
        foreach (var page in pages) page.Texture.Dispose();
        pages.Clear();
    }
}
