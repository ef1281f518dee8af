/*
 * Paints a walled practice yard as a stack of layers, where later paint covers earlier paint. Draw
 * sets up one perspective room on the sketch, then calls the painters roughly from far to near:
 * sky and trees, floor, wall, targets, shed, dummies, bench and overhanging boughs. Points in the
 * yard are (x, height, z) and reach the page through the room, while Morning and Boughs place
 * their shapes directly in page coordinates. Yard takes its irregular shapes from a Random with a
 * fixed seed, so they repeat from run to run, but an added or removed draw shifts those after it.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// The yard of the Observatory's guard in the morning: targets, dummies that somebody has knitted for, a ring of sand.
/// </summary>
static class TrainingGround
{
    const string Straw = "#f0cf7a", Red = "#e0526a", Stone = "#e8dcd0", Tile = "#5a78c8", Timber = "#b8805a";
    /// <summary>
    /// Depth of the back wall. The farthest target stands at z 1220, so whatever is placed in the
    /// yard has to stay well below 1350 to appear in front of the wall.
    /// </summary>
    const double WallAt = 1350;

    static readonly Ramp Green = Ramp.Of("#62b468");

    public static void Draw(Sketch s)
    {
        // The horizon is at page y 500 and the eye at height 250. The constant 500 in Yard's tuft
        // sizes follows this horizon and has to move with it.
        var room = new Indoors(s, 380, 500, 250) { Shade = "#fcf0ec", Air = ("#d0e8f4", 700, 3800) };
        Morning(s);
        s.Nearer();
        // The trees come before Yard, whose ground starts at y 640, so that the ground is laid
        // after their feet. The tree's colours are mixed towards the room's air colour to set it
        // back in the distance.
        Treeline(s, 3, -40, 760, 560, 120, "#7cb8a0", 0.3);
        Tree(s, 650, 620, 1.5, Mix(Ramp.Of(Oak), "#d0e8f4", 0.2), Mix(Green, "#d0e8f4", 0.18), 4, 1.5);
        Yard(room);
        Wall(room);
        // From here depth falls with each standing thing: targets at 1220 and 1200, shed at 1010,
        // dummies at 900 and 600, bench at 440. A new one belongs in the place its z gives it, or
        // it will cover something nearer.
        Target(room, (-30, 0, 1220), 8, (10, 6), (-22, 20));
        Target(room, (215, 0, 1200), -12, (2, 0));
        Shed(room);
        room.Bunting((-200, 320, 1040), (440, 420, 1400), 60, 14, Red, Paper, Tile, "#ffd05c");
        Dummy(room, (300, 0, 900), -5, helmet: true);
        Dummy(room, (-218, 0, 600), 4, helmet: false);
        Bench(room, Plane.Upright(128, 440, -24));
        // The beams lie over the finished yard so that they tint the figures too. At x = 60 the
        // beam runs from (-60, 60) to (320, 950).
        foreach (var x in (int[])[60, 210])
            s.Sunbeam((x - 120, 60), (x + 260, 950), 130, "#fff8d8", 0.3);
        room.Vignette(380, 560, 0.36, "#20487c");
        s.Nearer();
        Boughs(s);
    }

    /// <summary>
    /// Builds the distance in page coordinates, from the sky down to the near treelines. The path
    /// begins at (338, 400), just under the origin of the small domed building, so hill, path and
    /// building have to be moved together.
    /// </summary>
    static void Morning(Sketch s)
    {
        Sky(s, 520, "0 #2c5cc0", "0.4 #68a8ec", "0.8 #c8e8fb", "1 #fff3dc");
        Cloud(s, 560, 330, 380, "#ffffff", "#b8d4f4", 0.95, 6);
        Cloud(s, 150, 350, 280, "#ffffff", "#c8e0f8", 0.8, 2);
        Ridge(s, 9, 520, 130, "#94b4e4", "#d0e8f4", 0.8, 4);
        s.Fill(Curve.Closed("90,560! 200,470 300,398 370,392 450,450 560,560!"), s.Down(390, 540, "#8cc4a4", "#c8e8d0"));
        s.Line(Curve.Open("338,400 310,420 356,446 300,480 340,520"), "#f0f0d0", 4, 0.8);
        Treeline(s, 6, 250, 310, 424, 44, "#78b4a0");
        Treeline(s, 7, 384, 470, 452, 56, "#80bca4");
        s.At(338, 398, () =>
        {
            // The slanting bar is drawn first so that the dome, filled two steps later, hides its
            // lower end.
            s.Line("M4-52L38-80", "#e0b870", 8);
            // Two stops at the same position give a hard edge between the lit and the shaded side.
            // Here it falls at x = -28 + 0.6 * 68 = 12.8.
            s.Fill("M-28 0V-36H28V0ZM28 0V-18H52V0Z", s.Across(-28, 40, "0.6 #fff8f0", "0.6 #c8cce8"));
            s.Fill("M-31-35A31 31 0 0 1 31-35ZM26-17L38-28L56-17Z", s.Across(-31, 40, "0.55 #88a0e0", "0.55 #7088d0"));
            s.Line("M-16-22V-14M0-22V-14M16-22V-14", "#8898d0", 5);
        });
        Birds(s, "#ffffff", (470, 236, 11), (502, 220, 8));
    }

    /// <summary>
    /// Lays the floor from the ground up: grass, sand, tufts along the sand's edge, the ring,
    /// flagstones, loose tufts and last the shade, which has to fall on everything below it.
    /// </summary>
    static void Yard(Indoors room)
    {
        var (s, random, ground) = (room.Sketch, new Random(4), Plane.Level());
        Ground(s, 640, "#b4dc84", "#4c9464", 0);
        var edge = "-300,860 -200,1130 120,1250 350,1120 350,800 180,560 96,400 100,200 -100,200 -96,400 -230,600 -300,860";
        // Turns a share of the way round the outline, 0 to 1, into a page point. The outline is in
        // floor units (x, z), so the perspective is applied after the point is found. The pattern
        // always matches and merely names the point; the default is never reached.
        Spot Edge(double part) => Curve.Along(edge, part) is var at ? room.See(ground[at.X, at.Y]) : default;
        // 61 samples at i / 60 run from 0 to 1 inclusive. The outline starts and ends at -300,860,
        // so the last sample comes back to the first and closes the sand.
        s.Fill(Polygon(Rugged(random, 0.16, 1, Enumerable.Range(0, 61).Select(i => Edge(i / 60.0)))),
            s.Down(660, Height, "#fbe8b8", "#e0b078"));
        s.Fill(Streaks(random, 680, Height, 50, 50, 5), "#b88858", 0.22);
        // Dividing by 110 stops short of 1, so the shared start and end gets a single tuft. Points
        // off the page or outside y 690 to 1300 are dropped. Size grows with the distance below
        // the horizon: (690 - 500) / 13 is about 15, at y 1300 about 62.
        s.Fill(Many(Enumerable.Range(0, 110).Select(i => Edge(i / 110.0))
            .Where(at => at is { X: > 0 and < Width, Y: > 690 and < 1300 }),
            at => Tuft(random, at.X, at.Y + 4, (at.Y - 500) / 13)),
                s.Down(640, Height, "#a4d47c", "#4c9464"));
        var ring = Plane.Floor((0, 0, 860));
        // The radius doubles as the starting angle, so the scuffed circles have their 70 degree
        // gaps in different places: r = 60 runs from 60 to 350 degrees, r = 100 from 100 to 390.
        s.Line(Many([60, 100, 140, 180], r => room.Line(ring, Arc(0, 0, r, r, r + 290))), "#c89860", 1.4, 0.4);
        room.Wire(room.Path(ring, Arc(0, 0, 225, steps: 64)), ring[0, -100], 7, "#f8ecd0");
        // Short slanted strokes across the rope suggest its twist. They use the rope's radius of
        // 225 and must follow it if it changes.
        s.Line(Many(Arc(0, 0, 225, steps: 90), at => room.Line(ring[at.U - 2, at.V, -2.5], ring[at.U + 2, at.V, 2.5])),
            "#a8784c", 1.2, 0.8);
        // Listed from far to near, so that a nearer stone overlaps the one behind it.
        foreach (var (x, z, radius) in ((int, int, int)[])
            [(-30, 570, 27), (8, 490, 25), (-30, 420, 27), (-2, 352, 24), (-30, 292, 23)])
        {
            // A full turn meets its first point again at the end, so that point is dropped.
            // Starting the arc at angle z turns each stone differently. The depth is squeezed to
            // 0.7 about the centre: for z = 570, a point at 590 moves to 584.
            var flag = Curve.Closed(string.Join(' ', Arc(x, z, radius, z, z + 360, 7)[1..]
                .Select(at => room.See(ground[at.U + random.Between(-4, 4), at.V * 0.7 + z * 0.3]))
                .Select(at => $"{at.X:0},{at.Y:0}")));
            // The same outline is painted again as side and then top. Dividing by z makes the
            // offset grow as the stone comes nearer, from about 6 at z 570 to 11.6 at z 292.
            s.Again(flag, "#a07858", 4, 3400.0 / z, 0.7);
            s.Again(flag, "#9c94b0", 0, 2400.0 / z);
            s.Again(flag, "#e8e0dc");
            s.Line(flag, "#786c94", 1.6);
        }
        // Tufts fall left or right of x = 372 and leave the middle free. The gap is 1130 - y but
        // at least 230, so it is 310 at y 820 and stays below the upper bound of 360.
        foreach (var colour in (string[])["#488c60", "#98d078"])
            s.Fill(Many(Enumerable.Range(0, 22).Select(_ => random.Between(820, Height)), y =>
                Tuft(random, 372 + (random.Next(2) * 2 - 1) * random.Between(Math.Max(230, 1130 - y), 360), y, (y - 500) / 20,
                    4)), colour);
        // The boughs above throw their shade here, and the sun comes through in coins.
        s.Fill(Leafy(random, 60, 1230, 420, 170, 34) + Many(16,
            _ => Billow(random, random.Between(0, 400), random.Between(1110, Height), 18, 7, 6)), "#284878",
                0.22, "evenodd");
        // Each mark is a path of 0.1 in length, so its size comes from the stroke width of 6. Even
        // numbers land at x 0 to 129, odd ones at 601 to 720.
        foreach (var colour in (string[])["#ffffff", "#ffe070"])
            s.Line(Many(26,
                i => $"M{(i % 2 == 0 ? random.Next(130) : 720 - random.Next(120))} " +
                $"{random.Next(980, 1240)}h.1"), colour, 6, 0.9);
    }

    /// <summary>
    /// Works outwards from the stones: the dark strip at heights 185 to 215 is the shade under the
    /// eaves, so the roof, set 26 out from the wall at height 210, has to come after it.
    /// </summary>
    static void Wall(Indoors room)
    {
        var (s, wall) = (room.Sketch, Plane.Back(WallAt));
        room.Stones(wall, (-680, 680), (0, 215), Stone, 36);
        s.Fill(room.Path(wall, Oblong(-680, 680, 185, 215)), Ink, 0.16);
        Roof(room, wall.Moved(0, 210, 26).Leaning(40), -680, 680, 52);
        foreach (var (x, wide) in ((int, int)[])[(300, 44), (590, 60), (690, 50)])
            Foliage(s, x, 636, wide, wide * 0.5, Mix(Green, "#d0e8f4", 0.14), x, 0, 8);
        // The remainder varies where the creepers end: x = 446 gives y 596, x = 462 gives 582.
        foreach (var x in (int[])[446, 462, 560])
            Creeper(s, $"{x},520 {x + 6},550 {x - 2},{570 + x % 30}", 11, 11, Green);
    }

    /// <summary>A slope of round tiles with its eaves along v = 0.</summary>
    static void Roof(Indoors room, Plane slope, double from, double to, double length)
    {
        var (s, tones) = (room.Sketch, room.Tones(Tile, slope[to, 0]));
        room.Box(slope, (from, to), (0, length), (-8, 0), Tile);
        // One rib for each 24 units, starting at the first edge. The wall's 1360 units give 57
        // ribs, the shed's 432 give 19. The last one may stop short of the far edge.
        double[] ribs = [.. Enumerable.Range(0, (int)((to - from) / 24) + 1).Select(i => from + i * 24)];
        // A single stroke scale, taken at the middle of the eaves, serves the whole slope. The
        // darker, wider lines are shifted by 3 and drawn first, so they show as shade along one
        // side of the light ribs.
        var wide = room.Scale(slope[(from + to) / 2, 0]);
        s.Line(Many(ribs, u => room.Line(slope, (u + 3, -2), (u + 3, length))), tones.Line, wide * 9, 0.7);
        s.Line(Many(ribs, u => room.Line(slope, (u, -2), (u, length))), Mix(tones.Ground, tones.Light, 0.4), wide * 7);
        room.Tube(slope[from, length], slope[to, length], 8, Tile);
    }

    /// <summary>
    /// The hits are offsets from the centre of the face, in its own tilted plane; with none given,
    /// no arrows are drawn.
    /// </summary>
    static void Target(Indoors room, Point3 foot, double turn, params (double U, double V)[] hits)
    {
        var on = Plane.Upright(foot.X, foot.Z, turn).Leaning(10);
        var face = on.Moved(0, 128, 16);
        room.Shadow(foot + (24, 0, 0), 64);
        // The legs start 58 to either side and end 8 past the middle on the other side, so they
        // cross near the top.
        foreach (var u in (int[])[-1, 1])
            room.Tube(on[u * 58, 0], on[u * -8, 226], 5, Timber);
        room.Prism(face, Arc(0, 0, 72, steps: 24)[1..], (-14, 0), Straw);
        // Rings are painted from the widest inwards with radii 62, 49.5, 37, 24.5 and 12. The
        // straw's radius of 72 leaves a border of 10. A hit at (10, 6) is 11.7 from the centre and
        // so lies just inside the gold.
        foreach (var (i, colour) in new[] { Paper, Tile, Paper, Red, "#ffd76e" }.Index())
            room.Flat(face, Arc(0, 0, 62 - i * 12.5, steps: 24), colour, 0);
        foreach (var (u, v) in hits)
        {
            // The shaft starts at the hit and ends 60 out from the face, and the feathers use the
            // same offset so that they sit on its end.
            room.Wire(room.Line(face[u, v], face[u - 44, v + 16, 60]), foot, 2, Timber);
            room.Flat(face.Moved(u - 44, v + 16, 60), [(16, -6), (-2, 10), (0, 0), (-8, -8)], Red, 1);
        }
    }

    /// <summary>An open shed that keeps the rain off the arms.</summary>
    static void Shed(Indoors room)
    {
        var on = Plane.Upright(-385, 1010, 24);
        room.Pool(on.Top(0).Moved(40, 0), 300, Ink, 0.5, 200);
        room.Planks(on.Moved(0, 0, -110), (-200, 170), (0, 350), "#8a6058", 30);
        room.Box(on, (-200, 190), (0, 16), (-110, 60), Stone);
        // The arms stand on the floor slab, whose top is at 16. The spears lean by -4, -1 and 2
        // degrees, and the swords shrink from 150 to 130.
        for (var i = 0; i < 3; i++)
        {
            var spear = on.Moved(-60 + i * 34, 16, -40).Tilted(i * 3 - 4);
            room.Tube(spear.Origin, spear[0, 220], 2.8, Timber);
            room.Flat(spear, [(0, 212), (9, 228), (0, 266), (-9, 228)], Steel, 1);
            room.Ball(spear[0, 210], 6, Red);
            room.Sword(on.Moved(52 + i * 38, 22, -40), 150 - i * 10);
        }
        foreach (var v in (int[])[44, 106])
            room.Box(on, (-90, 156), (v, v + 11), (-40, -28), Timber);
        room.Flat(on.Moved(90, 240, -104), Arc(0, 0, 40, steps: 24), Tile, 1);
        // The star is placed by projecting the disc's centre to the page, so both lines must name
        // the same point.
        GoldStar(room.Sketch, room.See(on[90, 240, -104]), 20, 1.5);
        foreach (var u in (int[])[170, -120])
        {
            // The brace is painted before its post, which then covers the joint.
            room.Box(on.Moved(u, 258, 36).Tilted(45), (-5, 5), (0, 80), (-5, 5), Timber);
            room.Box(on, (u - 10, u + 10), (16, 330), (26, 46), Timber);
        }
        room.Box(on, (-220, 200), (312, 334), (24, 48), Timber);
        Roof(room, on.Moved(0, 326, 90).Leaning(46), -220, 212, 200);
        room.Barrel(on[196, 0, 60], 1, "#8fd0f0");
    }

    /// <summary>
    /// Draws in local units with the foot at the origin and negative y upwards. The shadow stays
    /// outside the inner, tilted group, so it lies flat while the figure leans.
    /// </summary>
    static void Dummy(Indoors room, Point3 foot, double lean, bool helmet) => room.Stand(foot, contour =>
    {
        var s = room.Sketch;
        Ramp wood = room.Tones(Timber, foot), straw = room.Tones(Straw, foot), sack = room.Tones("#f0dcb8", foot),
            wool = room.Tones(Red, foot);
        s.Fill("M0-2L40 5L46 0L76 4L84-1L90 8Q118 8 116 17Q100 23 80 16L62 22L60 15L38 11L0 4Z", "#584878", 0.24);
        s.Footing(4, 0, 26, 0.35);
        s.At(0, 0, 0.5, lean, () =>
        {
            var ink = contour * 2.6;
            new Pieces(wood).Shape("-44,4! -36,-14! 36,-14! 44,4! 0,12", 6).Lock("0,-4,20 0,-200,18", shade: 6)
                .Lock("-112,-252,15 112,-244,15", shade: 5).Draw(s, ink);
            // Straw comes after the wooden cross and before the sack, so the sack hides its roots.
            // The crossbar reaches 112 to each side and sticks out past the straw, which ends at
            // 102.
            new Pieces(straw)
                .Shape("-34,-150! 34,-150! 54,-92! 34,-106! 28,-82! 12,-102! 0,-78! -12,-102! -30,-84! -34,-108! -56,-96!", 7)
                .Shape("-44,-268! -96,-276! -86,-260! -102,-250! -86,-242! -94,-226! -44,-230!", 5)
                .Shape("44,-266! 94,-270! 86,-254! 102,-244! 86,-236! 92,-220! 44,-228!", 5).Draw(s, ink);
            new Pieces(sack).Even("0,-284 46,-274 56,-220 46,-164 32,-138! 0,-132", 12).Border("-40,-148 0,-140 40,-148", 8, wood)
                .Within((_, _) =>
                {
                    foreach (var (r, colour) in ((int, string)[])[(30, Tile), (21, sack.Ground), (12, Red)])
                        s.Oval(-4, -204, r, r, colour);
                }).Even("0,-372 34,-360 43,-324 28,-288 0,-280", 9).Draw(s, ink);
            s.Line("M-24-332l12 12m0-12l-12 12M8-332l12 12m0-12l-12 12M-14-304q12 8 24 0", sack.Line, 3.6);
            // A dummy wears either the helmet or the scarf. Both are drawn last because they
            // overlap the head and its face.
            if (helmet)
                new Pieces(room.Tones(Steel, foot)).Lock("40,-352,8 62,-366,8 58,-388,8 34,-384,8", shade: 2)
                    .Shape("-52,-334! -42,-346! -36,-394! 34,-404! 44,-356! 56,-348!", 10).Draw(s, ink);
            else
                new Pieces(wool).Shape("14,-280! 44,-284! 60,-240 84,-204! 54,-190! 34,-232", 5)
                    .Border("40,-212 78,-226", 6, sack)
                    .Shape("-42,-300! 0,-290 42,-300! 46,-274! 0,-260 -46,-274!", 6)
                    .Folds("-24,-292,1 -26,-268,2", "-6,-288,1 -6,-262,2", "12,-290,1 14,-264,2", "30,-294,1 32,-270,2")
                    .Draw(s, ink);
        });
    });

    /// <summary>Tea for afterwards, and Biscuit, who guards it.</summary>
    static void Bench(Indoors room, Plane on)
    {
        // The seat's top is at height 45, and that number is repeated for the edge line, the
        // figure and both cups; change them together.
        room.Pool(on.Top(0).Moved(12, 0), 100, Ink, 0.55, 44);
        foreach (var u in (int[])[44, -44])
            room.Box(on, (u - 4, u + 4), (0, 38), (-15, 15), Timber);
        room.Box(on, (-60, 60), (38, 45), (-20, 20), Timber);
        room.Sketch.Line(room.Line(on.Top(45), (-60, 0), (60, 0)), Ink, 1.4, 0.4);
        room.Aide(on[6, 45], "biscuit", 58);
        room.Turned(on[-30, 45, 8], "3,0 5.5,4 6,9", "#ffffff", "#c8844c");
        room.Turned(on[-46, 45, -4], "3,0 5.5,4 6,9", "#9ad8c8", "#c8844c");
    }

    static void Boughs(Sketch s)
    {
        // The branch is painted first so that leaves cover it. In the left corners the lighter
        // clump follows the darker one and lies over it, and the blossoms come last.
        Ramp dark = Ramp.Of("#2c7860"), lit = Ramp.Of("#489c64");
        new Pieces(Ramp.Of("#6a4c50")).Lock("-30,190,40 80,130,28 200,90,16 300,30,8", shade: 8).Draw(s);
        foreach (var (x, y, wide, ramp) in ((int, int, int, Ramp)[])[(250, 0, 150, dark), (30, 40, 170, dark), (0, 210, 84, lit),
            (730, 20, 130, dark), (-10, 1260, 150, dark), (110, 1310, 110, lit)])
            Foliage(s, x, y, wide, wide * 0.6, ramp, x + 40, 5, 24);
        foreach (var (x, y) in ((int, int)[])[(40, 1210), (96, 1246), (150, 1262)])
            Crowns.Flower(s, x, y, 14, Ramp.Of("#fff0f4"));
    }
}
