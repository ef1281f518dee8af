/*
 * Draws one wide button of the album's first page, with an issue mark at its corner. Given a
 * source of pictures, it also has a progress bar, and Show asks that source anew on each call to
 * find the share that is open.
 */
namespace Nivra.Game;

/// <summary>A way into the album: whose stories they are, and how many of the pictures are collected.</summary>
sealed class AlbumEntry : Component
{
    public const float Height = 256;

    readonly UI_ProgressBar bar = Bar("rose", Place.BottomLeft(28, 28, 296, 28));
    readonly Func<List<IllustBGReferenceData>>? pictures;

    public AlbumEntry(
        Words name, string picture, eIssueMarkMenuType mark, Action open, Func<List<IllustBGReferenceData>>? pictures = null)
    {
        this.pictures = pictures;
        Node.Place = Place.Top(Height);
        var title = Heading(name, Place.BottomLeft(28, pictures == null ? 20 : 60, 360, 56));
        Node.Add(Pressable(Place.Fill(), open, Glimpse(Place.Fill(), "masks/header", out var image, Shadow(136)), title, bar));
        (image.Sprite, title.Align, bar.Node.On) = (picture, Align.Left, pictures != null);
        Node.Add(new IssueMark(mark).At(Place.TopRight(-4, -4, 36, 36)));
    }

    public void Show()
    {
        if (pictures?.Invoke() is not { } all) return;
        // 3 open pictures of 12 give 0.25 and the text 25%; an empty list gives 0 instead of a
        // division by zero.
        bar.Bar.Value = all.Count > 0 ? all.Count(IllustCell.IsOpen) / (float)all.Count : 0;
        bar.Text = $"{bar.Bar.Value * 100:N0}%";
    }
}
