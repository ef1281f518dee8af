namespace Nivra.Game;

/// <summary>A chapter of the journey, or of a festival. Its picture is lit once the player has been there.</summary>
sealed class StoryChapterCell : Cell<StoryChapter>
{
    public const float Height = 224;

    readonly Image picture;
    readonly Label titleText;
    readonly Node mark, lockObj;

    public StoryChapterCell() => Node.Add(Pressable(Place.Fill(), Press,
        Glimpse(Place.Fill(), "masks/shop", out picture, Shadow(120)),
        titleText = Count(Place.Bottom(56, up: 16, side: 28), Style.Large, Align.Left),
        lockObj = Picture("marks/lock", Place.At(0, 0, 72, 72), Fit.Contain), mark = Badge(Place.TopRight(0, 0, 36, 36))));

    void Press()
    {
        if (Item.IsLocked) GlobalUI.ShowShortMessage(Item.Stories[0].Lock);
        else Grid.Choose(Index);
    }

    public override void Show(StoryChapter chapter)
    {
        (titleText.Text, picture.Sprite) = (chapter.Title, $"story_stage_chapter_{chapter.Number:00}");
        picture.Grey = lockObj.On = chapter.IsLocked;
        mark.On = chapter.Waits;
    }
}

/// <param name="OfFestival">Always open; its stories say what opens each of them.</param>
sealed record StoryChapter(int Number, string Title, List<StoryEntry> Stories, bool OfFestival = false)
{
    public bool IsLocked => !OfFestival && Stories is [{ Lock: not "" }, ..];

    /// <summary>A story of it can be read and pays.</summary>
    public bool Waits => Stories.Exists(story => story.Waits);

    public static IEnumerable<StoryChapter> OfJourney => StoryStageTBL.GetStoryChapterList()
        .Select(chapter => new StoryChapter(chapter, $"Chapter{chapter}", StoryEntry.OfChapter(chapter)));

    public static IEnumerable<StoryChapter> OfFestivals => StoryEventTBL.GetStoryChapterList().Select(chapter =>
    {
        var name = EventStageThemeTBL.GetData(chapter) is { } theme ? Say(theme.m_NameId) : "";
        return new StoryChapter(chapter, name, StoryEntry.OfEvent(chapter), OfFestival: true);
    });
}
