namespace Nivra.Game;

/// <summary>The way into a mode, with a glimpse of the place where it is played.</summary>
sealed class ContentsType : Component
{
    static readonly Color ActiveColor = Color.White, InActiveColor = new(100, 100, 100);

    readonly ContentsLock closed;
    readonly Label title;
    readonly Node sign;

    /// <param name="height">Where to look at the place: 0 at its foot, 1 at its top.</param>
    /// <param name="opener">The stage that opens it.</param>
    public ContentsType(Words name, string icon, string scene, float height, eIssueMarkMenuType mark, int opener, Action press)
    {
        const float Seen = .22f;
        title = Heading(name, Place.BottomLeft(20, 8, 272, 40));
        (title.Size, title.Align, title.Node.Touchable) = (28, Align.Left, false);
        Node.Add(Pressable(Place.Fill(), press, Glimpse(Place.Fill(), "masks/shop", out var place, Shadow(80)),
            sign = Picture(icon, Place.TopRight(20, 10, 72, 72), Fit.Contain),
            closed = new ContentsLock(opener, Texts.ModeLocked), title, new IssueMark(mark).At(Place.TopRight(-4, -4, 32, 32))));
        (place.Sprite, place.Part) = (scene, new(0, height * (1 - Seen), 1, Seen));
    }

    /// <summary>The lock takes the place of the sign.</summary>
    protected override void Activated() => (sign.On, title.Color, title.Outline) =
        closed.isOpen ? (true, ActiveColor, Style.Dark) : (false, InActiveColor, Style.Ink);
}
