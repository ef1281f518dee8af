namespace Nivra.Game;

/// <summary>A story over its own picture, with its reward. A touch plays it and then tells its id.</summary>
public sealed class CardStoryCell : Cell<StoryEntry>
{
    public const float Height = 284;

    readonly Image picture;
    readonly Label titleText, lockText;
    readonly UI_ItemInfo rewardItem = new();
    readonly Node getIcon, issueMark, lockObj;

    public CardStoryCell()
    {
        var whole = Group(Place.Fill(4, 4, 4, 4), picture = Picture("", Place.Fill(), Fit.Cover));
        whole.Clips = true;
        var shade = new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.9f) }.At(Place.Fill(8, 8, 8, 8));
        Node.Add(Pressable(Place.Fill(), StartStory,
            whole, shade, Picture("cards/edge", Place.Fill()),
            titleText = Count(Place.Bottom(48, up: 64) with { Position = new(-56, 64), Size = new(-200, 48) }, 32, Align.Left),
            lockText = Count(Place.Bottom(40, up: 24) with { Position = new(-28, 24), Size = new(-256, 40) }, 22, Align.Left),
            lockObj = Picture("marks/lock", Place.BottomLeft(40, 24, 44, 44), Fit.Contain),
            rewardItem.At(Place.BottomRight(28, 24, 104, 104)),
            getIcon = Picture("marks/done", Place.BottomRight(16, 16, 64, 64), Fit.Contain),
            issueMark = Badge(Place.TopRight(0, 0, 36, 36))));
    }

    public override void Show(StoryEntry story)
    {
        (titleText.Text, lockText.Text, picture.Sprite) = (story.Title, story.Lock, story.Picture);
        // In tall pictures the faces are in the upper half.
        picture.Part = picture.SpriteSize.Y > picture.SpriteSize.X ? new(0, .57f, 1, .36f) : new(0, 0, 1, 1);
        picture.Grey = lockObj.On = story.Lock != "";
        rewardItem.Node.On = story.Reward != null;
        if (story.Reward != null) rewardItem.SetUp(story.Reward);
        rewardItem.Node.Opacity = story.Read ? .6f : 1;
        getIcon.On = story.Read && story.Reward != null;
        issueMark.On = story.Waits;
    }

    void StartStory()
    {
        var id = Item.Id;
        if (Item.Lock == "") GlobalUI.Get<StoryDialoguePopup>().ApplyData(id, _ => Grid.Choose(id));
    }
}
