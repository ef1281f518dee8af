namespace Nivra.Rules;

/// <summary>
/// Hears what happens to a card in a battle, to show it. HP, shield, gauges and buffs themselves are read from the card.
/// </summary>
public interface ICardWatcher
{
    /// <param name="amount">What the blow was worth, <paramref name="lost"/> what of it came through the shield.</param>
    void Damaged(int amount, int lost, bool critical) { }

    void Evaded() { }

    /// <summary>A heal can also bring back a card that has died.</summary>
    void Healed(int amount) { }

    /// <summary>A buff hurts or heals its card at the end of a turn.</summary>
    void Ticked(BUFF_SKILL_DATA buff, int amount) { }

    /// <summary>Also when it takes the place of one with the same id, whose effect can run on.</summary>
    void BuffAdded(BUFF_SKILL_DATA buff) { }

    /// <param name="remover">What took it away, when it didn't end by itself.</param>
    void BuffLost(BUFF_SKILL_DATA buff, BuffRecord? remover) { }

    void Died() { }

    /// <summary>The rest of the round was passed over; the card stands as the round has left it.</summary>
    void Skipped() { }
}
