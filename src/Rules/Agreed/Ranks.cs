namespace Nivra.Rules;

/// <summary>A row of rewards that holds from its rank up to the rank of the next row.</summary>
public interface IRankRow
{
    int FirstRank { get; }
}

public static class Ranks
{
    /// <summary>The place of the row that holds for a rank. Who has no rank (0) stands in the last; -1 without rows.</summary>
    public static int PlaceOfRank(this IReadOnlyList<IRankRow> rows, int rank)
    {
        var place = rows.Count - 1;
        while (rank > 0 && place > 0 && rows[place].FirstRank > rank) place--;
        return place;
    }

    public static T? RowOfRank<T>(this IReadOnlyList<T> rows, int rank) where T : class, IRankRow =>
        rows.ElementAtOrDefault(rows.PlaceOfRank(rank));
}
