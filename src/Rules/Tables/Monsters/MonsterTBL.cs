/*
 * Reads a monster's name and the names of its templates and texture; it adds no lookups of its own
 * to those of the base class.
 */
namespace Nivra.Rules;

/// <summary>How monsters look.</summary>
public sealed class MonsterTBL() : AbstactReferenceContainer<MonsterTBL, MonsterReferenceData>(row => new(row));

public sealed class MonsterReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Name = row.Int(1);
    public readonly string ObjectTemplate = row.Text(3);
    public readonly string LobbyTexture = row.Text(4);
    public readonly string FieldObjectTemplate = row.Text(5);
    public readonly string EngName = row.Text(6);
}
