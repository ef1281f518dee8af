/*
 * Paints the vaulted reading room, by day or by night, in room units of x, height and depth. Draw
 * is the way in: it paints the valley, adds the lights, sets walls and vault around the window's
 * hole, then goes forward through door, shelves and heaps to the desk and the hanging stars. Later
 * paint covers earlier, so the order of calls is the order of depth. `room` is shared for
 * projecting and lighting, and the constants for the walls also shape the vault.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>Where the Starkeeper wakes: the ledger open on the desk, the ink spilt, and a light under the door.</summary>
sealed class ReadingRoom(Sketch s, bool day)
{
    /// <summary>
    /// Middle is -22 and Span, half the width, is 240. The vault is a half circle of that radius
    /// starting at height 300, so its crown is at 540 and widening the room also raises it.
    /// </summary>
    const double West = -262, East = 218, Far = 760, Spring = 300, Middle = (West + East) / 2, Span = (East - West) / 2;
    const string Timber = "#8c5a48";

    static readonly Plane Back = Plane.Back(Far), Left = Plane.Side(West), Right = Plane.Side(East);
    static readonly (double Left, double Right, double Foot, double Top) Glass = (-196, -44, 84, 420);

    readonly Indoors room = new(s, vanish: 440, horizon: 520, eye: 150)
    {
        Shade = day ? "#d8cce0" : "#6c66b0",
        Air = day ? ("#fbe4d0", 320, 1800) : ("#4e4aa0", 320, 1600),
    };

    public void Draw()
    {
        Valley.Glimpse(s, day, 520, (306, 274), 22);
        s.Nearer();
        // By night the first light belongs to the desk lamp and the second to the lantern by the
        // door. They do not follow those objects, so move them together.
        room.Lights.AddRange(day ? [((-100, 160, 600), "#fff0c8", 420, 0.4), ((-40, 110, 200), "#ffe8b8", 160, 0.3)]
            : [((-76, 122, 215), "#ffbc70", 150, 1.15), ((160, 205, 720), "#ffb060", 210, 1),
                ((-190, 250, 520), "#ffb060", 190, 0.75)]);
        room.Around([Back[Archway(Glass.Left, Glass.Right, Glass.Foot, Glass.Top)]], Walls);
        room.Planks(Plane.Level(), (West, East), (140, Far), "#b8825a");
        room.Window(Back, Glass.Left, Glass.Right, Glass.Foot, Glass.Top, Timber, columns: 3, rows: 4);
        Door();
        Clock(Back.Moved(84, 350, 8));
        Shelves();
        room.Rug((30, 0, 350), 125, "#a84468", "#ffd9a0");
        // Light from the top of the glass falls 420 and comes forward 441, to the floor at depth
        // 319. Heaps and desk are painted afterwards and stay clear of it.
        room.Shaft(Back, Glass.Left, Glass.Right, Glass.Foot, Glass.Top, (0.42, -1, -1.05), day ? "#fff2c4" : "#b4c4ff",
            day ? 0.36 : 0.2, 3, 4);
        Heaps();
        Desk();
        room.Vignette(330, 640, day ? 0.3 : 0.55, Gloom(day));
        s.Nearer();
        room.Lantern(room.Behind(96, 300, 330), !day, 200);
        foreach (var (x, y, radius) in ((double, double, double)[])[(598, 150, 7), (660, 236, 9), (196, 110, 5)])
            room.HangingStar(room.Behind(x, y, 320), radius, !day);
    }

    /// <summary>The vault is painted with the sky as it ought to be.</summary>
    void Walls()
    {
        var random = new Random(3);
        // The sky fills the picture's whole width down to 700. That is more than the vault needs,
        // but the walls and the floor cover the rest.
        s.Fill("M0 0H720V700H0Z", s.Down(0, 400, room.Tone("#30368c", (0, 500, 400)), room.Tone("#5860c0", (0, 300, 700))));
        // Each star lies on the vault's half circle, on an upright plane at a depth of its own, so
        // perspective shrinks the far ones. The fixed seed keeps the pattern the same at each
        // drawing.
        s.Fill(Many(Enumerable.Range(0, 90).Select(_ => OnCircle(Middle, Spring, Span, random.Between(0, 180))),
            at => room.Path(Plane.Back(random.Between(470, Far)), StarPoints(at.U, at.V, 5, 4, 0.35))), "#ffd98a", 0.8);
        room.Surface(Back, Archway(West, East, 0, Spring + Span), "#ecd0b8", () =>
            room.Courses(Back, (West, East), (0, 560), 28));
        room.Wainscot(Back, West, East, 78, Timber);
        foreach (var side in (Plane[])[Left, Right])
            room.Surface(side, Oblong(300, Far, 0, Spring), Timber);
        // Ribs go from far to near. Each is a band between radius 244 and 224, with the inner arc
        // walked backwards to close the outline.
        foreach (var z in (double[])[Far, 630, 510])
            room.Prism(Plane.Back(z), [.. Arc(Middle, Spring, Span + 4, 0, 180, 20),
                .. Arc(Middle, Spring, Span - 16, 180, 0, 20)], (0, 14), Timber);
    }

    void Door()
    {
        const double From = 30, To = 138, Top = 236;
        var leaf = Archway(From, To, 3, Top);
        room.Prism(Back, Archway(From - 13, To + 13, 0, Top + 13), (0, 6), "#d8c0b8");
        // Moved out by the depth of the frame, 6, so the leaf lies level with its front.
        var door = Back.Moved(0, 0, 6);
        room.Surface(door, leaf, "#4f8f96", () => s.Line(Many(Enumerable.Range(1, 5),
            i => room.Line(door, (From + i * 18, 0), (From + i * 18, Top))), Ink, 1.4, 0.35));
        s.Line(room.Path(door, leaf), Ink, 2.4, 0.8);
        foreach (var v in (double[])[40, 140])
            room.Flat(door, [(To - 62, v), (To - 50, v - 5), (To, v - 4), (To, v + 4), (To - 50, v + 5)], Brass);
        room.Ball(door[From + 14, 100, 4], 4.5, Brass);
        // The little window's centre, 84, is the middle of the door from 30 to 138, and is written
        // as a number in each line that uses it.
        s.Fill(room.Path(door, Arc(84, 186, 22)), "#ffe6a8");
        room.Wire(room.Path(door, Arc(84, 186, 22)) + room.Line(door, (62, 186), (106, 186))
            + room.Line(door, (84, 164), (84, 208)), door.Origin, 2.6, Brass);
        room.Glow(door[84, 186], 60, Flame, 0.5);
        // The leaf ends 3 above the floor, and the light starts in that gap. It spreads 190 into
        // the room, 50 wider on the left and 10 on the right, and the gradient fades it to nothing
        // between the projected start and end.
        s.Fill(room.Path(door[From, 3], door[To, 3], door[To, 0], door[To + 10, 0, 190], door[From - 50, 0, 190], door[From, 0]),
            s.Down(room.See(door.Origin).Y - 3, room.See(door[0, 0, 190]).Y, "0 #fff0b8", "0.12 #ffcf7a .55", "1 #ffcf7a 0"));
        room.Lantern(Back[172, 190, 24], !day, 40);
    }

    /// <summary>It stopped at seventeen past nine.</summary>
    void Clock(Plane on)
    {
        room.Flat(on, StarPoints(0, 0, 56, 12, 0.72), Brass);
        room.Flat(on, Arc(0, 0, 36), Paper);
        // The long hand points to (25, -5), about 101 degrees clockwise from the top, which is 17
        // minutes. The short one, at 280 degrees, is a little past nine.
        s.Line(Many(Arc(0, 0, 1, steps: 12), way => room.Line(on, (way.U * 27, way.V * 27), (way.U * 32, way.V * 32)))
            + room.Line(on, (-17, 3), (0, 0), (25, -5)), Ink, 2, 0.8);
    }

    void Shelves()
    {
        foreach (var (from, seed) in ((double, int)[])[(610, 1), (450, 2)])
            room.Bookcase(Left, from, from + 148, Spring + 10, seed, Timber);
        room.Bookcase(Right, 520, 740, Spring + 10, 5, Timber);
        // A point on the ladder's rail: part 0 is its foot, 96 from the wall, and part 1 its top,
        // 34 from the wall and 290 up.
        Point3 Rail(double z, double part) => new Point3(West + 96, 0, z).Towards((West + 34, 290, z), part);
        room.Shadow(Rail(540, 0), 26);
        room.Tube(Rail(570, 0), Rail(570, 1), 2.6, Oak);
        // Nine rungs, from 0.08 to 0.92 of the length. The far rail is painted before them and the
        // near rail after.
        for (var rung = 0.08; rung < 1; rung += 0.105)
            room.Tube(Rail(570, rung), Rail(510, rung), 1.8, Oak);
        room.Tube(Rail(510, 0), Rail(510, 1), 2.6, Oak);
    }

    void Heaps()
    {
        foreach (var (x, z, count) in ((double, double, int)[])[(-16, 715, 7), (150, 640, 5), (108, 370, 6)])
        {
            room.Shadow((x, 0, z), 26);
            var top = room.Pile((x, 0, z), count, count, 1.3);
            // The count picks the heap that carries the candle as well as its size, so changing
            // the 6 in the list takes the candle away.
            if (count == 6) room.Candle(top, !day);
        }
        foreach (var (x, z, turn) in ((double, double, double)[])[(84, 660, 20), (58, 610, -40), (100, 570, 70), (70, 290, -20)])
            room.Letter(Plane.Level(), x, z, turn);
    }

    void Desk()
    {
        var desk = Plane.Upright(-62, 205, 10);
        var top = room.Table(desk, 150, 92, "#a8694a");
        foreach (var u in (double[])[-36, 30])
        {
            room.Panel(desk.Moved(0, 0, 42), u - 28, u + 28, 61.5, 68);
            room.Ball(desk[u, 64.5, 43], 1.6, Brass);
        }
        room.Flat(top, Oblong(-66, 66, -38, 38), "#3f7a78");
        s.Line(room.Path(top, Oblong(-62, 62, -34, 34)), room.Tone(Brass, top.Origin), 1.6, 0.7);
        // What stands on the desk goes from the back edge to the front, so the ledger may overlap
        // the lamp's foot but not the reverse.
        room.Pile(top[-44, 24], 4, 5, 0.9);
        room.Lamp(top[-14, 27], "#ffd49a", !day, 0.95);
        room.Cup(top[56, 26], hot: false);
        Ledger(top.Moved(12, -8).Tilted(8));
        Inkwell(top.Moved(60, -16));
        room.Letter(top, -36, -28, -24);
    }

    void Ledger(Plane table)
    {
        var on = table.Leaning(-16).Moved(0, 0, 6);
        room.Pool(table, 50, Ink, 0.7, 40);
        room.Box(on, (-34, 34), (-22, 22), (-2, 0), Enamel);
        foreach (var side in (int[])[-1, 1])
        {
            // Across runs from 0 at the spine to 1 at the outer edge, and side mirrors it. The
            // height is 2.2 at both ends and rises to 5.8 at about 0.31, so the page swells near
            // the spine.
            Point3 At(double across, double v) =>
                on[side * across * 31, v, 2.2 + 3.6 * Math.Sin(Math.Pow(across, 0.6) * Math.PI)];
            IEnumerable<Point3> Row(double v, double from, double to) =>
                Enumerable.Range(0, 9).Select(i => At(double.Lerp(from, to, i / 8.0), v));
            // The lower row is walked outwards and the upper one back, which closes the page. The
            // edge adds the block beneath it, 1.5 wider and down to height 0.
            var (page, edge) = (room.Path([.. Row(-20, 0, 1), .. Row(20, 1, 0)]),
                room.Path([.. Row(-20, 0, 1), At(1, 20), on[side * 32.5, 20], on[side * 32.5, -20.5], on[0, -20.5]]));
            // The ink line comes before the fills, which cover its inner half and leave only an
            // outline.
            s.Line(page + edge, Ink, 4);
            s.Fill(edge, "#d8b08c");
            s.Fill(page, s.Across(room.See(At(0, 0)).X, room.See(At(1, 0)).X, "0 #dcb898", "0.25 #fff4d8", "1 #ffe8c0"));
            for (var v = -15; v < 18; v += 5)
            {
                // The remainder varies the length of the lines without chance. At v = 5 the left
                // page gives 24 % 4 = 0 and ends at 0.62, the right 26 % 4 = 2 and ends at 0.78.
                // At v = 0 the left gives -1, as the remainder keeps its sign, and ends at 0.54.
                s.Line(room.Line(Row(v, 0.28, 0.62 + (v * v + side) % 4 * 0.08)), "#5a4a8c", 1.5, 0.7);
                s.Spark(room.See(At(0.16, v)).X, room.See(At(0.16, v)).Y, 4.5, "#e09a2b");
            }
        }
        room.Flat(on.Moved(0, 0, 2), [(-1, -30), (1, -27), (3, -30), (2, -19), (-1, -19)], "#e6508b");
        s.Glimmer(6, 14, room.See(on.Origin).X, room.See(on.Origin).Y - 110, 110, 100, "#ffd98a", 2.4);
    }

    void Inkwell(Plane table)
    {
        // Puddle and two drops are joined into one fill. The well is set on the plane's origin
        // afterwards, so it stands in the ink.
        s.Fill(room.Path(table, Curve.Closed("-4,2 6,3 10,-4 7,-10 11,-17 4,-21 -3,-16 -10,-14 -9,-6"))
            + room.Path(table, Arc(-13, -21, 1.6)) + room.Path(table, Arc(-18, -24, 1)), "#232466");
        s.Line(room.Path(table, Curve.Open("-6,-12 -1,-13 3,-17")), "#9aa4ff", 2, 0.7);
        room.Turned(table.Origin, "5,0 5.6,3 4.6,6 2.4,7.5! 2.8,10", "#5a68d0", Ink);
        // The quill starts at height 9, just inside the neck that ends at 10, and is painted after
        // the well.
        room.Soft(table.Origin + (0, 9, 0), China, quill => quill.Lock("0,0,3 8,-26,4", shade: 1)
            .Shape("6,-22! 2,-56 16,-96 46,-128! 42,-92 30,-72! 36,-70! 24,-42", 4).Folds("6,-22,2 18,-70,2 42,-122,0"));
    }
}
