/*
 * Draws what lies over a heroine's skirt, from feathers and patches to coats and ropes. The
 * methods are handed out as delegates: Wonders puts several of them into the Before layer of its
 * keepsakes. Plumage and Coat are shared frames that their callers vary by colour, size or an
 * extra action. Nothing is kept between calls, and later drawing covers earlier, which is why
 * lower rows come before upper ones and contents before their pocket.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What is tied, sewn or stuck on over a common skirt, so that nobody else has the same.</summary>
static class Overskirts
{
    static readonly Ramp Cream = Ramp.Of("#fff4e0"), Hemp = Ramp.Of("#e0b878"), Fern = Ramp.Of("#6fbf6a"),
        Iron = Ramp.Of("#7a80a0"),
        Moss = Ramp.Of("#8fc070"), Thistle = Ramp.Of("#c88af0");

    /// <summary>Rows of feathers or leaves from the waist down.</summary>
    public static void Plumage(Sketch s, Ramp root, Ramp tip, double width = 0.2)
    {
        // The lowest row comes first, so that the upper ones overlap it like shingles. Leaves fan
        // out from the middle: in the first row i = 3 stands at x 92, 15 higher than the centre
        // and turned by -27. Dividing by 3.0 keeps the spacing even, where whole numbers would
        // round it.
        foreach (var (y, reach, length) in ((int, int, int)[])[(560, 92, 110), (510, 72, 100), (470, 50, 90)])
            for (var i = -3; i <= 3; i++) s.Leaf(i * reach / 3.0, y - Math.Abs(i) * 5, length, -i * 9, root, tip, width);
    }

    public static void Swan(Sketch s)
    {
        Plumage(s, Cloth.Linen, Tips);
        s.Beads("-48,470 0,482 48,470", 4, Finery.Pearl);
        s.Jewel(0, 484, 11, Accent);
    }

    public static void Leaves(Sketch s)
    {
        Plumage(s, Fern, Second, 0.26);
        // Of these four x values just -40 divides by 4, so one flower gets the accent colour and
        // the others are linen. Shifting a flower can therefore change its colour.
        foreach (var (x, y, r) in ((int, int, int)[])[(-40, 484, 13), (-14, 492, 16), (14, 492, 14), (42, 484, 15)])
            Crowns.Flower(s, x, y, r, x % 4 == 0 ? Accent : Cloth.Linen);
    }

    /// <summary>Squares that were meant to become a blanket.</summary>
    public static void Patchwork(Sketch s)
    {
        string[] wools = ["#f0544f", "#fff4e0", "#f0b84a", "#7fb0e8", "#e88aa8", "#8fc07f"];
        new Pieces(Cream).Shape("-42,486! 0,494 42,486! 66,706! 0,722 -66,706!", 5).Within((k, _) =>
        {
            // Steps of 34 and 38 equal the size of a square, so the squares touch without gaps.
            // They cover x -68 to 68, a little more than the outline, and Within trims the excess.
            for (var row = 0; row < 6; row++)
                for (var column = -2; column < 2; column++)
                {
                    // Adding 12 keeps the index from going negative: row 0, column -2 gives -6 +
                    // 12 = 6, which wraps to 0. With six wools, neighbours differ by 3 sideways
                    // and 5 downward, so no two that share an edge match; another number of wools
                    // can break that.
                    var wool = Ramp.Of(wools[(row * 5 + column * 3 + 12) % wools.Length]);
                    k.At(column * 34 + 17, 506 + row * 38, () => k.Fill(Box(-17, -19, 34, 38), wool.Ground)
                        .Line(Box(-17, -19, 34, 38), wool.Line, 2).Line("M-8-8L8 8M-8 8L8-8", wool.Light, 4));
                }
        }).Draw(s);
        // The fringe follows the curved lower edge. Whole-number division gives 718 in the middle
        // and 718 - 3600 / 330 = 708 at x 60.
        for (var x = -60; x <= 60; x += 15) s.Rod($"M{x} {718 - x * x / 330}v16", Cream, 5, 3.6);
    }

    /// <summary>Slates, some of which are loose.</summary>
    public static void RoofTiles(Sketch s)
    {
        for (var row = 5; row >= 0; row--)
        {
            double y = 486 + row * 32, wide = 13 + row * 2.2;
            // Even rows hold five tiles, odd rows four, set off by half a tile. As i moves in twos
            // and a tile reaches wide to both sides, neighbours just meet. The last term of the
            // turn is a whole number from -2 to 2 that makes tiles look loose: row 1, i 3 gives 22
            // % 9 / 3 = 1, so -6 + 1 = -5.
            for (var i = -4 + row % 2; i <= 4; i += 2)
                s.At(i * wide, y - Math.Abs(i) * 2, 1, -i * 2 + (row * 7 + i * 5) % 9 / 3, () =>
                    new Pieces((row * 2 + i) % 5 == 0 ? Main : Second)
                    .Even($"0,0! {P((wide, 0))}! {P((wide + 1, 28))} 0,46", 5).Draw(s, 4.4));
        }
        foreach (var (x, y) in ((int, int)[])[(-44, 560), (34, 640), (-8, 700)])
            s.Fur($"{x - 12},{y} {x},{y + 3} {x + 12},{y}", 8, Moss);
        Crowns.Flower(s, -40, 546, 11, Cloth.Linen);
    }

    public static void CrowFeathers(Sketch s)
    {
        Plumage(s, Ramp.Of("#3c4078"), Accent, 0.16);
        s.Beads("-50,476 0,490 50,476", 5, Metal);
    }

    /// <summary>Ends of candles, for lamps that nobody pays for.</summary>
    public static void CandleBelt(Sketch s)
    {
        // Tops stay level at y 504 while the lengths vary with the index: 46, 33, 40 and 27. The
        // cords end at 506, so the wax drawn after them hides their lower ends.
        foreach (var (i, x) in ((int[])[-46, -28, 22, 40]).Index())
        {
            s.Rod($"M{x} 492v14", Hemp, 3, 3);
            new Pieces(Cream).Add(Box(x - 7, 504, 14, 46 - i * 13 % 20, 3), 3).Draw(s, 4);
        }
    }

    /// <summary>She has a pocket for each thing, and things for more.</summary>
    public static void Pockets(Sketch s)
    {
        foreach (var (x, y, turn, ramp) in ((int, int, int, Ramp)[])[(-46, 530, 8, Accent), (2, 524, -4, Main),
            (48, 534, -10, Metal),
            (-56, 592, 10, Main), (-6, 590, 3, Accent), (50, 596, -8, Main)])
            s.At(x, y, 1, turn, () =>
            {
                // Here x also tells which pocket this is. Whoever moves the pocket at 2, -56 or 50
                // must change the test too, or its contents vanish. They are drawn before the
                // cloth so that they seem to stick out of it.
                if (x is 2) s.Rod("M-6 0V-22", Metal, 5, 4).Rod("M8 0V-16", Iron, 5, 4);
                if (x is -56) Crowns.Feather(s, 4, 0, 0.4, -14, Cloth.Linen);
                if (x is 50) new Pieces(Cloth.Linen).Shape("-12,-14! 12,-18! 14,4! -12,4!", 2).Draw(s, 3.6);
                new Pieces(ramp).Shape("-20,-8! 20,-8! 19,24 10,30 -10,30 -19,24", 4).Border("-24,0! 24,0!", 4, ramp)
                    .Draw(s, 4.2);
                s.Oval(0, 12, 3.6, 3.6, ramp.Line);
            });
    }

    /// <summary>A long coat, open in front.</summary>
    static void Coat(Sketch s, Ramp cloth, Ramp trim, int length, Action<Sketch>? more = null) => s.Both(() =>
    {
        // Outline and trim share this string. At length 800 it runs from 164,766 over 120,800 to
        // 74,794. The side point at y 660 is fixed, so a length of 694 or less would lift the
        // outer corner to it or above. Whatever is passed as more runs inside Both and appears on
        // both sides.
        var hem = $"164,{length - 34}! 120,{length} 74,{length - 6}!";
        new Pieces(cloth).Shape($"10,478! 48,468! 84,560 122,660 {hem} 60,640 34,560", 9)
            .Folds($"120,{length},0 94,660,2.6 52,520,0").Border(hem, 12, trim)
                .Border($"74,{length}! 60,640 34,560 10,478!", 5, trim).Draw(s);
        more?.Invoke(s);
    });

    public static void Raincoat(Sketch s)
    {
        Coat(s, Main, Accent, 800);
        foreach (var (x, y, turn, ramp) in ((int, int, int, Ramp)[])[(-96, 690, 14, Second), (84, 620, -12, Accent)])
            s.At(x, y, 1, turn, () =>
            {
                new Pieces(ramp).Shape("-17,-18! 18,-17! 17,18! -18,17!", 3).Draw(s, 3.6);
                s.Line("M-22-7h9M-22 7h9M13-7h9M13 7h9M-7-22v9M7-22v9M-7 13v9M7 13v9", ramp.Line, 2.4);
            });
    }

    /// <summary>
    /// The buttons go in through more, so they are mirrored, unlike the patches of Raincoat, which
    /// are drawn after Coat has returned. The smaller oval sits one higher and leaves a thicker
    /// dark rim below.
    /// </summary>
    public static void Greatcoat(Sketch s) => Coat(s, Accent, Metal, 880, k =>
    {
        foreach (var (x, y) in ((int, int)[])[(46, 560), (58, 620), (70, 680)])
            k.Oval(x, y, 7, 7, Metal.Line).Oval(x, y - 1, 5, 5, Metal.Ground);
    });

    public static void Tabard(Sketch s)
    {
        // Two opposite quarters are filled, upper right and lower left. They meet at 0,640, which
        // is where the star is placed.
        new Pieces(Accent).Shape("-40,488! 0,496 40,488! 62,770! 0,800! -62,770!", 6)
            .Within((k, _) => k.Fill("M0 470H100V640H0ZM-100 640H0V820H-100Z", Main.Ground)).Edged(5, Metal).Draw(s);
        Cloth.Star(s, 0, 640, 38, Metal);
        foreach (var x in (int[])[-56, -28, 0, 28, 56]) s.Tassel(x, 796 - Math.Abs(x) / 2.0, 30, Metal);
    }

    /// <summary>For the last few metres, when the wind drops.</summary>
    public static void GrapplingHook(Sketch s)
    {
        foreach (var i in (int[])[0, 1, 2]) s.Rod(Disc(-58 + i * 3, 548 + i * 4, 27 - i * 2, 36), Hemp, 8, 4.4);
        s.At(-52, 606, 1, 8, () => s.Rod("M0-30V20M0 20Q-2 44-28 36L-26 22M0 20Q2 44 28 36L26 22M0 20V46", Iron, 8, 4.6));
    }

    public static void Thorns(Sketch s)
    {
        foreach (var line in (string[])["-62,520 -10,560 60,556 92,620", "96,640 20,690 -60,660 -104,600"])
        {
            var vine = new Pieces(Fern).Lock(string.Join(' ', line.Split(' ').Select(at => at + ",9")), shade: 2);
            // Thorns join the same Pieces as the stem and are drawn together with it. They point
            // up and down in turn, lean by -6, 0 or 6, and taper from 9 to 0.
            foreach (var (i, (x, y)) in Curve.Spread(line, 12).Index())
                vine.Lock($"{N(x)},{N(y)},9 {N(x + i % 3 * 6 - 6)},{N(y + (i % 2 == 0 ? -20 : 20))},0", shade: 1);
            vine.Draw(s, 4.4);
        }
        foreach (var (x, y, turn) in ((int, int, int)[])[(-52, 508, -24), (74, 580, 20), (-66, 650, -10)])
            s.At(x, y, 1, turn, () =>
            {
                for (var i = -3; i <= 3; i++) s.Leaf(0, -4, 30, 180 + i * 17, Thistle, width: 0.16);
                new Pieces(Fern).Add(Disc(0, 4, 13, 12), 3).Draw(s, 4);
            });
    }

    /// <summary>Whatever was ripe on the way.</summary>
    public static void HerbPocket(Sketch s)
    {
        // The leaves start at y 586, inside the pocket that is drawn last and hides their stems.
        foreach (var (turn, length, ramp) in ((int, int, Ramp)[])[(222, 74, Moss), (138, 78, Moss), (204, 96, Fern),
            (158, 92, Fern), (182, 112, Moss)])
            s.Leaf(2, 586, length, turn, ramp, width: 0.15);
        Crowns.Flower(s, -14, 492, 10, Thistle);
        Crowns.Flower(s, 22, 506, 10, Metal);
        new Pieces(Main).Shape("-32,558! 0,564 36,558! 34,612 2,626 -28,612", 5)
            .Border("-34,568 0,574 38,568", 2.4, Accent).Draw(s, 4);
    }

    public static void RopeBelt(Sketch s)
    {
        foreach (var y in (int[])[0, 11])
            Cordage.Rope(s, $"-56,{482 + y} 0,{494 + y} 56,{482 + y}", 11);
        Cordage.Rope(s, "-20,500 -36,560 -24,640", 11);
        Cordage.Rope(s, "-8,502 -6,570 -16,610", 11);
        new Pieces(Hemp).Add(Disc(-14, 500, 17, 14), 4).Draw(s, 4.4);
    }

    /// <summary>The bed has come along as far as it could.</summary>
    public static void Quilt(Sketch s)
    {
        const string Hem = "150,800! 110,830 70,822! 30,846 -10,836! -54,848 -96,826! -130,820 -150,796!";
        new Pieces(Accent).Shape($"-46,474! 0,484 46,474! 96,600 {Hem} -96,600", 10).Within((k, cloth) =>
        {
            // Both diagonals span 400 across and 400 down. The range of i reaches far past the
            // quilt on either side, so that slanting lines still fill its corners; Within cuts off
            // the rest.
            for (var i = -9; i < 16; i++)
                k.Line($"M{i * 44 - 300} 460L{i * 44 + 100} 860M{i * 44 + 100} 460L{i * 44 - 300} 860", cloth.Ramp.Shade, 3);
            foreach (var (x, y) in ((int, int)[])[(-68, 640), (20, 596), (74, 684), (-8, 730), (-96, 770), (110, 780)])
                k.At(x, y, 1, -20, () => k.Fill("M8-18A18 18 0 1 0 8 18A22 22 0 0 1 8-18Z", Metal.Ground));
        }).Border(Hem, 12, Cream).Draw(s);
        Cloth.Bow(s, 34, 486, 0.8, Cream, -8);
    }

    /// <summary>Black on one side, white on the other, and never agreed.</summary>
    public static void Harlequin(Sketch s)
    {
        // Centres lie 44 and 76 apart, exactly the width and height of a diamond, so the diamonds
        // touch at their tips. The stars, shifted by half of both, land in the middle of the gaps.
        var spots = (from row in Enumerable.Range(0, 9)
                     from column in Enumerable.Range(-3, 7)
                     select (X: column * 44.0, Y: 520 + row * 76.0)).ToArray();
        s.Within(Curve.Closed("0,486! 40,640 78,860 96,1130! -96,1130! -78,860 -40,640"), () => s
            .Fill(Many(spots, at => Polygon(at + (0, -38), at + (22, 0), at + (0, 38), at + (-22, 0))), Main.Ground, 0.32)
            .Fill(Many(spots, at => Star(at.X + 22, at.Y + 38, 9, 0, 4, 0.3)), Metal.Ground, 0.9));
    }

    /// <summary>They fly where she hasn't been yet.</summary>
    public static void Cranes(Sketch s)
    {
        // The dark tips start at -58,-60 and 4,-74, where the wings end. A changed wing needs its
        // tip changed as well.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(-84, 930, 1, -12), (40, 800, 0.8, 8),
            (96, 990, 1.1, -4), (-20, 660, 0.6, -6)])
            s.At(x, y, size, turn, () => s
                .Fill(Curve.Strand("-50,16,0 -10,0,11 20,-6,7 58,-22,3 70,-18,0") + Curve.Strand("0,2,14 -20,-34,15 -58,-60,0")
                    + Curve.Strand("4,0,12 16,-36,13 4,-74,0"), "#f4fff8", 0.92)
                .Fill(Curve.Strand("-58,-60,0 -42,-46,7 -30,-38,0") + Curve.Strand("4,-74,0 9,-56,6 11,-46,0"), Ink, 0.7)
                .Oval(60, -21, 3.4, 2.6, "#f0544f"));
        s.At(46, 560, () =>
        {
            s.Rod("M0-150V-16", Accent, 4, 3).Rod(Disc(0, 0, 13), Ramp.Of("#bff0d8"), 8, 4);
            s.Tassel(0, 14, 84, Metal);
        });
    }
}
