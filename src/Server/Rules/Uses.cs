using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>What the day allows only so many times. Accounts keep these names.</summary>
public enum Use
{
    FastIdleReward, Date, DailyTalk, HeroineAdvert, AideAdvert, FindDifference, FindHidden, SlidingPuzzle,
    Training, TrainingAdvert, Subjugation, SubjugationAdvert, HardStageAdvert, HardStageAdvertWatched,
    FireDungeon, WaterDungeon, WindDungeon, LightDungeon, DarkDungeon, DungeonAdvert, Arena, LateTalk, LateBox,
    LateDate, LateGame, LateClear, FireAdvert, WaterAdvert, WindAdvert, LightAdvert, DarkAdvert, StrategyReward,
}

/// <summary>How often the player has used what the day allows; all of it is 0 again at midnight.</summary>
public sealed class Uses
{
    [JsonConverter(typeof(AsWritten))]
    public DateTime Date { get; set; }
    public Dictionary<Use, int> Counts { get; set; } = [];
    public Later<Dictionary<Use, int>> Later { get; set; } = [];

    [JsonIgnore]
    public int this[Use use]
    {
        get => OfToday().GetValueOrDefault(use);
        set => OfToday()[use] = value;
    }

    Dictionary<Use, int> OfToday()
    {
        if (!Day.Holds(Date, Span.Day)) (Counts, Date) = (Later.Turn(Date, Counts, Day.Today, _ => []), Day.Today);
        return Counts;
    }
}

static class UsesOfPlayer
{
    /// <summary>
    /// One more of what the day gives, for free or for an advert. It may have begun before midnight: once a night, such a one
    /// costs nothing of what the new day gives for free.
    /// </summary>
    /// <param name="used">How often today.</param>
    /// <param name="late">Counts these.</param>
    /// <param name="isOld">It certainly began before midnight; an advert may have.</param>
    /// <returns>How often with this one.</returns>
    public static int Spend(this Request request, int used, Use late, bool isOld = false)
    {
        var forAdvert = request.Has("pViewAds") && request.Flag("pViewAds");
        if (forAdvert) request.Did(MISSION_TYPE.AD_Play);
        var isLate = used == 0 && (isOld || forAdvert) && Day.Lately < Day.Today && request.Get<Uses>()[late]++ == 0;
        return isLate ? used : used + 1;
    }
}
