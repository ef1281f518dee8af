/*
 * Shows a heroine or an aide by card index and opens the story list on a press. Both methods
 * prefer the heroine when an index is found in both inventories.
 */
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
            Waits = aide.isStoryReward() && aide.BaseData.StoryOpen == 0;
        }
        Marked = false;
    }

    protected override void Press()
    {
        var card = InventoryManager.I.GetCardByIdx(Item.cardIndex);
        var aide = AideInventoryManager.I.GetCardByIdx(Item.cardIndex);
        // The pattern also matches null, so past this line a card or an aide exists, which is what
        // aide! relies on.
        if ((card?.Star ?? aide?.Star) is not > 0) GlobalUI.ShowShortMessage(Say(Texts.CallFirst));
        else if (!(card != null ? NotMetYet(card) : NotMetYet(aide!))) GlobalUI.Get<CardStoryListPopup>().Apply(Item.cardIndex);
    }
}
