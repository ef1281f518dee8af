/*
 * Hands the requests of the player's state on to popups and the pool of inventory cards;
 * GlobalUI.Init installs it as World.Screens.
 */
namespace Nivra.Game;

/// <summary>What the player's state asks to be shown.</summary>
sealed class RuleScreens : IScreens
{
    public void ShowMessage(string text) => GlobalUI.ShowOKPupUp(text);

    public void ShowRewards(List<DropItem_Info> rewards, int titleId, string? line = null)
    {
        var popup = GlobalUI.Get<CommonRewardPopup>();
        // The list is set first; the extra line is added only when there is one.
        popup.SetRewardList(rewards, titleId);
        if (line != null) popup.SetInformation(line);
    }

    public void ConfirmPurchase(int productId, Action buy) => GlobalUI.Get<ShopBuyPopup>().Apply(productId, buy);

    public void CardAdded(CardData card) => InvenCardObjectPool.Add(card);
    public void CardRemoved(long key) => InvenCardObjectPool.Remove(key);
}
