using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>A monthly pass: what it grants holds until a midnight, and each day brings a letter.</summary>
public sealed class Pass
{
    [JsonConverter(typeof(AsWritten))]
    public DateTime Until { get; set; }

    /// <summary>The first day whose gift hasn't been sent.</summary>
    [JsonConverter(typeof(AsWritten))]
    public DateTime NextGift { get; set; }
}

/// <summary>What the player bought in the cash shop.</summary>
public sealed class Purchases
{
    public Sales Sales { get; set; } = new();

    /// <summary>By product.</summary>
    public Dictionary<int, Pass> Passes { get; set; } = [];

    /// <summary>Until when a hot deal can be bought, by product. Each comes once.</summary>
    public Dictionary<int, DateTime> HotDeals { get; set; } = [];

    /// <summary>Payments whose goods were handed over.</summary>
    public HashSet<string> Payments { get; set; } = [];
}
