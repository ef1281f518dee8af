/*
 * Paints a lava cave from far to near: glowing depths, rock walls, lake, dragon and fall, basalt
 * columns and causeway, then chain, crucible and roof close to the eye. Draw sets up one Indoors
 * with its lights and gives it to the methods that place things in the room, while Depths, Walls
 * and Dragon work in page positions. Lake joins the two, with a fill that starts at 664 on the
 * page and floes that lie on a room plane.
 */
using static Nivra.Content.Caves;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;
using static Nivra.Content.Indoors;

namespace Nivra.Content;

/// <summary>The first forge: a dragon of stone pours the lava, and a way of basalt columns leads across it.</summary>
static class FireDungeon
{
    const string Ember = "#ff7a35", Gold = "#ffe27a", Basalt = "#8a6684", Soot = "#26142f";
    /// <summary>
    /// Height of the lava in the room, below the walkway at about 0. The floes, the foot of the
    /// columns and the glow around the causeway depend on it, and column tops must stay above it.
    /// </summary>
    const double Lava = -70;

    static readonly Spot Heart = (380, 560);

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 360, Horizon, EyeHeight) { Shade = "#806498", Air = ("#b8404a", 600, 2600) };
        room.Lights.Add(((40, 60, 1250), "#ff9a50", 720, 1.1));
        room.Lights.Add(((150, -40, 430), Ember, 200, 0.7));
        Depths(s);
        s.Nearer();
        Walls(s);
        Lake(room);
        Dragon(s, (384, 350));
        // The fall starts at 452, inside the mouth that Dragon paints from 400 to 470 when centred
        // at 350, and ends just past the lake's edge at 664. If the dragon moves, these numbers
        // must follow.
        Fall(s, 384, 452, 668, 62, Gold, Ember);
        Organ(room, (-470, 0, 1250), 560, -1);
        Organ(room, (520, 0, 1300), 430, 1);
        Causeway(room);
        Signs(room, Keeper, 190, Ember);
        Anvil(room, (-130, 0, 470));
        Crystals(s, room.See((215, 0, 760)), 0.9, "#ff5a48");
        room.Vignette(390, 660, 0.6, "#1c0c2a");
        s.Nearer();
        room.Chain(room.Behind(470, 40, 420), room.Behind(760, 330, 420), 30, 20);
        Crucible(room, room.Behind(92, 500, 520));
        Roof(s, "#c8543c", Soot);
        Crag(s, [(780, 1000), (690, 1040), (650, 1130), (570, 1190), (520, 1320), (800, 1340)], Heart, "#d8603c", Soot, 24, 6);
        Crystals(s, (668, 1190), -1.5, "#ff5a48", 6);
        s.Glimmer(3, 46, 380, 620, 380, 420, "#ffa040", 2.2);
    }

    static void Depths(Sketch s)
    {
        Sky(s, 680, "0 #2a1232", "0.45 #7a2444", "0.8 #e0583c", "1 #ffb050");
        Spikes(s, "#d8584a", "#8c2c48", 0, (190, 120, 270), (270, 100, 170), (560, 110, 300), (500, 90, 170));
        Spikes(s, "#ffa050", "#c84844", 0, (180, 680, -260), (240, 680, -150), (560, 680, -220), (510, 680, -120));
        s.Light(384, 420, 330, "#ff9a48", 0.7);
    }

    static void Walls(Sketch s)
    {
        Crag(s, [(-80, -40), (260, -40), (210, 170), (130, 260), (150, 400), (104, 500), (160, 680), (-80, 690)], Heart,
            "#f07a48", "#4c1c40", 30);
        Crag(s, [(800, -40), (500, -40), (560, 160), (640, 270), (612, 400), (650, 520), (600, 680), (800, 690)], Heart,
            "#f07a48", "#4c1c40", 30);
        Crag(s, [(230, 690), (270, 560), (262, 400), (300, 200), (270, -40), (500, -40), (474, 200), (510, 400),
            (500, 560), (540, 690)], (384, 900), "#f07a48", "#662444", 26);
        foreach (var (x, y) in ((int, int)[])[(300, 520), (470, 500), (330, 130), (440, 110)])
            s.Line(Polyline(Rugged(new(x), 0.22, 3, (x, y), (x + (x - 384) * 0.3, y + 130))), Ember, 2, 0.7);
    }

    static void Lake(Indoors room)
    {
        var (s, random, lake) = (room.Sketch, new Random(4), Plane.Level(Lava));
        s.Fill("M0 664H720V1280H0Z", s.Down(664, Height, "0 #ffe890", "0.12 #ffa83c", "0.5 #ff6a30", "1 #d83c34"));
        foreach (var (x, size) in ((int, double)[])[(170, 0.7), (262, 0.9), (306, 0.5), (470, 0.6), (524, 1), (590, 0.6)])
            Rock(s, x, 670, size, new("#ffb860", "#b8484c", "#8c3048", "#662444"), 0);
        Mist(s, 630, 80, "#ffc860", 0.7);
        // Floes of crust, and between them the glow: the farther from the fall, the more they close.
        var floes = "";
        // Rows lie 74 apart, odd ones shifted by half of the 88 step. A floe is kept if it falls
        // on or near the page, lies more than 100 from the middle and wins a draw that gets harder
        // with depth: about 95 in 100 pass at z 330, about 21 at z 1440. The draw comes last, so
        // places refused earlier use up no random number.
        for (var (row, z) = (0, 330.0); z < 1500; row++, z += 74)
            for (var x = -760.0 + row % 2 * 44; x < 760; x += 88)
                if (room.See(lake[x, z]).X is > -90 and < 810 && Math.Abs(x) > 100 && random.Next(1500) > z - 260)
                    floes += room.Path(lake, Arc(x, z, random.Between(30, 44), 30, 390, 6)[1..]
                        .Select(at => (at.U + random.Between(-9, 9), at.V + random.Between(-9, 9))));
        s.Again(floes, "#c8342c");
        s.Line(floes, Gold, 5, 0.5);
        // The same outlines again, 2 higher, so that the red below shows as a lower edge.
        s.Again(floes, s.Down(680, 1100, "0 #e8603a", "0.4 #98303c", "1 #521c38"), 0, -2);
    }

    static void Dragon(Sketch s, Spot at) => s.At(at.X, at.Y, () =>
    {
        var stone = new Material(new("#c86860", "#7c3850", "#58264a", "#381634"),
            new("#ffc070", "#c85a48", "#8c3444", "#501c34"), -90, 150);
        var horn = new Ramp("#ffd8a0", "#d88c68", "#a0545c", "#582440");
        // The shapes are given for one side, and side -1 repeats them mirrored. They come before
        // the head, which covers where they join.
        foreach (var side in (int[])[-1, 1])
            s.At(0, 0, side, () =>
            {
                new Pieces(stone).Shape("70,-50! 140,-66 206,-50! 172,-30! 214,10! 164,12! 184,64! 134,46! 124,96! 60,50!", 8)
                    .Folds("84,-30,4 130,-36,3 172,-30,0", "84,-6,4 124,-2,3 164,12,0", "80,16,4 110,28,3 134,46,0").Draw(s, 3);
                new Pieces(horn).Lock("56,-70,52 126,-104,42 176,-150,26 178,-216,0", shade: 9)
                    .Folds("92,-112,0 108,-96,3 108,-70,0", "124,-130,0 140,-116,3 144,-92,0",
                        "152,-152,0 168,-144,2.4 178,-128,0")
                    .Draw(s, 3);
            });
        // The order matters from here: jaw, glow in the mouth, teeth, then the upper head over
        // them.
        new Pieces(stone).Even("0,40 70,40! 62,104 40,138! 0,146", 7).Draw(s, 3);
        s.Fill(Curve.Closed("-54,50! 54,50! 44,104 0,120 -44,104"), s.Down(60, 120, "#ff6a30", "#fff0a0"));
        new Pieces(horn).Even("0,60! 56,56! 46,104! 36,74! 28,88! 18,74! 10,86! 0,76!", 2).Draw(s, 2.4);
        new Pieces(stone).Even("0,-140! 20,-104! 60,-96 100,-52! 94,-16! 108,14! 70,30! 64,62! 30,72 0,76!", 9)
            .Even("0,-112! 24,-76! 0,-52!", 5).Even("0,-62! 20,-36! 30,10 54,36 46,60! 0,70!", 7)
            .Folds("-22,-14,0 0,-22,3 22,-14,0", "-26,6,0 0,-3,3 26,6,0").Draw(s, 3);
        // Built once and stroked twice, first wide and faint, then thin and bright, for a glow
        // around the line.
        var cracks = Many(new (Spot From, Spot To)[] { ((-52, -96), (-30, -52)), ((96, 8), (56, 10)),
            ((-98, -6), (-60, 22)),
            ((150, -52), (122, -10)) }, crack => Polyline(Rugged(new(3), 0.3, 2, crack.From, crack.To)));
        s.Line(cracks, Ember, 5, 0.4);
        s.Line(cracks, Gold, 1.4);
        foreach (var side in (int[])[-1, 1])
            s.At(0, 0, side, () =>
            {
                s.Light(56, -20, 60, Gold, 0.8);
                s.Fill(Curve.Closed("30,-10! 56,-28 84,-38! 70,-10"), "#fff3b8");
                s.Fill(Leaf((18, 48), 22, -36), "#ffb050");
                new Pieces(stone).Shape("22,-12! 40,-44 104,-70! 90,-40! 56,-30", 4).Draw(s, 2.4);
            });
    });

    /// <summary>
    /// Six steps around the circle give seven points, of which the first and last coincide;
    /// dropping one leaves a hexagon. The column runs from the lava up to top.
    /// </summary>
    static void Pillar(Indoors room, double x, double z, double top, double radius) =>
        room.Prism(Plane.Level(), Arc(x, z, radius, 0, 360, 6)[1..], (Lava, top), Basalt);

    /// <summary>Columns that step down from a wall into the lake.</summary>
    static void Organ(Indoors room, Point3 at, double high, int side)
    {
        var random = new Random((int)high);
        // Rows come 80 nearer and get lower, and i falls from 3 on the outside to 0, so the tall
        // columns are painted first. With high 560 and a random factor of 1, row 0 with i 3 rises
        // to about 598, and row 3 with i 0 ends at about -13, still above the lava.
        for (var row = 0; row < 4; row++)
            for (var i = 3; i >= 0; i--)
                Pillar(room, at.X + side * (i * 66 - 50 - row * 12), at.Z - row * 80 + i % 2 * 36,
                    high * (1 - row * 0.28) * (0.3 + i * 0.28) * random.Between(0.8, 1.1) - 40, 44);
        room.Sketch.Haze(room.See(at).X, room.See(at).Y + 80, 190, 70, Ember, 0.6);
    }

    static void Causeway(Indoors room)
    {
        const double Radius = 46;
        var random = new Random(7);
        // Centres of a honeycomb, odd columns half a row further. The & 1 also works for negative
        // columns, where % 2 would give -1. Inside tells how far a centre lies within the circle
        // of 240 around Keeper or the strip around x -60, whichever is more. By the strip alone, a
        // stone at x 0 has 36, one at 69 has -33 and is still kept, one at 138 has -102 and drops
        // out. Sorted from far to near, since near stones cover far ones.
        var stones = from column in Enumerable.Range(-5, 11) from row in Enumerable.Range(0, 13)
            let at = new Point3(column * Radius * 1.5, 0, 240 + (row + (column & 1) * 0.5) * Radius * 1.732)
            let inside = Math.Max(240 - (at - Keeper).Length, at.Z < 700 ? 96 - Math.Abs(at.X + 60) : -99)
            where inside > -36 orderby at.Z descending, Math.Abs(at.X) descending select (at, inside);
        foreach (var (at, inside) in stones)
        {
            var top = inside > 0 ? random.Between(-3, 0) : random.Between(-48, -18);
            if (inside < 50) room.Pool(Plane.Floor(at + (0, Lava, 0)), 84, Gold, 0.7);
            // Two less than the full radius leaves a seam between neighbours. Past 90 inside, the
            // sides stop at -14, as the stones in front hide the rest.
            room.Prism(Plane.Level(), Arc(at.X, at.Z, Radius - 2, 0, 360, 6)[1..], (inside > 90 ? -14 : Lava, top),
                Mix(Basalt, "#5c4870", random.Between(0, 0.7)));
            if (random.Next(4) == 0)
                room.Sketch.Line(Polyline(Rugged(random, 0.25, 2, room.See(at + (-30, top, -22)), room.See(at + (12, top, 10)))),
                    Ember, room.Scale(at) * 1.3, 0.85);
        }
    }

    static void Anvil(Indoors room, Point3 foot) => room.Stand(foot, contour =>
    {
        var s = room.Sketch;
        Ramp iron = new("#ffb880", "#686498", "#443c70", "#2a2450"), wood = new("#e89868", "#84504c", "#5c3444", "#38203c");
        s.Footing(-4, 2, 44, 0.6);
        // Drawn at half size, so contour is doubled to keep the lines as thick as elsewhere. The
        // footing and the sparks outside this block use full units: the top of the hot bar, -165
        // here, is about -82 for them.
        s.At(0, 0, 0.5, () =>
        {
            new Pieces(wood).Shape("-66,-50! 66,-50! 70,-10 80,8! 40,24 0,30 -40,24 -80,8! -70,-10", 12)
                .Folds("-40,-30,0 -44,0,4 -50,20,0", "0,-24,0 2,6,4 -2,28,0", "38,-30,0 44,0,4 46,20,0")
                .In(Ramp.Of("#b07860")).Shape("-66,-50 0,-76 66,-50 0,-24", 4).Draw(s, contour * 2);
            new Pieces(iron)
                .Shape("-52,-44! -50,-60! -26,-78 -32,-106! -78,-120! -80,-146! 56,-146! 140,-150! 104,-120 36,-104! 28,-80 " +
                "50,-60! 52,-44! 24,-42! 0,-52 -24,-42!", 8).Shadow("-78,-120! 104,-122! 36,-96! -32,-96!")
                .In(Ramp.Of("#b8a0b8")).Shape("-80,-146! -64,-170! 62,-170! 140,-150! 56,-143!", 2).Draw(s, contour * 2);
            s.Light(0, -160, 130, Ember, 0.8);
            new Pieces(new Ramp("#ffffff", Gold, "#ff9a40", "#c8482c"))
                .Shape("-44,-163! 40,-165! 66,-158! 40,-152! -46,-152!", 3).Draw(s, 0);
            new Pieces(wood).Lock("104,0,11 62,-96,9", shade: 3).In(iron).Shape("72,8! 128,-18! 142,12! 86,38!", 7)
                .Draw(s, contour * 2);
        });
        s.Glimmer(5, 9, 4, -104, 30, 22, Gold, 1.1);
    });

    static void Crucible(Indoors room, Point3 foot)
    {
        room.Chain(foot + (0, 330, 0), foot + (0, 92, 0), 0, 17);
        room.Wire(room.Line(foot + (-36, 48, 0), foot + (0, 96, 0), foot + (36, 48, 0)), foot, 3, Iron);
        // Painted before the pot, so that the rim at 51 hides the foot of the flame at 46.
        Blaze(room.Sketch, room.See(foot + (0, 46, 0)), 0.7);
        room.Turned(foot, "12,0 34,16 37,42! 42,44! 42,51", "#8a7ca0", Gold);
    }
}
