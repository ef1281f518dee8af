/*
 * Paints a tower that climbs out of the top of the picture, ringed by five glowing orbs and
 * reached by a bridge from a terrace. The sky and tower are drawn in picture coordinates around
 * Axis and Foot, while bridge and terrace are built in room space and projected. Bridge joins the
 * two by asking the room for the point that lies behind the tower's foot. Draw paints from far to
 * near, and calls Orbit once before and once after Spire so that the ring passes round the tower.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// The endless tower above a sea of cloud, seen from the terrace where its bridge begins. The elements circle it.
/// </summary>
static class Tower
{
    const string Stone = "#e4dcf4", Slate = "#5a68d8", Night = "#1c1e5c";
    const double Axis = 430, Foot = 700, Horizon = 640;

    static readonly string[] Elements = ["#ff6b4a", "#4aa8ff", "#4ad07d", "#ffd75a", "#9a5cff"];

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 400, Horizon, 230) { Shade = "#8c84cc", Air = ("#c8a8e0", 600, 3400) };
        room.Lights.Add(((-190, 210, 720), Flame, 330, 0.7));
        room.Lights.Add(((140, 210, 800), Flame, 300, 0.6));
        room.Lights.Add(((-90, 0, 480), "#d8d8ff", 260, 0.3));
        Heaven(s);
        s.Nearer();
        Orbit(s, front: false);
        Spire(s);
        Orbit(s, front: true);
        Cloud(s, 560, 250, 250, "#c8c0f8", "#6a64c0", 0.85, 7);
        Cloud(s, 600, 770, 420, "#ffe8f0", "#b898d8", 1, 4);
        Cloud(s, 200, 780, 460, "#ffe8f0", "#b090d8", 1, 8);
        Bridge(room);
        Terrace(room);
        room.Vignette(330, 520, 0.5);
        s.Nearer();
        Cloud(s, 20, 1300, 560, "#b8a8e8", "#5a4ca0", 0.92, 3);
        Cloud(s, 730, 1320, 480, "#a898e0", "#504498", 0.92, 9);
        s.Glimmer(2, 22, 380, 640, 360, 420, "#ffe9b8");
    }

    static void Heaven(Sketch s)
    {
        // The pink stop at 0.64 of 1000 falls on 640, the same height as Horizon.
        Sky(s, 1000, "0 " + Night, "0.25 #38389c", "0.48 #8c6cc8", "0.64 #ffc0c8", "0.75 #b898d8", "1 #5a4ca0");
        Stars(s, 14, 110, 520);
        Moon(s, 180, 330, 104, "#ffe8e0");
        s.Light(120, 110, 360, "#3830a8", 0.7);
        Wisp(s, 130, 400, 300, "#a880d0", 0.8);
        Cloud(s, 110, 660, 360, "#fff0e8", "#d8a8d8", 1, 2);
        Cloud(s, 660, 650, 300, "#ffe0e8", "#c8a0d8", 1, 5);
        Birds(s, "#5a4ca0", (150, 300, 12), (190, 276, 9), (216, 310, 7));
    }

    /// <summary>Storey upon storey, each smaller than the one below, until the night takes them.</summary>
    static void Spire(Sketch s)
    {
        List<(double Y, double Half, double High)> storeys = [(Foot, 132, 170)];
        // Storeys are added until one starts at or above the picture's top edge. Y goes 700, 530,
        // 394, 285.2 and so on; the minimum height of 34 means each storey brings the end nearer.
        while (storeys[^1] is { Y: > 0 } below)
            storeys.Add((below.Y - below.High, below.Half * 0.845, Math.Max(34, below.High * 0.8)));
        Turret(s, Axis + 134, 480, 0.8);
        Turret(s, Axis - 104, 340, 0.62);
        // Storeys are painted from the top down, so that each parapet covers the foot of the
        // storey above it. The index is taken before reversing and still counts from the ground.
        // Two turrets come earlier and stand behind the tower, one comes after and stands in
        // front.
        foreach (var (number, (y, half, high)) in storeys.Index().Reverse())
            Storey(s, number, y, half, high);
        Turret(s, Axis - 140, 680, 1);
        Door(s);
    }

    static void Storey(Sketch s, int number, double y, double half, double high)
    {
        // The blend towards night is 0 at Foot and about 0.85 at the top edge. y must not exceed
        // Foot, because a negative base with the power 1.6 gives NaN.
        var (top, night) = (y - high, Math.Pow(1 - y / Foot, 1.6) * 0.85);
        string Dim(string colour) => Mix(colour, "#2c2c80", night);
        // Seen from below, every ring bows upwards, and the higher the more.
        Spot On(double degrees, double level, double radius) => (Axis + Math.Sin(degrees * Math.PI / 180) * radius,
            level - Math.Cos(degrees * Math.PI / 180) * radius * (Horizon - level) / 1500);
        // Degrees run from -90 at the left rim through 0 in front to 90 at the right, so 19 points
        // trace the visible half. At level 340 and radius 100 the front is lifted by 100 * 300 /
        // 1500 = 20; at a level below Horizon it drops instead.
        IEnumerable<Spot> Ring(double level, double radius) => Enumerable.Range(-9, 19).Select(i => On(i * 10, level, radius));
        void Drum(double from, double lower, double to, double upper, Ramp tones)
        {
            var drum = Polygon([.. Ring(from, lower), .. Ring(to, upper).Reverse()]);
            s.Line(drum, Dim("#443c8c"), 2.4);
            s.Fill(drum, s.Across(Axis - upper, Axis + upper, "0 " + Dim(tones.Light), "0.2 " + Dim(tones.Ground),
                "0.56 " + Dim(tones.Ground), "0.56 " + Dim(tones.Shade), "0.84 " + Dim(tones.Shade), "0.84 " + Dim(tones.Line)));
        }
        Ramp stone = new("#fffaf4", "#e0d4f4", "#a89cdc", "#8478c4"), gold = new("#fff6c8", "#ffd76e", "#d89848", "#a87050");
        Drum(y + 4, half, top, half * 0.95, stone);
        s.Line(Many(Enumerable.Range(1, 6), i => Polyline(Ring(y - high * i / 7, half * 0.96))), "#5a4ca0", 0.8, 0.2);
        // Even storeys have windows at -75, -45 and on to 75, odd ones at -60 to 60, so the
        // windows are staggered from storey to storey.
        for (var degrees = -75 + number % 2 * 15; degrees < 80; degrees += 30)
        {
            var (low, pier) = (y - high * (number == 0 ? 0.42 : 0.26), degrees + 15);
            // The offset is an angle, not a length, so windows narrow by themselves towards the
            // rim: 14 degrees span 0.24 of the radius in front but 0.06 at 75.
            Spot At(double aside, double level) => On(degrees + aside, level, half * 0.96);
            var pane = Curve.Closed(string.Join(' ',
                new[] { At(-7, low), At(7, low), At(7, top + high * 0.4), At(0, top + high * 0.24),
                At(-7, top + high * 0.4) }.Select((p, i) => $"{N(p.X)},{N(p.Y)}{(i is 2 or 4 ? "" : "!")}")));
            // About one window in five is dark, by rule and not by chance. On the ground storey
            // degrees = 15 gives 1 + 0 + 9 = 10, which divides by 5. The 9 keeps the sum positive.
            var lit = (degrees / 15 + number * 2 + 9) % 5 != 0;
            s.Line(pane, Dim("#6a5cac"), half * 0.04);
            s.Fill(pane, lit ? Mix("#ffe298", "#584c9c", night * 1.15) : Dim("#4c4498"));
            if (number < 4)
                s.Line(Polyline(At(0, low), At(0, top + high * 0.24))
                    + Polyline(At(-7, top + high * 0.47), At(7, top + high * 0.47)),
                    Dim("#8a6088"), 1.6);
            s.Line(Polyline(On(pier, y, half * 0.98), On(pier, top, half * 0.94)), Dim("#8478c4"), half * 0.022, 0.7);
            if (lit && number < 4) s.Light(At(0, low).X, At(0, low).Y - high * 0.2, half * 0.36, Flame, 0.45);
        }
        // The ledge flares out from the wall, then a gold band and a parapet follow above it. They
        // rise past top, into the next storey's space.
        Drum(top + high * 0.1, half * 0.95, top, half * 1.08, Mix(stone, "#6a5cac", 0.45));
        Drum(top, half * 1.08, top - high * 0.04, half * 1.08, gold);
        Drum(top - high * 0.04, half * 1.06, top - high * 0.13, half * 1.06, stone);
        s.Line(Many(Enumerable.Range(-8, 17), i => Polyline(On(i * 10, top - high * 0.065, half * 1.06),
            On(i * 10, top - high * 0.105, half * 1.06))), Dim("#5a4ca0"), half * 0.035);
    }

    static void Turret(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        // Smaller turrets are meant to be farther off, so they take more of the sky's blue: none
        // at size 1, 0.14 at 0.8 and 0.27 at 0.62.
        var air = (1 - size) * 0.7;
        new Pieces(Mix(Ramp.Of(Stone), "#4c48a0", air)).Even("0,-96! 25,-96! 25,0! 12,34! 0,50!", 14).Draw(s, 2);
        new Pieces(Mix(Ramp.Of(Slate), "#38389c", air)).Even("0,-190! 12,-136 35,-92! 0,-96", 12).Draw(s, 2);
        Panes(s, -3, -37, 15, 25);
        GoldStar(s, (0, -196), 10, 1.5);
    });

    static void Door(Sketch s) => s.At(Axis, Foot, () =>
    {
        new Pieces(Ramp.Of(Stone)).Even("0,-150! 60,-96! 52,-92! 52,2! 0,2!", 7)
            .Border("-62,-94! 0,-149! 62,-94!", 9, Palette.Metal)
            .Draw(s, 2);
        const string Opening = "M-30 2V-56Q-28-84 0-100Q28-84 30-56V2Z";
        s.Line(Opening, "#8478c4", 9);
        s.Fill(Opening, s.Down(-100, 0, "#ffb860", "#fffbe0"));
        s.Line("M-30-8H30M-30-17H22M-28-26H12M-28-35H2M-28-44H-8", "#e09a50", 2.4, 0.7);
        s.Light(0, -34, 130, Flame, 0.6);
        GoldStar(s, (0, -120), 12, 1.5);
    });

    static void Orbit(Sketch s, bool front) => s.At(Axis, 420, 1, -13, () =>
    {
        // The near half is the upper arc, as for a ring seen from below. Sweep flag 1 takes the
        // path over the top, and orbs above 180 degrees have a negative sine and so lie there too.
        // The first three elements are in front, the last two behind.
        var half = $"M-216 0A216 46 0 0 {(front ? 1 : 0)} 216 0";
        s.Line(half, "#ffe9b8", 9, 0.2);
        s.Line(half, "#ffe08a", front ? 3.4 : 2);
        foreach (var (colour, degrees) in Elements.Zip([208, 262, 318, 12, 158]).Where(orb => orb.Second > 180 == front))
        {
            var (y, x) = double.SinCos(degrees * Math.PI / 180);
            var (tones, r) = (Ramp.Of(colour), front ? 15 : 12);
            s.Light(x * 216, y * 46, r * 4.5, colour, 0.9);
            s.Oval(x * 216, y * 46, r + 2, r + 2, "#fff3c8");
            s.Oval(x * 216, y * 46, r, r, s.Glow(x * 216 - 5, y * 46 - 5, r * 1.5, "0 #ffffff", "0.45 " + colour,
                "1 " + tones.Shade));
        }
    });

    static void Bridge(Indoors room)
    {
        Point3 from = (-30, 0, 800), to = room.Behind(Axis, Foot, 3060);
        var on = Plane.Level();
        room.Surface(on, [(from.X - 125, from.Z), (from.X + 125, from.Z), (to.X + 125, to.Z), (to.X - 125, to.Z)], Stone, () =>
        {
            // Squaring i sets the joints close together near the viewer and wider apart with
            // distance, from 1 / 330 to 324 / 330 of the way.
            room.Sketch.Line(Many(Enumerable.Range(1, 18).Select(i => from.Towards(to, i * i / 330.0)),
                at => room.Line(at - (125, 0, 0), at + (125, 0, 0))), Ink, 1, 0.25);
            room.Sketch.Haze(Axis, Foot, 70, 130, "#ffe9b8", 0.9, 14);
        });
        // Points run from the tower to the terrace, as Balustrade needs them. The power 1.7 makes
        // the first step about 0.12 of the length and the last about 0.01, so the nearest
        // balusters stand closest together.
        foreach (var side in (Point3[])[(-125, 0, 0), (125, 0, 0)])
            Balustrade(room, [.. Enumerable.Range(0, 15).Select(i => to.Towards(from, 1 - Math.Pow(1 - i / 14.0, 1.7)) + side)]);
    }

    /// <summary>A baluster at each point, from far to near, and a rail over them.</summary>
    static void Balustrade(Indoors room, Point3[] feet)
    {
        foreach (var foot in feet)
            room.Stand(foot, contour =>
            {
                var (s, tones) = (room.Sketch, room.Tones(Stone, foot));
                const string Baluster = "M-7 0V-6L-4-9C-16-26-3-40-3-62L-6-70H6L3-62C3-40 16-26 4-9L7-6V0Z";
                s.Line(Baluster, room.InkAt(foot), contour);
                s.Fill(Baluster, tones.Shade);
                s.Fill("M-4-9C-16-26-3-40-3-62H0C0-40 5-26 0-9Z", tones.Ground);
            });
        // The list must not be empty, and must go from far to near so that nearer balusters cover
        // farther ones. The rail comes last: its lower edge at 68 hides the tops at 70.
        var (near, far) = (feet[^1], feet[0]);
        var rail = room.Path([.. feet.Select(at => at + (-5, 82, 0)), .. feet.Reverse().Select(at => at + (5, 68, 0))]);
        room.Sketch.Line(rail, room.InkAt(near.Towards(far, 0.3)), 2.4);
        room.Sketch.Fill(rail, room.Tone("#fff6f0", near.Towards(far, 0.3)));
    }

    static void Terrace(Indoors room)
    {
        Point3 middle = (-30, 0, 500);
        var (s, floor) = (room.Sketch, Plane.Floor(middle));
        room.Dais(middle, 330, 40, Stone, 4);
        s.Fill(room.Path(floor, Arc(0, 0, 145, steps: 64)), room.Tone(Slate, middle), 0.6);
        s.Line(room.Path(floor, Arc(0, 0, 145, steps: 64)) + room.Path(floor, StarPoints(0, 0, 112, 5, 0.382)), "#ffe08a", 2.6,
            0.8);
        // The five discs sit on the star's tips, 72 degrees apart from 90 onwards. Both use the
        // radius 112 and must change together.
        foreach (var (colour, at) in Elements.Zip(Arc(0, 0, 112, 90, 450, 5)))
        {
            room.Pool(floor.Moved(at.U, at.V), 46, colour, 0.7);
            s.Fill(room.Path(floor, Arc(at.U, at.V, 15, steps: 20)), Mix(colour, "#ffffff", 0.25));
            s.Line(room.Path(floor, Arc(at.U, at.V, 15, steps: 20)), "#ffe08a", 2.6);
        }
        // Between 66 and 114 degrees the rail is left open for the bridge: at radius 318 the gap
        // is about 259 wide and the deck 250. Both arcs start beside the gap, at the far side, and
        // come forward, so feet[0] is where the lamp post flanks the bridge.
        foreach (var (from, to) in ((int, int)[])[(114, 170), (66, 10)])
        {
            Point3[] feet = [.. Arc(0, 0, 318, from, to, 10).Select(at => floor[at.U, at.V])];
            Balustrade(room, feet);
            LampPost(room, feet[0]);
        }
    }

    static void LampPost(Indoors room, Point3 foot)
    {
        room.Shadow(foot, 30);
        room.Box((foot.X - 19, foot.X + 19), (0, 96), (foot.Z - 19, foot.Z + 19), Stone);
        room.Box((foot.X - 24, foot.X + 24), (96, 106), (foot.Z - 24, foot.Z + 24), Stone);
        // The post ends at 106 + 64 = 170 and the lantern starts at 168, so the two overlap
        // slightly.
        room.Turned(foot + (0, 106, 0), "13,0 5,14! 3,56! 11,64!", Brass);
        room.Lantern(foot + (0, 168, 0), size: 1.7);
    }
}
