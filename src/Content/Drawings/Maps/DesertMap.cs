/*
 * Paints the desert map in three passes: Far draws the sky and the glass peaks on the horizon,
 * Middle the ground and what stands on it, and Near two large dark plants in the foreground.
 * Middle works from back to front, calling Dunes, Mesas, Oasis, GlassRoad and Market in turn,
 * because later paint covers earlier paint. The passes share the inherited canvas s, the road
 * given to the base class, and the regions held in fields. Props are drawn around their own foot
 * at 0,0 with up as negative y, then set down by Place, Strew or Stamp.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// The Glass Desert: a track through dunes of beads, by the caravan market and the only oasis, to a palace gate.
/// </summary>
sealed class DesertMap() : Map("desert", 5,
    new(100, 1070, 178, 948, 348, 950, 516, 914, 620, 788, 470, 705, 300, 725, 138, 650, 225, 525, 395, 505, 470, 365))
{
    static readonly Ramp Sand = new("#fff6d4", "#f8d898", "#e8a47c", "#b86c6c"),
        Glass = new("#f0fffc", "#6ce4d8", "#38a8c0", "#286c98"),
        Coral = new("#ffd0bc", "#f48c7c", "#c45c74", "#84405c"),
        Fronds = new("#c4f098", "#54b478", "#2f8070", "#205058"),
        Plum = new("#e8c0ff", "#a474dc", "#7450b0", "#483078");

    /// <summary>
    /// The sand runs 20 past High so that no bare strip shows at the bottom. The pool lies inside
    /// the green, and Oasis relies on that when it paints one over the other.
    /// </summary>
    readonly Region sands = Region.Box(0, 270, Wide, High + 20), green = Region.Around((618, 570), 138, 74),
        pool = Region.Around((612, 574), 88, 40);

    readonly Region[] mesas = [Region.Of("-40,376 40,366 130,380 176,410 140,440 50,450 -40,444"),
        Region.Of("612,916 640,880 710,864 790,868 790,950 690,950")];

    protected override void Far()
    {
        Wash(0, 250, "0 #2c8cc0", "0.5 #88d8d8", "0.85 #ffe8c4", "1 #ffd0a8");
        s.Light(130, 160, 190, "#fff8d8", 0.9);
        s.Oval(130, 160, 30, 30, "#fffef4");
        Wisp(s, 300, 140, 260, "#ffffff");
        Wisp(s, 680, 170, 220, "#ffffff", seed: 3);
        // Each peak is a pale triangle with a darker one over its right side, sharing the apex and
        // right corner. For (40, 56) the apex is (40, 194) and the base runs from 0.8 to 79.2 at y
        // 262, with the dark face starting at x 50.
        foreach (var (x, height) in (Spot[])[(40, 56), (250, 74), (300, 44), (720, 80)])
        {
            s.Fill(Polygon((x - height * 0.7, 262), (x, 250 - height), (x + height * 0.7, 262)), "#d4f8ec", 0.8);
            s.Fill(Polygon((x + 10, 262), (x, 250 - height), (x + height * 0.7, 262)), "#80d0d4", 0.7);
        }
    }

    protected override void Middle()
    {
        Hills("-20,244! 120,236 300,250 520,238 772,248!", "#ffe8c0", Sand.Ground, 240, 420);
        // The wash starts at 410 in Sand.Ground, the colour also given to the hills, whose range
        // runs to 420, so the two overlap without a visible seam.
        Wash(410, High, "0 " + Sand.Ground, "1 #f4c488");
        Dunes();
        Mesas();
        Dusk("#f07850", 0.26);
        Oasis();
        GlassRoad();
        Place(PalaceGate, Stage(10).X, Stage(10).Y - 36, 1.15);
        Market();
        Place(Hourglass, 108, 408, 1.2);
        // Index supplies the place in line, so the camels step down by 11 as they go right: y is
        // 332, 343 and 354.
        foreach (var (i, x) in ((double[])[190, 234, 276]).Index()) Place(Camel, x, 332 + i * 11, 0.85);
        Place(Mirror, 664, 922, 1.2);
        Place(Mirror, 384, 640, -1);
        Place(Mirror, 330, 618, 0.75);
        Place(Mirror, 712, 742, 0.9);
        // The green is cut out here because Oasis has already planted it with bushes of its own;
        // cactus and boulders would otherwise land in the pool.
        var open = sands.Without(green);
        Strew(open, 20, 1.05, Plants.Shards(Glass, "#ffffff"), Plants.Shards(Glass, "#ffffff"), Plants.Shards(Coral, "#ffffff"));
        Strew(open, 24, 0.95, Cactus, Plants.Boulder(Coral, 2), Marbles);
        // Comes after the last Place and Strew of this pass, and the veil follows it; a prop added
        // to the scene belongs above this line.
        Raise();
        Veil(250, 50, "#fff0d8", 0.5);
    }

    protected override void Near()
    {
        var dark = Mix(Fronds, "#283060", 0.4);
        s.Stamp(Palm(dark).Draw, 780, 1170, -2.4);
        s.Stamp(Plants.Shards(Mix(Glass, "#283060", 0.2)).Draw, 22, 1060, 3);
    }

    void Dunes()
    {
        foreach (var (x, y, size) in ((int, int, double)[])[(90, 250, 0.9), (690, 256, 1), (270, 262, 1), (720, 350, 1.4),
            (320, 380, 1.3), (600, 420, 1.1), (380, 566, 1.4), (20, 560, 1.3), (690, 660, 1.4), (470, 770, 1.4), (40, 730, 1.2),
            (30, 900, 1.3), (440, 980, 1.6)])
            s.At(x, y, size, () =>
            {
                // An open path from 0,0 to 30,76. Each fill below adds its own outer edge and
                // closes back at 0,0, so the lit and shaded faces meet exactly along the crest.
                // Both gradients end at opacity 0, which lets the dune melt into the sand.
                const string Crest = "M0 0C22 14-18 26 2 42S40 58 30 76";
                s.Fill(Crest + "L-170 76C-110 50-50 6 0 0Z", s.Gradient(0, 0, -26, 66, "0 " + Sand.Light, $"1 {Sand.Light} 0"));
                s.Fill(Crest + "L170 70C110 50 50 4 0 0Z", s.Gradient(0, 0, 22, 74, "0.15 #e8946c", $"1 {Sand.Shade} 0"));
                s.Line("M-70 23Q-30 2 0 0C22 14-18 26 2 42", "#ffffff", 1.6, 0.8);
            });
        // After two waves of 18 the pen stands at x + 36; the move of -28, 6 then starts a shorter
        // ripple 8 to the right of the first and 6 below it.
        s.Line(Marks(sands, 70, (x, y) => $"M{x} {y}q9-4 18 0t18 0m-28 6q9-4 18 0"), Sand.Shade, 1.2, 0.6);
        foreach (var colour in (string[])[Glass.Ground, Coral.Ground, "#ffffff"])
            s.Line(Marks(sands, 130, (x, y) => $"M{x} {y}h.1"), colour, 3, 0.85);
        // Each spark makes three calls on the shared random, for x, y and size. A change to the
        // count or the order shifts the numbers that later users of random receive.
        for (var i = 0; i < 26; i++)
            s.Spark(random.Between(0, Wide), random.Between(280, High), random.Between(3, 7), "#ffffff");
    }

    /// <summary>Tiles of glass, which the sand is taking back.</summary>
    void GlassRoad()
    {
        s.Trace(Ribbon(0, 10, 27, 3), Sand.Shade, 8, 0.5);
        Paving(Glass, 22);
        // Starts at 1, so the beginning of the road has no landing, and the last stage gets a
        // larger one, 92 against 56, in front of the gate.
        for (var stage = 1; stage <= Road.Stages; stage++) Landing(stage, Sand, 4, stage == Road.Stages ? 92 : 56);
        // Spot serves here as a plain pair: a place along the road and a signed distance to one
        // side of it. The places lie near the halves, such as 1.5 and 5.45, so the drifts cover
        // paving between landings. They are painted last to lie on top of the tiles.
        foreach (var (stage, side) in (Spot[])[(1.5, 24), (2.55, -24), (4.5, 24), (5.45, -24), (6.5, 26), (8.5, 24)])
            s.At(Beside(stage, side).X, Beside(stage, side).Y, () =>
            {
                s.Fill("M-30 6Q-16-2-4-8T28 6Q0 14-30 6Z", Sand.Ground);
                s.Line("M-24 3Q-14-2-4-8T22 2", Sand.Light, 1.6);
            });
    }

    void Mesas()
    {
        foreach (var mesa in mesas)
        {
            // The shadow is the mesa's own outline shifted by 26, 50. It must be painted before
            // the plateau, which then covers the part beneath it.
            s.Again(mesa.Outline, Sand.Line, 26, 50, 0.3);
            Plateau(mesa, 44, Sand, Coral, lip: 2);
            KeepInSight(mesa.Moved(22), mesa.Moved(46));
        }
        Place(Plants.Shards(Glass, "#ffffff"), 716, 884, 1.9);
        Place(Plants.Shards(Glass, "#ffffff"), 30, 396, 1.5);
    }

    void Oasis()
    {
        s.Trace(green.Outline, Fronds.Light, 16, 0.4);
        s.Fill(green.Outline, Mix(Fronds.Ground, Fronds.Light, 0.5));
        Grass(green, 60, Fronds, "#ff9cb0");
        Basin(pool.Outline, Sand, Glass, 6);
        Waves(pool.Moved(3), 24, "#ffffff", 0.7, 0.7);
        Place(WaterJar, 622, 574, 1.1);
        // Built once and placed four times, since a Prop holds no position of its own.
        var palm = Palm(Fronds);
        foreach (var (x, y, size) in ((int, int, double)[])[(530, 548, -1), (690, 532, 1.15), (722, 590, -1), (574, 520, 0.9)])
            Place(palm, x, y, size);
        // The copy of the pool moved by 10 is cut out as well, which keeps bushes off its rim and
        // not just out of the water.
        Strew(green.Without(pool, pool.Moved(10)), 9, 1, Plants.Bush(Fronds, 1, "#ff9cb0"), Plants.Bush(Fronds, 2));
    }

    void Market()
    {
        // The two pairs act as the axes of the rug, so a 44 by 26 rectangle lies slanted on the
        // ground: its far corner falls at 44 + 0.6 * 26 = 59.6 across and 0.14 * 44 - 0.5 * 26 =
        // -6.8 up from the start.
        foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(206, 872, Plum), (372, 866, Glass)])
            s.OnFace((x, y), (1, 0.14), (0.6, -0.5), () =>
            {
                s.Inked("M0 0h44v26H0Z", ramp.Shade, 2);
                s.Line("M4 4h36v18H4ZM22 7l9 6-9 6-9-6Z", Brass.Light, 1.4);
            });
        Place(Trinkets.Tent(Coral), 72, 812, 1.35);
        Place(Trinkets.Stall(Glass, Scarlet.Ground, Brass.Ground), 168, 838, 1.1);
        Place(Trinkets.Stall(Plum, Glass.Ground, Coral.Ground), 290, 852, 1.1);
        Place(Trinkets.Tent(Glass), 450, 834, 0.95);
        Place(Trinkets.Cargo, (104, 868), (350, 836));
        // The index picks a different figure for each spot, so Trinkets.Folk must hold at least
        // four.
        foreach (var (i, at) in ((Spot[])[(150, 872), (236, 836), (322, 878), (408, 846)]).Index()) Place(Trinkets.Folk[i], at);
        KeepInSight(Region.Box(150, 800, 440, 880));
        Place(Camel, 44, 900, -1.1);
    }

    static Prop Palm(Ramp fronds) => new(18, 84, s =>
    {
        s.Shadow(22, 0.2);
        s.Cel(Curve.Strand("0,2,10 3,-30,7 14,-64,5"), Timber, 3, () =>
            s.Line(Many(7, i => $"M-6 {-6 - i * 8}q12 4 24 -2"), Timber.Line, 1, 0.6), 2.6);
        // Each pair is the offset of a frond's tip from the crown at 14,-66. For (-22, -20) the
        // tip is (-8, -86), and the middle point (1.9, -86) makes the leaf arch before it falls.
        foreach (var (x, y) in (Spot[])[(-22, -20), (24, -20), (-36, 2), (38, 2), (-24, 20), (22, 22)])
            s.Cel(Curve.Strand($"14,-66,2 {14 + x * 0.55},{-76 + y * 0.5},12 {14 + x},{-66 + y},0"), fronds, 2, ink: 2.2);
        s.Inked(Disc(11, -62, 3) + Disc(17, -61, 3), Timber.Shade, 1.6);
    });

    static readonly Prop Cactus = new(12, 36, s =>
    {
        s.Shadow(13, 0.2);
        s.Cel("M-5 1V-10Q-15-10-14-23q3-4 6 0q0 7 3 7V-30q5-8 10 0V-20q4 0 4-7q3-4 6 0Q16-14 5-14V1Z", Fronds, 2.4, ink: 2.4);
        s.Inked(Star(0, -35, 4.4, waist: 0.6), "#ff8cb0", 1.4);
    });

    static readonly Prop Marbles = new(13, 14, s =>
    {
        s.Shadow(14, 0.18);
        // The shine scales with the marble: for radius 8 at (0, -7) it sits at (-2.8, -10.2). The
        // divisor 3.0 keeps fractions; whole-number division would give radius 5 and radius 4 the
        // same result, 1.
        foreach (var (x, y, r, ramp) in ((int, int, int, Ramp)[])[(0, -7, 8, Glass), (10, -1, 5, Coral), (-9, 0, 4, Plum)])
            s.Cel(Disc(x, y, r), ramp, r / 3.0, () => s.Oval(x - r * 0.35, y - r * 0.4, r * 0.26, r * 0.2, "#ffffff"), 2);
    });

    static readonly Prop Camel = new(24, 44, s =>
    {
        s.Shadow(22, 0.2);
        // Legs come first and start at -16 or higher, so the body, which reaches down to -13,
        // hides where they join.
        s.Rod("M-11-16l-2 16M-6-16l2 15M9-16l-2 15M14-18l3 18", Timber.Ground, 2);
        s.Cel(Curve.Closed("-31,-36 -24,-42 -18,-38 -15,-27! -6,-31 2,-38 11,-31 18,-22 12,-13 -10,-13 -20,-21 -23,-33!"),
            Mix(Timber, Sand.Light, 0.3),
            2, () =>
        {
            s.Inked("M-6-40H11V-18H-6Z", Plum.Ground, 1.4);
            s.Line("M-6-21H11", Brass.Ground, 2);
            s.Line("M-25-38h.1", Ink, 1.8);
        }, 2.4);
    });

    static readonly Prop Mirror = new(22, 70, s =>
    {
        s.Shadow(24, 0.2);
        s.At(0, 0, 1, 9, () =>
        {
            s.Inked(Star(0, -68, 8, 0, 4, 0.5), Brass.Ground, 2.2);
            s.Cel(Disc(0, -31, 21, 34), Brass, 3);
            s.Inked(Disc(0, -31, 15.5, 28), s.Down(-58, -4, "0 #3c48a0", "0.6 #78c8e8", "1 #f0fffc"), 1.6);
            s.Line("M-10-26L6-48M-6-18L10-40", "#ffffff", 2.4, 0.6);
            s.Spark(-6, -46, 5);
        });
        // Painted after the tilted group and outside it, so the drift stays level and buries the
        // foot of the frame, which reaches y 3.
        s.Fill("M-26 5Q-8-10 6-4T28 5Z", Sand.Ground);
        s.Line("M-22 2Q-8-10 6-4T24 3", Sand.Line, 1.2);
    });

    static readonly Prop WaterJar = new(20, 50, s =>
    {
        Towers.Drum(s, 0, 2, 15, 8, Linen);
        s.Line("M-14-38Q-32-38-32 4", Glass.Light, 5, 0.9);
        s.Line(Disc(-32, 5, 9, 3), "#ffffff", 1.4);
        // Turning the jar by -28 about (4, -8) brings its mouth from (0, -36) to about (-13, -40),
        // next to the start of the stream above. Move or turn the jar and the stream and its
        // ripple must follow.
        s.At(4, -8, 1, -28, () => s.Cel(Curve.Closed("-7,-36! 7,-36! 4,-29 13,-18 6,0! -6,0! -13,-18 -4,-29"), Brass, 4, () =>
            s.Line("M-13-18q13 6 26 0", Glass.Shade, 4)));
    });

    static readonly Prop Hourglass = new(40, 100, s =>
    {
        s.Shadow(44, 0.2);
        s.At(0, 6, 1, -14, () =>
        {
            // The with expression makes a changed copy, so Glass keeps its colour elsewhere. The
            // coral fill is one shape: the upper sand, a thread 2 wide through the neck, and the
            // heap below.
            s.Cel("M-24-88C-26-56-4-56-3-46C-4-36-26-36-26-4H26C26-36 4-36 3-46C4-56 26-56 24-88Z",
                Glass with { Ground = "#c4f8f0" }, 4,
                () => s.Fill("M-24-68H24L1-46V-28L28-8V0H-28V-8L-1-28V-46Z", Coral.Ground));
            s.Line("M-17-80q0 12 7 18", "#ffffff", 2.6);
            s.Rod("M-30-4V-88M30-4V-88", Brass.Ground, 3.4);
            Towers.Drum(s, 0, -88, 35, 6, Brass);
        });
        s.Fill("M-52 20Q-26-8 4-4T56 12Q0 30-52 20Z", Sand.Ground);
        s.Line("M-44 13Q-24-8 4-4T48 8", Sand.Line, 1.3);
    });

    /// <summary>Walls and towers around an empty square: the palace itself has got up.</summary>
    static readonly Prop PalaceGate = new(140, 170, s =>
    {
        // Each battlement is 5 + 10 + 5 = 20 wide, so 15 of them span exactly from -150 to 150.
        // Change the wall's width and the count must change too.
        s.Cel("M-150 8V-46" + Many(15, _ => "h5v-7h10v7h5") + "V8Q0-12-150 8Z", Mix(Linen, Sand.Ground, 0.4), 3, () =>
        {
            s.Line("M-150-34H150", Glass.Shade, 5);
            s.Fill(Many(10, i => Arch(i * 28 - 126, -6, 11, 20)), Coral.Shade);
        });
        Towers.Dome(s, 0, -104, 38, Glass, 1.2);
        s.Cel("M-62 0V-106H62V0Z", Linen, 8, () => s.Line("M-62-97H62", Coral.Ground, 6));
        s.Inked("M-38 0V-44Q-40-70 0-88Q40-70 38-44V0Z", s.Down(-88, 0, "#58307c", "#f08c84"));
        // Heights are measured up from a foot at y 12. A tower 96 high has its dome at -84, its
        // band at -70 and its window at -40. The radius also picks the dome: the outer towers, at
        // 18, get coral and the inner ones, at 13, brass.
        foreach (var (x, height, r) in ((int, int, int)[])[(-92, 96, 13), (92, 96, 13), (-152, 62, 18), (152, 62, 18)])
        {
            Towers.Drum(s, x, 12, r + 2, height, Linen, r, () => s.Line($"M{x - 22} {26 - height}q22 9 44 0", Coral.Ground, 4));
            s.Inked(Arch(x - 1, 56 - height, 8, 15), Plum.Line, 1.6);
            Towers.Dome(s, x, 12 - height, r + 1, r > 15 ? Coral : Brass, 1.28);
        }
    });
}
