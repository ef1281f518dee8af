using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>What the day allows only so many times. Accounts keep these names.</summary>
public enum Use
{
    FastIdleReward, Date, DailyTalk, HeroineAdvert, AideAdvert, FindDifference, FindHidden, SlidingPuzzle,
    Training, TrainingAdvert, Subjugation, SubjugationAdvert, HardStageAdvert, HardStageAdvertWatched,
    FireDungeon, WaterDungeon, WindDungeon, LightDungeon, DarkDungeon, DungeonAdvert, Arena, LateTalk, LateBox,
    LateDate, LateGame,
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

    /// <summary>
    /// An advert may have begun before midnight: once a night, what it pays for costs nothing of what the new day gives for free.
    /// </summary>
    /// <param name="late">Counts these.</param>
    public bool IsLate(Use late) => Day.Lately < Day.Today && this[late]++ == 0;
}
