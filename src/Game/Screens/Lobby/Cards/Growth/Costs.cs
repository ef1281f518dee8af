namespace Nivra.Game;

/// <summary>What something costs: of each thing what the player has and what is needed, red while it is too little.</summary>
public sealed class Costs : Component
{
    readonly Line[] lines = [new(), new(), new()];
    readonly Node row;

    public Costs() => Node.Add(row = Row(Place.Fill(), gap: 4, parts: [lines[0], lines[1], lines[2]]));

    /// <summary>Gold and up to two items; those without an id are left out.</summary>
    public void Show(long gold, params ReadOnlySpan<(int Id, long Count)> items)
    {
        // Having no more gold than it costs looks red too, although it can be paid.
        lines[0].Show(REWARD_ITEM_TYPE.GOLD, 0, gold, enough: PlayerData.I.Gold > gold);
        for (var i = 0; i < lines.Length - 1; i++)
        {
            lines[i + 1].Node.On = i < items.Length && items[i].Id > 0;
            if (lines[i + 1].Node.On)
                lines[i + 1].Show(REWARD_ITEM_TYPE.ITEM, items[i].Id, items[i].Count,
                    ItemInvenManager.I.GetItemCount(items[i].Id) >= items[i].Count);
        }
        var width = lines[2].Node.On ? 104 : 156;
        foreach (var line in lines) line.Node.Resize(width, 72);
    }

    sealed class Line : Component
    {
        readonly Image icon;
        readonly Label text;
        DropItem_Info held = new();

        public Line()
        {
            Node.Place = Place.At(0, 0, 102, 72);
            Node.Add(Pressable(Place.Fill(), () => ItemTips.Show(icon!, held, held: true),
                icon = Picture("", Place.TopMiddle(0, 0, 44, 44), Fit.Contain), text = Strong("", Place.Bottom(26, side: 2), Style.Small)));
        }

        public void Show(REWARD_ITEM_TYPE kind, int id, long needed, bool enough)
        {
            held = new(kind, id, Rewards.GetItemHave(kind, id));
            icon.Sprite = Icons.Of(kind, id);
            text.Text = $"{UIUtil.GetValueToString(held.nCount)}/{UIUtil.GetValueToString(needed)}";
            text.Color = enough ? Color.White : Color.Red;
        }
    }
}
