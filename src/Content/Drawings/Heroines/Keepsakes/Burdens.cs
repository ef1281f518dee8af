namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What somebody carries on her back, larger than would be wise.</summary>
static class Burdens
{
    static readonly Ramp Wood = Ramp.Of("#a8704a");

    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["great-shield"] = new(Behind: GreatShield),
        ["torn-umbrella"] = new(Behind: TornUmbrella),
    };

    /// <summary>Made for a knight of twice the squire's size.</summary>
    static void GreatShield(Sketch s) => s.At(0, 570, 1, 6, () =>
    {
        const string Half = "0,-300 90,-292 178,-250! 190,-90 150,110 0,330!";
        new Pieces(Second).Even(Half, 12).Within((k, _) =>
            {
                k.Fill("M0-320H220V340H0Z", Main.Ground).Fill("M0-320H220V340H0Z", Main.Shade, 0.35);
                k.Around(8, i => k.Fill("M-13-40L0-250L13-40Z", i % 2 == 0 ? Metal.Ground : Metal.Shade, 0.9), 22.5);
            })
            .Edged(20, Metal).Draw(s);
        foreach (var (x, y) in Curve.Spread("-160,-246 0,-286 160,-246", 7)) s.Oval(x, y, 5, 5, Metal.Light);
        Cloth.Star(s, 0, 0, 62, Metal);
    });

    /// <summary>Blown inside out on a day that was certain to be calm.</summary>
    static void TornUmbrella(Sketch s) => s.At(40, 520, 1, -27, () =>
    {
        Weapons.Shaft(s, -420, 120, 10, Wood);
        new Pieces(Accent).Shape("0,-330! -60,-366 -118,-440! -104,-452 -84,-446! -70,-470 -46,-474! -22,-492 0,-486! 14,-470! " +
                "24,-488 44,-474! 70,-470 88,-446! 106,-452 122,-428! 62,-366", 9)
            .Folds("-4,-336,0 -50,-390,3 -84,-446,1", "0,-336,0 -24,-400,3 -46,-474,1", "0,-336,0 8,-400,3 0,-486,1",
                "2,-336,0 30,-400,3 44,-474,1", "4,-336,0 54,-390,3 88,-446,1").Draw(s);
        foreach (var (x, y, tip) in ((int, int, int)[])[(-118, -440, -146), (122, -428, 152)])
            s.Rod($"M{x} {y}L{tip} {y - 26}", Metal.Ground, 4);
        new Pieces(Main).Shape("-52,-420! -26,-428! -22,-402! -46,-396!", 2).Draw(s, 3);
    });
}
