namespace Nivra.Rules;

/// <summary>Gold and items that several levels cost together.</summary>
public sealed class Price
{
    public long Gold { get; private set; }
    public Dictionary<int, long> Items { get; } = [];

    /// <summary>The player on this device can pay it.</summary>
    public bool IsHeld =>
        PlayerData.I.Gold >= Gold && Items.All(item => ItemInvenManager.I.GetItemCount(item.Key) >= item.Value);

    public void Add(long gold, int item, int count)
    {
        Gold += gold;
        if (item > 0 && count > 0) Items[item] = Items.GetValueOrDefault(item) + count;
    }
}
