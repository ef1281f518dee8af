namespace Nivra.Game;

public enum TRAIL_EFFECT_TYPE { STRAIGHT, CURVEED }

/// <summary>The way of one flight: a line, or an arc around a point that lies a little beside its middle.</summary>
public readonly record struct RandomTrailEffect(Vector2 Start, Vector2 Target, Vector2 center, TRAIL_EFFECT_TYPE m_TrailType)
{
    /// <summary>Pixels by which the centre of an arc lies aside at most.</summary>
    public const float Unit = 100;

    public static RandomTrailEffect Between(Vector2 start, Vector2 target, TRAIL_EFFECT_TYPE type)
    {
        var center = (start + target) / 2;
        if (type == TRAIL_EFFECT_TYPE.CURVEED) center.X -= (Time.Random.NextSingle() * 2 - 1) * Unit;
        return new(start, target, center, type);
    }

    /// <param name="share">0 at the start, 1 at the target.</param>
    public Vector2 At(float share)
    {
        share = Math.Clamp(share, 0, 1);
        if (m_TrailType == TRAIL_EFFECT_TYPE.STRAIGHT) return Vector2.Lerp(Start, Target, share);
        var (rise, set) = (Start - center, Target - center);
        var turn = MathF.Atan2(rise.X * set.Y - rise.Y * set.X, Vector2.Dot(rise, set));
        var (sin, cos) = MathF.SinCos(MathF.Atan2(rise.Y, rise.X) + turn * share);
        return center + new Vector2(cos, sin) * float.Lerp(rise.Length(), set.Length(), share);
    }

    /// <summary>Where it is heading, in radians.</summary>
    public float Direction(float share)
    {
        var way = At(share + .01f) - At(share - .01f);
        return MathF.Atan2(way.Y, way.X);
    }
}
