namespace Nivra.Engine;

/// <summary>A view onto children of one size that all exist; long lists are a <see cref="Grid{TItem,TCell}"/>.</summary>
/// <param name="size">Length of a child along the axis.</param>
public sealed class ScrollRectUI(Axes axis, int size) : ScrollView(axis)
{
    readonly bool horizontal = axis.HasFlag(Axes.Horizontal);

    /// <summary>Width of the window that <see cref="CaculateRecycle"/> leaves, its hidden ends included.</summary>
    public int viewCount { get; set; } = 1;

    int Count => Content.Children.Count;

    /// <summary>The child stays where it is on the canvas.</summary>
    public void Add(Node child)
    {
        var at = child.World.Translation;
        child.MoveTo(Content);
        child.MoveToCanvas(at);
    }

    public void Resize()
    {
        var across = Content.Place.Size;
        if (horizontal) Content.Resize(Count * size, across.Y);
        else Content.Resize(across.X, Count * size);
    }

    /// <summary>Hides the children outside a window around this one; it shows none.</summary>
    public void CaculateRecycle(int index)
    {
        var half = viewCount / 2;
        var (before, after) = (Math.Min(index - half, Count - 2 * half), Math.Max(index + half, 2 * half));
        for (var i = 0; i < Count; i++)
            if (i <= before || i >= after) Content.Children[i].Hide();
    }

    /// <summary>Brings a child of a row to the middle; they are counted from 1.</summary>
    public void OnSelect(int index)
    {
        if (horizontal) Offset = Offset with { X = End.X / 2 - ((Count / 2 - index) * size + size / 2) };
    }
}
