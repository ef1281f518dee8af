/*
 * Builds a drawing for each combination of resting mood, kind and state, 6 x 4 x 8 = 192 in all. A
 * state turns the resting arch of each side into the arch to draw, Brow draws it, and spectacles
 * or a mask follow on top. Cast cuts a name at its last hyphen to drop the state, so the names of
 * states must hold none. Static fields are set in the order in which they stand, so the arches
 * must come before Moods, and all the tables before Parts.
 */
namespace Nivra.Content;

/// <summary>
/// Brows in each state, named for the mood in which they rest: MOOD-STATE, or MOOD.KIND-STATE with what is worn over them.
/// </summary>
static class Brows
{
    /// <summary>How high a brow lies at the nose, in its middle and at the temple.</summary>
    readonly record struct Arch(double Inner, double Middle, double Outer)
    {
        /// <summary>
        /// Heights count downwards, so adding lowers a brow and a negative amount raises it.
        /// </summary>
        public Arch Lowered(double by) => new(Inner + by, Middle + by, Outer + by);
    }

    static readonly Arch Calm = new(87, 83, 88), Glad = new(83, 78, 85), Stern = new(94, 87, 83);

    static readonly Dictionary<string, (Arch Left, Arch Right)> Moods = new()
    {
        ["calm"] = (Calm, Calm),
        ["glad"] = (Glad, Glad),
        ["soft"] = (new(85, 85, 92), new(85, 85, 92)),
        ["worried"] = (new(80, 86, 92), new(80, 86, 92)),
        ["stern"] = (Stern, Stern),
        ["arch"] = (new(93, 88, 87), new(84, 77, 82)),
    };

    /// <summary>
    /// The first three start from the mood; the others ignore it and set both brows alike. Stern
    /// brows closed lie at 96, 89 and 85, but happy ones at 82, 77 and 84 whatever the mood.
    /// </summary>
    static readonly Dictionary<string, Func<Arch, Arch>> States = new()
    {
        ["open"] = rest => rest,
        ["half"] = rest => rest.Lowered(1),
        ["closed"] = rest => rest.Lowered(2),
        ["happy"] = _ => Glad.Lowered(-1),
        ["angry"] = _ => new(98, 87, 80),
        ["sad"] = _ => new(77, 87, 94),
        ["hurt"] = _ => new(86, 93, 98),
        ["wide"] = _ => Glad.Lowered(-6),
    };

    /// <summary>
    /// The empty name gives plain MOOD-STATE.
    /// </summary>
    static readonly (string Name, double Thick, Action<Sketch>? Over)[] Kinds =
        [("", 3, null), (".bold", 4.8, null), (".spectacled", 3, Spectacles), (".masked", 3, Mask)];

    public static readonly Dictionary<string, Action<Sketch>> Parts = (
        from mood in Moods
        from kind in Kinds
        from state in States
        select (Name: $"{mood.Key}{kind.Name}-{state.Key}", Draw: (Action<Sketch>)(s =>
        {
            Brow(s, state.Value(mood.Value.Left), -1, kind.Thick);
            Brow(s, state.Value(mood.Value.Right), 1, kind.Thick);
            kind.Over?.Invoke(s);
        }))).ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>
    /// Mirrored by the sign of side. The stroke is 0.6 of its thickness at the nose, full in the
    /// middle and runs out at the temple.
    /// </summary>
    static void Brow(Sketch s, Arch arch, int side, double thick) => s.Fill(
        Curve.Strand($"{16 * side},{arch.Inner},{thick * 0.6} {34 * side},{arch.Middle},{thick} {53 * side},{arch.Outer},0"),
        Palette.Hair.Line, 0.9);

    /// <summary>Half a mask, over her right eye.</summary>
    static void Mask(Sketch s)
    {
        var mask = Curve.Closed("4,92! -12,96 -34,86 -58,88 -74,76! -72,108 -66,136 -46,146 -22,144 -6,128!");
        var hole = "M-12 126Q-16 104-34 104Q-52 104-62 110Q-56 138-34 138Q-18 138-12 126Z";
        // Both outlines form one path, and the even-odd rule leaves the part inside both empty, so
        // the eye shows through.
        s.Fill(mask + hole, Palette.Main.Ground, rule: "evenodd");
        s.Line(mask, Ink, 2.8);
        s.Line(hole, Palette.Metal.Ground, 2.4);
        s.Fill(Curve.Strand("-66,92,0 -50,98,3 -30,96,0"), Palette.Accent.Ground);
    }

    static void Spectacles(Sketch s)
    {
        foreach (var side in (int[])[1, -1])
        {
            // Two half arcs make the lens, 48 wide and 46 high around 32 to either side, so the
            // inner rims lie at -8 and 8, where the bridge ends.
            var lens = $"M{side * 32 - 24} 120A24 23 0 1 1 {side * 32 + 24} 120A24 23 0 1 1 {side * 32 - 24} 120Z";
            s.Fill(lens, "#ffffff", 0.1);
            s.Line(lens, Ink, 4.4);
            // The narrower metal leaves 1.2 of ink on either side.
            s.Line(lens, Palette.Metal.Ground, 2);
            // Not mirrored: the glint sits on the left of both lenses.
            s.Fill(Curve.Strand($"{side * 32 - 17},112,0 {side * 32 - 13},105,3 {side * 32 - 5},101,0"), "#ffffff", 0.8);
        }
        s.Line("M-8 117Q0 112 8 117", Ink, 4.4);
        s.Line("M-8 117Q0 112 8 117", Palette.Metal.Ground, 2);
    }
}
