/*
 * Gives read-only lists the searches of List<T>. Find, IndexOf and Exists rest on FindIndex, which
 * scans forward and stops at the first match; TrueForAll and FindAll go through LINQ.
 */
namespace Nivra.Rules;

/// <summary>The searches of a list, for the lists that tables hand out to be read only.</summary>
public static class Lists
{
    /// <summary>-1 when nothing matches.</summary>
    public static int FindIndex<T>(this IReadOnlyList<T> list, Predicate<T> match) => list.FindIndex(0, match);

    /// <summary>
    /// The result counts from the list's start, not from the given place; starting at or past the
    /// end gives -1.
    /// </summary>
    public static int FindIndex<T>(this IReadOnlyList<T> list, int from, Predicate<T> match)
    {
        for (var i = from; i < list.Count; i++)
            if (match(list[i])) return i;
        return -1;
    }

    /// <summary>
    /// For value types a miss looks like a found default: 0 for int.
    /// </summary>
    public static T? Find<T>(this IReadOnlyList<T> list, Predicate<T> match) =>
        list.FindIndex(match) is >= 0 and var place ? list[place] : default;

    public static int IndexOf<T>(this IReadOnlyList<T> list, T wanted) => list.FindIndex(one => Equals(one, wanted));
    public static bool Exists<T>(this IReadOnlyList<T> list, Predicate<T> match) => list.FindIndex(match) >= 0;
    public static bool TrueForAll<T>(this IReadOnlyList<T> list, Func<T, bool> match) => list.All(match);
    public static List<T> FindAll<T>(this IReadOnlyList<T> list, Func<T, bool> match) => [.. list.Where(match)];
}
