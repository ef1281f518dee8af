/*
 * Paints a round arena, by evening or by night, onto a Sketch. Draw sets up the perspective room
 * and its lights, then works from the sky forward: arcade, stands, sand, barrier, gate, ring, the
 * things left on the sand, and confetti last. Later strokes cover earlier ones, so the order of
 * these calls is what hides the far parts. The round parts share one geometry: Facing turns a
 * radius and an angle into an upright plane, Curved strings such points together, and Band fills
 * the strip between two curves. Scattered details use fixed random seeds, so a repeated drawing
 * scatters them alike.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>The arena at sunset: full stands around a ring of marble, and the champions' gate under its star.
/// Teams meet there by night, in the light of the braziers.</summary>
static class Arena
{
    const string Marble = "#f3e2d8", Rose = "#dc4a78", Blue = "#4a66d0", Sun = "#ffd59a", Moon = "#a8c4ff", Skin = "#ffdcc0";
    /// <summary>
    /// The sand ends at radius 700, where the wall rises to 230; behind it each row sits 80 farther
    /// out and 78 higher. Arcade, Stand and Barrier compute from these, while the gate and the
    /// braziers have positions of their own and must be moved by hand.
    /// </summary>
    const double Inner = 700, Wall = 230, Tread = 80, Riser = 78;
    const int Rows = 7;

    /// <summary>
    /// The middle lies 1500 deep and 110 to the right of zero. With Inner at 700 the far wall
    /// stands at a depth of 2200; the curves stop just past 90 degrees, so the near side of the
    /// wall stays open towards the eye.
    /// </summary>
    static readonly Point3 Centre = (110, 0, 1500);

    public static void Draw(Sketch s, bool night)
    {
        var (light, shade, air) = night ? (Moon, "#464c9c", "#3c4898") : (Sun, "#9a8cd0", "#d8a0c8");
        var room = new Indoors(s, 296, 560, 240) { Shade = shade, Air = (air, 1300, 5200) };
        room.Lights.Add(((900, 800, 2100), light, 1350, night ? 0.4 : 0.72));
        room.Lights.Add(((220, 0, 700), light, 620, 0.58));
        if (night)
        {
            // These two lights hang 220 above the feet of the two braziers drawn further down.
            // Move a brazier and its light has to move too, or the glow will come from empty sand.
            room.Lights.Add(((-300, 220, 1130), "#ffa860", 420, 0.7));
            room.Lights.Add(((500, 220, 1330), "#ffa860", 420, 0.7));
            Fireworks(s);
        }
        else Evening(s);
        s.Nearer();
        Arcade(room);
        // Rows run from the outermost, at radius 1210, down to row 0, so that a nearer row paints
        // over the lower part of the one behind. The arcade comes before them because it stands
        // farther out still, at 1260.
        for (var row = Rows - 1; row >= 0; row--)
            Stand(room, row);
        Sand(room);
        Barrier(room);
        // The gate stands at a depth of 2130, a little in front of the wall's farthest point at
        // 2200, so it has to follow Barrier and covers its middle bay.
        Gate(room, Plane.Upright(170, 2130, -8));
        room.Brazier((-300, 0, 1130), Marble, 1.7);
        room.Brazier((500, 0, 1330), Marble, 1.7);
        Ring(room, (40, 22, 690));
        LeftBehind(room);
        s.Sunbeam((-60, 200), (640, 900), 220, light, night ? 0.16 : 0.3);
        room.Vignette(400, 560, 0.5, "#2a1c58");
        s.Nearer();
        room.Bunting(room.Behind(400, -30, 420), room.Behind(780, 250, 420), 22, 8, Rose, Paper, Blue, "#ffd05c");
        room.Banner(Plane.Facing(room.Behind(30, -30, 300)), 48, 172, Rose);
        Confetti(s);
    }

    /// <summary>The inner side of a circle around the sand; at 0 degrees it faces the eye.</summary>
    static Plane Facing(double radius, double degrees)
    {
        // Zero degrees points straight away from the eye and positive angles go right. At radius
        // 700, 0 gives X 110 and Z 2200, while 90 gives X 810 and Z 1500. Turning the plane by the
        // negative angle keeps it facing the centre.
        var (sin, cos) = double.SinCos(double.DegreesToRadians(degrees));
        return Plane.Upright(Centre.X + radius * sin, Centre.Z + radius * cos, -degrees);
    }

    /// <summary>
    /// Gives 25 points from -96 to 96 degrees, 8 apart, from left to right. Band and Sand rely on
    /// that direction to close their outlines without crossing.
    /// </summary>
    static IEnumerable<Point3> Curved(double radius, double y) =>
        Enumerable.Range(0, 25).Select(i => Facing(radius, i * 8 - 96)[0, y]);

    /// <summary>A strip of wall all around, in shade on the left and in the sun on the right.</summary>
    static void Band(Indoors room, double radius, double foot, double top, string colour)
    {
        // The foot is followed from left to right and the top back from right to left, which makes
        // one closed strip.
        var outline = room.Path([.. Curved(radius, foot), .. Curved(radius, top).Reverse()]);
        string Tone(double degrees) => room.Tone(colour, Facing(radius, degrees)[0, top]);
        // Three samples of the light, at -55, 0 and 55 degrees, stand for the whole curve. The
        // gradient runs across the picture's width and not along the wall, so bands of different
        // radius change tone at the same places on the screen.
        room.Sketch.Fill(outline, room.Sketch.Across(0, Width, Tone(-55), Tone(0), Tone(55)));
        room.Sketch.Line(outline, room.InkAt(Facing(radius, 0).Origin), 1.2, 0.6);
    }

    static void Evening(Sketch s)
    {
        Sky(s, 430, "0 #252a78", "0.35 #5a54b4", "0.68 #d886b8", "1 #ffd8a0");
        Stars(s, 5, 40, 170);
        // The glow goes over the stars but under the clouds, which therefore stand out against it.
        s.Light(40, 380, 380, "#ffe2a8", 0.8);
        Cloud(s, 190, 270, 380, "#ffd8c0", "#b078bc", 0.9, 2);
        Cloud(s, 660, 220, 300, "#f8b8c8", "#8a68b8", 0.8, 5);
        Wisp(s, 330, 130, 320, "#c898d8", 0.4);
    }

    static void Fireworks(Sketch s)
    {
        Sky(s, 430, "0 #0c1038", "0.5 #1e2668", "1 #4c4ca0");
        Stars(s, 5, 110, 330);
        foreach (var (x, y, size, colour) in ((int, int, int, string)[])
            [(170, 190, 104, "#ff8fb8"), (600, 150, 84, "#8fd0ff"), (300, 84, 52, "#ffe08a")])
        {
            s.Light(x, y, size * 1.6, colour, 0.4);
            s.At(x, y, () => s.Around(18, ray =>
            {
                // Odd rays reach only 0.72 as far as even ones, which gives the burst two rings of
                // sparks. At size 52 the reaches are 52 and 37.44; the short streak then runs from
                // 9 to 33, is thickest at 28, and its white spark sits at the tip.
                var reach = size * (ray % 2 == 0 ? 1 : 0.72);
                s.Fill(Curve.Strand($"{reach * 0.25:0},0,0 {reach * 0.75:0},0,3.4 {reach * 0.88:0},0,0"), colour);
                s.Oval(reach, 0, 2.4, 2.4, "#ffffff");
            }));
        }
    }

    /// <summary>Open arches crown the stands, with a pennant on every other pier.</summary>
    static void Arcade(Indoors room)
    {
        // Half is half the width of a bay: 0.0787 is the tangent of 4.5 degrees, so bays set 9
        // degrees apart just touch, at about 99 either side. Change the angle step and this factor
        // must follow. Foot starts 40 below the height of the row after the last, so the stands
        // hide the base.
        const double Radius = Inner + Rows * Tread, Foot = Wall + Rows * Riser - 40, Top = Foot + 330, Half = Radius * 0.0787;
        for (var i = -6; i <= 7; i++)
        {
            var bay = Facing(Radius, i * 9);
            (double, double)[] pier = [(-Half, Foot), (-62, Foot), .. Arc(0, Top - 120, 62, 180, 0, 10), (62, Foot), (Half, Foot),
                (Half, Top), (-Half, Top)];
            // The same shape, 50 farther back and darker, goes first; what shows of it through the
            // opening reads as the depth of the arch.
            room.Flat(bay.Moved(0, 0, -50), pier, "#b8a0c8", 0);
            room.Flat(bay, pier, Marble, 0);
            // The slice drops the first point and the last three, the outer corners, so ink
            // follows only the opening and no line marks the joint between bays.
            room.Sketch.Line(room.Line(bay, pier[1..^3]), room.InkAt(bay.Origin), 1.2, 0.7);
            room.Flat(bay, Oblong(Half - 26, Half - 2, Foot, Top), "#d8c0cc", 0);
            if (i % 2 == 0) Pennant(room, bay[Half, Top], 190, i % 4 == 0 ? Rose : Blue);
        }
        Band(room, Radius - 14, Top - 22, Top + 18, Marble);
    }

    /// <summary>
    /// Draws in coordinates that start at the foot, with up as negative y, so the cloth and the
    /// knob are placed from the top of the pole at -high.
    /// </summary>
    static void Pennant(Indoors room, Point3 foot, double high, string colour) => room.Stand(foot, contour =>
    {
        var s = room.Sketch;
        s.Line($"M0 0V{N(-high)}", room.InkAt(foot), 6);
        s.At(0, -high, () =>
        {
            new Pieces(room.Tones(colour, foot)).Shape("0,4! 44,0 90,24 150,18! 96,50 46,48 0,66!", 12).Draw(s, contour * 0.6);
            s.Oval(0, -4, 9, 9, "#ffd76e");
        });
    });

    static void Stand(Indoors room, int row)
    {
        var (s, random) = (room.Sketch, new Random(row));
        double radius = Inner + 30 + row * Tread, floor = Wall - 30 + row * Riser;
        // The first band is the whole riser behind the row, the second only its top 14 units in a
        // lighter colour, as the edge of the step. Both lie 0.6 of a tread behind the seats, and
        // the crowd is painted over them.
        Band(room, radius + Tread * 0.6, floor - 20, floor + Riser + 22, "#80689c");
        Band(room, radius + Tread * 0.6, floor + Riser + 8, floor + Riser + 22, "#c8aec8");
        List<(int Wide, string Colour, string Path)> strokes = [];
        string[] hair = ["#5a3c50", "#e8b868", "#a85848", "#3c3c70", "#e8dcf0"];
        // The step is a distance along the curve, 40 to 58 units, turned into degrees by 57.3 /
        // radius. Row 0, at radius 730, moves on by about 3.1 to 4.6 degrees, and the outer rows
        // by less, so people sit equally close in all rows.
        for (var degrees = -92.0; degrees < 92; degrees += random.Between(40, 58) * 57.3 / radius)
        {
            var seat = Facing(radius, degrees)[0, floor + random.Between(18, 34)];
            // Leaves out seats beyond the picture's sides and keeps aisles free. The remainder by
            // 38 opens gaps at 25 to 30 and 63 to 68 degrees on both sides; being angles, they
            // line up from row to row.
            if (room.See(seat).X is < -10 or > 730 || Math.Abs(degrees % 38) is > 25 and < 30) continue;
            // Each side of the house wears its own colour.
            var coat = random.Next(3) > 0 ? degrees < 0 ? Rose : Blue : new[] { Paper, "#f0b04a", "#8a6ad0" }[random.Next(3)];
            var ((x, y), size) = (room.See(seat), room.Scale(seat));
            // Light is taken at the nearest multiple of 30 degrees instead of at the seat. That
            // leaves few distinct colours, and so few groups to stroke below.
            var light = Facing(radius, Math.Round(degrees / 30) * 30)[0, floor];
            strokes.Add((36, room.Tone(coat, light), $"M{x:0} {y:0}v{-size * 18:0}"));
            if (random.Next(4) == 0) strokes.Add((9, room.Tone(Skin, light), $"M{x + size * 16:0} {y - size * 28:0}l3-10"));
            strokes.Add((30, room.Tone(hair[random.Next(hair.Length)], light), $"M{x:0} {y - size * 48:0}h.1"));
            strokes.Add((21, room.Tone(Skin, light), $"M{x:0} {y - size * 43:0}h.1"));
        }
        // Joins all marks of the same width and colour into one stroke. The widest go first: coats
        // at 36, hair at 30, faces at 21, raised arms at 9. This order puts a face on top of its
        // hair, so the widths also decide what covers what.
        foreach (var alike in strokes.GroupBy(one => (one.Wide, one.Colour), one => one.Path)
            .OrderByDescending(all => all.Key.Wide))
            s.Line(string.Concat(alike), alike.Key.Colour, alike.Key.Wide * room.Scale(Facing(radius, 30).Origin));
        // A marble parapet halfway up divides the stands. It is drawn after the crowd of row 3 and
        // before row 2, so it hides the former and is overlapped by the latter.
        if (row == 3) Band(room, radius - 20, floor - 30, floor + 34, Marble);
    }

    static void Sand(Indoors room)
    {
        var (s, floor) = (room.Sketch, Plane.Level());
        // The far edge follows the foot of the wall from left to right, then two corners at a
        // depth of 240 carry the sand towards the eye, right one first.
        room.Surface(floor, [.. Curved(Inner, 0).Select(at => (at.X, at.Z)), (900, 240), (-900, 240)], "#f0c898", () =>
        {
            var random = new Random(2);
            s.Fill(Streaks(random, 660, Height, 70, 110, 7), "#8a5878", 0.2);
            s.Fill(Streaks(random, 660, Height, 60, 70, 5), "#fff0d0", 0.22);
            s.Fill(room.Path(floor, Curve.Closed("-900,2300! -120,2300! -330,1500 -330,1000 -900,700!")), "#4a3888", 0.3);
        });
    }

    static void Barrier(Indoors room)
    {
        Band(room, Inner, 0, Wall, Marble);
        Band(room, Inner - 6, 0, 34, "#c8aec8");
        // Starts with the farthest bay, in the middle, and goes outwards on both sides, so that
        // nearer bays overlap farther ones. The bays are 13 degrees apart, about 160 units at this
        // radius, and the pillar from 66 to 92 covers the joint near 80.
        foreach (var i in Enumerable.Range(-6, 13).OrderBy(Math.Abs))
        {
            var bay = Facing(Inner, i * 13);
            room.Courses(bay, (-78, 78), (34, Wall - 30), 42);
            room.Box(bay, (66, 92), (0, Wall), (0, 14), Marble);
            if (i % 2 == 0) room.Banner(bay.Moved(0, Wall - 24, 8), 84, 160, i < 0 ? Rose : Blue);
            else room.Flat(bay, Archway(-36, 36, 0, 150), "#4a3868");
        }
        Band(room, Inner - 16, Wall - 16, Wall + 12, Marble);
    }

    static void Gate(Indoors room, Plane on)
    {
        var s = room.Sketch;
        // The front lies 60 ahead of the given plane, level with the near face of the prism below.
        // The crown is a point on the screen, above the gable's tip at 880, and serves as the
        // centre for the glow, laurel and star.
        var (front, crown) = (on.Moved(0, 0, 60), room.See(on[0, 1046]));
        s.Light(crown.X, crown.Y, 210, "#ffe9b0", 0.8);
        room.Prism(on, [(-200, 0), (200, 0), (200, 760), (0, 880), (-200, 760)], (-200, 60), Marble);
        room.Courses(front, (-200, 200), (0, 750), 50);
        room.Flat(front, Archway(-140, 140, 0, 370), "#d8b8b8");
        Portcullis(room, front);
        room.Flat(front, Archway(-120, 120, 470, 740), "#58386c");
        room.Glow(front[0, 560], 190);
        foreach (var side in (int[])[-1, 1])
        {
            s.Fill(room.Path(front, Curve.Closed($"0,740! {side * 84},706 {side * 120},620! {side * 120},480! {side * 88},480! " +
                $"{side * 96},580! {side * 36},650")), room.Tone(Rose, front[0, 600]));
            room.Sword(front.Moved(side * 130, 1206, -40).Tilted(180 - side * 40), 400);
        }
        Cup(room, front[0, 500, 30]);
        room.Box(front, (-170, 170), (420, 500), (0, 60), Marble);
        // Three half circles of radius 50 hang side by side from -150 to 150 and reach down to
        // 420, the lower edge of the balcony. The cloth lies 2 in front of the balcony's face at
        // 60.
        room.Flat(front.Moved(0, 0, 62), [(-150, 490), .. new[] { -100, 0, 100 }.SelectMany(u => Arc(u, 470, 50, 180, 360, 8)),
            (150, 490)], Rose);
        room.Wire(room.Line(front, (-215, 752), (0, 884), (215, 752)), front.Origin, 22, Brass);
        foreach (var (side, colour) in ((int, string)[])[(-1, Rose), (1, Blue)])
            Turret(room, on[side * 255, 0, 70], colour);
        Laurel(s, crown);
        GoldStar(s, crown, 50);
        s.Spark(crown.X - 22, crown.Y - 24, 13, "#ffffff");
    }

    static void Portcullis(Indoors room, Plane on)
    {
        var (s, opening) = (room.Sketch, room.Path(on, Archway(-112, 112, 0, 340)));
        s.Fill(opening, s.Down(room.See(on[0, 340]).Y, room.See(on.Origin).Y, "#8a4868", "#ffb870", "#fff4d0"));
        // The grating is drawn raised: its bars end at 190, leaving the way below open. Clipping
        // to the opening trims them to the curve of the arch.
        s.Within(opening, () => s.Line(Many(Enumerable.Range(-3, 7), i => room.Line(on, (i * 32, 190), (i * 32, 340)))
            + Many([220, 260, 300], v => room.Line(on, (-112, v), (112, v))), "#4a3060", 2.4));
        s.Line(opening, room.InkAt(on.Origin), 1.6);
        room.Flat(on.Top(0), [(-112, 0), (-60, -1150), (170, -1150), (112, 0)], Rose, 0.4);
        room.Pool(on.Top(0).Moved(0, -100), 260, "#ffe9b0", 0.7, 500);
    }

    static void Cup(Indoors room, Point3 foot) => room.Shining(true, () =>
    {
        // The handles come first, so that the bowl covers their inner ends.
        room.Stand(foot, _ => room.Sketch.Line("M-30-112C-76-124-66-66-20-62M30-112C76-124 66-66 20-62", "#ffd76e", 8));
        room.Turned(foot, "30,0 26,12 8,22 8,44! 22,54 38,84 42,124", "#ffd05c");
    });

    static void Turret(Indoors room, Point3 foot, string colour)
    {
        // Pairs of radius and height from the foot up. The roof starts at 800, where this profile
        // ends, and at radius 112 overhangs the 96 of the parapet; the pennant starts 10 below the
        // tip at 1050, so no gap shows.
        room.Turned(foot, "92,0 92,60! 80,64! 76,700! 96,740! 96,800", Marble);
        room.Turned(foot + (0, 800, 0), "112,0 56,90 4,250", colour);
        Pennant(room, foot + (0, 1040, 0), 90, colour);
        // The plane comes 80 nearer, to the front of the shaft. X shrinks by the same ratio as the
        // depth, which keeps the banner on the turret's line of sight: 400 at a depth of 2000
        // becomes 384 at 1920, both 0.2.
        var face = Plane.Back(foot.Z - 80).Moved(foot.X * (foot.Z - 80) / foot.Z, 0);
        room.Banner(face.Moved(0, 660), 96, 380, colour);
        room.Flat(face, Archway(-16, 16, 130, 210), "#58386c");
    }

    static void Laurel(Sketch s, Spot at)
    {
        // Whole-number division of i by 2 puts two leaves at each of seven places, 19 degrees
        // apart, one turned inwards by 58 and the other by 112. Both branches start 8 degrees from
        // the bottom and climb, mirrored by side.
        var leaves = string.Concat(from side in new[] { -1, 1 } from i in Enumerable.Range(0, 14)
            let angle = 90 - side * (8 + i / 2 * 19.0) let turn = double.DegreesToRadians(angle)
            select Leaf((at.X + Math.Cos(turn) * 62, at.Y + Math.Sin(turn) * 62), 22, angle - side * (i % 2 == 0 ? 58 : 112)));
        s.Line(leaves, "#7a4420", 2.6);
        s.Fill(leaves, "#ffd76e");
    }

    static void Ring(Indoors room, Point3 middle)
    {
        var (s, top) = (room.Sketch, Plane.Floor(middle));
        // Subtracting 22 from the height brings the shadow from the top of the dais down to the
        // sand.
        room.Shadow(middle - (-20, 22, 10), 300);
        room.Dais(middle, 310, 22, Marble, 2);
        s.Fill(room.Path(top, Arc(0, 0, 222, steps: 64)), room.Tone("#6a6ac8", middle), 0.55);
        s.Line(room.Path(top, Arc(0, 0, 222, steps: 64)) + room.Path(top, Arc(0, 0, 130, steps: 48)), "#ffd88a", 3, 0.9);
        var star = StarPoints(0, 0, 214, 8, 0.36);
        s.Fill(room.Path(top, star), "#ffe6b0", 0.9);
        // Shades half of each ray, from the centre to a point of the star and the one after it.
        // The indices go up to 15, so the star needs its 16 points.
        s.Fill(Many(8, i => room.Path(top, [(0, 0), star[i * 2], star[i * 2 + 1]])), "#d0905a", 0.7);
    }

    /// <summary>Of the last duel: a sword in the sand, a shield, and the roses that were thrown.</summary>
    static void LeftBehind(Indoors room)
    {
        var (s, random) = (room.Sketch, new Random(8));
        // Petals grow down the picture as if nearer: 4.5 long at y 740 and 16 at y 1200.
        s.Fill(Many(Enumerable.Range(0, 46).Select(_ => random.Between(740, Height)),
            y => Leaf((random.Between(0, Width), y), (y - 560) / 40, random.Between(-30, 30), 0.5)), Rose, 0.8);
        Point3 spot = (128, 0, 318);
        room.Shadow(spot + (8, 0, 0), 34);
        room.Sword(Plane.Upright(spot.X + 8, spot.Z + 10).Tilted(-9), 128);
        // Raised by 30, almost the radius of 31, the leaning shield rests its rim on the sand. Its
        // blue face lies at 3, the front of the brass disc, and the star at 4.
        var shield = Plane.Upright(spot.X - 4, spot.Z - 12, -14).Leaning(20).Moved(0, 30);
        room.Prism(shield, Arc(0, 0, 31, steps: 28)[1..], (0, 3), Brass);
        room.Flat(shield.Moved(0, 0, 3), Arc(0, 0, 26), Blue);
        s.Fill(room.Path(shield.Moved(0, 0, 3), Arc(0, 0, 26, -120, 40)), Ink, 0.2);
        GoldStar(s, room.See(shield[0, 0, 4]), 44);
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])
            [(110, 1130, 1, 20), (210, 1210, 1.15, -160), (84, 905, 0.6, -20)])
        {
            s.Footing(x + 10, y + 14 * size, 34 * size, 0.25);
            s.At(x, y, size, turn, () =>
            {
                new Pieces(Ramp.Of("#4a9060")).Lock("0,0,5 40,-6,4 84,0,3", shade: 1).Draw(s, 4);
                Crowns.Rose(s, 0, 0, 17, Ramp.Of(Rose));
            });
        }
    }

    static void Confetti(Sketch s)
    {
        // One generator serves all three colours in turn, so changing the count or the order of
        // draws moves the pieces that follow.
        var random = new Random(6);
        foreach (var colour in (string[])["#ffe08a", "#ff8fb8", "#ffffff"])
            s.Fill(Many(16, _ => Leaf((random.Between(0, Width), random.Between(200, 900)),
                random.Between(5, 12), random.Between(0, 360), 0.6)), colour, 0.85);
    }
}
