/*
 * Draws the Conductor from the back to the front: organ pipes and cape in the tail part, then
 * legs, coat and the winding stave in the body, then the arms and last the head. Limbs, coat and
 * head are drawn around an origin of their own, which At moves and turns into place, and Both
 * draws a half twice, mirrored about an axis. Glows are laid down before the armour around them,
 * so that they shine out of the gaps at neck, knees, elbows and eyes. Ramps and sparkles come from
 * Bosses, beads and jewels from Ornament.
 */
using static Nivra.Content.Bosses;
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>The Conductor: a tailcoat and the pieces of a suit of armour, with nothing but a glow between them.</summary>
static class Conductor
{
    /// <summary>
    /// The with expression copies Pale and replaces Shade in the copy, so the ramp that the other
    /// bosses share stays unchanged.
    /// </summary>
    static readonly Material Steel = new(Pale with { Shade = Mid.Ground });

    public static void Draw(Sketch s)
    {
        s.Part("tail", 450, 480, () =>
        {
            Organ(s);
            Cape(s);
        });
        s.Part("body", 450, 850, () =>
        {
            s.Oval(450, 868, 200, 16, Ink, 0.22);
            Legs(s);
            Coat(s);
            Stave(s);
        });
        s.Part("limb", 450, 400, () => Arms(s));
        s.Part("head", 450, 330, () => s.At(446, 250, 1, -7, () => Head(s)));
        // This repeats the place and turn of the head. The dark polygon covers the glowing eye in
        // the colour of the visor slit and leaves a thin pink line. If the eye in Head is moved or
        // enlarged, the polygon has to follow.
        s.Lids(() => s.At(446, 250, 1, -7, () => s.Both(() =>
        {
            s.Fill(Polygon((9, -24), (62, -38), (60, -11), (9, 7)), Ink);
            s.Fill(Curve.Strand("14,-4,0 34,-5,4 56,-18,0"), Pink.Ground);
        })));
    }

    static void Organ(Sketch s) => s.At(450, 560, () =>
    {
        s.Light(0, -160, 400, Pink.Shade, 0.4);
        // Pipes fan out from 450,560 by 8.5 degrees a step, from 42.5 on the outside to 17 on the
        // inside. The outer pairs come first, so that the inner ones overlap them. The steps -1, 0
        // and 1 are left out, where the figure stands in front.
        foreach (var i in (int[])[-5, 5, -4, 4, -3, 3, -2, 2])
            s.Group($"rotate({i * 8.5})", () =>
            {
                // Up is negative, so a smaller top means a taller pipe: step 5 gives -370 and step
                // 2 gives -472.
                var top = Math.Abs(i) * 34 - 540;
                new Pieces(Gold).Even($"0,{top}! 21,{top}! 21,-250! 9,-120! 0,-120!", 12).Even($"0,{top - 6}! 26,{top - 6}! " +
                    $"26,{top + 10}! 0,{top + 10}!", 6).Draw(s, 10);
                // The mouth of the pipe is an arch that hangs on top like the collar. Its curve
                // rises halfway to the control point, so for a top of -472 it stands on -384 and
                // peaks at -406.
                s.Fill($"M-11 {top + 88}Q0 {top + 44} 11 {top + 88}Z", Ink);
            });
    });

    static void Cape(Sketch s)
    {
        // Outline and gold border share this string, so the trimming follows the edge. The shadow
        // below repeats four of its points, and the two dark flaps end on its first and last,
        // 820,640 and 96,690; those have to be changed by hand.
        const string Hem = "820,640! 750,650 716,740! 640,716 580,800! 500,750 400,790! 330,730 230,770! 200,690 96,690!";
        new Pieces(new Material(Velvet, Pink, 480, 1000)).Shape($"340,370! 560,370! 660,520 {Hem} 240,540", 20)
            .Shadow("380,400! 530,400! 580,800! 500,750 400,790! 330,730")
            .Folds("330,480,0 280,620,8 230,766,0", "580,480,0 650,620,8 714,736,0").Border(Hem, 14, Gold).Draw(s, 13);
        new Pieces(Deep).Shape("340,360! 340,450 240,590 96,690! 40,676! 130,610 230,490", 12)
            .Shape("560,360! 570,450 690,580 820,640! 876,606! 770,560 660,470", 12).Draw(s, 12);
    }

    static void Legs(Sketch s)
    {
        // One set of points serves both legs: side is 1 or -1 and is passed where other calls give
        // a size.
        foreach (var (x, y, turn, side) in ((int, int, int, int)[])[(496, 590, -10, 1), (412, 604, 3, -1)])
            s.At(x, y, side, turn, () =>
            {
                // The thigh ends at 78 and the greave starts at 122. The glow fills that gap, and
                // the golden knee plate, added last, leaves its edges visible.
                s.Light(0, 100, 64, Pink.Ground, 1);
                new Pieces(Deep).Shape("-42,-30! 42,-30! 30,78! -28,78!", 12).Draw(s, 12);
                new Pieces(Steel).Shape("-28,122! 30,122! 30,160 19,212! 56,252! 10,254 -20,236! -18,206! -28,160", 13)
                    .Folds("-18,208,3 0,214,5 20,210,3", "-8,236,0 12,226,4 30,224,0").In(Gold)
                    .Shape("0,90! 32,112! 2,146! -30,112!", 8).Draw(s, 11);
            });
    }

    /// <summary>
    /// With the origin at 450,0, x counts from the middle of the body while y stays a canvas
    /// height.
    /// </summary>
    static void Coat(Sketch s) => s.At(450, 0, () =>
    {
        // The collar comes before the breastplate in order to stand behind it.
        s.Both(0, () => new Pieces(Deep).Shape("30,350! 50,270 128,226! 116,300 100,370!", 10)
            .Within((k, _) => k.Fill(Curve.Closed("44,350! 62,284 112,252! 90,356!"), Velvet.Ground)).Draw(s, 12));
        new Pieces(Steel).Even("0,346 96,352 112,430 70,540! 66,580! 0,612!", 18)
            .Folds("-66,540,3 0,566,6 66,540,3", "-76,506,3 0,534,6 76,506,3").Draw(s, 12);
        // The smaller pink oval leaves a dark rim around the empty neck, 10 wide at the sides and
        // 7 above and below.
        s.Oval(0, 348, 56, 19, Ink);
        s.Oval(0, 348, 46, 12, Pink.Ground);
        s.Light(0, 336, 80, Pink.Ground, 0.9);
        s.Both(0, () =>
        {
            // The gold border traces the inner edge of the tail by its own points, about 2 units
            // further out, so edge and border have to be moved together.
            new Pieces(new Material(Blue, Deep, 480, 800))
                .Shape("58,350! 124,360! 122,450 88,540 140,640 176,746! 96,680 52,570! 38,500! 62,420", 14)
                .Border("40,500 54,570 98,680 176,746", 9, Gold).In(Deep)
                .Shape("58,348! 104,372! 88,392! 108,410! 38,504! 56,420", 6)
                .Draw(s, 11);
            Bead(s, 76, 520, 8, Gold);
            Bead(s, 78, 552, 8, Gold);
        });
        // The lower frill comes first and the upper one overlaps it; the bow and its jewel then
        // hide the top of both.
        new Pieces(Bone).Even("0,420! 20,430 26,470! 12,468! 0,494!", 6).Even("0,376! 24,386 36,436! 16,432! 0,456!", 7)
            .Draw(s, 8);
        s.Both(0, () => new Pieces(Velvet).Shape("0,380! 50,358! 56,382 48,406!", 6).Draw(s, 9));
        Jewel(s, 0, 381, 12, Pink, Gold);
    });

    /// <summary>The music that nobody hears winds around him.</summary>
    static void Stave(Sketch s)
    {
        // Way holds the same points as the strand below, but without widths, because Along needs
        // the bare path. If one is changed without the other, the notes leave the lines.
        const string Way = "70,440 130,590 330,690 600,660 790,540 850,420";
        // Five copies, 12 apart, run from 24 above the path to 24 below it.
        for (var line = -2; line <= 2; line++)
            s.At(0, line * 12, () =>
                s.Fill(Curve.Strand("70,440,0 130,590,4 330,690,5 600,660,5 790,540,4 850,420,0"), Gold.Light, 0.9));
        foreach (var (along, up) in ((double, int)[])[(0.1, 0), (0.27, 14), (0.4, -8), (0.66, 12), (0.8, -6), (0.94, 6)])
        {
            var (x, y) = Curve.Along(Way, along);
            // The value up serves twice, as shift and as tilt: 14 puts a note 14 lower and turns
            // it by 14 degrees.
            s.At(x, y + up, 1, up, () =>
                new Pieces(Gold).Lock("14,-4,8 14,-66,8", shade: 2).Lock("14,-66,12 34,-48,13 36,-22,0", shade: 3)
                .Shape("-18,6 -6,-12 17,-8 8,11", 5).Draw(s, 8));
        }
    }

    static void Arms(Sketch s)
    {
        // The sleeves end near the elbows at 216,350 and 672,458, where the gauntlets begin. Their
        // upper ends at 330 and 570 lie under the shoulder plates drawn last.
        new Pieces(Blue).Lock(Curve.Round("330,400,66 236,372,58", false, true), shade: 14)
            .Lock(Curve.Round("570,404,66 650,456,58", false, true), shade: 14).Draw(s, 12);
        s.At(216, 350, 1, -24, () =>
        {
            Gauntlet(s);
            // The baton precedes the fist, which thereby closes over it. Its tip at 170,-270 is
            // repeated in the sparkle.
            new Pieces(Bone).Lock("-24,-128,13 70,-196,9 170,-270,5", shade: 2).Draw(s, 9);
            new Pieces(Steel).Shape("-24,-104! -32,-144 -14,-170 20,-168 32,-140 22,-104!", 9)
                .Folds("-28,-150,0 -12,-148,4 6,-146,0", "-28,-130,0 -12,-129,4 4,-128,0")
                .Lock(Curve.Round("22,-116,22 30,-140,20 16,-158,17", false, true), shade: 5).Draw(s, 10);
            Sparkles(s, (170, -270, 30));
        });
        s.At(672, 458, 1, 42, () =>
        {
            Gauntlet(s);
            var hand = new Pieces(Steel);
            // Fingers and thumb are strings of x, y and width; the palm follows and covers their
            // roots.
            foreach (var finger in (string[])["-20,-118,20 -44,-130,18 -60,-152,13", "-17,-140,18 -26,-174,17 -20,-204,12",
                "-1,-144,18 0,-182,17 10,-212,12", "14,-140,18 24,-172,16 38,-196,12", "22,-128,16 42,-148,15 60,-160,11"])
                hand.Lock(Curve.Round(finger, false, true), shade: 5);
            hand.Shape("-20,-102! -28,-136 0,-152 30,-134 20,-102!", 8).Draw(s, 10);
            Bead(s, 0, -128, 8, Pink);
        });
        // Both takes 450 as its axis here, so these x values count outwards from the middle: 104
        // lands on 346 and 554.
        s.Both(450, () =>
        {
            new Pieces(Steel).Shape("104,400! 176,392! 188,436! 150,442 112,436!", 9)
                .Shape("88,356 130,332 176,346 208,330! 196,398! 146,412 96,404!", 14).Border("200,392 146,406 92,398", 10, Gold)
                .Light(Curve.Strand("104,378,0 118,354,10 150,346,0")).Draw(s, 12);
            Bead(s, 146, 376, 9, Pink);
        });
    }

    /// <summary>From the elbow at 0,0 up to the wrist.</summary>
    static void Gauntlet(Sketch s)
    {
        s.Light(0, 0, 70, Pink.Ground, 1);
        new Pieces(Steel).Shape("-38,-14! 0,-24 38,-14! 24,-60 20,-98! -20,-98! -24,-60", 12)
            .Border("-40,-20 0,-30 40,-20", 10, Gold)
            .In(Gold).Shape("-25,-94! 25,-94! 25,-106! -25,-106!", 4).Draw(s, 11);
    }

    static void Head(Sketch s)
    {
        new Pieces(Steel).Even("0,-92 52,-76 72,-24 66,30 34,62 0,78!", 18).Even("0,10! 74,-12! 64,34 32,64 0,84!", 14)
            .Folds("-18,30,5 -17,56,5", "-36,24,5 -33,46,5", "18,30,5 17,56,5", "36,24,5 33,46,5").Draw(s, 12);
        // The slit is the dark ground for the eyes, and the nose ridge drawn later parts it in
        // two.
        s.Fill(Polygon((-68, -42), (0, -22), (68, -42), (66, -10), (0, 12), (-66, -10)), Ink);
        s.Both(0, () =>
        {
            s.Light(34, -14, 44, Pink.Ground, 0.9);
            s.Fill(Curve.Closed("12,-8! 58,-28! 46,-10 28,-4"), Pink.Light);
            Bead(s, 72, -18, 10, Gold, 4);
        });
        new Pieces(Gold).Even("0,-70! 9,-60! 6,40! 0,86!", 4).Draw(s, 7);
        s.At(6, -66, 1, 10, () =>
        {
            // Both feathers start at 50,-30, behind the crown of the hat, and the jewel at 48,-34
            // marks the spot where they are fastened.
            new Pieces(Pink).Lock("50,-30,10 104,-84,42 164,-92,30 186,-56,0", 0.2, 0.7, 9)
                .Lock("50,-30,10 84,-104,44 130,-150,30 168,-144,0", 0.2, 0.7, 9).Draw(s, 10);
            // The brim is added after the crown and its band, so that it covers their lower edge.
            new Pieces(Deep).Even("0,-156 74,-146! 62,-70 62,-4! 0,6", 18).Border("-70,-34 0,-24 70,-34", 26, Velvet)
                .Light(Curve.Strand("-52,-134,0 -44,-96,12 -42,-58,0"))
                .Even("0,-4 70,-12 118,-30! 100,4 50,18 0,22", 8).Border("-118,-26 -98,3 0,21 98,3 118,-26", 7, Gold).Draw(s, 12);
            Jewel(s, 48, -34, 12, Pink, Gold);
        });
    }
}
