/*
 * Opens a tooltip beside a node and lists items in a row. Apply creates item views only when it
 * has too few, keeps them for later calls and hides the surplus.
 */
namespace Nivra.Game;

/// <summary>Shows what is in a box.</summary>
public sealed class ArenaItemTipPopUp : Tip
{
    readonly List<UI_ItemInfo> items = [];
    Node box = null!, row = null!;

    protected override void Layout(Node root)
    {
        root.Add(box = Group(Place.At(0, 0, 0, 0),
            Picture("panels/tooltip", Place.Fill()), row = Row(Place.Fill(20, 20, 20, 20))));
        box.Touchable = false;
        box.Attach(new Arrival());
    }

    public override void Sample() => Apply(Stage.Scene, [new(REWARD_ITEM_TYPE.GOLD, 0, 1200), new(REWARD_ITEM_TYPE.RUBY, 0, 30)]);

    public void Apply(Node target, IReadOnlyList<DropItem_Info> itemInfos)
    {
        OpenBeside(target);
        while (items.Count < itemInfos.Count)
        {
            items.Add(new());
            row.Add(items[^1]);
        }
        foreach (var (i, item) in items.Index())
        {
            item.Node.On = i < itemInfos.Count;
            if (item.Node.On) item.SetUp(itemInfos[i]);
        }
        // Three items make 3 * 128 + 24 = 408. The size has to be set before the placing, which
        // reads it.
        box.Resize(itemInfos.Count * 128 + 24, 152);
        box.MoveToCanvas(ToolTipUI.Beside(target.Center, box.Size));
    }
}
