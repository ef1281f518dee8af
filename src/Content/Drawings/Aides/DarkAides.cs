/*
 * Describes four dark companions as data for Companions: ids, gazes and face positions, together
 * with delegates that draw only when a layer is asked for. Back, body and front work in the
 * standing space, where 0,0 is on the ground and up is negative. Head works around the point
 * between the eyes, and Aide.Layers moves and turns it into place. Within a delegate the order of
 * calls is the order of depth, so what comes later covers what came before. Book and Stars are
 * helpers for the first of the four.
 */
using static Nivra.Content.Critter;

namespace Nivra.Content;

static class DarkAides
{
    /// <summary>
    /// Kept as plain colours because Coat and Scalp work out a light and a deep end from them,
    /// while feet and paws pass them through Ramp.Of.
    /// </summary>
    const string Cat = "#514a92", Bat = "#9480c8", Raven = "#4c4c80";

    /// <summary>
    /// Names must be unique across the families, since Companions.Draw looks them up with Single
    /// and files are named after them. In the outlines, points marked ~ belong only where the
    /// outline goes through Curve.Tufts, which Head does by itself.
    /// </summary>
    public static readonly Aide[] All =
    [
        // It was like that when he came.
        new(20017, "midnight", new(33, 20, "#ffc82a", 0.76, -3), (-18, -206, -5),
            s => new Pieces(Coat(Cat, -190, -40)).Lock("-30,-62,24 -104,-54,24 -136,-104,22 -112,-156,20 -132,-196,0", 0.3, 0.8,
                6).Draw(s),
            s =>
            {
                // A book is 28 high, so the second one at -27 overlaps the first by one unit and
                // leaves no gap. The top of the pile is then at -55.
                Book(s, 6, 0, 190, Red);
                Book(s, -4, -27, 168, Ramp.Of("#4f8fc8"));
                var coat = Coat(Cat, -180, -50);
                // Sits on the books at -54. The top of the body, -128 in here, lands at -54 - 128
                // * 0.94, about -174, well under the chin of a head whose face is at -206, so the
                // join stays hidden.
                s.At(-16, -54, 0.94, () =>
                {
                    s.Both(() => new Pieces(coat).Shape("24,-60 54,-64 72,-40 66,-10 42,0 20,-8", 7).Gloss(5).Draw(s));
                    new Pieces(coat).Even("0,-128 32,-116 50,-78 48,-36 30,-6 0,-4", 9).Gloss(6).Draw(s);
                    Stars(s, (-26, -66), (-10, -46), (12, -58), (30, -36));
                    s.Both(() => Foot(s, Ramp.Of(Cat), 46, 2, 0.9, -4));
                    // Only one arm belongs to the body here. The other reaches for the bottle and
                    // has to wait until that is drawn.
                    Limb(s, coat, "-22,-86,22 -23,-46,21 -20,-10,23");
                });
                // The turn of 32 brings the mouth of the bottle, 0,-44 in here, to about 135,-97.
                // The drops below are placed by hand to fall from there and must move along with
                // it.
                s.At(112, -60, 1, 32, () =>
                {
                    // The liquid is drawn wider than the glass, 30 against 26 to a side, and
                    // Within cuts it off at the outline.
                    new Pieces(new Material(Ramp.Of("#a9d8ff"), Ramp.Of("#5a7ad0"), -40, 20))
                        .Shape("-12,-36! 12,-36! 12,-24! 26,-12 26,16 20,22! -20,22! -26,16 -26,-12 -12,-24!", 5)
                        .Within((k, _) => k.Fill("M-30 0L30-18V30H-30Z", "#5a48c8")).Gloss(5).Draw(s);
                    new Pieces(Gold).Shape("-16,-44! 16,-44! 16,-34! -16,-34!", 3).Draw(s);
                });
                s.Inked(Curve.Closed("146,-82! 154,-66 146,-58 138,-66"), "#6f5ce0", 3)
                    .Inked(Curve.Closed("158,-42! 168,-22 158,-12 148,-22"), "#6f5ce0", 3);
                // Drawn after the bottle, and the paw after the arm, so that the paw closes over
                // both.
                Limb(s, coat, "18,-134,23 56,-112,22 82,-80,22");
                Paw(s, Ramp.Of(Cat), 86, -70, 0.72, 100);
            },
            s =>
            {
                // Ears come before the head, which covers their roots.
                s.Both(() => Ear(s, Scalp(Cat), "24,-46! 42,-92 66,-116! 84,-78 80,-22!",
                    "42,-52! 52,-82 64,-96! 74,-70 70,-38!", Rose));
                Head(s, Scalp(Cat), "0,-64 46,-54 74,-20 82,10~ 72,30~ 50,48 24,58 0,60", 10);
                Stars(s, (-28, -46), (-8, -38), (12, -50), (32, -40));
                Nose(s, 18, 8, "#f08aa8");
                Smile(s, 30, 10, "#cbc4ff");
                Whiskers(s, 38, 26);
            },
            s => s.At(-16, -146, 1, -4, () =>
            {
                new Pieces(Ramp.Of("#6a7ae8")).Shape("-48,-10! 0,6 48,-10! 50,4 0,20 -50,4", 4).Draw(s);
                foreach (var (x, y, size) in ((int, int, int)[])[(-34, 1, 7), (-18, 7, 8), (18, 7, 8), (34, 1, 7)])
                    Cloth.Star(s, x, y, size, Gold);
                Cloth.Star(s, 0, 18, 15, Gold);
            })),
        // The rest of the world is the wrong way up.
        new(20018, "gloom", new(34, 20, "#b868e0", 0.56, -3), (0, -124, 180),
            s =>
            {
                // The perch lies at -300, the height of the pivot that Pivots gives to whoever
                // hangs. If one is moved without the other, he no longer swings from his perch.
                s.Rod("M-118-300H118", Wood, 13, 6);
                foreach (var side in (int[])[-1, 1]) Ornament.Bead(s, side * 124, -300, 12, Gold, 3);
                // The skin of the wing comes first. In then changes to the fur for the arm, which
                // runs along the upper edge and covers the ends of the folds.
                s.Both(() => new Pieces(new Material(Ramp.Of("#c58ad8"), Ramp.Of("#7a5ab8"), -270, -110))
                    .Shape("30,-236! 74,-262 118,-252 150,-214! 146,-176 " +
                    "158,-136! 132,-150 112,-124! 98,-148 72,-138! 60,-164 30,-176!", 8).Folds("146,-210,2 96,-214,3 36,-210,0",
                        "152,-144,2 104,-184,3 38,-204,0",
                    "110,-130,2 84,-172,2.6 38,-198,0").In(Coat(Bat, -270, -130))
                        .Lock("26,-230,20 76,-260,13 120,-250,11 154,-210,0", shade: 4).Draw(s));
            },
            s =>
            {
                s.Both(() =>
                {
                    Limb(s, Coat(Bat, -310, -230), "22,-250,18 24,-278,16 22,-292,15");
                    // The toes reach from -308 to -288 and so close around the rod at -300. They
                    // can lie over it because body is drawn after back.
                    foreach (var x in (int[])[14, 23, 32])
                        new Pieces(Ramp.Of("#6a589c")).Lock(Curve.Round($"{x},-308,9 {x},-296,9 {x - 1},-288,8", end: true),
                        shade: 2).Draw(s, 4.6);
                });
                new Pieces(Coat(Bat, -270, -130)).Even("0,-264 34,-256 54,-222 50,-170 30,-146 0,-142", 9).Gloss(6).Draw(s);
            },
            s =>
            {
                // Drawn upright like any other head, as the turn of 180 is applied by Layers. The
                // tips of the ears at -122 therefore end up at -124 + 122 = -2, just above the
                // ground.
                s.Both(() => Ear(s, Scalp(Bat), "24,-46! 36,-92 70,-122! 96,-84 80,-16!",
                    "42,-50! 50,-82 70,-102! 84,-74 70,-32!", Rose));
                Head(s, Scalp(Bat), "0,-66 46,-56 74,-22 84,8~ 74,28~ 52,48 24,60 0,62", 10);
                Nose(s, 18, 7, "#4a3060");
                Smile(s, 29, 10, "#3a2a5a");
                s.Fill("M-9 32L-3 33L-7 42ZM9 32L3 33L7 42Z", "#ffffff");
                Blush(s, 54, 20);
            },
            s =>
            {
                // Front is not turned with the head, so the pillow uses the standing space and
                // lies on the belly, which spans -264 to -142.
                s.At(0, -214, 1, -5, () =>
                {
                    new Pieces(new Material(White, Ramp.Of("#c9b8f4"), -40, 40))
                        .Shape("-72,-42! -30,-34 30,-34 72,-42! 64,0 72,42! 30,34 -30,34 -72,42! -64,0", 8).Gloss(6)
                        .Folds("-68,-36,0 -52,-22,3 -42,-20,0", "68,-36,0 52,-22,3 42,-20,0", "-68,36,0 -52,24,3 -40,22,0",
                            "68,36,0 52,24,3 40,22,0").Draw(s);
                    s.Inked(Curve.Closed("10,-20 -12,-14 -18,4 -6,18 14,18! 0,10 -4,-4 2,-14"), Gold.Ground, 4);
                });
                // The arms come last and bend around the edge of the pillow, 72 from its middle,
                // to hold it.
                s.Both(() => Limb(s, Coat(Bat, -250, -170), "60,-176,20 78,-198,22 54,-214,20"));
            }),
        // Returned with corrections.
        new(20019, "quoth", new(30, 18, "#f0b83a", 0.72, 9), (-6, -182, -5),
            s =>
            {
                new Pieces(Coat(Raven, -60, 10)).Lock("40,-36,34 104,-26,36 152,2,10", shade: 5)
                    .Lock("30,-46,34 108,-48,34 164,-30,10", shade: 5).Draw(s);
            },
            s =>
            {
                Claws(s, Steel);
                new Pieces(Coat(Raven)).Even(Curve.Tufts("0,-148 44,-132 70,-88 68,-52~ 54,-26~ 32,-10~ 0,-6", 9), 10).Gloss(7)
                    .Draw(s);
                // A full outline rather than a half, and partly transparent so that the coat
                // shades through.
                s.Fill(Curve.Closed(Curve.Tufts("-34,-112 0,-124 34,-112 44,-80~ 34,-50~ 16,-34~ 0,-30~ -16,-36~ -36,-52~ " +
                    "-46,-80", 7)), "#6c6ca8", 0.7);
            },
            s =>
            {
                // The crest starts at -52, inside the outline of the head, which is drawn next and
                // hides the roots.
                new Pieces(Scalp(Raven)).Lock("-8,-52,16 -24,-84,17 -50,-98,0", shade: 3).Lock("12,-52,16 20,-84,16 10,-106,0",
                    shade: 3)
                    .Lock("2,-52,18 -2,-92,19 -20,-118,0", shade: 3).Draw(s);
                Head(s, Scalp(Raven), "0,-64 46,-54 72,-20 78,8~ 66,30~ 42,50 0,58", 10);
                s.At(0, 20, () =>
                {
                    new Pieces(Steel).Shape("-12,6! 0,18 12,6! 7,26 0,32 -7,26", 2).Draw(s);
                    new Pieces(new Material(Steel, Ramp.Of("#7c88b8"), -24, 22))
                        .Shape("-23,2! -13,-17 0,-23 13,-17 23,2! 9,9 0,24! -9,9", 5).Gloss(4).Draw(s);
                });
            },
            s =>
            {
                // The glass is centred on -23 - 12 = -35 and -180 - 1 = -181, over the left eye at
                // about -6 - 30 = -36 and -182. It has to follow when the gap or the face position
                // changes. Being in front, it stays above the eyes in their different states.
                s.At(-23, -180, 1, -5, () =>
                {
                    s.Rod(Disc(-12, -1, 26), Gold, 4.4, 4).Line("M-36 8Q-60 50-40 84", Gold.Ground, 2.4);
                    s.Line("M-28-10Q-24-20-13-22", "#ffffff", 4, 0.5);
                });
                s.At(-34, -66, 1, -7, () =>
                {
                    new Pieces(Paper).Shape("-48,-52! 46,-52! 50,50! -46,50!", 4).Draw(s);
                    s.Line("M-34-36h38M-34-20h66M-34-6h58M-34 8h66M-34 22h40", "#7a6aa8", 3.4);
                    s.Line("M-36-21l32 3l36-4M8 7a16 9 0 1 0 24 4a16 9 0 1 0-26-6M-30 36l10 9l22-22M-34 26l34-6", "#e0405a", 4.4);
                });
                // This outline runs the opposite way round from that of the right wing, so the
                // height of its tufts is negative to make them point outwards too. Both wings come
                // after the sheet and overlap its edges.
                new Pieces(Coat(Raven, -130, -20)).Shape(Curve.Tufts("-64,-128! -94,-110 -104,-76~ -96,-44! -72,-40 -60,-56! " +
                    "-62,-90", -8), 6).Gloss(5).Draw(s);
                new Pieces(Coat(Raven, -130, -20)).Shape(Curve.Tufts("56,-128! 92,-118 108,-88 100,-60~ 76,-52~ 56,-66! 60,-92",
                    8), 6).Gloss(5).Draw(s);
                s.At(56, -84, 1, 62, () =>
                {
                    new Pieces(Ramp.Of("#f0566a")).Shape("-6,-44! 6,-44! 6,24! -6,24!", 3).Draw(s, 4.6);
                    new Pieces(Cream).Shape("-6,24! 6,24! 0,42!", 1).Draw(s, 4.6);
                    s.Fill("M-2.4 35H2.4L0 42Z", "#e0405a");
                });
            }),
        // Nobody will find him here.
        new(20020, "boo", new(31, 20, "#7a78c8", 1, -10), (0, -180, 3),
            s => s.Light(0, -120, 165, "#d8d4ff", 0.6),
            s => new Pieces(Snow(-260, 10)).Shape("0,-258 58,-242 88,-186 88,-120 100,-58 126,-16! 96,-26 74,-40! 58,-14 30,2! " +
                "16,-16 2,-30! -12,-12 -36,0! " +
                "-50,-18 -64,-36! -88,-20 -122,-12! -98,-58 -88,-120 -88,-186 -58,-242", 12).Gloss(9)
                    .Folds("58,-120,0 66,-80,5 84,-50,0", "-52,-90,0 -58,-60,5 -72,-44,0",
                "6,-60,0 4,-44,4 8,-34,0").Draw(s),
            s =>
            {
                // There is no head outline here, since the sheet in the body already covers that
                // height. Only the features move when this layer turns.
                s.Fill(Curve.Strand("-16,34,0 -9,28,3.4 -3,35,3.4 4,29,3.4 10,35,3.4 17,30,0"), Ink);
                Blush(s, 52, 22, 15);
                // The whole-number division gives the lean in degrees, rounded towards zero: 74
                // gives 9, 96 gives 12 and -86 gives -10, so the drops tilt away from the middle.
                foreach (var (x, y, size) in ((int, int, double)[])[(74, -48, 1), (96, -24, 0.75), (-86, -34, 0.85)])
                    s.At(x, y, size, x / 8, () => s.Inked(Curve.Closed("0,-14! 9,2 0,11 -9,2"), "#9fd4ff", 4));
            },
            s =>
            {
                s.At(0, -70, 1, 4, () =>
                {
                    var leaf = new Material(Ramp.Of("#8fdc7a"), Ramp.Of("#4f9f62"), -70, -10);
                    new Pieces(leaf).Lock("0,-12,7 -4,-42,6", shade: 1).Shape("-3,-40! -20,-62 -46,-62! -40,-40 -18,-30", 4)
                        .Folds("-6,-38,0 -24,-48,2.6 -40,-58,0")
                        .Shape("-2,-34! 12,-60 42,-64! 38,-38 16,-26", 4).Folds("2,-32,0 20,-46,2.6 36,-60,0").Draw(s);
                    // The pot follows the leaves, and its rim at -18 hides the foot of the stem at
                    // -12.
                    new Pieces(new Material(Ramp.Of("#e88a5c"), Ramp.Of("#b05a48"), -16, 34))
                        .Shape("-26,-6! 26,-6! 20,32! -20,32!", 5).Gloss(4)
                        .Shape("-32,-18! 32,-18! 30,-2! -30,-2!", 4).Gloss(3).Draw(s);
                });
                s.Both(() => new Pieces(Snow(-110, -30)).Lock(Curve.Round("84,-108,26 58,-76,26 32,-62,19", end: true), shade: 4)
                    .Gloss(4).Draw(s));
            }),
    ];

    /// <summary>
    /// The origin is the middle of the lower edge, so y is the height on which the book lies. The
    /// back bulges 8 beyond the given width on the left.
    /// </summary>
    static void Book(Sketch s, double x, double y, double wide, Ramp cover) => s.At(x, y, () =>
    {
        new Pieces(cover).Shape($"{N(-wide / 2)},-28! {N(wide / 2)},-28! {N(wide / 2)},0! {N(-wide / 2)},0! " +
            $"{N(-wide / 2 - 8)},-14", 4).Gloss(3).Draw(s);
        // The pages leave 6 of the cover above and below. For a width of 190 they start at -83 and
        // are 178 wide, so they end flush with the right edge at 95.
        s.Fill(Box(-wide / 2 + 12, -22, wide / 2 * 2 - 12, 16), Paper.Ground);
        s.Line($"M{N(-wide / 2 + 14)}-17H{N(wide / 2)}M{N(-wide / 2 + 14)}-11H{N(wide / 2)}", Paper.Shade, 2);
    });

    /// <summary>
    /// The places are joined in the order given, so reordering them changes the figure. The line
    /// goes first and the sparks hide its corners.
    /// </summary>
    static void Stars(Sketch s, params Spot[] places)
    {
        s.Line("M" + string.Join('L', places.Select(N)), "#c3ccff", 1.6, 0.8);
        foreach (var (x, y) in places) s.Spark(x, y, 8, "#fff6cf");
    }
}
