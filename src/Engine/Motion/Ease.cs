/*
 * Turns an even share of time into an eased share of the way, for tweens, clips and glides. At
 * picks the formula by curve, and most are built from Power and Both. Each curve starts at 0 and
 * ends at 1, but OutBack and OutElastic exceed 1 in between.
 */
namespace Nivra.Engine;

public enum Ease
{
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    OutBack, OutElastic,
}

public static class Eases
{
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - Power(1 - t, 2),
        Ease.InOutQuad => Both(t, 2),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - Power(1 - t, 3),
        Ease.InOutCubic => Both(t, 3),
        Ease.InQuart => Power(t, 4),
        Ease.OutQuart => 1 - Power(1 - t, 4),
        Ease.InOutQuart => Both(t, 4),
        Ease.OutBack => 1 + 2.70158f * Power(t - 1, 3) + 1.70158f * Power(t - 1, 2),
        Ease.OutElastic => t is <= 0 or >= 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * MathF.Tau / 3) + 1,
        _ => t,
    };

    /// <summary>
    /// Two mirrored halves that meet at .5: with power 2, .25 gives .125 and .75 gives .875.
    /// </summary>
    static float Both(float t, int power) => t < .5f ? Power(2 * t, power) / 2 : 1 - Power(2 - 2 * t, power) / 2;

    static float Power(float value, int power)
    {
        var result = value;
        while (--power > 0) result *= value;
        return result;
    }
}
