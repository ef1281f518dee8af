namespace Nivra.Game;

/// <summary>A way into the album: whose stories they are, and how many of the pictures are collected.</summary>
sealed class AlbumEntry : Component
{
    public const float Height = 248;

    readonly UI_ProgressBar bar = Bar("rose", Place.Bottom(32, up: 28, side: 36));
    readonly Func<List<IllustBGReferenceData>>? pictures;

    public AlbumEntry(Words name, string picture, Rect part, eIssueMarkMenuType? mark, Action open, Func<List<IllustBGReferenceData>>? pictures = null)
    {
        this.pictures = pictures;
        Node.Place = Place.Top(Height);
        var image = Picture(picture, Place.Fill(), Fit.Cover);
        image.Part = part;
        var view = Group(Place.Fill(4, 4, 4, 4), image);
        view.Clips = true;
        Node.Add(Pressable(Place.Fill(), open, view,
            new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.9f) }.At(Place.Bottom(140, up: 8, side: 8)), Picture("cards/edge", Place.Fill()),
            Heading(name, Place.Bottom(56, up: pictures == null ? 24 : 64, side: 32)), bar));
        bar.Node.On = pictures != null;
        if (mark is { } dot) Node.Add(new IssueMark(dot).At(Place.TopRight(0, 0, 36, 36)));
    }

    public void Show()
    {
        if (pictures?.Invoke() is not { } all) return;
        bar.Bar.Value = all.Count > 0 ? all.Count(IllustCell.IsOpen) / (float)all.Count : 0;
        bar.Text = $"{bar.Bar.Value * 100:N0}%";
    }
}
