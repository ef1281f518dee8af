/*
 * Reads the aide skins, each tied by column 1 to a base character.
 */
namespace Nivra.Rules;

public sealed class AideSkinTBL() : AbstactReferenceContainer<AideSkinTBL, AideSkinReferenceData>(row => new(row));

public sealed class AideSkinReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int BaseCharID = row.Int(1);
}
