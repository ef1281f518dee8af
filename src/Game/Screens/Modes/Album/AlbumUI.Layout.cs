/*
 * Builds the album's screen: the entries of the first page, and a panel in which the chapter list,
 * story list, card page and picture page share the same space. OnReveal decides which of them is
 * on, so they are created together here and only switched later. Filters and checkboxes refill
 * their own page through callbacks, and the Chosen handlers carry a pressed cell on to the next
 * step.
 */
namespace Nivra.Game;

public sealed partial class AlbumUI
{
    /// <summary>
    /// 160 wide, with the height taken from the proportions of CardInfoUI.
    /// </summary>
    static readonly Vector2 card = new(160, 160 * CardInfoUI.Height / CardInfoUI.Width);

    AlbumEntry[] entries = [];
    Node categoryObj = null!, panel = null!, cardStoryObj = null!, illustObj = null!;
    Grid<StoryChapter, StoryChapterCell> chapterListView = null!;
    Grid<StoryEntry, CardStoryCell> storyListView = null!;
    Grid<CardCellInfo, StoryCardCell> cardListView = null!;
    Grid<int, IllustCell> illustListView = null!;
    /// <summary>
    /// Both lie in the same place; SetCardListView turns on the one that fits.
    /// </summary>
    Filter elements = null!, classes = null!;
    Label text_CardCount = null!, text_IllustTitle = null!, text_IllustCount = null!, noPictures = null!;
    Toggle haveToggle = null!, favoriteToggle = null!;
    UI_Button illustBtn = null!;

    protected override void Layout(Node root)
    {
        // The first two pass no pictures and so show no bar. The others pass a function, not a
        // list, so that the share is counted when the page is shown.
        entries =
        [
            new(Texts.JourneyStories, "album_journey", eIssueMarkMenuType.StageStory,
                () => SelectCategory(AlbumStoryType.Chapter)),
            new(Texts.FestivalStories, "album_festival", eIssueMarkMenuType.EventStory,
                () => SelectCategory(AlbumStoryType.Event)),
            new(Texts.Heroines, "album_heroines", eIssueMarkMenuType.CharacterStory,
                () => SelectCategory(AlbumStoryType.Character), () => PicturesOf(OfHeroines)),
            new(Texts.Aides, "album_aides", eIssueMarkMenuType.AideStory,
                () => SelectCategory(AlbumStoryType.Aide), () => PicturesOf(OfAides)),
        ];
        root.Add(Page(Texts.Album, this, parts: [
            categoryObj = Column(Place.Fill(16, 8, 16, 16), gap: 16, parts: [.. entries.Select(entry => entry.Node)]),
            panel = Panel(Place.Fill(8, 0, 8, 8),
                chapterListView = List<StoryChapter, StoryChapterCell>(
                    Place.Fill(12, 4, 12, 4), StoryChapterCell.Height, Style.Gap),
                storyListView = List<StoryEntry, CardStoryCell>(Place.Fill(12, 4, 12, 4), CardStoryCell.Height, Style.Gap),
                cardStoryObj = Group(Place.Fill(),
                    elements = Filter.Elements(Place.TopLeft(16, 12, 400, 56), _ => SetCardListView()),
                    classes = Filter.Classes(Place.TopLeft(16, 12, 400, 56), _ => SetCardListView()),
                    text_CardCount = Text("", Place.TopRight(24, 16, 160, 48), align: Align.Right, color: Style.Gold),
                    cardListView = Grid<CardCellInfo, StoryCardCell>(Place.Fill(6, 76, 6, 4), 4, card)),
                illustObj = Group(Place.Fill(),
                    text_IllustTitle = Text("", Place.TopLeft(24, 12, 460, 44), Style.Body, Align.Left),
                    text_IllustCount = Text("", Place.TopRight(24, 12, 140, 44), align: Align.Right, color: Style.Gold),
                    haveToggle = CheckBox(Texts.OnlyMine, Place.TopLeft(20, 60, 280, 48), _ => ChoosePictures()),
                    favoriteToggle = CheckBox(Texts.OnlyFavorites, Place.TopLeft(320, 60, 280, 48), _ => ChoosePictures()),
                    illustListView = Grid<int, IllustCell>(Place.Fill(6, 116, 6, 4), 3, new(216, 336), 12),
                    noPictures = Text(Texts.NoPictures, Place.Fill(), color: Style.Faint))),
            illustBtn = Button(Texts.SeePictures, Look.Secondary, Place.TopRight(12, -72, 152, 64), OnClickIllustBtn)]));
        // The numbers handed over differ: a chapter cell sends its index in the list, a picture
        // cell the row id, and StartCardStory expects a story id. The card grid needs no handler,
        // since StoryCardCell opens its popup itself.
        chapterListView.Chosen = SetStageStroyList;
        storyListView.Chosen = StartCardStory;
        illustListView.Chosen = OnClickIllustCell;
    }
}
