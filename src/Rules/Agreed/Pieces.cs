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

    /// <summary>What one is worth at the exchange, by the stars with which somebody was born: heroines and aides alike.</summary>
    public static long WorthOf(int bornStar) =>
        DefaultDataTBL.GetData(DefaultData.character_summon_mileage_normal_piece_value + Math.Clamp(bornStar - 1, 0, 3));
}
