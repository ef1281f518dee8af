/*
 * Paints a sunlit hall of crystal, from its far wall forward to the rocks nearest the viewer. Draw
 * sets up the room and its lights first, then calls the helpers roughly in order of depth, because
 * later paint covers earlier. Solid things are given as room points that room.See turns into
 * picture points, while the window, beams and rocks are placed in picture coordinates directly.
 * Heart joins the two: the window, the sunbeams and the ray to the prism all start from it.
 */
using static Nivra.Content.Caves;
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// A chapel cut into crystal: noon is kept in its round window, and mirrors pass it on until a prism takes it apart.
/// </summary>
static class LightDungeon
{
    const string Noon = "#fff0b0", Ivory = "#fbead8", Amber = "#ffc850", Deep = "#35244c";
    const double Back = 1500;

    static readonly Spot Heart = (372, 380);
    static readonly string[] Rainbow = ["#ff7a8a", "#ffb860", "#fff080", "#80e8a0", "#70c0ff", "#b090ff"];

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 372, Horizon, EyeHeight) { Shade = "#a084a8", Air = ("#f4c890", 600, 2600) };
        room.Lights.Add(((0, 320, 1200), "#ffe0a0", 760, 0.66));
        room.Lights.Add(((-20, 90, 560), "#ffe8b0", 330, 0.42));
        Apse(room);
        SunWindow(s);
        s.Nearer();
        Floor(room);
        foreach (var z in (int[])[1330, 1020])
            Vault(room, z);
        Walls(s);
        room.Shadow(Keeper - (0, 0, 30), 250);
        room.Dais(Keeper + (0, 14, 0), 250, 14, Ivory, 2);
        Signs(room, Keeper + (0, 14, 0), 170, "#ffc040");
        for (var i = -3; i <= 3; i++)
            s.Sunbeam(Heart, (Heart.X + i * 170 - 20, 1040 - Math.Abs(i) * 60), 90, Noon, 0.3);
        Point3 first = (-262, 0, 760), second = (205, 0, 640), prism = (-112, 0, 420);
        room.Shining(true, () => Mirror(room, first, 250, 42));
        room.Shining(true, () => Mirror(room, second, 130, -38));
        // The heights 250, 130 and 72 repeat those passed to Mirror and used inside Prism, so the
        // ray meets the middle of each glass and of the prism. Change them together. Painted here,
        // the ray lies over the mirrors but ends behind the prism.
        Ray(s, Heart, room.See(first + (0, 250, 0)), room.See(second + (0, 130, 0)), room.See(prism + (0, 72, 0)));
        Prism(room, prism);
        room.Vignette(372, 560, 0.66, "#2c1c48");
        s.Nearer();
        s.At(40, 236, 1, 112, () => Crystals(s, (0, 0), 0.95, Amber, 5));
        Roof(s, "#c89460", Deep, mirrored: true);
        Crag(s, [(780, 1060), (680, 1100), (620, 1180), (540, 1230), (500, 1330), (800, 1340)], Heart, "#c89460", Deep, 22, 6);
        Crystals(s, (660, 1190), -1.9, Amber, 6);
        s.Glimmer(7, 40, 370, 620, 340, 400, Noon, 2);
    }

    static void Apse(Indoors room)
    {
        var (s, wall) = (room.Sketch, Plane.Back(Back));
        Sky(s, 660, "0 #4c3458", "0.35 #a8746c", "0.7 #e8b884", "1 #fce0a8");
        // The wall starts at -40 and its arches at -30, below the floor's level of 0. Floor is
        // painted later and covers their feet.
        room.Courses(wall, (-560, 560), (-40, 1100), 76);
        for (var u = -360; u <= 360; u += 120)
        {
            s.Fill(room.Path(wall, Archway(u - 38, u + 38, -30, 150)), s.Down(560, 650, "#fffbe0", "#ffd888"));
            s.Line(room.Path(wall, Archway(u - 42, u + 42, -30, 154)), "#c08c60", 3);
        }
        s.Light(Heart.X, Heart.Y, 400, Noon, 0.9);
    }

    static void SunWindow(Sketch s) => s.At(Heart.X, Heart.Y, () =>
    {
        const string Lead = "#b87c3c";
        for (var i = 0; i < 24; i++)
            s.Group($"rotate({i * 15})", () =>
            {
                var ray = i % 2 == 0 ? "M-15-142L0-214L15-142Z" : "M-10-142Q-14-160-2-168Q4-174 0-190Q16-172 8-160Q4-152 10-142Z";
                s.Line(ray, Lead, 2.4);
                s.Fill(ray, i % 2 == 0 ? "#ffe08a" : Amber);
                if (i % 2 == 0) s.Fill("M0-142V-214L15-142Z", "#e8a040");
            });
        // The discs go from largest to smallest, so each leaves a rim of the one before: 3, 11 and
        // 3 units wide. The first, at 150, also hides the bases of the rays, which start at 142.
        foreach (var (r, colour) in ((int, string)[])[(150, Lead), (147, "#ffe8b0"), (136, Lead), (133, "#ffc070")])
            s.Oval(0, 0, r, r, colour);
        // The first twelve panes sit at 15, 45, 75 degrees and so on. The next twelve sit at
        // multiples of 30 and overlap them; their inner tips, at radius 30, vanish under the hub
        // of 45.
        for (var i = 0; i < 24; i++)
            s.Group($"rotate({(i < 12 ? i * 30 + 15 : i * 30)})", () =>
            {
                var pane = i < 12 ? "M0-70Q-34-112 0-132Q34-112 0-70Z" : "M0-30Q-36-88 0-122Q36-88 0-30Z";
                s.Fill(pane, i < 12 ? i % 2 == 0 ? "#98d8f8" : "#ffa8c0" : s.Down(-30, -122, "#ffffff", "#ffe488"));
                s.Line(pane, Lead, 2.6);
            });
        s.Oval(0, 0, 45, 45, Lead);
        s.Oval(0, 0, 42, 42, "#fffdf0");
        s.Light(0, 0, 170, "#ffffff", 0.8);
        s.Spark(0, 0, 84, "#ffffff");
    });

    static void Floor(Indoors room)
    {
        room.Tiles(Plane.Level(), (-770, 770), (240, Back), "#f0d4b8", 110, "#b888a0");
        // Polished, it shows the window once more.
        room.Sketch.Haze(Heart.X, 1000, 150, 330, Noon, 0.6);
        Mist(room.Sketch, 610, 80, Noon, 0.7);
    }

    /// <summary>Two columns and the arch between them.</summary>
    static void Vault(Indoors room, double z)
    {
        const double Half = 375, High = 470;
        var on = Plane.Back(z - 30);
        foreach (var x in (double[])[-Half, Half])
        {
            var (px, py) = room.See((x, 0, z - 50));
            room.Sketch.Haze(px, py + 50, 34, 90, "#8c6088", 0.6);
            room.Column((x, 0, z), 32, High, Ivory);
        }
        // Fifteen stones of 12 degrees fill the 180 of the arch. Each runs out along radius 417
        // and back along 341, so that its outline closes without crossing itself.
        for (var i = 0; i < 15; i++)
            room.Prism(on, [.. Arc(0, High + 44, Half + 42, i * 12, i * 12 + 12, 1),
                .. Arc(0, High + 44, Half - 34, i * 12 + 12, i * 12, 1)],
                (-60, 0), i % 2 == 0 ? Ivory : "#f0c078");
    }

    static void Walls(Sketch s)
    {
        Crag(s, [(-80, -40), (420, -40), (330, 110), (170, 170), (76, 270), (30, 420), (14, 600), (50, 740), (-80, 790)], Heart,
            "#ffd890", "#6c4868", 24);
        Crag(s, [(800, -40), (300, -40), (420, 116), (580, 170), (680, 290), (706, 460), (716, 620), (690, 730), (800, 780)],
            Heart, "#ffd890", "#6c4868", 24);
        Crystals(s, (24, 770), 0.8, Amber, 3);
    }

    /// <summary>
    /// The glass is centred at height high, which must be above 86 for the stand's profile to keep
    /// rising: its last heights are high - 62 and high - 54, after one at 24. With high = 130 they
    /// are 68 and 76. The rays reach down to high - 68 and are painted later, so they hide the
    /// stand's top.
    /// </summary>
    static void Mirror(Indoors room, Point3 foot, double high, double turn)
    {
        var (s, on) = (room.Sketch, Plane.Upright(foot.X, foot.Z, turn).Moved(0, high));
        room.Shadow(foot, 34);
        room.Turned(foot, $"30,0 26,8! 9,16! 5,24! 4,{N(high - 62)}! 9,{N(high - 54)}!", Brass);
        var rays = StarPoints(0, 0, 68, 12, 0.72);
        room.Flat(on, rays, "#ffc878", 1);
        // Neighbouring points are taken in pairs and joined to the centre, which darkens every
        // second facet of the star and makes it look folded.
        s.Fill(Many(rays.Chunk(2), ray => room.Path(on, [(0, 0), .. ray])), "#d08838");
        var (glass, (x, y)) = (room.Path(on, Arc(0, 0, 45)), room.See(on.Origin));
        s.Fill(glass, s.Gradient(x - 30, y - 50, x + 30, y + 50, "0 #ffffff", "0.4 #c8e8fc", "0.4 #ffffff", "0.55 #ffffff",
            "0.55 #b8d4f8", "1 #a898e0"));
        s.Line(glass, "#8a5430", 2.4);
    }

    /// <summary>
    /// The first spot is the source and gets no glow; the others are where the light strikes. At
    /// least one spot is needed, since slicing an empty array from 1 throws. Strokes go from wide
    /// and faint to a narrow white core.
    /// </summary>
    static void Ray(Sketch s, params Spot[] way)
    {
        foreach (var (wide, opacity) in ((int, double)[])[(20, 0.14), (10, 0.3), (3, 0.9)])
            s.Line(Polyline(way), wide > 3 ? Noon : "#ffffff", wide, opacity);
        foreach (var (x, y) in way[1..])
        {
            s.Light(x, y, 70, "#ffffff", 0.7);
            s.Spark(x, y, 30, "#ffffff");
        }
    }

    static void Prism(Indoors room, Point3 foot)
    {
        var (s, (x, y)) = (room.Sketch, room.See(foot + (0, 72, 0)));
        room.Shadow(foot, 30);
        // Neighbouring bands share an edge, so the fan has no gaps: the first ends at (476, 1172),
        // where the second begins. The bands fade to nothing, and they come before the column and
        // glass so that they seem to leave from behind them.
        foreach (var (i, colour) in Rainbow.Index())
            s.Fill(Polygon((x, y), (520 - i * 44, 1150 + i * 22), (476 - i * 44, 1172 + i * 22)),
                s.Gradient(x, y, 390, 1210, $"0 {colour} .9", $"0.6 {colour} .45", $"1 {colour} 0"));
        room.Column(foot, 15, 34, Ivory);
        s.At(x, y, () =>
        {
            s.Line("M0-56L40 22L8 40L-36 26Z", Ink, 4);
            s.Fill("M0-56L8 40L-36 26Z", s.Gradient(0, -56, -10, 40, "0 #ffffff", "1 #b8e4ff"));
            s.Fill("M0-56L40 22L8 40Z", s.Gradient(0, -56, 20, 40, "0 #fff4c8", "1 #e8a8e8"));
            s.Line("M0-52L8 38", "#ffffff", 2);
            s.Spark(10, -8, 26, "#ffffff");
        });
    }
}
