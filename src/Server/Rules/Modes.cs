using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>How far the player came in the battle modes beside the campaign.</summary>
public sealed class Modes
{
    /// <summary>The highest stage of each element's dungeon.</summary>
    public Dictionary<PROPERTY, int> Dungeons { get; set; } = [];

    /// <summary>Most damage ever done to the training boss.</summary>
    public int Training { get; set; }

    public StrategySeason Strategy { get; set; } = new();
    public StrategySeason LastStrategy { get; set; } = StrategySeason.None;

    /// <summary>Those before the last one in which the player fought, the latest first.</summary>
    public List<StrategySeason> EarlierStrategy { get; set; } = [];
    public Later<StrategySeason> LaterStrategy { get; set; } = [];

    /// <summary>Only earlier releases noted it here.</summary>
    [JsonConverter(typeof(AsWritten))]
    public DateTime StrategyRewarded { get; set; }

    public int Subjugation { get; set; }

    [JsonConverter(typeof(AsWritten))]
    public DateTime SubjugationWeek { get; set; }
    public Later<int> LaterSubjugation { get; set; } = [];
}

/// <summary>The player's best of a season: the level first, then as few turns as possible.</summary>
public sealed class StrategySeason : IStanding
{
    public int Number { get; set; }
    public int Level { get; set; }
    public int Turns { get; set; }
    public bool IsRewarded { get; set; }

    bool IStanding.HasFought => Level > 0;

    /// <summary>Before the first one there is no reward to wait for.</summary>
    public static StrategySeason None => new() { IsRewarded = true };
}
