/*
 * Paints a falcon, a turtle, a round animal with a mane of dandelion seeds, and a squirrel, each
 * as a table entry of figures and drawing callbacks. The callbacks go from what is behind, through
 * body and face, to what is in front; the turtle passes null for the first and has no fourth.
 * Later strokes cover earlier ones, and many joints are hidden that way, so statements cannot be
 * reordered freely. Cup, Seed and Snail are drawn around a point the caller picks, and each is
 * used at more than one place or size.
 */
using static Nivra.Content.Critter;

namespace Nivra.Content;

static class WindAides
{
    const string Falcon = "#7fd6ae", Turtle = "#94c47a", Squirrel = "#d58a4c";

    public static readonly Aide[] All =
    [
        // Could fly. Would rather be an aeroplane.
        new(20009, "gust", new(32, 19, "#2f9a6a", 1, null), (-8, -172, -9),
            s =>
            {
                s.Line("M-166-66q44-20 80-4M96-24q40-14 72 2M-150-34q22-10 44-2", "#ffffff", 5, 0.7);
                // The tilt of -9 wraps Both, so the pair of wings leans as one. Inside, the pale
                // feathers come first and the coloured layer covers their upper part.
                s.At(0, -110, 1, -9, () => s.Both(() =>
                {
                    new Pieces(new Material(White, Ramp.Of("#9fdcc4"), -60, 40))
                        .Shape("30,16! 60,34 110,34! 104,22 140,18! 128,6 160,-2! " +
                        "146,-14 172,-26! 100,-34 30,-20!", 6).Draw(s);
                    new Pieces(Coat(Falcon, -50, 20)).Shape("26,6! 60,14 96,10! 92,0 128,-6! 118,-16 148,-24! 138,-32 172,-40! " +
                        "150,-52 " +
                        "96,-50 30,-30!", 7).Gloss(6).Folds("60,4,0 80,-6,2.6 92,-20,0", "94,-4,0 110,-14,2.6 118,-28,0").Draw(s);
                }));
            },
            s => s.At(0, 0, 1, -5, () =>
            {
                new Pieces(Gold).Lock("-18,-20,10 -22,-4,10 -34,6,9", shade: 2).Lock("-18,-20,10 -20,-2,10 -18,10,9", shade: 2)
                    .Lock("-18,-20,10 -12,-4,10 0,6,9", shade: 2).Draw(s);
                new Pieces(Gold).Lock("24,-20,10 46,-22,10 62,-36,8", shade: 2).Lock("24,-20,10 50,-14,10 68,-18,8", shade: 2)
                    .Draw(s);
                new Pieces(Coat(Falcon)).Even(Curve.Tufts("0,-146 44,-130 64,-86 60,-50~ 44,-24~ 24,-12~ 0,-10", 8), 10).Gloss(7)
                    .Draw(s);
                new Pieces(White).Even(Curve.Tufts("0,-130 28,-118 44,-80~ 36,-48~ 20,-30~ 0,-26", 7), 5).Draw(s, 0);
                Scales(s, Ramp.Of("#8fd0b4"), -88, 3);
            }),
            s =>
            {
                Head(s, Scalp(Falcon), "0,-64 44,-54 72,-20 74,10~ 62,32~ 38,52 0,58", 8);
                s.Both(() => s.Fill(Curve.Closed("6,22 20,-24 50,-22 66,4 54,36 26,48 6,40"), White.Ground, 0.9));
                Beak(s, 20, 1.1, Gold);
                Blush(s, 52, 24, 10);
                var leather = new Material(Ramp.Of("#b57a4c"), Ramp.Of("#8a5136"), -80, 0);
                new Pieces(leather).Shape("-76,-4! -80,-50 -42,-78 0,-82 42,-78 80,-50 76,-4! 74,24 62,28 58,-2! 46,-30 0,-38 " +
                    "-46,-30 " +
                    "-58,-2! -62,28 -74,24", 8).Gloss(6).Folds("0,-80,2 -2,-60,3 0,-40,2").Draw(s);
                s.Both(() =>
                {
                    // Ink, gold, glass: each oval is smaller than the one before and leaves a rim
                    // of it. The outer radius of 25 equals the distance from the middle, so the
                    // two goggles just touch.
                    s.Oval(25, -52, 25, 21, Ink).Oval(25, -52, 21.5, 17.5, Gold.Ground);
                    s.Oval(25, -52, 16, 12.5, s.Down(-66, -38, "#4a8fd0", "#bff0ff"));
                    s.Fill("M14-54L24-64L30-64L16-48Z", "#ffffff", 0.8);
                });
            },
            s =>
            {
                new Pieces(new Material(White, Ramp.Of("#c6cdf8"), -140, -90))
                    .Lock("30,-112,22 88,-122,26 120,-96,22 164,-112,16", shade: 5)
                    .Lock("30,-106,20 80,-98,24 108,-72,20 148,-76,14", shade: 5)
                    .Shape("-54,-126! 0,-110 50,-126! 56,-106 20,-92 -20,-92 -58,-106", 5).Folds("-46,-112,0 0,-98,2.6 44,-112,0")
                        .Draw(s);
            }),
        // Number ten, every hundred years.
        new(20010, "mossy", new(24, 16, "#6a7a2a", 0.82, null), (-88, -112, 0),
            null,
            s =>
            {
                s.Rod("M128-96V-250", Steel, 7, 5);
                new Pieces(Ramp.Of("#4f7fd8")).Add(Disc(128, -256, 27), 6).Draw(s);
                s.Line(Disc(128, -256, 22), "#ffffff", 3);
                s.At(126, -250, 0.5, () => Snail(s, false));
                var skin = Coat(Turtle, -100, 0);
                new Pieces(skin).Lock("-6,-60,50 -50,-62,46 -80,-84,44", shade: 6).Draw(s);
                new Pieces(skin).Lock("138,-40,22 158,-24,13 174,-20,0", shade: 3).Draw(s);
                // The middle leg at 50 comes first, so the outer two at -14 and 114 lap over it.
                // Each leg gets its claws, at x - 13, x and x + 13, before the next leg is drawn;
                // done afterwards, covered claws would show through.
                foreach (var x in (int[])[50, -14, 114])
                {
                    Limb(s, skin, $"{x},-40,40 {x},-22,42 {x},-14,44");
                    foreach (var toe in (int[])[-13, 0, 13]) s.Oval(x + toe, 2, 5, 4.4, "#fff6e4");
                }
                var plate = Ramp.Of("#c79a64");
                new Pieces(new Material(plate, Ramp.Of("#8a5c40"), -140, -40))
                    .Shape("-44,-40! -36,-104 10,-150 62,-158 118,-140 150,-96 156,-40! 56,-26", 11).Gloss(8).Within((k, _) =>
                    {
                        foreach (var shape in (string[])["-26,-92! 12,-98! 22,-60! -30,-54!", "24,-100! 84,-100! 78,-58! 32,-58!",
                            "96,-98! 136,-92! 142,-54! 88,-60!"])
                            k.Line(Curve.Closed(shape), plate.Line, 9).Fill(Curve.Closed(shape), plate.Ground)
                                .Line(Curve.Closed(shape), plate.Light, 3, 0.5);
                    }).Draw(s);
                new Pieces(new Material(Gold, Ramp.Of("#b9803a"), -56, -26)).Lock(Curve.Round("-44,-42,17 56,-30,18 156,-42,17",
                    end: true), shade: 5).Gloss(4).Draw(s);
                new Pieces(new Material(Ramp.Of("#8fd67a"), Ramp.Of("#4f9a68"), -180, -100))
                    .Shape(Curve.Scallops("-42,-92! -26,-126! " +
                    "8,-158! 50,-170! 96,-162! 134,-134! 152,-94! 126,-104! 104,-92! 78,-108! 50,-98! 22,-110! -4,-96! -42,-92!",
                        0.2), 6)
                    .Gloss(5).Draw(s);
                var plank = new Pieces(Ramp.Of("#c48a54"));
                plank.Lock("26,-168,7 24,-148,7", shade: 1).Lock("88,-168,7 90,-148,7", shade: 1)
                    .Shape("14,-210! 100,-210! 100,-198! 14,-198!", 2)
                    .Shape("14,-194! 100,-194! 100,-184! 14,-184!", 2).Shape("8,-176! 106,-176! 108,-166! 6,-166!", 2)
                        .Draw(s, 4.6);
                // The snail stands on y = -176, the top edge of the seat drawn just before. Move
                // the bench and this has to go with it.
                s.At(56, -176, 0.92, () => Snail(s, true));
                Crowns.Flower(s, -16, -116, 11, Rose);
                Crowns.Flower(s, 126, -116, 12, White);
                Crowns.Flower(s, 4, -134, 8, Gold);
            },
            s =>
            {
                Head(s, Scalp(Turtle), "0,-50 36,-42 58,-12 58,16 42,42 18,52 0,53");
                s.Oval(-6, 18, 2.4, 2, Ink).Oval(6, 18, 2.4, 2, Ink);
                s.Both(() => new Pieces(Snow(-60, 20)).Lock("4,-28,11 28,-38,18 58,-20,0", shade: 3).Draw(s, 4.6));
                // The beard is given as a right half, from x = 0 back to x = 0. The moustache has
                // to follow it, since its root at y = 30 overlaps the beard's top at 36.
                new Pieces(Snow(20, 130)).Even(Curve.Tufts("0,36 34,28! 38,54~ 30,78~ 18,98~ 0,116!", 7), 5)
                    .Folds("-10,56,0 -8,74,3 -3,92,0", "12,50,0 13,66,3 9,82,0").Draw(s);
                new Pieces(Snow(20, 60)).Lock("0,30,14 20,28,14 38,38,0", shade: 2).Lock("0,30,14 -20,28,14 -38,38,0", shade: 2)
                    .Draw(s, 4.6);
                Blush(s, 42, 16, 9);
            }),
        // Whoever sneezes has to grow anew.
        new(20011, "puff", new(29, 19, "#7a5240", 0.62, -9), (-6, -92, -4),
            s =>
            {
                // 27 steps of 8.8 degrees lead from -118 to 110.8. Those at 40.4, 49.2, 58 and
                // 66.8 are left out, so 23 seeds remain and the mane has a gap. Even steps reach
                // 146, odd ones 118, which gives two staggered rings.
                for (var i = 0; i < 27; i++)
                {
                    var angle = -118 + i * 8.8;
                    if (angle is > 34 and < 74) continue;
                    Seed(s, (0, -84), Polar(i % 2 == 0 ? 146 : 118, angle) + (0, -84), 1);
                }
                // The seeds that have blown away. Each stalk starts at x,y and is 30 long, in the
                // direction of turn.
                foreach (var (x, y, turn, size) in ((int, int, int, double)[])[(92, -214, 40, 0.9), (116, -256, 58, 0.8),
                    (124, -206, 78, 0.9),
                    (56, -262, 20, 0.75), (126, -162, 92, 0.7)])
                    Seed(s, (x, y), Polar(30, turn) + (x, y), size);
            },
            s =>
            {
                new Pieces(Coat("#b98f6c", -170, 0)).Shape(Curve.Tufts("-84,-22 -100,-60 -90,-112~ -62,-146~ -24,-164~ " +
                    "18,-164~ 56,-148~ 86,-116~ " +
                    "98,-72~ 88,-26~ 0,-8", 12), 9).Gloss(6).Draw(s);
                s.Both(() => Foot(s, Cream, 40, 0, 0.95, -4));
            },
            s =>
            {
                new Pieces(new Material(Cream, Ramp.Of("#f0cfa4"), -50, 70))
                    .Even(Curve.Tufts("0,-50~ 26,-48~ 54,-34 72,0 66,36 36,62 0,66", 7), 8)
                    .Gloss(6).Draw(s);
                Nose(s, 18, 11, "#e0607a");
                s.Light(0, 18, 26, "#ff6a80", 0.4);
                s.Fill(Curve.Closed("-12,36 -4,32 4,36 12,32 14,42 6,50 -6,52 -14,46"), "#6a2438");
                Blush(s, 48, 20, 15);
            },
            s =>
            {
                // The handkerchief is centred on -62,-34, and the arm drawn next ends at -62,-36,
                // so the hand lies on it.
                s.At(-62, -34, 1, 4, () => new Pieces(Snow(-30, 40)).Shape("-16,-16! 16,-18! 34,16! 14,14 6,34! -6,18 -30,22!", 4)
                    .Folds("0,-10,0 4,6,3 4,20,0", "-8,-10,0 -14,4,3 -18,12,0").Within((k, _) =>
                    {
                        foreach (var (x, y) in ((int, int)[])[(-16, 8), (14, 2), (-2, 2), (20, 12), (-4, 22)])
                            k.Oval(x, y, 3, 3, Rose.Ground);
                    }).Draw(s));
                Limb(s, Ramp.Of("#f2d3aa"), "-84,-62,20 -80,-40,21 -62,-36,18");
                Limb(s, Ramp.Of("#f2d3aa"), "74,-56,20 72,-34,21 54,-30,18");
            }),
        // For the winter. This afternoon's winter.
        new(20012, "acorn", new(34, 20, "#6a4426", 1, null), (0, -184, 3),
            s => new Pieces(Coat(Squirrel, -250, 0)).Shape(Curve.Tufts("30,-20! 60,-60 84,-120 78,-176 92,-226 132,-250~ " +
                "166,-232~ 172,-196! 150,-206 " +
                "140,-190 160,-150~ 164,-96~ 142,-44~ 104,-12~ 56,-4", 10), 11).Gloss(8).Within((k, _) =>
                    k.Fill(Curve.Strand("70,-30,0 118,-80,26 112,-160,22 120,-214,0"), "#ffe2b8", 0.55)).Draw(s),
            s =>
            {
                var coat = Coat(Squirrel);
                new Pieces(coat).Even("0,-146 40,-130 64,-86 66,-40 44,-8 0,-4", 9).Gloss(7).Draw(s);
                s.Both(() => Foot(s, Ramp.Of(Squirrel), 52, 2, 1.05, 8));
            },
            s =>
            {
                s.Both(() => Ear(s, Scalp(Squirrel), Curve.Tufts("38,-46! 48,-88 70,-118! 84,-96 86,-70~ 76,-32!"),
                    "50,-52! 58,-80 70,-96! 76,-72 70,-44!",
                    Ramp.Of("#f0b0a0")));
                Head(s, Scalp(Squirrel), "0,-66 44,-56 72,-24 88,8 96,30~ 84,50~ 52,62 22,62 0,62", 9);
                s.Both(() => new Pieces(Cream).Shape("10,18 44,8 78,18 82,40 52,54 16,50", 5).Draw(s, 0));
                s.Both(() => s.Fill(Curve.Strand("84,24,0 72,40,3 52,48,0"), Ramp.Of(Squirrel).Shade));
                Nose(s, 18, 8, "#7a3a3a");
                Smile(s, 30, 8);
                new Pieces(White).Shape("-6,32! 6,32! 5,44! -5,44!", 1).Draw(s, 3);
                Blush(s, 62, 20);
                Cup(s, 0, -36, 1);
            },
            s =>
            {
                s.At(2, -58, 1.16, 5, () =>
                {
                    new Pieces(new Material(Ramp.Of("#e8b060"), Ramp.Of("#a86a38"), -30, 60))
                        .Shape("-50,-22! 0,-30 50,-22! 52,14 30,46 6,56 0,66! -6,56 -30,46 -52,14", 10)
                        .Gloss(7).Light(Curve.Strand("-34,-8,0 -36,14,9 -24,34,0")).Draw(s);
                    // Cup's own At is nested in this one, so the sizes multiply: 1.16 * 0.8 =
                    // 0.928. Its brim, 68 * 0.8 = 54.4 to either side, overhangs the nut's widest
                    // 52 and hides the upper edge.
                    Cup(s, 0, -18, 0.8);
                });
                // Arms and then paws come after the nut, which puts it in their grip.
                s.Both(() => Limb(s, Coat(Squirrel, -130, -20), "64,-112,22 82,-80,24 62,-56,21"));
                s.Both(() => Paw(s, Ramp.Of(Squirrel), 56, -50, 0.64, -70));
            }),
    ];

    /// <summary>
    /// Serves as a cap on the head and, smaller, on the nut. x and y mark the middle of the brim,
    /// not of the whole shape.
    /// </summary>
    static void Cup(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        var wood = Ramp.Of("#a06c48");
        new Pieces(wood).Lock("0,-42,11 4,-60,9 16,-68,9", shade: 2)
            .Shape("-68,0! -62,-32 -28,-50 0,-52 28,-50 62,-32 68,0! 52,10 0,2 -52,10", 7).Within((k, _) =>
            {
                // Nine pairs of slanting lines, 18 apart, cross into a lattice: i = 0 gives -36,14
                // to 30,-60 and 36,14 to -30,-60. At i = 4 a line starts at 108, beyond the brim
                // at 68, so Within has to trim it. In path text the minus sign also separates two
                // numbers.
                for (var i = -4; i <= 4; i++)
                    k.Line($"M{i * 18 - 36} 14L{i * 18 + 30}-60M{i * 18 + 36} 14L{i * 18 - 30}-60", wood.Shade, 3);
            }).Gloss(6).Draw(s);
    });

    /// <summary>
    /// One stalk with its tuft. size scales the tuft but not the stalk, whose length comes from the
    /// two points.
    /// </summary>
    static void Seed(Sketch s, Spot from, Spot to, double size)
    {
        s.Line($"M{N(from)}L{N(to)}", "#a89a84", 2.6);
        // The tuft is drawn pointing up, so its turn is measured clockwise from up: x comes first
        // in Atan2, and y is from minus to because y grows downward. A tip straight above gives 0,
        // one straight to the right gives 90. Equal points give Atan2(0, 0) = 0, an upright tuft.
        s.At(to.X, to.Y, size, Math.Atan2(to.X - from.X, from.Y - to.Y) * 180 / Math.PI, () =>
        {
            s.Oval(0, -6, 17, 15, s.Glow(0, -6, 17, "0 #ffffff 0.95", "0.7 #ffffff 0.8", "1 #e6e2ff 0.2"));
            s.Line("M0 4L0-18M0 4L-10-14M0 4L10-14M0 4L-15-6M0 4L15-6", "#a9a2d0", 1.8);
        });
    }

    /// <summary>
    /// One snail for two uses. With whole it is coloured and has feelers and an eye; without, it is
    /// the plain white figure on the sign, and Draw gets 0 in place of 5.6.
    /// </summary>
    static void Snail(Sketch s, bool whole)
    {
        var body = whole ? Ramp.Of("#ffd9a0") : White;
        var house = whole ? Ramp.Of("#f08a9a") : White;
        if (whole) s.Rod("M-22-24L-28-42M-14-24L-12-42", Ink, 3, 0).Oval(-28, -43, 4, 4, Ink).Oval(-12, -43, 4, 4, Ink);
        new Pieces(body).Lock("34,0,4 6,-5,13 -14,-8,14 -18,-24,14 -17,-28,8", shade: 2).Draw(s, whole ? 5.6 : 0);
        new Pieces(house).Add(Disc(10, -20, 18), 5).Draw(s, whole ? 5.6 : 0);
        // Without whole the spiral takes the same blue the sign's plate is made from, so it looks
        // cut out of the white house. Recolour the plate and this has to follow.
        s.Line("M10-20a5 5 0 1 1 6 5a11 11 0 1 1 4-13", whole ? house.Line : "#4f7fd8", 3);
        if (whole) s.Oval(-20, -22, 1.8, 2.2, Ink);
    }
}
