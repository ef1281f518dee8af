namespace Nivra.Rules;

/// <summary>
/// A picture in pieces with one cell free, into which the pieces beside it can slide. Cells and pieces count row by row.
/// </summary>
public sealed class SlidingBoard
{
    /// <summary>Slides for each cell until it counts as mixed.</summary>
    const int Thoroughly = 5;

    readonly int[] pieces;
    readonly int width;
    int before = -1;

    /// <param name="empty">The cell that is free at first, and again when the picture is complete.</param>
    public SlidingBoard(int width, int height, int empty)
    {
        this.width = width;
        pieces = [.. Enumerable.Range(0, width * height)];
        Home = Free = empty >= 0 && empty < pieces.Length ? empty : 0;
    }

    /// <summary>The number of the piece that isn't there.</summary>
    public int Home { get; }

    public int Free { get; private set; }

    public int MixCount => pieces.Length * Thoroughly;

    public bool IsComplete => pieces.Index().All(cell => cell.Index == cell.Item);

    public int CellOf(int piece) => Array.IndexOf(pieces, piece);

    /// <summary>Moves a piece into the free cell. False when it doesn't lie beside it.</summary>
    public bool Slide(int piece)
    {
        var cell = CellOf(piece);
        if (!Beside(Free).Contains(cell)) return false;
        (pieces[Free], pieces[cell]) = (piece, Home);
        (before, Free) = (Free, cell);
        return true;
    }

    /// <summary>Slides any piece but the last one, which would only go back, and tells which it was.</summary>
    public int Mix(Random random)
    {
        int[] ways = [.. Beside(Free).Where(cell => cell != before)];
        var piece = pieces[ways[random.Next(ways.Length)]];
        Slide(piece);
        return piece;
    }

    IEnumerable<int> Beside(int cell)
    {
        if (cell % width > 0) yield return cell - 1;
        if (cell % width < width - 1) yield return cell + 1;
        if (cell >= width) yield return cell - width;
        if (cell < pieces.Length - width) yield return cell + width;
    }
}
