namespace Nivra.Game;

/// <summary>How a blow or a spell looks, how long it takes, and how heavy it falls.</summary>
/// <param name="Cast">Seconds from the beginning until it strikes or leaves the hand.</param>
/// <param name="Flight">Seconds on the way to the target; 0 is there at once.</param>
public sealed record Effect(float Cast, float Flight, params Stamp[] Stamps)
{
    /// <summary>A great skill gathers its strength first.</summary>
    public float CastOf(bool isGreat) => isGreat ? Cast + .25f : Cast;

    /// <summary>The card itself leaps at its target.</summary>
    public bool Leaps { get; init; }

    /// <summary>Comes down from above instead of from who acts.</summary>
    public bool Falls { get; init; }

    public TRAIL_EFFECT_TYPE m_TrailType { get; init; }

    /// <summary>Seconds for which it stays at its target before it takes effect.</summary>
    public float LifeTime { get; init; }

    /// <summary>Flies as the sparks of a <see cref="GaugeEffect"/>, and takes effect with the last of them.</summary>
    public bool Charges { get; init; }

    /// <summary>Hits in quick succession, of which the last counts.</summary>
    public int Shots { get; init; } = 1;
    public float Every { get; init; } = .11f;

    /// <summary>Between one target and the next.</summary>
    public float Step { get; init; } = .05f;

    /// <summary>Seconds in which it runs over the field from left to right, whoever it comes from.</summary>
    public float Wave { get; init; }

    /// <summary>Seconds after the last blow until the next card acts, while this one is still on the way home.</summary>
    public float Rest { get; init; } = .13f;

    /// <summary>Of the trembling and the moment for which time stands still; 0 for what doesn't hurt.</summary>
    public float Weight { get; init; }

    public string CastSound { get; init; } = "";
    public string FireSound { get; init; } = "";

    /// <summary>Beside that of the element.</summary>
    public string HitSound { get; init; } = "";
}
