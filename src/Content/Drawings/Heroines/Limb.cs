namespace Nivra.Content;

/// <summary>Where a hand or a foot is put on; a negative width turns it over.</summary>
readonly record struct Socket(double X, double Y, double Turn, double Wide, double High = 1)
{
    public string Transform => $"translate({N(X)} {N(Y)}) rotate({N(Turn)}) scale({Wide} {High})";

    /// <summary>The points of a shape or a strand as they lie on the figure.</summary>
    public string Place(string points)
    {
        var (at, (sin, cos)) = (this, Math.SinCos(double.DegreesToRadians(Turn)));
        return string.Join(' ', points.Split(' ').Select(point =>
        {
            double[] values = [.. point.TrimEnd('!').Split(',').Select(double.Parse)];
            var (x, y) = (values[0] * at.Wide, values[1] * at.High);
            return P((at.X + x * cos - y * sin, at.Y + x * sin + y * cos))
                + (values.Length > 2 ? "," + N(values[2] * at.High) : "") + (point[^1] == '!' ? "!" : "");
        }));
    }
}

/// <summary>An arm or a leg in its pose: two straight bones, and what ends them.</summary>
/// <param name="Draw">The hand or the foot, around its socket.</param>
/// <param name="Fist">Where the hand holds things, and how far it turns them from upright.</param>
/// <param name="Near">How much larger hand and things are since they come towards the viewer.</param>
sealed record Limb(Spot Root, Spot Joint, Spot Tip, Socket End, Action<Sketch, Ramp> Draw,
    (double X, double Y, double Turn) Fist = default, Hand? Hand = null, double Near = 1)
{
    public Limb Mirrored => this with
    {
        Root = (-Root.X, Root.Y), Joint = (-Joint.X, Joint.Y), Tip = (-Tip.X, Tip.Y),
        End = End with { X = -End.X, Turn = -End.Turn, Wide = -End.Wide }, Fist = (-Fist.X, Fist.Y, -Fist.Turn),
    };

    /// <summary>Above 0 if the joint points to the right; 1 at a right angle.</summary>
    public double Bent => Way(1).X * Way(3).Y - Way(1).Y * Way(3).X;

    /// <summary>Places count from 0 at shoulder or hip, over 2 at elbow or knee, to 4 at wrist or ankle.</summary>
    public Spot At(double place) => place < 2 ? Lerp(Root, Joint, place / 2) : Lerp(Joint, Tip, place / 2 - 1);

    /// <summary>One pixel down the bone; at the joint, between both.</summary>
    public Spot Way(double place) => Unit(place < 2 ? Joint - Root : place > 2 ? Tip - Joint : Way(1) + Way(3));

    /// <summary>So far to the right of a limb that hangs.</summary>
    public Spot Beside(double place, double by) => At(place) + Across(Way(place)) * by;

    /// <summary>A stretch with widths at even distances.</summary>
    public string Taper(double from, double to, params double[] widths) => string.Join(' ', widths.Select((width, i) =>
        $"{P(At(double.Lerp(from, to, i / (widths.Length - 1.0))))},{N(width)}"));

    /// <summary>Draws at a place, with y down the bone and x away from the middle of the body.</summary>
    public void On(Sketch s, double place, Action draw) => s.Group(new Socket(At(place).X, At(place).Y,
        double.RadiansToDegrees(Math.Atan2(-Way(place).X, Way(place).Y)), Root.X < 0 ? -1 : 1).Transform, draw);

    static Spot Across(Spot way) => (way.Y, -way.X);

    static Spot Unit(Spot way) => way * (1 / double.Hypot(way.X, way.Y));
}

/// <summary>A limb as it was drawn, bare or dressed. What is put around it takes its measure from that outline.</summary>
sealed record Girth(Limb Limb, string Outline)
{
    readonly Spot[] edge = Curve.Spread(Outline, 700);

    /// <summary>From edge to edge, and bowed as a ring is when seen from a little above.</summary>
    /// <param name="proud">How far it stands off at its beginning.</param>
    /// <param name="flare">How much further at its end.</param>
    public string Band(double from, double to, double proud = 1.2, double flare = 0)
    {
        var (top, bottom) = (Rim(from, proud), Rim(to, proud + flare));
        return $"{P(top[0])}! {P(top[1])} {P(top[2])}! {P(bottom[2])}! {P(bottom[1])} {P(bottom[0])}!";
    }

    /// <summary>An open line around the limb.</summary>
    public string Around(double place, double proud = 0) => string.Join(' ', Rim(place, proud).Select(P));

    public Girth Ring(Sketch s, double from, double to, Ramp ramp, double proud = 1.2, double flare = 0)
    {
        new Pieces(ramp).Shape(Band(from, to, proud, flare), 2).Draw(s, 3.4);
        return this;
    }

    Spot[] Rim(double place, double proud)
    {
        var (left, right) = (Reach(Math.Min(place, 3.94), -1), Reach(Math.Min(place, 3.94), 1));
        // In the crook of a joint the outline is that of the other bone.
        (left, right) = (Math.Min(left, right * 1.3), Math.Min(right, left * 1.3));
        var (a, b) = (Limb.Beside(place, -left - proud), Limb.Beside(place, right + proud));
        return [a, Lerp(a, b, 0.5) + Limb.Way(place) * ((left + right) * 0.13), b];
    }

    double Reach(double place, int side)
    {
        for (var far = 2.0; far < 60; far += 0.5)
            if (Limb.Beside(place, far * side) is var probe && edge.Any(point => Distance(point, probe) < 1)) return far + 0.8;
        return 60;
    }
}
