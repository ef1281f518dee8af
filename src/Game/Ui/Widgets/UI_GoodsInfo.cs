namespace Nivra.Game;

/// <summary>One currency with what the player has of it now; a touch explains it.</summary>
public sealed class UI_GoodsInfo : Component, IUpdate
{
    readonly Image icon;
    readonly Label count;
    DropItem_Info info = new();

    /// <param name="press">What a touch does instead.</param>
    public UI_GoodsInfo(Action? press = null)
    {
        Node.Place = Place.At(0, 0, 160, 48);
        Node.Add(Pressable(Place.Fill(), press ?? (() => ItemTips.Show(icon!, info, held: true)),
            Picture("panels/currency_pill", Place.Fill()),
            icon = Picture("", Place.MiddleLeft(-4, 0, 52, 52), Fit.Contain),
            count = Strong("", Place.Fill(left: 48, right: 16), align: Align.Right)));
    }

    /// <summary>Stands before the amount.</summary>
    public string Prefix { get; init; } = "";

    public void Setup(REWARD_ITEM_TYPE kind, int id)
    {
        info = new(kind, id, -1);
        icon.Sprite = Icons.Of(kind, id);
        Update();
        Node.Show();
    }

    public void Update()
    {
        var held = Rewards.GetItemHave(info.eType, info.nID);
        if (held == info.nCount) return;
        info.nCount = held;
        count.Text = Prefix + UIUtil.GetValueToString(held);
    }
}
