namespace Nivra.Rules;

/// <summary>The pieces of a heroine or an aide as they are offered for exchange, copied once.</summary>
public sealed class PieceData
{
    public readonly int cardIndex, cardKey, bornRare, stackPiece;

    /// <summary>CARD, AIDE or, when nobody has this id, NONE.</summary>
    public readonly REWARD_ITEM_TYPE cardType;

    public PieceData(int id)
    {
        cardIndex = id;
        if (InventoryManager.I.GetCardByIdx(id) is { } card)
            (cardType, cardKey, bornRare, stackPiece) =
                (REWARD_ITEM_TYPE.CARD, card.CardKey, card.BaseData.BoneStar, card.StackCount);
        else if (AideInventoryManager.I.GetCardByIdx(id) is { } aide)
            (cardType, cardKey, bornRare, stackPiece) =
                (REWARD_ITEM_TYPE.AIDE, aide.CardKey, aide.BaseData.BoneStar, aide.StackCount);
    }
}
