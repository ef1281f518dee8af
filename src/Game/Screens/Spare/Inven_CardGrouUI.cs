/*
 * Shows the cards of the inventory in a list, with a counter of used and total room above it. Init
 * resets the page to the unfiltered list, and a touch on a card goes through OnSelectInvenCard to
 * whatever handler the owner has set. The plus button asks the server for more room, after which
 * the counter is written again.
 */
namespace Nivra.Game;

/// <summary>Every card of the inventory, with the room that is left for more.</summary>
public sealed class Inven_CardGrouUI : baseUI
{
    public override bool HasMenu => true;

    readonly InvenGroupUIEx invenGroupEx = new();
    Label CardCount = null!;

    /// <summary>What its owner shows of a heroine who is touched.</summary>
    public Action<CardData>? ShowCardDetailUI { get; set; }

    public SellCardGroup m_SellCardGroup { get; } = new();

    protected override void Layout(Node root) => root.Add(Page(Texts.Heroines, this, parts: [
        Group(Place.TopRight(Style.Gap, Style.Gap - Style.Header, 200, 48),
            Picture("panels/currency_pill", Place.Fill()),
            CardCount = Strong("", Place.Fill(left: 16, right: 48)),
            IconButton("buttons/plus", Place.MiddleRight(-2, 0, 44, 44), OnExtendOk)),
        invenGroupEx.At(Place.Fill(16, 8, 16, 8))]));

    protected override void Created()
    {
        invenGroupEx.SelectCard = OnSelectInvenCard;
        GlobalUI.ShowUI(UI_TYPE.TopBarUI);
    }

    public override void Sample()
    {
        ShowCardDetailUI = card => GlobalUI.Get<SimpleCardInfoPopup>().Apply(card, null);
        Open();
    }

    protected override void Init()
    {
        // What was marked for sale or selected earlier is dropped before the list is filled again.
        m_SellCardGroup.Clear();
        invenGroupEx.DropSelection();
        ApplyCardInven(InvenType.None);
    }

    /// <summary>
    /// The type narrows the list alone; the counter still covers the whole inventory.
    /// </summary>
    public void ApplyCardInven(InvenType type)
    {
        invenGroupEx.ApplyInven(type, 0);
        OnRecvExtend();
    }

    void OnSelectInvenCard(int index)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        var card = invenGroupEx.GetInvenCardSlot(index).m_CardData;
        // A monster card gets a message in place of a page. For other cards nothing happens until
        // ShowCardDetailUI is set.
        if (card.BaseData.CardType == CARD_TYPE.MON) GlobalUI.ShowOKPupUp(Say(Texts.CardHasNoPage));
        else ShowCardDetailUI?.Invoke(card);
    }

    /// <summary>
    /// The answer itself is ignored, as the counter reads both numbers from InventoryManager.
    /// </summary>
    void OnExtendOk() => NetManager.OnInventoryExtend(_ => OnRecvExtend());

    void OnRecvExtend() => CardCount.Text = $"{InventoryManager.I.Invenlist.Count} / {InventoryManager.I.MaxCardCount}";

    protected override void OnClosed() => invenGroupEx.OnExit();
}
