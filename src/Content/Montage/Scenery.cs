/*
 * Paints a landscape from nothing but a name, so that the same name gives the same picture. Draw
 * turns the name into a seed, which feeds the random numbers and, where no key of the palettes
 * occurs in the name, picks the palette. It then paints from back to front with one shared paint:
 * sky, glow, light, stars and five ridges. Fill only prepares that paint, so a draw call has to
 * follow it.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>A landscape of ridges under a sky, for places that nobody has drawn yet. Its colours follow from the name.</summary>
static class Scenery
{
    /// <summary>
    /// Horizon is no drawn line but an anchor: the sky's gradient ends 80 below it, stars stay at
    /// least 60 above it, and the farthest ridge is centred 50 above it.
    /// </summary>
    const int Width = 720, Height = 1280, Horizon = 520;

    /// <summary>Sky above, sky at the horizon, the farthest ridge, the ground.</summary>
    static readonly Dictionary<string, string[]> palettes = new()
    {
        ["observatory"] = ["1d2050", "7b6fd8", "4a4f9c", "23265a"],
        ["balcony"] = ["1d2050", "7b6fd8", "4a4f9c", "23265a"],
        ["lake"] = ["16264f", "5fb3b8", "2f7486", "123047"],
        ["wood"] = ["2b4a52", "e9d58a", "5a8f66", "1f4038"],
        ["ravine"] = ["3a1d3f", "ff9a5c", "8e4052", "2a1830"],
        ["pass"] = ["3b4f93", "d8e4ff", "93a6dc", "5a6cb4"],
        ["desert"] = ["5a7fc4", "ffe3b0", "e8b07c", "a8665c"],
        ["harbour"] = ["4a86d8", "fff0d8", "a8c8f0", "5f8fd0"],
        ["city"] = ["14143a", "6a3f86", "352a62", "19173c"],
        ["edge"] = ["171a4a", "ffc0c8", "8a6cc8", "2b2966"],
    };

    public static SKBitmap Draw(string name)
    {
        // Summed by hand because string.GetHashCode differs between runs. For "a" it is 7 * 31 +
        // 97 = 314.
        var seed = name.Aggregate(7u, (sum, letter) => sum * 31 + letter);
        // Adding, dropping or reordering calls to random changes whatever is drawn after them, for
        // each name.
        var random = new Random((int)(seed % 10000));
        var key = palettes.Keys.FirstOrDefault(name.Contains) ?? palettes.Keys.ElementAt((int)(seed % palettes.Count));
        SKColor[] colours = [.. palettes[key].Select(SKColor.Parse)];
        var picture = Drawing.Blank(Width, Height);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { IsAntialias = true };

        Fill(colours[0], colours[1], 0, Horizon + 80);
        canvas.DrawRect(0, 0, Width, Height, paint);
        var light = new SKPoint(random.Next(120, 600), random.Next(150, 300));
        using (var glow = SKShader.CreateRadialGradient(light, 420, [SKColors.White.WithAlpha(120), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp))
        {
            paint.Shader = glow;
            canvas.DrawRect(0, 0, Width, Height, paint);
        }
        // With a shader set, the paint's colour would give only its opacity. Clearing it also
        // keeps Fill from disposing the glow a second time.
        paint.Shader = null;
        paint.Color = SKColors.White.WithAlpha(235);
        canvas.DrawCircle(light, 46, paint);
        for (var i = 0; i < 90; i++)
        {
            paint.Color = SKColors.White.WithAlpha((byte)random.Next(40, 190));
            canvas.DrawCircle(random.Next(Width), random.Next(Horizon - 60), .8f + random.NextSingle() * 1.6f, paint);
        }

        for (var ridge = 0; ridge < 5; ridge++)
        {
            var near = ridge / 4f;
            // Between stops at 1, so the inner mix is wholly the ridge colour from the fourth
            // ridge on; the last, with near = 1, is exactly the ground colour.
            var colour = Between(Between(colours[1], colours[2], .35f + near), colours[3], near);
            using var path = new SKPathBuilder();
            var (phase, height) = (random.NextSingle() * 9, 70 - 8 * ridge);
            // The gaps widen towards the viewer: 470, 526, 634, 794, 1006.
            var top = Horizon - 50 + ridge * (30 + ridge * 26);
            path.MoveTo(0, Height);
            // 720 is a multiple of 8, so the last point lies on the right edge.
            for (var x = 0; x <= Width; x += 8)
                path.LineTo(x, top - height * (MathF.Sin(x * .006f * (1 + ridge * .3f) + phase) + .45f * MathF.Sin(x * .017f + phase * 2)));
            path.LineTo(Width, Height);
            path.Close();
            using var shape = path.Detach();
            Fill(Between(colour, SKColors.White, .12f), colour, top - height, top + 260);
            canvas.DrawPath(shape, paint);
        }
        return picture;

        void Fill(SKColor above, SKColor below, float from, float to)
        {
            paint.Shader?.Dispose();
            // The stars leave the paint translucent, and its opacity would weaken the gradient.
            paint.Color = SKColors.Black;
            paint.Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [above, below], SKShaderTileMode.Clamp);
        }
    }

    /// <summary>
    /// Only the upper end is limited, so way must not be negative.
    /// </summary>
    static SKColor Between(SKColor a, SKColor b, float way) => new(
        (byte)(a.Red + (b.Red - a.Red) * Math.Min(1, way)), (byte)(a.Green + (b.Green - a.Green) * Math.Min(1, way)),
        (byte)(a.Blue + (b.Blue - a.Blue) * Math.Min(1, way)));
}
