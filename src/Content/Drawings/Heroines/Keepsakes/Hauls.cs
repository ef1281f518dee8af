/*
 * Draws bulky loads and pairs each with a garment from Overskirts. Parts is the only public way
 * in: a key gives a Keepsake holding the methods, which paint when they are called with a Sketch.
 * Most loads are built from back to front, so that a sack, rope or pot painted late hides the
 * loose ends of what came before. Many shapes are computed from small tables of tuples, where one
 * number often drives place, size and colour at once.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What somebody hauls along because others will need it: to give, to sell, or to give back some day.</summary>
static class Hauls
{
    /// <summary>
    /// Wood and Hemp repeat values kept privately in Belts, Burdens and Cordage, so a change of
    /// colour has to be made in each.
    /// </summary>
    static readonly Ramp Wood = Ramp.Of("#a8704a"), Bark = Ramp.Of("#7c5340"), Pine = Ramp.Of("#f0cf98"),
        Hemp = Ramp.Of("#e0b878"),
        Fern = Ramp.Of("#6fbf6a"), Clay = Ramp.Of("#d8805a"), Iron = Ramp.Of("#7a80a0"), Crow = Ramp.Of("#3c4078"),
        Sack = Ramp.Of("#ecd6a8");

    /// <summary>
    /// Four entries name the parameter Beyond and the others go by position. Keep the name when
    /// copying one: without it the method would bind to the second parameter. A repeated key would
    /// silently replace the earlier entry.
    /// </summary>
    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["firewood"] = new(Overskirts.Thorns, Firewood),
        ["umbrellas"] = new(Overskirts.Raincoat, Umbrellas),
        ["borrowed-things"] = new(Overskirts.Pockets, BorrowedThings),
        ["life-buoy"] = new(Overskirts.RopeBelt, LifeBuoy),
        ["great-drum"] = new(Overskirts.Tabard, GreatDrum),
        ["signal-flags"] = new(Overskirts.Greatcoat, Beyond: SignalFlags),
        ["tea-yoke"] = new(Overskirts.HerbPocket, Beyond: TeaYoke),
        ["pillow"] = new(Overskirts.Quilt, Beyond: Pillow),
        ["ferns"] = new(Overskirts.Leaves, Beyond: Ferns),
        ["crow-cape"] = new(Overskirts.CrowFeathers, CrowCape),
        ["kite-tail"] = new(Overskirts.GrapplingHook, KiteTail),
    };

    /// <summary>For whose door it is she won't say.</summary>
    static void Firewood(Sketch s) => s.At(0, 300, 1, -5, () =>
    {
        // The tuples put y first, and wide is half a log's length: the first runs from 12 - 196 =
        // -184 to 208. Logs are 30 high and 26 to 28 apart, so each laps a little over the one
        // above.
        foreach (var (y, x, wide) in ((int, int, int)[])[(-72, 12, 196), (-46, -8, 214), (-20, 6, 204), (8, -14, 222),
            (36, 4, 212), (64, -6, 228)])
        {
            new Pieces(Bark).Add(Box(x - wide, y - 15, wide * 2, 30), 6)
                .Folds($"{x - wide + 30},{y - 3},0 {x},{y - 6},2.4 {x + wide - 40},{y},0").Draw(s, 5);
            // The cut faces are 15.5 high from the middle against the bark's 15, enough to cover
            // its square corners at both ends.
            foreach (var end in (int[])[x - wide, x + wide])
            {
                new Pieces(Pine).Add(Disc(end, y, 13, 15.5), 3).Draw(s, 4.6);
                s.Line(Disc(end, y, 6.4, 8), Pine.Line, 1.6);
            }
        }
        // The ropes come last and reach from -92 to 84, just beyond the stack at top and bottom.
        s.Both(() => s.Rod("M124-92Q138 0 132 84M156-90Q170 0 164 84", Hemp, 10, 4.6));
    });

    /// <summary>One for every weather, and the weather is always just right.</summary>
    static void Umbrellas(Sketch s)
    {
        // The far-leaning umbrellas are first and so stand behind the steeper ones. The foot
        // shifts by 0.8 of the turn, -33.6 for -42, which spreads them within the quiver.
        foreach (var (turn, colour, length) in ((int, string, int)[])[(-42, "#5aa8f0", 350), (50, "#f08ab0", 340),
            (-27, "#f0c04a", 410), (34, "#62c48a", 400), (-12, "#b07ae8", 450), (16, "#f0704a", 440)])
            s.At(turn * 0.8, 540, 1, turn, () =>
            {
                // The handle starts 4 below the stick's upper end, so the two overlap.
                s.Rod($"M0 0V{-length - 30}", Wood, 8, 4.6).Rod($"M0 {-length - 26}v-16q0-26 22-26t20 24", Wood, 9, 4.6);
                // The closed cloth hangs from its tip by fixed distances, but ends at -60 whatever
                // the length. For 350 the tip is at -340 and the widest place at -180.
                new Pieces(Ramp.Of(colour)).Shape($"0,{-length + 10}! 24,{-length + 60} 30,{-length + 170} 16,-60! -16,-60! " +
                    $"-30,{-length + 170} -24,{-length + 60}", 7)
                    .Folds($"0,{-length + 20},0 8,{-length + 150},3 4,-70,0",
                        $"-6,{-length + 30},0 -14,{-length + 160},2 -8,-80,0")
                    .Border($"-40,{-length + 150} 0,{-length + 158} 40,{-length + 150}", 7, Cloth.Linen).Draw(s);
            });
        // The quiver goes last: its mouth at -130 hides the lower ends of cloth and sticks.
        s.At(0, 540, () => new Pieces(Hemp).Shape("-92,-130! 92,-130! 74,130! 0,142 -74,130!", 9)
            .Border("-100,-110 0,-100 100,-110", 12, Wood).Border("-90,96 0,106 90,96", 9, Wood).Draw(s));
    }

    /// <summary>She'll bring it all back, as soon as she remembers whose it is.</summary>
    static void BorrowedThings(Sketch s)
    {
        // This and the next three things reach below the sack's mouth, at about 340 to 356, so
        // that they seem to stand in it. Raise one too far and its foot shows.
        s.At(-136, 330, 1, -14, () =>
        {
            s.Rod("M0 60V-90", Metal, 12, 5);
            // With x at 0 the same curve becomes a straight middle arm. Each linen piece reaches
            // from -128 to -84 and so stands exactly on its arm's end.
            foreach (var x in (int[])[-38, 0, 38])
            {
                s.Rod($"M0-50Q{x} -40 {x}-84", Metal, 8, 4.6);
                new Pieces(Cloth.Linen).Add(Box(x - 8, -128, 16, 44, 2), 3).Draw(s, 4.6);
            }
        });
        s.At(-66, 300, 1, -4, () => new Pieces(Ramp.Of("#c86a8a")).Add(Box(-22, -150, 44, 230, 4), 6)
            .Border("-30,-120! 30,-120!", 8, Metal).Border("-30,-90! 30,-90!", 4, Metal).Draw(s));
        s.At(96, 330, 1, 16, () =>
        {
            s.Rod("M0 60V-70", Wood, 11, 5);
            new Pieces(Iron).Add(Disc(0, -112, 50, 54), 7).Draw(s);
            s.Oval(0, -112, 38, 42, Iron.Shade).Fill(Curve.Strand("-24,-100,0 -20,-136,7 4,-146,0"), "#ffffff", 0.7);
        });
        s.At(144, 340, 1, 34, () =>
        {
            new Pieces(Metal).Shape("-16,30! 16,30! 12,-30 44,-84! -44,-84! -12,-30", 5).Draw(s);
        });
        // The sack has to follow its contents and come before the patches.
        new Pieces(Sack).Shape("-166,356! 0,340 166,356! 214,480 204,640 112,726 0,742 -112,726 -204,640 -214,480", 14)
            .Folds("-130,370,0 -166,460,3 -170,580,0", "130,370,0 166,460,3 160,560,0")
            .Border("-180,372 0,358 180,372", 22, Hemp).Draw(s);
        foreach (var (x, y, turn, ramp) in ((int, int, int, Ramp)[])[(-150, 520, -12, Accent), (150, 610, 10, Main),
            (-120, 650, 16, Metal)])
            s.At(x, y, 1, turn, () =>
            {
                new Pieces(ramp).Shape("-30,-28! 30,-30! 32,28! -28,30!", 4).Draw(s, 4);
                // The stitches cross the patch's edge, half on it and half on the sack, in the
                // patch's own line colour.
                s.Line("M-38-12h14M-38 10h14M26-12h14M26 10h14M-12-38v14M10-38v14M-12 24v14M10 24v14", ramp.Line, 3);
            });
    }

    /// <summary>Nobody has fallen off her quay since she wears it, which she finds a pity.</summary>
    static void LifeBuoy(Sketch s) => s.At(0, 470, () =>
    {
        // The ring is made of thick strokes: 82 wide on a radius of 184 covers 143 to 225, and 74
        // leaves 4 of ink on each side. The light stroke is moved up and left, so the shade stays
        // visible at the lower right.
        s.Line(Disc(0, 0, 184), Ink, 82).Line(Disc(0, 0, 184), Cloth.Linen.Shade, 74)
            .Line(Disc(-4, -5, 182), Cloth.Linen.Ground, 62);
        s.Around(4, _ =>
        {
            // The outline goes out along radius 226 and back along 148; the second arc has the
            // opposite sweep flag because it is drawn backwards.
            const string Band = "M-52-219A226 226 0 0 1 52-219L36-143A148 148 0 0 0-36-143Z";
            s.Inked(Band, Accent.Shade, 4.4, () => s.Again(Band, Accent.Ground, -6, -6));
        }, 45);
        // Each rope ends about 41 degrees from its middle, on a band centred at 45, so the two
        // start angles belong together.
        s.Around(4, _ => s.Rod("M-150-174Q0-300 150-174", Hemp, 9, 4.4), 0);
        // The straps use the bands' angle and are painted last, over the ropes and bands.
        s.Around(4, _ => new Pieces(Hemp).Add(Box(-11, -226, 22, 84, 4), 3).Draw(s, 4), 45);
    });

    /// <summary>News, meals and sunsets are announced with it, in this order.</summary>
    static void GreatDrum(Sketch s) => s.At(0, 600, 1, -9, () =>
    {
        new Pieces(Accent).Shape("-196,-110! 0,-140 196,-110! 196,110! 0,140 -196,110!", 14).Within((k, _) =>
        {
            // Ten V shapes, 40 wide, run from -200 to 200 and past the drum's sides of 196, so
            // that the cut falls at the outline. Ink goes under linen for each V.
            for (var i = -5; i < 5; i++) k.Line($"M{i * 40} -130L{i * 40 + 20} 130L{i * 40 + 40}-130", Cloth.Linen.Line, 9)
                .Line($"M{i * 40} -130L{i * 40 + 20} 130L{i * 40 + 40}-130", Cloth.Linen.Ground, 5.6);
        }).Draw(s);
        // The sign of y sets the place of the hoop and the way it bows. At -1 the upper edge goes
        // from -130 at the sides to -160 in the middle; at 1 the lower edge goes from 130 to 160.
        // The hoops also cover the ends of the cords.
        foreach (var y in (int[])[-1, 1])
            new Pieces(Metal).Shape($"-204,{y * 112 - 18}! 0,{y * 112 - 18 + y * 30} 204,{y * 112 - 18}! 204,{y * 112 + 18}! " +
                $"0,{y * 112 + 18 + y * 30} -204,{y * 112 + 18}!", 5)
                .Draw(s);
        // The sticks come after the upper hoop and so lie across it.
        foreach (var (x, turn) in ((int, int)[])[(150, 38), (186, 50)])
            s.At(x, -150, 1, turn, () =>
            {
                s.Rod("M0 60V-120", Pine, 12, 5);
                new Pieces(Pine).Add(Disc(0, -130, 17, 20), 4).Draw(s);
            });
    });

    /// <summary>"Good morning", in case that the lamp isn't seen.</summary>
    static void SignalFlags(Sketch s)
    {
        // The left flag is a mirrored drawing of the right, so both turns are positive and both
        // masts lean outwards.
        foreach (var (side, turn, one, other) in ((int, int, string, string)[])[(-1, 22, "#ffd24a", "#3f6fd0"),
            (1, 24, "#e8503f", "#fffaf0")])
            s.Group($"scale({side} 1)", () => s.At(20, 520, 1, turn, () =>
            {
                s.Rod("M0 110V-520", Pine, 12, 5);
                new Pieces(Metal).Add(Disc(0, -528, 14), 3).Draw(s);
                const string Flag = "6,-508! 60,-520 100,-496 146,-506! 140,-440 148,-390 142,-340! 100,-328 60,-350 6,-336!";
                new Pieces(Ramp.Of(one)).Shape(Flag, 9).Within((k, _) =>
                {
                    // The left flag gets a cross, the right a diagonal half. Arms and corners may
                    // run beyond the cloth, as Within keeps them to the flag.
                    if (side < 0) k.Fill("M0-446L200-446V-396H0Z", other).Fill("M52-530H96V-300H52Z", other);
                    else k.Fill("M0-530L160-320H0Z", other);
                    // The creases are thin ink over the finished pattern, so they darken both
                    // colours alike.
                    k.Fill(Curve.Strand("56,-530,0 62,-430,16 52,-320,0"), Ink, 0.14)
                        .Fill(Curve.Strand("110,-510,0 104,-410,13 114,-310,0"), Ink, 0.14);
                }).Draw(s);
            }));
    }

    /// <summary>The plants come along, since they would worry; the kettle, since they would be right.</summary>
    static void TeaYoke(Sketch s)
    {
        s.Rod(Curve.Open("-240,322 -130,276 0,262 130,276 240,322"), Wood, 19, 5.4);
        // The ropes start near the yoke's ends and spread from 224 to 172 and 274, about the width
        // of what hangs at 222.
        s.Both(() => s.Rod("M224 318L172 590M224 318L274 590", Hemp, 5, 4));
        s.At(-222, 600, () =>
        {
            // Turns near 180 send the leaves up. They are rooted at -16, below the pot's rim at
            // -24, and the pot is painted last to hide that.
            foreach (var (turn, length) in ((int, int)[])[(150, 130), (-150, 140), (180, 170), (-125, 90), (120, 84)])
                s.Leaf(0, -16, length, turn, Fern, width: 0.22);
            Crowns.Flower(s, -20, -150, 18, Accent);
            Crowns.Flower(s, 44, -104, 15, Cloth.Linen);
            new Pieces(Clay).Shape("-58,-24! 58,-24! 42,62! 0,70 -42,62!", 7).Border("-64,-10 0,-2 64,-10", 12, Clay).Draw(s);
        });
        s.At(222, 620, () =>
        {
            // Steam first, so that the kettle stands before it; the spout likewise comes before
            // the body that covers its root.
            Weapons.Steam(s, 0, -94);
            new Pieces(Iron).Lock("40,-10,16 70,-30,12 78,-58,10", shade: 2)
                .Shape("-40,-50! 40,-50! 60,0 44,46 0,54 -44,46 -60,0", 8)
                .Shape("-42,-50! 0,-72 42,-50! 0,-44", 3).Draw(s);
            s.Oval(0, -74, 9, 9, Ink).Oval(0, -74, 6.4, 6.4, Metal.Ground);
        });
    }

    /// <summary>One never knows where it will come over one.</summary>
    static void Pillow(Sketch s) => s.At(0, 400, 1, -8, () =>
    {
        // Only the four corners carry a mark; the points between them bulge out to 234 at the
        // sides.
        new Pieces(Cloth.Linen).Shape("-196,-236! -110,-268 0,-276 110,-268 196,-236! 226,-130 234,0 226,130 196,246! 110,278 " +
            "0,286 -110,278 -196,246! -226,130 -234,0 -226,-130", 18).Within((k, cloth) =>
            {
                // Nine stripes, from -4 to 4, start 52 apart and bend towards 62 in the middle.
                // The outermost goes from 208 to 228 and back, following the pillow's swollen
                // side.
                foreach (var x in Enumerable.Range(-4, 9))
                    k.Line($"M{x * 52}-290Q{x * 62} 0 {x * 52} 300", Accent.Light, 16, 0.8);
                // The pairs are signs that mirror one corner's two creases into all four. Their
                // colour comes from the cloth handed in, so it follows a change of ramp.
                foreach (var (x, y) in (Spot[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                    k.Fill(Curve.Strand($"{x * 200},{y * 240},0 {x * 168},{y * 170},9 {x * 172},{y * 110},0")
                        + Curve.Strand($"{x * 200},{y * 240},0 {x * 136},{y * 214},9 {x * 84},{y * 220},0"), cloth.Ramp.Shade);
            }).Edged(5, Accent).Draw(s);
        // Each turn points the tassel away from the pillow: 40 swings it down and left, 140 up and
        // left.
        foreach (var (x, y, turn) in ((int, int, int)[])[(-198, -238, 140), (198, -238, -140), (-198, 248, 40), (198, 248, -40)])
            s.At(x, y, 0.9, turn, () => s.Tassel(0, -4, 52, Accent));
    });

    /// <summary>They grow when she is frightened, to hide her. They don't.</summary>
    static void Ferns(Sketch s) => s.Both(() =>
    {
        // The most upright frond is the longest and is painted last, over the lower ones.
        foreach (var (turn, length) in ((int, int)[])[(106, 230), (80, 262), (54, 290), (30, 330)])
            s.At(20, 420, 1, turn, () =>
            {
                // The stem below repeats these seven points with widths added. Both round in whole
                // numbers, -76 and -153 for a length of 230, so leaves and stem stay together as
                // long as both texts are changed alike.
                var line = $"0,0 20,{-length / 3} 10,{-length * 2 / 3} 40,{-length} 78,{-length + 8} 80,{-length + 44} " +
                    $"54,{-length + 42}";
                // Numbering comes before Take and Skip, so i runs from 2 to 12: the foot and the
                // curled tip stay bare. Leaves shorten from 63.2 to 29.2 and their turn falls from
                // 104 to 84.
                foreach (var (i, (x, y)) in Curve.Spread(line, 17).Index().Take(13).Skip(2))
                    foreach (var side in (int[])[-1, 1]) s.Leaf(x, y, 70 - i * 3.4, side * (108 - i * 2), Fern, width: 0.34);
                new Pieces(Fern).Lock($"0,0,14 20,{-length / 3},13 10,{-length * 2 / 3},11 40,{-length},11 " +
                    $"78,{-length + 8},10 80,{-length + 44},9 54,{-length + 42},8", shade: 2)
                    .Draw(s, 4.6);
            });
    });

    /// <summary>Each feather was a fee. So was each button.</summary>
    static void CrowCape(Sketch s)
    {
        // Long feathers go first and shorter rows lie over them. Within a row each next one is
        // shorter and turned further out: row 0 goes from 600 down to 300, row 3 from 210 by steps
        // of 32 down to 18. A much smaller start for row 3 would bring its last length to zero or
        // below.
        foreach (var (row, length) in ((int, int)[])[(0, 600), (1, 470), (2, 340), (3, 210)])
            for (var i = 0; i < 7; i++)
                s.Leaf(-20 - i * 9, 300 + i * 3, length - i * (50 - row * 6), i * (6.6 - row * 0.3), Crow,
                    row == 0 ? Accent : Crow, 0.11);
        foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(-110, 450, Metal), (-150, 560, Accent), (-104, 600, Metal),
            (-186, 640, Cloth.Linen),
            (-160, 470, Metal), (-168, 710, Accent)])
        {
            new Pieces(ramp).Add(Disc(x, y, 14), 3).Draw(s, 4);
            // Four holes, 4 away from the middle each way, in the button's own line colour.
            foreach (var (dx, dy) in (Spot[])[(-4, -4), (4, -4), (-4, 4), (4, 4)]) s.Oval(x + dx, y + dy, 2, 2, ramp.Line);
        }
    }

    /// <summary>Without it she would spin; with it everybody knows where she has been.</summary>
    static void KiteTail(Sketch s)
    {
        // The same points carry the cord and place the bows, so a new way moves both.
        const string Way = "-196,540 -254,640 -170,740 -280,840 -200,940 -250,1040 -300,1090";
        s.Rod(Curve.Open(Way), Hemp, 7, 4.4);
        // The first point, where the tail begins, gets no bow, and i starts at 1 because the
        // numbering comes before Skip. The remainder gives each bow a fixed tilt: 67 % 60 - 30 =
        // -23 for the first, then 7 more each time up to 12 for the sixth.
        foreach (var (i, (x, y)) in Curve.Spread(Way, 7).Index().Skip(1))
            s.At(x, y, 1, i * 67 % 60 - 30, () =>
            {
                var ramp = i % 2 == 0 ? Accent : Metal;
                // Two wings meet at the origin, and the disc added last covers the point where
                // they touch.
                new Pieces(ramp).Shape("0,0! -40,-26! -46,24!", 4).Shape("0,0! 40,-26! 46,24!", 4).Add(Disc(0, 0, 9), 2).Draw(s);
            });
    }
}
