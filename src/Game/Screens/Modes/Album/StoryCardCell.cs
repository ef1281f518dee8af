namespace Nivra.Game;

/// <summary>A heroine or an aide who has stories to tell.</summary>
sealed class StoryCardCell : CardCell<CardCellInfo>
{
    public override void Show(CardCellInfo info)
    {
        if (InventoryManager.I.GetCardByIdx(info.cardIndex) is { } card)
        {
            cardinfo.SetCardAlbum(card);
            Waits = card.isStoryReward() && card.BaseData.StoryOpen == 0;
        }
        else if (AideInventoryManager.I.GetCardByIdx(info.cardIndex) is { } aide)
        {
            cardinfo.SetAideAlbum(aide);
            Waits = aide.isStoryReward();
        }
        Marked = false;
    }

    protected override void Press()
    {
        var card = InventoryManager.I.GetCardByIdx(Item.cardIndex);
        if ((card?.Star ?? AideInventoryManager.I.GetCardByIdx(Item.cardIndex)?.Star) is not > 0 || card != null && NotMetYet(card)) return;
        GlobalUI.Get<CardStoryListPopup>().Apply(Item.cardIndex);
    }
}
