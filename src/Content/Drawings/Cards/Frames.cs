/*
 * Writes the layers from which cards are put together, along with grade badges and jigsaw pieces.
 * Write loops over four grades and over Elements.All and hands each picture to the Folder with its
 * view rectangle and a drawing callback. Rims, backs and trims share the coordinates of one card,
 * and rims and backs also share Edge, so the layers fit when laid over each other. The metal of a
 * grade comes from Metal.Grades, while the rim methods name their metals themselves.
 */
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>
/// The parts of a card, which is 320×400 here. The game lays them together: the back of the element, the rim of the grade,
/// and on both sides a trim that belongs to both. Twenty whole frames would take twice the memory.
/// </summary>
static class Frames
{
    /// <summary>
    /// A square from 14,46 to 152,184 with corners of radius 18, a knob on top that reaches y 8 and
    /// one on the right that reaches x 186. Piece and the mask both use it, so they match exactly.
    /// </summary>
    const string Jigsaw = "M42 46H62C70 46 71 41 67 36C57 21 66 8 82 8C98 8 107 21 97 36C93 41 94 46 102 46H134" +
        "A18 18 0 0 1 152 64V92C152 100 157 101 162 97C175 88 186 96 186 111C186 126 175 134 162 125C157 121 152 122 152 130" +
        "V166A18 18 0 0 1 134 184H32A18 18 0 0 1 14 166V64A18 18 0 0 1 32 46Z";

    static readonly Ramp Blush = new("#ffffff", "#ffc4ee", "#f58ad8", "#9a3fa8"),
        Lilac = new("#ffe6ff", "#f08cf0", "#a85ce8", "#5f2fa8");
    /// <summary>
    /// Leaves 14 units on each side of the card: 14 + 292 is 306 of 320, and 14 + 372 is 386 of
    /// 400.
    /// </summary>
    public static readonly string Edge = Box(14, 14, 292, 372, 24);

    public static void Write(Folder folder)
    {
        Action<Sketch>[] rims = [Plain, Bracketed, Scrolled, Crowned];
        // Grades count from 1 and the arrays from 0. Metal.Grades needs an entry for each rim. The
        // callbacks capture the loop variable itself, so they have to run before the loop moves
        // on.
        for (var grade = 1; grade <= rims.Length; grade++)
        {
            var metal = Metal.Grades[grade - 1];
            // The view is 16 wider at the sides and 20 at top and bottom than the card, as
            // ornaments stick out: a corner of the crowned rim reaches x 326.
            folder.Draw($"rim_{grade}", (-16, -20, 352, 440), 0.7, rims[grade - 1]);
            folder.Draw($"grade_{grade}", (-80, -80, 160, 160), 0.7, s => Badge(s, metal, grade));
            folder.Draw($"piece_{grade}", (0, -4, 200, 200), 0.7, s => Piece(s, metal));
            foreach (var element in Elements.All)
                folder.Draw($"trim_{element.Name}_{grade}", (-16, 200, 112, 220), 0.7, s => Trim(s, element, grade));
        }
        folder.Draw("piece_mask", (0, -4, 200, 200), 0.4, s => s.Fill(Jigsaw, "#ffffff"));
        foreach (var element in Elements.All) folder.Draw($"back_{element.Name}", (0, 0, 320, 400), 0.6, s => Back(s, element));
    }

    /// <summary>
    /// Everything is clipped to Edge. The dark veil follows the pattern so that it dims the lower
    /// half, from nothing at y 200 to 0.9 at 390. Of the 38 wide line, the inner 19 remain as a
    /// soft border.
    /// </summary>
    static void Back(Sketch s, Elements element) => s.Within(Edge, () =>
    {
        s.Fill(Edge, s.Glow(160, 130, 290, "0 " + element.Bright, "0.4 " + element.Ground, "0.9 " + element.Deep));
        s.Faint(0.75, () => element.Pattern(s));
        s.Fill(Edge, s.Down(200, 390, $"0 {element.Deep} 0", $"1 {element.Deep} 0.9"));
        s.Line(Edge, element.Deep, 38, 0.3);
    });

    /// <summary>The higher the grade, the higher its element climbs.</summary>
    static void Trim(Sketch s, Elements element, int grade)
    {
        // Grade 1 gets no sprig, grade 4 three. They are drawn from the top down, so lower ones
        // overlap higher ones: sprig 3 at y 240 and size 0.64, sprig 2 at 276 and 0.76, sprig 1 at
        // 312 and 0.88. The corner goes over them all.
        for (var sprig = grade - 1; sprig > 0; sprig--)
            s.At(22, 348 - sprig * 36, 1 - 0.12 * sprig, 6, () => element.Sprig(s));
        s.At(23, 378, 0.68 + 0.05 * grade, () => element.Corner(s));
    }

    static void Plain(Sketch s)
    {
        // The width of the band grows with the grade: 14 here, then 15, 17 and 19.
        Metal.Bronze.Band(s, Edge, 14, 320, 400);
        // Both counts x from the given centre, so 138 puts the beads at 298 and 22.
        s.Both(160, () => Bead(s, 138, 22, 5, Metal.Bronze.Ramp, 2));
    }

    static void Bracketed(Sketch s)
    {
        var silver = Metal.Silver.Ramp;
        Metal.Silver.Band(s, Edge, 15, 320, 400);
        s.Both(160, () =>
        {
            new Pieces(silver).Shape("88,14! 102,3! 157,3! 157,58! 146,72! 135,58! 135,40! 120,25! 102,25!", 3).Draw(s, 6);
            Bead(s, 141, 19, 5, silver, 1.5);
        });
        // One lozenge in the middle of the top edge and one at the bottom, close to the lines of
        // Edge at 14 and 386.
        foreach (var y in (int[])[13, 388])
            s.At(160, y, () => new Pieces(silver).Even("0,-14! 12,-6 36,0! 12,6 0,14!", 3).Draw(s, 6));
    }

    static void Scrolled(Sketch s)
    {
        var gold = Metal.Gold.Ramp;
        Metal.Gold.Band(s, Edge, 17, 320, 400);
        s.Both(160, () =>
        {
            // Twelve studs on each side, from y 96 to 283; the next would be at 300, where the
            // loop stops. The offset 146 from the centre lies right on Edge, at x 306 and 14.
            for (var y = 96; y < 300; y += 17) s.Oval(146, y, 2.6, 2.6, gold.Line, 0.6);
            new Pieces(gold).Lock("8,14,16 36,4,15 60,10,12 64,24,9 52,27,6 48,19,0", shade: 3)
                .Lock("10,6,12 28,-8,10 48,-10,0", shade: 2)
                .Lock("146,14,16 118,6,15 94,12,12 92,26,8 103,29,6 107,21,0", shade: 3)
                .Lock("146,14,16 154,42,15 148,68,12 134,70,8 131,59,6 139,55,0", shade: 3)
                .Shape("128,20! 140,0 164,-4! 160,20 140,32!", 3).Draw(s, 6);
            new Pieces(gold).Lock("4,388,16 30,394,14 52,390,10 58,380,0", shade: 3).Draw(s, 6);
            Bead(s, 141, 19, 8, Pearl);
        });
        s.At(160, 10, () => CutStar(s, 5, 26, 13, gold, 7));
        Bead(s, 160, 391, 8, Pearl);
    }

    static void Crowned(Sketch s)
    {
        var gold = Metal.Gold.Ramp;
        // Two wide, faint strokes make a glow around the rim. They must come before the band,
        // which covers their middle.
        s.Line(Edge, "#ffb8f0", 38, 0.16);
        s.Line(Edge, "#ffd8f8", 32, 0.3);
        Metal.Prism.Band(s, Edge, 19, 320, 400);
        s.Both(160, () =>
        {
            new Pieces(Lilac).Lock("146,20,14 154,48,16 149,86,0", shade: 3).Lock("146,20,14 140,50,14 134,76,0", shade: 3)
                .Shape("126,14! 144,-1 166,-7! 160,16 146,34!", 3).Draw(s, 6);
            new Pieces(new Material(Blush, Lilac, -14, 36)).Lock("8,22,12 40,29,14 72,28,0", shade: 3)
                .Lock("8,18,14 52,19,18 98,12,0", shade: 3).Lock("8,14,16 46,4,20 84,0,15 116,-13,0", shade: 3).Draw(s, 6);
            new Pieces(gold).Lock("6,18,12 24,6,12 36,-14,0", shade: 2).Lock("4,388,16 34,394,14 66,388,0", shade: 3).Draw(s, 6);
            // Set after the curls, whose thick starts near 146,20 it covers.
            Jewel(s, 143, 18, 11, Rose, gold);
            Jewel(s, 146, 128, 7, Rose, gold, 1.5);
        });
        Jewel(s, 160, 11, 17, Azure, gold, 1.25);
        Jewel(s, 160, 393, 10, Azure, gold);
        foreach (var (x, y, r) in ((int, int, int)[])[(150, 0, 13), (314, 92, 15), (226, 394, 12), (84, 30, 9)])
            s.Spark(x, y, r, "#ffffff");
    }

    static void Piece(Sketch s, Metal metal)
    {
        metal.Band(s, Jigsaw, 10, 190, 190);
        // Gold pieces get a star and prism pieces a jewel and a spark; other metals keep the plain
        // band. The ornament sits on the rounded corner at the upper left, away from both knobs.
        if (metal == Metal.Gold) s.At(20, 52, 1, -15, () => CutStar(s, 5, 17, 9, metal.Ramp));
        if (metal != Metal.Prism) return;
        Jewel(s, 20, 52, 11, Rose, Metal.Gold.Ramp);
        s.Spark(152, 176, 17, "#ffffff");
    }

    /// <summary>A medal with a star for each grade, and the more points the higher it is.</summary>
    static void Badge(Sketch s, Metal metal, int grade)
    {
        // The large star lies behind the medal: its points reach 75, the medal only 50. Grade 1
        // has none, and the last case covers grade 4.
        if (grade > 1) CutStar(s, grade switch { 2 => 4, 3 => 8, _ => 12 }, 75, grade == 2 ? 54 : 56, metal.Ramp, 7);
        if (metal == Metal.Prism) s.Fill(Star(0, 0, 75, 0, 12, 0.75), metal.Polish(s, -60, -60, 60, 60), 0.7);
        s.Oval(0, 0, 50, 50, s.Gradient(-30, -40, 30, 50, "0 #5a54b8", "1 #23245e"));
        // Band is given a size of 100 by 100, so the disc is placed at 50,50 within it and then
        // moved back, which centres the ring on 0,0.
        s.At(-50, -50, () => metal.Band(s, Disc(50, 50, 50), 11, 100, 100));
        // Distance of the little stars from the centre, and their size. A single star sits in the
        // middle, so its distance is 0.
        var (apart, size) = grade switch { 1 => (0, 32), 2 => (19, 22), 3 => (20, 20), _ => (23, 18) };
        for (var i = 0; i < grade; i++)
        {
            // Spreads the stars evenly around the centre. Two start at 90 and so stand at 90 and
            // 270 degrees; three stand at 0, 120 and 240.
            var (x, y) = Polar(apart, (grade == 2 ? 90 : 0) + 360.0 * i / grade);
            s.At(x, y + 1, () => CutStar(s, 5, size, size * 0.52, grade == 1 ? Pearl : metal.Ramp, 4));
        }
    }
}
