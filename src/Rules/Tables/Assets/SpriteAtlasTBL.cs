namespace Nivra.Rules;

/// <summary>The atlases, and which of them are loaded at the start.</summary>
public sealed class SpriteAtlasTBL() : AbstactReferenceContainer<SpriteAtlasTBL, SpriteAtlasData>(row => new(row))
{
    readonly Dictionary<string, SpriteAtlasData> byName = [];

    /// <summary>Nothing for a table without rows.</summary>
    public static IReadOnlyList<SpriteAtlasData>? GetList() => I.Rows.Count > 0 ? I.Rows : null;

    /// <summary>The atlas whose name is this number.</summary>
    public static new SpriteAtlasData? GetData(int name) => I.byName.GetValueOrDefault($"{name}");

    protected override void Store(SpriteAtlasData atlas, TableRow row)
    {
        if (byName.TryAdd(atlas.AtlasName, atlas)) Rows.Add(atlas);
    }
}

public sealed class SpriteAtlasData(TableRow row)
{
    public readonly string AtlasName = row.Text(1);
    public readonly bool Preload = row.Flag(2);
}
