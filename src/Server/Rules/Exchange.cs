using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>A shop whose wares change.</summary>
public sealed class Stall
{
    /// <summary>The day or week for which the wares were drawn.</summary>
    [JsonConverter(typeof(AsWritten))]
    public DateTime Since { get; set; }
    public List<int> Wares { get; set; } = [];

    /// <summary>How often the player had others drawn since.</summary>
    public int Resets { get; set; }
}

/// <summary>The exchange shops as they stand for the player.</summary>
public sealed class Exchange
{
    public Sales Sales { get; set; } = new();
    public Dictionary<TradeShopType, Stall> Stalls { get; set; } = [];
    public Later<Stall> Later { get; set; } = [];
}
