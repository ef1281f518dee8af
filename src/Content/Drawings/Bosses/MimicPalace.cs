/*
 * Draws a boss as a picture built from named parts: the chest body with its open throat, the
 * tongue laid out as a carpet, and the head made of towers and lid. Draw sets the order, and
 * within each part the helpers paint from back to front, so later pieces hide the roots of earlier
 * ones. Chest, Towers and Cover move the origin to x 450 and measure x from the centre line, while
 * Throat, Hoard and Carpet use picture coordinates. Tower and Window are placed several times at
 * different sizes. The class keeps no state; all output goes through the Sketch.
 */
using static Nivra.Content.Bosses;
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>The Mimic Palace: a chest with domes on its lid, whose tongue is rolled out as a carpet for the guests.</summary>
static class MimicPalace
{
    public static void Draw(Sketch s)
    {
        s.Part("body", 450, 850, () =>
        {
            s.Oval(450, 852, 410, 26, Ink, 0.22);
            // The throat goes first because the chest front and its gold rim must cover its lower
            // edge at y 640 and the roots of the lower teeth at 634.
            Throat(s);
            Chest(s);
            Hoard(s);
        });
        s.Part("limb", 450, 590, () => Carpet(s));
        // The head is tilted as one, five degrees about 450,450, so towers, lid and eyes keep
        // their places relative to each other.
        s.Part("head", 450, 480, () => s.Group("rotate(-5 450 450)", () =>
        {
            Towers(s);
            Cover(s);
        }));
        // The lids repeat the tilt, the place 146,394 and the size 1.9 that Cover gives to the
        // eyes. Both counts x from 450 here, so they land at 596 and 304 before the tilt. Move the
        // eyes and the lids together, or they no longer meet.
        s.Lids(() => s.Group("rotate(-5 450 450)", () =>
            s.Both(450, () => s.At(146, 394, 1.9, () => Lid(s, Blue)))));
    }

    static void Throat(Sketch s)
    {
        var throat = Curve.Closed("160,430! 730,390! 706,520 740,640! 160,640! 190,540");
        s.Line(throat, Ink, 13);
        s.Fill(throat, s.Glow(450, 600, 290, "0 #ffb070", "0.3 #c83c68", "0.75 " + Maw));
        var teeth = new Pieces(Bone);
        // Mirrored by hand with 900 - x, so the tooth at 172 pairs with one at 728 and its lean
        // changes sign. The negative length makes these fangs stand up; those in Cover have a
        // positive length and hang.
        foreach (var (x, width, length) in ((int, int, int)[])[(172, 58, 122), (232, 44, 60), (282, 44, 74), (332, 40, 50)])
            teeth.Fang(x, 634, width, -length, 14).Fang(900 - x, 634, width, -length, -14);
        teeth.Draw(s, 10);
    }

    static void Chest(Sketch s) => s.At(450, 0, () =>
    {
        s.Both(0, () =>
        {
            new Pieces(Gold).Shape("220,780! 310,780! 340,820 336,850! 226,850! 210,820", 12).Draw(s, 12);
            new Pieces(Bone).Fang(240, 832, 28, 36, -4).Fang(280, 832, 28, 38, 6).Fang(320, 830, 28, 36, 16).Draw(s, 9);
        });
        new Pieces(new Material(Blue, Deep, 640, 900)).Even("0,640 312,626! 316,720 292,812! 0,822", 26).Within((k, _) =>
        {
            // Brickwork: courses are 36 high from y 682 and the joints 64 apart. Row % 2 shifts
            // odd courses by 32, half a brick. The lines run past the chest on purpose of the
            // loop's simple ranges, and Within keeps them inside its outline.
            for (var row = 0; row < 4; row++)
                k.Line($"M-320 {682 + row * 36}h640" + Many(Enumerable.Range(-5, 11),
                    i => $"M{i * 64 + row % 2 * 32} {682 + row * 36}v36"), Blue.Line, 2.5, 0.35);
        }).Draw(s, 13);
        s.Both(0, () =>
        {
            Window(s, 150, 786, 1.3);
            Window(s, 226, 782, 1.3);
            new Pieces(Gold).Shape("276,640! 322,636! 324,720 302,812! 262,812! 282,720", 10).Draw(s, 11);
            foreach (var (x, y) in ((int, int)[])[(301, 690), (299, 736), (288, 780)]) Bead(s, x, y, 6, Bone, 2);
        });
        new Pieces(Gold).Even("0,628 326,612! 334,630 326,650! 0,668", 10).Even("0,806 304,796! 306,820! 0,832", 8).Draw(s, 11);
        s.Both(0, () => Jewel(s, 188, 640, 14, Pink, Gold));
    });

    /// <summary>A pointed arch with lamplight in it, standing on its sill.</summary>
    static void Window(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        const string Arch = "M-18 0V-40C-24-60-6-62 0-76C6-62 24-60 18-40V0Z";
        // Two strokes on one path, the wide one first: 12 and 6 leave 3 units of ink outside 3
        // units of gold. The fill comes last and covers their inner halves.
        s.Line(Arch, Ink, 12);
        s.Line(Arch, Gold.Shade, 6);
        s.Fill(Arch, s.Down(-70, 0, "#ff9ac1", "#fff3c4"));
        s.Line("M0-70V0M-18-36H18", Gold.Line, 2.4);
    });

    static void Hoard(Sketch s)
    {
        // Each entry is x, y and turn. Most coins lie on the floor at the corners of the chest;
        // the last three are scattered higher up, beside the opening.
        foreach (var (x, y, turn) in ((int, int, int)[])[(62, 852, -8), (96, 866, 4), (76, 834, 14), (842, 856, 6),
            (812, 870, -6),
            (616, 866, 8), (650, 876, -4), (74, 560, -40), (836, 500, 50), (812, 600, -24)])
            s.At(x, y, 1, turn, () =>
                new Pieces(Gold).Shape("-27,0 0,-13 27,0 0,14", 6).Folds("-14,-1,0 0,-6,3 14,-1,0").Draw(s, 8));
        Jewel(s, 580, 858, 16, Pink, Gold);
        Sparkles(s, (46, 508, 17), (862, 556, 19), (108, 812, 14));
    }

    static void Carpet(Sketch s)
    {
        // Both trims follow the long sides of the outline below, moved inwards by some 14 to 28
        // units. They are separate point lists, so reshaping the carpet means changing them too.
        const string Left = "400,580 376,650 386,730 350,800 290,836", Right = "504,580 532,660 528,750 490,826 430,872";
        new Pieces(new Material(Velvet, Pink, 640, 1000))
            .Shape("386,578! 450,556 518,578! 550,660 546,756 504,838 420,886 310,884 262,846! 336,788 368,726 358,650", 16)
            .Border(Left, 8, Gold).Border(Right, 8, Gold).Folds("452,566,0 455,610,7 456,650,0")
            .Light(Curve.Strand("420,600,0 404,650,12 408,700,0")).Draw(s, 12);
        foreach (var (x, y, r) in ((int, int, int)[])[(458, 690, 24), (446, 764, 28), (394, 834, 24)])
            s.Spark(x, y, r, Gold.Ground);
    }

    /// <summary>
    /// Drawn before Cover, which hides the feet of the towers: the middle one stands on y 310,
    /// while the lid already begins at 292 there. Each side goes outer tower, wall, inner tower, so
    /// the wall's ends are covered on the inner side.
    /// </summary>
    static void Towers(Sketch s) => s.At(450, 0, () =>
    {
        s.Both(0, () =>
        {
            Tower(s, 290, 390, 27, 170, 0.5, Pink);
            // Five merlons, each 20 wide and 16 high, at a step of 36: the first spans x 80 to
            // 100, the last 224 to 244, where the outline turns down.
            new Pieces(Mid).Shape("60,330! 60,250! " + Many(5,
                i => $"{80 + i * 36},250! {80 + i * 36},234! {100 + i * 36},234! {100 + i * 36},250! ") + "244,350!", 10)
                .Draw(s, 11);
            Tower(s, 176, 330, 42, 116, 0.74, Blue);
        });
        Tower(s, 0, 310, 84, 104, 1.2, Blue);
        foreach (var x in (int[])[-52, 52]) Window(s, x, 284, 0.66);
    });

    /// <summary>
    /// The foot of the tower is at x, y and the wall rises by height, with half as its half width.
    /// The dome factor scales the roof and, up to a limit, the window.
    /// </summary>
    static void Tower(Sketch s, int x, int y, int half, int height, double dome, Ramp roof) => s.At(x, y, () =>
    {
        new Pieces(Pale).Even($"0,{-height}! {half},{-height}! {half + 3},0! 0,0!", half * 0.4).Draw(s, 11);
        // Hangs the window below the wall top by an amount that grows with the dome, so it clears
        // the gold band. For dome 0.5 the sill is 62.8 below the top and the window 38 high. The
        // cap of 0.8 keeps it within the low, broad middle tower.
        Window(s, 0, 78 * Math.Min(dome + 0.1, 0.8) + 16 - height, Math.Min(dome, 0.8));
        s.At(0, -height, dome, () =>
        {
            // The spire goes before the roof, which covers its foot. Outline widths are divided by
            // dome because the scaling of At multiplies them again: 9 / 0.5 is 18, drawn as 9.
            new Pieces(Gold).Even("0,-168! 7,-146 4,-120! 0,-120", 2).Draw(s, 9 / dome);
            new Pieces(roof).Even("0,-132! 22,-104 70,-76 86,-38 66,-2! 0,0", 20)
                .Border("-24,0 -36,-50 0,-128", 4, Gold).Border("24,0 36,-50 0,-128", 4, Gold)
                .Light(Curve.Strand("-66,-24,0 -64,-56,12 -34,-84,0")).In(Gold).Even("0,-8! 76,-8! 76,8! 0,8!", 5)
                .Draw(s, 12 / dome);
        });
    });

    static void Cover(Sketch s) => s.At(450, 0, () =>
    {
        // Hung before the lid is drawn: the roots at y 466 disappear behind the gold rim that is
        // added further down.
        var teeth = new Pieces(Bone);
        foreach (var (x, width, length) in ((int, int, int)[])[(30, 52, 62), (88, 52, 66), (154, 64, 118), (216, 48, 60),
            (300, 44, 70)])
            teeth.Fang(x, 466, width, length, -10).Fang(-x, 466, width, length, 10);
        teeth.Draw(s, 10);
        new Pieces(new Material(Blue, Deep, 330, 620)).Even("0,292 170,300 290,336 334,400 338,460! 0,462", 26)
            .Light(Curve.Strand("-300,372,0 -240,330,14 -130,312,0")).Draw(s, 13);
        s.Both(0, () =>
        {
            new Pieces(Gold).Shape("244,314! 290,330! 316,390 318,456! 278,456! 274,380", 10).Draw(s, 10);
            foreach (var (x, y) in ((int, int)[])[(278, 346), (294, 388), (298, 428)]) Bead(s, x, y, 6, Bone, 2);
            // Must stay in step with the lids in Draw. The gold brow comes after it, so it lies
            // over the upper edge of the eye.
            s.At(146, 394, 1.9, () => Glare(s, Pink));
            new Pieces(Gold).Lock("48,394,0 110,350,24 200,326,20 244,304,0", shade: 6).Draw(s, 9);
        });
        new Pieces(Gold).Even("0,448 346,442! 354,460 346,480! 0,486", 10).Even("0,384! 34,404! 40,470 0,512!", 9).Draw(s, 11);
        s.Fill("M-7 446A14 14 0 1 1 7 446L12 478H-12Z", Ink);
        s.Both(0, () => Jewel(s, 188, 464, 13, Pink, Gold));
        Jewel(s, 0, 338, 19, Pink, Gold, 1.4);
    });
}
