/*
 * Draws what is worn around the neck, one action for each name, mostly out of shared parts:
 * Capelet, Fur, Epaulettes, Points and Gem here, Bow and Star from Cloth. Later calls cover
 * earlier ones, so each action goes from the cloth that lies lowest to the knot or gem on top.
 * Palette ramps are markers that Cast.Dress pairs with the colours of each look, whereas Linen and
 * the written-out colours are fixed.
 */
namespace Nivra.Content;

/// <summary>What lies on neck and shoulders, over the arms: capes, scarves, bows.</summary>
static class Collars
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s =>
        {
            // The capelet lies lowest, with sparks on its halves, then the points of the collar
            // and the bow. The last star shares the bow's centre to sit on its knot, so move both
            // together.
            Capelet(s, Palette.Second, Palette.Metal);
            foreach (var (x, y, size) in ((int, int, int)[])[(-72, 336, 7), (-54, 346, 4), (-88, 334, 4), (72, 336, 7),
                (54, 346, 4)])
                s.Spark(x, y, size, Palette.Metal.Ground);
            Points(s, Palette.Main);
            Cloth.Bow(s, 0, 298, 0.86, Palette.Accent);
            Cloth.Star(s, 0, 298, 9, Palette.Metal);
        },
        ["bow"] = s =>
        {
            Points(s, Palette.Main);
            Cloth.Bow(s, 0, 296, 0.8, Palette.Accent);
        },
        ["tie"] = s =>
        {
            // The tie begins at 288, and the collar drawn next reaches down to 300 and hides its
            // upper end.
            new Pieces(Palette.Accent).Shape("-7,288! 7,288! 9,300! 13,372! 0,390! -13,372! -9,300!", 4)
                .Folds("-8,302,0 0,306,2 8,302,0").Draw(s);
            Points(s, Cloth.Linen);
        },
        ["cravat"] = s =>
        {
            var frills = new Pieces(Cloth.Linen);
            // From the lowest and narrowest frill to the highest and widest, so that each overlaps
            // the one below. The thirds are whole numbers cut towards zero, so both sides match:
            // 14 gives 4 and -4.
            foreach (var (half, y) in ((int, int)[])[(14, 356), (20, 336), (24, 314)])
                frills.Shape("-8,284! 8,284! " +
                    Curve.Scallops($"{half},{y - 6}! {half / 3},{y}! {-half / 3},{y}! {-half},{y - 6}!", 0.26), 3);
            frills.Draw(s, 4);
            Points(s, Cloth.Linen);
            Gem(s, 0, 292, 8);
        },
        ["scarf"] = s =>
        {
            // The hanging end starts at 296, under the loop around the neck, and so must be drawn
            // before it.
            new Pieces(Palette.Accent).Lock("26,296,30 44,360,34 36,440,36 48,520,34", shade: 7)
                .Folds("22,430,0 36,434,2 54,428,0").Border("20,500 48,504 74,498", 4, Palette.Main).Draw(s);
            new Pieces(Palette.Accent).Shape("-44,256! 0,276 44,256! 58,280 52,306 24,322 0,326 -24,322 -52,306 -58,280", 7)
                .Folds("-54,280,0 0,306,3 54,278,0", "-44,304,0 -8,318,2.4 30,316,0").Draw(s);
        },
        ["fur"] = Fur,
        ["snow-rabbit"] = s =>
        {
            Fur(s);
            // After the fur, since the rabbit sits on it, on the shoulder at the right and tilted
            // by 20 degrees.
            s.At(98, 284, 1, 20, () => SnowRabbit(s));
        },
        ["feathers"] = s =>
        {
            var collar = new Pieces(Palette.Second);
            for (var i = 0; i < 10; i++)
            {
                // Five pairs, from the outside in: the first reaches 110 to each side and the last
                // only 22, but hangs lower, to 348. The inner ones are added last and lie on top.
                var (side, row) = (i % 2 == 0 ? 1 : -1, i / 2);
                collar.Lock($"{side * (34 - row * 7)},{280 + row * 5},10 {side * (70 - row * 14)},{284 + row * 9},22 " +
                    $"{side * (110 - row * 22)},{292 + row * 14},0", 0.3, 0.7);
            }
            collar.Draw(s, 4.4);
            Gem(s, 0, 304, 10);
        },
        ["hood"] = s =>
        {
            Capelet(s, Palette.Main, Palette.Accent);
            new Pieces(Palette.Main)
                .Shape("-22,246! -54,248 -66,272 -44,298 0,312! 44,298 66,272 54,248 22,246! 22,270 0,292! -22,270", 6)
                .Folds("-50,256,0 -40,282,2.2 -8,302,0", "50,256,0 40,282,2.2 8,302,0").Draw(s);
            Gem(s, 0, 308, 7);
        },
        ["cords"] = s =>
        {
            // Both cords start near 64,304, which the cape over that shoulder then covers.
            new Pieces(Palette.Metal).Lock("64,304,5 44,356,5.6 6,340,5", shade: 1)
                .Lock("66,306,5 50,384,5.6 6,366,5", shade: 1).Draw(s, 3.4);
            new Pieces(Palette.Accent).Shape("22,270! 62,284 92,308 108,350! 88,352 74,336! 58,326 40,300", 6)
                .Border("112,344 88,346 72,330! 58,320 42,294", 4, Palette.Metal).Draw(s);
            Points(s, Palette.Main);
            Crowns.Rose(s, 52, 304, 13, Palette.Accent);
        },
        ["medals"] = s =>
        {
            // Brings the points of the collar and the bow along as well.
            Epaulettes(s);
            foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(26, 350, Palette.Accent), (44, 350, Palette.Second),
                (35, 380, Palette.Eyes), (53, 378, Palette.Accent), (26, 406, Palette.Second), (44, 404, Palette.Accent)])
            {
                // Each medal needs Pieces of its own, as the ramp belongs to them. The ribbon
                // narrows from 12 to 8, and the star overlaps its lower end.
                new Pieces(ramp).Shape($"{x - 6},{y - 14}! {x + 6},{y - 14}! {x + 4},{y}! {x - 4},{y}!", 1).Draw(s, 4);
                Cloth.Star(s, x, y + 5, 8, Palette.Metal);
            }
        },
        ["gorget"] = s =>
        {
            // The plate lists only points from the middle to the right, but the border spells out
            // both sides; a change to the edge has to be made in all three places.
            new Pieces(Palette.Main).Even("0,272 22,256! 40,276 54,300! 28,322 0,328", 5)
                .Border("-58,296 -28,317 0,323 28,317 58,296", 5, Palette.Metal).Draw(s);
            Gem(s, 0, 302, 9);
        },
        ["pendant"] = s =>
        {
            // The chain is drawn twice, with dark left showing 0.8 on either side of the metal.
            // The setting of the gem begins at about 302 and covers its lowest point at 306.
            s.Line(Curve.Open("-22,270 -16,292 0,306 16,292 22,270"), Palette.Metal.Line, 3.4);
            s.Line(Curve.Open("-22,270 -16,292 0,306 16,292 22,270"), Palette.Metal.Ground, 1.8);
            Gem(s, 0, 312, 7);
        },
        ["choker"] = s =>
        {
            new Pieces(Palette.Second).Shape("-17,250! 0,258 17,250! 18,264! 0,273 -18,264!", 3).Draw(s, 4.6);
            Gem(s, 0, 270, 7);
        },
        ["shawl"] = s =>
        {
            new Pieces(Palette.Accent)
                .Shape("-24,266! -64,286 -90,312 -96,336! -52,348 0,342! 52,348 96,336! 90,312 64,286 24,266! 0,312!", 7)
                .Folds("-76,306,0 -44,326,2.2 -8,336,0", "76,306,0 44,326,2.2 8,336,0", "-40,282,0 -24,310,2 -6,330,0")
                .Border("-100,330 -52,341 0,336! 52,341 100,330", 3, Palette.Metal).Draw(s);
            // The two ends start at 340, and the knot added after them, from 328 to 350, covers
            // their beginnings.
            new Pieces(Palette.Accent).Lock("-2,340,8 -14,366,19 -14,396,0").Lock("2,340,8 15,362,18 22,388,0")
                .Shape("0,328 10,338 0,350 -10,338", 3).Draw(s, 4.6);
        },
        ["striped"] = s =>
        {
            new Pieces(Palette.Accent).Shape("-40,268! 0,292 40,268! 52,288! 18,318 4,330! 14,360 18,384! 0,372 -16,386! " +
                "-12,356 -4,330! -18,318 -52,288!", 5).Folds("-40,282,0 -10,306,2 0,322,0", "40,282,0 10,306,2 0,322,0").Draw(s);
        },
        ["ruff"] = s =>
        {
            // These points run down the left side and along the bottom to the right, against the
            // direction of the petticoat's hem. The depth is therefore negative, to make the
            // scallops bulge outwards as well.
            new Pieces(Palette.Main).Shape(Curve.Scallops("-52,272! -56,292! -40,308! -20,316! 0,320! 20,316! 40,308! 56,292! " +
                "52,272! 36,264! 20,258! -20,258! -36,264! -52,272!", -0.3), 4)
                .Folds("0,274,0 0,296,2 0,318,0", "-14,274,0 -18,294,2 -22,314,0", "14,274,0 18,294,2 22,314,0",
                "-24,270,0 -34,284,2 -42,304,0", "24,270,0 34,284,2 42,304,0").Draw(s);
            Gem(s, 0, 326, 8);
        },
    };

    /// <summary>Short and open in front, so that the arms stay free.</summary>
    static void Capelet(Sketch s, Ramp cloth, Ramp trim)
    {
        // One half is written for the right and mirrored for the left, so its points must stay
        // right of the middle to leave the front open.
        foreach (var side in (int[])[-1, 1])
            s.Group($"scale({side} 1)", () => new Pieces(cloth)
                .Shape("22,264! 50,282 80,296 98,322 116,354! 98,366 82,364! 62,372 38,362! 18,336 2,292!", 6)
                .Shadow("82,366! 74,334 60,308! 82,334 94,368!")
                .Border("120,347 98,360 82,358! 62,366 42,357! 23,333 7,290", 4.4, trim).Draw(s));
    }

    /// <summary>
    /// As in the ruff, the depth is negative because of the direction of the points. The last
    /// point, 0,288, is added after the scallops and so keeps the edge at the throat smooth.
    /// </summary>
    static void Fur(Sketch s) => new Pieces(Palette.Accent)
        .Shape(Curve.Scallops("-22,262! -44,266! -64,278! -80,294! -78,314! -58,322! -38,322! -18,320! 0,312! " +
        "18,320! 38,322! 58,322! 78,314! 80,294! 64,278! 44,266! 22,262!", -0.26) + " 0,288", 6)
        .Folds("-64,298,0 -54,308,1.6 -42,306,0", "64,298,0 54,308,1.6 42,306,0", "-36,286,0 -28,298,1.6 -16,298,0",
        "36,286,0 28,298,1.6 16,298,0").Draw(s, 4.6);

    /// <summary>
    /// Drawn around its own origin, so whoever calls it sets place and tilt through At. The eyes
    /// come after Draw to lie on top of the body.
    /// </summary>
    public static void SnowRabbit(Sketch s)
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
            // Eight fringes from the shoulder inwards, two points each, rising by 1.4 a step: the
            // first goes from 102,342 to 98.5,350, the last from 53,334.2 to 49.5,340.2. The plate
            // drawn next covers their upper ends.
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

    public static void Points(Sketch s, Ramp ramp) => new Pieces(ramp)
        .Shape("-18,254! -32,268 -40,288! -18,300! 0,286! 18,300! 40,288! 32,268 18,254! 12,270 0,280! -12,270", 4).Draw(s);

    public static void Gem(Sketch s, double x, double y, double size, Ramp? ramp = null)
    {
        // Turns shares of the size into a point, so setting and stone grow together. At size 10
        // the setting is 26 wide and 30 high.
        string At(double dx, double dy) => $"{N(x + dx * size)},{N(y + dy * size)}";
        new Pieces(Palette.Metal).Shape($"{At(0, -1.4)} {At(1.3, 0)} {At(0, 1.6)} {At(-1.3, 0)}", 2).Draw(s, 4.4);
        // A ramp that is passed in is used as it is; only the default, the colour of the eyes, has
        // its line softened to its shade.
        new Pieces(ramp ?? Palette.Eyes with { Line = Palette.Eyes.Shade })
            .Shape($"{At(0, -1)}! {At(0.85, 0)}! {At(0, 1.15)}! {At(-0.85, 0)}!", size * 0.25).Draw(s, 0);
        s.Oval(x - size * 0.25, y - size * 0.3, size * 0.2, size * 0.28, "#ffffff", 0.95, 20);
    }
}
