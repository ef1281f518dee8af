namespace Nivra.Server;

/// <summary>A summon banner as it stands for the player.</summary>
public sealed class Banner
{
    /// <summary>Summons towards the featured card.</summary>
    public int Count { get; set; }

    /// <summary>Whom the player chose to look for, and until when the choice holds.</summary>
    public int Target { get; set; }
    public DateTime Until { get => until.Noted; set => until.Noted = value; }
    public DateTime LaterUntil { get => until.Later; set => until.Later = value; }
    readonly Moment until = new(() => SummonListTBL.Choosing);

    /// <summary>Among whom he can choose.</summary>
    public List<int> Choice { get; set; } = [];
}

public sealed class Banners
{
    public Dictionary<int, Banner> All { get; set; } = [];

    public Banner Of(int banner)
    {
        if (!All.TryGetValue(banner, out var state)) All.Add(banner, state = new());
        return state;
    }

    public static IEnumerable<SummonListRefData> Open => SummonListTBL.All.Where(row => Period.Of(row).IsOpen);
}
