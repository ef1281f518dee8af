/*
 * Paints the pictures from the edge of the world: a chair with a scarf, a cup of tea under a
 * star's empty place, and a neck wound in wool. Each public method draws into the given Sketch
 * from back to front. Name also borrows the old name tag from DesertScenes and leaves both pieces
 * of its scarf to Knitted, which turns a spine of points into cloth, stripes and fringe.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class EdgeScenes
{
    static readonly Ramp
        Wood = new("#e8c0c8", "#a47898", "#6c4c7c", "#34245c"),
        China = new("#ffffff", "#f4eefc", "#b8b0dc", "#5c5490"), Tea = new("#ffd89c", "#d88c48", "#9c5430", "#5c2c30"),
        Wool = new("#ff9c94", "#e0404c", "#a02c4c", "#501840");

    /// <summary>Somebody has waited here for very long. Now a scarf waits for her.</summary>
    public static void Chair(Sketch s) => s.At(366, 900, 1.1, () =>
    {
        // The feet stand near y = 0 of this frame, so the chair is moved or resized by At alone.
        s.Footing(0, 0, 90);
        // Legs first: their upper ends, at -150 and -160, vanish behind the seat.
        s.Rod("M-62-150-70 4M62-150 70 4M-40-160V-24M44-160V-24", Wood, 13, 5);
        s.Cel("M-56-170V-372Q0-410 56-372V-170Z", Wood, 9, () => s.Line("M-30-180V-360M0-180V-372M30-180V-360", Wood.Line, 5));
        s.Cel("M-78-140-56-176H56L78-140Q0-122-78-140Z", Wood, 9);
        // Reaches 70 to either side where the back has only 56, so the wool seems to go round it.
        s.Cel("M-66-350Q0-316 66-350L70-306Q0-270-70-306Z", Wool, 8);
        s.Cel("M40-330 74-336 104 10 190 26 180 54 74 34Z", Wool, 8, () =>
            s.Line("M40-230H110M46-200H110M70-40H120M72-12H124M150 0V60M166 0V60", "#ffe8d8", 8, 0.9));
    });

    /// <summary>A cup of tea with two sugars, for the star that wouldn't hide.</summary>
    public static void Sugar(Sketch s)
    {
        s.Fill("M0 0H720V1280H0Z", s.Down(0, 1280, "#1c1454 0.72", "#4c2c84 0.4", "#2c1c64 0.6"));
        // Sixty are back in the sky. One place has her shape.
        s.Light(300, 470, 470, "#b8ffe8", 0.6);
        s.At(300, 470, 1, 8, () =>
        {
            // Four stars lie on one another, so the light grows inwards: 0.1 at the tips and about
            // 0.4 in the middle, where all four overlap.
            foreach (var (r, strength) in ((int, double)[])[(350, 0.1), (320, 0.12), (280, 0.12), (230, 0.14)])
                s.Fill(Star(0, 0, r, 0, 5, 0.46), "#b8ffe8", strength);
            // The 350 is the radius of the largest star, which puts a spark on each of its tips.
            s.Around(5, i => s.Spark(0, -350, 22));
        });
        s.Glimmer(5, 60, 360, 420, 350, 400, "#fff0c0", 2.4);
        s.Nearer();
        s.Nearer();
        s.At(208, 728, 0.92, () =>
        {
            // The t bends the second half of the steam against the first, and the opposite leans
            // make the two strands mirror each other.
            foreach (var (x, lean) in ((int, int)[])[(-14, 16), (12, -16)])
                s.Line($"M{x}-44q{lean}-22 0-44t0-46", "#ffffff", 7, 0.6);
            // The same line twice, 12 wide in ink and 6 wide in white, leaves an outline of 3 on
            // either side. The cup comes later and covers the ends.
            s.Line("M36-22q30-6 26 14-6 18-32 16", Ink, 12)
                .Line("M36-22q30-6 26 14-6 18-32 16", China.Ground, 6);
            s.Inked("M-44-36H44Q44 14 18 24H-18Q-44 14-44-36Z", s.Round(-44, 44, China), 4,
                () => s.Line("M-46-4Q0 10 46-4", "#5cc8b8", 6));
            s.Inked(Disc(0, -36, 44, 11), China.Light, 4).Oval(0, -35, 37, 7.5, Tea.Ground).Oval(-10, -37, 12, 2.4, Tea.Light);
        });
    }

    /// <summary>The whole valley calls her name, and somebody has brought a scarf.</summary>
    public static void Name(Sketch s)
    {
        s.Light(360, 360, 520, "#ffe8a8", 0.9);
        // Their voices rise from below.
        foreach (var (path, width) in ((string, int)[])[("M-30 1200Q240 1060 110 800T250 420 330 60", 26),
            ("M760 1160Q500 1040 630 780T490 430 400 40", 26),
            ("M120 1300Q330 1100 40 700T170 240", 14), ("M610 1300Q420 1100 690 690T560 220", 14)])
            s.Line(path, "#ffdf8c", width, 0.16).Line(path, "#ffeeb4", width * 0.4, 0.4).Line(path, "#ffffff", 2.4, 0.8);
        s.Glimmer(3, 50, 360, 700, 380, 600, "#ffe9a0", 3);
        s.Nearer();
        s.Nearer();
        DesertScenes.OldName(s, 44, 688, 0.95);
        // It is much longer than her neck.
        Knitted(s, "300,338,36 276,400,36 262,470,36 268,520,38", 26);
        // Comes after the short end, so that the loop round the neck covers where that one starts.
        Knitted(s, "262,316,22 300,346,44 372,356,48 440,340,42 492,380,34 500,500,32 506,620,32 530,716,32 572,746,32 " +
            "596,800,32 584,900,34", 90);
    }

    /// <summary>A scarf with stripes, and a fringe at its lower end.</summary>
    static void Knitted(Sketch s, string spine, int stitches)
    {
        // There must be at least as many points as stitches, and no fewer than two, since the end
        // of the scarf is measured from the last two.
        var along = Curve.Spread(spine, stitches);
        // The step from the previous point, turned by a right angle and made three times as long:
        // a step of (0, 6) gives (18, 0). Fewer stitches therefore mean longer cross lines. It
        // can't be asked for i = 0, which has no previous point.
        Spot Across(int i) => ((along[i].Y - along[i - 1].Y) * 3, (along[i - 1].X - along[i].X) * 3);
        var (end, side, on) = (along[^1], Across(stitches - 1), along[^1] - along[^2]);
        // Five threads, drawn first so that the cloth hides their roots. With a last step of (0,
        // 6), the outermost starts 7.92 from the middle and runs 20.4 down and 1.8 outwards.
        for (var i = -2; i <= 2; i++)
            s.Rod($"M{N(end + side * (i * 0.22))}l{N(on * 3.4 + side * (i * 0.05))}", Wool.Ground, 4);
        s.Inked(Curve.Strand(spine), Wool.Ground, 5, () =>
        {
            // The lighter copy is shifted up and to the left, which leaves a darker rim on the
            // other side.
            s.At(-9, -4, () => s.Fill(Curve.Strand(spine), Wool.Light, 0.3));
            for (var i = 1; i < stitches; i++)
            {
                // Stripes come in pairs with one stitch between them, at 14 and 16, then 28 and
                // 30. As the loop starts at 1, the first stripe, at 2, stands alone.
                var stripe = i % 14 is 0 or 2;
                s.Line($"M{N(along[i] - Across(i))}L{N(along[i] + Across(i))}", stripe ? "#ffe8d8" : Wool.Shade,
                    stripe ? 7 : 1.6, stripe ? 0.9 : 0.5);
            }
        });
    }
}
