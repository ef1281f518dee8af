/*
 * Paints two pictures of the pass, snow soldiers below a lit tower and a bell whose sound reaches
 * the cottages. Watch sets out its soldiers with Soldier, which picks one of four faces by number;
 * CrackedBell sends out its waves with Ring. All of them draw from far to near into the same
 * Sketch.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class PassScenes
{
    static readonly Ramp
        Snow = new("#ffffff", "#e4ebff", "#a9b6ec", "#5c66b0"), Stone = new("#c8d0f0", "#8490c4", "#56609c", "#2c3270"),
        Paper = new("#ffffff", "#fff3df", "#e0c8bc", "#84607c"),
        Helm = new("#e8f4ff", "#9cbce8", "#5c78b8", "#2c3c7c");

    /// <summary>
    /// Isaura makes the faces of her soldiers in the snow, and Serin writes them down. In one tower there is light again.
    /// </summary>
    public static void Watch(Sketch s)
    {
        s.At(330, 470, () =>
        {
            s.Light(0, -150, 260, "#ffd878", 0.9);
            s.Inked("M-34 60-28-120H28L34 60Z", s.Round(-34, 34, Stone), 3);
            // The four battlements start at -44, -19, 6 and 31 and are 14 wide. They share one
            // path with the parapet, so the shading runs across all of it.
            s.Inked("M-42-120H42V-148H-42Z" + Many(4, i => $"M{i * 25 - 44}-148h14v-16h-14Z"), s.Round(-42, 42, Stone), 3);
            s.Inked("M-50-162 0-226 50-162Q0-148-50-162Z", Snow.Ground, 3);
            s.Inked(Arch(0, -62, 28, 44), "#fff2b0", 3);
            s.Fill("M-10-84 -260 60H-40ZM10-84 260 60H60Z", s.Down(-84, 60, "#ffe89c 0.5", "#ffe89c 0"));
        });
        // The rows come nearer as y grows, from a size of 0.3 to 0.6, and are listed in that order
        // so that the front ones cover those behind.
        foreach (var (x, y, size, face) in ((int, int, double, int)[])[(262, 604, 0.3, 0), (398, 604, 0.3, 1),
            (240, 660, 0.42, 2),
            (424, 664, 0.42, 3), (214, 742, 0.6, 1), (450, 748, 0.6, 0)])
            Soldier(s, x, y, size, face);
        s.Nearer();
        Soldier(s, 366, 1010, 1.2, 3);
    }

    /// <summary>No two smile alike.</summary>
    static void Soldier(Sketch s, double x, double y, double size, int face) => s.At(x, y, size, () =>
    {
        s.Footing(0, 0, 70, 0.3);
        s.Cel(Disc(0, -46, 70, 54), Snow, 12);
        s.Cel(Disc(0, -128, 46, 44), Snow, 9);
        // Must follow the head, since the helmet lies over its upper half.
        s.Cel("M-50-136Q-50-184 0-188 50-184 50-136 0-150-50-136Z", Helm, 7).Rod("M0-188V-212", Helm, 8);
        // The face has to be 0 to 3; any other number throws.
        var mouth = ((string[])["M-14-112Q0-98 14-112", "M-16-114Q0-92 16-114Z", "M-10-110Q2-102 16-114",
            "M-12-110Q0-104 12-110"])[face];
        // An eye is 6 high, or 2.6 when it winks: the left one with face 1, the right one with
        // face 2. The other faces keep both open.
        s.Oval(-16, -128, 4.6, face == 1 ? 2.6 : 6, Ink).Oval(16, -128, 4.6, face == 2 ? 2.6 : 6, Ink).Line(mouth, Ink, 4);
        s.Haze(-28, -114, 12, 8, "#ff9ac1", 0.8).Haze(28, -114, 12, 8, "#ff9ac1", 0.8);
        s.At(4, -50, 1, -6, () =>
        {
            s.Cel("M-32-22H32V22H-32Z", Paper, 3).Line("M-32-22 0 4 32-22", Paper.Shade, 2.6);
            s.Oval(0, 3, 6, 6, "#e8486c");
        });
    });

    /// <summary>The bell round the wolf's neck is cracked, but all windows of the pass open to it.</summary>
    public static void CrackedBell(Sketch s)
    {
        foreach (var (x, y, size) in ((int, int, double)[])[(92, 560, 0.7), (196, 520, 0.52), (300, 548, 0.6), (30, 620, 0.9)])
        {
            // Height and radius of the glow grow with the cottage: at 0.9 it lies 27 up and is 135
            // wide to each side. It comes first, to shine from behind the walls.
            s.Light(x, y - 30 * size, 150 * size, "#ffd070", 0.9);
            Cottage(s, x, y, size, Stone, Snow);
        }
        s.Nearer();
        Ring(s, (346, 612), 60, 6, "#ffe9a0");
    }

    /// <summary>What a bell sends out.</summary>
    static void Ring(Sketch s, Spot at, double from, int count, string colour)
    {
        // Waves get thinner and fainter outwards, from 6 and 0.95 to 3 and 0.25 for the sixth.
        // More than seven would bring the strength below zero.
        for (var i = 0; i < count; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The two arcs leave the top and the bottom open. With its ends at 0.8 r and its
                // bend at 1.2 r, a curve reaches just r at the side: 60 for the first wave, 94 for
                // the second.
                var r = from + i * 34;
                s.Line($"M{N(at + (side * r * 0.8, -r * 0.5))}Q{N(at + (side * r * 1.2, 0))} " +
                    $"{N(at + (side * r * 0.8, r * 0.5))}", colour,
                    6 - i * 0.6, 0.95 - i * 0.14);
            }
    }
}
