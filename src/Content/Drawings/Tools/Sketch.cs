using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Nivra.Content;

/// <summary>
/// One picture on its way to an SVG file: shapes with the even contour and two-step shading of the game's style.
/// </summary>
public sealed partial class Sketch(double width = 720, double height = 1280)
{
    public const string Ink = "#1d2051";

    readonly StringBuilder defs = new(), body = new();
    readonly Dictionary<string, string> names = [];
    Matrix3x2 turned = Matrix3x2.Identity;
    int groups, layer;

    /// <summary>A second light, from behind: a rim on the shaded side of larger pieces, which lifts dark ones off a dark ground.</summary>
    public string? Backlight { get; init; }

    public void Fill(string path, string colour, double opacity = 1, string rule = "") =>
        body.Append($"<path d=\"{path}\" fill=\"{colour}\"{(rule == "" ? "" : $" fill-rule=\"{rule}\"")}{Opacity(opacity)}/>\n");

    public void Line(string path, string colour, double thickness, double opacity = 1) =>
        body.Append($"<path d=\"{path}\" fill=\"none\" stroke=\"{colour}\" stroke-width=\"{Text(thickness)}\" " +
            $"stroke-linecap=\"round\" stroke-linejoin=\"round\"{Opacity(opacity)}/>\n");

    public void Oval(double x, double y, double rx, double ry, string colour, double opacity = 1, double turn = 0)
    {
        var turned = turn == 0 ? "" : $" transform=\"rotate({Text(turn)} {Text(x)} {Text(y)})\"";
        body.Append($"<ellipse cx=\"{Text(x)}\" cy=\"{Text(y)}\" rx=\"{Text(rx)}\" ry=\"{Text(ry)}\" ")
            .Append($"fill=\"{colour}\"{Opacity(opacity)}{turned}/>\n");
    }

    /// <summary>The contour around a group of shapes: drawn first, so that only its outer half shows.</summary>
    public void Outline(IEnumerable<string> paths, double thickness = 6, string colour = Ink)
    {
        body.Append($"<g fill=\"{colour}\" stroke=\"{colour}\" stroke-width=\"{Text(thickness)}\" stroke-linejoin=\"miter\" " +
            $"stroke-miterlimit=\"6.5\">");
        foreach (var path in paths)
            body.Append($"<use href=\"#{Shape(path)}\"/>");
        body.Append("</g>\n");
    }

    public void Within(string path, Action draw)
    {
        var shape = Shape(path);
        var clip = Define("clip" + path, id => $"<clipPath id=\"{id}\"><use href=\"#{shape}\"/></clipPath>");
        body.Append($"<g clip-path=\"url(#{clip})\">\n");
        draw();
        body.Append("</g>\n");
    }

    public void Group(string transform, Action draw)
    {
        var outside = turned;
        foreach (Match step in Turns().Matches(transform))
        {
            float Value(int group, float otherwise) =>
                step.Groups[group].Success ? float.Parse(step.Groups[group].Value, CultureInfo.InvariantCulture) : otherwise;
            turned = Matrix3x2.CreateScale(Math.Sign(Value(2, 1)),
                Math.Sign(Value(3, Value(2, 1)))) * Matrix3x2.CreateRotation(Value(1, 0) * MathF.PI / 180) * turned;
        }
        body.Append($"<g transform=\"{transform}\">\n");
        groups++;
        draw();
        groups--;
        body.Append("</g>\n");
        turned = outside;
    }

    /// <summary>
    /// A direction of the whole picture as it is within the groups around: the light comes from the upper left of everything.
    /// </summary>
    public (double X, double Y) Within(double dx, double dy)
    {
        Matrix3x2.Invert(turned, out var back);
        var local = Vector2.TransformNormal(new((float)dx, (float)dy), back);
        return (local.X, local.Y);
    }

    /// <summary>A part that moves by itself, around its pivot.</summary>
    public void Part(string name, double x, double y, Action draw)
    {
        body.Append($"<g id=\"{name}\" data-pivot=\"{Text(x)} {Text(y)}\">\n");
        draw();
        body.Append("</g>\n");
    }

    /// <summary>
    /// What is drawn from here on lies nearer to the eye, in the next of the <see cref="Layers"/>. A place within another picture stays flat.
    /// </summary>
    public void Nearer()
    {
        if (groups == 0) body.Append($"</g>\n{Layers.Open(++layer)}\n");
    }

    /// <summary>What a picture shows many times over stands in its file once, under this name.</summary>
    public void Stamp(string name, Action draw) => body.Append($"<use href=\"#{Once(name, draw)}\"/>\n");

    /// <summary>The same without a name: what comes out alike is the same.</summary>
    public void Stamp(Action draw)
    {
        var drawn = Apart(draw);
        Stamp(drawn, () => body.Append(drawn));
    }

    string Once(string name, Action draw)
    {
        if (names.TryGetValue("stamp" + name, out var known))
            return known;
        var drawn = Apart(draw);
        return Define("stamp" + name, id => $"<g id=\"{id}\">\n{drawn}</g>");
    }

    string Apart(Action draw)
    {
        var start = body.Length;
        draw();
        var drawn = body.ToString(start, body.Length - start);
        body.Length = start;
        return drawn;
    }

    public void Faint(double opacity, Action draw)
    {
        body.Append($"<g opacity=\"{Text(opacity)}\">\n");
        draw();
        body.Append("</g>\n");
    }

    /// <summary>
    /// Shape once more, moved: with the shade below and the ground colour moved towards the light, an edge of shade remains.
    /// </summary>
    public void Again(string path, string colour, double dx, double dy, double opacity = 1) =>
        body.Append($"<use href=\"#{Shape(path)}\" fill=\"{colour}\" transform=\"translate({Text(dx)} " +
            $"{Text(dy)})\"{Opacity(opacity)}/>\n");

    /// <summary>The edge of a shape that is used more than once, moved like <see cref="Again"/>.</summary>
    public void Edge(string path, string colour, double thickness, double dx = 0, double dy = 0) =>
        body.Append($"<use href=\"#{Shape(path)}\"{(dx == 0 && dy == 0 ? "" : $" x=\"{Text(dx)}\" y=\"{Text(dy)}\"")} fill=\"none\" " +
            $"stroke=\"{colour}\" stroke-width=\"{Text(thickness)}\" stroke-linejoin=\"round\"/>\n");

    /// <summary>Stops are written as "offset colour opacity".</summary>
    public string Gradient(double x1, double y1, double x2, double y2, params string[] stops) => Paint("linearGradient",
        $"x1=\"{Text(x1)}\" y1=\"{Text(y1)}\" x2=\"{Text(x2)}\" y2=\"{Text(y2)}\"", stops);

    public string Glow(double x, double y, double radius, params string[] stops) => Paint("radialGradient",
        $"cx=\"{Text(x)}\" cy=\"{Text(y)}\" r=\"{Text(radius)}\"", stops);

    string Paint(string kind, string place, string[] stops) => $"url(#{Define(kind + place + string.Join(',', stops), id =>
        $"<{kind} id=\"{id}\" gradientUnits=\"userSpaceOnUse\" {place}>{Stops(stops)}</{kind}>")})";

    public string Svg() =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{Text(width)}\" height=\"{Text(height)}\" viewBox=\"0 0 " +
            $"{Text(width)} {Text(height)}\">\n<defs>\n{defs}</defs>\n{(layer == 0 ? body : $"{Layers.Open(0)}\n{body}</g>\n")}</svg>\n";

    string Shape(string path) => Define(path, id => $"<path id=\"{id}\" d=\"{path}\"/>");

    string Define(string key, Func<string, string> write)
    {
        if (!names.TryGetValue(key, out var id))
        {
            names[key] = id = "s" + names.Count;
            defs.Append(write(id)).Append('\n');
        }
        return id;
    }

    static string Stops(string[] stops) => string.Concat(stops.Select(stop => stop.Split(' ') switch
    {
        [var at, var colour] => $"<stop offset=\"{at}\" stop-color=\"{colour}\"/>",
        [var at, var colour, var opacity] => $"<stop offset=\"{at}\" stop-color=\"{colour}\" stop-opacity=\"{opacity}\"/>",
        _ => throw new FormatException(stop),
    }));

    static string Opacity(double value) => value == 1 ? "" : $" opacity=\"{Text(value)}\"";

    static string Text(double value) => Math.Round(value, 2).ToString("0.##", CultureInfo.InvariantCulture);

    [GeneratedRegex(@"rotate\((-?[\d.]+)|scale\((-?[\d.]+)(?:[ ,]+(-?[\d.]+))?")]
    private static partial Regex Turns();
}
