/*
 * Paints a moonlit moor back to front onto one Sketch, with Draw fixing the order. The sky and
 * moon come first, then hills, stones, bog, tree, tracks and heather, then veils of haze, and the
 * glowing wisps after the haze so that it does not dull them. Rushes and two large bushes close
 * the foreground. The Heath plane sizes tracks and heather by their height in the picture and
 * guides the meadow, while other parts use fixed coordinates. Generators created here have seeds
 * that follow from constants or a position, so their shapes repeat.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The hunters' moor: heather, black pools and old stones in the mist, and the tracks of something very large.</summary>
static class Moor
{
    const string Fog = "#cfe4dc", Wisplight = "#8cffdc", Peat = "#1c2450";

    static readonly Plain Heath = new(360, 500);

    static readonly Ramp
        Granite = new("#e0f0e8", "#8498ac", "#566490", "#30386c"), Heather = new("#f4c8f0", "#a868b8", "#6c4c94", "#3c3470"),
        Sedge = new("#d0e8b0", "#5c9484", "#38606c", "#223458"), Thorn = new("#a8b0c8", "#50486c", "#383058", "#201c48"),
        Banner = new("#ffb098", "#d85858", "#983c5c", "#582850");

    public static void Draw(Sketch s)
    {
        Moonrise(s);
        s.Nearer();
        Hills(s);
        StoneRing(s);
        Bog(s);
        Hawthorn(s, 640, 720);
        Tracks(s);
        Spear(s, 96, 860);
        Heathers(s);
        s.Haze(120, 770, 330, 44, Fog, 0.4);
        s.Haze(620, 700, 280, 40, Fog, 0.4);
        s.Haze(500, 950, 360, 56, Fog, 0.22);
        Wisps(s);
        s.Nearer();
        Rushes(s, 3, 0, 1320, 340, 0.2, 13, Sedge, Thorn);
        Rushes(s, 9, 724, 1330, 300, -0.1, 11, Sedge, Thorn);
        Bush(s, 90, 1310, 1.5);
        Bush(s, 650, 1316, -1.6);
    }

    static void Moonrise(Sketch s)
    {
        Sky(s, 540, "0 #1c2458", "0.4 #3c5484", "0.75 #84a8b0", "1 #f0ecd0");
        Stars(s, 41, 60, 300);
        Moon(s, 140, 226, 82, "#f8f8dc");
        Wisp(s, 110, 276, 320, "#94acbc", 0.8, 3);
        Wisp(s, 300, 250, 260, "#8ca4bc", 0.6, 6);
        Cloud(s, 600, 420, 460, "#c8dcd4", "#7898ac", 0.8, 8);
        Birds(s, "#28305c", (190, 196, 15), (240, 176, 11), (268, 200, 9));
        Ridge(s, 41, 530, 100, "#6884a4", Fog, 0.35, 4);
        Mist(s, 480, 100, Fog, 0.7);
    }

    static void Hills(Sketch s)
    {
        s.Fill(Curve.Open("280,570 460,536 600,520 740,530") + "V700H280Z", s.Down(520, 620, "#8484ac", "#a8c0bc"));
        // This nearer slope starts at y 506 and overlaps the foot of the far hill drawn above, so
        // the order of the two fills matters.
        s.Fill(Curve.Open("-20,530 110,506 260,514 420,566 740,610") + "V1290H-20Z",
            s.Down(506, Height, "0 #7ca0a0", "0.2 #5c8488", "0.55 #3c5c74", "1 " + Peat));
        s.Fill(Streaks(new Random(3), 570, Height, 40, 170, 34), Heather.Shade, 0.4);
        s.Fill(Streaks(new Random(5), 570, Height, 36, 130, 18), Sedge.Light, 0.12);
    }

    static void StoneRing(Sketch s)
    {
        // The two far stones use a paler mix and an ink of 0, which also leaves out their glowing
        // carvings.
        var far = Mix(Granite, "#94b0bc", 0.5);
        Menhir(s, 60, 520, 0.42, -5, far, 0);
        Menhir(s, 330, 540, 0.4, 7, far, 0);
        s.Haze(196, 480, 120, 130, Wisplight, 0.55);
        Menhir(s, 134, 556, 0.92, 2, Granite, 2.4);
        Menhir(s, 258, 560, 0.94, -2, Granite, 2.4);
        // The lintel comes after the uprights to cover their tops: 208 units at 0.92 puts the left
        // one's top near y 365, inside the lintel's 322 to 380. The spark at 196 is midway between
        // the uprights at 134 and 258.
        s.Inked("M90 362 100 330 190 322 292 330 304 356 290 376 110 380Z",
            s.Down(322, 380, Granite.Ground, Granite.Shade), 2.4, () =>
        {
            s.Fill("M90 340 190 334 304 344V320H90Z", Granite.Light, 0.7);
            s.Line("M140 357h34M218 357h34", Wisplight, 2, 0.9);
            s.Spark(196, 357, 14, Wisplight);
        });
        Menhir(s, 24, 610, 0.76, -9, Granite, 2.4);
        Menhir(s, 392, 596, 0.52, 12, Granite, 2.4);
        Mist(s, 540, 100, Fog, 0.55);
    }

    static void Menhir(Sketch s, double x, double y, double size, double turn, Ramp stone, double ink) =>
        s.At(x, y, size, turn, () =>
    {
        // Seeded from x, so moving a stone sideways by a whole unit or more also reshapes it.
        // Outline, dark side and moss draw from this one sequence in turn.
        var random = new Random((int)x);
        s.Footing(6, 0, 44, 0.3);
        // Dividing ink by size cancels the scaling done by At: 2.4 / 0.92 is about 2.61 units,
        // which comes out as 2.4 again.
        s.Inked(Polygon(Rugged(random, 0.05, 1, (-34, 2), (-32, -110), (-22, -196), (6, -208), (26, -186), (34, -90), (36, 2))),
            s.Down(-200, 0, stone.Ground, stone.Shade), ink / size, () =>
        {
            // The dark side has a rough left edge but runs out to x 50, past the stone's own edge
            // near 36, and relies on Inked to trim it.
            s.Fill(Polygon([.. Rugged(random, 0.1, 2, (4, -210), (14, -120), (10, 4)), (50, 4), (50, -210)]), stone.Line, 0.45);
            s.Line("M-31-10-29-110-20-194 4-205", stone.Light, 3, 0.7);
            s.Fill(Billow(random, -14, -4, 26, 24, 9), Sedge.Ground, 0.7);
            if (ink > 0)
                s.Line("M-8-128q6-4 6 4t-10 8-8-14 16-12 12 22M-8-96v34m-8-24 8 8 8-8", Wisplight, 2, 0.85);
        });
    });

    static void Bog(Sketch s)
    {
        Puddle(s, 270, 690, 190, "#e0f0dc", "#5884a0");
        Glitter(s, 170, 672, 36, 40, "#fffce0", 0.9);
        Puddle(s, 630, 866, 150, "#a8d0cc", "#44689c");
        Puddle(s, 500, 640, 50, "#d0e8dc", "#7ca0b0");
        Meadow(s, Heath, 4, 620, 170, 64, "#2c4860", Dry);
        Meadow(s, Heath, 6, 620, 130, 50, "#6ca094", Dry);
        s.Haze(330, 880, 280, 130, Fog, 0.22);

        // False in a track around x 340 that widens by 0.4 to each side per unit below y 700, so
        // at y 950 it spans 240 to 440. The two boxes do the same for the pools at (270, 690) and
        // (630, 866), and must follow them if they move.
        static bool Dry(Spot at) => Math.Abs(at.X - 340) > (at.Y - 700) * 0.4
            && !(at is { X: > 90 and < 450, Y: > 650 and < 724 }) && !(at is { X: > 480, Y: > 826 and < 900 });
    }

    static void Hawthorn(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Footing(10, 0, 90, 0.4);
        var crown = Mix(Heather, "#44548c", 0.4);
        Foliage(s, -90, -470, 100, 34, Mix(crown, Peat, 0.25), 3, 2.4, 11);
        new Pieces(Thorn).Bough("-10,-240,26 -90,-290,18 -150,-280,11 -216,-320,0", 5, 4)
            .Bough("-20,-330,22 -80,-400,15 -170,-420,0", 5, 4)
            .Bough("10,-220,28 60,-320,20 50,-430,8", 6, 4).Bough("-90,-290,10 -120,-340,7 -110,-370,0", 3, 0)
            .Bough("22,-90,30 -24,-14,30 -86,8,0", 7, 3).Bough("22,-90,30 50,-10,28 96,6,0", 7, 3)
            .Bough("10,6,76 22,-90,52 -4,-190,48 -16,-300,34 -10,-390,22 -50,-480,8", 14, 18).Draw(s, 4);
        // These clumps come after the boughs and partly hide them, while the darker one above lies
        // behind. Passing dx a second time gives each clump a different value there.
        foreach (var (dx, dy, rx, ry) in ((int, int, int, int)[])[(30, -450, 84, 36), (-50, -498, 84, 36), (-160, -426, 62, 24),
            (-206, -326, 44, 17)])
            Foliage(s, dx, dy, rx, ry, crown, dx, 2.6, 11);
        // The cord starts on the bough between (-90, -290) and (-150, -280), so moving that bough
        // means moving both cord and lamp.
        s.Line("M-134-280v36", Ink, 1.6);
        CageLamp(s, -134, -200, 0.55, Thorn);
        Bush(s, 10, 16, 0.62);
        Rock(s, -84, 20, 0.5, Granite, 3);
    });

    static void Tracks(Sketch s)
    {
        foreach (var (x, y) in (Spot[])[(350, 766), (410, 812), (300, 880), (420, 984), (280, 1140)])
            s.At(x, y, Heath.Size(y), () => s.Stamp(() =>
            {
                // Four toes stand at -51, -17, 17 and 51, the outer two set lower, and fan from
                // -150 to -30 degrees, evenly about straight up.
                var print = Curve.Closed("-56,20 -34,-4 0,-10 34,-4 56,20 30,32 0,27 -30,32")
                    + Many(4, i => Leaf((i * 34 - 51, i % 3 == 0 ? -4 : -17), 44, -150 + i * 40, 0.55));
                // The dark copy lies 5 units higher and under the lighter one, so a rim shows
                // along the top and the print looks pressed in.
                s.Again(print, Peat, 0, -5, 0.8);
                s.Again(print, s.Down(-50, 34, "#6c9cac", "#3c5c88"));
            }));
    }

    static void Spear(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        Rock(s, -30, 4, 0.8, Granite, 3.4);
        s.At(16, 0, 1, -7, () =>
        {
            s.Rod("M0 0V-230", Ramp.Of("#a07860"), 6);
            s.Inked(Leaf((0, -226), 54, -90, 0.3), s.Across(-1, 1, Granite.Light, Granite.Ground));
            s.Inked("M2-218q30-10 54 4t50 0l-26 22 22 20q-30 8-52-4t-48-2Z",
                s.Across(0, 100, Banner.Ground, Banner.Shade, Banner.Ground));
            s.Spark(30, -199, 12, "#ffe08a");
        });
        // Drawn after the spear so that it covers the foot of the shaft.
        Rock(s, 22, 16, 0.42, Granite, 3.4);
    });

    static void Heathers(Sketch s)
    {
        // Listed by growing y, so nearer bushes cover farther ones. An x divisible by 20 gives a
        // factor of 1.3 and other values give -1.1, which varies copies of one shape.
        foreach (var (x, y) in (Spot[])[(430, 600), (50, 640), (560, 660), (60, 700), (690, 770), (560, 776), (20, 780),
            (180, 800), (30, 940), (690, 970), (120, 990), (620, 1050)])
            Bush(s, x, y, Heath.Size(y) * (x % 20 == 0 ? 1.3 : -1.1));
    }

    static void Bush(Sketch s, double x, double y, double size) => s.At(x, y, size, () => s.Stamp(() =>
    {
        // The seed is constant and nothing inside Stamp depends on position or size, so every bush
        // is the same drawing.
        var random = new Random(6);
        s.Footing(0, 0, 70, 0.4);
        s.Fill(Tuft(random, 0, 2, 110, 15), Sedge.Line);
        // Three passes go from dark to light with a shrinking reach, so pale flowers sit inside a
        // darker rim.
        foreach (var (colour, reach) in ((string, double)[])[(Heather.Shade, 66), (Heather.Ground, 48),
            (Mix(Heather.Ground, Heather.Light, 0.5), 26)])
            s.Line(Many(9, i =>
            {
                // Nine sprigs fan from -2.6 to -0.52 radians, centred close to straight up, each
                // with a small jitter.
                double angle = -2.6 + i * 0.26 + random.Between(-0.1, 0.1), from = reach * random.Between(0.8, 1.15);
                // Six tiny dashes, made into dots by the wide stroke, climb 5.4 at a time and
                // alternate sides. The sideways offset shrinks from 3 to 0.5, so the sprig tapers.
                return Many(6, k => $"M{Math.Cos(angle) * (from + k * 4) * 1.2 + (k % 2 * 2 - 1) * (3 - k * 0.5):0} " +
                    $"{Math.Sin(angle) * from - k * 5.4:0}h.1");
            }), colour, 6.4);
    }));

    static void Wisps(Sketch s)
    {
        foreach (var (x, y, size) in ((double, double, double)[])[(196, 500, 0.9), (430, 620, 0.6), (330, 664, 0.45),
            (610, 830, 0.9)])
            s.At(x, y, size, () =>
            {
                s.Light(0, 0, 80, Wisplight, 0.7);
                s.Fill("M0 12C-20 10-10-12 4-30Q2-14 10-6T0 12Z", s.Down(-30, 10, Wisplight, "#ffffff"));
            });
        s.Glimmer(3, 20, 360, 720, 360, 200, Wisplight, 1.6);
    }
}
