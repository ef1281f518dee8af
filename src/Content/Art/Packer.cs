using SkiaSharp;

namespace Nivra.Content;

/// <summary>Places rectangles on pages without overlap: the tallest first, each as far up as there is room.</summary>
static class Packer
{
    /// <summary>Free pixels around each rectangle, so that neighbours don't bleed into each other when drawn smaller.</summary>
    const int Gap = 4;

    /// <returns>For each size its page and place, and the pages' sizes.</returns>
    public static ((int Page, SKPointI At)[] Places, SKSizeI[] Pages) Pack(
        IReadOnlyList<SKSizeI> sizes, int maxWidth, int maxHeight)
    {
        var places = new (int, SKPointI)[sizes.Count];
        var pages = new List<Page>();
        foreach (var i in Enumerable.Range(0, sizes.Count)
            .OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            var size = sizes[i] + new SKSizeI(Gap, Gap);
            if (!pages.Exists(page => page.Holds(size)))
                pages.Add(new(Math.Max(maxWidth, size.Width + Gap), Math.Max(maxHeight, size.Height + Gap)));
            var first = pages.FindIndex(page => page.Holds(size));
            places[i] = (first, pages[first].Put(size));
        }
        return (places, [.. pages.Select(page => page.Used)]);
    }

    /// <summary>All on one page, as small as a few tries make it.</summary>
    public static (SKPointI[] Places, SKSizeI Page) PackTight(IReadOnlyList<SKSizeI> sizes)
    {
        var widest = sizes.Max(s => s.Width) + 2 * Gap;
        var area = sizes.Sum(s => (s.Width + Gap) * (s.Height + Gap));
        return Enumerable.Range(0, 24)
            .Select(n => Pack(sizes, Math.Max(widest, (int)(Math.Sqrt(area) * (.7 + n * .04))), int.MaxValue))
            .Select(p => (Places: p.Places.Select(at => at.At).ToArray(), Page: p.Pages[0]))
            .MinBy(p => p.Page.Width * p.Page.Height);
    }

    sealed class Page(int width, int height)
    {
        /// <summary>The largest rectangles that are still empty. They overlap.</summary>
        List<SKRectI> free = [new(Gap, Gap, width, height)];

        public SKSizeI Used { get; private set; }

        public bool Holds(SKSizeI size) => Rooms(size).Any();

        public SKPointI Put(SKSizeI size)
        {
            var taken = SKRectI.Create(Rooms(size).MinBy(room => (room.Top, room.Left)).Location, size);
            SKRectI[] rest = [.. free.SelectMany(room => room.IntersectsWith(taken) ? Around(taken, room) : [room])
                .Where(room => room is { Width: > 0, Height: > 0 }).Distinct()];
            free = [.. rest.Where(room => !Array.Exists(rest, other => other != room && other.Contains(room)))];
            Used = new(Math.Max(Used.Width, taken.Right), Math.Max(Used.Height, taken.Bottom));
            return taken.Location;
        }

        IEnumerable<SKRectI> Rooms(SKSizeI size) => free.Where(room => room.Width >= size.Width && room.Height >= size.Height);

        static SKRectI[] Around(SKRectI taken, SKRectI room) =>
        [
            room with { Right = taken.Left }, room with { Left = taken.Right },
            room with { Bottom = taken.Top }, room with { Top = taken.Bottom },
        ];
    }
}
