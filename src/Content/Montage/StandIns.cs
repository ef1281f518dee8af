/*
 * Finds names that are referred to but have no drawing, and supplies something for each. The
 * constructor works out Missing and the places that can be borrowed; the action in Step uses both
 * later. A missing place becomes a name line that points to a known place, and the rest become
 * tiles in one atlas. Seed decides the place, the hue and the star, so a name keeps its look as
 * long as the list of places stays the same.
 */
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Pictures for names that the game knows and nobody has drawn yet: another place, or a tile whose colour and mark follow
/// from the name.
/// </summary>
sealed class StandIns
{
    readonly string[] places;
    readonly string output;

    /// <param name="index">Its lines name drawings.</param>
    /// <param name="used">What others name.</param>
    public StandIns(IEnumerable<string> index, IEnumerable<string> used, string output)
    {
        this.output = output;
        var words = index.Select(line => line.Split(' ')).ToArray();
        var known = words.Where(w => w[0] is "picture" or "sprite" or "name").Select(w => w[1]).ToHashSet();
        // A line "name a b" makes a known but only asks for b, so b is missing unless another line
        // declares it. Names with a sound file are left out, as they need no picture. The ordinal
        // order makes the result independent of the order of the lines.
        Missing = [.. words.Where(w => w[0] == "name").Select(w => w[2]).Concat(used)
            .Where(name => !known.Contains(name)).Distinct()
            .Where(name => !File.Exists(Path.Combine(output, "sounds", name + ".wav"))).Order(StringComparer.Ordinal)];
        places = [.. known.Where(name => name.StartsWith("places/")).Order(StringComparer.Ordinal)];
    }

    /// <summary>What nobody has drawn.</summary>
    public string[] Missing { get; }

    /// <summary>
    /// The places are listed too, because their number and order decide which one a name borrows.
    /// </summary>
    public Step Step(string code) => new("stand-ins", [code, .. Missing, .. places], () =>
    {
        if (Missing.Length == 0) return [];
        // Without any known place this stays empty, and missing places get tiles like the rest.
        var elsewhere = Missing.Where(name => places.Length > 0 && name.StartsWith("places/")).ToArray();
        return [.. elsewhere.Select(name => $"name {name} {places[Seed(name) % places.Length]}"),
            .. Atlas.Write("stand-ins", [.. Missing.Except(elsewhere).Select(name => (name, Draw(name)))], [], output)];
    });

    static uint Seed(string name) => name.Aggregate(17u, (sum, letter) => sum * 31 + letter);

    static SKBitmap Draw(string name)
    {
        var seed = Seed(name);
        // Dividing by 360 first takes the points from a part of the seed that the hue doesn't use.
        // For "a" the seed is 624: hue 264, and 4 + 1 = 5 points.
        var (hue, points) = (seed % 360, 4 + (int)(seed / 360 % 4));
        var picture = Drawing.Blank(128, 128);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("1d2051") };
        canvas.DrawRoundRect(4, 4, 120, 120, 26, 26, paint);
        using var ground = SKShader.CreateLinearGradient(new(0, 8), new(0, 120),
            [SKColor.FromHsl(hue, 62, 66), SKColor.FromHsl(hue + 20, 55, 38)], SKShaderTileMode.Clamp);
        paint.Shader = ground;
        // Inset by 5 with a radius smaller by 5, which leaves an even dark rim.
        canvas.DrawRoundRect(9, 9, 110, 110, 21, 21, paint);
        paint.Shader = null;
        using var star = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            // Corners alternate between tips at 40 and notches at 16, clockwise from the top: with
            // 5 points, (64, 24) and then about (73, 51).
            var (turn, reach) = (MathF.PI * i / points, i % 2 == 0 ? 40 : 16);
            var at = new SKPoint(64 + MathF.Sin(turn) * reach, 64 - MathF.Cos(turn) * reach);
            if (i == 0) star.MoveTo(at); else star.LineTo(at);
        }
        star.Close();
        using var path = star.Detach();
        paint.Color = SKColors.White.WithAlpha(225);
        canvas.DrawPath(path, paint);
        return picture;
    }
}
