/*
 * Paints two pictures of the harbour, a ship's railing above the clouds and a lamp tower in a
 * storm. Each method lays down sky, clouds and light first and what is near last, with Nearer
 * between the groups, so the order of the calls must stay. Clouds and lanterns come from helpers
 * in Land; the ramps are the only thing the two methods share.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class HarbourScenes
{
    static readonly Ramp
        Timber = new("#ffe0b0", "#d89c6c", "#9c6054", "#4c2c50"), Navy = new("#8cacec", "#3c5cac", "#283c80", "#182458"),
        Cream = new("#fff4e0", "#d8c8d8", "#8c80b0", "#443c74"), Sail = new("#ff9c88", "#d8485c", "#94305c", "#4c1c4c"),
        Iron = new("#b8c0e8", "#5c6498", "#343c70", "#1c2050");

    /// <summary>Serin slid over the railing, and didn't fall.</summary>
    public static void Rail(Sketch s)
    {
        // Four seas of cloud from far to near, each lower and larger than the last. The light
        // stands between the second and the third, so the two nearer ones cover its lower part.
        CloudSea(s, 4, 640, 70, "#fffdf8", "#a8ccf8");
        CloudSea(s, 9, 780, 100, "#ffffff", "#b8d8fc");
        s.Light(530, 900, 300, "#fff8c8", 0.9);
        CloudSea(s, 2, 960, 130, "#ffffff", "#bcd8fa");
        CloudSea(s, 5, 1150, 150, "#ffffff", "#c4dcfc");
        s.Nearer();
        // Where she stands, the cloud shines.
        s.Faint(0.9, () => s.Fill(Billow(new Random(6), 520, 992, 160, 26, 13), "#ffffff"));
        foreach (var (x, y, r) in ((int, int, int)[])[(420, 900, 12), (640, 880, 10), (660, 930, 7), (396, 940, 8),
            (560, 1010, 9)]) s.Spark(x, y, r);
        s.Nearer();
        s.At(-20, 1000, 1, 9, () =>
        {
            s.Inked("M-60 60H400L360 420H-60Z", s.Down(60, 300, Navy.Ground, Navy.Shade), 5,
                () => s.Line("M-60 120H400M-60 190H400", Navy.Line, 4));
            s.Rod("M-60 64H404", Timber, 24, 5);
            // The posts come between the two rails in order: they stand on the lower one, and the
            // handrail, 30 thick around -30, covers their tops at -20. Each is shaded over its own
            // 32, so all look equally round.
            for (var x = 0; x < 400; x += 70)
                s.Inked($"M{x - 9} 54Q{x - 20} 20 {x - 8}-20H{x + 8}Q{x + 20} 20 {x + 9} 54Z",
                    s.Round(x - 16, x + 16, Timber), 4);
            s.Rod("M-60-30H410", Timber, 30, 5);
        });
    }

    /// <summary>A whole harbour holds up its lanterns for somebody who asks where home is.</summary>
    public static void Storm(Sketch s)
    {
        // The colours are not quite opaque, so a little of what was drawn before still shows
        // through.
        s.Fill("M0 0H720V1280H0Z", s.Down(0, 1280, "#101448 0.94", "#2c2c70 0.9", "#5c4480 0.84", "#1c1c50 0.92"));
        CloudSea(s, 3, 690, 80, "#6c64a4", "#34346c");
        s.Faint(0.7, () =>
        {
            foreach (var (x, y, width) in ((int, int, int)[])[(90, 120, 300), (620, 90, 340), (40, 330, 220), (690, 350, 240)])
                Cloud(s, x, y, width, "#5c5490", "#26265c");
        });
        s.Rod("M96 150 60 220 96 226 50 320 84 326 40 420M640 130 676 190 640 206 690 300", "#e8f0ff", 5, 0);
        // The tower with its open lamp.
        s.Light(360, 640, 380, "#ffd878", 1);
        // The stripes run past the wall to 290 and 430 and are cut off by its outline. They are
        // shaded over the same 300 to 420 as the wall, or the light on both would not match.
        s.Inked("M300 1280 322 700H398L420 1280Z", s.Round(300, 420, Cream), 4, () =>
            s.Fill("M290 860Q360 890 430 790V860Q360 950 290 940ZM290 1060Q360 1090 430 990V1060Q360 1150 290 1140Z",
                s.Round(300, 420, Sail)));
        // Covers the top of the wall at 700. The lamp ends at 692 and so overlaps this gallery by
        // 2, as the roof does the lamp.
        s.Inked("M296 690H424L404 724H316Z", s.Round(300, 420, Navy), 4);
        s.Inked(Box(326, 604, 68, 88), s.Glow(360, 650, 50, "0.2 #ffffff", "1 #ffc850"), 4)
            .Line("M348 604V692M372 604V692", Navy.Shade, 4);
        s.Inked("M312 606Q322 560 354 552H366Q398 560 408 606Z", s.Round(310, 410, Sail), 4);
        // The gaps between the cross lines grow by 14 each, which makes the ground come nearer:
        // the lines lie at 884, 905, 940 and 989, that is 21, 35 and 49 apart.
        s.Inked("M-20 884H740V1300H-20Z", s.Down(884, 1200, "#5c4c80", "#2c2458"), 4, () =>
            s.Line(Many(9, i => $"M-20 {N(884 + 14 * i + 7 * i * i)}H740")
                + "M120 884 20 1280M300 884 250 1280M470 884 520 1280M620 884 740 1280", "#201c4c", 3, 0.8));
        s.Nearer();
        // Those who are too far away to be more than a light.
        var random = new Random(8);
        // Sixty tries, not sixty people: those who would stand before the tower are left out.
        for (var i = 0; i < 60; i++)
        {
            var (x, y) = (random.Between(0, 720), random.Between(800, 890));
            // Keeps x from 286 to 434 free for the tower. Both numbers have been drawn by then, so
            // another width here doesn't move the people who remain.
            if (Math.Abs(x - 360) < 74) continue;
            // Who stands lower is nearer and larger: about 0.58 at 800 and 1.05 at 890.
            var size = (y - 690) / 190;
            s.At(x, y, size, () =>
            {
                s.Fill("M-12 60Q-12 14 0 12 12 14 12 60Z" + Disc(0, 4, 8), "#1c1c4c", 0.9);
                s.Light(12, -14, 46, "#ffb860", 0.9).Oval(12, -14, 5, 6, "#fff4c0");
            });
        }
        s.Nearer();
        foreach (var (x, y) in ((int, int)[])[(284, 668), (440, 676)])
        {
            s.Rod($"M{x} {y - 12}v22", Iron, 5);
            CageLamp(s, x, y + 96, 1.1, Iron, 0.35);
        }
    }
}
