/*
 * Paints two pictures of the city, each with one public method that draws straight into the Sketch
 * it is given. Both go from far to near and call Nearer between groups; later shapes cover earlier
 * ones, so the order of the calls is part of the picture. Umbrella paints no background above the
 * roofs, while Bow begins by filling the whole 720 by 1280. The two share nothing but the colour
 * ramps.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class CityScenes
{
    /// <summary>
    /// The colours of a ramp run from the lightest to the darkest, and the darkest serves for seams
    /// and outlines.
    /// </summary>
    static readonly Ramp
        Tile = new("#8c88d0", "#4c4888", "#302c64", "#18163c"), Velvet = new("#ff8ca4", "#c8385c", "#842450", "#3c1440"),
        Wood = new("#f0c08c", "#a86c5c", "#6c4054", "#341c44"), Silver = new("#ffffff", "#c8cce8", "#7c80b4", "#34386c"),
        Brick = new("#d08c98", "#8c5470", "#5c3860", "#2c1c44"), Cuff = new("#8c9cf0", "#414bab", "#2c3180", "#181c54");

    /// <summary>Rain on the roofs. Lenore has drawn her sword, and is offered an umbrella.</summary>
    public static void Umbrella(Sketch s)
    {
        // Each row of tiles is nearer than the last.
        s.Inked("M-20 760H740V1300H-20Z", Tile.Shade, 5, () =>
        {
            // Counts down from the nearest row, because a tile hangs 1.5 times its height and so
            // reaches half a tile over the row below. Drawn the other way round, the lower rows
            // would cover these round ends.
            for (var row = 14; row >= 0; row--)
                for (var i = -8; i <= 8; i++)
                {
                    // Each row is 12 percent higher than the one behind it, and the division by
                    // 0.12 sums up the heights of all rows before, so no gap opens: row 0 is 24
                    // high at 744, row 1 is 26.88 high at 744 + 2.88 / 0.12 = 768. Change 1.12 and
                    // 0.12 together. Odd rows are shifted by half a tile.
                    var high = 24 * Math.Pow(1.12, row);
                    var (y, wide) = (744 + (high - 24) / 0.12, high * 2.1);
                    var x = 360 + (i + row % 2 * 0.5) * wide;
                    // Leaves out tiles far outside the picture. Row 11, the lowest to start above
                    // the edge at 1300, has tiles 175 wide; half of that is 88, so a tile centred
                    // 120 outside can't be missed.
                    if (x is < -120 or > 840) continue;
                    // The 70 keeps the sum positive, as % would give negative shares for negative
                    // i. The lowest sum is -56 + 70 = 14, which leaves 2 and mixes in 0.24.
                    s.Cel($"M{N(x - wide / 2)} {N(y)}H{N(x + wide / 2)}V{N(y + high * 0.9)}Q{N(x + wide * 0.4)} " +
                        $"{N(y + high * 1.5)} {N(x)} {N(y + high * 1.5)}T{N(x - wide / 2)} {N(y + high * 0.9)}Z",
                        Mix(Tile, "#20205c", (i * 7 + row * 5 + 70) % 4 * 0.12), high * 0.1, ink: 2.6);
                }
            s.Haze(330, 1010, 300, 120, "#b8b4ff", 0.3);
        });
        // The ridge, and a chimney on it.
        s.Inked("M560 770V600H668V770Z", s.Across(560, 668, Brick.Ground, Brick.Shade), 5,
            () => Masonry(s, 3, 560, 600, 108, 170, 22, Brick));
        s.Inked("M546 604V574H682V604Z", Brick.Light, 5);
        // Each ridge tile is 64 wide but the step is 62, so neighbours overlap by 2. They come
        // after the chimney and hide its foot.
        for (var x = -20; x < 740; x += 62) s.Cel($"M{x} 778V752Q{x + 32} 730 {x + 64} 752V778Z", Tile, 5);
        s.Nearer();
        // A fixed seed gives the same rain at every drawing. Each drop takes x, y and length in
        // this order, so another call in between would move all later drops.
        var random = new Random(9);
        s.Line(Many(90, _ => $"M{N((random.Between(0, 760), random.Between(0, 1260)))}l-9 {random.Between(34, 70):0}"),
            "#cfd8ff", 2.4, 0.5);
        // The Starkeeper's own hand, with ink on its fingers.
        s.At(604, 760, 1, 16, () =>
        {
            s.Rod("M0-280V250", Silver, 11);
            // Six scallops of 70 lead back over the 420 of the lower edge. The ribs start at the
            // joints between them, so both have to change together.
            s.Inked("M-210-170C-190-350 190-350 210-170q-36-34-70 0q-34-40-70 0q-34-42-70 0q-34-42-70 0q-34-40-70 0q-34-34-70 0Z",
                s.Across(-210, 210, Velvet.Light, Velvet.Ground, Velvet.Shade), 5, () =>
                s.Line("M-140-170Q-110-290 0-308M-70-170Q-56-270 0-308M0-170V-308M70-170Q56-270 0-308M140-170Q110-290 0-308",
                    Velvet.Line, 3));
            s.Rod("M0-308V-330", Silver, 9);
            // The hand comes after the pole to close round it, and the cuff after the hand to
            // cover its end.
            s.At(-8, 120, 3, -100, () => Hands.Grip.Draw(s, Palette.Skin));
            foreach (var (x, y, r) in ((int, int, int)[])[(62, 50, 8), (78, 66, 6), (46, 62, 4), (70, 88, 5)])
                s.Oval(x, y, r, r * 0.8, "#38408c", 0.85);
            s.At(20, 120, 1, 14, () => s.Cel("M24-46H260V66H24Q10 10 24-46Z", Cuff, 12)
                .Rod("M34-44Q22 10 34 62", Ornament.Pearl, 9));
        });
    }

    /// <summary>After a hundred days the last note has sounded, and the Conductor bows.</summary>
    public static void Bow(Sketch s)
    {
        s.Fill("M0 0H720V1280H0Z", s.Down(0, 800, "#2c1444", "#6c2454", "#a84860"));
        s.Light(360, 380, 460, "#ffd890", 0.9);
        // Both beams lean inwards: they land on 70 to 450 and 270 to 650, and are brightest where
        // they cross in the middle.
        foreach (var (x, lean) in ((int, int)[])[(200, 60), (520, -60)])
            s.Fill($"M{x - 26} 0H{x + 26}L{x + lean + 190} 800H{x + lean - 190}Z", s.Down(0, 800, "#fff0b8 0.5", "#fff0b8 0.06"));
        // Boards spread from 66 apart at the back to 190 at the front. The one with i = 6 is
        // upright; the next runs from 426 to 550.
        s.Inked("M-20 700H740V1300H-20Z", s.Down(700, 1100, Wood.Ground, Wood.Shade), 4, () =>
            s.Line(Many(12, i => $"M{360 + (i - 6) * 66} 700L{360 + (i - 6) * 190} 1280"), Wood.Line, 3, 0.7));
        s.Both(360, () =>
        {
            s.Inked("M250-20H420V860Q340 900 262 850 330 560 250-20Z",
                s.Across(250, 400, Velvet.Shade, Velvet.Ground, Velvet.Shade, Velvet.Ground), 5,
                () => s.Line("M292-20Q350 480 300 860M336-20Q380 480 344 870", Velvet.Line, 4));
            s.Rod("M262 560Q320 590 400 560", Metal.Gold.Ramp, 12);
        });
        // Drawn after the curtains to hide their upper ends. The widths of the scallops must add
        // up to the 760 between the edges: four of 120 and two of 140.
        s.Inked("M-20-20H740V70q-60 60-120 0q-60 60-120 0q-70 66-140 0q-70 66-140 0q-60 60-120 0q-60 60-120 0Z",
            s.Down(0, 110, Velvet.Ground, Velvet.Shade), 5);
        // The side of the platform repeats the radii 170 and 34 of its top, or the edges would
        // come apart.
        s.Inked(Disc(360, 742, 170, 34), Wood.Light, 4).Inked("M190 742a170 34 0 0 0 340 0V780a170 34 0 0 1-340 0Z",
            Velvet.Shade, 4);
        s.Nearer();
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(150, 300, 1, -14), (572, 270, 1.1, 12),
            (262, 190, 0.8, 8), (476, 160, 0.9, -8)])
            s.At(x, y, size, turn, () =>
            {
                s.Light(0, -10, 60, "#ffe89c", 0.8);
                s.Line("M-10 14V-40L24-50V4", "#fff4c0", 6).Fill(Disc(-20, 16, 12, 9) + Disc(14, 6, 12, 9), "#fff4c0");
            });
        s.Nearer();
        // The city tries to clap.
        foreach (var (x, y, size) in ((int, int, double)[])[(70, 1150, 1.1), (240, 1190, 1.2), (410, 1170, 1.1),
            (580, 1196, 1.2), (690, 1150, 1)])
            s.At(x, y, size, () =>
            {
                s.Fill("M-62 140Q-66 40-40 20 0 0 40 20 66 40 62 140Z" + Disc(0, -20, 36, 40), "#24123c");
                s.Both(() => s.Line("M54 70Q76 0 50-62L34-86", "#24123c", 22));
                foreach (var way in (int[])[-30, 0, 30]) s.At(0, -104, 1, way, () => s.Line("M0-30V-50", "#ffe89c", 5));
            });
    }
}
