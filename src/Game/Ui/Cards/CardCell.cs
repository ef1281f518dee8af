namespace Nivra.Game;

/// <summary>A card in a list: her face with the marks that lists put on it, pressed as a whole.</summary>
public abstract class CardCell<T> : Cell<T>
{
    protected readonly CardInfoUI cardinfo = new();
    protected readonly Button button;
    readonly CardShine shine;
    readonly Node issue, select;

    /// <param name="below">Room under the face for more.</param>
    protected CardCell(float below = 0)
    {
        Node.Add(button = Pressable(Place.Fill(), Press,
            Group(Place.Fill(bottom: below),
                cardinfo.At(Place.Fill()),
                shine = new CardShine().At(Place.Fill(8, 8, 8, 8)),
                // Whoever is chosen can still be recognised.
                select = Group(Place.Fill(), Picture("panels/list_row_selected", Place.Fill()).Faded(.5f),
                    Picture("marks/done", Place.At(0, 0, 80, 80), Fit.Contain)),
                issue = Badge(Place.TopRight(-2, -2, 34, 34)))));
    }

    protected bool Waits { set => issue.On = value; }

    protected bool Marked { set => select.On = value; }

    protected virtual void Press() => Grid.Choose(Index);

    /// <summary>Only cards in play gleam.</summary>
    protected void Shine(int star, int grade) => shine.Show(star > 0 ? grade : 0);

    /// <summary>Some are known from stories only.</summary>
    protected static bool NotMetYet(CardData card) => NotMetYet(card.BaseData.StoryOpen);

    protected static bool NotMetYet(AideData aide) => NotMetYet(aide.BaseData.StoryOpen);

    static bool NotMetYet(int storyOpen)
    {
        if (storyOpen == 0) return false;
        GlobalUI.ShowShortMessage(Say(Texts.NotMetYet));
        return true;
    }
}
