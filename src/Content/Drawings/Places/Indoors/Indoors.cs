using System.Numerics;
using System.Text.RegularExpressions;
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>
/// A room in perspective, measured in centimetres. Things are given their colour by daylight; the room's shade, lamps and air
/// make of it what is seen, so one construction serves day and night. As on paper, what is drawn later covers the rest.
/// </summary>
sealed partial class Indoors(Sketch s, double vanish, double horizon, double eye, double lens = 800)
    : Perspective(vanish, horizon, eye, lens)
{
    public Sketch Sketch => s;

    /// <summary>What white looks like where no lamp reaches.</summary>
    public string Shade { get; set; } = "#ffffff";

    /// <summary>Things begin to take on the colour of the air at one distance, and have half of it at another.</summary>
    public (string Colour, double From, double Half) Air { get; set; } = ("#b9b4ea", 400, 2400);

    /// <summary>They light whatever is drawn after they were added, and aren't seen themselves.</summary>
    public List<(Point3 At, string Colour, double Reach, double Strength)> Lights { get; } = [];

    public string Path(params IEnumerable<Point3> corners) => Line(corners) + "Z";

    /// <summary>Written in steps from point to point, which halves the size of a wall of books.</summary>
    public string Line(params IEnumerable<Point3> points)
    {
        var seen = points.Select(See).Select(at => (X: Math.Round(at.X, 1), Y: Math.Round(at.Y, 1))).ToArray();
        return $"M{N(seen[0])}" + string.Concat(seen.Zip(seen[1..], (a, b) =>
            a.X == b.X ? $"v{N(b.Y - a.Y)}" : a.Y == b.Y ? $"h{N(b.X - a.X)}" : $"l{N(b.X - a.X)} {N(b.Y - a.Y)}"));
    }

    public string Path(Plane on, IEnumerable<(double U, double V)> outline) => Path(outline.Select(at => on[at.U, at.V]));

    public string Line(Plane on, params IEnumerable<(double U, double V)> points) => Line(points.Select(at => on[at.U, at.V]));

    /// <summary>A path of <see cref="Curve"/> laid on a plane, its y upwards.</summary>
    public string Path(Plane on, string curve) =>
        Pairs().Replace(curve, pair => Text(on[double.Parse(pair.Groups[1].Value), double.Parse(pair.Groups[2].Value)]));

    /// <summary>A flat drawing in centimetres, y downwards, with its 0,0 at a spot. It is told how wide its contour is.</summary>
    public void Stand(Point3 at, Action<double> draw, double size = 1) =>
        s.Group($"translate({Text(at)}) scale({Scale(at) * size:0.###})", () => draw(Contour(at) / Scale(at) / size));

    /// <summary>A colour as it looks at a spot.</summary>
    public string Tone(string colour, Point3 at)
    {
        var light = Rgb(Shade);
        foreach (var lamp in Lights)
            light += Rgb(lamp.Colour) * (float)(lamp.Strength * Falloff((lamp.At - at).Length / lamp.Reach));
        return Hazy(Under(colour, light), at);
    }

    public Ramp Tones(string colour, Point3 at)
    {
        var ramp = Ramp.Of(colour);
        return new(Tone(Mix(colour, ramp.Light, 0.7), at), Tone(colour, at), Tone(ramp.Shade, at), Tone(ramp.Line, at));
    }

    /// <summary>Contours grow thinner and paler with distance.</summary>
    public double Contour(Point3 at) => Math.Clamp(Scale(at) * 2.3, 1.4, 6);

    public string InkAt(Point3 at) => Hazy(Ink, at);

    /// <summary>A large flat stretch of wall or floor, with the pools that the lights throw on it.</summary>
    public void Surface(Plane on, (double U, double V)[] outline, string colour, Action? pattern = null)
    {
        var corners = on[outline];
        var (near, far) = (corners.MinBy(at => at.Z), corners.MaxBy(at => at.Z));
        var (from, to) = on.Out.Y == 0 ? ((See(near).X, 0.0), (See(far).X, 0.0)) : ((0.0, See(near).Y), (0.0, See(far).Y));
        var unlit = Under(colour, Rgb(Shade));
        s.Fill(Path(corners), Blend(from, to, Hazy(unlit, near), Hazy(unlit, far)));
        s.Within(Path(corners), () =>
        {
            foreach (var lamp in Lights)
            {
                var foot = lamp.At - on.Out * (lamp.At - on.Origin).Dot(on.Out);
                if ((lamp.At - foot).Length < lamp.Reach * 1.2)
                    Pool(on with { Origin = foot }, lamp.Reach * 1.5, Tone(colour, foot), 0.95);
            }
            pattern?.Invoke();
        });
    }

    /// <summary>A soft round patch of light or shadow around the origin of a plane.</summary>
    public void Pool(Plane on, double radius, string colour, double strength, double? deep = null)
    {
        var (at, across, up) = (See(on.Origin), See(on[1, 0]), See(on[0, 1]));
        var (wide, high) = (radius / 100, (deep ?? radius) / 100);
        s.Group($"matrix({(across.X - at.X) * wide:0.###} {(across.Y - at.Y) * wide:0.###} {(up.X - at.X) * high:0.###} " +
            $"{(up.Y - at.Y) * high:0.###} {Text(on.Origin)})", () => s.Oval(0, 0, 100, 100,
            s.Glow(0, 0, 100, $"0 {colour}", $"0.25 {colour} .8", $"0.6 {colour} .28", $"1 {colour} 0"), strength));
    }

    /// <summary>The shadow under something that stands.</summary>
    public void Shadow(Point3 under, double radius, double? deep = null, double strength = 0.6) =>
        Pool(Plane.Floor(under), radius * 1.5, Ink, strength, deep * 1.5);

    /// <summary>The halo of a flame.</summary>
    public void Glow(Point3 at, double radius, string colour = "#ffcf7a", double strength = 0.7) =>
        s.Light(See(at).X, See(at).Y, radius * Scale(at), colour, strength);

    /// <summary>Something flat with a contour: a sheet of paper, a panel, a picture.</summary>
    public void Flat(Plane on, (double U, double V)[] outline, string colour, double contour = 0.5)
    {
        var corners = on[outline];
        s.Fill(Path(corners), Lit(colour, corners));
        if (contour > 0) s.Line(Path(corners), InkAt(corners[0]), Contour(corners[0]) * contour * 0.6);
    }

    public void Box(Plane on, (double From, double To) u, (double From, double To) v, (double From, double To) w,
        string colour) =>
        Prism(on, Outlines.Oblong(Math.Min(u.From, u.To), Math.Max(u.From, u.To), v.From, v.To), w, colour);

    /// <summary>A box along the walls of the room.</summary>
    public void Box((double From, double To) x, (double From, double To) y, (double From, double To) z, string colour) =>
        Box(Plane.Back(0), x, y, (-z.To, -z.From), colour);

    /// <summary>An outline with thickness: those of its sides that the eye can see, each in its own light.</summary>
    public void Prism(Plane on, (double U, double V)[] outline, (double From, double To) w, string colour)
    {
        Point3[] back = [.. outline.Select(at => on[at.U, at.V, w.From])],
            front = [.. outline.Select(at => on[at.U, at.V, w.To])];
        var sides = outline.Select((at, i) => (At: at, I: i, Next: (i + 1) % outline.Length)).Select(edge => (
            Corners: (Point3[])[back[edge.I], back[edge.Next], front[edge.Next], front[edge.I]],
            Facing: on.Across * (outline[edge.Next].V - edge.At.V) - on.Up * (outline[edge.Next].U - edge.At.U)));
        var faces = sides.OrderByDescending(side => (Point3.Middle(side.Corners) - Eye).Length)
            .Append((Corners: back, Facing: on.Out * -1)).Append((Corners: front, Facing: on.Out))
            .Where(face => face.Facing.Dot(Eye - face.Corners[0]) > 1e-6).ToArray();
        var middle = Point3.Middle([.. back, .. front]);
        var whole = Many(faces, face => Path(face.Corners));
        s.Line(whole, InkAt(middle), Contour(middle));
        // Or the ink would show in each seam of a round side.
        if (outline.Length > 8) s.Line(whole, Tone(colour, middle), 1);
        foreach (var (corners, facing) in faces)
            s.Fill(Path(corners), Lit(Facing(colour, facing.Unit), corners));
        if (faces.Length is 2 or 3 && outline.Length == 4)
            foreach (var face in faces[..^1])
                if (face.Corners.Intersect(faces[^1].Corners).ToArray() is [var a, var b])
                    s.Line(Line(a, b), Tone(Ramp.Of(colour).Light, middle), Contour(middle) * 0.3, 0.55);
    }

    /// <summary>A round rod or pipe in any direction; its end may be of another colour.</summary>
    public void Tube(Point3 from, Point3 to, double radius, string colour, double? endRadius = null, string? end = null)
    {
        var (axis, middle) = ((to - from).Unit, from.Towards(to, 0.5));
        var side = axis.Cross(middle - Eye).Unit;
        if (side.X - side.Y < 0) side *= -1;
        var front = side.Cross(axis);
        if (front.Dot(Eye - middle) < 0) front *= -1;
        var steps = Math.Clamp((int)(radius * Scale(middle) / 2), 2, 12);
        IEnumerable<Point3> Rim(Point3 at, double a, double b) =>
            Outlines.Arc(0, 0, at == from ? radius : endRadius ?? radius, a, b, (int)Math.Ceiling(steps * Math.Abs(b - a) / 180))
                .Select(point => at + side * point.U + front * point.V);
        string Strip(double a, double b) => Path([.. Rim(from, a, b), .. Rim(to, b, a)]);

        var tones = Tones(colour, middle);
        var seen = axis.Dot(Eye - to) > 0 ? to : from;
        var cap = Path([.. Rim(seen, 0, 180), .. Rim(seen, 180, 360)]);
        s.Line(Strip(0, 180) + cap, InkAt(middle), Contour(middle));
        s.Fill(Strip(0, 180), tones.Ground);
        s.Fill(Strip(0, 68), tones.Shade);
        s.Fill(Strip(112, 134), tones.Light);
        if (steps > 2) s.Fill(Strip(0, 30), tones.Line, 0.3);
        s.Fill(cap, end ?? tones.Shade);
    }

    /// <summary>
    /// Something turned on a lathe: a jar, a baluster, a lampshade. The profile is "radius,height …" from the foot upwards;
    /// a ! ends one round part and begins the next.
    /// </summary>
    public void Turned(Point3 foot, string profile, string colour, string? top = null, double size = 1)
    {
        List<List<(double R, double H)>> parts = [[]];
        foreach (var word in profile.Split(' '))
        {
            var values = word.TrimEnd('!').Split(',');
            parts[^1].Add((double.Parse(values[0]) * size, double.Parse(values[1]) * size));
            if (word[^1] == '!') parts.Add([parts[^1][^1]]);
        }
        parts = [.. parts.Where(part => part.Count > 1)
            .OrderByDescending(part => Math.Abs(foot.Y + part.Average(p => p.H) - Eye.Y))];
        var tones = Tones(colour, foot + (0, parts.Max(part => part[^1].H) / 2, 0));
        s.Line(Many(parts, part => Strip(part, 0, 180) + Disc(Seen(part))), InkAt(foot), Contour(foot));
        foreach (var part in parts)
        {
            s.Fill(Strip(part, 0, 180), tones.Ground);
            s.Fill(Strip(part, 0, 66), tones.Shade);
            s.Fill(Strip(part, 116, 136), tones.Light, 0.8);
            if (foot.Y + part[^1].H < Eye.Y) s.Fill(Disc(part[^1]), part == parts[^1] && top != null ? top : tones.Light);
            else if (foot.Y + part[0].H > Eye.Y) s.Fill(Disc(part[0]), part == parts[^1] && top != null ? top : tones.Shade);
        }

        (double R, double H) Seen(List<(double R, double H)> part) => foot.Y + part[0].H > Eye.Y ? part[0] : part[^1];

        // Rings stay level ellipses: true ones would lean at the picture's edges, which looks like a mistake.
        Spot Radii((double R, double H) ring) =>
            (ring.R * Scale(foot), ring.R * Scale(foot) * Math.Clamp((Eye.Y - foot.Y - ring.H) / foot.Z, -0.5, 0.5));
        string At((double R, double H) ring, double degrees)
        {
            var ((x, y), (sin, cos)) = (See(foot + (0, ring.H, 0)), Math.SinCos(degrees * Math.PI / 180));
            return $"{N(x + Radii(ring).X * cos)},{N(y + Radii(ring).Y * sin)}";
        }
        string Round((double, double) ring, double to, bool leftwards) =>
            $"A{N(Radii(ring).X)} {N(Math.Abs(Radii(ring).Y))} 0 0 {(leftwards == Radii(ring).Y > 0 ? 1 : 0)} {At(ring, to)}";
        string Disc((double, double) ring) => $"M{At(ring, 0)}{Round(ring, 180, true)}{Round(ring, 0, true)}Z";
        string Edge(IEnumerable<(double, double)> rings, double angle) => rings.Count() > 2
            ? Curve.Open(string.Join(' ', rings.Select(ring => At(ring, angle))))[1..]
            : string.Join('L', rings.Select(ring => At(ring, angle)));
        string Strip(List<(double R, double H)> part, double a, double b) =>
            $"M{Edge(part, a)}{Round(part[^1], b, true)}L{Edge(Enumerable.Reverse(part), b)}{Round(part[0], a, false)}Z";
    }

    public void Ball(Point3 at, double radius, string colour)
    {
        var ((x, y), r, tones) = (See(at), radius * Scale(at), Tones(colour, at));
        s.Oval(x, y, r + Contour(at) / 2, r + Contour(at) / 2, InkAt(at));
        s.Oval(x, y, r, r, tones.Shade);
        s.Oval(x - r * 0.11, y - r * 0.1, r * 0.85, r * 0.85, tones.Ground);
        s.Oval(x - r * 0.42, y - r * 0.45, r * 0.26, r * 0.15, tones.Light, 0.9, -42);
    }

    /// <summary>A bent wire, rail or rope along a path of the picture, as thick as it would be at a spot.</summary>
    public void Wire(string path, Point3 at, double thickness, string colour)
    {
        var (width, tones) = (thickness * Scale(at), Tones(colour, at));
        s.Line(path, InkAt(at), width + Contour(at) * 0.8);
        s.Line(path, tones.Ground, width);
        if (width > 3)
            s.At(-width * 0.2, -width * 0.2, () => s.Line(path, tones.Light, width * 0.25, 0.8));
    }

    /// <summary>Darkens the picture towards its edges, and most where it is farthest from a point.</summary>
    public void Vignette(double x, double y, double strength, string colour = "#15153f") =>
        s.Fill($"M0 0H{Width}V{Height}H0Z", s.Glow(x, y, 860, $"0.3 {colour} 0", $"1 {colour} {strength:0.##}"));

    /// <summary>The light comes from the upper left: tops are brightest, what looks right or down lies in shade.</summary>
    static string Facing(string colour, Point3 way) => way.Dot((-0.3, 0.8, -0.25)) is var lit && lit > 0.25
        ? Mix(colour, Ramp.Of(colour).Light, (lit - 0.25) * 0.55)
        : Mix(colour, Ramp.Of(colour).Shade, Math.Min(1.4, (0.25 - lit) * 2));

    /// <summary>The paint of a face: from its brightest corner to the one opposite, if it is large enough to show that.</summary>
    string Lit(string colour, Point3[] corners)
    {
        var bright = corners.MaxBy(at => Rgb(Tone(colour, at)).Length());
        var dim = corners.MaxBy(at => (at - bright).Length);
        var middle = Tone(colour, Point3.Middle(corners));
        if ((bright - dim).Length * Scale(bright) < 90 || Lights.Count == 0) return middle;
        var (from, to) = (See(bright), See(dim));
        return s.Gradient(Math.Round(from.X), Math.Round(from.Y), Math.Round(to.X), Math.Round(to.Y),
            "0 " + Tone(colour, bright), ".5 " + middle, "1 " + Tone(colour, dim));
    }

    string Blend(Spot from, Spot to, string first, string last) =>
        first == last || from == to ? first : s.Gradient(from.X, from.Y, to.X, to.Y, "0 " + first, "1 " + last);

    string Hazy(string colour, Point3 at) =>
        Mix(colour, Air.Colour, 1 - Math.Pow(0.5, Math.Max(0, at.Z - Air.From) / (Air.Half - Air.From)));

    /// <summary>Where light is missing, colours sink towards indigo rather than black.</summary>
    static string Under(string colour, Vector3 light)
    {
        var seen = Rgb(colour) * Vector3.Min(light, new(1.22f, 1.12f, 1.05f)) + Rgb("#1a1850") * Math.Max(0, 1 - light.X) * 0.8f;
        return Hex(seen.X * 255, seen.Y * 255, seen.Z * 255);
    }

    static double Falloff(double reaches) => Math.Exp(-1.6 * reaches * reaches);

    string Text(Point3 at) => $"{N(See(at).X)} {N(See(at).Y)}";

    static Vector3 Rgb(string colour) => new Vector3([.. Channels(colour).Select(value => (float)value)]) / 255;

    [GeneratedRegex(@"(-?[\d.]+) (-?[\d.]+)")]
    private static partial Regex Pairs();
}
