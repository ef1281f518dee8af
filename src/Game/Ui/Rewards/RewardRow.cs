namespace Nivra.Game;

/// <summary>Rewards side by side, as many as there are.</summary>
public sealed class RewardRow : Component
{
    readonly UI_ItemInfo[] items;

    /// <param name="align">Where they lie when there is room left: 0 left, 1 right.</param>
    public RewardRow(int most, float align = .5f)
    {
        items = [.. Enumerable.Range(0, most).Select(_ => new UI_ItemInfo())];
        Node.Add(Row(Place.Fill(), align: align, parts: [.. items.Select(item => item.Node)]));
    }

    public IReadOnlyList<UI_ItemInfo> Items => items;

    /// <summary>Makes the row smaller, but its numbers less so.</summary>
    public float Scale
    {
        set
        {
            Node.Scale = new(value);
            foreach (var item in items) item.SeenAt(value);
        }
    }

    public void Show(IEnumerable<DropItem_Info> rewards)
    {
        DropItem_Info[] all = [.. rewards.Where(reward => reward.eType != REWARD_ITEM_TYPE.NONE)];
        for (var i = 0; i < items.Length; i++)
        {
            items[i].Node.On = i < all.Length;
            if (i < all.Length) items[i].SetUp(all[i]);
        }
    }
}
