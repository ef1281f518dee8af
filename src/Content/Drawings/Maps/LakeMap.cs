/*
 * Paints the lake picture of a map from eleven road points and a set of islands placed by hand.
 * Far covers the sky down to Horizon and Middle the water below it, so both hang on that constant.
 * Middle works out the open water once and uses it for the waves and for everything afloat, then
 * lays the ground and darkens it before piers, houses and plants follow. Place and Strew have to
 * be done before Raise; the garland and a veil of mist come after it.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>Lantern Lake on an evening after rain: piers from islet to islet, out to the sunken belfry.</summary>
sealed class LakeMap() : Map("lake", 1,
    new(150, 1070, 195, 945, 355, 915, 525, 925, 630, 805, 495, 715, 335, 695, 160, 655, 205, 508, 365, 490, 455, 354))
{
    const double Horizon = 232;

    static readonly Ramp Lawn = new("#a0dca4", "#48a088", "#2f7676", "#245562"),
        Stone = new("#c4d0e4", "#8090b8", "#586494", "#363c70"),
        Leaves = new("#9fe0a8", "#3f9c86", "#276c72", "#1c4460"),
        Blossom = new("#ffe0ea", "#f2a2c4", "#bc6ca8", "#74447c"),
        Sand = new("#fff0c8", "#e4c898", "#b89878", "#4a5a58"),
        Slate = new("#a0c4f4", "#4c74c0", "#36509a", "#242f6c"),
        Plaster = new("#ffffff", "#f6e6c8", "#b8a8b4", "#7a6480");

    readonly Region shore = Region.Of("-40,880 70,868 170,890 290,872 400,880 432,925 400,985 440,1080 -40,1080"),
        willows = Region.Of("570,790 620,752 700,730 790,740 790,850 690,852 600,840"),
        meadow = Region.Of("-40,590 50,572 130,598 220,618 236,662 170,692 70,690 -40,700"),
        rocks = Region.Around((495, 716), 78, 40), garden = Region.Of("100,492 150,446 240,440 285,485 262,540 170,552"),
        dance = Region.Around((612, 545), 104, 48), cape = Region.Of("-40,290 60,282 160,296 226,322 190,356 90,372 -40,400"),
        belfry = Region.Of("372,345 420,304 520,288 620,296 640,336 560,368 490,396 410,388");

    /// <summary>
    /// Sorted from far to near, so that nearer islands are painted over farther ones. The array is
    /// new on each call but holds the same regions, so comparing an island with belfry or cape
    /// works.
    /// </summary>
    Region[] Islands => [cape, belfry, garden, dance, meadow, rocks, willows, shore];

    protected override void Far()
    {
        Wash(0, Horizon, "0 #1c2a66", "0.45 #2c6c96", "0.78 #7cc0b8", "1 #ffe0a8");
        Stars(s, 1, 60, 150);
        s.Haze(300, Horizon, 330, 90, "#ffd08a", 0.8);
        Cloud(s, 660, 170, 260, "#ffe2c0", "#5c94b0", 0.8, 2);
        Wisp(s, 280, 160, 240, "#ffe8c8", 0.5);
        Hills("-20,170! 60,150 150,176 260,206 340,222 470,206 560,186 660,200 772,176!", "#4f8cac", "#9cccbc", 150, 270);
        Hills("-20,200! 50,168 110,160 170,196 270,232 520,236 640,216 772,206!", "#35689a", "#5ca4ac", 160, 270);
        Observatory(116, 165);
    }

    protected override void Middle()
    {
        // Each island is cut out twice, in place and shifted by 26, which also keeps waves and
        // floating things off the bank that Plateau draws 17 deep beneath it.
        var water = Region.Box(0, Horizon + 14, Wide, High).Without([.. Islands, .. Islands.Select(island => island.Moved(26))]);
        Water(water);
        foreach (var island in Islands)
        {
            Plateau(island, 17, island == belfry ? Mix(Lawn, Stone.Ground, 0.5) : Lawn, Stone);
            Grass(island, (int)(island.Right - island.Left) / 4, Lawn, "#fff4c8", "#ffb8d8");
        }
        // Comes after the ground and before the piers and lights, which therefore keep their full
        // colours.
        Dusk("#14206c", 0.55);
        Piers();
        Villages();
        Place(SunkenBelfry, 578, 322, 1.25);
        Place(Pavilion, 612, 552, 1.12);
        Groves();
        Afloat(water);
        Raise();
        Garland((96, 742), (196, 768), 12, 5, 0.8, Trinkets.GoldLantern, Trinkets.RoseLantern);
        Veil(Horizon + 20, 70, "#c8ecd8", 0.35);
    }

    protected override void Near()
    {
        // Both plant groups stay near the sides and leave the middle of the picture, where the
        // road runs, open.
        var dark = Mix(Leaves, "#14204c", 0.55);
        foreach (var (x, height) in (Spot[])[(730, 190), (680, 130), (770, 150), (620, 90), (10, 110)])
        {
            s.Inked(Tuft(random, x, High + 20, height, 7), dark.Ground, 4);
            s.Rod($"M{x} {High}q-2 {-height * 0.5} -14 {-height * 0.9}", dark.Light, 2);
            s.Rod($"M{x - 12} {High - height * 0.82}l-6-26", Timber.Shade, 9);
        }
        foreach (var (x, length) in (Spot[])[(18, 330), (44, 250), (66, 170), (748, 300), (724, 200)])
        {
            s.Line($"M{x - 8} 0q12 {length / 2} 8 {length}", Ink, 2.4);
            // One leaf for every 11 of length, 30 on a branch of 330, the last at y 327. The sine
            // bends the row of leaves sideways with the branch, and the two angles alternate from
            // leaf to leaf.
            s.Inked(Many((int)length / 11, i =>
                Leaf(Whole((x - 8 + 10 * Math.Sin(i * 22 / length), i * 11 + 8)), 24, i % 2 == 0 ? 58 : 118, 0.24)), dark.Ground,
                    2.6);
        }
    }

    /// <summary>
    /// Stands on the nearer hills, whose outline passes 110,160, so its position has to follow if
    /// they change.
    /// </summary>
    void Observatory(double x, double y)
    {
        s.Fill($"M{x - 13} {y}v-16a13 13 0 0 1 26 0v16ZM{x + 10} {y + 2}v-10l8-6 9 6v14Z", "#2c5488");
        s.Line($"M{x + 4} {y - 24}l15-11", "#2c5488", 4);
        Panes(s, x - 3, y - 6, 3.6, 5.7);
        Panes(s, x + 18, y - 1, 2.6, 4.2);
    }

    /// <summary>
    /// The glitter starts at x 300, right under the glow that Far puts on the horizon. The 17 for
    /// the shallows is the depth Middle gives Plateau, so change both together.
    /// </summary>
    void Water(Region water)
    {
        Wash(Horizon + 4, High, "0 #b4e0c8", "0.1 #56b0b4", "0.4 #287c9c", "1 #1c4482");
        Treeline(s, 2, -30, 250, Horizon + 8, 22, "#3a7c94");
        Treeline(s, 3, 560, 800, Horizon + 8, 24, "#3a7c94");
        Glitter(s, 300, Horizon + 6, 60, 220, "#ffecb8", 0.8);
        Waves(water, 120, "#173a78", 0.3, 1.4);
        Waves(water, 150, "#b8f4ec", 0.35);
        foreach (var island in Islands) Shallows(island, 17, "#6fe0d0", "#dcfff4");
    }

    void Piers()
    {
        // The trail gives way to planks at 2.3, just before the shore ends on the way from stage 2
        // to stage 3.
        Trail(0, 2.3, Sand);
        Boardwalk(2.3, 10, Timber, 17);
        // Stages 3, 6 and 9 stand in open water and get planks. The next line covers 4, 5, 7 and
        // 8, which lie on willows, rocks, meadow and garden, so a moved stage may have to change
        // lists.
        foreach (var stage in (int[])[3, 6, 9]) Landing(stage, Timber, 8, 58, planks: true);
        foreach (var stage in (int[])[4, 5, 7, 8]) Landing(stage, Mix(Sand, Stone.Light, 0.4) with { Line = Stone.Shade }, 4);
        Landing(10, Stone, 7, 98);
        Basin(Disc(Stage(10).X, Stage(10).Y - 6, 74, 27), Stone, Ramp.Of("#58c4dc"), 4);
        // A fractional stage is a place between two stages, and the sign of side chooses the edge
        // of the pier.
        foreach (var (stage, side) in (Spot[])[(2.5, 24), (3.5, 24), (5.52, -24), (6.5, -24), (8.5, 24)])
            Place(Trinkets.LanternPole, Beside(stage, side));
    }

    /// <summary>
    /// The two houses with Stilts stand at y 806 and 826, in the water between meadow and shore;
    /// the others stand on islands.
    /// </summary>
    void Villages()
    {
        Place(new House(Plaster, Scarlet, 62, 42, 30) { Timbered = true, Smoking = true }, 84, 925, 1.1);
        Place(new House(Timber, Slate, 50, 36, 24, 58) { Stilts = 14 }, 78, 806, 1.05);
        Place(new House(Plaster, Slate, 58, 38, 26, -28) { Stilts = 14, Timbered = true, Smoking = true }, 232, 826, 1.02);
        Place(new House(Plaster, Scarlet, 40, 30, 24, 56) { Timbered = true }, 60, 628);
        Place(new House(Plaster, Slate), 76, 336, 0.72);
        Place(new House(Plaster, Scarlet, Turn: -56) { Smoking = true }, 140, 334, 0.68);
        Place(Trinkets.Folk[1], (150, 900));
        Place(Trinkets.Folk[0], (556, 568));
        Place(Trinkets.Slime(Ramp.Of("#6cc4f8")), (372, 1002), (76, 672), (690, 834));
        Place(Trinkets.Cargo, (310, 990));
        Place(Trinkets.Signpost, (272, 1000));
        Place(Trinkets.Boat(Scarlet), 400, 822, 1.15);
        Place(Trinkets.Boat(Slate), 690, 440, -1);
        Place(Trinkets.Boat(Linen), 560, 1005, -1.1);
    }

    void Groves()
    {
        Place(Plants.Willow(Mix(Leaves, Lawn.Light, 0.25)), 706, 776, 1.25);
        Place(Plants.Tree(Blossom, 4), (136, 476), (690, 548));
        Prop[] trees = [Plants.Tree(Leaves, 1), Plants.Tree(Leaves, 2)];
        Prop[] low = [Plants.Bush(Leaves, 1), Plants.Bush(Leaves, 2, "#ffc8e0"), Plants.Boulder(Stone, 3)];
        foreach (var island in Islands)
        {
            // The belfry's island gets no trees, only the low plants, so nothing tall hides the
            // tower. The cape gets 12 smaller ones, the rest 5 each.
            if (island != belfry) Strew(island, island == cape ? 12 : 5, island == cape ? 0.85 : 1, trees);
            Strew(island, 6, 1, low);
        }
    }

    void Afloat(Region water)
    {
        Prop pad = Plants.LilyPad(Lawn, false), lily = Plants.LilyPad(Lawn, true);
        Place(Swan, (420, 590), (372, 606));
        // Taking out the holes of the water keeps the pads off islands and banks, even where a
        // patch overlaps one.
        foreach (var (x, y) in (Spot[])[(640, 670), (300, 590), (500, 830), (670, 925), (60, 470)])
            Strew(Region.Around((x, y), 62, 32).Without(water.Holes), 5, 1, pad, pad, lily);
        var reeds = Plants.Reeds(Lawn);
        // The holes reach 26 beyond an island and this copy is shifted by 38, so what remains is a
        // strip about 12 deep along the water's edge.
        foreach (var island in Islands) Strew(island.Moved(38).Without(water.Holes), 3, 1, reeds);
        Strew(water, 52, 1, FloatingLantern);
    }

    static readonly Prop FloatingLantern = new(17, 16, s =>
    {
        Glitter(s, 0, 3, 11, 26, "#ffd27a", 0.9);
        s.Light(0, -6, 30, Flame, 0.6);
        s.Inked("M-8 0L0-3 8 0 0 4Z", Timber.Shade, 2);
        s.Inked("M-5-1L-6-12 0-14 6-12 5-1 0 1Z", s.Down(-14, 0, "#ffb850", "#fff8d0"), 1.8);
        s.Line("M0 1V-10L-6-12M0-10L6-12", "#d8843c", 0.8);
    });

    static readonly Prop Swan = new(18, 24, s =>
    {
        s.Line("M-16 3q16 6 40-1M4 7q14 1 26-3", "#ffffff", 1.1, 0.5);
        s.Inked("M-12-21l-6 3 6 1Z", "#ff9a4a", 1.8);
        // The body is painted after the beak and covers its root. The eye is a line only 0.1 long,
        // which shows as a dot.
        s.Cel(Curve.Closed("-13,-20 -9,-24 -4,-20 -7,-9! 2,-13 16,-13! 12,-1 0,3 -11,0 -12,-8 -8,-18!"), Linen, 2, () =>
            s.Line("M-2-5q7 3 12-4M-10-21h.1", Linen.Line, 1.2), 2.4);
    });

    static readonly Prop Pavilion = new(56, 90, s =>
    {
        Towers.Drum(s, 0, 4, 50, 7, Stone);
        s.Haze(0, -10, 80, 44, Flame, 0.9);
        s.Rod("M-20-14V-50M20-14V-50", Scarlet.Shade, 3);
        s.Rod("M-38-2V-44M-14 8V-38M14 8V-38M38-2V-44", Scarlet.Ground, 3.4);
        Towers.Cone(s, 0, -48, 52, 40, Slate);
        Towers.Drum(s, 0, -68, 13, 9, Scarlet);
        Towers.Cone(s, 0, -79, 22, 24, Slate);
        // The lanterns hang along the front edge of the lower roof, an ellipse of 52 by 22 around
        // y -48. At x 0 that gives -26 and at x 27 about -29, so a different roof radius calls for
        // new points.
        foreach (var (x, y) in (Spot[])[(-51, -44), (-27, -30), (0, -26), (27, -30), (51, -44)])
            s.Stamp(Trinkets.GoldLantern.Draw, x, y, 0.85);
    });

    /// <summary>Its bell is gone: it lies in the lake and has grown scales.</summary>
    static readonly Prop SunkenBelfry = new(50, 170, s =>
    {
        s.Cel("M-168 0V-52l8-6 6 8Q-140-84-112-80l4 10-6 6Q-146-62-150-24V2ZM-74-6V-58l8-12 10 6V-4Z", Stone, 5);
        s.Cel("M-40 0V-44l18-6 6-12H0V4Z", Stone, 3, () => s.Fill(Arch(-26, -12, 11, 24), Stone.Line));
        s.Shadow(44);
        // Tilts the tower by 7 degrees as one piece, while the ruins and the shadow stay level.
        // Inside, heights are stacked by hand: a ring at -68, the upper drum from -76 to -118 and
        // the roof at -120.
        s.At(6, 4, 1, 7, () =>
        {
            Towers.Drum(s, 0, 0, 31, 70, Stone, 27, () => s.Inked(Arch(-6, 14, 20, 34), Stone.Line, 2));
            Towers.Drum(s, 0, -68, 32, 6, Stone);
            Towers.Drum(s, 0, -76, 25, 42, Stone);
            s.Light(-3, -88, 56, "#8ff4e4", 0.6);
            s.Inked(Arch(-4, -72, 22, 34) + Arch(18, -76, 7, 28), "#b8fff0", 2.4);
            s.Line("M-4-105v14q0 5 4 4", Ink, 2);
            Towers.Cone(s, 0, -120, 35, 52, Mix(Leaves, Slate.Light, 0.3));
            // A new generator with a fixed seed makes the growth the same each time the prop is
            // drawn.
            Plants.Crown(s, new(5), Leaves, (-26, -30, 8), (-27, -14, 10), (-20, -58, 7), (24, 4, 10));
        });
    });
}
