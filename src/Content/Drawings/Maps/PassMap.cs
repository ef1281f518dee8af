/*
 * Paints a snowy mountain pass in three layers, which the base class calls from back to front: sky
 * and peaks, then the terraces with road and village, then two pines at the lower edge. The middle
 * layer mixes two ways of drawing: terrain and road are painted at once, while houses, bells and
 * trees are only queued until Raise draws them by their y. Strewn trees avoid what is already
 * queued or kept in sight, so the forest has to come after everything placed by hand. The
 * coordinates of terraces, falls, pond and road depend on each other and must be moved together.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// Snowbell Pass under the aurora: bells on poles lead from terrace to terrace, past the inn, up to the last bell.
/// </summary>
sealed class PassMap() : Map("pass", 4,
    new(640, 1070, 575, 948, 405, 935, 235, 905, 140, 772, 315, 728, 495, 722, 605, 592, 440, 535, 265, 505, 385, 358))
{
    static readonly Ramp Snow = new("#ffffff", "#dfe8fc", "#aab8ec", "#7078c0"),
        Crag = new("#c0c4f0", "#7c80c0", "#565a9c", "#383c78"),
        Trodden = new("#d8dcfc", "#a4ace4", "#7880c8", "#7078c0"),
        Ice = new("#f4ffff", "#9ce0f8", "#68ace4", "#4470b8"),
        Needles = new("#88d0c8", "#33788c", "#285078", "#1c3058"),
        Shingles = new("#e0a8c0", "#a05c88", "#6c4074", "#442c5c"),
        Ochre = new("#fff0c8", "#e8b080", "#b07c6c", "#6c4858");

    /// <summary>
    /// Corners go clockwise on the page, because Plateau takes leftward edges for the front and
    /// gives only those a cliff. Points such as x = -60 put the side of a terrace off the page.
    /// </summary>
    readonly Region valley = Region.Box(0, 800, Wide, High + 30),
        lower = Region.Of("-60,560 376,520 810,560 810,740 690,752 560,778 420,778 290,790 170,816 60,812 -60,790"),
        upper = Region.Of("-60,330 376,300 810,330 810,620 700,636 590,642 490,594 370,580 240,560 150,520 50,500 -60,510"),
        summit = Region.Of("150,330 230,282 380,266 540,280 630,326 570,380 450,408 320,404 210,378"),
        pond = Region.Around((116, 975), 92, 38);

    protected override void Far()
    {
        Wash(0, 320, "0 #141850", "0.55 #383c8c", "1 #a494d8");
        Stars(s, 4, 80, 240);
        Aurora("-20,190 120,130 280,170 460,120 620,160 780,100", "#70f8c8");
        Aurora("-20,60 160,30 360,60 560,40 780,10", "#c890ff");
        // The lowest peak stands in the middle and is painted first, so the higher ones beside it
        // overlap its slopes.
        foreach (var (x, height) in (Spot[])[(380, 150), (210, 190), (570, 200), (50, 230), (720, 215)])
            Mountain(s, x, 380, 290, height, "#8888cc", "#5c60ac", "#b8b8ec", (int)x, "#eef0ff");
    }

    protected override void Middle()
    {
        Wash(700, High, "0 " + Snow.Shade, "0.5 " + Snow.Ground, "1 #ccd6f8");
        Mottle(valley, Snow);
        // From the lowest terrace to the highest, as each one stands on the one before and its
        // cliff has to cover that ground.
        foreach (var terrace in (Region[])[lower, upper, summit]) Plateau(terrace, 40, Snow, Crag, lip: 7);
        foreach (var terrace in (Region[])[lower, upper, summit]) Icicles(terrace);
        Dusk("#3c3ca8", 0.45);
        // The falls start on the front edges of the upper and the lower terrace: at x = 640 the
        // lower edge runs at about y = 762. Their heights of 44 and 46 carry them past a cliff of
        // 40.
        Fall(704, 634, 15, 44, Ice);
        Fall(640, 764, 19, 46, Ice);
        Pond();
        Way();
        Place(LastBell, Stage(10).X, Stage(10).Y - 34, 1.2);
        Village();
        Forest();
        // Last of the steps that queue things, since anything placed later would not be drawn. The
        // veil after it also lies over the things between y = 250 and 390.
        Raise();
        Veil(320, 70, "#c8c8f8", 0.3);
    }

    protected override void Near()
    {
        Pine(s, 756, 1090, 1.2, "#285078", "#1c2c58", "#dfe8fc");
        Pine(s, 0, 1100, 1.1, "#285078", "#1c2c58", "#dfe8fc");
    }

    void Aurora(string hem, string colour)
    {
        // Makes 72 patches, about 11 pixels apart on a hem 800 wide, so that they run together
        // into one curtain. The tall ones are centred half their height above the hem; the flat
        // ones brighten its foot.
        for (var t = 0.0; t < 1; t += 0.014)
        {
            var (x, y) = Curve.Along(hem, t);
            var height = random.Between(40, 76);
            s.Haze(x, y - height * 0.5, 15, height, colour, 0.36, 8);
            s.Haze(x, y, 26, 14, colour, 0.3);
        }
    }

    /// <summary>
    /// A corner counts as a front one when the point 8 below it is outside the terrace. One in
    /// three of these gets an icicle, 10 to 21 long.
    /// </summary>
    void Icicles(Region terrace) => s.Inked(Many(terrace.Corners
        .Where(at => !terrace.Holds(at + (0, 8)) && random.Next(3) == 0),
        at => $"M{N(at + (-3, 7))}l3 {random.Next(10, 22)}L{N(at + (3, 7))}Z"), Ice.Light, 1.2);

    void Pond()
    {
        Basin(pond.Outline, Snow, Ice, 5);
        // The box lies around stage 10 at 385,358 and keeps trees away from the last bell. It has
        // to be registered before Forest strews anything.
        KeepInSight(pond, Region.Box(250, 270, 520, 370));
        Place(Trinkets.Folk[0], (120, 974));
        Place(Trinkets.Folk[3], (158, 984));
        s.Line("M60 985c30-26 70 14 96-8s-30-22-40 0 40 22 66 6", "#ffffff", 1.4, 0.9);
        s.Spark(84, 966, 7, "#ffffff");
    }

    void Way()
    {
        Trail(0, 3.36, Trodden);
        Trail(3.7, 6.4, Trodden);
        Trail(6.7, 9.36, Trodden);
        // These pairs are stages, not pixels. The stairs overlap the ends of the trails, 3.32
        // against 3.36 and 3.78 against 3.7, so no gap shows, and are painted afterwards to cover
        // them. The rail stands at 25, just outside the stairs' 24.
        foreach (var (from, to) in (Spot[])[(3.32, 3.78), (6.3, 6.76), (9.32, 9.76)])
        {
            Stairs(from, to, Timber);
            Handrail(from, to, Timber, Scarlet.Ground, 25);
        }
        Landing(10, Ice, 6, 92);
        // The sign follows the direction of the road: it runs left here and right between stages 4
        // and 6. All poles thus stand on the far side, where they do not hide the road.
        foreach (var stage in (double[])[1.5, 2.5, 7.5, 8.5]) Place(BellPole, Beside(stage, 32));
        foreach (var stage in (double[])[4.5, 5.5]) Place(BellPole, Beside(stage, -32));
    }

    void Village()
    {
        Place(new House(Ochre, Shingles, 78, 46, 44, 24) { Snowy = true, Timbered = true, Smoking = true }, 92, 654, 1.15);
        Place(new House(Timber, Shingles, 36, 34, 26, 60) { Snowy = true }, 172, 668);
        Place(new House(Timber, Shingles, Turn: -34) { Snowy = true, Smoking = true }, 690, 880, 1.05);
        Place(new House(Linen, Shingles, 40, 32, Turn: -58) { Snowy = true, Timbered = true }, 668, 488);
        // Painted at once, so the warm light lies on the snow beneath the houses that Raise draws
        // later.
        s.Haze(110, 672, 130, 56, Flame, 0.7);
        s.Haze(680, 892, 90, 40, Flame, 0.6);
        Place(Trinkets.StreetLamp, (218, 662), (642, 900));
        Place(Snowman, 300, 1010, 1.1);
        Place(Snowman, 332, 1016, 0.7);
        // The negative size is only for the drawing; Placed measures the room it takes with the
        // absolute value.
        Place(Snowman, 560, 850, -0.9);
        Place(Trinkets.Hare(Linen), (470, 650), (450, 856));
        Place(Trinkets.Signpost, (492, 1004));
    }

    void Forest()
    {
        Prop[] firs = [Plants.Fir(Needles, snowy: true), Plants.Fir(Mix(Needles, Crag.Ground, 0.4), snowy: true)];
        Prop[] low = [Plants.Shards(Ice, "#b0f0ff"), Plants.Boulder(Crag with { Light = "#ffffff" }, 1),
            Plants.Bush(Snow, 2, "#f0506c")];
        // Each land leaves out the terrace above it and the same terrace 48 lower. Cliffs are 40
        // high with feet up to 44 down, so no tree is rooted on a rock face.
        foreach (var (land, count) in ((Region, int)[])[(valley.Without(lower, lower.Moved(48), pond, pond.Moved(24)), 20),
            (lower.Without(upper, upper.Moved(48)), 14), (upper.Without(summit, summit.Moved(48)), 40), (summit, 6)])
        {
            // Counts are upper limits, as Strew gives up after 60 attempts for each. Firs come
            // first and take the best of the room; the low things fill what is left.
            Strew(land, count, 1.15, firs);
            Strew(land, count / 2, 0.85, low);
        }
    }

    /// <summary>
    /// The first two numbers are reach and height, which Placed uses to keep things apart, so they
    /// should follow the drawing. The foot is at 0,0 and up is negative.
    /// </summary>
    static readonly Prop BellPole = new(9, 48, s =>
    {
        s.Haze(8, 0, 36, 18, Flame, 0.45);
        s.Rod("M0 0V-46M-3-42H15", Timber.Shade, 2.4);
        s.Line("M-3-45H15", "#ffffff", 2.6);
        s.Light(11, -32, 22, Flame, 0.6);
        Trinkets.Bell(s, 11, -40, 0.75);
        s.Inked("M0-26l-9 3 3 3-2 5 8-7Z", Scarlet.Ground, 1.6);
    });

    static readonly Prop Snowman = new(14, 38, s =>
    {
        s.Shadow(15, 0.18);
        // The arms start inside the body, which is painted over their inner ends.
        s.Rod("M-9-15l-9-7M9-15l9-8", Timber.Shade, 1);
        s.Cel(Disc(0, -9, 12, 11), Snow, 4, ink: 2.4);
        s.Cel(Disc(0, -25, 8.5, 8), Snow, 3, ink: 2.4);
        s.Rod("M-7-19q7 4 14 0M4-18l2 8", Scarlet.Ground, 2.4);
        s.Inked("M-7-30Q0-44 7-30Z", Needles.Light, 2.2);
        s.Line("M-4-26h.1M2-26h.1M-1-10h.1M-1-5h.1", Ink, 2);
        s.Fill("M-1-25l-8 3 8 1Z", "#ff8a3c");
    });

    /// <summary>A gate between two bell towers, with the great bell's yoke across it.</summary>
    static readonly Prop LastBell = new(120, 180, s =>
    {
        s.Light(0, -70, 170, "#c8f8ff", 0.6);
        s.Cel("M-100-84C-70-190 70-190 100-84L88-66C60-158-60-158-88-66Z", Crag, 3, () =>
            s.Line("M-100-88C-70-190 70-190 100-88", "#ffffff", 12));
        foreach (var (x, y) in (Spot[])[(-62, -118), (-33, -133), (33, -133), (62, -118)]) Trinkets.Bell(s, x, y, 0.8);
        Trinkets.Bell(s, 0, -138, 1.5);
        foreach (var x in (double[])[-106, 106])
        {
            // The parts stack by their numbers: the lower drum rises from 14 by 66 to -52, where
            // the next begins; that one ends at -86, just above the foot of the cone at -88. The
            // towers come after the yoke and hide its ends.
            Towers.Drum(s, x, 14, 24, 66, Crag, 19);
            Towers.Lit(s, x - 2, -6);
            Towers.Drum(s, x, -52, 23, 34, Crag);
            Towers.Lit(s, x - 2, -50, 20, 27);
            Trinkets.Bell(s, x - 2, -73, 0.85);
            Towers.Cone(s, x, -88, 30, 44, Snow);
        }
    });
}
