/*
 * Draws the halo, clothes, monocle, knives and tray of one figure as vector shapes. Own hands the
 * drawing methods over as delegates, so nothing is painted until its holder calls them with a
 * Sketch, and with a Limb as well for a sleeve or a trouser leg. The methods keep no state between
 * calls; they share the two ramps and Key, which both the halo and the belt place with At. Inside
 * a method the order of calls is the order of layers, so a later shape covers an earlier one.
 * Outlines are text in which an exclamation mark makes a point a corner.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>The butler of every Starkeeper: a key for each, swallow tails lined with the night, and a tray that cuts.</summary>
static class Sable
{
    static readonly Ramp Wine = Dye("#8a3f9a"), Night = Dye("#5a48c8");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Knives, Guard: Tray, Cloak: Tails,
        Footwear: Trousers);

    static void Nimbus(Sketch s)
    {
        s.Pane(140, "#e0d0ff", "#7a58d8");
        // The half turn puts the bow of a key on the ring at radius 140 and points its bits
        // outwards. A key is 66 long, so the full-sized ones reach radius 206 and those at 0.7
        // about 186.
        s.Around(12, i => s.At(0, -140, i % 2 == 0 ? 1 : 0.7, 180, () => Key(s)), 15);
        s.Hoop(140, Metal.Ground, 5);
        s.Line(Disc(0, 0, 116), Metal.Light, 1.4);
        // Sixty ticks start at radius 134, as on a clock face. Where i divides by 5 the tick runs
        // 18 inwards and meets the circle of radius 116; the others stop at 127.
        s.Around(60, i => s.Line(i % 5 == 0 ? "M0-134v18" : "M0-134v7", Metal.Light, i % 5 == 0 ? 3.4 : 1.4));
    }

    static void Tails(Sketch s)
    {
        s.Both(() => new Pieces(new Material(Night, Wine, 560, 1040))
            .Shape("0,470! 44,466! 100,600 170,820 226,1060! 140,990 60,860 0,640!", 8).Starry(560, 1040, 70).Edged(3.4, Metal)
            .Draw(s));
        new Pieces(Hair).Lock(Curve.Round("-40,620,20 -140,720,22 -220,680,24 -226,590,25 -196,530,26 -220,480,24", false, true),
            0.4, 0.8, 5).Draw(s);
        Cloth.Bow(s, -222, 590, 0.8, Wine, 10);
        s.Jewel(-224, 604, 7, Metal);
    }

    static void Outfit(Sketch s)
    {
        // Even takes the right half of an outline, from x 0 back to x 0, and mirrors it. Buttons
        // are not mirrored, so both columns are listed.
        new Pieces(Second).Shape(Outfits.Bodice, 8)
            .In(Wine).Even("0,384! 30,330 60,330! 60,390 48,440 54,500! 20,530! 0,506!", 6)
            .Chequered(340, 530, 7, Wine.Light, 0.25).Edged(2, Metal)
            .Buttons(Metal, 3.4, (-10, 410), (10, 410), (-10, 440), (10, 440), (-10, 470), (10, 470)).Draw(s);
        s.Both(() =>
        {
            new Pieces(Main).Shape("30,274! 60,292 72,308! 63,350 62,384 50,424 46,466 86,570 134,760 190,960! " +
                    "130,860 76,690 46,540 28,460! 28,400", 7)
                .Edged(3, Metal).Stitched("66,560 100,700 140,830", 5, _ => s.Scroll(-10, 6, 0.55, 60, Metal.Ground)).Draw(s);
            new Pieces(Night).Shape("26,270! 48,290! 42,306! 62,304! 50,350 26,408! 22,330", 3).Edged(2.2, Metal).Draw(s, 4.4);
        });
        s.Beads("10,470 28,496 48,474", 1.8, Metal);
        // The cast gives the list a type, which foreach needs. The three keys hang 24 degrees
        // apart from the lowest part of the ring, whose bottom is at 500 + 15, and the ring comes
        // after them so that it passes over their bows.
        foreach (var turn in (int[])[26, 2, -22]) s.At(-52, 516, 0.9, turn, () => Key(s));
        s.Rod(Disc(-50, 500, 15), Metal, 4);
    }

    static void Collar(Sketch s)
    {
        s.Frill("-12,326 0,330 12,326", 26, Second);
        s.Frill("-14,300 0,304 14,300", 28, Second);
        Collars.Points(s, Second);
        Cloth.Bow(s, 0, 292, 0.66, Wine);
        s.Jewel(0, 292, 6.4, Metal);
        // The slit is 5.4 tall inside a jewel of 6.4, so it stays within the stone.
        s.Oval(0, 292, 1.5, 5.4, Ink);
        s.Beads("44,326 52,358 70,318", 1.8, Metal);
        Cloth.Star(s, 44, 324, 8, Metal);
    }

    /// <summary>A monocle, and rings in her ear.</summary>
    static void Crown(Sketch s)
    {
        // The glass is filled at 0.12 opacity to let the eye show through. The chain below starts
        // at 56,134, about 26 from the centre 33,122 and so on the rim of 25; move them together.
        s.Oval(33, 122, 25, 25, "#ffffff", 0.12).Rod(Disc(33, 122, 25), Metal.Ground, 2.6, 2)
            .Fill(Curve.Strand("40,102,0 49,108,3 53,118,0"), "#ffffff", 0.8);
        s.Beads("56,134 66,186 86,190 90,130", 1.6, Metal);
        s.Drop(76, 194, 4, 4.4, Night);
        s.Rod("M-92-4l16 4M-92 8l16 4", Metal, 4);
        s.Beads("-86,14 -82,46 -56,44", 1.8, Metal);
        s.At(-54, 40, 1, -20, () => new Pieces(Metal).Add("M6-20A20 20 0 1 0 6 20A26 26 0 0 1 6-20Z", 2).Draw(s, 4));
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        var sleeve = Arms.Sleeve(s, arm, Main, Second).Ring(s, 3.76, 4, Second);
        // The cuff ends at 3.8 and the ring of Second under it starts at 3.76, so this overlap
        // hides the seam only while the cuff is drawn last.
        new Pieces(Night).Shape(sleeve.Band(3.2, 3.8, 4, -2), 3).Edged(2.2, Metal).Buttons(Metal, 2.6, arm.At(3.54)).Draw(s, 4);
        arm.On(s, 0, () => new Pieces(Main).Shape("-8,-34! 14,-30 34,-18! 24,10! -4,-6", 3).Edged(2.4, Metal).Draw(s, 4));
    }

    static void Trousers(Sketch s, Limb leg)
    {
        // No skirt hides her hips, so each leg goes on up to the waist.
        var waist = leg.Root.X / 3 - 7;
        // Stripping the corner marks lets the leg outline run on smoothly between the two waist
        // corners, which carry marks of their own. A root at x 30 would give waist 3, corners at
        // -23 and 29, and a side stripe that starts at 13.
        new Pieces(Main).Shape($"{N(waist - 26)},490! {Legs.Outline(leg, 0, 4, _ => 0).Replace("!", "")} {N(waist + 26)},490!", 9)
            .Folds(Legs.Knee(leg))
            .Border($"{N(waist * 2 + 7)},520 {P(leg.At(0.3))} {P(leg.At(1))} {P(leg.At(2))}! {P(leg.At(3.2))}", 1, Night).Draw(s);
        // Arguments are evaluated first, so the boot is painted, then its ring, and the shoe goes
        // over both.
        Legs.Shoe(s, Legs.Boot(s, leg, 3.1, Second).Ring(s, 3.1, 3.17, Metal), Main);
        foreach (var place in (double[])[3.35, 3.55, 3.75]) leg.On(s, place, () => s.Jewel(4, 0, 1.6, Main));
    }

    static void Knives(Sketch s)
    {
        // The blades turn about 0,0, which lies inside the handles (-56 to 32), so they fan out
        // from one grip in steps of 26 degrees.
        foreach (var turn in (int[])[-30, -4, 22])
            s.Group($"rotate({turn})", () => new Pieces(Finery.Steel).Shape("-4,-50! -5,-170! 9,-140 10,-60! 4,-50!", 3)
                .In(Metal).Even("0,-56 6,-52! 4,0 7,24 0,32", 2).Draw(s, 4));
    }

    static void Tray(Sketch s) => s.At(212, 376, () =>
    {
        // Squashing a round star lays it flat, as if seen from the side. The ink star, 122 by
        // about 32, sticks out behind the steel one, 114 by about 27, and so serves as its
        // outline.
        s.Group("scale(1 0.26)", () => s.Fill(Star(0, 0, 122, 0, 18, 0.8), Ink));
        s.Group("scale(1 0.24)", () => s.Fill(Star(0, 0, 114, 0, 18, 0.8), Finery.Steel.Light));
        new Pieces(Finery.Steel).Add(Disc(0, 0, 88, 18), 3).Edged(2.4, Metal).Draw(s, 2.4);
        new Pieces(Second).Lock("46,-26,12 70,-40,9 80,-66,6", shade: 2).Lock("-6,-56,6 -28,-52,6 -8,-20,5", shade: 1)
            .Shape("4,-68! 36,-68! 52,-32 38,0! 2,0! -12,-32", 5).Border("-14,-36 20,-28 54,-36", 13, Night)
            .Stitched("0,-32 20,-28 40,-32", 3, _ => s.Spark(0, 0, 5, Metal.Ground))
            .In(Metal).Shape("2,-68! 14,-78 20,-92! 26,-78 38,-68!", 2).Draw(s, 4.4);
        new Pieces(Second).Shape("-70,-26! -34,-26! -40,-4 -52,2 -64,-4", 3).Border("-72,-23 -32,-23", 3, Metal).Draw(s, 4);
        // The steam rises from the middle of the cup, whose rim runs from -70 to -34.
        Weapons.Steam(s, -52, -32);
        s.Spark(104, 0, 18, "#ffffff");
    });

    /// <summary>It hangs by its bow from 0,0.</summary>
    static void Key(Sketch s)
    {
        // Shaft, two bits and bow are joined into one path and stroked together. The bow is
        // centred at 11 with radius 9, so its lower edge is at 20, where the shaft begins.
        s.Rod("M0 20V66M0 62h11M0 52h8" + Disc(0, 11, 9), Metal.Ground, 4.4, 3);
        s.Line("M-1 22V64", Metal.Light, 1.2);
    }
}
