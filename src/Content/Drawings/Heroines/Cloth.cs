/*
 * Holds the pieces of clothing that several outfits build upon: skirt, petticoat, buttons, bow and
 * star. Skirt and Buttons add to the Pieces they are given and return them, so the caller chains
 * more and calls Draw at the end; the others draw at once. Petticoat and Skirt follow the same
 * parabola, so both need the same bottom, hem, sway and depth to fit.
 */
using System.Text;

namespace Nivra.Content;

/// <summary>Constructions that many outfits share.</summary>
static class Cloth
{
    public static readonly Ramp Linen = Ramp.Of("#fffcf8");

    /// <summary>A row of lace that shows below a hem of the same measures.</summary>
    public static void Petticoat(Sketch s, double bottom, double hem, double sway = 0, double depth = 22)
    {
        // One scallop for about every 9 units of half the width: a hem of 100 gives 11. The hem
        // must be at least 9, or the next step divides zero by zero.
        var count = (int)(hem / 9);
        // Runs from right to left, since the outline arrives from its upper right corner. The lace
        // shows 16 below the skirt at the sides and a little more in the middle.
        var edge = Enumerable.Range(0, count + 1).Select(i => 1 - 2.0 * i / count)
            .Select(at => $"{N(sway + at * (hem + 3))},{N(bottom + 16 + (depth + 4) * (1 - at * at))}!");
        // The upper edge lies 24 above the bottom, where a skirt drawn afterwards hides it.
        new Pieces(Linen).Shape($"{sway - hem + 14},{bottom - 24}! {sway + hem - 14},{bottom - 24}! " +
            Curve.Scallops(string.Join(' ', edge), 0.3), 3).Draw(s, 4.4);
    }

    /// <summary>
    /// A skirt from the waist to a hem with folds, its lowest point in the middle. <paramref name="sway"/> moves the hem aside.
    /// Returns the pieces, so that borders and patterns can follow.
    /// </summary>
    public static Pieces Skirt(this Pieces pieces, double top, double waist, double bottom, double hem, int folds,
        double sway = 0, double depth = 22, Ramp? border = null, double width = 9, double lift = 0)
    {
        // The places where folds meet the hem, from left to right; there is one more of them than
        // there are folds.
        var notches = new List<Spot>();
        for (var i = 0; i <= folds; i++)
        {
            // Folds of even width look ironed.
            var even = -1 + 2.0 * i / folds + (i > 0 && i < folds ? (i * 2 % 5 - 2) * 0.24 / folds : 0);
            // With eight folds, a hem of 100 and no sway, the third notch moves from -50 to -44.
            // Shifts stay within a quarter of the spacing, so notches keep their order, and the
            // two ends don't move.
            notches.Add((sway + even * hem, bottom + depth * (1 - even * even) - (i is 0 || i == folds ? 0 : 2)));
        }
        StringBuilder edge = new(), band = new();
        // From right to left, to continue the outline that comes down the right side. The band is
        // the same line raised by lift and width.
        for (var i = folds; i >= 0; i--)
        {
            var (x, y) = notches[i];
            edge.Append($"{N(x)},{N(y)}{(i == 0 || i == folds ? "!" : "")} ");
            band.Append($"{N(x)},{N(y - lift - width)} ");
            if (i == 0)
                break;
            var (nx, ny) = notches[i - 1];
            // Halfway between two notches the hem hangs 5 lower, which rounds each fold.
            edge.Append($"{N((x + nx) / 2)},{N((y + ny) / 2 + 5)} ");
            band.Append($"{N((x + nx) / 2)},{N((y + ny) / 2 + 5 - lift - width)} ");
        }
        // The hip lies 30 percent down and has 42 percent of the flare; only 15 percent of the
        // sway reaches it.
        double hip = top + (bottom - top) * 0.3, side = waist + (hem - waist) * 0.42;
        pieces.Shape($"{N(-waist)},{N(top)}! 0,{N(top + 5)} {N(waist)},{N(top)}! " +
            $"{N(side + sway * 0.15)},{N(hip)} {edge}{N(-side + sway * 0.15)},{N(hip)}", 8);
        for (var i = 1; i < folds; i++)
        {
            var (x, y) = notches[i];
            // Where the fold would meet the waist: the sway is taken off and the rest shrunk from
            // hem to waist.
            var waistX = (x - sway) / hem * waist * 0.8;
            var wide = hem / folds * 0.62;
            // The tip of the shadow lies somewhere on the way up to the waist, differently for each fold.
            var rise = 0.45 + i * 2 % 5 * 0.11;
            // A wedge from below the hem to its tip, reach being the share of the rise it takes.
            // At a rise of 0.67, the dark inner one with 0.6 ends 0.4 of the way up.
            string Fold(double reach, double width)
            {
                double tipX = x + (waistX - x) * rise * reach, tipY = y + (top - y) * rise * reach;
                return $"{N(x - 1)},{N(y + 14)}! {N((x + tipX) / 2 - 1)},{N((y + tipY) / 2)} {N(tipX)},{N(tipY)}! " +
                    $"{N((x + tipX) / 2 + width * 0.5)},{N((y + tipY) / 2)} {N(x + width)},{N(y + 16)}!";
            }
            pieces.Shadow(Fold(1, wide)).Within((s, m) =>
                s.Fill(Curve.Closed(Fold(0.6, wide * 0.4)), m.Tone(s, ramp => ramp.Line), 0.3));
        }
        // Shade fades out above the middle and light comes in below it. The rectangle is wider
        // than the skirt and relies on Within to keep it inside.
        pieces.Within((s, material) => s.Fill($"M-400 {N(top)}H400V{N(bottom + 60)}H-400Z", s.Down(top, bottom,
            $"0 {material.Ramp.Shade} 0.55", $"0.45 {material.Ramp.Shade} 0", $"0.55 {material.Ramp.Light} 0",
                $"1 {material.Ramp.Light} 0.3")));
        if (border is not null) pieces.Border($"{band}", width, border);
        // Turned round so that the pattern runs from left to right. Without Trim the trailing
        // space would become an empty point.
        var above = string.Join(' ', $"{band}".Trim().Split(' ').Reverse());
        return pieces.Within((s, _) =>
        {
            if (s.Pattern?.Hem is { } row) s.At(0, -18, () => row(s, above));
        });
    }

    public static Pieces Buttons(this Pieces pieces, Ramp ramp, double radius, params Spot[] places) => pieces.Within((s, _) =>
    {
        foreach (var (x, y) in places)
        {
            // The dark disc is 1.3 larger all round and shows as the outline.
            s.Oval(x, y, radius + 1.3, radius + 1.3, ramp.Line);
            s.Oval(x, y, radius, radius, ramp.Ground);
            s.Oval(x - radius * 0.3, y - radius * 0.35, radius * 0.42, radius * 0.36, ramp.Light);
        }
    });

    /// <summary>A bow with its knot at a point, its ribbons hanging down.</summary>
    public static void Bow(Sketch s, double x, double y, double size, Ramp ramp, double turn = 0) =>
        s.At(x, y, size, turn, () =>
        {
            // Ribbons first, then loops, then the knot that covers where they meet. The outline is
            // divided by size because At scales it back: at 0.86 it still comes out 5.4 wide.
            new Pieces(ramp)
                .Shape("-4,2! -12,24 -20,44! -8,42 -1,48! 0,24 2,2!", 3).Shape("4,2! 12,22 22,40! 10,40 4,47! 0,24 -1,2!", 3)
                .Shape("0,0! -14,-16 -33,-17 -37,-2 -32,13 -14,10", 3).Shadow("-2,-1! -16,-4 -27,-2! -16,3")
                .Folds("-4,0,0 -14,-5,1.6 -25,-9,0")
                .Shape("0,0! 14,-16 33,-17 37,-2 32,13 14,10", 3).Shadow("2,-1! 16,-4 27,-2! 16,3")
                .Folds("4,0,0 14,-5,1.6 25,-9,0")
                .Shape("-7,-7 0,-9 7,-7 8,0 7,7 0,9 -7,7 -8,0", 2.5)
                .Draw(s, 5.4 / size);
        });

    public static void Star(Sketch s, double x, double y, double size, Ramp ramp, double turn = 0) =>
        new Pieces(ramp).Add(Shapes.Star(x, y, size, turn), size * 0.2).Draw(s, 4.4);
}
