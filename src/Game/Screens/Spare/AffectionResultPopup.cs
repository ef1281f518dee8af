/*
 * Layout builds two empty labels, and SetUp fills them with a story's title and the affection
 * gained before it opens the popup.
 */
namespace Nivra.Game;

/// <summary>Which date it was, and the affection that it brought.</summary>
public sealed class AffectionResultPopup : baseUI
{
    Label storytitleText = null!, resultText = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Date, 560, 392, Leave,
        storytitleText = Strong("", Place.Top(48), 28),
        Picture("marks/favourite", Place.TopMiddle(0, 72, 128, 128), Fit.Contain),
        resultText = Heading("", Place.Bottom(56, up: 8))));

    public override void Sample() => SetUp(StoryDateTBL.All[0].ReferenceID, 120);

    public void SetUp(int storyId, int resultValue)
    {
        // An id without a row in the story table ends here: the texts stay as they were and
        // nothing opens.
        if (StoryDateTBL.GetData(storyId) is not { } story) return;
        (storytitleText.Text, resultText.Text) = (Say(story.Story_nameID), Say(Texts.AffectionGained, resultValue));
        Open();
    }
}
