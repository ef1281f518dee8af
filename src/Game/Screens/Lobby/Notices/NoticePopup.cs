/*
 * Shows three news pictures side by side in a scroll view that snaps to whole pages, with a dot
 * for each below. Apply goes back to the first picture and opens the popup. Update moves on when a
 * picture has stayed long enough, and Turned, called for each change of page, restarts that time
 * and colours the dots.
 */
namespace Nivra.Game;

/// <summary>What is new in the game, on three pictures that turn by themselves.</summary>
public sealed class NoticePopup : baseUI, IUpdate
{
    const int Pages = 3;
    const float Width = 608, Height = 760;

    /// <summary>Seconds for which a picture stays.</summary>
    const double Each = 15;

    readonly ScrollView snap = new(Axes.Horizontal) { Page = Width };
    readonly Box[] dots = [.. Enumerable.Range(0, Pages).Select(_ => new Box { Radius = 6 }.At(Place.At(0, 0, 12, 12)))];
    double turned;

    protected override void Layout(Node root)
    {
        for (var page = 0; page < Pages; page++)
            snap.Content.Add(Notice(page));
        snap.Content.Resize(Pages * Width, 0);
        // A page turned by hand restarts the time too, so it gets its full stay.
        snap.PageChanged = _ => Turned();
        root.Add(Popup(Texts.News, Width + 48, Height + 144, Leave,
            snap.At(Place.Top(Height)), Row(Place.Bottom(24), gap: 12, parts: [.. dots.Select(dot => dot.Node)])));
    }

    static Node Notice(int page)
    {
        // Texts lie in pairs, title then body: page 0 takes offsets 0 and 1, page 2 takes 4 and 5.
        // The pictures are numbered from 1.
        var title = Heading(Texts.NoticeTitle + 2 * page, Place.Bottom(48, up: 96, side: 32));
        title.Align = Align.Left;
        return Group(Place.TopLeft(page * Width, 0, Width, Height),
            Picture($"img_notice_{page + 1}", Place.Fill(), Fit.Cover),
            Dusk(232), Dusk(200),
            title, Text(Texts.NoticeTitle + 2 * page + 1, Place.Bottom(72, up: 20, side: 32), align: Align.TopLeft, wrap: true));
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        GameOption.ViewTodayNotice(TODAY_TYPE.NOTICE);
        snap.Offset = default;
        // Called directly, so time and dots are right even if the first page was already in view.
        Turned();
        Open();
    }

    void Turned()
    {
        turned = Time.Now;
        for (var page = 0; page < Pages; page++) dots[page].Color = page == snap.PageIndex ? Style.Gold : Style.Faint.Fade(.4f);
    }

    public void Update()
    {
        // The remainder leads from the last picture to the first: (2 + 1) % 3 = 0.
        if (Time.Now - turned > Each) snap.ScrollToPage((snap.PageIndex + 1) % Pages, .5);
    }
}
