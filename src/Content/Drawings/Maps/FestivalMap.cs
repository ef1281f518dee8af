/*
 * Paints a night fair: fireworks over hills, then a lit lane of stalls climbing to a burrow
 * planted with rockets. Far draws the sky, Middle the lawn, the lane and the crowds, and Near two
 * lantern strings across the upper corners. Middle darkens the lawn before it adds the pond and
 * the lane's glow, so those stay bright. Its planting works from regions, each cut to keep trees
 * off the pond, the burrow or the stalls, and the garlands of Strings come after Raise so that
 * they hang in front.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// The Starlight Festival: a lane of stalls and lanterns, up to the burrow where the missing rockets have gone.
/// </summary>
sealed class FestivalMap() : Map("festival", 7001,
    new(350, 1070, 340, 950, 515, 922, 620, 805, 470, 728, 300, 755, 136, 694, 192, 546, 362, 545, 534, 505, 440, 370))
{
    static readonly Ramp Lawn = new("#90c4b8", "#447890", "#385484", "#283060"),
        Lane = new("#fff0d0", "#e8bc9c", "#b4808c", "#684870"),
        Leaves = new("#90d8b8", "#3c8c8c", "#2c5878", "#20305c"),
        Blossom = new("#ffe0ec", "#f498c4", "#b860a8", "#70407c"),
        Sky = new("#c8e4ff", "#5c9cec", "#4068c0", "#2c3c88"),
        Violet = new("#e4ccff", "#9c6cec", "#6c48bc", "#443080"),
        Carrot = new("#ffd8a0", "#ff9440", "#d85c38", "#8c3838");

    static readonly Prop[] Lanterns = [Trinkets.GoldLantern, Trinkets.RoseLantern, Trinkets.GoldLantern,
        Trinkets.Lantern("#70d8ff")];
    /// <summary>
    /// Static fields are set in the order they are written, and this one reads Sky and Blossom at
    /// once, so it must stay below the ramps.
    /// </summary>
    static readonly Prop[] Flags = [.. ((Ramp[])[Scarlet, Brass, Sky, Blossom]).Select(cloth => Trinkets.Pennant(cloth.Ground))];

    readonly Region green = Region.Box(-10, 280, Wide + 10, High + 30), pond = Region.Around((664, 985), 84, 36);

    protected override void Far()
    {
        Wash(0, 280, "0 #181450", "0.55 #54308c", "1 #f088a8");
        Stars(s, 7, 70, 200);
        Firework(320, 170, 50, "#ffd870");
        CarrotInTheSky(228, 176);
        Firework(580, 150, 66, "#ff8cc8");
        Firework(690, 205, 36, "#80e0ff");
        Firework(60, 140, 40, "#a0ffc8");
        // The hills and trees follow the fireworks so that the skyline stands in front of them.
        Hills("-20,236! 120,216 300,246 480,226 640,244 772,222!", "#7c4ca0", "#b06ca8", 216, 310);
        Treeline(s, 7, -40, 800, 286, 40, "#4c4488", 0.3);
    }

    protected override void Middle()
    {
        Hills("-20,276! 200,268 440,274 772,270!", "#64649c", Lawn.Ground, 270, 440);
        Wash(430, High, "0 " + Lawn.Ground, "1 #386080");
        Mottle(Region.Box(0, 310, Wide, High), Lawn);
        Grass(green, 220, Lawn, "#ffd8ec", "#ffe898");
        Dusk("#24105c", 0.6);
        Basin(pond.Outline, Lawn, Sky);
        Glitter(s, 650, 966, 26, 48, "#ffd0e8");
        // The ovals are far larger than the gaps between them, so a faint 0.36 builds up into an
        // even glow along the lane. Paving comes afterwards and lies on top of it.
        foreach (var stage in Steps(0.5, 10, 110)) s.Haze(Stage(stage).X, Stage(stage).Y, 150, 96, "#ff9c68", 0.36);
        Paving(Lane);
        for (var stage = 1; stage <= Road.Stages; stage++) Landing(stage, Lane, 3);
        Place(Burrow, 452, 326, 1.2);
        Fairground();
        // Takes out the pond, a copy of it moved by 20 for its bank, and the ground around the
        // burrow placed at (452, 326).
        var lawn = green.Without(pond, pond.Moved(20), Region.Around((452, 310), 130, 50));
        KeepInSight(pond, Region.Box(70, 280, 230, 440));
        // Asks for 6 folk in each of five boxes, 30 in all, so that the crowd gathers around the
        // stalls and rides instead of spreading evenly over the lawn.
        foreach (var crowd in (Region[])[Region.Box(230, 640, 600, 712), Region.Box(210, 850, 520, 900),
            Region.Box(90, 420, 420, 500),
            Region.Box(60, 900, 280, 1000), Region.Box(560, 400, 730, 720)])
            Strew(crowd, 6, 1.15, Trinkets.Folk);
        // Trees also keep out of the two areas where most stalls stand, as they would hide them;
        // the low bushes and balloons below may still go there.
        Strew(lawn.Without(Region.Box(240, 590, 540, 700), Region.Box(60, 800, 540, 1000)), 52, 1.05,
            Plants.Tree(Leaves, 1, "#ffe08a"), Plants.Tree(Leaves, 2), Plants.Tree(Blossom, 3));
        Strew(lawn, 14, 1, Balloons, Trinkets.Hare(Linen), Trinkets.Cargo);
        Strew(lawn, 26, 1, Plants.Bush(Leaves, 1, "#ffc8e0"), Plants.Bush(Leaves, 2));
        Raise();
        Strings();
    }

    protected override void Near()
    {
        Garland((-20, 190), (150, -10), 34, 4, 2.1, Lanterns);
        Garland((772, 150), (620, -10), 26, 3, 2.1, Lanterns);
    }

    /// <summary>
    /// Drawn at radius 60 and scaled by r / 60, so a burst of 50 is painted at 0.83, dots and glow
    /// included.
    /// </summary>
    void Firework(double x, double y, double r, string colour) => s.At(x, y, r / 60, () =>
    {
        s.Light(0, 0, 100, colour, 0.45);
        foreach (var (far, count, tone) in ((int, int, string)[])[(60, 18, colour), (36, 12, "#fff8e8")])
        {
            // Gives the point a share of the way along ray i. The squared term makes rays droop as
            // they go out, by 0.4 at a share of 0.25 and 5.7 at 0.9. Adding far to the angle also
            // turns the two rings against each other.
            Spot Ray(int i, double share) => (Math.Sin(i * Math.Tau / count + far) * far * share,
                Math.Cos(i * Math.Tau / count + far) * far * share + share * share * 7);
            // Each ray is a thin wedge with its point at 0.25 and its wide end at 0.9; the dots
            // below sit just beyond it at 1.02.
            s.Fill(Many(count, i => $"M{N(Ray(i, 0.25))}L{N(Ray(i, 0.9) + (1.5, 1))}L{N(Ray(i, 0.9) - (1.5, 1))}Z"), tone);
            s.Line(Many(count, i => $"M{N(Ray(i, 1.02))}h.1"), tone, 3.6);
        }
    });

    void CarrotInTheSky(double x, double y) => s.At(x, y, 0.9, 24, () =>
    {
        s.Light(0, 0, 70, Carrot.Ground, 0.5);
        // The pattern "is var at" matches whatever Along returns and serves to name the point; the
        // empty string is never used. The outline ends where it began, so shares stop at 21/22 to
        // avoid doubling the first dot. Dividing by 22.0 keeps the fractions.
        s.Line(Many(22, i => Curve.Along("0,44 -11,4 -12,-16 0,-22 12,-16 11,4 0,44", i / 22.0) is var at ? $"M{N(at)}h.1" : ""),
            Carrot.Light, 3.4);
        // Four rows of three dots that fan out upwards: whole-number division gives the row. Dot
        // 11 is in row 3, at x 16, y -49.
        s.Line(Many(12, i => $"M{(i % 3 - 1) * (4 + i / 3 * 4)} {-28 - i / 3 * 7}h.1"), Leaves.Light, 3.4);
    });

    void Fairground()
    {
        Place(BigWheel, 150, 440, 1.2);
        Place(Carousel, 130, 900, 1.25);
        Place(Trinkets.Tent(Violet), 676, 640, 1.45);
        Place(Trinkets.Tent(Scarlet), 660, 420, 1.1);
        // Each stall is built once and placed three times, mixed so that the rows near y 655 and y
        // 865 hold one of each kind.
        Prop sweets = Trinkets.Stall(Blossom, Blossom.Light, Sky.Light),
            apples = Trinkets.Stall(Scarlet, Scarlet.Ground, Brass.Ground),
            toys = Trinkets.Stall(Sky, Brass.Ground, Violet.Ground, Carrot.Ground);
        Place(sweets, (300, 664), (474, 852), (306, 462));
        Place(apples, (384, 660), (270, 880), (52, 590));
        Place(toys, (572, 650), (392, 868), (466, 644));
    }

    void Strings()
    {
        foreach (var (from, to, things) in ((Spot, Spot, Prop[])[])[((250, 650), (520, 640), Lanterns),
            ((226, 850), (530, 836), Lanterns),
            ((580, 580), (730, 530), Flags)])
        {
            // Poles are 62 high and the garland is tied at 60. The cast applies before the
            // division, so the number of things is a whole-number quotient: spans of 270, 304 and
            // 150 give 12, 13 and 6. The second spot must lie to the right of the first, or the
            // count turns negative.
            s.Rod($"M{N(from)}v-62M{N(to)}v-62", Timber.Ground, 2.2);
            Garland(from + (0, -60), to + (0, -60), 9, (int)(to.X - from.X) / 22, 0.8, things);
        }
    }

    static readonly Prop Balloons = new(14, 50, s =>
    {
        s.Shadow(7);
        // The strings end just inside the balloons, which are painted afterwards and hide the
        // ends.
        s.Line("M0 0L-8-28M0 0L1-36M0 0L9-26", Linen.Ground, 0.8);
        foreach (var (x, y, silk) in ((int, int, Ramp)[])[(1, -43, Brass), (-8, -34, Scarlet), (9, -32, Sky)])
            s.Cel(Disc(x, y, 7, 8.5), silk, 2.4, ink: 2);
    });

    static readonly Prop BigWheel = new(70, 200, s =>
    {
        // Gives point i of so many around a hub at 0,-112, with x narrowed to 0.92 as if seen
        // slightly from the side. That is why the rim disc is 75.4 by 82 and the inner one 44 by
        // 48. Change the factor and both discs must change with it.
        Spot Rim(int i, int of, double r) =>
            (Math.Sin(i * Math.Tau / of + 0.2) * r * 0.92, Math.Cos(i * Math.Tau / of + 0.2) * r - 112);
        s.Shadow(64);
        s.Light(0, -112, 150, Blossom.Ground, 0.5);
        s.Rod("M-24-10L4-114 44-8", Violet.Shade, 4);
        s.Rod(Many(10, i => $"M0-112L{N(Rim(i, 10, 82))}") + Disc(0, -112, 44, 48), Linen.Ground, 1.4);
        s.Rod(Disc(0, -112, 75.4, 82), Blossom.Ground, 4);
        s.Line(Many(30, i => $"M{N(Rim(i, 30, 82))}h.1") + Many(20, i => $"M{N(Rim(i, 20, 48))}h.1"), "#fff8c8", 4);
        s.Rod("M-38 4L0-112 32 6M-25-34H21", Violet.Ground, 4.4);
        s.Cel(Star(0, -112, 17), Brass, 2);
        Ramp[] paints = [Scarlet, Sky, Brass, Leaves, Violet];
        // Uses the same Rim call as the spokes, so a cabin hangs at the end of each one. Cabins
        // are moved but not turned, which keeps them level. Five paints over ten cabins give
        // opposite cabins the same colour.
        for (var i = 0; i < 10; i++)
            s.At(Rim(i, 10, 82).X, Rim(i, 10, 82).Y, () =>
            {
                s.Inked("M-7 6H7V15H-7Z", Pane, 2);
                s.Inked("M-10 7Q0-4 10 7ZM-9 14H9Q9 23 0 23T-9 14Z", paints[i % paints.Length].Ground, 2);
            });
    });

    static readonly Prop Carousel = new(58, 100, s =>
    {
        s.Shadow(60);
        Towers.Drum(s, 0, 4, 52, 8, Violet);
        s.Haze(0, -16, 84, 50, Flame, 0.9);
        Towers.Drum(s, 0, -6, 11, 46, Brass);
        // The two rear hares come first so that the front pair overlaps them, and the roof painted
        // later covers the tops of the poles.
        foreach (var (x, y) in (Spot[])[(-42, -2), (42, -2), (-17, 10), (19, 10)])
        {
            s.Rod($"M{x} {y}v-54", Brass.Light, 1.4);
            s.Stamp(Trinkets.Hare(Linen).Draw, x, y - 6, 1.05);
        }
        s.Cel("M-58-58Q-18-70 0-100Q18-70 58-58V-50Q0-20-58-50Z", Linen, 0, () =>
        {
            s.Fill("M0-102L-70-56-46-36ZM0-102L-24-30H-2ZM0-102L22-30 48-36Z", Blossom.Shade);
            s.Line("M-58-54Q0-24 58-54", Violet.Ground, 9);
            // Follows the violet trim above with a parabola: the middle light is at y -39, where
            // the curve is lowest, and the outer ones at x -52 and 52 are at -51.2.
            s.Line(Many(9, i => $"M{i * 13 - 52} {N(-39 - (i - 4) * (i - 4) * 0.76)}h.1"), "#fff8c8", 3.6);
        });
        s.Cel(Star(0, -106, 9), Brass, 1.4, ink: 2.2);
    });

    /// <summary>The hares took the rockets for carrots, and have planted them.</summary>
    static readonly Prop Burrow = new(100, 110, s =>
    {
        s.Light(0, -50, 150, Flame, 0.4);
        // Rockets are painted before the mound, which then buries their lower ends. Dividing the
        // ink by size cancels the scaling: at 1.6 the line is 1.5 wide and comes out at 2.4 like
        // the others.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(-66, -30, 0.9, -28), (-36, -52, 1.1, -14),
            (4, -58, 1.6, 3),
            (42, -48, 1.1, 18), (72, -26, 0.9, 32)])
            s.At(x, y, size, turn, () =>
            {
                s.Rod("M0 6V-14", Timber.Light, 1.2);
                s.Cel("M-6-12V-40H6V-12Z", Carrot, 3, () => s.Line("M-7-18l14-5M-7-29l14-5", Linen.Ground, 3), 2.4 / size);
                s.Cel("M-9-40L0-56 9-40Z", Scarlet, 3, ink: 2.4 / size);
            });
        s.Cel(Curve.Closed("-104,10! -74,-30 -30,-58 20,-60 72,-32 106,10! 0,16"), Mix(Leaves, Leaves.Light, 0.25), 12, () =>
        {
            s.Fill(Billow(new(2), -16, -50, 62, 22), Leaves.Light, 0.45);
            s.Line("M-60-16h.1M-44-36h.1M50-26h.1M70-6h.1M28-44h.1M-78 0h.1", Blossom.Light, 4);
        });
        Plants.Crown(s, new(4), Blossom, (-98, 0, 14), (102, 0, 12));
        // The doorway is two arches on the same foot, 54 by 50 and 42 by 44, which leaves a timber
        // frame 6 wide at the sides and top.
        s.Inked(Arch(-4, 15, 54, 50), Timber.Ground);
        s.Inked(Arch(-4, 15, 42, 44), s.Glow(-4, 14, 46, "0.2 #fff4c0", "1 #e8784c"), 2);
        Towers.Lit(s, -56, 2, 12, 14);
        Towers.Lit(s, 48, 0, 12, 14);
        s.Stamp(Trinkets.Hare(Linen).Draw, 84, 26, 1.3);
        s.Stamp(Trinkets.Hare(Lane).Draw, -88, 26, -1.2);
    });
}
