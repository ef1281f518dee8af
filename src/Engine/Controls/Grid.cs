namespace Nivra.Engine;

/// <summary>
/// A scrolling list or grid of any length that has only as many cells as are in view, and a row more.
/// Items lie in rows across the axis of scrolling; rows may differ in length.
/// </summary>
public sealed class Grid<TItem, TCell>(Axes axis = Axes.Vertical) : ScrollView(axis), ICells, IListOf<TItem>
    where TCell : Cell<TItem>, new()
{
    readonly bool vertical = axis == Axes.Vertical;

    /// <summary>Where each row begins, and after the last one where the next would.</summary>
    readonly List<float> rows = [];

    /// <summary>Item i is always shown by cell i modulo their number.</summary>
    readonly List<TCell> cells = [];

    IReadOnlyList<TItem> items = [];
    int first = -1;

    /// <summary>Cells in a row.</summary>
    public int Columns { get; init; } = 1;

    /// <summary>Size of a cell; 0 across the axis shares the width of the view.</summary>
    public Vector2 CellSize { get; init; } = new(0, 100);

    /// <summary>Length of an item that has one of its own.</summary>
    public Func<TItem, float>? LengthOf { get; init; }

    public Vector2 Gap { get; init; }

    /// <summary>Free room before the first and after the last row.</summary>
    public float Before { get; init; }
    public float After { get; init; }

    /// <summary>What a cell reports when it is chosen.</summary>
    public Action<int>? Chosen { get; set; }

    /// <summary>Hears of each new cell, to connect one that has more to tell than its index.</summary>
    public Action<TCell>? Made { get; set; }

    /// <summary>Index of the marked item, or -1. Marks, but doesn't scroll.</summary>
    public int Selected
    {
        get;
        set { if (field != value) { field = value; Refresh(); } }
    } = -1;

    public IReadOnlyList<TItem> Items => items;

    /// <summary>The cells that exist, in no particular order; hidden ones included.</summary>
    public IReadOnlyList<TCell> Cells => cells;

    void ICells.Choose(int number) => Chosen?.Invoke(number);
    Cell<TItem>? IListOf<TItem>.Reach(int index) => Reach(index);

    /// <summary>
    /// New items, or the same list after a change. The first row in view stays where it is, whatever happened above it.
    /// </summary>
    public void Show(IReadOnlyList<TItem> list)
    {
        var (filled, row) = (rows.Count > 1, RowAt(Along));
        var into = filled ? Along - rows[row] : 0;
        items = list;
        Measure();
        var to = filled && row < rows.Count - 1 ? rows[row] + into : Along;
        first = -1;
        Shift(Way(Math.Clamp(to, 0, Math.Max(0, rows[^1] - Spacing + After - View)) - Along));
        if (first < 0) Moved();
    }

    /// <summary>Shows every item in view again.</summary>
    public void Refresh()
    {
        first = -1;
        Moved();
    }

    /// <summary>Brings an item into view: 0 at the beginning, 0.5 in the middle, 1 at the end.</summary>
    public void GoTo(int index, float align = 0, double seconds = 0)
    {
        if (index < 0 || index >= items.Count) return;
        var row = index / Columns;
        var length = rows[row + 1] - Spacing - rows[row];
        ScrollTo(Way(row == 0 && align == 0 ? 0 : rows[row] - (View - length) * align), seconds);
    }

    /// <summary>Brings an item into the middle of the view. Returns its cell.</summary>
    public TCell? Reach(int index)
    {
        GoTo(index, .5f);
        return CellOf(index);
    }

    /// <summary>Brings an item into view, unless it is there already; -1 stands for none.</summary>
    public void Seek(int index)
    {
        if (index >= 0 && SideOf(index) != 0) GoTo(index, .5f);
    }

    /// <summary>The cell that shows an item now, if it is in view.</summary>
    public TCell? CellOf(int index) => cells.Find(cell => cell.Index == index && cell.Node.On);

    /// <summary>-1 for an item whose middle lies before the view, 1 for one behind it, 0 for one in view.</summary>
    public int SideOf(int index)
    {
        var row = index / Columns;
        var middle = (rows[row] + rows[row + 1] - Spacing) / 2 - Along;
        return middle < 0 ? -1 : middle > View ? 1 : 0;
    }

    protected internal override void Activated() => _ = Node.Size; // lays out what was filled before it had a place

    protected internal override void Resized()
    {
        if (items.Count > 0) Refresh();
    }

    float Along => vertical ? Offset.Y : Offset.X;
    float View => vertical ? Node.Size.Y : Node.Size.X;
    float Spacing => vertical ? Gap.Y : Gap.X;
    Vector2 Way(float along) => vertical ? new(0, along) : new(along, 0);

    void Measure()
    {
        rows.Clear();
        var at = Before;
        rows.Add(at);
        for (var i = 0; i < items.Count; i += Columns)
        {
            var length = vertical ? CellSize.Y : CellSize.X;
            if (LengthOf != null)
            {
                length = 0;
                for (var j = i; j < Math.Min(i + Columns, items.Count); j++) length = Math.Max(length, LengthOf(items[j]));
            }
            rows.Add(at += length + Spacing);
        }
        var all = Math.Max(0, at - (items.Count > 0 ? Spacing : 0) + After);
        if (vertical) Content.Resize(0, all);
        else Content.Resize(all, 0);
    }

    /// <summary>The row that covers a point, by halving.</summary>
    int RowAt(float along)
    {
        var (low, high) = (0, Math.Max(0, rows.Count - 2));
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            if (rows[middle] <= along) low = middle;
            else high = middle - 1;
        }
        return low;
    }

    private protected override void Moved()
    {
        if (rows.Count == 0) return;
        var from = RowAt(Along) * Columns;

        // Enough cells for the rows in view, counted from where the first one is cut off.
        var to = Math.Min(items.Count, (RowAt(Along + View) + 2) * Columns);
        if (from == first && to - from <= cells.Count) return;
        if (to - from > cells.Count) More(to - from + Columns);
        from = Math.Max(0, Math.Min(from, items.Count - cells.Count));
        var all = first < 0;
        first = from;
        for (var index = from; index < from + cells.Count; index++)
        {
            var cell = cells[index % cells.Count];
            if (index >= items.Count)
            {
                cell.Node.Hide();
                continue;
            }
            if (cell.Index == index && !all) continue;
            (cell.Index, cell.Item) = (index, items[index]);
            Put(cell, index);
            cell.Node.Show();
            try { cell.Show(cell.Item); }
            catch (Exception error) { Node.Report(cell.Node, error); }
        }
    }

    void More(int count)
    {
        while (cells.Count < count)
        {
            var cell = new TCell { Grid = this };
            Made?.Invoke(cell);
            cells.Add(cell);
            Content.Add(cell);
        }
        first = -1;
    }

    void Put(TCell cell, int index)
    {
        var (row, column) = (index / Columns, index % Columns);
        var length = rows[row + 1] - Spacing - rows[row];
        var (view, gap, own) = vertical ? (Node.Size.X, Gap.X, CellSize.X) : (Node.Size.Y, Gap.Y, CellSize.Y);
        var across = own > 0 ? own : (view - gap * (Columns - 1)) / Columns;
        var side = (view - across * Columns - gap * (Columns - 1)) / 2 + column * (across + gap);
        // Cells turn around their middle, so that a press bounces evenly.
        cell.Node.Place = vertical
            ? new(new(0, 1), new(0, 1), new(.5f, .5f), new(side + across / 2, -rows[row] - length / 2), new(across, length))
            : new(new(0, 1), new(0, 1), new(.5f, .5f), new(rows[row] + length / 2, -side - across / 2), new(length, across));
    }
}
