namespace Nivra.Game;

/// <summary>Two touches among a deck's cards: the first chooses its leader, the second her deputy.</summary>
public class LeaderSetting
{
    IReadOnlyList<Card> deckCardList = [];
    IReadOnlyList<LeaderSettingItem> leaderSettingItemList = [];

    public Card? Leader { get; private set; }
    public Card? SubLeader { get; private set; }

    /// <param name="marks">One for each card, in the same order.</param>
    public void Apply(IReadOnlyList<Card> cards, IReadOnlyList<LeaderSettingItem> marks)
    {
        (deckCardList, leaderSettingItemList) = (cards, marks);
        foreach (var mark in marks) mark.SetLeaderMode();
    }

    /// <summary>True once both are chosen.</summary>
    public bool SelectCard(Card card)
    {
        if (Leader == card) return false;
        if (Leader != null)
        {
            SubLeader ??= card;
            return true;
        }
        Leader = card;
        card.SetSelect(false);
        foreach (var (member, mark) in deckCardList.Zip(leaderSettingItemList))
        {
            if (member.cardData is not { } record) continue;
            mark.SetSubLeaderMode();
            if (record.CardKey == card.cardData!.CardKey) mark.SetSelectLeader();
        }
        return false;
    }

    public void Clear()
    {
        Leader = SubLeader = null;
        foreach (var card in deckCardList) card.SetSelect(false);
        foreach (var mark in leaderSettingItemList) mark.Hide();
        (deckCardList, leaderSettingItemList) = ([], []);
    }
}

/// <summary>The same choice, by the name of the other card groups.</summary>
public sealed class LeaderCardGroup : LeaderSetting;

/// <summary>Lies on a deck's card: what a touch would make of her, or that she leads.</summary>
public sealed class LeaderSettingItem : Component
{
    readonly Node SelectLeader, SelectSubLeader, OnSelectLeader;

    public LeaderSettingItem()
    {
        (Node.Place, Node.Touchable) = (Place.Fill(), false);
        Node.Add(
            SelectLeader = Picture("marks/rank_1", Place.At(0, 0, 64, 64), Fit.Contain).Faded(Style.Spent),
            SelectSubLeader = Picture("marks/rank_2", Place.At(0, 0, 64, 64), Fit.Contain).Faded(Style.Spent),
            OnSelectLeader = Picture("marks/rank_1", Place.At(0, 0, 96, 96), Fit.Contain));
        Hide();
    }

    public void Hide() => Node.Hide();
    public void SetLeaderMode() => (Node.On, SelectLeader.On, SelectSubLeader.On, OnSelectLeader.On) = (true, true, false, false);
    public void SetSubLeaderMode() => (SelectLeader.On, SelectSubLeader.On) = (false, true);
    public void SetSelectLeader() => OnSelectLeader.Show();
}
