/*
 * Draws small buildings, lamps, a post and a fire onto a Sketch. Apart from the window row and the
 * wall stones, a shape is laid out in units of its own around a foot or hanging point at 0,0, with
 * up being negative, and is placed and scaled by s.At. Paint goes from back to front: halo or
 * outline first, then bodies, then details that cover their seams. Cottage calls Panes inside its
 * own frame, so its windows scale with it.
 */
namespace Nivra.Content;

// What people have built and lit.
static partial class Land
{
    public const string Lamplight = "#ffb455", Wick = "#fff3c4";

    /// <summary>Lit windows in a row, with one glow for all.</summary>
    public static void Panes(Sketch s, double x, double y, double width, double height, int count = 1, double apart = 0)
    {
        // x is the middle of the first pane, not of the row: two panes at -33, 26 apart, put the
        // glow at -20.
        var middle = x + apart * (count - 1) / 2;
        s.Haze(middle, y - height / 2, width * 2.4 + apart * count / 2, height * 1.7, Lamplight, 0.55);
        var panes = Many(count, i => Arch(x + i * apart, y, width, height));
        // The dark line has to come before the glass, which then covers its inner half and leaves
        // a frame of about 13% of the width.
        s.Line(panes, "#3a2848", width * 0.26);
        s.Fill(panes, s.Down(y - height, y, "#ffbb5c", Wick));
        // One upright from the sill to the top, then a bar across at 48% of the height: the pen
        // drops 0.52 of it from the top.
        s.Line(Many(count, i => $"M{N(x + i * apart)} {N(y)}v{N(-height)}m{N(-width / 2)} {N(height * 0.52)}h{N(width)}"),
            "#8a4e40", width * 0.1);
    }

    /// <summary>Some stones of a wall, the rest left to the eye.</summary>
    public static void Masonry(Sketch s, int seed, double x, double y, double width, double height, double course, Ramp stone)
    {
        var random = new Random(seed);
        // The number of stones follows the area: 200 by 100 with courses of 10 gives 18 dashes in
        // either colour. Rows count down from y, and a dash can run past the right end by up to
        // 1.3 courses.
        foreach (var (colour, opacity) in ((string, double)[])[(stone.Light, 0.3), (stone.Line, 0.3)])
            s.Line(Many((int)(width * height / course / course / 11), _ =>
                $"M{x + random.Between(0, width):0} {N(y + random.Next((int)(height / course) + 1) * course)}" +
                $"h{course * random.Between(0.6, 1.3):0}"), colour, course * 0.66, opacity);
    }

    /// <summary>A timbered house of about 130 by 100, its gable to the light.</summary>
    public static void Cottage(Sketch s, double x, double y, double size, Ramp wall, Ramp roof, double ink = 2) =>
        s.At(x, y, size, () =>
    {
        const string Gable = "M-52 0V-48L-20-90 12-48V0Z", Side = "M12 0V-50H66V-3Z",
            Roof = "M-20-98Q12-92 46-95Q56-62 78-46Q46-40 18-42Q-6-60-20-98Z",
            Verge = "M-20-98Q-34-62-63-44L-58-39Q-32-58-20-85Q-8-58 14-38L20-43Q-6-60-20-98Z", Chimney = "M26-88V-110H38V-88Z";
        // Outlining the parts together before any fill leaves ink only around the whole house.
        // Dividing by the size undoes the scale: an ink of 2 at size 0.5 is 4 units here and 2 in
        // the picture.
        if (ink > 0)
            s.Outline([Gable, Side, Roof, Verge, Chimney], ink / Math.Abs(size));
        // The chimney comes before the roof, which hides its foot. Its gradient turns within 2
        // units, so it reads as two faces with an edge.
        s.Fill(Chimney, s.Across(31, 33, wall.Ground, wall.Shade));
        s.Fill("M24-113H40V-108H24Z", roof.Shade);
        s.Fill(Side, s.Down(-44, -24, wall.Line, wall.Shade));
        s.Fill(Gable, s.Down(-84, -40, wall.Shade, wall.Ground));
        s.Line("M-50-1V-46H10V-1M-50-3H10L64-5V-42M-50-34-39-46M10-34-1-46M38-42V-5", wall.Line, 2.4);
        s.Inked(Roof, s.Down(-98, -42, roof.Ground, roof.Shade), 0, () =>
        {
            // Four courses of ten arcs, 9 wide and 11 apart, each course shifted 3 to the right to
            // follow the slope.
            s.Line(Many(4, row => $"M{-20 + row * 3} {-85 + row * 11}" + Many(10, _ => "q4.5 5 9 0")), roof.Line, 1, 0.55);
            s.Line("M-20-97Q12-91 46-94", roof.Light, 3, 0.8);
        });
        s.Fill(Verge, roof.Line);
        s.Line("M-20-98Q-34-62-63-44", roof.Light, 1.8);
        Panes(s, -33, -14, 12, 21, 2, 26);
        Panes(s, -20, -53, 9, 14);
        Panes(s, 26, -15, 9, 17, 2, 25);
    });

    /// <summary>A round lantern of ribbed paper that hangs from the given spot.</summary>
    public static void PaperLamp(Sketch s, double x, double y, double size, string paper = "#ff8a48") => s.At(x, y, size, () =>
    {
        // Both halos are centred on the paper body, which spans 12 to 74, and lie beneath it.
        s.Light(0, 42, 130, "#ff9060", 0.55);
        s.Light(0, 42, 76, Wick, 0.7);
        const string Body = "M-13 12C-42 20-42 66-13 74H13C42 66 42 20 13 12Z";
        s.Line("M0 0V10M0 78V90", Ink, 2.4);
        s.Inked(Body, s.Glow(-3, 46, 42, "0.1 #fffdea", "0.5 #ffd980", "1 " + paper), 3.4, () =>
            s.Line("M-8 12C-28 24-28 62-8 74M8 12C28 24 28 62 8 74M-3 12C-10 24-10 62-3 74M3 12C10 24 10 62 3 74",
                paper, 1.2, 0.6));
        s.Inked("M-13 7H13V14Q0 17-13 14ZM-12 72Q0 75 12 72V79H-12Z", "#6a3a48");
        s.Inked("M-2 88H2L5 112Q0 115-5 112Z", "#e8585c", 2.6);
    });

    /// <summary>A lamp of iron and glass, from its foot.</summary>
    public static void CageLamp(Sketch s, double x, double y, double size, Ramp iron, double glow = 0.7) => s.At(x, y, size, () =>
    {
        // glow weakens only the two halos; the glass keeps its fixed colours and looks lit even at
        // 0.
        s.Light(0, -30, 140, "#ff9c60", glow * 0.8);
        s.Light(0, -30, 64, Wick, glow);
        s.Inked("M-13-6-21-52H21L13-6Z", s.Glow(0, -26, 32, "0.2 #fffdea", "0.6 #ffdc86", "1 #ffa048"), 4);
        s.Line("M-6-6-10-52M6-6 10-52", iron.Line, 1.8);
        s.Inked("M-27-50Q-10-60-5-74H5Q10-60 27-50ZM-15-8H15L8 2H-8ZM0-86 4-78 0-72-4-78Z", s.Round(-24, 24, iron));
    });

    /// <summary>A round post with a sawn top and a few turns of rope.</summary>
    public static void Bollard(Sketch s, double x, double y, double size, Ramp wood, Ramp rope) => s.At(x, y, size, () =>
    {
        // In the picture this is 2 * size + 1.6, so a small post keeps a readable outline: 3.6 at
        // size 1, 2.6 at 0.5. The size must be above zero.
        var ink = 2 + 1.6 / size;
        s.Inked("M-22 0V-120A22 8 0 0 1 22 -120V0A22 8 0 0 1-22 0Z", s.Round(-22, 22, wood), ink, () =>
            s.Fill(Curve.Strand("-6,-120,2 -8,-60,2 -5,-8,0") + Curve.Strand("9,-60,0 11,-20,2 9,8,2"), wood.Line, 0.6));
        s.Oval(0, -120, 22, 8, wood.Light);
        s.Oval(0, -120, 13, 4.4, wood.Ground, 0.6);
        for (var turn = 0; turn < 3; turn++)
            s.Rod($"M-22 {turn * 8 - 94}q22 13 44 0", rope, 6.5, 2.4);
    });

    /// <summary>Tongues of fire on a point of the picture, 100 high at a size of 1.</summary>
    public static void Blaze(Sketch s, Spot at, double size, string outer = "#ff7a3d", string inner = "#ffd45c")
    {
        // The light is drawn outside the scaled frame, so its offset and radius are multiplied by
        // the size by hand.
        s.Light(at.X, at.Y - 34 * size, 170 * size, outer, 0.55);
        s.At(at.X, at.Y, size, () =>
        {
            // The three flames are nested, each smaller and brighter than the one before, so their
            // order matters. The added leaf is a loose tongue that points almost straight up.
            s.Fill(Curve.Closed("0,4 -30,-8 -36,-34 -30,-58! -24,-44 -16,-42! -14,-70 2,-88 0,-108! 18,-84 20,-54! 28,-58 " +
                "32,-70! 39,-36 30,-8") + Leaf((-18, -84), 18, -80), outer);
            s.Fill(Curve.Closed("0,3 -22,-8 -22,-34! -12,-28! -6,-52 5,-72! 11,-50 14,-32! 23,-42! 22,-10"), inner);
            s.Fill(Curve.Closed("0,2 -11,-8 -6,-22 2,-38! 9,-20 10,-6"), "#fffbe8");
        });
    }
}
