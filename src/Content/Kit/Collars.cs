/*
 * Draws the neck and shoulder wear, one function per name in Parts. Each function builds shapes
 * from point lists centred on x = 0 and draws them from back to front, so the order of its calls
 * decides what covers what. Fur, Epaulettes, Points and Gem hold the pieces that several entries
 * share, and Cloth supplies bows and stars. Colours come mainly from the ramps of Palette, which
 * Cast pairs with the colours of each look.
 */
namespace Nivra.Content;

/// <summary>What lies on neck and shoulders, over the arms: capes, scarves, bows.</summary>
static class Collars
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s =>
        {
            new Pieces(Palette.Second)
                .Shape("-24,262! -62,284 -90,322 -104,388! -60,404 -16,366! -8,330 0,296! 8,330 16,366! 60,404 104,388! " +
                "90,322 62,284 24,262! 0,290", 7)
                .Shadow("-58,404! -62,350 -48,310! -50,350 -36,400!", "58,404! 56,350 48,310! 66,350 80,400!")
                .Border("-110,382 -60,397 -20,362 -11,330 -2,290", 5, Palette.Metal)
                .Border("110,382 60,397 20,362 11,330 2,290", 5, Palette.Metal)
                .Draw(s);
            // The collar points cover the upper edge of the cape, and the bow then lies on top of
            // both.
            Points(s, Palette.Main);
            Cloth.Bow(s, 0, 296, 0.95, Palette.Accent);
        },
        ["bow"] = s =>
        {
            Points(s, Palette.Main);
            Cloth.Bow(s, 0, 296, 0.8, Palette.Accent);
        },
        ["tie"] = s =>
        {
            new Pieces(Palette.Accent).Shape("-7,288! 7,288! 9,300! 13,372! 0,390! -13,372! -9,300!", 4)
                .Folds("-8,302,0 0,306,2 8,302,0").Draw(s);
            // Unlike the bow, the tie goes under the collar: its upper end at y = 288 disappears
            // behind the points, which reach down to 300.
            Points(s, Palette.Main);
        },
        ["cravat"] = s =>
        {
            new Pieces(Palette.Main).Shape("-20,276! 20,276! 24,300 30,340 18,372! 8,360 0,378! -8,360 -18,372! -30,340 -24,300",
                5).Folds("-6,300,0 -12,330,2 -8,360,0", "6,300,0 12,330,2 8,360,0").Draw(s);
            Gem(s, 0, 292, 9);
        },
        ["scarf"] = s =>
        {
            // The hanging end is drawn before the wrap, which covers its root at y = 296.
            new Pieces(Palette.Accent).Lock("26,296,30 44,360,34 36,440,36 48,520,34", shade: 7)
                .Folds("22,430,0 36,434,2 54,428,0").Border("20,500 48,504 74,498", 4, Palette.Main).Draw(s);
            new Pieces(Palette.Accent).Shape("-44,256! 0,276 44,256! 58,280 52,306 24,322 0,326 -24,322 -52,306 -58,280", 7)
                .Folds("-54,280,0 0,306,3 54,278,0", "-44,304,0 -8,318,2.4 30,316,0").Draw(s);
        },
        ["fur"] = Fur,
        ["snow-rabbit"] = s =>
        {
            Fur(s);
            // The rabbit is drawn around its own origin; the group first tilts it by 14 degrees
            // and then moves it onto the shoulder.
            s.Group("translate(100 280) rotate(14)", () => SnowRabbit(s));
        },
        ["feathers"] = s =>
        {
            var collar = new Pieces(Palette.Hair);
            for (var i = 0; i <= 12; i++)
            {
                // Thirteen feathers alternate between the sides, even ones at positive x, and work
                // from the shoulders inwards: x is 108 for the first, -100.4 for the second and
                // 16.8 for the last. Tips sink from y = 330 to 370.8 on the way, so the collar
                // hangs lowest in the middle.
                var side = i % 2 == 0 ? 1 : -1;
                var x = side * (108 - i * 7.6);
                collar.Lock($"{N(x * 0.42)},{N(276 + i)},20 {N(x * 0.8)},{N(290 + i * 2.4)},28 " +
                    $"{N(x * 1.12)},{N(330 + i * 3.4)},0", 0.3, 0.7);
            }
            collar.Draw(s);
            Gem(s, 0, 304, 10);
        },
        ["hood"] = s => new Pieces(Palette.Main)
            .Shape("-30,250! -66,262 -96,300 -112,372! -70,392 -30,372 -8,330 0,306! 8,330 30,372 70,392 112,372! 96,300 " +
            "66,262 30,250! 40,276 20,300 0,306 -20,300 -40,276", 7)
            .Border("-118,364 -70,383 -32,364 -12,326 -4,300", 5, Palette.Accent)
            .Border("118,364 70,383 32,364 12,326 4,300", 5, Palette.Accent)
            .Folds("-40,276,0 -70,310,2.6 -82,370,0", "40,276,0 70,310,2.6 82,370,0").Draw(s),
        ["half-cape"] = s =>
        {
            new Pieces(Palette.Accent)
                .Shape("10,262! 56,276 92,312 112,380 124,470 150,560! 112,552 88,534! 66,548 44,530! 48,440 34,350 -14,300!", 8)
                .Shadow("88,534! 84,420 56,320! 74,420 74,540!").Border("158,550 112,541 88,523 66,537 40,520", 6, Palette.Metal)
                .Draw(s);
            // A band from the bare shoulder across the chest to the cape, which itself covers just
            // the side of positive x.
            new Pieces(Palette.Metal).Lock("-52,300,7 -10,318,8 26,296,7", shade: 2).Draw(s, 4.4);
            Points(s, Palette.Main);
        },
        ["epaulettes"] = Epaulettes,
        ["medals"] = s =>
        {
            // Brings its own collar and bow, so the medals only have to be added on top.
            Epaulettes(s);
            foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(26, 350, Palette.Accent), (44, 350, Palette.Second),
                (35, 380, Palette.Eyes), (53, 378, Palette.Accent), (26, 406, Palette.Second), (44, 404, Palette.Accent)])
            {
                // The ribbon ends at y and the star is centred 5 below, so the star hides the
                // lower edge. For the first medal the ribbon runs from 336 to 350 and the star
                // sits at 355.
                new Pieces(ramp).Shape($"{x - 6},{y - 14}! {x + 6},{y - 14}! {x + 4},{y}! {x - 4},{y}!", 1).Draw(s, 4);
                Cloth.Star(s, x, y + 5, 8, Palette.Metal);
            }
        },
        ["gorget"] = s =>
        {
            new Pieces(Palette.Main).Even("0,272 22,256! 40,276 54,300! 28,322 0,328", 5)
                .Border("-58,296 -28,317 0,323 28,317 58,296", 5, Palette.Metal).Draw(s);
            Gem(s, 0, 302, 9);
        },
        ["pendant"] = s =>
        {
            // The chain is one curve drawn twice: the narrower second line leaves 1 unit of the
            // dark one showing on either side. Both point lists must stay equal.
            s.Line(Curve.Open("-26,280 -16,316 0,336 16,316 26,280"), Palette.Metal.Line, 4.6);
            s.Line(Curve.Open("-26,280 -16,316 0,336 16,316 26,280"), Palette.Metal.Ground, 2.6);
            // The setting begins at y = 328, above the lowest point of the chain at 336, so the
            // gem appears to hang from it.
            Gem(s, 0, 342, 10);
        },
        ["choker"] = s =>
        {
            new Pieces(Palette.Second).Shape("-17,250! 0,258 17,250! 18,264! 0,273 -18,264!", 3).Draw(s, 4.6);
            Gem(s, 0, 270, 7);
        },
        ["shawl"] = s => new Pieces(Palette.Accent)
            .Shape("-26,264! -64,284 -96,330 -108,400! -80,410 -60,392! -40,410 -20,398! -8,420 2,446! 12,420 24,398! 56,408 " +
            "72,392! 92,404 110,396! 96,330 64,284 26,264! 0,306", 7)
            .Folds("-60,392,0 -60,350,2.4 -40,300,0", "-20,396,0 -22,360,2.2 -12,320,0", "24,398,0 24,360,2.2 14,320,0",
            "72,392,0 66,350,2.4 44,300,0").Draw(s),
        ["striped"] = s =>
        {
            new Pieces(Palette.Accent).Shape("-40,268! 0,292 40,268! 52,288! 18,318 4,330! 14,360 18,384! 0,372 -16,386! " +
                "-12,356 -4,330! -18,318 -52,288!", 5).Folds("-40,282,0 -10,306,2 0,322,0", "40,282,0 10,306,2 0,322,0").Draw(s);
        },
        ["ruff"] = s =>
        {
            // The first point is repeated at the end so that the closing edge gets its scallop
            // too.
            new Pieces(Palette.Main).Shape(Curve.Scallops("-52,272! -56,292! -40,308! -20,316! 0,320! 20,316! 40,308! 56,292! " +
                "52,272! 36,264! 20,258! -20,258! -36,264! -52,272!", -0.3), 4)
                .Folds("0,274,0 0,296,2 0,318,0", "-14,274,0 -18,294,2 -22,314,0", "14,274,0 18,294,2 22,314,0",
                "-24,270,0 -34,284,2 -42,304,0", "24,270,0 34,284,2 42,304,0").Draw(s);
            Gem(s, 0, 326, 8);
        },
    };

    /// <summary>
    /// The scalloped list stops at the right side of the neck; the point 0,292 is appended
    /// afterwards, so the edge that dips across the throat stays plain.
    /// </summary>
    static void Fur(Sketch s) => new Pieces(Palette.Accent)
        .Shape(Curve.Scallops("-30,256! -58,264! -82,284! -98,312! -100,344! -76,356! -54,340! -34,322! -14,316! 0,322! " +
        "14,316! 34,322! 54,340! 76,356! 100,344! 98,312! 82,284! 58,264! 30,256!", -0.3) + " 0,292", 6)
        .Folds("-76,310,0 -64,322,2 -50,318,0", "76,310,0 64,322,2 50,318,0", "-40,290,0 -30,300,2 -18,298,0",
        "40,290,0 30,300,2 18,298,0").Draw(s);

    /// <summary>
    /// Takes its colours from Guards.Snow and a literal instead of the ramps of Palette, so they
    /// are not tied to the colours of the wearer.
    /// </summary>
    static void SnowRabbit(Sketch s)
    {
        new Pieces(Guards.Snow).Shape("-34,14! -30,-14 0,-26 30,-14 36,14! 0,20", 6)
            .Lock("-10,-18,8 -18,-38,12 -16,-54,0", shade: 2).Lock("6,-20,8 12,-40,12 20,-54,0", shade: 2).Draw(s);
        s.Oval(-14, -4, 3, 3.6, "#e0435f");
        s.Oval(8, -5, 3, 3.6, "#e0435f");
    }

    static void Epaulettes(Sketch s)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // The fringe is a zigzag of eight upper and eight lower points, 7 apart and climbing
            // 1.4 per step towards the neck: 102,342 then 98.5,350, next 95,342.6 then 91.5,348.6.
            // Two fixed points close it at the top, where the board drawn next covers them.
            new Pieces(Palette.Metal).Shape(string.Join(' ', Enumerable.Range(0, 8)
                .Select(i => $"{N(side * (102 - i * 7))},{N(342 + i % 2 * 2 - i * 1.4)}! " +
                $"{N(side * (98.5 - i * 7))},{N(350 - i * 1.4)}")) + $" {side * 46},318! {side * 88},310!", 3).Draw(s, 4.6);
            new Pieces(Palette.Metal).Shape($"{side * 40},290! {side * 74},288 {side * 104},316 {side * 104},334! " +
                $"{side * 76},326 {side * 44},322!", 4)
                .Border($"{side * 46},306 {side * 74},304 {side * 98},326", 3, Palette.Second).Draw(s);
        }
        Points(s, Palette.Second);
        Cloth.Bow(s, 0, 298, 0.66, Palette.Accent);
    }

    /// <summary>
    /// Both halves of a shirt collar in one outline, meeting at 0,290; the caller chooses the ramp
    /// to match the garment.
    /// </summary>
    static void Points(Sketch s, Ramp ramp) => new Pieces(ramp)
        .Shape("-20,252! -36,272 -40,290! -16,300 0,290! 16,300 40,290! 36,272 20,252! 0,276", 4).Draw(s);

    /// <summary>
    /// Sizes everything from one number: with y = 342 and size 10 the stone reaches from 332 to
    /// 353.5 and its metal setting from 328 to 358. Without a ramp the stone takes the eye colour,
    /// with Shade in place of Line; a ramp that is passed in is used unchanged.
    /// </summary>
    public static void Gem(Sketch s, double x, double y, double size, Ramp? ramp = null)
    {
        string At(double dx, double dy) => $"{N(x + dx * size)},{N(y + dy * size)}";
        new Pieces(Palette.Metal).Shape($"{At(0, -1.4)} {At(1.3, 0)} {At(0, 1.6)} {At(-1.3, 0)}", 2).Draw(s, 4.4);
        new Pieces(ramp ?? Palette.Eyes with { Line = Palette.Eyes.Shade })
            .Shape($"{At(0, -1)}! {At(0.85, 0)}! {At(0, 1.15)}! {At(-0.85, 0)}!", size * 0.25).Draw(s, 0);
        s.Oval(x - size * 0.25, y - size * 0.3, size * 0.2, size * 0.28, "#ffffff", 0.95, 20);
    }

    static string N(double value) => Curve.Number(value);
}
