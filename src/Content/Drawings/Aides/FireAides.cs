/*
 * Describes four fire companions, which Companions turns into layer drawings by way of
 * Aide.Layers. An entry joins fixed facts, such as the id and the place of the face, with
 * delegates that run only when their layer is drawn. Props are split between layers by depth: what
 * has to lie over the face or the paws goes to front, and what belongs behind the body goes to
 * back. Coordinates are shared by eye between the layers, so a prop that touches something in
 * another layer has to be moved together with it. Teapot is a helper for the first entry.
 */
using static Nivra.Content.Critter;

namespace Nivra.Content;

static class FireAides
{
    /// <summary>
    /// Base colours for Coat, Scalp and Ramp.Of, which derive the shades from them, so changing one
    /// recolours fur, head and paws together.
    /// </summary>
    const string Coal = "#5a5080", Toasted = "#d98f52", Panda = "#e0703f", Chick = "#ffc94f";

    /// <summary>
    /// The tuple after the gaze is the point between the eyes and the turn of the head. The head
    /// delegates draw around that point, while the others count from the ground at 0,0.
    /// </summary>
    public static readonly Aide[] All =
    [
        // Keeps tea warm with the end of his tail.
        new(20001, "coalie", new(35, 20, "#ff9a2e"), (0, -200, 0),
            s => s.Both(() => new Pieces(new Material(Ember, Ramp.Of("#c2506a"), -230, -90))
                .Shape("34,-112! 66,-176 104,-214! 152,-226 176,-172! 150,-174 142,-146! 122,-152 110,-122! 88,-128 66,-92!", 8)
                .Folds("150,-218,2 96,-168,3 44,-110,0", "172,-176,2 116,-160,3 50,-106,0", "140,-148,2 100,-140,2.6 52,-102,0")
                .In(Coat(Coal, -230, -100)).Lock("34,-104,20 78,-176,13 110,-214,10 154,-230,0", shade: 4).Draw(s)),
            s =>
            {
                var coat = Coat(Coal);
                // The tail is drawn in two pieces. This one comes first and disappears behind the
                // haunches and the body, the other follows after the feet and passes in front of
                // them.
                new Pieces(coat).Lock("40,-24,40 104,-8,34 120,-50,24 96,-66,0", shade: 7).Draw(s);
                s.Both(() => new Pieces(coat).Shape("30,-70 62,-74 84,-46 78,-12 50,0 26,-8", 8).Gloss(6).Draw(s));
                new Pieces(coat).Even("0,-150 36,-138 56,-92 54,-40 34,-8 0,-4", 9).Draw(s);
                new Pieces(new Material(Ember, Ramp.Of("#e8603a"), -130, 0)).Even("0,-138 26,-124 38,-80 30,-24 0,-8", 5)
                    .Folds("-36,-60,0 0,-52,3 36,-60,0", "-34,-36,0 0,-28,3 34,-36,0").Draw(s, 4);
                // The glow lies over the belly but under the feet, the tail and the pot, which
                // keep their own colours.
                s.Light(0, -50, 84, "#ffb347", 0.55);
                s.Both(() => Foot(s, Ramp.Of(Coal), 56, 0, 1, -6));
                // The front of the tail narrows from 34 to 9 and ends at 0,-6. The fire is set at
                // 0,-4, on its tip and under the pot.
                new Pieces(coat).Lock("92,-40,34 108,-8,30 66,6,20 18,4,14 0,-6,9", shade: 5).Gloss(4).Draw(s);
                Crowns.Fire(s, 0, -4, 0.76);
                // Arms, pot and paws must keep this order: the pot hides the ends of the arms, and
                // the paws then close over its sides.
                s.Both(() => Limb(s, coat, "48,-122,24 66,-92,25 46,-70,22"));
                // The tip of the spout, -72,-34 within the pot, comes to -72,-114. The steam in
                // front starts at -74,-118, just above it, so both have to move together.
                Teapot(s, 0, -80);
                s.Both(() => Paw(s, Ramp.Of(Coal), 40, -66, 0.62, -60));
            },
            s =>
            {
                // Horns and ears have their roots inside the outline of the head, which is drawn
                // after them.
                s.Both(() =>
                {
                    new Pieces(new Material(Gold, Ember, -120, -50)).Shape("22,-58! 34,-92 62,-112! 70,-84 56,-44!", 6)
                        .Folds("30,-76,0 46,-70,3 62,-72,0", "36,-90,0 50,-84,2.6 66,-88,0").Draw(s);
                    new Pieces(Scalp(Coal)).Shape("66,-14! 94,-40 112,-38! 106,-18 112,2! 94,2 74,18!", 6).Draw(s);
                });
                Head(s, Scalp(Coal), "0,-72 46,-64 78,-24 78,14 58,46 28,62 0,64");
                // This flame stands on the forehead and so follows the head, unlike the horns.
                new Pieces(Ember).Shape("0,-94! 12,-76 10,-58 0,-50 -10,-58 -12,-76", 4).Draw(s, 4.6);
                Patch(s, "0,20 28,24 46,40 36,56 0,62", Ramp.Of("#8478a8"));
                s.Oval(-9, 29, 3, 2.6, Ink).Oval(9, 29, 3, 2.6, Ink);
                Laugh(s, 40, 18, 13, true);
                Blush(s, 56, 26);
            },
            s => Steam(s, -74, -118, 0.9)),
        // Sleeps on what he is named after.
        new(20002, "toast", new(29, 17, "#c8702a", 0.46, null), (2, -142, 6),
            null,
            s =>
            {
                // He has no back layer, so the body is the first one and gets the shadow on the
                // ground. The lantern is therefore drawn here as well, its rear before him and its
                // bars after him.
                s.Light(0, -120, 150, "#ffd27a", 0.6);
                new Pieces(Gold).Shape("-92,-20! 92,-20! 90,-160 56,-230! -56,-230! -90,-160", 0).Draw(s);
                // Fills the very outline of the line above with the glow, over the gold. The
                // points are written twice and must stay equal.
                s.Fill(Curve.Closed("-92,-20! 92,-20! 90,-160 56,-230! -56,-230! -90,-160"), s.Glow(0, -110, 130, "0 #ffe9a8",
                    "0.6 #f0a050", "1 #8a3f3a"));
                var coat = Coat(Toasted, -200, -40);
                // The spots are drawn inside Within, which cuts them off at the edge of the fur.
                new Pieces(coat).Shape("-66,-20! -78,-110 -46,-186 20,-200 70,-166 80,-90 66,-20!", 9).Gloss(7).Within((k, _) =>
                {
                    foreach (var (x, y, r) in ((int, int, int)[])[(20, -164, 13), (50, -140, 10), (-14, -168, 9), (62, -104, 9)])
                        k.Oval(x, y, r, r * 0.8, "#8f4f34", 0.7);
                }).Draw(s);
                foreach (var (x, y, turn) in ((int, int, int)[])[(-40, -186, -30), (62, -178, 34)])
                    s.At(x, y, 0.42, turn, () => Crowns.Fire(s, 0, 0, 1));
                // The bars and the base come after the fur, so that he sits inside the lantern and
                // not in front of it.
                new Pieces(new Material(Gold, Ramp.Of("#c98a2e"), -40, 4)).Lock("-92,-26,12 -90,-160,12 -56,-232,12", shade: 3)
                    .Lock("92,-26,12 90,-160,12 56,-232,12", shade: 3).Shape("-98,-30! 98,-30! 104,-8! -104,-8!", 6).Gloss(4)
                    .Shape("-118,-10! 118,-10! 122,4! -122,4!", 4).Draw(s);
                new Pieces(new Material(Gold, Ramp.Of("#d99433"), -276, -210))
                    .Shape("-78,-220! -50,-258 0,-272 50,-258 78,-220! 0,-210", 9)
                    .Gloss(7).Draw(s);
                // The ring has its middle at -286 and a radius of 14, so it just touches the top
                // of the roof at -272.
                s.Rod(Disc(0, -286, 14), Gold, 6, 5);
            },
            s =>
            {
                Head(s, Scalp(Toasted), "0,-58 46,-50 74,-14 78,20 56,46 26,56 0,58");
                // Nothing cuts these spots off, so they must be placed well inside the outline of
                // the head.
                foreach (var (x, y, r) in ((int, int, int)[])[(-46, -28, 8), (46, -30, 9), (60, -6, 5)])
                    s.Oval(x, y, r, r * 0.8, "#8f4f34", 0.7);
                Patch(s, "0,18 40,20 64,30 48,46 22,54 0,55", Cream);
                s.Oval(-8, 22, 2.6, 2.2, Ink).Oval(8, 22, 2.6, 2.2, Ink);
                Smile(s, 34, 11);
                Blush(s, 52, 20);
                // The cap comes last and covers the crown of the head. His gaze has null for the
                // brow, so Aide draws none under the brim.
                NightCap(s, Ramp.Of("#6fa8e8"), 0, -38);
            },
            s =>
            {
                // The slice is built from the outside in: crust, then the crumb about 8 further
                // in, then the butter with a turn of its own.
                s.At(0, -46, 1, -6, () =>
                {
                    new Pieces(Ramp.Of("#b5703c")).Shape("-58,-20 -54,-42 -28,-46 0,-42 28,-46 54,-42 58,-20 46,-6 46,38! " +
                        "-46,38! -46,-6", 6)
                        .Draw(s);
                    s.Fill(Curve.Closed("-49,-22 -46,-35 -26,-38 0,-34 26,-38 46,-35 49,-22 38,-8 38,31! -38,31! -38,-8"),
                        s.Down(-38, 31, "#ffeab4", "#f7c97c"));
                    s.At(4, 2, 1, 10, () => new Pieces(Ramp.Of("#ffe06a"))
                        .Shape("-17,-14! 15,-14! 17,10! 12,13 9,22 4,13 -16,12!", 4).Draw(s, 4));
                });
                // Paws at 48 to either side meet the edges of the slice at 46, and as they come
                // after it they seem to hold it.
                s.Both(() =>
                {
                    Limb(s, Coat(Toasted, -90, 10), "76,-86,22 84,-54,22 56,-40,20");
                    Paw(s, Ramp.Of(Toasted), 48, -38, 0.6, -70);
                });
            }),
        // As large and dangerous as he can be.
        new(20003, "pepper", new(35, 19, "#8a5230", 1, 7), (0, -186, -4),
            s => new Pieces(Coat(Panda, -190, 0)).Shape(Curve.Tufts("40,-40 70,-64 96,-110 112,-160~ 146,-186~ 166,-150~ " +
                "160,-104~ " +
                "140,-52~ 104,-16~ 60,-6"), 9).Gloss(7).Within((k, _) =>
                {
                    // The bars are 160 long, more than the tail is wide, and Within trims them to
                    // its outline. The turn grows from -34 to -84 to follow the bend of the tail.
                    foreach (var (x, y, turn) in ((int, int, int)[])[(88, -44, -34), (124, -88, -62), (142, -142, -84)])
                        k.At(x, y, 1, turn, () => k.Fill("M-9-80L9-80L11 80L-11 80Z", "#8f3a34", 0.85));
                }).Draw(s),
            s =>
            {
                var (coat, dark) = (Coat(Panda), Coat("#5e3f4c"));
                // Legs and feet go before the body, whose tufted lower edge covers the tops of the
                // legs.
                s.Both(() => new Pieces(dark).Shape("12,-56 48,-54 54,-20 44,0 18,0 8,-20", 6).Draw(s));
                s.Both(() => Foot(s, Ramp.Of("#5e3f4c"), 32, 2, 1, 0));
                new Pieces(coat).Even(Curve.Tufts("0,-150 34,-138 56,-104 62,-70~ 54,-44~ 32,-28~ 0,-24"), 9).Gloss(7).Draw(s);
                new Pieces(dark).Even(Curve.Tufts("0,-134 26,-122 42,-86~ 32,-54~ 16,-40~ 0,-36", 7), 5).Draw(s, 0);
            },
            s =>
            {
                s.Both(() => Ear(s, Scalp("#fff4ec"), Curve.Tufts("26,-46! 40,-86 66,-104 92,-84 90,-50~ 76,-26!"),
                    "44,-56! 54,-80 68,-88 80,-72 72,-44!", Ramp.Of("#b0503c")));
                Head(s, Scalp(Panda), "0,-70 46,-60 78,-26 84,4~ 76,26~ 60,44~ 32,60 0,64", 11);
                s.Both(() =>
                {
                    // These marks lie where the brows come to rest: with a size of 19 they are at
                    // -19 * 1.62, about -31, between the -42 and -24 of the mark. A different eye
                    // size or gap would shift the brows off them.
                    s.Fill(Curve.Closed("18,-34 34,-42 50,-34 44,-24 26,-24"), White.Ground);
                    s.Fill(Curve.Closed(Curve.Tufts("46,22 64,8 82,6~ 74,26~ 58,42~ 40,42", 6)), White.Ground);
                });
                Patch(s, "0,12 24,18 36,38 26,54 0,60", White);
                Nose(s, 23, 9, "#b3343f");
                Laugh(s, 34, 16, 18, true);
            },
            s =>
            {
                // The arms are raised beside the head and belong to front so that they pass over
                // it. The sole follows the arm and covers its end.
                s.Both(() =>
                {
                    Limb(s, Coat("#5e3f4c", -220, -90), "46,-112,26 86,-124,27 106,-166,25");
                    Sole(s, Ramp.Of("#5e3f4c"), Ramp.Of("#e88a94"), 110, -180, 0.95, 14);
                });
                // The scarf is last because it hides both the shoulders and the chin, which
                // reaches down to about -186 + 64 = -122.
                Scarf(s, Ramp.Of("#6cbf72"), 0, -118);
            }),
        // The first of his kind since breakfast.
        new(20004, "sol", new(30, 18, "#e0502a", 0.78, -5), (0, -168, -6),
            s =>
            {
                // The feathers are drawn one at a time from the highest to the lowest, so that a
                // lower one overlaps the one above.
                foreach (var (spine, seed) in ((string, int)[])[("24,-60,20 92,-86,40 120,-170,30 108,-222,0", 0),
                    ("24,-44,20 110,-56,42 152,-124,30 158,-176,0", 1), ("24,-30,20 104,-20,38 150,-56,28 172,-104,0", 2)])
                    new Pieces(new Material(Ember, Ramp.Of("#e2453f"), -220, -20)).Lock(spine, 0.35, 0.85, 8).Draw(s);
            },
            s =>
            {
                // The claws come first, so that the body hides the tops of the legs.
                Claws(s, Ember);
                new Pieces(Coat(Chick, -150, 0, 0.12)).Even(Curve.Tufts("0,-150 46,-132 76,-86 74,-50~ 58,-24~ 34,-10~ 0,-6", 8),
                    10)
                    .Gloss(8).Draw(s);
                new Pieces(Cream).Even(Curve.Tufts("0,-128 30,-120 50,-84~ 42,-54~ 24,-34~ 0,-28", 7), 5).Draw(s, 0);
                // Three rows at -90, -73 and -56 hold 3, 2 and 3 feathers, as the odd row is
                // shifted by half a step. They fit on the pale breast, which spans -128 to -28.
                Scales(s, Ramp.Of("#f3c98a"), -90, 3);
                // The wings come after the breast and its feathers, whose sides they may overlap.
                s.Both(() => new Pieces(Coat(Chick, -140, -20))
                    .Shape(Curve.Tufts("52,-122! 84,-116 104,-84 92,-56~ 72,-44~ 54,-50! 60,-80", 8), 7)
                    .Gloss(5).Draw(s));
            },
            s =>
            {
                Head(s, Scalp(Chick, 0.1), "0,-66 44,-56 70,-22 74,6~ 64,30~ 40,52 0,58", 8);
                Beak(s, 18, 1.1, Ember);
                Blush(s, 50, 22);
                // The piece of shell is drawn over the head and covers its crown at -66. Within
                // keeps the speckles from running over the jagged edge.
                new Pieces(new Material(White, Ramp.Of("#dcd2f0"), -110, -40))
                    .Shape("-52,-44! -58,-82! -34,-68! -20,-102! 0,-72! 20,-104! " +
                    "34,-70! 58,-84! 52,-44! 0,-56", 7).Within((k, _) =>
                    {
                        foreach (var (x, y, r) in ((int, int, int)[])[(-30, -60, 5), (8, -70, 4), (34, -58, 5), (-4, -60, 2)])
                            k.Oval(x, y, r, r * 0.8, "#f0a35a", 0.8);
                    }).Draw(s);
            }),
    ];

    /// <summary>
    /// The origin is the middle of the belly of the pot, which reaches 34 up and down, so at y =
    /// -80 its bottom is at -46.
    /// </summary>
    static void Teapot(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        var china = new Material(White, Ramp.Of("#b9c6f2"), -34, 34);
        // The handle and then the spout go first, so that the belly covers the ends where they
        // join it.
        s.Rod("M34-16C66-30 72 14 36 18", china.Ramp, 8, 5);
        new Pieces(china).Lock("-34,8,20 -58,-6,12 -72,-34,10", shade: 3)
            .Shape("0,-32 30,-24 42,2 30,28 0,34 -30,28 -42,2 -30,-24", 8).Gloss(6).Draw(s);
        // The lid overlaps the upper edge of the belly at -32, and the knob sits on its top at
        // -40.
        new Pieces(china).Shape("-24,-28 0,-40 24,-28 0,-22", 3).Draw(s, 4);
        Ornament.Bead(s, 0, -42, 6, Red);
        Crowns.Flower(s, 0, 4, 15, Rose);
    });
}
