/*
 * Paints a lake queen with finned skirts, coral and pearls, a trident and a fan of shell behind
 * her. The methods listed in Own are delegates that its holder calls with a Sketch, plus a Limb
 * for an arm or a leg. Two helpers carry the look: Fin builds a web from a root and three tips
 * given as text, and Scallop draws a ribbed shell from a hinge at 0,0, which callers place with
 * At. Fins are drawn before the cloth or arm that covers their roots, so the order of calls
 * matters.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The queen under the lake: scales that end in fins and foam, a shell for a throne, and no shoes.</summary>
static class Thalassa
{
    static readonly Ramp Deep = Ramp.Of("#6a58d8"), Shell = new("#ffffff", "#ffe3ec", "#f2aec8", "#a8608f");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Footwear: Anklet);

    static void Nimbus(Sketch s) => s.At(0, 110, 1.2, () =>
    {
        // The ribs go from the outermost pair to the middle one, so the middle rib ends on top.
        // Dividing by 260.0 keeps the fraction, where whole numbers would give 0: a rib at 70
        // degrees is scaled to about 0.73 and one at 14 to about 0.95.
        foreach (var turn in (int[])[-70, 70, -56, 56, -42, 42, -28, 28, -14, 14, 0])
            s.At(0, 0, 1 - Math.Abs(turn) / 260.0, turn, () =>
            {
                var rib = Curve.Even("0,-290 24,-280 34,-252! 0,0!");
                s.Fill(rib, s.Down(-290, -100, "#ffe6f0", "#f5a8d0", "#9a7ae0"), 0.92).Line(rib, "#fff6fb", 2.4);
                s.Spark(0, -262, 11, "#ffffff");
            });
    });

    static void Outfit(Sketch s)
    {
        // These fins start at x 50, inside the skirt's half width of 66 at the same height, so the
        // skirt drawn next hides their roots. The second pair goes under the scaled panel in the
        // same way.
        s.Both(() => Fin(s, "50,780", "228,930", "216,1040", "150,1110"));
        new Pieces(new Material(Second, Main, 780, 1100)).Skirt(780, 66, 1070, 160, 7, depth: 30).Draw(s);
        s.Fur("-168,1072 -90,1100 0,1108 90,1100 168,1072", 22, Guards.Snow);
        s.Both(() => Fin(s, "30,790", "160,930", "112,1010", "40,1030"));
        new Pieces(new Material(Second, Deep, 480, 900)).Even("0,460 42,462! 68,560 76,680 74,780 80,850! 36,860 0,920!", 9)
            .Scaled(470, 920, 12).Light(Curve.Strand("-40,540,0 -52,640,7 -48,760,0"))
            .Border("-84,846 -36,858 0,916! 36,858 84,846", 7, Metal).Draw(s);
        s.Both(() => Fin(s, "36,478", "150,520", "140,596", "86,650"));
        new Pieces(Second).Even("0,346! 28,328 62,336! 62,384 50,424 42,468! 0,500!", 8).Scaled(390, 500, 7).Edged(3, Metal)
            .Draw(s);
        // The hinge sits at 408. Scallop puts six points from -45 to 45 degrees, 18 apart, with
        // the two ends at 46 from the hinge and the inner four at 58, and runs a fold to each of
        // those four.
        s.At(0, 408, 1.2, () => Scallop(s, Main));
        s.Beads("-50,474 -30,540 0,556 30,540 50,474", 3.6, Finery.Pearl);
        s.Beads("-62,520 -36,590 0,610 36,590 62,520", 3, Finery.Pearl);
        // The drop hangs from the middle of the lower string, which passes through 0,610.
        s.Drop(0, 612, 8, 7, Accent);
        s.At(0, 512, 0.62, () => Scallop(s, Metal));
        Crowns.Pearl(s, 0, 394, 7);
    }

    static void Collar(Sketch s)
    {
        s.Beads("-18,262 0,272 18,262", 3.2, Finery.Pearl);
        s.Both(() => s.Beads("18,268 34,306 62,304", 2.6, Finery.Pearl));
        s.Beads("-22,274 -14,296 0,304 14,296 22,274", 2.6, Finery.Pearl);
        s.Drop(0, 304, 4, 7, Deep);
    }

    static void Crown(Sketch s)
    {
        s.Both(() =>
        {
            // One set of pieces gathers the five branches and is drawn once after the loop. The
            // result of Lock is dropped there, so the code relies on Lock changing the set itself.
            var coral = new Pieces(new Material(Shell, Accent, -110, -20));
            foreach (var branch in
                (string[])["72,0,12 104,-12,11 124,-40,9", "82,-34,11 62,-56,9 58,-76,8", "98,-10,9 122,0,8 138,-12,7",
                         "86,-48,9 106,-66,8 108,-84,7", "48,36,19 74,0,16 86,-46,12 82,-92,9"])
                coral.Lock(Curve.Round(branch, start: false, end: true), shade: 3);
            coral.Buttons(Shell, 1.6, (64, 14), (76, -10), (84, -36)).Draw(s, 4.6);
            s.Beads("40,26 62,58 84,56", 2.8, Finery.Pearl);
            s.Drop(84, 58, 10, 4.6, Deep);
        });
        s.At(0, 20, () => Scallop(s, Metal));
        s.Beads("-60,34 -30,20 0,18 30,20 60,34", 5, Finery.Pearl);
        Crowns.Pearl(s, 0, 8, 11);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // The fin comes first because its root at place 3.5 must vanish under the arm and the
        // bracelet, which spans 3.3 to 3.7.
        arm.On(s, 3.5, () => Fin(s, "6,0", "22,-62", "42,-44", "46,-14"));
        var bare = Arms.Bare(s, arm).Ring(s, 3.3, 3.7, Metal);
        s.Beads(bare.Around(1, -1), 3, Finery.Pearl);
        arm.On(s, 0, () => s.At(-2, -20, 0.72, 146, () => Scallop(s, Shell)));
    }

    /// <summary>
    /// The leg is painted while the argument is worked out, so the beads land on top of it.
    /// </summary>
    static void Anklet(Sketch s, Limb leg) => s.Beads(Legs.Bare(s, leg, Skin).Around(3.92), 3.2, Finery.Pearl);

    static void Weapon(Sketch s)
    {
        s.Light(0, -300, 100, "#9ff0ff", 0.55);
        Weapons.Shaft(s, -230, 600, 10, Metal);
        // Seven slanted strokes wind down the shaft, 22 apart from -190 to -58, joined into one
        // path.
        s.Line(Many(7, i => $"M-6 {-190 + i * 22}l12-10"), Accent.Ground, 4);
        s.Both(() => new Pieces(Metal)
            .Shape("0,-226! 36,-236 66,-276 58,-330 72,-386! 36,-338! 46,-334! 46,-280 28,-258 0,-254!", 4).Draw(s, 4.6));
        new Pieces(Metal).Even("0,-430! 20,-360! 7,-366! 8,-240!", 4).Even("0,590 11,604! 0,650!", 3).Draw(s, 4.6);
        s.At(0, -206, 0.86, () => Scallop(s, Shell));
        Crowns.Pearl(s, 0, -226, 11);
        s.Both(() => s.Drop(50, -250, 22, 5, Second));
    }

    /// <summary>A web that spreads from its root to three points.</summary>
    static void Fin(Sketch s, string root, params string[] tips)
    {
        // Corners returns marked points, so root and tips come without marks and get them here.
        // Fewer than three tips fail on the index below; more than three would be ignored.
        var (from, to) = (Curve.Corners(root + "!")[0], Curve.Corners(string.Join("! ", tips) + "!"));
        // The edge dips between two tips: their midpoint is pulled 14% of the way back to the
        // root. For root 50,780 and tips 228,930 and 216,1040 the midpoint 222,985 moves to about
        // 198,956.
        string Between(int i) => P(Lerp(Lerp(to[i], to[i + 1], 0.5), from, 0.14));
        // The colour change ends a fifth beyond the last tip, so the tip isn't fully Accent: from
        // 780 to a tip at 1110 it ends at 1176.
        new Pieces(new Material(Main, Accent, from.Y, to[2].Y + (to[2].Y - from.Y) * 0.2))
            .Shape($"{root}! {P(Lerp(from, to[0], 0.5) + (4, -8))} {tips[0]}! {Between(0)} {tips[1]}! {Between(1)} {tips[2]}!", 4)
            .Folds([.. Enumerable.Range(1, 5).Select(i => $"{root},0 {P(Lerp(from, Rim(i), 0.6))},1.4 {P(Rim(i))},0")])
            .Draw(s, 4);

        // Places 1 to 5 run along the line through the tips in thirds. Place 3 is the middle tip
        // itself, while 0 and 6 would be the outer tips, where the web already has its edges.
        Spot Rim(int i) => i < 3 ? Lerp(to[0], to[1], i / 3.0) : Lerp(to[1], to[2], i / 3.0 - 1);
    }

    /// <summary>Its hinge is at 0,0.</summary>
    static void Scallop(Sketch s, Ramp ramp) => new Pieces(ramp)
        .Shape("0,2! " + Curve.Scallops(string.Join(' ', Enumerable.Range(0, 6)
        .Select(i => P(Polar(i is 0 or 5 ? 46 : 58, -45 + i * 18)))), 0.3), 4)
        .Folds([.. Enumerable.Range(1, 4).Select(i => $"0,0,0 {P(Polar(58, -45 + i * 18))},2")]).Draw(s, 4.4);
}
