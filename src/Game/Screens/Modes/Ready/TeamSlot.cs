/*
 * Stacks three layers in one place: an empty frame with a plus, a glow, and a deck card added
 * last. Show switches the layers for the current occupant, Land plays the arrival, and the
 * callbacks from the constructor carry touches back to the owner.
 */
namespace Nivra.Game;

/// <summary>A place in the player's team. Whoever stands there can be taken out with a touch.</summary>
public sealed class TeamSlot : Control
{
    public const float Width = 148, Height = 185;

    readonly DeckCard card = new();
    readonly Node chosen, empty;
    readonly Action choose;
    /// <summary>
    /// Wraps the plain callback because the card is given an Action&lt;int&gt;; the number that
    /// comes with the call is dropped.
    /// </summary>
    readonly Action<int> take;
    readonly int place;

    public TeamSlot(int place, Action take, Action choose)
    {
        (this.place, this.choose, this.take) = (place, choose, _ => take());
        Node.Add(
            empty = Group(Place.Fill(),
                Picture("panels/slot_empty", Place.Fill()),
                Picture("buttons/plus", Place.At(0, 0, 52, 52), Fit.Contain)),
            chosen = Picture("shine/glow", Place.Fill(-36, -36, -36, -36)),
            card.At(Place.Fill()));
        empty.Opacity = .75f;
        var light = chosen.Get<Image>()!;
        (light.Color, light.Glow) = (Style.Gold.Fade(.7f), true);
    }

    public void Show(CardData? who, bool isNext)
    {
        card.ApplyData(who, place, take);
        (card.Node.On, empty.On, chosen.On) = (who != null, who == null, isNext);
    }

    /// <summary>Lands with a little jump.</summary>
    public void Land()
    {
        // The jump to 1.15 is immediate and only the way back to 1 is eased, so each call starts
        // from the large size.
        card.Node.Scale = new(1.15f);
        card.Node.ScaleTo(1, .25).Ease(Ease.OutBack);
    }

    protected override void Clicked() => choose();
}
