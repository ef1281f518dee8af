/*
 * Describes the particles of the summon screens. The styles without a grade are single shared
 * objects, so a change to one shows wherever it is used. Burst and Rising make a new style at each
 * call, scaled by the grade and coloured by Hues; a result card bursts as it turns, and Rising(2)
 * drifts behind the results.
 */
namespace Nivra.Game;

/// <summary>What flies about while the stars answer.</summary>
static class SummonSparks
{
    /// <summary>
    /// White and four more colours, for grades from 4 up.
    /// </summary>
    static readonly Color[] rainbow = [Color.White, .. "ff8ad8 ffe27a 6ff0c8 70b8ff".Split(' ').Select(hex => Colors.Read(hex))];

    public static readonly ParticleStyle Trail = new()
    {
        Sprite = "effects/spark", Rate = 50, Life = (.4f, .9f), Speed = (20, 90), Size = (14, 36), Shape = SpawnShape.Circle,
    };

    /// <summary>
    /// Transparent at both ends of Colors, so that a comet fades in and out instead of popping.
    /// </summary>
    public static readonly ParticleStyle Comets = new()
    {
        Sprite = "summon/comet", Burst = 3, Rate = 12, Shape = SpawnShape.Box,
        Life = (.5f, .8f), Speed = (700, 1100), Angle = 215, Turn = 215, Size = (160, 380),
        Growth = [1], Colors = [Color.Transparent, Color.White, Color.White, Color.Transparent],
    };

    /// <summary>
    /// Outward with a negative speed draws the streaks from the ring to its middle: 1500 * .34
    /// makes a way of 510.
    /// </summary>
    public static readonly ParticleStyle Gathering = new()
    {
        Sprite = "effects/streak", Burst = 20, Rate = 70, Duration = .35f,
        Shape = SpawnShape.Ring, Outward = true, Life = .34f, Speed = -1500, Size = (50, 110),
        Stretch = .04f, Growth = [1, .5f], Colors = [Color.Transparent, Color.White, Color.White],
    };

    public static readonly ParticleStyle Feathers = new()
    {
        Sprite = "effects/feather", Rate = 3, Head = 4, Shape = SpawnShape.Box, Life = (3, 5), Speed = (50, 120),
        Angle = (235, 300), Size = (20, 38), Turn = (0, 360), Spin = (-70, 70), Growth = [1], Glow = false,
        Colors = [Color.Transparent, Color.White, Color.White, Color.White, Color.Transparent],
    };

    /// <summary>More and farther with each grade.</summary>
    public static ParticleStyle Burst(int grade) => new()
    {
        Sprite = "effects/spark", Burst = 6 * grade * grade + 4, Life = (.7f, 1.7f), Speed = (90 * grade, 400 * grade),
        Drag = .92f, Gravity = new(0, -120), Size = (20, 36 + 12 * grade), Growth = [.6f, 1, .5f, .9f, 0], Colors = Hues(grade),
    };

    /// <summary>
    /// Grade 2 gives a rate of 10, speeds from 40 to 130 and sizes from 14 to 40. The angles stay
    /// within 6 degrees of 90, so the sparks climb almost straight.
    /// </summary>
    public static ParticleStyle Rising(int grade) => new()
    {
        Sprite = "effects/spark", Rate = 5 * grade, Head = 2, Shape = SpawnShape.Box,
        Life = (1.4f, 2.8f), Speed = (40, 70 + 30 * grade), Angle = (84, 96),
        Size = (14, 30 + 5 * grade), Growth = [0, 1, .5f, 1, 0], Colors = Hues(grade),
    };

    static Color[] Hues(int grade) => grade >= 4 ? rainbow : [Color.White, Tints.Grade(grade), Tints.Grade(grade)];
}
