namespace Nivra.Game;

public enum LIST_CARD_STATE { NONE, SELECT, TARGET, INACTIVE }

/// <summary>An entry of a list from which cards are picked.</summary>
public sealed class CardSlot(CardData card)
{
    public CardData m_CardData { get; } = card;
    public LIST_CARD_STATE m_State { get; set; }
}

/// <summary>A card to be picked, with her pieces. Her frame grows with her stars; a long press picks nothing.</summary>
public sealed class InvenCard : CardCell<CardSlot>
{
    const double LongestTap = 1;

    readonly PieceGauge pieces;
    double pressed;

    public InvenCard() : base(InvenCardCell.Below)
    {
        button.Node.Add(pieces = new PieceGauge().At(InvenCardCell.Gauge));
        button.OnPressed = () => (pressed, button.Sound) = (Time.Now, null);
        button.WhilePressed = () => button.Sound = IsHeld ? "" : null;
    }

    /// <summary>Somebody who was never met leaves her place empty.</summary>
    public bool OwnedOnly { get; set; }

    bool IsHeld => Time.Now - pressed >= LongestTap;

    public override void Show(CardSlot slot)
    {
        var card = slot.m_CardData is { BaseData.ReferenceID: > 0 } known && (!OwnedOnly || known.CardKey > 0) ? known : null;
        cardinfo.SetFramed(card);
        button.Enabled = pieces.Node.On = card != null;
        if (card != null) pieces.Show(card);
        Shine(card?.Star ?? 0, card?.FRAME_STAR ?? 0);
        (Waits, Marked) = (false, slot.m_State == LIST_CARD_STATE.SELECT);
    }

    protected override void Press()
    {
        if (!IsHeld) base.Press();
    }
}
