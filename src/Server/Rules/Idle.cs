namespace Nivra.Server;

/// <summary>What gathers while the player is away.</summary>
public sealed class Idle
{
    /// <summary>When it was collected last.</summary>
    public DateTime Since { get; set; } = Day.Now;

    [System.Text.Json.Serialization.JsonIgnore]
    public int Seconds => (int)Math.Clamp((Day.Now - Since).TotalSeconds, 0, int.MaxValue);
}
