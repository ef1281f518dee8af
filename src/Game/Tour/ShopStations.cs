/*
 * Leads the tour through both shops in five walks. Each begins on the screen where the one before
 * it stopped, so the order in All matters. Taps find their target by its text or picture name, and
 * a wait that isn't met in time throws with its message.
 */
namespace Nivra.Game;

/// <summary>Both shops: something for nothing, and something for gold.</summary>
static class ShopStations
{
    public static Station[] All =>
    [
        new("shop", OpenShop),
        new("till", LookAtTill),
        new("parcel", TakePresent),
        new("exchange", OpenExchange),
        new("trade", Trade),
    ];

    /// <summary>News and offers that come up there are closed one after the other.</summary>
    internal static IEnumerable<Wait> GoHome()
    {
        GlobalUI.CloseAllPopup();
        GlobalUI.GoToHome();
        yield return Wait.For(1);
        // Counted anew after each half second, so that a window opening meanwhile is closed too.
        while (GlobalUI.BackList.Count > 0)
        {
            GlobalUI.OnBackButton();
            yield return Wait.For(.5);
        }
    }

    static IEnumerable<Wait> OpenShop(Tour player)
    {
        yield return player.Tap(Texts.ToSketchbook);
        yield return player.Scene("MainScene");
        // GoHome is an iterator: unless its steps are passed on here, none of it runs.
        foreach (var step in GoHome()) yield return step;
        yield return player.Tap(Texts.Shop);
        yield return player.See(Texts.Parcels);
    }

    /// <summary>As far as the window that says that no money moves.</summary>
    static IEnumerable<Wait> LookAtTill(Tour player)
    {
        var price = CashShopProductTBL.GetData(41001)!.COST;
        yield return player.Tap(price);
        yield return Wait.For(.5);
        // The price is looked up again, and the first reachable control that carries it by now
        // gets the tap.
        yield return player.Tap(price);
        yield return player.See(Texts.Pay);
    }

    static IEnumerable<Wait> TakePresent(Tour player)
    {
        yield return player.Tap(Texts.Cancel);
        yield return player.Tap(Texts.Parcels);
        yield return player.Tap(Texts.Free);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The present is empty");
    }

    static IEnumerable<Wait> OpenExchange(Tour player)
    {
        // Trade waits for this same popup, so the one from the present must be gone before then.
        GlobalUI.CloseUI(UI_TYPE.CommonRewardPopup);
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.Exchange);
        yield return player.See(Texts.Free);
    }

    static IEnumerable<Wait> Trade(Tour player)
    {
        yield return player.Tap(Texts.Free);
        yield return player.Tap(Texts.Buy);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The exchange gives nothing");
    }
}
