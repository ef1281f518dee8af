/*
 * Holds a table from outfit name to the action that paints it, with shared outlines and helpers
 * for pieces that several outfits need. An entry works from back to front: petticoat or skirt,
 * then bodice, then belts, bags and ornaments, so the order of its statements decides what hides
 * what. Coordinates are those of the whole figure, with y growing downwards, and a "!" after a
 * point makes it a corner. Helpers for one half draw the right side, and their callers mirror it
 * with a scale of -1. Gown, Hanbok and Courier take an action for the part in which their variants
 * differ.
 */
namespace Nivra.Content;

/// <summary>What is worn between shoulders and feet, without sleeves. x counts from the middle; the waist is at 468.</summary>
static class Outfits
{
    /// <summary>
    /// The outline runs from the left of the neck down to the waist, up the right side and back
    /// along the neckline. Belts, sashes and skirts elsewhere are placed to meet its lower edge,
    /// 468 at the sides and 474 in the middle, so moving that edge opens gaps.
    /// </summary>
    public const string Bodice =
        "-34,278! -60,292 -72,308! -63,350 -62,384 -50,424 -42,468! 0,474 42,468! 50,424 62,384 63,350 " +
        "72,308! 60,292 34,278! 22,272! 15,288 0,294 -15,288 -22,272!";

    /// <summary>The same with an open neck.</summary>
    public const string Low =
        "-50,292! -72,308! -63,350 -62,384 -50,424 -42,468! 0,474 42,468! 50,424 62,384 63,350 72,308! 50,292! " +
        "34,326 0,336 -34,326";

    /// <summary>The shade under the chest and down the far side.</summary>
    public const string Bust = "-58,392! -30,405 4,405 36,396 52,368 54,326! 80,330! 60,480! 30,480! 34,432 16,416 -28,412";

    /// <summary>
    /// Building the table draws nothing; the lambdas run when a part is asked for, which is why
    /// they can use leather and paper although those fields are set later. A name entered twice
    /// would silently replace the earlier entry.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s => Courier(s, Satchel),
        ["courier-opened"] = s => Courier(s, OpenSatchel),
        ["plate"] = s =>
        {
            // Tassets go over the skirt but under the bodice, and the belt comes last, covering
            // their upper ends and the seam at the waist.
            new Pieces(Palette.Second).Skirt(470, 46, 680, 104, 7, border: Palette.Metal, width: 4, lift: 5).Draw(s);
            Tassets(s);
            new Pieces(Palette.Second).Shape(Bodice, 8).Draw(s);
            Cuirass(s);
            Belt(s, Palette.Accent);
        },
        ["robe"] = s =>
        {
            // Skirt and bodice are the dress beneath. The two halves of the outer robe leave its
            // middle open, so the buttons at x = 0 stay in sight.
            new Pieces(Palette.Second).Skirt(460, 42, 1110, 150, 7, sway: 4, depth: 26, border: Palette.Metal, width: 4, lift: 12)
                .Shape(Bodice, 8).Buttons(Palette.Metal, 3.4, (0, 350), (0, 380), (0, 410)).Draw(s);
            foreach (var side in (int[])[-1, 1])
                s.Group($"scale({side} 1)", () => OverRobe(s));
            Sash(s, Palette.Accent);
            // The hanging panel starts at 490, just inside the sash, which reaches 498 in the
            // middle, and follows it in drawing order. The star then sits above the metal border
            // and the gem covers the top.
            new Pieces(Palette.Accent).Shape("-13,490! 13,490! 22,760! 0,796! -22,760!", 5)
                .Border("-24,742! 0,776! 24,742!", 4, Palette.Metal).Draw(s, 4.6);
            Cloth.Star(s, 0, 728, 11, Palette.Metal);
            Collars.Gem(s, 0, 478, 9);
        },
        ["gown"] = s => Gown(s, null),
        ["star-gown"] = s => Gown(s, (k, _) =>
        {
            // The scatter looks random but is the same on every drawing. 137 shares no factor with
            // 400, nor 61 with 100, so no two of the 46 stars have the same x or the same height:
            // i = 0 lies at -200,1170 and i = 1 at -63 and about 928.
            for (var i = 0; i < 46; i++)
            {
                // Denser and larger towards the hem, as if the night came up from it.
                double x = -200 + i * 137 % 400, y = 1170 - Math.Pow(i * 61 % 100 / 100.0, 1.7) * 560;
                // y stays between 610 and 1170, so the radius starts just above 2. At the hem it
                // grows to 11 for every fourth star and to 5 for the others.
                var r = 2 + (y - 600) / 570 * (i % 4 == 0 ? 9 : 3);
                if (i % 4 == 0)
                    k.Spark(x, y, r, "#fff6cf");
                else
                    k.Oval(x, y, r * 0.5, r * 0.5, "#dfe6ff", 0.9);
            }
        }),
        ["ranger"] = s =>
        {
            new Pieces(Palette.Main).Skirt(470, 46, 670, 100, 6, sway: -4, border: Palette.Second, width: 8, lift: 2)
                .Shape(Bodice, 8).Shadow(Bust).Border("-28,272 -19,293 0,301 19,293 28,272", 6, Palette.Accent).Draw(s);
            new Pieces(Palette.Second).Shape("-56,396! -28,408 0,398 28,408 56,396! 50,430 46,480! 0,490 -46,480! -50,430", 7)
                .Within((k, _) =>
                {
                    // A crossing reaches 8 above and below its y: the one at 416 spans 408 to 424
                    // and the next begins at 428. Closer steps than 16 would make them overlap.
                    foreach (var y in (int[])[416, 436, 456])
                        k.Line(Curve.Open($"-9,{y - 8}! 9,{y + 8}!") + Curve.Open($"9,{y - 8}! -9,{y + 8}!"),
                            Palette.Metal.Ground, 2.6);
                }).Draw(s);
            // This belt has its own shape instead of using Belt, since it must lie along the lower
            // edge of the corset at 480 to 490. The pouch goes over it, and the buckle closes the
            // front.
            new Pieces(Palette.Second).Shape("-52,478! 0,490 52,478! 54,494! 0,507 -54,494!", 4).Draw(s, 4.6);
            new Pieces(Palette.Second).Shape("34,492! 68,486! 74,526 66,540 42,544 34,534", 5)
                .Border("32,508 54,514 76,504", 2, Palette.Metal).Draw(s);
            new Pieces(Palette.Metal).Shape("-10,484! 10,484! 10,506! -10,506!", 3).Draw(s, 4);
        },
        ["uniform"] = s =>
        {
            new Pieces(Palette.Second).Skirt(474, 48, 668, 96, 7, depth: 16, border: Palette.Accent, width: 5, lift: 6).Draw(s);
            new Pieces(Palette.Main).Shape("-44,462! -60,500 -70,540! -40,552 -10,520! 0,506 10,520! 40,552 70,540! 60,500 " +
                "44,462!", 7).Border("-76,534 -40,545 -12,514 0,500 12,514 40,545 76,534", 5, Palette.Metal)
                .Shape(Bodice, 8).Shadow(Bust).Border("0,290! 0,520!", 1.2, Palette.Second)
                .Within((k, _) =>
                {
                    // The braids shorten towards the waist by whole-number division: half of one
                    // is 34, 31, 27 and 24. The buttons below are listed by hand for their ends,
                    // at y - 4 and within one unit of these widths, so change both together.
                    foreach (var y in (int[])[344, 372, 400, 428])
                        k.Line(Curve.Open($"-{34 - (y - 344) / 8},{y - 4} 0,{y + 2} {34 - (y - 344) / 8},{y - 4}"),
                            Palette.Metal.Ground, 3.4);
                })
                .Buttons(Palette.Metal, 4.2, (-34, 340), (34, 340), (-30, 368), (30, 368), (-27, 396), (27, 396), (-23, 424),
                (23, 424))
                .Draw(s);
            Belt(s, Palette.Accent);
        },
        ["hanbok"] = s => Hanbok(s, null),
        ["feast-hanbok"] = s => Hanbok(s, (k, _) =>
        {
            // Seven flowers from -165 to 165 follow the curve of the hem, rising towards the
            // sides. The division is between whole numbers: 1098 in the middle, 1095 at 55, 1085
            // at 110 and 1068 at 165.
            for (var x = -165; x <= 165; x += 55)
                k.At(x, 1098 - x * x / 900, () =>
                {
                    // One petal, thickest at 14 from the centre, is turned to four sides. The dot
                    // comes afterwards to cover where they start.
                    foreach (var turn in (int[])[0, 90, 180, 270])
                        k.Group($"rotate({turn})", () => k.Fill(Curve.Strand("0,-3,0 0,-14,12 0,-24,0"), Palette.Metal.Ground));
                    k.Oval(0, 0, 4, 4, Palette.Metal.Light);
                });
        }),
        ["apron"] = s =>
        {
            // The petticoat gets the same 760 and 132 as the skirt over it. Change them as a pair,
            // or the frill no longer fits the hem.
            Cloth.Petticoat(s, 760, 132, 4);
            new Pieces(Palette.Second).Skirt(466, 44, 760, 132, 7, sway: 4, border: Palette.Accent, width: 4, lift: 10)
                .Shape(Bodice, 8).Shadow(Bust).Draw(s);
            // The scallops form the outer edge of a shoulder strap, and two plain points added
            // behind them close it along the inner edge. The space before those points is needed,
            // since points are separated by spaces.
            new Pieces(Palette.Main)
                .Skirt(470, 40, 700, 92, 6, sway: 4, depth: 18, border: Palette.Accent, width: 3, lift: 10)
                .Shape(Curve.Scallops("-30,440! -42,408! -50,378! -56,348! -60,318! -56,288!", 0.26) + " -40,282! -26,360!", 3)
                .Shape(Curve.Scallops("56,288! 60,318! 56,348! 50,378! 42,408! 30,440!", 0.26) + " 26,360! 40,282!", 3)
                .Shape("-36,354! -16,350 0,358! 16,350 36,354! 36,404 26,474! 0,480 -26,474! -36,404", 6)
                .Border("-38,362 -16,358 0,366! 16,358 38,362", 3, Palette.Accent)
                .Draw(s);
            Sash(s, Palette.Accent);
            new Pieces(Palette.Main).Shape("-30,560! 0,566 34,560! 32,612 2,624 -26,612", 5)
                .Border("-32,570 0,576 36,570", 2.4, Palette.Accent).Draw(s, 4);
        },
        ["smith"] = s =>
        {
            new Pieces(Palette.Main).Skirt(470, 46, 640, 92, 5, border: Palette.Second, width: 6).Shape(Bodice, 8).Shadow(Bust)
                .Draw(s);
            // The leather apron covers the front of the skirt and leaves its sides free. Its
            // straps are part of the same drawing and end at 346, where the bib begins.
            new Pieces(Palette.Second)
                .Shape("-34,338! 0,346 34,338! 46,420 44,474 70,600 74,716! 40,736 0,740 -40,736 -74,716! -70,600 -44,474 " +
                "-46,420", 9)
                .Border("-80,706 -40,725 0,729 40,725 80,706", 3, Palette.Metal)
                .Folds("-40,730,0 -36,620,2.4 -26,500,0", "38,730,0 36,620,2.4 26,500,0")
                .Shape("-40,288! -28,286! -22,346! -34,346!", 3).Shape("40,288! 28,286! 22,346! 34,346!", 3)
                .Draw(s);
            // The tools reach down to 570 and the pocket opens at 540. Drawing the pocket second
            // makes them stick out of it.
            new Pieces(Palette.Metal).Lock("-14,570,7 -20,516,7", shade: 2).Lock("2,570,6 6,526,6 16,510,5", shade: 2)
                .Shape("-34,506! -8,502! -6,516! -32,520!", 2).Draw(s, 4);
            new Pieces(Palette.Accent).Shape("-30,540! 0,546 30,540! 30,596! 0,604 -30,596!", 4)
                .Buttons(Palette.Metal, 3, (-24, 550), (24, 550)).Draw(s, 4);
            Crowns.Fire(s, 0, 420, 0.7);
            Belt(s, Palette.Accent);
        },
        ["sailor"] = s =>
        {
            new Pieces(Palette.Second).Skirt(474, 48, 656, 106, 8, sway: 5, depth: 16, border: Palette.Main, width: 4, lift: 8)
                .Draw(s);
            // The blouse has an outline of its own because it falls over the waistband, to 488 at
            // the sides and 500 in the middle, where Bodice would stop at 474.
            new Pieces(Palette.Main).Shape("-34,278! -60,292 -72,308! -63,350 -62,384 -54,430 -54,488! 0,500 54,488! 54,430 " +
                "62,384 63,350 72,308! 60,292 34,278! 22,274! 0,300 -22,274!", 8).Shadow(Bust)
                .Border("-60,480 0,491 60,480", 7, Palette.Second).Draw(s);
            // The collar's two sides meet at 382 below an opening that ends at 350. The bow at 374
            // is drawn last and hides that meeting point.
            new Pieces(Palette.Second).Shape("-34,270! -62,290 -70,318! -44,348 -2,382! 2,382! 44,348 70,318! 62,290 34,270! " +
                "20,310 0,350 -20,310", 5)
                .Border("-76,312 -46,338 0,376 46,338 76,312", 2.4, Palette.Main).Draw(s);
            Cloth.Bow(s, 0, 374, 0.85, Palette.Accent);
        },
        ["scholar"] = s =>
        {
            new Pieces(Palette.Second).Skirt(474, 44, 780, 96, 7, border: Palette.Accent, width: 4, lift: 8).Shape(Bodice, 8)
                .Shadow(Bust).Buttons(Palette.Metal, 3.6, (0, 372), (0, 400), (0, 428)).Draw(s);
            // The belt precedes the coat on purpose: it is 48 wide to either side, while the
            // coat's inner edges stand near 37 at that height, so it vanishes beneath them.
            Belt(s, Palette.Accent);
            // The halves are written out separately because they differ at the hem: the left
            // corner is at -156,960, the right one blown out to 166,946. Mirroring one would lose
            // this.
            new Pieces(Palette.Main)
                .Shape("-34,274! -62,290 -76,312! -66,360 -66,430 -80,560 -120,800 -156,960! -110,980 -80,958! -58,972 " +
                "-36,958! -40,700 -38,500 -30,380 -18,300!", 9).Shadow("-80,958! -72,700 -56,480! -56,720 -54,972!")
                .Border("-22,290 -33,380 -43,500 -45,700 -41,970", 8, Palette.Metal)
                .Shape("34,274! 62,290 76,312! 66,360 66,430 80,560 124,800 166,946! 118,974 86,954! 62,970 38,958! 40,700 " +
                "38,500 30,380 18,300!", 9).Shadow("86,954! 72,700 56,480! 56,720 60,970!")
                .Border("22,290 33,380 43,500 45,700 43,970", 8, Palette.Metal)
                .Draw(s);
        },
        ["desert"] = s =>
        {
            // The wrapped skirt comes first, the crossed top over its upper edge, and the sash
            // over the join of both. The sash also carries a loose end that hangs to 760.
            new Pieces(Palette.Main).Shape("-44,470! -72,560 -96,690! -40,704 30,670 88,610! 70,550 44,470!", 9)
                .Shadow("-50,700! -40,600 -20,520! -22,610 -20,700!", "30,670! 30,590 20,520! 44,590 56,650!")
                .Border("-102,680 -40,695 28,661 90,598", 7, Palette.Accent).Draw(s);
            new Pieces(Palette.Main).Shape(Bodice, 8)
                .Shadow("-70,330! 0,380 56,440! 46,470 -10,400 -68,360", "-62,390! -20,420 20,474! 0,474 -30,440 -56,420")
                .Border("60,284 20,330 -30,372 -66,400", 8, Palette.Accent).Draw(s);
            new Pieces(Palette.Accent).Shape("-48,458! 0,470 48,458! 58,500! 0,524 -58,500!", 6)
                .Folds("-50,474,0 0,492,2.2 52,478,0")
                .Shape("-34,506! -10,512! -22,640 -40,760! -66,748! -54,640", 6).Border("-70,738 -36,750", 5, Palette.Metal)
                .Draw(s);
            // Four small diamonds at 14 and 42 to either side lie along the lower part of the
            // sash, so they have to follow it.
            new Pieces(Palette.Metal).Shape("-42,516 -48,524 -42,532 -36,524", 2).Shape("-14,526 -20,534 -14,542 -8,534", 2)
                .Shape("14,526 8,534 14,542 20,534", 2).Shape("42,516 36,524 42,532 48,524", 2).Draw(s, 4);
        },
        ["winter"] = s =>
        {
            new Pieces(Palette.Main)
                .Skirt(466, 50, 740, 128, 6, sway: 3, depth: 18)
                .Shape("-34,276! -64,290 -78,310! -70,350 -70,390 -60,430 -52,470! 0,478 52,470! 60,430 70,390 70,350 78,310! " +
                "64,290 34,276!", 9).Folds("-68,380,0 -40,392,2.2 -14,386,0", "68,380,0 40,392,2.2 14,386,0",
                "-56,440,0 -30,448,2 -10,444,0", "56,440,0 30,448,2 10,444,0")
                .Draw(s);
            // The last point repeats the first, so that the scallops go around the whole band of
            // fur and its short left side gets one too. It covers the lower edge of the coat.
            new Pieces(Palette.Second).Shape(Curve.Scallops("-126,728! -90,738! -52,748! -10,754! 32,754! 74,746! 112,736! " +
                "134,726! 138,752! 104,766! 62,778! 16,782! -32,780! -78,772! -116,760! -130,748! -126,728!", 0.24), 5).Draw(s);
            s.Line("M0 300V750", Palette.Main.Line, 1.6);
            // The fastenings skip the stretch between 426 and 540, where the belt lies from 458 to
            // 491. They come after the seam line, so that they close over it.
            foreach (var y in (int[])[346, 386, 426, 540, 600, 660])
                new Pieces(Palette.Metal).Lock($"-15,{y},3.6 0,{y + 2},3.6 15,{y},3.6", shade: 1)
                    .Lock($"-16,{y - 8},0 -16,{y},8 -16,{y + 8},0", shade: 1)
                    .Lock($"16,{y - 8},0 16,{y},8 16,{y + 8},0", shade: 1).Draw(s, 2.6);
            Belt(s, Palette.Accent);
        },
        ["cloak"] = s =>
        {
            new Pieces(Palette.Second).Skirt(472, 48, 640, 88, 5, border: Palette.Accent, width: 4, lift: 6).Shape(Bodice, 8)
                .Shadow(Bust).Border("0,290! 0,480!", 2, Palette.Metal).Draw(s);
            Belt(s, Palette.Accent);
            // The strap ends at 48,470, within the height of the belt, and is drawn over it. The
            // pouch on the other hip follows the belt too, so that it appears to hang in front.
            new Pieces(Palette.Accent).Lock("-66,330,9 -10,400,10 48,470,10", shade: 3).Draw(s, 4.4);
            new Pieces(Palette.Second).Shape("-76,500! -40,506! -42,548 -56,556 -74,550", 4)
                .Buttons(Palette.Metal, 3.6, (-58, 526)).Draw(s);
        },
        ["tailcoat"] = s =>
        {
            // The tails come before the skirt, which hides their upper parts and lets them show
            // behind it. They are longer than the skirt, ending near 900 where it gets 656.
            new Pieces(Palette.Main)
                .Shape("-44,462! -70,600 -98,780 -130,900! -84,890 -60,860! -40,700 -20,480!", 8)
                .Folds("-84,880,0 -72,740,2.4 -46,560,0").Border("-136,890 -86,879 -56,850", 4, Palette.Metal)
                .Shape("44,462! 70,600 104,780 144,890! 94,888 64,858! 40,700 20,480!", 8).Folds("90,880,0 76,740,2.4 46,560,0")
                .Border("150,880 94,877 60,848", 4, Palette.Metal).Draw(s);
            new Pieces(Palette.Second).Skirt(474, 44, 656, 84, 8, depth: 14, border: Palette.Metal, width: 3, lift: 7)
                .Shape(Bodice, 8).Buttons(Palette.Metal, 3.6, (0, 388), (0, 412), (0, 436), (0, 460)).Draw(s);
            // The coat fronts leave a gap of about 10 to either side of the middle at 380 and 8 at
            // 470. The waistcoat buttons between 388 and 460 depend on that gap to be seen.
            new Pieces(Palette.Main)
                .Shape("-34,276! -60,292 -72,308! -63,350 -62,384 -50,424 -44,480! -22,486 -8,470! -14,420 -10,380 -22,330!", 7)
                .Shape("34,276! 60,292 72,308! 63,350 62,384 50,424 44,480! 22,486 8,470! 14,420 10,380 22,330!", 7)
                .Shape("-34,272! -52,300 -46,330! -10,384! -18,330 -20,290!", 4)
                .Border("-56,300 -50,333 -8,390", 3, Palette.Accent).Shape("34,272! 52,300 46,330! 10,384! 18,330 20,290!", 4)
                .Border("56,300 50,333 8,390", 3, Palette.Accent)
                .Draw(s);
        },
        ["dress"] = s =>
        {
            Cloth.Petticoat(s, 800, 140, 6, 24);
            new Pieces(Palette.Main).Skirt(468, 44, 800, 140, 7, sway: 6, depth: 24, border: Palette.Accent, width: 6, lift: 8)
                .Draw(s);
            // The open neck of Low is bordered by points about 4 to 5 away from its own edge. They
            // are not derived from it, so a change to Low has to be repeated here.
            new Pieces(Palette.Main).Shape(Low, 8).Shadow(Bust).Border("-54,290 -34,331 0,341 34,331 54,290", 5, Palette.Accent)
                .Draw(s);
            Sash(s, Palette.Second);
            Cloth.Bow(s, -26, 476, 0.8, Palette.Second, -6);
        },
        ["pullover"] = s =>
        {
            new Pieces(Palette.Second).Skirt(480, 50, 730, 110, 8, depth: 18, border: Palette.Accent, width: 3, lift: 12).Draw(s);
            new Pieces(Palette.Main).Shape("-30,272! -62,290 -76,310! -65,350 -64,392 -54,450 -60,500! 0,512 60,500! 54,450 " +
                "64,392 65,350 76,310! 62,290 30,272!", 9).Shadow(Bust)
                .Within((k, m) =>
                {
                    // Nine ribs stand 13 apart from -52 to 52. They run past both sides of the
                    // waistband's edge, from 492 to 514.
                    for (var x = -52; x <= 52; x += 13)
                        k.Line(Curve.Open($"{x},492! {x},514!"), m.Tone(k, r => r.Line), 1.2, 0.7);
                    // Two strands swing 5 to either side and cross once in 22 units. The next
                    // piece starts at the x and y where the last one ended, so the cables stay
                    // unbroken over seven pieces from 330 to 484.
                    foreach (var x in (int[])[-22, 0, 22])
                        for (var y = 330; y < 480; y += 22)
                            k.Line(Curve.Open($"{x - 5},{y} {x + 5},{y + 11} {x - 5},{y + 22}")
                                + Curve.Open($"{x + 5},{y} {x - 5},{y + 11} {x + 5},{y + 22}"), m.Tone(k, r => r.Shade), 2.4);
                })
                .Border("-66,488 0,500 66,488", 1.4, Palette.Main)
                .Border("-76,316 -40,340 0,348 40,340 76,316", 9, Palette.Accent).Draw(s);
            // The rolled neck comes last, to cover the neckline and the middle of the border on
            // it.
            new Pieces(Palette.Main).Even("0,260 24,250! 32,280! 18,292 0,296", 5)
                .Folds("-14,262,0 -17,276,1.6 -17,290,0", "0,264,0 0,280,1.6 0,294,0", "14,262,0 17,276,1.6 17,290,0").Draw(s);
        },
    };

    /// <summary>
    /// tip and end give the outer corner of the hem, and its other corners are measured back from
    /// there. For 156 and 796 the notch is at 98,776 and the hem ends at 72,736. The second border
    /// extends the same string up the inner edge, so that the metal runs on around the corner.
    /// </summary>
    static void CoatTail(Sketch s, int tip, int end)
    {
        var hem = $"{tip},{end}! {tip - 34},{end + 4} {tip - 58},{end - 20}! {tip - 76},{end - 26} 72,{end - 60}!";
        new Pieces(Palette.Main).Shape($"42,466! 66,530 104,640 {hem} 52,630 30,550 12,480!", 8)
            .Shadow($"{tip - 58},{end - 20}! 88,660 52,530! 72,660 {tip - 76},{end}!")
            .Border(hem, 26, Palette.Second).Border($"{hem} 52,630 30,550 12,480!", 8, Palette.Metal).Draw(s);
        s.Spark(tip - 32, end - 42, 10, Palette.Metal.Shade);
    }

    /// <summary>The right half of a robe that is worn open over a dress.</summary>
    static void OverRobe(Sketch s)
    {
        // Shape holds the same points as Edge and Hem, but in the opposite direction, so a change
        // must be made in both places. The border along Edge is last and covers the start of the
        // hem's trimming at 78,1040, where the two meet.
        const string Edge = "20,266 22,320 12,400 10,470 34,640 62,860 78,1040!",
            Hem = "78,1040! 104,1066 130,1058! 152,1066 178,1040!";
        new Pieces(Palette.Main)
            .Shape("20,266! 36,278 60,292 72,308! 63,350 62,384 50,424 44,468! 82,640 130,860 178,1040! 152,1066 " +
            "130,1058! 104,1066 78,1040! 62,860 34,640 10,470 12,400 22,320", 9)
            .Shadow("130,1058! 96,820 44,520! 80,820 110,1070!").Folds("130,1058,0 98,830,2 54,570,0")
            .Border(Hem, 44, Palette.Accent).Border(Hem, 10, Palette.Metal).Border(Edge, 11, Palette.Metal).Draw(s);
        s.Spark(122, 990, 15, Palette.Metal.Ground);
    }

    /// <summary>
    /// pattern draws on the inner skirt and may be null for a plain one, in which case an empty
    /// action takes its place.
    /// </summary>
    static void Gown(Sketch s, Action<Sketch, Material>? pattern)
    {
        Cloth.Petticoat(s, 1120, 190, 6, 36);
        new Pieces(Palette.Second).Skirt(470, 46, 1120, 190, 7, sway: 6, depth: 36, border: Palette.Metal, width: 5, lift: 8)
            .Within(pattern ?? ((_, _) => { })).Draw(s);
        // The overskirt parts from 6 beside the middle at the waist to about 100 at the hem, and
        // the pattern shows through this opening. The halves are not mirror images: the left hem
        // reaches -226,1060, the right one 236,1044.
        new Pieces(Palette.Main)
            .Shape("-44,468! -92,600 -160,820 -216,1010 -226,1060! -180,1070 -158,1044! -130,1064 -100,1040! -110,860 -70,640 " +
            "-6,476!", 9).Border("-234,1050 -180,1058 -158,1032 -130,1052 -94,1028", 7, Palette.Accent)
            .Shadow("-158,1044! -128,840 -62,600! -96,850 -126,1060!")
            .Shape("44,468! 92,600 160,820 220,1000 236,1044! 188,1066 164,1040! 134,1062 104,1036! 110,860 70,640 6,476!", 9)
            .Border("244,1034 188,1054 164,1028 134,1050 98,1024", 7, Palette.Accent)
            .Shadow("164,1040! 128,840 62,600! 98,850 136,1060!")
            .Draw(s);
        // The swags start between 468 and 500, so bodice and sash must come after them to cover
        // their gathered tops.
        foreach (var side in (int[])[-1, 1])
            s.Group($"scale({side} 1)", () => Swag(s));
        new Pieces(Palette.Main).Shape(Low, 8).Shadow(Bust).Border("-54,290 -34,331 0,341 34,331 54,290", 7, Palette.Accent)
            .Folds("-24,344,0 -26,400,2 -18,468,0", "24,344,0 26,400,2 18,468,0").Draw(s);
        Sash(s, Palette.Accent);
        Cloth.Bow(s, 30, 474, 0.9, Palette.Accent, 6);
    }

    /// <summary>Cloth gathered over the right hip, with a frill.</summary>
    static void Swag(Sketch s)
    {
        // The scallops run from the outer end back to the waist. This frill lies under the smooth
        // cloth drawn next, so that it peeks out along the lower edge.
        new Pieces(Palette.Accent).Shape("10,490! 60,500! " +
            Curve.Scallops("124,650! 104,660! 82,654! 62,636! 46,612! 32,584! 20,552! 10,520!", 0.26), 4)
            .Draw(s, 4.6);
        new Pieces(Palette.Main).Shape("2,476! 46,468! 86,540 116,630! 84,632 44,584", 8)
            .Folds("20,500,0 56,570,2.2 100,606,0", "38,494,0 62,540,2 88,566,0").Draw(s, 4.6);
    }

    static void Hanbok(Sketch s, Action<Sketch, Material>? pattern)
    {
        // The skirt begins at 392, far above the usual waist, because the short jacket ends
        // between 396 and 410. The overlap keeps a gap from opening between them. A null pattern
        // leaves the skirt plain.
        new Pieces(Palette.Second).Skirt(392, 60, 1140, 186, 8, sway: 5, depth: 34, border: Palette.Metal, width: 6, lift: 12)
            .Within(pattern ?? ((_, _) => { })).Draw(s);
        // The linen collar is a line of 6 over a band of 15 along almost the same path, so colour
        // remains on both sides of it.
        new Pieces(Palette.Main)
            .Shape("-36,276! -62,292 -74,310! -66,350 -66,396! -30,410 0,406 30,410 66,396! 66,350 74,310! 62,292 36,276! " +
            "20,268! 0,310! -20,268!", 8)
            .Border("-28,266 -4,316 8,334", 15, Palette.Accent).Border("28,266 4,316 -18,350 -30,372", 15, Palette.Accent)
            .Border("-21,266 0,311", 6, Cloth.Linen).Border("21,266 0,311 -14,332", 6, Cloth.Linen)
            .Draw(s);
        // The two ribbons come before the loop and the knot, which cover their upper ends at 374.
        new Pieces(Palette.Accent).Lock("12,374,12 8,470,17 20,580,20 14,660,18", shade: 4)
            .Lock("18,374,12 28,460,16 44,540,19 42,600,17", shade: 4)
            .Shape("12,368! -12,358 -38,360! -40,378! -14,380 12,378!", 3)
            .Shape("8,364! 22,364! 24,382! 8,382!", 2)
            .Draw(s);
    }

    /// <summary>The bag of a courier, always with one letter too many.</summary>
    static readonly Ramp leather = Ramp.Of("#a8704a"), paper = Ramp.Of("#fff3df");

    /// <summary>
    /// bag paints the satchel, closed or opened, and runs last so that it covers the lower end of
    /// the strap at 78,546. A new bag has to be placed there itself, as nothing moves it.
    /// </summary>
    static void Courier(Sketch s, Action<Sketch> bag)
    {
        Cloth.Petticoat(s, 668, 92, 4);
        new Pieces(Palette.Second).Skirt(480, 48, 668, 92, 7, sway: 4, border: Palette.Metal, width: 3, lift: 8).Draw(s);
        // The tails differ on purpose: the mirrored left one hangs to 796 close to the leg, the
        // right one reaches further out to 178 but ends at 774.
        foreach (var (side, tip, end) in ((int, int, int)[])[(-1, 156, 796), (1, 178, 774)])
            s.Group($"scale({side} 1)", () => CoatTail(s, tip, end));
        new Pieces(Palette.Main).Shape(Bodice, 8).Shadow(Bust)
            .Border("-30,330 -29,400 -21,470", 2.4, Palette.Metal).Border("30,330 29,400 21,470", 2.4, Palette.Metal)
            .Buttons(Palette.Metal, 4, (-16, 372), (16, 372), (-15, 402), (15, 402), (-12, 432), (12, 432)).Draw(s);
        Belt(s, Palette.Second);
        new Pieces(leather).Lock("-52,330,9 -6,420,9 40,492,9 78,546,9", shade: 2).Draw(s, 4.4);
        bag(s);
    }

    /// <summary>Its flap thrown back, and more mail in it than it holds.</summary>
    static void OpenSatchel(Sketch s) => s.At(112, 582, 1.35, -6, () =>
    {
        new Pieces(leather).Shape("-38,-26! -44,-62 -30,-78 30,-78 44,-62 38,-26!", 5)
            .Border("-36,-60 0,-72 36,-60", 1.4, leather).Draw(s);
        // The letters come between the back of the bag and its front. They reach 22 below their
        // centres, as far as -10 for the lowest, and the front that starts near -26 hides their
        // lower edges.
        foreach (var (x, y, turn) in ((int, int, int)[])[(-22, -40, -24), (20, -44, 22), (-2, -56, -4), (8, -32, 9)])
            s.At(x, y, 1, turn, () => new Pieces(paper).Shape("-20,-14! 20,-14! 20,22! -20,22!", 2)
                .Folds("-20,-14,1 0,4,1.6 20,-14,1").Draw(s, 4));
        new Pieces(leather).Shape("-38,-26! 0,-16 38,-26! 42,34! 30,41 -30,41 -42,34!", 6)
            .Border("-38,-18 0,-8 38,-18", 1.4, leather).Draw(s);
        Cloth.Star(s, 0, 14, 9, Palette.Metal);
    });

    static void Satchel(Sketch s)
    {
        s.At(100, 572, 1, -8, () =>
        {
            // The two letters rise to about -50 and are drawn before the bag, whose body starts at
            // -28, so that they stick out at the top.
            new Pieces(paper).Shape("-24,-46! 10,-50! 12,-20! -24,-20!", 2).Shape("2,-42! 28,-36! 22,-14! 0,-18!", 2)
                .Draw(s, 4.6);
            new Pieces(leather).Shape("-36,-28! 36,-28! 41,34! 30,40 -30,40 -41,34!", 6)
                .Shape("-38,-31! 38,-31! 36,0 0,12 -36,0", 5).Border("-34,-2 0,8 34,-2", 1.2, leather).Draw(s);
            Cloth.Star(s, 0, 10, 9, Palette.Metal);
        });
    }

    /// <summary>
    /// The buckle is a full plate with a smaller piece in the belt's colour on it, which looks like
    /// a hole. That piece is drawn with 0 where the others pass a width, to keep it without an edge
    /// of its own.
    /// </summary>
    static void Belt(Sketch s, Ramp ramp)
    {
        new Pieces(ramp).Shape("-45,458! 0,466 45,458! 48,482! 0,491 -48,482!", 5).Draw(s, 4.4);
        new Pieces(Palette.Metal).Shape("-13,461! 13,461! 13,492! -13,492!", 3).Draw(s, 4);
        new Pieces(ramp).Shape("-7,468! 7,468! 7,485! -7,485!", 0).Draw(s, 0);
    }

    /// <summary>
    /// A softer counterpart to Belt without a buckle. It covers 452 to 498, a little more than the
    /// belt's 458 to 491, and so hides the seam of bodice and skirt as well.
    /// </summary>
    static void Sash(Sketch s, Ramp ramp) => new Pieces(ramp).Shape("-47,452! 0,462 47,452! 51,486! 0,498 -51,486!", 5)
        .Folds("-46,464,0 0,475,2 46,466,0").Draw(s, 4.8);

    /// <summary>Breastplate with a gem.</summary>
    static void Cuirass(Sketch s)
    {
        // The plate ends between 414 and 436, above the waist, so some of the bodice stays visible
        // over the belt. It has to be drawn after that bodice.
        new Pieces(Palette.Main)
            .Shape("-44,290! -62,312 -64,352 -66,386 -54,414! -28,424 0,436! 28,424 54,414! 66,386 64,352 62,312 44,290! " +
            "24,306 0,310 -24,306", 8)
            .Shadow("0,310! 5,370 0,436! 20,430 12,370", "-64,392! -34,408 -4,396! -10,420 -40,430 -60,420")
            .Border("-60,410 -28,418 0,430 28,418 60,410", 6, Palette.Metal)
            .Border("-50,284 -26,308 0,313 26,308 50,284", 6, Palette.Metal)
            .Draw(s);
        // The gem goes on the finished plate, and the two metal wings begin at 14 to either side,
        // just clear of its half width of 11.
        new Pieces(Palette.Accent).Shape("0,330! 11,345! 0,362! -11,345!", 3).Draw(s, 5);
        new Pieces(Palette.Metal).Lock("-14,346,0 -28,346,6 -44,338,0", shade: 1).Lock("14,346,0 28,346,6 44,338,0", shade: 1)
            .Draw(s, 3);
    }

    /// <summary>
    /// The x values are multiplied by side instead of mirroring the sketch: 92,620 becomes -92,620
    /// on the left. A new point needs the same factor, or it ends up on one side for both plates.
    /// </summary>
    static void Tassets(Sketch s)
    {
        foreach (var side in (int[])[-1, 1])
            new Pieces(Palette.Main)
                .Shape($"{side * 22},476! {side * 48},470! {side * 86},560 {side * 92},620! {side * 66},640 {side * 44},616! " +
                $"{side * 30},560", 7)
                .Border($"{side * 96},612 {side * 66},631 {side * 40},608", 6, Palette.Metal)
                .Folds($"{side * 64},626,0 {side * 58},560,2.2 {side * 40},500,0")
                .Draw(s);
    }
}
