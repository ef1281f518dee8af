namespace Nivra.Game;

/// <summary>Where a stamp lies, and with it when it comes.</summary>
public enum StampPlace
{
    /// <summary>At who acts, from the beginning.</summary>
    Caster,
    /// <summary>Flies to the target.</summary>
    Flying,
    /// <summary>Strewn along the way that a flight takes, each when the flight passes.</summary>
    Along,
    /// <summary>From who acts to the target, when the blow lands.</summary>
    Beam,
    /// <summary>At the target, when the blow lands.</summary>
    Target,
}

/// <summary>The colours of an element that a stamp takes.</summary>
public enum Ink { White, Bright, Element, Deep }

/// <summary>
/// One picture of an effect, or many alike. Lengths in canvas pixels, times in seconds; angles in degrees, counter-clockwise,
/// where 0 is the direction of the blow.
/// </summary>
public sealed record Stamp(StampPlace Place, string Sprite, float Life)
{
    public int Count { get; init; } = 1;
    public Between Delay { get; init; }

    /// <summary>Its height when it is full-grown, and its width by its height.</summary>
    public Between Size { get; init; } = 100;
    public float Wide { get; init; } = 1;

    /// <summary>Shares of the size at the beginning and the end.</summary>
    public float From { get; init; } = .5f;
    public float To { get; init; } = 1;

    /// <summary>Random distance from its place.</summary>
    public float Spread { get; init; }
    public Vector2 Shift { get; init; }

    public Between Turn { get; init; }
    public Between Spin { get; init; }

    public Between Speed { get; init; }
    public Between Angle { get; init; } = (0, 360);

    /// <summary>Up and down don't turn with the blow.</summary>
    public bool Upright { get; init; }

    /// <summary>Pixels a second, each second; up is positive.</summary>
    public float Lift { get; init; }

    /// <summary>Share of the speed lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>Longer by its speed: sparks draw lines.</summary>
    public float Stretch { get; init; }

    public Ink Ink { get; init; } = Ink.Element;
    public float Opacity { get; init; } = 1;

    /// <summary>Covers what lies behind it instead of lighting it up.</summary>
    public bool Solid { get; init; }

    /// <summary>Beneath the cards.</summary>
    public bool Below { get; init; }
}
