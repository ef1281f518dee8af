using static Nivra.Content.Land;

namespace Nivra.Content;

static class DesertScenes
{
    static readonly Ramp
        Paper = new("#ffffff", "#fff0d0", "#e0bc94", "#84543c"), Old = new("#f4dcb0", "#d8b07c", "#a87850", "#5c3430");

    /// <summary>All stars go back into Ondine's jar. One has better things to do.</summary>
    public static void Jar(Sketch s)
    {
        s.Fill("M0 0H720V1280H0Z", s.Down(0, 1280, "#1a1c5c 0.86", "#3c2c74 0.72", "#5c3470 0.5", "#3c2460 0.72"));
        Stars(s, 4, 70, 420);
        s.Nearer();
        Spot mouth = (340, 560);
        s.Light(mouth.X, mouth.Y - 40, 190, "#ffe9a0", 0.9);
        // They rise in a spiral and sink back.
        for (var i = 0; i < 46; i++)
        {
            var share = i / 46.0;
            var at = mouth + (Math.Sin(share * 15) * (16 + share * 130), -20 - share * 380 + Math.Cos(share * 15) * 14);
            if (i % 3 == 0) Ornament.GoldStar(s, at, 8 + share * 13, 2);
            else s.Light(at.X, at.Y, 22, "#ffe48c", 0.8).Spark(at.X, at.Y, 5 + share * 8, "#fffbe0");
        }
        s.Nearer();
        // The one that refused.
        Spot star = (476, 560);
        s.Light(star.X, star.Y, 120, "#9cffe0", 0.9);
        s.At(star.X, star.Y, () => Ornament.CutStar(s, 5, 26, 12.5, new("#ffffff", "#b8ffe4", "#58c8b4", "#1c6a74"), 4));
        foreach (var (x, y, r) in ((int, int, int)[])[(444, 530, 8), (506, 524, 6), (452, 600, 6), (420, 566, 5)])
            s.Spark(x, y, r, "#e8fff8");
    }

    /// <summary>What the palace kept between its teeth were lost names.</summary>
    public static void Tags(Sketch s)
    {
        s.Nearer();
        var random = new Random(12);
        // Out of its mouth, and down in a heap.
        for (var i = 0; i < 34; i++)
        {
            var share = i / 34.0;
            var x = 352 + random.Between(-1, 1) * (50 + share * 290);
            Tag(s, x, 470 + share * 470 - Math.Abs(x - 352) * 0.25, 0.5 + share * 0.45, random.Between(-70, 70), Paper);
        }
        s.Nearer();
        for (var i = 0; i < 46; i++)
        {
            var x = random.Between(-10, 730);
            Tag(s, x, 1120 + i * 3.6 + Math.Abs(x - 360) * 0.1, 1.05, random.Between(-110, 110), Paper);
        }
        s.Light(428, 640, 90, "#fff4c0", 0.8);
        OldName(s, 420, 700, 1.2);
    }

    /// <summary>The oldest name of all, of which one letter is left.</summary>
    public static void OldName(Sketch s, double x, double y, double size) =>
        Tag(s, x, y, size, 8, Old, "M0-8A14 15 0 1 0 .1-8Z");

    static void Tag(Sketch s, double x, double y, double size, double turn, Ramp paper, string? letter = null) =>
        s.At(x, y, size, turn, () =>
    {
        s.Line("M0-34Q-16-60 6-74", "#a8643c", 3);
        s.Cel("M-24 40V-18L-12-36H12L24-18V40Z", paper, 5);
        s.Oval(0, -24, 5, 5, paper.Line);
        if (letter is null) s.Line("M-14-2H14M-14 12H8M-14 26H12", paper.Shade, 4);
        else s.Line(letter, paper.Line, 6);
    });
}
