namespace Nivra.Rules;

/// <summary>One side in the course of a round.</summary>
public sealed class SimulationDeck
{
    readonly SimulationCard?[] cards;

    SimulationDeck(LineUp lineUp, eGameMode mode)
    {
        LineUp = lineUp;
        cards = new SimulationCard?[lineUp.Fighters.Length];
        for (var i = 0; i < cards.Length; i++)
            if (lineUp.Fighters[i] is { } fighter) cards[i] = new SimulationCard(fighter, lineUp, mode);
    }

    /// <summary>A fresh deck for the line-up, or the last one when it fights on.</summary>
    public static SimulationDeck Bring(SimulationDeck? last, LineUp lineUp, eGameMode mode)
    {
        if (last?.LineUp != lineUp) return new SimulationDeck(lineUp, mode);
        last.SetNextRound();
        return last;
    }

    public LineUp LineUp { get; }

    /// <summary>By slot from 0; empty slots hold nothing.</summary>
    public ReadOnlySpan<SimulationCard?> Cards => cards;

    /// <summary>The card in a slot from 1.</summary>
    public SimulationCard? GetSimulationCard(int slot) => slot >= 1 && slot <= cards.Length ? cards[slot - 1] : null;

    /// <summary>The card in a slot from 0, when it lives.</summary>
    public SimulationCard? Living(int slot) =>
        (uint)slot < (uint)cards.Length && cards[slot] is { IS_LIVE: true } card ? card : null;

    public bool IsAllDead()
    {
        foreach (var card in cards)
            if (card is { IS_LIVE: true }) return false;
        return true;
    }

    public byte GetDeadPlayerCount()
    {
        byte dead = 0;
        foreach (var card in cards)
            if (card is { IS_LIVE: false }) dead++;
        return dead;
    }

    void SetNextRound()
    {
        foreach (var card in cards) card?.SetNextRound();
    }
}
