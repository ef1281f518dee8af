/*
 * Paints the ravine in layers through overrides of Far, Middle and Near: sky and volcano, then
 * ground, roads and buildings, then dark shapes along the lower edge. Middle first works out the
 * rocks as regions and the lava as what they leave over, because viaducts, glow, cracks and
 * scattering are measured from those shapes. The static Props hold drawings around their own foot,
 * which Place and Strew put on the map before Raise is called. Strokes go through the shared s, so
 * later calls cover earlier ones. The shared random is drawn on in sequence, so one more draw
 * changes the scattered details that follow.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// Ember Ravine: bridges from rock to rock above the lava, past forges and hot springs to the dragon's bedroom.
/// </summary>
sealed class RavineMap() : Map("ravine", 3,
    new(340, 1070, 315, 950, 136, 868, 238, 738, 420, 785, 600, 772, 615, 620, 450, 582, 282, 582, 200, 450, 395, 362))
{
    /// <summary>
    /// Height of the rock walls in pixels. Plateaus, viaducts, the falls, the glow at the waterline
    /// and the holes in the lava use it, so they stay matched when it changes.
    /// </summary>
    const double Drop = 42;
    const string Tooth = "M-16 0L-11-20-6-18-2-42 6-34 9-14 13-16 17 0 2 4Z";

    static readonly Ramp Ash = new("#b08ca0", "#66506e", "#48385c", "#2c2448"),
        Basalt = new("#84607c", "#4a3658", "#2e2448", "#1c1838"),
        Lava = new("#fff4a8", "#ffb03c", "#f46a2c", "#b0303c"),
        Brick = new("#f8d8c0", "#c49a94", "#8c6478", "#543c5c"),
        Spring = new("#f0fffc", "#7ce4dc", "#48b0c4", "#2c6c94"),
        Maple = new("#ffc0a0", "#f0706c", "#b03c64", "#6c2450"),
        Iron = new("#a8b0dc", "#5c6498", "#404478", "#282858");

    /// <summary>
    /// Static fields are filled from top to bottom, so this has to stay below the ramps it reads.
    /// The Props further down read theirs only when they are drawn.
    /// </summary>
    static readonly Prop[] Rubble =
        [Plants.Shards(Basalt), Plants.Boulder(Ash, 1), Plants.Boulder(Basalt, 2), Plants.Shards(Lava, Lava.Shade)];

    /// <summary>
    /// Corners run clockwise, and points such as x -40 lie outside the picture so that the rock's
    /// edge is not seen there. Region.Of seeds its wobble with the length of the string, so an edit
    /// that changes the length reshapes the whole outline.
    /// </summary>
    readonly Region lair = Region.Of("-40,262 200,250 480,256 790,250 790,330 660,346 560,372 470,412 350,416 " +
            "270,372 130,340 -40,356"),
        west = Region.Of("-40,440 70,420 190,408 268,440 250,492 170,520 130,580 140,650 60,690 -40,690"),
        east = Region.Of("548,620 590,578 680,560 790,560 790,810 680,812 580,812 530,770 556,700"),
        baths = Region.Of("500,950 560,904 660,888 790,896 790,1080 520,1080"),
        gate = Region.Of("226,950 290,906 380,906 430,950 426,1080 200,1080"),
        ledge = Region.Of("-40,820 60,812 160,820 208,862 170,908 70,930 -40,940");

    protected override void Far()
    {
        Wash(0, 260, "0 #2c1844", "0.5 #8c3460", "1 #ff9c5c");
        Puffs(130, 130, 170, "#e87c8c", "#7c3460", 0.7);
        Puffs(650, 100, 130, "#f8949c", "#7c3460", 0.8);
        Mountain(s, 90, 280, 220, 130, "#8c4468", "#643058", "#e0745c", 3);
        Volcano(630, 122);
    }

    /// <summary>
    /// The order is the depth: lava, viaducts, rocks, dusk, falls and cave, road, then what stands
    /// on the ground. Forges and HotSprings place their pieces before the Strew calls, and Raise
    /// follows the last of them.
    /// </summary>
    protected override void Middle()
    {
        Region[] pillars = [.. ((int[])[7, 8, 3, 4]).Select(stage => Region.Around(Stage(stage) + (0, 3), 64, 36))];
        // Listed roughly from the top of the picture down, since the plateaus are drawn in this
        // order and a nearer rock has to cover the wall of the one behind it.
        Region[] rocks = [lair, west, pillars[0], pillars[1], east, pillars[2], pillars[3], ledge, baths, gate];
        // Each rock is cut out twice, where it lies and 48 lower (42 + 6), so that crust, waves
        // and spires keep off its top and also off the wall below it.
        var lava = Region.Box(0, 380, Wide, High).Without([.. rocks, .. rocks.Select(rock => rock.Moved(Drop + 6))]);
        LavaSea(lava, rocks);
        // Each bridge covers about the middle half of a leg, 9.26 to 9.75 for stage 9. They come
        // before the plateaus, so rock painted later hides any end that reaches under it. Legs 5
        // and 8 get no bridge.
        foreach (var stage in (int[])[9, 7, 6, 2, 3, 4, 1]) Viaduct(stage + 0.26, stage + 0.75, Brick, Drop, 2, 22);
        foreach (var rock in rocks)
        {
            Plateau(rock, Drop, Ash, Basalt, lip: 2, glow: Lava.Shade);
            Cracks(rock);
        }
        // Lies over the ground but under the falls, the cave mouth and the buildings, which are
        // painted later and keep their glow.
        Dusk("#300c40", 0.4);
        Fall(690, 342, 13, Drop + 6, Lava);
        Fall(60, 350, 9, Drop + 4, Lava);
        Veil(256, 50, "#ff9c78", 0.5);
        Crags();
        Cave();
        KeepInSight(Region.Box(210, 180, 590, 374), Region.Box(0, 200, Wide, 300));
        Paving(Brick, 22);
        for (var stage = 1; stage <= Road.Stages; stage++) Landing(stage, Brick, 4, stage == Road.Stages ? 92 : 55);
        Forges();
        HotSprings();
        // The width is cut to a whole number and then divided as one, so a rock 128 wide gets 2
        // pieces, and one under 48 wide gets none.
        foreach (var rock in rocks) Strew(rock, (int)(rock.Right - rock.Left) / 48, 0.9, Rubble);
        Strew(lava, 6, 1.1, Spire);
        Raise();
        s.Glimmer(3, 50, 376, 660, 380, 380, Lava.Ground, 1.7);
    }

    protected override void Near()
    {
        var dark = Mix(Basalt, "#140c28", 0.5);
        s.Cel("M-20 1060V880l26 14 16 70 22-20 26 66 30 6 24 44Z", dark, 10, ink: 5);
        Puffs(750, 1046, 90, "#ffe0e4", "#d890b0", 0.7);
    }

    /// <summary>
    /// Drawn around the crater, which At moves to x, y. The third number of each strand point is
    /// its width, so the 0 at the end lets a lava stream run out in a tip.
    /// </summary>
    void Volcano(double x, double y) => s.At(x, y, () =>
    {
        s.Light(0, 0, 110, "#ff9c6c", 0.9);
        s.Fill("M-190 160Q-60 90-26 4q26 8 52 0Q70 100 190 160Z", s.Down(0, 160, "#542850", "#b8545c"));
        s.Fill(Curve.Strand("-8,7,16 -16,44,7 -42,84,8 -48,130,0") + Curve.Strand("10,7,10 24,50,5 20,90,0"), Lava.Ground);
    });

    void LavaSea(Region lava, Region[] rocks)
    {
        Wash(270, High, "0 #ffc860", "0.4 #ff9838", "1 #f87030");
        // The strokes follow the foot of each wall, from broad and faint (58) to narrow and bright
        // (8), which gives a glow that fades outward. The plateaus drawn afterwards cover the
        // inner side.
        foreach (var rock in rocks)
        {
            s.Trace(rock.Moved(Drop).Outline, "#d8402c", 58, 0.3);
            s.Trace(rock.Moved(Drop).Outline, "#b82c38", 30, 0.4);
            s.Trace(rock.Moved(Drop).Outline, Lava.Light, 8, 0.9);
        }
        // The pattern "is var r" matches whatever it gets and is there to keep one size for the
        // six corners; the empty string only completes the expression. Corners sit at 0 to 5
        // radians, nearly a full turn of 6.28, and the height is pressed to 0.45 so that the plate
        // lies flat.
        var crust = Marks(lava, 150, (x, y) => random.Between(5, 15) is var r
            ? Polygon(Enumerable.Range(0, 6).Select(i => (Spot)(Math.Round(x + Math.Cos(i) * r * random.Between(0.7, 1.3)),
                Math.Round(y + Math.Sin(i) * r * 0.45)))) : "");
        s.Trace(crust, Lava.Light, 4, 0.6);
        s.Again(crust, "#a8343c");
        Waves(lava, 260, Lava.Light, 0.7, 1.1);
    }

    void Cracks(Region rock)
    {
        // After three strokes the pen goes back by -9, 2 to the second joint and draws a short
        // branch from there. The rise of the first stroke is -4 to 3, as Next leaves out its upper
        // bound.
        var cracks = Marks(rock, (int)(rock.Right - rock.Left) / 26, (x, y) =>
            $"M{x} {y}l8 {random.Next(-4, 4)} 5 4 9-2m-9 2l-3 5");
        // A crack is 22 wide and may start close to the edge, so the clip stops it from running
        // out over the lava.
        s.Within(rock.Outline, () =>
        {
            s.Trace(cracks, Lava.Shade, 5, 0.25);
            s.Trace(cracks, Lava.Ground, 1.2, 0.9);
        });
    }

    void Crags()
    {
        // The ink is divided by the size because the drawing is scaled: at 3.4 it is 0.76 before
        // scaling and 2.6 on the map, the same as for the small crags.
        foreach (var (x, y, size) in ((int, int, double)[])[(130, 284, 2.2), (30, 300, 3.4), (190, 296, 1.5), (620, 284, 1.4),
            (736, 300, 2.6)])
            s.At(x, y, size, () => s.Cel(Tooth, Mix(Basalt, "#b0506c", 0.15), 7, ink: 2.6 / size));
    }

    /// <summary>Its mouth glows, and the old one's savings have slid out of it.</summary>
    void Cave() => s.At(Stage(10).X, Stage(10).Y - 24, () =>
    {
        s.Cel("M-200 4L-176-58-152-70-140-128-112-112-84-178-50-166-14-206 24-178 62-192 92-134 124-146 146-76 176-60 204 6Z",
            Basalt, 12, () =>
        {
            // The light and dark facets start from peaks of the outline above, such as -140 -128
            // and 62 -192. Move a peak there and it has to move here too.
            s.Fill("M-140-128L-150-20-176-58ZM-84-178L-104-60-112-112ZM-14-206L-30-140-50-166ZM62-192L48-130 24-178Z",
                Basalt.Light, 0.5);
            s.Fill("M-140-128L-124 4-104-60-112-112ZM62-192L110 6 92-134ZM124-146L150 6H204Z", Basalt.Line, 0.5);
        }, 4);
        s.Light(0, -50, 180, Lava.Shade, 0.6);
        // Three jagged shapes lie inside each other, reaching about 104, 70 and 40 to the left,
        // each brighter than the last, so the light seems to come from deep inside.
        s.Inked("M-104 6L-96-62-80-56-72-108-52-96-36-140-18-118 2-148 22-118 44-138 56-98 78-106 82-56 98-62 106 6Z",
            s.Glow(0, 0, 150, "0.1 #ff9c4c", "0.55 #d04844", "1 #6c2048"), 4);
        s.Fill("M-70 6L-66-40-52-36-44-76-28-66-12-98 4-80 22-98 36-64 50-72 56-34 68-40 74 6Z", Lava.Ground, 0.5);
        s.Fill("M-40 6L-36-26-24-24-12-54 2-42 16-56 28-24 38-28 44 6Z", Lava.Light, 0.7);
        foreach (var (x, y) in (Spot[])[(-116, 22), (120, 22), (150, 10)])
        {
            // Nine small arcs are scattered as coins within the heap, from 20 left to 15 right of
            // its middle.
            s.Cel($"M{x - 32} {y}Q{x - 14} {y - 12} {x} {y - 28}Q{x + 14} {y - 12} {x + 32} {y}q-32 12-64 0Z", Brass, 7, () =>
                s.Line(Many(9, _ => $"M{x + random.Next(-20, 16)} {y + random.Next(-16, 3)}q2.5 2.5 5 0"), Brass.Line, 1));
            s.Spark(x - 6, y - 20, 7);
        }
    });

    void Forges()
    {
        Place(new House(Brick, Iron, 62, 42, 30) { Smoking = true, Timbered = true }, 62, 560, 1.1);
        Place(Furnace, 78, 646, 1.1);
        Place(Furnace, 706, 650, 1);
        Place(new House(Brick, Scarlet, 44, 34, 26, -56) { Smoking = true }, 700, 748);
        Place(Anvil, (36, 872), (392, 1000));
        Place(Trinkets.Cargo, (250, 1010), (110, 470));
        Place(Trinkets.Folk[4], (116, 640));
        Place(ForgeBridge, 606, 508, 1.15);
    }

    void HotSprings()
    {
        foreach (var pool in (Region[])[Region.Around((574, 956), 48, 23), Region.Around((606, 1004), 54, 20)])
        {
            // The stones of the rim are short strokes at the corners of the pool, ink 15 wide and
            // then brick 12 wide, which leaves 1.5 of ink around them. Doing the ink for the whole
            // rim first keeps it from cutting across neighbouring stones. The basin then covers
            // their inner side.
            s.Line(Many(pool.Corners, at => $"M{N(at)}h2"), Ink, 15);
            s.Line(Many(pool.Corners, at => $"M{N(at)}h2"), Brick.Ground, 12);
            Basin(pool.Outline, Brick, Spring, 4);
            KeepInSight(pool);
        }
        Place(new House(Linen, Scarlet, 64, 38, 24, -26) { Timbered = true }, 684, 930, 1.05);
        Place(Plants.Tree(Maple, 2), (612, 922), (40, 470));
        Place(Bather, (570, 963), (610, 1010));
    }

    /// <summary>
    /// The Reach of 50 is far more than the body, about 10 to either side, and keeps other things
    /// out of the water around it.
    /// </summary>
    static readonly Prop Bather = new(50, 0, s =>
    {
        s.Line(Disc(0, 0, 14, 4.6), "#ffffff", 1.2, 0.8);
        s.Cel("M-10 0Q-11-14 0-14T10 0Q0 4-10 0Z", Maple, 3, () => s.Line("M-6-6q2 2 4 0M2-6q2 2 4 0", Ink, 1.1), 2.4);
        s.Inked("M-5-13v-4h10v4Z", "#ffffff", 2);
        Trinkets.Smoke(s, -24, 0);
        Trinkets.Smoke(s, 22, -4);
    });

    static readonly Prop Spire = new(20, 40, s =>
    {
        s.Fill(Disc(0, 0, 21, 7), Lava.Light, 0.9);
        s.Cel(Tooth, Basalt, 7, () => s.Haze(0, 6, 30, 22, Lava.Shade, 0.9));
    });

    static readonly Prop Anvil = new(16, 22, s =>
    {
        s.Shadow(15);
        Towers.Drum(s, 0, 0, 10, 8, Timber);
        s.Cel("M-7-8L-4-14Q-14-15-19-22H13V-17L5-14 8-8Z", Iron, 2, ink: 2.4);
        s.Light(0, -24, 18, Lava.Ground);
        s.Line("M-6-24H7", Lava.Light, 2.4);
    });

    /// <summary>
    /// The drums are stacked by height: the lower is 30 high, so the chimney starts at -30, and its
    /// 34 bring the top to -64, where the flame begins.
    /// </summary>
    static readonly Prop Furnace = new(26, 70, s =>
    {
        s.Shadow(28);
        Towers.Drum(s, 0, 0, 24, 30, Brick, 17);
        Towers.Drum(s, 0, -30, 12, 34, Brick, 8);
        s.Light(0, -68, 26, Lava.Ground);
        s.Inked("M-6-64Q-8-74-2-78Q0-72 3-84Q10-72 6-64Z", Lava.Ground, 1.6);
        s.Haze(-4, 10, 44, 24, Lava.Ground, 0.7);
        s.Inked(Arch(-3, 9, 19, 22), s.Down(-12, 9, Lava.Shade, Lava.Light));
    });

    /// <summary>A smithy astride the lava, whose wheel is turned by it.</summary>
    static readonly Prop ForgeBridge = new(80, 100, s =>
    {
        s.Fill(Disc(-58, 12, 30, 8) + Disc(60, 12, 30, 8), Lava.Light, 0.9);
        s.Cel("M-78 12L-72-34H74L80 12Q62 18 42 12C36-28-34-28-40 12Q-60 18-78 12Z", Mix(Brick, Brick.Shade, 0.5), 6, () =>
        {
            s.Line("M-48 8C-40-38 42-38 50 8M-70-14h14M56-18h14M-66 0h10M60-2h12", Brick.Line, 1.2, 0.6);
            s.Haze(0, 14, 100, 34, Lava.Shade, 0.7);
        });
        s.Inked("M-76-32L-64-54H68L78-32Z", Brick.Ground);
        s.Stamp(new House(Brick, Iron, 62, 32, 26, 16) { Smoking = true, Timbered = true }.Draw, -16, -44, 1);
        s.Stamp(Furnace.Draw, 48, -44, 0.72);
        // Eight spokes stand 0.785 radians apart, an eighth of a turn. They are 21 long on a rim
        // of radius 16, so 5 stick out as paddles; spoke 2 ends at 0, 21.
        s.Rod(Disc(0, 0, 16) + Many(8, i => $"M0 0L{Math.Cos(i * 0.785) * 21:0} {Math.Sin(i * 0.785) * 21:0}"), Iron.Ground, 2);
    });
}
