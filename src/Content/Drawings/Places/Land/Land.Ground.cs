/*
 * Draws the land itself: hills, plains, water, stones and puddles. Ridge and Mountain choose
 * colours and proportions and leave the shape to Summit, while Ground and Ripples scatter the flat
 * marks that Streaks builds. Some methods paint at once; Streaks and Spill only return a path for
 * the caller to fill. Shapes come from seeded randomness, and a Random is handed on from step to
 * step, so an added, dropped or reordered draw changes what follows it.
 */
namespace Nivra.Content;

static partial class Land
{
    /// <summary>A chain of hills or mountains from edge to edge, fading into mist at its foot.</summary>
    public static void Ridge(Sketch s, int seed, double y, double height, string top, string foot, double sharpness = 0,
        int peaks = 7)
    {
        var random = new Random(seed);
        // Lit and shaded tones end in the same mix at the foot, so both faces dissolve into one
        // mist there.
        string Tone(string colour) =>
            s.Down(y - height, y, "0.2 " + colour, "1 " + Mix(top, foot, 0.8));
        string shade = Tone(top), lit = Tone(Mix(Mix(top, foot, 0.3), "#ffffff", 0.04 + sharpness * 0.1));
        // A band below the chain closes the gaps between the mountains. It starts 1 above their
        // foot line so that no seam shows.
        s.Fill($"M-20 {N(y - 1)}H740v{N(height * 2)}H-20Z", lit);
        // One more summit than peaks, from edge to edge. A shift of at most 0.35 of a step keeps
        // neighbours at least 0.3 of a step apart. peaks must be 1 or more.
        var summits = Enumerable.Range(0, peaks + 1)
            .Select(i => (X: Width * (i + random.Between(-0.35, 0.35)) / peaks, High: height * random.Between(0.4, 1)));
        // The highest go first, so lower ones stand in front of them. The list also settles the
        // places and heights before Summit starts to draw from the same Random.
        foreach (var (x, high) in summits.OrderByDescending(summit => summit.High).ToList())
        {
            // Half the width of the foot. The floor of 1.3 steps makes neighbours overlap; above
            // it, a height of 100 reaches 260 when smooth and 120 at a sharpness of 1.
            var reach = Math.Max(Width / peaks * 1.3, high * (2.6 - sharpness * 1.4));
            Summit(s, random, x, y, reach, high, lit, shade, sharpness);
        }
    }

    /// <summary>One mountain with a lit and a shaded face, and with snow if that has a colour.</summary>
    public static void Mountain(Sketch s, double x, double y, double reach, double height, string lit, string shade, string foot,
        int seed = 1, string snow = "")
    {
        string Tone(string colour) => s.Down(y - height, y, "0.25 " + colour, "1 " + foot);
        // An empty snow colour becomes null, which is what makes Summit leave out the cap.
        Summit(s, new Random(seed), x, y, reach, height, Tone(lit), Tone(shade), 1,
            snow == "" ? null : (Tone(snow), Tone(Mix(shade, snow, 0.38))));
    }

    /// <summary>
    /// Roughens eleven corners into a body, fills it with the lit tone and lays shade, snow and a
    /// last light patch inside it. A sharpness of 0 gives a soft hill with faint shading, 1 a
    /// jagged peak with full contrast.
    /// </summary>
    static void Summit(Sketch s, Random random, double x, double y, double reach, double height, string lit, string shade,
        double sharpness, (string Lit, string Shade)? snow = null)
    {
        // Places are shares of reach and height, measured from the middle of the foot: At(0, 1) is
        // the summit, At(-1, 0) the left end.
        Spot At(double aside, double up) => (x + aside * reach, y - up * height);
        // blunt lifts the shoulders towards the summit: the corner at -0.1 stands at 0.88 of the
        // height when sharp and at 0.97 when smooth.
        double blunt = 1 - sharpness, left = random.Between(0.5, 0.68) + blunt * 0.1, right = random.Between(0.48, 0.7);
        Spot[] corners = [At(-1, 0), At(-0.62, 0.26), At(-0.38, left - 0.04), At(-0.27, left + blunt * 0.14),
            At(-0.1, 0.88 + blunt * 0.09), At(0, 1), At(0.12, 0.86 + blunt * 0.1), At(0.26, right + blunt * 0.2),
            At(0.36, right + 0.02 + blunt * 0.06), At(0.64, 0.24), At(1, 0)];
        var body = Polygon(Rugged(random, 0.04 + sharpness * 0.09, 2, corners));
        // The dark side below a top: a wavering edge runs down to the foot and the area to its
        // right is closed. With far beyond reach it is closed from above the top, so everything to
        // the right is covered; otherwise its outer edge starts 42% down and leaves a narrow
        // wedge.
        string Flank(Spot top, double far)
        {
            double drop = y - top.Y;
            return Polygon([.. Rugged(random, 0.2, 2, top, (top.X - drop * 0.07, top.Y + drop * 0.22),
                (top.X + drop * 0.14, top.Y + drop * 0.46), (top.X + drop * 0.02, top.Y + drop * 0.7), (top.X + drop * 0.3, y)),
                (top.X + far, y), far > reach ? (top.X + far, top.Y - 9) : (top.X + far * 0.4, top.Y + drop * 0.42)]);
        }
        // At 1.1 times the reach the main shade passes the right foot; the clipping to the body
        // trims it.
        var dark = Flank(corners[5], reach * 1.1);
        // Two smaller wedges break up the lit side, on sharper mountains only. Joining them to the
        // main shade lets one fill serve here and again on the snow.
        if (sharpness > 0.3)
            dark += Flank(corners[2], height * 0.34) + Flank(At(random.Between(-0.2, -0.1), 0.6), height * 0.26);
        s.Fill(body, lit);
        s.Within(body, () =>
        {
            s.Fill(dark, shade, 0.6 + sharpness * 0.4);
            if (snow is { } white)
            {
                // The snow line zigzags from -0.75 to 0.75 of the reach: even points end high, odd
                // ones hang down as tongues. The cap is closed above the summit, so the body
                // decides its upper edge.
                var edge = Enumerable.Range(0, 19)
                    .Select(i => At(i / 12.0 - 0.75, i % 2 == 0 ? random.Between(0.46, 0.62) : random.Between(0.2, 0.42)));
                var cap = Polygon([.. Rugged(random, 0.16, 1, edge), At(1, 1.1), At(-1, 1.1)]);
                s.Again(cap, white.Lit);
                // Reusing the same dark path makes the shadow run on without a break from rock to
                // snow.
                s.Within(cap, () => s.Fill(dark, white.Shade));
            }
            // A lighter patch within the shaded side. Its opacity grows with sharpness and is 0 on
            // a smooth hill.
            s.Fill(Polygon(Rugged(random, 0.14, 2, corners[8], At(0.24, right * 0.6), At(0.3, 0.1), At(0.42, right * 0.4),
                corners[8])), snow?.Lit ?? lit, 0.4 * sharpness);
        });
    }

    /// <summary>Open ground with swells and patches of light that grow towards the viewer.</summary>
    public static void Ground(Sketch s, double y, string top, string bottom, double wave = 14, int seed = 3)
    {
        var random = new Random(seed);
        // Seven points from -20 to 742, each up to wave above or below y. They stay between the
        // fixed corners at -30 and 750, so the line never turns back.
        var line = string.Join(' ', Enumerable.Range(0, 7)
            .Select(i => $"{N(-20 + i * 127)},{N(y + random.Between(-wave, wave))}"));
        var path = Curve.Closed($"-30,{N(y)}! {line} 750,{N(y)}! 750,1300! -30,1300!");
        s.Fill(path, s.Down(y, Height, top, bottom));
        s.Within(path, () =>
        {
            // The outline, shifted down by 2 and clipped to the ground, leaves a thin light rim
            // along the horizon.
            s.At(0, 2, () => s.Line(path, "#ffffff", 3, 0.18));
            s.Fill(Streaks(random, y, Height, 26, 150, 22), bottom, 0.16);
            s.Fill(Streaks(random, y, Height, 30, 110, 14), top, 0.2);
        });
    }

    /// <summary>Still water with ripples that grow towards the viewer.</summary>
    public static void Water(Sketch s, double y, string far, string near, string gleam)
    {
        // The colour is 60% of the way to near after only 35% of the depth, so the far water
        // changes fastest.
        s.Fill($"M0 {N(y)}H{Width}V{Height}H0Z", s.Down(y, Height, "0 " + far, "0.35 " + Mix(far, near, 0.6), "1 " + near));
        Ripples(s, y, Height, near, gleam);
    }

    /// <summary>
    /// Three passes, from broad dark marks to short bright ones. The fixed seed gives the same
    /// pattern for the same top and bottom, and no water is filled in, so it can lie on another
    /// surface.
    /// </summary>
    public static void Ripples(Sketch s, double top, double bottom, string dark, string gleam)
    {
        var random = new Random(5);
        s.Fill(Streaks(random, top, bottom, 50, 150, 11), dark, 0.2);
        s.Fill(Streaks(random, top, bottom, 60, 110, 6), gleam, 0.14);
        s.Fill(Streaks(random, top, bottom, 50, 50, 3), gleam, 0.4);
    }

    /// <summary>Flat marks on a plain: small and close together far away, of the given size at its near end.</summary>
    public static string Streaks(Random random, double top, double bottom, int count, double reach, double thickness) =>
        Many(count, _ =>
        {
            // The power crowds marks towards the far end: a draw of 0.5 becomes 0.29, which puts
            // the mark 29% of the way down at 0.43 of full size, before the random factor.
            double near = Math.Pow(random.NextDouble(), 1.8), size = (0.2 + near * 0.8) * random.Between(0.6, 1.2);
            return Streak(random.Between(0, Width), double.Lerp(top + 3, bottom, near), reach * size, thickness * size);
        });

    /// <summary>What stands at a waterline, once more upside down.</summary>
    public static void Mirrored(Sketch s, double waterline, double opacity, Action draw) =>
        s.Faint(opacity, () => s.Group($"translate(0 {N(waterline * 2)}) scale(1 -1)", draw));

    /// <summary>The broken path that a light lays on water or wet stone.</summary>
    public static void Glitter(Sketch s, double x, double y, double width, double length, string colour, double strength = 0.8,
        int seed = 1)
    {
        var random = new Random(seed);
        s.Haze(x, y + length * 0.36, width * 1.1, length * 0.62, colour, strength * 0.5);
        // One row for every 7 units, but at least 4 and at most 34: a length of 70 gives 10.
        var rows = (int)Math.Clamp(length / 7, 4, 34);
        s.Fill(Many(rows, row =>
        {
            // Rows lie closer together at the far end and stray further sideways as t grows: of
            // ten, the first sits at 2% of the length and the last at 94%.
            var t = Math.Pow((row + 0.5) / rows, 1.25);
            return Streak(x + random.Between(-0.4, 0.4) * width * (0.3 + t), y + t * length,
                width * random.Between(0.25, 0.75), length / rows * random.Between(0.35, 0.75));
        }), s.Down(y, y + length, $"0 {colour} 1", $"0.5 {colour} 0.6", $"1 {colour} 0.05"), strength);
    }

    /// <summary>A stone of any size, standing on its foot; where it lies decides how it is broken.</summary>
    public static void Rock(Sketch s, double x, double y, double size, Ramp stone, double outline = 5) => s.At(x, y, size, () =>
    {
        // The seed comes from the place alone, so a moved stone changes its shape while a resized
        // one keeps it.
        var random = new Random((int)(x * 7 + y * 13));
        Spot Near(double dx, double dy) => (dx + random.Between(-6, 6), dy + random.Between(-5, 5));
        // The corners are fixed once and shared by the faces below, so that these meet without
        // gaps. Each call of Near draws anew.
        Spot left = Near(-54, -22), shoulder = Near(-34, -50), top = Near(0, -62), back = Near(32, -52), right = Near(52, -22),
            brow = Near(-20, -34), nose = Near(14, -38), toe = (random.Between(4, 22), 8);
        var body = Polygon((-52, 0), left, shoulder, top, back, right, (56, 0), toe, (-28, 6));
        s.Footing(4, 3, 60, 0.34);
        if (outline > 0)
            s.Outline([body], outline / Math.Abs(size));
        // The body is a full base coat; the faces then go over it, shade to the right and light on
        // top, so a sliver between them shows stone and no background.
        s.Fill(body, s.Down(-50, 10, stone.Ground, Mix(stone.Ground, stone.Shade, 0.7)));
        s.Fill(Polygon(nose, back, right, (56, 0), toe, Near(22, -16)), stone.Shade);
        s.Fill(Polygon(right, (56, 0), toe, Near(34, -10)), stone.Line, 0.35);
        s.Fill(Polygon(shoulder, top, back, nose, brow, left), Mix(stone.Ground, stone.Light, 0.45));
        s.Fill(Polygon(brow, (-28, 6), Near(-12, -12)), stone.Shade, 0.6);
        s.Line(Polyline(left, brow, nose) + Polyline((shoulder.X + 1, shoulder.Y + 2), (top.X, top.Y + 2)),
            stone.Light, 1.3, 0.75);
        s.Line(Polyline(Rugged(random, 0.3, 2, nose, Near(0, -10))), stone.Line, 1.1, 0.6);
    });

    /// <summary>The shore of something poured on level ground: seen from low down, its tongues are long and flat.</summary>
    public static string Spill(int seed, double x, double y, double rx, double ry)
    {
        var random = new Random(seed);
        Spot[] shore = [.. Enumerable.Range(0, 14).Select(i =>
        {
            // Even points reach out beyond rx and odd ones stay well inside, which makes the
            // tongues. Heights run in equal steps from the near edge to the far one and back, so
            // points i and 13 - i lie level.
            double angle = (i + 0.5) * Math.Tau / 14, reach = i % 2 == 0 ? random.Between(1, 1.35) : random.Between(0.5, 0.8);
            return (x + Math.Sin(angle) * reach * rx, y + (Math.Abs(i - 6.5) / 3.25 - 1) * ry);
        })];
        // The shore passes through the midpoints between neighbours and only bends towards the
        // points themselves, which keeps it smooth. The remainder joins point 13 to point 0, where
        // the path starts and ends.
        string Halfway(int i) => $"{N((shore[i].X + shore[(i + 1) % 14].X) / 2)} {N((shore[i].Y + shore[(i + 1) % 14].Y) / 2)}";
        return $"M{Halfway(13)}{Many(14, i => $"Q{N(shore[i])} {Halfway(i)}")}Z";
    }

    /// <summary>A puddle that holds the sky, with the ring of a last drop.</summary>
    public static void Puddle(Sketch s, double x, double y, double reach, string far, string near, double opacity = 1) =>
        s.Faint(opacity, () =>
    {
        // The shape depends on the whole part of x, so puddles with the same x share one outline.
        var shore = Spill((int)x, x, y, reach, reach * 0.19);
        s.Again(shore, Ink, 0, -reach * 0.02, 0.6);
        s.Inked(shore, s.Down(y - reach * 0.2, y + reach * 0.2, far, near), 0, () =>
        {
            s.Fill(Streak(x - reach * 0.3, y - reach * 0.06, reach * 0.4, 3)
                + Streak(x - reach * 0.2, y + reach * 0.04, reach * 0.2, 2), "#ffffff", 0.5);
            // Two flat rings around one middle, the second twice as large as the first.
            s.Line(Many(2, i => Disc(x + reach * 0.3, y + 2, reach * 0.1 * (i + 1), reach * 0.022 * (i + 1))), "#ffffff", 1, 0.5);
        });
    });

    /// <summary>The nearest ground sinks into shade, so that cards and text stand out from it.</summary>
    public static void Dusk(Sketch s, double from, string colour, double strength) =>
        s.Fill(Box(0, from, Width, Height - from),
            s.Down(from, Height, colour + " 0", colour + " 0.35", colour + " 1"), strength);
}
