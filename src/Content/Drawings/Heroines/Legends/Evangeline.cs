/*
 * Draws another legend's things and offers them through Own, with the cloak and footwear passed by
 * name. Kit sets each drawing at its layer's origin: the staff is drawn around the fist, the halo
 * and winglets around the head. Painting follows the order of calls, so glows, frills and skirts
 * come before what covers them. Winglet is the shared motif of belt, crown and sandals.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>
/// The angel who fell off the edge reading: the book has come along, on a staff, and so has a window from home.
/// </summary>
static class Evangeline
{
    static readonly Ramp Rose = Ramp.Of("#ff8fb8"), Sky = Ramp.Of("#8fd0ff");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Weapon, Cloak: Ribbons, Footwear: Sandal);

    static void Nimbus(Sketch s)
    {
        s.Pane(150, "#ffffff", "#fff0c8");
        s.Around(12, i =>
        {
            var pane = Curve.Even("0,-196! 28,-168 35,-130 20,-70! 0,-70");
            s.Fill(pane, s.Down(-190, -80, i % 2 == 0 ? "#b088f0" : "#5aa8f5", "#e8e0ff"), 0.9).Line(pane, Metal.Ground, 4)
                .Fill(Star(0, -146, 15, 0, 4, 0.5), "#ffffff", 0.9);
            // 15 degrees is half the step between twelve panes, 360 / 12 = 30, so each stud falls
            // between two panes. It has to change along with the count.
            s.Oval(Polar(168, 15).X, Polar(168, 15).Y, 6, 6, Metal.Ground);
        });
    }

    /// <summary>
    /// The third number of each point swells and shrinks, 16, 34, 10, 32, 12, 26, which makes the
    /// ribbon seem to twist.
    /// </summary>
    static void Ribbons(Sketch s) => s.Both(() => new Pieces(Accent)
        .Lock("30,480,16 140,620,34 190,760,10 170,880,32 210,990,12 250,1010,26", 0.1, 0.4)
        .Edged(1.6, Cloth.Linen).Draw(s, 4.6));

    static void Outfit(Sketch s)
    {
        s.Frill("-150,850 -80,884 0,894 80,884 150,850", 56, Main, Accent);
        new Pieces(new Material(Second, Rose, 560, 900)).Skirt(450, 44, 856, 152, 7, depth: 42, border: Accent, width: 4, lift: 6)
            .Stitched("-128,836 0,868 128,836", 8, _ => s.Fill(Curve.Even("0,-5! 5,-10 10,-4 0,9!"), "#ffffff")).Draw(s);
        // Four long panels first, then five short ones over them, each set from the outside in.
        // The start shifts by -turn, towards the side the panel leans to, so the panels spread at
        // the waist as well.
        foreach (var (length, turns) in ((int, int[])[])[(350, [-19, 19, -7, 7]), (230, [-27, 27, -14, 14, 0])])
            foreach (var turn in turns)
                s.At(-turn, 450, 1, turn, () => new Pieces(Main)
                    .Even($"0,0 12,0! 30,{length / 2} 32,{length - 56} 0,{length}!", 6).Edged(3.4, Accent)
                    .Within((k, _) => k.Both(() => k.Scroll(0, length - 34, 0.6, -8, Accent.Shade))).Draw(s, 4.4));
        new Pieces(Main).Shape(Outfits.Low, 8).Shadow(Outfits.Bust)
            .In(Rose).Even("0,404! 26,392 58,392! 50,424 44,462! 0,480!", 5).Edged(3, Accent)
            .Stitched("0,418 0,460", 3, _ => s.Line("M-8-10L8 10M-8 10L8-10", Main.Ground, 2.2)).Draw(s);
        s.Frill("-54,300 -32,328 0,336 32,328 54,300", 16, Second, Accent);
        s.Both(() => Winglet(s, 8, 476, 0.8));
        s.Jewel(0, 476, 9, Sky);
    }

    static void Collar(Sketch s)
    {
        s.Beads("-18,262 0,272 18,262", 2.6, Finery.Pearl);
        // Hangs from the lowest bead of the string, at 272.
        s.Drop(0, 274, 6, 5.6, Sky);
        Cloth.Bow(s, 0, 340, 0.8, Accent);
        s.Jewel(0, 340, 6, Rose);
    }

    static void Crown(Sketch s)
    {
        s.At(-6, -40, 1.1, -14, () =>
        {
            s.Haze(0, 0, 110, 44, "#fff6c8", 0.8).Rod(Disc(0, 0, 66, 15), Metal, 8, 3.6);
            // The stars follow the front curve of the halo: y is 12 in the middle and about 6 at
            // 50. Dividing by 420.0 keeps the fraction that whole numbers would lose.
            foreach (var x in (int[])[-50, -26, 0, 26, 50])
                new Pieces(Metal).Add(Star(x, 12 - x * x / 420.0, x == 0 ? 20 : 12, 0, 4, 0.36), 1).Draw(s, 3.4);
            s.Drop(62, 6, 16, 4.6, Rose);
        });
        s.Both(() =>
        {
            Winglet(s, 76, 62, 1);
            Cloth.Bow(s, 76, 66, 0.52, Accent, 20);
        });
        s.Beads("-66,44 -36,20 0,13 36,20 66,44", 3, Finery.Pearl);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        var bare = Arms.Bare(s, arm);
        // The frill goes on before the ring, which covers its upper edge; the ring needs the
        // outline that Arms.Bare returns.
        arm.On(s, 3.56, () => s.Frill("-10,0 0,2 10,0", 11, Main));
        bare.Ring(s, 3.46, 3.6, Accent);
        Arms.Puff(s, arm);
    }

    static void Sandal(Sketch s, Limb leg)
    {
        var stocking = Legs.Bare(s, leg, Main);
        // Three thin straps, each 0.04 of the limb's measure wide, drawn on the stocking before
        // the shoe goes over it.
        foreach (var place in (double[])[3.2, 3.45, 3.7]) stocking.Ring(s, place, place + 0.04, Accent, 0);
        Legs.Shoe(s, stocking, Rose);
        leg.On(s, 3.9, () => Winglet(s, 12, 0, 0.7));
    }

    static void Weapon(Sketch s)
    {
        s.Light(0, -250, 110, "#fff0c8", 0.8);
        Weapons.Shaft(s, -190, 460, 9, Metal);
        // The head starts at -180, ten below the top of the shaft at -190, so that it covers the
        // joint. The glow, at -250, lies 70 above that, behind the book.
        s.At(0, -180, () =>
        {
            s.Rod(Curve.Closed("0,0! -56,-56 -66,-110 -32,-136 0,-112! 32,-136 66,-110 56,-56"), Metal, 8);
            new Pieces(Rose).Lock("4,-44,9 16,10,11 4,70,11", shade: 2).Even("0,-88! 52,-96! 52,-40! 0,-32!", 3).Edged(2, Metal)
                .In(Cloth.Linen).Even("0,-92! 22,-104 46,-100! 46,-46! 22,-50 0,-38!", 3).Folds("0,-92,1.6 0,-38,1.6")
                .Within((k, _) => k.Both(() => k.Line(Many(4, i => $"M8 {-85 + i * 10}q14-9 30-5"), Rose.Shade, 1.6)))
                .Draw(s, 4.4);
            Cloth.Star(s, 0, -142, 13, Metal);
            Cloth.Bow(s, 0, 8, 0.7, Rose);
        });
    }

    /// <summary>
    /// One wing only, spreading from x,y; callers wrap it in Both where they want a pair.
    /// </summary>
    static void Winglet(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        // Counts down so that the longest feather comes last and lies on top: 35 long at -74
        // degrees first, 62 long at -140 last.
        for (var i = 3; i >= 0; i--) s.Leaf(0, 0, 62 - i * 9, -140 + i * 22, Cloth.Linen, width: 0.18);
    });
}
