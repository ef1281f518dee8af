namespace Nivra.Rules;

/// <summary>Pieces of a heroine or an aide.</summary>
public static class Pieces
{
    /// <summary>
    /// The most that one draw yields without being a whole card: a summon tells the two apart by nothing but the number.
    /// </summary>
    public const int Most = 3;

    public static bool AreWholeCard(int count) => count > Most;

    /// <summary>So many wake somebody up, and so many a whole card counts for.</summary>
    public static int OfACard => DefaultDataTBL.GetData(DefaultData.summon_perpect_piece_count);

    /// <summary>What a card of so many leaves for somebody whom it has woken up.</summary>
    public static int AfterWaking(int count) => Math.Max(0, count - OfACard);

    /// <summary>A guest who comes after enough summons counts for more than one who was drawn.</summary>
    public const int OfAGuest = 20;

    /// <summary>What one is worth at the exchange, by the stars with which somebody was born: heroines and aides alike.</summary>
    public static long WorthOf(int bornStar) =>
        DefaultDataTBL.GetData(DefaultData.character_summon_mileage_normal_piece_value + Math.Clamp(bornStar - 1, 0, 3));
}
