/*
 * Leads the player through the album's pages and fills the one in view. The state is type for the
 * page, isIllust for the pictures laid over it, isEventStage for the kind of chapters and chapter
 * for the one opened. SelectCategory changes the state and calls OnReveal, which switches the
 * nodes to match and refills the visible page; Stays takes the same steps backwards.
 */
namespace Nivra.Game;

/// <summary>
/// Apply casts a plain number to this, so the order counts: the 0 from Sample must stay Category.
/// </summary>
public enum AlbumStoryType { Category, Chapter, Character, Aide, Event, Stage }

/// <summary>Stories to be read again, and the pictures that came with them.</summary>
public sealed partial class AlbumUI : baseUI
{
    /// <summary>What the server calls the stories of the campaign and of events.</summary>
    const int OfJourney = 3, OfFestival = 4;

    /// <summary>Kinds of pictures.</summary>
    const int OfHeroines = 2, OfAides = 3, OfEvents = 4;

    AlbumStoryType type;
    bool isEventStage, isIllust;
    int chapter;

    public override void Sample() => Apply(0);

    /// <param name="category">An <see cref="AlbumStoryType"/>.</param>
    public void Apply(int category)
    {
        Open();
        SelectCategory((AlbumStoryType)category);
    }

    void SelectCategory(AlbumStoryType view)
    {
        (type, isIllust) = (view, false);
        // Stage leaves the flag alone, because both kinds of chapters lead there and the story
        // list, the reward and the way back still need to know which it was.
        if (view != AlbumStoryType.Stage) isEventStage = view == AlbumStoryType.Event;
        OnReveal();
        // Only a change of page scrolls to the top; OnReveal alone, as on the way back from the
        // pictures, sets no offset.
        cardListView.Offset = chapterListView.Offset = default;
    }

    protected internal override void OnReveal()
    {
        var isCards = type is AlbumStoryType.Character or AlbumStoryType.Aide;
        categoryObj.On = type == AlbumStoryType.Category;
        // The pattern takes in both types before && applies, so !isIllust counts for Chapter too.
        chapterListView.Node.On = type is AlbumStoryType.Chapter or AlbumStoryType.Event && !isIllust;
        storyListView.Node.On = type == AlbumStoryType.Stage;
        cardStoryObj.On = isCards && !isIllust;
        illustObj.On = isIllust;
        illustBtn.Node.On = !isIllust && (isCards || type == AlbumStoryType.Event);
        panel.On = !categoryObj.On;
        // Pictures are asked for first, because type still names the page beneath them.
        if (isIllust) SetIllustListView();
        else if (categoryObj.On) SetCategoryProgressBar();
        else if (isCards) SetCardListView();
        else SetStoryList();
    }

    void SetCategoryProgressBar()
    {
        foreach (var entry in entries) entry.Show();
    }

    void SetStoryList()
    {
        // The sequence is lazy: on the Stage page it is never walked, so the stories of the other
        // chapters aren't built.
        var chapters = isEventStage ? StoryChapter.OfFestivals : StoryChapter.OfJourney;
        if (type == AlbumStoryType.Stage)
            storyListView.Show(isEventStage ? StoryEntry.OfEvent(chapter) : StoryEntry.OfChapter(chapter));
        else chapterListView.Show([.. chapters]);
    }

    void SetStageStroyList(int index)
    {
        // Must be set before SelectCategory, which fills the story list from it.
        chapter = chapterListView.Items[index].Number;
        SelectCategory(AlbumStoryType.Stage);
        storyListView.Offset = default;
    }

    /// <summary>The first time a story is read to its end it pays.</summary>
    void StartCardStory(int story)
    {
        // The request goes out only for an unread story with a reward, and Refresh is its
        // callback.
        if (storyListView.Items.First(entry => entry.Id == story) is { Reward: not null, Read: false })
            NetManager.StoryReward(story, isEventStage ? OfFestival : OfJourney, Refresh);
    }

    void SetCardListView()
    {
        var isHeroines = type == AlbumStoryType.Character;
        (elements.Node.On, classes.Node.On) = (isHeroines, !isHeroines);
        text_CardCount.Text = isHeroines ? InventoryManager.I.GetCardCountState() : AideInventoryManager.I.GetCardCountState();
        // The selected number of each filter is cast straight to the enum, so their values have to
        // agree.
        var owners = isHeroines
            ? InventoryManager.I.GetStoryCardList((PROPERTY)elements.Selected).Select(card => card.BaseData.ReferenceID)
            : AideInventoryManager.I.GetStoryAideList((CLASS)classes.Selected).Select(aide => aide.BaseData.ReferenceID);
        cardListView.Show([.. owners.Select(id => new CardCellInfo(id))]);
    }

    // ---- pictures ----

    int Kind => type switch { AlbumStoryType.Character => OfHeroines, AlbumStoryType.Aide => OfAides, _ => OfEvents };

    static List<IllustBGReferenceData> PicturesOf(int kind) => IllustBGTBL.GetAllData().FindAll(row => row.contents_type == kind);

    void OnClickIllustBtn()
    {
        isIllust = true;
        OnReveal();
        illustListView.Offset = default;
    }

    /// <summary>Favourites first. When both boxes are ticked, only they are shown.</summary>
    void SetIllustListView()
    {
        var (all, favorites) = (PicturesOf(Kind), GameOption.favoriteIllustList);
        // Text ids follow the kind: heroines, kind 2, take 113421 + 2 = 113423.
        text_IllustTitle.Text = Say(Texts.KindBefore + Kind);
        text_IllustCount.Text = $"{all.Count(IllustCell.IsOpen)}/{all.Count}";
        var shown = favoriteToggle.On
            ? all.Where(row => favorites.Contains(row.illust_id))
            : all.Where(row => !haveToggle.On || IllustCell.IsOpen(row));
        // Descending puts true before false, which brings favourites to the front; illust_id
        // orders both groups.
        illustListView.Show([.. shown
            .OrderByDescending(row => favorites.Contains(row.illust_id))
            .ThenBy(row => row.illust_id)
            .Select(row => row.ReferenceID)]);
        // Counts what the grid holds, so it has to come after Show.
        noPictures.Node.On = illustListView.Items.Count == 0;
    }

    void ChoosePictures()
    {
        SetIllustListView();
        illustListView.GoTo(0);
    }

    /// <summary>
    /// Locked pictures are left out, so paging in the popup passes over them in the order of the
    /// grid.
    /// </summary>
    void OnClickIllustCell(int id) => GlobalUI.Get<IllustViewPopup>()
        .SetUp(id, [.. illustListView.Items.Where(picture => IllustCell.IsOpen(IllustCell.Row(picture)))]);

    /// <summary>
    /// From the pictures to their owners, from a chapter to all chapters, from these to the first page, and only then out.
    /// </summary>
    protected override bool Stays()
    {
        // False lets the screen close; true means that a step back was taken instead.
        if (type == AlbumStoryType.Category) return false;
        if (isIllust)
        {
            isIllust = false;
            OnReveal();
        }
        else if (type != AlbumStoryType.Stage) SelectCategory(AlbumStoryType.Category);
        else SelectCategory(isEventStage ? AlbumStoryType.Event : AlbumStoryType.Chapter);
        return true;
    }
}
