/*
 * Chooses the particles for a map by theme number or by element. Most elements borrow the style of
 * a theme, while dark has one of its own. Lights builds the drifting kind from two colours, a rate
 * and a pull; the fourth and seventh themes are written out because their shape of motion differs.
 */
namespace Nivra.Game;

/// <summary>What floats in the air above the map of each theme, and around the tower of each element.</summary>
static class MapAir
{
    public static readonly ParticleStyle Festival = Lights("ffd98a", "ff8fc0", 12, up: 16);

    /// <summary>
    /// The order is the theme number less one. The elements also pick from it by number, so moving
    /// an entry changes their air too.
    /// </summary>
    static readonly ParticleStyle[] themes =
    [
        Lights("ffd98a", "ffb45c", 9, up: 14),
        Lights("e9ffb0", "9be07a", 12, up: 6),
        Lights("ffb070", "ff5a3c", 16, up: 44),
        new()
        {
            Sprite = "shine/glow", Rate = 16, Shape = SpawnShape.Box, Area = new(900, 1300), Life = (5, 9), Speed = (26, 60),
            Angle = (250, 290), Size = (6, 18), Growth = [.7f, 1, 1, .7f], Head = 6,
            Colors = [Color.Transparent, Color.White.Fade(.8f), Color.White.Fade(.8f), Color.Transparent],
        },
        Lights("fff3c4", "7fe8e0", 12, up: 3),
        Lights("ffffff", "bfe4ff", 12, up: -8),
        new()
        {
            Sprite = "shine/glow", Rate = 70, Shape = SpawnShape.Box, Area = new(1000, 1400), Life = (.5f, .9f),
            Speed = (900, 1200), Angle = (256, 260), Size = 3, Growth = [1, 1], Stretch = .02f, Head = 1,
            Colors = [Color.White.Fade(.25f), Color.White.Fade(.25f)],
        },
        Lights("ffe9b0", "ffb6d0", 20, up: 20),
    ];

    /// <summary>
    /// Themes count from 1 and start over after the last: 9 gives (9 - 1) % 8 = 0, the first style
    /// again. Theme 0 would give -1, which throws.
    /// </summary>
    public static ParticleStyle Of(int theme) => themes[(theme - 1) % themes.Length];

    public static ParticleStyle Of(PROPERTY element) => element switch
    {
        PROPERTY.FIRE => Of(3),
        PROPERTY.WATER => Of(7),
        PROPERTY.WIND => Of(2),
        PROPERTY.DARK => Lights("c9a0ff", "7a3cff", 16, up: -12),
        _ => Of(8),
    };

    /// <summary>Small lights that drift and fade.</summary>
    static ParticleStyle Lights(string color, string late, float rate, float up) => new()
    {
        Sprite = "shine/glow", Rate = rate, Shape = SpawnShape.Box, Area = new(760, 1100), Life = (3, 7), Speed = (4, 22),
        Gravity = new(0, up / 4), Size = (8, 30), Growth = [.4f, 1, .8f, .3f], Head = 6,
        Colors = [Color.Transparent, Colors.Read(color), Colors.Read(late), Color.Transparent],
    };
}
