/*
 * Paints a street scene from far to near: evening sky, wheel, paving, pavilion, stalls, figures,
 * then the lanterns closest to the eye. Draw makes one Indoors, fills in its lights and passes it
 * on to what stands in the street, while the sky and the wheel are placed straight on the Sketch.
 * The Stalls table drives both the lights and the stalls, and carries the method that Stall calls
 * to lay out the goods. Lanterns of different sizes come from PaperLantern, which scales one
 * drawing.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// The Starlight Festival: a street of stalls under paper lanterns, up to the pavilion that wears the great star.
/// </summary>
static class Festival
{
    const string Red = "#f0605c", Teal = "#48b8b0", Yellow = "#ffc050", Violet = "#9a70e0", Pink = "#ff86b0", Warm = "#ffc078";

    /// <summary>
    /// StarWheel and Lanterns pick a colour with i % 3, so there must be at least three entries.
    /// </summary>
    static readonly string[] Papers = ["#ff8a5a", "#ffd05c", "#ff7aa8"];

    /// <summary>From far to near.</summary>
    static readonly (Plane On, string Cloth, Action<Indoors, Plane> Wares)[] Stalls =
    [
        (Plane.Upright(-345, 1560, 36), Violet, Sweets), (Plane.Upright(370, 1420, -36), Yellow, Bowls),
        (Plane.Upright(-335, 1120, 40), Teal, Bowls), (Plane.Upright(345, 900, -40), Pink, Sweets),
        (Plane.Upright(-305, 680, 52), Red, Sweets),
    ];

    public static void Draw(Sketch s)
    {
        // 470 is the horizon on the page. Chalk repeats it to size the fallen paper, so change
        // both together.
        var room = new Indoors(s, 370, 470, 340) { Shade = "#7c64ac", Air = ("#a8609c", 800, 3800) };
        room.Lights.Add(((20, 200, 1750), Warm, 620, 0.8));
        // The light is set in front of the stall's own plane, so a stall moved in the table takes
        // its light along. 240.0 keeps its decimal point because Select infers the tuple type, and
        // an int would not fit the list.
        room.Lights.AddRange(Stalls.Select(stall => (stall.On[0, 130, 110], Warm, 240.0, 0.68)));
        room.Lights.Add(((130, 60, 450), Warm, 150, 0.6));
        Evening(s);
        StarWheel(s, (590, 400), 128);
        s.Nearer();
        Treeline(s, 5, -60, 780, 592, 100, "#58387c", 0.2);
        room.Stones(Plane.Level(), (-1080, 1080), (320, 2300), "#d8b0b8", 54);
        Chalk(room, (0, 0, 720));
        Pavilion(room, (10, 0, 1900));
        Lanterns(room, (-800, 470, 1700), (-300, 345, 1880), 50, 6);
        Lanterns(room, (800, 470, 1700), (320, 345, 1880), 50, 6);
        // The table is not sorted here: a new stall must be entered at its place by depth, or a
        // far one would be painted over a near one.
        foreach (var (on, cloth, wares) in Stalls)
            Stall(room, on, cloth, wares);
        room.Aide((-176, 0, 640), "pepper", 74);
        room.Aide((205, 0, 900), "halo", 80, mirrored: true);
        room.Vignette(370, 560, 0.55, "#201450");
        Waiting(room);
        s.Nearer();
        Lanterns(room, room.Behind(-40, 300, 560), room.Behind(300, -60, 560), 40, 5);
        Lanterns(room, room.Behind(780, 250, 430), room.Behind(640, -60, 430), 20, 2);
        s.Glimmer(5, 30, 360, 700, 380, 420, Warm);
    }

    static void Evening(Sketch s)
    {
        Sky(s, 580, "0 #171852", "0.45 #40308c", "0.8 #b05c9c", "1 #ffb08a");
        Stars(s, 3, 70, 400);
        Firework(s, (490, 240), 104, Pink);
        Firework(s, (250, 236), 62, "#ffd76e");
        Firework(s, (150, 370), 50, "#8fd8ff");
        Ridge(s, 12, 560, 110, "#58408c", "#b8689c", 0.4, 5);
    }

    static void Firework(Sketch s, Spot at, double radius, string colour)
    {
        var random = new Random((int)radius);
        s.Light(at.X, at.Y, radius * 1.9, colour, 0.55);
        foreach (var (count, reach, tone) in ((int, double, string)[])
            [(26, 1, colour), (15, 0.62, Mix(colour, "#ffffff", 0.7))])
        {
            var (trails, heads) = ("", "");
            // A full turn gives one point more than it has steps, since the first and the last
            // coincide. Dropping the first leaves exactly count sparks.
            foreach (var (u, v) in Arc(0, 0, radius * reach, 7, 367, count)[1..])
            {
                var far = random.Between(0.85, 1.1);
                // Where a spark is at time t: straight out from the centre, plus a drop that grows
                // with the square of t. With radius 104 it has fallen 1 at 0.25 and 16.6 at 1. The
                // trail is bent through these positions, and the dot sits a little ahead at 1.09.
                Spot Flown(double t) => (at.X + u * far * t, at.Y + v * far * t + radius * 0.16 * t * t);
                var (root, bend, head) = (Flown(0.25), Flown(0.7), Flown(1));
                trails += $"M{N(root)}Q{N(bend.X)} {N(bend.Y - 3)} {N(head)}";
                heads += $"M{N(Flown(1.09).X)} {N(Flown(1.09).Y)}h.1";
            }
            s.Line(trails, s.Glow(at.X, at.Y, radius * reach, $"0.2 {tone} 0", $"1 {tone}"), 1.2 + radius / 60);
            s.Line(heads, "#fff8e0", 2 + radius / 60);
        }
        s.Spark(at.X, at.Y, radius * 0.16, "#ffffff");
    }

    static void StarWheel(Sketch s, Spot hub, double radius) => s.At(hub.X, hub.Y, () =>
    {
        var rim = Arc(0, 0, radius, 10, 370, 12);
        s.Light(0, 0, radius * 1.7, Warm, 0.4);
        s.Line("M-56 200L0 0L56 200", "#6c448c", 7);
        s.Line(Polygon(rim) + Polygon(StarPoints(0, 0, radius * 0.8, 6, 0.56)) + Many(rim, at => Polyline((0, 0), at)),
            "#f0b0b8", 1.8, 0.8);
        s.Line(Many(Arc(0, 0, radius * 0.98, 10, 370, 48), at => $"M{N(at.U)} {N(at.V)}h.1"), "#fff3c8", 4);
        // The cars are offset from the rim by fixed amounts and not turned with it, so they hang
        // upright all round. Skipping the repeated first point leaves 12.
        foreach (var (i, (x, y)) in rim[1..].Index())
        {
            s.Fill($"M{N(x - 11)} {N(y + 8)}l11-8 11 8ZM{N(x - 10)} {N(y + 16)}h20q0 10-10 10t-10-10Z", Papers[i % 3], 0.9);
            s.Fill($"M{N(x - 8)} {N(y + 8)}h16v8h-16Z", "#fff3c8", 0.8);
        }
        GoldStar(s, (0, 0), 17, 0);
    });

    /// <summary>The ring for the lantern dance, and the paper that has come down on it.</summary>
    static void Chalk(Indoors room, Point3 middle)
    {
        var (s, floor, random) = (room.Sketch, Plane.Floor(middle), new Random(4));
        room.Pool(floor, 300, Warm, 0.3);
        s.Fill(Many(10, i => room.Path(floor.Tilted(i * 36), Curve.Closed("0,70! 26,120 0,170! -26,120"))),
            Pink, 0.4);
        s.Fill(room.Path(floor, StarPoints(0, 0, 62))
            + Many(Arc(0, 0, 168, 0, 360, 10)[1..], at => room.Path(floor, StarPoints(at.U, at.V, 15))),
            "#ffe9b0", 0.55);
        s.Line(room.Path(floor, Arc(0, 0, 196, steps: 56)), "#ffe9b0", 3, 0.45);
        // Size grows with the distance below the horizon, as it does for things on flat ground: a
        // leaf at y 990 gets size 10, one at 640 about 3.3.
        foreach (var colour in (string[])[Yellow, Pink, Teal])
            s.Fill(Many(Enumerable.Range(0, 30).Select(_ => random.Between(640, Height)),
                y => Leaf((random.Between(0, Width), y), (y - 470) / 52, random.Between(-30, 30), 0.45)), colour, 0.7);
    }

    static void Pavilion(Indoors room, Point3 foot)
    {
        var (s, star) = (room.Sketch, room.See(foot + (0, 640, 0)));
        room.Dais(foot + (0, 20, 0), 320, 20, Paper, 0);
        room.Dais(foot + (0, 44, 0), 270, 24, Paper, 0);
        room.Glow(foot + (0, 170, 0), 480, Warm, 0.95);
        room.Stand(foot, contour =>
        {
            var (lacquer, tiles) = (room.Tones(Red, foot), room.Tones("#5868c8", foot));
            s.Fill("M-200-50V-300H200V-50Z", s.Glow(0, -150, 240, "0 #fffbe0", "1 #ffb868"), 0.9);
            new Pieces(room.Tones(Oak, foot)).Lock("-50,-44,12 -24,-110,12", shade: 3).Lock("50,-44,12 24,-110,12", shade: 3)
                .Draw(s, contour);
            foreach (var (r, colour) in ((int, string)[])[(66, lacquer.Line), (62, lacquer.Ground), (50, Paper)])
                s.Oval(0, -146, r, r, colour);
            s.Fill(Polygon(StarPoints(0, 0, 34).Select(at => (at.U, -146 - at.V))), lacquer.Ground);
            var posts = new Pieces(lacquer);
            foreach (var x in (int[])[-210, -90, 90, 210])
                posts.Lock($"{x},{-30 - Math.Abs(x) / 20},22 {x},-310,20", shade: 7);
            posts.Shape("-226,-276! 226,-276! 226,-310! -226,-310!", 6).Shape("-110,-390! -110,-460! 110,-460! 110,-390!", 9)
                .Draw(s, contour);
            s.Line("M-76-416v-12M-26-416v-12M26-416v-12M76-416v-12", "#ffe9b0", 24);
            // Even takes the right half of a roof, while Border follows the eave across its whole
            // width, so a changed eave needs both edited. The lower roof comes first and the upper
            // one over it.
            new Pieces(tiles).Even("0,-396! 120,-396! 210,-346 326,-336! 250,-298 0,-294", 12)
                .Border("-326,-334 -250,-299 0,-295 250,-299 326,-334", 12, Palette.Metal)
                .Folds("-80,-396,2 -110,-340,5 -160,-300,5", "0,-396,2 0,-300,5", "80,-396,2 110,-340,5 160,-300,5")
                .Even("0,-570! 70,-498 200,-478! 140,-448 0,-444", 12)
                .Border("-200,-476 -140,-449 0,-445 140,-449 200,-476", 12, Palette.Metal)
                .Draw(s, contour);
        });
        foreach (var x in (int[])[-300, -150, 150, 300])
            PaperLantern(room, foot + (x, x is 300 or -300 ? 320 : 276, -20), 26, Papers[0]);
        // The star's position follows the foot, but its sizes are page units and would not shrink
        // if the pavilion moved further away.
        s.Light(star.X, star.Y, 170, "#ffe9b0", 0.9);
        GoldStar(s, star, 46);
        s.Spark(star.X - 18, star.Y - 20, 14, "#ffffff");
        s.Haze(star.X, 690, 110, 130, Warm, 0.5);
    }

    /// <summary>
    /// In the stall's plane the first number runs across, the second up and the third toward the
    /// front. The parts go from the back wall at -80 to the cloth at 41, then the goods, the posts
    /// at 44 and the awning that reaches 74.
    /// </summary>
    static void Stall(Indoors room, Plane on, string cloth, Action<Indoors, Plane> wares)
    {
        const double Half = 108;
        var s = room.Sketch;
        room.Pool(on.Top(0), 170, Ink, 0.6, 110);
        room.Flat(on.Moved(0, 0, -80), Oblong(-Half, Half, 0, 250), Mix(cloth, "#ffb060", 0.55), 1);
        room.Glow(on[0, 150, -30], 150, "#fff0c0", 0.85);
        room.Box(on, (-Half, Half), (0, 82), (-20, 40), Oak);
        room.Flat(on.Moved(0, 0, 41), [(8 - Half, 80), (8 - Half, 30), (0, 14), (Half - 8, 30), (Half - 8, 80)], cloth, 1);
        s.Fill(room.Path(on.Moved(0, 0, 41), StarPoints(0, 48, 21)), room.Tone(Paper, on[0, 48, 60]));
        room.Box(on, (-Half - 6, Half + 6), (82, 89), (-24, 48), "#d8a070");
        wares(room, on.Top(89).Moved(0, -16));
        foreach (var u in (double[])[-Half, Half])
            room.Tube(on[u, 0, 44], on[u, 226, 44], 4, Oak);
        Awning(room, on, Half + 14, cloth);
    }

    static void Awning(Indoors room, Plane on, double half, string cloth)
    {
        // Seven stripes of this width fill the span from -half to half: with half 122 a stripe is
        // about 34.9 wide.
        var (s, wide) = (room.Sketch, half / 3.5);
        Point3 Eaves(double u) => on[u, 222, 74];
        Point3 Ridge(double u) => on[u, 296, -20];
        // Stalls left of x 0 show their left end, the others their right. The lantern below hangs
        // at the opposite end.
        var gable = on.Origin.X < 0 ? -half : half;
        room.Flat(on.End(gable), [(-100, 222), (74, 222), (-20, 296)], Ramp.Of(cloth).Shade, 1);
        (double, double)[] scallop = [(0, 0), .. Arc(wide / 2, -10, wide / 2, 180, 360, 8), (wide, 0)];
        var stripes = Enumerable.Range(0, 7).Select(i => i * wide - half).Select(u => (
            Roof: room.Path(Eaves(u), Eaves(u + wide), Ridge(u + wide), Ridge(u)),
            Flap: room.Path(on.Moved(u, 222, 74), scallop))).ToArray();
        // The outlines of the stripes come first and the fills cover their inner half, so a line
        // stays only around the outside of the whole awning.
        s.Line(Many(stripes, stripe => stripe.Roof + stripe.Flap), room.InkAt(on.Origin), room.Contour(on.Origin) * 1.3);
        foreach (var (i, (roof, flap)) in stripes.Index())
        {
            s.Fill(roof, room.Tone(i % 2 == 0 ? cloth : Paper, on[0, 270, 0]));
            s.Fill(flap, room.Tone(i % 2 == 0 ? cloth : Paper, on[0, 170, 100]));
        }
        PaperLantern(room, on[-gable, 200, 76], 19, Papers[1]);
    }

    /// <summary>Candied apples and candy floss on sticks.</summary>
    static void Sweets(Indoors room, Plane counter)
    {
        for (var i = 0; i < 7; i++)
        {
            // Seven places from -84 to 84, run in the opposite order on the other side of the
            // street. The counter must stand off x 0, where Sign gives 0 and the sticks would
            // share one spot.
            var at = counter[(i * 28 - 84) * Math.Sign(counter.Origin.X) * -1, 0];
            var floss = i is 1 or 2 or 5;
            // An apple of radius 10 sits on the board with its stick coming out up to 36. Floss
            // centred at 42 reaches down to about 26 and so hides the top of a stick of 30.
            room.Wire(room.Line(at, at + (0, floss ? 30 : 36, 0)), at, 1.6, Paper);
            if (!floss) room.Ball(at + (0, 10, 0), 10, i % 2 == 0 ? "#f04858" : "#ffb040");
            else room.Stand(at + (0, 42, 0), contour => new Pieces(room.Tones(i == 2 ? "#b8e0ff" : "#ffc0dc", at))
                .Shape(Curve.Scallops("0,-17! 12,-8! 12,7! 0,16! -12,7! -12,-8! 0,-17!", 0.22), 3).Draw(room.Sketch, contour));
        }
    }

    /// <summary>Soup, and the steam over it.</summary>
    static void Bowls(Indoors room, Plane counter)
    {
        foreach (var u in (int[])[-70, -36, 74])
            room.Turned(counter[u, 0], "6,0 12,6 14,14", Paper, "#e89048");
        room.Turned(counter[20, 6], "18,0 27,16 24,36", Iron, "#ffc070");
        room.Stand(counter[20, 6, 40], _ => room.Sketch.Fill(Curve.Strand("-6,0,0 -12,-18,7 0,-36,8 -6,-58,0")
            + Curve.Strand("8,0,0 14,-16,6 8,-30,5 16,-46,0"), "#ffffff", 0.7));
    }

    /// <summary>Rockets and lanterns that wait for their turn.</summary>
    static void Waiting(Indoors room)
    {
        Point3 tub = (186, 0, 510);
        room.Barrel(tub, 0.9, "#382850");
        foreach (var (i, colour) in new[] { Teal, Red, Violet, Yellow }.Index())
        {
            var rocket = Plane.Upright(tub.X - 13 + i * 9, tub.Z - i % 2 * 8).Moved(0, 70).Tilted(20 - i * 13);
            // Gives heights of 22, 33, 44 and 22, as i * 7 % 3 is worked out before the 11 is
            // applied.
            var high = 22 + i * 7 % 3 * 11;
            room.Tube(rocket.Origin, rocket[0, high], 1.2, Paper);
            room.Flat(rocket, Oblong(-6, 6, high, high + 30), colour, 1.4);
            room.Flat(rocket, [(-6, high + 6), (6, high + 12), (6, high + 19), (-6, high + 13)], Paper, 0);
            room.Flat(rocket, [(-9, high + 30), (9, high + 30), (0, high + 48)], Yellow, 1.4);
        }
        foreach (var (x, z, radius, paper) in ((int, int, int, int)[])[(128, 462, 16, 2), (146, 414, 20, 1), (-160, 410, 20, 0)])
        {
            room.Pool(Plane.Floor((x, 0, z)), 80, Warm, 0.6);
            room.Shadow((x, 0, z), radius * 0.9, strength: 0.8);
            // PaperLantern reaches 42 below its hook at radius 20, so a hook at twice the radius
            // sets its foot about on the ground. The tassel would go below that.
            PaperLantern(room, (x, radius * 2, z), radius, Papers[paper], tassel: false);
        }
    }

    static void Lanterns(Indoors room, Point3 from, Point3 to, double sag, int count)
    {
        room.Sketch.Line(room.Cord(from, to, sag), "#b07888", room.Contour(from) * 0.7);
        // Works back from the far end, so callers give the nearer end as from. The half step
        // centres a lantern in its share of the cord: with count 2 they hang at 0.25 and 0.75.
        // Slack needs the same sag as Cord, or they would leave the line.
        for (var i = count - 1; i >= 0; i--)
            PaperLantern(room, Slack(from, to, sag, (i + 0.5) / count), 19, Papers[i % 3]);
    }

    /// <summary>
    /// Drawn for a radius of 20 with the hook at the origin, then scaled by radius / 20.
    /// </summary>
    static void PaperLantern(Indoors room, Point3 hook, double radius, string colour, bool tassel = true) =>
        room.Stand(hook, contour =>
        {
            var (s, tones) = (room.Sketch, Ramp.Of(colour));
            s.Light(0, 22, 74, colour, 0.65);
            s.Oval(0, 22, 20 + contour / 2, 18 + contour / 2, tones.Line);
            s.Oval(0, 22, 20, 18, s.Glow(-2, 23, 22, "0 #fffbe0", "0.6 " + colour, "1 " + tones.Shade));
            s.Line("M-5 5Q-21 22-5 39M5 5Q21 22 5 39M-1 5Q-7 22-1 39M2 5Q8 22 2 39", tones.Line, 0.7, 0.4);
            s.Fill("M-8 1H8V6H-8ZM-7 38H7V42H-7Z", "#6c3848");
            if (tassel) s.Fill("M-.6 42H.6L3 58H-3Z", "#e84860");
        }, radius / 20);
}
