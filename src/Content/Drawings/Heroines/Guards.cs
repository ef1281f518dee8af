/*
 * Maps names to drawing actions for shields, instruments and small things that are held or float.
 * Most entries draw around their own 0,0 and leave it to At to move and tilt the whole; shards,
 * music and flame-ribbon work straight in the coordinates of the picture. Later calls paint over
 * earlier ones, so the order within an entry runs from back to front. Palette is read when an
 * action runs, while the ramps declared here are made once. Round lays the disc under the lid, the
 * lens and the watch.
 */
namespace Nivra.Content;

/// <summary>What is carried before the body, on the left arm or afloat: shields and instruments.</summary>
static class Guards
{
    static readonly Ramp Steel = Ramp.Of("#c9d4f0"), Wood = Ramp.Of("#a06b45"), Iron = Ramp.Of("#6d7391"),
        White = Ramp.Of("#f8f6ff"), Stone = Ramp.Of("#9a9cb8"), Leaf = Ramp.Of("#63b86e"),
        Glass = new("#ffffff", "#c8ecff", "#86b8ec", "#4668a8");

    public static readonly Ramp Snow = new("#ffffff", "#f2f8ff", "#bcd4f2", "#6585b8");

    /// <summary>
    /// Because the shift is written before the turn, a shield turns about its own 0,0: its point
    /// 0,100 lands near 102,599. Entries share these two places, so a change here moves all that
    /// use them.
    /// </summary>
    const string Shield = "translate(112 500) rotate(6)", Palm = "translate(200 360)";

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["gate"] = s => At(s, Shield, () =>
        {
            // Points marked ! are corners, and the curve rounds the others. The first border
            // repeats the outline and then its first point, so the band runs all the way round;
            // change both strings together. The upright bar runs from -130 to 140, a little past
            // the outline's -126 and 136, so that it leaves no gap at the rim.
            new Pieces(Palette.Main).Shape("-78,120! -78,-50 -50,-104 0,-126 50,-104 78,-50 78,120! 0,136", 9)
                .Border("-78,120! -78,-50 -50,-104 0,-126 50,-104 78,-50 78,120! 0,136 -78,120!", 10, Palette.Metal)
                .Border("0,-130! 0,140!", 4, Palette.Metal).Border("-80,-20 80,-20", 6, Palette.Metal)
                .Border("-80,70 80,70", 6, Palette.Metal).Draw(s);
            Collars.Gem(s, 0, 24, 20);
        }),
        ["lily-leaf"] = s => At(s, Shield, () =>
        {
            new Pieces(Leaf).Shape("-6,-4! -40,-92 -92,-60 -100,10 -66,76 0,100 66,76 100,10 92,-60 40,-92 6,-4!", 9)
                .Folds("0,4,0 -50,-30,3 -90,-40,0", "0,6,0 -50,30,3 -86,46,0", "0,8,0 0,50,3 0,94,0", "0,6,0 50,30,3 86,46,0",
                "0,4,0 50,-30,3 90,-40,0").Draw(s);
            // Painted last, at the point where the folds of the leaf begin, so that it covers
            // their meeting ends.
            Crowns.Flower(s, 0, 0, 26, Palette.Accent);
        }),
        ["bark"] = s => At(s, Shield, () =>
        {
            new Pieces(Wood).Shape("-66,-86! -30,-100 0,-92 34,-102 66,-84! 76,-20 60,60 0,118! -60,60 -76,-20", 9)
                .Folds("-36,-90,0 -44,-10,3 -20,80,0", "0,-88,0 8,0,3 0,100,0", "36,-90,0 48,-10,3 22,80,0").Draw(s);
            // The first lock is the stem across the bark and the other three are leaves. They
            // start on or close to the stem and end with thickness 0, so move them with it.
            new Pieces(Leaf).Lock("-60,40,6 -20,10,7 20,-10,7 54,-60,5", shade: 2).Lock("-20,10,6 -36,-14,18 -40,-34,0", shade: 3)
                .Lock("10,-6,6 22,22,18 38,36,0", shade: 3).Lock("40,-36,6 20,-54,16 12,-74,0", shade: 3).Draw(s);
            Crowns.Flower(s, -44, 34, 14, White);
            Crowns.Flower(s, 50, -62, 14, Palette.Accent);
        }),
        ["furnace"] = s => At(s, Shield, () =>
        {
            new Pieces(Iron).Shape("-80,-84! 80,-84! 84,90! -84,90!", 9)
                .Buttons(Palette.Metal, 5, (-66, -70), (66, -70), (-68, 76), (68, 76)).Draw(s);
            // The light fades to nothing at its edge, and it comes between the iron and the fire:
            // earlier the iron would hide it, later it would veil the bars.
            s.Oval(0, 4, 66, 66, s.Glow(0, 4, 66, "0 #ffb04a 0.8", "1 #ff6b4a 0"));
            new Pieces(new Ramp("#fff3b0", "#ff9a3d", "#e2552f", "#8a2a22")).Shape("-44,-34! 44,-34! 46,46! -46,46!", 4)
                .Border("-26,-40! -26,50!", 7, Iron).Border("0,-40! 0,50!", 7, Iron).Border("26,-40! 26,50!", 7, Iron).Draw(s);
        }),
        ["lid"] = s => At(s, Shield, () =>
        {
            Round(s, 72, Steel);
            new Pieces(Wood).Shape("0,-16 18,-10 20,6 0,16 -20,6 -18,-10", 4).Draw(s);
        }),
        ["lens"] = s => At(s, Shield, () =>
        {
            Round(s, 80, Palette.Metal);
            s.Oval(0, 0, 62, 62, Ink);
            s.Oval(0, 0, 59, 59, s.Gradient(-40, -50, 50, 60, "0 #f4fcff", "0.4 #a8dcff", "1 #5a8ad0"));
            // Each ring is two half arcs, from -r to r and back, since an SVG arc that ends where
            // it starts draws nothing.
            foreach (var r in (int[])[44, 29, 14])
                s.Line($"M{-r} 0A{r} {r} 0 1 1 {r} 0A{r} {r} 0 1 1 {-r} 0Z", "#ffffff", 2.4, 0.6);
            s.Fill(Curve.Strand("-44,14,0 -40,-24,9 -8,-46,0"), "#ffffff", 0.8);
        }),
        ["stone"] = s => At(s, Shield, () =>
        {
            new Pieces(Palette.Second).Shape("-72,-92! 0,-108 72,-92! 80,-10 56,70 0,120! -56,70 -80,-10", 10)
                .Folds("40,-70,0 30,-40,2.4 46,-14,0", "-50,50,0 -30,40,2.4 -26,66,0")
                .Border("-72,-92! 0,-108 72,-92! 80,-10 56,70 0,120! -56,70 -80,-10 -72,-92!", 18, Palette.Metal).Draw(s);
            // The face comes after the shield and its border, and the eyes after the head, or they
            // would be covered.
            new Pieces(Stone).Shape("-40,-40! -54,-70! -22,-52 22,-52 54,-70! 40,-40 44,0 22,34 0,46 -22,34 -44,0", 6).Draw(s);
            foreach (var x in (int[])[-17, 17])
                s.Oval(x, -8, 8, 6, Palette.Eyes.Ground);
            new Pieces(Stone).Shape("-16,20! 0,26 16,20! 8,32 -8,32", 1).Draw(s, 3);
        }),
        ["harp"] = s => At(s, "translate(96 440) rotate(8)", () =>
        {
            // The strings get shorter to the right: the first runs from -52,-106 to -46,112, the
            // ninth from 44,-66 to 42,-16. They come before the frame, which therefore lies over
            // them wherever they meet.
            for (var i = 0; i < 9; i++)
                s.Line($"M{-52 + i * 12} {N(-106 + i * 5)}L{-46 + i * 11} {N(112 - i * 16)}", i % 2 == 0 ? "#d8ecff" : "#9cc8ff",
                    2.2);
            new Pieces(Palette.Metal).Lock("-60,130,12 -64,0,11 -66,-120,12", shade: 3)
                .Lock("-66,-116,14 -20,-138,15 22,-100,14 62,-92,13 76,-112,8", shade: 3)
                .Lock("-60,128,14 0,90,18 48,0,16 64,-86,13", shade: 4).Draw(s);
            Collars.Gem(s, -62, -124, 11);
            foreach (var (x, y) in ((int, int)[])[(-20, 60), (8, 20), (-34, -20), (22, -40)])
                s.Fill(Curve.Closed($"{x},{y - 12}! {x + 5},{y} {x},{y + 6} {x - 5},{y}"), "#7fc0ff");
        }),
        ["ledger"] = s => At(s, "translate(206 300) rotate(10)", () =>
        {
            s.Oval(0, 0, 100, 80, s.Glow(0, 0, 100, "0 #cfdcff 0.6", "1 #8fa8ff 0"));
            new Pieces(Palette.Second).Shape("-74,-34! 0,-26! 74,-34! 74,42! 0,50! -74,42!", 4).Draw(s);
            // The pages are 8 narrower than the cover on each side and end 10 above its lower
            // edge, so the cover shows as a rim. The first fold is the gutter in the middle, the
            // others look like lines of writing.
            new Pieces(White).Shape("-66,-42! -30,-48 0,-32! 30,-48 66,-42! 66,32! 30,26 0,40! -30,26 -66,32!", 4)
                .Folds("0,-32,1 0,0,2.4 0,40,1", "-56,-26,1 -32,-30,1.6 -10,-20,1", "-56,-10,1 -32,-14,1.6 -10,-4,1",
                "-56,6,1 -32,2,1.6 -10,12,1", "56,-26,1 32,-30,1.6 10,-20,1", "56,-10,1 32,-14,1.6 10,-4,1").Draw(s);
        }),
        ["shards"] = s =>
        {
            // The tuples give the turn before the size, but s.At takes the size first. A shard is
            // 84 high before scaling, so 0.56 makes it about 47.
            foreach (var (x, y, turn, size) in ((int, int, int, double)[])[(226, 600, 20, 1), (190, 690, -30, 0.7),
                (250, 720, 60, 0.56), (-200, 290, -14, 0.9), (-226, 420, 30, 1.1), (-176, 190, 50, 0.6), (-210, 560, 10, 0.7)])
                s.At(x, y, size, turn, () => new Pieces(Glass)
                    .Shape("0,-44! 18,-10! 8,40! -16,12!", 5).Light(Curve.Closed("-2,-34! 4,-8! -10,10!")).Draw(s, 5));
        },
        ["snow-fist"] = s => At(s, "translate(204 524) rotate(-60) scale(1.12)", () => new Pieces(Snow)
            .Shape(Curve.Scallops("-50,-30! -20,-56! 22,-54! 52,-26! 54,16! 28,50! -14,54! -48,34! -58,2! -50,-30!", 0.16), 8)
            .Folds("-20,40,0 -18,14,2.6 -22,-4,0", "6,44,0 8,16,2.6 4,-4,0", "30,38,0 30,14,2.6 26,-4,0").Draw(s)),
        ["snacks"] = s => At(s, Palm, () =>
        {
            // Both sticks turn about 0,0, so they cross in the hand, with 30 of each below it and
            // 96 above. The ramp colours only the topmost piece, at -80.
            foreach (var (x, ramp) in ((int, Ramp)[])[(-12, Palette.Accent), (12, Leaf)])
                s.Group($"rotate({x})", () =>
                {
                    new Pieces(Wood).Shape("-2,-96! 2,-96! 2,30! -2,30!", 1).Draw(s, 4.6);
                    foreach (var y in (int[])[-80, -56, -32])
                        new Pieces(y == -56 ? White : y == -80 ? ramp : new Ramp("#fff0c8", "#f3c67a", "#cf8f45", "#7c4a20"))
                            .Shape($"0,{y - 13} 13,{y} 0,{y + 13} -13,{y}", 3).Draw(s, 4.8);
                });
        }),
        ["purse"] = s => At(s, Palm, () =>
        {
            new Pieces(Wood).Shape("-14,-40! 0,-34 14,-40! 12,-22 36,6 30,34 0,42 -30,34 -36,6 -12,-22", 6).Draw(s);
            // The band sits at y -22, where the outline of the purse is drawn in to 12 on each
            // side; it has to follow that neck if the shape changes.
            new Pieces(Palette.Metal).Lock("-14,-22,7 0,-18,8 14,-22,7", shade: 1).Draw(s, 4.8);
            Cloth.Star(s, 0, 12, 12, Palette.Metal);
        }),
        ["watch"] = s => At(s, Palm, () =>
        {
            // Chain and ring come before the case, which covers the inner part of the ring so that
            // it seems fixed behind the watch.
            s.Beads("-170,86 -150,128 -104,140 -62,104 -38,22", 3.2, Palette.Metal);
            s.Rod(Disc(-34, 12, 8), Palette.Metal, 5);
            Round(s, 36, Palette.Metal);
            s.Oval(0, 0, 26, 26, "#fffaf0");
            s.Line("M0 0L0-18M0 0L12 6", Ink, 3.4);
        }),
        ["music"] = s =>
        {
            foreach (var (x, y, size) in ((int, int, double)[])[(190, 300, 1), (226, 210, 0.8), (-210, 280, 0.8),
                (170, 420, 0.7)])
                s.At(x, y, size, () => new Pieces(Palette.Metal)
                    .Shape("0,16 -12,24 -20,18 -12,6 -4,6! -4,-38! 26,-30 20,-8! 18,-16 4,-18! 4,12!", 3).Draw(s, 5));
        },
        ["flame-ribbon"] = s =>
        {
            // The colours change between y 280 and 700, but the ribbon only starts at 404, so its
            // upper end is already mixed. The fire below is placed by hand at the last point of
            // the lock, 280,750; move the two together.
            new Pieces(new Material(Palette.Accent, Palette.Metal, 280, 700))
                .Lock("190,404,8 246,410,22 230,500,26 276,590,24 240,680,18 280,750,0", 0.1, 0.6, 4).Draw(s);
            Crowns.Fire(s, 280, 754, 0.8);
        },
    };

    /// <summary>
    /// Takes an SVG transform as text, unlike s.At, which takes numbers; the two are easy to
    /// confuse inside the entries.
    /// </summary>
    static void At(Sketch s, string place, Action draw) => s.Group(place, draw);

    /// <summary>
    /// Centred on 0,0; callers paint their details on top afterwards. All but the ink rim of 3
    /// grows with r.
    /// </summary>
    static void Round(Sketch s, double r, Ramp ramp)
    {
        s.Oval(0, 0, r + 3, r + 3, Ink);
        s.Oval(0, 0, r, r, ramp.Shade);
        // Smaller than the shade and moved up and left, so a crescent of shade stays at the lower
        // right. With r 80 it is 74.4 wide around -4,-4: about 11 of shade remains at the lower
        // right and none at the upper left.
        s.Oval(-r * 0.05, -r * 0.05, r * 0.93, r * 0.93, ramp.Ground);
        s.Fill(Curve.Strand($"{N(-r * 0.82)},{N(r * 0.1)},0 {N(-r * 0.64)},{N(-r * 0.5)},{N(r * 0.1)} " +
            $"{N(-r * 0.05)},{N(-r * 0.84)},0"), ramp.Light, 0.9);
    }
}
