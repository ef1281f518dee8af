/*
 * Draws small objects and writes each as its own SVG into art/interface/things. All pairs a file
 * name with an action; Write gives each action a fresh sketch of 160 by 160 with the origin moved
 * to its centre, so coordinates run from -80 to 80. Within an action, later calls cover earlier
 * ones, and many joins rely on that. Feathers, fire, stars and gems are borrowed from the
 * heroines' parts, so changes there show up here as well.
 */
namespace Nivra.Content;

/// <summary>The things that hide in the pictures of the mini-games, each on a tile of 160, in the order of hidden.csv.</summary>
static class Things
{
    static readonly Ramp Gold = Palette.Metal, Wood = Ramp.Of("#a06b45"),
        Glass = new("#ffffff", "#cfeaff", "#8fbdf0", "#4a6fb5"), White = Ramp.Of("#fbf7ff"), Rose = Ramp.Of("#ea6aa4"),
        Mint = Ramp.Of("#6fd0b0"), Violet = Ramp.Of("#9a7ad8");

    /// <summary>
    /// The name becomes the file name, so two equal names would leave only the later picture.
    /// </summary>
    static readonly (string Name, Action<Sketch> Draw)[] All =
    [
        ("teapot", s =>
        {
            new Pieces(Mint).Lock("-34,10,16 -62,-4,13 -70,-32,10", shade: 3).Lock("36,-18,8 64,-14,9 60,24,9 34,30,8", shade: 2)
                .Shape("-26,-30! 26,-30! 46,4 34,42 0,50 -34,42 -46,4", 8).Border("-50,12 0,22 50,12", 5, White)
                .Shape("-30,-30! 0,-46 30,-30! 0,-24", 3).Shape("0,-60 8,-52 0,-43 -8,-52", 2).Draw(s);
        }),
        ("quill", s =>
        {
            // Feather and nib share one rotation, so they are laid out upright and stay joined;
            // the nib starts at 14, above the feather's origin at 20.
            s.Group("rotate(34)", () =>
            {
                Crowns.Feather(s, 0, 20, 0.95, 0, Violet);
                new Pieces(Gold).Lock("0,14,6 0,52,5 0,68,0", shade: 1).Draw(s, 5);
            });
        }),
        ("key", s => s.Group("rotate(-38)", () =>
        {
            new Pieces(Gold).Shape("-6,-10! 6,-10! 6,62! -6,62!", 2).Shape("4,36! 24,36! 24,46! 4,46!", 2)
                .Shape("4,52! 18,52! 18,62! 4,62!", 2).Draw(s);
            // Filled discs from large to small leave rings: ink 3 wide, gold 12, ink 3, then the
            // coloured middle. They come after the shaft and hide its top, since the largest
            // reaches down to y -4.
            foreach (var (r, colour) in ((double, string)[])[(30, Sketch.Ink), (27, Gold.Ground), (15, Sketch.Ink)])
                s.Oval(0, -34, r, r, colour);
            s.Oval(0, -34, 12, 12, "#e65b9b");
            s.Oval(-4, -38, 4, 3, "#ffffff", 0.9);
        })),
        ("hourglass", s =>
        {
            new Pieces(Glass).Shape("-32,-46! 32,-46! 28,-20 6,0 28,20 32,46! -32,46! -28,20 -6,0 -28,-20", 6).Draw(s);
            s.Fill(Curve.Closed("-24,-26! 24,-26! 16,-12 0,2 -16,-12"), "#ffcf7a");
            s.Fill(Curve.Closed("-26,42! 26,42! 14,26 0,16 -14,26"), "#ffcf7a");
            // The stream overlaps both heaps, starting above the tip of the upper one at 2 and
            // ending below the top of the lower one at 16.
            s.Line("M0 0V20", "#ffcf7a", 2.6);
            new Pieces(Wood).Shape("-42,-60! 42,-60! 42,-46! -42,-46!", 3).Shape("-42,46! 42,46! 42,60! -42,60!", 3).Draw(s);
        }),
        ("candle", s =>
        {
            new Pieces(White).Shape("-16,-14! 16,-14! 16,40! -16,40!", 5).Shape("-20,-18 0,-24 20,-18 14,-4 4,-8 -2,6 -10,-6", 3)
                .Draw(s);
            // The holder begins at 36 and the candle ends at 40, so the holder hides its foot.
            new Pieces(Gold).Shape("-42,36! 42,36! 28,56! -28,56!", 5).Lock("36,42,7 58,40,7 50,24,6", shade: 2).Draw(s);
            Crowns.Fire(s, 0, -18, 0.72);
        }),
        ("magnifier", s =>
        {
            // The turned handle starts near 13,15, about 37 from the centre of the lens. The rim
            // has a radius of 42 and is drawn later, so it covers that end.
            s.Group("rotate(-40)", () => new Pieces(Wood).Shape("-8,20! 8,20! 9,68! -9,68!", 3).Draw(s));
            foreach (var (r, colour) in ((double, string)[])[(42, Sketch.Ink), (39, Gold.Ground), (30, Sketch.Ink)])
                s.Oval(-10, -14, r, r, colour);
            s.Oval(-10, -14, 27, 27, s.Gradient(-36, -40, 16, 12, "0 #ffffff", "1 #9fd0f5"));
            s.Fill(Curve.Strand("-30,-10,0 -28,-28,6 -12,-36,0"), "#ffffff");
        }),
        ("star-candy", s =>
        {
            var jar = Curve.Closed("-30,-34! 30,-34! 42,-14 40,44 28,54 -28,54 -40,44 -42,-14");
            s.Outline([jar]);
            s.Fill(jar, "#eaf4ff");
            // The clip cuts the sweets at the glass: the one at x 30 would reach to about 45,
            // while the jar is about 42 wide to each side.
            s.Within(jar, () =>
            {
                foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(-22, 36, Rose), (4, 40, Gold), (28, 34, Mint),
                    (-10, 16, Gold), (16, 14, Violet), (-28, 8, Mint), (30, 4, Rose), (2, -6, Rose)])
                    Cloth.Star(s, x, y, 15, ramp, x);
                s.Fill(Curve.Strand("-34,34,0 -35,0,6 -28,-22,0"), "#ffffff", 0.8);
            });
            // The lid comes last and overlaps the top of the jar by 2, from -34 to -32.
            new Pieces(Rose).Shape("-36,-56! 36,-56! 32,-32! -32,-32!", 5).Draw(s);
        }),
        ("bell", s =>
        {
            // The clapper is drawn before the bell, which hides its upper half; about 10 remain
            // visible below the rim at 44.
            s.Oval(0, 44, 11, 10, Sketch.Ink);
            new Pieces(Gold).Even("0,-44! 18,-38 28,0 50,34! 0,44", 9).Border("-56,22 0,34 56,22", 5, Rose).Draw(s);
            new Pieces(Wood).Lock("0,-40,12 0,-62,13", shade: 3).Draw(s);
        }),
        ("butterfly", s =>
        {
            // One side is described and the other is its reflection. The wings begin 4 from the
            // middle, and the body drawn afterwards closes the gap.
            foreach (var side in (int[])[-1, 1])
                s.Group($"scale({side} 1)", () =>
                {
                    new Pieces(new Material(Violet, Rose, -50, 40)).Shape("4,-4! 20,-50 58,-60 68,-30 50,0 6,8!", 6)
                        .Shape("4,8! 40,6 54,30 38,54 16,40 4,18!", 5).Buttons(White, 5, (44, -32), (32, 26)).Draw(s);
                    s.Fill(Curve.Strand("2,-26,2 12,-48,3 24,-58,3"), Sketch.Ink);
                });
            new Pieces(Wood).Lock(Curve.Round("0,-20,12 0,10,13 0,36,6", true, true), shade: 2).Draw(s);
        }),
        ("mushroom", s =>
        {
            new Pieces(Ramp.Of("#fff0dc")).Shape("-16,0! 16,0! 18,34 24,54! 0,58 -24,54! -18,34", 5).Draw(s);
            // The cap reaches down to 18 in the middle and so covers the flat top of the stem at
            // 0.
            new Pieces(Ramp.Of("#e8606a")).Shape("-56,6! -46,-36 0,-58 46,-36 56,6! 0,18", 8)
                .Buttons(White, 8, (-24, -22), (8, -36), (30, -10), (-4, -4)).Draw(s);
        }),
        ("umbrella", s => s.Group("rotate(24)", () =>
        {
            // The pole goes under the canopy, which hides it down to about y 0. The folds start at
            // the inner corners of the scalloped edge, -32, 0 and 32, and meet at the top, so edge
            // and folds must move together.
            new Pieces(Wood).Lock("0,-56,7 0,44,7 8,60,7 20,52,6", shade: 2).Draw(s);
            new Pieces(Ramp.Of("#5a8ae0")).Shape("-60,0! -50,-40 0,-60 50,-40 60,0! 46,-8 32,0! 16,-8 0,0! -16,-8 -32,0! -46,-8",
                6).Folds("-32,0,0 -22,-34,2.4 0,-58,0", "0,0,0 0,-58,2", "32,0,0 22,-34,2.4 0,-58,0").Draw(s);
        })),
        ("letter", s => s.Group("rotate(-10)", () =>
        {
            new Pieces(Ramp.Of("#fff3df")).Shape("-54,-36! 54,-36! 54,36! -54,36!", 5)
                .Folds("-54,-36,1 0,8,3 54,-36,1", "-54,36,0 -16,-4,2 -14,-2,0", "54,36,0 16,-4,2 14,-2,0").Draw(s);
            // The seal covers y from -12 to 16, and with it the tip of the flap at 8.
            new Pieces(Rose).Shape("0,-12 12,-4 10,12 0,16 -10,12 -12,-4", 3).Draw(s, 4.6);
        })),
        ("shell", s => new Pieces(Ramp.Of("#ffb6c4"))
            .Shape("-14,46! -34,34 -58,-2 -50,-34! -34,-44 -26,-40! -12,-54 0,-50! 12,-54 26,-40! 34,-44 50,-34! 58,-2 34,34 " +
            "14,46!", 7)
            .Folds("-6,44,0 -30,0,3 -38,-38,0", "-3,44,0 -12,0,3 -14,-48,0", "3,44,0 12,0,3 14,-48,0", "6,44,0 30,0,3 38,-38,0")
            .Shape("-22,40! 22,40! 16,56! -16,56!", 3).Draw(s)),
        ("crown", s =>
        {
            new Pieces(Gold).Shape("-52,36! -60,-30! -30,0! 0,-48! 30,0! 60,-30! 52,36! 0,46", 8)
                .Border("-56,22 0,32 56,22", 5, Rose).Draw(s);
            // The gems sit slightly above the points of the crown, by 2 at the sides and 4 in the
            // middle, so they have to follow if the points move.
            foreach (var (x, y) in ((int, int)[])[(-60, -32), (0, -52), (60, -32)])
                Collars.Gem(s, x, y, 8, Rose);
        }),
    ];

    public static void Write(string content)
    {
        var folder = Directory.CreateDirectory(Path.Combine(content, "art", "interface", "things")).FullName;
        foreach (var (name, draw) in All)
        {
            var sketch = new Sketch(160, 160);
            // The group is closed before the text is taken in the next step, so each file holds
            // the complete, centred drawing.
            sketch.Group("translate(80 80)", () => draw(sketch));
            File.WriteAllText(Path.Combine(folder, name + ".svg"), sketch.Svg());
        }
    }
}
