namespace Nivra.Server;

/// <summary>The decks that other players can meet, by heroine ids; 0 for an empty place.</summary>
public sealed class Decks
{
    public const int Places = 6;

    public int[][] Slots { get; set; } = [.. Enumerable.Range(0, (int)DECK_INDEX.E_FIRE).Select(_ => new int[Places])];
    public int[] Power { get; set; } = new int[(int)DECK_INDEX.E_FIRE];
}
