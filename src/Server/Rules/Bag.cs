namespace Nivra.Server;

public sealed class ItemStack
{
    public long Count { get; set; }

    /// <summary>Copies that heroines wear; they are among the count.</summary>
    public int Worn { get; set; }
}

/// <summary>The player's items by their ids.</summary>
public sealed class Bag
{
    public Dictionary<int, ItemStack> Items { get; set; } = [];

    public long Count(int item) => Items.GetValueOrDefault(item)?.Count ?? 0;

    /// <summary>Copies that nobody wears.</summary>
    public long Free(int item) => Items.TryGetValue(item, out var stack) ? stack.Count - stack.Worn : 0;

    public void Add(int item, long count)
    {
        if (!Items.TryGetValue(item, out var stack)) Items.Add(item, stack = new());
        stack.Count += count;
    }

    /// <summary>Returns how many are left.</summary>
    public long Take(int item, long count)
    {
        Unless(count >= 0 && Free(item) >= count, NotEnough_Material);
        if (count == 0) return Count(item);
        var stack = Items[item];
        stack.Count -= count;
        if (stack.Count == 0) Items.Remove(item);
        return stack.Count;
    }
}
