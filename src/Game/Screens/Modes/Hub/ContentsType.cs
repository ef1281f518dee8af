namespace Nivra.Game;

/// <summary>The way into a mode, with a glimpse of the place where it is played.</summary>
sealed class ContentsType : Component
{
    /// <param name="height">Where to look at the place: 0 at its foot, 1 at its top.</param>
    public ContentsType(Words name, string icon, string scene, float height, eIssueMarkMenuType mark, CONTENT_OPEN_STAGE_TYPE opener, Action press)
    {
        const float Glimpse = .22f;
        var place = Picture(scene, Place.Fill(), Fit.Cover);
        place.Part = new(0, height * (1 - Glimpse), 1, Glimpse);
        var view = Group(Place.Fill(), place, new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.92f) }.At(Place.Bottom(80)));
        view.Attach(new Mask("masks/journey"));
        var title = Heading(name, Place.BottomLeft(20, 8, 232, 40));
        (title.Size, title.Align) = (28, Align.Left);
        Node.Add(Pressable(Place.Fill(), press, view, Picture("panels/picture_rim", Place.Fill()),
            title, Picture(icon, Place.MiddleRight(16, 0, 80, 80), Fit.Contain),
            new ContentsLock(opener), new IssueMark(mark).At(Place.TopRight(-4, -4, 32, 32))));
    }
}
