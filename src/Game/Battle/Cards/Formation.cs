namespace Nivra.Game;

/// <summary>Where the cards of one side stand, seen from the middle of the field towards its own edge.</summary>
/// <param name="Scale">Cards are drawn for six; fewer are larger.</param>
public sealed record Formation(float Scale, params Vector2[] Places)
{
    const float Column = 224, Front = 160, Back = 424;

    static readonly Formation
        six = new(1, new(-Column, Front), new(0, Front), new(Column, Front), new(-Column, Back), new(0, Back), new(Column, Back)),
        three = new(1.06f, new(-Column - 8, 268), new(0, 244), new(Column + 8, 268)),
        one = new(1.7f, new Vector2(0, 284)),
        boss = new(2.1f, new Vector2(0, 292));

    /// <summary>
    /// By how much a deck with empty slots moves to stand in the middle of its half; who stands beside whom stays.
    /// </summary>
    public Vector2 Center(ReadOnlySpan<SimulationCard?> cards)
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < cards.Length; i++)
            if (cards[i] != null) (low, high) = (Vector2.Min(low, Places[i]), Vector2.Max(high, Places[i]));
        var whole = (Places[0] + Places[^1]) / 2;
        return new Vector2(0, whole.Y) - (low + high) / 2;
    }

    public static Formation Of(CARD_FORMATION_TYPE type) => type switch
    {
        CARD_FORMATION_TYPE.Default_1p => one,
        CARD_FORMATION_TYPE.Default_3p => three,
        CARD_FORMATION_TYPE.Boss => boss,
        _ => six,
    };
}
