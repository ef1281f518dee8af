/*
 * Draws the program's picture once as a vector drawing and turns it into a bitmap and a multi-size
 * icon file. Write saves the drawing into the art folder, reads it back and passes it to the two
 * writers, so the drawing has to come first. Both writers get their pixels from Render and set
 * down the file headers by hand, in the little-endian order of BinaryWriter.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>Serin's head on a piece of night sky: the picture of the program, for its window and for the desktop.</summary>
static class Icon
{
    public static void Write(Folder art, Folder game)
    {
        art.Draw("icon", 512, 512, Draw);
        using var drawing = Drawing.Read(art.PathOf("icon.svg"));
        WriteBitmap(game.PathOf("Icon.bmp"), drawing, 128);
        WriteIcon(game.PathOf("Icon.ico"), drawing, 256, 64, 32, 16);
    }

    static void Draw(Sketch s)
    {
        const string tile = "M116 12H396C470 12 500 42 500 116V396C500 470 470 500 396 500H116C42 500 12 470 12 396V116C12 42 " +
            "42 12 116 12Z";
        s.Fill(tile, s.Down(0, 512, "0 #2b2f7d", "0.6 #7b5fc8", "1 #f08ab8"));
        s.Within(tile, () =>
        {
            s.Oval(256, 300, 260, 260, s.Glow(256, 300, 260, "0 #fff0d8 0.85", "0.5 #ffc8dc 0.4", "1 #ffc8dc 0"));
            foreach (var (x, y, r) in ((int, int, int)[])[(70, 100, 12), (440, 90, 16), (400, 170, 7), (110, 200, 7),
                (250, 46, 8), (460, 230, 9), (56, 300, 8), (170, 70, 6), (340, 60, 6)])
                s.Spark(x, y, r, "#fff8d6");
            s.Group("translate(260 98) scale(1.98) rotate(-8 0 100)", () =>
            {
                BackHair.Parts["flowing"](s);
                s.At(0, -66, () =>
                {
                    Bodies.Parts["slender"](s);
                    Outfits.Parts["courier"](s);
                    Collars.Parts["courier"](s);
                });
                Ears.Parts["quill"](s);
                Head.Faces["plain"](s);
                Mouths.Parts["beam-closed"](s);
                Eyes.Parts["star.right-open"](s);
                FrontHair.Parts["courier"](s);
                Brows.Parts["glad-open"](s);
            });
        });
        // Drawn after the clipped picture to cover its edge. The tile starts at 12 and half of 20
        // lies outside it, so the rim still ends 2 inside the canvas.
        s.Line(tile, Ink, 20);
        s.Line(tile, "#ffd76e", 10);
        s.Line(tile, "#fff3c4", 3);
    }

    /// <summary>
    /// The caller owns the bitmap and must dispose it. Its blue, green, red, alpha order is what
    /// WriteBitmap copies out unchanged.
    /// </summary>
    static SKBitmap Render(Drawing drawing, int size)
    {
        // Small sizes are reduced from a large one: thin lines keep their weight.
        using var large = drawing.Render(2);
        return large.Resize(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Unpremul),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    static void WriteBitmap(string path, Drawing drawing, int size)
    {
        using var picture = Render(drawing, size);
        using var file = new BinaryWriter(File.Create(path));
        file.Write("BM"u8);
        // Two letters and thirteen ints make the 54 bytes after which the pixels begin. The
        // negative height says that rows run from the top down, and 1 | 32 << 16 packs two shorts,
        // one plane and 32 bits per pixel. Rows of four-byte pixels need no padding.
        foreach (var number in (int[])[54 + size * size * 4, 0, 54, 40, size, -size, 1 | 32 << 16, 0, size * size * 4, 2835,
            2835, 0, 0])
            file.Write(number);
        file.Write(picture.GetPixelSpan());
    }

    static void WriteIcon(string path, Drawing drawing, params int[] sizes)
    {
        // Encoded before anything is written, because the directory states the length and place of
        // each picture.
        var pictures = sizes.Select(size =>
        {
            using var picture = Render(drawing, size);
            return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }).ToArray();
        using var file = new BinaryWriter(File.Create(path));
        file.Write(1 << 16);
        file.Write((short)sizes.Length);
        // The first picture follows a header of 6 bytes and 16 for each entry: at 70 for four
        // sizes.
        var at = 6 + 16 * sizes.Length;
        for (var i = 0; i < sizes.Length; i++)
        {
            // A size of 256 does not fit a byte and becomes 0, which the icon format reads as 256.
            file.Write((byte)sizes[i]);
            file.Write((byte)sizes[i]);
            file.Write((short)0);
            file.Write(1 | 32 << 16);
            file.Write(pictures[i].Length);
            file.Write(at);
            at += pictures[i].Length;
        }
        foreach (var picture in pictures)
            file.Write(picture);
    }
}
