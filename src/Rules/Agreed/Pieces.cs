namespace Nivra.Rules;

/// <summary>A summon tells a card from pieces of one by nothing but their number.</summary>
public static class Pieces
{
    /// <summary>The most that one draw yields without being a whole card.</summary>
    public const int Most = 3;

    public static bool AreWholeCard(int count) => count > Most;
}
