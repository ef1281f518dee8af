/*
 * Draws large things that shine or float behind a heroine, such as letters on the wing, a mirror
 * or a roof's inhabitants. Parts joins a drawing for her back or for behind her hair with one for
 * over her skirt, where there is one, taken from Overskirts or from PotionBelt here. Keepsake
 * merges the table and hands the actions out by layer. Several methods keep a path or outline in
 * one string and derive trails, positions or frames from it, so that these stay together. No state
 * outlives a call, and later drawing covers earlier.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What shines or floats around those who carry a brighter star.</summary>
static class Wonders
{
    static readonly Ramp Wood = Ramp.Of("#b0764c"), Paper = new("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a"),
        Glass = new("#ffffff", "#c8ecff", "#86b8ec", "#4668a8"), Stone = Ramp.Of("#a4a6c4"), Wool = Ramp.Of("#f0544f"),
        Cream = Ramp.Of("#fff4e0"), Brass = Ramp.Of("#f0c05c"), Silken = Ramp.Of("#c8f5dc");

    /// <summary>
    /// An entry without a first argument has no Before action, and Layer leaves it out there. The
    /// lambda lets two drawings share one layer, with the cake on top of the broom. Keys must be
    /// unique across the sibling tables too.
    /// </summary>
    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["winged-post"] = new(Beyond: WingedPost),
        ["dancing-silk"] = new(Overskirts.Cranes, Beyond: DancingSilk),
        ["swan-train"] = new(Overskirts.Swan, SwanTrain),
        ["night-ladder"] = new(Overskirts.CandleBelt, NightLadder),
        ["knitting-chair"] = new(Overskirts.Patchwork, Beyond: KnittingChair),
        ["other-self"] = new(Overskirts.Harlequin, Beyond: OtherSelf),
        ["bed-canopy"] = new(Beyond: BedCanopy),
        ["roof-life"] = new(Overskirts.RoofTiles, RoofLife),
        ["broom"] = new(PotionBelt, Broom),
        ["broom-and-cake"] = new(PotionBelt, s =>
        {
            Broom(s);
            Cake(s);
        }),
        ["last-waltz"] = new(Beyond: LastWaltz),
    };

    /// <summary>Whatever she writes finds its own way.</summary>
    static void WingedPost(Sketch s)
    {
        // Trail, letters and sparks take their places from this path, so changing a point moves
        // them together.
        const string Way = "-40,800 -150,760 -226,670 -238,560 -200,460 -176,400";
        // The widest stroke is the faintest and comes first; the narrower, stronger ones on top of
        // it make the trail glow from its core.
        foreach (var (width, strength) in ((double, double)[])[(34, 0.16), (16, 0.3), (5, 0.75)])
            s.Line(Curve.Open(Way), "#bff5dc", width, strength);
        // A share is the fraction of the way travelled. Size grows with it, so the letters seem to
        // come nearer towards the end.
        foreach (var (share, size, turn) in ((double, double, int)[])[(0.3, 0.6, -24), (0.56, 0.74, 12), (0.84, 0.88, -8)])
            s.At(Curve.Along(Way, share).X, Curve.Along(Way, share).Y, size, turn, () =>
            {
                s.Both(() =>
                {
                    // Counting down puts the shortest feather, 34 long and turned by -72,
                    // underneath and the longest, 52 at -124, on top. The roots at x 22 lie within
                    // the paper's half width of 32, which covers them afterwards.
                    for (var i = 2; i >= 0; i--) s.Leaf(22, -4, 52 - i * 9, -124 + i * 26, Cloth.Linen, Tips, 0.22);
                });
                new Pieces(Paper).Shape("-32,-20! 32,-20! 32,22! -32,22!", 4).Folds("-32,-20,1 0,6,2 32,-20,1").Draw(s, 4.6);
                new Pieces(Accent).Add(Disc(0, 6, 8), 2).Draw(s, 3);
            });
        // These shares fall before, between and after those of the letters, so that sparks and
        // letters don't meet.
        foreach (var share in (double[])[0.14, 0.42, 0.7, 0.98])
            s.Spark(Curve.Along(Way, share).X - 18, Curve.Along(Way, share).Y - 10, 13, "#fff6cf");
    }

    /// <summary>Her sleeves were longer once; what she cut off still dances with her.</summary>
    static void DancingSilk(Sketch s)
    {
        // Where it is narrow it turns over, and shows its other side.
        void Silk(string spine, Ramp face, Ramp back) => new Pieces(new Material(face, back, -40, 560)).Lock(spine, 0.1, 0.5, 8)
            .Edged(2.4, Metal).Draw(s);
        // Both ribbons begin at x 0 with width 24, so the mirrored pair joins in the middle
        // without a gap. The third number of a point is its width; wide and narrow points take
        // turns, which gives the twist.
        foreach (var side in (int[])[-1, 1])
            s.Group($"scale({side} 1)", () =>
            {
                Silk("0,420,24 100,470,56 160,590,14 190,670,48 190,780,12 150,850,40 160,920,36 184,950,0", Silken, Second);
                Silk("0,410,24 120,380,64 216,270,16 286,190,58 290,70,14 224,0,48 160,-30,44 116,-20,0", Silken, Second);
            });
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(-240, 400, 1, 0), (256, 470, 1.1, 160)])
            s.At(x, y, size, turn, () => s.Fill(Curve.Strand("-44,10,0 0,-10,6 36,0,6 34,24,5 14,18,0"), "#d8fff0", 0.9));
    }

    /// <summary>A ball gown ends in a train. Hers can swim.</summary>
    static void SwanTrain(Sketch s)
    {
        // The longest row lies at the bottom and the shorter ones follow on top, 14 lower at the
        // root and less spread out. Outer feathers lose 34 per step: i = 4 leaves 440 - 136 = 304
        // in the first row and 300 - 136 = 164 in the last. A row has to be longer than 136, or
        // its outermost feathers come to nothing.
        foreach (var (row, length) in ((int, int)[])[(0, 440), (1, 370), (2, 300)])
            for (var i = -4; i <= 4; i++)
                s.Leaf(i * 16, 450 + row * 14, length - Math.Abs(i) * 34, -i * (12 - row * 2), Cloth.Linen,
                    row == 0 ? Accent : Main, 0.13);
    }

    /// <summary>Three flames follow her home at dawn; she says that she doesn't know them.</summary>
    static void NightLadder(Sketch s)
    {
        s.At(20, 420, 1, 27, () =>
        {
            // Rungs stop at 44 and the rails drawn next stand at 46, so the rails hide the rungs'
            // ends.
            foreach (var y in Enumerable.Range(0, 9).Select(i => -320 + i * 80)) s.Rod($"M-44 {y}H44", Wood, 13, 4.6);
            foreach (var x in (int[])[-46, 46]) s.Rod($"M{x}-372V372", Wood, 17, 5);
            foreach (var x in (int[])[-46, 46]) s.Rod($"M{x}-372v26M{x} 346v26", Brass, 17, 5);
        });
        foreach (var (x, y, size) in ((int, int, double)[])[(262, 40, 1.2), (306, 240, 0.85), (284, 440, 1.05)])
        {
            // Glow and flame both scale with size. At 1.2 the light lies 24 higher than the fire's
            // position and measures 108, so a changed size keeps them in proportion.
            s.Light(x, y - 20 * size, 90 * size, "#ffcf6a", 0.9);
            Crowns.Fire(s, x, y, size * 1.15);
        }
    }

    /// <summary>Whoever comes to the gate may sit down, and gets a scarf that isn't finished yet.</summary>
    static void KnittingChair(Sketch s)
    {
        s.At(14, 430, 1, 7, () =>
        {
            // The legs spread downward, from 127.8 at the seat to 142 at the floor.
            foreach (var x in (int[])[-142, 142]) s.Rod($"M{x * 0.9} 150L{x} 420", Wood, 24, 5.6);
            s.Rod("M-128 300H128", Wood, 15, 5);
            foreach (var y in (int[])[-250, -170, -90])
                new Pieces(Wood).Shape($"-140,{y - 20}! 0,{y - 42} 140,{y - 20}! 140,{y + 22}! 0,{y + 4} " +
                    $"-140,{y + 22}!", 6).Draw(s);
            // The posts stand at 142 and the slats end at 140, so the slats must be drawn first
            // for the posts to cover their ends.
            foreach (var x in (int[])[-142, 142])
            {
                s.Rod($"M{x}-280V150", Wood, 24, 5.6);
                new Pieces(Wood).Add(Disc(x, -300, 19), 4).Draw(s);
            }
            // Spans y 130 to 176 and so hides the place at 150 where posts end and legs begin. The
            // cushion has to follow it.
            new Pieces(Wood).Shape("-172,130! 172,130! 184,176! -184,176!", 7).Draw(s);
            new Pieces(Wool).Shape("-150,96 0,84 150,96 166,122 150,142 0,148 -150,142 -166,122", 8)
                .Stitched("-130,118 130,118", 9, _ => s.Line("M-9-8L9 8M-9 8L9-8", Cream.Ground, 4)).Draw(s);
        });
        const string Scarf = "-248,86 -280,190 -244,300 -284,420 -248,560 -284,690 -256,800";
        // The scarf has one width throughout, added to the bare points here, while the stitches
        // follow the same points without it. Out of eight stitches, three are broad cream stripes
        // and five are thin ribs: i = 8 starts a new stripe, i = 11 the next ribs.
        new Pieces(Wool).Lock(string.Join(' ', Scarf.Split(' ').Select(at => at + ",46")), shade: 6)
            .Stitched(Scarf, 40, i => s.Line("M0-30V30", i % 8 < 3 ? Cream.Ground : Wool.Shade, i % 8 < 3 ? 19 : 3)).Draw(s);
        // The threads start 4 above the scarf's end at y 800 to leave no gap. Whole-number
        // division spreads them by -6, -2, 2 and 6.
        foreach (var x in (int[])[-18, -6, 6, 18]) s.Rod($"M{x - 257} 796l{x / 3} 34", Cream, 6, 4);
        s.Light(-248, 60, 110, "#ffd9a0", 0.9);
        foreach (var turn in (int[])[-62, 58])
            s.At(-248, 66, 1, turn, () =>
            {
                s.Rod("M0-92V54", Brass, 8, 4.4);
                new Pieces(Accent).Add(Disc(0, -94, 10), 2).Draw(s, 4);
            });
    }

    /// <summary>She has turned away before her reflection has.</summary>
    static void OtherSelf(Sketch s) => s.At(206, 330, 1, 9, () =>
    {
        // One oval serves as glass, tint and frame; separate copies could leave an edge showing.
        string pane = Disc(0, 0, 128, 186);
        s.Light(0, 0, 230, "#9fc8ff", 0.5).Inked(pane, s.Gradient(-90, -150, 90, 160, "#dff0ff", "#8fb0e8", "#4a4a9a"), 6, () =>
        {
            // The negative scale makes a mirror image. Parts go from back to front: back hair,
            // shoulders, face, mouth, eyes, front hair, brows. Their keys are written out, so the
            // reflection doesn't follow if the heroine's own features are changed elsewhere.
            s.At(-6, -96, 0.98, () => s.Group("scale(-1 1)", () =>
            {
                BackHair.Parts["halved"](s);
                new Pieces(Second).Shape("-22,190! 22,190! 70,222 110,270 120,420! -120,420! -110,270 -70,222", 6).Draw(s);
                Content.Head.Faces["slim"](s);
                Mouths.Parts["stern-closed"](s);
                Content.Eyes.Parts["odd.left-angry"](s);
                FrontHair.Parts["halved"](s);
                Brows.Parts["stern-angry"](s);
            }));
            // Tint, glare and cracks lie over the reflection, so that it seems to be behind the
            // glass.
            s.Again(pane, "#5f7fd8", opacity: 0.34);
            s.Fill("M-150-40L70-220H120L-150 20ZM-150 70L140-170V-140L-150 104Z", "#ffffff", 0.32);
            s.Line("M128 60L70 40L84 96L30 120M70 40L40 6L58-30", "#ffffff", 3.4);
        });
        s.Rod(pane, Finery.Steel, 17, 6).Line(pane, Metal.Ground, 4);
        // The distance follows the oval frame of 128 by 186. Places 0 and 4, top and bottom, lie
        // 186 out; 2 and 6, at the sides, lie 186 - 56 = 130 out; the odd ones between them take
        // 158. A frame of another size needs new distances.
        s.Around(8, i => s.At(0, i % 2 == 0 ? -186 + (i % 4 == 2 ? 56 : 0) : -158, () =>
            s.Jewel(0, 0, i % 2 == 0 ? 11 : 7, Glass)));
    });

    /// <summary>Wherever she stands is an infirmary, and it is bedtime.</summary>
    static void BedCanopy(Sketch s)
    {
        // Half runs down the right edge to 320,960, where Hem takes over and goes inward to
        // 0,1012. The mirrored strings then lead back up the left side, hem first, to close the
        // outline. The shared points must stay equal, or the veil gets a step.
        const string Half = "0,-40 110,0 190,140 224,400 262,700 320,960!",
            Hem = "320,960! 280,996 240,976! 200,1016 156,990! 106,1026 50,996! 0,1012";
        s.Sheer($"{Half} {Hem} {Curve.Mirror(Hem)} {Curve.Mirror(Half)}", s.Down(-40, 1010, "#ffffff 0.34", "#dcecff 0.62",
            "#ffffff 0.94"),
            Accent.Shade, "70,0,0 140,300,6 170,980,0", "110,30,0 196,400,6 250,970,0", "-70,0,0 -140,300,6 -170,980,0",
            "-110,30,0 -196,400,6 -250,970,0");
        s.Both(() =>
        {
            s.Line(Curve.Open(Hem), Accent.Ground, 7).At(0, -22, () => s.Line(Curve.Open(Hem), Metal.Ground, 3));
            // The x of a star is passed again as the fourth argument, which varies the stars
            // without another column in the list.
            foreach (var (x, y, r) in ((int, int, int)[])[(250, 860, 16), (196, 900, 10), (284, 920, 9), (222, 740, 12),
                (240, 630, 8),
                (196, 540, 10), (206, 410, 7)])
                s.Fill(Star(x, y, r, x), Metal.Ground).Line(Star(x, y, r, x), Metal.Line, 1.4);
        });
        s.At(-232, 60, 1, -4, () =>
        {
            s.Light(0, 90, 150, "#fff0b0", 0.85).Rod("M0-70V0", Metal, 4, 3.6);
            foreach (var (x, length, ramp) in ((int, int, Ramp)[])[(-62, 70, Accent), (-32, 126, Metal), (0, 84, Cloth.Linen),
                (32, 140, Metal), (62, 74, Accent)])
            {
                s.Rod($"M{x} 0v{length}", Metal, 2.4, 3);
                Cloth.Star(s, x, length + 14, 22, ramp, x);
            }
            // Hides the upper ends of the threads, which start at y 0 within the hoop's half width
            // of 70.
            s.Rod(Disc(0, 0, 70, 15), Finery.Pearl, 9, 4.6);
            Cloth.Bow(s, 0, -66, 0.7, Accent);
        });
    }

    /// <summary>The roof let her go, but a piece of it came along, with those who live there.</summary>
    static void RoofLife(Sketch s)
    {
        new Pieces(Main).Lock("10,540,46 120,700,44 236,820,36 300,760,28 290,660,20 250,640,12", 0.1, 0.6, 7).Draw(s);
        // Covers the end of the long shape before it, which runs out at 250,640.
        new Pieces(Second).Shape("246,652! 190,640 180,580! 222,590 250,556! 262,600 300,616! 276,650", 6).Draw(s);
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(-256, 610, 1, 14), (-236, 764, 0.6, -20),
            (-230, 900, 0.86, 30), (250, 960, 0.8, -12)])
            s.At(x, y, size, turn, () =>
            {
                s.Light(0, 10, 100, "#b05cff", 0.75);
                new Pieces(Stone).Shape("-50,-32! 10,-44! 54,-20! 44,26! -6,42! -46,20!", 9).Draw(s);
                s.Line("M-30-20L-8-2L-20 22M-8-2L26 6", "#d8a0ff", 4);
            });
        Pigeon(s, 214, 100, 1);
        Pigeon(s, -246, 126, -0.86);
    }

    /// <summary>
    /// The legs come first, so that the body hides where they begin.
    /// </summary>
    static void Pigeon(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Line("M-6 30v16M10 30v16", "#e8705f", 5);
        new Pieces(Ramp.Of("#c8cfe6")).Shape("-38,-40 -18,-50 -4,-34 2,-12 34,6 74,24! 40,36 0,38 -26,24 -34,-4", 6)
            .Shape("0,-4! 40,0 66,26! 34,30 8,22", 4).Draw(s, 5);
        new Pieces(Accent).Lock("-32,-14,9 -16,-8,11 2,-14,9", shade: 2).Draw(s, 2);
        s.Fill("M-38-34L-54-26L-37-24Z", "#ffb95c").Line("M-38-34L-54-26L-37-24Z", Ink, 2.4);
        s.Oval(-24, -36, 4, 4, Ink).Oval(-25, -37.4, 1.4, 1.4, "#ffffff");
    });

    /// <summary>It knows the way, if not always hers.</summary>
    static void Broom(Sketch s) => s.At(48, 440, 0.94, 30, () =>
    {
        new Pieces(Wood).Lock("0,250,18 8,80,16 -8,-120,17 10,-280,15 -8,-380,12 18,-440,8", shade: 4)
            .Lock("4,-250,10 40,-300,8 36,-350,4", shade: 2).Draw(s);
        new Pieces(Brass).Shape("-24,220! 24,220! 96,470! 70,456 52,490! 30,462 8,500! -12,466 -34,492! -52,458 -92,474!", 9)
            .Folds("-12,230,0 -40,350,3 -60,460,0", "0,230,0 0,350,3 8,490,0", "12,230,0 40,350,3 56,470,0").Draw(s);
        // The band goes on last, over the place where the handle ends at y 250 inside the bristles
        // that start at 220.
        new Pieces(Accent).Shape("-30,224! 30,224! 38,262! -38,262!", 4).Draw(s);
    });

    /// <summary>For afterwards, whoever wins.</summary>
    static void Cake(Sketch s) => s.At(-250, 214, () =>
    {
        s.Light(0, -20, 130, "#ffc8f0", 0.9);
        new Pieces(Finery.Pearl).Add(Disc(0, 40, 74, 15), 4).Draw(s);
        new Pieces(Cream).Shape("-52,-14! 52,-14! 50,34! 0,44 -50,34!", 6).Border("-60,12 0,22 60,12", 7, Accent).Draw(s);
        new Pieces(Ramp.Of("#ff8fc8")).Shape("-56,-18! 0,-34 56,-18! 54,2 40,12 30,0 14,14 0,2 -16,14 -30,0 -44,10 " +
            "-54,0", 5).Draw(s);
        foreach (var x in (int[])[-30, 30]) s.Oval(x, -26, 9, 9, Ink).Oval(x, -26, 6.6, 6.6, "#e8304f");
        s.Rod("M0-26V-56", Cream, 8, 4);
        // Burns at y -56, exactly where the candle ends.
        Crowns.Fire(s, 0, -56, 0.62);
    });

    /// <summary>The green one is for laughing.</summary>
    static void PotionBelt(Sketch s)
    {
        s.Rod(Curve.Open("-48,500 0,540 70,548"), Wood, 11, 4.4);
        foreach (var (x, y, colour) in ((int, int, string)[])[(-26, 528, "#7fe08a"), (14, 548, "#ff7fc0"), (54, 552, "#7fd0ff")])
            s.At(x, y, 0.84, () =>
            {
                new Pieces(Ramp.Of(colour)).Shape("-8,0! 8,0! 8,12 22,30 20,50 0,58 -20,50 -22,30 -8,12", 4).Draw(s, 4.4);
                new Pieces(Wood).Shape("-8,-12! 8,-12! 7,4! -7,4!", 2).Draw(s, 4);
                s.Oval(-8, 34, 3.6, 8, "#ffffff", 0.8, 14);
            });
    }

    /// <summary>The last bars that she played alive still go around her.</summary>
    static void LastWaltz(Sketch s)
    {
        const string Way = "-330,760 -250,560 -60,620 130,600 290,440 280,240 206,110 220,24";
        // Five copies of the path make a stave. The small shift sideways keeps the lines apart
        // where the path runs steeply, since moving them down alone would bring them together.
        for (var line = -2; line <= 2; line++)
            s.At(line * 5, line * 17, () => s.Line(Curve.Open(Way), "#b8f4ff", 3.4, 0.85));
        // Notes take the even places. Their height on the stave jumps in tens between -20 and 20,
        // within its lines at -34 and 34: i = 2 gives 14 % 5 * 10 - 20 = 20, i = 4 gives 10, i = 6
        // gives 0. Where i divides by 4, the note leans the other way and gets a flag, which
        // starts at the stem's top.
        foreach (var (i, (x, y)) in Curve.Spread(Way, 17).Index())
            if (i % 2 == 0)
                s.At(x, y + i * 7 % 5 * 10 - 20, 1.1, i % 4 == 0 ? 8 : -8, () =>
                {
                    s.Light(0, 0, 46, "#8fe6f0", 0.7);
                    new Pieces(Accent).Shape("0,4 -13,13 -22,6 -13,-6 -4,-6! -4,-58! 4,-58! 4,4!", 3).Draw(s, 4.4);
                    if (i % 4 == 0) new Pieces(Accent).Shape("0,-58! 26,-44 24,-18! 16,-34 0,-40!", 2).Draw(s, 3.6);
                });
    }
}
