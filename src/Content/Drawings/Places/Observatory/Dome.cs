/*
 * Paints the inside of an open dome: first the morning sky, then the vault with its slit left
 * free, then wall, floor, telescope and furniture from back to front. Two ways of naming a point
 * on the same sphere carry the shapes. On and Meridian follow the slit, which is turned by 26
 * degrees, and serve its edges and the sunbeams; Round goes by compass angle and height, and
 * serves ribs, plates, wall and floor. The hanging planets are placed in picture coordinates and
 * come last.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// The great telescope in the morning, under a dome that was left open all night. It stands to the left: in the middle it
/// would sit on the speaker's head like a hat.
/// </summary>
sealed class Dome(Sketch s)
{
    /// <summary>
    /// Slit is half the opening's width, for its edges run at -92 and 92. Drum is the height of the
    /// upright wall on which the half sphere rests.
    /// </summary>
    const double Radius = 430, Drum = 250, Slit = 92;
    const string Timber = "#a06c50", Stone = "#f0dcc8";

    static readonly Point3 Centre = (0, 0, 560), Pier = (40, 0, 620);

    /// <summary>The dome is turned so that its slit looks to the left.</summary>
    static readonly Plane Turned = Plane.Upright(Centre.X, Centre.Z, 26).Moved(0, Drum);

    readonly Indoors room = new(s, vanish: 226, horizon: 640, eye: 150, lens: 700)
    {
        Shade = "#cfc4e0",
        Air = ("#f4dcd8", 560, 2100),
    };

    public void Draw()
    {
        Sky(s, 640, "0 #4a92ec", "0.5 #9ad0fb", "0.9 #fff4dc");
        s.Light(40, 250, 260, "#fffbe4", 0.9);
        Cloud(s, 60, 540, 380, "#ffffff", "#d0e2fa", 1, 5);
        Birds(s, "#ffffff", (210, 70, 10), (182, 96, 7));
        s.Nearer();
        room.Lights.AddRange([((-40, 330, 560), "#fff0c0", 380, 0.45), ((70, 20, 440), "#ffe8b0", 260, 0.3)]);
        // Vault paints the whole picture, so it has to run inside Around, which keeps the sky in
        // the slit. The outline climbs one edge and comes down the other; with both in the same
        // direction it would cross itself.
        room.Around([[.. Meridian(-Slit, 0, 112), .. Meridian(Slit, 112, 0)]], Vault);
        foreach (var side in (double[])[-Slit, Slit])
            room.Wire(room.Line(Meridian(side, 0, 112)), Centre + (0, 400, 200), 15, Brass);
        Wall();
        Floor();
        GreatTelescope();
        Sun();
        Steps();
        Desk();
        room.Vignette(330, 520, 0.34, Gloom(day: true));
        s.Nearer();
        Planets();
    }

    /// <summary>A point of the dome: how far it lies beside the slit's middle, and at which angle up from the far side.</summary>
    static Point3 On(double beside, double degrees)
    {
        // A slice beside the middle is a smaller circle: at 92 its radius is about 420, not 430.
        // The distance must not exceed Radius, or the root is not a number. Angles above 90 pass
        // the top and come down towards the viewer.
        var (away, up) = OnCircle(0, 0, Math.Sqrt(Radius * Radius - beside * beside), degrees);
        return Turned[beside, up, -away];
    }

    static IEnumerable<Point3> Meridian(double beside, double from, double to) =>
        Enumerable.Range(0, 17).Select(i => On(beside, double.Lerp(from, to, i / 16.0)));

    static Point3 Round(double degrees, double up = 0)
    {
        // Zero degrees is the far side and 90 the right: Round(0) is (0, 250, 990), Round(90) is
        // (430, 250, 560).
        var (around, rise) = (Math.SinCos(double.DegreesToRadians(degrees)), Math.SinCos(double.DegreesToRadians(up)));
        return Centre + new Point3(around.Sin * rise.Cos, rise.Sin, around.Cos * rise.Cos) * Radius + (0, Drum, 0);
    }

    void Vault()
    {
        var (random, plates, ribs, stars) = (new Random(4), new List<string>(), "", "");
        s.Fill("M0 0H720V720H0Z", s.Glow(120, 330, 760, "0 #a4b0ec", "0.45 #6870cc", "1 #3c3f94"));
        for (var around = -135; around < 135; around += 15)
        {
            // The Z limit cuts just the rib at -135 degrees, whose two lowest points lie at about
            // 256 and 258. The ribs are gathered here but drawn last, to cover the joints of the
            // plates.
            ribs += room.Line(Enumerable.Range(0, 16).Select(i => Round(around, i * 6)).Where(at => at.Z > 260));
            for (var up = 0; up < 84 && around is > -70 and < 120; up += 12)
            {
                plates.Add(room.Path(Round(around, up), Round(around + 15, up), Round(around + 15, up + 12),
                    Round(around, up + 12)));
                // One star falls in each plate, with a margin on all sides, so that no rib runs
                // through its centre.
                var (x, y) = room.See(Round(around + random.Between(4, 11), up + random.Between(3, 9)));
                stars += Polygon(StarPoints(x, y, random.Between(4, 10), 4, 0.32));
            }
        }
        room.Mottle(plates, random, 0.3);
        s.Fill(stars, "#ffe2a0", 0.85);
        room.Wire(ribs, Centre + (0, 300, 200), 8, Timber);
    }

    void Wall()
    {
        foreach (var around in Enumerable.Range(-3, 10).Select(i => i * 15))
        {
            // A bay is a flat board along the chord from one angle to the next, hence the turn by
            // half a step, 7.5. The chord is about 112 long, and the extra 1 closes the seam to
            // the next bay.
            var (bay, wide) = (Plane.Upright(Round(around).X, Round(around).Z, -around - 7.5), (Round(15) - Round(0)).Length + 1);
            room.Flat(bay, Oblong(0, wide, 0, Drum), Stone, 0.3);
            room.Flat(bay, Oblong(0, wide, 0, 84), Timber);
            room.Panel(bay, 10, wide - 10, 14, 72);
            room.Box(bay, (0, wide), (Drum - 24, Drum), (0, 10), Timber);
            if (around is -30 or 30 or 45 or 75) room.Bookcase(bay, 4, wide - 4, 205, around + 50, Timber);
            else room.Chart(bay, wide / 2, 158, 66, around % 2 == 0 ? 84 : 60, around + 90);
            // The wheel sits on the joint with the bay before, which is already painted and so
            // cannot cover it.
            room.Wheel(bay[0, Drum - 10, 14], 15);
        }
    }

    void Floor()
    {
        // These are the foot points of the wall's ten bays, so the planks end exactly where the
        // wall begins.
        var edge = Enumerable.Range(-3, 11).Select(i => Round(i * 15) with { Y = 0 });
        s.Within(room.Path([.. edge, (430, 0, 140), (-320, 0, 140)]),
            () => room.Planks(Plane.Level(), (-430, 430), (140, 1000), "#d09c68", 28));
        var inlay = Plane.Level().Moved(Pier.X, Pier.Z);
        s.Line(room.Path(inlay, Arc(0, 0, 300, steps: 60)) + room.Path(inlay, Arc(0, 0, 270, steps: 60))
            + Many(Arc(0, 0, 1, steps: 48), way => room.Line(inlay, (way.U * 270, way.V * 270), (way.U * 300, way.V * 300))),
            "#ffe2a0", 2.4, 0.7);
    }

    void GreatTelescope()
    {
        var axle = Pier + (0, 290, 0);
        var reach = new Point3(-0.5, 0.76, 0.2) * 600;
        room.Shadow(Pier + (20, 0, -20), 190);
        foreach (var (radius, up) in ((double, double)[])[(176, 0), (136, 16)])
        {
            room.Turned(Pier + (0, up, 0), $"{radius},0 {radius},16", "#c8a8a4", room.Tone("#e4ccc0", Pier));
            room.Shadow(Pier + (14, up + 16, -6), radius * 0.62, strength: 0.5);
        }
        // The parts are stacked by height: two steps up to 32, the pier from there to 206, the
        // brass fork to 286, just under the axle at 290. Changing one height means moving all
        // above it.
        room.Turned(Pier + (0, 32, 0), "66,0 66,16! 52,24! 40,150! 52,162! 52,174", "#5060b4");
        room.Flat(Plane.Back(Pier.Z - 48), StarPoints(Pier.X - 3, 128, 26, 8, 0.45), Brass);
        room.Turned(Pier + (0, 206, 0), "42,0 42,10! 26,16! 22,80", Brass);
        // The tube hangs on the axle at two fifths of its length and is shifted 50 towards the
        // viewer, to pass in front of the pier. Its low end comes to about (160, 128, 522), behind
        // the steps.
        room.Telescope(axle - reach * 0.4 + (0, 20, -50), axle + reach * 0.6 + (0, 20, -50), 44);
        room.Wheel(axle + (-44, -62, -90), 24);
        room.Wheel(axle + (-8, -14, -100), 38);
        foreach (var (x, y, r) in ((double, double, double)[])[(72, 222, 16), (202, 380, 10)])
            s.Spark(x, y, r, "#ffffff");
    }

    /// <summary>From the top one reaches the eyepiece.</summary>
    void Steps()
    {
        var side = Plane.Upright(150, 420, -14);
        room.Shadow(side[40, 0], 70, 40);
        // Treads lie at 22, 44 and 66, and the pile, the cup and the cat below are set at those
        // heights.
        room.Prism(side, [(-30, 0), (90, 0), (90, 66), (46, 66), (46, 44), (8, 44), (8, 22), (-30, 22)], (-30, 26), "#5f9ca0");
        room.Panel(side.Moved(0, 0, 26), 16, 82, 8, 36);
        room.Cat(side[70, 66], 0.9);
        room.Cup(side[24, 44, 10]);
        room.Pile(side[-10, 22, 4], 2, 6);
    }

    void Sun()
    {
        // Each beam starts as a strip across the slit between two angles; the gaps between the
        // pairs keep the beams apart.
        foreach (var (from, to) in ((double, double)[])[(22, 32), (38, 44), (52, 66)])
            room.Beam([On(-Slit, from), On(Slit, from), On(Slit, to), On(-Slit, to)], (0.5, -1, -0.72), "#fff4c8", 0.2);
        room.Pool(Plane.Level().Moved(40, 390), 150, "#fff0b8", 0.5, 110);
        s.Glimmer(3, 22, 220, 560, 200, 240, "#fff0c0", 1.6);
    }

    void Desk()
    {
        var top = room.Table(Plane.Upright(-84, 318, 24), 130, 76);
        room.Pile(top[-14, 22], 3, 2);
        room.Plant(top[18, 26], 0.5, "#6f86d0", 5);
        room.Flat(top.Tilted(-8), Oblong(-20, 50, -30, 10), "#4a58b8");
        s.Line(room.Path(top, Arc(16, -12, 16)) + room.Line(top, (-8, -18), (8, -6), (22, -18), (38, -10)), "#ffe6a0", 1.6, 0.9);
        room.Tube(top[50, 10, 3], top[46, -34, 3], 3.4, Paper);
        foreach (var (x, z, turn) in ((double, double, double)[])[(-52, 290, 20), (60, 330, -30), (74, 316, 14)])
            room.Letter(Plane.Level(), x, z, turn, closed: false);
    }

    void Planets()
    {
        foreach (var (x, y, radius, colour) in ((double, double, double, string)[])[(610, 170, 17, "#f0a0b8"),
            (516, 84, 9, "#7fd0c4"), (676, 300, 8, "#ffd76e")])
        {
            var at = room.Behind(x, y, 300);
            var ring = (Plane.Facing(at)).Tilted(16).Leaning(100);
            s.Line($"M{x} 0V{y}", Ink, 2);
            if (radius > 10) room.Wire(room.Path(ring, Arc(0, 0, 29)), at, 2.4, Brass);
            room.Ball(at, radius, colour);
            // The ring was drawn whole before the ball, which hid part of it. Repeating the half
            // from 170 to 350 degrees in front makes it go round the planet.
            if (radius > 10) room.Wire(room.Line(ring, Arc(0, 0, 29, 170, 350)), at, 2.4, Brass);
        }
    }
}
