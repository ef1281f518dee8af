/*
 * Turns a motion and the seconds since its start into the pose of a whole figure. Each motion has
 * a table of timed key poses; its extension methods pick the table, and the pose type eases
 * between the two keys around the given time. Nothing here keeps a clock or changes after loading,
 * so the caller supplies the time and may ask for any moment in any order.
 */
namespace Nivra.Engine;

/// <summary>
/// Small movements that every puppet knows, and three of giants, who have the room for them: a pounce that lands after one
/// second, a step back, and a fall.
/// </summary>
public enum Motion { Attack, Damage, Death, Revive, Hop, Pounce, Stagger, Collapse }

/// <summary>How a whole figure stands: away from its place by shares of its height, tilted in degrees, stretched.</summary>
readonly record struct Pose(float X = 0, float Y = 0, float Tilt = 0, float Wide = 1, float Tall = 1)
{
    /// <summary>
    /// The 0 matters: new() would skip the constructor's defaults and give a zeroed pose, with Wide
    /// and Tall at 0 instead of 1.
    /// </summary>
    public static readonly Pose Rest = new(0);

    static Pose Between(Pose a, Pose b, float t) => new(Mix(a.X, b.X, t), Mix(a.Y, b.Y, t), Mix(a.Tilt, b.Tilt, t),
        Mix(a.Wide, b.Wide, t), Mix(a.Tall, b.Tall, t));

    static float Mix(float a, float b, float t) => a + (b - a) * t;

    /// <summary>The pose between the last key that has passed and the next one.</summary>
    public static Pose At(ReadOnlySpan<(float Time, Pose Pose)> keys, float time)
    {
        // An unwritten key at time 0, so each motion sets out from rest.
        var from = (Time: 0f, Pose: Rest);
        foreach (var key in keys)
        {
            // For hop at .19 the keys are .1 and .28, so the share is .09 / .18 = .5, and Y is
            // halfway from 0 to .05. A time equal to a key's moves on to the next pair, which also
            // keeps the divisor above 0.
            if (time < key.Time)
                return Between(from.Pose, key.Pose, Ease.InOutQuad.At((time - from.Time) / (key.Time - from.Time)));
            from = key;
        }
        // After the last key its pose stays; without keys this is Rest.
        return from.Pose;
    }
}

public static class Motions
{
    /// <summary>
    /// Times are seconds from the start and must rise within a table. Death and collapse don't end
    /// at rest, so the figure stays down. Revive has a key at .001 to be tilted and squashed almost
    /// at once, as the blend begins at rest.
    /// </summary>
    static readonly (float, Pose)[]
        attack =
        [
            (.14f, new(Y: -.01f, Tilt: 4, Wide: 1.05f, Tall: .94f)), (.26f, new(Y: .07f, Tilt: -7, Wide: 1.04f, Tall: 1.1f)),
            (.36f, new(Y: .06f, Tilt: -6, Wide: 1.06f, Tall: 1.06f)), (.6f, Pose.Rest),
        ],
        damage =
        [
            (.05f, new(X: -.025f, Tilt: 5, Wide: 1.03f, Tall: .95f)), (.12f, new(X: .02f, Tilt: -3)),
            (.19f, new(X: -.012f, Tilt: 2)), (.4f, Pose.Rest),
        ],
        death = [(.15f, new(Y: .015f, Tilt: -3, Tall: 1.03f)), (.8f, new(Y: -.03f, Tilt: 10, Wide: 1.05f, Tall: .86f))],
        revive =
        [
            (.001f, new(Tilt: 10, Wide: 1.05f, Tall: .86f)), (.5f, new(Y: .03f, Tall: 1.06f, Wide: .97f)), (.8f, Pose.Rest),
        ],
        hop =
        [
            (.1f, new(Wide: 1.05f, Tall: .93f)), (.28f, new(Y: .05f, Wide: .97f, Tall: 1.05f)),
            (.44f, new(Wide: 1.04f, Tall: .95f)), (.6f, Pose.Rest),
        ],
        pounce =
        [
            (.4f, new(Wide: 1.1f, Tall: .8f)), (.66f, new(Wide: 1.12f, Tall: .77f)), (1, new(Y: .05f, Wide: .96f, Tall: 1.1f)),
            (1.14f, new(Wide: 1.08f, Tall: .92f)), (1.7f, Pose.Rest),
        ],
        stagger =
        [
            (.09f, new(Y: .07f, Tilt: -9, Wide: .95f, Tall: .95f)), (.2f, new(Y: .05f, Tilt: -7, Wide: .96f, Tall: .9f)),
            (.5f, new(Y: .045f, Tilt: -5, Wide: .97f, Tall: .93f)), (.85f, Pose.Rest),
        ],
        collapse =
        [
            (.14f, new(Y: .04f, Tilt: -6, Tall: 1.05f)), (.38f, new(Tilt: 5, Wide: 1.06f, Tall: .84f)),
            (.66f, new(X: .06f, Y: -.02f, Tilt: 30, Wide: 1.05f, Tall: .78f)),
            (.75f, new(X: .06f, Tilt: 27, Wide: 1.03f, Tall: .8f)),
            (1.2f, new(X: .06f, Y: -.02f, Tilt: 30, Wide: 1.05f, Tall: .76f)),
        ];

    /// <summary>
    /// Hop has no arm of its own: it and any motion not listed here land in the default.
    /// </summary>
    static (float Time, Pose)[] Keys(Motion motion) => motion switch
    {
        Motion.Attack => attack,
        Motion.Damage => damage,
        Motion.Death => death,
        Motion.Revive => revive,
        Motion.Pounce => pounce,
        Motion.Stagger => stagger,
        Motion.Collapse => collapse,
        _ => hop,
    };

    /// <summary>
    /// The last key's time, .6 for hop, so a table must not be empty.
    /// </summary>
    public static float Seconds(this Motion motion) => Keys(motion)[^1].Time;
    internal static Pose At(this Motion motion, float time) => Pose.At(Keys(motion), time);
}
