namespace Nivra.Game;

/// <summary>What a mode brings to the preparation: where the battle is, and whom the player meets.</summary>
/// <param name="Scene">The picture of the place.</param>
/// <param name="Monsters">The set of each battle; places without one hold 0.</param>
sealed record Encounter(eGameMode Mode, string Scene, string Name, params int[] Monsters)
{
    public int[] Monsters { get; } = [.. Monsters.Where(set => set > 0)];

    /// <summary>In place of monsters: another player's teams.</summary>
    public IReadOnlyList<ArenaDeck> Rivals { get; init; } = [];
    public string RivalName { get; init; } = "";

    public Teamwork Teamwork { get; init; }
    public bool IsHard { get; init; }

    /// <summary>A victory costs rubies.</summary>
    public bool IsPaid { get; init; }

    /// <summary>Won here before, where there are stars to win.</summary>
    public int? Stars { get; init; }

    /// <summary>Only heroines of this element may come.</summary>
    public PROPERTY Element { get; init; }

    /// <summary>Some places are closed on other days.</summary>
    public Func<DayOfWeek, bool> IsOpenOn { get; init; } = _ => true;

    public int Battles => Mode == eGameMode.Pvp ? Rivals.Count : Monsters.Length;
}

/// <summary>How the teams of a mode belong together.</summary>
enum Teamwork
{
    /// <summary>The one on screen fights; a heroine may be in the others too.</summary>
    Single,
    /// <summary>One takes over where the one before it fell, and no heroine is in two of them.</summary>
    Relay,
    /// <summary>Each meets opponents of its own, all of them fight, and no heroine is in two of them.</summary>
    Paired,
}
