/*
 * Paints a ward at night as a box-shaped room, from the valley behind the windows to the curtain
 * and stars in front. Walls are painted around the window openings, and the furniture follows
 * roughly from far to near, with the moonlight laid in between. Furniture is built on planes of
 * its own, so a piece can be moved or turned by changing one plane. Bed is used twice and rests on
 * Bedstead, Draped and Rounded, which supply its rails and the cross-sections of its bedding.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>Three in the morning: the beds are made, and Celestine's lamp is still lit.</summary>
sealed class Infirmary(Sketch s)
{
    const double West = -250, East = 200, Far = 700, Ceiling = 440;
    const string Plaster = "#f4f0f0", Paint = "#8fc4c0", Linen = "#fbf8ff";

    static readonly Plane Back = Plane.Back(Far), Left = Plane.Side(West), Right = Plane.Side(East);
    static readonly (double Left, double Right)[] Windows = [(-206, -96), (-66, 44)];
    static readonly Point3 NightTable = (-76, 0, 490);

    readonly Indoors room = new(s, vanish: 420, horizon: 500, eye: 160)
    {
        Shade = "#7078bc",
        Air = ("#5a62b4", 440, 1800),
    };

    public void Draw()
    {
        Valley.Glimpse(s, day: false, 500, (380, 272), 18);
        s.Nearer();
        // The first lamp follows NightTable, but the third is set by hand near the candle on the
        // trolley and has to be moved along with it.
        room.Lights.AddRange([(NightTable + (10, 112, -40), "#ffb060", 240, 0.95), ((-60, 150, 600), "#7f9cff", 260, 0.22),
            ((110, 130, 400), "#ffb868", 170, 0.7)]);
        // The openings reach from 110 to 390, and the same two numbers return for the window
        // frames and the moonlight; all three must agree.
        room.Around([.. Windows.Select(window => Back[Archway(window.Left, window.Right, 110, 390)])], Walls);
        room.Tiles(Plane.Level(), (West, East), (150, Far), "#e4dce4", 50, "#7fb0b8");
        foreach (var (left, right) in Windows)
            room.Window(Back, left, right, 110, 390, Linen, rows: 4);
        room.Plant(Back[22, 110, 8], 0.55, seed: 2, flowers: Linen);
        Cabinet();
        Bed(Plane.Upright(-4, 690, -90), "#f0a8c0");
        // The moonlight falls over the cabinet and the far bed because they are already painted.
        // The screen and all that follows stand in front of it.
        foreach (var (left, right) in Windows)
            room.Shaft(Back, left, right, 110, 390, (0.34, -1, -1.05), "#c4d0ff", 0.2, 2, 4);
        Screen();
        Bedside();
        Trolley();
        // The rug goes down before the near bed, so the bed covers it where they meet.
        room.Rug((20, 0, 330), 66, "#e8a8bc", Linen);
        Bed(Plane.Upright(-168, 470, -66), "#7fa8ec");
        Slippers((6, 0, 322));
        room.Vignette(320, 620, 0.52);
        s.Nearer();
        room.Curtain(780, 610, -20, (760, 620), 1300, new("#d8e0ff", "#8088cc", "#666cb4", "#44488c"));
        foreach (var (x, y, radius) in ((double, double, double)[])[(60, 230, 9), (126, 140, 6), (190, 76, 5)])
            room.HangingStar(room.Behind(x, y, 320), radius, lit: true);
    }

    void Walls()
    {
        room.Planks(Plane.Level(Ceiling), (West, East), (400, Far), "#c8c4dc", 45);
        foreach (var (wall, from, to) in ((Plane, double, double)[])[(Back, West, East), (Left, 400, Far), (Right, 460, Far)])
        {
            room.Surface(wall, Oblong(from, to, 0, Ceiling), wall == Back ? Plaster : "#d8d0e0");
            room.Wainscot(wall, from, to, 96, Paint);
            room.Box(wall, (from, to), (Ceiling - 20, Ceiling), (0, 8), Paint);
        }
        foreach (var z in (double[])[590, 480])
            room.Box((West, East), (Ceiling - 20, Ceiling), (z, z + 14), Paint);
        room.Chart(Left, 620, 250, 80, 70, 8);
    }

    void Cabinet()
    {
        string[] tinctures = ["#f07a94", "#6fc8f0", "#8fe0a0", "#ffd06e", "#b890f4"];
        var front = Back.Moved(0, 0, 40);
        room.Shadow(front[130, 0], 70, 30);
        room.Box(Back, (72, 188), (0, 270), (0, 40), Linen);
        room.Flat(front, Oblong(80, 180, 100, 258), "#4a6490");
        for (var row = 0; row < 4; row++)
        {
            // Bottles stand at 103, the upper edge of the shelf board. Colours go 0, 2, 4, 1 in
            // the lowest row and 1, 3, 0, 2 in the next, so neighbours beside and above each other
            // differ.
            for (var i = 0; i < 4; i++)
                room.Bottle(front[93 + i * 25, 103 + row * 39], tinctures[(i * 2 + row) % 5], i + row * 2, 1.15,
                    (i + row) % 3 * 0.25);
            room.Flat(front, Oblong(80, 180, 99 + row * 39, 103 + row * 39), Linen);
        }
        for (var i = 0; i < 9; i++)
        {
            var drawer = front.Moved(80 + i % 3 * 34, 10 + i / 3 * 28);
            room.Panel(drawer, 1, 31, 0, 24);
            room.Ball(drawer[16, 12], 2, Brass);
        }
        room.Box(Back, (66, 194), (270, 280), (0, 46), Paint);
        room.Ivy(front[80, 290, 6], 90, 4);
        room.Plant(front[92, 280, -14], 0.6);
    }

    /// <summary>Its head is at u = 0, away from the eye.</summary>
    void Bed(Plane on, string blanket)
    {
        // The bed is painted from head to foot, so that the footboard comes over the blanket.
        // Heights build on each other: frame 24 to 34, mattress to 54, pillow on that, blanket to
        // 58. The sheet is one unit larger than the blanket all round and shows as a turned-down
        // edge from 62 to 90.
        const double Long = 196, Half = 46;
        s.Fill(room.Path(on.Top(0), Oblong(0, Long + 10, -Half - 12, Half)), Ink, 0.35);
        Bedstead(on.End(0), 116);
        room.Box(on, (0, Long), (24, 34), (-Half, Half), Oak);
        room.Prism(on.End(0), Rounded(-Half, Half, 34, 54), (2, Long - 2), Linen);
        room.Soft(on[30, 54], Linen, pillow => pillow
            .Shape("-136,6! -122,-50 -120,-116! 0,-112 126,-122! 122,-60 134,-2! 0,14", 14)
            .Folds("-116,-110,0 -92,-88,3 -80,-66,0", "120,-116,0 96,-92,3 76,-84,0"));
        room.Prism(on.End(0), Draped(Half + 4, 59), (62, 90), Linen);
        room.Prism(on.End(0), Draped(Half + 3, 58), (90, Long - 3), blanket);
        var (top, side) = (on.Top(58), on.Moved(0, 0, -Half - 3));
        // Four columns of three stars, every second column shifted by 12. They lie on the plane at
        // 58, the blanket's own top.
        var stars = Enumerable.Range(0, 12).Select(i => StarPoints(106 + i / 3 * 23, i % 3 * 28 - 34 + i / 3 % 2 * 12, 5));
        s.Fill(Many(stars, star => room.Path(top, star)), room.Tone("#fff0c0", top.Origin), 0.85);
        s.Fill(Many(4, i => room.Path(side,
            Curve.Strand($"{98 + i * 25},48,0 {100 + i * 25},34,4 {99 + i * 25},20,7"))), Ink, 0.18);
        Bedstead(on.End(Long), 88);
    }

    /// <summary>
    /// A wavy hem replaces the two foot corners, which [2..] cuts off. Rounded must therefore go on
    /// listing those two first, and the foot passed to it here has no effect.
    /// </summary>
    static (double, double)[] Draped(double half, double top) =>
        [(-half - 2, 20), (-half * 0.5, 24), (0, 21), (half * 0.5, 24), (half + 2, 20), .. Rounded(-half, half, 0, top)[2..]];

    /// <summary>
    /// The outline runs along the foot, then over the right and the left corner, in one direction.
    /// The corners have a radius of 8, so top must lie at least 8 above foot and the sides at least
    /// 16 apart.
    /// </summary>
    static (double, double)[] Rounded(double left, double right, double foot, double top) =>
        [(left, foot), (right, foot), .. Arc(right - 8, top - 8, 8, 0, 90, 3), .. Arc(left + 8, top - 8, 8, 90, 180, 3)];

    void Bedstead(Plane end, double high)
    {
        // The bars shorten with the square of their distance from the middle, to stay under the
        // curved rail: at a height of 116 they end at 114, 111.8 and 105.2.
        var bars = Enumerable.Range(-2, 5).Select(i => room.Line(end, (i * 15, 34), (i * 15, high - 2 - i * i * 2.2)));
        room.Wire(string.Concat(bars) + room.Path(end, Curve.Open($"-46,{high - 20} 0,{high} 46,{high - 20}"))
            + room.Line(end, (-46, 34), (46, 34)), end[0, high], 1.8, Brass);
        foreach (var u in (double[])[-47, 47])
        {
            room.Tube(end[u, 0], end[u, high - 8], 2.2, Brass);
            room.Ball(end[u, high - 5], 4.4, Brass);
        }
    }

    void Screen()
    {
        // Each leaf starts where the one before ends: 52 units at -24 degrees lead from (-262,
        // 530) to about (-214, 509). Moving or turning one leaf opens the hinge. The middle one
        // leans the other way and so gets the other colour.
        foreach (var leaf in (Plane[])[Plane.Upright(-262, 530, -24), Plane.Upright(-214, 508, 28),
            Plane.Upright(-168, 532, -20)])
        {
            room.Shadow(leaf[26, 0], 34);
            room.Flat(leaf, Archway(0, 52, 16, 190), leaf.Out.X > 0 ? "#b8d8dc" : "#e0f4ec");
            s.Line(Many(Enumerable.Range(1, 4), i => room.Line(leaf, (i * 10.4, 18), (i * 10.4, 162))), "#5a78a8", 2, 0.25);
            room.Wire(room.Line(leaf, [(52, 0), .. Arc(26, 164, 26, 0, 180, 12), (0, 0)]) + room.Line(leaf, (0, 16), (52, 16))
                + room.Line(leaf, (0, 164), (52, 164)), leaf[26, 100], 2.6, Oak);
        }
    }

    void Bedside()
    {
        var top = room.Table(Plane.Upright(NightTable.X, NightTable.Z), 62, 46, Linen, 80);
        room.Lamp(top[-8, 4], "#ffe0b0");
        room.Cup(top[20, -10]);
    }

    /// <summary>What Celestine takes on her rounds.</summary>
    void Trolley()
    {
        var on = Plane.Upright(92, 410, -12);
        var top = on.Top(80);
        room.Shadow(on.Origin, 44, 34);
        // The rear posts come before the shelf and the towels, the front ones after, so the towels
        // stand between them.
        Posts(-20);
        room.Box(on, (-36, 36), (26, 29), (-22, 22), Paint);
        // A towel is 8.1 high, just enough for the corners of Rounded, and the 0.1 beyond the step
        // of 8 lets the pile close without gaps.
        foreach (var (i, towel) in ((string[])[Linen, "#f0a8c0", Linen]).Index())
            room.Prism(on, Rounded(-26, 14, 29 + i * 8, 37.1 + i * 8), (-14, 16), towel);
        Posts(20);
        room.Box(on, (-38, 38), (76, 80), (-24, 24), Paint);
        room.Turned(top[-14, 8], "8,0 16,5 19,11", China, "#8fc4f4");
        room.Bottle(top[14, 4], "#f07a94", 0, 1.1, 0.4);
        room.Candle(top[26, -12]);
        room.Tube(top[-26, -18, 3.5], top[-20, -6, 3.5], 3.5, Linen);

        void Posts(double w)
        {
            foreach (var u in (double[])[-34, 34])
            {
                room.Tube(on[u, 8, w], on[u, 78, w], 1.4, Brass);
                // Centre height and radius are both 4.5, so the wheel touches the floor.
                room.Ball(on[u, 4.5, w], 4.5, Iron);
            }
        }
    }

    void Slippers(Point3 at)
    {
        // The farther slipper comes first, so the nearer one may overlap it.
        foreach (var slipper in (Point3[])[at + (22, 0, 16), at + (8, 0, -6)])
        {
            room.Shadow(slipper, 12, 6);
            room.Soft(slipper, "#fde4ec", felt => felt.Shape("-50,-8 0,-14 46,-10 40,6 -44,8").Lock("22,-26,10 8,-44,16 0,-58,4")
                .Lock("32,-26,10 30,-46,16 28,-62,4").Shape("-6,4! 0,-26 30,-32 54,-14 48,4", 6)
                .Buttons(Ramp.Of(Enamel), 2.4, (32, -16)));
        }
    }
}
