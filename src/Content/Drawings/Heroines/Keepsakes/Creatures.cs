/*
 * Draws companions to be carried, a fish and a snowman, and pairs each in Parts with its small
 * counterpart from Belts. The Keepsake holds the methods, which run only when called with a
 * Sketch. Both build their animal or figure from back to front, so the order of the statements
 * decides which seams are hidden.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>Company that somebody has brought along.</summary>
static class Creatures
{
    static readonly Ramp Scales = Ramp.Of("#7fb4d8"), Belly = Ramp.Of("#f2f6ff"), Wood = Ramp.Of("#8a5a3c"),
        Carrot = Ramp.Of("#ff8f3f");

    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["big-fish"] = new(Belts.SmallFry, BigFish),
        ["snowman"] = new(Belts.Carrots, Snowman),
    };

    /// <summary>It was larger when she told of it.</summary>
    static void BigFish(Sketch s) => s.At(-78, 404, 0.95, -47, () =>
    {
        // Tail and fins come before the body, which covers their roots: the tail starts at 210 and
        // the body ends at 226.
        new Pieces(Scales).Shape("-20,210! -110,330 -96,350! -30,320 0,300! 40,330 116,340! 120,318! 26,210!", 8)
            .Folds("-4,230,0 -40,290,3 -90,340,0", "8,230,0 40,290,3 104,326,0").Draw(s);
        new Pieces(Scales).Shape("-70,-60! -150,20 -140,60! -80,60", 6).Shape("70,-80! 136,-20 150,60! 76,50", 6).Draw(s);
        new Pieces(Scales).Shape("0,-300 62,-270 100,-170 104,-40 70,110 24,226! -24,226! -72,110 -104,-40 -98,-170 -62,-270", 14)
            .Scaled(-130, 210, 22).In(Belly).Shape("-20,-286 -66,-240 -92,-150 -96,-30 -60,120 -28,200! -40,60 -48,-60 -40,-190",
                6).Draw(s);
        // The head is a piece of its own, laid over the body so that its lower edge covers the
        // upper end of the scales.
        new Pieces(Scales).Shape("0,-302 64,-270 96,-180 90,-150! 0,-122 -92,-150! -96,-180 -62,-270", 9).Draw(s);
        s.Both(() =>
        {
            s.Oval(52, -214, 25, 27, Ink).Oval(52, -214, 21, 23, "#ffffff").Oval(52, -222, 10, 12, Ink).Oval(48, -227, 4, 4,
                "#ffffff");
        });
        s.Oval(0, -276, 20, 13, Ink).Oval(0, -274, 14, 8, "#d8586a");
    });

    /// <summary>This one is called Gerald, and afraid of heights.</summary>
    static void Snowman(Sketch s)
    {
        // The branch begins just inside the lower ball (about 103.7 from its centre, radius 104),
        // so the snow painted next covers its end.
        s.Rod("M190 300L286 210M262 232l-6-34M270 224l34 2", Wood, 9);
        // The balls don't touch: their centres are 184 apart and the radii add up to 176. The
        // scarf covers the gap and has to move with them.
        foreach (var (x, y, r) in ((int, int, int)[])[(124, 380, 104), (152, 198, 72)])
            new Pieces(Guards.Snow).Add(Disc(x, y, r), 13).Draw(s);
        s.Oval(172, 318, 8, 8, Ink).Oval(182, 356, 8, 8, Ink);
        s.At(156, 190, 1, 10, () =>
        {
            new Pieces(Accent).Shape("-66,52! 0,74 64,48! 66,76 0,98 -66,80", 5).Lock("40,78,28 66,120,32 60,168,28", shade: 5)
                .Draw(s);
            foreach (var x in (int[])[-12, 34]) s.Oval(x, -14, 7, 9, Ink).Oval(x - 2, -17, 2.4, 3, "#ffffff");
            new Pieces(Carrot).Shape("6,0! 74,10! 8,22!", 4).Draw(s, 4);
            s.Line("M-12 30Q10 48 36 32", Ink, 5);
            // The brim follows the hat's crown and hides its lower edge.
            new Pieces(Finery.Steel).Shape("-50,-56! 50,-60! 40,-134! -36,-130!", 8).Shape("-66,-62! 66,-68! 66,-50! -64,-44!", 4)
                .Draw(s);
        });
    }
}
