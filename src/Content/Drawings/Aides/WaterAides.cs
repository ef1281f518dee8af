/*
 * Paints four characters from the water's edge, each stored as a table entry of figures and
 * drawing callbacks. The callbacks cover, in list order, what is behind, the body, the face and
 * what is in front; the last entry ends after its face. Inside a callback, things drawn later hide
 * things drawn earlier, so moving a statement changes what is on top. Bowl, Sheet and Pen draw a
 * prop around its own origin and leave position and turn to the caller, which lets one prop appear
 * several times in a scene.
 */
using static Nivra.Content.Critter;

namespace Nivra.Content;

static class WaterAides
{
    const string Otter = "#a5765a", Squid = "#9a82e4";
    /// <summary>
    /// Static fields are set in textual order, so the ramps are ready before the table that uses
    /// them is built. Ice lists its four tones by hand, light to dark; Shells lets Of derive them
    /// from one colour.
    /// </summary>
    static readonly Ramp Ice = new("#ffffff", "#c8ecff", "#7fb4ea", "#3f6bb0"), Shells = Ramp.Of("#ffb0be");

    public static readonly Aide[] All =
    [
        // Somebody has to be the friend of a snowman.
        new(20005, "floe", new(37, 21, "#4a78c8", 1, -4), (0, -104, 0),
            s => new Pieces(Snow(-120, 10)).Lock("50,-44,70 112,-42,48 138,-78,22", shade: 8)
                    .Shape("126,-70! 104,-104 112,-128! 134,-116 142,-92! 158,-116 180,-114! 172,-84 148,-66!", 6).Gloss(5)
                        .Draw(s),
            s =>
            {
                new Pieces(new Material(Ice, Ramp.Of("#6fa4e0"), -20, 26)).Shape("-160,-14! -120,-26! 40,-30! 150,-20! 164,-4! " +
                    "128,16! " +
                    "30,12! -60,22! -140,10!", 10).Light(Polygon((-120, -20), (30, -26), (0, -16), (-130, -10))).Draw(s);
                // Trunk and both flippers go into one builder and are drawn together, so left and
                // right are written out here. Each flipper point has its twin with x negated;
                // change one side and the other has to follow.
                new Pieces(Snow(-120, 10)).Shape("-78,-2! -100,-36 -86,-84 -40,-110 40,-110 88,-84 102,-36 82,-2! 0,4", 11)
                .Gloss(8).Shape("-76,-44 -112,-24 -134,-2! -98,6 -58,-10", 6).Gloss(5).Folds("-118,-4,2 -106,-12,2.6 -96,-16,0",
                "-100,0,2 -90,-9,2.6 -82,-13,0").Shape("76,-44 112,-24 134,-2! 98,6 58,-10", 6).Gloss(5)
                .Folds("118,-4,2 106,-12,2.6 96,-16,0", "100,0,2 90,-9,2.6 82,-13,0").Draw(s);
            },
            s =>
            {
                Head(s, Snow(-60, 100), "0,-74 50,-62 82,-20 84,12~ 74,32~ 52,52 24,64 0,66", 6);
                // One arm of the snowflake, pointing up; Around repeats it to make six.
                s.At(0, -46, () => s.Around(6, _ => s.Line("M0 0V-13M-4-11L0-7L4-11", "#6fa9ee", 3.2)));
                s.Both(() => new Pieces(White).Shape("0,24 16,18 32,28 26,44 10,48 0,42", 4).Draw(s, 0));
                Nose(s, 20, 10, "#3c3a5c");
                s.Both(() => s.Oval(14, 32, 1.8, 1.8, White.Line).Oval(21, 36, 1.8, 1.8, White.Line).Oval(22, 29, 1.8, 1.8,
                    White.Line));
                Smile(s, 38, 9);
                Whiskers(s, 34, 34, "#8fa4d8");
                Blush(s, 60, 24);
            },
            s => s.At(4, -172, 1, 4, () =>
            {
                s.Rod("M-20-32L-50-50M-42-46L-46-58M20-32L50-54M42-48L54-44", Wood, 3.4);
                // The lower ball starts at -50 and the upper one ends at -46; the scarf, drawn
                // next, lies across that seam. The twigs went in earlier, so the lower ball covers
                // their inner ends.
                new Pieces(Snow(-90, 10)).Shape("0,-50 26,-40 34,-18 22,2 -22,2 -34,-18 -26,-40", 7)
                    .Shape("0,-92 20,-84 26,-66 16,-50 0,-46 -16,-50 -26,-66 -20,-84", 6).Gloss(5).Draw(s);
                new Pieces(Red).Shape("10,-46! 24,-40 28,-22! 14,-18!", 3).Shape("-20,-54! 0,-46 20,-54! 24,-44 0,-34 -24,-44", 4)
                    .Draw(s, 4.6);
                s.Oval(-9, -72, 3.2, 4, Ink).Oval(9, -72, 3.2, 4, Ink).Oval(0, -14, 2.6, 2.6, Ink).Oval(0, -26, 2.6, 2.6, Ink);
                new Pieces(Ramp.Of("#ff9a4a")).Lock("0,-66,8 -10,-64,6 -24,-60,0", shade: 2).Draw(s, 4);
                Blush(s, 16, -64, 4);
            })),
        // One more, please.
        new(20006, "puddle", new(33, 21, "#6a4a3a", 1, -8), (-14, -184, -5),
            s => new Pieces(Coat(Otter, -110, 0)).Lock("-30,-26,40 -96,-14,34 -146,-40,22 -164,-82,0", 0.2, 0.7, 7).Draw(s),
            s =>
            {
                // Five bowls from the ground up, 23 apart, each laid over the one below. i % 2
                // sways the pile: even steps stand at x = 108 turned by -3, odd ones at 113 turned
                // by 3.
                for (var i = 0; i < 5; i++) Bowl(s, 108 + i % 2 * 5, -4 - i * 23, 0.92, i % 2 * 6 - 3);
                var coat = Coat(Otter);
                s.Both(() => new Pieces(coat).Shape("26,-66 58,-70 76,-44 70,-12 44,0 22,-8", 8).Gloss(6).Draw(s));
                new Pieces(coat).Even("0,-146 34,-132 54,-90 52,-40 34,-8 0,-4", 9).Gloss(7).Draw(s);
                new Pieces(Cream).Even(Curve.Tufts("0,-134 24,-120 40,-80~ 38,-44~ 22,-18~ 0,-12", 6), 5).Draw(s, 0);
                s.Both(() => Foot(s, Ramp.Of(Otter), 50, 2, 0.95, -4));
            },
            s =>
            {
                s.Both(() => Ear(s, Scalp(Otter), "44,-50! 50,-74 68,-76 80,-62 76,-42 64,-34!",
                    "56,-52! 60,-64 70,-64 70,-50 64,-46!",
                    Ramp.Of("#e8a8a0")));
                Head(s, Scalp(Otter), "0,-66 46,-56 74,-22 80,8~ 72,28~ 52,48 24,60 0,62", 8);
                Patch(s, "0,8 26,12 54,24 58,40 30,56 0,60", Cream);
                Nose(s, 18, 12, "#4a3038");
                s.Fill(Curve.Closed("-7,38 0,34 7,38 6,46 0,49 -6,46"), "#6a2438");
                Whiskers(s, 38, 34);
                Blush(s, 54, 18);
            },
            s =>
            {
                Limb(s, Coat(Otter, -140, -30), "-56,-116,24 -76,-88,25 -46,-64,22");
                Limb(s, Coat(Otter, -140, -30), "40,-116,24 60,-88,25 36,-64,22");
                // Arms, bowl, paws: the order puts the bowl in front of the arms and into the grip
                // of the paws. Those sit at -54 and 42, each 48 from the bowl's x of -6. Its half
                // width is 50 * 1.15 = 57.5, so they rest on it; move the bowl and they have to
                // come along.
                Bowl(s, -6, -46, 1.15, -4);
                Paw(s, Ramp.Of(Otter), -54, -66, 0.66, 70);
                Paw(s, Ramp.Of(Otter), 42, -70, 0.66, -70);
            }),
        // Never behind with the minutes.
        new(20007, "inkling", new(35, 20, "#6a48c0"), (0, -158, -4),
            s =>
            {
                var arms = new Pieces(Coat(Squid, -200, 0));
                arms.Lock("-44,-80,34 -110,-66,26 -134,-110,18 -120,-146,10 -108,-150,0", 0.2, 0.7, 6)
                    .Lock("44,-80,34 112,-62,26 142,-98,18 138,-130,12 126,-138,0", 0.2, 0.7, 6).Draw(s);
                Pen(s, -112, -150, 28);
                s.At(142, -150, 1, 6, () =>
                {
                    s.Rod("M14-14C34-18 34 10 12 8", White, 6, 5);
                    new Pieces(White).Shape("-20,-20! 20,-20! 15,16 0,20 -15,16", 5).Draw(s);
                    s.Oval(0, -20, 18, 5, "#7a4a32");
                });
                Steam(s, 138, -178, 0.6);
            },
            s =>
            {
                Sheet(s, -112, -2, -8);
                Sheet(s, 112, -2, 8);
                new Pieces(Coat(Squid, -110, 0)).Lock("-10,-84,36 -24,-34,30 -20,-6,18 -38,2,0", shade: 6)
                    .Lock("14,-84,36 26,-34,30 22,-6,18 42,2,0", shade: 6).Lock("-34,-80,38 -62,-34,28 -96,-34,18 -112,-50,0",
                        0.2, 0.6, 6)
                    .Lock("34,-80,38 62,-34,28 96,-34,18 112,-50,0", 0.2, 0.6, 6).Draw(s);
                s.Both(() =>
                {
                    foreach (var (x, y, r) in ((double, double, double)[])[(64, -24, 5), (82, -24, 4.4), (98, -30, 3.6)])
                        s.Oval(x, y, r, r * 0.8, "#d8ccff");
                });
                Pen(s, -104, -28, -16);
                Pen(s, 104, -28, 16);
            },
            s =>
            {
                Head(s, Coat(Squid, -110, 90, 0.16), "0,-112 50,-100 84,-56 86,-8 70,36 56,70 30,84 0,84");
                foreach (var (x, y, r) in ((int, int, int)[])[(-44, -66, 10), (-22, -86, 6), (62, -44, 6)])
                    s.Oval(x, y, r, r * 0.85, "#cfc2ff", 0.75);
                Smile(s, 34, 10);
                Blush(s, 56, 26);
                foreach (var (x, y, r) in ((int, int, int)[])[(34, -84, 11), (46, -76, 7), (26, -96, 5), (48, -92, 4),
                    (30, -66, 4)])
                    s.Oval(x, y, r, r, "#2c2458");
            },
            s => s.At(0, -156, 1, 3, () =>
            {
                // Disc yields path text, so rims, bridge and side pieces are joined into one path
                // and share one outline.
                s.Rod(Disc(-35, 0, 27) + Disc(35, 0, 27) + "M-8-4Q0-12 8-4M-62-4L-84-12M62-4L84-14", Gold, 4.4, 4);
                s.Line("M-52-8Q-46-20-34-21M18-8Q24-20 36-21", "#ffffff", 4, 0.55);
            })),
        // Better safe than wet.
        new(20008, "brook", new(29, 19, "#3a78c8"), (-44, -138, 5),
            s =>
            {
                s.Fill(Curve.Strand("-150,-40,0 -90,-14,18 -10,-44,24 70,-20,18 160,-52,0"), "#8fd0ff", 0.85);
                s.Fill(Curve.Strand("-120,-30,0 -80,-14,5 -10,-38,7 60,-18,5 120,-34,0"), "#ffffff", 0.8);
                new Pieces(new Material(White, Red, -260, -150)).Shape("96,-150! 110,-206 152,-246! 150,-200 176,-176! " +
                    "146,-160! " +
                    "174,-130 164,-92! 128,-104 96,-138!", 7).Folds("146,-232,0 124,-186,3 104,-150,0",
                        "168,-176,0 138,-164,3 108,-148,0",
                    "160,-98,0 134,-126,3 106,-142,0").Draw(s);
            },
            s =>
            {
                new Pieces(new Material(Red, White, -250, -180)).Shape("10,-186! 24,-236 62,-252! 62,-220 84,-184!", 6)
                    .Folds("26,-192,0 36,-220,3 54,-244,0", "48,-190,0 54,-206,3 60,-222,0").Draw(s);
                new Pieces(Snow(-210, -60)).Shape("-40,-196 30,-196 84,-170 112,-146! 84,-116 30,-90 -40,-84", 10).Gloss(7)
                    .Within((k, _) =>
                    {
                        // The patch starts at y = -200, above the body's top of -196, and leaves
                        // the trimming to Within.
                        k.Fill(Curve.Closed("40,-200 84,-190 98,-160 72,-150 46,-168"), Red.Ground);
                        // Six scales in two rows of three: i % 3 gives x = 50, 66, 82, and the
                        // whole-number division i / 3 gives y = -128, then -113.
                        for (var i = 0; i < 6; i++)
                            k.Line($"M{50 + i % 3 * 16} {-128 + i / 3 * 15}q8 7 0 14", White.Line, 2.2, 0.5);
                    }).Draw(s);
                s.At(4, -138, 1, 8, () =>
                {
                    var ring = Disc(0, 0, 52, 82);
                    // Ink 38 wide under red 32 wide leaves an edge of 3 on both sides. The white
                    // bars use 32 as well, or they would eat into that edge.
                    s.Line(ring, Ink, 38);
                    s.Line(ring, Red.Ground, 32);
                    // The bars come from stroking the whole ring six times, each time limited to a
                    // wedge. The wedges are 30 degrees wide and start every 60, at 10, 70, 130 and
                    // so on. Their reach of 160 exceeds the band's outermost 82 + 16 = 98, so
                    // their far side does not cut it.
                    for (var i = 0; i < 6; i++)
                        s.Within(Polygon((0, 0), Polar(160, i * 60 + 10), Polar(160, i * 60 + 40)), () => s.Line(ring, "#ffffff",
                            32));
                    s.Line(Disc(3, 3, 44, 74), Red.Line, 8, 0.35);
                    s.Line(Disc(-2, -2, 59, 89), "#ffffff", 4, 0.6);
                });
            },
            s =>
            {
                new Pieces(new Material(White, Red, 20, 90)).Lock("50,40,20 74,66,30 70,104,0", 0.3, 0.8, 5).Draw(s);
                Head(s, Snow(-60, 90), "0,-66 44,-56 70,-22 72,14 52,46 24,58 0,60");
                // The clip repeats the outline just given to Head. The patch begins at -80, above
                // the head's top of -66, so if the two strings drift apart the red spills over the
                // edge or falls short of it.
                s.Within(Curve.Even("0,-66 44,-56 70,-22 72,14 52,46 24,58 0,60"), () =>
                    s.Fill(Curve.Closed("-30,-80 30,-80 44,-50 20,-30 -6,-26 -26,-44"), Red.Ground));
                s.Both(() => new Pieces(Red).Lock("20,38,6 42,46,5 58,40,4 64,28,0", shade: 1).Draw(s, 4));
                s.Fill(Curve.Closed("-10,32 0,27 10,32 8,41 0,44 -8,41"), "#7a2440");
                Blush(s, 48, 22);
            }),
    ];

    /// <summary>
    /// One shell bowl around its own origin, for the pile as well as for the one being held. The
    /// rim comes second, and its corners at -50,-26 and 50,-26 match the shell's; reshape one and
    /// the opening no longer closes.
    /// </summary>
    static void Bowl(Sketch s, double x, double y, double size, double turn) => s.At(x, y, size, turn, () =>
    {
        new Pieces(new Material(Shells, Ramp.Of("#e8809c"), -34, 8)).Shape("-50,-26! -44,-4 -22,10 0,14 22,10 44,-4 50,-26! " +
            "0,-18", 6)
            .Folds("0,12,0 -22,-6,3 -34,-24,0", "0,12,0 -8,-6,3 -12,-22,0", "0,12,0 8,-6,3 12,-22,0", "0,12,0 22,-6,3 34,-24,0")
                .Draw(s);
        new Pieces(Ramp.Of("#ffdbe0")).Shape("-50,-26 -25,-35 0,-37 25,-35 50,-26 25,-18 0,-16 -25,-18", 3).Draw(s, 4);
    });

    static void Sheet(Sketch s, double x, double y, double turn) => s.At(x, y, 1, turn, () =>
    {
        new Pieces(Paper).Shape("-44,-22! 34,-22! 48,10! -34,10!", 3).Draw(s);
        s.Line("M-30-14h50M-26-7h56M-22 0h30", "#7a6aa8", 2.4);
    });

    /// <summary>
    /// A quill with its point down. The origin lies near the lower end, with the nib at y = 24 and
    /// the feather's top at -70, so turn swings the feather far and the nib little.
    /// </summary>
    static void Pen(Sketch s, double x, double y, double turn) => s.At(x, y, 1, turn, () =>
    {
        new Pieces(White).Shape("0,14! 10,-10 12,-44 4,-70! -8,-44 -8,-14", 4).Folds("0,12,2 2,-26,2.6 3,-62,0").Draw(s, 4.6);
        new Pieces(Gold).Shape("-4,8! 4,8! 0,24!", 1).Draw(s, 4.2);
    });
}
