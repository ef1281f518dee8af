namespace Nivra.Game;

/// <summary>The way into a mode, with a glimpse of the place where it is played.</summary>
sealed class ContentsType : Component
{
    static readonly Color ActiveColor = Color.White, InActiveColor = new(100, 100, 100);

    readonly ContentsLock closed;
    readonly Label title, purpose;
    readonly Node sign;

    /// <param name="use">What one goes there for.</param>
    /// <param name="height">Where to look at the place: 0 at its foot, 1 at its top.</param>
    /// <param name="opener">The stage that opens it.</param>
    public ContentsType(
        Words name, Words use, string icon, string scene, float height, eIssueMarkMenuType mark, int opener, Action press)
    {
        const float Seen = .22f;
        title = Heading(name, default);
        purpose = Count(Place.BottomLeft(20, 12, 298, 28), Style.Small, Align.Left);
        (title.Size, title.Align, title.Node.Touchable, purpose.Text) = (28, Align.Left, false, use.Text);
        Node.Add(Pressable(Place.Fill(), press, Glimpse(Place.Fill(), "masks/shop", out var place, Shadow(104)),
            sign = Picture(icon, Place.TopRight(20, 8, 64, 64), Fit.Contain), purpose,
            closed = new ContentsLock(opener, Texts.ModeLocked), title, new IssueMark(mark).At(Place.TopRight(-4, -4, 32, 32))));
        (place.Sprite, place.Part) = (scene, new(0, height * (1 - Seen), 1, Seen));
    }

    /// <summary>The lock takes the place of the sign, and of what the mode is good for.</summary>
    protected override void Activated()
    {
        sign.On = purpose.Node.On = closed.isOpen;
        title.Node.Place = Place.BottomLeft(20, closed.isOpen ? 38 : 8, 272, 40);
        (title.Color, title.Outline) = closed.isOpen ? (ActiveColor, Style.Dark) : (InActiveColor, Style.Ink);
    }
}
