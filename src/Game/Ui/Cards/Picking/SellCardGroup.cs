namespace Nivra.Game;

/// <summary>The entries of a list that are chosen to be sold.</summary>
public sealed class SellCardGroup
{
    public List<CardSlot> SellCardList { get; } = [];

    public void SelectCard(CardSlot slot)
    {
        if (Refuses(slot.m_CardData)) return;
        var wasChosen = SellCardList.RemoveAll(chosen => chosen.m_CardData.CardKey == slot.m_CardData.CardKey) > 0;
        slot.m_State = wasChosen ? LIST_CARD_STATE.NONE : LIST_CARD_STATE.SELECT;
        if (!wasChosen) SellCardList.Add(slot);
    }

    public void Clear() => SellCardList.Clear();

    /// <summary>Tells the player why she can't be sold, if there is a reason.</summary>
    internal static bool Refuses(CardData card)
    {
        var reason = card.Lock ? Texts.CardIsLocked
            : card.IsUse() ? Texts.CardIsInTeam
            : card.CardKey == PlayerData.I.representCardKey ? Texts.CardIsProfile
            : 0;
        if (reason != 0) GlobalUI.ShowOKPupUp(Say(reason));
        return reason != 0;
    }
}

/// <summary>The cards on show that are chosen to be sold.</summary>
public sealed class SellSetting
{
    public List<Card> SelectCardList { get; } = [];

    public void SelectCard(Card card)
    {
        if (SellCardGroup.Refuses(card.cardData!)) return;
        var wasChosen = SelectCardList.RemoveAll(chosen => chosen.cardData!.CardKey == card.cardData!.CardKey) > 0;
        card.SetSelectCheck(!wasChosen);
        if (!wasChosen) SelectCardList.Add(card);
    }

    public void Clear()
    {
        foreach (var card in SelectCardList) card.SetSelectCheck(false);
        SelectCardList.Clear();
    }
}
