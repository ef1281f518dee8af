/*
 * Draws what shows at the sides of the head, chosen by name from Parts. Pairs are described once
 * on the right and handed to Both, which draws the two sides; the quill stands on the left alone.
 * Layers go from back to front, so an ear comes before its lining and the lining before the hair
 * that falls over it.
 */
namespace Nivra.Content;

/// <summary>What grows or sticks out from under the fringe: ears, quills, pins.</summary>
static class Ears
{
    /// <summary>
    /// Keys are plain names, set through the indexer, so a repeated one would replace the earlier
    /// drawing without an error.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["quill"] = s =>
        {
            // The glow comes first to stay behind the feather.
            s.Oval(-112, 30, 70, 70, s.Glow(-112, 30, 70, "0 #c8ffe8 0.45", "1 #86e6c1 0"));
            new Pieces(new Material(Palette.Tips, Palette.Hair, -30, 110))
                .Shape("-76,100! -72,60 -86,22! -92,30! -94,10 -116,-18 -150,-36! -146,-10 -138,10! -128,12! -136,20! -128,42 " +
                "-118,54! -108,52! -114,62! -100,82", 5).Draw(s, 4.6);
            // The metal shaft is laid over the feather and narrows to nothing at its upper end.
            new Pieces(Palette.Metal).Lock("-66,120,5 -98,46,4 -140,-24,0", shade: 1).Draw(s, 0);
            s.Spark(-150, 34, 8, "#fff8d6");
            s.Spark(-104, -30, 6, "#fff8d6");
        },
        ["human"] = s => s.Both(() => new Pieces(Palette.Skin).Shape("58,104! 70,96 82,102 82,122 74,138 60,142!", 3)
            .Folds("66,112,0 76,108,1.8 74,126,0").Draw(s, 5)),
        ["elf"] = s => s.Both(() => new Pieces(Palette.Skin)
            .Shape("56,110! 76,92 110,78 142,66! 128,98 104,124 78,140 58,142!", 4).Folds("70,124,0 96,104,2.2 128,78,0")
            .Shadow("74,130! 92,112 112,98! 98,120 82,134").Draw(s, 5)),
        ["fin"] = s => s.Both(() => new Pieces(new Material(Palette.Hair, Palette.Tips, 60, 160))
            .Shape("56,104! 90,84 136,62! 122,90 128,108! 112,112 116,134! 100,132 96,150! 76,142 58,140!", 4)
            .Folds("66,118,0 96,94,2 130,68,0", "66,124,0 94,112,2 124,106,0", "66,130,0 90,126,2 112,132,0").Draw(s)),
        ["cat"] = s => s.Both(() =>
        {
            // The ear reaches down to 50 at its root, well below the lining.
            new Pieces(Palette.Hair).Shape("22,18! 34,-16 62,-54! 84,-20 88,40! 60,50", 5).Draw(s);
            new Pieces(Palette.Accent).Shape("40,14! 46,-10 62,-34! 74,-10 76,30!", 3).Draw(s, 0);
            // Two locks rise from the root over the lining and hide its lower edge.
            new Pieces(Palette.Hair).Lock("40,26,12 50,6,10 56,-8,0", shade: 2).Lock("52,30,12 62,10,10 68,0,0", shade: 2)
                .Draw(s, 0);
        }),
        ["rabbit"] = s => s.Both(() =>
        {
            new Pieces(Palette.Hair).Shape("12,20! 10,-40 22,-104 46,-138! 70,-110 72,-50 56,24!", 6).Draw(s);
            // The lining keeps inside the outer ear on all sides, leaving a rim of hair colour.
            new Pieces(Palette.Accent).Shape("26,10! 24,-40 32,-86 46,-112! 58,-86 58,-40 46,14!", 4).Draw(s, 0);
        }),
        ["fennec"] = s => s.Both(() =>
        {
            new Pieces(Palette.Hair).Shape("26,16! 44,-50 104,-100! 136,-40 124,30 84,66! 50,50", 7).Draw(s);
            new Pieces(Palette.Accent).Shape("52,16! 66,-34 102,-72! 118,-30 108,22 82,48!", 4).Draw(s, 0);
            // These locks are wider than the cat's, 16 against 12, to suit the larger ear.
            new Pieces(Palette.Hair).Lock("50,34,16 70,6,14 80,-20,0", shade: 3).Lock("66,46,16 88,20,14 100,-2,0", shade: 3)
                .Draw(s, 0);
        }),
    };
}
