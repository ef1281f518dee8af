namespace Nivra.Game;

/// <summary>A place in a team with whoever stands there.</summary>
public sealed class DeckCard : Component
{
    readonly CardInfoUI cardinfo;
    readonly CardShine shine;
    Action<int>? onClick;
    int curIndex;

    /// <param name="own">The player's own card: holding it opens her information.</param>
    public DeckCard(bool own = true)
    {
        button = Pressable(Place.Fill(), () => onClick?.Invoke(curIndex), cardinfo = new CardInfoUI().At(Place.Fill()),
            shine = new CardShine().At(Place.Fill()));
        if (own) button.HoldForInfo(() => cardData);
        Node.Place = Place.At(0, 0, CardInfoUI.Width, CardInfoUI.Height);
        Node.Add(button);
    }

    public Button button { get; }
    public CardData? cardData { get; private set; }

    /// <param name="card">Nobody shows the empty place.</param>
    public void ApplyData(CardData? card, int index, Action<int>? click)
    {
        (cardData, curIndex, onClick) = (card, index, click);
        cardinfo.SetUp(card);
        shine.Show(card is { Star: > 0 } ? card.BaseData.BoneStar : 0);
    }
}
