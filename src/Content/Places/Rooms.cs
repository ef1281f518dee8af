/*
 * Paints the observatory's rooms and its balcony on a canvas 720 wide and 1280 high. Parts maps a
 * key to an action that draws one whole scene on the Sketch it is given, and the helpers below
 * supply the walls, floors, windows and furniture those actions share. Painting runs from back to
 * front, so a later call covers an earlier one and the order of calls decides what stands in
 * front. The helpers keep no state between calls, and the random generators made here have fixed
 * seeds, so a scene asks for the same strokes each time.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The Night Observatory, inside and out.</summary>
static class Rooms
{
    static readonly Ramp Wood = Ramp.Of("#8a6048"), Dark = Ramp.Of("#6a4a48"), Gold = Palette.Metal, Brass = Ramp.Of("#e0a648"),
        White = Ramp.Of("#fbf7ff");

    /// <summary>
    /// Keys are matched exactly, case included, and the indexer throws KeyNotFoundException for one
    /// that isn't here. Building the table paints nothing; an action runs only when it is called.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["balcony"] = s => Balcony(s, () =>
        {
            Sky(s, 620, "0 #141645", "0.5 #3a3a94", "0.85 #8a6fc8", "1 #f0a8c0");
            Stars(s, 17, 170, 520);
            Moon(s, 150, 180, 46);
            Ridge(s, 8, 590, 170, "#4f4a9c", "#a888c8", 0, 4);
            Ridge(s, 19, 620, 90, "#37377f", "#7f68b0", 0, 6);
            // The valley's ground goes down to 820 although the terrace starts at 800. The overlap
            // of 20 units keeps a gap from showing where the two meet.
            s.Fill("M0 700H720V820H0Z", s.Gradient(0, 640, 0, 820, "0 #3a3a80", "1 #24245c"));
            var random = new Random(7);
            for (var i = 0; i < 46; i++)
                Windows(s, (random.Next(720), 620 + random.Next(140), 2.6 + i % 3));
        }, "#8f86c8", "#3a3578", lit: true),
        ["balcony_day"] = s => Balcony(s, () =>
        {
            Sky(s, 620, "0 #3f86e0", "0.6 #a8d8fb", "1 #fff3dc");
            Light(s, 560, 150, 320, "#fff8dc", 0.9);
            Cloud(s, 150, 190, 300, "#ffffff", "#dcecff", 0.95, 2);
            Cloud(s, 560, 320, 340, "#ffffff", "#e0eeff", 0.95, 5);
            Ridge(s, 8, 590, 170, "#8fb8d8", "#d8ecd8", 0, 4);
            Ridge(s, 19, 620, 90, "#7fb88a", "#c8dfa0", 0, 6);
            s.Fill("M0 690H720V820H0Z", s.Gradient(0, 640, 0, 820, "0 #a8d08a", "1 #6fa878"));
            for (var i = 0; i < 16; i++)
                Tree(s, i * 50 - 10, 700 + i * 37 % 60, 0.16 + i % 3 * 0.04, Wood, Ramp.Of(i % 2 == 0 ? "#5fa86a" : "#7fbc6a"),
                    i, 2);
        }, "#e6dcf2", "#9a8fc0", lit: false),
        ["observatory"] = s =>
        {
            Wall(s, "#4a4596", "#2a2868", 800);
            RoundWindow(s, 360, 330, 220);
            Shelves(s, 0, 130, 120, 640, 5);
            Shelves(s, 600, 130, 120, 640, 8);
            s.Nearer();
            s.Group("translate(360 690)", () =>
            {
                new Pieces(Brass).Shape("-14,-40! 14,-40! 20,90! -20,90!", 5).Shape("-70,86! 70,86! 90,118! -90,118!", 6)
                    .Draw(s, 6);
                // The tube turns about a point 60 above the stand's origin, at (360, 630) on the
                // canvas. Rotating by -34 lifts its wide end to about (484, 546), just below the
                // round window's lower right rim.
                s.Group("translate(0 -60) rotate(-34)", () => new Pieces(Brass).Shape("-150,-24! -40,-30! -40,30! -150,24!", 7)
                    .Shape("-46,-38! 110,-48! 110,48! -46,38!", 10).Shape("104,-58! 150,-62! 150,62! 104,58!", 7)
                    .Border("-20,-50! -20,50!", 6, Dark).Border("70,-54! 70,54!", 6, Dark).Draw(s, 6));
                new Pieces(Brass).Shape("0,-86 26,-60 0,-34 -26,-60", 5).Draw(s, 6);
            });
            // The floor has to follow the stand: it starts at 800 and cuts off the stand's foot,
            // which reaches 690 + 118 = 808.
            Floor(s, 800, "#a06a50", "#4a2f48");
            Rug(s, 360, 1010, 300, "#5a5ac0", "#ffd76e");
            s.Nearer();
            Desk(s, 92, 900);
            Globe(s, 640, 900);
        },
        ["dome"] = s =>
        {
            s.Fill("M0 0H720V1280H0Z", s.Gradient(0, 0, 0, 1280, "0 #3a3684", "1 #23205c"));
            var gap = Curve.Closed("210,-20! 510,-20! 470,300 440,560! 280,560! 250,300");
            s.Fill(gap, s.Gradient(0, 0, 0, 560, "0 #10123c", "0.7 #4a3f9c", "1 #b07fd0"));
            s.Within(gap, () =>
            {
                Stars(s, 55, 230, 540);
                Moon(s, 420, 200, 34);
            });
            // The cast gives the collection expression a type, which foreach needs. side mirrors
            // each rib about x = 360: for i = 1 the right one runs from 516 to 530 and the left
            // one from 204 to 190.
            foreach (var side in (int[])[-1, 1])
                for (var i = 1; i < 6; i++)
                    s.Line($"M{360 + side * (150 + i * 6)} -10Q{360 + side * (130 + i * 74)} 300 {360 + side * (80 + i * 90)} " +
                        $"620", "#6a64b8", 5, 0.8);
            s.Line(gap, Sketch.Ink, 16);
            s.Line(gap, Brass.Ground, 9);
            for (var i = 0; i < 3; i++)
                s.Line($"M0 {620 + i * 14}H720", i == 1 ? Brass.Ground : Sketch.Ink, i == 1 ? 12 : 6);
            s.Fill("M0 650H720V820H0Z", s.Gradient(0, 650, 0, 820, "0 #5a54ac", "1 #3a3684"));
            Shelves(s, 20, 664, 190, 150, 2);
            Shelves(s, 510, 664, 190, 150, 4);
            s.Group("translate(360 840) scale(1.25)", () =>
            {
                new Pieces(Brass).Shape("-24,-120! 24,-120! 34,0! -34,0!", 6).Shape("-90,-10! 90,-10! 110,26! -110,26!", 7)
                    .Draw(s, 6);
                // The outer scale applies to this translate too, so the tube turns about y = 840 -
                // 150 * 1.25 = 652.5. At -78 degrees its wide end, 214 out, comes to about (416,
                // 391), in front of the gap that ends at 560.
                s.Group("translate(0 -150) rotate(-78)", () => new Pieces(Brass).Shape("-110,-26! -20,-32! -20,32! -110,26!", 7)
                    .Shape("-26,-42! 170,-54! 170,54! -26,42!", 12).Shape("160,-66! 214,-70! 214,70! 160,66!", 8)
                    .Border("20,-60! 20,60!", 6, Dark).Border("120,-60! 120,60!", 6, Dark).Draw(s, 6));
            });
            Floor(s, 880, "#8a5f58", "#3f2a4c");
            Rug(s, 360, 1080, 300, "#8a4f9c", "#ffd76e");
        },
        ["reading_room"] = s =>
        {
            Wall(s, "#6a4f6e", "#3f2f58", 780);
            Shelves(s, 0, 60, 232, 700, 3);
            Shelves(s, 488, 60, 232, 700, 7);
            ArchWindow(s, 360, 430, 100, 300);
            Floor(s, 780, "#a8704f", "#4f3044");
            Rug(s, 360, 1030, 320, "#a83f5c", "#ffe0a0");
            s.Group("translate(360 850)", () =>
            {
                new Pieces(Wood).Shape("-190,-20! 190,-20! 206,16! -206,16!", 8).Shape("-176,16! -130,16! -136,130! -170,130!", 6)
                    .Shape("176,16! 130,16! 136,130! 170,130!", 6).Draw(s, 6);
                Books(s, -150, -20, 5, 3);
                Light(s, 110, -110, 190, "#ffcf7a", 0.85);
                new Pieces(Brass).Lock("110,-22,9 112,-70,7 104,-100,7", shade: 2).Shape("84,-24! 136,-24! 130,-14! 90,-14!", 2)
                    .Draw(s, 5);
                new Pieces(Ramp.Of("#4fa88a")).Shape("70,-96! 88,-130 120,-132 146,-96! 108,-88", 5).Draw(s, 5);
                new Pieces(White).Shape("-50,-26! -6,-34 0,-26! 6,-34 50,-26! 56,-8! 6,-14 0,-8! -6,-14 -56,-8!", 3).Draw(s, 5);
                new Pieces(White).Shape("-100,-40! -76,-40! -78,-20! -98,-20!", 3).Draw(s, 5);
            });
        },
        ["kitchen"] = s =>
        {
            Wall(s, "#f0c89a", "#c88a70", 760);
            ArchWindow(s, 360, 320, 130, 250, day: true);
            foreach (var (x, y) in ((double, double)[])[(30, 190), (30, 330), (530, 190), (530, 330)])
            {
                new Pieces(Wood).Shape($"{x},{y}! {x + 160},{y}! {x + 160},{y + 14}! {x},{y + 14}!", 4).Draw(s, 5);
                // Four pots stand on each board, from x + 22 to x + 136 of its 160 units. For y =
                // 190 the sizes run 0.6, 0.7, 0.5, 0.6. Each x + y in the list is a multiple of 5,
                // so the colour index goes 0, 3, 1, 4 on all four boards.
                for (var i = 0; i < 4; i++)
                    Pot(s, x + 22 + i * 38, y, 0.5 + (i * 7 + (int)y) % 3 * 0.1,
                        new[] { "#e0705a", "#5fa0d0", "#ffd07a", "#7fba7a", "#c88ad0" }[(i * 3 + (int)(x + y)) % 5]);
            }
            s.Line("M190 90H530", Sketch.Ink, 9);
            s.Line("M190 90H530", Brass.Ground, 4);
            // The cord comes first and ends below the top of the disc, which hides its end: for r
            // = 26 it stops at 129.6 and the disc starts at 121. The last oval is smaller and
            // shifted up and left, which leaves a darker crescent at the lower right.
            foreach (var (x, r) in ((double, double)[])[(230, 26), (300, 33), (380, 24), (450, 36), (510, 22)])
            {
                s.Line($"M{x} 92V{N(140 - r * 0.4)}", Sketch.Ink, 7);
                s.Oval(x, 150, r + 3, r + 3, Sketch.Ink);
                s.Oval(x, 150, r, r, Brass.Shade);
                s.Oval(x - 2, 148, r * 0.86, r * 0.86, Brass.Ground);
            }
            Floor(s, 760, "#d89a70", "#7a4a50");
            s.Group("translate(140 770)", () =>
            {
                new Pieces(Ramp.Of("#565b7c")).Shape("-120,-150! 110,-150! 110,70! -120,70!", 9).Draw(s, 6);
                Light(s, -5, 0, 120, "#ff9a4a", 0.9);
                new Pieces(new Ramp("#fff3b0", "#ffb04a", "#ea6a35", "#8a3a2a")).Shape("-60,-50! 50,-50! 50,30! -60,30!", 4)
                    .Border("-30,-54! -30,34!", 6, Ramp.Of("#565b7c")).Border("0,-54! 0,34!", 6, Ramp.Of("#565b7c"))
                    .Border("26,-54! 26,34!", 6, Ramp.Of("#565b7c")).Draw(s, 6);
                Pot(s, -60, -150, 1.1, "#e0705a");
                Pot(s, 50, -150, 0.9, "#5fa0d0");
            });
            s.Group("translate(520 850)", () =>
            {
                new Pieces(Wood).Shape("-190,-30! 180,-30! 200,10! -210,10!", 8).Shape("-170,10! -130,10! -134,140! -166,140!", 6)
                    .Shape("160,10! 120,10! 124,140! 156,140!", 6).Draw(s, 6);
                new Pieces(White).Shape("-110,-70! -50,-70! -58,-34! -102,-34!", 5).Draw(s, 5);
                s.Group("translate(40 -40)", () => new Pieces(Ramp.Of("#f0b45e")).Shape("-60,4 -48,-26 0,-38 48,-26 60,4 0,12", 6)
                    .Folds("-24,-30,0 -16,-14,2.4 -24,2,0", "4,-34,0 12,-16,2.4 4,4,0").Draw(s, 5));
            });
        },
        ["infirmary"] = s =>
        {
            Wall(s, "#dfe8fb", "#a8b8e6", 760);
            ArchWindow(s, 180, 330, 100, 280, day: true);
            ArchWindow(s, 540, 330, 100, 280, day: true);
            Curtain(s, 60, 150, 1);
            Curtain(s, 660, 150, -1);
            Curtain(s, 360, 150, 1);
            Floor(s, 760, "#c8b0a8", "#7a6a90");
            // A side of -1 mirrors the bed, so one drawing serves both walls. The headboard's edge
            // at -110 lands on x = 0 for the first bed and on 610 + 110 = 720 for the second,
            // flush with the canvas edges.
            foreach (var (x, side) in ((double, int)[])[(110, 1), (610, -1)])
                s.Group($"translate({x} 850) scale({side} 1)", () =>
                {
                    new Pieces(Wood).Shape("-110,-130! -90,-130! -86,90! -114,90!", 5)
                        .Shape("130,-40! 146,-40! 148,100! 128,100!", 5).Draw(s, 6);
                    new Pieces(White).Shape("-96,-20! 136,0! 140,60! -100,50!", 8).Draw(s, 6);
                    new Pieces(Ramp.Of("#8fb8f0")).Shape("-20,-22! 138,-4! 142,46! -24,36!", 7).Border("-22,-6 140,14", 4, White)
                        .Draw(s, 6);
                    new Pieces(White).Shape("-94,-50 -34,-46 -26,-24 -40,-14 -92,-20", 5).Draw(s, 5);
                });
            new Pieces(White).Shape("320,690! 400,690! 400,800! 320,800!", 5).Draw(s, 6);
            foreach (var (x, colour) in ((double, string)[])[(336, "#e0707a"), (360, "#6fb8e8"), (384, "#8fd08a")])
                Pot(s, x, 690, 0.5, colour);
        },
    };

    /// <summary>Balustrade, tiles, and the things that always stand here, before whatever the valley shows.</summary>
    static void Balcony(Sketch s, Action valley, string far, string near, bool lit)
    {
        valley();
        s.Nearer();
        s.Fill("M0 800H720V1280H0Z", s.Gradient(0, 800, 0, 1280, "0 " + far, "1 " + near));
        Tiles(s, 830);
        // Shape isn't given the sketch, so the posts are only gathered here and painted together
        // by Draw. They stand 80 apart from x = 0 to 720, and the canvas edges cut the first and
        // last in half.
        var posts = new Pieces(White);
        for (var i = 0; i < 10; i++)
            posts.Shape($"{i * 80 - 12},700! {i * 80 + 12},700! {i * 80 + 8},716 {i * 80 + 17},756 {i * 80 + 9},800 " +
                $"{i * 80 + 14},820! {i * 80 - 14},820! {i * 80 - 9},800 {i * 80 - 17},756 {i * 80 - 8},716", 5);
        posts.Draw(s, 6);
        // The rails go over the posts to hide their ends: the upper one covers 676 to 704 and the
        // posts start at 700, the lower one covers 812 to 838 and they end at 820. The lanterns'
        // feet at 680 rest on the upper rail.
        new Pieces(White).Shape("-20,676! 740,676! 740,704! -20,704!", 6).Shape("-20,812! 740,812! 740,838! -20,838!", 6)
            .Draw(s, 6);
        LanternPost(s, 40, 680, lit);
        LanternPost(s, 690, 680, lit);
        s.Nearer();
        Outdoors.Telescope(s, 624, 980, 1.5, -24);
        Plant(s, 70, 940, 1.2);
    }

    /// <summary>
    /// Fills the whole canvas, not just down to y, so it has to be a room's first call, with Floor
    /// later at the same y. The skirting is centred on y - 20: its 36 wide stroke covers y - 38 to
    /// y - 2, and the 44 wide ink under it shows as a 4 unit edge above and below.
    /// </summary>
    static void Wall(Sketch s, string top, string bottom, double y)
    {
        s.Fill("M0 0H720V1280H0Z", s.Gradient(0, 0, 0, y, "0 " + top, "1 " + bottom));
        for (var x = 20; x < 720; x += 56)
            s.Line($"M{x} 0V{N(y)}", "#ffffff", 14, 0.05);
        s.Line($"M0 {N(y - 20)}H720", Sketch.Ink, 44, 0.5);
        s.Line($"M0 {N(y - 20)}H720", bottom, 36);
    }

    /// <summary>
    /// Two sets of lines give the depth. The boards fan out from 56 apart at y to 150 apart at the
    /// bottom, and the power of 1.5 widens the gaps between cross lines towards the viewer: for y =
    /// 800 the second is at about 818 and the last at about 1202. y has to lie above the bottom
    /// edge at 1280.
    /// </summary>
    static void Floor(Sketch s, double y, string far, string near)
    {
        s.Fill($"M0 {N(y)}H720V1280H0Z", s.Gradient(0, y, 0, 1280, "0 " + far, "1 " + near));
        for (var i = -7; i <= 7; i++)
            s.Line($"M{360 + i * 56} {N(y)}L{360 + i * 150} 1280", Sketch.Ink, 2.4, 0.25);
        // Dividing by 9.0 keeps the fraction; with a whole 9, i / 9 would be 0 for each i and all
        // the lines would fall on y.
        for (var i = 0; i < 9; i++)
            s.Line($"M0 {N(y + Math.Pow(i / 9.0, 1.5) * (1280 - y))}H720", Sketch.Ink, 2, 0.14);
        s.Line($"M0 {N(y)}H720", Sketch.Ink, 4, 0.6);
    }

    /// <summary>
    /// Works like Floor but paints no ground, so the caller has to fill it first. Starting the
    /// cross lines at 1 leaves the back edge without a line.
    /// </summary>
    static void Tiles(Sketch s, double y)
    {
        for (var i = -7; i <= 7; i++)
            s.Line($"M{360 + i * 70} {N(y)}L{360 + i * 170} 1280", "#ffffff", 3, 0.16);
        for (var i = 1; i < 9; i++)
            s.Line($"M0 {N(y + Math.Pow(i / 9.0, 1.6) * (1280 - y))}H720", "#ffffff", 3, 0.16);
    }

    /// <summary>
    /// The rings come from painting whole ovals from large to small, each hiding the middle of the
    /// one before, so these calls can't be reordered. Heights are about a third of the widths to
    /// lay the rug flat: r = 300 gives radii of 300 by 96 for the trim and 279 by 87 for the field.
    /// </summary>
    public static void Rug(Sketch s, double x, double y, double r, string colour, string trim)
    {
        s.Oval(x, y, r + 4, r * 0.32 + 4, Sketch.Ink);
        s.Oval(x, y, r, r * 0.32, trim);
        s.Oval(x, y, r * 0.93, r * 0.29, colour);
        s.Oval(x, y, r * 0.72, r * 0.22, trim, 0.9);
        s.Oval(x, y, r * 0.69, r * 0.205, colour);
        for (var i = 0; i < 8; i++)
        {
            var a = i * Math.PI / 4;
            Spark(s, x + Math.Cos(a) * r * 0.45, y + Math.Sin(a) * r * 0.14, r * 0.06, trim);
        }
        Spark(s, x, y, r * 0.13, trim);
    }

    /// <summary>
    /// Fits one row into each full 112 units of height, but at least one, and spreads them evenly:
    /// a height of 640 gives 5 rows 126.4 apart, and 150 gives one. x and y are the upper left
    /// corner.
    /// </summary>
    static void Shelves(Sketch s, double x, double y, double width, double height, int seed)
    {
        new Pieces(Dark).Shape($"{N(x)},{N(y)}! {N(x + width)},{N(y)}! {N(x + width)},{N(y + height)}! {N(x)},{N(y + height)}!",
            6).Draw(s, 6);
        s.Fill($"M{N(x + 8)} {N(y + 8)}H{N(x + width - 8)}V{N(y + height - 8)}H{N(x + 8)}Z", "#3a2648");
        var rows = Math.Max(1, (int)(height / 112));
        for (var row = 0; row < rows; row++)
        {
            // foot is the lower edge of this row's board, and the last one comes to y + height -
            // 4. The books end at foot - 8 and the board, painted over them, starts at foot - 9,
            // so no gap shows between them. Multiplying the seed by 7 keeps rows of different
            // seeds apart while a case has at most 7 rows.
            var foot = y + 4 + (row + 1) * (height - 8) / rows;
            Books(s, x + 12, foot - 8, (int)((width - 24) / 17), seed * 7 + row);
            s.Fill($"M{N(x + 4)} {N(foot - 9)}H{N(x + width - 4)}V{N(foot)}H{N(x + 4)}Z", Wood.Ground);
            s.Line($"M{N(x + 4)} {N(foot - 9)}H{N(x + width - 4)}", Wood.Light, 2, 0.7);
        }
    }

    static void Books(Sketch s, double x, double foot, int count, int seed)
    {
        string[] covers = ["#c8506a", "#4f6ac0", "#e0a648", "#4f9a8a", "#8a5ab0", "#d07a4f", "#6f8fb8"];
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Leaves about one place in ten empty; left is worked out from i, so the other books
            // keep their places. A skip also leaves out the draws for height and colour, so adding
            // or moving a call on random changes the rest of the row.
            if (random.NextDouble() < 0.1)
                continue;
            double h = 56 + random.Next(30), left = x + i * 17;
            var colour = covers[random.Next(covers.Length)];
            s.Fill($"M{N(left)} {N(foot - h)}H{N(left + 16)}V{N(foot)}H{N(left)}Z", colour);
            s.Fill($"M{N(left + 11)} {N(foot - h)}H{N(left + 16)}V{N(foot)}H{N(left + 11)}Z", Sketch.Ink, 0.25);
            s.Line($"M{N(left + 3)} {N(foot - h + 12)}H{N(left + 13)}M{N(left + 3)} {N(foot - 12)}H{N(left + 13)}", "#ffe9b0",
                2.4, 0.85);
            s.Line($"M{N(left)} {N(foot - h)}H{N(left + 16)}V{N(foot)}H{N(left)}Z", Sketch.Ink, 2, 0.7);
        }
    }

    static void RoundWindow(Sketch s, double x, double y, double r)
    {
        // A path arc whose start and end coincide isn't drawn, so the circle is made of two half
        // arcs, from the left point to the right one and back.
        var glass = $"M{N(x - r)} {N(y)}A{N(r)} {N(r)} 0 1 1 {N(x + r)} {N(y)}A{N(r)} {N(r)} 0 1 1 {N(x - r)} {N(y)}Z";
        s.Fill(glass, s.Gradient(0, y - r, 0, y + r, "0 #12143f", "0.6 #4a3f9c", "1 #e08fb8"));
        s.Within(glass, () =>
        {
            Stars(s, 23, 260, y + r * 0.7);
            Moon(s, x + r * 0.45, y - r * 0.35, r * 0.16);
            Ridge(s, 4, y + r * 0.8, r * 0.4, "#5a4a9c", "#b07ab8", 0, 5);
        });
        // The widest stroke goes first, so each later one leaves its edges showing, here 4 units
        // of ink on either side of the brass. Centred on the glass edge, they also cover the seam
        // where the view is cut off.
        foreach (var (width, colour) in ((double, string)[])[(26, Sketch.Ink), (18, Brass.Ground), (5, Brass.Light)])
            s.Line(glass, colour, width);
        foreach (var (width, colour) in ((double, string)[])[(12, Sketch.Ink), (6, Brass.Ground)])
            s.Line($"M{N(x)} {N(y - r)}V{N(y + r)}M{N(x - r)} {N(y)}H{N(x + r)}M{N(x - r * 0.5)} {N(y)}A{N(r * 0.5)} " +
                $"{N(r * 0.5)} 0 1 1 {N(x + r * 0.5)} {N(y)}A{N(r * 0.5)} {N(r * 0.5)} 0 1 1 {N(x - r * 0.5)} {N(y)}Z", colour,
                width);
    }

    /// <summary>
    /// x and y are the centre and half is half the width. A quadratic curve rises only halfway to
    /// its control point, so the crown lies at y - height / 2: for y = 430 and height = 300 the
    /// sides end at 355, the control point is at 205 and the crown at 280.
    /// </summary>
    static void ArchWindow(Sketch s, double x, double y, double half, double height, bool day = false)
    {
        var glass = $"M{N(x - half)} {N(y + height / 2)}V{N(y - height * 0.25)}Q{N(x)} {N(y - height * 0.75)} {N(x + half)} " +
            $"{N(y - height * 0.25)}V{N(y + height / 2)}Z";
        s.Fill(glass, day ? s.Gradient(0, y - height / 2, 0, y + height / 2, "0 #8fc8f7", "1 #fff3dc")
            : s.Gradient(0, y - height / 2, 0, y + height / 2, "0 #12143f", "0.7 #5a4aa8", "1 #d08ab8"));
        s.Within(glass, () =>
        {
            if (day)
            {
                Cloud(s, x + 20, y - 10, half * 1.4, "#ffffff", "#d8ecff", 0.95, 3);
                Ridge(s, 6, y + height * 0.45, height * 0.2, "#7fba8a", "#c8e0a0", 0, 9);
            }
            else
            {
                Stars(s, 31, 320, y + height * 0.3);
                Moon(s, x + half * 0.3, y - height * 0.15, half * 0.22);
            }
        });
        foreach (var (width, colour) in ((double, string)[])[(24, Sketch.Ink), (16, Wood.Ground), (4, Wood.Light)])
            s.Line(glass, colour, width);
        foreach (var (width, colour) in ((double, string)[])[(11, Sketch.Ink), (5, Wood.Ground)])
            s.Line($"M{N(x)} {N(y - height * 0.48)}V{N(y + height / 2)}M{N(x - half)} {N(y + height * 0.08)}H{N(x + half)}",
                colour, width);
        // The shaft of daylight starts at the sill and leans right. Its left edge moves 40 and its
        // right edge 90, so it is 50 wider at 1100, where its opacity reaches 0.
        if (day)
            s.Fill($"M{N(x - half)} {N(y + height / 2)}H{N(x + half)}L{N(x + half + 90)} 1100H{N(x - half + 40)}Z",
                s.Gradient(0, y, 0, 1100, "0 #fff6d8 0.3", "1 #fff6d8 0"));
    }

    static void Curtain(Sketch s, double x, double y, int side) => new Pieces(Ramp.Of("#f5f8ff"))
        .Shape($"{N(x - 44)},{N(y)}! {N(x + 44)},{N(y)}! {N(x + 40)},{N(y + 240)} {N(x + 30 * side)},{N(y + 420)}! " +
        $"{N(x - 10 * side)},{N(y + 430)} {N(x - 36)},{N(y + 420)}! {N(x - 40)},{N(y + 200)}", 8)
        .Folds($"{N(x - 16)},{N(y + 4)},1 {N(x - 12)},{N(y + 200)},3 {N(x - 16)},{N(y + 410)},0",
        $"{N(x + 16)},{N(y + 4)},1 {N(x + 14)},{N(y + 200)},3 {N(x + 10)},{N(y + 400)},0").Draw(s, 6);

    /// <summary>
    /// The origin is the middle of the pot's foot, so callers pass the surface it stands on and
    /// size scales it upwards from there: 0.5 makes it 29 high.
    /// </summary>
    static void Pot(Sketch s, double x, double foot, double size, string colour) =>
        s.Group($"translate({N(x)} {N(foot)}) scale({size:0.##})", () =>
        new Pieces(Ramp.Of(colour)).Shape("-22,-58! 22,-58! 30,-40 28,-6 20,0! -20,0! -28,-6 -30,-40", 5)
            .Border("-34,-40 34,-40", 4, White).Draw(s, 6));

    static void Plant(Sketch s, double x, double y, double size) => s.Group($"translate({N(x)} {N(y)}) scale({size:0.##})", () =>
    {
        var leaves = new Pieces(Ramp.Of("#5fae8a"));
        for (var i = 0; i < 9; i++)
        {
            // Nine leaves fan from -160 to -20 degrees. y grows downwards, so negative angles
            // point up: i = 4 gives -90 and a tip at (0, -162). The pot is drawn later and hides
            // where they start.
            var a = (-160 + i * 17.5) * Math.PI / 180;
            leaves.Lock($"0,-50,8 {N(Math.Cos(a) * 46)},{N(-60 + Math.Sin(a) * 70)},24 " +
                $"{N(Math.Cos(a) * 96)},{N(-50 + Math.Sin(a) * 112)},0", 0.3, 0.7, 4);
        }
        leaves.Draw(s, 6);
        new Pieces(Ramp.Of("#e08a6a")).Shape("-44,-60! 44,-60! 34,20! -34,20!", 7).Shape("-50,-70! 50,-70! 48,-50! -48,-50!", 4)
            .Draw(s, 6);
    });

    static void LanternPost(Sketch s, double x, double y, bool lit) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        // The glow is painted before the glass so that it stays behind it.
        if (lit)
            Light(s, 0, -34, 130, "#ffd07a", 0.8);
        new Pieces(lit ? new Ramp("#ffffff", "#ffe6a0", "#ffb552", "#9a5a2c") : Ramp.Of("#d8ecfb"))
            .Shape("-18,-8! 18,-8! 22,-52! -22,-52!", 4).Draw(s, 6);
        new Pieces(Brass).Shape("-28,-50! 0,-78! 28,-50! 0,-46", 3).Shape("-24,-10! 24,-10! 24,0! -24,0!", 2).Draw(s, 6);
    });

    static void Desk(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        // The borders at 40 and 92 split the front into three drawers, and the knobs at 18, 66 and
        // 118 fall one in each, so they have to move together.
        new Pieces(Wood).Shape("-120,-40! 120,-40! 134,-6! -130,-6!", 8).Shape("-110,-6! 114,-6! 108,150! -104,150!", 9)
            .Border("-104,40 112,40", 2, Wood).Border("-104,92 112,92", 2, Wood).Buttons(Brass, 6, (0, 18), (0, 66), (0, 118))
            .Draw(s, 6);
        Light(s, 60, -120, 150, "#ffcf7a", 0.8);
        new Pieces(Brass).Lock("60,-42,8 62,-84,7", shade: 2).Draw(s, 5);
        new Pieces(Ramp.Of("#e07a8a")).Shape("24,-80! 40,-124 84,-124 100,-80! 62,-72", 5).Draw(s, 5);
        new Pieces(White).Shape("-80,-54! -10,-54! 0,-36! -86,-36!", 3).Draw(s, 5);
        new Pieces(Palette.Tips).Lock("-40,-44,3 -24,-80,14 -2,-116,0", shade: 3).Draw(s, 5);
    });

    static void Globe(Sketch s, double x, double y) => s.Group($"translate({N(x)} {N(y)})", () =>
    {
        new Pieces(Wood).Lock("0,0,12 0,120,14", shade: 3).Lock("0,100,12 -60,140,12", shade: 3)
            .Lock("0,100,12 60,140,12", shade: 3).Draw(s, 6);
        s.Oval(0, -64, 78, 78, Sketch.Ink);
        s.Oval(0, -64, 74, 74, s.Glow(-24, -90, 110, "0 #a8c8ff", "0.6 #5a78d0", "1 #3a4aa0"));
        // The line path below repeats these six points to join them, so both have to change
        // together.
        foreach (var (dx, dy) in ((int, int)[])[(-40, -90), (-10, -110), (20, -84), (44, -56), (10, -40), (-30, -34)])
            Spark(s, dx, dy, 9, "#fff3c0");
        s.Line("M-40-90L-10-110L20-84L44-56M20-84L10-40L-30-34", "#dfe8ff", 1.8, 0.8);
        // The ends lie about 178 apart, more than a radius of 88 can span, so the arc is enlarged
        // to fit. That makes it a half circle about (0, -64), the centre of the ball.
        s.Line("M-62-128A88 88 0 0 1 62 0", Sketch.Ink, 13);
        s.Line("M-62-128A88 88 0 0 1 62 0", Brass.Ground, 7);
    });
}
