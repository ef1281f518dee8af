/*
 * Draws one story of a list with its picture, title, lock and reward, and starts it when touched.
 * Show sets each part anew, so a cell can be given one story after another. StartStory plays the
 * dialogue, then whatever CutSceneGroup has to follow, and only then tells the grid, whose owner
 * sees to the reward.
 */
namespace Nivra.Game;

/// <summary>A story over its own picture, with its reward. A touch plays it and then tells its id.</summary>
public sealed class CardStoryCell : Cell<StoryEntry>
{
    public const float Height = 276;

    readonly Image picture;
    readonly Label titleText, lockText;
    readonly UI_ItemInfo rewardItem = new();
    readonly Node getIcon, issueMark, lockObj;

    public CardStoryCell()
    {
        var whole = Group(Place.Fill(4, 4, 4, 4), picture = Picture("", Place.Fill(), Fit.Cover));
        whole.Clips = true;
        var shade = new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.9f) }.At(Place.Fill(8, 140, 8, 8));
        Node.Add(Pressable(Place.Fill(), StartStory,
            whole, shade, Picture("cards/edge", Place.Fill()),
            titleText = Count(default, 28, Align.Left),
            lockText = Count(Place.BottomLeft(68, 16, 400, 36), Style.Small, Align.Left),
            lockObj = Picture("marks/lock", Place.BottomLeft(26, 18, 36, 36), Fit.Contain),
            rewardItem.At(Place.BottomRight(28, 24, 104, 104)),
            getIcon = Picture("marks/done", Place.BottomRight(16, 16, 64, 64), Fit.Contain),
            issueMark = Badge(Place.TopRight(0, 0, 36, 36))));
    }

    public override void Show(StoryEntry story)
    {
        (titleText.Text, lockText.Text, picture.Sprite) = (story.Title, story.Lock, story.Picture);
        // In tall pictures the faces are in the upper half.
        picture.Part = picture.SpriteSize.Y > picture.SpriteSize.X
            ? new(0, .6f - story.PictureY / picture.SpriteSize.Y, 1, .3f) : new(0, 0, 1, 1);
        // Lock holds the words that say what is missing; an empty text means the story is open.
        picture.Grey = lockObj.On = story.Lock != "";
        // The title moves up from 20 to 52 to make room for the line with the lock.
        titleText.Node.Place = Place.BottomLeft(28, lockObj.On ? 52 : 20, 440, 40);
        rewardItem.Node.On = story.Reward != null;
        if (story.Reward != null) rewardItem.SetUp(story.Reward);
        rewardItem.Node.Opacity = story.Read ? Style.Spent : 1;
        // A story without a reward gets no mark, even when it has been read.
        getIcon.On = story.Read && story.Reward != null;
        issueMark.On = story.Waits;
    }

    void StartStory()
    {
        // Kept apart from Item, so the later callbacks still mean this story if the cell shows
        // another by then.
        var id = Item.Id;
        if (Item.Lock != "") return;
        GlobalUI.Get<StoryDialoguePopup>().ApplyData(id, _ => CutSceneGroup.Follow(id, () => Grid.Choose(id)));
    }
}
