/*
 * Paints a scene from far to near, so later calls cover earlier ones: sky and sun, rock walls,
 * arches, dais and slabs, then bats, chain, roof and thorns close to the eye. Draw sets up one
 * Indoors with its lights before anything is painted and hands it to the helpers that work in room
 * units; the others take the Sketch and page positions. Random generators have fixed seeds, so an
 * added or removed random call shifts the shapes that follow it in that method.
 */
using static Nivra.Content.Caves;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>A cloister sunk into the Hush: a black sun in a broken arch, thorns, and candles along a way over nothing.</summary>
static class DarkDungeon
{
    const string Violet = "#b070ff", Pale = "#f0d8ff", Stone = "#a89cd0", Deep = "#120e34", Flame = "#a060ff", Core = "#98e8ff";

    /// <summary>
    /// Eclipse takes this page position as its origin and Walls passes it to both crags, so the sun
    /// and the rock around it are tied to one value.
    /// </summary>
    static readonly Spot Heart = (350, 380);

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 360, Horizon, EyeHeight) { Shade = "#5c5094", Air = ("#6840a8", 700, 2600) };
        room.Lights.Add(((0, 120, 930), "#d0a0f0", 520, 0.7));
        room.Lights.Add(((-90, 30, 470), "#90a8ff", 170, 0.45));
        room.Lights.Add(((0, 430, 1100), "#f0c0f0", 380, 0.6));
        Void(s);
        Eclipse(s);
        s.Nearer();
        Walls(s);
        Cloister(room, Plane.Upright(-14, 1130, 6));
        Mist(s, 660, 190, "#c080f0", 0.6);
        Crag(s, [(110, 800), (170, 930), (250, 990), (300, 1200), (420, 1210), (480, 1000), (570, 920), (620, 800)], (0, 700),
            "#5c3c9c", "#1c1448", 26);
        room.Dais(Keeper, 270, 40, Stone);
        Signs(room, Keeper, 150, Violet);
        room.Brazier((-226, 0, 740), Stone, 1.15, Flame, Core);
        room.Brazier((232, 0, 900), Stone, 1.15, Flame, Core);
        Way(room);
        s.Haze(40, 1000, 330, 90, "#8858d0", 0.5);
        s.Haze(700, 1120, 300, 90, "#8858d0", 0.4);
        room.Vignette(350, 560, 0.6, "#0c0828");
        s.Nearer();
        Bats(s);
        room.Chain(room.Behind(-30, 420, 460), room.Behind(230, 60, 460), 34, 17);
        Roof(s, "#6040a8", Deep);
        Thorns(s, "740,1010,30 660,1070,26 650,1170,22 570,1210,16 530,1160,10 560,1130,0", (656, 1096), (590, 1212));
        Thorns(s, "740,200,26 668,290,22 690,400,17 646,490,11 668,540,0", (672, 310));
        Thorns(s, "-20,1110,28 60,1150,22 80,1230,18 170,1250,0", (60, 1160));
        s.Glimmer(4, 26, 360, 760, 380, 380, Violet, 2);
    }

    static void Void(Sketch s)
    {
        Sky(s, Height, "0 #140e3c", "0.25 #382078", "0.5 #8848b8", "0.68 #382078", "1 #100a30");
        Stars(s, 8, 70, 620, Pale);
        Spikes(s, "#9858c8", "#5c3498", 0, (200, 760, -300), (270, 760, -190), (470, 760, -230), (540, 760, -330));
        Spikes(s, "#50309c", "#241858", 0, (50, 1300, -430), (150, 1300, -250), (660, 1300, -480), (570, 1300, -260));
    }

    static void Eclipse(Sketch s) => s.At(Heart.X, Heart.Y, () =>
    {
        var random = new Random(3);
        s.Light(0, 0, 360, "#d070f0", 0.9);
        // Thirty leaves at 12 degree steps close the circle. Adding the reach to the angle turns
        // the rings apart: 250 leaves a remainder of 10 and 170 one of 2, so the short rays fall
        // between the long ones.
        foreach (var (reach, colour) in ((int, string)[])[(250, "#e090ff"), (170, Pale)])
            s.Fill(Many(30, i => Leaf((0, 0), reach * random.Between(0.66, 1), i * 12 + reach, 0.1)),
                s.Glow(0, 0, reach, $"0.4 {colour} 0.9", $"1 {colour} 0"));
        s.Oval(-2, -2, 94, 94, "#ffffff");
        // The dark disc is 3 smaller than the white one and sits 3 further right and down. That
        // leaves a rim 6 wide on the left and none on the right, and the spark at -66, -66 lies on
        // its widest part.
        s.Oval(1, 1, 91, 91, s.Glow(20, 20, 120, "0.5 #100a30", "1 #40247c"));
        s.Light(-66, -66, 80, "#ffffff", 0.9);
        s.Spark(-66, -66, 44, "#ffffff");
    });

    static void Walls(Sketch s)
    {
        Crag(s, [(-80, -40), (280, -40), (200, 150), (100, 240), (60, 400), (20, 540), (50, 700), (10, 860), (-80, 960)], Heart,
            "#9860d8", "#281a5c", 26);
        Crag(s, [(800, -40), (440, -40), (540, 150), (640, 250), (680, 420), (700, 600), (670, 740), (800, 900)], Heart,
            "#9860d8", "#281a5c", 26);
    }

    /// <summary>A pointed arch; on the right its stones have come loose and hang in the air.</summary>
    static void Cloister(Indoors room, Plane on)
    {
        var random = new Random(5);
        // The side arches go first because the piers of the middle one overlap theirs.
        Arcade(on.Moved(-440, -60), 105, 300, 4, false);
        Arcade(on.Moved(440, -60), 105, 240, 4, true);
        Arcade(on.Moved(0, -60), 270, 440, 8, true);

        // Builds a pointed arch from two arcs, both with a radius of twice the half width and
        // centred at the foot of the opposite side. The inner edge starts at half and reaches the
        // middle at 60 degrees; the stones run to 61 so that the sides overlap at the tip.
        void Arcade(Plane at, double half, double spring, int stones, bool broken)
        {
            var thick = 18 + half * 0.12;
            foreach (var side in (int[])[-1, 1])
            {
                var u = side * (half + thick / 2);
                for (var i = 0; i < stones; i++)
                {
                    var (from, to) = (i * 61.0 / stones, (i + 1) * 61.0 / stones);
                    // Picks stones on the right, without the lowest two and the topmost: with 4
                    // stones just number 2, with 8 numbers 2 to 6. They end 1.6 degrees early,
                    // which opens a gap.
                    var loose = broken && side > 0 && i > 1 && i < stones - 1;
                    (double U, double V)[] stone = [.. Arc(-half, spring, half * 2 + thick, from, to - (loose ? 1.6 : 0), 1),
                        .. Arc(-half, spring, half * 2, to - (loose ? 1.6 : 0), from, 1)];
                    // The left side mirrors the same corners, reversed so that they still run the
                    // same way round.
                    room.Prism(loose ? at.Moved(random.Between(10, 60), random.Between(0, 30)) : at,
                        side > 0 ? stone : [.. stone.Reverse().Select(corner => (-corner.U, corner.V))], (-50, 0), Stone);
                }
                room.Box(at, (u - thick * 0.6, u + thick * 0.6), (-120, spring), (-50, 0), Stone);
                room.Courses(at, (u - thick * 0.6, u + thick * 0.6), (0, spring - 40), 48);
                room.Box(at, (u - thick * 0.85, u + thick * 0.85), (spring - 24, spring), (-56, 8), Stone);
                room.Sketch.Line(room.Line(at, (u - side * thick * 0.55, 0), (u - side * thick * 0.55, spring - 26)),
                    Pale, 1.6, 0.6);
            }
        }
    }

    static void Way(Indoors room)
    {
        var random = new Random(6);
        for (var row = 0; row < 5; row++)
            foreach (var column in (int[])[1, -1, 0])
            {
                // Slabs come nearer by 66 a row and sink by 4, with odd rows pushed 16 aside. Row
                // 3, column 1 lands at x 79 and z 327, between 12 and 18 down.
                var at = new Point3(column * 78 - row * 5 + row % 2 * 16, -row * 4 - random.Next(7), 525 - row * 66);
                var slab = Plane.Upright(at.X, at.Z, random.Between(-6, 6)).Moved(0, at.Y);
                room.Prism(slab.Top(0), [(-36, -22), (-28, -29), (34, -29), (36, 20), (26, 28), (-36, 28)], (-26, 0), Stone);
                if (random.Next(3) == 0)
                    room.Sketch.Line(Polyline(Rugged(random, 0.25, 2, room.See(slab[-10, 0, 28]), room.See(slab[12, 0, -8]))),
                        Deep, 1.6, 0.6);
                if ((row, column) is (1, -1) or (0, 1))
                    Candles(room, at + (column * 18, 0, 0), random);
            }
    }

    static void Candles(Indoors room, Point3 at, Random random)
    {
        room.Pool(Plane.Floor(at), 60, Core, 0.45);
        foreach (var (x, z, high) in ((int, int, int)[])[(-2, 12, 38), (11, 0, 24), (-9, -8, 15)])
        {
            var tall = high * random.Between(0.85, 1.15);
            room.Shining(true, () => room.Turned(at + (x, 0, z), $"7,0 4.6,2! 4.2,{N(tall)}", "#c8b8ec"));
            Blaze(room.Sketch, room.See(at + (x, tall + 1, z)), room.Scale(at) * 0.13, Flame, Core);
        }
    }

    static void Bats(Sketch s)
    {
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])
            [(520, 330, 1, 16), (580, 420, 0.65, -10), (470, 262, 0.55, 24),
            (150, 500, 0.8, -18)])
            s.At(x, y, size, turn, () =>
            {
                s.Fill("M0-6L4-13L6-4Q22-22 44-8Q32-6 32 6Q22 0 18 10Q10 4 0 14Q-10 4-18 10" +
                    "Q-22 0-32 6Q-32-6-44-8Q-22-22-6-4L-4-13Z", Deep);
                s.Line("M-2.6-1h.1M2.6-1h.1", "#ffd76e", 2.4);
            });
    }

    static void Thorns(Sketch s, string spine, params Spot[] roses)
    {
        var bramble = new Pieces(new Ramp("#9070d8", "#3c2c78", "#241a54", "#160f3c"));
        for (var i = 1; i < 12; i++)
        {
            // A second point slightly further along gives the direction of the spine, and the
            // thorn stands square to it. Odd ones go to one side and even ones to the other, from
            // 34.4 long at i 1 to 18.4 at i 11. The distance divides, so the spine must not stand
            // still here.
            var (at, next) = (Curve.Along(spine, i / 13.0), Curve.Along(spine, i / 13.0 + 0.01));
            var reach = (i % 2 * 2 - 1) * (36 - i * 1.6) / Distance(next, at);
            bramble.Lock($"{N(at.X)},{N(at.Y)},{18 - i} " +
                $"{N(at.X + (next.Y - at.Y) * reach)},{N(at.Y - (next.X - at.X) * reach)},0", shade: 3);
        }
        // Added after the thorns, so that the stem covers their roots.
        bramble.Lock(spine, 0.1, 0.8, 6).Draw(s);
        foreach (var (x, y) in roses)
        {
            s.Light(x, y, 90, "#e060d0", 0.45);
            Crowns.Rose(s, x, y, 27, Ramp.Of("#c858c8"));
        }
    }
}
