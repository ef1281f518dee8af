/*
 * Paints two pictures for Scenes: a burnt cake before its oven, and a treant who lowers a branch.
 * Cake and Branch each build their picture from back to front, with Nearer between the layers, and
 * hand repeated forms to the helpers Smoke and Tuft. The helpers get their irregular outlines from
 * Billow, with generators seeded by the caller or by position, so a picture changes only when its
 * numbers do.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class WoodScenes
{
    static readonly Ramp
        Stone = new("#f0e4cc", "#b8a08c", "#7c6a74", "#40345c"), Iron = new("#a8a0c8", "#5c5480", "#3c3564", "#1f1c48"),
        Burnt = new("#8a6a70", "#4c3448", "#2f2140", "#1a1436"),
        Bark = new("#d8a070", "#96644c", "#643e44", "#34204a"), Leaves = new("#c8f08c", "#6cb85c", "#388458", "#1c4a50");

    /// <summary>Belladonna has laughed too long: the cake that she holds out is burnt.</summary>
    public static void Cake(Sketch s)
    {
        // The oven under the tree.
        s.Footing(470, 872, 130);
        s.Inked("M350 872Q336 700 400 640 470 590 540 640 606 700 592 872Z",
            s.Across(350, 600, Stone.Light, Stone.Ground, Stone.Shade), 4, () =>
        {
            foreach (var (x, y, w) in ((int, int, int)[])[(352, 680, 70), (440, 640, 60), (520, 676, 70), (344, 840, 60),
                (540, 830, 56), (556, 740, 50), (346, 762, 40)])
                s.Line(Box(x, y, w, 36, 12), Stone.Shade, 3, 0.8);
        });
        s.Inked("M410 850V760Q412 706 470 702 528 706 530 760V850Z", s.Down(700, 850, "#5a1a3c", "#ff7a3c", "#ffd060"), 4);
        s.Fill("M420 850Q430 800 446 820 456 776 472 806 488 770 496 816 512 800 520 850Z", "#fff0a0");
        s.Rod("M396 852H546", Iron, 12);
        s.Light(470, 800, 150, "#ffb060", 0.6);
        // Comes after the oven and its fire, since the column begins at the mouth and has to pass
        // in front of the stones.
        Smoke(s, 3, (470, 690), (560, 330), 60, 9);
        s.Nearer();
        // Smoke and cake both hang on this spot, so they move together. The smoke starts 70 above
        // it, just over the top of the cake, which is drawn at -60.
        Spot plate = (284, 694);
        // What rises from the cake looks like the laugh that she practises.
        Smoke(s, 8, plate - (0, 70), (410, 300), 44, 8);
        s.At(440, 190, 1.05, 8, () =>
        {
            var skull = Curve.Closed("0,-84 62,-70 84,-14 66,34! 44,44 42,74! 22,84 0,80 -22,84 -42,74! -44,44 -66,34! " +
                "-84,-14 -62,-70");
            s.Inked(skull, "#6c5c8c", 0).Faint(0.9, () => s.Fill(skull, s.Down(-80, 80, "#a898c8", "#5c4c80")));
            s.Oval(-30, -6, 19, 23, "#2a1c4c", 1, 14).Oval(30, -6, 19, 23, "#2a1c4c", 1, -14);
            s.Fill("M0 22L-9 40H9Z", "#2a1c4c");
            s.Line("M-20 58V80M0 56V80M20 58V80", "#2a1c4c", 4);
        });
        s.Nearer();
        s.At(plate.X, plate.Y, () =>
        {
            s.Inked(Disc(0, 4, 92, 19), "#d8d0f0", 4).Oval(0, 0, 78, 13, "#ffffff");
            s.Inked("M-62-4V-58Q0-78 62-58V-4Q0 16-62-4Z", s.Across(-62, 62, Burnt.Light, Burnt.Ground, Burnt.Shade), 4, () =>
            {
                s.Line("M-62-30Q0-10 62-30", "#e8a860", 6);
                s.Fill("M-62-60V-44Q-52-30-44-46-34-26-24-44-10-22 0-42 12-24 24-44 34-28 44-46 54-32 62-46V-64Z", "#8a4c8c");
            });
            s.Inked(Disc(0, -60, 62, 13), "#a466a4", 3);
            s.Oval(0, -68, 10, 9, Ink).Oval(0, -69, 8, 7, "#e8486c").Oval(-3, -72, 2.4, 2, "#ffffff");
            foreach (var (x, y) in ((int, int)[])[(-40, -60), (34, -56), (18, -66)]) s.Light(x, y, 18, "#ff8a40", 0.9);
        });
    }

    /// <summary>A trail of round clouds that grow on their way.</summary>
    static void Smoke(Sketch s, int seed, Spot from, Spot to, double size, int count)
    {
        var random = new Random(seed);
        // Runs from the far end back to the start, so that the small young puffs lie over the
        // large old ones. Both ends count, which makes count + 1 puffs, and count must be at least
        // 1 because the share divides by it.
        for (var i = count; i >= 0; i--)
        {
            var share = i / (double)count;
            // The sine goes through 7 radians, a little over one full wave: the trail swings 26 to
            // the right near share 0.22, 26 to the left near 0.67, and ends about 17 to the right.
            var (x, y) = Lerp(from, to, share) + (Math.Sin(share * 7) * 26, 0);
            // The radius grows from a quarter of size to all of it: 11 to 44 for a size of 44.
            var r = size * (0.25 + share * 0.75);
            var puff = Billow(random, x, y, r * 1.2, r * 0.9, 8);
            s.Faint(0.86 - share * 0.3, () => s.Fill(puff, s.Down(y - r, y + r, "#b8a8cc", "#6c5c88")));
        }
    }

    /// <summary>The oldest treant remembers who used to climb him, and lowers a branch for her.</summary>
    public static void Branch(Sketch s)
    {
        // A wash with its own opacity at each stop, thinnest in the middle, so what lies behind
        // stays clearest there.
        s.Fill("M0 0H720V1280H0Z", s.Down(0, 1280, "#141a50 0.62", "#1c2c60 0.3", "#141a50 0.6"));
        s.Light(300, 420, 460, "#fff0b0", 0.5);
        s.Nearer();
        // He closes his eyes when he smiles.
        s.At(270, 548, () => s.Both(() =>
        {
            s.Oval(54, 0, 42, 40, s.Down(-40, 40, "#7c5444", "#704a3c"));
            s.Line("M26 10Q54-24 82 10", Ink, 9);
            s.Haze(70, 34, 26, 14, "#ff9ac1", 0.6);
        }));
        // Written as x, y and width from root to tip. The root stands at x 780 with a half width
        // of 55, so its cut end stays beyond the edge at 720; the tip is 24 wide and blunt, and
        // the tufts below cover it.
        var limb = "780,420,110 744,580,98 700,672,86 610,718,76 480,728,66 340,720,56 200,690,44 90,632,24";
        s.Inked(Curve.Strand(limb), s.Down(420, 880, Bark.Shade, Bark.Ground), 5, () =>
        {
            // The same limb in a light tone, 9 higher, leaves a darker strip along the underside.
            s.At(0, -9, () => s.Fill(Curve.Strand(limb), Bark.Light, 0.35));
            s.Line("M750 480Q730 660 600 708T400 716 160 676M780 520Q770 700 610 738T300 726", Bark.Line, 3, 0.7);
        });
        foreach (var (x, y, r) in ((int, int, int)[])[(74, 612, 40), (30, 640, 32), (112, 580, 24)])
            Tuft(s, x, y, r);
        s.Nearer();
    }

    /// <summary>
    /// The seed is the whole part of x, so a tuft keeps its leaves when only y or r changes, but
    /// takes on another shape when it is moved sideways.
    /// </summary>
    static void Tuft(Sketch s, double x, double y, double r) =>
        s.Cel(Billow(new Random((int)x), x, y, r * 1.3, r, 9), Leaves, r * 0.2);
}
