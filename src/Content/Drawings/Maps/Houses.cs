/*
 * Gives the maps their houses and the parts of round buildings. A House turns its angle into two
 * directions, Along and Back, and Corner places points from them, so that walls, roof and platform
 * meet at any Turn other than 0. Draw paints from back to front and puts details on walls and roof
 * through OnFace, in the flat coordinates of that face. Towers keeps no state: callers stack its
 * parts by passing the height at which each one stands.
 */
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// A house under a saddle roof, turned by so many degrees: the more, the more of its gable shows. Negative turns left.
/// </summary>
sealed record House(Ramp Wall, Ramp Roof, double Length = 52, double Depth = 36, double Height = 26, double Turn = 30)
{
    /// <summary>
    /// Worked out from Depth when the house is constructed, 25.92 for the default 36. A copy made
    /// using "with" and a new Depth keeps the old Rise.
    /// </summary>
    public double Rise { get; init; } = Depth * 0.72;
    public double Stilts { get; init; }
    public bool Timbered { get; init; }
    public bool Snowy { get; init; }
    public bool Smoking { get; init; }

    public static implicit operator Prop(House house) =>
        new((house.Length + house.Depth) * 0.4, house.Height + house.Rise, house.Draw);

    /// <summary>
    /// Points along the ridge to the visible gable, and Back points away from the viewer. Turning
    /// from 30 to -30 flips the x of both and leaves y alone, which mirrors the house. Turn must
    /// not be 0, because Math.Sign would then shrink the ridge to a point.
    /// </summary>
    Spot Along => (Math.Sign(Turn) * Math.Cos(Turn * Math.PI / 180), Math.Sin(Math.Abs(Turn) * Math.PI / 180) * Slant);
    Spot Back => (Math.Sin(Turn * Math.PI / 180), -Math.Cos(Turn * Math.PI / 180) * Slant);

    /// <summary>From -1 to 1 along the ridge and from front to back, and pixels above the floor.</summary>
    Spot Corner(double along, double back, double up) =>
        Along * (along * Length / 2) + Back * (back * Depth / 2) + (0, -up - Stilts);

    public void Draw(Sketch s)
    {
        // Corner measures from the floor, so a height of -Stilts cancels the lift and puts the
        // shadow on the ground.
        s.Fill(Polygon(Corner(-1.1, -1.2, -Stilts), Corner(1.1, -1.2, -Stilts), Corner(1.1, -1.2, -Stilts) + (18, 3),
            Corner(1, 1, -Stilts) + (22, 3), Corner(-1, 1, -Stilts)), Ink, 0.28);
        if (Stilts > 0) Platform(s);
        s.Inked(Slope(1.24), Roof.Shade, 3.2);
        string front = Polygon(Corner(-1, -1, 0), Corner(1, -1, 0), Corner(1, -1, Height), Corner(-1, -1, Height)),
            gable = Polygon(Corner(1, -1, 0), Corner(1, 1, 0), Corner(1, 1, Height), Corner(1, 0, Height + Rise),
            Corner(1, -1, Height));
        s.Line(front + gable, Ink, 3.2);
        // The wall that faces left gets the lighter colour: the front for a positive Turn, the
        // gable for a negative one.
        s.Fill(front, Turn > 0 ? Wall.Ground : Wall.Shade);
        s.Fill(gable, Turn > 0 ? Wall.Shade : Wall.Ground);
        s.OnFace(Corner(-1, -1, 0), Along, (0, 1), () => Facade(s, Length, Math.Abs(Turn) < 45));
        // The door goes to the wall that faces the viewer more: the front below 45 degrees, the
        // gable from 45 on, so there is one door per house.
        s.OnFace(Corner(1, -1, 0), Back, (0, 1), () =>
        {
            Facade(s, Depth, Math.Abs(Turn) >= 45);
            Window(s, Depth / 2, -Height - Rise * 0.16, 0.8);
        });
        // The front slope, moved 5 down and clipped to the walls, becomes the shadow under the
        // eaves. It has to precede Tiles, which paints the slope itself.
        s.Within(front + gable, () => s.Again(Slope(-1.24), Ink, 1, 5, 0.3));
        Tiles(s);
        s.Rod(Polyline(Corner(1.14, -1.24, Eaves), Corner(1.14, 0, Height + Rise + 2), Corner(1.14, 1.24, Eaves)),
            Snowy ? "#eef4ff" : Mix(Roof.Ground, Roof.Light, 0.5), Snowy ? 4 : 2);
        // The height matches the roof at -0.3: that is 0.3 / 1.24 of the way down a fall of about
        // 1.16 Rise, which leaves about 0.72 of Rise.
        Chimney(s, Corner(-0.45, -0.3, Height + Rise * 0.72));
        s.Haze(Corner(0.3, -1.5, 0).X, Corner(0.3, -1.5, 0).Y - 5, Length * 0.7, Length * 0.4, Flame, 0.26);
    }

    double Eaves => Height - Rise * 0.16;

    /// <summary>
    /// The sign of back picks the slope, 1.24 for the rear and -1.24 for the front. The curve along
    /// the ridge has its control 5 below the ends, so the ridge sags by 2.5 in the middle.
    /// </summary>
    string Slope(double back) => $"M{N(Corner(-1.14, back, Eaves))}L{N(Corner(1.14, back, Eaves))}" +
        $"L{N(Corner(1.14, 0, Height + Rise + 2))}" +
        $"Q{N(Corner(0, 0, Height + Rise - 3))} {N(Corner(-1.14, 0, Height + Rise + 2))}" +
        $"Q{N(Corner(-1.1, back * 0.4, Height + Rise * 0.45))} {N(Corner(-1.14, back, Eaves))}Z";

    void Platform(Sketch s)
    {
        // A height changes only y, so each ring lies straight below its post at ground level. The
        // deck follows later and covers the tops of the posts.
        foreach (var (along, back) in (Spot[])[(1.3, 1), (-1.2, -1.5), (0, -1.5), (1.3, -0.2), (1.3, -1.5)])
        {
            s.Line(Disc(Corner(along, back, 0).X, Corner(along, back, -Stilts).Y, 7, 2.6), "#ffffff", 1.1, 0.4);
            s.Rod($"M{N(Corner(along, back, 0))}v{Stilts}", Timber.Shade, 3.2);
        }
        var deck = Polygon(Corner(-1.3, -1.7, 0), Corner(1.45, -1.7, 0), Corner(1.45, 1.1, 0), Corner(-1.3, 1.1, 0));
        s.At(0, 3, () => s.Inked(deck, Timber.Shade));
        s.Fill(deck, Timber.Ground);
        s.Line(Many(11, i => Polyline(Corner(i * 0.25 - 1.15, -1.7, 0), Corner(i * 0.25 - 1.15, 1.1, 0))), Timber.Shade, 0.8);
    }

    void Facade(Sketch s, double width, bool door)
    {
        // A width of 52 gives 3 bays and 36 gives 2; a Height of 26 gives one floor and 40 gives
        // two. Below, the dark windows follow from bay, floor and Length instead of chance, so a
        // house looks the same each time.
        int bays = Math.Max(2, (int)(width / 16)), floors = Math.Max(1, (int)(Height / 20));
        s.Fill($"M0 0v-4h{width}v4Z", Wall.Line, 0.45);
        if (Timbered)
            s.Line(Many(bays + 1, i => $"M{N(1 + i * (width - 2) / bays)} 0v{-Height}")
                + Many(floors, i => $"M0 {N(-(i + 1) * Height / floors)}h{width}"), Timber.Line, 1.7, 0.8);
        for (var floor = 0; floor < floors; floor++)
            for (var bay = 0; bay < bays; bay++)
                if (door && floor == 0 && bay == bays / 2) s.Inked(Arch((bay + 0.5) * width / bays, 0, 9, 15), Timber.Shade, 2);
                else Window(s, (bay + 0.5) * width / bays, -6.5 - floor * Height / floors, 1,
                    (bay * 2 + floor + Length) % 5 != 4);
    }

    static void Window(Sketch s, double x, double y, double size, bool lit = true)
    {
        s.Inked(Arch(x, y, 7 * size, 10 * size), lit ? Pane : "#4a4f8f", 2);
        s.Line($"M{N(x)} {N(y)}v{N(-10 * size)}m-3.5 5h7", "#b06a3c", 0.8);
    }

    void Tiles(Sketch s)
    {
        var slope = Slope(-1.24);
        s.Inked(slope, Turn > 0 ? Roof.Ground : Mix(Roof.Ground, Roof.Shade, 0.35), 3.2);
        // Down is a thirtieth of the way from ridge to eaves, so y runs from 0 to 30 on a roof of
        // any size and four rows 7 apart fill it. Tiles are 8 wide: a Length of 52 gives 10 of
        // them, 80 against a roof of 59, and the clip drops the rest.
        Spot ridge = Corner(-1.14, 0, Height + Rise + 2), down = (Corner(-1.14, -1.24, Eaves) - ridge) * (1 / 30.0);
        var count = (int)(Length / 6.5) + 2;
        s.Within(slope, () => s.OnFace(ridge, Along, down, () =>
        {
            s.Fill(Many(count, i => $"M{i * 5 % count * 8 - i % 4 % 2 * 4} {i % 4 * 7}v5q4 4 8 0v-5Z"), Roof.Light, 0.3);
            s.Line(Many(4, row => $"M{row % 2 * -4} {5 + row * 7}" + Many(count, _ => "q4 4 8 0")), Roof.Line, 1, 0.55);
            s.Line($"M0 2Q{N(Length * 0.57)} 7 {N(Length * 1.14)} 2", Roof.Light, 2.2, 0.7);
            if (!Snowy) return;
            var snow = "M-9-9V22" + Many(count, i => $"q{5 + i % 3} {9 - i * 5 % 7} {10 + i % 3 * 2} 0") + "V-9Z";
            // The bluish copy, 2.5 lower, shows only below the white one and gives the snow its
            // thickness.
            s.Again(snow, "#b4c2f0", 0, 2.5);
            s.Again(snow, Turn > 0 ? "#f8fbff" : "#e2eaff");
        }));
    }

    void Chimney(Sketch s, Spot foot)
    {
        s.Inked($"M{N(foot + (-4, 0))}v-15h8v17Z", Mix(Wall.Shade, Roof.Shade, 0.4), 2.6);
        s.Inked($"M{N(foot + (-5, -14))}v-3h10v3Z", Snowy ? "#ffffff" : Wall.Ground, 2.4);
        if (Smoking) Trinkets.Smoke(s, foot.X, foot.Y - 20);
    }
}

/// <summary>What round buildings are stacked from; <c>y</c> is where a part stands.</summary>
static class Towers
{
    public static void Drum(Sketch s, double x, double y, double r, double height, Ramp wall, double top = 0,
        Action? details = null)
    {
        // A top of 0 means a straight wall. The seed comes from the measures, so the same drum
        // gets the same marks on each drawing, 27 of them for radius 24 and height 104.
        top = top > 0 ? top : r;
        var random = new Random((int)(r + height));
        s.Cel($"M{N(x - top)} {N(y - height)}L{N(x - r)} {N(y)}a{N(r)} {N(r * 0.42)} 0 0 0 {N(r * 2)} 0" +
            $"L{N(x + top)} {N(y - height)}Z", wall, r * 0.55, () =>
        {
            s.Line(Many((int)(r * height / 90), _ => $"M{x + random.Between(-r, r):0} {y - random.Between(-4, height):0}h5"),
                wall.Line, 1.2, 0.35);
            details?.Invoke();
        });
        s.Inked(Disc(x, y - height, top, top * 0.42), Mix(wall.Ground, wall.Light, 0.5), 2.4);
    }

    public static void Cone(Sketch s, double x, double y, double r, double height, Ramp roof) => s.At(x, y, () =>
    {
        s.Cel($"M{-r} 0Q{N(-r * 0.3)} {N(-height * 0.35)} 0 {-height}Q{N(r * 0.3)} {N(-height * 0.35)} {r} 0" +
            $"A{r} {N(r * 0.42)} 0 0 1 {-r} 0Z", roof, 0, () =>
        {
            s.Fill($"M0 {-height}Q{N(r * 0.1)} 0 {N(r * 0.4)} {r}H{r * 2}V{-height}Z", roof.Shade);
            s.Line(Many(4, i => $"M{-r} {N(-i * height / 5.5 - 4)}q{r} {N(r * 0.7 - i * 2)} {r * 2} 0"), roof.Line, 1, 0.5);
        });
        s.Inked(Disc(0, -height - 1, 2.2), Brass.Ground, 2.2);
    });

    /// <summary>With a <paramref name="belly"/> above 1 it swells like an onion.</summary>
    public static void Dome(Sketch s, double x, double y, double r, Ramp roof, double belly = 1) => s.At(x, y, () =>
    {
        var (wide, tip) = (r * belly, r * (belly * 2.2 - 1.1));
        // One flank from foot to tip; -1 is the left outline and 0.45 a rib. The outline below
        // returns along its mirror image, so the two sets of control points have to change
        // together.
        string Side(double by) =>
            $"M{N(r * by)} 0C{N(wide * by * belly)} {N(-r * 0.9)} {N(r * by * 0.4)} {N(-r * 1.1)} 0 {N(-tip)}";
        s.Rod($"M0 {N(-tip)}v-7", Brass.Ground, 1.6);
        s.Cel(Side(-1) + $"C{N(r * 0.4)} {N(-r * 1.1)} {N(wide * belly)} {N(-r * 0.9)} {r} 0A{r} {N(r * 0.4)} 0 0 1 {-r} 0Z",
            roof, r * 0.4, () =>
        {
            s.Group("translate(0 5) scale(1 1.2)", () => s.Line(Side(-0.45) + Side(0.45), roof.Line, 1, 0.4));
            s.Oval(-r * 0.5, -r * 0.55, r * 0.12, r * 0.26, "#ffffff", 0.7, 30);
        });
        s.Inked(Disc(0, -tip - 8, 2.2), Brass.Ground, 2.2);
    });

    public static void Lit(Sketch s, double x, double y, double width = 7, double height = 12)
    {
        s.Light(x, y - height / 2, height * 1.7, Flame, 0.5);
        s.Inked(Arch(x, y, width, height), Pane, 2.2);
    }
}
