/*
 * Lists the starting cards in Rows; a row's own id is not the card's, which is in CardID.
 */
namespace Nivra.Rules;

/// <summary>The cards of a new player.</summary>
public sealed class DefaultCardTBL() : AbstactReferenceContainer<DefaultCardTBL, DefaultCardReferenceData>(row => new(row))
{
    public static IReadOnlyList<DefaultCardReferenceData> GetData() => I.Rows;
}

public sealed class DefaultCardReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int CardID = row.Int(3);
}
