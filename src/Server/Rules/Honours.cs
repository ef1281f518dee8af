using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>Something was achieved in this world for the first time.</summary>
public sealed class Honour
{
    /// <summary>0 is the player.</summary>
    public int Holder { get; set; }
    public DateTime Date { get; set; }

    /// <summary>Everybody may have the reward.</summary>
    public bool IsTaken { get; set; }
}

public sealed class Honours
{
    /// <summary>What the player had achieved when the week began: from there his rivals went on. At first, nothing.</summary>
    public Dictionary<HOF_Type, long> Results { get; set; } = [];

    [JsonConverter(typeof(AsWritten))]
    public DateTime Since { get; set; } = Day.Today;
    public Later<Dictionary<HOF_Type, long>> Later { get; set; } = [];

    /// <summary>By mission.</summary>
    public Dictionary<int, Honour> All { get; set; } = [];
}
