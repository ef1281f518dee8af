/*
 * Paints the terrace in layers, each shape covering those before it. Draw goes from far to near:
 * valley and sky, then floor, balustrade, house wall and furniture, then the blossoms in front.
 * Sky and blossoms are placed in picture coordinates, the rest in room coordinates that room
 * projects. The two flags choose the sky, the lamps and the colours. Floor, shadows and balustrade
 * share one circle round Centre, so its angles and radii have to agree between methods.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>The best view in the house: a round terrace over the valley, under a sky with holes in it.</summary>
/// <param name="starsHome">The night on which the story ends, when the holes are filled.</param>
sealed class Balcony(Sketch s, bool day, bool starsHome = false)
{
    /// <summary>
    /// Radius and Rail are lengths, but Post is an angle in degrees, to be passed to Edge.
    /// </summary>
    const double Radius = 330, Rail = 96, Post = 66;
    const string Stone = "#f0e4ec";

    static readonly Point3 Centre = (-90, 0, 290), Table = (-96, 0, 384);
    static readonly Plane House = Plane.Upright(-186, 560, 52);

    /// <summary>
    /// Points are joined in the order given, and their index matters: MissingStars turns the odd
    /// ones into holes and FullSky draws the odd ones larger. The third point of the second figure
    /// must equal Kept, or FullSky would draw that star twice.
    /// </summary>
    static readonly Spot[][] Constellations =
        [[(232, 236), (290, 176), (366, 196), (420, 120), (478, 84)], [(500, 330), (566, 312), (626, 346), (676, 286)]];

    /// <summary>Serin's own place in the sky, to be seen beside her when she stands here.</summary>
    static readonly Spot Kept = (626, 346);

    readonly Indoors room = new(s, vanish: 370, horizon: 500, eye: 200)
    {
        Shade = day ? "#f0eaf6" : "#7c7cc8",
        Air = day ? ("#e4f0fc", 420, 2400) : ("#7a70c8", 420, 2200),
    };

    /// <summary>
    /// Furniture is drawn by falling depth: plant at z 566, tripod at 410, table at 384, plant at
    /// 250. A new piece belongs where its own z falls in that row.
    /// </summary>
    public void Draw()
    {
        Valley.Draw(s, day, 490, day ? (240, 40) : (566, 190), 44);
        Valley.Village(s, day, 490);
        // starsHome is tested first, so it brings the full sky even when day is set.
        if (starsHome) FullSky();
        else if (!day) MissingStars();
        s.Nearer();
        room.Lights.AddRange(day ? [((40, 200, 420), "#fff0c8", 400, 0.14)]
            : [(Table + (0, 100, -10), "#ffb868", 170, 0.95), (House[-90, 150, 50], "#ffb060", 230, 0.9),
                ((90, 120, 300), "#8f9cff", 160, 0.4), (Edge(Post) + (-10, 140, -20), "#ffb868", 140, 0.8)]);
        Terrace();
        Balustrade();
        Wall();
        room.Plant((-44, 0, 566), 1, seed: 4, flowers: "#f58ab8");
        room.Tripod((112, 0, 410), 126, (-70, 84, 60), 9.5);
        WritingTable();
        room.Plant((116, 0, 250), 0.9, "#6f86d0", 2, "#fff0f8");
        room.Vignette(400, 480, day ? 0.2 : 0.5, Gloom(day));
        s.Nearer();
        Wisteria();
    }

    static Point3 Edge(double degrees, double radius = Radius)
    {
        var (x, z) = OnCircle(Centre.X, Centre.Z, radius, degrees);
        return (x, 0, z);
    }

    /// <summary>Constellations with a hole wherever a star was lent.</summary>
    void MissingStars()
    {
        foreach (var figure in Constellations)
        {
            s.Line(Polyline(figure), "#c8d0ff", 1.2, 0.35);
            foreach (var (i, (x, y)) in figure.Index())
                if (i % 2 == 0) s.Spark(x, y, 9);
                else Hole(x, y);
        }
    }

    void FullSky()
    {
        StarRiver(s, (120, 400), (700, 20), 120, "#8fa4ff", "#fff0e0", 5);
        Stars(s, 60, 420, 400);
        Spot[][] lesser = [[(604, 112), (650, 140), (690, 196), (660, 232)], [(168, 330), (196, 286), (250, 310), (322, 270)]];
        foreach (var figure in Constellations.Concat(lesser))
        {
            s.Line(Polyline(figure), "#ffe9b0", 1.4, 0.55);
            // Index runs before Where, so leaving out Kept does not renumber the stars after it
            // and their sizes stay put.
            foreach (var (i, star) in figure.Index().Where(star => star.Item != Kept))
            {
                s.Light(star.X, star.Y, 34 + i % 2 * 24, "#ffe9b0", 0.55);
                s.Spark(star.X, star.Y, 11 + i % 2 * 10);
            }
        }
        s.Light(Kept.X, Kept.Y, 64, "#9ff5d8", 0.5);
        s.Line(Polygon(StarPoints(Kept.X, Kept.Y, 24, 4, 0.36)), "#e4fff4", 2.4);
        foreach (var (x, y, length) in ((double, double, double)[])[(214, 356, 70), (452, 252, 130), (524, 372, 60)])
            Homecoming(x, y, length);
    }

    /// <summary>A late star, still on its way up from the valley.</summary>
    void Homecoming(double x, double y, double length)
    {
        // The tail hangs below the star and leans left, thinning from 5 to 0. From (452, 252) with
        // length 130 it ends near (421, 382), just where the gradient has faded out.
        s.Fill(Curve.Strand($"{x},{y},5 {x - length * 0.06:0},{y + length * 0.5:0},3 {x - length * 0.24:0},{y + length},0"),
            s.Gradient(0, y, 0, y + length, "0 #fff8e0", "1 #fff8e0 0"));
        s.Light(x, y, 30, "#ffe9b0", 0.6);
        s.Spark(x, y, 11);
    }

    void Hole(double x, double y)
    {
        s.Light(x, y, 36, "#b8c0ff", 0.3);
        var star = Polygon(StarPoints(x, y, 16, 4, 0.4));
        s.Line(star, "#dfe4ff", 3.6, 0.9);
        // Filling after the stroke hides its inner half, which leaves a bright rim round a dark
        // star.
        s.Fill(star, "#34388c");
    }

    void Terrace()
    {
        var floor = Plane.Level();
        string Ring(double radius) => room.Line(floor, Arc(Centre.X, Centre.Z, radius, -40, 220));
        room.Surface(floor, [.. Arc(Centre.X, Centre.Z, Radius + 16, -22, 202)], "#ecd4c8", () =>
        {
            var (random, flags) = (new Random(2), new List<string>());
            // Rings start at radius 90, 138, 186, 234 and 282, and the last ends exactly at
            // Radius. The step in degrees shrinks as the radius grows (about 47 at 90, 15 at 282),
            // so flags keep the same inner length of some 73 units. The random start staggers the
            // joints. Mottle goes on with the same generator, so an extra draw here changes its
            // result too.
            for (var radius = 90; radius < Radius; radius += 48)
                for (double step = 4200.0 / radius, from = -90 + random.Between(0, step); from < 200; from += step)
                    flags.Add(room.Path(floor, [.. Arc(Centre.X, Centre.Z, radius, from, from + step, 4),
                        .. Arc(Centre.X, Centre.Z, radius + 48, from + step, from, 4)]));
            room.Mottle(flags, random, 0.26);
            s.Line(Ring(282), room.Tone(Enamel, Centre), 9, 0.4);
            room.Flat(floor, Arc(Centre.X, Centre.Z, 88), "#8890d4", 0.3);
            room.Flat(floor, StarPoints(Centre.X, Centre.Z, 82, 8, 0.4), "#f4dca8", 0.3);
            // The shadows of the balusters and of their rail.
            var fall = new Point3(day ? 40 : -44, 0, -120);
            // Each baluster throws a strip from its foot to foot + fall, and the rail's shadow is
            // the band from there to 1.2 times fall. One single fill holds them all, so the places
            // where they meet do not turn darker.
            s.Fill(Many(Balusters, a =>
                room.Path(Edge(a - 0.8), Edge(a + 0.8), Edge(a + 1) + fall, Edge(a - 1) + fall))
                + room.Path([.. Balusters.Select(a => Edge(a) + fall), .. Balusters.Reverse().Select(a => Edge(a) + fall * 1.2)]),
                "#3a3490", 0.22);
        });
    }

    /// <summary>
    /// Angles fall from 112 to 15.4 in steps of 4.6. The shadows in Terrace and the balusters
    /// themselves both read this list, so they stay matched.
    /// </summary>
    static IEnumerable<double> Balusters => Enumerable.Range(0, 22).Select(i => 112 - i * 4.6);

    void Balustrade()
    {
        (double, double)[] Band(double wide) =>
            [.. Arc(Centre.X, Centre.Z, Radius + wide, 8, 116, 24), .. Arc(Centre.X, Centre.Z, Radius - wide, 116, 8, 24)];
        room.Prism(Plane.Level(), Band(12), (0, 11), Stone);
        // A baluster rises from 11 to 87 and the rail starts at 86, so no gap shows. The one at 66
        // degrees stands inside the corner post, which is drawn later and covers it.
        foreach (var angle in Balusters.Where(angle => room.See(Edge(angle)).X is > 100 and < 740))
            room.Turned(Edge(angle) + (0, 11, 0), "6,0 4.5,7 8.5,24 4,52 4,66 6.5,76", Stone);
        room.Prism(Plane.Level(), Band(13), (Rail - 10, Rail), Stone);
        var post = Plane.Upright(Edge(Post).X, Edge(Post).Z, -30);
        room.Box(post, (-17, 17), (0, Rail + 6), (-17, 17), Stone);
        room.Panel(post.Moved(0, 0, 17), -10, 10, 16, Rail - 8);
        room.Box(post, (-21, 21), (Rail + 6, Rail + 14), (-21, 21), Stone);
        room.Lantern(post[0, Rail + 14], !day, size: 1.3);
        room.Ivy(post[-20, Rail + 8, 22], 70, 3);
        foreach (var angle in (double[])[94, 98])
            room.Ivy(Edge(angle, Radius - 14) + (0, Rail + 2, 0), angle * 7 % 50 + 34, (int)angle);
    }

    void Wall()
    {
        var door = Archway(-150, -40, 0, 250);
        room.Stones(House, (-300, 20), (0, 640), "#ecd8cc", 30);
        // Corner stones alternate: rows at 0, 80, 160 begin at -14, those between at 0. A height
        // of 39 in steps of 40 leaves a thin joint.
        for (var v = 0; v < 640; v += 40)
            room.Box(House, (v % 80 == 0 ? -14 : 0, 22), (v, v + 39), (-20, 3), Stone);
        room.Prism(House, Archway(-164, -26, 0, 264), (0, 5), Stone);
        var glass = House.Moved(0, 0, 5);
        s.Fill(room.Path(glass, door), s.Down(400, 820, day ? "0 #7f9cd8" : "0 #ffc068", day ? "1 #d4e8f8" : "1 #fff2c4"));
        room.Wire(room.Path(glass, door) + room.Line(glass, (-95, 0), (-95, 250)) + Many(Enumerable.Range(1, 4),
            i => room.Line(glass, (-150, i * 49), (-40, i * 49))), glass.Origin, 4, "#4f8f96");
        // What follows is lamplight through the door, so anything for both day and night must come
        // before this.
        if (day) return;
        room.Glow(glass[-90, 130], 150, Flame, 0.4);
        room.Shaft(glass, -150, -40, 0, 230, (1.1, -1, -0.55), Flame, 0.26, 2, 4);
    }

    /// <summary>Where Serin writes to herself.</summary>
    void WritingTable()
    {
        // The table top is turned from 68 to 72, and top lies at that same 72; change them
        // together or the things on it will float or sink.
        var (stool, top) = (Table + (56, 0, -36), Plane.Floor(Table + (0, 72, 0)));
        room.Shadow(Table, 46);
        foreach (var side in (int[])[-1, 1])
            room.Wire(room.Path(Plane.Upright(Table.X, Table.Z), Curve.Open(
                $"{side * 24},6 {side * 30},2 {side * 24},-2 {side * 6},22 {side * 5},44 {side * 22},68")), Table, 2.6, Iron);
        room.Turned(Table + (0, 68, 0), "42,0 43,4", "#5fa0a4");
        room.Lantern(top[-18, 16], !day, size: 0.95);
        room.Teapot(top[18, 18], size: 0.9);
        room.Letter(top, -4, -18, 14, closed: false);
        room.Cup(top[26, -10]);
        room.Shadow(stool, 22);
        foreach (var leg in (Point3[])[(0, 0, 15), (-16, 0, -8), (15, 0, -10)])
            room.Tube(stool + leg, stool + leg * 0.6 + (0, 40, 0), 1.4, Iron);
        room.Turned(stool + (0, 38, 0), "16,0 19,4 16,9", "#e0709a");
    }

    void Wisteria()
    {
        var (random, at) = (new Random(8), room.Behind(100, 100, 300));
        var (leaves, petals) = (room.Tones(Leaves, at), room.Tones(day ? "#c0a0f4" : "#e0c4ff", at));
        // Each cluster is built from its tip upwards, in rows 15 units apart, so that upper petals
        // overlap lower ones. Towards the tip the rows narrow, the petals shrink from about 30 to
        // 16 and the colour moves to the shade. The foliage comes last and hides where the
        // clusters begin.
        foreach (var (x, y, length) in ((double, double, double)[])[(24, 150, 190), (84, 130, 130), (140, 90, 170),
            (206, 60, 110), (268, 30, 120), (330, 10, 70)])
            for (var down = 1.0; down > 0; down -= 15 / length)
            {
                var row = Many(Enumerable.Range(-1, 3), side => Leaf(
                    (x + side * 9 * (1 - down) + random.Between(-3, 3), y + down * length + random.Between(-6, 6)),
                    30 - down * 14, 90 - side * random.Between(20, 60) * (1.2 - down), 0.62));
                s.Line(row, petals.Line, 2.6);
                s.Fill(row, Mix(petals.Light, petals.Shade, down * 0.9 + random.Between(-0.15, 0.15)));
            }
        foreach (var (i, (x, y)) in ((Spot[])[(300, -14), (200, 16), (10, 110), (100, 56), (10, 10)]).Index())
            Foliage(s, x, y, 84, 52, leaves, i + 1, 5, 20);
    }
}
