/*
 * Draws what a heroine wears on her hair, looked up by name in Parts, onto the Sketch that the
 * caller hands in. An entry gathers shapes, locks and folds of one ramp in a Pieces and then calls
 * Draw, which puts them on the sketch; small round things go on directly as ovals. Paint order is
 * call order, so roots, stems and straps come first and whatever must hide them comes after. The
 * helpers below the table are shared between entries, and the public ones are open to other
 * drawings too. In these coordinates x is 0 at the middle of the head and y grows downwards.
 */
namespace Nivra.Content;

/// <summary>
/// On the hair: hats, horns, crowns, flowers. The dome of the hair reaches from -3 at the top to 82 on both sides.
/// </summary>
static class Crowns
{
    /// <summary>
    /// These ramps stay the same for every heroine, unlike those taken from Palette. Bone and Flame
    /// spell out their four colours from light to dark, where Ramp.Of works from a single one.
    /// </summary>
    static readonly Ramp White = Ramp.Of("#fbf6ff"), Leaf = Ramp.Of("#5fb573"), Wood = Ramp.Of("#a8744c"),
        Dark = Ramp.Of("#3a3150"), Flame = new("#fff6c2", "#ffc94f", "#ff8a3d", "#c2472e"),
        Bone = new("#fffbe8", "#f4e3bf", "#d1ad86", "#7f5a50");

    /// <summary>
    /// The lambdas read Palette when an entry is drawn, not when the table is built. Entries are
    /// set through the indexer, so a name used twice would silently keep the later drawing, and
    /// looking up an unknown name through the indexer throws.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["curled"] = s => s.Both(() => new Pieces(Bone)
            .Lock("44,34,34 82,10,36 116,34,32 118,78,26 90,96,18 74,76,10 84,62,0", shade: 6)
            .Folds("62,14,0 68,26,2.2 66,42,0", "84,-4,0 88,12,2.2 84,28,0", "108,8,0 104,22,2.2 96,32,0",
            "130,40,0 118,44,2.2 104,46,0", "130,72,0 118,68,2 106,66,0").Draw(s)),
        ["gargoyle"] = s => s.Both(() => new Pieces(Palette.Second)
            .Shape("26,24! 34,-10 30,-44 16,-70! 52,-54 66,-20 60,40!", 6)
            .Folds("32,4,0 46,6,2.4 62,2,0", "34,-18,0 46,-18,2.2 58,-24,0").Draw(s)),
        ["blossoms"] = s =>
        {
            // One forked branch is described on the right and Both repeats it on the left. The two
            // thinner locks start inside the thick one, so the forks show no gap.
            s.Both(() => new Pieces(Wood).Lock("34,26,14 56,-14,12 62,-60,10 52,-96,0", shade: 3)
                .Lock("52,-12,11 86,-34,9 104,-70,0", shade: 3).Lock("62,-52,9 80,-70,7 84,-98,0", shade: 2).Draw(s));
            // The flowers stand outside Both so that the two sides differ: three on the left
            // branch, four on the right and three low over the brow. They come after the wood to
            // cover it.
            foreach (var (x, y) in ((double, double)[])[(-60, -40), (-92, -50), (-54, -84), (62, -30), (100, -62), (56, -90),
                (80, -82), (-40, 16), (0, 2), (40, 16)])
                Flower(s, x, y, 12, Palette.Accent);
        },
        ["flowers"] = s =>
        {
            // The leaves go first because the five flowers are meant to lie over them.
            Wreath(s, Leaf, 9);
            foreach (var (x, y, r) in ((double, double, double)[])[(-62, 34, 13), (-34, 14, 16), (0, 6, 14), (32, 12, 17),
                (62, 32, 13)])
                Flower(s, x, y, r, Palette.Accent);
        },
        ["herbs"] = s =>
        {
            // The leaves are a third wider than under the flowers, 12 against 9, as only two small
            // blossoms cover them here.
            Wreath(s, Leaf, 12);
            Flower(s, -50, 26, 10, White);
            Flower(s, 44, 20, 11, Palette.Accent);
        },
        ["braid"] = s =>
        {
            var braid = new Pieces(Palette.Hair);
            for (var i = 0; i < 13; i++)
            {
                // Dividing by 12.0 makes the 13 strands run from 0 to 1 with both ends of the path
                // included; an integer 12 would give 0 for all but the last.
                var (x, y) = Curve.Along("-84,68 -62,22 -28,2 0,-2 28,2 62,22 84,68", i / 12.0);
                // The turn runs from -1.2 to 1.2 radians and is 0 for the seventh strand, so the
                // plait leans with the arch of the head.
                var turn = (i - 6) * 0.2;
                // Each strand swells from nothing to 17 on the path and tapers off again. With
                // turn 0 it starts at x - 14, y + 8 and ends near x + 9.9, y - 3.6, a slant that
                // lets neighbours overlap like a plait.
                braid.Lock($"{N(x - 14 * Math.Cos(turn) + 6 * Math.Sin(turn))},{N(y - 14 * Math.Sin(turn) + 8)},0 " +
                    $"{N(x)},{N(y)},17 {N(x + 13 * Math.Cos(turn + 0.7))},{N(y + 13 * Math.Sin(turn + 0.7) - 12)},0", 0.3, 0.7,
                    3);
            }
            braid.Draw(s);
            Collars.Gem(s, 0, 10, 9);
        },
        ["witch"] = s =>
        {
            // The tall cone and the brim are one outline, and the band is laid along the line
            // where they meet.
            new Pieces(Palette.Main).Shape("-128,48! -80,14 -60,-14 -34,-60 6,-106 56,-128 96,-112! 70,-104 54,-84 56,-40 " +
                "66,0 84,16 132,34! 100,66 40,60 0,56 -60,64 -100,70", 8)
                .Folds("20,-110,0 24,-80,3 44,-70,0", "-20,-74,0 0,-60,2.4 30,-56,0")
                .Border("-74,10 0,24 80,6", 17, Palette.Accent).Draw(s);
            // The buckle is a square of 28 around the middle of the band, so it has to follow the
            // hat.
            new Pieces(Palette.Metal).Shape("-14,4! 14,4! 14,32! -14,32!", 3).Draw(s, 4.4);
        },
        ["florist"] = s => s.Group("rotate(10 30 0)", () =>
        {
            // The flowers come before the hat, whose crown then hides their lower halves and makes
            // them seem to grow out of it. Only the middle one, with radius 17, passes the test r
            // > 15 and turns white.
            foreach (var (x, y, r) in ((double, double, double)[])[(-14, -84, 15), (14, -98, 17), (42, -84, 15)])
                Flower(s, x, y, r, r > 15 ? White : Palette.Accent);
            new Pieces(Palette.Second).Shape("-22,8! -28,-70! 14,-80 54,-72! 52,6! 16,16", 7)
                .Border("-30,-8 16,4 58,-10", 15, Palette.Accent).Draw(s);
            // The brim is last, to cover the open lower edge of the crown.
            new Pieces(Palette.Second).Shape("-52,6 -24,-2 16,6 54,-4 84,2 60,20 16,28 -30,22", 5).Draw(s);
        }),
        ["plumed"] = s =>
        {
            // The feather's root at 30, -16 lies within the crown, which is drawn next and hides
            // it.
            Feather(s, 30, -16, 1.3, 40, Palette.Accent);
            new Pieces(Palette.Main).Shape("-66,20! -62,-30 -20,-50 30,-48 66,-20 68,16! 0,30", 7)
                .Border("-74,10 0,24 76,6", 12, Palette.Metal).Draw(s);
            new Pieces(Palette.Main).Shape("-104,40! -70,14 0,28 70,10 112,22! 80,46 0,54 -70,52", 6).Draw(s);
        },
        ["lighthouse"] = s =>
        {
            new Pieces(Palette.Metal).Shape("-26,-20! 26,-20! 24,-62! -24,-62!", 4).Draw(s);
            // The glow is centred on the lamp room, halfway between -20 and -62. It is painted
            // after the lamp so that it shines over it, but before roof and cap, which stay unlit.
            s.Oval(0, -41, 44, 34, s.Glow(0, -41, 44, "0 #fffbd8 0.9", "0.4 #ffe98a 0.5", "1 #ffe98a 0"));
            new Pieces(Palette.Accent).Shape("-34,-58! 0,-92! 34,-58! 0,-52", 5).Draw(s);
            new Pieces(Palette.Main).Shape("-70,26! -60,-8 0,-24 60,-8 70,26! 0,38", 7)
                .Border("-76,18 0,32 76,18", 8, Palette.Second).Draw(s);
        },
        ["bobble"] = s =>
        {
            // The bobble reaches down to -22 while the cap begins at -36, so the cap drawn next
            // covers its lower part.
            new Pieces(Palette.Second).Shape(Curve.Scallops("-24,-46! -8,-70! 18,-70! 30,-48! 20,-24! -10,-22! -24,-46!", 0.3), 5)
                .Draw(s);
            new Pieces(Palette.Main).Shape("-82,46! -76,0 -44,-28 0,-36 44,-28 76,0 82,46! 0,30", 8)
                .Border("-80,10 -40,-10 0,-14 40,-10 80,10", 9, Palette.Accent).Draw(s);
            // The cuff hides the lower edge of the cap; its five folds run from top to bottom as
            // ribs.
            new Pieces(Palette.Second).Shape("-88,40! -44,20 0,14 44,20 88,40! 88,66! 44,46 0,40 -44,46 -88,66!", 5)
                .Folds("-60,30,2 -62,52,2", "-30,20,2 -32,44,2", "0,16,2 0,40,2", "30,20,2 32,44,2", "60,30,2 62,52,2").Draw(s);
        },
        ["bell"] = s =>
        {
            new Pieces(Palette.Main).Shape("-16,-66! 0,-80 16,-66! 26,-40 60,-20 74,20 104,48! 50,56 0,46 -50,56 -104,48! " +
                "-74,20 -60,-20 -26,-40", 8).Border("-90,40 0,28 90,40", 7, Palette.Metal).Draw(s);
            Cloth.Bow(s, 44, 24, 0.6, Palette.Accent, 14);
        },
        ["flat-cap"] = s => new Pieces(Palette.Accent)
            .Shape("-84,40! -92,0 -50,-34 10,-38 70,-24 92,14 84,36! 0,18", 8)
            .Folds("0,-34,0 -20,-8,2.4 -24,18,0", "20,-34,0 40,-10,2.4 40,18,0")
            .Shape("-88,36! -50,16 0,12 30,16! 10,44 -40,54 -84,60", 5).Draw(s),
        ["kerchief"] = s =>
        {
            // The knotted ends hang on the right only and start beneath the scarf, which is
            // painted over their roots.
            new Pieces(Palette.Accent).Shape("60,50! 96,60 124,90! 100,92 84,84! 90,104 88,122! 68,92 58,70!", 4).Draw(s);
            new Pieces(Palette.Accent).Shape("-84,76! -82,20 -48,-10 0,-16 48,-10 82,20 84,76! 50,38 0,26 -50,38", 8)
                .Border("-88,66 -50,30 0,18 50,30 88,66", 4, Palette.Main)
                .Buttons(Palette.Metal, 3, (-52, 14), (-20, 0), (20, 0), (52, 14)).Draw(s);
        },
        ["nurse"] = s =>
        {
            new Pieces(Palette.Main).Shape("-42,22! -52,-18 0,-32 52,-18 42,22! 0,12", 6).Draw(s);
            // The twelve corners go once round a cross centred on 0, -5, with arms 10 wide and 26
            // long both ways.
            new Pieces(Palette.Metal).Shape("-5,-18! 5,-18! 5,-10! 13,-10! 13,0! 5,0! 5,8! -5,8! -5,0! -13,0! -13,-10! -5,-10!",
                2).Draw(s, 3.6);
        },
        ["goggles"] = s =>
        {
            new Pieces(Dark).Lock("-82,52,13 -40,24,13 0,18,13 40,24,13 82,52,13", shade: 3).Draw(s);
            // The lenses are placed by x and not mirrored, so that gradient and glint fall on the
            // same side in both. For x = 27 the glint runs from 16, 22 to 32, 8.
            foreach (var x in (int[])[-27, 27])
            {
                // Each smaller oval leaves a rim of the one before: 3 of ink, then 6 of metal,
                // then 2 of ink around the glass.
                s.Oval(x, 20, 27, 24, Ink);
                s.Oval(x, 20, 24, 21, Palette.Metal.Ground);
                s.Oval(x, 20, 18, 15.5, Ink);
                s.Oval(x, 20, 16, 13.5, s.Gradient(x - 12, 8, x + 12, 32, "0 #d8f6ff", "0.5 #7cc4ea", "1 #4a72b8"));
                s.Fill(Curve.Strand($"{x - 11},22,0 {x - 5},12,5 {x + 5},8,0"), "#ffffff", 0.85);
            }
        },
        ["beak"] = s =>
        {
            new Pieces(Bone).Shape("-34,30! -44,-12 -20,-36 16,-34 44,-14 90,4 118,36! 70,30 40,44! 0,50", 7)
                .Folds("44,-12,0 50,10,2.6 40,42,0").Draw(s);
            s.Oval(4, 2, 16, 16, Ink);
            s.Oval(4, 2, 12, 12, s.Gradient(-8, -10, 14, 14, "0 #d9ccff", "1 #6a55a8"));
            s.Oval(0, -3, 4, 3, "#ffffff", 0.9);
        },
        ["weathercock"] = s => s.At(-52, 22, 1, -20, () =>
        {
            new Pieces(Palette.Metal).Lock("0,16,5 0,-30,4", shade: 1).Lock("-28,-12,4 28,-12,4", shade: 1)
                .Shape("26,-20! 38,-12! 26,-4!", 1).Draw(s, 4.4);
            // The bird covers the top of the pole, which ends at -30 inside its body. Both tilt
            // together, as the whole group is turned by -20.
            new Pieces(Palette.Accent).Shape("-20,-30! -26,-56! -10,-44 6,-44 10,-62! 20,-56 18,-40 12,-26 -4,-22", 3)
                .Draw(s, 4.6);
        }),
        ["lily"] = s => Lily(s, 54, 30, 1),
        ["pin"] = s =>
        {
            Flower(s, 58, 44, 17, White);
            new Pieces(Palette.Metal).Lock("62,62,3 66,84,3", shade: 0).Lock("54,62,3 54,78,3", shade: 0).Draw(s, 3.6);
            // The pearls come last to cover the ends of the pendants. With its ink the larger one
            // begins at 90 - 7.2 = 82.8, just above the end at 84, and the smaller at 77.8, above
            // 78.
            Pearl(s, 66, 90, 5);
            Pearl(s, 54, 84, 4);
        },
        ["thorns"] = s =>
        {
            var vine = new Pieces(Leaf).Lock("-76,58,7 -40,28,9 0,20,9 40,28,9 76,58,7", shade: 2);
            // Every thorn starts on the vine with width 9 and narrows to nothing at tx, ty. Lock
            // adds to the vine itself, so its result can be dropped here, and a single Draw after
            // the loop paints stem and thorns together.
            foreach (var (x, y, tx, ty) in ((int, int, int, int)[])[(-58, 42, -66, 20), (-34, 26, -34, 4), (-10, 20, -14, -4),
                (14, 20, 20, -4), (36, 26, 44, 4), (60, 44, 74, 24)])
                vine.Lock($"{x},{y},9 {tx},{ty},0", shade: 1);
            vine.Draw(s, 5);
        },
        ["pencils"] = s =>
        {
            // The three share nearly one foot and are fanned out by their turn; later ones lie
            // over earlier ones.
            foreach (var (x, y, turn, ramp) in ((int, int, int, Ramp)[])[(4, -22, -52, Palette.Metal),
                (20, -20, 10, Palette.Accent), (34, -16, 54, Leaf)])
                s.At(x, y, 1, turn, () =>
                {
                    new Pieces(ramp).Shape("-5,-62! 5,-62! 5,30! -5,30!", 2.4).Draw(s, 4.6);
                    new Pieces(Bone).Shape("-5,-62! 5,-62! 0,-78!", 1).Draw(s, 4.6);
                    // The lead fills the tip of the wooden cone. The cone narrows from a
                    // half-width of 5 at -62 to 0 at -78, so at -73 it is about 1.6 wide on each
                    // side, which the triangle matches.
                    s.Fill("M-1.6-73L1.6-73L0-78Z", Dark.Ground);
                });
        },
        ["flame"] = s =>
        {
            new Pieces(Palette.Metal).Shape("40,30! 74,22! 78,38! 46,48!", 3).Draw(s, 4.6);
            Fire(s, 58, 24, 1);
        },
        ["earmuffs"] = s =>
        {
            new Pieces(Palette.Accent).Lock("-84,96,8 -78,30,9 -40,-12,10 0,-18,10 40,-12,10 78,30,9 84,96,8", shade: 3).Draw(s);
            // The cups follow the band to cover its ends at 96, since they reach from about 94 to
            // 130. They lean in opposite directions through side * 8.
            foreach (var side in (int[])[-1, 1])
                s.At(side * 84, 112, 1, side * 8, () =>
                {
                    new Pieces(Bone).Shape("-24,-18! 24,-18! 24,18! -24,18!", 4).Folds("-24,-18,1 0,4,2.4 24,-18,1").Draw(s);
                    new Pieces(Palette.Accent).Shape("0,-4 6,2 0,9 -6,2", 1).Draw(s, 3);
                });
        },
        ["straw-hat"] = s =>
        {
            var straw = new Ramp("#fff6d8", "#f7dd9d", "#dba765", "#8d5a35");
            new Pieces(straw).Shape("-64,18! -60,-30 -30,-50 0,-52 30,-50 60,-30 64,18! 0,30", 7)
                .Border("-72,4 0,18 72,4", 15, Palette.Accent).Draw(s);
            // The brim is drawn over the crown so that it closes its lower edge.
            new Pieces(straw).Shape("-130,40 -70,10 0,24 70,10 130,40 70,50 0,54 -70,50", 6).Folds("-110,36,0 0,38,2 110,36,0")
                .Draw(s);
        },
        ["pudding"] = s =>
        {
            Legendary.Vermilia.Crown(s);
            s.Both(() => Cloth.Bow(s, 78, 6, 0.8, Palette.Accent, 30));
        },
        ["rose-tiara"] = Legendary.Lenore.Tiara,
        ["pegs"] = s =>
        {
            // Each peg is two halves that meet at x = 0, and its turn follows the slope of the
            // hair at that spot.
            foreach (var (x, y, turn) in ((int, int, int)[])[(-58, 30, -30), (-20, 2, -8), (50, 22, 26)])
                s.At(x, y, 1, turn, () => new Pieces(Wood).Shape("-7,-24! 0,-26! 0,16! -6,18!", 2)
                    .Shape("7,-24! 0,-26! 0,16! 6,18!", 2).Draw(s, 4.6));
        },
        ["coins"] = s =>
        {
            new Pieces(Palette.Accent).Shape("-82,70! -78,30 -44,8 0,2 44,8 78,30 82,70! 46,36 0,28 -46,36", 5).Draw(s);
            foreach (var (x, y) in ((int, int)[])[(-62, 46), (-42, 34), (-21, 29), (0, 28), (21, 29), (42, 34), (62, 46)])
            {
                // Every coin is moved down by 5 to sit on the band. Neighbours stand at least 21
                // apart and the ink is 16.8 across, so they do not touch; the shine lies 1.6 up
                // and left of the centre.
                s.Oval(x, y + 5, 8.4, 8.4, Ink);
                s.Oval(x, y + 5, 6.2, 6.2, Palette.Metal.Ground);
                s.Oval(x - 1.6, y + 3.4, 2.4, 2, Palette.Metal.Light);
            }
        },
        ["water-stars"] = s =>
        {
            Diadem(s);
            Cloth.Star(s, -58, 22, 10, Palette.Metal, 10);
            Cloth.Star(s, 60, 14, 13, Palette.Metal, -10);
            Cloth.Star(s, 74, 50, 8, Palette.Metal, 14);
        },
        ["mask"] = s => s.At(40, 14, 1, 16, () =>
        {
            new Pieces(Palette.Main).Shape("-50,-8! -24,-20 0,-10 24,-20 54,-14! 46,14 24,20 0,8 -24,20 -44,12", 5).Draw(s);
            foreach (var side in (int[])[-1, 1])
                s.Oval(side * 24, 0, 11, 6.5, Ink, 1, side * -8);
            // Here the feather comes last and its root lies on the corner of the mask, whereas the
            // plumed hat hides it.
            Feather(s, 44, -8, 0.5, 20, Palette.Accent);
        }),
    };

    static void Diadem(Sketch s)
    {
        // The band dips to 40 in the middle, where the large stone drawn next covers it. The
        // stones take the colour of the eyes, with a softer line; the with expression makes a copy
        // and leaves Palette.Eyes as it was.
        new Pieces(Palette.Metal).Lock("-66,52,4 -36,32,6 0,40,9 36,32,6 66,52,4", shade: 2).Draw(s, 4.6);
        new Pieces(Palette.Eyes with { Line = Palette.Eyes.Shade }).Even("0,4! 9,24! 0,58!", 3)
            .Shape("-20,16! -11,32! -19,46! -27,32!", 2).Shape("20,16! 27,32! 19,46! 11,32!", 2).Draw(s, 5);
    }

    /// <summary>Hair that falls over the root of a horn.</summary>
    public static void Tuft(Sketch s, double x, double y, double endX, double endY)
    {
        // The lock is thickest halfway between root and end. From 0, 0 to 20, 40 it runs through
        // 8, 21 with width 15 and stops at 26, 48, a little past the end. It must be drawn after
        // the horn to fall over it.
        double middleX = (x + endX) / 2, middleY = (y + endY) / 2;
        new Pieces(Palette.Hair).Lock($"{N(x - 8)},{N(y + 4)},0 {N(middleX - 2)},{N(middleY + 1)},15 " +
            $"{N(endX + 6)},{N(endY + 8)},0", shade: 3).Draw(s, 3.6);
    }

    public static void Pearl(Sketch s, double x, double y, double r)
    {
        // The ink shows as a rim of 2.2 whatever the radius, so a tiny pearl looks heavily
        // outlined. The lighter ovals move up and left in proportion to r, towards the light.
        s.Oval(x, y, r + 2.2, r + 2.2, Ink);
        s.Oval(x, y, r, r, "#d9cdf2");
        s.Oval(x - r * 0.15, y - r * 0.15, r * 0.8, r * 0.8, "#fbf6ff");
        s.Oval(x - r * 0.35, y - r * 0.35, r * 0.28, r * 0.28, "#ffffff");
    }

    public static void Flower(Sketch s, double x, double y, double r, Ramp ramp)
    {
        var flower = new Pieces(ramp);
        for (var i = 0; i < 5; i++)
        {
            // Five petals stand 72 degrees apart, and the -90 makes the first point straight up.
            // For r = 10 that petal is widest, 8.6, at 6.2 above the centre and ends 10.6 above
            // it.
            double angle = (i * 72 - 90) * Math.PI / 180, c = Math.Cos(angle), d = Math.Sin(angle);
            flower.Lock($"{N(x)},{N(y)},{N(r * 0.3)} {N(x + c * r * 0.62)},{N(y + d * r * 0.62)},{N(r * 0.86)} " +
                $"{N(x + c * r * 1.06)},{N(y + d * r * 1.06)},{N(r * 0.3)}", shade: r * 0.14);
        }
        flower.Draw(s, 4.6);
        // The yellow heart is painted after the petals to cover the place where their roots meet.
        s.Oval(x, y, r * 0.3, r * 0.3, "#ffcf5c");
        s.Oval(x - r * 0.06, y - r * 0.08, r * 0.16, r * 0.16, "#fff3b8");
    }

    /// <summary>
    /// The rose is drawn with a radius of about 20 and scaled to r, so r = 30 gives 1.5. The factor
    /// is rounded to two digits, which makes a radius below 0.1 vanish.
    /// </summary>
    public static void Rose(Sketch s, double x, double y, double r, Ramp ramp) => s.At(x, y, Math.Round(r / 20, 2), () =>
    {
        // Leaves first, so that the bloom covers their stems.
        new Pieces(Leaf).Lock("-10,8,8 -24,16,12 -36,14,0", shade: 2).Lock("8,12,8 18,24,12 32,26,0", shade: 2).Draw(s, 5);
        new Pieces(ramp).Shape("0,-20 14,-16 21,-2 16,14 0,20 -16,14 -21,-2 -14,-16", 3)
            .Shape("-18,-4! -10,6 2,8 16,0! 16,12 0,19 -14,12", 2).Shape("-12,-12! 0,-18 12,-10! 10,2 0,5 -10,0", 2)
            .Folds("-6,-8,0 0,-12,2 6,-7,1.6 2,-2,0").Draw(s, 5);
    });

    public static void Lily(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        var lily = new Pieces(new Material(White, Palette.Accent, 10, -40));
        // All nine petals leave the same root at 0, 10, are widest at six tenths of the way and
        // end in a point at tx, ty.
        foreach (var (tx, ty) in ((int, int)[])[(-38, -4), (38, -4), (-28, -26), (28, -26), (-12, -38), (12, -38), (-20, 12),
            (20, 12), (0, -22)])
            lily.Lock($"0,10,10 {N(tx * 0.6)},{N(ty * 0.6 + 2)},17 {tx},{ty},0", shade: 2);
        lily.Draw(s, 5);
        s.Oval(0, 2, 6, 5, "#ffcf5c");
    });

    static void Wreath(Sketch s, Ramp ramp, double width)
    {
        var wreath = new Pieces(ramp);
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 7; i++)
            {
                // Seven leaves on each side run from the temple at 82, 70 to 6, 8, just short of
                // the middle; multiplying by side mirrors them.
                var (x, y) = Curve.Along("82,70 66,36 36,14 6,8", i / 6.0);
                // Leaves alternate: with -1 the tip stands 28 above its root, with 0.35 it lies
                // 15.5 towards the middle and only 6.4 above.
                var up = i % 2 == 0 ? -1 : 0.35;
                wreath.Lock($"{N(side * x)},{N(y)},{N(width * 0.3)} " +
                    $"{N(side * (x - 4 + up * -8))},{N(y - 8 + up * 8)},{N(width)} " +
                    $"{N(side * (x - 12 + up * -10))},{N(y - 12 + up * 16)},0", shade: 2);
            }
        wreath.Draw(s, 5);
    }

    /// <summary>
    /// The root sits at x, y, so size and turn act around it; at size 1 the feather rises about 112
    /// before it is turned.
    /// </summary>
    public static void Feather(Sketch s, double x, double y, double size, double turn, Ramp ramp) =>
        s.At(x, y, size, turn, () =>
        new Pieces(ramp).Shape("-3,6! -18,-22 -20,-62 4,-104 30,-112! 34,-92 28,-76! 34,-66 26,-50! 28,-36 20,-24! 16,-6 3,6!", 5)
            .Folds("0,6,2 0,-50,2.6 26,-106,0", "28,-76,0 16,-70,1.8 8,-72,0", "26,-50,0 14,-46,1.8 4,-48,0",
            "20,-24,0 10,-22,1.6 2,-26,0").Draw(s));

    public static void Fire(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        // The glow lies behind the flame and fades to nothing at its edge. The base stays at x, y
        // for any size, so the fire can be set on a holder.
        s.Oval(0, -22, 40, 44, s.Glow(0, -22, 42, "0 #ffd97a 0.75", "1 #ffb04a 0"));
        new Pieces(Flame).Shape("0,4 -17,-8 -16,-28 -4,-42 -2,-62! 14,-46 20,-26 14,-6", 5).Draw(s, 5);
        s.Fill(Curve.Closed("0,0 -8,-8 -6,-20 1,-32! 8,-20 8,-6"), Flame.Light);
    });
}
