/*
 * Paints a crowded shop interior, with a night sky seen through a round window in its back wall.
 * Draw creates the room and its three lights, then works from the sky forward: walls and shelves,
 * the counter, the things on the floor, and last the lanterns and herbs hanging in front. Later
 * paint covers earlier, so the order of calls is the order of depth. Wall and Side are the shared
 * planes on which the helpers measure, and seeded random numbers keep the stock the same from one
 * drawing to the next.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// A shop that has a little of everything: shelves of potions, scales on the counter, and a cat who minds the till.
/// </summary>
static class Shop
{
    const string Teal = "#4c9c9c", Plum = "#b0487c";
    const double Back = 620, Left = -215;

    static readonly Plane Wall = Plane.Back(Back), Side = Plane.Side(Left);
    static readonly string[] Brews = ["#ff6b8a", "#58b8ff", "#68e0a0", "#ffd05c", "#b080ff"];

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 400, 580, 175) { Shade = "#7c68a8", Air = ("#584488", 450, 2400) };
        room.Lights.Add(((-110, 220, 500), Flame, 230, 0.75));
        room.Lights.Add(((130, 230, 520), Flame, 220, 0.7));
        room.Lights.Add(((-10, 70, 310), Flame, 170, 0.62));
        Night(s);
        s.Nearer();
        Walls(room);
        Shelves(room, -200, -62, 330, 1);
        Shelves(room, 92, 262, 330, 2);
        // This case is lower than its neighbours because the window is above it: its top board
        // ends at 224 and the pane begins at 318 - 68 = 250.
        Shelves(room, -62, 92, 218, 3);
        Ladder(room);
        Arms(room);
        room.Rug((-10, 0, 290), 92, Plum, "#ffe0a0");
        Counter(room, Plane.Upright(-8, 440, -5));
        Scrolls(room, (-122, 0, 318));
        Treasure(room, Plane.Upright(70, 290, -24));
        room.Vignette(370, 640, 0.55);
        s.Nearer();
        room.Lantern(room.Behind(150, 400, 400), chain: 260, size: 1.25);
        room.Lantern(room.Behind(630, 350, 460), chain: 260, size: 1.25);
        room.Herbs(36, 210, "#90f080");
        room.Herbs(92, 170, "#dcc0ff");
        room.Herbs(700, 180, "#90f080");
        s.Glimmer(4, 18, 380, 560, 320, 260, Flame, 1.5);
    }

    static void Night(Sketch s)
    {
        Sky(s, 500, "0.4 #20247c", "1 #8878d8");
        Stars(s, 9, 160, 520);
        Moon(s, 386, 352, 22);
        Treeline(s, 2, 280, 560, 500, 70, "#34348c");
    }

    static void Walls(Indoors room)
    {
        var s = room.Sketch;
        var pane = Arc(15, 318, 68);
        // The rectangle and the pane form one clip path, with the pane left open as a hole. The
        // stones stay out of it, and the sky painted earlier by Night shows through.
        s.Within("M0 0H720V900H0Z" + room.Path(Wall, pane), () => room.Stones(Wall, (Left, 260), (0, 630), "#d8b8b0", 30));
        // The bars span the pane exactly, 15 - 68 = -53 to 83 across and 250 to 386 up. The
        // thicker frame comes after them and covers their ends.
        room.Wire(room.Line(Wall, (-53, 318), (83, 318)) + room.Line(Wall, (15, 250), (15, 386))
            + room.Path(Wall, Arc(15, 318, 30)),
            Wall[15, 300], 3, Oak);
        room.Wire(room.Path(Wall, pane), Wall[15, 300], 11, Oak);
        room.Stones(Side, (380, Back), (0, 630), "#c0a0a8", 30);
        room.Planks(Plane.Level(), (Left, 270), (190, Back), Oak);
        room.Planks(Plane.Level(440) with { Out = (0, -1, 0) }, (Left, 270), (340, Back), Walnut, 40);
        foreach (var z in (int[])[600, 500, 400])
            room.Box((Left, 270), (416, 440), (z, z + 20), Walnut);
    }

    /// <summary>
    /// One generator, started from seed, is drawn on for books, bottle shapes, colours, sizes and
    /// gaps in turn. An added, removed or reordered draw therefore changes everything after it on
    /// this case.
    /// </summary>
    static void Shelves(Indoors room, double left, double right, double top, int seed)
    {
        const double Deep = 30;
        var (random, front) = (new Random(seed), Wall.Moved(0, 0, Deep));
        room.Box(Wall, (left, right), (0, top), (0, Deep), Teal);
        room.Flat(front, Oblong(left + 6, right - 6, 96, top - 8), "#34486c", 1);
        // Four columns of drawers share the width inside a margin of 6. For -200 to -62 the step
        // is 31.5 and u takes -194, -162.5, -131 and -99.5. The limit of right - 30 lets the
        // fourth column in only while the step is above 24, so a case must be wider than 108.
        for (var u = left + 6; u < right - 30; u += (right - left - 12) / 4)
            foreach (var v in (int[])[36, 64])
            {
                room.Panel(front, u + 2, u + (right - left - 12) / 4 - 2, v, v + 24);
                room.Ball(front[u + (right - left - 12) / 8, v + 12], 2, Brass);
            }
        for (var v = 100.0; v < top - 40; v += 56)
        {
            room.Box(Wall, (left + 6, right - 6), (v - 5, v), (Deep - 10, Deep), Oak);
            // About one shelf in three gives its right end to books, and the row of bottles stops
            // 44 units sooner to leave them room.
            var books = random.Next(3) == 0 ? 44 : 0;
            if (books > 0) room.Books(front.Moved(0, v, -3), right - 8 - books, right - 8, random, 36);
            for (var u = left + 19; u < right - 16 - books; u += random.Between(23, 29))
                room.Bottle(front[u, v, -3], shape: random.Next(4), colour: Brews[random.Next(Brews.Length)],
                    size: random.Between(1.2, 1.5), glow: 0.25);
        }
        room.Box(Wall, (left - 4, right + 4), (top - 4, top + 6), (0, Deep + 6), Teal);
    }

    static void Arms(Indoors room)
    {
        var on = Side.Moved(505, 215, 5);
        room.Sword(on.Moved(-52, -62).Tilted(-40), 160);
        room.Sword(on.Moved(52, -62).Tilted(40), 160);
        // The disc goes over the crossing of the swords. It is 4 thick, so the blue face and the
        // star are moved out by 4 to lie on its front.
        room.Prism(on, Arc(0, 0, 40, steps: 24)[1..], (0, 4), Brass);
        room.Flat(on.Moved(0, 0, 4), Arc(0, 0, 33, steps: 24), "#5a78e0");
        room.Flat(on.Moved(0, 0, 4), StarPoints(0, 0, 25), "#ffe08a");
    }

    static void Ladder(Indoors room)
    {
        var on = Plane.Upright(205, 520).Leaning(11);
        // The rungs end at 19, inside rails that cover 17.5 to 22.5, and the rails are painted
        // afterwards to hide the ends.
        for (var v = 30; v < 330; v += 36)
            room.Tube(on[-19, v], on[19, v], 2.2, Oak);
        foreach (var u in (int[])[-20, 20])
            room.Box(on, (u - 2.5, u + 2.5), (0, 345), (-3, 3), Oak);
    }

    static void Counter(Indoors room, Plane on)
    {
        var (front, top) = (on.Moved(0, 0, 28), on.Top(92));
        room.Pool(on.Top(0), 210, Ink, 0.8, 80);
        room.Box(on, (-140, 140), (0, 84), (-28, 28), Oak);
        for (var u = -132; u < 130; u += 67)
            room.Panel(front, u, u + 60, 16, 74);
        room.Box(on, (-143, 143), (0, 9), (28, 31), Walnut);
        room.Box(on, (-148, 148), (84, 92), (-34, 36), "#c8905c");
        // The cloth's -36 to 34 is the slab's depth of -34 to 36 with the sign turned. The banner
        // below has the same width of 64 and hangs at depth 28 + 9 = 37, just clear of the slab's
        // edge.
        room.Flat(top, Oblong(-32, 32, -36, 34), Plum);
        room.Banner(front.Moved(0, 91, 9), 64, 76, Plum);
        Scales(room, top[-84, 6]);
        room.Bottle(top[-128, -14], Brews[0], 0, 1.75, 0.6);
        room.Aide(top[52, 4], "midnight", 62);
        // Each stack grows upwards, 2.2 per piece of 1.6, so a thin gap shows between them. The
        // term i * 5 % 3 runs 0, 2, 1 and repeats, which shifts the pieces by 0, 1.2 and 0.6 and
        // keeps the stack from looking too straight.
        foreach (var (u, v, count) in ((int, int, int)[])[(-22, -6, 6), (-9, -16, 3), (-30, -22, 2)])
            for (var i = 0; i < count; i++)
                room.Box(top.Moved(u + i * 5 % 3 * 0.6, v), (-5, 5), (-3, 3), (i * 2.2, i * 2.2 + 1.6), "#ffd05c");
        room.Turned(top[10, -12], "8,0 8,1.5! 7,2 5,7 1,9! 1,12", Brass);
        StarJar(room, top[116, -4]);
    }

    static void Scales(Indoors room, Point3 foot)
    {
        room.Turned(foot, "12,0 10,3 2.4,7! 1.6,58!", Brass);
        // The beam tilts by 8, so the crystal's pan hangs lower than the feather's. Both pans
        // start 37 below their hook and are 5 high, which puts the rim at 32, where the strings
        // end.
        Point3 left = foot + (-27, 53, 0), right = foot + (27, 61, 0);
        room.Tube(left, right, 1.3, Brass);
        GoldStar(room.Sketch, room.See(foot + (0, 63, 0)), 12, 2.4);
        foreach (var hook in (Point3[])[left, right])
        {
            room.Sketch.Line(room.Line(hook + (-12, -32, 0), hook, hook + (12, -32, 0)), "#ffe08a", 1.4);
            room.Turned(hook - (0, 37, 0), "3,0 10,2 13,5", Brass);
        }
        Caves.Crystals(room.Sketch, room.See(left - (0, 32, 0)), 0.26, "#ff5c90", 2.4);
        Crowns.Feather(room.Sketch, room.See(right).X - 14, room.See(right - (0, 32, 0)).Y, 0.3, 50, Ramp.Of("#f8f6ff"));
    }

    static void StarJar(Indoors room, Point3 foot) => room.Stand(foot, contour =>
    {
        const string Jar = "M-11-42Q-18-38-18-30V-5Q-18 1-10 1H10Q18 1 18-5V-30Q18-38 11-42Z";
        var s = room.Sketch;
        s.Light(0, -20, 60, "#ffe9b0", 0.7);
        s.Line(Jar + "M-12-42v-6h24v6Z", Ink, contour);
        s.Fill(Jar, s.Glow(0, -16, 28, "0 #fff6d0", "1 #8890d8"));
        s.Fill("M-12-42v-6h24v6Z", "#d8a068");
        foreach (var (x, y) in ((int, int)[])[(-8, -7), (8, -8), (0, -17), (-8, -26), (8, -28)])
            GoldStar(s, (x, y), 7, 1);
        s.Line("M-14-31v12", "#ffffff", 1.8, 0.9);
    });

    static void Scrolls(Indoors room, Point3 foot)
    {
        room.Barrel(foot, 0.85, "#382850");
        foreach (var (i, ribbon) in Brews[..4].Index())
        {
            Point3 low = foot + (i * 8 - 11, 66, i % 2 * -9), high = low + (i * 7 - 6, 34 + i * 5 % 3 * 10, 0);
            // The whole scroll is painted first, then a slightly thicker ribbon from 0.5 to 0.6 of
            // its length, then the upper part again. Without that last tube the ribbon's end would
            // lie on top of the paper.
            room.Tube(low, high, 4.2, Paper, end: "#b89078");
            room.Tube(low.Towards(high, 0.5), low.Towards(high, 0.6), 4.5, ribbon, end: ribbon);
            room.Tube(low.Towards(high, 0.6), high, 4.2, Paper, end: "#b89078");
        }
    }

    static void Treasure(Indoors room, Plane on)
    {
        var (s, random) = (room.Sketch, new Random(3));
        room.Shadow(on.Origin, 48);
        var lid = on.Moved(0, 34, -20).Leaning(16);
        room.Box(lid, (-32, 32), (0, 38), (-8, 0), Oak);
        room.Flat(lid, Oblong(-27, 27, 4, 33), Plum, 1);
        room.Box(on, (-32, 32), (0, 34), (-20, 20), Oak);
        room.Flat(on.Top(34), Oblong(-29, 29, -17, 17), "#c8842c", 1);
        foreach (var u in (int[])[-26, 20])
            room.Flat(on.Moved(0, 0, 20), Oblong(u, u + 6, 0, 34), Brass, 1);
        room.Flat(on.Moved(0, 0, 20), [(0, 16), (6, 22), (6, 33), (-6, 33), (-6, 22)], Brass, 1);
        // Heights fall from 44 in the middle to about 33 at the corners, just under the rim of 34.
        // The query is deferred: sorting makes all its random draws before the loop picks the
        // first colour, and a second enumeration would give another heap. Far coins come first,
        // and the three spilled ones, lying in front of the chest, come last.
        var heap = Enumerable.Range(0, 44).Select(_ => (U: random.Between(-25, 25), W: random.Between(-13, 14)))
            .Select(at => on[at.U, 44 - Math.Abs(at.U) * 0.3 - Math.Abs(at.W) * 0.3, at.W]).OrderByDescending(at => at.Z);
        foreach (var (x, y) in heap.Concat([on[-44, 0, 30], on[-52, 0, 14], on[-30, 0, 42]]).Select(room.See))
        {
            s.Oval(x, y + 1.5, 12, 8, "#8a5020");
            s.Oval(x, y, 10.5, 6, random.Next(3) == 0 ? "#fff0b0" : "#ffd05c");
        }
        var (px, py) = room.See(on[4, 42]);
        s.Light(px, py, 150, Flame, 0.5);
        Caves.Crystals(s, (px, py), 0.5, "#ff5c90");
    }
}
