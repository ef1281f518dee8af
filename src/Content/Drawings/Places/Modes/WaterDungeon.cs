/*
 * Paints a flooded cave temple in layers from the far arcade to the bubbles in front of the
 * viewer. Draw creates the perspective room and fixes the order, since later paint covers earlier
 * paint. Pond, Ruins and SteppingStones place their things in room coordinates and share the water
 * height Level, while Shell, Reef, Shoal and Kelp work on the page or in a local group. Some
 * positions are tied together by plain numbers across methods, such as the waterfalls, the
 * openings they leave and the glitter beneath them.
 */
using static Nivra.Content.Caves;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// A drowned temple under the lake: a great shell keeps its pearl between waterfalls, and fish swim through the air.
/// </summary>
static class WaterDungeon
{
    const string Aqua = "#5fd8f0", Foam = "#e0fcff", Marble = "#c8dcec", Deep = "#0e1c4c", Pink = "#ff86a8";
    /// <summary>
    /// Height of the water surface in the room, below the floor's zero. Stones, columns, pads and
    /// ripples refer to it; the stepping stones have their tops at -12 and are 14 thick, so they
    /// end exactly here.
    /// </summary>
    const double Level = -26;

    /// <summary>
    /// The page point passed to each Crag in this scene. Depths puts its glow at the same 350, 440
    /// with numbers of its own, so both have to move together.
    /// </summary>
    static readonly Spot Heart = (350, 440);

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 360, Horizon, EyeHeight) { Shade = "#5c7cbc", Air = ("#3c9cd0", 600, 2300) };
        room.Lights.Add(((-20, 200, 1100), "#b8f4f0", 620, 0.72));
        room.Lights.Add(((20, 60, 560), "#a8e8e0", 300, 0.42));
        Depths(s);
        s.Nearer();
        Walls(s);
        Pond(room);
        // The falls begin inside the dark openings drawn by Walls, around (596, 246) and (150,
        // 388), and Pond puts glitter at the same x values. Moving a fall means changing all
        // three.
        Fall(s, 596, 246, 652, 58, Foam, "#58b8ec");
        Fall(s, 150, 388, 650, 30, Foam, "#58b8ec");
        Shell(s, (356, 610));
        // The foam follows the shell and shares its x of 356, so that it covers the line where
        // shell and water meet.
        Surf(s, (356, 676));
        Ruins(room);
        room.Dais(Keeper, 262, -Level, Marble);
        Signs(room, Keeper, 150, Aqua);
        SteppingStones(room);
        Reef(s, (84, 800), 0.8);
        Reef(s, (650, 850), -0.7);
        foreach (var (x, wide) in ((int, int)[])[(120, 150), (250, 80), (400, 110)])
            s.Sunbeam((x, 40), (x + 190, 900), wide, Foam, 0.3);
        room.Vignette(350, 600, 0.6, "#0a1440");
        s.Nearer();
        Shoal(s);
        Roof(s, "#3c8cc0", Deep, mirrored: true);
        Kelp(s);
        Crag(s, [(-60, 1090), (40, 1110), (110, 1180), (200, 1220), (250, 1330), (-70, 1340)], Heart, "#3c8cc0", Deep, 22, 6);
        Reef(s, (64, 1200), 1.45);
        Bubbles(s);
    }

    static void Depths(Sketch s)
    {
        Sky(s, 660, "0 #10205c", "0.4 #1c5c9c", "0.8 #48b8d8", "1 #a0f0ec");
        // Each piece is a wall 120 wide with an arched opening of 96 and a pier of 24, so six of
        // them join without gaps. The top fades in from nothing at y 200 to full colour at 200 +
        // 0.25 * 460 = 315.
        for (var i = 0; i < 6; i++)
            s.Fill($"M{i * 120 + 10} 660V330a48 60 0 0 1 96 0V660h24V200h-120V660Z",
                s.Down(200, 660, "0 #1c5c9c 0", "0.25 #1c5c9c", "1 #58c4dc"), 0.75);
        s.Light(350, 440, 330, "#b8fcf4", 0.6);
    }

    static void Walls(Sketch s)
    {
        Crag(s, [(-80, -40), (230, -40), (170, 190), (100, 280), (120, 370), (190, 392), (176, 520), (214, 660), (-80, 670)],
            Heart, "#6cd0e8", "#1c4888", 28);
        Crag(s, [(800, -40), (480, -40), (560, 130), (570, 220), (532, 262), (552, 420), (510, 660), (800, 670)], Heart,
            "#6cd0e8", "#1c4888", 28);
        // The two openings go on after the rock, or the rock would cover them.
        s.Fill("M566 252Q570 214 596 212T626 252ZM134 392Q136 372 150 370T166 392Z", "#143068");
    }

    static void Pond(Indoors room)
    {
        var (s, random, pond) = (room.Sketch, new Random(3), Plane.Level(Level));
        Water(s, 648, "#8ce8ec", "#123c88", Foam);
        Mist(s, 600, 90, "#b8f8f8", 0.7);
        // The net of light that waves throw on a shallow floor.
        var net = string.Concat(from row in Enumerable.Range(0, 9) from column in Enumerable.Range(-5, 11)
            let at = pond[column * 62 + row % 2 * 31, 290 + row * 52] where room.See(at).X is > -60 and < 780
            select Curve.Closed(string.Join(' ', Arc(0, 0, 29, 30, 390, 6)[1..]
                .Select(rim => room.See(at + (rim.U + random.Between(-7, 7), 0, rim.V + random.Between(-7, 7))))
                .Select(rim => $"{rim.X:0},{rim.Y:0}"))));
        // Under the even-odd rule the cells become holes in the rectangle, and the paint left
        // between them is the net. The gradient starts at zero opacity, so the rectangle's upper
        // edge doesn't show.
        s.Fill("M0 780H720V1280H0Z" + net, s.Down(780, Height, $"0 {Aqua} 0", $"0.4 {Aqua} 0.26", $"1 {Aqua} 0.1"),
            rule: "evenodd");
        Glitter(s, 596, 656, 60, 170, Foam);
        Glitter(s, 150, 656, 36, 100, Foam);
    }

    static void Shell(Sketch s, Spot hinge) => s.At(hinge.X, hinge.Y, () =>
    {
        var nacre = s.Glow(0, -40, 290, "0 #ffffff", "0.4 #ffe0ec", "0.72 #c8c0f4", "1 #88b8ec");
        // Gives a point at a distance along a rib, with rib 0 upright and 0.235 radians between
        // ribs. Width is squeezed to 0.82 and outer ribs are shorter: at rib 5 the angle is 1.175
        // and the length 0.94 of the middle one.
        Spot Rim(double rib, double reach) =>
            (Math.Sin(rib * 0.235) * reach * 0.82, -Math.Cos(rib * 0.235) * reach * (1 - Math.Abs(rib) * 0.012));
        // The outermost ribs come first, so that the middle one ends up on top.
        foreach (var rib in Enumerable.Range(-5, 11).OrderByDescending(Math.Abs))
        {
            // A half width of 0.52 instead of 0.5 makes neighbouring blades overlap slightly and
            // closes the seams. The tip at 322 is a control point of the curve, which bends
            // towards it without touching it.
            Spot left = Rim(rib - 0.52, 270), tip = Rim(rib, 322), right = Rim(rib + 0.52, 270), middle = Rim(rib + 0.2, 286);
            var blade = $"M0 20L{N(left)}Q{N(tip)} {N(right)}Z";
            s.Line(blade, "#4860a8", 3);
            s.Fill(blade, nacre);
            s.Fill(Polygon((0, 20), middle, right), "#7878d0", 0.28);
            s.Line(Polyline(Rim(rib - 0.22, 150), Rim(rib - 0.22, 262)), "#ffffff", 3, 0.6);
        }
        s.Oval(0, 0, 190, 28, "#e8a0c4");
        s.Light(0, -58, 190, "#ffffff", 0.9);
        // The darker disc is 2 wider than the pearl and remains visible as its rim.
        s.Oval(0, -52, 57, 57, "#9890d8");
        s.Oval(0, -52, 55, 55, s.Glow(-18, -74, 90, "0 #ffffff", "0.45 #fff0f8", "0.75 #d0c4f8", "1 #a0f0f4"));
        s.Fill(Curve.Strand("-38,-58,0 -30,-80,9 -8,-92,0"), "#ffffff");
        s.Spark(34, -94, 22, "#ffffff");
        // The lower shell is painted last and covers the point at (0, 20) where the blades meet.
        new Pieces(new Ramp("#ffffff", "#c4c8f4", "#8c9ce0", "#4860a8"))
            .Shape(Curve.Scallops("-204,-6! -140,10! -72,18! 0,20! 72,18! 140,10! 204,-6!", 0.16) + " 140,48 0,70 -140,48", 8)
            .Folds("-140,10,3 -110,40,2 -70,64,0", "-72,18,3 -56,44,2 -34,68,0", "0,20,3 0,70,0", "72,18,3 56,44,2 34,68,0",
                "140,10,3 110,40,2 70,64,0").Draw(s, 2);
    });

    static void Surf(Sketch s, Spot at)
    {
        var random = new Random(2);
        s.Fill(Streak(at.X, at.Y + 6, 200, 26), "#48a8d8", 0.6);
        // The square term lifts the foam towards both ends, by 14.4 at i = 4, so the row curves up
        // around the shell.
        s.Fill(Many(Enumerable.Range(-4, 9), i => Billow(random, at.X + i * 36, at.Y + 4 - i * i * 0.9, 26, 7, 8)), Foam, 0.95);
    }

    static void Ruins(Indoors room)
    {
        // Listed from far to near, from z 1240 to 810. The ripple goes before its column, which
        // then hides the middle of the ring.
        foreach (var (x, z, high, broken) in ((int, int, int, bool)[])[(-470, 1240, 300, true), (480, 1180, 150, true),
            (-335, 860, 640, false), (310, 810, 270, true)])
        {
            Ripple(room, (x, Level, z), 74);
            room.Column((x, Level, z), 34, high, Marble, broken);
            // The creeper's start is projected from near the column's top, but its drops of 50 and
            // 120 are page units and don't shrink with distance.
            var (px, py) = room.See((x, high - 30, z));
            Creeper(room.Sketch, $"{N(px - 20)},{N(py)} {N(px + 8)},{N(py + 50)} {N(px - 10)},{N(py + 120)}", 12, 18,
                room.Tones("#48b898", (x, high, z)));
        }
    }

    static void Ripple(Indoors room, Point3 at, double radius)
    {
        room.Shadow(at - (0, 0, radius * 0.3), radius, strength: 0.4);
        // A full ring plus an open arc 1.2 times as wide. The stroke is multiplied by the scale at
        // that point, so distant ripples are thinner.
        room.Sketch.Line(room.Path(Plane.Floor(at), Arc(0, 0, radius, steps: 30))
            + room.Line(Plane.Floor(at), Arc(0, 0, radius * 1.2, 160, 320, 16)), Foam, room.Scale(at) * 1.2, 0.55);
    }

    static void SteppingStones(Indoors room)
    {
        foreach (var (x, z, radius) in ((int, int, int)[])[(-34, 505, 52), (30, 405, 50), (-16, 312, 48)])
        {
            Ripple(room, (x, Level, z), radius + 8);
            room.Dais((x, -12, z), radius, 14, Marble, 0);
            // The spiral's angle and radius grow together. Its last point, i = 49, is 36 from the
            // centre after some 2.3 turns and so fits on the smallest stone, whose radius is 48.
            room.Sketch.Line(room.Line(Plane.Floor((x, -12, z)), Enumerable.Range(0, 50)
                .Select(i => (Math.Cos(i * 0.3) * i * 0.74, Math.Sin(i * 0.3) * i * 0.74))), Aqua, 3, 0.55);
        }
        // Starting at the centre and sweeping 330 degrees leaves a notch of 30 in the pad. The
        // angle depends on x, so the notches point different ways.
        foreach (var (x, z, radius) in ((int, int, int)[])[(-150, 500, 26), (-186, 545, 17), (150, 470, 24), (128, 352, 20)])
            room.Flat(Plane.Level(Level), [(x, z), .. Arc(x, z, radius, x + 20, x + 350, 20)], "#58d0a0", 1);
        foreach (var at in (Point3[])[(-150, Level + 3, 500), (152, Level + 3, 470)])
        {
            room.Glow(at + (0, 10, 0), 50, Pink, 0.6);
            room.Stand(at, contour =>
            {
                var lily = new Pieces(new Ramp("#ffffff", "#ffd8ea", Pink, "#b8508c"));
                // Outer petals are added first and the upright one last. Each runs from the base
                // through a wide middle to a point: (-40, -12) has its middle at (-24, -5.4).
                foreach (var (x, y) in ((int, int)[])[(-40, -12), (40, -12), (-24, -34), (24, -34), (0, -42)])
                    lily.Lock($"0,4,8 {N(x * 0.6)},{N(y * 0.45)},20 {x},{y},0", shade: 3);
                lily.Draw(room.Sketch, contour);
            }, 0.5);
        }
    }

    static void Reef(Sketch s, Spot foot, double size) => s.At(foot.X, foot.Y, size, () =>
    {
        var coral = new Pieces(Ramp.Of("#f0709c"));
        // The side twigs start on the spine of another branch, and the trunk is added last to
        // cover the joints. The shapes are only collected here; the glow is painted before Draw,
        // so it lies behind the coral.
        foreach (var twig in (string[])
            ["-8,-60,14 -44,-84,12 -52,-124,9", "-44,-84,10 -72,-90,9 -82,-108,7", "-4,-96,12 22,-120,10 26,-150,8",
            "0,-30,15 36,-54,12 46,-96,9", "36,-54,10 62,-60,9 72,-80,7", "0,0,22 -8,-60,16 -4,-110,13 -18,-164,9"])
            coral.Lock(Curve.Round(twig, false, true), shade: 4);
        s.Light(0, -80, 130, Pink, 0.35);
        coral.Draw(s, 4.4);
        foreach (var (x, high, turn) in ((int, int, int)[])[(58, 44, 20), (40, 62, 4), (26, 36, -10)])
            s.At(x, 6, 1, turn, () =>
            {
                new Pieces(Ramp.Of("#9a7cec")).Shape($"-7,0! -11,{-high}! 0,{-high - 4} 11,{-high}! 7,0!", 5).Draw(s, 4);
                s.Oval(0, 1 - high, 8, 3, "#a8fff4");
            });
        // Rock and star come last to hide the feet of the coral and the tubes.
        Rock(s, -14, 16, 0.8, Ramp.Of("#3c68a8"), 4);
        Cloth.Star(s, -22, -8, 16, Ramp.Of("#ffb060"), 14);
    });

    static void Shoal(Sketch s)
    {
        var random = new Random(5);
        // Dividing by 16 puts the 17 fish from one end of the curve to the other. They turn from
        // -66 to 62 degrees along it, and numbers 2, 7 and 12 are golden.
        for (var i = 0; i < 17; i++)
        {
            var (x, y) = Curve.Along("70,520 150,330 330,250 540,300 660,460", i / 16.0);
            s.At(x + random.Between(-22, 22), y + random.Between(-26, 26), random.Between(0.5, 1), i * 8 - 66, () =>
            {
                s.Light(0, 0, 40, Aqua, 0.45);
                s.Fill("M20 0Q4-14-12-2L-24-10Q-20 0-24 10L-12 2Q4 13 20 0Z", i % 5 == 2 ? "#ffd88a" : "#c8faff");
                s.Oval(11, -1.5, 1.7, 1.7, Ink);
            });
        }
    }

    static void Kelp(Sketch s)
    {
        var kelp = new Pieces(new Material(Ramp.Of("#2c9c94"), Ramp.Of("#184868"), 850, 1250));
        foreach (var (x, top, lean) in ((int, int, int)[])[(716, 760, -10), (684, 900, -16), (640, 1060, -30), (706, 1010, -22)])
        {
            // Builds the spine from the root at y 1310 up to top, swaying 22 sideways at odd
            // points and widening from 22 to 34 before the tip closes at 0. These are integer
            // divisions: for x 716, top 760 and lean -10, point 1 is 735,1200 with width 25.
            var spine = string.Join(' ', Enumerable.Range(0, 6).Select(i =>
                $"{x + lean * i / 3 + i % 2 * 22},{1310 - (1310 - top) * i / 5},{(i == 5 ? 0 : 22 + i * 3)}"));
            kelp.Lock(spine, 0.3, 0.95, 7);
        }
        kelp.Draw(s);
    }

    static void Bubbles(Sketch s)
    {
        foreach (var (x, y, r) in ((int, int, int)[])[(60, 930, 16), (92, 880, 8), (640, 640, 20), (612, 590, 9), (660, 560, 6),
            (210, 470, 8), (580, 1010, 12), (48, 620, 10)])
        {
            // The fill is almost clear up to 0.6 of the radius and thickens towards the rim, which
            // makes the bubble look hollow. The highlight scales with r.
            s.Oval(x, y, r, r, s.Glow(x, y, r, $"0.6 {Foam} 0.04", $"1 {Foam} 0.6"));
            s.Oval(x - r * 0.36, y - r * 0.42, r * 0.26, r * 0.15, "#ffffff", 0.9, -40);
        }
    }
}
