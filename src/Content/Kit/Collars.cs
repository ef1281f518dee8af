namespace Nivra.Content;

/// <summary>What lies on neck and shoulders, over the arms: capes, scarves, bows.</summary>
static class Collars
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s =>
        {
            new Pieces(Palette.Second)
                .Shape("-24,262! -62,284 -90,322 -104,388! -60,404 -16,366! -8,330 0,296! 8,330 16,366! 60,404 104,388! 90,322 62,284 24,262! 0,290", 7)
                .Shadow("-58,404! -62,350 -48,310! -50,350 -36,400!", "58,404! 56,350 48,310! 66,350 80,400!")
                .Border("-110,382 -60,397 -20,362 -11,330 -2,290", 5, Palette.Metal).Border("110,382 60,397 20,362 11,330 2,290", 5, Palette.Metal)
                .Draw(s);
            new Pieces(Palette.Main).Shape("-20,252! -36,272 -40,290! -16,300 0,290! 16,300 40,290! 36,272 20,252! 0,276", 4).Draw(s);
            Cloth.Bow(s, 0, 296, 0.95, Palette.Accent);
        },
    };
}
