/*
 * Lists the stories of one heroine or aide on one tab and their pictures on the other. Apply notes
 * whose they are, fits the box to their number and enters the popup; OnReveal fills both tabs from
 * that id. When a cell reports that its story has been played, StartCardStory asks the server for
 * the reward if it is still due, and Refresh is run on the reply.
 */
namespace Nivra.Game;

/// <summary>The stories of a heroine or an aide, and the pictures that come with them.</summary>
public sealed class CardStoryListPopup : baseUI
{
    /// <summary>What the server calls the stories of heroines and of aides.</summary>
    const int OfHeroine = 1, OfAide = 2;

    /// <summary>
    /// Frame is the height of the box around the list; Apply adds the height of the list to it.
    /// </summary>
    const float Width = 680, Frame = 228, PictureHeight = 428;
    const int MostInView = 3;

    Label titleText = null!, resourceText = null!, enhanceText = null!;
    Node box = null!;
    Tabs pages = null!;
    Grid<StoryEntry, CardStoryCell> listView = null!;
    Grid<int, IllustCell> illustGirdView = null!;
    /// <summary>
    /// Whose stories are shown. OnReveal and StartCardStory rely on it, so it is set before the
    /// popup is entered.
    /// </summary>
    int card;

    protected override void Layout(Node root)
    {
        // The height of 0 is only a start, as Apply sizes the box before the popup is entered.
        root.Add(Popup(out box, out titleText, Width, 0, Leave,
            pages = Tabs(Place.Top(64), page => (listView.Node.On, illustGirdView.Node.On) = (page == 0, page == 1),
                Texts.Stories, Texts.StoryPictures),
            Panel(Place.Fill(top: 62, bottom: 40),
                listView = List<StoryEntry, CardStoryCell>(Place.Fill(8, 4, 8, 4), CardStoryCell.Height),
                illustGirdView = Grid<int, IllustCell>(Place.Fill(8, 4, 8, 4), 2, new(296, PictureHeight), 12)),
            resourceText = Text("", Place.BottomLeft(16, 0, 296, 32), Style.Small, Align.Left, Style.Faint),
            enhanceText = Text("", Place.BottomRight(16, 0, 296, 32), Style.Small, Align.Right, Style.Faint)));
        box.Add(Ways.HomeButton(Ways.PopupCorner));
        listView.Chosen = StartCardStory;
        // The viewer gets only the pictures already open, so that it can't lead to a locked one.
        illustGirdView.Chosen = id => GlobalUI.Get<IllustViewPopup>()
            .SetUp(id, [.. illustGirdView.Items.Where(picture => IllustCell.IsOpen(IllustCell.Row(picture)))]);
    }

    public override void Sample() => Apply(3303);

    /// <summary>Doesn't open for somebody without stories.</summary>
    public void Apply(int id)
    {
        card = id;
        // The viewer may still be open over the pictures of somebody else.
        GlobalUI.CloseUI(UI_TYPE.IllustViewPopup);
        resourceText.Text = $"{Say(Texts.ResourceLabLevel)} <color=#13FF00>Lv{PlayerData.I.ResourceLabLevel}</color>";
        enhanceText.Text = $"{Say(Texts.StrengthLabLevel)} <color=#13FF00>Lv{PlayerData.I.EnchanceLabLevel}</color>";
        // Limits the height of the box, not the list: with five stories three are in view and the
        // rest are scrolled to.
        var count = Math.Min(MostInView, StoryEntry.OfCard(id).Count);
        if (count == 0) return;
        // The box is never lower than a row of pictures needs: 228 + 428 + 12 = 668, even for a
        // single story.
        box.Resize(Width, Frame + Math.Max(PictureHeight + 12, count * (CardStoryCell.Height + Style.Unit)));
        titleText.Text = Say(Texts.HerStories,
            InventoryManager.I.GetCardByIdx(id)?.NAME ?? AideInventoryManager.I.GetCardByIdx(id)?.NAME);
        // The visibility is set by hand as well, since the tab may have stood at 0 already.
        pages.Selected = 0;
        (listView.Node.On, illustGirdView.Node.On) = (true, false);
        OnEnter();
        listView.GoTo(0);
        illustGirdView.GoTo(0);
    }

    protected internal override void OnReveal()
    {
        // Read anew each time, so a story just read or opened shows its new state. The pictures go
        // by the ids of the same stories.
        var stories = StoryEntry.OfCard(card);
        listView.Show(stories);
        illustGirdView.Show([.. stories.Select(story => story.Id)]);
    }

    /// <summary>The first time a story is read to its end it pays.</summary>
    void StartCardStory(int story)
    {
        // A story already in the list of rewards has paid and isn't sent again. An id that isn't
        // among the heroines' cards counts as an aide.
        if (!PlayerData.I.RewardStoryList.Contains(story))
            NetManager.StoryReward(story, InventoryManager.I.GetCardByIdx(card) != null ? OfHeroine : OfAide, Refresh);
    }

    /// <summary>The cell of a story, while it is in view; for the tutorial's finger.</summary>
    public Node? GetCardStoryCellRectTransform(int story) =>
        listView.Reach(listView.Items.ToList().FindIndex(entry => entry.Id == story))?.Node;
}
