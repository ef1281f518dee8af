/*
 * Draws pairs of wings by name from Parts. Each entry hands Both a drawing of the right wing,
 * which it runs twice, once mirrored. Feathers builds the feathered kinds from long feathers up to
 * short coverts, with size and ramps setting them apart; stone has shapes of its own.
 */
namespace Nivra.Content;

/// <summary>Wings behind everything, drawn for the right side and mirrored.</summary>
static class Wings
{
    /// <summary>
    /// The upper edge of the wing, from root to tip, on which the coverts are rooted.
    /// </summary>
    const string Bow = "6,34 60,-42 116,-100 184,-146";

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["angel"] = s => Both(s, () => Feathers(s, 1, Palette.Main, Palette.Main, Palette.Accent)),
        ["swan"] = s => Both(s, () => Feathers(s, 1, Palette.Main, Palette.Main, Palette.Tips)),
        ["owl"] = s => Both(s, () => Feathers(s, 0.66, Palette.Hair, Palette.Second, Palette.Tips)),
        ["stone"] = s => Both(s, () =>
        {
            new Pieces(new Material(Palette.Second, Palette.Accent, 60, 460))
                .Shape("20,360! 90,260 196,140! 290,190 330,300! 296,288 268,300! 270,346 254,396! 226,374 198,378! 190,420 " +
                "164,456! 146,424 120,414! 80,420 40,430!", 8).Draw(s);
            // The three ribs start at one joint, 196,144, and end at corners of the skin, so they
            // must move with it.
            new Pieces(Palette.Main).Lock("196,144,12 276,190,9 330,300,0").Lock("196,144,12 244,260,9 254,396,0")
                .Lock("196,144,12 188,300,9 164,456,0")
                .Lock("24,366,26 110,270,20 194,146,18 200,112,12 184,88,0", 0.2, 0.7, 5).Draw(s);
        }),
    };

    static void Both(Sketch s, Action right)
    {
        // Read from right to left: mirror, turn by 4 degrees about 0,360, then lower by 20. The
        // slight turn keeps the pair from matching exactly.
        s.Group("translate(0 20) rotate(-4 0 360) scale(-1 1)", right);
        s.At(0, 20, right);
    }

    static void Feathers(Sketch s, double size, Ramp near, Ramp far, Ramp tips) => s.At(20, 350, size, () =>
    {
        Material Flow(Ramp ramp) => new(ramp, tips, -160, 260);
        // The long feathers fan out from the bow of the wing, then two rows of shorter ones cover their roots.
        var wing = new Pieces(Flow(far));
        Spot[] ends = [(96, 236), (140, 224), (184, 200), (222, 166), (252, 122), (274, 70), (286, 12),
            (286, -50), (272, -116)];
        // Nine ends, so i / 8.0 runs from 0 to 1; adding an end means changing the divisor too. A
        // whole 8 would round down to 0.
        for (var i = 0; i < ends.Length; i++)
        {
            var (x, y) = ends[i];
            var (rx, ry) = Curve.Along("20,40 70,-30 120,-90 190,-140", i / 8.0);
            wing.Lock($"{N(rx)},{N(ry)},20 {N(rx + (x - rx) * 0.5 + 10)},{N(ry + (y - ry) * 0.5 - 8)},42 " +
                $"{N(rx + (x - rx) * 0.86 + 6)},{N(ry + (y - ry) * 0.86)},30 {x},{y},0", 0.45, 0.85, 6);
        }
        for (var i = 0; i < 7; i++)
        {
            var (rx, ry) = Curve.Along("10,30 66,-40 120,-96 196,-146", i / 6.0);
            // Angles fall from 72 degrees, steeply down, to -12, slightly up.
            var angle = (72 - i * 14) * Math.PI / 180;
            wing.Lock($"{N(rx)},{N(ry)},18 {N(rx + Math.Cos(angle) * 52)},{N(ry + Math.Sin(angle) * 52)},32 " +
                $"{N(rx + Math.Cos(angle) * 100)},{N(ry + Math.Sin(angle) * 100)},0", 0.3, 0.7, 5);
        }
        wing.Draw(s);
        var coverts = new Pieces(near);
        // Laid from the tip inwards, so the order of overlap runs towards the body.
        for (var i = 9; i >= 0; i--)
        {
            var (x, y) = Curve.Along(Bow, i / 9.0);
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(66 - i * 10));
            coverts.Lock($"{N(x)},{N(y)},14 {N(x + cos * 34)},{N(y + sin * 34)},30 {N(x + cos * 66)},{N(y + sin * 66)},0",
                shade: 4);
        }
        coverts.Lock("4,36,26 58,-44,28 116,-104,24 186,-150,16 250,-176,0", 0.2, 0.8, 5).Draw(s, 4.4);
    });
}
