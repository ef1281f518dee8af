namespace Nivra.Server;

/// <summary>The decks that other players can meet, by heroine ids; 0 for an empty place.</summary>
public sealed class Decks
{
    public const int Places = DeckManager.Places;

    public int[][] Slots { get; set; } = [.. Enumerable.Range(0, (int)DECK_INDEX.E_FIRE).Select(_ => new int[Places])];
    public int[] Power { get; set; } = new int[(int)DECK_INDEX.E_FIRE];

    static readonly int[] together = [(int)DECK_INDEX.E_PVP_3VS3_1, (int)DECK_INDEX.E_PVP_3VS3_2, (int)DECK_INDEX.E_PVP_3VS3_3];

    /// <summary>Whoever stands in one team of the team arena can't stand in another.</summary>
    public bool IsTaken(int heroine, int deck) => heroine != 0 && together.Contains(deck)
        && together.Any(other => other != deck && Slots[other].Contains(heroine));

    /// <summary>Teams that an earlier release stored with the same heroine: the first keeps her.</summary>
    public void Untangle()
    {
        foreach (var deck in together.Reverse())
            Slots[deck] = [.. Slots[deck].Select(heroine => IsTaken(heroine, deck) ? 0 : heroine)];
    }
}
