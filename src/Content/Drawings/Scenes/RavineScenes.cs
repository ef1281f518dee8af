/*
 * Paints two pictures for Scenes, a pair of dragon footprints and a huge open eye, onto the sketch
 * that is handed in. Footprint leaves its work to Print, which lays the same foot down small and
 * then large; Eye runs from the scales inwards to the pupil and out again to the lids. Later
 * shapes cover earlier ones, so the order of calls is the order of depth, and Nearer parts the
 * layers between which figures can stand. Fixed seeds make cracks and scales repeat from run to
 * run.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class RavineScenes
{
    static readonly Ramp
        Hide = new("#ff9c7c", "#c04c50", "#842c4c", "#401a44"), Horn = new("#fff0c0", "#e8b060", "#a0684c", "#4c2848"),
        Iron = new("#b8b0d0", "#6c6490", "#443c6c", "#241c48"), Gold = new("#fff6b0", "#ffc040", "#e07820", "#7a2c28");

    /// <summary>Where the sleepwalking dragon has trodden, a house has room.</summary>
    public static void Footprint(Sketch s)
    {
        Print(s, 372, 762, 0.16, 10);
        Print(s, 360, 1090, 0.98, 0);
    }

    /// <summary>
    /// In this transform list the turn works on the foot first and the halving of its height last,
    /// so a turned print still lies flat on the ground; the other way round the flattened print
    /// itself would tilt.
    /// </summary>
    static void Print(Sketch s, double x, double y, double size, double turn) =>
        s.At(x, y, size, () => s.Group($"scale(1 0.5) rotate({turn})", () =>
    {
        string[] parts = [Curve.Closed("-150,60 -170,-60 -90,-150 0,-170 90,-150 170,-60 150,60 80,190 0,226 -80,190"),
            .. ((string[])["-70,-40,170 -190,-170,150 -270,-280,110 -330,-380,50 -356,-450,0",
                "0,-60,180 -4,-230,160 0,-380,116 4,-490,50 0,-570,0",
                "70,-40,170 190,-170,150 270,-280,110 330,-380,50 356,-450,0", "0,120,120 -10,260,70 -30,350,0"])
                    .Select(Curve.Strand)];
        s.Haze(0, -60, 460, 420, "#ff7a38", 0.55);
        // One colour goes round all parts before the next, narrower one, so that the bands run on
        // across the joints. Half of each width shows outside the edge: 20, then 11, then 4.
        foreach (var (colour, width) in ((string, int)[])[("#2a1440", 40), ("#8a4450", 22), ("#ffa04c", 8)])
            foreach (var part in parts) s.Line(part, colour, width);
        foreach (var part in parts) s.Fill(part, "#200f38");
        // Filling each part once more, 40 lower and clipped to its own outline, leaves a dark
        // strip at the upper edge that gives the hollow its depth.
        foreach (var part in parts)
            s.Within(part, () => s.At(0, 40, () => s.Fill(part, s.Down(-560, 340, "#4c2048", "#6c2c48"))));
        // The rock is cracked under each toe, and glows from below.
        var random = new Random(7);
        s.Haze(0, -40, 210, 190, "#ff8a3c", 0.5);
        // A crack begins 12 percent of the way to its end, and 20 higher: for (10, -500) at (1.2,
        // -80). All share one generator, so a new end within the list reshapes the cracks after
        // it.
        foreach (var to in (Spot[])[(-300, -370), (-50, -330), (10, -500), (60, -300), (300, -370), (150, 60), (-150, 70),
            (40, 200), (-30, 300)])
        {
            var crack = Polyline(Rugged(random, 0.16, 3, (to.X * 0.12, to.Y * 0.12 - 20), to));
            s.Line(crack, "#ff8a3c", 11, 0.4).Line(crack, "#ffb45c", 5).Line(crack, "#fff0b0", 1.8);
        }
    }));

    /// <summary>In the eye that opens stands one small granddaughter.</summary>
    public static void Eye(Sketch s)
    {
        s.Fill("M0 0H720V1010Q560 960 360 990 160 1020 0 960Z", s.Down(0, 1000, Hide.Shade, Hide.Ground, "#6a2448"));
        var random = new Random(5);
        for (var row = 0; row < 15; row++)
            for (var i = 0; i < 9; i++)
            {
                // Odd rows move by half of the 92 step: row 0 begins at x -20, row 1 at 26. A
                // scale is 100 wide and 88 high on steps of 92 and 68, so each row hides the tips
                // of the one above.
                double x = i * 92 + row % 2 * 46 - 20, y = row * 68 - 10;
                s.Cel(Curve.Closed($"{x - 50},{y - 22}! {x - 44},{y + 22} {x},{y + 54}! {x + 44},{y + 22} {x + 50},{y - 22}! " +
                    $"{x},{y - 34}"),
                    Mix(Hide, "#5c1c48", 0.15 + random.NextDouble() * 0.3), 7, ink: 2.4);
            }
        s.Light(360, 430, 520, "#ffb860", 0.55);
        s.Inked(Curve.Closed("20,470! 120,270 340,176 560,250 704,440! 600,620 380,704 160,640"), "#3a143c", 8);
        // Kept in a local because the shadow and shine, one layer nearer, are clipped to the same
        // outline.
        var ball = Curve.Closed("44,468! 140,300 340,214 540,284 680,442! 580,590 380,660 180,610");
        s.Inked(ball, s.Down(214, 660, Gold.Shade, Gold.Ground, Gold.Light), 5, () =>
        {
            s.Oval(360, 436, 224, 224, s.Glow(360, 436, 224, "0 " + Gold.Light, "0.5 " + Gold.Ground, "0.86 #e86a28",
                "1 #8c2c34"));
            s.At(360, 436, () => s.Around(40, i => s.Fill($"M-5-210L0-{(i % 2 == 0 ? 110 : 150)} 5-210Z", "#b8442c", 0.5)));
            s.Fill(Curve.Closed("360,226! 404,330 410,436 404,542 360,646! 316,542 310,436 316,330"), "#34102c");
            s.Light(360, 470, 130, "#ffb050", 0.7);
        });
        s.Nearer();
        // Over the reflection: the lids, and the shine of the eye.
        s.Within(ball, () =>
        {
            s.Fill("M0 200H720V330Q400 190 0 400Z", "#34102c", 0.45);
            s.Oval(250, 330, 54, 34, "#ffffff", 0.85, -28).Oval(470, 560, 26, 14, "#ffffff", 0.5, -20);
        });
        s.Inked(Curve.Closed("-30,420! 120,220 340,120 580,210 760,400! 760,330 600,120 340,60 100,150 -30,330!"),
            s.Down(60, 400, Hide.Light, Hide.Ground, Hide.Shade), 6);
        s.Inked(Curve.Closed("-30,480! 150,630 380,712 610,636 760,470! 760,560 620,700 380,770 130,700 -30,570!"),
            s.Down(480, 770, Hide.Ground, Hide.Shade), 6);
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])[(60, 250, 90, -38), (190, 140, 120, -20),
            (350, 84, 140, 0), (520, 128, 120, 20), (660, 240, 90, 38)])
            s.At(x, y, 1, turn, () => s.Cel($"M-30 16Q-18-{length / 2} 0-{length}Q18-{length / 2} 30 16Q0 30-30 16Z", Horn, 8));
        s.Nearer();
        // The pudding that was never burnt.
        s.At(122, 1010, 1.1, () =>
        {
            s.Footing(0, 4, 120);
            s.Rod("M96-96 206-128", Iron, 17);
            s.Inked("M-106-112H106L94-14Q88 6 64 6H-64Q-88 6-94-14Z", s.Round(-106, 106, Iron), 4);
            s.Inked(Disc(0, -112, 110, 27), Iron.Light, 4).Oval(0, -110, 98, 21, "#fff0c4")
                .Oval(-10, -112, 70, 12, "#ffffff", 0.7);
            s.Rod("M30-116 74-236", Horn, 11);
            // The t mirrors the bend before it: with a lean of 20 the steam bows right first and
            // then equally far left.
            foreach (var (x, lean) in ((int, int)[])[(-50, 20), (0, -24), (44, 18)])
                s.Line($"M{x}-140q{lean}-30 0-60t0-70", "#fff4e8", 9, 0.5);
        });
    }
}
