namespace Nivra.Engine;

/// <summary>
/// One place of a <see cref="Grid{TItem,TCell}"/>. It is used again for other items while the grid scrolls,
/// so <see cref="Show"/> rewrites everything that it shows.
/// </summary>
public abstract class Cell<TItem> : Component, ICell
{
    public ICells Grid { get; internal set; } = null!;

    /// <summary>Position of the item in the list.</summary>
    public int Index { get; internal set; } = -1;

    public TItem Item { get; internal set; } = default!;
    object? ICell.Item => Item;

    public bool Selected => Grid.Selected == Index;

    public abstract void Show(TItem item);
}

/// <summary>A cell for somebody who doesn't know what it shows.</summary>
interface ICell
{
    object? Item { get; }
}

/// <summary>A grid for somebody who knows what it lists, but not how.</summary>
public interface IListOf<TItem>
{
    IReadOnlyList<TItem> Items { get; }

    /// <summary>Brings an item into the middle of the view. Returns its cell.</summary>
    Cell<TItem>? Reach(int index);
}

/// <summary>What a cell knows of the grid around it.</summary>
public interface ICells
{
    /// <summary>Index of the marked item, or -1.</summary>
    int Selected { get; }

    /// <summary>
    /// Tells the owner of the grid that a cell was chosen: with its index, or whatever number it goes by there.
    /// </summary>
    void Choose(int number);
}
