/*
 * Draws the everyday costumes of the legends, each listed by name in Parts, which Kit joins with
 * the common outfits and then multiplies by the cloth patterns. A costume calls a common garment
 * from Outfits.Parts and builds around it: underskirts and low frills are drawn before the
 * garment, so that it covers their tops, and ornaments after it. Tiers, Swags, Garland and Pudding
 * are the shared building blocks. Garments are looked up by name only while drawing, so a wrong
 * name shows up only when that costume is drawn.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>What the legends wear on their days off: the top of a common garment, over skirts and finery made for her.</summary>
static class Costumes
{
    /// <summary>
    /// These must stay above Colours: static fields are filled in the order they are written, and
    /// Colours copies their values as it is built.
    /// </summary>
    static readonly Ramp Custard = Ramp.Of("#ffe08a"), Caramel = Ramp.Of("#a85a2a"), Cherry = Ramp.Of("#ff3d55"),
        Green = Ramp.Of("#6fc27a"), Sky = Ramp.Of("#8fd0ff"), Lilac = Ramp.Of("#c9a8ff"), Blush = Ramp.Of("#ffb0cf");

    /// <summary>
    /// Picked by index, mostly with % 5, so a change in length or order recolours several costumes,
    /// and a shorter list breaks the lookups.
    /// </summary>
    static readonly Ramp[] Colours = [Blush, Custard, Sky, Lilac, Green];

    /// <summary>
    /// No name may also occur in Outfits.Parts, because Kit joins the two with ToDictionary, which
    /// throws on a duplicate key. A name repeated within this list would instead silently replace
    /// the earlier entry.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["cafe"] = Cafe, ["florist"] = Florist, ["new-year"] = NewYear, ["snow-festival"] = SnowFestival,
        ["seaside"] = Seaside, ["oasis"] = Oasis, ["gala"] = Gala, ["spring"] = Spring, ["laundry"] = Laundry,
        ["jester"] = Jester, ["encore"] = Encore, ["street-food"] = StreetFood, ["unveiled"] = Unveiled, ["off-duty"] = OffDuty,
    };

    static void Cafe(Sketch s)
    {
        Tiers(s, 900, 176, Accent, Main);
        Outfits.Parts["apron"](s);
        s.Frill("-90,700 4,722 96,700", 22, Cloth.Linen, Metal);
        // Four puddings sit about the hem of the upper tier, which ends at 900 - 70 = 830, so they
        // depend on the numbers given to Tiers.
        foreach (var (x, y) in (Spot[])[(-134, 830), (-50, 858), (50, 858), (134, 830), (2, 672)]) Pudding(s, x, y);
        s.Both(() => Cloth.Bow(s, 112, 742, 0.7, Accent, -14));
        s.Beads("-44,492 0,540 44,492", 2.6, Metal);
        s.Jewel(0, 480, 9, Cherry);
    }

    static void Florist(Sketch s)
    {
        Tiers(s, 880, 170, Accent, Green);
        Outfits.Parts["apron"](s);
        // With % 4 the last colour, Green, is left out; the leaves of the garland already have it.
        Garland(s, "-132,764 4,790 138,764", 9, (i, r) => Crowns.Flower(s, 0, 0, r, Colours[i % 4]));
        // The three roses at the waist overlap, and the largest comes last of them so that it lies
        // in front.
        foreach (var (x, y, r) in ((int, int, int)[])[(-18, 556, 14), (20, 556, 15), (2, 544, 18), (-46, 478, 19), (34, 356, 13)])
            Crowns.Rose(s, x, y, r, Accent);
        s.Along("-70,676 4,692 78,676", 5, i => s.Scroll(-8, 0, 0.7, 0, Green.Shade));
    }

    static void NewYear(Sketch s)
    {
        s.Frill("-188,1126 5,1160 198,1126", 30, Main, Metal);
        Outfits.Parts["feast-hanbok"](s);
        // Seven ribbons fan out from the chest: i = -3 starts at x = -45 and turns by 10.2
        // degrees, i = 3 mirrors it.
        for (var i = -3; i <= 3; i++)
            s.At(i * 15, 408, 1, i * -3.4, () =>
            {
                // The remainder is taken before the product, so even ribbons are 560 long and odd
                // ones 450.
                var length = 560 - Math.Abs(i) % 2 * 110;
                // Math.Abs keeps the index from going negative: i = -3 gives 2, Sky. The odd
                // ribbons come out as Sky, Blush, Sky and Green.
                new Pieces(i % 2 == 0 ? Main : Colours[Math.Abs(i + 1) % 5]).Even($"0,0 7,0! 17,{length - 30}! 0,{length}!", 4)
                    .Edged(2.4, Metal).Stitched($"0,160 0,{length - 50}", 5, _ => s.Spark(0, 0, 8, Accent.Ground)).Draw(s, 4);
                s.Tassel(0, length, 50, Metal);
            });
        // Drawn after the ribbons, so that the band hides their upper ends at 408.
        new Pieces(Accent).Even("0,392 66,386! 70,424! 0,436", 4).Edged(3, Metal).Draw(s, 4.6);
        s.Along("-50,410 0,416 50,410", 5, _ => Crowns.Flower(s, 0, 0, 9, Metal));
    }

    static void SnowFestival(Sketch s)
    {
        new Pieces(new Material(Main, Accent, 700, 960)).Skirt(470, 46, 920, 164, 7).Starry(700, 940, 60, "#ffffff").Draw(s);
        s.Fur("-164,922 0,946 164,922", 17, Guards.Snow);
        Outfits.Parts["winter"](s);
        s.Both(() => s.Fur("22,500 40,620 60,750", 11, Guards.Snow));
        // Large and small crystals take turns, 70 and 70 - 26 = 44.
        s.Along("-112,780 0,796 116,780", 9, i => s.Crystal(0, -6, 70 - i % 2 * 26, 180, Sky));
        s.Fur("-128,744 0,770 134,742", 16, Guards.Snow);
        s.Both(() => s.At(92, 700, 0.7, () => Collars.SnowRabbit(s)));
        Collars.Gem(s, 0, 476, 12, Sky);
    }

    static void Seaside(Sketch s)
    {
        Tiers(s, 930, 186, Sky, Second);
        Outfits.Parts["dress"](s);
        // The lower frill goes first, so that the one above can fall over it.
        s.Frill("-112,690 4,716 120,690", 40, Second, Accent);
        s.Frill("-80,580 2,602 84,580", 40, Second, Accent);
        Swags(s, "-134,790 6,816 146,790", 5, Finery.Pearl, () => Cloth.Star(s, 0, 0, 13, Metal));
        s.Frill("-58,300 -34,334 0,344 34,334 58,300", 22, Second, Accent);
        s.Beads("-46,490 0,544 48,490", 3.4, Finery.Pearl);
    }

    static void Oasis(Sketch s)
    {
        // The gown comes first here, since the sheer panels and chains are worn over it.
        Outfits.Parts["star-gown"](s);
        s.Both(() => s.Sheer("44,474! 130,620 214,880 250,1010! 196,960! 170,1000! 120,820 70,620",
            s.Down(480, 1000, "0 #dfe8ff 0.15", "1 #8fe8ff 0.6"), "#e8f4ff", "60,520,0 150,760,5 196,950,0"));
        // The three chains share their ends and differ only in depth: for 530 the sides pass
        // through 506. The drop below hangs from the deepest, so its 660 must follow the last
        // number.
        foreach (var sag in (int[])[530, 590, 660]) s.Beads($"-48,486 -34,{sag - 24} 0,{sag} 34,{sag - 24} 48,486", 2.6, Metal);
        s.Drop(0, 660, 14, 9, Sky);
        Swags(s, "-176,1060 6,1096 188,1060", 6, Metal, () => s.Drop(0, 0, 6, 7, Sky));
        s.Along("-50,336 0,362 50,336", 7, _ => s.Drop(0, 0, 10, 3.6, Sky));
    }

    static void Gala(Sketch s)
    {
        s.Frill("-86,650 0,668 86,650", 40, Accent, Metal);
        Outfits.Parts["tailcoat"](s);
        new Pieces(Accent).Lock("-58,310,22 -6,400,26 50,486,24", shade: 4).Edged(2.6, Metal).Draw(s, 4.4);
        s.Both(() => s.Along("62,580 86,720 108,850", 4, _ => s.Scroll(-10, 6, 0.6, 60, Metal.Shade)));
        s.Beads("-48,486 0,530 48,486", 3, Metal);
        // The colour index isn't wrapped here: five medals use up exactly 0 to 4, and a sixth
        // would run out of range.
        s.Along("-62,590 0,606 62,590", 5, i =>
        {
            new Pieces(Colours[i]).Even("0,-30 8,-30! 8,-4! 0,0", 2).Draw(s, 3.6);
            Cloth.Star(s, 0, 8, 13, Metal);
        });
        // The tassel and the jewel mark the lower end of the sash, at 50,486, and move with it.
        s.Tassel(58, 490, 80, Metal);
        s.Jewel(52, 486, 9, Sky);
    }

    static void Spring(Sketch s)
    {
        s.Frill("-170,1090 4,1128 178,1090", 50, Accent, Main);
        Outfits.Parts["robe"](s);
        // Rows run from the lowest to the highest, so that each lies over the one beneath it.
        foreach (var (y, half, count) in ((int, int, int)[])[(900, 130, 8), (760, 102, 7), (620, 74, 6), (492, 44, 5)])
            for (var i = 0; i < count; i++)
            {
                // Runs evenly from -1 to 1, which needs a count of at least two; 2.0 keeps the
                // division from dropping fractions. In the row of five, i = 1 gives -0.5: x = -22,
                // y = 492 + 14 * 0.75 = 502.5 and a turn of 8 degrees.
                var side = 2.0 * i / (count - 1) - 1;
                s.Leaf(side * half, y + 14 * (1 - side * side), 190, side * -16, Main, Accent, 0.17);
            }
        Garland(s, "-50,478 0,494 50,478", 5, (_, r) => Crowns.Flower(s, 0, 0, r, Accent));
    }

    static void Laundry(Sketch s)
    {
        Tiers(s, 920, 180, Sky, Main);
        s.Fur("-184,950 0,984 184,950", 20, Guards.Snow);
        Outfits.Parts["dress"](s);
        // Adding the count to the index starts the lines on different colours: the first, with 4,
        // on Green, the second, with 6, on Custard. Even places get a straight piece, odd ones a
        // piece with a foot, and the peg is drawn last to sit on top.
        foreach (var (line, count) in ((string, int)[])[("-84,580 2,616 88,580", 4), ("-116,690 4,730 124,690", 6)])
        {
            s.Line(Curve.Open(line), Caramel.Ground, 2.6);
            s.Along(line, count, i =>
            {
                new Pieces(Colours[(i + count) % 5])
                    .Shape(i % 2 == 0 ? "-15,0! 15,0! 17,44! -17,44!" : "-9,0! 9,0! 9,30 22,44 12,54 -9,38", 3)
                    .Border("-20,12 20,12", 4, Cloth.Linen).Draw(s, 3.6);
                s.Rod("M0-8V6", Caramel, 4);
            });
        }
    }

    static void Jester(Sketch s)
    {
        new Pieces(Second).Skirt(474, 44, 740, 126, 8).Chequered(600, 780, 15, Custard.Ground, 0.9).Draw(s);
        // Seven jewels share five colours, so the last two repeat Blush and Custard.
        s.Along("-122,744 0,764 122,744", 7, i => s.Jewel(0, 6, 7, Colours[i % 5]));
        s.Frill("-88,650 0,668 88,650", 34, Main, Metal);
        Outfits.Parts["tailcoat"](s);
        s.Both(() =>
        {
            s.Along("56,540 84,700 110,860", 7, i => s.Line("M0-9V9", Accent.Ground, 7));
            s.Tassel(134, 892, 50, Metal);
        });
        Cloth.Bow(s, 0, 484, 1.2, Accent);
        s.Jewel(0, 484, 8, Custard);
        Crowns.Flower(s, 44, 350, 16, Custard);
    }

    static void Encore(Sketch s)
    {
        Outfits.Parts["gown"](s);
        // The same spread as in Spring, with a deeper sag of 30. Rows of 12 and 10 have no leaf in
        // the very middle; the row of 9 has one, at i = 4.
        foreach (var (y, half, count) in ((int, int, int)[])[(1010, 196, 12), (900, 168, 10), (790, 138, 9)])
            for (var i = 0; i < count; i++)
            {
                var side = 2.0 * i / (count - 1) - 1;
                s.Leaf(side * half, y + 30 * (1 - side * side), 150, side * -14, Main, Accent, 0.15);
            }
        // Follows nearly the same arc as the top row of leaves, 790 at the sides and about 820 in
        // the middle, and so trims its edge.
        Swags(s, "-140,790 0,822 140,790", 5, Metal, () => Cloth.Star(s, 0, 0, 14, Metal));
        s.Beads("-46,490 -30,560 0,590 30,560 46,490", 3, Finery.Pearl);
        Cloth.Star(s, 0, 606, 20, Metal);
        s.Jewel(0, 372, 8, Lilac);
    }

    static void StreetFood(Sketch s)
    {
        Tiers(s, 830, 156, Accent, Main);
        Outfits.Parts["pullover"](s);
        s.Along("-80,690 0,706 80,690", 5, i =>
        {
            s.Rod("M0-56V26", Caramel, 3);
            // The balls sit at -40, -20 and 0 with a radius of 11, so neighbours overlap by 2.
            // Adding j to i gives the three different colours and shifts them from stick to stick.
            foreach (var j in (int[])[0, 1, 2]) new Pieces(Colours[(i + j) % 5]).Add(Disc(0, -40 + j * 20, 11), 3).Draw(s, 3.6);
        });
        s.Frill("-108,732 0,752 108,732", 26, Cloth.Linen, Main);
        s.Beads("-58,320 0,430 62,520", 3, Metal);
        s.At(74, 548, 1, -10, () => new Pieces(Cherry).Even("0,-16! 16,-32 32,-14 20,12 0,34!", 5).Edged(3, Metal).Draw(s));
    }

    static void Unveiled(Sketch s)
    {
        s.Frill("-192,1112 6,1150 204,1112", 40, Accent, Metal);
        Outfits.Parts["gown"](s);
        Swags(s, "-170,1010 6,1050 182,1010", 6, Metal, () => Crowns.Rose(s, 0, 0, 17, Accent));
        // Not mirrored: the roses trail from the waist down one side, with r + 4 making them 21
        // and 17 in turn.
        Garland(s, "-44,480 10,640 130,860", 8, (_, r) => Crowns.Rose(s, 0, 0, r + 4, Accent));
        s.Frill("-58,300 -34,334 0,344 34,334 58,300", 20, Second, Metal);
        s.Both(() => s.Scroll(6, 440, 1.2, 10, Metal.Shade));
    }

    static void OffDuty(Sketch s)
    {
        s.Frill("-96,776 0,800 96,776", 44, Lilac, Metal);
        Outfits.Parts["scholar"](s);
        s.Both(() =>
        {
            s.Along("66,580 88,760 112,910", 5, _ => s.Scroll(-12, 8, 0.8, 60, Metal.Ground));
            new Pieces(Second).Shape("26,270! 52,286! 46,308! 72,308! 56,370 34,450! 22,330", 3).Edged(2.4, Metal).Draw(s, 4.4);
            s.Fur("36,964 96,972 156,954", 14, Second);
        });
        s.Beads("-40,486 0,540 40,486", 2.4, Metal);
        s.Jewel(0, 556, 14, Cloth.Linen);
        // The hands of a watch: the line bends at 0,556, the centre of the jewel, and has to be
        // drawn after it.
        s.Line("M0 546V556L7 560", Ink, 2);
        s.Jewel(50, 344, 6, Lilac);
    }

    /// <summary>Two underskirts with frills, which make a short garment long and full.</summary>
    static void Tiers(Sketch s, int bottom, int hem, Ramp lower, Ramp upper)
    {
        // The longer tier comes first and the upper, 70 shorter and 20 narrower, covers its top
        // with the colours swapped. For 900 and 176 the second is 830 and 156.
        foreach (var (y, half, cloth, frill) in
            ((int, int, Ramp, Ramp)[])[(bottom, hem, lower, upper), (bottom - 70, hem - 20, upper, lower)])
        {
            s.Frill($"{-half},{y - 6} 0,{y + 18} {half},{y - 6}", 36, frill, Metal);
            new Pieces(cloth).Skirt(470, 44, y, half, 8, border: Metal, width: 3, lift: 4).Draw(s);
        }
    }

    /// <summary>Strings of beads that hang between so many ornaments.</summary>
    static void Swags(Sketch s, string line, int count, Ramp beads, Action ornament)
    {
        // Neighbouring pins are paired, so five pins carry four strings and a single pin none.
        // Each string dips 30 below the midpoint of its pair, and the ornaments come last to cover
        // the ends.
        var pins = Curve.Spread(line, count);
        foreach (var (a, b) in pins.Zip(pins.Skip(1))) s.Beads($"{P(a)} {P(Lerp(a, b, 0.5) + (0, 30))} {P(b)}", 3.2, beads);
        foreach (var (x, y) in pins) s.At(x, y, ornament);
    }

    /// <summary>Large and small blossoms in turn, each between two leaves.</summary>
    static void Garland(Sketch s, string line, int count, Action<int, int> blossom) => s.Along(line, count, i =>
    {
        // The two leaves are 180 degrees apart, and the blossom, drawn around 0,0 by the caller,
        // covers where they meet.
        s.Leaf(0, 0, 34, 40, Green, width: 0.28);
        s.Leaf(0, 0, 30, 220, Green, width: 0.28);
        blossom(i, i % 2 == 0 ? 17 : 13);
    });

    /// <summary>
    /// Centred on x,y. The cherry reaches down to -23 + 6 = -17, just below the top at -18, so that
    /// it rests on the pudding.
    /// </summary>
    static void Pudding(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        new Pieces(Custard).Even("0,-18 14,-16! 21,14! 0,19", 4).Border("-20,-14 0,-9 20,-14", 12, Caramel).Draw(s, 4);
        new Pieces(Cherry).Add(Disc(0, -23, 6), 2).Draw(s, 3.6);
    });
}
