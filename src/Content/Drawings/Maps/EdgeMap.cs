/*
 * Paints a map of floating rocks joined by stairs of light, from a dawn sky up to a great
 * bookcase. Far lays the sky and two lines of shrinking shelves, Middle the ring of lights, the
 * rocks, the stairs and the props, and Near the clouds in the lower corners. The rock regions
 * drive most of Middle: they are painted from the top of the sheet down, then cut out of the air
 * where loose things float. Shelf and Spines are shared by near and far books alike.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// The Sky's Edge: stairs of light above the dawn, between broken telescopes, to the end of the shelf of ledgers.
/// </summary>
sealed class EdgeMap() : Map("edge", 8,
    new(490, 1070, 475, 952, 302, 922, 140, 835, 232, 708, 412, 742, 588, 695, 585, 543, 412, 552, 240, 482, 376, 352))
{
    static readonly Ramp Marble = new("#ffffff", "#e4dcf8", "#aca0dc", "#6c64b0"),
        Night = new("#b0a0f0", "#645cb8", "#403c8c", "#282868"),
        Beam = new("#ffffff", "#fff0b8", "#f0b868", "#b87850"),
        Rose = new("#ffe8f0", "#ffa8c8", "#d070b0", "#844c94");

    /// <summary>
    /// Shared by Shelf and by the tint in EndlessShelf, which has to cover the same outline
    /// exactly.
    /// </summary>
    const string Case = "M-27 2V-112Q0-140 27-112V2Z";

    /// <summary>
    /// Shelf spreads its books over the whole list, while Ledgers reads the first four by index, so
    /// there must be at least four.
    /// </summary>
    static readonly string[] Spines = ["#e65b9b", "#6fa9ee", "#f5c456", "#7b6fd8", "#fff3dc", "#4cb0a8"];

    readonly Region library = Region.Around((376, 338), 168, 62), lookout = Region.Around((92, 600), 88, 40),
        orrery = Region.Around((668, 880), 92, 42), desk = Region.Around((668, 420), 70, 32);

    protected override void Far()
    {
        Wash(0, High, "0 #0e1038", "0.35 #242468", "0.62 #54409c", "0.84 #d078b0", "1 #ffd0b0");
        StarRiver(s, (-20, 760), (780, 380), 110, "#7c6ce8", "#ffc8e8", 8);
        Stars(s, 8, 150, 860);
        s.Haze(200, High, 420, 190, "#fff0c0", 0.9);
        foreach (var (x, y, reach) in ((int, int, int)[])[(620, 990, 200), (60, 960, 170), (330, 1040, 220)])
            Puffs(x, y, reach, "#ffe8dc", "#d888b8", 0.75);
        Constellation((60, 760), (40, 716), (84, 690), (126, 716));
        Constellation((690, 560), (722, 600), (700, 650), (728, 700), (690, 750));
        Constellation((330, 640), (372, 622), (420, 650), (470, 630));
        // This line and the next start 150 to either side of the library's centre at x 376, then
        // recede up the sky.
        EndlessShelf("226,330 130,340 50,300 60,240 150,196 210,160");
        EndlessShelf("526,326 600,316 680,280 716,230 690,186 620,156");
    }

    protected override void Middle()
    {
        SixtyLights();
        // The second argument of Range is a count, so this yields stages 1 to Road.Stages - 1. The
        // last stage needs no rock of its own because it rests on the library.
        Region[] steps = [.. Enumerable.Range(1, Road.Stages - 1).Select(stage => Region.Around(Stage(stage) + (0, 4), 64, 36))];
        // Sorted by top edge so that rocks lower on the sheet overlap those behind them. The keel
        // grows with the width: a rock 128 across hangs down about 43.5.
        foreach (var rock in ((Region[])[library, lookout, orrery, desk, .. steps]).OrderBy(rock => rock.Top))
            Plateau(rock, 10, Marble, Night, keel: (rock.Right - rock.Left) * 0.34, lip: 2, glow: Rose.Shade);
        // Stage n covers the flight from n to n + 1. Its steps run from n + 0.27 to n + 0.75,
        // leaving room for the landings at both ends, and its light is centred at n + 0.5 and
        // painted first to lie beneath them.
        for (var stage = 0; stage < Road.Stages; stage++)
        {
            var (x, y) = Stage(stage + 0.5);
            s.Light(x, y, 76, "#ffd890", 0.7);
            Stairs(stage + 0.27, stage + 0.75, Beam, 22, 15, 0.62, "#f8a868");
            s.Glimmer(stage, 6, x, y, 44, 40, Beam.Ground, 1.6);
            Landing(stage + 1, Marble with { Shade = Brass.Ground, Line = Brass.Shade }, 4, stage == Road.Stages - 1 ? 92 : 53);
        }
        foreach (var (x, y) in (Spot[])[(250, 330), (502, 330)]) Place(Shelf, x, y, 1.15);
        Place(Ledgers, (292, 308), (470, 310), (520, 356));
        Place(Telescope, 84, 604, 1.2);
        Place(Orrery, 668, 884, 1.15);
        Place(Column, (640, 420), (146, 610));
        Place(Ledgers, (688, 428), (610, 890));
        // Each rock is removed twice, as it stands and moved by 44, so that floating books and
        // stars keep off its hanging side too.
        var air = Region.Box(20, 380, Wide - 20, 1000).Without([.. ((Region[])[library, lookout, orrery, desk, .. steps])
            .SelectMany(rock => (Region[])[rock, rock.Moved(44)])]);
        // Handed over before anything is strewn. The second and third boxes stand over the
        // telescope at (84, 604) and the orrery at (668, 884).
        KeepInSight(Region.Box(260, 380, 490, 500), Region.Box(20, 480, 180, 600), Region.Box(610, 750, 730, 880));
        Strew(air, 9, 1.1, FlyingLedger(Spines[0]), FlyingLedger(Spines[1]));
        Strew(air, 9, 1, Splinter);
        Strew(air, 14, 1, LentStar, Page);
        Raise();
    }

    protected override void Near()
    {
        Puffs(30, 1046, 170, "#fff4e8", "#e8a0c0");
        Puffs(740, 1056, 150, "#fff4e8", "#e8a0c0");
    }

    /// <summary>Case after case along a line, smaller and paler until they are lost among the stars.</summary>
    void EndlessShelf(string line)
    {
        const int Cases = 22;
        // Counts down so that the farthest and smallest case is painted first and nearer ones
        // overlap it. The powers bunch the cases towards the far end: case 1 stands 0.088 of the
        // way along, case 21 at 0.981 and case 22 at 1. Size falls from 0.75 to 0.13, while the
        // blue tint rises from 0.23 to 0.8.
        for (var i = Cases; i > 0; i--)
        {
            var (x, y) = Curve.Along(line, (1 - Math.Pow(0.93, i)) / (1 - Math.Pow(0.93, Cases)));
            var size = 0.82 * Math.Pow(0.92, i);
            s.Haze(x, y, 70 * size, 26 * size, Rose.Ground, 0.6);
            s.Stamp(Shelf.Draw, x, y, size);
            s.At(x, y, size, () => s.Again(Case, "#443c94", 0, 0, 0.2 + 0.6 * i / Cases));
        }
    }

    void Constellation(params Spot[] stars)
    {
        s.Line(Polyline(stars), "#d8d0ff", 1, 0.5);
        foreach (var (x, y) in stars) s.Spark(x, y, 6);
    }

    /// <summary>A ring with a socket for each star that was lent.</summary>
    void SixtyLights() => s.At(376, 246, () =>
    {
        s.Light(0, 0, 230, Rose.Ground, 0.6);
        s.Oval(0, 0, 104, 104, s.Glow(0, 30, 130, "0 #fff4dc", "0.5 #ffb8cc", "1 #8060c8"));
        s.Rod(Disc(0, 0, 104) + Disc(0, 0, 120), Brass.Ground, 2.4);
        // Sixty dots, 6 degrees apart, at radius 112, midway between the rods at 104 and 120. The
        // first is at the bottom, (0, 112), and number 15 at the right.
        s.Line(Many(60, i => $"M{N(Math.Sin(i * Math.Tau / 60) * 112)} {N(Math.Cos(i * Math.Tau / 60) * 112)}h.1"), "#fff8e0", 5);
    });

    static readonly Prop Shelf = new(30, 130, s =>
    {
        // A fixed seed inside the drawing gives every copy of the shelf the same books, and leaves
        // the map's own random untouched.
        var random = new Random(8);
        s.Cel(Case, Marble, 5);
        s.Inked("M-21-4V-108Q0-128 21-108V-4Z", Night.Line, 1.4);
        // Goes through the books once per colour, so each colour becomes a single path. There are
        // five rows of seven: book 8 is in column 1 of row 1, at x -15, y -26. With six spines a
        // row takes colours 0, 5, 4, 3, 2, 1, 0. Next excludes its upper bound, so heights are 12
        // to 17.
        foreach (var (i, spine) in Spines.Index())
            s.Fill(Many(35, book => (book * 5 + book / 7) % Spines.Length == i
                ? $"M{book % 7 * 6 - 21} {-5 - book / 7 * 21}v{-random.Next(12, 18)}h5V{-5 - book / 7 * 21}Z" : ""), spine);
        s.Line(Many(5, row => $"M-21 {-4 - row * 21}h42"), Brass.Ground, 2);
        s.Inked(Star(0, -130, 7, 0, 4, 0.45), Brass.Light, 1.8);
    });

    static readonly Prop Telescope = new(44, 100, s =>
    {
        s.Shadow(40, 0.2);
        Towers.Drum(s, 0, 0, 22, 12, Marble);
        s.Rod("M-10-12L0-46 10-12", Brass.Shade, 4);
        s.At(0, -48, 1, -38, () =>
        {
            s.Cel("M-46-4H-30V4H-46Z", Brass, 1);
            s.Cel("M-32-8L22-11 16-4 25 1 18 11-32 8Z", Night, 2, () => s.Line("M-26-12V12M0-12V12", Brass.Ground, 5));
            s.At(14, -4, 1, 12, () =>
            {
                // The jagged left edge repeats the points where the first half of the tube ends.
                // The extra turn of 12 about (14, -4) opens the break between them.
                s.Cel("M22-11L60-15V15L18 11 25 1 16-4Z", Night, 2, () => s.Line("M54-16V16", Brass.Ground, 8));
                s.Inked(Disc(61, 0, 5, 15), "#b8ecff", 2.4);
            });
            s.Glimmer(3, 8, 28, 0, 10, 22, Beam.Ground);
        });
        s.Inked(Disc(0, -46, 5), Brass.Ground);
    });

    static readonly Prop Orrery = new(44, 110, s =>
    {
        s.Shadow(36, 0.2);
        Towers.Drum(s, 0, 0, 24, 9, Marble);
        Towers.Drum(s, 0, -9, 9, 16, Brass, 4);
        s.Light(0, -64, 70, Beam.Ground, 0.8);
        s.Rod(Disc(0, -64, 40), Brass.Ground, 2.6);
        s.Cel(Disc(0, -64, 13), Beam, 3);
        // Ring and planet share one turn, so the planet stays on its ring: (40/50)² + (10/16)² is
        // about 1.03, close to the ellipse itself.
        foreach (var (turn, planet) in ((int, Ramp)[])[(-24, Rose), (38, Night)])
            s.At(0, -64, 1, turn, () =>
            {
                s.Rod(Disc(0, 0, 50, 16), Brass.Ground, 1.8);
                s.Cel(Disc(-40, 10, 6.5), planet, 2, ink: 2.2);
            });
    });

    static readonly Prop Column = new(14, 60, s =>
    {
        s.Shadow(16, 0.2);
        Towers.Drum(s, 0, 0, 14, 5, Marble);
        s.Cel("M-10-4V-52l7 6 5-12 8 16V-4q-10 6-20 0Z", Marble, 5, () => s.Line("M-4-2V-44M3-2V-46", Marble.Line, 1, 0.5));
    });

    static readonly Prop Ledgers = new(18, 30, s =>
    {
        s.Shadow(18, 0.2);
        // Stacks from the bottom up, 7 apart, so each book covers the one below. The remainder
        // makes the pile uneven: the offsets are -2, 0, 2 and -1.
        for (var i = 0; i < 4; i++)
            s.At(i * 7 % 5 - 2, -i * 7, () =>
            {
                s.Inked("M-15-2V-8L3-14 16-9V-3L-2 3Z", Linen.Ground, 2.2);
                s.Fill("M-15-2V-8L3-14 16-9-2-3V3Z", Spines[i]);
            });
    });

    /// <summary>
    /// The pages are painted over the cover, which shows as a coloured border along the lower edge.
    /// </summary>
    static Prop FlyingLedger(string cover) => new(26, 20, s => s.At(0, -8, 1, -14, () =>
    {
        s.Light(0, -2, 34, Beam.Ground, 0.5);
        s.Inked("M0 7L-21 0-18-8H18L21 0Z", cover, 2.4);
        s.Inked("M0 4Q-8-4-18-3L-14-15Q-5-15 0-8Q5-15 14-15L18-3Q8-4 0 4Z", Linen.Ground, 1.6);
        s.Line("M0 3V-8M-12-10q5 0 8 3M-13-7q5 0 9 4M12-10q-5 0-8 3", Linen.Line, 0.9);
    }));

    static readonly Prop Splinter = new(22, 24, s =>
    {
        // The pale top reuses the outer corners at -14,-14 and 14,-14, so it reads as the upper
        // face of the dark chip.
        s.Cel("M-14-14L-8 0-3-2 1 10 8-3 14-14Z", Night, 5, ink: 2.4);
        s.Inked("M-14-14L-6-19 7-19 14-14 3-10-7-11Z", Marble.Ground, 2);
    });

    static readonly Prop LentStar = new(18, 16, s =>
    {
        s.Light(0, -8, 30, Beam.Ground, 0.7);
        s.Cel(Star(0, -8, 9), Beam, 1.6, ink: 2);
    });

    static readonly Prop Page = new(16, 14, s =>
    {
        s.Inked("M-8-12Q0-11 5-16L10-4Q4 1-4 0Z", Linen.Ground, 1.6);
        s.Line("M-4-9l8-2M-3-5l8-2", Linen.Line, 0.8);
    });
}
