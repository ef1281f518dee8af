/*
 * Draws the large keepsakes that stand at a heroine's hem or hang behind her. Parts ties a key to
 * the actions for its depths; Keepsake merges the table with its siblings and sorts the actions by
 * layer, so the methods here run when a figure is drawn. They keep no state between calls, and
 * what is drawn later covers what came before, so the order of statements matters.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What opens, trails or flutters around somebody's hem.</summary>
static class Hems
{
    static readonly Ramp Petal = Ramp.Of("#fff4fa"), Blush = Ramp.Of("#f59ac4"), Leaf = Ramp.Of("#5fb573"),
        Paper = Ramp.Of("#fff3df");

    /// <summary>
    /// Keys must differ from those in the sibling tables, because Keepsake joins them with
    /// ToDictionary, which throws on a duplicate. Entries with nothing over the clothes name Behind
    /// to skip the first argument.
    /// </summary>
    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["water-lily"] = new(Belts.SleepyFrog, WaterLily),
        ["rose-cape"] = new(Behind: RoseCape),
        ["snow-coat"] = new(Belts.Pendants, SnowCoat),
        ["stinger"] = new(Behind: Stinger),
        ["long-index"] = new(IndexBefore, IndexBehind),
    };

    /// <summary>She stands in it as others lie in bed.</summary>
    static void WaterLily(Sketch s) => s.At(0, 520, () =>
    {
        void Sepal(double turn, double size, Ramp root, Ramp tip) => s.At(0, 0, size, turn, () =>
            new Pieces(new Material(root, tip, 60, 290)).Shape("0,0! 50,70 74,160 46,238 6,306! -42,240 -72,160 -50,70", 9)
                .Folds("0,60,0 2,150,2.4 4,270,0", "-18,80,0 -34,150,2 -22,230,0", "18,80,0 36,150,2 26,230,0").Draw(s));
        foreach (var turn in (int[])[-114, 114, -46, 46]) Sepal(turn, 0.92, Leaf, Leaf);
        foreach (var turn in (int[])[-96, 96]) Sepal(turn, 0.94, Petal, Blush);
        foreach (var turn in (int[])[-64, 64]) Sepal(turn, 1, Petal, Blush);
    });

    /// <summary>The ledger's index grows by itself, winds once around its keeper and still isn't complete.</summary>
    static void IndexBehind(Sketch s) =>
        Strip(s, "222,344,44 286,420,56 270,530,62 160,620,64 -10,690,64 -140,746,60 -200,800,32 -204,850,0");

    /// <summary>
    /// Starts with width 0 at -208,776, above the point where IndexBehind runs out at -204,850. The
    /// tapered ends overlap there, so the strip seems to pass from back to front; if one moves, the
    /// other must follow.
    /// </summary>
    static void IndexBefore(Sketch s) =>
        Strip(s, "-208,776,0 -210,820,30 -176,890,58 -76,950,66 70,980,66 190,1030,62 226,1100,56 170,1156,46 116,1130,34");

    static void Strip(Sketch s, string spine)
    {
        // The line is wanted without widths, so the part after the last comma goes: 222,344,44
        // becomes 222,344. A double space in spine yields an empty point, on which the slice
        // throws.
        var line = string.Join(' ', spine.Split(' ').Select(point => point[..point.LastIndexOf(',')]));
        new Pieces(Paper).Lock(spine, shade: 7).Stitched(line, (int)(Curve.Length(line) / 11), i =>
        {
            // Nine steps make one entry: a thick mark at 0, writing at 1 to 7 and a gap at 8. The
            // remainder is taken before 3 is added, so lines end between 3 and 17; step 2 gives 14
            // + 3 = 17.
            if (i % 9 == 0) s.Line("M0-8V8", Accent.Shade, 4);
            else if (i % 9 != 8) s.Line($"M0-18V{3 + i * 7 % 15}", Paper.Line, 1.8, 0.7);
        }).Draw(s);
    }

    /// <summary>One shoulder of it would do for a duel; the rest is for the entrance.</summary>
    static void RoseCape(Sketch s)
    {
        const string Hem = "268,450! 246,510 272,580! 232,626 230,690! 180,704 154,760! 100,750 60,796! 30,740 0,700!";
        new Pieces(new Material(Accent, Second, 300, 800)).Shape($"-30,300! 70,284 150,330 214,390 {Hem} -60,600 -50,420", 13)
            .Folds("268,574,0 170,450,4 84,340,0", "228,684,0 140,520,4 66,370,0", "154,754,0 100,580,4 48,400,0",
                "60,790,0 40,640,4 20,460,0")
            .Border(Hem, 22, Metal).Border(Hem, 9, Main).Draw(s);
        foreach (var (x, y, r) in ((int, int, int)[])[(216, 500, 20), (184, 622, 24), (100, 690, 20)])
            Crowns.Rose(s, x, y, r, Main);
        foreach (var (x, y, turn, size) in ((int, int, int, double)[])[(256, 350, 30, 1.3), (220, 290, -20, 0.9),
            (278, 410, 70, 1), (236, 690, 10, 1.2), (206, 770, -40, 1), (140, 850, 50, 1.3),
            (-112, 96, 20, 1.1), (-126, 226, -30, 0.9)])
            s.At(x, y, size, turn, () =>
            {
                s.Light(0, 0, 40, "#ff9fb8", 0.7);
                new Pieces(Blush).Shape("0,-14 12,-5 9,11 0,7! -9,11 -12,-5", 2).Draw(s, 3.6);
            });
    }

    /// <summary>Worn on the shoulders, its sleeves hang empty and collect the snow. Her pins wait above it.</summary>
    static void SnowCoat(Sketch s)
    {
        foreach (var (x, y, turn) in ((int, int, int)[])[(116, 240, 9), (180, 274, 24), (236, 334, 40)])
            s.Both(() => s.At(x, y, 0.72, turn, () =>
            {
                s.Light(0, -110, 110, "#9fd0ff", 0.6);
                Weapons.Parts["hairpin-blade"](s);
            }));
        s.Both(() =>
        {
            new Pieces(new Material(Main, Cloth.Linen, 420, 960))
                .Shape("20,284! 76,288 130,340 190,470 250,640 286,800! 240,830 " +
                "170,820! 140,640 96,460", 11).Folds("230,810,0 190,620,3 110,400,0")
                    .Border("300,780 236,812 160,800", 16, Accent).Draw(s);
            // Its straight side lies on x 0, so the half and its mirror image meet in the middle.
            new Pieces(new Material(Main, Cloth.Linen, 700, 1120)).Shape("0,300! 70,300 120,560 190,1040! 100,1090 0,1096!", 11)
                .Border("210,1010 100,1062 0,1068", 14, Accent).Draw(s);
            foreach (var (x, y, size) in ((int, int, double)[])[(220, 720, 1), (180, 600, 0.8), (150, 920, 1.1), (128, 470, 0.6)])
                s.At(x, y, size, () => s.Around(6, _ => s.Line("M0 0V-20M-6-18L0-11L6-18", "#ffffff", 3)));
        });
    }

    /// <summary>A sash wound like the tail of a scorpion. It does sting.</summary>
    static void Stinger(Sketch s)
    {
        const string Tail = "40,560 -70,620 -170,610 -236,520 -252,400 -232,280 -196,180";
        s.Light(-196, 180, 120, "#ff5a4a", 0.7);
        var joints = Curve.Spread(Tail, 12);
        // Pairing neighbours turns n joints into n - 1 segments. Their ends are pinched to fit:
        // the first ends at 62 * 0.66 = 40.9 and the second starts at 58.8 * 0.7 = 41.2. The width
        // stays positive up to i = 19.
        foreach (var (i, (from, to)) in joints.Zip(joints.Skip(1)).Index())
        {
            var wide = 62 - i * 3.2;
            new Pieces(i % 2 == 0 ? Main : Accent)
                .Lock($"{P(from)},{N(wide * 0.7)} {P(Lerp(from, to, 0.5))},{N(wide)} {P(to)},{N(wide * 0.66)}", shade: 6).Draw(s);
        }
        // Sits by the last point of Tail, as the light above does; both repeat its numbers and
        // must move with it.
        s.At(-194, 176, 1, 22, () =>
        {
            new Pieces(Finery.Steel).Shape("-14,0! -26,-44 -16,-92 30,-130! 16,-84 20,-40 14,0!", 5).Draw(s);
            s.Jewel(0, 0, 17, Ramp.Of("#ff4a4a"));
        });
    }
}
