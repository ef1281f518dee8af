namespace Nivra.Game;

/// <summary>What something costs: of each thing what the player has and what is needed, red while it is too little.</summary>
public sealed class Costs : Component
{
    readonly Line[] lines = [new(), new(), new()];

    public Costs() => Node.Add(Row(Place.Fill(), gap: 4, parts: [lines[0], lines[1], lines[2]]));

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
        foreach (var line in lines) line.Arrange(isNarrow: lines[2].Node.On);
    }

    /// <summary>What the first thing is of which there is too little.</summary>
    public void Explain() => Array.Find(lines, line => line is { Node.Active: true, Enough: false })?.Explain();

    sealed class Line : Component
    {
        readonly Image icon;
        readonly Label text;
        DropItem_Info held = new();
        long needed;

        public Line()
        {
            Node.Add(Pressable(Place.Fill(), Explain,
                icon = Picture("", default, Fit.Contain), text = Strong("", default, Style.Small)));
            text.Leading = .8f;
        }

        public bool Enough { get; private set; }

        public void Explain() => ItemTips.Show(icon, held, held: true);

        public void Show(REWARD_ITEM_TYPE kind, int id, long needed, bool enough)
        {
            Enough = enough;
            held = new(kind, id, Rewards.GetItemHave(kind, id));
            icon.Sprite = Icons.Of(kind, id);
            (this.needed, text.Color) = (needed, enough ? Color.White : Style.Bad);
        }

        /// <summary>Three side by side have no room for both numbers on one line.</summary>
        public void Arrange(bool isNarrow)
        {
            var (width, picture, slash) = isNarrow ? (104, 32, "\n/") : (156, 44, "/");
            Node.Place = Place.At(0, 0, width, 72);
            icon.Node.Place = Place.TopMiddle(0, 0, picture, picture);
            text.Node.Place = Place.Bottom(70 - picture, side: 2);
            text.Text = UIUtil.GetValueToString(held.nCount) + slash + UIUtil.GetValueToString(needed);
        }
    }
}
