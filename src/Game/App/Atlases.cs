namespace Nivra.Game;

/// <summary>The atlases that nearly every screen draws from are read while the title waits, so that the lobby needn't.</summary>
static class Atlases
{
    public static void Preload()
    {
        foreach (var atlas in SpriteAtlasTBL.GetList() ?? [])
        {
            if (!atlas.Preload) continue;
            if (PagesOf(atlas.AtlasName) is [_, ..] pages) Assets.Prepare(pages);
            else Logger.E($"Fail to find atlas, {atlas.AtlasName}");
        }
    }

    /// <summary>What doesn't fit on one picture goes on with the next number.</summary>
    public static string[] PagesOf(string atlas) =>
        [.. Enumerable.Range(0, int.MaxValue).Select(page => $"{atlas}_{page}").TakeWhile(Assets.HasSprite)];
}
