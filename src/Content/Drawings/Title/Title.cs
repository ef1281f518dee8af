/*
 * Draws the parts of the title picture, each into a canvas of its own: valley, house on its crag,
 * terrace rail, star and two banks of clouds. Write names the canvases and their sizes and gives
 * each a painter, and House calls Crag, which in turn calls Stairs. Within a painter, far things
 * come first and near ones cover them. House mixes two systems, solid forms placed in space
 * through Indoors and flat details in picture coordinates, and both must agree.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>
/// The Observatory from outside at dusk, as the title shows it: valley, crag and clouds, each a depth of its own.
/// </summary>
static class Title
{
    public static void Write(Folder folder)
    {
        folder.Draw("land", 800, 640, Lowland);
        // The house fades out between 480 and 632, so the crag has dissolved before the canvas
        // ends at 640.
        folder.Draw("house", 360, 640, s => s.Fading(480, 632, () => House(s)));
        folder.Draw("rail", 800, 330, Rail);
        folder.Draw("star", 160, 160, s =>
        {
            s.Light(80, 80, 78, "#ffe9a0", 0.9);
            Cloth.Star(s, 80, 80, 30, Ramp.Of("#ffd76e"), 8);
            s.Spark(66, 62, 12, "#ffffff");
        });
        folder.Draw("cloud_far", 900, 220, FarClouds);
        folder.Draw("cloud_near", 1000, 340, NearClouds);
    }

    static void Lowland(Sketch s) => s.At(0, 0, 800 / Width, () =>
    {
        Mountain(s, 600, 262, 250, 170, "#b884cc", "#8462b8", "#e8a4c4", 9, "#fff0f0");
        Mountain(s, 170, 262, 260, 130, "#b884cc", "#8462b8", "#e8a4c4", 4, "#fff0f0");
        Ridge(s, 19, 276, 54, "#6a56b0", "#a878c0", 0, 4);
        Water(s, 276, "#fac0c8", "#4a40a0", "#fff0dc");
        Glitter(s, 620, 280, 50, 70, "#fff6dc");
        s.Glimmer(4, 26, 520, 312, 220, 28, "#ffc46a", 1.8);
    });

    static void House(Sketch s)
    {
        // At this distance a centimetre is a pixel, and the house stands on the horizon.
        var hill = new Indoors(s, vanish: 126, horizon: 290, eye: 0) { Shade = "#7c78c4", Air = ("#b080c8", 800, 3000) };
        // From this foot, a point x to the right and y up lands at about (126 + x, 290 - y) in the
        // picture. The flat windows, railing and lights below are placed by that sum, so moving
        // the foot alone would tear them off the walls.
        Point3 foot = (0, 0, 800);
        hill.Lights.Add((foot + (120, 60, -60), "#ffb090", 160, 0.4));
        Crag(s);
        hill.Turned(foot + (-62, -4, 6), "24,0 24,66", "#fbe8dc");
        hill.Turned(foot + (-62, 62, 6), "30,0 14,20 1,52", "#e0709a");
        // The profile is written as radius and height. It starts at -4 and rises 122, so the wall
        // ends at 118, where the dome is set on.
        hill.Turned(foot + (0, -4, 0), "56,0 56,12! 52,14! 49,112! 54,114! 54,122", "#fbe8dc");
        s.Line(Many(new Spot[] { (84, 262), (150, 270), (104, 232), (160, 196), (92, 190) },
            stone => $"M{stone.X} {stone.Y}h12m-7 6h12"), "#7a68b0", 1.4, 0.5);
        hill.Turned(foot + (0, 118, 0), "52,0 47,23 31,43 3,53", "#58c0bc");
        s.Fill(Curve.Closed("128,119! 146,123! 164,146 169,174! 150,172! 144,144"), "#ffd88a");
        s.Light(152, 150, 56, Flame, 0.6);
        // The telescope's lower end falls near (112, 194), outside this clip, so the tube seems to
        // come out of the opening in the dome.
        s.Within("M128 60H260V200H176L166 160L146 152L128 130Z",
            () => hill.Telescope(foot + (-14, 96, -20), foot + (74, 192, -20), 11));
        Panes(s, 104, 208, 10, 15, 2, 38);
        foreach (var (x, y, wide) in ((int, int, int)[])[(62, 260, 7), (100, 269, 8), (146, 288, 17)])
            Panes(s, x, y, wide, wide * 1.6);
        hill.Turned(foot + (0, 58, 0), "52,0 66,8! 66,11", "#f0d0d0");
        // Thirteen posts, 10.8 apart, run from 61 to 190.6 and so stay within the rail from 60 to
        // 192.
        hill.Wire("M60 206Q126 199 192 206" + Many(13, i => $"M{61 + i * 10.8:0.#} 204v15"), foot, 1.2, Brass);
        foreach (var (x, y, rx) in ((double, double, double)[])[(30, 292, 36), (84, 300, 24), (196, 298, 20)])
            Foliage(s, x, y, rx, rx * 0.6, Ramp.Of("#4a68a8"), (int)x, 2.4, 8);
    }

    /// <summary>Of the terrace, before all else: Serin sits on it.</summary>
    static void Rail(Sketch s)
    {
        Ramp stone = Ramp.Of("#b498d2"), wall = Ramp.Of("#7a62b4"), brass = Ramp.Of("#ffd076");
        // The balusters come first because wall, ledge and handrail cover their ends. Those long
        // pieces run from -20 to 820, which keeps their end contours off the 800 canvas.
        for (var x = 4; x <= 800; x += 66)
            s.At(x, 0, () => new Pieces(stone).Even("10,34! 16,46 8,58 18,92 16,112 8,126 14,140!", 6).Draw(s));
        new Pieces(wall).Shape("-20,150! 820,150! 820,400! -20,400!", 9).Draw(s);
        s.Line("M-20 214H820M-20 270H820M90 172V214M300 172V214M520 172V214M716 172V214M190 214V270M410 214V270M620 214V270",
            wall.Line, 2, 0.4);
        new Pieces(stone).Shape("-20,136! 820,136! 820,170! -20,170!", 8).Draw(s);
        new Pieces(stone).Shape("-20,12! 820,12! 820,42! -20,42!", 8).Border("-20,30 820,30", 5, brass).Draw(s);
    }

    static void Crag(Sketch s)
    {
        // The outline and the three clefts draw on this generator in turn, so another point in the
        // outline changes the clefts as well.
        var random = new Random(6);
        var rock = Polygon([(-10, 640), .. Rugged(random, 0.1, 2, (-10, 292), (60, 286), (212, 292), (226, 350), (206, 400),
            (262, 470), (340, 640))]);
        s.Line(rock, "#2c2870", 3);
        s.Fill(rock, s.Down(290, 560, "#5c4ca4", "#383280"));
        s.Within(rock, () =>
        {
            foreach (var x in (double[])[30, 110, 186])
                s.Fill(Polygon(Rugged(random, 0.14, 2, (x, 296), (x + 34, 300), (x + 22, 390), (x + 40, 500), (x + 4, 400),
                    (x, 296))), x > 150 ? "#b878b8" : "#2c2870", 0.4);
            // Moved 3 to the left and 2 down inside the clip, the line shows along the right and
            // upper edges, while on the left it falls outside the rock.
            s.At(-3, 2, () => s.Line(rock, "#f8b0c0", 3, 0.6));
        });
        Stairs(s, (146, 292), (84, 350), (160, 410), (70, 480));
    }

    /// <summary>Forty-two steps, with a lamp at each turn.</summary>
    static void Stairs(Sketch s, params Spot[] turns)
    {
        // Each turn is paired with the next, so Crag's four turns give three flights of 14 steps.
        // A lamp stands at the end of each flight, and the first turn gets none.
        foreach (var (from, to) in turns.Zip(turns[1..]))
        {
            s.Line(Polyline(from, to), "#2c2870", 17);
            // The share stops at 13/14, because the next flight begins with the step on the turn
            // itself.
            s.Line(Many(14, i =>
                $"M{N(Lerp(from, to, i / 14.0) - (11, 0))}h22"), "#e0b4cc", 2.8);
            s.Line($"M{N(to.X - 16)} {N(to.Y)}v-20", "#2c2870", 2);
            s.Light(to.X - 16, to.Y - 22, 34, Flame);
            s.Oval(to.X - 16, to.Y - 22, 3, 4, "#fff4c8");
        }
    }

    static void FarClouds(Sketch s)
    {
        Cloud(s, 690, 170, 380, "#ffe4e4", "#d88cc4", 0.9, 5);
        Cloud(s, 240, 196, 400, "#ffdce4", "#e094c4", 0.8, 2);
    }

    /// <summary>Dark, but for their rims: buttons and hints lie on them.</summary>
    static void NearClouds(Sketch s)
    {
        var random = new Random(3);
        Billows(s, random, "#f4b8d8", "#6a4cac", 190, (110, 130, 84), (230, 140, 70), (350, 150, 74), (480, 156, 70),
            (610, 146, 76), (740, 136, 72), (870, 110, 86));
        Billows(s, random, "#8a68c4", "#2e2470", 250, (80, 220, 90), (220, 226, 92), (370, 246, 92), (520, 250, 96),
            (670, 240, 92), (820, 214, 96), (940, 220, 70));
        // Has the dark tone of the front row, so that the bank goes on without a seam to the lower
        // edge.
        s.Fill("M0 270H1000V340H0Z", "#2e2470");
    }
}
