/*
 * Draws the tools of a trade that a heroine has on her back, from a winding key to a stove. Parts
 * pairs most of them with a belt from Belts for the front; Keepsake merges the table and passes
 * the actions on by layer. Many drawings work in a local frame set by At, so that a tool moves,
 * turns and scales as one. They share colours but no changing state, and build up from back to
 * front.
 */
namespace Nivra.Content.Keepsakes;

using static Palette;

/// <summary>What somebody's trade can't do without, and she therefore has with her.</summary>
static class Trades
{
    static readonly Ramp Wood = Ramp.Of("#a8704a"), Wicker = Ramp.Of("#d9a060"), Iron = Ramp.Of("#6d7391"),
        Wax = Ramp.Of("#fff3da"), Hide = Ramp.Of("#b5683f");

    public static readonly Dictionary<string, Keepsake> Parts = new()
    {
        ["winding-key"] = new(Belts.Watches, WindingKey),
        ["medicine-chest"] = new(Belts.Vials, MedicineChest),
        ["arsenal"] = new(Belts.Fauld, Arsenal),
        ["spice-pack"] = new(Belts.Coins, SpicePack),
        ["candle-stand"] = new(Belts.Charms, CandleStand),
        ["bellows"] = new(Behind: Bellows),
        ["stove"] = new(Belts.Utensils, Stove),
    };

    /// <summary>It winds the clock of the dome, which takes both arms.</summary>
    static void WindingKey(Sketch s) => s.At(-10, 430, 1, -36, () =>
    {
        // The second outline is the bit, with a notch between y 204 and 218 that parts its two
        // teeth. It ends at x -10, inside the shaft's edge at -12, so no gap shows.
        new Pieces(Metal).Shape("-12,-190! 12,-190! 12,270! -12,270!", 5)
            .Shape("-10,170! -78,170! -78,204! -50,204! -50,218! -78,218! -78,254! -10,254!", 5).Draw(s);
        // Mirroring happens in the turned frame, so the two loops lie on either side of the shaft
        // and not of the figure.
        s.Both(() => s.Rod(Disc(56, -262, 46), Metal, 24));
        s.Rod("M0-214V-176", Metal, 30);
        s.Jewel(0, -262, 17, Accent);
    });

    /// <summary>A drawer for every ache, and linen for the rest.</summary>
    static void MedicineChest(Sketch s) => s.At(0, 390, () =>
    {
        new Pieces(Wood).Shape("-154,-140! 154,-140! 160,180! -160,180!", 10).Draw(s);
        s.Both(() =>
        {
            // Drawers are 56 high and 74 apart, which leaves 18 of wood between them. The last one
            // ends at 130 + 29 = 159, above the chest's lower edge at 180.
            for (var row = 0; row < 4; row++)
                s.At(118, -92 + row * 74, () =>
                {
                    new Pieces(Wicker).Shape("-32,-27! 28,-27! 30,29! -32,29!", 4).Draw(s, 4);
                    s.Oval(0, 1, 7, 7, Metal.Line).Oval(0, 0, 5, 5, Metal.Ground);
                });
        });
        new Pieces(Cloth.Linen).Shape("-168,-186! 168,-186! 168,-140! -168,-140!", 8)
            .Border("-110,-190! -110,-130!", 9, Accent).Border("110,-190! 110,-130!", 9, Accent).Draw(s);
        // The rolled ends are centred at y -163, halfway between the linen's edges at -186 and
        // -140, and come after it to cover its corners.
        s.Both(() =>
        {
            new Pieces(Cloth.Linen).Add(Disc(168, -163, 15, 23), 3).Draw(s, 4);
            s.Line("M168-163q6-8 6 2t-9 10-9-14 10-14", Cloth.Linen.Line, 2.4);
        });
        new Pieces(Cloth.Linen).Lock("-160,-144,16 -196,-80,20 -176,-20,20 -206,50,18 -190,96,13", shade: 4)
            .Folds("-190,-70,0 -180,-20,2 -198,40,0").Draw(s, 4.4);
        Bottle(s, 178, 10, Accent);
        Bottle(s, 186, 96, Ramp.Of("#f08aa8"));
    });

    /// <summary>
    /// The origin lies at the bottle's neck. The stopper comes last and reaches 2 below the rim,
    /// which hides the join.
    /// </summary>
    static void Bottle(Sketch s, double x, double y, Ramp ramp) => s.At(x, y, () =>
    {
        s.Rod("M-18-46Q0-60 2-34", Wicker.Ground, 3);
        new Pieces(ramp).Shape("-8,-24! 10,-24! 10,-8 24,10 22,34 1,42 -20,34 -22,10 -8,-8", 4).Draw(s, 4.4);
        new Pieces(Wood).Shape("-8,-38! 10,-38! 9,-22! -7,-22!", 2).Draw(s, 4);
        s.Oval(-9, 12, 4, 8, "#ffffff", 0.8, 14);
    });

    /// <summary>Half the weapons in the land are hers, and some come back for repair.</summary>
    static void Arsenal(Sketch s)
    {
        s.Light(0, 300, 330, "#ff9a4a", 0.5);
        // A list of tuples lets a weapon appear twice, as a dictionary wouldn't. The clipping box
        // lies inside At, so it turns and grows with its weapon, and cuts off what reaches more
        // than 100 below the grip point or 90 to a side. Names are looked up while drawing, so the
        // compiler doesn't check them.
        foreach (var (thing, x, turn) in ((string, int, int)[])[("harpoon", -20, -28), ("great-sword", -40, -52),
            ("crow-sword", -50, -76), ("harpoon", 20, 29), ("great-sword", 40, 52)])
            s.At(x, 500, 1.12, turn, () => s.Within(Box(-90, -400, 180, 500), () => Weapons.Parts[thing](s)));
        foreach (var (x, y, size) in ((int, int, double)[])[(-250, 130, 0.6), (-124, 90, 0.8), (126, 60, 0.7), (256, 120, 0.9),
            (-310, 240, 0.5), (312, 220, 0.5)])
            Crowns.Fire(s, x, y, size);
    }

    /// <summary>Carpets on top, spices below, and a price for everything.</summary>
    static void SpicePack(Sketch s)
    {
        foreach (var (x, top, turn, ramp, trim) in ((int, int, int, Ramp, Ramp)[])[(-116, 96, -9, Second, Main),
            (124, 60, 11, Accent, Main), (-178, 190, -15, Accent, Metal), (184, 176, 17, Second, Metal)])
            s.At(x, top, 1, turn, () =>
            {
                new Pieces(ramp).Shape("-36,0! 36,0! 36,420! -36,420!", 9).Border("-40,60 0,68 40,60", 16, trim)
                    .Border("-40,96 0,104 40,96", 5, trim).Border("-40,180 0,188 40,180", 16, trim).Draw(s);
                // This disc closes the top of the roll and hides the straight edge beneath; the
                // spiral then makes it look wound.
                new Pieces(trim).Add(Disc(0, 0, 36, 15), 2).Draw(s, 4.6);
                s.Line("M0 0a6 3 0 1 1-8 2a15 7 0 1 1 24-2a23 10 0 1 1-38 3", ramp.Line, 3);
            });
        foreach (var (x, y, spice) in ((int, int, string)[])[(-168, 500, "#e8503f"), (172, 480, "#ffc23a"),
            (-120, 560, "#7fb04a"), (138, 566, "#c8642e")])
            s.At(x, y, () =>
            {
                new Pieces(Ramp.Of(spice)).Shape("-40,-22! -20,-50 0,-58 22,-48 40,-22!", 4).Draw(s);
                new Pieces(Wicker).Shape("-44,-24! 0,-16 44,-24! 56,30 36,62 0,66 -36,62 -56,30", 7).Draw(s);
            });
    }

    /// <summary>One burns for each thing that might bring bad luck.</summary>
    static void CandleStand(Sketch s)
    {
        s.Light(0, 240, 330, "#ffc060", 0.45);
        s.Rod("M-130 440Q-60 470 0 470T236 372", Iron, 15);
        // Here y is the foot of a candle and height counts upward from it, so the first flame
        // burns at 436 + 2 - 350 = 88.
        foreach (var (x, y, height) in ((int, int, int)[])[(-124, 436, 350), (124, 436, 310), (180, 408, 240), (232, 366, 130)])
            s.At(x, y, () =>
            {
                // The top is uneven by up to 8, and a run of wax goes down to 58 below it. A
                // candle shorter than that would drip past its own foot.
                new Pieces(Wax).Shape($"-19,0! 19,0! 18,{8 - height}! 8,{-height} -6,{6 - height} -18,{-height}!", 7)
                    .Lock($"-12,{6 - height},10 -14,{40 - height},11 -14,{58 - height},8", shade: 2).Draw(s);
                new Pieces(Iron).Shape("-30,-6! 30,-6! 18,14 -18,14", 3).Draw(s, 4.6);
                Crowns.Fire(s, 0, 2 - height, 0.95);
            });
    }

    /// <summary>As large as the apprentice, and as loud.</summary>
    static void Bellows(Sketch s) => s.At(-92, 380, 1, -24, () =>
    {
        new Pieces(Iron).Shape("-14,190! 14,190! 9,300! -9,300!", 4).Draw(s);
        // Even takes the right half of an outline and completes the left, as the folds from -120
        // to 120 show. The board drawn next is narrower, 100 against 128, so the folded hide stays
        // visible at its sides.
        new Pieces(Hide).Even("0,-190 80,-176 128,-90 122,10 70,130 22,200!", 10)
            .Folds("-120,-60,0 0,-40,4 120,-60,0", "-124,-10,0 0,14,4 124,-10,0", "-104,50,0 0,72,4 104,50,0",
                "-74,110,0 0,128,4 74,110,0").Draw(s);
        new Pieces(Wood).Even("0,-196 66,-184 100,-96 94,-6 52,110 18,196!", 9).Edged(7, Metal).Draw(s);
        new Pieces(Wood).Shape("-17,-270! 17,-270! 20,-180! -20,-180!", 5).Draw(s);
        s.Oval(0, -60, 27, 27, Ink).Oval(0, -60, 23, 23, Metal.Line);
    });

    /// <summary>A caravan eats where its cook stops.</summary>
    static void Stove(Sketch s)
    {
        s.Rod("M128 420V120Q128 84 164 84H196", Iron, 40);
        new Pieces(Iron).Shape("186,52! 214,46! 214,122! 186,116!", 4).Draw(s);
        s.Fur("236,70 262,44 300,30", 24, Cloth.Linen);
        // Drawn after the pipe, whose lower end at y 420 lies behind the stove's top at 350.
        new Pieces(Iron).Shape("-168,350! 176,350! 170,610! -160,610!", 12).Border("-180,372! 190,372!", 10, Metal).Draw(s);
        s.Both(() => new Pieces(new Ramp("#fff3b0", "#ff9a3d", "#e2552f", "#8a2a22"))
            .Shape("104,440! 152,440! 150,540! 104,540!", 4)
            .Border("120,430! 120,550!", 6, Iron).Border("138,430! 138,550!", 6, Iron).Draw(s));
        s.Rod("M-150 360Q-160 250-206 262Q-226 270-222 300V470", Wood, 6);
        // The remainder binds before the product and the difference, so the turn switches between
        // -35 for even i and 35 for odd. The colour changes in the same rhythm, and the last pod
        // hangs at y 452, before the pole ends at 470.
        for (var i = 0; i < 5; i++)
            s.At(-222, 300 + i * 38, 1, i % 2 * 70 - 35, () => new Pieces(i % 2 == 0 ? Ramp.Of("#e8412f") : Ramp.Of("#ff9a3c"))
                .Lock("0,-4,14 4,20,22 0,44,16 -12,66,0", 0.1, 0.5, 4).Draw(s, 4.4));
    }
}
