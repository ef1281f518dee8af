namespace Nivra.Rules;

/// <summary>The player's gold and materials while several costs are added up. Nothing is really spent.</summary>
public sealed class Purse
{
    long gold = PlayerData.I.Gold;
    readonly Dictionary<int, long> items = [];

    public bool Pay(long cost) => (gold -= cost) >= 0;

    public bool Pay(int itemId, long count)
    {
        if (!items.TryGetValue(itemId, out var left)) left = ItemInvenManager.I.GetItemCount(itemId);
        return (items[itemId] = left - count) >= 0;
    }
}
