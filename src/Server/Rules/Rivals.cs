using System.Collections.Concurrent;
using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>
/// The other players of a world without a network. Nothing of them is kept: who they are follows from their number, and what
/// they achieve from their number, the season, and how far the player was then.
/// </summary>
public sealed record Rival(int Index, string Name, int Level, int Face, int Frame)
{
    /// <summary>Far above the numbers of real accounts.</summary>
    const int FirstIndex = 900_001;

    /// <summary>In the table of texts.</summary>
    const int FirstGreeting = 191740, Greetings = 7;

    /// <summary>In Latin letters, which players of both languages read.</summary>
    static readonly string[] moods = ["Dawn", "Moon", "Star", "Cloud", "Wind", "Dusk", "Glass", "Snow", "Sun", "Blue"];
    static readonly string[] things = ["Rabbit", "Otter", "Heron", "Owl", "Compass", "Lamp", "Brolly", "Train", "Boat", "Garden"];

    static readonly ConcurrentDictionary<(int, int), Rival[]> known = [];
    Team? team;

    public static int Count => moods.Length * things.Length;

    /// <param name="pace">See <see cref="Rivalry"/>.</param>
    /// <param name="highest">What it has been: nobody's level falls.</param>
    public static IReadOnlyList<Rival> All(int pace, int highest = 0) => known.GetOrAdd((pace, Math.Max(pace, highest)),
        paces => [.. Enumerable.Range(0, Count).Select(number => Make(number, paces.Item1, paces.Item2))]);

    /// <summary>Nothing for a number that is nobody's.</summary>
    public static Rival? Of(int index, int pace, int highest = 0) =>
        index >= FirstIndex && index < FirstIndex + Count ? All(pace, highest)[index - FirstIndex] : null;

    /// <summary>Many are new, few have played for long.</summary>
    static Rival Make(int number, int pace, int highest)
    {
        var luck = new Random(FirstIndex + number);
        var (mood, thing) = (number % moods.Length, number / moods.Length);
        var faces = CharacterTBL.All.FindAll(heroine => heroine.InAlbum && heroine.StoryOpen == 0);
        var strength = Math.Pow(luck.NextDouble(), 1.5);
        var share = .65 + .6 * strength;
        return new(FirstIndex + number, moods[mood] + things[thing], (int)(highest * share) * 2 / 3,
            faces.Count > 0 ? faces[luck.Next(faces.Count)].ReferenceID : 0,
            ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME).FirstOrDefault()?.ReferenceID ?? 0)
            { Strength = strength, Might = (int)(pace * share) };
    }

    /// <summary>Among the rivals, from 0 to 1.</summary>
    public double Strength { get; private init; }

    /// <summary>The level that his best heroines have, or would have if there were no highest.</summary>
    public int Might { get; private init; }

    /// <summary>Every eighth has nothing to say.</summary>
    public string Words => Index % (Greetings + 1) is < Greetings and var line ? StringTBL.GetData(FirstGreeting + line) : "";

    public Team Team => team ??= Team.Of(this);

    /// <summary>The same again whenever somebody looks at the same season.</summary>
    public Random Luck(int season) => new(season * 10_007 + Index);

    /// <summary>How lists of players name them.</summary>
    public (string, object)[] Columns =>
        [("cUserIdx", Index), ("cUserLevel", Level), ("cUserName", Name), ("cProfileID", Face), ("cFrameID", Frame)];
}

/// <summary>The player as his rivals measure themselves against him: they keep up, so that no victory is for good.</summary>
public sealed class Rivalry
{
    /// <summary>The level of his best team in each season: during one the others never fall back.</summary>
    public Dictionary<int, int> Paces { get; set; } = [];

    /// <summary>In percent, how much better he fights than his level tells: his last duels show it.</summary>
    public int Edge { get; set; }

    [JsonConverter(typeof(AsWritten))]
    public DateTime Date { get; set; }
    public Later<int> Later { get; set; } = [];
}

static class RivalryOfPlayer
{
    /// <summary>Nobody is weaker than a player to whom the arena has just opened.</summary>
    const int LowestPace = 40;

    const int SeasonsKept = 10;

    /// <summary>
    /// In percent, what is left of a pace at least in the next season: heroines may be reset just for a night.
    /// </summary>
    const int Kept = 95;

    /// <param name="season">The running one if left out.</param>
    public static int Pace(this Request request, int season = int.MaxValue)
    {
        var rivalry = request.Get<Rivalry>();
        var paces = rivalry.Paces;
        if (rivalry.Date != Day.Today)
            (rivalry.Edge, rivalry.Date) = (rivalry.Later.Turn(rivalry.Date, rivalry.Edge, Day.Today, Morning), Day.Today);
        return Of(Math.Min(season, Season.Current));

        int Of(int season) => paces[paces.Keys.Where(key => key <= season).DefaultIfEmpty(paces.Keys.Min()).Max()];

        int Morning(int edge)
        {
            var duels = request.Get<Arena>().Battles;
            if (duels.Count > 0 && duels[0].Date >= rivalry.Date)
                edge = Math.Clamp(edge + (100 * duels.Count(duel => duel.IsWon) / duels.Count) switch
                {
                    > 80 => 2,
                    < 60 => -2,
                    _ => 0,
                }, -10, 60);
            var levels = request.Get<Cards>().Heroines.Values.Select(card => card.Level).OrderDescending().Take(Decks.Places);
            var before = paces.Count > 0 ? Of(Season.Current) : 0;
            var kept = paces.ContainsKey(Season.Current) ? 100 : Kept;
            paces[Season.Current] = Math.Max(
                Math.Max(LowestPace, before * kept / 100), levels.Sum() * (100 + edge) / (100 * Decks.Places));
            if (paces.Keys.Count(key => key <= Season.Current) > SeasonsKept) paces.Remove(paces.Keys.Min());
            // Where the clock was put back, some lie ahead.
            if (paces.Keys.Count(key => key > Season.Current) > SeasonsKept) paces.Remove(paces.Keys.Max());
            return edge;
        }
    }

    public static IReadOnlyList<Rival> Rivals(this Request request, int season = int.MaxValue) =>
        Rival.All(request.Pace(season), request.Highest());

    public static Rival? RivalOf(this Request request, int index) => Rival.Of(index, request.Pace(), request.Highest());

    /// <summary>Of the last seasons; a look at another year tells nothing.</summary>
    static int Highest(this Request request) => Enumerable.Range(0, SeasonsKept)
        .Max(back => request.Get<Rivalry>().Paces.GetValueOrDefault(Season.Current - back));

    /// <summary>The player as the others see him.</summary>
    public static Rival Me(this Request request)
    {
        var me = request.Get<Profile>();
        return new(request.Account.Id, me.Name, me.Level, me.Face, me.Frame);
    }
}
