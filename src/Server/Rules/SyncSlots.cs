namespace Nivra.Server;

/// <summary>A slot that lends a heroine the level of the player's sixth-best one.</summary>
public sealed class SyncSlot
{
    /// <summary>0: empty.</summary>
    public int Heroine { get; set; }

    /// <summary>After a heroine was taken out the slot rests until then.</summary>
    public DateTime LockedUntil { get => until.Noted; set => until.Noted = value; }
    public DateTime LaterLockedUntil { get => until.Later; set => until.Later = value; }
    readonly Moment until = new(() => Rest);

    public static TimeSpan Rest => TimeSpan.FromSeconds(DefaultDataTBL.GetData(DefaultData.synchronization_lock_time));
}

public sealed class SyncSlots
{
    public List<SyncSlot> Slots { get; set; } = [];
}
