namespace Nivra.Server;

/// <summary>
/// A heroine's card or an aide, from the first piece on. Without a star it isn't awake yet.
/// </summary>
public class Growing
{
    public int Pieces { get; set; }
    public int Star { get; set; }
    public int Level { get; set; }
}

public sealed class Heroine : Growing
{
    public int Affection { get; set; }
    public int Skin { get; set; }

    /// <summary>Ids, 0 for an empty slot.</summary>
    public int[] Aides { get; set; } = new int[2];
    public int[] Equipment { get; set; } = new int[4];
}

/// <summary>The player's heroines, aides and costumes by their ids.</summary>
public sealed class Cards
{
    public Dictionary<int, Heroine> Heroines { get; set; } = [];
    public Dictionary<int, Growing> Aides { get; set; } = [];
    public HashSet<int> Skins { get; set; } = [];

    /// <summary>Stars that the player gave heroines, owned or not.</summary>
    public Dictionary<int, int> Ratings { get; set; } = [];

    /// <summary>Somebody the player owns and who is awake.</summary>
    public Heroine Awake(int heroine)
    {
        Unless(Heroines.TryGetValue(heroine, out var card) && card.Star > 0, Stale);
        return card!;
    }

    public Growing AwakeAide(int aide)
    {
        Unless(Aides.TryGetValue(aide, out var found) && found.Star > 0, Stale);
        return found!;
    }

    /// <summary>Some heroine wears the aide.</summary>
    public bool IsWorn(int aide) => Heroines.Values.Any(card => card.Aides.Contains(aide));

    /// <summary>
    /// A whole card wakes her up, and only what it counts for beyond that comes as pieces; one who is awake takes all as pieces.
    /// </summary>
    public void Add(int heroine, int count, bool whole = false) => Add(Heroines, heroine, count, whole);

    public void AddAide(int aide, int count, bool whole = false) => Add(Aides, aide, count, whole);

    static void Add<T>(Dictionary<int, T> cards, int id, int count, bool whole) where T : Growing, new()
    {
        if (!cards.TryGetValue(id, out var card)) cards.Add(id, card = new());
        if (whole && card.Star == 0) (card.Star, card.Level, count) = (1, 1, Pieces.AfterWaking(count));
        card.Pieces += count;
    }
}

/// <summary>
/// Cards, aides and items travel under keys. Nobody holds two stacks of the same thing, so a key is its id on a number high
/// enough that no id is ever taken for a key.
/// </summary>
public static class Key
{
    const int Base = 1_000_000;

    /// <summary>0 stands for nothing.</summary>
    public static int Of(int id) => id > 0 ? Base + id : 0;

    public static int Id(long key) => key > Base && key < int.MaxValue ? (int)key - Base : 0;
}
