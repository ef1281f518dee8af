/*
 * Draws the training dummy as body, sword, shield and head, in that order, without lids. Body and
 * head are shifted by 450, so that x = 0 is the middle and Even and Both can mirror half an
 * outline about it, while y stays a canvas height. Sword and shield have their origin at the hand
 * that holds them. The colours are ramps made here from one tone apiece, with a few taken from
 * Bosses.
 */
using static Nivra.Content.Bosses;

namespace Nivra.Content;

/// <summary>The Sturdy Dummy: a sack of straw on a post, patched after each lesson, with a pot for a helmet.</summary>
static class Dummy
{
    /// <summary>
    /// The large pieces share this contour width; the patch and the arrow use thinner ones to suit
    /// their size.
    /// </summary>
    const double Contour = 12;

    static readonly Ramp Wood = Ramp.Of("#b8804c"), Straw = Ramp.Of("#f5cc5a"), Sack = Ramp.Of("#ecd2a8"),
        Steel = Ramp.Of("#a8b2d0"), Red = Ramp.Of("#e0525c"), Cloth = Ramp.Of("#5a8fd0");

    public static void Draw(Sketch s)
    {
        // The point given to Part is in canvas coordinates, outside the shift by At, so it says
        // 450 where the drawing inside says 0.
        s.Part("body", 450, 850, () => s.At(450, 0, () =>
        {
            Post(s);
            Trunk(s);
        }));
        s.Part("sword", 190, 400, () => s.At(172, 402, 1, -14, () => Sword(s)));
        s.Part("shield", 710, 400, () => s.At(724, 440, () => Shield(s)));
        s.Part("head", 450, 340, () => s.At(450, 0, () => Head(s)));
    }

    static void Post(Sketch s)
    {
        s.Oval(0, 852, 210, 24, Ink, 0.22);
        // The crossbar is a single lock from -300 to 300 and is added last, so it passes in front
        // of the post.
        new Pieces(Wood).Even("0,620! 30,620! 32,800! 0,800!", 14).Folds("-8,700,0 -12,750,5 -6,796,0")
            .Even("0,790! 110,790! 138,852! 0,862", 16).Folds("-90,822,0 -20,830,5 50,824,0")
            .Lock("-300,404,40 300,404,40", shade: 10).Draw(s, Contour);
        new Pieces(Straw).Shape("-110,620! 110,620! 160,750! 104,716! 92,774! 44,724! 6,782! -34,724! -88,772! -102,714! " +
                "-162,746!", 14)
            .Folds("-70,660,0 -80,700,6 -84,744,0", "0,670,0 2,710,6 4,750,0", "70,660,0 80,700,6 86,744,0").Draw(s, Contour);
        // The straw of a hand comes first, then the sack cuff covers its inner ends and the border
        // ties it off.
        s.Both(() => new Pieces(Straw)
            .Shape("150,362! 262,340! 240,378! 276,402! 240,426! 258,468! 150,448!", 10)
            .Folds("190,384,0 216,378,5 240,364,0", "190,424,0 216,430,5 238,444,0")
            .In(Sack).Shape("90,346 190,358! 198,404 190,454! 90,474", 12).Border("176,356 184,404 176,456", 12, Wood)
            .Draw(s, Contour));
    }

    static void Trunk(Sketch s)
    {
        new Pieces(Sack).Even("0,326 110,340 158,420 160,530 122,630! 136,672! 0,684", 30)
            .Border("-130,628 0,648 130,628", 20, Wood)
            .Within((_, _) =>
            {
                // The discs go from large to small, since each covers the middle of the one
                // before. What stays visible is a dark rim of 5, a red ring of 27, a pale ring of
                // 26 and a red centre of radius 40 for the star.
                foreach (var (radius, colour) in ((int, string)[])
                    [(98, Red.Line), (93, Red.Ground), (66, "#fff6e4"), (40, Red.Ground)])
                    s.Oval(-6, 506, radius, radius, colour);
                s.Fill(Star(-6, 508, 25), Gold.Ground);
            }).Draw(s, Contour);
        s.At(108, 574, 1, 14, () =>
        {
            new Pieces(Cloth).Shape("-30,-28! 30,-28! 30,28! -30,28!", 8).Draw(s, 6);
            // The stitches are 16 long and straddle the edge of the patch: those at the top run
            // from -36 to -20 across the edge at -28.
            s.Line("M-14-36v16M14-36v16M-14 20v16M14 20v16M-38 0h16", Sack.Line, 5);
        });
        // The origin is the point where the arrow enters the sack, so no head is drawn; the shaft
        // runs out to -130 and the feathers lie over its end.
        s.At(-66, 478, 1, 24, () => new Pieces(Wood).Lock("0,0,9 -130,0,11", shade: 3)
            .In(Velvet).Shape("-96,0! -122,-24! -162,-24! -140,0! -162,24! -122,24!", 6).Draw(s, 8));
        // The hanging end of the scarf comes first, so that the loop around the neck covers where
        // it starts.
        new Pieces(Red).Shape("50,350! 110,340! 150,410 206,500! 136,520! 104,440", 12).Border("126,490 196,470", 12, Sack)
            .Shape("-112,304! 0,326 112,304! 126,364! 0,394 -126,364!", 12)
            .Folds("-80,334,0 -30,356,6 30,358,0", "20,376,0 70,364,5 104,344,0").Draw(s, Contour);
    }

    static void Head(Sketch s)
    {
        // Straw goes before the face, which hides its inner ends.
        s.Both(() => new Pieces(Straw).Shape("90,150! 186,176! 152,196! 182,240! 138,232! 142,276! 96,240!", 8).Draw(s, Contour));
        new Pieces(Sack).Even("0,110 96,134 130,220 98,312 0,342", 22).Draw(s, Contour);
        s.Both(() =>
        {
            s.Oval(80, 272, 24, 14, Pink.Ground, 0.7);
            s.Oval(50, 232, 28, 28, Ink);
            s.Oval(50, 232, 21, 21, Cloth.Shade);
            // Both strokes of the cross span 42 to 58 and 224 to 240, which centres them on the
            // button at 50,232.
            s.Line("M42 224l16 16m0-16l-16 16", "#fff6e4", 5);
            s.Fill(Curve.Strand("18,204,6 50,194,13 88,184,4"), Ink);
        });
        s.Line("M-48 286Q0 316 48 286M-30 288l-6 18M0 292v20M30 288l6 18", Sack.Line, 6);
        // The handle comes first and vanishes behind the pot; the rim comes last and covers the
        // pot's lower edge.
        s.At(0, 160, 1, -7, () => new Pieces(Steel).Lock("110,-40,18 168,-58,18 164,-100,18 100,-88,18", shade: 4)
            .Even("0,-124 96,-116! 122,-14! 0,-4", 24).Light(Curve.Strand("-70,-104,0 -82,-64,16 -88,-26,0"))
            .Folds("30,-100,0 46,-80,6 34,-58,0")
            .Even("0,-22 146,-28! 152,4! 0,14", 8).Draw(s, Contour));
    }

    /// <summary>
    /// The blade points up from the origin. The sack wrapping is added last and closes over the
    /// grip around 0,0, where the hand is.
    /// </summary>
    static void Sword(Sketch s) => new Pieces(Wood).Even("0,-330! 30,-280! 26,-50! 0,-50!", 14).Folds("0,-290,0 0,-170,5 0,-70,0")
        .Even("0,-50! 13,-50! 13,56! 0,66", 5).Even("0,-66! 66,-62! 66,-34! 0,-30!", 8)
        .In(Sack).Even("0,-26 32,-18 36,16 0,32", 10).Folds("-26,-4,0 0,0,5 26,-4,0").Draw(s, Contour);

    /// <summary>
    /// Discs are stacked from large to small: the wood is 18 smaller than the steel in both radii,
    /// which leaves an even rim, and the boss covers the middle of the plank lines.
    /// </summary>
    static void Shield(Sketch s) => new Pieces(Steel).Add(Disc(0, 0, 104, 116), 10)
        .In(Wood).Add(Disc(0, 0, 86, 98), 14).Folds("-44,-90,4 -44,90,4", "0,-100,4 0,100,4", "44,-90,4 44,90,4")
        .In(Steel).Add(Disc(0, 0, 32, 34), 10).Draw(s, Contour);
}
