/*
 * Paints small things at a skirt's waist, one static method to an item, straight onto the Sketch
 * it is given. Painting order is the only layering: what comes later covers what came before, so a
 * pocket or a knot stands at the end of its method. Nothing is kept between calls and these
 * methods don't call one another, so items can be changed one at a time. Burdens and Creatures put
 * several of them into their Keepsake tables by name, which ties those to a single Sketch
 * argument.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What hangs from a belt or looks out of a pocket: it makes a common skirt somebody's own.</summary>
static class Belts
{
    /// <summary>
    /// Burdens and Hauls repeat this Wood and Creatures has a darker one, so a new shade here
    /// changes nothing there.
    /// </summary>
    static readonly Ramp Wood = Ramp.Of("#a8704a"), Iron = Ramp.Of("#7a80a0"), Paper = Ramp.Of("#fff3df"),
        Carrot = Ramp.Of("#ff8f3f"), Duck = Ramp.Of("#ffd23f"), Frog = Ramp.Of("#8fd06a"),
        Fish = Ramp.Of("#a8c8e8");

    public static void Utensils(Sketch s)
    {
        // The check runs past the cloth on all sides (x 10 to 70 against 16 to 62, y 470 to 610
        // against 480 to 604), so that it is cut at the outline and no thread ends inside.
        new Pieces(Cloth.Linen).Shape("16,480! 54,484! 62,600! 22,604!", 5).Within((k, _) =>
            k.Line("M26 470V610M40 470V610M54 470V610M10 505H70M10 530H70M10 555H70M10 580H70", Accent.Ground, 5, 0.6))
                .Draw(s, 4.4);
        s.Rod("M-22 492L-26 590M2 492L4 566", Wood, 7, 4);
        new Pieces(Wood).Add(Disc(-27, 606, 13, 18), 3).Draw(s, 4.4);
        // Two nested ovals of one height begin at 590 - 24 = 566, just where the second handle
        // ends. Ink at 5 under steel at 2.6 leaves a dark rim of 1.2 on either side.
        foreach (var r in (int[])[13, 5]) s.Line(Disc(5, 590, r, 24), Ink, 5).Line(Disc(5, 590, r, 24), Finery.Steel.Ground, 2.6);
    }

    /// <summary>Nobody leaves the inn with cold hands.</summary>
    public static void Mittens(Sketch s)
    {
        // The cord is drawn and the mittens are placed from the same points, so they stay on it
        // when it is moved.
        const string Cord = "-54,492 -28,520 6,532 40,518 58,492";
        s.Line(Curve.Open(Cord), Ink, 5).Line(Curve.Open(Cord), Cloth.Linen.Ground, 2.4);
        // One wool for each place in [1..5], which leaves out the cord's ends: a fifth mitten
        // without a fifth colour would index past the array.
        string[] wools = ["#f0544f", "#f0b84a", "#7fb0e8", "#e88aa8"];
        foreach (var (i, (x, y)) in Curve.Spread(Cord, 6)[1..5].Index())
            s.At(x, y + 2, 1, i * 9 - 14, () => new Pieces(Ramp.Of(wools[i])).Shape("-10,10! 10,10! 13,32 4,46 -8,44 -13,30", 4)
                .Shape("9,16! 20,20 19,32 10,34!", 2).In(Cloth.Linen).Shape("-12,-2! 12,-2! 12,11! -12,11!", 2).Draw(s, 4.2));
    }

    /// <summary>It swims, it quacks, and nobody has asked for it.</summary>
    public static void ClockworkDuck(Sketch s)
    {
        // Only the duck and its key are tilted. The key comes first, so that the body hides the
        // inner end of its stem.
        s.At(4, 544, 1, -6, () =>
        {
            s.Rod(Disc(34, 4, 6) + Disc(34, 17, 6) + "M14 10H28", Metal, 4, 3.6);
            new Pieces(Duck).Shape("-30,40! -28,8 -8,4 6,14 24,8 26,40!", 5).Add(Disc(-12, -10, 18), 4).Draw(s, 4.4);
            new Pieces(Carrot).Shape("-28,-12! -46,-8 -44,0 -27,-2!", 2).Draw(s, 4);
            s.Oval(-17, -14, 3, 4, Ink);
        });
        // The pocket is painted last and outside the tilt. Its edge near y 560 hides the duck's
        // lower part, which reaches down to about 584.
        new Pieces(Main).Shape("-32,560! 0,566 36,560! 34,612 2,626 -28,612", 5).Border("-34,570 0,576 38,570", 2.4, Accent)
            .Draw(s, 4);
    }

    /// <summary>It points to "fair", and has since it was bought.</summary>
    public static void Barometer(Sketch s)
    {
        // The chain stops at y 524, right above the case, whose top is 560 - 34 = 526: move both
        // together.
        s.Beads("16,486 30,514 44,524", 2.4, Metal);
        new Pieces(Metal).Add(Disc(46, 560, 34), 5).Draw(s, 4.8);
        // The needle is a fixed line from the pivot towards the spark at 58,541, so neither can be
        // moved alone.
        s.Oval(46, 560, 25, 25, "#fffaf0").Line("M29 560a17 17 0 0 1 34 0", Metal.Shade, 3)
            .Line("M46 562L57 546", Ink, 4).Oval(46, 562, 4, 4, Ink).Spark(58, 541, 8, Carrot.Ground)
                .Fill(Disc(35, 574, 4, 3), Fish.Shade);
    }

    /// <summary>Somebody will miss it at the pier.</summary>
    public static void Net(Sketch s)
    {
        // The hem runs from right to left because it is spliced into the outline after the right
        // side; turned round, the net would cross itself.
        const string Hem = "112,640! 76,676 34,662! 0,690 -38,664! -78,680 -108,644!";
        var net = Curve.Closed($"-48,486! 0,496 48,486! 84,560 {Hem} -84,560");
        // All threads are inked first and then painted pale over that. Done thread by thread, each
        // new ink line would cut those already there. Eighteen steps of 22 each way cover the
        // whole width, and the clip trims the rest.
        s.Within(net, () => s.Line(Many(18, i => $"M{i * 22 - 260} 480l220 220M{i * 22 - 120} 480l-220 220"), Ink, 4)
            .Line(Many(18, i => $"M{i * 22 - 260} 480l220 220M{i * 22 - 120} 480l-220 220"), "#f4e6c8", 2));
        // Drawn outside the clip, the rope keeps its full width and covers the cut ends of the
        // threads.
        s.Rod(Curve.Open(Hem), "#f4e6c8", 4);
        // The floats follow the hem's points with the marks taken out, alternating by index from a
        // carrot-coloured one.
        foreach (var (i, (x, y)) in Curve.Spread(Hem.Replace("!", ""), 8).Index())
            new Pieces(i % 2 == 0 ? Carrot : Cloth.Linen).Add(Disc(x, y, 11), 3).Draw(s, 4.2);
    }

    public static void Vials(Sketch s)
    {
        string[] cures = ["#8fd8c0", "#f08aa8", "#ffd23f", "#9a8cf0", "#8fd8c0"];
        // The square lets the row sag like a belt: y is 490, 493, 494, 493, 490 for the five
        // vials, lowest in the middle. The 2 is the middle index and must follow the number of
        // cures.
        foreach (var (i, cure) in cures.Index())
            s.At(-44 + i * 21, 494 - (i - 2) * (i - 2), () =>
            {
                new Pieces(Ramp.Of(cure)).Shape("-7,6! 7,6! 7,38 0,44 -7,38", 3).Draw(s, 4);
                // The cork reaches down to 8 and the glass begins at 6, so it has to come second
                // to close the neck.
                new Pieces(Wood).Shape("-6,-4! 6,-4! 6,8! -6,8!", 2).Draw(s, 3.6);
                s.Oval(-3, 22, 1.8, 7, "#ffffff", 0.8);
            });
    }

    /// <summary>Against black cats, ladders, drafts and Thursdays.</summary>
    public static void Charms(Sketch s) => s.Both(() =>
    {
        s.Beads("20,490 30,560 26,640", 2.6, Metal);
        s.Rod("M14 690Q8 648 28 648T42 690", Finery.Steel, 7, 4.2);
        s.Beads("42,488 58,540 60,580", 2.6, Metal);
        // One leaf is drawn from the centre and turned four times; the centre lies 12 below the
        // end of its chain.
        s.At(60, 592, () => s.Around(4, _ => new Pieces(Frog).Add("M0 0C-14-6-10-20 0-14C10-20 14-6 0 0Z", 2).Draw(s, 3.4)));
    });

    /// <summary>They ring at midnight, and only then.</summary>
    public static void Bells(Sketch s)
    {
        foreach (var line in (string[])["-48,490 -40,560 0,590 40,560 48,490", "-50,488 -60,610 0,660 60,610 50,488"])
        {
            s.Line(Curve.Open(line), Metal.Line, 4).Line(Curve.Open(line), Metal.Ground, 2);
            // The slice drops the string's first point, where it meets the belt, and stops short
            // of the last, which leaves seven bells to a string.
            foreach (var (x, y) in Curve.Spread(line, 9)[1..8])
                s.At(x, y, () =>
                {
                    // The clapper goes first: the bell then hides its upper part and lets some 3
                    // units show below the rim.
                    s.Oval(0, 17, 4, 4, Ink);
                    new Pieces(Finery.Steel).Even("0,-2 7,2 9,12 13,16! 0,18", 3).Draw(s, 3.8);
                });
        }
    }

    /// <summary>Her gown has wept along for so long that it runs.</summary>
    public static void RainVeil(Sketch s) => s.Both(() =>
    {
        // The veil is nearly clear at the waist (0.15) and denser at the hem (0.7), so the skirt
        // shows through most at the top.
        s.Sheer("22,486! 46,486! 96,700 148,930! 128,956 104,944! 82,960 62,930! 44,700",
            s.Down(486, 960, "0 #b8e0ff 0.15", "1 #8fd0ff 0.7"),
            "#ffffff", "42,500,0 80,720,8 126,940,0", "32,500,0 56,720,8 84,940,0");
        // The drops are set by hand along the hem's points and don't follow when the outline
        // changes.
        foreach (var (x, y) in (Spot[])[(140, 934), (116, 944), (92, 948), (72, 936)]) s.Drop(x, y, 8, 6, Fish);
    });

    /// <summary>The small ones are for emergencies.</summary>
    public static void Crackers(Sketch s)
    {
        const string Strap = "-58,330 -20,390 24,440 60,476";
        s.Rod(Curve.Open(Strap), Wood, 9, 4.4);
        // Along calls back for seven places on the strap, so each cracker is drawn around its own
        // origin; the paper tube comes after the fuse and covers its foot.
        s.Along(Strap, 7, i =>
        {
            s.Rod("M0-14Q4-24 10-22", Wood.Line, 2, 0);
            new Pieces(i % 2 == 0 ? Accent : Cloth.Linen).Shape("-6,-15! 6,-15! 6,17! -6,17!", 2).Draw(s, 3.8);
        });
    }

    /// <summary>Plates that have stopped more than sparks.</summary>
    public static void Fauld(Sketch s) => s.Both(() =>
    {
        // The lowest plate is painted first, so that each one above laps over it. Plates are about
        // 70 high but only 40 apart, and each row down is 10 wider at the outer edge: 70, 80, 90.
        for (var row = 2; row >= 0; row--)
        {
            var wide = row * 10;
            s.At(0, row * 40, () => new Pieces(Iron)
                .Shape($"30,488! {54 + wide},482! {70 + wide},536! 50,552 {28 + row * 2},540!", 5)
                .Buttons(Metal, 3, (40, 530), (60 + wide, 526)).Draw(s, 4.6));
        }
    });

    /// <summary>A week's worth to the last stair.</summary>
    public static void Letters(Sketch s) => s.At(-22, 528, 1, -8, () =>
    {
        // The rear letter, 9 lower, must come first, or it would lie on top and hide the other's
        // foot.
        foreach (var y in (int[])[9, 0])
            new Pieces(Paper).Shape($"-30,{y - 20}! 30,{y - 20}! 30,{y + 20}! -30,{y + 20}!", 3)
                .Folds($"-30,{y - 20},1 0,{y + 4},2 30,{y - 20},1").Draw(s, 4.2);
        s.Rod("M0-22V32M-32 8H32", Accent, 4, 3);
        Cloth.Bow(s, 0, 6, 0.5, Accent);
    });

    /// <summary>Each says something else, and all of them "late".</summary>
    public static void Watches(Sketch s)
    {
        // Each entry gives the chain's x at the belt, the watch's centre and radius, and the turn
        // of its hands in degrees.
        foreach (var (from, x, y, r, hour) in ((int, int, int, int, int)[])[(-30, -44, 560, 17, 20),
            (-14, -14, 604, 21, 130), (18, 20, 566, 16, 250), (34, 52, 612, 19, 310)])
        {
            // The chain's middle point is half way and 10 lower, for some slack. The first watch
            // gets -30,470, then -37,525, then -44,539, which is 4 above its case.
            s.Beads($"{from},470 {(from + x) / 2},{(470 + y) / 2 + 10} {x},{y - r - 4}", 2, Metal);
            new Pieces(Metal).Add(Disc(x, y, r), 4).Draw(s, 4.4);
            // Both hands are drawn at a right angle and turned as one, so the hour only turns the
            // pair. N writes the fractions, since plain interpolation would put a decimal comma
            // into the path under some cultures.
            s.Oval(x, y, r * 0.72, r * 0.72, "#fffaf0").At(x, y, 1, hour,
                () => s.Line($"M0 0V{N(-r * 0.55)}M0 0L{N(r * 0.4)} 0", Ink, 2.6));
        }
    }

    /// <summary>Drawn in trees, not in miles.</summary>
    public static void MapRoll(Sketch s) => s.At(-44, 512, 1, 62, () =>
    {
        new Pieces(Paper).Shape("-56,-14! 56,-14! 56,14! -56,14!", 5).Border("-10,-20! -10,20!", 7, Accent).Draw(s);
        // The roll's open end: its half height of 14 equals that of the sheet, so the two must
        // change together.
        s.Oval(56, 0, 8, 14, Ink).Oval(56, 0, 5.6, 11.6, Paper.Shade).Line("M56-6q4 4 0 8t-2 4", Paper.Line, 2);
    });

    /// <summary>What she really caught.</summary>
    public static void SmallFry(Sketch s)
    {
        s.Rod("M40 492V520", Wood, 3, 3);
        // The middle fish is last and lies on top; the turns swing the outer tails away from it.
        foreach (var (x, turn) in ((int, int)[])[(26, 16), (54, -14), (40, 0)])
            s.At(x, 520, 1, turn, () =>
            {
                new Pieces(Fish).Shape("0,0! 11,14 9,38 2,50! 12,62! 0,58 -12,62! -2,50! -9,38 -11,14", 3).Draw(s, 4);
                s.Oval(4, 13, 2.4, 2.8, Ink);
            });
    }

    /// <summary>Money is shy: it comes when it hears more of it.</summary>
    public static void Coins(Sketch s)
    {
        // The lower string is painted first, so that the upper one's coins hang over it.
        foreach (var (line, count) in ((string, int)[])[("-8,604 30,594 66,560", 5), ("-8,566 26,558 58,530", 4)])
            s.Along(line, count, _ => s.Rod("M0 0V8", Metal.Ground, 2, 2)
                .Oval(0, 17, 10.4, 10.4, Metal.Line).Oval(0, 17, 8.6, 8.6, Metal.Ground).Oval(-2, 15, 4, 4, Metal.Light));
    }

    /// <summary>Spare noses.</summary>
    public static void Carrots(Sketch s)
    {
        foreach (var (x, turn) in ((int, int)[])[(46, -14), (62, 10), (54, -2)])
            s.At(x, 588, 1, turn, () =>
            {
                // A turn of 180 points a leaf upwards, so the three stand at 156, 180 and 204.
                // They come before the carrot, which covers their stalks.
                for (var i = -1; i <= 1; i++) s.Leaf(0, -36, 24, 180 + i * 24, Frog, width: 0.2);
                new Pieces(Carrot).Shape("-9,-38! 9,-38! 6,0 0,14 -6,0", 3).Draw(s, 4);
            });
        // Painted after the carrots, the pocket hides their tips, which reach about y 602.
        new Pieces(Main).Shape("28,580! 84,574! 88,624! 60,636 32,630!", 5).Border("24,590 88,584", 5, Second).Draw(s, 4.4);
    }

    /// <summary>It sleeps when she does.</summary>
    public static void SleepyFrog(Sketch s) => s.At(58, 520, () =>
    {
        new Pieces(Frog).Shape("-30,18! -34,2 -22,-16 0,-20 22,-16 34,2 30,18! 0,24", 5)
            .Add(Disc(-14, -18, 9) + Disc(14, -18, 9), 2).Draw(s, 4.6);
        // The closed lids run through the centres of the two eye discs at -14 and 14, so they have
        // to move with them.
        s.Line("M-19-18q5 5 10 0M9-18q5 5 10 0M-10 4Q0 10 10 4", Ink, 3);
    });

    /// <summary>A tassel for each year in which her sword sister wrote.</summary>
    public static void Pendants(Sketch s) => s.At(-34, 420, () =>
    {
        s.Rod("M0-20V66", Accent, 4, 3).Rod(Disc(0, 40, 13), Main, 8, 4);
        // The middle tassel is listed last to lie over its neighbours.
        foreach (var (x, ramp) in ((int, Ramp)[])[(-12, Main), (12, Accent), (0, Metal)]) s.Tassel(x, 62, 72, ramp);
    });
}
