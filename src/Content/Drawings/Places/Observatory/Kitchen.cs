/*
 * Paints one kitchen picture, by day or by night, from things placed in room units: x to the side,
 * height upwards from the floor at 0, and depth away from the viewer. Draw is the way in and calls
 * the other methods from the valley and the far wall to the herbs in front. That order is the
 * depth test, since later paint covers earlier. The methods share the sketch and `room`, which
 * turns room positions into picture positions and holds the lights that Draw adds before the
 * walls.
 */
using static Nivra.Content.Indoors;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>A range that never goes out, copper on the wall, and pancakes on the table.</summary>
sealed class Kitchen(Sketch s, bool day)
{
    const double Far = 560, East = 190, Ceiling = 372;
    const string Copper = "#e8885a", Paint = "#6fa8a0", Brick = "#d88468";

    /// <summary>
    /// Chimney stands 70 in front of the far wall, at depth 490. Hearth gives its brick box the
    /// same depth of 70, so the two numbers must change together.
    /// </summary>
    static readonly Plane Back = Plane.Back(Far), Right = Plane.Side(East), Chimney = Plane.Back(Far - 70);
    /// <summary>
    /// Bounds on the far wall. The hole in the wall, the window frame and the shaft of light read
    /// them, so a change here moves the three together.
    /// </summary>
    static readonly (double Left, double Right, double Foot, double Top) Glass = (6, 136, 112, 310);

    readonly Indoors room = new(s, vanish: 400, horizon: 520, eye: 155)
    {
        Shade = day ? "#e4d8e2" : "#7068b0",
        Air = day ? ("#fdecd4", 340, 1900) : ("#5a4c9c", 340, 1800),
    };

    public void Draw()
    {
        Valley.Glimpse(s, day, 510, (536, 372), 18);
        s.Nearer();
        room.Lights.AddRange(day ? [((50, 160, 440), "#fff0c8", 330, 0.34), ((-130, 50, 440), "#ff9a4a", 130, 0.3)]
            : [((-130, 70, 430), "#ff9c50", 230, 1.15), ((50, 150, 270), "#ffc078", 170, 0.95)]);
        // The valley is already painted, so the wall has to leave the arch free for it to show.
        room.Around([Back[Archway(Glass.Left, Glass.Right, Glass.Foot, Glass.Top)]], Walls);
        room.Tiles(Plane.Level(), (-300, East), (150, Far), "#f0d4b4", 35, "#c06c58");
        Window();
        Counter();
        Dresser();
        Hearth();
        Range();
        Beams();
        // The direction leans left, down and towards the viewer. Light from the top of the glass,
        // 310 up, falls 310 to reach the floor, so it lands 155 further left and at depth 560 -
        // 294.5 = 265.5. Painted here, it lies over the hearth but under the sack and the table.
        room.Shaft(Back, Glass.Left, Glass.Right, Glass.Foot, Glass.Top, (-0.5, -1, -0.95), day ? "#fff2c4" : "#b4c4ff",
            day ? 0.38 : 0.14);
        Provisions();
        Table();
        room.Vignette(360, 600, day ? 0.3 : 0.55, Gloom(day));
        s.Nearer();
        room.Herbs(44, 130, "#5fa070");
        room.Herbs(124, 70, "#a080d8");
        room.Herbs(470, 40, "#8fb060");
        room.Herbs(544, 76, "#4f9884");
        room.Lantern(room.Behind(640, 290, 260), !day, 200, 0.9);
    }

    void Walls()
    {
        room.Surface(Back, Oblong(-300, East, 0, Ceiling), "#fbe4c4");
        // The band of tiles begins at 88, the height of the worktop in Counter, and is painted
        // over the plain wall.
        room.Tiles(Back, (-40, East), (88, 148), "#f4f4ff", 15, "#7fa4e0");
        room.Surface(Right, Oblong(300, Far, 0, Ceiling), "#e8c8ac");
        room.Planks(Plane.Level(Ceiling), (-300, East), (280, Far), "#a87860", 30);
    }

    void Window()
    {
        room.Window(Back, Glass.Left, Glass.Right, Glass.Foot, Glass.Top, Paint);
        room.Plant(Back[112, Glass.Foot, 8], 0.5, seed: 3, flowers: "#f5707a");
        // The curtain is measured in picture units, so two points on the wall are projected first.
        // The 76 and 80 added afterwards do not shrink with depth as room sizes do. The rod comes
        // last, to cross in front of the cloth.
        var (from, to) = (room.See(Back[-14, 322]), room.See(Back[-4, 200]));
        room.Curtain(from.X, from.X + 76, from.Y, to, to.Y + 80, room.Tones("#f59aa4", Back[0, 240]), 3);
        room.Tube(Back[-24, 322, 6], Back[160, 322, 6], 2, Brass);
    }

    void Counter()
    {
        // Moved out by 56, the depth of the cupboard box, so that doors and knobs lie on its
        // front.
        var front = Back.Moved(0, 0, 56);
        room.Pool(Plane.Level().Moved(70, Far - 56), 190, Ink, 0.5, 50);
        room.Box(Back, (-40, East), (0, 82), (0, 56), Paint);
        // Doors start at -34, 20, 74 and 128. The loop stops 40 short of the corner because a
        // fifth, at 182, would reach 229 and pass the wall at 190.
        for (var u = -34; u < East - 40; u += 54)
        {
            room.Panel(front, u + 3, u + 47, 10, 56);
            room.Panel(front, u + 3, u + 47, 62, 77);
            room.Ball(front[u + 25, 69, 2], 2.2, Brass);
        }
        room.Box(Back, (-42, East), (82, 88), (0, 60), "#d8a470");
        room.Turned(Back[-8, 88, 30], "7,0 10,10 6,22 8,28", "#6f8fd8", "#2c2c68");
        room.Turned(Back[58, 88, 34], "9,0 18,7 21,15", China, "#f8dc9c");
        // The handle starts at height 102, just below the bowl's rim at 88 + 15 = 103, so it seems
        // to rest inside.
        room.Tube(Back[62, 102, 34], Back[80, 120, 34], 1.1, Oak);
    }

    void Dresser()
    {
        string[] jams = ["#e0506a", "#f0b040", "#7d58c8", "#6fb878", China];
        // Index supplies the row number beside each shelf height. Stepping the colour by two per
        // row keeps jars above one another different: the rows begin with colours 0, 2 and 4, and
        // the remainder wraps 5 back to 0.
        foreach (var (row, v) in ((double[])[268, 216, 164]).Index())
        {
            for (var i = 0; i < 4; i++)
            {
                // Each jar stands 34 nearer than the last, from 526 to 424, so a nearer one may
                // overlap its neighbour. The paper lid sits at v + 17, where the jar's outline
                // ends.
                room.Turned(Right[Far - 34 - i * 34, v, 16], "7,0 8,12 6,17", jams[(i + row * 2) % 5]);
                room.Turned(Right[Far - 34 - i * 34, v + 17, 16], "7,0 7,4", Paper);
            }
            room.Box(Right, (400, Far - 10), (v - 4, v), (0, 26), Oak);
        }
    }

    /// <summary>
    /// The mouth is two straight sides and an arc. With centre (-134, 96) and radius 102, the arc
    /// at 45 degrees is at about (-62, 168) and at 135 degrees at about (-206, 168), right above
    /// the two foot points. Moving a side therefore means changing the arc too.
    /// </summary>
    void Hearth()
    {
        (double, double)[] mouth = [(-206, 0), (-62, 0), .. Arc(-134, 96, 102, 45, 135, 12)];
        room.Box(Back, (-232, -40), (0, 214), (0, 70), Brick);
        room.Stones(Chimney, (-232, -40), (0, 214), Brick, 11);
        // An opening 60 deep from the chimney at 490 ends at 550, and that is where the tiles lie,
        // 10 in front of the far wall.
        room.Opening(Chimney, mouth, 60, "#8a4c50",
            () => room.Tiles(Back.Moved(0, 0, 10), (-240, -50), (0, 210), "#fbe8dc", 14, "#7f94dc"));
        // Eleven stones of 8.2 degrees at steps of 8.6 leave joints of 0.4 and run from 43 to
        // 137.2, a little beyond the mouth. The outer arc is walked backwards so that each outline
        // closes without crossing itself.
        foreach (var angle in Enumerable.Range(0, 11).Select(i => 43 + i * 8.6))
            room.Flat(Chimney, [.. Arc(-134, 96, 102, angle, angle + 8.2, 1), .. Arc(-134, 96, 118, angle + 8.2, angle, 1)],
                "#f0d0b0");
        room.Prism(Back, [(-226, 226), (-46, 226), (-74, Ceiling), (-198, Ceiling)], (0, 62), "#fff0dc");
        room.Tube(Chimney[-200, 330, -4], Chimney[-72, 330, -4], 1.4, Brass);
        // Lowering each centre by its radius lines up the rims at height 300. Pan's handle reaches
        // radius + 30 above the centre, so it ends on the rod at 330 whatever the size.
        foreach (var (u, radius) in ((double, double)[])[(-176, 17), (-134, 22), (-94, 14)])
            Pan(Chimney.Moved(u, 300 - radius, -4), radius);
        room.Box(Back, (-240, -32), (214, 226), (0, 82), Walnut);
        room.Candle(Chimney[-52, 226, 6], !day);
    }

    /// <summary>
    /// The centre of the pan is the plane's origin. The handle goes first so the disc hides its
    /// lower half, and the smaller, shifted disc leaves a dark rim showing.
    /// </summary>
    void Pan(Plane on, double radius)
    {
        room.Flat(on, Oblong(-2, 2, 0, radius + 30), Iron, 1);
        room.Flat(on, Arc(0, 0, radius, steps: 28), Ramp.Of(Copper).Shade, 1.2);
        room.Flat(on, Arc(-1, 1, radius * 0.8, steps: 28), Copper, 0);
        s.Line(room.Line(on, Arc(-1, 1, radius * 0.6, 100, 170, 6)), "#fff0dc", 2.6, 0.7);
    }

    void Range()
    {
        // Front and plate repeat the stove's box: its face is 22 before the chimney and its top is
        // at 88. Resize the box and these must follow, or the fire, the rail and the pots float.
        var (front, plate) = (Chimney.Moved(0, 0, 22), Chimney.Top(88));
        room.Shadow(front[-134, 0], 80, 40);
        room.Box(Chimney, (-196, -72), (4, 80), (-40, 22), Iron);
        room.Box(Chimney, (-200, -68), (80, 88), (-40, 26), "#464a74");
        room.Panel(front, -118, -80, 14, 68);
        room.Ball(front[-110, 44, 2], 3, Brass);
        Fire(front.Moved(-158, 16));
        room.Tube(front[-196, 74, 8], front[-72, 74, 8], 1.4, Brass);
        // It lies 10 out from the front, 2 beyond the rail at 8, so it is painted after the rail.
        room.Flat(front.Moved(0, 0, 10), [(-104, 36), (-82, 38), (-84, 76), (-103, 76)], China, 1);
        s.Line(room.Line(front.Moved(0, 0, 10), (-103, 43), (-83, 45)), "#e0607a", 4);
        room.Turned(plate[-160, 0], "18,0 22,10 22,28! 24,30", Copper, "#f8c878");
        room.Steam(plate[-160, 0, 32], 56);
        room.Teapot(plate[-104, -6], "#6f8fd8", 1.4);
        room.Pool(Plane.Floor(front[-150, 0, 60]), 90, "#ffb060", day ? 0.3 : 0.55);
    }

    /// <summary>
    /// Coordinates are local, with the origin at the middle of the door's foot. Dark opening,
    /// orange flame and paler core are stacked in that order, and bars and frame follow so that the
    /// fire stays behind them.
    /// </summary>
    void Fire(Plane on)
    {
        var door = Archway(-26, 26, 0, 52);
        s.Fill(room.Path(on, door), "#7a2c3c");
        s.Fill(room.Path(on, Curve.Closed("-22,1! -23,16 -16,32! -10,22 0,45! 8,26 16,36! 23,16 22,1!")), "#ff8a3c");
        s.Fill(room.Path(on, Curve.Closed("-14,1! -12,18! -6,12 1,29! 6,14 12,18! 14,1!")), "#ffe9a0");
        room.Wire(Many([-13, 0, 13], u => room.Line(on, (u, 0), (u, 16)))
            + room.Line(on, (-26, 16), (26, 16)), on.Origin, 1.4, Iron);
        room.Wire(room.Path(on, door), on.Origin, 3, Brass);
        room.Glow(on[0, 20], 90, "#ffa850", day ? 0.35 : 0.6);
    }

    void Beams()
    {
        // The farther beam comes first, so the nearer one can cover it.
        foreach (var z in (double[])[478, 390])
            room.Box((-300, East), (Ceiling - 22, Ceiling), (z, z + 16), Walnut);
    }

    void Provisions()
    {
        Point3 sack = (-168, 0, 372), basket = (-122, 0, 318);
        room.Shadow(sack, 36);
        // Inside a soft shape, up is negative, the reverse of heights in the room.
        room.Soft(sack, "#e4c8a0", cloth => cloth.Shape("-40,-210! -66,-270! -20,-258 10,-280! 56,-262! 34,-210!", 8)
            .Shape("-36,-214! 30,-214! 90,-140 110,-40 86,4 0,12 -90,4 -110,-50 -88,-146", 18)
            .Folds("-20,-206,0 -44,-160,4 -50,-120,0", "14,-206,0 36,-170,4 44,-130,0")
            .Border("-44,-208 0,-202 40,-208", 9, room.Tones(Walnut, sack)).Light(Polygon(StarPoints(-4, -80, 38, 4, 0.4))));
        room.Shadow(basket, 28);
        room.Turned(basket, "17,0 22,8! 24,16! 25,24", "#d0985c", "#5a3448");
        // These are offsets from the basket's foot, and the last apple lies on the floor beside
        // it. Depth 0 also picks the one yellow apple, so moving another to depth 0 would change
        // its colour.
        foreach (var apple in (Point3[])[(-11, 27, 8), (9, 28, 9), (-1, 32, 0), (-13, 26, -8), (13, 26, -6), (0, 25, -13),
            (36, 5, -14)])
            room.Ball(basket + apple, 6, apple.Z == 0 ? "#f0c050" : "#e85a60");
    }

    void Table()
    {
        var top = room.Table(Plane.Upright(62, 262, -8), 140, 100, "#d09a66");
        // Raised by 0.3 to lie on the wood rather than in it. The front hang is a separate upright
        // piece from 76 down to 52, which agrees with the drop of 24 in the outline below.
        var cloth = top.Moved(0, 0, 0.3);
        room.Tiles(cloth, (-40, 44), (-50, 50), China, 12, "#f08a9c");
        room.Tiles(Plane.Upright(62, 262, -8).Moved(0, 0, 50.5), (-40, 44), (52, 76), "#dcd0e8", 12, "#d0708c");
        s.Line(room.Line(top[-40, 50], top[-40, -50], top[-40, -50, -24], top[44, -50, -24]), Ink, 3);
        // From here the things on the table go from the back edge, where v is positive, to the
        // front.
        room.Teapot(top[22, 28], size: 1.15);
        BiscuitJar(top[-50, 26]);
        Pancakes(top[-12, -6]);
        room.Cup(top[-52, -24]);
        room.Cup(top[24, -26]);
    }

    void Pancakes(Point3 plate)
    {
        room.Shadow(plate, 19);
        room.Turned(plate, "12,0 20,2.4", China);
        // Seven cakes, 3 apart from height 2, end at 20 + 3 = 23, where the syrup is poured.
        // Another cake means raising syrup and steam by 3. The sine shifts each by at most 1, so
        // the stack looks uneven but is the same each time.
        for (var i = 0; i < 7; i++)
            room.Turned(plate + (Math.Sin(i * 2.2), 2 + i * 3, 0), "12,0 13.5,1.5 12,3", "#f8cc84", room.Tone("#e09a50", plate));
        room.Soft(plate + (0, 23, 0), "#d07830",
            syrup => syrup.Shape("-36,-4 0,-11 38,-4 36,14 30,40 22,14 4,14 -6,56 -16,16 -34,10", 3)
            .In(room.Tones("#fff0a8", plate)).Shape("-12,-16! 10,-18! 13,-2! -10,1!", 4));
        room.Steam(plate + (0, 30, 0), 24);
    }

    /// <summary>The last one is Wren's.</summary>
    void BiscuitJar(Point3 foot)
    {
        room.Shadow(foot, 11);
        // Only the glass is faint. The biscuit is painted over it at full strength, and the lid
        // starts at 23, the top of the jar.
        s.Faint(0.6, () => room.Turned(foot, "8,0 10,4 10,18 7,23", "#cfe8fb"));
        room.Flat(Plane.Facing(foot), StarPoints(0, 6.5, 6.5, 5, 0.6), "#e8a858");
        room.Turned(foot + (0, 23, 0), "8,0 8,2! 2,4! 2.6,7", Copper);
    }
}
