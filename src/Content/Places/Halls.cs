/*
 * Paints the backdrops of the modes onto a Sketch, looked up by name in one dictionary of drawing
 * actions. Some entries hand over to the Draw method of another class; the others are lambdas that
 * compose a scene from the helpers below and from those of Land, brought in by the static using.
 * Scenes are laid out on a field 720 wide and 1280 high, with y growing downwards. Later shapes
 * cover earlier ones, so a lambda works from sky to foreground, and moving a call changes what
 * stands in front.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The places of the modes: arena, tower, caves, training.</summary>
static class Halls
{
    static readonly Ramp Wood = Ramp.Of("#8a6048"), Gold = Palette.Metal, Stone = Ramp.Of("#b8b4dc"), White = Ramp.Of("#fbf7ff");

    /// <summary>
    /// The index form assigns rather than adds, so a key written twice would silently keep the
    /// later scene. Building the dictionary draws nothing; the lambdas run, and read the ramps
    /// above, when a caller invokes them.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["festival"] = Festival.Draw,
        ["arena"] = Arena.Draw,
        ["tower"] = s =>
        {
            // The gradient ends at 1000, below the floor that starts at 880, so the last stretch
            // of colour before the pink stays hidden.
            Sky(s, 1000, "0 #1a1c58", "0.5 #5a58b8", "1 #f0b0c8");
            Stars(s, 14, 130, 600);
            // The tower is written around x = 0, which keeps left and right mirrored by sign; the
            // group moves that axis to 360, the middle of the scene.
            s.Group("translate(360 0)", () =>
            {
                Light(s, 0, 150, 260, "#ffe0a8", 0.6);
                // The gold bands are a little wider than the wall they cross. At y 330 the wall
                // reaches about 88 to each side (74 + 22 * 160 / 250), while the band runs from
                // -96 to 96. A change to the wall's outline needs the bands moved with it.
                new Pieces(Stone).Shape("-74,170! 74,170! 96,420! 116,700! 140,900! -140,900! -116,700! -96,420!", 16)
                    .Border("-96,330 0,350 96,330", 9, Gold).Border("-110,520 0,544 110,520", 9, Gold)
                    .Border("-124,720 0,748 124,720", 9, Gold).Draw(s, 7);
                new Pieces(Ramp.Of("#6a7ad8")).Shape("-98,176! -60,70 0,-20! 60,70 98,176! 0,196", 12)
                    .Folds("-40,184,0 -28,90,3 0,-10,0", "40,184,0 28,90,3 0,-10,0").Draw(s, 7);
                Cloth.Star(s, 0, -30, 30, Gold);
                Windows(s, (-30, 260, 20), (34, 260, 20), (0, 440, 24), (-50, 630, 24), (50, 630, 24));
            });
            // Painted after the tower, so these clouds drift in front of it. The floor comes later
            // still and cuts off the tower's foot, which runs down to 900.
            Cloud(s, 90, 560, 330, "#ffffff", "#d0c0f0", 0.95, 3);
            Cloud(s, 640, 440, 300, "#ffffff", "#d8c8f5", 0.95, 7);
            Cloud(s, 610, 790, 420, "#fff8ff", "#d8b8e0", 1, 4);
            Cloud(s, 100, 830, 440, "#fff8ff", "#d8b8e0", 1, 8);
            s.Fill("M0 880H720V1280H0Z", s.Gradient(0, 880, 0, 1280, "0 #b8a8e0", "1 #4a4290"));
            Cobble(s, 890);
            // Five steps, each 26 lower and 22 wider to each side than the one before. A step is
            // 28 high, so it overlaps the next by 2 and leaves no slit. The first has its top edge
            // from 250 to 470 at y 880, the last from 162 to 558 at y 984.
            for (var i = 0; i < 5; i++)
                new Pieces(Stone).Shape($"{N(250 - i * 22)},{N(880 + i * 26)}! {N(470 + i * 22)},{N(880 + i * 26)}! " +
                    $"{N(478 + i * 22)},{N(908 + i * 26)}! {N(242 - i * 22)},{N(908 + i * 26)}!", 4).Draw(s, 5);
        },
        ["dungeon_fire"] = FireDungeon.Draw,
        ["dungeon_water"] = WaterDungeon.Draw,
        ["dungeon_wind"] = WindDungeon.Draw,
        ["dungeon_light"] = LightDungeon.Draw,
        ["dungeon_dark"] = DarkDungeon.Draw,
        ["training"] = s =>
        {
            Sky(s, 560, "0 #5a9ae8", "0.7 #c8e6fb", "1 #fff3dc");
            Cloud(s, 180, 170, 300, "#ffffff", "#dcecff", 0.95, 2);
            Cloud(s, 580, 290, 240, "#ffffff", "#e0eeff", 0.9, 6);
            Ridge(s, 9, 560, 90, "#7fb88a", "#c8dfa8", 0, 5);
            // Eight trees from x -6 to 722 close the row past both edges. Odd ones stand 8 lower
            // and have lighter leaves, so that neighbours stay apart.
            for (var i = 0; i < 8; i++)
                Tree(s, i * 104 - 6, 620 + i % 2 * 8, 0.42, Wood, Ramp.Of(i % 2 == 0 ? "#5fa86a" : "#7fbc6a"), i, 4);
            // The rails go down first and the posts of the next loop over them, which puts the
            // posts in front.
            new Pieces(Wood).Shape("-20,590! 740,590! 740,612! -20,612!", 4).Shape("-20,640! 740,640! 740,660! -20,660!", 4)
                .Draw(s, 5);
            for (var i = 0; i < 9; i++)
                new Pieces(Wood).Shape($"{i * 90 - 9},566! {i * 90},554! {i * 90 + 9},566! {i * 90 + 9},690! {i * 90 - 9},690!",
                    3).Draw(s, 5);
            // The wavy ground drawn next has its edge anywhere from 682 to 698. This flat fill
            // from 680 lies behind it, so the feet of the posts, which end at 690, do not show in
            // the dips.
            s.Fill("M0 680H720V1280H0Z", s.Gradient(0, 680, 0, 1280, "0 #e8cf98", "1 #9a7a5c"));
            Ground(s, 690, "#e8cf98", "#a07c5c", 8, 4);
            foreach (var (x, y, size) in ((double, double, double)[])[(120, 800, 0.85), (600, 810, 0.9)])
                Dummy(s, x, y, size);
            Target(s, 360, 740, 0.8);
            Rack(s, 92, 1010);
            // With the default flatness of 0.3 the ring is 500 wide but 150 high, from y 975 to
            // 1125, and so lies on the ground.
            Circle(s, 360, 1050, 250, "#fff6dc", 0.6);
        },
        ["strategy"] = s =>
        {
            s.Fill("M0 0H720V1280H0Z", s.Gradient(0, 0, 0, 800, "0 #4a5a8c", "1 #2a3262"));
            // Six faint stripes at x 40, 168 and so on up to 680. They end at 760, where the floor
            // begins.
            for (var x = 40; x < 720; x += 128)
                s.Line($"M{x} 0V760", "#ffffff", 26, 0.05);
            s.Group("translate(360 330)", () =>
            {
                // The markings are painted in the coordinates of the sheet itself, so they move
                // with it. The two wooden rods follow in a separate draw and cover the upper and
                // lower edges of the sheet.
                new Pieces(Ramp.Of("#fbe9c4")).Shape("-230,-170! 230,-160! 222,0 232,170! -228,164! -222,0", 10)
                    .Within((k, _) =>
                    {
                        k.Fill(Curve.Closed("-190,-60 -110,-120 -20,-100 10,-40 -50,20 -150,20"), "#a8d09a", 0.8);
                        k.Fill(Curve.Closed("40,-20 120,-90 196,-60 190,40 110,80 50,50"), "#e8c08a", 0.9);
                        k.Fill(Curve.Closed("-120,60 -40,50 10,100 -60,140 -140,120"), "#9ac8e8", 0.8);
                        k.Line("M-140-50Q-60-10-20 40T90 60Q140 20 150-30", "#d8506a", 5, 0.9);
                        // The dots sit on the joints of the red route above: its start, the ends
                        // of its first two curves and its end. If the route changes, these four
                        // points must change too.
                        foreach (var (x, y) in ((int, int)[])[(-140, -50), (-20, 40), (90, 60), (150, -30)])
                            k.Oval(x, y, 9, 9, "#d8506a");
                    }).Draw(s, 6);
                new Pieces(Wood).Lock("-250,-176,18 250,-166,18", shade: 5).Lock("-248,172,18 250,178,18", shade: 5).Draw(s, 6);
            });
            s.Fill("M0 760H720V1280H0Z", s.Gradient(0, 760, 0, 1280, "0 #8a6a68", "1 #3a2c50"));
            // The floor lines are 56 apart at the wall and 150 apart at the bottom edge, so they
            // spread as if from one point near (360, 450). Fifteen of them are needed to reach
            // past both sides at y 760, from -32 to 752.
            for (var i = -7; i <= 7; i++)
                s.Line($"M{360 + i * 56} 760L{360 + i * 150} 1280", Sketch.Ink, 2.4, 0.25);
            s.Line("M0 760H720", Sketch.Ink, 4, 0.6);
            // The order is glow, flame, bowl: the bowl lies over the part of the flame that falls
            // between y 316 and 360.
            foreach (var x in (double[])[60, 660])
            {
                Light(s, x, 300, 150, "#ffcf7a", 0.8);
                Crowns.Fire(s, x, 320, 1.3);
                new Pieces(Ramp.Of("#565b7c")).Shape($"{x - 26},316! {x + 26},316! {x + 12},360! {x - 12},360!", 4).Draw(s, 6);
            }
            new Pieces(Wood).Shape("130,850! 590,850! 650,960! 70,960!", 10).Shape("100,960! 150,960! 150,1060! 110,1060!", 5)
                .Shape("620,960! 570,960! 570,1060! 610,1060!", 5).Draw(s, 6);
            // The point given is the middle of a figure's foot, and the figure rises 44 above it.
            // The feet lie between 884 and 930, within the table top that spans 850 to 960.
            foreach (var (x, y, colour) in ((double, double, string)[])[(230, 890, "#e0526a"), (300, 920, "#e0526a"),
                (400, 884, "#4a7ad8"), (470, 920, "#4a7ad8"), (360, 930, "#ffd05c")])
                new Pieces(Ramp.Of(colour)).Shape($"{x},{y - 44} {x + 10},{y - 34} {x + 5},{y - 24} {x + 14},{y}! " +
                    $"{x - 14},{y}! {x - 5},{y - 24} {x - 10},{y - 34}", 4).Draw(s, 5);
        },
    };

    /// <summary>A ring of signs drawn on the ground; upright with a flatness of 1.</summary>
    static void Circle(Sketch s, double x, double y, double r, string colour, double opacity, double flat = 0.3) =>
        s.Faint(opacity, () => s.Group($"translate({N(x)} {N(y)}) scale(1 {flat:0.##})", () =>
    {
        // Each ring is made of two half arcs, from the left point to the right and back, because a
        // single arc that ends where it starts draws nothing.
        foreach (var (at, width) in ((double, double)[])[(1, 7), (0.9, 3), (0.56, 3)])
            s.Line($"M{N(-r * at)} 0A{N(r * at)} {N(r * at)} 0 1 1 {N(r * at)} 0A{N(r * at)} {N(r * at)} 0 1 1 {N(-r * at)} 0Z",
                colour, width);
        // Steps of 144 degrees join each point of a pentagram to the next but one. The sixth
        // point, at 720 degrees, falls on the first and closes the line.
        var star = string.Join('L', Enumerable.Range(0, 6)
            .Select(i => $"{N(r * 0.88 * Math.Sin(i * 4 * Math.PI / 5))} {N(-r * 0.88 * Math.Cos(i * 4 * Math.PI / 5))}"));
        s.Line($"M{star}", colour, 4);
        // Ten sparks, 36 degrees apart, sit at 0.72 of the radius. With a size of 0.07 they reach
        // from 0.65 to 0.79 and stay clear of the rings at 0.56 and 0.9.
        for (var i = 0; i < 10; i++)
            Spark(s, r * 0.72 * Math.Sin(i * Math.PI / 5), -r * 0.72 * Math.Cos(i * Math.PI / 5), r * 0.07, colour);
    }));

    /// <summary>
    /// Lays rows of pale ovals from y down to the bottom edge, widening and spreading towards the
    /// viewer.
    /// </summary>
    static void Cobble(Sketch s, double y)
    {
        for (var row = 0; row < 12; row++)
        {
            // The power of 1.5 packs the far rows together. With y at 890 the first row lies at
            // 900 and the last at about 1242, while a stone's pitch grows from 40 to about 122.
            double t = row / 12.0, ry = y + 10 + Math.Pow(t, 1.5) * (Height - y), w = 40 + t * 90;
            // Odd rows start half a stone further left, so the joints are staggered like paving.
            // The run goes one width past the right edge to leave no gap there.
            for (var x = -w * (row % 2 * 0.5); x < Width + w; x += w)
                s.Oval(x, ry, w * 0.46, (6 + t * 26) * 0.42, "#ffffff", 0.07 + (x * 7 + row) % 5 * 0.014);
        }
    }

    static void Cave(Sketch s, string wall, string deep, string glow, string bright, Ramp rock, int seed)
    {
        var random = new Random(seed);
        s.Fill("M0 0H720V1280H0Z", s.Gradient(0, 0, 0, 800, "0 " + deep, "0.6 " + wall, "1 " + wall));
        Light(s, 360, 520, 420, glow, 0.8);
        var mouth = Curve.Closed("220,690! 210,500 270,380 360,350 450,380 510,500 500,690!");
        s.Fill(mouth, s.Gradient(0, 350, 0, 690, "0 " + bright, "1 " + glow), 0.85);
        Gate(s, glow, rock);
        // Stone hangs from the roof and stands at the sides.
        var roof = new Pieces(rock);
        for (var i = 0; i < 13; i++)
        {
            double x = i * 62 - 10, h = 70 + random.NextDouble() * 150 * (0.4 + Math.Abs(x - 360) / 360);
            roof.Shape($"{N(x - 46)},-20! {N(x + 46)},-20! {N(x + 18)},{N(h * 0.5)} {N(x + random.Next(-8, 8))},{N(h)}! " +
                $"{N(x - 20)},{N(h * 0.5)}", 8);
        }
        roof.Draw(s, 6);
        foreach (var side in (int[])[-1, 1])
            s.Group(side < 0 ? "translate(0 0)" : "translate(720 0) scale(-1 1)", () =>
                new Pieces(rock).Shape("-30,160! 40,220! 70,330! 130,420! 104,520! 150,620! 120,720! -30,760!", 14)
                    .Folds("40,220,0 40,420,4 70,660,0", "130,420,0 80,500,3 100,640,0").Draw(s, 6));
        Ground(s, 690, rock.Ground, deep, 18, seed + 3);
        s.Oval(360, 760, 250, 40, glow, 0.18);
        foreach (var (x, y, size) in ((double, double, double)[])[(110, 735, 0.5), (600, 728, 0.45), (34, 800, 0.8),
            (694, 812, 0.85), (650, 850, 0.5), (70, 985, 1.15), (130, 1010, 0.6), (676, 1030, 1.25), (20, 1200, 1.7),
            (704, 1225, 1.8), (610, 1240, 0.9)])
        {
            Light(s, x, y - 40 * size, 90 * size, glow, 0.7);
            s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
                new Pieces(new Ramp("#ffffff", bright, glow, deep)).Shape("-30,6! -36,-50! -22,-74! -8,-40!", 5)
                    .Shape("-14,8! -16,-84! 2,-116! 18,-80! 16,8!", 7).Shape("12,6! 20,-44! 36,-62! 40,-30! 34,6!", 5)
                    .Draw(s, 6));
        }
        for (var i = 0; i < 40; i++)
            s.Oval(random.NextDouble() * Width, 250 + random.NextDouble() * 950, 1.5 + random.NextDouble() * 3, 1.5
                + random.NextDouble() * 3, bright, 0.75);
    }

    static void Gate(Sketch s, string glow, Ramp rock)
    {
        new Pieces(rock).Shape("176,700! 170,480 240,350 360,306 480,350 550,480 544,700! 500,700! 508,500 452,392 360,358 " +
            "268,392 212,500 220,700!", 9).Draw(s, 6);
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = Curve.Along("194,680 188,480 254,370 360,331 466,370 532,480 526,680", i / 8.0);
            Spark(s, x, y, 11, glow);
        }
    }

    /// <summary>
    /// Stands on the point given, with its body above it in negative y. The group scales the
    /// contour along with the figure: a line of 6 becomes 5.1 at a size of 0.85.
    /// </summary>
    static void Dummy(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        // Post and crossbar come first, so the straw body hides where they cross and leaves the
        // arms sticking out at both sides.
        new Pieces(Wood).Lock("0,10,15 0,-150,13", shade: 4).Lock("-80,-120,13 80,-120,13", shade: 4).Draw(s, 6);
        var straw = Ramp.Of("#f0cf7a");
        new Pieces(straw).Shape("-42,-150! 42,-150! 48,-90 36,-40! -36,-40! -48,-90", 8)
            .Border("-50,-110 50,-110", 6, Ramp.Of("#b8604a")).Border("-50,-66 50,-66", 6, Ramp.Of("#b8604a")).Draw(s, 6);
        new Pieces(straw).Shape("0,-218 32,-204 36,-176 22,-154 -22,-154 -36,-176 -32,-204", 6).Draw(s, 6);
        s.Line("M-16-188L-6-178M-6-188L-16-178M6-188L16-178M16-188L6-178", Sketch.Ink, 3.4);
        s.Line("M-10-166Q0-160 10-166", Sketch.Ink, 3);
    });

    static void Target(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        new Pieces(Wood).Lock("-30,-60,10 -60,30,10", shade: 3).Lock("30,-60,10 60,30,10", shade: 3).Draw(s, 6);
        // The discs must run from large to small, since each covers the middle of the one before
        // and leaves a ring. The ink disc of 74 under the one of 70 leaves a contour 4 wide.
        foreach (var (r, colour) in ((double, string)[])[(74, Sketch.Ink), (70, "#fff8ec"), (54, "#e0526a"), (38, "#fff8ec"),
            (22, "#e0526a"), (8, "#ffd76e")])
            s.Oval(0, -90, r, r, colour);
        new Pieces(Wood).Lock("6,-96,5 70,-140,5", shade: 1).Draw(s, 4);
        new Pieces(Ramp.Of("#5a8ae0")).Shape("60,-146! 88,-164! 84,-142! 72,-128!", 2).Draw(s, 4);
    });

    static void Rack(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        var steel = Ramp.Of("#c9d4f0");
        foreach (var dx in (int[])[-60, -20, 20])
        {
            new Pieces(steel).Even("0,-220! 8,-196! 8,-70!", 3).Draw(s, 5);
            s.Group($"translate({dx} 0)", () => new Pieces(steel).Even("0,-230! 9,-200! 9,-60!", 3)
                .Shape("-24,-66! 24,-66! 24,-54! -24,-54!", 2).Shape("-6,-54! 6,-54! 6,-14! -6,-14!", 2).Draw(s, 5));
        }
        // The frame is painted after the blades, so its two rails pass in front and seem to hold
        // them.
        new Pieces(Wood).Shape("-96,-110! 70,-110! 70,-92! -96,-92!", 4).Shape("-96,-26! 70,-26! 70,-6! -96,-6!", 4)
            .Shape("-90,-130! -74,-130! -74,30! -90,30!", 4).Draw(s, 6);
    });
}
