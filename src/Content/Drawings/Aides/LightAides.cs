/*
 * Draws four animal characters and keeps them in one table. Each entry pairs a number, a name and
 * placement figures with four drawing callbacks: what lies behind, the body, the face, and what
 * comes in front. Within a callback the later call paints over the earlier, so the order of
 * statements is the stacking order. Bodies stand near y = 0 and rise into negative y, whereas
 * faces are drawn around their own origin and count on the sketch having been moved. Ring and Dust
 * are helpers that only make sense at particular places in that order.
 */
using static Nivra.Content.Critter;

namespace Nivra.Content;

static class LightAides
{
    const string Corgi = "#f2a653";

    public static readonly Aide[] All =
    [
        // Reports for duty, and for dinner.
        new(20013, "biscuit", new(34, 20, "#6a4430", 1, null), (0, -176, 4),
            s => new Pieces(Coat(Corgi)).Shape(Curve.Tufts("40,-30! 74,-60 112,-82 136,-76~ 134,-50~ 112,-28~ 70,-10", 9), 7)
                .Gloss(5).Draw(s),
            s =>
            {
                var coat = Coat(Corgi);
                s.Both(() => new Pieces(coat).Shape("26,-66 60,-70 80,-44 74,-10 46,0 22,-8", 8).Gloss(6).Draw(s));
                // The upper arm goes in before the trunk, which then hides the shoulder. It stops
                // at -100,-126 with width 27, and the forearm in the last callback starts at
                // -101,-124 with the same 27. Move one and the elbow opens.
                Limb(s, coat, "-34,-104,30 -70,-112,29 -100,-126,27");
                new Pieces(coat).Even("0,-146 36,-132 58,-90 56,-40 34,-8 0,-4", 9).Draw(s);
                new Pieces(Snow(-140, 20)).Even(Curve.Tufts("0,-136 34,-124 50,-96~ 44,-66~ 30,-42~ 14,-24~ 0,-14", 9), 7)
                    .Draw(s, 0);
                s.Both(() => Foot(s, White, 56, 2, 1, -4));
                Limb(s, Snow(-110, 10), "28,-96,26 30,-50,25 28,-12,27");
                s.Line("M22-8v10M33-8v10", White.Line, 2.6);
                s.At(-8, -80, 1, -4, () =>
                {
                    new Pieces(Red).Shape("-12,-26! 12,-26! 6,0! -6,0!", 2).Draw(s, 4.6);
                    new Pieces(Ramp.Of("#e8b26a")).Add(Disc(0, 10, 15), 4).Draw(s);
                    // A collection expression has no type of its own, so the cast gives foreach
                    // something to walk. The farthest chip lies about 8.6 from the centre 0,10 and
                    // stays inside the radius of 15.
                    foreach (var (x, y) in ((int, int)[])[(-6, 6), (5, 4), (0, 12), (-5, 17), (7, 14)])
                        s.Oval(x, y, 2.4, 2.2, "#7a4a34");
                });
            },
            s =>
            {
                s.Both(() => Ear(s, Scalp(Corgi), Curve.Tufts("36,-44! 52,-98 86,-130! 104,-96 102,-58~ 82,-14!"),
                    "54,-46! 66,-88 85,-106! 94,-76 80,-30!",
                    Ramp.Of("#f5a0a8")));
                Head(s, Scalp(Corgi), "0,-68 46,-58 76,-24 84,8~ 76,28~ 56,48 26,62 0,64", 10);
                s.Fill(Curve.Even("0,-60! 10,-20 24,6 50,24 46,48 24,60 0,62"), s.Down(-60, 64, "#ffffff", "#fbf8ff", "#d4d6f8"));
                Nose(s, 20, 12, "#3c3048");
                Laugh(s, 36, 18, 16);
                s.Fill(Curve.Closed("-7,44! 7,44! 8,62 0,68 -8,62"), "#ff8f98");
                s.Line("M0 46V58", "#d8587c", 2.2);
                Blush(s, 58, 20);
                new Pieces(new Material(Steel, Ramp.Of("#8593c8"), -100, -20))
                    .Shape("-74,-16! -78,-58 -44,-92 0,-98 44,-92 78,-58 74,-16! 50,-34 0,-42 -50,-34", 8)
                    .Gloss(8).Border("0,-100! 0,-36!", 9, Gold).Border("-76,-20! -50,-36 0,-44 50,-36 76,-20!", 9, Gold).Draw(s);
                Crowns.Feather(s, 2, -92, 0.72, 16, Red);
            },
            s =>
            {
                Limb(s, Coat(Corgi, -200, -80), "-101,-124,27 -97,-168,25 -76,-206,22");
                s.At(-70, -214, 0.86, 54, () => Paw(s, White, 0, 0));
            }),
        // It is love at first light.
        new(20014, "twinkle", new(31, 19, "#8a5ad8", 1, -5), (0, -172, -5),
            s => s.Both(() => new Pieces(new Material(Ramp.Of("#7566e0"), Ramp.Of("#f08fc0"), -260, -20))
                .Shape("16,-130! 50,-210 110,-260 154,-246 172,-196 158,-146 120,-118 24,-108!", 10).Gloss(8)
                .Within((k, _) => Dust(k, Ramp.Of("#b8aaff"), (118, -196), 24))
                .Shape("16,-104! 84,-112 128,-78 130,-36 100,-4 56,-20 14,-76!", 9).Gloss(7)
                .Within((k, _) => Dust(k, Ramp.Of("#ffc4dc"), (84, -60), 17)).Draw(s)),
            s =>
            {
                new Pieces(new Material(Cream, Ramp.Of("#e8bf98"), -140, 0))
                    .Shape("0,-140 36,-122 40,-70 22,-20 0,-2 -22,-20 -40,-70 -36,-122", 8)
                    .Folds("-40,-50,0 0,-40,4 40,-50,0", "-30,-26,0 0,-18,4 30,-26,0").Draw(s);
                s.Light(0, -74, 100, "#ffe08a", 0.85);
            },
            s =>
            {
                s.Both(() =>
                {
                    // Lock adds to the builder in place; the loop ignores its result. Created
                    // inside the callback, the builder starts empty on each run. Hoisted out, a
                    // second run would add the same teeth again.
                    var comb = new Pieces(Gold);
                    for (var i = 0; i < 6; i++)
                    {
                        // The steps go from 0.25 to 0.25 + 5 * 0.14 = 0.95, so the teeth leave the
                        // root bare and stop short of the tip. Each point carries two teeth, both
                        // narrowing to 0.
                        var (x, y) = Curve.Along("18,-52 44,-92 92,-106", 0.25 + i * 0.14);
                        comb.Lock($"{N(x)},{N(y)},6 {N(x - 4)},{N(y - 16)},0", shade: 1)
                            .Lock($"{N(x)},{N(y)},6 {N(x + 12)},{N(y + 10)},0", shade: 1);
                    }
                    comb.Lock("18,-52,8 44,-92,8 92,-106,0", shade: 1).Draw(s, 4.6);
                });
                Head(s, new Material(Cream, Ramp.Of("#f2cfae"), -60, 70), "0,-66 44,-56 70,-22 72,12 50,44 24,56 0,58");
                Smile(s, 26, 11);
                Blush(s, 48, 20, 16);
            },
            s =>
            {
                new Pieces(Snow(-130, -80)).Shape(Curve.Tufts("-58,-118 -30,-126 0,-122 30,-126 58,-118 60,-100~ 40,-90~ " +
                    "20,-84~ 0,-80~ -20,-84~ -40,-90~ -60,-102~", 9), 6)
                    .Draw(s);
                s.At(0, -32, 1, 5, () =>
                {
                    s.Rod("M-14-44Q0-66 14-44", Gold, 5, 5);
                    new Pieces(Gold).Shape("-28,-38! 0,-52 28,-38! 22,-30! -22,-30!", 4).Shape("-26,20! 26,20! 32,30! -32,30!", 3)
                        .Draw(s);
                    // The pane fits exactly between the cap's lower edge at y = -30 and the foot's
                    // upper edge at 20, with their widths of 22 and 26. Change one and a gap
                    // shows.
                    s.Inked(Curve.Closed("-22,-30! 22,-30! 26,20! -26,20!"), s.Glow(0, -2, 34, "0 #ffffff", "0.5 #fff0a0",
                        "1 #ffb84a"), 5);
                    s.Fill("M0 12C-20-4-12-18 0-8C12-18 20-4 0 12Z", "#ff7a9a");
                });
                s.Both(() => new Pieces(Ramp.Of("#f2cfae")).Lock(Curve.Round("44,-94,15 54,-56,16 22,-36,14", end: true),
                    shade: 3).Draw(s));
                // x is an int, so x / 8 drops the fraction toward zero: -74 gives -9, 80 gives 10,
                // 64 gives 8. The hearts lean opposite ways on either side.
                foreach (var (x, y, size) in ((int, int, double)[])[(-74, -140, 0.9), (80, -158, 1.2), (64, -128, 0.7)])
                    s.At(x, y, size, x / 8, () => s.Inked("M0 12C-20-4-12-18 0-8C12-18 20-4 0 12Z", "#ff7a9a", 4));
            }),
        // Three hundred and one, three hundred and two …
        new(20015, "halo", new(33, 20, "#6a80e0"), (10, -190, 8),
            s => new Pieces(Snow(-80, 0)).Shape(Curve.Tufts("44,-34 54,-58~ 78,-66~ 100,-52~ 100,-28~ 80,-14~ 56,-14~", 8), 5)
                .Draw(s),
            s =>
            {
                // The far half of the hoop goes in before arms and body, the near half after the
                // feet. That order alone puts the animal inside the hoop.
                Ring(s, back: true);
                Limb(s, Snow(-220, -60), "-38,-124,24 -84,-136,24 -106,-172,22");
                Limb(s, Snow(-220, -60), "42,-116,24 88,-118,24 116,-150,22");
                new Pieces(Snow(-150, 20)).Shape("-10,-146 26,-134 44,-96 38,-66 62,-40 56,-12 24,-4 -30,-4 -62,-16 -60,-46 " +
                    "-36,-72 -44,-108", 9).Gloss(7).Draw(s);
                Foot(s, White, -36, 2, 1.15, -6);
                Foot(s, White, 40, 2, 1.15, 6);
                Ring(s, back: false);
            },
            s =>
            {
                s.At(26, -50, 1, 12, () => Ear(s, Snow(-90, 20), "-16,0! -24,-60 -2,-100 18,-60 18,4!",
                    "-7,-6! -12,-56 -2,-82 9,-54 8,-4!", Rose));
                // This ear folds over: the upright stub first, then the tip bent across it. Both
                // ears precede the head, which covers their roots.
                s.At(-30, -50, 1, -14, () =>
                {
                    new Pieces(Snow(-90, 20)).Shape("-18,4! -20,-40 -6,-62! 16,-46 16,0!", 6).Gloss(4).Draw(s);
                    new Pieces(Snow(-90, 0)).Shape("-10,-56 14,-66 40,-40 42,-6! 22,-16 8,-38", 6).Gloss(4).Draw(s);
                });
                Head(s, Snow(-60, 100), "0,-66 46,-56 74,-22 78,8~ 70,28~ 50,48 24,58 0,60", 8);
                Nose(s, 18, 7, "#e0708f");
                Laugh(s, 30, 13, 14);
                s.Fill(Polygon((-5, 29), (5, 29), (4, 37), (-4, 37)), "#ffffff");
                Blush(s, 52, 18);
            },
            s => s.Line("M-150-96q-14 22-4 42M-136-106q-8 10-10 18M152-84q12 20 0 40", "#ffe9a8", 5, 0.9)),
        // Out of office until four.
        new(20016, "noon", new(29, 18, "#b0702a", 0.8, null), (0, -156, -3),
            s =>
            {
                s.Light(0, -120, 168, "#ffdf7a", 0.6);
                // Eleven rays, 23 degrees apart, go from -115 to 115 and leave the bottom open.
                // Even steps are long, odd ones short. The test is against 0 because -5 % 2 is -1
                // in C#, so asking for 1 would miss the negative odd steps.
                for (var i = -5; i <= 5; i++)
                    s.At(0, -112, 1, i * 23, () => new Pieces(new Material(Gold, Ember, -160, -90))
                        .Shape($"-20,-100! 0,{(i % 2 == 0 ? -170 : -148)}! 20,-100!", 4).Draw(s));
            },
            s =>
            {
                s.Both(() => new Pieces(Coat("#8a5a50", -50, 0)).Lock("36,-40,26 58,-14,26 74,0,24", shade: 4).Draw(s));
                // The scallop list ends on its first point, -54,-14, which brings the last bump
                // back to the start. Move one and the other has to follow.
                new Pieces(new Material(Ramp.Of("#ffe08a"), Ramp.Of("#f2a83f"), -210, 0))
                    .Shape(Curve.Scallops("-54,-14! -92,-36! -112,-78! -106,-124! -78,-166! " +
                    "-34,-192! 14,-196! 60,-184! 96,-148! 112,-104! 106,-58! 80,-22! 40,-4! 0,-2! -54,-14!", 0.24), 10).Gloss(8)
                    .Folds("-86,-66,0 -66,-84,4 -46,-70,0", "48,-60,0 66,-78,4 86,-62,0", "-18,-34,0 2,-50,4 22,-34,0",
                        "-92,-112,0 -78,-124,4 -66,-116,0",
                    "70,-116,0 84,-126,4 94,-112,0").Draw(s);
                s.Both(() => new Pieces(Ramp.Of("#6a4444")).Shape("60,-4 72,-16 92,-10 92,6 74,12 60,8", 3).Draw(s));
            },
            s =>
            {
                s.Both(() => Ear(s, new Material(Cream, Ramp.Of("#f0c79a"), -30, 30), "48,-12! 80,-26 110,-8! 88,16 54,12!",
                    "62,-4! 82,-12 98,-4! 82,6!", Rose));
                Head(s, new Material(Cream, Ramp.Of("#f0c79a"), -50, 70), "0,-50 40,-42 62,-8 54,30 28,52 0,54");
                Nose(s, 20, 8, "#a85a4a");
                Smile(s, 32, 10);
                Blush(s, 42, 16);
                new Pieces(new Material(Ramp.Of("#ffe08a"), Ramp.Of("#f2b04a"), -100, -20))
                    .Shape(Curve.Scallops("-62,-22! -62,-62! -26,-90! 20,-92! 58,-66! 64,-22! 30,-34! 0,-28! -30,-34! " +
                    "-62,-22!", 0.26), 7).Gloss(6).Draw(s);
                s.At(0, -46, 1, 3, () =>
                {
                    s.Both(() =>
                    {
                        s.Inked(Curve.Closed("6,-14! 50,-16! 54,2 40,14 18,12 6,2"), s.Down(-16, 14, "#3a2c6a", "#8a4f9a",
                            "#ff9a7a"), 6);
                        s.Fill("M14-10L26-11L16 4Z", "#ffffff", 0.55);
                    });
                    // The bridge spans -8 to 8 and the lenses begin at 6, so it overlaps each by
                    // 2. It crosses the middle, hence one stroke outside Both.
                    s.Line("M-8-10H8", Ink, 6);
                });
            },
            s =>
            {
                s.At(62, -62, 1, 8, () =>
                {
                    s.Rod("M6-20L22-66", Red, 5, 4);
                    new Pieces(new Material(Ramp.Of("#fff0b0"), Ramp.Of("#ff8a5a"), -30, 30))
                        .Shape("-22,-32! 22,-32! 16,24! -16,24!", 4).Gloss(4).Draw(s);
                    new Pieces(Ramp.Of("#ffb84a")).Add(Disc(-20, -34, 14), 3).Draw(s, 4.6);
                    s.Line("M-20-46V-22M-32-34H-8M-28-42L-12-26M-12-42L-28-26", "#fff2c0", 2.2);
                });
                Limb(s, Coat("#8a5a50", -80, -20), "96,-90,22 104,-62,23 82,-52,21");
                Limb(s, Coat("#8a5a50", -80, -20), "-92,-84,22 -100,-54,23 -80,-40,21");
            }),
    ];

    /// <summary>Half of a hoop. Its metal reaches further than its contour, so that the two halves close.</summary>
    static void Ring(Sketch s, bool back) => s.At(0, -76, 1, -8, () =>
    {
        // Samples the ellipse at 25 points from -more to 180 + more degrees; 24.0 keeps the
        // fraction that whole-number division would lose. For the back the angle is negated, and
        // as y grows downward that gives the upper arc. Half(0) ends at x = 112 and -112 with y =
        // 0. Half(12) runs on to about 109.6,-6.2 in front and 109.6,6.2 behind, so the two pieces
        // of metal overlap.
        string Half(double more) => Polyline(Enumerable.Range(0, 25).Select(i => double.Lerp(-more, 180 + more, i / 24.0) * (back
            ? -1 : 1))
            .Select(angle => (112 * Math.Cos(angle * Math.PI / 180), 30 * Math.Sin(angle * Math.PI / 180))));
        // The glow is a full ellipse, so it goes with the back half only: it appears once and lies
        // behind the body. The three faint strokes add up where they coincide, and the edge fades
        // outward.
        if (back)
            foreach (var width in (int[])[22, 30, 38]) s.Line(Disc(0, 0, 112, 30), "#fff0b0", width, 0.1);
        // Ink 17 wide under metal 11 wide leaves an outline of 3 on either side. The ink stops at
        // Half(0), and the longer metal then covers its cut ends.
        s.Line(Half(0), Ink, 17);
        s.Line(Half(12), s.Across(-112, 112, Gold.Light, Gold.Ground, Gold.Shade), 11);
        s.At(0, -2.4, () => s.Line(Half(0), "#ffffff", 2.6, 0.85));
    });

    static void Dust(Sketch s, Ramp ring, Spot eye, double r)
    {
        s.Oval(eye.X, eye.Y, r, r, ring.Ground, 0.8).Oval(eye.X, eye.Y, r * 0.62, r * 0.62, "#3a2f86");
        s.Spark(eye.X, eye.Y, r * 0.6, "#fff6cf");
        // The positions are fixed and ignore eye: five belong to the upper wing, four to the
        // lower, yet each call draws all nine. The caller's Within has to keep out those meant for
        // the other wing.
        foreach (var (x, y, size) in ((int, int, int)[])[(140, -226, 8), (148, -186, 6), (84, -170, 7), (100, -232, 5),
            (118, -150, 6),
            (110, -34, 6), (54, -44, 5), (112, -70, 5), (50, -88, 4)])
            s.Spark(x, y, size, "#fff6cf");
    }
}
