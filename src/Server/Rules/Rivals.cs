namespace Nivra.Server;

/// <summary>
/// The other players of a world without a network. Nothing of them is kept: who they are follows from their number, and what
/// they achieve from their number and the season.
/// </summary>
public sealed record Rival(int Index, string Name, int Level, int Face, int Frame)
{
    /// <summary>Far above the numbers of real accounts.</summary>
    const int FirstIndex = 900_001;

    const int LowestLevel = 10, Levels = 80;

    /// <summary>In the table of texts.</summary>
    const int FirstGreeting = 191740, Greetings = 7;

    /// <summary>In Latin letters, which players of both languages read.</summary>
    static readonly string[] moods = ["Dawn", "Moon", "Star", "Cloud", "Wind", "Dusk", "Glass", "Snow", "Sun", "Blue"];
    static readonly string[] things = ["Rabbit", "Whale", "Fox", "Owl", "Compass", "Lamp", "Brolly", "Train", "Boat", "Garden"];

    static Rival[] all = [];
    Team? team;

    public static int Count => moods.Length * things.Length;

    public static IReadOnlyList<Rival> All => all.Length > 0 ? all : all = [.. Enumerable.Range(0, Count).Select(Make)];

    /// <summary>Nothing for a number that is nobody's.</summary>
    public static Rival? Of(int index) => index >= FirstIndex && index < FirstIndex + Count ? All[index - FirstIndex] : null;

    /// <summary>Many are new, few have played for long.</summary>
    static Rival Make(int number)
    {
        var luck = new Random(FirstIndex + number);
        var (mood, thing) = (number % moods.Length, number / moods.Length);
        var faces = CharacterTBL.All.FindAll(heroine => heroine.InAlbum && heroine.StoryOpen == 0);
        return new(FirstIndex + number, moods[mood] + things[thing],
            LowestLevel + (int)(Levels * Math.Pow(luck.NextDouble(), 1.5)),
            faces.Count > 0 ? faces[luck.Next(faces.Count)].ReferenceID : 0,
            ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME).FirstOrDefault()?.ReferenceID ?? 0);
    }

    /// <summary>From 0, a beginner, to 1.</summary>
    public double Strength => (double)(Level - LowestLevel) / Levels;

    /// <summary>Every eighth has nothing to say.</summary>
    public string Words => Index % (Greetings + 1) is < Greetings and var line ? StringTBL.GetData(FirstGreeting + line) : "";

    public Team Team => team ??= Team.Of(this);

    /// <summary>The same again whenever somebody looks at the same season.</summary>
    public Random Luck(int season) => new(season * 10_007 + Index);

    /// <summary>How lists of players name them.</summary>
    public (string, object)[] Columns =>
        [("cUserIdx", Index), ("cUserLevel", Level), ("cUserName", Name), ("cProfileID", Face), ("cFrameID", Frame)];
}

static class RivalOfRivals
{
    /// <summary>The player as the others see him.</summary>
    public static Rival Me(this Request request)
    {
        var me = request.Get<Profile>();
        return new(request.Account.Id, me.Name, me.Level, me.Face, me.Frame);
    }
}
