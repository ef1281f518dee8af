using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>What gathers while the player is away, minute by minute, so that what is shown is what he gets.</summary>
public sealed class Idle
{
    /// <summary>When it began to gather: at least as long ago as what lies here took.</summary>
    public DateTime Since { get => since.Noted; set => since.Noted = value; }
    public DateTime LaterSince { get => since.Later; set => since.Later = value; }
    readonly Moment since;

    public Idle() => since = new(() => TimeSpan.FromMinutes(-Minutes)) { Noted = Day.Now };

    /// <summary>Whole minutes whose yield lies in <see cref="Piles"/>.</summary>
    public int Minutes { get; set; }
    public List<IdleYield> Piles { get; set; } = [];

    [JsonIgnore]
    public int Seconds => Day.SecondsSince(Since);

    /// <summary>What can be taken. Parts of a piece stay until they have become a whole one.</summary>
    [JsonIgnore]
    public List<DropItem_Info> Ready =>
        [.. Piles.Where(pile => pile.Count >= 1).Select(pile => new DropItem_Info(pile.Kind, pile.Id, (long)pile.Count))];

    public List<DropItem_Info> Take()
    {
        var ready = Ready;
        Piles = [.. Piles.Select(pile => pile with { Count = pile.Count % 1 }).Where(pile => pile.Count > 0)];
        Minutes = 0;
        return ready;
    }

    public void Add(REWARD_ITEM_TYPE kind, int id, decimal count)
    {
        if (kind == REWARD_ITEM_TYPE.NONE || count <= 0) return;
        var place = Piles.FindIndex(pile => pile.Kind == kind && pile.Id == id);
        if (place < 0) Piles.Add(new(kind, id, count));
        else Piles[place] = Piles[place] with { Count = Piles[place].Count + count };
    }
}
