/*
 * Holds one row of colours, sound and extra stamps for each element, and gives them out by
 * PROPERTY. Stamps name only an Ink; Of(Ink) turns it into this row's colour, so one look serves
 * all elements. The rows are built once, from the small stamp makers below them.
 */
namespace Nivra.Game;

/// <summary>What an element adds to every look: its colours, what flies off its blows, and their sound.</summary>
/// <param name="Sign">The picture that stands for all of its strength.</param>
public sealed record ElementLook(string Bright, string Base, string Deep, string Sound, string Sign, params Stamp[] Hit)
{
    /// <summary>
    /// Read once, when a row is built. A with-copy that changes Bright, Base or Deep would keep the
    /// old colours, since copying a record doesn't run its initialisers again.
    /// </summary>
    readonly Color bright = Colors.Read(Bright), usual = Colors.Read(Base), deep = Colors.Read(Deep);

    /// <summary>
    /// The place of a row is the number of its PROPERTY, so the order must follow that enum: 1 gets
    /// the row with hit_fire. The first row passes no stamps, which leaves Hit empty, not null.
    /// </summary>
    static readonly ElementLook[] all =
    [
        new("ffffff", "c9d2ff", "5560a8", "hit", "effects/halo"),
        new("ffe39a", "ff5a2a", "8a1f1a", "hit_fire", "effects/blaze", Afterglow,
            Bits("flame", 8, .75f, (44, 92)) with
            {
                Speed = (30, 190), Lift = 380, Upright = true, Angle = (-80, 80), Turn = (-20, 20), Spread = 90, To = .25f,
            },
            Sparks with { Lift = 260 }),
        new("dff6ff", "2f9dff", "1c4aa0", "hit_water", "effects/geyser", Afterglow,
            Bits("drop", 10, .6f, (24, 52)) with
            {
                Speed = (260, 560), Lift = -1500, Upright = true, Angle = (-65, 65), To = .4f,
            },
            new(StampPlace.Target, "effects/ring", .5f)
            {
                Count = 2, Delay = (0, .14f), Size = (200, 300), From = .2f, Wide = 1.25f, Upright = true, Opacity = .5f,
            }),
        new("dcffe9", "14d98a", "0c6a5a", "hit_wind", "effects/whirl", Afterglow,
            Bits("leaf", 7, .85f, (30, 58)) with { Speed = (180, 520), Drag = .93f, Spin = (-600, 600), To = .4f },
            Bits("petal", 5, .95f, (22, 40)) with { Speed = (140, 460), Drag = .93f, Spin = (-400, 400), To = .5f },
            new(StampPlace.Target, "effects/slash", .4f)
            {
                Count = 3, Size = (150, 250), Wide = .6f, Turn = (0, 360),
                Spin = 500, From = .6f, Shift = new(30, 0), Opacity = .6f,
            }),
        new("fffad0", "ffc928", "a8761c", "hit_light", "effects/halo", Afterglow,
            Bits("star", 8, .7f, (26, 60)) with { Speed = (200, 500), Drag = .94f, Spin = (-300, 300), To = .3f },
            new(StampPlace.Target, "effects/ray", .45f)
            {
                Size = 460, Wide = .22f, Upright = true, Turn = (-6, 6), Opacity = .5f,
            }),
        new("ecd2ff", "9a3cff", "3c1478", "hit_dark", "effects/eclipse", Afterglow with { Ink = Ink.Deep, Opacity = 1 },
            new(StampPlace.Target, "effects/smoke", .6f)
            {
                Count = 5, Size = (80, 130), Spread = 60, Speed = (20, 90),
                Spin = (-90, 90), Ink = Ink.Deep, Solid = true, Opacity = .6f,
            },
            Bits("wisp", 7, .8f, (34, 70)) with { Speed = (60, 260), Drag = .9f, Spin = (-420, -200), To = .3f }),
    ];

    /// <summary>
    /// A property, not a field: a static field written below the table would still be null while
    /// the rows are built.
    /// </summary>
    static Stamp Afterglow => new(StampPlace.Target, "shine/glow", .6f) { Size = 540, From = .9f, Below = true };

    /// <summary>
    /// Stretch adds .05 of the speed to each half of the streak: 20 pixels at 400 a second. A Drag
    /// of .9 leaves a tenth of the speed after one second.
    /// </summary>
    static Stamp Sparks => new(StampPlace.Target, "effects/streak", .5f)
    {
        Count = 8, Size = (5, 9), Wide = 2, Spread = 90, From = 1, To = .2f,
        Speed = (160, 460), Drag = .9f, Stretch = .05f, Ink = Ink.Bright,
    };

    /// <summary>The sign, rising around whom a great skill hits.</summary>
    public Stamp Crown { get; } = new(StampPlace.Target, Sign, .62f)
    {
        Size = 560, Wide = .8f, From = .6f, To = 1.05f, Shift = new(0, 56),
        Upright = true, Ink = Ink.White, Solid = true, Below = true,
    };

    /// <summary>
    /// Throws for a number outside the six rows.
    /// </summary>
    public static ElementLook Of(PROPERTY element) => all[(int)element];

    /// <summary>
    /// White, and any value without an arm, gives plain white.
    /// </summary>
    public Color Of(Ink ink) => ink switch { Ink.Bright => bright, Ink.Element => usual, Ink.Deep => deep, _ => Color.White };

    /// <summary>
    /// Common start for small flying things; rows override what differs, as flame does with Spread
    /// 90 instead of 80.
    /// </summary>
    static Stamp Bits(string sprite, int count, float life, Between size) => new(StampPlace.Target, $"effects/{sprite}", life)
    {
        Count = count, Size = size, From = .8f, Spread = 80, Delay = .04f, Turn = (0, 360), Ink = Ink.White, Solid = true,
    };
}
