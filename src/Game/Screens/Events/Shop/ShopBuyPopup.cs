/*
 * Asks for a last yes before a purchase. Apply looks up the product, keeps the caller's action,
 * fills the widgets and opens the popup; OnClickBuy closes it and runs that action. Layout must
 * have run before Apply, which writes to the widgets ahead of Open. One popup serves all products,
 * so Apply sets sizes and positions for a pass and sets them back for the rest.
 */
namespace Nivra.Game;

/// <summary>What exactly the player gets, before he pays.</summary>
public sealed class ShopBuyPopup : baseUI
{
    readonly RewardRow rewards = new(5);
    /// <summary>
    /// Captions for the first two rewards, seen only with a monthly pass.
    /// </summary>
    readonly Label[] when = new Label[2];
    Label titleText = null!, contentsText = null!;
    Node frameRect = null!, shelf = null!;
    UI_Button buyButton = null!;
    Action action = () => { };

    protected override void Layout(Node root)
    {
        root.Add(Popup(out frameRect, out titleText, 680, 478, Leave,
            shelf = Panel(default, rewards.At(Place.At(0, 0, 632, 112))),
            contentsText = Text("", Place.Bottom(96, up: 92, side: 8), wrap: true),
            buyButton = Button("", Verb.Buy, Place.BottomMiddle(0, 0, 320, 80), OnClickBuy)).Asks());
        // AtOnce + 1 is the id of EveryDay, so this loop relies on the two being neighbours. As
        // children of the reward slots, the captions move and grow with them.
        for (var i = 0; i < when.Length; i++)
            rewards.Items[i].Node.Add(
                when[i] = Text(Texts.AtOnce + i, Place.Bottom(28, up: -32, side: -8), 16, color: Style.Gold));
    }

    public override void Sample() => Apply(20001, () => { });

    public void Apply(int index, Action buyAction)
    {
        // An unknown index leaves everything as it was, and the popup isn't opened.
        if (CashShopProductTBL.GetData(index) is not { } product) return;
        var isPass = product.type == CashShopType.Monthly;
        action = buyAction;
        titleText.Text = StringTBL.GetData(product.nameKey);
        contentsText.Text = isPass
            ? $"{StringTBL.GetData(Texts.EveryDayAPresent)}\n{StringTBL.GetData(Texts.BuyThis)}"
            : StringTBL.GetData(Texts.BuyThis);
        // For a mission pass, Due adds the rewards of each step whose count has reached its need.
        // A step with isReward set skips its first reward: of three, the last two are listed.
        rewards.Show(product.type == CashShopType.Mission_Pass ? Due(product) : product.itemInfo);
        (frameRect.Place, shelf.Place) =
            isPass ? (Place.At(0, 50, 680, 600), Place.Top(288)) : (Place.At(0, -10, 680, 478), Place.Top(192));
        (rewards.Node.Position, rewards.Node.Scale) = isPass ? (new(0, 16), new(1.5f)) : (Vector2.Zero, Vector2.One);
        foreach (var label in when) label.Node.On = isPass;
        buyButton.SetPrice(product);
        Open();
    }

    /// <summary>
    /// What a mission pass gives at once: itself, and everything for which the player has come far enough already.
    /// </summary>
    static List<DropItem_Info> Due(CashShopProductReferenceData pass) => Rewards.SetDropItemListSort([.. pass.itemInfo,
        .. EventManager.I.GetMissionPassList(EventSubTBL.GetData(pass.shopTypeVale)?.m_TypeValue1 ?? 0)
            .Where(step => step.missionCount >= step.missionNeedCount)
            .SelectMany(step => step.data.rewardItems.Skip(step.isReward ? 1 : 0))]);

    /// <summary>The popup goes first: the store may ask something itself.</summary>
    void OnClickBuy()
    {
        Leave();
        action();
    }
}
