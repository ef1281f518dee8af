/*
 * Draws lanterns, a rain cloud and a moon that float beside a figure, and offers them by name as
 * keepsakes. The lanterns are given as Behind alone, while the other two join a drawing from Belts
 * with one made here. Each thing is drawn around its own 0,0 and then placed with s.At, with its
 * light laid down first where it has one.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What glows or floats beside somebody and follows her.</summary>
static class Afloat
{
    static readonly Ramp Cloud = new("#ffffff", "#e4ecfb", "#a9bbe4", "#5f74ac"),
        Glowing = new("#fffef0", "#ffe9a0", "#ffc24f", "#b5691f");

    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["lantern-dance"] = new(Behind: LanternDance),
        ["own-rain"] = new(Belts.RainVeil, OwnRain),
        ["night-moon"] = new(Belts.Bells, NightMoon),
    };

    /// <summary>They rise as long as somebody claps the beat.</summary>
    static void LanternDance(Sketch s)
    {
        // The size scales the whole lantern, its light included: at 0.5 the reach of 96 becomes
        // 48.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(-124, 58, 0.5, 8), (-186, 180, 0.9, -8),
            (-268, 268, 1.1, 6), (130, 52, 0.56, 8), (250, 158, 1.15, -6), (190, 262, 0.7, 5)])
            s.At(x, y, size, turn, () => PaperLantern(s));
    }

    static void PaperLantern(Sketch s)
    {
        s.Light(0, 0, 96, "#ffc060", 0.75);
        new Pieces(new Ramp("#fff8d0", "#ffb84a", "#f07a3a", "#a2402a")).Add(Disc(0, 0, 42, 46), 7).Within((k, m) =>
        {
            k.Light(0, 10, 40, "#fff6b8", 0.9);
            // These ovals are as tall as the body, 46, but narrower, so they meet it at top and
            // bottom and look like the ribs of a round lantern.
            foreach (var r in (int[])[14, 30]) k.Line(Disc(0, 0, r, 46), m.Ramp.Shade, 2.4);
        }).Draw(s, 5);
        s.Both(() => s.Fill("M0-54H18V-42H0ZM0 42H18V54H0Z", Ink));
        s.Fill("M-15-51H15V-44H-15ZM-15 44H15V51H-15Z", Metal.Ground);
        s.Rod("M0-54V-70", Metal.Ground, 3);
        s.Tassel(0, 54, 40, Second);
    }

    /// <summary>A small cloud has taken a liking to her songs.</summary>
    static void OwnRain(Sketch s) => s.At(-214, 166, () =>
    {
        for (var i = 0; i < 11; i++)
        {
            // Here length is the y where a streak ends. The remainder scatters it between 150 and
            // 279 without chance, so each drawing comes out alike: 150, 217, 154, 221 and so on.
            var (x, length) = (-84 + i * 17, 150 + i * 67 % 130);
            s.Line($"M{x} 20L{x - 14} {length}", s.Down(20, length, "0 #b8dcff 0.2", "1 #8fd0ff 0.95"), 3);
            // The drop hangs around the slanted end of its streak, so its x values must change
            // along with the 14 above.
            new Pieces(new Ramp("#ffffff", "#a5dcff", "#5aa0ea", "#2c5aa8"))
                .Shape($"{x - 14},{length - 8}! {x - 8},{length + 8} " +
                $"{x - 15},{length + 16} {x - 22},{length + 8}", 2).Draw(s, 3);
        }
        // Comes last to hide the tops of the streaks, which start at y 20 inside the cloud. The
        // added point 0,38 keeps the underside smooth, without scallops.
        new Pieces(Cloud).Shape(Curve.Scallops("-124,30! -136,-14! -96,-50! -40,-82! 30,-84! 84,-50! 118,-12! 108,30!", 0.3) +
            " 0,38", 14).Folds("-96,10,0 -70,-16,3 -36,-6,0", "-20,-40,0 10,-58,3 44,-40,0", "40,8,0 66,-10,3 92,6,0").Draw(s);
    });

    /// <summary>By day it is asleep, as she should be.</summary>
    static void NightMoon(Sketch s) => s.At(-252, 138, 0.9, -18, () =>
    {
        s.Light(0, 0, 150, "#fff0b0", 0.6);
        // A wide arc of radius 98 and a flatter way back of radius 84 between the same two tips
        // leave a crescent.
        new Pieces(Glowing).Add("M26-96A98 98 0 1 0 84 62A84 84 0 0 1 26-96Z", 10)
            .Folds("-66,30,0 -56,52,3 -34,66,0").Draw(s);
        s.Line("M-64-6q10 10 20 0", Glowing.Line, 4);
        foreach (var (x, thread) in ((int, int)[])[(-40, 46), (8, 80), (56, 40)])
        {
            s.Line($"M{x} 80V{80 + thread}", Metal.Line, 3.4).Line($"M{x} 80V{80 + thread}", Metal.Ground, 1.8);
            // Each star is centred 10 below the end of its thread: for x -40 the thread stops at
            // 126 and the star sits at 136.
            Cloth.Star(s, x, 90 + thread, 15, Glowing);
        }
    });
}
