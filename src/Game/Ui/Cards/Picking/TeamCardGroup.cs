namespace Nivra.Game;

/// <summary>Who is chosen for the current deck, and who was when the choosing began.</summary>
public abstract class TeamChoice<T> where T : class
{
    public List<T> SelectTeamSettingCardList { get; } = [];
    public List<T> StartTeamSettingCardList { get; } = [];

    protected static DECK_INDEX Deck => DeckManager.I.CURRENT_DECK_INDEX;

    protected abstract CardData RecordOf(T card);

    /// <summary>The chosen one who has the same place in the deck; all outside it share one.</summary>
    protected T? InPlaceOf(T card) =>
        SelectTeamSettingCardList.Find(chosen => RecordOf(chosen).GetSlotIndex(Deck) == RecordOf(card).GetSlotIndex(Deck));

    /// <summary>Nobody leaves the first team of the campaign or of the team arena; the player is told so.</summary>
    protected bool TakeOut(T chosen)
    {
        if (Deck is not (DECK_INDEX.E_NORMAL_1 or DECK_INDEX.E_PVP_3VS3_1)) return SelectTeamSettingCardList.Remove(chosen);
        GlobalUI.ShowOKPupUp(Say(Texts.TeamNeedsSomebody));
        return false;
    }

    protected void TakeIn(T card, T? inPlaceOf)
    {
        SelectTeamSettingCardList.Add(card);
        if (inPlaceOf != null) SelectTeamSettingCardList.Remove(inPlaceOf);
    }

    protected void Begin(T card)
    {
        SelectTeamSettingCardList.Add(card);
        StartTeamSettingCardList.Add(card);
    }

    public virtual void Clear()
    {
        SelectTeamSettingCardList.Clear();
        StartTeamSettingCardList.Clear();
    }
}

/// <summary>A team being chosen among the inventory's records.</summary>
public sealed class TeamCardGroup : TeamChoice<CardData>
{
    protected override CardData RecordOf(CardData card) => card;

    public void Apply(IEnumerable<CardData> team)
    {
        Clear();
        foreach (var card in team) Begin(card);
    }

    /// <summary>Whether she is chosen afterwards.</summary>
    public bool SelectCard(CardData card)
    {
        var other = InPlaceOf(card);
        if (other?.CardKey == card.CardKey) return !TakeOut(other);
        TakeIn(card, other);
        return true;
    }

    public bool GetSelectCard(long key) => SelectTeamSettingCardList.Exists(card => card.CardKey == key);
    public bool IsStartCard(long key) => StartTeamSettingCardList.Exists(card => card.CardKey == key);
}

/// <summary>A team being chosen among cards on show, which carry its check marks.</summary>
public sealed class TeamSetting : TeamChoice<Card>
{
    protected override CardData RecordOf(Card card) => card.cardData!;

    /// <summary>Who was there at the start is remembered until <see cref="Clear"/>.</summary>
    public void Apply(IEnumerable<Card> cards)
    {
        SelectTeamSettingCardList.Clear();
        foreach (var card in cards)
        {
            var isMember = RecordOf(card).IsDeckCard(Deck);
            if (isMember) Begin(card);
            card.SetSelectCheck(isMember);
            card.bCheck = false;
        }
    }

    public void SelectCard(Card card)
    {
        var other = InPlaceOf(card);
        if (other == card)
        {
            if (TakeOut(card)) card.SetSelectCheck(false);
            return;
        }
        TakeIn(card, other);
        other?.SetSelectCheck(false);
        card.SetSelectCheck(true);
        card.bCheck |= other != null;
    }

    public bool GetSelectCard(Card card) => SelectTeamSettingCardList.Contains(card);
    public bool IsStartCard(Card card) => StartTeamSettingCardList.Contains(card);

    public override void Clear()
    {
        foreach (var card in SelectTeamSettingCardList)
        {
            card.SetSelectCheck(false);
            card.bCheck = false;
        }
        base.Clear();
    }
}
