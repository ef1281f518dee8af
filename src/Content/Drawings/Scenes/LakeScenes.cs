/*
 * Paints two pictures of the lake, rings of waves with lotus lamps and a bell hauled out of the
 * water on a rope. Verse stands by itself; Bell builds on three fixed points, to which the bell
 * and the rope are tied, and calls Splash and Drops for the thrown-up water. Everything is drawn
 * from back to front, so the water that should hide or veil something comes after it.
 */
namespace Nivra.Content;

static class LakeScenes
{
    static readonly Ramp
        Bronze = new("#ffe9b0", "#e0a458", "#9c5f54", "#4c2850"), Weed = new("#8fe0a0", "#2c9878", "#1c6070", "#123a58"),
        Rope = new("#fff0cc", "#e0b884", "#9c7470", "#4c3858");

    /// <summary>Luanne's harp is silent, but the waves around the drowned bell keep time.</summary>
    public static void Verse(Sketch s)
    {
        s.Light(96, 720, 260, "#a8fff0", 0.9);
        // The rings grow to 384 by 114 and would run far over the picture, so they are kept to the
        // piece of water given here.
        s.Within("M-20 590H330L240 880H-20Z", () =>
        {
            for (var ring = 1; ring < 7; ring++)
            {
                var (rx, ry) = (64.0 * ring, 19.0 * ring);
                s.Line(Disc(96, 744, rx, ry), "#2a7fa8", 9, 0.5);
                // The bright line lies 4 above the dark one, which gives each wave a lit crest. It
                // fades from 0.85 on the first ring to 0.35 on the sixth.
                s.At(0, -4, () => s.Line(Disc(96, 744, rx, ry), "#d8fff4", 4, 0.95 - ring * 0.1));
            }
        });
        // Listed from far to near: the lower a lamp, the larger it is, and it may cover those
        // before it.
        foreach (var (x, y, size) in ((int, int, double)[])[(22, 652, 0.36), (256, 716, 0.46), (214, 800, 0.6), (40, 842, 0.72)])
            s.At(x, y, size, () => s.Stamp(() => LanternLake.LotusLamp(s, near: true)));
    }

    /// <summary>Perla hauls the evening bell out of the lake; behind it rises who had forgotten to be a bell.</summary>
    public static void Bell(Sketch s)
    {
        // The rope runs from ring over front to rear. The bell is placed from ring too, so moving
        // that one point takes both along.
        Spot ring = (186, 650), front = (310, 620), rear = (455, 589);
        s.Light(330, 330, 420, "#7fe8e0", 0.5);
        s.Nearer();

        // The serpent laughs, and a tear runs down.
        s.At(336, 222, 1, 10, () =>
        {
            s.Oval(0, -2, 56, 40, s.Down(-40, 38, "#68a8e8", "#5898de", "#4889d2"));
            s.Line("M-42 12Q-24-24 4-22 30-20 42 6", Ink, 9);
            s.Line("M-42 12-56 10M-36-2-50-8", Ink, 5);
            s.Haze(-26, 34, 34, 18, "#ff9ac1", 0.6);
            s.Fill("M38 16Q56 40 44 52 30 54 30 42 32 30 38 16Z", "#e8fbff", 0.9);
        });

        // The lake heaps up where the one that lay in it was.
        s.Haze(74, 700, 150, 120, "#2a7aa4", 1);
        s.Haze(150, 880, 320, 90, "#bff4ec", 0.6);
        // The lower edge of this area is the waterline. It cuts off what of the bell would reach
        // below it.
        s.Within("M-60 0H720V872Q300 872 240 884 130 906-60 872Z", () =>
        {
            // The offset brings the bell's loop to ring: (62, 236) is 244 long, which at a size of
            // 2.05 is 119 in the bell's own frame, near the foot of the loop at -122. Size, turn
            // and offset therefore depend on each other.
            s.At(ring.X - 62, ring.Y + 236, 2.05, 16, () =>
            {
                s.Rod("M-13-122C-20-156 20-156 13-122", Bronze, 9);
                s.Inked("M-70 0Q-46-30-44-84C-42-136 42-136 44-84Q46-30 70 0Q0 18-70 0Z", s.Round(-60, 60, Bronze), 2.8, () =>
                {
                    s.Rod("M-50-98Q0-84 50-98M-60-38Q0-20 60-38M-70-12Q0 6 70-12", Bronze, 3, 1);
                    s.Spark(-4, -64, 19, "#fffbe0");
                    s.Spark(-32, -66, 8, "#fffbe0");
                    s.Spark(24, -64, 9, "#fffbe0");
                    s.Fill("M-60 10Q-40-30-42-90L-30-92Q-34-30-50 12ZM20-118Q34-80 30-40L36-40Q42-84 30-118Z", "#ffffff", 0.25);
                });
                s.Rod("M30-112Q52-88 44-60T52-20M-34-108Q-52-70-44-40", Weed, 5, 2);
                foreach (var (x, y, turn) in ((int, int, int)[])[(48, -84, 30), (44, -56, 150), (50, -34, 40),
                    (-48, -70, -40), (-46, -48, 200)])
                    s.At(x, y, 1, turn, () => s.Inked("M0 0Q10-8 20 0Q10 8 0 0Z", Weed.Ground, 2));
            });
            // Thin water over the finished bell, so that its rim still shows through.
            s.Fill(Curve.Closed("-60,850! 20,842 90,858 170,846 250,862 330,852! 400,880 330,920 0,920!"), "#3f9cc0", 0.55);
        });
        // One splash on each side of the bell, after it, to cover where it breaks the surface.
        Splash(s, 10, 872, 0.9);
        Splash(s, 262, 868, 1);
        s.Fill(Streak(140, 884, 120, 9) + Streak(40, 894, 90, 6) + Streak(270, 892, 80, 6), "#eafff8", 0.9);
        Drops(s, 4, 26, 150, 740, 190, 150);

        s.Nearer();
        // A share of -0.08 goes a little beyond front, to x = 298. The next length starts at 323,
        // so the rope leaves front itself free.
        s.Rod($"M{N(ring)}L{N(Lerp(front, rear, -0.08))}", Rope, 9);
        s.Rod($"M{N(ring + (-4, -12))}q14 8 8 26M{N(ring + (8, -14))}q12 10 6 26", Rope, 7);
        // Stops at x = 440, and the loose end goes on at 474, which leaves a gap round rear as
        // well.
        s.Rod($"M{N(Lerp(front, rear, 0.09))}L{N(Lerp(front, rear, 0.9))}", Rope, 9);
        s.Rod("M474 590Q520 640 540 760T560 940Q566 1010 520 1030T470 1060 560 1070 590 1040", Rope, 9);
    }

    /// <summary>Water thrown up where something breaks the surface.</summary>
    static void Splash(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Inked(Curve.Closed("-70,10! -66,-14 -76,-40! -52,-26 -44,-10! -40,-44 -48,-78! -22,-52 -16,-18! -6,-50 4,-92! 16,-54 " +
            "16,-16! 34,-42 52,-62! 48,-34 44,-10! 60,-22 78,-26! 66,-6 66,10! 0,22"),
                s.Down(-80, 20, "#ffffff", "#a4e4ee", "#5cb4d4"), 3.4);
    });

    static void Drops(Sketch s, int seed, int count, double x, double y, double rx, double ry)
    {
        // The same seed gives the same drops. Each one takes its place first and its radius after,
        // so the order of these calls matters.
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (px, py) = Anywhere(random, x, y, rx, ry);
            var r = random.Between(2.4, 7);
            // The gleam is measured by the radius: a drop of 5 has it 1.5 to the left and 2 up.
            s.Inked(Disc(px, py, r, r * 1.25), "#c4f2fa", 2).Oval(px - r * 0.3, py - r * 0.4, r * 0.3, r * 0.4, "#ffffff");
        }
    }
}
