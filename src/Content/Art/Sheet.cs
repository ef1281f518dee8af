/*
 * Draws the SVG files below a folder into one PNG. Draw renders them in parallel but keeps their
 * sorted order, since files, pictures and places are matched by index from then on. A first pass
 * sets the pictures on shelves and so finds how high the sheet must be; the second paints ground,
 * picture and name.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>All drawings of a folder side by side on the colours that they lie on in the game, to judge them by eye.</summary>
static class Sheet
{
    const int Gap = 12, Label = 16, Wide = 1600;
    static readonly SKColor[] Grounds = [SKColor.Parse("1d2050"), SKColor.Parse("2b2f6b"), SKColor.Parse("f3f1ff")];

    public static void Draw(string folder, string output, int size)
    {
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order().ToArray();
        if (files.Length == 0) throw new FileNotFoundException("No drawings in " + folder);
        var pictures = files.AsParallel().AsOrdered().Select(file =>
        {
            using var drawing = Drawing.Read(file);
            // Size 0 keeps the scale at 1. Otherwise the longer side decides: size 100 for a
            // drawing of 400 by 200 gives 0.25.
            return drawing.Render(size == 0 ? 1 : (float)size / Math.Max(drawing.Width, drawing.Height));
        }).ToArray();

        // Shelves from left to right; each drawing stands on one ground, in turns.
        var places = new SKPointI[pictures.Length];
        int x = Gap, y = Gap, shelf = 0;
        for (var i = 0; i < pictures.Length; i++)
        {
            // The old y and shelf are read before the tuple replaces them. Without x > Gap, a
            // picture too wide for the sheet would leave an empty shelf above itself.
            if (x > Gap && x + pictures[i].Width + Gap > Wide) (x, y, shelf) = (Gap, y + shelf + Label + Gap, 0);
            places[i] = new(x, y);
            x += Math.Max(pictures[i].Width, 64) + Gap;
            shelf = Math.Max(shelf, pictures[i].Height);
        }

        using var sheet = new SKBitmap(Wide, y + shelf + Label + Gap);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        canvas.Clear(new SKColor(0xb8, 0xbc, 0xd8));
        for (var i = 0; i < pictures.Length; i++)
        {
            using var ground = new SKPaint { Color = Grounds[i % Grounds.Length] };
            canvas.DrawRect(places[i].X - 4, places[i].Y - 4, pictures[i].Width + 8, pictures[i].Height + 8, ground);
            canvas.DrawBitmap(pictures[i], places[i], SKSamplingOptions.Default);
            canvas.DrawText(Path.GetFileNameWithoutExtension(files[i]), places[i].X - 4, places[i].Y + pictures[i].Height + Label,
                SKTextAlign.Left, font, ink);
        }
        using var file = File.Create(output);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Console.WriteLine($"{files.Length} drawings in {output}, {sheet.Width}x{sheet.Height}");
    }
}
