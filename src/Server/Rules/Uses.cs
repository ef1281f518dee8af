using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>What the day allows only so many times.</summary>
public enum Use
{
    FastIdleReward, Date, DailyTalk, HeroineAdvert, AideAdvert, FindDifference, FindHidden, SlidingPuzzle,
    Training, TrainingAdvert, Subjugation, SubjugationAdvert, HardStageAdvert, HardStageAdvertWatched,
    FireDungeon, WaterDungeon, WindDungeon, LightDungeon, DarkDungeon, DungeonAdvert, Arena, LateTalk, LateBox,
}

/// <summary>How often the player has used what the day allows; all of it is 0 again at midnight.</summary>
public sealed class Uses
{
    public DateTime Date { get; set; }
    public Dictionary<Use, int> Counts { get; set; } = [];

    [JsonIgnore]
    public int this[Use use]
    {
        get => Day.Holds(Date, Span.Day) ? Counts.GetValueOrDefault(use) : 0;
        set
        {
            if (!Day.Holds(Date, Span.Day)) (Date, Counts) = (Day.Today, []);
            Counts[use] = value;
        }
    }
}
