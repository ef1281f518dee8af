/*
 * Paints the scene back to front onto one Sketch, so each step may cover the edges left by earlier
 * ones. Draw sets the order: sky and skylines, then tower, opera, street, houses, lamps and
 * umbrella, then the foreground lamp, railing, roses and rain, with a Nearer call before each of
 * the last two groups. Houses and lamps are placed through the shared Street plane, which turns a
 * sideways offset and a distance into a picture position. The other parts sit at fixed
 * coordinates, and some of those depend on each other. Generators created here have fixed seeds,
 * so their shapes repeat from run to run.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The wet street that leads to the opera house, under a clock without hands.</summary>
static class MoonlessCity
{
    const string Fog = "#7c4890", Night = "#141238";

    /// <summary>
    /// Cobbles, Houses and Lamps share this plane, so changing it moves paving, fronts and lamp
    /// posts together, while the opera, tower and puddles stay where their own numbers put them.
    /// </summary>
    static readonly Plain Street = new(400, 530);

    static readonly Ramp
        Cobble = new("#8c6cb0", "#4c3c80", "#382c6c", "#1c1848"), Marble = new("#ffe0c0", "#c890a8", "#84588c", "#48306c"),
        Brick = new("#c898c8", "#70508c", "#483874", "#281f54"), Slate = new("#a8b8f8", "#44509c", "#2c3074", "#1c1c50"),
        Iron = new("#c0a8d8", "#4c447c", "#302c60", "#1c1848"), Velvet = new("#ffa8b8", "#d04878", "#8c306c", "#502058");

    public static void Draw(Sketch s)
    {
        Overcast(s);
        Skyline(s, 3, 470, 0.8, "#6c4088");
        Skyline(s, 8, 530, 1.1, "#50347c");
        s.Nearer();
        ClockTower(s, 236, 600);
        Opera(s, 430, 610);
        Cobbles(s);
        Houses(s);
        Lamps(s);
        Umbrella(s, 540, 860);
        s.Nearer();
        HangingLamp(s);
        Railing(s);
        Roses(s, 680, 1290);
        Drizzle(s);
    }

    static void Overcast(Sketch s)
    {
        Sky(s, 560, "0 #101040", "0.4 #30246c", "0.72 #7c4090", "1 #e884a0");
        Stars(s, 44, 26, 240, "#d8c8ff");
        Cloud(s, 600, 250, 480, "#7454a4", "#44307c", 0.9, 5);
        Cloud(s, 90, 310, 440, "#8858a4", "#543484", 0.9, 2);
        Wisp(s, 400, 130, 340, "#5c4898", 0.6, 2);
        // The glow is centred on x 430, where Draw puts the opera, and the beams start on either
        // side of it at 400 and 470, so moving the opera means moving these too.
        s.Haze(430, 400, 300, 220, "#ff98a8", 0.55);
        s.Sunbeam((400, 480), (290, 0), 70, "#ffd0c0", 0.3);
        s.Sunbeam((470, 480), (600, 0), 70, "#ffd0c0", 0.3);
    }

    static void Skyline(Sketch s, int seed, double y, double size, string colour)
    {
        // The seed fixes the whole row. Each house draws its top, its peak and then its windows
        // from this one sequence, so an extra draw anywhere in the loop reshapes all the houses
        // after it.
        var random = new Random(seed);
        string roofs = "", lit = "";
        // A house is 38 * size wide but the step is 36 * size, so neighbours overlap by 2 * size
        // and no sky shows between them.
        for (var x = -20.0; x < Width; x += 36 * size)
        {
            // One house in four, on average, gets a steep roof of 76 * size, and the rest get 24 *
            // size.
            double top = y - random.Between(0, 70) * size, peak = (random.Next(4) == 0 ? 76 : 24) * size;
            // The chimney starts 22 * size above the eaves and is 26 tall whatever the size, so
            // its foot stays below the eaves only while size is under about 1.18.
            roofs += $"M{N(x)} 660V{N(top)}l{N(19 * size)} {N(-peak)} {N(19 * size)} {N(peak)}V660Z"
                + Box(x + 3, top - 22 * size, 5, 26);
            lit += Many(2, _ => Box(x + random.Between(6, 26) * size, top + random.Between(4, 60), 3.4 * size, 6 * size));
        }
        s.Fill(roofs, s.Down(y - 90, y + 110, colour, Mix(colour, "#c86c9c", 0.6)));
        s.Fill(lit, "#ffd088", 0.8);
    }

    /// <summary>
    /// Coordinates are relative to the foot of the building, with negative y upward. The drum and
    /// dome come first so that the roof and front can cover their lower edges, and the steps and
    /// carpet come last.
    /// </summary>
    static void Opera(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Inked(Box(-74, -254, 148, 90), s.Round(-74, 74, Mix(Marble, Fog, 0.4)), 2);
        Panes(s, -54, -218, 10, 24, 7, 18);
        s.Inked(Box(-11, -366, 22, 30), Marble.Shade, 2);
        Panes(s, 0, -344, 9, 17);
        s.Inked("M-16-364Q-2-372 0-402Q2-372 16-364ZM-80-254C-80-366 80-366 80-254Z", s.Round(-80, 80, Slate), 2, () =>
            s.Line(Many(5, i => $"M0-340Q{(i - 2) * 28}-330 {(i - 2) * 29}-254"), "#e8b078", 1.6, 0.8));
        s.Rod("M-82-253H82", Marble, 5, 2);
        s.Inked("M-176-138-162-176H162L176-138Z", s.Down(-176, -138, Slate.Ground, Slate.Shade), 2);
        s.Inked(Box(-172, -140, 344, 140), s.Down(-140, 0, Marble.Shade, Marble.Ground), 2, () =>
            s.Line("M-172-136H172M-172-78H172", Marble.Light, 3, 0.5));
        foreach (var (dx, dy) in ((int, int)[])[(-152, -88), (126, -88), (-152, -30), (126, -30)])
            Panes(s, dx, dy, 14, 34, 2, 26);
        s.Fill(Box(-98, -140, 196, 120), s.Down(-140, -20, Velvet.Line, "#f09868"));
        Panes(s, -38, -22, 22, 62, 3, 38);
        // The banners span -87 to -65 and 65 to 87, which centres them on -76 and 76, midway
        // between the two outermost columns on each side.
        s.Fill(Many(2, i => $"M{i * 152 - 87}-136h22v70l-11-9-11 9Z"), Velvet.Ground);
        // Six columns stand at -95, -57, -19, 19, 57 and 95, symmetrical about the door. The
        // drawing inside Stamp takes nothing from i; only the surrounding At does.
        for (var i = 0; i < 6; i++)
            s.At(i * 38 - 95, 0, () => s.Stamp(() =>
                s.Inked("M-9-20v-6h3V-128h-3v-8H9v8H6V-26H9v6Z", s.Round(-7, 7, Marble), 1.6)));
        s.Inked("M-112-136V-152L0-204 112-152V-136Z", s.Down(-204, -136, Marble.Ground, Marble.Light), 2);
        s.Fill("M-84-155 0-194 84-155Z", Marble.Shade);
        s.Line("M-7-184q-12 20 7 23t7-23M-3-180v18M3-180v18M-20-162q-14-10-30 2M20-162q14-10 30 2", "#ffd888", 1.8);
        // Each lower step is 14 wider and 6 further down, so the flight runs from -21 to 9. Its
        // top edge hides the column feet at -20, and the carpet below ends at the same 9.
        for (var step = 4; step >= 0; step--)
            s.Fill(Box(-108 - step * 7, -21 + step * 6, 216 + step * 14, 6),
                s.Down(-21 + step * 6, -15 + step * 6, Marble.Light, Marble.Shade));
        s.Fill("M-14-22H14L24 9H-24Z", Velvet.Ground, 0.9);
        s.Haze(0, -30, 200, 100, Lamplight, 0.5);
    });

    static void ClockTower(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        // The gradient is only 2 units wide, so it reads as a hard corner at edge: the lit face
        // lies to its left and the shaded face to its right.
        string Faces(Ramp ramp, double edge) => s.Across(edge - 1, edge + 1, ramp.Ground, ramp.Shade);
        s.Inked(Box(-44, -330, 96, 330), Faces(Brick, 32), 2.4, () =>
        {
            Masonry(s, 4, -48, -330, 96, 330, 7, Brick);
            s.Line("M-40-330V0M28-330V0M-44-210H52M-44-110H52", Brick.Light, 4, 0.3);
            s.Fill(Box(-44, -310, 96, 18), Brick.Line, 0.5);
        });
        Panes(s, -18, -230, 11, 46, 2, 24);
        Panes(s, -6, -136, 14, 40);
        s.Inked("M-58-420Q-16-456 2-548Q22-456 68-420Z", s.Across(10, 24, Slate.Ground, Slate.Shade), 2.4, () =>
        {
            // The slate courses run from -60 to 70, wider than the spire at these heights, and
            // rely on Inked to keep them within the outline.
            s.Line(Many(9, i => $"M-60 {-430 - i * 11}H70"), Slate.Line, 1, 0.5);
            s.Line("M-54-420Q-12-456 4-548", Slate.Light, 3, 0.7);
        });
        Panes(s, -2, -440, 10, 20);
        s.Inked("M-54-420H64V-316L52-302H-44L-54-316Z", Faces(Brick, 44), 2.4);
        s.Rod("M-58-420H68M-57-316H67", Brick, 6, 2);
        s.Inked("M-60-422-54-462-47-422ZM57-422 63-462 70-422Z", Slate.Ground, 2);
        // The clock room's lit face runs from -54 to the corner at 44, so its middle is -5. The
        // dial's discs, marks and ring all repeat that centre and must move together.
        s.Light(-5, -368, 110, "#ff9868", 0.7);
        s.Oval(-5, -368, 45, 45, Iron.Line);
        s.Oval(-5, -368, 43, 43, "#d89858");
        s.Oval(-5, -368, 38, 38, s.Glow(-5, -368, 40, "0.3 #fffdea", "1 #ffd080"));
        // Each mark is drawn at twelve o'clock and turned by 30 degrees per hour; 0, 3, 6 and 9
        // get the wider stroke.
        for (var hour = 0; hour < 12; hour++)
            s.At(-5, -368, 1, hour * 30, () => s.Line("M0-26V-34", Brick.Shade, hour % 3 == 0 ? 4 : 2));
        s.Line("M-27-368a22 22 0 1 0 44 0a22 22 0 1 0-44 0", "#d89858", 1);
        s.Oval(-5, -368, 3, 3, Brick.Shade);
    });

    static void Cobbles(Sketch s)
    {
        s.Fill(Box(0, 618, Width, 662), s.Down(618, 800, Cobble.Ground, Cobble.Line));
        // The test passes in a wedge that opens 1.3 units to each side for every unit below the
        // horizon, so 100 below it the limit is 130 either side of the vanishing point.
        Street.Flagstones(s, 5, 112, 3.3, Cobble, 0.1, 0.62, at =>
            Math.Abs(at.X - Street.Vanish) < (at.Y - Street.Horizon) * 1.3);
        // Laid over the stones to blend the far end of the street into the dusk, fading out by y
        // 838 so that near paving keeps its contrast.
        s.Fill(Box(0, 618, Width, 220), s.Down(618, 838, "#b8709c", "#6c4888 1", "#6c4888 0.7", "#6c4888 0"));
        s.Fill(Streaks(new Random(2), 622, 770, 110, 16, 4), Cobble.Shade, 0.4);
        // The reflections are centred on the opera's x of 430: 392 and 468 lie 38 to each side,
        // 300 and 560 lie 130.
        foreach (var (x, width, length) in ((double, double, double)[])[(392, 20, 150), (430, 34, 380), (468, 20, 150),
            (300, 14, 70), (560, 14, 70)])
            Glitter(s, x, 622, width, length, "#ffcc88", 0.8, (int)x);
        Dusk(s, 860, Night, 0.6);
        Puddle(s, 400, 1000, 150, "#e8a09c", "#584098", 0.8);
        Puddle(s, 270, 850, 70, "#c880a8", "#584098", 0.8);
        Puddle(s, 250, 1180, 110, "#8860b0", "#383080", 0.8);
    }

    static void Houses(Sketch s)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var kerb = Street.Patch(side * 640, side * 2600, 1, 8.4);
            // The offset copy goes under the pavement, 3 units towards the street and 5 down, so a
            // dark strip shows as the kerb's edge. Negating side makes it lean inwards on both
            // sides.
            s.Again(kerb, Cobble.Line, -side * 3, 5);
            s.Inked(kerb, s.Down(620, 1100, "#84589c", Cobble.Ground, Cobble.Shade), 0, () =>
                s.Line(Many(26, i => Polyline(Street.At(side * 640, 1.3 + i * 0.2), Street.At(side * 1100, 1.3 + i * 0.2))),
                    Cobble.Line, 1.2, 0.5));
            s.Line(Polyline(Street.At(side * 640, 1), Street.At(side * 640, 8.4)), Cobble.Light, 2, 0.8);
        }
        // Each side goes from the farthest house to the nearest, so near fronts cover the far
        // ones. A house's near distance equals the next one's far distance, which leaves no gap in
        // the row.
        House(s, -1080, 4.3, 5.3, 1100, Mix(Marble, Fog, 0.6));
        House(s, -1080, 3.3, 4.3, 1250, Mix(Slate, Fog, 0.4));
        House(s, -1080, 2.4, 3.3, 1650, Brick);
        House(s, 960, 4.5, 5.6, 1100, Mix(Slate, Fog, 0.55));
        House(s, 960, 3.5, 4.5, 1300, Mix(Velvet, Brick.Shade, 0.65));
        House(s, 960, 2.6, 3.5, 1300, Brick);
    }

    /// <summary>A gabled front along the street, between two distances.</summary>
    static void House(Sketch s, double aside, double near, double far, double height, Ramp wall)
    {
        var outward = Math.Sign(aside);
        // Maps a point on the front to the picture: along runs from 0 at the near end to 1 at the
        // far end, and up is the height. A positive proud comes out towards the street and a
        // negative one goes back, so with aside -1080 a proud of 130 gives -950 and -900 gives
        // -1980.
        Spot On(double along, double up, double proud = 0) =>
            Street.At(aside - outward * proud, double.Lerp(near, far, along), up);
        string Face(double from, double to, double low, double high) =>
            Polygon(On(from, low), On(from, high), On(to, high), On(to, low));
        var peak = On(0.5, height + 460);
        Roof();
        Front();
        Storeys();
        Shop();

        void Roof()
        {
            // The chimney is drawn before the slope, which then covers its foot.
            s.Inked(Polygon(On(0.4, height + 300, -130), On(0.4, height + 700, -130), On(0.4, height + 700, -220),
                On(0.4, height, -220)), wall.Shade, 2);
            var slope = Polygon(On(0, height), peak, On(0.5, height + 460, -900), On(0, height, -900));
            // The slope rises 460 over half the front, so each of its seven parts climbs about 66.
            // Changing the 460 means changing this step, and the verge and chimney heights with
            // it.
            var courses = Many(7, i => Polyline(On(i / 14.0, height + i * 66), On(i / 14.0, height + i * 66, -900)));
            s.Inked(slope, s.Down(peak.Y, On(0, height).Y, Slate.Light, Slate.Ground, Slate.Shade), 2.4, () =>
                s.Line(courses, Slate.Line, 1, 0.6));
        }

        void Front()
        {
            // The end wall facing the viewer runs 900 back from the near corner and goes in first,
            // so the gable's outline lies over the shared edge.
            s.Fill(Polygon(On(0, 0), On(0, height), On(0, height, -900), On(0, 0, -900)), wall.Line);
            var gable = Polygon(On(0, 0), On(0, height), peak, On(1, height), On(1, 0));
            // Multiplying by 0.37 and keeping the fraction scatters the marks without a generator:
            // i = 3 gives 0.11 to 0.21 along, at a twelfth of the height. The last three rows rise
            // above the eaves into the gable.
            var bricks = Many(40, i => Polyline(On(i * 0.37 % 1, i * height / 36), On(i * 0.37 % 1 + 0.1, i * height / 36)));
            s.Inked(gable, s.Down(peak.Y, On(0, 0).Y, wall.Line, wall.Shade, wall.Ground), 2.4, () =>
                s.Line(bricks, wall.Light, 16 / near, 0.14));
            var verge = Polyline(On(-0.04, height - 30, 20), On(0.5, height + 470, 20), On(1.04, height - 30, 20));
            s.Rod(verge, Slate, 22 / near, 2);
        }

        void Storeys()
        {
            // A storey is added only while its sill is more than 200 below the eaves, so height
            // 1100 gives one row at 620 and 1650 gives three, at 620, 1020 and 1420.
            for (var up = 620.0; up < height - 200; up += 400)
            {
                s.Line(Polyline(On(0, up - 60), On(1, up - 60)), wall.Light, 12 / near, 0.4);
                // Lit windows alternate by bay and by storey, and the whole part of far shifts the
                // pattern between houses. With far 3.3 the first row sums to 4, 5, 6, so only the
                // middle window is lit.
                for (var bay = 0; bay < 3; bay++)
                    Window(0.1 + bay * 0.3, 0.27 + bay * 0.3, up, up + 230, (bay + (int)(up / 400) + (int)far) % 2 != 0);
            }
            Window(0.42, 0.58, height - 20, height + 170, true);
        }

        void Shop()
        {
            Window(0.1, 0.56, 130, 400, true);
            s.Fill(Face(0.68, 0.88, 0, 400), wall.Line);
            // Six stripes of 0.09 run from 0.6 down to 0.06, covering the shop window at 0.1 to
            // 0.56. Each slopes from 500 at the wall to 400 at 130 out, with a point hanging to
            // 356.
            for (var stripe = 0; stripe < 6; stripe++)
            {
                double from = 0.6 - stripe * 0.09, to = from - 0.09;
                s.Inked(Polygon(On(from, 500), On(to, 500), On(to, 400, 130), On((from + to) / 2, 356, 130), On(from, 400, 130)),
                    stripe % 2 == 0 ? Velvet.Shade : Marble.Ground, 1);
            }
            var (x, y) = On(0.3, 0, 150);
            s.Haze(x, y, 360 / near, 110 / near, Lamplight, 0.5);
        }

        void Window(double from, double to, double low, double high, bool lit)
        {
            var (x, y) = On((from + to) / 2, (low + high) / 2);
            if (lit)
                s.Haze(x, y, 130 / near, 230 / near, "#ff8868", 0.36);
            // The frame is stroked before the pane is filled, so the fill hides the inner half of
            // the stroke; the bars must follow the fill.
            s.Line(Face(from, to, low, high), wall.Line, 3);
            s.Line(Polyline(On(from - 0.02, low - 14, 16), On(to + 0.02, low - 14, 16)), wall.Light, 12 / near, 0.7);
            s.Fill(Face(from, to, low, high), lit ? s.Down(y - 30, y + 30, "#ffb058", "#ffe8b0") : Slate.Shade);
            s.Line(Polyline(On((from + to) / 2, low), On((from + to) / 2, high))
                + Polyline(On(from, high - 80), On(to, high - 80)), wall.Line, 1.2);
        }
    }

    static void Lamps(Sketch s)
    {
        // Listed from far to near so that closer posts cover distant ones. Glow and reflection are
        // drawn outside the scaled block and so divide by far themselves.
        foreach (var (aside, far) in ((double, double)[])[(-700, 6.4), (700, 6), (-700, 4), (690, 3.7), (-700, 2.2)])
        {
            var (x, y) = Street.At(aside, far);
            s.Haze(x, y, 360 / far, 110 / far, Lamplight, 0.45);
            Glitter(s, x, y + 10, 70 / far, 520 / far, "#ffcc88", 0.7, (int)y);
            s.At(x, y, 2.3 / far, () => s.Stamp(() =>
            {
                s.Inked("M-20 0V-12L-12-20-10-74-14-80-5-92-4-300-10-306-4-314V-330"
                    + "H4V-314L10-306 4-300 5-92 14-80 10-74 12-20 20-12V0Q0 7-20 0Z", s.Round(-12, 12, Iron), 3.4);
                s.Rod("M-28-290H28M-4-262q-24-6-18-24M4-262q24-6 18-24", Iron, 3, 2);
                CageLamp(s, 0, -330, 1.05, Iron, 0.6);
            }));
        }
    }

    static void Umbrella(Sketch s, double x, double y) => s.At(x, y, 0.8, () =>
    {
        s.Footing(0, 0, 70, 0.5, Night);
        s.Haze(10, 36, 60, 44, Velvet.Ground, 0.4);
        // Only the umbrella is tilted; its shadow and red reflection stay flat on the ground. The
        // shaft starts at -62, above the canopy's crown near -50, so a tip shows.
        s.At(8, -50, 1, 38, () =>
        {
            s.Rod("M0-62V76q0 12-10 12t-9-10", Marble, 3.4);
            s.Inked("M-76 8C-70-70 70-70 76 8q-18-12-36 2q-20-14-40 0q-20-14-40 0q-18-14-36-2Z",
                s.Across(-70, 70, Velvet.Ground, Velvet.Shade), 3.6, () =>
            {
                s.Line("M-40 10Q-34-36 0-52Q34-36 40 10M0-52V10", Velvet.Line, 1.4);
                s.Line("M-62-10Q-48-42-16-46", Velvet.Light, 3);
            });
        });
    });

    static void HangingLamp(Sketch s)
    {
        // The last stroke is the chain, ending at y 100 above the lamp's x of 612, so the lamp's
        // position and size have to match it.
        s.Rod("M740 70H590q-18 0-16-16t16-6M740 170Q660 160 640 72M740 130q-40 10-50-20t22-26t4 22M612 70v30", Iron, 6, 4);
        CageLamp(s, 612, 210, 1.35, Iron, 0.36);
    }

    static void Railing(Sketch s) => s.At(-10, 1300, () =>
    {
        var iron = Mix(Iron, Night, 0.05);
        // Each spike stands 34 further right and 36 lower, and the rails below are drawn at nearly
        // the same slope, so both must change together.
        for (var i = 0; i < 5; i++)
            s.At(14 + i * 34, -250 + i * 36, () => s.Stamp(() =>
                s.Inked("M-4 260V22L-9 16-4 10-11-4 0-34 11-4 4 10 9 16 4 22V260Z", s.Round(-9, 9, iron), 4)));
        s.Rod("M-10-226 170-34M-10-110 110 20", iron, 8, 4);
    });

    static void Roses(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        var stone = Mix(Marble, Night, 0.3);
        s.Inked("M-44 0V-22H-22L-14-48Q-66-60-66-124H66Q66-60 14-48L22-22H44V0Z", s.Round(-66, 66, stone), 5, () =>
            s.Line(Many(5, i => $"M{i * 24 - 48}-112Q{i * 22 - 44}-70 {i * 8 - 16}-56"), stone.Line, 2, 0.6));
        s.Rod("M-70-126Q0-108 70-126", stone, 12, 5);
        Foliage(s, 0, -170, 96, 52, new("#78a8c8", "#34608c", "#283c74", "#1c2050"), 3, 4, 15);
        // Every bloom restarts its generator from the same seed, so the four differ only in
        // position and size.
        foreach (var (dx, dy, size) in ((int, int, double)[])[(-62, -160, 1), (-24, -198, 1.15), (-12, -146, 0.9), (30, -178, 1)])
            s.At(dx, dy, size, () => s.Stamp(() =>
            {
                s.Inked(Billow(new Random(2), 0, 0, 14, 12, 6), s.Glow(-4, -5, 22, "0 #f878a0", "1 " + Velvet.Shade));
                s.Line("M0-1q4-4-2-5t-5 6 9 6 7-9M-13 0q3 12 14 11", Velvet.Line, 1.4);
            }));
    });

    static void Drizzle(Sketch s)
    {
        var random = new Random(5);
        s.Line(Many(70, _ => $"M{random.Next(720)} {random.Next(1200)}l-4 {random.Next(18, 30)}"), "#d8c8ff", 1, 0.2);
    }
}
