/*
 * Draws the large things borne on a back and pairs each with a small one from Belts. Parts is the
 * way in: a key leads to a Keepsake that holds two methods, and nothing is painted until one of
 * them is called with a Sketch. The private methods mostly move the origin to the object's own
 * middle or foot first, so the numbers inside are local to it. Weapons and Cloth lend shared
 * pieces such as shafts, stars and bows.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What somebody carries on her back, larger than would be wise.</summary>
static class Burdens
{
    static readonly Ramp Wood = Ramp.Of("#a8704a"), Wicker = Ramp.Of("#d9a060"), Leaf = Ramp.Of("#a8c850");

    /// <summary>
    /// Keys are matched by exact spelling and case. The index form of the initializer lets a
    /// repeated key silently replace the earlier entry instead of throwing.
    /// </summary>
    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["great-shield"] = new(Belts.Letters, GreatShield),
        ["torn-umbrella"] = new(Belts.Barometer, TornUmbrella),
        ["sapling"] = new(Belts.MapRoll, Sapling),
        ["stolen-oars"] = new(Belts.Net, StolenOars),
        ["rocket"] = new(Belts.Crackers, Rocket),
        ["dinner-bell"] = new(Belts.Mittens, DinnerBell),
        ["pinwheels"] = new(Belts.ClockworkDuck, Pinwheels),
    };

    /// <summary>Made for a knight of twice the squire's size.</summary>
    static void GreatShield(Sketch s) => s.At(0, 570, 1, 6, () =>
    {
        // Only the right half is written down; Even completes it on the left, so all x values stay
        // at zero or above.
        const string Half = "0,-300 90,-292 178,-250! 190,-90 150,110 0,330!";
        new Pieces(Second).Even(Half, 12).Within((k, _) =>
            {
                // The rectangle starts at x 0 and so colours only the right half, leaving the left
                // in Second. It is larger than the outline on the other sides and is cut to it.
                k.Fill("M0-320H220V340H0Z", Main.Ground).Fill("M0-320H220V340H0Z", Main.Shade, 0.35);
                // Eight rays lie 45 degrees apart; the start at 22.5 keeps them off the upright
                // and level axes.
                k.Around(8, i => k.Fill("M-13-40L0-250L13-40Z", i % 2 == 0 ? Metal.Ground : Metal.Shade, 0.9), 22.5);
            })
            .Edged(20, Metal).Draw(s);
        // The rivets stand 14 below the shield's top edge at -300 and so fall within the rim of
        // 20.
        foreach (var (x, y) in Curve.Spread("-160,-246 0,-286 160,-246", 7)) s.Oval(x, y, 5, 5, Metal.Light);
        Cloth.Star(s, 0, 0, 62, Metal);
    });

    /// <summary>It stood open in the storm that she had ruled out.</summary>
    static void TornUmbrella(Sketch s) => s.At(-78, 318, 1, -14, () =>
    {
        const double Reach = 212;
        // Ribs are 45 degrees apart. Tip(8) falls on Tip(0), which lets the last panel close the
        // ring without a special case.
        Spot Tip(double rib) => Polar(Reach, rib * 45);
        // Half way between two ribs the cloth reaches only 212 * 0.84, about 178, so the edge
        // curves inwards from tip to tip.
        Spot Hem(double rib) => Polar(Reach * 0.84, rib * 45 + 22.5);
        Weapons.Shaft(s, 0, 330, 10, Wood);
        // Panel 6 lies between the ribs at 270 and 315 degrees. Its edge jumps between far and
        // near points (190, 112, 164 and so on) at turns that rise from 6 to 39, so it stays
        // within the panel. Trim removes the last blank before the text is spliced into the
        // outline.
        for (var i = 0; i < 8; i++)
        {
            // One panel is in rags.
            var hem = i == 6 ? Many([(190, 6), (112, 14), (164, 20), (84, 26), (150, 33), (120, 39)],
                ((int Far, int Turn) at) => P(Polar(at.Far, 270 + at.Turn)) + "! ").Trim() : P(Hem(i));
            new Pieces(i % 2 == 0 ? Accent : Cloth.Linen).Shape($"0,0! {P(Tip(i))}! {hem} {P(Tip(i + 1))}!", 7).Draw(s);
        }
        // Rib 7, at the edge of the torn panel, is bent; the others end at 220, which is 8 beyond
        // the cloth.
        s.Around(8, i => s.Rod(i == 7 ? "M0 0V-130L30-190" : $"M0 0V{N(-Reach - 8)}", Metal, 4));
        // The knobs repeat the choice made for the ribs, or the bent one's would float where the
        // straight end had been.
        s.Around(8, i => s.Oval(i == 7 ? 30 : 0, i == 7 ? -192 : -Reach - 10, 6, 6, Ink)
            .Oval(i == 7 ? 30 : 0, i == 7 ? -192 : -Reach - 10, 4, 4, Metal.Light));
        s.At(-46, 118, 1, 20, () =>
        {
            new Pieces(Main).Shape("-20,-18! 18,-20! 20,18! -18,20!", 3).Draw(s, 3.4);
            s.Line("M-24-8h9M-24 8h9M16-8h9M16 8h9M-8-24v9M8-24v9M-8 15v9M8 15v9", Wood.Line, 2.4);
        });
    });

    /// <summary>She measures time in trees, so she has one with her.</summary>
    static void Sapling(Sketch s) => s.At(-50, 420, () =>
    {
        // The third number of each point is the width there: the trunk thins from 26 to 6, and the
        // branches start inside it.
        new Pieces(Wood).Lock("40,160,26 -40,-90,20 -96,-220,12 -112,-300,6", shade: 4).Lock("-52,-100,12 -10,-200,9 10,-250,5",
            shade: 2)
            .Lock("-70,-160,10 -140,-200,7 -170,-214,4", shade: 2).Draw(s);
        foreach (var (x, y, r) in ((int, int, int)[])[(-176, -226, 58), (-60, -318, 56), (-126, -304, 74)])
        {
            // Ten points go round the centre in steps of 36 degrees, joined by single blanks.
            var crown = string.Join(' ', Enumerable.Range(0, 10).Select(i => P(Polar(r, -i * 36) + (x, y)) + "!"));
            // Scallops gets the first point again at the end, because otherwise the last arc, from
            // the tenth point back to the first, would be absent. Splitting on blanks relies on P
            // writing a point without one.
            new Pieces(Leaf).Shape(Curve.Scallops(crown + " " + crown.Split(' ')[0], -0.34), 12).Within((k, _) =>
            {
                foreach (var (dx, dy) in (Spot[])[(-0.4, -0.5), (0.2, -0.2), (-0.5, 0.2), (0.1, 0.5)])
                    k.Line($"M{N(x + dx * r)} {N(y + dy * r)}q8 -12 16 0q8 -12 16 0", Leaf.Line, 2.2, 0.7);
            }).Draw(s);
        }
        // The fruit comes after all three crowns and has its own coordinates, so it doesn't move
        // along with the leaves.
        foreach (var (x, y) in (Spot[])[(-196, -196), (-150, -262), (-84, -340), (-100, -276), (-48, -300)])
            s.Oval(x, y, 11, 11, Ink).Oval(x, y, 8.6, 8.6, "#e8503f").Oval(x - 3, y - 3, 2.6, 2.6, "#ffd0b8");
    });

    /// <summary>All but one are back by now, polished.</summary>
    static void StolenOars(Sketch s)
    {
        // The wide pair comes first and the steeper pair crosses over it.
        foreach (var (turn, x) in ((int, int)[])[(-56, -30), (56, 0), (-34, -20), (34, -10)])
            s.At(x, 500, 1, turn, () =>
            {
                Weapons.Shaft(s, -250, 200, 13, Wood);
                // The angle also picks the colours: 56 and -56 divide by 4 and give Wicker, 34 and
                // -34 leave 2 and -2 and give Wood. The sign chooses the band, so a new angle may
                // recolour an oar.
                new Pieces(turn % 4 == 0 ? Wicker : Wood).Even("0,-400! 30,-388 36,-310 26,-244 8,-214!", 6)
                    .Border("-40,-366 0,-372 40,-366", 15, turn < 0 ? Accent : Second).Folds("0,-350,0 0,-290,2.4 0,-220,0")
                        .Draw(s);
            });
        foreach (var (x, y, r) in ((int, int, int)[])[(-262, 60, 24), (-124, 60, 15), (262, 50, 28), (126, 40, 19),
            (300, 110, 12), (-284, 124, 14)])
        {
            // The glow is 2.2 times as wide as the bubble and has to lie beneath it.
            s.Light(x, y, r * 2.2, "#8ff0f0", 0.5);
            Weapons.Bubble(s, x, y, r);
        }
    }

    /// <summary>The fuse was meant for New Year.</summary>
    static void Rocket(Sketch s) => s.At(66, 470, 1, 30, () =>
    {
        // Stick and fins are painted before the body, which hides their inner ends; the nose comes
        // after it and covers its top edge.
        Weapons.Shaft(s, 40, 330, 12, Wood);
        s.Both(() => new Pieces(Accent).Shape("40,-40! 96,30! 92,96! 40,60!", 5).Draw(s));
        // The slanted stripes run from -60 to 60 while the body is only 50 wide each way, so that
        // they are cut by its outline.
        new Pieces(Main).Shape("-50,-300! 50,-300! 52,80! -52,80!", 10).Border("-60,-250! 60,-190!", 34, Cloth.Linen)
            .Border("-60,-130! 60,-70!", 34, Cloth.Linen).Border("-60,-10! 60,50!", 34, Cloth.Linen).Draw(s);
        new Pieces(Accent).Even("0,-430! 66,-296! 0,-286", 8).Draw(s);
        Cloth.Star(s, 0, -150, 34, Metal);
        s.Rod("M-20 84Q-40 130-90 120T-140 160", Wood, 5);
        // Glow and sparks sit at the fuse's end near -140,160, and must follow if the fuse is
        // redrawn.
        s.Light(-142, 162, 70, "#ffc060", 0.9);
        s.At(-142, 162, () => s.Spark(0, 0, 34, "#fff6c8").Spark(0, 0, 20, "#ffffff"));
    });

    /// <summary>Whoever hears it has soup before her coat is off.</summary>
    static void DinnerBell(Sketch s)
    {
        s.Rod("M40 560Q-60 300-120 180Q-150 120-206 140", Wood, 17);
        s.At(-204, 176, 1, 12, () =>
        {
            s.Rod(Disc(0, -18, 15), Metal, 9);
            // The clapper goes before the bell, whose mouth at about 214 hides its top and leaves
            // some 23 units below.
            s.Oval(12, 212, 25, 25, Ink).Oval(12, 211, 21, 21, Metal.Shade).Oval(9, 208, 15, 15, Metal.Ground);
            // The outline is a half that Even completes, but the bands are written from side to
            // side and run past the metal.
            new Pieces(Metal).Even("0,-6 40,0 66,36 76,104 92,160 122,192! 118,208! 0,214", 11)
                .Border("-130,180 0,190 130,180", 9, Accent).Border("-90,58 0,66 90,58", 7, Second).Draw(s);
            Cloth.Bow(s, 0, -6, 1, Accent);
        });
    }

    /// <summary>They turn whenever she has an idea, so they never stand still.</summary>
    static void Pinwheels(Sketch s)
    {
        foreach (var (x, y, r, turn, sail) in ((int, int, int, int, Ramp)[])[(-262, 236, 58, 20, Leaf),
            (-212, 372, 66, 10, Accent), (-160, 128, 84, -14, Second)])
        {
            // All sticks start from one point at 0,560, as if held in one fist.
            s.Rod($"M0 560L{x} {y}", Wood, 9);
            s.At(x, y, 1, turn, () =>
            {
                // The sail is drawn about 100 long and scaled to the radius. The 100.0 matters: in
                // whole numbers 58 / 100 is 0 and the wheel would vanish. Six sails in two colours
                // alternate all the way round, which an odd number wouldn't.
                s.Around(6, i => s.At(0, 0, r / 100.0, () => new Pieces(i % 2 == 0 ? sail : Cloth.Linen)
                    .Shape("0,0! -10,-70 20,-100! 62,-62! 30,-30", 6).Draw(s, 5.6)));
                // The hub is outside the scaling and so has the same size on all three wheels.
                s.Oval(0, 0, 10, 10, Ink).Oval(0, 0, 7, 7, Metal.Ground);
            });
        }
    }
}
