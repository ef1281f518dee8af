/*
 * Paints a starlit terrace on a Sketch from back to front: sky, clouds, gate, bookshelf, stairs
 * and floor, then loose pages and stacked books. Draw is the entry that Themes registers under
 * "edge"; its call order decides what covers what, with Nearer called between the distant, middle
 * and front groups. Gate, BrokenTelescope and Ledgers draw in local coordinates set by At, while
 * the shelf and the stairs work out their own perspective. Bindings colours both the shelf and the
 * ledgers, and a fixed random seed makes the shelf repeatable.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>The last terrace above the dawn. Stairs of light climb to the gate, the shelf of ledgers runs on for ever.</summary>
static class SkysEdge
{
    const string Starlight = "#fff0c8", Night = "#1c1a58";

    static readonly Plain Terrace = new(360, 500);

    static readonly Ramp
        Marble = new("#fffaf0", "#e4d4f0", "#a494d4", "#60549c"), Gold = new("#fffbd8", "#f8d078", "#c88c58", "#7c4c60"),
        Shelf = new("#b8a0e8", "#5c4ca4", "#403884", "#242058");

    /// <summary>
    /// The number of colours matters too: EndlessShelf passes it to Random.Next, so adding one
    /// reshuffles the books, and Ledgers steps through the list modulo its length.
    /// </summary>
    static readonly string[] Bindings = ["#e87ca4", "#6c8ce0", "#f0d8b8", "#9070d8", "#50a8c0", "#e8b068", "#4c54b0"];

    public static void Draw(Sketch s)
    {
        Dawn(s);
        Constellations(s);
        Clouds(s);
        s.Nearer();
        Gate(s, 490, 190);
        EndlessShelf(s);
        Stairs(s);
        Floor(s);
        Balustrade(s);
        BrokenTelescope(s, 640, 880);
        s.Nearer();
        Pages(s);
        Ledgers(s, 50, 1310, 1.3, 5);
        Ledgers(s, 680, 1320, -1.2, 3);
    }

    static void Dawn(Sketch s)
    {
        Sky(s, 620, "0 #101048", "0.35 #2c2888", "0.62 #8058bc", "0.82 #f898bc", "1 #ffe8c0");
        StarRiver(s, (60, -20), (760, 420), 110, "#8c70f0", "#ffd0f0", 5);
        Stars(s, 77, 120, 480);
        s.Haze(400, 590, 380, 150, "#fff4d0", 0.95);
    }

    static void Constellations(Sketch s)
    {
        foreach (var stars in (Spot[][])[[(230, 70), (276, 110), (330, 92), (316, 170), (276, 110)],
            [(610, 360), (650, 320), (690, 350), (670, 410)]])
        {
            s.Line(Polyline(stars), Starlight, 1, 0.45);
            foreach (var (x, y) in stars)
                s.Spark(x, y, 7, Starlight);
        }
    }

    static void Gate(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Light(0, 0, 300, "#ffd8c8", 0.6);
        // Twelve rays stand 30 degrees apart. Rays 0, 3, 6 and 9 reach 220 * 1.3 = 286, the others
        // 220 * 0.9 = 198. Their paint fades from 0.4 at the hub to nothing at the tip.
        for (var ray = 0; ray < 12; ray++)
            s.At(0, 0, ray % 3 == 0 ? 1.3 : 0.9, ray * 30, () =>
                s.Fill("M0 0-16-220H16Z", s.Down(-220, 0, Starlight + " 0", Starlight + " 0.4")));
        s.Line(Disc(0, 0, 112) + Disc(0, 0, 134), Gold.Ground, 1.2, 0.8);
        s.Rod(Disc(0, 0, 92), Gold, 8, 0);
        // One place on the ring for each of the sixty stars.
        for (var star = 0; star < 60; star++)
            s.At(0, 0, 1, star * 6, () => s.Spark(0, -123, star % 5 == 0 ? 9 : 3.6, Starlight));
        foreach (var turn in (int[])[-24, 32])
            s.At(0, 0, 1, turn, () => s.Line(Disc(0, 0, 164, 40), Gold.Light, 1.6, 0.6));
        s.Light(0, 0, 120, "#ffffff", 0.9);
        s.At(0, 0, 1, 45, () => s.Spark(0, 0, 48, Gold.Light));
        s.Spark(0, 0, 86, "#ffffff");
    });

    static void Clouds(Sketch s)
    {
        Cloud(s, 660, 570, 420, "#ffe4d8", "#d888c0", 1, 5);
        Cloud(s, 170, 580, 400, "#ffe4d8", "#e098c4", 1, 3);
        Wisp(s, 400, 500, 300, "#ffe8e0", 0.7, 4);
        CloudSea(s, 4, 604, 32, "#fff4e0", "#eca4c8");
        CloudSea(s, 6, 670, 56, "#ffdcdc", "#a878c8");
        CloudSea(s, 9, 790, 84, "#e8b4dc", "#6c54b0");
    }

    static void EndlessShelf(Sketch s)
    {
        // The draws below, down to the Billows at the end, share this one seeded sequence, so an
        // extra or missing call changes the books and clouds after it.
        var random = new Random(4);
        for (var bay = 11; bay >= 0; bay--)
        {
            // Bays go from far to near, and each starts where the next nearer one ends, since far
            // is near times 1.3. The share of haze, air, is 0 at bay 0 and about 0.87 at bay 11.
            double near = Math.Pow(1.3, bay), far = near * 1.3, air = 1 - Math.Pow(0.83, bay);
            // Maps a place on the shelf front to the page by dividing by its distance. At height
            // 0, distance 1 gives (-20, 790) and distance 2 about (155, 649); x tends to 330 as
            // the bays recede. The logarithm lifts far points slightly.
            Spot On(double along, double up)
            {
                var distance = double.Lerp(near, far, along);
                return (330 - 350 / distance, 520 + (270 - up) / distance - Math.Log(distance) * 8);
            }
            string Face(double from, double to, double low, double high) =>
                Polygon(On(from, low), On(from, high), On(to, high), On(to, low));
            string Far(string colour) => Mix(colour, "#f8b8c8", air);
            s.Fill(Face(0, 1, -20, 800), Far(Shelf.Line));
            var spines = Bindings.Select(_ => "").ToArray();
            var bands = "";
            // Nearer bays show more books in a row: 7 at bay 0, 3 at bay 4 and 2 from bay 5 on.
            // Bays 8 to 11 skip the loop below and hold no books.
            var count = Math.Max(2, 7 - bay);
            for (var row = 0; row < 8 && bay < 8; row++)
                for (var i = 0; i < count; i++)
                {
                    // A book's top is at most 84 above the base of its row, which leaves 6 below
                    // the next board at 98 - 8 = 90. The height is drawn before the gap test, so a
                    // skipped book still uses up that random number.
                    double from = (i + 0.06) / count, to = (i + 0.94) / count, top = row * 98 + random.Between(62, 84);
                    if (random.Next(12) == 0)
                        continue;
                    spines[random.Next(spines.Length)] += Face(from, to, row * 98, top);
                    bands += bay < 3 ? Face(from, to, top - 16, top - 12) + Face(from, to, row * 98 + 14, row * 98 + 17) : "";
                }
            for (var i = 0; i < spines.Length; i++)
                s.Fill(spines[i], Far(Mix(Bindings[i], Shelf.Ground, 0.4)));
            s.Fill(bands, Gold.Ground, 0.8);
            s.Fill(Many(9, row => Face(0, 1, row * 98 - 8, row * 98 + 2)), Far(Shelf.Light));
            s.Fill(Face(-0.02, 0.12, -40, 830), Far(Marble.Shade));
            s.Fill(Face(0.06, 0.12, -40, 830), Far(Gold.Ground));
            var (x, y) = On(0.05, 846);
            s.Spark(x, y, 20 / near, Starlight);
        }
        s.Haze(310, 520, 90, 110, "#ffe8d8", 0.8);
        Billows(s, random, "#ffe0e0", "#8c68bc", 800, (250, 640, 40), (190, 690, 54), (90, 750, 66), (0, 800, 60));
    }

    static void Stairs(Sketch s)
    {
        const string Way = "490,280 530,330 560,390 520,470 440,560 390,660 370,760";
        const int Steps = 26;
        // The bound is inclusive, so 27 steps are drawn and near runs from 0 below the gate to
        // exactly 1 at the terrace.
        for (var i = 0; i <= Steps; i++)
        {
            var near = (double)i / Steps;
            var (x, y) = Curve.Along(Way, Math.Pow(near, 1.2));
            // Steps grow faster than linearly toward the viewer. At near = 0.5 the half width is
            // about 43.5, against 14 at the top and 110 at the foot, and the tread 4.65, against
            // 1.4 and 14.4.
            double half = 14 + Math.Pow(near, 1.7) * 96, tread = 1.4 + near * near * 13, riser = 1.6 + near * 5;
            s.Haze(x, y + riser, half * 1.7, 14 + near * 26, "#fff0d0", 0.3);
            s.Fill(Box(x - half, y, half * 2, riser * 2.4), s.Down(y, y + riser * 2.4, "#a860b0 0.7", "#ffb0c0 0"));
            s.Fill(Box(x - half, y, half * 2, riser * 0.8), s.Across(x - half, x + half, "#e8a060", "#ffdc90", "#e8a060"));
            s.Fill(Polygon((x - half, y), (x - half * 0.88 + 4, y - tread), (x + half * 0.88 + 4, y - tread), (x + half, y)),
                s.Across(x - half, x + half, "#ffe8b8", "#ffffff", "#ffe8b8"));
        }
        s.Glimmer(2, 30, 480, 480, 150, 220, Starlight, 1.6);
    }

    static void Floor(Sketch s)
    {
        const double Middle = 1.7;
        s.Inked(Curve.Closed("-40,900! 100,796 360,764 620,796 760,900! 760,1300! -40,1300!"),
            s.Down(764, Height, "#c8a0dc", "#6458b4", "#38348c", Night), 4, () =>
        {
            s.Rod(Curve.Open("-40,908 100,802 360,769 620,802 760,908"), Marble, 12, 2);
            s.Line(Many(24, i => Polyline(Terrace.Around(0, Middle, 520, i * 15),
                Terrace.Around(0, Middle, i < 13 ? 1100 : 800, i * 15))) + Terrace.Ring(0, Middle, 740), Night, 1.4, 0.3);
            s.Fill(Terrace.Ring(0, Middle, 520), Night, 0.3);
            Glitter(s, 370, 776, 110, 330, "#ffe0c0", 0.45, 6);
            s.Line(Terrace.Ring(0, Middle, 520), Gold.Ground, 4, 0.8);
            s.Line(Terrace.Ring(0, Middle, 460) + Terrace.Ring(0, Middle, 250) + Many(60, i =>
                Polyline(Terrace.Around(0, Middle, i % 5 == 0 ? 460 : 492, i * 6), Terrace.Around(0, Middle, 520, i * 6))),
                    Gold.Ground, 1.4, 0.65);
            // The two passes paint the dark and the light halves of a star's eight points. Point 0
            // has its tip at radius 440 and 0 degrees, and waist corners at radius 80 and 22.5
            // degrees to either side. Neighbouring points share those corners, so the halves meet
            // without a gap.
            foreach (var (side, colour) in ((int, string)[])[(-1, Gold.Shade), (1, Gold.Light)])
                s.Fill(Many(8, i => Polygon(Terrace.At(0, Middle), Terrace.Around(0, Middle, i % 2 == 0 ? 440 : 250, i * 45),
                    Terrace.Around(0, Middle, 80, i * 45 + side * 22.5))), colour, 0.62);
            s.Glimmer(8, 40, 360, 1060, 380, 220, "#d8d0ff", 1.2);
        });
    }

    static void Balustrade(Sketch s)
    {
        foreach (var (x, y, size, broken) in ((double, double, double, bool)[])[(236, 784, 0.6, false), (500, 786, 0.6, false),
            (110, 816, 0.74, true), (30, 870, 0.95, false)])
            s.At(x, y, size, () =>
            {
                s.Fill(Box(-18, 4, 36, 110), s.Down(4, 114, Marble.Ground + " 0.35", Marble.Ground + " 0"));
                s.Inked(broken ? "M-17-14V-92L-6-78 3-86 17-60V-14Z" : Box(-17, -136, 34, 122),
                    s.Round(-17, 17, Marble), 3.4, () =>
                    s.Line("M-8-136V0M2-136V0M10-136V0", Marble.Line, 1, 0.4));
                s.Inked("M-26 2V-10L-20-18H20L26-10V2Q0 9-26 2Z" + (broken ? "" : "M-18-130-26-140V-148H26V-140L18-130Z"),
                    s.Round(-26, 26, Gold), 3.4);
                // The broken post has no cap and so carries no lamp. The return leaves only this
                // post's callback; the loop goes on.
                if (broken)
                    return;
                s.Light(0, -182, 90, Starlight, 0.8);
                s.Spark(0, -182, 26, "#ffffff");
            });
    }

    static void BrokenTelescope(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        s.Footing(0, 4, 70, 0.4);
        s.Rod("M0-130 14-14M0-130-52 8M0-130 56 14M-32-44 36-42", Shelf, 8);
        s.At(0, -146, 1, -32, () =>
        {
            // half has to match the path's half width, with the path centred on x = 0, because the
            // shading spans -half to half.
            void Tube(string path, double half, Ramp ramp) => s.Inked(path, s.Round(-half, half, ramp), 3.4);
            Tube(Box(-7, 76, 14, 26), 7, Gold);
            Tube(Box(-14, 40, 28, 40), 14, Marble);
            Tube("M-21 44V-70L-12-58-6-78 4-60 12-72 21-54V44Z", 21, Gold);
            Tube(Box(-24, 34, 48, 10) + Box(-24, -24, 48, 12), 24, Shelf);
            s.Light(0, -90, 70, "#a8e0ff", 0.8);
            s.At(-14, -106, 1, -14, () =>
            {
                Tube("M-24-50V4L-14 16-6 0 4 18 14 4 24 16V-50Z", 24, Gold);
                Tube("M-29-66H29V-46Q0-40-29-46Z", 29, Marble);
                s.Inked("M-29-66a29 9 0 1 0 58 0a29 9 0 1 0-58 0Z", s.Across(-29, 29, "#ffffff", "#78c0f8", "#6868d8"));
            });
            s.Inked("M30-96 46-104 40-84ZM-46-74-34-66-50-58ZM44-128l10-8 2 14Z", "#d0f0ff", 2);
        });
        s.Inked("M-11-136a11 11 0 1 0 22 0a11 11 0 1 0-22 0Z", s.Round(-11, 11, Marble));
    });

    static void Pages(Sketch s)
    {
        foreach (var (x, y, size, turn) in ((double, double, double, double)[])[(250, 330, 0.4, 20), (204, 220, -0.6, -30),
            (120, 110, 0.9, 24), (300, 410, -0.26, 50), (670, 90, -0.8, -20), (676, 500, 0.55, 30), (170, 470, 0.34, -24)])
            s.At(x, y, size, turn, () => s.Stamp(() =>
            {
                s.Light(0, 0, 80, Starlight, 0.4);
                s.Inked("M-26-34Q0-26 24-38Q18 0 32 28Q4 42-18 34Q-30 4-26-34Z", s.Across(-20, 36, Marble.Light, Marble.Ground));
                s.Line(Many(4, i => $"M{-17 + i} {-19 + i * 10}q16 4 {31 - i % 2 * 8}-2"), Marble.Shade, 1.6);
                s.Spark(14, 23, 7, Gold.Shade);
            }));
    }

    static void Ledgers(Sketch s, double x, double y, double size, int count) => s.At(x, y, size, () =>
    {
        for (var i = 0; i < count; i++)
        {
            // Steps of three through seven colours do not repeat within seven books: a stack of
            // five takes entries 5, 1, 4, 0 and 3.
            var cover = Ramp.Of(Mix(Bindings[(i * 3 + count) % Bindings.Length], Night, 0.3));
            // Remainders scatter the books without a random source. From the bottom up, a stack of
            // five shifts by -16, 4, -6, -16 and -26 and turns by -4, 3, 1, -1 and -3 degrees,
            // each book 33 higher and 0.04 smaller than the one under it.
            s.At(i * 23 % 30 - 16 - i * 3, -i * 33, 1 - i * 0.04, i * 7 % 9 - 4, () =>
            {
                s.Inked("M-80 0V-30L-30-58 92-50V-20L50 8Z", cover.Shade, 4);
                s.Fill("M-80-30-30-58 92-50 50-22Z", cover.Ground);
                s.Fill("M53-19 88-43V-22L53 2Z", Marble.Ground);
                s.Line("M55-12 86-34M55-6 86-28", Marble.Shade, 1);
                s.Line("M-56-27V0M-48-26V1M26-22V5M34-22V5M-56-33-26-52 70-46 44-28Z", Gold.Ground, 1.8, 0.9);
                s.Spark(-10, -11, 9, Gold.Ground);
            });
        }
    });
}
