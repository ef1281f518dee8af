/*
 * Paints the round hall by day or night, in room units of x, height and depth. Draw is the way in:
 * the valley goes first, the three walls are set around the window's hole, and then the steps move
 * forward to the curtains. Front, Left and Right are the planes on which window, shelves and
 * galleries are measured, and `room` projects them and holds the lights. The order of calls
 * decides what covers what, and inside SpiralStair the drawing order is worked out from the eye's
 * height.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// The round hall. A heroine stands in its middle and buttons run down its sides, so the window is her frame, curtains keep the
/// edges quiet, and what there is to look at lies to her left and right.
/// </summary>
sealed class Lobby(Sketch s, bool day)
{
    const double Gallery = 340, Cornice = 1000;
    const string Plaster = "#f0d2b4", Timber = "#96624a";

    /// <summary>
    /// Front is 440 wide, from x = -130 to 310, and the side walls start at its ends and turn
    /// towards the viewer. Each has 0 at its corner: on Left the wall runs into negative u, on
    /// Right into positive.
    /// </summary>
    static readonly Plane Front = Plane.Upright(-130, 900), Left = Plane.Upright(-130, 900, 36),
        Right = Plane.Upright(310, 900, -48);
    /// <summary>
    /// Measured along Front, not in room x: the middle of the glass, 220, is at x = 90 in the room.
    /// </summary>
    static readonly (double Left, double Right, double Foot, double Top) Glass = (24, 416, 56, 740);
    static readonly Point3 ReadingLamp = (-176, 0, 480), Stair = (-240, 0, 690);

    readonly Indoors room = new(s, vanish: 370, horizon: 585, eye: 140, lens: 720)
    {
        Shade = day ? "#f4e8e8" : "#7a70b8",
        Air = day ? ("#fff0d8", 420, 1600) : ("#5c50a8", 420, 1900),
    };

    public void Draw()
    {
        Valley.Draw(s, day, 545, day ? (330, 90) : (536, 250));
        s.Nearer();
        Lights();
        room.Around([Front[Archway(Glass.Left, Glass.Right, Glass.Foot, Glass.Top)]], Walls);
        Floor();
        GreatWindow();
        Library();
        SpiralStair();
        room.Plant((-70, 0, 800), 1.5, "#6f86d0", 3);
        room.Tripod((190, 0, 560), 170, (-90, 160, 130), 17);
        Daylight();
        ReadingCorner();
        Globe((146, 0, 352));
        Post();
        room.Vignette(360, 520, day ? 0.2 : 0.45, Gloom(day));
        s.Nearer();
        Mobile();
        Curtains();
    }

    /// <summary>
    /// By night the first light hangs from ReadingLamp and moves with it. The other positions are
    /// fixed by hand. By day two weak lights are enough to tint the room.
    /// </summary>
    void Lights() => room.Lights.AddRange(day
        ? [((60, 200, 720), "#fff0c8", 520, 0.34), ((-60, 60, 420), "#ffe8b8", 260, 0.25)]
        : [(ReadingLamp + (0, 130, -70), "#ffb868", 240, 1.1), ((-170, 430, 720), "#ffb060", 260, 0.95),
            ((-150, 200, 780), "#ffa860", 200, 0.7), ((130, 170, 400), "#ffb868", 200, 0.7),
            ((190, 250, 520), "#ffb060", 240, 0.8), ((120, 200, 800), "#6f8cff", 330, 0.3)]);

    void Walls()
    {
        room.Stones(Front, (0, 440), (0, Cornice), Plaster, 36);
        room.Surface(Left, Oblong(-480, 0, 0, Cornice), Plaster);
        room.Surface(Right, Oblong(0, 400, 0, Cornice), Plaster);
        room.Wainscot(Front, 0, 440, 50, Timber);
    }

    void Floor()
    {
        // The outline of the floor follows the slanted walls, whose free ends come to about x =
        // -518 and 578, and then goes straight forward to depth 130. Clipping to it keeps the
        // square field of planks from running on behind the walls.
        var floor = room.Path(Left[-480, 0], Left.Origin, Right.Origin, Right[400, 0], (580, 0, 130), (-520, 0, 130));
        s.Within(floor, () =>
        {
            room.Planks(Plane.Level(), (-480, 560), (130, 900), "#c08a5c", 26);
            room.Pool(Plane.Level().Moved(80, 760), 240, day ? "#fff6dc" : "#a8a4f8", 0.55, 330);
        });
        room.Rug((-8, 0, 345), 150, "#56589e", "#ffd98a");
    }

    /// <summary>Three lights below a wheel of brass, which is ruled like a chart of the sky.</summary>
    void GreatWindow()
    {
        var (left, right, foot, top) = Glass;
        // Middle is 220 and radius 196. The glass lies 24 behind the wall, the same as the depth
        // of the opening.
        var (middle, radius, glass) = ((left + right) / 2, (right - left) / 2, Front.Moved(0, 0, -24));
        // The arch begins to curve at 740 - 196 = 544, which is also the centre of the wheel.
        var (spring, at) = (top - radius, Front[middle, 300]);
        room.Opening(Front, Archway(left, right, foot, top), 24, Paper, () => room.Shining(true, () =>
        {
            var thirds = Enumerable.Range(0, 3).Select(i => left + i * radius * 2 / 3).ToArray();
            // An arc of radius 1 serves as a list of directions, 30 degrees apart. Each spoke
            // fills only the rim between 0.86 and 1 of the radius, from about 169 to 196.
            var spokes = Arc(0, 0, 1, 15, 375, 12).Select(way => room.Line(glass,
                (middle + way.U * radius * 0.86, spring + way.V * radius * 0.86),
                    (middle + way.U * radius, spring + way.V * radius)));
            var bars = day ? "#c8904a" : "#a87848";
            room.Wire(room.Line(glass, (left, 150), (right, 150)) + string.Concat(spokes)
                + room.Path(glass, Arc(middle, spring, radius * 0.86)), at, 2.5, bars);
            // The middle light stops at 348 because the wheel's lowest point is 544 - 196 = 348.
            // The outer two can rise to 392, where the wheel curves away. These heights do not
            // follow Glass, so a new window size needs new ones.
            room.Wire(string.Concat(thirds.Select((u, i) =>
                room.Path(glass, Archway(u, u + radius * 2 / 3, foot, i == 1 ? 348 : 392))))
                + room.Path(glass, Arc(middle, spring, radius)), at, 5.5, bars);
        }));
        // Frame and brass edge come after the opening, so they cover its rim on both sides.
        room.Wire(room.Path(Front, Archway(left - 6, right + 6, foot, top + 6)), at, 16, Timber);
        room.Wire(room.Path(Front, Archway(left + 3, right - 3, foot, top - 3)), at, 3, Brass);
        room.Box(Front, (0, 440), (foot - 12, foot), (0, 30), Timber);
    }

    void Library()
    {
        // The lower cases end at 320, just under the gallery's board at 322, and the upper one
        // starts at 360 by its last argument.
        room.Bookcase(Right, 30, 210, Gallery - 20, 4, Timber);
        room.Bookcase(Left, -200, -24, Gallery - 20, 2, Timber);
        room.Bookcase(Left, -380, -206, Gallery - 20, 6, Timber);
        room.Bookcase(Left, -250, -24, 680, 9, Timber, Gallery + 20);
        room.Chart(Right, 110, 520, 110, 140, 3);
        foreach (var (wall, from, to) in ((Plane, double, double)[])[(Left, -440, 0), (Right, 0, 300)])
        {
            room.Box(wall, (from, to), (730, 760), (0, 22), Timber);
            room.Box(wall, (from, to), (Gallery - 18, Gallery + 6), (0, 70), Timber);
            // The cast comes before the division, so this divides whole numbers: 440 / 16 gives
            // 27, plus 1 makes 28 balusters, the last at -8. On the right there are 19, the last
            // at 288. They stand 66 out on a floor 70 deep.
            var balusters = Enumerable.Range(0, (int)(to - from) / 16 + 1)
                .Select(i => room.Line(wall[from + i * 16, Gallery + 6, 66], wall[from + i * 16, Gallery + 86, 66]));
            room.Wire(string.Concat(balusters), wall[(from + to) / 2, Gallery], 1.6, Brass);
            room.Tube(wall[from, Gallery + 88, 66], wall[to, Gallery + 88, 66], 3.5, Timber);
        }
        // The columns come after shelves and galleries, to cover the corners where those meet.
        foreach (var corner in (Point3[])[Left[0, 0, 20], Right[0, 0, 20]])
            room.Turned(corner, "22,0 22,50! 15,56! 14,716! 18,736 26,760! 14,762! 14,960", Timber);
        room.Ivy(Right[20, Gallery + 88, 70], 170, 2);
        room.Ivy(Right[44, Gallery + 88, 70], 110, 5);
        room.Lantern(Left[-46, 228, 66], !day, 80, 1.3);
    }

    /// <summary>Forty-two steps. Serin has counted.</summary>
    void SpiralStair()
    {
        const double Radius = 84, Rise = 19, Turn = 22;
        // A point on the outer edge of the stair. Step may be a fraction: 0.5 is half a turn-step
        // round and half a rise up. Above is added to the height only, and serves the bands and
        // the handrail.
        Point3 Edge(double step, double above = 0) => Stair + (Radius * Math.Cos(Angle(step)), step * Rise + above,
            Radius * Math.Sin(Angle(step)));
        double Angle(double step) => double.DegreesToRadians(step * Turn - 150);
        void Step(int i)
        {
            var (a, b) = (Edge(i), Edge(i + 1));
            // A wedge from the axis to two neighbouring edges. Its top is at the height of the
            // higher edge, so step 0 is trodden at 19.
            room.Prism(Plane.Level(), [(Stair.X, Stair.Z), (a.X, a.Z), (b.X, b.Z)], (b.Y - 7, b.Y), "#d09a68");
            room.Wire(room.Line(Edge(i + 0.5, 8), Edge(i + 0.5, 92)) + room.Line(b, Edge(i + 1, 92)), a, 1.2, Brass);
        }
        void Bands(IEnumerable<int> steps)
        {
            // Each piece runs to i + 1.04 and overlaps the next, so no gap opens between them. The
            // rail at 92 meets the tops of the balusters drawn in Step.
            foreach (var i in steps)
                s.Fill(room.Path(Edge(i, -12), Edge(i + 1.04, -12), Edge(i + 1.04, 20), Edge(i, 20)), room.Tone(Timber, Edge(i)));
            foreach (var (above, thick, colour) in ((double, double, string)[])[(-12, 2, Timber), (20, 2, Brass), (92, 5, Brass)])
                room.Wire(Many(steps, i => room.Line(Edge(i, above), Edge(i + 0.5, above), Edge(i + 1, above))),
                    Stair + (40, 300, -60), thick, colour);
        }

        // Steps farthest in height from the eye come first and those near eye level last, because
        // above the eye the lower step hides the upper and below it the reverse. The lookup keeps
        // that order and splits the steps in plan: a negative product means the half nearer the
        // viewer, as with step 0.
        var steps = Enumerable.Range(0, 42).OrderByDescending(i => Math.Abs(i * Rise - room.Eye.Y))
            .ToLookup(i => (Edge(i + 0.5) - Stair).Dot(Stair with { Y = 0 }) < 0);
        room.Shadow(Stair, Radius * 1.2);
        // On the far half the outer bands lie behind the treads, so they go first. The post
        // follows, and then the near half with its bands last, since there they are in front.
        Bands(steps[false]);
        foreach (var i in steps[false]) Step(i);
        room.Tube(Stair, Stair + (0, 900, 0), 8, Timber);
        foreach (var i in steps[true]) Step(i);
        Bands(steps[true]);
    }

    void Daylight()
    {
        room.Shaft(Front, Glass.Left, Glass.Right, 120, 560, (-0.42, -1, -1.15), day ? "#fff2c4" : "#b4c0ff",
            day ? 0.36 : 0.14, 3, 3);
        // The shaft is painted at night too, as pale moonlight. Only the sunbeams, placed in
        // picture units, are left out.
        if (!day) return;
        s.Sunbeam((380, 130), (40, 560), 90, "#fff4c8", 0.5);
        s.Sunbeam((400, 300), (70, 760), 70, "#fff4c8", 0.5);
    }

    void ReadingCorner()
    {
        var (chair, table) = (new Point3(-152, 0, 410), new Point3(-88, 0, 372));
        room.Shadow(ReadingLamp, 26);
        room.Turned(ReadingLamp, "18,0 16,4 2,9! 2,134", Brass);
        // The shade sits at height 126, and shade, glow and the light in Lights are offsets from
        // the same foot, so the lamp moves as a whole.
        room.Shining(!day, () => room.Turned(ReadingLamp + (0, 126, 0), "27,0 22,14 15,32", "#ffd9a0", "#fffbe8"));
        if (!day) room.Glow(ReadingLamp + (0, 134, 0), 150, "#ffd488", 0.7);
        Armchair(chair);
        room.Cat(chair + (7, 46, -8), 1.05);
        room.Shadow(table, 24);
        room.Turned(table, "17,0 14,4 3,10! 3,12 5,30 2.5,52! 26,52 26,56", Timber);
        // The table's outline ends at height 56, and teapot and cup stand on that number.
        room.Teapot(table + (-7, 56, 6));
        room.Cup(table + (12, 56, -10));
    }

    void Armchair(Point3 at)
    {
        room.Shadow(at, 56, 50, 0.8);
        room.Soft(at, Timber, legs => legs.Lock("-130,-60,26 -136,6,14").Lock("-50,-40,30 -54,40,16")
            .Lock("150,-50,28 156,22,15"));
        // Up is negative here. Back, far arm, front, seat and near arm follow each other so that
        // each overlaps the one before, and the legs are a separate shape beneath.
        room.Soft(at, "#b85470", chair => chair
            .Shape("-150,-150 -176,-330 -160,-420 -70,-462 40,-452 88,-400 84,-300 90,-150", 16)
            .Shadow("-112,-180 -132,-330 -116,-396 -50,-424 26,-416 54,-376 56,-190")
            .Buttons(room.Tones(Brass, at), 5, (-76, -370), (-6, -380), (-40, -326), (28, -330), (-70, -280), (0, -286))
            .Shape("60,-250 110,-272 160,-254 176,-214 160,-186! 162,-50! 70,-60!", 14)
            .Shape("-100,-130! 160,-140! 162,-48! -60,-26!", 10).Border("-60,-36 162,-58", 7, room.Tones(Brass, at))
            .Shape("-90,-186 40,-200 140,-178 150,-136 120,-118 -40,-104 -90,-130", 12)
            .Shape("-168,-262 -120,-272 -50,-246 -22,-206 -40,-168! -42,-26! -80,-26! -156,-62! -160,-200", 16)
            .Folds("-160,-224,0 -110,-204,4 -84,-176,4 -80,-30,2", "-84,-180,0 -84,-220,4 -56,-226,4 -46,-200,0"));
    }

    /// <summary>A globe of the sky, in its rings.</summary>
    void Globe(Point3 foot)
    {
        var heart = foot + (0, 78, 0);
        var (on, (x, y), r) = (Plane.Facing(heart), room.See(heart), 30 * room.Scale(heart));
        room.Shadow(foot, 32);
        room.Turned(foot, "24,0 22,5 6,11! 5,13 9,23 4,34 7,42", Timber);
        room.Ball(heart, 30, "#4a62d0");
        // The sky is drawn in a space where the globe's radius is 50, then scaled by r / 50, so
        // the lines stay on the ball at whatever size it has in the picture.
        s.At(x, y, r / 50, () =>
        {
            s.Line("M-46-18Q0 6 49-8M-42 26Q0 42 44 22M-14-48Q-34 0 4 50M-14-48Q36-14 4 50", "#b8c8ff", 1, 0.4);
            s.Line("M-32-14L-12-28L8-12L28-20M8-12L2 12L-20 18", "#ffe9b0", 1.2, 0.8);
            foreach (var (dx, dy) in (Spot[])[(-32, -14), (-12, -28), (8, -12), (28, -20), (2, 12), (-20, 18), (26, 24)])
                s.Spark(dx, dy, 5.5);
        });
        room.Wire(room.Line(on, Arc(0, 0, 36, -80, 108)), heart, 3, Brass);
        // The level ring leaves out the stretch from 10 to 130 degrees, on the far side, where the
        // ball would hide much of it.
        room.Wire(room.Line(Plane.Floor(heart), Arc(0, 0, 38, 130, 370)), heart, 2.6, Brass);
    }

    /// <summary>Sixty overdue notices fit on no desk.</summary>
    void Post()
    {
        var floor = Plane.Level();
        room.Shadow((-104, 0, 262), 24);
        room.Pile((-104, 0, 262), 3, 3, 1.1);
        foreach (var (x, z, turn) in ((double, double, double)[])[(-62, 268, 20), (-52, 244, -30), (86, 280, 40)])
            room.Letter(floor, x, z, turn);
    }

    void Mobile()
    {
        // Positions are chosen in the picture and carried back to depth 360, so the stars keep
        // their places if the camera changes.
        foreach (var (x, y, radius) in ((double, double, double)[])[(168, 150, 9), (214, 96, 6), (500, 84, 6), (572, 150, 7)])
            room.HangingStar(room.Behind(x, y, 360), radius, !day);
    }

    void Curtains()
    {
        // Fixed colours instead of tones from the room, so the lamps do not tint the curtains,
        // which hang at the picture's edges in picture units.
        var velvet = day ? new Ramp("#d0e4ff", "#6684d8", "#5068bc", "#384490")
            : new Ramp("#8a7ad8", "#37337f", "#28256a", "#1b1a4e");
        room.Curtain(-50, 150, -20, (-14, 600), 1300, velvet);
        room.Curtain(770, 590, -20, (750, 560), 1300, velvet);
    }
}
