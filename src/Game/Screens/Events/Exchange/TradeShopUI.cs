/*
 * Runs the exchange, where selectType names the shop in view and OnReveal draws everything from
 * it. Visit asks the server what the shops hold; then Apply either turns a closed shop away or
 * opens the screen and scrolls to what is wanted. A change of tab sets selectType, calls OnReveal
 * and then Begin, which searches the wares just listed. Purchases and restocks are sent to the
 * server, and the screen changes on its answer. The wares and counts live in TradeShopManager, so
 * TradeShopInfo has to be answered before Apply.
 */
namespace Nivra.Game;

/// <summary>Shops that take gold, rubies and tokens. Each has its keeper, and some change what they have.</summary>
public sealed partial class TradeShopUI : baseUI
{
    public override Above Above => Above.Goods;

    TradeShopType selectType = TradeShopType.ExchangeShop;
    /// <summary>
    /// The daily timer only stands in until OnReveal picks the one that fits the shop.
    /// </summary>
    CustomTimer timer = PlayerData.I.dailyTimer;

    static TradeShopManager Shops => TradeShopManager.I;

    public override void Sample() => NetManager.TradeShopInfo(_ => Apply(TradeShopType.ExchangeShop));

    /// <summary>Asks what the exchange has and goes there; Back leads to where the player came from.</summary>
    /// <param name="from">None for home.</param>
    /// <param name="thing">What he wants there, or 0.</param>
    public static void Visit(TradeShopType shop, baseUI? from, int thing = 0) => NetManager.TradeShopInfo(worked =>
    {
        // The answer comes later. If the player has left the screen he asked from, it is dropped
        // instead of pulling him away; with no such screen there is nothing to check.
        if (!worked || from is { isActiveUI: false }) return;
        // The way back is noted before Apply, because Apply takes it off again when the shop turns
        // out to be closed.
        if (from != null) GlobalUI.AddSubSceneBack(from);
        GlobalUI.Get<TradeShopUI>().Apply(shop, thing);
    });

    /// <summary>The exchange has been asked what it has. A shop that isn't open yet leaves the player where he is.</summary>
    public void Apply(TradeShopType shop, int thing = 0)
    {
        if (TradeShopTBL.OpenData(shop) == null)
        {
            // The visit comes to nothing, so the way back that Visit noted must go too; otherwise
            // it would still lead to a screen that the player never left.
            if (GlobalUI.GetPreviousSceneInfo() is { isActiveUI: true } from) GlobalUI.DeleteSubSceneBack(from);
            ShowLock(shop);
            return;
        }
        // Set before Open, since OnReveal draws whichever shop this names.
        selectType = shop;
        Open();
        // Relies on the selection that OnReveal makes, so it has to follow Open.
        tabs.GoTo(tabs.Selected, .5f);
        Begin(thing);
    }

    /// <summary>At the top, unless what he wants, or the free ware that the tab's dot means, would lie below the view.</summary>
    void Begin(int thing = 0)
    {
        goods.GoTo(0);
        // FindIndex gives -1 when nothing matches. The list was put at the top just before, and
        // Seek has to leave it there in that case.
        goods.Seek(goods.Items.FindIndex(ware => thing > 0 ? ware.sale_item_id == thing
            : ware.cost_item_type == REWARD_ITEM_TYPE.NONE && !ware.IsSoldOut()));
    }

    /// <summary>Also after each purchase.</summary>
    protected internal override void OnReveal()
    {
        var shops = TradeShopTBL.GetTradeShopList();
        tabs.Show(shops);
        tabs.Selected = shops.IndexOf(selectType);
        // For a shop without open data only the tabs are drawn; the rest needs its row.
        if (TradeShopTBL.OpenData(selectType) is not { } shop) return;
        // A shop that never resets gets the weekly timer as well, which doesn't show because
        // resetTime is off for it.
        timer = shop.resetType == ResetType.Daily ? PlayerData.I.dailyTimer : PlayerData.I.weeklyTimer;

        picture.Sprite = Memo.Of("shop_keeper_{0}", (int)selectType);
        speech.Text = StringTBL.GetData(shop.npc_StringID);
        resetTime.On = shop.resetType != ResetType.None;
        elements.Node.On = selectType == TradeShopType.NivraShop;
        classes.Node.On = selectType == TradeShopType.AideShop;
        parcel.Node.On = selectType == TradeShopType.CostumeShop;
        // Goes by the table's own count, so the resets that passes add don't bring the button to a
        // shop that has none.
        reset.Node.On = shop.reset_Count > 0;
        foot.On = parcel.Node.On || reset.Node.On;
        // Leaves 68 for a filter, which is 60 high, and 108 for the foot, so that neither covers
        // the wares.
        goods.Node.Place = Place.Fill(0, elements.Node.On || classes.Node.On ? 68 : 0, 0, foot.On ? 108 : 0);
        goods.Show([.. WaresOf(shop)]);
        if (reset.Node.On) ShowResets(shop);
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType, selectType);
    }

    protected internal override void OnNewDay() => NetManager.TradeShopInfo(Refresh);

    /// <summary>
    /// A random shop lists its drawn ids in rising order, and OfType drops those that have no row
    /// in the table. Other shops cut the group to product_count first and filter afterwards: of 20
    /// wares with a count of 12, the filter picks among the first 12 only.
    /// </summary>
    IEnumerable<TradeShopListRefData> WaresOf(TradeShopRefData shop) => shop.isRandom
        ? Shops.randomList.GetValueOrDefault(selectType, []).Order()
            .Select(TradeShopListTBL.GetData)
            .OfType<TradeShopListRefData>()
        : (TradeShopListTBL.GetGroup(shop.ReferenceID) ?? []).Take(shop.product_count).Where(IsChosen);

    /// <summary>Two shops have pieces only, by the element or the class that the player looks for.</summary>
    bool IsChosen(TradeShopListRefData ware) => selectType switch
    {
        TradeShopType.NivraShop => InventoryManager.I.GetCardByIdx(ware.sale_item_id)?.IsOf((PROPERTY)elements.Selected) == true,
        TradeShopType.AideShop => AideInventoryManager.I.GetCardByIdx(ware.sale_item_id) is { } aide
            && (classes.Selected == 0 || aide.BaseData.Class == (CLASS)classes.Selected),
        _ => true,
    };

    void ChangeTab(int index)
    {
        var shop = tabs.Items[index];
        // A closed shop only gets its message; selectType stays, so the wares in view do too.
        if (TradeShopTBL.OpenData(shop) == null) ShowLock(shop);
        else if (shop != selectType)
        {
            selectType = shop;
            OnReveal();
            tabs.GoTo(index, .5f, .2);
            Begin();
        }
    }

    static void ShowLock(TradeShopType shop)
    {
        // Without a row for the stage there is nothing to name, and no message appears.
        if (StageTBL.GetData(TradeShopTBL.BaseData(shop)?.open_stage ?? 0) is { } stage)
            GlobalUI.ShowShortMessage(Say(Texts.OpenedByStage, StageManager.CovertTitle(stage)));
    }

    // ---- other wares ----

    /// <summary>Monthly passes add free ones.</summary>
    int MoreResets => selectType == TradeShopType.RandomShop
        ? PackageManager.I.AddMonthlyTypeValue(MonthlyType.TradeShop_Random_Reset)
        : 0;

    /// <summary>0 while one is free.</summary>
    int ResetCost(TradeShopRefData shop) =>
        Shops.GetResetCount(selectType) < shop.reset_FreeCount + MoreResets ? 0 : shop.reset_Cost;

    /// <summary>
    /// With a reset_Count of 5, 2 more from passes and 3 used, 4 are left. ResetCost adds the same
    /// 2 to the free ones, so what a pass gives costs nothing. Max holds the result at 0 when more
    /// were used than are allowed now.
    /// </summary>
    int ResetsLeft(TradeShopRefData shop) => Math.Max(0, shop.reset_Count + MoreResets - Shops.GetResetCount(selectType));

    void ShowResets(TradeShopRefData shop)
    {
        var (left, cost) = (ResetsLeft(shop), ResetCost(shop));
        resetCount.Text = $"{left}/{shop.reset_Count + MoreResets}";
        if (cost == 0) reset.SetPrice("", StringTBL.GetData(Texts.Free));
        else reset.SetPrice(Icons.Ruby, $"{cost:N0}", tooMuch: cost > PlayerData.I.Cash);
        // Grey for either of two reasons, none left or too few rubies; ExplainReset then finds out
        // which it was.
        reset.SetButtonActive(left > 0 && cost <= PlayerData.I.Cash);
    }

    void ExplainReset()
    {
        // While resets are left, only the price can have made the button grey, so CheckCost takes
        // over; otherwise the day's resets are used up.
        if (TradeShopTBL.OpenData(selectType) is { } shop && ResetsLeft(shop) > 0) TopbarUI.CheckCost(ResetCost(shop));
        else GlobalUI.ShowShortMessage(Say(Texts.OverForToday));
    }

    void OnClick_Reset()
    {
        if (TradeShopTBL.OpenData(selectType) is not { } shop) return;
        var cost = ResetCost(shop);
        // A free restock runs at once. A paid one shows its price first, and Restock runs only on
        // a yes.
        if (cost == 0) Restock();
        else GlobalUI.Get<PopupOkCancel>(UI_TYPE.PopupOkCancel)
            .SetEx(Say(Texts.AskRestock), $"{cost:N0}", Restock, null, Icons.Ruby, Say(Texts.ExchangeTitle));

        void Restock() => NetManager.TradeShopReset(selectType, worked =>
        {
            // After a failure there is nothing new to draw. If the screen was closed meanwhile,
            // the new wares wait in the manager for the next OnReveal.
            if (!worked || !isActiveUI) return;
            OnReveal();
            resetEffect.PlayOnce();
        });
    }

    // ---- buying ----

    void Choose(int index)
    {
        var ware = goods.Items[index];
        if (ware.IsSoldOut()) return;
        // Checks the price of one piece only; how many it will be is settled in the popup. Who is
        // short of rubies is passed to CheckCost, and for any other currency a message has to do.
        if (Rewards.isItemBuy(ware.cost_item_type, ware.cost_item_id, ware.Price))
            GlobalUI.Get<ItemBuyPopup>().Apply(ware, count => Buy(ware, count));
        else if (ware.cost_item_type is REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE) TopbarUI.CheckCost((int)ware.Price);
        else GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.NotEnough));
    }

    void Buy(TradeShopListRefData ware, int count)
    {
        // The advert starts after the popup's yes, and the purchase is sent only from its
        // callback.
        if (ware.cost_item_type == REWARD_ITEM_TYPE.AD) World.Platform.ShowRewardedAd(Ask);
        else Ask();

        void Ask() => NetManager.TradeShopBuy(ware.ReferenceID, count, Refresh);
    }
}
