/*
 * Draws the harbour picture of a map whose eleven road points, passed to the base constructor,
 * decide where most other things go. Middle works from back to front, so the storm, rocks, ships,
 * gangways and nest have to keep that order. Props go to Place and Strew before Raise, while the
 * garland, laundry and birds follow it. Ships, landings and the nest look up their position by
 * stage number and move with the road, but the fixed regions and most props don't.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>Cloud Harbour: gangways between floating rocks and moored ships, up to a nest under its own storm.</summary>
sealed class HarbourMap() : Map("harbour", 6,
    new(380, 1070, 385, 952, 565, 900, 605, 744, 435, 712, 262, 775, 122, 668, 232, 550, 402, 552, 568, 485, 400, 352))
{
    static readonly Ramp Turf = new("#e8f8b0", "#98d080", "#5ca474", "#386c64"),
        Chalk = new("#fff4e0", "#dcbca8", "#a08498", "#605484"),
        Leaves = new("#d0f090", "#68b868", "#3c8468", "#285458"),
        Navy = new("#98bcf4", "#4470c4", "#2f4c98", "#20306c"),
        Twigs = new("#ffe8a8", "#d8a860", "#a07048", "#5c3c40");

    /// <summary>
    /// Filled at once during static initialisation, which runs in textual order, so Navy has to be
    /// declared above this field.
    /// </summary>
    static readonly Prop[] Flags = [.. ((string[])[Scarlet.Ground, "#ffffff", Brass.Ground,
        Navy.Light]).Select(Trinkets.Pennant)];

    /// <summary>
    /// Several of these carry road points: crag is centred on stage 10, quay holds stage 1, market
    /// stage 3 and town stage 6. If such a point moves, its region has to be moved by hand.
    /// </summary>
    readonly Region crag = Region.Around((400, 352), 128, 56), beacon = Region.Around((112, 398), 84, 36),
        town = Region.Of("-40,600 40,574 140,590 196,650 180,704 90,722 -40,712"),
        market = Region.Of("536,740 570,694 660,664 780,664 780,760 680,786 590,796"),
        quay = Region.Of("262,984 300,926 390,906 462,940 490,1010 480,1080 270,1080");

    protected override void Far()
    {
        Wash(0, High, "0 #3c7cd8", "0.2 #a0d4f8", "0.26 #fff0d8", "0.4 #9cccf4", "1 #4c8cdc");
        Cloud(s, 90, 250, 340, "#ffffff", "#b8d4f4", 0.9, 2);
        Cloud(s, 690, 260, 320, "#ffffff", "#b8d4f4", 0.9, 5);
        // Rows open out towards the viewer: each y is 1.19 times the last, and gaps and sizes grow
        // with it. At y 300 a bank has size 0.77 and the next one stands 188 to 230 further right.
        for (var y = 300.0; y < High + 60; y += y * 0.19)
            for (var x = random.Between(-80, 60); x < Wide + 80; x += y * random.Between(0.26, 0.4) + 110)
                s.Stamp(Banks[random.Next(Banks.Length)], x, y + random.Between(-20, 20), 0.5 + y / 1100);
        Birds(s, "#ffffff", (220, 190, 11), (250, 172, 8), (620, 180, 10));
    }

    protected override void Middle()
    {
        Storm();
        Region[] buoys = [.. ((int[])[7, 8, 4]).Select(stage => Region.Around(Stage(stage) + (0, 2), 68, 38))];
        // Sorted from far to near, because a rock painted later covers the ones before it;
        // buoys[2], at stage 4, therefore waits for town and market.
        Region[] rocks = [crag, beacon, buoys[0], buoys[1], town, market, buoys[2], quay];
        foreach (var rock in rocks)
        {
            Plateau(rock, 14, rock == crag ? Mix(Turf, Navy.Ground, 0.35) : Turf, Chalk, keel: (rock.Right - rock.Left) * 0.36);
            Grass(rock, 30, Turf, "#ffffff");
        }
        // Stages 9, 5 and 2 lie on these decks instead of on rock, so the ships have to be painted
        // before the gangways that reach them.
        Ship(Stage(9) + (26, 2), 0.86, Navy, Linen, mast: 62);
        Ship(Stage(5) + (0, 2), -0.86, Scarlet, Linen, mast: 8);
        Ship(Stage(2) + (34, 4), 0.96, Leaves, Scarlet, mast: 78);
        Ship((160, 938), -0.62, Navy, Scarlet, mast: 10);
        Place(new House(Linen, Scarlet, 34, 26, 16, -20), 200, 940, 0.8);
        Place(Trinkets.Folk[1], 126, 942, 0.85);
        Gangways();
        Nest();
        Place(Lighthouse, 104, 400, 1.15);
        Place(new House(Linen, Scarlet, 36, 28, 20, 56), 156, 408, 0.9);
        Place(new House(Linen, Navy, 44, 34, 40, 58) { Timbered = true, Smoking = true }, 44, 634);
        Place(Trinkets.Folk[0], (36, 690), (690, 760));
        Place(Windmill, 700, 716, 1.05);
        Place(Trinkets.Cargo, (308, 990), (452, 1010));
        Place(Balloon(Scarlet), 684, 320, 1);
        Place(Balloon(Brass), 222, 470, 0.62);
        foreach (var rock in rocks)
            Strew(rock, 4, 0.9, Plants.Tree(Leaves, 1), Plants.Bush(Leaves, 2, "#ffffff"), Plants.Bush(Leaves, 3));
        Raise();
        Garland((112, 290), (290, 338), 14, 9, 0.9, Flags);
        Laundry((66, 584), (176, 520));
        Birds(s, "#ffffff", (520, 620, 13), (548, 636, 9), (330, 862, 12));
    }

    protected override void Near()
    {
        Puffs(20, 1056, 150, "#ffffff", "#c8d8f8");
        Puffs(730, 1064, 160, "#ffffff", "#c8d8f8");
    }

    /// <summary>
    /// The generator is made inside the action from a fixed seed, so a bank looks the same each
    /// time it is stamped. Five billows stand 52 apart, the outer ones 30 lower than the middle.
    /// The fill fades out at 46, just where the clip ends, which hides the flat lower edge.
    /// </summary>
    static readonly Action<Sketch>[] Banks = [.. Enumerable.Range(1, 3).Select(seed => (Action<Sketch>)(s =>
        s.Within("M-200-100H200V46H-200Z", () =>
        {
            var random = new Random(seed);
            var body = Many(5, i => Billow(random, (i - 2) * 52, Math.Abs(i - 2) * 15 + random.Between(-6, 6), 44, 34, 9));
            s.Again(body, s.Down(-36, 46, "0.1 #fffcf4", "0.5 #e0ecff 0.8", "1 #b8d4f8 0"));
            s.Within(body, () => s.Again(body, s.Down(-36, 30, "0 #b0c8f4 0.6", "1 #b0c8f4 0"), 9, 14));
        })))];

    void Storm()
    {
        s.Haze(400, 220, 260, 150, "#3c3c94", 0.7);
        Puffs(270, 214, 110, "#9ca0dc", "#4c50a0");
        Puffs(530, 220, 120, "#9ca0dc", "#4c50a0");
        Puffs(400, 176, 170, "#aab0e8", "#4c50a0");
        foreach (var (x, y, size) in ((int, int, double)[])[(284, 226, 1), (520, 232, -0.9)])
        {
            s.Light(x, y + 36, 60, "#fff4a0", 0.7);
            s.At(x, y, size, () => s.Inked("M0 0L-16 36-4 34-14 74 16 24 4 26 14 0Z", "#fff4a0", 2.4));
        }
    }

    /// <summary>
    /// After the first stretch each walk spans only the middle of the way, from 1.22 to 1.78 for
    /// stage 1, and its rail from 1.3 to 1.7, which leaves the stages themselves open.
    /// </summary>
    void Gangways()
    {
        Boardwalk(0, 1, Timber, 0);
        for (var stage = 1; stage < Road.Stages; stage++)
        {
            Boardwalk(stage + 0.22, stage + 0.78, Timber, 0, 18);
            Handrail(stage + 0.3, stage + 0.7, Timber, Linen.Ground, 18);
        }
        // Stages 2, 5 and 9 are left out because ships carry them, and 10 because the nest does.
        // Keep this in step with the ships in Middle.
        foreach (var stage in (int[])[1, 3, 4, 6, 7, 8]) Landing(stage, Mix(Linen, Chalk.Ground, 0.4), 4, 54);
    }

    void Nest() => s.At(Stage(10).X, Stage(10).Y, () =>
    {
        s.Inked(Billow(random, 0, 4, 92, 38, 22), Twigs.Shade);
        s.Fill(Disc(0, 0, 72, 26), Twigs.Line, 0.3);
        // Dark twigs come first so that the light ones end on top. The tuple pattern matches every
        // time and only names two random values within one expression. With turn 0 and far 1 a
        // twig runs from 90,3 to x 81 and a y between 12 and 21.
        foreach (var colour in (string[])[Twigs.Line, Twigs.Ground, Twigs.Light])
            s.Line(Many(44, _ => (random.Between(0, Math.Tau), random.Between(0.82, 1.06)) is var (turn, far)
                ? $"M{Math.Cos(turn) * 90 * far:0} {3 + Math.Sin(turn) * 36 * far:0}L{Math.Cos(turn + 0.4) * 88:0} " +
                    $"{3 + Math.Sin(turn + 0.4) * 35 + random.Next(-5, 5):0}" : ""), colour, 2);
    });

    /// <summary>Its deck lies around the point, wide enough for a stage. A negative size turns the bow to the left.</summary>
    void Ship(Spot at, double size, Ramp hull, Ramp sail, double mast)
    {
        s.At(at.X, at.Y, size, () =>
        {
            var deck = Curve.Closed("-108,-22! -60,-36 30,-36 90,-24 132,-12! 90,16 20,34 -60,32 -108,14!");
            s.Rod("M120-10L164-30", Timber.Ground, 3);
            s.Cel(Curve.Closed("-108,0! 132,-12! 112,30 70,62 0,74 -70,68 -102,48!"), hull, 5, () =>
            {
                s.Line("M-108 26Q-20 70 60 40T132 0", Brass.Ground, 3);
                s.Line("M-108 46Q-20 88 60 58T128 20", hull.Line, 1.2, 0.6);
                s.Inked(Many(4, i => Disc(i * 36 - 66, 52 + (i is 1 or 2 ? 5 : 0), 4.4)), Pane, 2.4);
            }, 3.6);
            s.Inked(deck, "#eec894");
            // A stroke along the outline of its own clip shows only its inner half, so widths 9
            // and 5 leave bands of 4.5 and 2.5 inside the deck's edge.
            s.Within(deck, () =>
            {
                s.Line(Many(8, i => $"M-110 {i * 9 - 32}H134"), Timber.Ground, 1);
                s.Line(deck, Timber.Shade, 9);
                s.Line(deck, Linen.Ground, 5);
            });
            Rigging(mast, sail);
        });
        // This is outside the scaled block, so size is applied by hand: signed in x, which keeps
        // the larger puff at the stern of a mirrored ship, and absolute elsewhere. At -0.86 that
        // puff lies 72 to the right.
        Puffs(at.X - 84 * size, at.Y + 80 * Math.Abs(size), 52 * Math.Abs(size), "#ffffff", "#d4e4fc");
        Puffs(at.X + 84 * size, at.Y + 72 * Math.Abs(size), 44 * Math.Abs(size), "#ffffff", "#d4e4fc");
    }

    void Rigging(double mast, Ramp sail)
    {
        s.Line($"M{mast} -146L162-30M{mast} -140L{mast - 66} -32", Ink, 1.1, 0.8);
        s.Cel($"M{mast + 10} -136Q{mast + 50} -70 152-36Q120-44 {mast + 40} -36Q{mast + 36} -90 {mast + 10} -136Z", Linen, 4,
            ink: 2.4);
        s.Rod($"M{mast} -14V-160", Timber.Ground, 4);
        s.Inked($"M{mast} -160q-14-6-30 2q14 2 30 9Z", Scarlet.Ground, 2.2);
        foreach (var (y, half, drop) in ((int, int, int)[])[(-102, 36, 54), (-140, 25, 32)])
            s.At(mast, y, () =>
            {
                s.Cel($"M{-half} -4L{half} 4q14 {drop / 2} 2 {drop}q{-half} -16 {-half * 2} -8q12 {-drop / 2} -2 {-drop}Z",
                    sail, 6, () =>
                {
                    if (drop > 40) s.Fill(Star(6, 22, 12), sail == Linen ? Scarlet.Ground : Linen.Ground);
                });
                s.Rod($"M{-half - 4} -4L{half + 4} 4", Timber.Shade, 2.2);
            });
    }

    void Laundry(Spot from, Spot to)
    {
        s.Rod($"M{N(to)}v34", Timber.Ground, 2);
        Garland(from, to, 9, 5, 1, Shirt("#ffffff"), Flags[0], Shirt(Brass.Ground), Shirt(Navy.Light));

        static Prop Shirt(string colour) => new(0, 0, s => s.Inked("M-5 0H5L10 5 7 8 5 6V16H-5V6L-7 8-10 5Z", colour, 2));
    }

    /// <summary>
    /// The parts are stacked by hand: the shaft ends at -104, the gallery stands at -102, the lamp
    /// room at -108 and the roof at -128, so a new shaft height means moving the rest. The beam
    /// comes before the lamp room, which covers its start.
    /// </summary>
    static readonly Prop Lighthouse = new(30, 150, s =>
    {
        s.Shadow(30);
        Towers.Drum(s, 0, 0, 24, 104, Linen, 15, () =>
        {
            s.Line("M-30-26q30 16 60 0M-30-66q30 16 60 0", Scarlet.Ground, 19);
            s.Fill("M8-110H30V14H12Z", Navy.Line, 0.2);
        });
        s.Inked(Arch(-4, 9, 11, 17), Navy.Shade, 2);
        Towers.Drum(s, 0, -102, 22, 5, Navy);
        s.Sunbeam((0, -118), (190, -150), 70, "#fff8c0", 1);
        Towers.Drum(s, 0, -108, 12, 18, Brass with { Ground = Pane });
        s.Light(0, -116, 46, "#fff8c0");
        Towers.Cone(s, 0, -128, 17, 20, Scarlet);
    });

    static readonly Prop Windmill = new(30, 100, s =>
    {
        s.Shadow(28);
        Towers.Drum(s, 0, 0, 22, 52, Linen, 15);
        s.Inked(Arch(-3, 9, 11, 17), Timber.Shade, 2);
        Towers.Cone(s, 0, -52, 20, 26, Navy);
        // The sails turn about a hub at -6,-50, at 28, 118, 208 and 298 degrees, and come last
        // because they pass in front of the roof.
        for (var i = 0; i < 4; i++)
            s.At(-6, -50, 1, 28 + i * 90, () =>
            {
                s.Inked("M0-10V-44H12V-12Z", i % 2 == 0 ? Scarlet.Ground : Linen.Ground, 2.2);
                s.Rod("M0 0V-46", Timber.Ground, 1.4);
            });
    });

    static Prop Balloon(Ramp silk) => new(0, 0, s =>
    {
        s.Line("M-12-28L-6-9M12-28L6-9", Ink, 1.2);
        s.Cel("M-8-10H8L6 1H-6Z", Timber, 3, ink: 2.4);
        s.Cel(Curve.Closed("0,-92 30,-66 22,-40 10,-24! -10,-24! -22,-40 -30,-66"), silk, 7, () =>
            s.Line("M0-94V-24M-4-94Q-34-66-8-24M4-94Q34-66 8-24", Linen.Ground, 7, 0.9));
    });
}
