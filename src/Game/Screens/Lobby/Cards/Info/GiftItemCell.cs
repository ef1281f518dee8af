namespace Nivra.Game;

/// <summary>
/// A present to choose for a heroine: how many of those held she shall get. Each touch adds one, a long one several;
/// the minus takes them back.
/// </summary>
public sealed class GiftItemCell : Cell<DropItem_Info>
{
    readonly Image frame, icon;
    readonly Node prefer, minus, dot;
    readonly Label count;

    public GiftItemCell()
    {
        Node.Add(
            Pressable(Place.Fill(), More,
                frame = Picture("", Place.Fill()),
                icon = Picture("", Place.Fill(14, 10, 14, 18), Fit.Contain),
                prefer = Picture("marks/favourite", Place.TopLeft(-2, -2, 40, 40), Fit.Contain),
                count = Count(Place.Fill(4, 4, 8, 4))).Repeats(More),
            minus = IconButton("buttons/minus", Place.TopRight(-6, -6, 44, 44), Less).Repeats(Less),
            dot = Badge(Place.TopRight(-2, -2, 28, 28)));

        void More() => Counted(Item, 1);
        void Less() => Counted(Item, -1);
    }

    /// <summary>The present, and by how many the player changes its count.</summary>
    public Action<DropItem_Info, int> Counted { get; set; } = (_, _) => { };

    /// <summary>She would love it, and hasn't got it yet.</summary>
    public Func<DropItem_Info, bool> Waits { get; set; } = _ => false;

    public override void Show(DropItem_Info present)
    {
        icon.Sprite = Icons.Item(present.nID);
        frame.Sprite = Icons.Frame(ItemTBL.GetData(present.nID)?.Grade ?? 1);
        prefer.On = present.bPrefer;
        minus.On = present.nSelectCount > 0;
        dot.On = !minus.On && Waits(present);
        count.Text = $"{present.nSelectCount}/{present.nCount}";
    }
}
