/*
 * Holds, for each theme, the points where its stages stand and the particles above them. Of picks
 * a road by theme number, and Way turns the flat lists of numbers into points. Depth gives the
 * scale for a height on the canvas; RoadLine multiplies its width by it, so the line thins towards
 * the distance.
 */
namespace Nivra.Game;

/// <summary>A theme's way from its first stage, close to the eye, to its last in the distance, and what floats in its air.</summary>
/// <param name="Stages">Pixels from the middle of the canvas.</param>
sealed record Road(Vector2[] Stages, ParticleStyle Air)
{
    /// <summary>
    /// The heights between which Depth shrinks things from 1 to .7; beyond them it stays at the
    /// nearer limit. Half way, at y = 35, it gives 1 - .3 * .5 = .85. The stages below all lie
    /// inside this range.
    /// </summary>
    const float Near = -270, Far = 340;

    /// <summary>
    /// Each road has ten points, listed as x, y, x, y from the first stage to the last. The order
    /// matters, since RoadLine joins neighbours in the list.
    /// </summary>
    static readonly Road[] all =
    [
        new(Way(-190, -266, -20, -236, 160, -206, 232, -96, 92, -36, -82, -4, -214, 78, -84, 146, 92, 172, 30, 300),
            Lights("ffd98a", "ffb45c", 9, up: 14)),
        new(Way(180, -266, 16, -240, -160, -210, -232, -100, -96, -34, 80, 0, 214, 76, 96, 146, -82, 176, -20, 304),
            Lights("e9ffb0", "9be07a", 12, up: 6)),
        new(Way(-60, -268, -214, -214, -120, -116, 60, -132, 214, -92, 130, 4, -50, 16, -196, 86, -70, 160, 60, 296),
            Lights("ffb070", "ff5a3c", 16, up: 44)),
        new(Way(200, -264, 40, -222, -130, -244, -230, -132, -92, -70, 88, -56, 214, 42, 86, 108, -92, 132, -10, 300),
            new() { Sprite = "shine/glow", Rate = 16, Shape = SpawnShape.Box, Area = new(900, 1300), Life = (5, 9), Speed = (26, 60), Angle = (250, 290),
                Size = (6, 18), Growth = [.7f, 1, 1, .7f], Colors = [Color.Transparent, Color.White.Fade(.8f), Color.White.Fade(.8f), Color.Transparent], Head = 6 }),
        new(Way(-200, -262, -30, -214, 150, -242, 236, -130, 76, -78, -100, -62, -220, 34, -60, 92, 116, 122, 10, 300),
            Lights("fff3c4", "7fe8e0", 12, up: 3)),
        new(Way(60, -268, 214, -212, 112, -114, -70, -128, -220, -80, -130, 14, 50, 20, 200, 84, 70, 160, -40, 296),
            Lights("ffffff", "bfe4ff", 12, up: -8)),
        new(Way(-200, -264, -30, -240, 146, -210, 226, -100, 70, -56, -110, -36, -216, 66, -60, 120, 110, 150, 0, 300),
            new() { Sprite = "shine/glow", Rate = 70, Shape = SpawnShape.Box, Area = new(1000, 1400), Life = (.5f, .9f), Speed = (900, 1200), Angle = (256, 260),
                Size = 3, Growth = [1, 1], Stretch = .02f, Colors = [Color.White.Fade(.25f), Color.White.Fade(.25f)], Head = 1 }),
        new(Way(-150, -266, 30, -244, 200, -200, 130, -100, -50, -80, -200, -30, -90, 50, 80, 78, 156, 166, 0, 290),
            Lights("ffe9b0", "ffb6d0", 20, up: 20)),
    ];

    /// <summary>
    /// Themes count from 1 and repeat after eight: theme 10 gives index 1, the second road, while
    /// theme 0 gives -1 and throws. The shared road itself is returned, so a caller that wrote to
    /// its Stages would change it for everyone.
    /// </summary>
    public static Road Of(int theme) => all[(theme - 1) % all.Length];

    /// <summary>The size of what stands so high on the canvas: the road leads away from the eye.</summary>
    public static float Depth(float y) => 1 - .3f * Math.Clamp((y - Near) / (Far - Near), 0, 1);

    /// <summary>
    /// Pairs the numbers up, so -190, -266, -20, -236 become (-190, -266) and (-20, -236). An odd
    /// count leaves a last chunk of one, and reading at[1] then throws.
    /// </summary>
    static Vector2[] Way(params float[] places) => [.. places.Chunk(2).Select(at => new Vector2(at[0], at[1]))];

    /// <summary>Small lights that drift and fade.</summary>
    static ParticleStyle Lights(string color, string late, float rate, float up) => new()
    {
        Sprite = "shine/glow", Rate = rate, Shape = SpawnShape.Box, Area = new(760, 1100), Life = (3, 7), Speed = (4, 22), Gravity = new(0, up / 4), Size = (8, 30),
        Growth = [.4f, 1, .8f, .3f], Colors = [Color.Transparent, Colors.Read(color), Colors.Read(late), Color.Transparent], Head = 6,
    };
}
