namespace Nivra.Rules;

/// <summary>The atlases, and which of them are loaded at the start.</summary>
public sealed class SpriteAtlasTBL() : AbstactReferenceContainer<SpriteAtlasTBL, SpriteAtlasData>(row => new(row))
{
    public static List<SpriteAtlasData> GetList() => I.Rows;
}

public sealed class SpriteAtlasData(TableRow row)
{
    public readonly string AtlasName = row.Text(1);
    public readonly bool Preload = row.Flag(2);
}
