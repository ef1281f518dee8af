using System.Text.Json.Serialization;

namespace Nivra.Server;

public sealed record Pile(REWARD_ITEM_TYPE Kind, int Id, long Count);

/// <summary>What gathers while the player is away, minute by minute, so that what is shown is what he gets.</summary>
public sealed class Idle
{
    /// <summary>When it began to gather: at least as long ago as what lies here took.</summary>
    public DateTime Since { get => field = Day.AtMost(TimeSpan.FromMinutes(-Minutes), field); set; } = Day.Now;

    /// <summary>Whole minutes whose yield lies in <see cref="Piles"/>.</summary>
    public int Minutes { get; set; }
    public List<Pile> Piles { get; set; } = [];

    [JsonIgnore]
    public int Seconds => Day.SecondsSince(Since);

    public void Add(REWARD_ITEM_TYPE kind, int id, long count)
    {
        if (kind == REWARD_ITEM_TYPE.NONE || count <= 0) return;
        var place = Piles.FindIndex(pile => pile.Kind == kind && pile.Id == id);
        if (place < 0) Piles.Add(new(kind, id, count));
        else Piles[place] = Piles[place] with { Count = Piles[place].Count + count };
    }
}
