namespace Nivra.Game;

/// <summary>A card for each running event.</summary>
sealed class BannerController : Carousel
{
    List<EventBannerCard> cards = [];

    /// <summary>New cards only for other events than before; the others show what has changed.</summary>
    public void Apply(List<EventMainData> events)
    {
        Node.On = events.Count > 0;
        if (!cards.Select(card => card.Data).SequenceEqual(events))
        {
            cards = [.. events.Select(data => new EventBannerCard(data))];
            Show(cards.Select(card => card.Node));
        }
        foreach (var card in cards) card.Refresh();
    }
}
