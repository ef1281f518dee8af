/*
 * Paints a moonlit hall with giant chess pieces on a chequered floor and a framed map on the far
 * wall. Draw sets up the room and lights, then goes from the night sky through walls, map and
 * floor to the pieces, the table and the curtains, since later paint covers earlier. The
 * symmetrical pieces go through Piece, which sets them on a Plinth; Knight calls Plinth itself
 * because its outline has no mirror half. Wall and WindowsAt are shared, so that openings, frames
 * and map agree on where the wall is.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Ornament;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>
/// A hall whose floor is a chessboard, under the great map of Orielle. Somebody has left in the middle of a game.
/// </summary>
static class StrategyHall
{
    const string Ivory = "#fbf0e0", Ebony = "#8078c0", Red = "#d8506a", Moonlight = "#b8d0ff";
    const double Back = 1100;

    static readonly Plane Wall = Plane.Back(Back);
    static readonly double[] WindowsAt = [-400, 380];

    public static void Draw(Sketch s)
    {
        var room = new Indoors(s, 370, 490, 250) { Shade = "#6c6cb4", Air = ("#484c9c", 700, 3000) };
        room.Lights.Add(((-10, 400, 980), Flame, 480, 0.85));
        room.Lights.Add(((0, 120, 720), "#ffe0c0", 360, 0.5));
        room.Lights.Add(((70, 130, 340), Flame, 170, 0.8));
        Night(s);
        s.Nearer();
        Walls(room);
        // The map's board is 8 thick and reaches back from this plane, so moving the plane out by
        // 8 sets the board against the wall.
        Map(room, Wall.Moved(-10, 385, 8));
        room.Tiles(Plane.Level(), (-650, 650), (200, Back), Ivory, 100, "#383880");
        s.Haze(360, 760, 230, 110, Flame, 0.3);
        // The shaft has the size of the left window, -400 - 65 to -400 + 65 across and 160 to 620
        // up. It must follow if that window is moved.
        room.Shaft(Wall, -465, -335, 160, 620, (0.42, -1, -1.05), Moonlight, 0.22);
        // Pieces are listed from far to near, depth 1000 down to 330, with the table at 318 after
        // them. Keep a new piece in that order or it will cover something in front of it.
        Rook(room, (205, 0, 1000), Ebony);
        Pawn(room, (-180, 0, 1000), Ivory);
        Queen(room, (272, 0, 800), Ebony);
        Knight(room, (-215, 0, 650), Ivory);
        Pawn(room, (-122, 0, 330), Ebony);
        WarTable(room, Plane.Upright(96, 318, -16));
        room.Vignette(360, 560, 0.55);
        s.Nearer();
        Drape(s, 1);
        Drape(s, -1);
        s.Glimmer(3, 16, 240, 640, 200, 260, Moonlight, 1.5);
    }

    static void Night(Sketch s)
    {
        Sky(s, 620, "0 #1c2070", "0.6 #4058b8", "1 #98a8e8");
        Stars(s, 6, 120, 520);
        Moon(s, 84, 330, 26);
        Ridge(s, 4, 570, 90, "#384090", "#7888d0", 0.7, 6);
    }

    static void Walls(Indoors room)
    {
        var s = room.Sketch;
        var holes = Many(WindowsAt, u => room.Path(Wall, Archway(u - 65, u + 65, 160, 620)));
        // The window arches are holes in the clip path, so the stones leave them open to the sky
        // behind. Bars and frames follow; the frames are 3 wider on each side and cover the ends
        // of the bars.
        s.Within("M0 0H720V700H0Z" + holes, () => room.Stones(Wall, (-540, 540), (0, 940), "#b8b8d8", 58));
        foreach (var u in WindowsAt)
        {
            room.Wire(room.Line(Wall, (u, 160), (u, 620)) + Many([290, 420, 550],
                v => room.Line(Wall, (u - 65, v), (u + 65, v))), Wall[u, 400], 4, Walnut);
            room.Wire(room.Path(Wall, Archway(u - 68, u + 68, 157, 623)), Wall[u, 400], 13, Ivory);
        }
        room.Wainscot(Wall, -540, 540, 140, Oak);
        foreach (var u in (int[])[-296, 276])
        {
            room.Box(Wall, (u - 24, u + 24), (0, 940), (0, 24), "#d0c8e0");
            room.Box(Wall, (u - 31, u + 31), (0, 60), (0, 32), "#d0c8e0");
            room.Banner(Wall.Moved(u, 740, 34), 70, 300, u < 0 ? Red : "#5a78e0");
            room.Lantern(Wall[u, 320, 50], size: 1.6);
            // The bracket is 24 high and starts at 296, so its top meets the lantern at 320.
            room.Turned(Wall[u, 296, 50], "2,0 5,14 15,24", Brass);
        }
    }

    static void Map(Indoors room, Plane on)
    {
        var s = room.Sketch;
        room.Box(on, (-246, 246), (-206, 206), (-8, 0), Walnut);
        room.Wire(room.Path(on, Oblong(-234, 234, -194, 194)), on.Origin, 8, Brass);
        // The map draws in its own flat coordinates around the board's centre. The clip is one
        // unit inside its 460 by 380 sheet, and the glow on top stays clear up to half its radius,
        // then browns towards the edges.
        room.Stand(on.Origin, _ => s.Within("M-229-189H229V189H-229Z", () =>
        {
            Orielle(s);
            s.Fill("M-229-189H229V189H-229Z", s.Glow(0, 0, 300, "0.5 #a86848 0", "1 #784058 0.6"));
        }));
        room.Sword(on.Moved(120, 256, 4).Tilted(106), 220);
        room.Sword(on.Moved(-120, 256, 4).Tilted(-106), 220);
        GoldStar(s, room.See(on[0, 218]), 30);
    }

    /// <summary>The valley on parchment, 460 by 380, with the way through its eight places.</summary>
    static void Orielle(Sketch s)
    {
        const string Sepia = "#8a5848", Way = "-150,110 -70,126 10,92 -50,30 -130,-20 -60,-84 50,-50 130,10 160,-70 120,-128";
        // The coast and the round patch draw from the same seeded generator, coast first. Changing
        // the coast's calls on it would also reshape the patch.
        var random = new Random(5);
        var land = Polygon(Rugged(random, 0.2, 3, (-196, 130), (-170, 30), (-200, -60), (-110, -150), (10, -120),
            (120, -166), (200, -100), (180, 40), (110, 80), (70, 150), (-80, 160), (-196, 130)));
        s.Fill("M-230-190H230V190H-230Z", "#a8c8c8");
        // Strokes straddle the coast and the land goes on last, covering their inner halves. What
        // is left outside is 10 units of pale shallows and 2 of sepia line.
        s.Line(land, "#c8e0d4", 20);
        s.Line(land, Sepia, 4);
        s.Again(land, "#fbe6b8");
        s.Fill(Billow(random, 96, -4, 62, 40), "#f4c888");
        s.Fill(Curve.Closed("-150,84 -120,62 -84,76 -92,104 -128,104"), "#78b4d0");
        s.Line(Curve.Open("-50,-70 -84,-20 -76,24 -108,66"), "#78b4d0", 4);
        foreach (var (x, y) in ((int, int)[])
            [(-130, -70), (-96, -100), (-100, -56), (-20, -76), (14, -88), (-156, -40), (80, -104)])
        {
            s.Fill($"M{x - 20} {y + 12}L{x} {y - 20}L{x + 20} {y + 12}Z", "#fff6e0");
            s.Fill($"M{x + 3} {y + 12}L{x} {y - 20}L{x + 20} {y + 12}Z", "#b89080");
            s.Line($"M{x - 20} {y + 12}L{x} {y - 20}L{x + 20} {y + 12}", Sepia, 2);
        }
        foreach (var (x, y) in ((int, int)[])
            [(-20, 56), (6, 44), (30, 62), (52, 48), (-30, 138), (-4, 130), (24, 134), (48, 118)])
            Pine(s, x, y, 0.2, "#8cb878", "#68986c");
        // Each wave is one curve of 10 units followed by two t commands, which mirror the last
        // bend. It goes up, down and up again over 30 units.
        s.Line(Many(["-210 -140", "-180 -164", "-40 -164", "196 60", "96 168", "-220 60"],
            at => $"M{at}q5-6 10 0t10 0t10 0"), "#6898a8", 2);
        s.Line(Curve.Open(Way), Red, 3.6);
        // Eight flags stand at even fractions of the way, from 0 to 1, so both ends get one.
        // Dividing by 7.0 matters: with whole numbers all but the last would fall on the start.
        // The first four flags are blue, the rest red.
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = Curve.Along(Way, i / 7.0);
            s.Oval(x, y, 7, 7, Sepia);
            s.Line($"M{N(x)} {N(y)}v-28", Sepia, 2.4);
            s.Fill($"M{N(x)} {N(y - 29)}l21 7-21 8Z", i < 4 ? "#4a66d0" : Red);
        }
        // An arc that ends where it starts is not drawn, so this one stops 0.1 short of a full
        // circle. Its centre is (168, 132), where the star goes.
        s.Line("M168 100a32 32 0 1 0 .1 0", Sepia, 2);
        GoldStar(s, (168, 132), 44, 2, 4);
    }

    /// <summary>
    /// The haze is placed in picture units, so it is multiplied by room.Scale to shrink with
    /// distance as the stone does. The profile ends at height 30, times size, and whatever stands
    /// on the plinth must start there.
    /// </summary>
    static void Plinth(Indoors room, Point3 foot, string colour, double size = 1)
    {
        var (x, y) = room.See(foot);
        room.Sketch.Haze(x, y + 70 * room.Scale(foot) * size, 44 * room.Scale(foot) * size,
            130 * room.Scale(foot) * size, colour, 0.5);
        room.Shadow(foot + (8, 0, -6), 46 * size, strength: 0.8);
        room.Turned(foot, "45,0 45,12! 38,14! 38,21! 32,23! 31,30", colour, size: size);
    }

    /// <summary>The right half of a piece that stands on its plinth.</summary>
    static void Piece(Indoors room, Point3 foot, string colour, double size, params string[] halves)
    {
        Plinth(room, foot, colour, size);
        room.Stand(foot + (0, 30 * size, 0), contour =>
        {
            // Each half runs from the axis down or round and back to the axis, with up as negative
            // y, and later halves cover earlier ones. The tones are taken 100 above the foot, so
            // the light is that of the body and not of the floor.
            var pieces = new Pieces(room.Tones(colour, foot + (0, 100, 0)));
            foreach (var half in halves)
                pieces.Even(half, 8);
            pieces.Draw(room.Sketch, contour);
        }, size);
    }

    static void Pawn(Indoors room, Point3 foot, string colour) => Piece(room, foot, colour, 0.72,
        "0,-76! 12,-76! 15,-36 29,0! 0,10", "0,-86 26,-78 0,-66", "0,-130 24,-106 0,-80");

    static void Rook(Indoors room, Point3 foot, string colour) => Piece(room, foot, colour, 1,
        "0,-130! 22,-130! 23,-50 30,0! 0,7", "0,-176! 8,-176! 8,-162! 18,-162! 18,-176! 35,-176! 33,-134! 0,-124");

    static void Queen(Indoors room, Point3 foot, string colour)
    {
        Piece(room, foot, colour, 1, "0,-150! 11,-150! 14,-70 30,0! 0,9", "0,-156 30,-148 0,-138",
            "0,-222! 9,-196! 20,-218! 23,-194! 36,-210! 24,-182 16,-158! 0,-153");
        // The crown's points reach 30 + 222 = 252 above the floor, and the star sits 14 higher.
        // The figure holds only for a piece of size 1.
        GoldStar(room.Sketch, room.See(foot + (0, 266, 0)), 16);
    }

    static void Knight(Indoors room, Point3 foot, string colour)
    {
        Plinth(room, foot, colour);
        room.Stand(foot + (0, 30, 0), contour =>
        {
            var s = room.Sketch;
            // The brass mane is a separate shape painted first, so that the head and neck cover
            // its inner edge.
            new Pieces(room.Tones(Brass, foot + (0, 150, 0)))
                .Shape("0,-168! -26,-166! -24,-156! -46,-142! -38,-134! -56,-110! -46,-104! " +
                "-58,-76! -46,-74! -52,-42! -40,-44! -38,-14! 0,-40!", 4).Draw(s, contour);
            new Pieces(room.Tones(colour, foot + (60, 150, 0)))
                .Shape("-30,0! -36,-60 -30,-118 -8,-152! -6,-180! 10,-158! 30,-146 48,-118 " +
                "66,-100 60,-82 44,-82 30,-94 12,-96! 16,-70 34,-36 30,0! 0,10", 8)
                .Shadow("12,-98! -2,-112! 0,-84 18,-64!").Folds("62,-88,1 52,-92,2 44,-98,0", "-4,-126,0 0,-106,2 14,-96,1")
                .Border("26,-90 44,-126", 3, Ramp.Of(Red)).Draw(s, contour);
            s.Fill(Leaf((15, -136), 14, 30), Ink);
            s.Oval(57, -101, 2, 2.6, Ink);
        });
    }

    static void WarTable(Indoors room, Plane on)
    {
        var top = room.Table(on, 150, 104, Walnut);
        // Map, route and counters are all measured on the sheet, so they shift and turn with it.
        // The roll at -54 lies along the sheet's left edge at -52.
        var sheet = top.Moved(-14, -8).Tilted(8);
        room.Flat(sheet, Oblong(-52, 44, -36, 32), Paper, 1);
        room.Sketch.Fill(room.Path(sheet, Curve.Closed("-44,-20 -36,16 -8,24 6,6 34,18 36,-14 8,-28 -16,-14")), "#98b878", 0.7);
        room.Sketch.Line(room.Path(sheet, Curve.Open("-34,-14 -20,8 2,-8 24,4")), Red, 2.6);
        room.Tube(sheet[-54, -38, 3], sheet[-54, 34, 3], 3.4, Paper);
        room.Aide(room.Pile(top[12, 40], 2, 4), "quoth", 40);
        room.Lantern(top[-46, 40], size: 0.9);
        foreach (var (u, v, colour) in ((int, int, string)[])
            [(-20, 8, "#5a78e0"), (24, 4, Red), (10, -16, Red), (-34, -14, "#5a78e0")])
        {
            room.Turned(sheet[u, v], "4.4,0 2.4,3 1.4,10", colour);
            room.Ball(sheet[u, v, 11], 3, colour);
        }
    }

    /// <summary>
    /// With side 1 the origin is the left edge, with -1 it is the right edge and the shape is
    /// turned over. Only the left gets the long curtain, painted first so that the swag covers its
    /// top. Shapes begin at -30, beyond the edge, to keep their outline out of sight.
    /// </summary>
    static void Drape(Sketch s, int side) => s.At(side > 0 ? 0 : Width, 0, side, () =>
    {
        var velvet = new Ramp("#8878d8", "#3c3890", "#2a286c", "#1c1a50");
        if (side > 0)
            new Pieces(velvet).Shape("-30,-30! 170,-30! 120,160 60,320 14,410! 36,520 30,680! -30,700!", 14)
                .Folds("120,0,0 80,190,9 10,400,2", "60,0,0 40,200,10 0,390,2", "6,420,2 14,540,7 6,680,0")
                .Border("-20,420 30,402", 14, Palette.Metal).Draw(s);
        new Pieces(velvet).Shape("-30,-30! 380,-30! 366,16! 280,62 140,84 -30,50!", 12)
            .Folds("350,6,0 190,52,8 -20,26,0", "300,0,0 170,22,7 20,4,0")
            .Border("366,14 280,60 140,82 -30,48", 7, Ramp.Of("#c89850")).Draw(s);
    });
}
