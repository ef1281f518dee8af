using SkiaSharp;

namespace Nivra.Content;

/// <summary>Places rectangles on pages without overlap: shelves of falling height.</summary>
static class Packer
{
    /// <summary>Free pixels around each rectangle, so that neighbours don't bleed into each other when drawn smaller.</summary>
    const int Gap = 4;

    /// <returns>For each size its page and place, and the pages' sizes.</returns>
    public static ((int Page, SKPointI At)[] Places, SKSizeI[] Pages) Pack(
        IReadOnlyList<SKSizeI> sizes, int maxWidth, int maxHeight)
    {
        var places = new (int, SKPointI)[sizes.Count];
        var shelves = new List<(int Page, int Y, int Height, int Used)>();
        var pages = new List<SKSizeI>();
        foreach (var i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            var (width, height) = (sizes[i].Width + Gap, sizes[i].Height + Gap);
            var shelf = shelves.FindIndex(s => s.Height >= height && s.Used + width <= maxWidth);
            if (shelf < 0)
            {
                if (pages.Count == 0 || pages[^1].Height + height > maxHeight) pages.Add(new(0, Gap));
                shelves.Add((pages.Count - 1, pages[^1].Height, height, Gap));
                pages[^1] = new(pages[^1].Width, pages[^1].Height + height);
                shelf = shelves.Count - 1;
            }
            var (page, y, tall, used) = shelves[shelf];
            places[i] = (page, new(used, y));
            shelves[shelf] = (page, y, tall, used + width);
            pages[page] = new(Math.Max(pages[page].Width, used + width), pages[page].Height);
        }
        return (places, [.. pages]);
    }

    /// <summary>All on one page, as small as a few tries make it.</summary>
    public static (SKPointI[] Places, SKSizeI Page) PackTight(IReadOnlyList<SKSizeI> sizes)
    {
        var widest = sizes.Max(s => s.Width) + 2 * Gap;
        var area = sizes.Sum(s => (s.Width + Gap) * (s.Height + Gap));
        return Enumerable.Range(0, 12)
            .Select(n => Pack(sizes, Math.Max(widest, (int)(Math.Sqrt(area) * (1 + n * .06))), int.MaxValue))
            .Select(p => (Places: p.Places.Select(at => at.At).ToArray(), Page: p.Pages[0]))
            .MinBy(p => p.Page.Width * p.Page.Height);
    }
}
