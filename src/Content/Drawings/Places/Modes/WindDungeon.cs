/*
 * Paints a windy mountain hollow in layers from the sky inwards to leaves drifting past the
 * viewer. Draw sets up the perspective room and the order of painting: distant islands, the mill,
 * side walls, the near island with its dais and stones, the bridge, then the framing rock and
 * plants. Mill, Menhir and Bridge project room coordinates, while the rest mostly uses page
 * coordinates. Island serves near and far rocks alike, with its air value deciding how pale and
 * how detailed they are.
 */
using static Nivra.Content.Caves;
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// A hollow mountain above the clouds, where the winds are wound up: a great wheel, floating rocks, a rope bridge.
/// </summary>
static class WindDungeon
{
    const string Mint = "#8ff0b8", Moss = "#62b878", Stone = "#d0dcc4", Deep = "#10303f", Sail = "#fff6dc";

    static readonly Spot Heart = (340, 480);

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 360, Horizon, EyeHeight) { Shade = "#90b0b4", Air = ("#b0ecd8", 700, 3000) };
        room.Lights.Add(((-60, 200, 760), "#ffe0a0", 620, 0.45));
        Heights(s);
        s.Nearer();
        Island(s, (400, 650), 0.9, 0.3);
        // The mill stands at z 1500 and is painted before Walls, so the side rocks can overlap it.
        room.Shining(true, () => Mill(room, (78, 0, 1500)));
        Walls(s);
        // The large island is the ground for what follows, so it has to be painted before the
        // dais, the signs and the standing stones.
        Island(s, (360, 790), 2.3, 0);
        room.Dais(Keeper, 225, 12, Stone);
        Signs(room, Keeper, 125, "#10b878");
        Menhir(room, (-262, -10, 860), 1);
        Menhir(room, (268, -10, 800), -0.8);
        Bridge(room);
        Gusts(s);
        room.Vignette(350, 560, 0.55, "#0c2838");
        s.Nearer();
        // The chimes go before Roof, so that rock reaching their hook covers the end of the cord.
        Chimes(s, (632, 110));
        Roof(s, "#489878", Deep);
        Greenery(s);
        Leaves(s);
    }

    /// <summary>
    /// The two small islands sit between the upper clouds and the three lower ones, whose colours
    /// darken down the page towards the last stop of the sky.
    /// </summary>
    static void Heights(Sketch s)
    {
        Sky(s, Height, "0 #184c70", "0.22 #48a8c0", "0.45 #e0fcd8", "0.62 #88d4c0", "1 #1c5468");
        s.Light(250, 420, 340, "#fffcd8", 0.9);
        Cloud(s, 170, 600, 420, "#ffffff", "#a8e4d0", 0.95, 3);
        Cloud(s, 590, 580, 380, "#ffffff", "#a8e4d0", 0.9, 6);
        Island(s, (140, 470), 0.36, 0.55);
        Island(s, (630, 560), 0.28, 0.6);
        Birds(s, "#ffffff", (190, 230, 13), (160, 262, 9), (226, 206, 8));
        Cloud(s, 90, 900, 520, "#d8f8e4", "#68b8b0", 0.9, 8);
        Cloud(s, 640, 1010, 560, "#b8ecd8", "#489498", 0.9, 4);
        Cloud(s, 80, 1200, 560, "#78c4b8", "#286878", 0.9, 2);
    }

    /// <summary>A floating rock with a cap of turf, 280 wide at a size of 1.</summary>
    static void Island(Sketch s, Spot at, double size, double air)
    {
        // The outline is given for size 1 around the middle of the turf; this scales and moves it
        // to the page. At size 2.3 the edge at 138 lies 317 from the centre.
        Spot At(double x, double y) => (at.X + x * size, at.Y + y * size);
        // Mixes a colour towards the pale haze by air, from 0 for a near rock up to 0.6 for the
        // palest one used here.
        string Far(string colour) => Mix(colour, "#b8f0dc", air);
        // The seed comes from the island's x, so its turf stays the same between runs but changes
        // when the island is moved sideways. Ink is used only when air is exactly 0.
        var (random, ink) = (new Random((int)at.X), air == 0 ? 4 : 0);
        Crag(s, [At(-138, 0), At(-116, 52), At(-84, 66), At(-66, 108), At(-36, 96), At(4, 150), At(40, 92),
            At(70, 104), At(96, 56), At(126, 40), At(138, 0)], At(-260, -40), Far("#a8c8a0"), Far("#305864"), 16 * size, ink);
        // Turf goes on after the rock to cover its flat top. The lower limit of 6 matters for
        // small islands: at size 0.36 the leaves would otherwise measure 2.9.
        var turf = Leafy(random, at.X, at.Y, 140 * size, (air == 0 ? 38 : 12) * size, Math.Max(6, 8 * size));
        if (ink > 0) s.Line(turf, Ink, ink);
        // The dark copy is offset by 3 * size, and the light one that follows leaves a strip of it
        // showing as a shaded edge.
        s.Again(turf, Far("#388868"), 0, 3 * size);
        s.Again(turf, s.Down(at.Y - 30 * size, at.Y + 40 * size, Far("#c0ec90"), Far(Moss)));
        // In C# the remainder keeps the sign of x, so the creepers hang to different lengths: -112
        // gives 76 - 8 = 68, and 84 gives 76 + 6 = 82.
        foreach (var x in (int[])[-112, -70, 84, 118])
            Creeper(s, string.Join(' ', new[] { At(x, 18), At(x + 3, 46), At(x + 12, 76 + x % 9 * 2) }.Select(p =>
                $"{p.X:0},{p.Y:0}")), (int)(4 + size * 4), 5 + size * 5, Mix(Ramp.Of(Moss), "#b8f0dc", air));
        // Among the calls here, the two islands in Heights have more than 0.5 air and get this
        // bush.
        if (air > 0.5) Foliage(s, at.X - 20 * size, at.Y - 36 * size, 64 * size, 40 * size,
            Mix(Ramp.Of(Moss), "#b8f0dc", air), 2, 0, 6);
    }

    static void Mill(Indoors room, Point3 foot)
    {
        var s = room.Sketch;
        room.Turned(foot, "120,0 116,40! 100,44! 66,500! 84,520! 84,545", "#a8b8ac");
        room.Flat(Plane.Back(foot.Z - 110).Moved(foot.X - 6, 0), Archway(-30, 30, 10, 130), "#305864");
        // The wheel hangs 150 in front of the tower's axis, beyond the tower's base radius of 120,
        // with its hub 470 above the foot.
        var wheel = Plane.Upright(foot.X - 10, foot.Z - 150, -12).Moved(0, 470);
        room.Wire(room.Path(wheel, Arc(0, 0, 350)), wheel.Origin, 3, Paper);
        for (var i = 0; i < 8; i++)
        {
            // Eight arms at steps of 45 degrees, turned by 12 so that none stands upright. Each
            // sail is finished before the next, in the order outline, cloth, shaded part, seams,
            // arm.
            var arm = wheel.Tilted(i * 45 + 12);
            var cloth = room.Path(arm, Curve.Closed("0,70! 0,370! 70,338 158,316! 100,190"));
            var tones = room.Tones(i % 2 == 0 ? Sail : "#48c898", wheel.Origin);
            s.Line(cloth, room.InkAt(wheel.Origin), 2.6);
            s.Fill(cloth, tones.Ground);
            s.Fill(room.Path(arm, Curve.Closed("0,70! 56,210 76,336! 158,316! 100,190")), tones.Shade, 0.7);
            s.Line(Many([170, 235, 300], v => room.Line(arm, (0, v), (v * 0.5 - 8, v - 14))), tones.Line, 1, 0.4);
            room.Tube(arm.Origin, arm[0, 392], 7, Oak);
            // The tip is projected first and the ribbon added in page units, so all eight ribbons
            // stream to the right whichever way their arm points.
            var (x, y) = room.See(arm[0, 392]);
            s.Fill(Curve.Strand($"{N(x)},{N(y)},3 {N(x + 20)},{N(y - 8)},7 {N(x + 40)},{N(y + 2)},6 {N(x + 64)},{N(y - 8)},0"),
                "#ff9cb4");
        }
        // The hub is painted after the sails because it covers the place where the arms meet.
        room.Ball(wheel.Origin, 56, Brass);
        room.Glow(wheel.Origin, 150, Mint);
        room.Ball(wheel[0, 0, 20], 34, "#48e098");
    }

    static void Walls(Sketch s)
    {
        // Both outlines run past the sides of the page, to -80 and 800, so the outer edges of the
        // rock stay out of sight.
        Crag(s, [(-80, -40), (240, -40), (170, 170), (90, 270), (66, 420), (30, 520), (60, 640), (20, 800), (44, 960),
            (-80, 1150)], Heart, "#a0dca8", "#245864", 26);
        Crag(s, [(800, -40), (480, -40), (580, 150), (660, 280), (690, 440), (660, 560), (700, 700), (690, 900), (800, 1000)],
            Heart, "#a0dca8", "#245864", 26);
        foreach (var (x, y, wide) in ((int, int, int)[])[(84, 290, 56), (26, 630, 50), (690, 556, 46)])
            Foliage(s, x, y, wide, wide * 0.5, Ramp.Of("#4ca478"), x, 0, 10);
    }

    /// <summary>A standing stone with a hole through which the wind whistles.</summary>
    static void Menhir(Indoors room, Point3 foot, double size) => room.Stand(foot, contour =>
    {
        var s = room.Sketch;
        s.Footing(0, 0, 44);
        s.At(0, 0, size, () =>
        {
            new Pieces(room.Tones("#b0c4b4", foot)).Shape("-34,0! -40,-90! -30,-190! 0,-224! 28,-196! 38,-100! 32,0! 0,8!", 14)
                .Folds("-30,-190,0 -16,-176,2 -18,-160,0", "32,-50,0 14,-40,2 10,-14,0").Draw(s, contour * 1.4);
            // The spiral makes a little over two turns around (-3, -140). Its last point, i = 35,
            // is at about (0, -117), the lower side, from where the three added points continue it
            // down the stone.
            var spiral = Polyline([.. Enumerable.Range(0, 36)
                .Select(i => (Math.Cos(i * 0.4) * i * 0.6 - 3, Math.Sin(i * 0.4) * i * 0.66 - 140)),
                (-14, -100), (4, -76), (-6, -50)]);
            // The wide dark stroke goes under the narrow light one and remains as a border on both
            // sides.
            s.Line(spiral, "#28a878", 8, 0.7);
            s.Line(spiral, "#d8ffe0", 3);
            Foliage(s, -8, -4, 44, 18, Ramp.Of(Moss), 3, contour, 9);
        });
    });

    static void Bridge(Indoors room)
    {
        var random = new Random(2);
        Point3 from = (-6, -14, 612), to = (-56, -6, 150);
        // Planks run from the far end towards the viewer, so nearer ones overlap those behind.
        // With 15 planks at steps of 1/17, the last lies 14/17 of the way along.
        for (var i = 0; i < 15; i++)
        {
            // The sag of 22 has to equal the one used for the feet of the hangers below, or ropes
            // and planks would part.
            var at = Slack(from, to, 22, i / 17.0);
            var plank = Plane.Upright(at.X, at.Z, random.Between(-3, 3)).Moved(0, at.Y);
            room.Box(plank, (random.Between(-84, -74), random.Between(74, 84)), (-5, 0), (-11, 11),
                Mix("#c8986a", Walnut, random.Between(0, 0.45)));
            room.Sketch.Line(room.Line(plank.Top(0), (random.Next(-60, 0), 3), (random.Next(10, 60), 2)), Ink, 1.2, 0.25);
        }
        foreach (var side in (Point3[])[(-76, 0, 0), (76, 0, 0)])
        {
            // The hand rope is 84 above the deck and a little further out. The post at the far end
            // rises 14 above it.
            Point3 rail = side * 1.15 + (0, 84, 0);
            room.Tube(from + side * 1.1, from + rail + (0, 14, 0), 7, Oak, end: "#e0c898");
            // The hangers' upper ends use a sag of 34, the same as the cord drawn after them, so
            // that they meet it. The loop includes i = 7, the near end.
            for (var i = 1; i < 8; i++)
                room.Wire(room.Line(Slack(from + side, to + side, 22, i / 7.0), Slack(from + rail, to + rail, 34, i / 7.0)),
                    from.Towards(to, i / 7.0), 1.2, Sail);
            room.Wire(room.Cord(from + rail, to + rail, 34), from.Towards(to, 0.5), 3.4, Sail);
        }
    }

    /// <summary>
    /// Each strand is a list of x, y and width. The widths are 0 at both ends, so the gusts taper
    /// out, and some spines turn back on themselves to form a curl.
    /// </summary>
    static void Gusts(Sketch s)
    {
        foreach (var spine in (string[])
            ["40,600,0 150,560,5 260,580,7 320,548,5 296,520,3 274,540,0", "450,690,0 560,640,6 640,650,6 690,610,0",
            "20,930,0 90,880,6 170,890,6 200,856,4 176,838,3 162,856,0", "520,980,0 600,930,7 700,940,0",
                "470,240,0 560,214,4 650,236,0"])
            s.Fill(Curve.Strand(spine), "#ffffff", 0.6);
    }

    static void Greenery(Sketch s)
    {
        var green = Ramp.Of("#2c8868");
        Creeper(s, "40,220 46,380 76,520", 22, 34, green, 4);
        Creeper(s, "120,150 128,250 154,330", 15, 28, green, 4);
        Creeper(s, "690,170 690,300 716,430", 18, 32, green, 4);
        // The dark clumps cover parts of the creepers, and the flowers come last because they sit
        // on the lower right clump.
        Foliage(s, 30, 190, 110, 60, Ramp.Of("#226c5c"), 4, 5, 24);
        Foliage(s, 700, 1250, 150, 110, Ramp.Of("#226c5c"), 7, 5, 30);
        foreach (var (x, y) in ((int, int)[])[(650, 1190), (696, 1160), (610, 1246)])
            Crowns.Flower(s, x, y, 15, Ramp.Of("#f0f4ff"));
    }

    static void Chimes(Sketch s, Spot hook) => s.At(hook.X, hook.Y, 1, -5, () =>
    {
        s.Line("M0 0V130M-30 160L0 130L30 160", Sail, 2);
        // The tilt depends on x, from about -5 degrees at -27 to -13 at 27, so the tubes don't
        // hang in parallel. Each tube starts at 14 while its string ends at 16, which hides the
        // join.
        foreach (var (x, length) in ((int, int)[])[(-27, 58), (-9, 88), (9, 72), (27, 48)])
            s.At(x, 162, 1, -9 - x * 0.15, () =>
            {
                s.Line("M0 0V16", Sail, 1.6);
                new Pieces(Palette.Metal).Shape($"-4,14! 4,14! 4,{14 + length}! -4,{14 + length}!", 3).Draw(s, 4);
            });
        // The bar is painted last to cover the upper ends of the strings at y 162.
        new Pieces(Ramp.Of(Oak)).Shape("-38,162! 0,152 38,162! 0,170", 3).Draw(s, 4);
    });

    static void Leaves(Sketch s)
    {
        var random = new Random(9);
        // Both colours draw from the same Random, so changing the number of leaves in the first
        // also moves those of the second.
        foreach (var colour in (string[])["#b8f088", "#58c880"])
            s.Fill(Many(13, _ => Leaf((random.Between(0, Width), random.Between(260, 1150)),
                random.Between(10, 22), random.Between(-70, 20))), colour);
    }
}
