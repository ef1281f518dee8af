/*
 * Paints the laboratory, which has a night view only, in the same room units as its neighbours: x,
 * height and depth. Draw is the way in: it paints the valley, adds the lights, builds the walls
 * around the round hole, then works forward from shelves to bench to glassware and ends with ivy
 * in front. The steps share `room` and the plane Top, on which the things on the bench stand, and
 * their order decides what covers what.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// Where starlight is distilled. The game puts its flask on the plate in the middle of the bench and its figures before the
/// drawers.
/// </summary>
sealed class Lab(Sketch s)
{
    const double Far = 350, Bench = 90;
    const string Copper = "#e8905c", Timber = "#8c5a48", Mint = "#6ff0c8", Rose = "#ff86b8", Violet = "#b490ff";

    static readonly Plane Back = Plane.Back(Far), Top = Plane.Level(Bench);
    /// <summary>
    /// The window's circle, centre (0, 162) and radius 62. RoundWindow writes the centre and its
    /// ring radii out again, so both places must change together.
    /// </summary>
    static readonly (double U, double V)[] Glass = Arc(0, 162, 62);

    readonly Indoors room = new(s, vanish: 360, horizon: 478, eye: 135)
    {
        Shade = "#7880bc",
        Air = ("#3c6498", 240, 1300),
    };

    public void Draw()
    {
        Valley.Glimpse(s, day: false, 520, (436, 336), 20);
        s.Nearer();
        // The first light belongs to the still's fire and the second to the green bottle. Their
        // positions are written by hand, so moving either object means moving its light.
        room.Lights.AddRange([((-66, 110, 225), "#ffb060", 110, 1), ((74, 130, 280), "#50e8c0", 110, 0.6),
            ((0, 120, 220), "#ffd890", 90, 0.6), ((-110, 220, 300), "#c080ff", 110, 0.5)]);
        room.Around([Back[Glass]], () => room.Stones(Back, (-170, 170), (0, 360), "#a8c8cc", 20));
        room.Stones(Plane.Level(), (-180, 180), (120, Far), "#9c94b8", 30);
        RoundWindow();
        Shelves();
        Workbench();
        Still();
        Glassware();
        room.Vignette(360, 500, 0.5);
        s.Nearer();
        room.Ivy(room.Behind(24, -10, 220), 84, 3);
        room.Ivy(room.Behind(690, -10, 200), 66, 6);
        s.Glimmer(5, 18, 360, 400, 330, 160, Mint, 2);
    }

    void RoundWindow()
    {
        room.Opening(Back, Glass, 16, "#c8dce0", () => { });
        // Eighteen stones of 20 degrees close the circle without joints. The outer arc runs
        // backwards to give each stone a simple outline.
        foreach (var angle in Enumerable.Range(0, 18).Select(i => i * 20))
            room.Flat(Back, [.. Arc(0, 162, 63, angle, angle + 20, 2), .. Arc(0, 162, 76, angle + 20, angle, 2)], "#d8e4e4");
        room.Wire(room.Path(Back, Glass), Back[0, 162], 4, Brass);
    }

    void Shelves()
    {
        string[] essences = [Mint, Rose, "#ffd76e", Violet, "#6fb8ff"];
        // The fixed seed gives the same bottles at each drawing. Another draw from it inside the
        // loop would change the bottles that follow.
        var random = new Random(3);
        foreach (var (from, to, v) in ((double, double, double)[])[(-160, -84, 186), (-160, -76, 236), (82, 160, 140),
            (86, 160, 184), (70, 160, 232)])
        {
            // Spacing is random, so the number of bottles varies: the first shelf, from -160 to
            // -84, holds three to five.
            for (var u = from + 10; u < to - 4; u += random.Between(15, 21))
                room.Bottle(Back[u, v, 14], essences[random.Next(5)], random.Next(3), random.Between(0.8, 1.2),
                    random.Between(0.1, 0.7));
            room.Prism(Back.End((from + to) / 2), [(0, v - 18), (14, v - 4), (0, v - 4)], (0, 3), Brass);
            // The lowest board's underside, at 136, is still above the eye at 135, so the boards
            // are seen from below and must cover the feet of the bottles.
            room.Box(Back, (from, to), (v - 4, v), (0, 18), Timber);
        }
    }

    void Workbench()
    {
        var front = Plane.Back(204);
        room.Pool(Plane.Level().Moved(0, 200), 220, Ink, 0.9, 40);
        room.Box((-150, 150), (0, Bench - 4), (204, 320), "#6c4858");
        // Remainder gives the column and whole division the row. Drawer 5 is column 2, row 1: from
        // 34 to 96 across and 32 to 54 up.
        for (var i = 0; i < 9; i++)
            room.Panel(front, -96 + i % 3 * 65, -34 + i % 3 * 65, 6 + i / 3 * 26, 28 + i / 3 * 26);
        room.Box((-156, 156), (Bench - 3, Bench), (200, 330), "#a8704e");
        s.Line(Many([222, 250, 286], z => room.Line(Top, (-156, z), (156, z))), Ink, 1.4, 0.3);
        room.Shadow(Top[0, 240], 42);
        room.Turned(Top[0, 236], "39,0 39,1.5", Brass, "#4450a8");
        s.Line(room.Path(Top.Moved(0, 0, 1.5), Arc(0, 236, 30)), "#ffe6a0", 2, 0.8);
    }

    void Still()
    {
        var foot = Top[-72, 250];
        var on = Plane.Facing(foot);
        room.Shadow(foot, 24);
        // The pipe goes first, so the pot, whose top is at 16 + 52 = 68, hides its start at 64.
        // Its other end hangs above the small bottle 28 to the right.
        room.Wire(room.Path(on, Curve.Open("0,64 3,78 16,82 27,72 28,56 20,52 30,48 34,45 21,41 33,35 21,30 29,24 28,18")), foot,
            2.2, Copper);
        room.Bottle(foot + (28, 0, 0), "#ffd76e", 0, 0.75, 0.7);
        room.Turned(foot, "16,0 15,16", Iron);
        s.Fill(room.Path(on.Moved(0, -2), Archway(-6, 6, 1, 12)),
            s.Glow(room.See(foot).X, room.See(foot).Y, 40, "0 #fff8d0", "1 #ff8a3c"));
        room.Turned(foot + (0, 16, 0), "14,0 21,14 16,29 6,35! 8,37! 10,43 3,52", Copper);
        room.Flat(on, Arc(-1, 30, 7.5, steps: 20), Brass, 1);
        s.Fill(room.Path(on, Arc(-1, 30, 5.5, steps: 20)), "#3a3c9c");
        s.Fill(room.Path(on, StarPoints(-1, 30, 4.4)), "#fff0b0");
        room.Glow(foot + (0, 5, 0), 40, "#ffa850", 0.6);
    }

    void Glassware()
    {
        room.Shadow(Top[92, 270], 20);
        // Pile returns its top, so the bottle stands on the books however high they are.
        room.Bottle(room.Pile(Top[92, 270], 2, 4), Violet, 1, 1.2, 0.5);
        room.Shadow(Top[62, 246], 14);
        room.Bottle(Top[62, 246], Mint, 0, 1.7, 0.7);
        room.Bottle(Top[80, 214], Rose, 2, 0.8, 0.5);
        room.Letter(Top, 52, 214, -20, closed: false);
    }
}
