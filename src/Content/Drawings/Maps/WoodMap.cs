/*
 * Paints the wood from back to front: misty trunks, then ground, brook, glade, path and houses,
 * then dark foliage as a frame. Glade and Path paint straight onto the shared s, while trees,
 * houses and small things go through Place and Strew before Raise is called. Root, Hang and
 * Foliage are used again and again inside larger drawings, which keeps the old stump and the
 * inhabited trees alike. The brook's region shapes the water and also tells Thicket where nothing
 * may grow. Scattered details depend on the order in which the shared random is used.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>The Whispering Wood: a path between giant roots and over a brook, to the glade of the oldest tree.</summary>
sealed class WoodMap() : Map("wood", 2,
    new(600, 1070, 555, 948, 390, 930, 225, 905, 125, 790, 262, 712, 435, 725, 595, 672, 565, 522, 408, 497, 320, 361))
{
    static readonly Ramp Moss = new("#d4e884", "#78ac54", "#4c8450", "#2f5448"),
        Earth = new("#fff0b8", "#e6c484", "#b88c60", "#4a4040"),
        Leaves = new("#c4e67c", "#5aa458", "#347058", "#24484c"),
        Deep = new("#78c088", "#357c64", "#2c5060", "#22304c"),
        Violet = new("#e0b8f8", "#9a70cc", "#644c9c", "#3c3070"),
        Honey = new("#fff2a8", "#e8bc50", "#b8803c", "#70483c"),
        Bark = new("#d0a070", "#93644c", "#5e4050", "#3a2a44"),
        Brook = new("#e0fff4", "#5cc8c8", "#3c90ac", "#285c88"),
        Stone = new("#e0e4d8", "#a0a8ac", "#6c7490", "#444868");

    /// <summary>
    /// Reads Violet while the static fields are being filled, so it has to stay below the ramps.
    /// </summary>
    static readonly Prop Toadstool = Plants.Mushroom(Scarlet), Glowcap = Plants.Mushroom(Violet, "#d8a0ff");

    /// <summary>
    /// Reaches 10 past both sides and 30 below the picture, so that grass and plants do not stop
    /// short of its edge.
    /// </summary>
    readonly Region floor = Region.Box(-10, 262, Wide + 10, High + 30),
        brook = Region.Of("268,590 320,566 384,582 392,618 366,660 370,730 410,784 520,786 620,800 780,770 " +
            "780,812 640,846 520,836 400,826 334,760 326,670 282,630", rough: 1);

    protected override void Far()
    {
        Wash(0, 280, "0 #3c6c58", "0.5 #a8c474", "1 #fff0b0");
        s.Haze(320, 200, 300, 190, "#fff8d0", 0.95);
        // The pale, thin trunks come first and the darker, broad ones over them, which gives
        // depth. Each trunk gets its own slot of Wide / count and stands between 0.1 and 0.9 of
        // it, so they look random without leaving big gaps. The foot is twice as wide as the rest.
        foreach (var (colour, count, width) in ((string, int, int)[])[("#c8d490", 15, 12), ("#8cac78", 8, 24)])
            s.Fill(Many(count, i => (i + random.Between(0.1, 0.9)) * Wide / count is var x
                ? Curve.Strand($"{x + random.Next(-24, 24):0},-10,{width} {x:0},190,{width} {x:0},280,{width * 2}") : ""), colour,
                    0.8);
        Treeline(s, 4, -60, 820, 276, 60, "#9cbc78", 0);
    }

    /// <summary>
    /// Ground and grass lie under the dusk, while the water, the path and the lights come after it.
    /// Raise has to follow Thicket, whose plants are strewn last, and the sunbeams and glimmer then
    /// fall over the finished wood.
    /// </summary>
    protected override void Middle()
    {
        Hills("-20,252! 140,244 320,262 520,248 772,256!", "#c4d880", Moss.Ground, 250, 480);
        Wash(470, High, "0 " + Moss.Ground, "1 #4c8c5c");
        Mottle(Region.Box(0, 290, Wide, High), Moss);
        Grass(floor, 260, Moss, "#fff8d8", "#d8b0ff");
        Dusk("#2c2068", 0.7);
        Basin(brook.Outline, Bark, Brook);
        Waves(brook.Moved(4), 160, "#ffffff", 0.5, 0.6);
        foreach (var (x, y) in (Spot[])[(304, 600), (346, 612), (326, 590), (560, 816), (690, 802)])
            Place(Plants.LilyPad(Leaves, x < 330), x, y);
        foreach (var (x, y) in (Spot[])[(272, 612), (396, 600), (378, 772), (450, 842)]) Place(Plants.Reeds(Leaves), x, y);
        Glade();
        Path();
        Place(HomeTree(1), 96, 622, 1.08);
        Place(HomeTree(2), 668, 420, -1.05);
        Place(TeaTable, 664, 902, 1.2);
        Place(Trinkets.Folk[2], (726, 900), (168, 664));
        Place(new House(Honey, Violet, 40, 34, 26, 58) { Rise = 44, Timbered = true, Smoking = true }, 470, 626, 0.95);
        Place(RootArch, 292, 830, 1.25);
        Place(RootArch, 492, 872, -0.8);
        Place(Trinkets.Hare(Linen), (278, 838), (302, 844));
        Place(Trinkets.Signpost, (478, 990));
        Place(Toadstool, 300, 1005, 1.9);
        Place(Glowcap, 56, 900, 2);
        Thicket();
        Raise();
        foreach (var x in (double[])[110, 250, 420]) s.Sunbeam((x, 20), (x + 230, 760), 130, "#fff4b8", 0.3);
        s.Glimmer(2, 40, 376, 680, 360, 340, "#f4ffb0", 1.8);
    }

    protected override void Near()
    {
        var dark = Mix(Deep, "#1c2048", 0.35);
        // The numbers are the middle and half the width of each clump. Its x is passed once more
        // where HomeTree passes a seed, so the clumps differ from each other but not from one
        // drawing to the next.
        foreach (var (x, y, rx) in ((int, int, int)[])[(380, -10, 150), (190, 20, 130), (580, 16, 140), (20, 70, 110),
            (750, 80, 110)])
            Foliage(s, x, y, rx, rx * 0.55, dark, x, 4, 18);
        Foliage(s, 10, 1040, 120, 70, dark, 3, 4, 18);
        Foliage(s, 760, 1046, 100, 60, dark, 4, 4, 18);
    }

    /// <summary>
    /// The numbers are places along the road, in stages. The trail stops from 5.3 to 5.7 for the
    /// brook, and the boardwalk fills the gap and laps 0.02 over the far bank. The stairs start at
    /// 9.52, before the trail ends at 9.62, so no bare ground shows between them.
    /// </summary>
    void Path()
    {
        Trail(0, 5.3, Earth);
        Trail(5.7, 9.62, Earth);
        Stairs(9.52, 9.8, Timber, 22, 9);
        Boardwalk(5.3, 5.72, Timber, 0);
        Handrail(5.32, 5.7, Timber, Earth.Light);
    }

    /// <summary>A stump as wide as a square, where he stood before he walked off to ask which tree he is.</summary>
    void Glade()
    {
        var (x, y) = Stage(10);
        s.Haze(x, y - 10, 230, 110, "#fff8c0", 0.9);
        // Within this block the stump's middle is the origin. The roots and leaves behind it come
        // first, then the three roots in front, and the stump itself is drawn after the block, so
        // it covers the ends of them.
        s.At(x, y, () =>
        {
            Root(s, "176,-24,70 150,-80,42 146,-150,36 104,-214,30 30,-244,22 -50,-236,0");
            Root(s, "-150,-36,56 -132,-90,34 -134,-150,30 -96,-206,24 -30,-232,16 30,-214,0");
            Plants.Crown(s, random, Leaves, (206, -22, 22), (150, -18, 20), (180, -8, 18), (-176, -30, 18), (-130, -26, 18));
            foreach (var (dx, dy, rx) in ((int, int, int)[])[(160, -176, 52), (-140, -168, 44), (90, -232, 60), (-70, -228, 54)])
                Foliage(s, dx, dy, rx, rx * 0.56, Leaves, rx, 3.2, 9);
            foreach (var (dx, dy) in (Spot[])[(-96, -186), (104, -180), (128, -140)]) Hang(s, dx, dy);
            Root(s, "60,0,34 120,14,22 164,4,13 200,16,0");
            Root(s, "-60,6,34 -104,28,20 -116,58,12 -146,72,0");
            Root(s, "50,20,28 92,46,18 130,52,0");
        });
        // The drum stands at y + 16 and is 14 high, so its top lies at y + 2, where the disc and
        // the rings are centred. Change one and the others have to follow.
        s.At(x, y + 16, () => Towers.Drum(s, 0, 0, 94, 14, Bark, 88));
        s.Fill(Disc(x, y + 2, 83, 34), Earth.Ground);
        // Five rings shrink by 14 across and 6 down, from 76 by 31 to 20 by 7, and stay inside the
        // disc of 83 by 34.
        s.Line(Many(5, i => Disc(x, y + 2, 76 - i * 14, 31 - i * 6)), Earth.Shade, 1.4);
        // These are placed and not drawn at once, so they need map coordinates, with x and y added
        // by hand.
        foreach (var (dx, dy) in (Spot[])[(-76, 62), (-48, 72), (150, 42), (172, 34)]) Place(Toadstool, x + dx, y + dy, 0.7);
    }

    void Thicket()
    {
        // The hole is the brook moved 10 down, which keeps plants out of the water and off its
        // lower bank.
        var land = floor.Without(brook.Moved(10));
        KeepInSight(brook, Region.Around(Stage(10) + (10, -40), 210, 100));
        Prop[] greens = [Plants.Tree(Leaves, 1), Plants.Tree(Deep, 3), Plants.Tree(Deep, 4, "#ffd870")];
        // The 9 violet and 4 honey trees are strewn before the 80 green ones. Props keep others at
        // a distance, so the order settles which kinds get first pick of the room.
        Strew(land, 9, 1.1, Plants.Tree(Violet, 5));
        Strew(land, 4, 1.1, Plants.Tree(Honey, 6));
        Strew(land, 80, 1.15, greens);
        Strew(land, 26, 0.9, Toadstool, Glowcap, Plants.Mushroom(Honey));
        Strew(land, 60, 1, Plants.Bush(Leaves, 1), Plants.Bush(Deep, 2, "#ffc8e0"), Plants.Boulder(Stone, 2), Fern);
    }

    /// <summary>
    /// The spine is a list of x, y and width. Bark, shadow and moss are made from the same string,
    /// so a root can be bent in one place and its details follow.
    /// </summary>
    static void Root(Sketch s, string spine) => s.Cel(Curve.Strand(spine), Bark, 5, () =>
    {
        s.Fill(Curve.Gleam(spine, 0.1, 0.8, 0.1, -0.3), Bark.Line, 0.7);
        s.Fill(Curve.Gleam(spine, 0.2, 0.7, 0.4, 0.8) + Curve.Gleam(spine, 0.4, 0.6, 0.6, 0.6), Moss.Ground);
    });

    /// <summary>
    /// The cord is 22 long and the lantern is stamped at its lower end, so x and y give the point
    /// it hangs from.
    /// </summary>
    static void Hang(Sketch s, double x, double y)
    {
        s.Line($"M{x} {y}v22", Ink, 1.4);
        s.Stamp(Trinkets.GoldLantern.Draw, x, y + 22, 1.1);
    }

    /// <summary>
    /// Seven leaves fan out from -174 to -6 degrees, 28 apart. The middle one, i = 3, points
    /// straight up at -90 and is 19 long; the outer ones are 16.
    /// </summary>
    static readonly Prop Fern = new(13, 16, s => s.Inked(Many(7, i => Leaf((0, 0), 19 - Math.Abs(i - 3), -174 + i * 28, 0.22)),
        s.Glow(0, 0, 20, "0 " + Deep.Ground, "1 " + Leaves.Light), 2));

    static readonly Prop RootArch = new(58, 50, s =>
    {
        s.Fill(Streak(6, 0, 60, 16), Ink, 0.2);
        Root(s, "38,-28,12 50,6,12 78,24,0");
        Root(s, "98,6,0 62,-2,22 34,-34,22 -6,-42,20 -36,-22,18 -54,4,17 -88,12,0");
        // Both caps sit on the crest of the arch, near its point -6, -42. If the spine changes
        // there, they have to move with it.
        s.Stamp(Glowcap.Draw, -12, -48, 0.55);
        s.Stamp(Glowcap.Draw, 6, -48, 0.4);
    });

    /// <summary>A trunk with a door, windows and a gallery, under a crown as big as a hill.</summary>
    static Prop HomeTree(int seed) => new(78, 260, s =>
    {
        s.Shadow(104, 0.3);
        // The roots come before the trunk, which covers their thick ends.
        Root(s, "-30,-30,40 -70,-8,26 -110,0,14 -132,16,0");
        Root(s, "30,-34,40 76,-14,24 112,-12,14 142,4,0");
        s.Cel(Curve.Closed("-76,20! -50,-14 -40,-80 -48,-150 -84,-204! 84,-204! 46,-150 38,-80 48,-14 80,22! 44,14 26,8! " +
            "-20,10! -44,12"), Bark, 20,
            () => s.Line("M-30-190Q-20-110-32-60T-56 12M-8-200Q0-150-4-120M18-196Q12-130 22-76T50 8", Bark.Line, 1.8, 0.6), 4);
        s.Light(-2, -6, 60, Flame, 0.6);
        s.Inked(Arch(-2, 9, 34, 46), Timber.Light);
        // Seed 1 gives a scarlet door and a green crown; another number gives a door in the
        // brook's colours and a honey crown. The seed also shapes the clumps of leaves below.
        s.Cel(Arch(-2, 9, 26, 41), seed == 1 ? Scarlet : Brook, 4, () =>
            s.Line("M-8 9V-32M0 9V-32M6-10h.1", Ink, 1, 0.5), 2);
        s.Inked(Disc(-2, 14, 18, 5), Stone.Ground, 2.4);
        Towers.Lit(s, -26, -42, 10, 15);
        Towers.Lit(s, 24, -50, 10, 15);
        Towers.Lit(s, -4, -92, 15, 26);
        s.Inked("M-52-96Q0-76 52-96v6Q0-68-52-90Z", Timber.Ground);
        // Seven posts stand 17 apart from -51 to 51. Their feet follow the sagging floor, -87 in
        // the middle and -96 at the ends, and with a height of 11 their tops meet the rail, which
        // hangs down to -98 in the middle.
        s.Rod("M-52-108Q0-88 52-108" + Many(7, i => $"M{i * 17 - 51} {-87 - (i - 3) * (i - 3)}v-11"), Timber.Light, 1.4);
        // Hung before the crown is drawn, so that leaves can cover the upper ends of the cords.
        foreach (var (x, y) in (Spot[])[(-92, -166), (84, -164), (112, -176)]) Hang(s, x, y);
        foreach (var (x, y, rx) in ((int, int, int)[])[(0, -256, 84), (78, -204, 62), (-76, -204, 64), (0, -192, 56)])
            Foliage(s, x, y, rx, rx * 0.62, seed == 1 ? Mix(Leaves, Deep.Ground, 0.2) : Honey, seed + rx, 3.6, 11);
        Owl(s, 42, -106);
    });

    static void Owl(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Cel(Curve.Closed("-8,-22! 0,-19 8,-22! 9,-8 0,1 -9,-8"), Stone, 3, ink: 2.4);
        s.Inked(Disc(-3.6, -14, 3) + Disc(3.6, -14, 3), Honey.Light, 1.2);
        s.Line("M-3.6-14h.1M3.6-14h.1M0-10v1", Ink, 2.4);
    });

    static readonly Prop TeaTable = new(44, 50, s =>
    {
        s.Shadow(44);
        // The table is a mushroom: the stalk first, then the cap over its top, then the pot and
        // cups standing on the cap.
        s.Cel(Curve.Closed("-13,2! -8,-10 -9,-26! 9,-26! 8,-10 14,2! 0,5"), Linen, 6);
        s.Cel(Curve.Closed("-42,-28 -26,-42 0,-45 28,-41 42,-27 24,-16 -22,-16"), Scarlet, 5, () =>
            s.Fill(Disc(-28, -30, 6, 3.4) + Disc(26, -25, 7, 3.4) + Disc(-8, -22, 5, 2.6) + Disc(20, -38, 4, 2), Linen.Ground));
        s.Rod("M-9-41l-8-7M7-46q9 0 1 9", Linen.Ground, 1.8);
        s.Cel(Curve.Closed("-10,-40 -6,-49 -1,-52! 4,-49 8,-40 -1,-34"), Linen, 3, () =>
            s.Line("M-10-42q9 4 18 0", Brook.Shade, 2), 2.4);
        s.Inked("M12-35h8q0 6-4 6t-4-6ZM-24-37h8q0 6-4 6t-4-6Z", Linen.Ground, 2);
        // The spout ends at -17, -48, and the steam starts 4 above it.
        Trinkets.Smoke(s, -17, -52);
        // Stamped as part of the table, these two keep their place beside it and grow with its
        // size, unlike the toadstools that are placed on the map.
        s.Stamp(Toadstool.Draw, -40, 14, 0.7);
        s.Stamp(Toadstool.Draw, 22, 22, 0.7);
    });
}
