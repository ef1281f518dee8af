namespace Nivra.Content;

// The strokes of the game's style: an even contour, shade in two steps, light from the upper left.
sealed partial class Sketch
{
    const double Contour = 3;

    /// <summary>A shape of one paint in its contour, with what lies within it.</summary>
    public Sketch Inked(string path, string paint, double ink = Contour, Action? within = null)
    {
        if (ink > 0) Trace(path, Ink, ink);
        Again(path, paint);
        return within is null ? this : Within(path, within);
    }

    /// <summary>
    /// A small shape with an edge of shade on its right and a rim of light on its left. Figures are made of <see cref="Pieces"/>.
    /// </summary>
    public Sketch Cel(string path, Ramp ramp, double shade = 3.5, Action? within = null, double ink = Contour) =>
        Inked(path, ramp.Shade, ink, () =>
        {
            var (lit, rim) = (Direction(-shade, -shade * 0.55), Direction(1.2, 1.2));
            Again(path, ramp.Ground, lit.X, lit.Y);
            Use(Shape(path), $"x=\"{N(rim.X)}\" y=\"{N(rim.Y)}\" {Stroke(Mix(ramp.Ground, ramp.Light, 0.75), 1.3)}");
            within?.Invoke();
        });

    /// <summary>A handle, a rope or a beam, in its contour.</summary>
    public Sketch Rod(string path, string colour, double width, double ink = Contour - 0.4) =>
        (ink > 0 ? Line(path, Ink, width + ink) : this).Line(path, colour, width);

    /// <summary>The same in the round, if it is thick enough to show that.</summary>
    public Sketch Rod(string path, Ramp ramp, double width, double ink = Contour - 0.4) => width < 4
        ? Rod(path, ramp.Ground, width, ink)
        : Rod(path, ramp.Shade, width, ink)
            .At(-width * 0.16, -width * 0.16, () => Line(path, ramp.Ground, width * 0.58))
            .At(-width * 0.3, -width * 0.3, () => Line(path, ramp.Light, width * 0.16, 0.8));

    /// <summary>The paint of something round that stands upright: a rim of light, its colour, two steps of shade.</summary>
    public string Round(double left, double right, Ramp ramp) => Across(left, right,
        "0.04 " + ramp.Ground, "0.1 " + ramp.Light, "0.2 " + ramp.Light, "0.23 " + ramp.Ground, "0.58 " + ramp.Ground,
        "0.61 " + ramp.Shade, "0.84 " + ramp.Shade, "0.87 " + Mix(ramp.Shade, ramp.Line, 0.45));
}
