namespace Nivra.Game;

/// <summary>What an element adds to every look: its colours, what flies off its blows, and their sound.</summary>
public sealed record ElementLook(string Bright, string Base, string Deep, string Sound, params Stamp[] Hit)
{
    readonly Color bright = Colors.Read(Bright), usual = Colors.Read(Base), deep = Colors.Read(Deep);

    static readonly ElementLook[] all =
    [
        new("ffffff", "c9d2ff", "5560a8", "hit"),
        new("ffe9a0", "ff6d45", "8a1f1a", "hit_fire",
            Bits("flame", 6, .55f, (26, 58)) with { Speed = (60, 240), Lift = 420, Upright = true, Angle = (-70, 70), Turn = (-20, 20) }),
        new("e6faff", "55c1ff", "1c4aa0", "hit_water",
            Bits("drop", 9, .5f, (16, 38)) with { Speed = (180, 420), Lift = -1300, Upright = true, Angle = (-60, 60) }),
        new("eafff2", "2fe6a0", "0c6a5a", "hit_wind",
            Bits("leaf", 7, .7f, (20, 40)) with { Speed = (140, 420), Drag = .9f, Spin = (-500, 500) }),
        new("fffbe0", "ffe055", "a8761c", "hit_light",
            Bits("star", 7, .6f, (16, 40)) with { Speed = (140, 380), Drag = .9f, Spin = (-300, 300) }),
        new("f0dcff", "ad55ff", "3c1478", "hit_dark",
            Bits("wisp", 6, .65f, (22, 50)) with { Speed = (80, 300), Drag = .9f, Spin = (-420, -200) }),
    ];

    public static ElementLook Of(PROPERTY element) => all[(int)element];

    public Color Of(Ink ink) => ink switch { Ink.Bright => bright, Ink.Element => usual, Ink.Deep => deep, _ => Color.White };

    static Stamp Bits(string sprite, int count, float life, Between size) => new(StampPlace.Target, $"effects/{sprite}", life)
    {
        Count = count, Size = size, From = .6f, To = .7f, Spread = 40, Turn = (0, 360), Ink = Ink.White, Solid = true,
    };
}
