using System.Globalization;
using nietras.SeparatedValues;

namespace Nivra.Rules;

/// <summary>
/// The rows of a table file one after the other, their cells as numbers and texts. The first cell that can't be read is
/// remembered; it and those behind it read as 0 or empty, so that a row can always be read to its end.
/// </summary>
public sealed class TableRow : IDisposable
{
    static readonly SepReaderOptions Format =
        new Sep(',').Reader(o => o with { HasHeader = false, DisableColCountCheck = true, DisableQuotesParsing = true });

    readonly string file;
    readonly SepReader cells;
    int line = 1;
    int bad = int.MaxValue;

    public TableRow(string file, byte[] bytes)
    {
        this.file = file;
        cells = Format.From(bytes);
        cells.MoveNext();
    }

    public bool Next()
    {
        (line, bad) = (line + 1, int.MaxValue);
        return cells.MoveNext();
    }

    public int Count => cells.Current.ColCount;

    /// <summary>The number in the first cell, 0 when there is none.</summary>
    public int Id => AreDigits(cells.Current[0].Span, out var id) ? id : Optional(0);

    public bool Sound => bad == int.MaxValue;

    /// <summary>Marks a cell as wrong.</summary>
    public void Refuse(int column) => bad = Math.Min(bad, column);

    /// <summary>Where the row is wrong.</summary>
    public string Fault => $"{file} line {line}, column {bad}: {(bad < Count ? $"\"{Shown(bad)}\"" : "no cell")}";

    public int BadColumn => bad;

    /// <summary>A cell as it stands in the file, for the log.</summary>
    public string Shown(int column) => column < Count ? cells.Current[column].ToString() : "";

    public int Int(int column) => AreDigits(Cell(column), out var number) ? number : Number<int>(column);

    public long Long(int column) => Number<long>(column);
    public byte Byte(int column) => Number<byte>(column);

    /// <summary>"NaN" and "Infinity" are no numbers that a stat could bear.</summary>
    public float Float(int column)
    {
        if (AreDigits(Cell(column), out var whole)) return whole;
        if (Number<float>(column) is var number && float.IsFinite(number)) return number;
        Refuse(column);
        return 0;
    }

    /// <summary>A number in a cell that a file may lack, or use for a note.</summary>
    public int Optional(int column, int otherwise = 0) =>
        column < Count && int.TryParse(cells.Current[column].Span, CultureInfo.InvariantCulture, out var number)
            ? number
            : otherwise;

    public bool Flag(int column) => Int(column) == 1;
    public string Text(int column) => Cell(column).ToString();

    /// <summary>A member of an enumeration by name or number, in a cell that a file may lack, or use for a note.</summary>
    public T Optional<T>(int column) where T : struct, Enum =>
        column < Count && Enum.TryParse<T>(cells.Current[column].Span, ignoreCase: true, out var member) && Enum.IsDefined(member)
            ? member
            : default;

    /// <summary>A text for players: "/n" breaks the line, and ";" stands for the comma, which parts the cells.</summary>
    public string Prose(int column)
    {
        var cell = Cell(column);
        if (!cell.ContainsAny(';', '/')) return cell.ToString();
        Span<char> text = cell.Length <= 1024 ? stackalloc char[cell.Length] : new char[cell.Length];
        cell.Replace(text, ';', ',');
        for (var at = text.IndexOf("/n"); at >= 0; at = text.IndexOf("/n"))
        {
            text[at] = '\n';
            text[(at + 2)..].CopyTo(text[(at + 1)..]);
            text = text[..^1];
        }
        return text.ToString();
    }

    public DateTime Time(int column)
    {
        if (DateTime.TryParseExact(
            Cell(column), "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)) return time;
        Refuse(column);
        return default;
    }

    /// <summary>Numbers from cells side by side, or every <paramref name="step"/> cells.</summary>
    public int[] Ints(int column, int count, int step = 1)
    {
        var numbers = new int[count];
        for (var i = 0; i < count; i++) numbers[i] = Int(column + i * step);
        return numbers;
    }

    public byte[] Bytes(int column, int count, int step = 1) => Each(column, count, step, static (row, at) => row.Byte(at));
    public float[] Floats(int column, int count, int step = 1) => Each(column, count, step, static (row, at) => row.Float(at));

    /// <summary>Numbers in the places from 1 on, as <see cref="STAT_TYPE"/> counts.</summary>
    public float[] Stats(int column, int count)
    {
        var stats = new float[count + 1];
        for (var i = 0; i < count; i++) stats[i + 1] = Float(column + i);
        return stats;
    }

    /// <summary>The numbers of one cell, parted by ";".</summary>
    public int[] List(int column)
    {
        var pieces = Text(column).Split(';');
        var numbers = new int[pieces.Length];
        for (var i = 0; i < pieces.Length; i++)
            if (!int.TryParse(pieces[i], CultureInfo.InvariantCulture, out numbers[i]))
                Refuse(column);
        return numbers;
    }

    /// <summary>Kind, id and amount side by side.</summary>
    public DropItem_Info Reward(int column) => new((REWARD_ITEM_TYPE)Int(column), Int(column + 1), Int(column + 2));

    public DropItem_Info[] Rewards(int column, int count, int step = 3)
    {
        var rewards = new DropItem_Info[count];
        for (var i = 0; i < count; i++) rewards[i] = Reward(column + i * step);
        return rewards;
    }

    /// <summary>The kinds alone of rewards whose kind, id and amount stand side by side.</summary>
    public REWARD_ITEM_TYPE[] RewardKinds(int column, int count, int step = 3) =>
        Array.ConvertAll(Ints(column, count, step), static kind => (REWARD_ITEM_TYPE)kind);

    public void Dispose() => cells.Dispose();

    /// <summary>Nearly every cell is a few digits, which are read here in half the time of a full parse.</summary>
    static bool AreDigits(ReadOnlySpan<char> cell, out int number)
    {
        number = 0;
        if (cell.Length is 0 or > 9) return false;
        foreach (var digit in cell)
        {
            if (!char.IsAsciiDigit(digit)) return false;
            number = number * 10 + digit - '0';
        }
        return true;
    }

    T[] Each<T>(int column, int count, int step, Func<TableRow, int, T> read)
    {
        var numbers = new T[count];
        for (var i = 0; i < count; i++) numbers[i] = read(this, column + i * step);
        return numbers;
    }

    T Number<T>(int column) where T : struct, ISpanParsable<T>
    {
        var row = cells.Current;
        if (column < bad && column < row.ColCount && row[column].TryParse<T>(out var number)) return number;
        Refuse(column);
        return default;
    }

    ReadOnlySpan<char> Cell(int column)
    {
        var row = cells.Current;
        if (column < bad && column < row.ColCount) return row[column].Span;
        Refuse(column);
        return default;
    }
}
