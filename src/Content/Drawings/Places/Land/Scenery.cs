/*
 * Paints the props and surfaces that several pictures share, either straight onto the given Sketch
 * or as path text for others to paint. Evenly feeds the gradient paints, Solid and Rod lay
 * contour, body and light in that order, and Many joins pieces of a path. Houses, lamps, posts and
 * ferns are drawn in units of their own inside Put, which gives them place and size, and the order
 * of calls decides what covers what. Whatever looks strewn comes from a seeded Random and so
 * repeats.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>What more than one of the themes is built from.</summary>
static class Scenery
{
    public const string Lamplight = "#ffb455", Flame = "#fff3c4";

    /// <summary>A paint that runs evenly through its colours from one height to another.</summary>
    public static string Down(Sketch s, double from, double to, params string[] colours) =>
        s.Gradient(0, from, 0, to, Evenly(colours));

    public static string Across(Sketch s, double from, double to, params string[] colours) =>
        s.Gradient(from, 0, to, 0, Evenly(colours));

    /// <summary>The paint of something round that stands upright: a rim of light, its colour, two steps of shade.</summary>
    public static string Turned(Sketch s, double left, double right, Ramp ramp) => s.Gradient(left, 0, right, 0,
        "0.04 " + ramp.Ground, "0.1 " + ramp.Light, "0.2 " + ramp.Light, "0.23 " + ramp.Ground, "0.58 " + ramp.Ground,
        "0.61 " + ramp.Shade, "0.84 " + ramp.Shade, "0.87 " + Mix(ramp.Shade, ramp.Line, 0.45));

    /// <summary>
    /// Three colours get the stops 0, 0.5 and 1, four get 0, 0.33, 0.67 and 1. At least two are
    /// needed, since one alone would divide zero by zero.
    /// </summary>
    static string[] Evenly(string[] colours) => [.. colours.Select((colour, i) => $"{i / (colours.Length - 1.0):0.##} {colour}")];

    /// <summary>A shape with a contour of the given weight, and with what lies within it.</summary>
    public static void Solid(Sketch s, string path, string paint, double ink = 0, Action? within = null)
    {
        if (ink > 0)
            s.Outline([path], ink);
        // Again is used when the same path also serves as contour or as clip, Fill when it is
        // drawn just once. What lies within comes after the paint, or it would be covered.
        if (ink > 0 || within is not null)
            s.Again(path, paint, 0, 0);
        else
            s.Fill(path, paint);
        if (within is not null)
            s.Within(path, within);
    }

    /// <summary>A rod, a beam or a rope, with its contour and a line of light.</summary>
    public static void Rod(Sketch s, string path, double width, Ramp ramp, double ink = 3)
    {
        // The contour is a wider line underneath, so half of ink shows on each side: a width of
        // 6.5 with ink 2.4 gives 8.9, or 1.2 a side.
        if (ink > 0)
            s.Line(path, Sketch.Ink, width + ink);
        s.Line(path, ramp.Shade, width);
        // A shift of 0.16 both ways is 0.23 of the width along the diagonal; with half of 0.55
        // that makes 0.5, so the stripe reaches the rim but does not pass it. The line of light
        // works out alike, with 0.42 and 0.08.
        s.Group($"translate({N(-width * 0.16)} {N(-width * 0.16)})", () => s.Line(path, ramp.Ground, width * 0.55));
        s.Group($"translate({N(-width * 0.3)} {N(-width * 0.3)})", () => s.Line(path, ramp.Light, width * 0.16, 0.8));
    }

    /// <summary>
    /// The middle of a quadratic curve lies halfway to its control point, so that point hangs twice
    /// as low: a sag of 20 puts it 40 down and the curve 20 down.
    /// </summary>
    public static string Sag(Spot from, Spot to, double by) =>
        $"M{N(from.X)} {N(from.Y)}Q{N((from.X + to.X) / 2)} {N((from.Y + to.Y) / 2 + by * 2)} {N(to.X)} {N(to.Y)}";

    /// <summary>
    /// The same curve as Sag, solved for one point, so that things hung here touch the rope: at a
    /// share of 0.5 it lies by lower than the straight line, at 0.25 three quarters of that.
    /// </summary>
    public static Spot OnSag(Spot from, Spot to, double by, double share) =>
        (double.Lerp(from.X, to.X, share), double.Lerp(from.Y, to.Y, share) + by * 4 * share * (1 - share));

    /// <summary>An opening with a round head, from the middle of its sill.</summary>
    public static string Archway(double x, double y, double width, double height) =>
        $"M{N(x - width / 2)} {N(y)}v{N(width / 2 - height)}a{N(width / 2)} {N(width / 2)} 0 0 1 {N(width)} 0V{N(y)}Z";

    public static string Slab(double x, double y, double width, double height) =>
        $"M{N(x)} {N(y)}h{N(width)}v{N(height)}h{N(-width)}Z";

    /// <summary>
    /// The pieces are joined with nothing between them, so each must begin with a command of its
    /// own; a count of 0 gives an empty path.
    /// </summary>
    public static string Many(int count, Func<int, string> path) => string.Concat(Enumerable.Range(0, count).Select(path));

    /// <summary>Lit windows in a row, with one glow for all.</summary>
    public static void Panes(Sketch s, double x, double y, double width, double height, int count = 1, double apart = 0)
    {
        var middle = x + apart * (count - 1) / 2;
        Haze(s, middle, y - height / 2, width * 2.4 + apart * count / 2, height * 1.7, Lamplight, 0.55);
        var panes = Many(count, i => Archway(x + i * apart, y, width, height));
        // This thick line is the frame: the panes painted next cover its inner half, and the bars
        // go on top of them.
        s.Line(panes, "#3a2848", width * 0.26);
        s.Fill(panes, Down(s, y - height, y, "#ffbb5c", Flame));
        s.Line(Many(count, i => $"M{N(x + i * apart)} {N(y)}v{N(-height)}m{N(-width / 2)} {N(height * 0.52)}h{N(width)}"),
            "#8a4e40", width * 0.1);
    }

    /// <summary>The shore of something poured on level ground: seen from low down, its tongues are long and flat.</summary>
    public static string Spill(int seed, double x, double y, double rx, double ry)
    {
        var random = new Random(seed);
        // Kept in an array because Halfway reads each point more than once, and its random reach
        // must stay the same.
        Spot[] shore = [.. Enumerable.Range(0, 14).Select(i =>
        {
            // Even points are long tongues, odd ones bays. Heights come from i alone: points 0 and
            // 13 lie in front at ry, 6 and 7 at the back at -0.85 ry, so both sides stay level.
            double angle = (i + 0.5) * Math.Tau / 14, reach = i % 2 == 0 ? random.Between(1, 1.35) : random.Between(0.5, 0.8);
            return (x + Math.Sin(angle) * reach * rx, y + (Math.Abs(i - 6.5) / 3.25 - 1) * ry);
        })];
        string Halfway(int i) => $"{N((shore[i].X + shore[(i + 1) % 14].X) / 2)} {N((shore[i].Y + shore[(i + 1) % 14].Y) / 2)}";
        // The points only pull the curve, which passes through the middles between them; starting
        // between points 13 and 0 lets the last piece end where the first began.
        return $"M{Halfway(13)}{Many(14, i => $"Q{N(shore[i].X)} {N(shore[i].Y)} {Halfway(i)}")}Z";
    }

    /// <summary>
    /// Two half arcs, since a single arc that ends where it starts draws nothing.
    /// </summary>
    public static string Hoop(double x, double y, double rx, double ry) =>
        $"M{N(x - rx)} {N(y)}a{N(rx)} {N(ry)} 0 1 0 {N(rx * 2)} 0a{N(rx)} {N(ry)} 0 1 0 {N(-rx * 2)} 0Z";

    /// <summary>A puddle that holds the sky, with the ring of a last drop.</summary>
    public static void Puddle(Sketch s, double x, double y, double reach, string far, string near, double opacity = 1) =>
        s.Faint(opacity, () =>
    {
        var shore = Spill((int)x, x, y, reach, reach * 0.19);
        s.Again(shore, Sketch.Ink, 0, -reach * 0.02, 0.6);
        Solid(s, shore, Down(s, y - reach * 0.2, y + reach * 0.2, far, near), 0, () =>
        {
            s.Fill(Streak(x - reach * 0.3, y - reach * 0.06, reach * 0.4, 3)
                + Streak(x - reach * 0.2, y + reach * 0.04, reach * 0.2, 2), "#ffffff", 0.5);
            s.Line(Many(2, i => Hoop(x + reach * 0.3, y + 2, reach * 0.1 * (i + 1), reach * 0.022 * (i + 1))), "#ffffff", 1, 0.5);
        });
    });

    /// <summary>Some stones of a wall, the rest left to the eye.</summary>
    public static void Masonry(Sketch s, int seed, double x, double y, double width, double height, double course, Ramp stone)
    {
        var random = new Random(seed);
        // Light and dark stones draw on the same random sequence one after the other and so fall
        // in different places. A wall of 330 by 200 with courses of 20 gets 66000 / 400 / 11 = 15
        // of each.
        foreach (var (colour, opacity) in ((string, double)[])[(stone.Light, 0.3), (stone.Line, 0.3)])
            s.Line(Many((int)(width * height / course / course / 11), _ =>
                $"M{x + random.Between(0, width):0} {N(y + random.Next((int)(height / course) + 1) * course)}" +
                $"h{course * random.Between(0.6, 1.3):0}"), colour, course * 0.66, opacity);
    }

    /// <summary>A timbered house of about 130 by 100, its gable to the light.</summary>
    public static void Cottage(Sketch s, double x, double y, double size, Ramp wall, Ramp roof, double ink = 2) =>
        Put(s, x, y, size, () =>
    {
        const string Gable = "M-52 0V-48L-20-90 12-48V0Z", Side = "M12 0V-50H66V-3Z",
            Roof = "M-20-98Q12-92 46-95Q56-62 78-46Q46-40 18-42Q-6-60-20-98Z",
            Verge = "M-20-98Q-34-62-63-44L-58-39Q-32-58-20-85Q-8-58 14-38L20-43Q-6-60-20-98Z", Chimney = "M26-88V-110H38V-88Z";
        // The house is scaled as a whole, so ink is divided by size to keep its weight; Abs keeps
        // it positive for a negative size.
        if (ink > 0)
            s.Outline([Gable, Side, Roof, Verge, Chimney], ink / Math.Abs(size));
        // Stops only 2 apart make a hard edge down the middle of the chimney, between a lit face
        // and a shaded one.
        s.Fill(Chimney, Across(s, 31, 33, wall.Ground, wall.Shade));
        s.Fill("M24-113H40V-108H24Z", roof.Shade);
        s.Fill(Side, Down(s, -44, -24, wall.Line, wall.Shade));
        s.Fill(Gable, Down(s, -84, -40, wall.Shade, wall.Ground));
        s.Line("M-50-1V-46H10V-1M-50-3H10L64-5V-42M-50-34-39-46M10-34-1-46M38-42V-5", wall.Line, 2.4);
        Solid(s, Roof, Down(s, -98, -42, roof.Ground, roof.Shade), 0, () =>
        {
            s.Line(Many(4, row => $"M{-20 + row * 3} {-85 + row * 11}" + Many(10, _ => "q4.5 5 9 0")), roof.Line, 1, 0.55);
            s.Line("M-20-97Q12-91 46-94", roof.Light, 3, 0.8);
        });
        s.Fill(Verge, roof.Line);
        s.Line("M-20-98Q-34-62-63-44", roof.Light, 1.8);
        Panes(s, -33, -14, 12, 21, 2, 26);
        Panes(s, -20, -53, 9, 14);
        Panes(s, 26, -15, 9, 17, 2, 25);
    });

    /// <summary>A round lantern of ribbed paper that hangs from the given spot.</summary>
    public static void PaperLamp(Sketch s, double x, double y, double size, string paper = "#ff8a48") => Put(s, x, y, size, () =>
    {
        Light(s, 0, 42, 130, "#ff9060", 0.55);
        Light(s, 0, 42, 76, Flame, 0.7);
        const string Body = "M-13 12C-42 20-42 66-13 74H13C42 66 42 20 13 12Z";
        s.Line("M0 0V10M0 78V90", Sketch.Ink, 2.4);
        Solid(s, Body, s.Glow(-3, 46, 42, "0.1 #fffdea", "0.5 #ffd980", "1 " + paper), 3.4, () =>
            s.Line("M-8 12C-28 24-28 62-8 74M8 12C28 24 28 62 8 74M-3 12C-10 24-10 62-3 74M3 12C10 24 10 62 3 74",
                paper, 1.2, 0.6));
        Solid(s, "M-13 7H13V14Q0 17-13 14ZM-12 72Q0 75 12 72V79H-12Z", "#6a3a48", 3);
        Solid(s, "M-2 88H2L5 112Q0 115-5 112Z", "#e8585c", 2.6);
    });

    /// <summary>A lamp of iron and glass, from its foot.</summary>
    public static void CageLamp(Sketch s, double x, double y, double size, Ramp iron, double glow = 0.7) =>
        Put(s, x, y, size, () =>
    {
        Light(s, 0, -30, 140, "#ff9c60", glow * 0.8);
        Light(s, 0, -30, 64, Flame, glow);
        Solid(s, "M-13-6-21-52H21L13-6Z", s.Glow(0, -26, 32, "0.2 #fffdea", "0.6 #ffdc86", "1 #ffa048"), 4);
        s.Line("M-6-6-10-52M6-6 10-52", iron.Line, 1.8);
        Solid(s, "M-27-50Q-10-60-5-74H5Q10-60 27-50ZM-15-8H15L8 2H-8ZM0-86 4-78 0-72-4-78Z", Turned(s, -24, 24, iron), 3);
    });

    /// <summary>A round post with a sawn top and a few turns of rope.</summary>
    public static void Bollard(Sketch s, double x, double y, double size, Ramp wood, Ramp rope, double height = 120) =>
        Put(s, x, y, size, () =>
    {
        // In the post's own units: at size 0.5 it is 5.2, which comes out as 2.6 in the picture,
        // so small posts keep a firm contour.
        var ink = 2 + 1.6 / size;
        Solid(s, $"M-22 0V{N(-height)}A22 8 0 0 1 22 {N(-height)}V0A22 8 0 0 1-22 0Z", Turned(s, -22, 22, wood), ink, () =>
            s.Fill(Curve.Strand($"-6,{N(-height)},2 -8,{N(-height / 2)},2 -5,-8,0") + Curve.Strand("9,-60,0 11,-20,2 9,8,2"),
                wood.Line, 0.6));
        s.Oval(0, -height, 22, 8, wood.Light);
        s.Oval(0, -height, 13, 4.4, wood.Ground, 0.6);
        for (var turn = 0; turn < 3; turn++)
            Rod(s, $"M-22 {N(26 - height + turn * 8)}q22 13 44 0", 6.5, rope, 2.4);
    });

    /// <summary>Bent blades and bulrushes from one root.</summary>
    public static void Rushes(Sketch s, int seed, double x, double y, double height, double lean, int count, Ramp blade,
        Ramp head, double ink = 3)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            double root = x + random.Between(-0.14, 0.14) * height, high = height * random.Between(0.5, 1),
                aside = (lean + random.Between(-0.36, 0.36)) * high, wide = height * 0.036;
            // The stems numbered 1, 5, 9 and so on become bulrushes, so a count of 1 has none.
            if (i % 4 == 1)
            {
                Spot tip = (root + aside * 0.5, y - height * random.Between(0.8, 1.05));
                Rod(s, $"M{N(root)} {N(y)}Q{N(root + aside * 0.1)} {N(y - high * 0.5)} {N(tip.X)} {N(tip.Y)}",
                    wide * 0.3, blade, ink);
                Put(s, tip.X, tip.Y, height / 380, () =>
                {
                    s.Line("M0-20V-62", Sketch.Ink, 2);
                    Solid(s, "M-7 4V-38A7 8 0 0 1 7-38V4A7 8 0 0 1-7 4Z", Turned(s, -7, 7, head), ink);
                }, aside / high * 40);
                continue;
            }
            // Each triple is x, y and width: the blade is widest at six tenths of its height and
            // runs out to 0 at the tip.
            var spine = $"{N(root)},{N(y)},{N(wide * 0.7)} {N(root + aside * 0.25)},{N(y - high * 0.6)},{N(wide)} " +
                $"{N(root + aside)},{N(y - high)},0";
            // Runs from 0 to just under 1 in the order of painting: later blades lie in front, are
            // darker and gleam less. Without the cast the division would give 0 each time.
            var front = (double)i / count;
            Solid(s, Curve.Strand(spine), Down(s, y - height, y, Mix(blade.Ground, blade.Shade, front), blade.Line), ink);
            s.Fill(Curve.Gleam(spine, 0.35, 0.98, 0.36, 0.45), blade.Light, 0.7 - front * 0.3);
        }
    }

    /// <summary>A trunk, a root or a bough along its spine, with furrows that follow it.</summary>
    public static Pieces Bough(this Pieces wood, string spine, double shade, int furrows = 10) =>
        wood.Lock(spine, shade: shade).Within((s, bark) =>
        {
            // The seed is the sum of the spine's characters, so a bough keeps its furrows from run
            // to run, which a string's hash code would not ensure.
            var random = new Random(spine.Sum(letter => letter));
            string Marks(int count, double width, double left, double right) => Many(count, _ =>
            {
                // A mark ends at 0.78 + 0.22 = 1 at the latest, so none runs past the end of the
                // spine.
                var from = random.Between(0, 0.78);
                return Curve.Gleam(spine, from, from + random.Between(0.12, 0.22), width, random.Between(left, right));
            });
            s.Fill(Marks(furrows / 2, 0.16, -0.3, 0.7), bark.Ramp.Shade, 0.7);
            s.Fill(Marks(furrows / 2, 0.1, -0.85, -0.3), bark.Ramp.Light, 0.4);
            s.Fill(Marks(furrows, 0.03, -0.8, 0.8), bark.Ramp.Line, 0.7);
        });

    /// <summary>A frond that rolls over to the side.</summary>
    public static void Fern(Sketch s, double x, double y, double size, double turn, Ramp green) => Put(s, x, y, size, () =>
        s.Stamp("fern" + green.Ground, () =>
        {
            const string Stalk = "0,0 14,-90 56,-170 124,-208";
            // Fifteen leaves sit from 0.14 to 0.98 along the stalk. The sine makes them about 37
            // long at the foot, 58 near the middle and 16 at the tip, while their spread to either
            // side narrows from 72 to 36.
            string Side(int side) => Many(15, i => Leaf(Curve.Along(Stalk, 0.14 + i * 0.06), 58 * Math.Sin(0.7 + i * 0.155),
                -88 + i * 4.8 + side * (72 - i * 2.6), 0.24));
            Solid(s, Side(1), Down(s, -220, 0, green.Ground, green.Shade, green.Line), 3);
            Solid(s, Side(-1), Down(s, -220, 0, green.Light, green.Ground, green.Shade), 3);
            s.Line(Curve.Open(Stalk), green.Light, 1.6, 0.7);
        }), turn);

    /// <summary>Tufts of grass over a plain, as high as <paramref name="height"/> at its near end.</summary>
    public static void Meadow(Sketch s, Plain plain, int seed, double top, int count, double height, string colour,
        Func<Spot, bool> grows)
    {
        var random = new Random(seed);
        // A lazy sequence that shares random with the loop below, so it must be run through just
        // once. The power of 1.5 crowds the tufts towards top, where the ground is far: 0.25
        // becomes 0.125. Spots that grows refuses are not replaced.
        var spots = Enumerable.Range(0, count)
            .Select(_ => (X: random.Between(0, Width), Y: double.Lerp(top, Height, Math.Pow(random.NextDouble(), 1.5))));
        foreach (var (x, y) in spots.Where(grows))
            Put(s, x, y, plain.Size(y) * random.Between(0.6, 1.2) * (random.Next(2) * 2 - 1),
                () => s.Stamp("tuft" + colour, () => s.Fill(Tuft(random, 0, 0, height, 6), colour)));
    }

    /// <summary>The nearest ground sinks into shade, so that cards and text stand out from it.</summary>
    public static void Dusk(Sketch s, double from, string colour, double strength) =>
        s.Fill(Slab(0, from, Width, Height - from),
            Down(s, from, Height, colour + " 0", colour + " 0.35", colour + " 1"), strength);
}
