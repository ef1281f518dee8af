/*
 * Lays the present state beside that with one star more and waits for a yes. It starts hidden;
 * either public Ask fills the rows and shows it, and both buttons hide it again. The action given
 * to the constructor isn't told which card was asked about, so the caller has to know.
 */
namespace Nivra.Game;

/// <summary>Asks before a star is added, with what it changes. Lies over the whole screen.</summary>
public sealed class StarQuestion : Component
{
    readonly StateDetailListItem[] changes = [new(), new(), new(), new()];
    readonly UI_StarInfo now, then;

    public StarQuestion(Action yes)
    {
        Node.Place = Place.Fill();
        Node.Add(Popup(Texts.AddStar, 608, 608, Node.Hide,
            now = new UI_StarInfo(36, big: true).At(Place.TopLeft(0, 8, 232, 40)),
            Picture("buttons/arrow_right", Place.TopMiddle(0, 6, 44, 44), Fit.Contain),
            then = new UI_StarInfo(36, big: true).At(Place.TopRight(0, 8, 232, 40)),
            Column(Place.Top(256, down: 80), gap: 8, parts: [.. changes.Select(row => row.At(Place.Top(56)).Node)]),
            Button(Texts.Cancel, Look.Plain, Place.BottomLeft(0, 0, 264, Style.ButtonHeight), Node.Hide),
            Button(Texts.AddStar, Verb.AddStar, Place.BottomRight(0, 0, 264, Style.ButtonHeight), () =>
            {
                // The question is gone before yes runs, so yes can show it anew without its being
                // hidden again.
                Node.Hide();
                yes();
            })).Asks());
        Node.Hide();
    }

    public void Ask(CardData card)
    {
        var after = InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!;
        // The star goes onto the copy, as card itself is the other side of the comparison. The
        // card has to be an owned one, or there is no copy.
        after.Star++;
        // Row 0 is kept for the highest level, so the comparison gets the three after it.
        StateDetailListItem.Compare(changes.AsSpan(1), card, after);
        Ask(card.Star, card.MAX_STAR, card.MAX_LEVEL, card.GetStarMaxLevel(1));
    }

    public void Ask(AideData aide)
    {
        // An aide needs no copy: she is compared with herself at 0 and 1 stars more.
        StateDetailListItem.Compare(changes.AsSpan(1), aide, 0, 1);
        Ask(aide.Star, aide.MAX_STAR, aide.MAX_LEVEL, aide.GetStarMaxLevel(1));
    }

    /// <summary>
    /// Expects star below most. With star 2 of 5 and limits of 30 and 40, it shows 2 beside 3 stars
    /// and 30 beside 40 in the first row.
    /// </summary>
    void Ask(int star, int most, int level, int nextLevel)
    {
        now.SetStar(star, most);
        then.SetStar(star + 1, most);
        changes[0].SetUp(Say(Texts.MostLevel), $"{level}", $"{nextLevel}");
        Node.Show();
    }
}
