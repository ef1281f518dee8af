/*
 * Holds a fixed table of particle styles and hands one out by number. A few base styles come
 * first, and most table entries are one of these or a copy with some values changed. Splendour
 * builds the styles behind bosses, which differ in sprite and turning, and Fading makes the
 * colours for them all. Everything is built once, when the class is first used, and then shared by
 * whoever asks.
 */
namespace Nivra.Game;

/// <summary>What drifts through places, and behind costumes and bosses, by the number that their tables give.</summary>
static class Air
{
    /// <summary>
    /// Static fields are set in the order they are written, so motes must stay ahead of the styles
    /// copied from it, and all of them ahead of places. A copy made by "with" is shallow: embers
    /// uses the very Growth array of motes, so writing into one would change both.
    /// </summary>
    static readonly ParticleStyle
        motes = new()
        {
            Sprite = "shine/glow", Rate = 5, Head = 6, Shape = SpawnShape.Box, Life = (4, 7), Speed = (6, 26), Size = (14, 34),
            Growth = [.3f, 1, .6f, 1, .3f], Colors = Fading("ffe08a", .8f),
        },
        embers = motes with
        {
            Rate = 12, Life = (2, 4), Speed = (40, 130), Angle = (70, 110), Size = (6, 18), Colors = Fading("ff9a4a", 1),
        },
        leaves = new()
        {
            Sprite = "effects/leaf", Rate = 2.2f, Head = 8, Shape = SpawnShape.Box,
            Life = (5, 8), Speed = (40, 90), Angle = (235, 265), Size = (18, 34), Growth = [1, 1],
            Colors = Fading("ffffff", .8f), Turn = (0, 360), Spin = (-60, 60), Glow = false,
        },
        snow = motes with
        {
            Rate = 22, Life = (5, 9), Speed = (50, 110), Angle = (255, 285),
            Size = (6, 16), Growth = [1, 1], Colors = Fading("ffffff", .9f),
        },
        sand = new()
        {
            Sprite = "effects/streak", Rate = 9, Head = 3, Shape = SpawnShape.Box, Life = (1.2f, 2.2f), Speed = (260, 620),
            Angle = (-6, 4), Size = (16, 60), Growth = [1, 1], Colors = Fading("ffe3b0", .5f), Stretch = .05f,
        },
        mist = new()
        {
            Sprite = "shine/glow", Rate = .8f, Head = 12, Shape = SpawnShape.Box, Life = (9, 14), Speed = (14, 40),
            Angle = (-10, 10), Size = (300, 520), Growth = [1, 1], Colors = Fading("ffffff", .16f),
        },
        twinkle = motes with
        {
            Sprite = "effects/spark", Rate = 6, Life = (1.2f, 2.6f), Speed = (0, 8),
            Size = (10, 34), Growth = [0, 1, 0], Colors = Fading("e6eaff", 1),
        };

    /// <summary>
    /// Numbers that name the same style, such as 3 and 31, share one instance. A number written
    /// twice would not fail: the later entry would silently replace the earlier. Entry 73 turns the
    /// leaves' angle of 235 to 265 into 80 to 100, so hearts drift roughly the opposite way, and it
    /// limits Turn and stops Spin to keep them nearly upright.
    /// </summary>
    static readonly Dictionary<int, ParticleStyle> places = new()
    {
        [1] = motes, [2] = leaves, [3] = embers, [4] = snow, [5] = sand, [6] = mist,
        [7] = motes with { Colors = Fading("b28aff", .8f) },
        [8] = twinkle,
        [31] = embers,
        [32] = motes with { Angle = (80, 100), Speed = (30, 70), Colors = Fading("8ad6ff", .7f) },
        [33] = leaves,
        [34] = twinkle with { Colors = Fading("ffe9a0", 1) },
        [35] = motes with { Colors = Fading("a060ff", .9f) },
        [51] = twinkle with { Rate = 12, Colors = Fading("ffb0d0", 1) },
        [1001] = embers with { Colors = Fading("ffd766", .9f) },

        // Behind bosses, by element.
        [61] = Splendour("flame"), [62] = Splendour("drop"),
        [63] = Splendour("leaf") with { Turn = (0, 360), Spin = (-120, 120) },
        [64] = Splendour("star") with { Spin = (-90, 90) }, [65] = Splendour("wisp") with { Spin = (-240, -120) },

        // Behind costumes.
        [71] = leaves with { Sprite = "effects/petal", Rate = 7, Size = (28, 52) },
        [72] = leaves with { Sprite = "effects/feather", Rate = 4, Size = (36, 60), Speed = (30, 60) },
        [73] = leaves with { Sprite = "effects/heart", Rate = 5, Size = (28, 52), Angle = (80, 100), Turn = (-20, 20), Spin = 0 },
    };

    public static ParticleStyle? Of(int number) => places.GetValueOrDefault(number);

    /// <summary>In the measures of a card, which a boss enlarges.</summary>
    static ParticleStyle Splendour(string sprite) => new()
    {
        Sprite = $"effects/{sprite}", Rate = 14, Head = 3, Shape = SpawnShape.Box, Life = (1.4f, 2.4f), Speed = (16, 44),
        Angle = (70, 110), Size = (10, 24), Growth = [.3f, 1, .8f, .3f], Colors = Fading("ffffff", .9f), Glow = false,
    };

    /// <summary>
    /// Four stops of one hue: "ffe08a" with .8 gives opacities 0, .8, .8, 0, so a particle neither
    /// pops up nor vanishes abruptly. The ends keep the hue, so only the opacity changes.
    /// </summary>
    static Color[] Fading(string color, float opacity)
    {
        var hue = Colors.Read(color);
        return [hue.Fade(0), hue.Fade(opacity), hue.Fade(opacity), hue.Fade(0)];
    }
}
