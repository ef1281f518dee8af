/*
 * Groups character entries by their bit value. Its guard keeps the behaviour of NamingTheCell but
 * adds a line with the row's fault to the lines which that one writes.
 */
namespace Nivra.Rules;

/// <summary>Characters that belong together.</summary>
public sealed class CollectionTBL() : AbstactReferenceContainer<CollectionTBL, CollectionReferenceData>(
    row => new(row), group: entry => entry.bit, guard: Guard.NamingTheCell with
    {
        Lines = (row, last) => [.. Guard.NamingTheCell.Lines(row, last), $"## Exception : {row.Fault}, inner "],
    })
{
    // Null when no entry has this bit.
    public static IReadOnlyList<CollectionReferenceData>? GetList(int bit) => I.Group(bit);
}

public sealed class CollectionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int bit = row.Int(1);
    public readonly int characterIndex = row.Int(2);
}
