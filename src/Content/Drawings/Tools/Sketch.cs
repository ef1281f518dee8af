using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>
/// One picture on its way to an SVG file. A paint is a colour or a gradient; what is drawn later covers the rest.
/// </summary>
sealed partial class Sketch(double width = Land.Width, double height = Land.Height)
{
    readonly StringBuilder defs = new(), body = new();
    readonly Dictionary<string, string> names = [];
    Matrix3x2 turned = Matrix3x2.Identity;
    int groups, layer;

    /// <summary>
    /// A second light, from behind: a rim on the shaded side of larger pieces, which lifts dark ones off a dark ground.
    /// </summary>
    public string? Backlight { get; init; }

    /// <summary>What the main cloth of the figure has woven in.</summary>
    public Pattern? Pattern { get; private set; }

    public Sketch Fill(string path, string paint, double opacity = 1, string rule = "") =>
        Add($"<path d=\"{path}\" fill=\"{paint}\"{(rule == "" ? "" : $" fill-rule=\"{rule}\"")}{Opacity(opacity)}/>");

    public Sketch Line(string path, string paint, double thickness, double opacity = 1) =>
        Add($"<path d=\"{path}\" {Stroke(paint, thickness)}{Opacity(opacity)}/>");

    public Sketch Oval(double x, double y, double rx, double ry, string paint, double opacity = 1, double turn = 0) =>
        Add($"<ellipse cx=\"{Text(x)}\" cy=\"{Text(y)}\" rx=\"{Text(rx)}\" ry=\"{Text(ry)}\" fill=\"{paint}\"{Opacity(opacity)}" +
            $"{(turn == 0 ? "" : $" transform=\"rotate({Text(turn)} {Text(x)} {Text(y)})\"")}/>");

    /// <summary>
    /// <see cref="Fill"/> for a shape that is used more than once: the file holds it once. Moved towards the light over its own
    /// shade, it leaves an edge of that.
    /// </summary>
    public Sketch Again(string path, string paint, double dx = 0, double dy = 0, double opacity = 1) => Use(Shape(path),
        $"fill=\"{paint}\"{(dx == 0 && dy == 0 ? "" : $" transform=\"translate({Text(dx)} {Text(dy)})\"")}{Opacity(opacity)}");

    /// <summary><see cref="Line"/> for a shape that is used more than once.</summary>
    public Sketch Trace(string path, string paint, double thickness, double opacity = 1, string fill = "none") =>
        Use(Shape(path), Stroke(paint, thickness, fill) + Opacity(opacity));

    /// <summary>The pointed contour around a group of shapes: drawn first, so that only its outer half shows.</summary>
    public Sketch Outline(IEnumerable<string> paths, double thickness = 6, string colour = Ink) =>
        Add($"<g fill=\"{colour}\" stroke=\"{colour}\" stroke-width=\"{Text(thickness)}\" stroke-linejoin=\"miter\" " +
            $"stroke-miterlimit=\"6.5\">{Many(paths, path => $"<use href=\"#{Shape(path)}\"/>")}</g>");

    /// <summary>Draws around an origin of its own, turned by degrees with the clock; a negative size mirrors.</summary>
    public Sketch At(double x, double y, double size, double turn, Action draw) =>
        Group(Placed(x, y, turn, size, Math.Abs(size)), draw);

    public Sketch At(double x, double y, double size, Action draw) => At(x, y, size, 0, draw);

    public Sketch At(double x, double y, Action draw) => At(x, y, 1, 0, draw);

    /// <summary>Draws each part to the right of x = 0, and mirrored to the left.</summary>
    public void Both(params Action[] parts)
    {
        foreach (var draw in parts)
        {
            draw();
            Group("scale(-1 1)", draw);
        }
    }

    public void Both(double x, Action draw) => At(x, 0, () => Both(draw));

    /// <summary>Draws so many times, evenly turned around 0,0.</summary>
    public void Around(int count, Action<int> draw, double first = 0)
    {
        for (var i = 0; i < count; i++) Group($"rotate({Text(first + 360.0 * i / count)})", () => draw(i));
    }

    public Sketch Group(string transform, Action draw)
    {
        var outside = turned;
        foreach (Match step in Turns().Matches(transform))
        {
            float Value(int group, float otherwise) =>
                step.Groups[group].Success ? float.Parse(step.Groups[group].Value) : otherwise;
            turned = Matrix3x2.CreateScale(Math.Sign(Value(2, 1)), Math.Sign(Value(3, Value(2, 1))))
                * Matrix3x2.CreateRotation(Value(1, 0) * MathF.PI / 180) * turned;
        }
        groups++;
        Enclose($"transform=\"{transform}\"", draw);
        groups--;
        turned = outside;
        return this;
    }

    /// <summary>
    /// A direction of the whole picture as it is within the groups around: the light comes from the upper left of everything.
    /// </summary>
    public Spot Direction(double dx, double dy)
    {
        Matrix3x2.Invert(turned, out var back);
        var local = Vector2.TransformNormal(new((float)dx, (float)dy), back);
        return (local.X, local.Y);
    }

    public Sketch Within(string path, Action draw)
    {
        var shape = Shape(path);
        var clip = Define("clip" + path, id => $"<clipPath id=\"{id}\"><use href=\"#{shape}\"/></clipPath>");
        return Enclose($"clip-path=\"url(#{clip})\"", draw);
    }

    /// <summary>Whole down to one height of the picture, and gone at the other.</summary>
    public Sketch Fading(double from, double to, Action draw)
    {
        var paint = Down(from, to, "#ffffff", "#000000");
        var mask = Define("mask" + paint, id => $"<mask id=\"{id}\" maskUnits=\"userSpaceOnUse\" x=\"0\" y=\"0\" " +
            $"{Size}><rect {Size} fill=\"{paint}\"/></mask>");
        return Enclose($"mask=\"url(#{mask})\"", draw);
    }

    public Sketch Faint(double opacity, Action draw) => Enclose($"opacity=\"{Text(opacity)}\"", draw);

    public void Patterned(Pattern pattern, Action draw)
    {
        Pattern = pattern;
        draw();
        Pattern = null;
    }

    /// <summary>A part that moves by itself, around its pivot.</summary>
    public Sketch Part(string name, double x, double y, Action draw) =>
        Enclose($"id=\"{name}\" data-pivot=\"{Text(x)} {Text(y)}\"", draw);

    /// <summary>Closed lids for the part before. The drawing itself looks at us.</summary>
    public Sketch Lids(Action draw) => Enclose("id=\"eyes-closed\" display=\"none\"", draw);

    /// <summary>
    /// What is drawn from here on lies nearer to the eye, in the next of the <see cref="Layers"/>. A place within another
    /// picture stays flat.
    /// </summary>
    public void Nearer()
    {
        if (groups == 0) Add($"</g>\n{Layers.Open(++layer)}");
    }

    /// <summary>What comes out alike many times in a picture stands in its file once.</summary>
    public Sketch Stamp(Action draw) => Add($"<use href=\"#{Once(draw)}\"/>");

    /// <summary>The same for a thing that stands on 0,0. Mirrored by a negative size, it takes its light with it.</summary>
    public Sketch Stamp(Action<Sketch> thing, double x, double y, double size) =>
        Use(Once(() => thing(this)), $"transform=\"{Placed(x, y, 0, size, Math.Abs(size))}\"");

    /// <param name="stops">Each "offset colour", or only colours, which are spread evenly; an opacity may follow a
    /// colour.</param>
    public string Gradient(double x1, double y1, double x2, double y2, params string[] stops) => Paint("linearGradient",
        $"x1=\"{Text(x1)}\" y1=\"{Text(y1)}\" x2=\"{Text(x2)}\" y2=\"{Text(y2)}\"", stops);

    public string Down(double top, double bottom, params string[] stops) => Gradient(0, top, 0, bottom, stops);

    public string Across(double left, double right, params string[] stops) => Gradient(left, 0, right, 0, stops);

    public string Glow(double x, double y, double radius, params string[] stops) => Paint("radialGradient",
        $"cx=\"{Text(x)}\" cy=\"{Text(y)}\" r=\"{Text(radius)}\"", stops);

    public string Svg() =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" {Size} " +
        $"viewBox=\"0 0 {Text(width)} {Text(height)}\">\n<defs>\n{defs}</defs>\n" +
        $"{(layer == 0 ? body : $"{Layers.Open(0)}\n{body}</g>\n")}</svg>\n";

    string Size => $"width=\"{Text(width)}\" height=\"{Text(height)}\"";

    Sketch Add(string element)
    {
        body.Append(element).Append('\n');
        return this;
    }

    Sketch Use(string id, string attributes) => Add($"<use href=\"#{id}\" {attributes}/>");

    Sketch Enclose(string attributes, Action draw)
    {
        Add($"<g {attributes}>");
        draw();
        return Add("</g>");
    }

    string Shape(string path) => Define(path, id => $"<path id=\"{id}\" d=\"{path}\"/>");

    string Once(Action draw)
    {
        var start = body.Length;
        draw();
        var drawn = body.ToString(start, body.Length - start);
        body.Length = start;
        return Define(drawn, id => $"<g id=\"{id}\">\n{drawn}</g>");
    }

    string Paint(string kind, string place, string[] stops)
    {
        var all = Many(stops.Length, i => Stop(stops[i][0] == '#' ? $"{Text(i / (stops.Length - 1.0))} {stops[i]}" : stops[i]));
        var name = Define(place + all, id => $"<{kind} id=\"{id}\" gradientUnits=\"userSpaceOnUse\" {place}>{all}</{kind}>");
        return $"url(#{name})";
    }

    string Define(string key, Func<string, string> write)
    {
        if (!names.TryGetValue(key, out var id))
        {
            names[key] = id = "s" + names.Count;
            defs.Append(write(id)).Append('\n');
        }
        return id;
    }

    static string Stop(string stop) => stop.Split(' ') switch
    {
        [var at, var colour] => $"<stop offset=\"{at}\" stop-color=\"{colour}\"/>",
        [var at, var colour, var opacity] => $"<stop offset=\"{at}\" stop-color=\"{colour}\" stop-opacity=\"{opacity}\"/>",
        _ => throw new FormatException(stop),
    };

    static string Stroke(string paint, double thickness, string fill = "none") =>
        $"fill=\"{fill}\" stroke=\"{paint}\" stroke-width=\"{Text(thickness)}\" " +
        "stroke-linecap=\"round\" stroke-linejoin=\"round\"";

    static string Placed(double x, double y, double turn, double wide, double high) =>
        $"translate({N(x)} {N(y)}){(turn == 0 ? "" : $" rotate({N(turn)})")}" +
        (wide != high ? $" scale({wide:0.###} {high:0.###})" : wide != 1 ? $" scale({wide:0.###})" : "");

    static string Opacity(double value) => value == 1 ? "" : $" opacity=\"{Text(value)}\"";

    static string Text(double value) => Math.Round(value, 2).ToString("0.##");

    [GeneratedRegex(@"rotate\((-?[\d.]+)|scale\((-?[\d.]+)(?:[ ,]+(-?[\d.]+))?")]
    private static partial Regex Turns();
}
