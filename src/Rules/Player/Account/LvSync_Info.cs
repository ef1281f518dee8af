namespace Nivra.Rules;

/// <summary>A slot that lends its card the level of the player's sixth-best heroine.</summary>
public sealed class LvSync_Info(int slot = 0)
{
    /// <summary>Counted from 1.</summary>
    public int bSlot { get; set; } = slot;

    /// <summary>0 or less while the slot is empty.</summary>
    public int nCardKey { get; set; }

    /// <summary>Just bought: its opening is still to be shown.</summary>
    public bool isOpen { get; set; }

    /// <summary>Until then the card cannot be exchanged.</summary>
    public CustomTimer LockTimer { get; } = new();
}
