/*
 * Draws rope wound about the body and the lantern that goes with it, paired under one key in
 * Parts. FerryRope builds strands, coil and lashing from calls to Rope, which lays a cord and then
 * marks its twist.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>Ropes, ribbons and whatever else somebody has wound around herself.</summary>
static class Cordage
{
    static readonly Ramp Hemp = Ramp.Of("#e0b878");

    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["ferry-rope"] = new(FerryRope, FerryLantern),
    };

    /// <summary>Over one shoulder, its coil on the other hip.</summary>
    static void FerryRope(Sketch s)
    {
        // The second strand starts 12 to the left and 12 lower, but both end at -66,540, where the
        // coil hides the join.
        foreach (var by in (int[])[0, 12]) Rope(s, $"{56 - by},{296 + by} 10,{390 + by} {-40 - by / 2},480 -66,540", 11);
        foreach (var (x, turn) in ((int, int)[])[(-78, 10), (-92, -8), (-84, 2)])
            s.At(x, 590, 1, turn, () => Rope(s, "0,-62 34,-40 40,8 22,54 -6,64 -34,44 -42,-4 -28,-46 2,-62", 11));
        // Three turns, 10 wide and 9 apart, overlap without a gap and tie the coil at its top.
        s.At(-82, 532, 1, 14, () => { for (var i = 0; i < 3; i++) Rope(s, $"-22,{i * 9} 0,{i * 9 + 5} 22,{i * 9}", 10); });
    }

    /// <summary>The ferry's lamp leans over her shoulder.</summary>
    static void FerryLantern(Sketch s)
    {
        s.Rod("M20 520C60 420 110 260 120 150Q126 96 168 104Q186 110 186 136", Ramp.Of("#8a5a3c"), 9);
        s.At(186, 140, 1.25, () => Weapons.Lantern(s, 0, 0, 1));
    }

    public static void Rope(Sketch s, string line, double width)
    {
        s.Rod(Curve.Open(line), Hemp, width);
        // One slanted mark for each 9 units of length, rounded down: a line of 100 gets 11. The
        // marks grow with the width, their spacing doesn't.
        s.Along(line, (int)(Curve.Length(line) / 9), _ =>
            s.Line($"M{N(-width * 0.3)} {N(width * 0.34)}L{N(width * 0.3)} {N(-width * 0.34)}", Hemp.Line, 1.6));
    }
}
