/*
 * Paints the city map in three layers: Far for sky and skyline, Middle for the ground, canal,
 * street and buildings, Near for a roof close to the viewer. Middle sets the order, with flat
 * ground first, then Waterway and Street, then the landmarks and Houses, before Raise and a last
 * veil of haze. The regions town, canal and square are shared, so that painting and the placing of
 * houses agree on where things are. Things that stand on the map are Props, drawn around their own
 * foot.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// The Moonless City in the rain: a lamplit street between wet roofs, over the canal and past the clock to the opera.
/// </summary>
sealed class CityMap() : Map("city", 7,
    new(150, 1070, 195, 950, 372, 945, 548, 905, 605, 748, 435, 705, 258, 708, 132, 600, 285, 522, 465, 512, 376, 368))
{
    static readonly Ramp Yard = new("#8884c8", "#4c488c", "#383674", "#242450"),
        Cobbles = new("#e8ccc8", "#a08cb4", "#6c6098", "#403c74"),
        Marble = new("#fff0e4", "#c8b8dc", "#8c80b8", "#544c88"),
        Canal = new("#90a8f0", "#2c3c90", "#202868", "#181c48"),
        Plum = new("#e09cd0", "#94488c", "#64346c", "#3c2450"),
        Slate = new("#98acf0", "#4858a8", "#343c84", "#20285c"),
        Copper = new("#a8f0dc", "#449c9c", "#306c84", "#204060"),
        Mauve = new("#e0c8e8", "#a088b8", "#6c5c98", "#443c70"),
        Ochre = new("#ffe0b8", "#c89c8c", "#8c6884", "#544068");

    /// <summary>
    /// Town and canal run past the picture's sides, so that neither ends in view.
    /// </summary>
    readonly Region town = Region.Box(-20, 280, Wide + 20, High + 60),
        canal = Region.Of("-60,790 120,778 300,806 460,812 600,806 810,770 810,826 600,856 460,862 300,856 120,830 -60,846", 22,
        0),
        square = Region.Around((630, 590), 84, 44);

    protected override void Far()
    {
        Wash(0, 280, "0 #10123c", "0.55 #38286c", "1 #a85c8c");
        Cloud(s, 110, 150, 340, "#6c549c", "#30286c", 0.8, 3);
        Cloud(s, 660, 170, 320, "#6c549c", "#30286c", 0.8, 6);
        // The paler, higher row goes first; the darker one with its foot at 290 then stands in
        // front of it.
        Skyline(262, 70, "#66448c");
        Skyline(290, 64, "#443478");
    }

    protected override void Middle()
    {
        Wash(284, High, "0 #54448c", "0.3 " + Yard.Ground, "1 " + Yard.Shade);
        // One mark is three dashes of 7: two side by side with a gap of 3, and a third 4 lower,
        // from 5 to 12, across that gap like a course of bricks.
        s.Line(Marks(town, 330, (x, y) => $"M{x} {y}h7m3 0h7m-12 4h7"), Yard.Light, 2.4, 0.22);
        Dusk("#0c0c34", 0.5);
        Waterway();
        Street();
        Place(Opera, Stage(10).X, Stage(10).Y - 40, 1.17);
        s.Inked(square.Outline, Cobbles.Shade, 2);
        Place(Clock, 640, 590, 1.15);
        Place(Fountain, 366, 632, 1);
        Place(Umbrella(Scarlet), (590, 612), (286, 1006));
        Place(Umbrella(Brass), (676, 622), (212, 448));
        Place(Umbrella(Copper), (548, 420));
        Houses();
        // Comes after the Place and Strew calls of this layer, and before Veil, so the haze lies
        // over what stands here.
        Raise();
        Veil(290, 60, "#a868a0", 0.3);
    }

    protected override void Near()
    {
        var dark = Mix(Slate, "#10123c", 0.45);
        var brick = Mix(Plum, "#10123c", 0.3);
        // Each row draws a joint 44 long and steps back 14 or 28 before its upright, which puts
        // the uprights at 706 and 692 in turn, as in laid brick.
        s.Cel("M676 1010V966h44v44Z", brick, 8, () =>
            s.Line(Many(4, row => $"M676 {974 + row * 9}h44m{-14 - row % 2 * 14} 0v9"), brick.Line, 1.6), 4);
        s.Cel("M684 958l2-16h10l2 16ZM702 958l2-12h9l2 12Z", Ochre, 3);
        // The cap goes over the feet of the pots, which end at 958.
        s.Cel("M671 967v-10h54v10Z", brick, 3, ink: 4);
        // The roof starts at 1000 and so covers the foot of the chimney at 1010. Odd rows of tiles
        // are shifted by 10, half a tile.
        s.Cel("M570 1060L616 1000H790V1060Z", dark, 4, () =>
            s.Line(Many(3, row => $"M{560 + row % 2 * 10} {1012 + row * 14}" + Many(12, _ => "q10 12 20 0")), Ink, 2), 4);
        s.Rod("M616 999H790", dark.Light, 4);
        s.At(636, 996, 1.1, () =>
        {
            s.Rod("M8-3q18 0 14-20", "#14143c", 3);
            s.Cel(Curve.Closed("-11,0! -9,-16 -13,-26 -13,-39! -6,-33! 0,-33! 6,-39! 7,-26 5,-20 12,-8 10,0!"),
                dark with { Ground = "#1c1c48", Light = Slate.Light }, 2);
            // Strokes of almost no length leave just two dots, the eyes.
            s.Line("M-8-27h.1M1-27h.1", Pane, 3);
        });
    }

    /// <summary>
    /// Roofs and windows are collected into one path each and drawn once. A house is 32 wide and
    /// the next starts 22 to 37 further on, so some overlap and some leave a small gap. About one
    /// in six gets a steep roof of 44.
    /// </summary>
    void Skyline(double foot, double height, string colour)
    {
        var (roofs, windows) = ("", "");
        for (var x = -20; x < Wide; x += random.Next(22, 38))
        {
            var (top, steep) = (foot - random.Between(0.3, 0.8) * height, random.Next(6) == 0 ? 44 : 14);
            // Walls go 40 below the foot, so no lower edge shows before the next layer covers it.
            roofs += $"M{x} {foot + 40}V{top:0}l16 {-steep}l16 {steep}V{foot + 40}Z";
            windows += $"M{x + random.Next(6, 24)} {top + random.Next(4, 14):0}v3";
        }
        s.Fill(roofs, colour);
        s.Line(windows, Flame, 2.4, 0.8);
    }

    void Waterway()
    {
        // Ink 13 wide under stone 10 wide leaves a contour of 1.5 on either side of the bank.
        s.Trace(canal.Outline, Ink, 13);
        s.Trace(canal.Outline, Cobbles.Ground, 10);
        Basin(canal.Outline, Cobbles, Canal, 11);
        s.Within(canal.Outline, () =>
        {
            Waves(canal.Moved(8), 130, Canal.Light, 0.4, 0.7);
            foreach (var (x, y) in (Spot[])[(60, 794), (190, 800), (330, 820), (490, 824), (700, 800)])
            {
                // Glitter and lamp share a spot, the lamp 17 higher, so each light stands over its
                // own reflection.
                Glitter(s, x, y, 16, 40, Flame, 0.9, (int)x);
                Place(Trinkets.StreetLamp, x, y - 17);
            }
        });
        Place(Trinkets.Boat(Plum), 262, 836, 1.05);
    }

    void Street()
    {
        // The viaduct goes under the paving and the handrail over it, so the road seems to run
        // between them.
        Viaduct(3.25, 3.72, Marble, 16, 1, 27);
        Paving(Cobbles, 26);
        Handrail(3.3, 3.72, Marble, Marble.Ground, 27);
        for (var stage = 1; stage < Road.Stages; stage++) Landing(stage, Cobbles, 2, 58);
        // The last landing is larger, 94 against 58, to carry the opera.
        Landing(10, Plum with { Light = Scarlet.Light }, 7, 94);
        // Pairs of stage and side, where a half means midway between two stages. 3.5 is left out,
        // since it falls on the viaduct.
        foreach (var (stage, side) in (Spot[])[(1.5, -36), (2.5, -36), (4.5, 36), (5.5, 36), (6.5, 36), (7.5, -36), (8.5, -36),
            (9.5, 38)])
            Place(Trinkets.StreetLamp, Beside(stage, side));
    }

    void Houses()
    {
        // Taking moved copies of the canal out of the town keeps its banks free as well as the
        // water.
        var plots = town.Without(canal.Moved(16), canal.Moved(-14), Region.Box(220, 270, 532, 350));
        KeepInSight(canal, Region.Around(Stage(10) + (0, 20), 120, 60), square, square.Moved(26),
            Region.Box(600, 930, Wide, High));
        // The large houses are strewn first, while there is room; smaller ones and then plants and
        // puddles take what is left.
        Strew(plots, 80, 1.1,
            new House(Mauve, Slate, 46, 34, 42) { Smoking = true }, new House(Ochre, Plum, 36, 34, 44, 58) { Timbered = true },
            new House(Mauve, Plum, 50, 34, 40, -30), new House(Ochre, Slate, 34, 32, 42, -58) { Rise = 32 }, Turret);
        Strew(plots, 40, 0.95, new House(Ochre, Copper, 44, 30, 22, -30) { Timbered = true },
            new House(Mauve, Plum, 36, 30, 22, 56));
        Strew(plots, 44, 0.85, Plants.Tree(Mix(Copper, Yard.Shade, 0.4), 1),
            Plants.Bush(Mix(Copper, Yard.Shade, 0.4), 2, "#f0a0d0"), Puddle);
    }

    static readonly Prop Puddle = new(16, 0, s =>
    {
        s.Fill(Disc(0, 0, 18, 5) + Disc(9, 4, 12, 4), Canal.Light, 0.45);
        s.Line(Disc(-2, 0, 6, 1.8), "#ffffff", 0.8, 0.7);
    });

    static readonly Prop Turret = new(22, 96, s =>
    {
        s.Shadow(22);
        Towers.Drum(s, 0, 0, 17, 56, Mauve);
        Towers.Lit(s, -3, -8);
        Towers.Lit(s, -3, -30);
        // The cone starts at -56, the top of the drum.
        Towers.Cone(s, 0, -56, 22, 42, Copper);
    });

    /// <summary>
    /// A method and not a field, because the silk differs; each call makes a new Prop.
    /// </summary>
    static Prop Umbrella(Ramp silk) => new(14, 28, s =>
    {
        s.Shadow(11);
        s.Inked("M-6 0L-4-16H4L6 0Z", Slate.Shade, 2);
        s.Cel("M-15-15Q-13-29 0-29T15-15q-4-3-7 1q-4-3-8 1q-4-4-8-1q-3-4-7-1Z", silk, 4, ink: 2.2);
        s.Line("M0-29v-4", Ink, 1.6);
    });

    static readonly Prop Fountain = new(34, 40, s =>
    {
        Towers.Drum(s, 0, 4, 32, 8, Marble);
        s.Inked(Disc(0, -4, 26, 10), Canal.Light, 1.4);
        Towers.Drum(s, 0, -4, 4, 18, Marble);
        Towers.Drum(s, 0, -20, 7, 4, Marble, 14);
        s.Light(0, -26, 36, "#c0e0ff", 0.6);
        // The side jets fall to 20 left and right, within the water's radius of 26.
        s.Line("M0-26Q-6-52-20-8M0-26Q6-52 20-8M0-26V-42", "#e8f4ff", 1.6, 0.9);
    });

    /// <summary>Twelve marks and no hands.</summary>
    static readonly Prop Clock = new(50, 190, s =>
    {
        s.Shadow(44, 0.35);
        // Two storeys as half width, foot and top. The upper one is wider and starts at -100, 4
        // below the top of the lower, so it covers the joint. For a half width of 22 the front
        // spans -28 to 16 and the side face goes on to 34.
        foreach (var (half, foot, top) in ((int, int, int)[])[(22, 0, -104), (28, -100, -156)])
        {
            s.Inked($"M{half - 6} {foot + 6}l18-11V{top - 5}l-18 11Z", Mauve.Shade, 3.2);
            s.Cel($"M{-half - 6} {foot}L{half - 6} {foot + 6}V{top + 6}L{-half - 6} {top}Z", Mauve, 0, () =>
                s.Line($"M-40 {foot - 7}l70 9M-40 {top + 3}l70 9", Marble.Light, 3, 0.7));
        }
        Towers.Lit(s, -6, 3, 14, 24);
        Towers.Lit(s, -6, -40, 8, 17);
        Towers.Lit(s, -6, -68, 8, 17);
        s.Cel("M-39-155Q-10-176 2-222Q14-178 45-160L24-147Z", Copper, 0, () =>
            s.Fill("M2-222Q8-176 24-147H50V-222Z", Copper.Shade));
        s.Light(-6, -125, 70, Flame, 0.7);
        s.Cel(Disc(-6, -125, 22), Brass, 2);
        s.Inked(Disc(-6, -125, 17.5), "#fff6d0", 1.4);
        // The pattern matches any pair and serves to name sine and cosine, so the empty string is
        // never used. Marks run from 12 to 15 out from the centre at -6,-125: for i = 3, from 6 to
        // 9 along x.
        s.Line(Many(12, i => (Math.Sin(i * Math.PI / 6), Math.Cos(i * Math.PI / 6)) is var (x, y)
            ? Polyline((x * 12 - 6, y * 12 - 125), (x * 15 - 6, y * 15 - 125)) : "") + "M-6-125h.1", Ink, 1.6);
    });

    static readonly Prop Opera = new(140, 170, s =>
    {
        foreach (var side in (int[])[-1, 1]) s.Sunbeam((side * 120, -40), (side * 230, -260), 90, "#ffe0b0", 0.6);
        // Seven windows 15 apart from -45 to 45. The outer ones sit up to 6 higher than the middle
        // one, following the curve of the drum.
        Towers.Drum(s, 0, -84, 58, 30, Marble, details: () =>
            s.Fill(Many(7, i => Arch(i * 15 - 45, -84 - Math.Abs(i - 3) * 2, 7, 12)), Pane));
        Towers.Dome(s, 0, -114, 56, Copper);
        s.Cel("M-150 10V-62H150V10Z", Marble, 5, () => s.Line("M-150-54H150M-150 4H150", Marble.Shade, 3));
        s.Cel("M-156-62L-142-86H142L156-62Z", Plum, 3, () =>
            s.Line(Many(3, row => $"M{-160 + row % 2 * 5} {-81 + row * 7}" + Many(32, _ => "q5 5 10 0")), Plum.Line, 1, 0.6));
        foreach (var x in (double[])[-144, -121, -99, 99, 121, 144]) s.Rod($"M{x} 8V-56", Marble.Light, 3);
        foreach (var x in (double[])[-132, -110, -88, 88, 110, 132]) Towers.Lit(s, x, -8, 12, 34);
        // The lit opening comes before curtains and posts; the posts, from 56 to 70, then cover
        // its edges.
        s.Inked("M-70 10V-76H70V10Z", s.Down(-76, 10, "#c8506c", "#ffd898"));
        foreach (var side in (int[])[-1, 1])
            s.At(0, 0, side, () =>
            {
                s.Cel("M0-76H54V8H42Q48-16 42-28Q10-40 0-76Z", Scarlet, 3, ink: 2);
                s.Cel("M56 12V-76H70V12Z", Marble, 4, ink: 2.4);
            });
        s.Cel("M-82-74V-84L0-116 82-84V-74Z", Marble, 2, () => s.Fill("M-56-84L0-107 56-84Z", Plum.Shade));
        s.Inked(Star(0, -93, 8), Brass.Ground, 1.6);
        s.Haze(0, 24, 170, 50, Flame, 0.45);
    });
}
