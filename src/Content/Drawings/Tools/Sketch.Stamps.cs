namespace Nivra.Content;

public sealed partial class Sketch
{
    readonly Dictionary<Action<Sketch>, string> stamps = [];

    /// <summary>
    /// A line along a shape that the file holds once, however often it is traced or filled <see cref="Again"/>.
    /// </summary>
    public void Trace(string path, string colour, double thickness, double opacity = 1, string fill = "none") =>
        body.Append($"<use href=\"#{Shape(path)}\" fill=\"{fill}\" stroke=\"{colour}\" stroke-width=\"{Text(thickness)}\" " +
            $"stroke-linejoin=\"round\"{Opacity(opacity)}/>\n");

    /// <summary>A thing that stands in a picture many times and in its file once. A negative size mirrors it.</summary>
    public void Stamp(Action<Sketch> thing, double x, double y, double size)
    {
        if (!stamps.TryGetValue(thing, out var id))
        {
            var start = body.Length;
            thing(this);
            var drawn = body.ToString(start, body.Length - start);
            body.Length = start;
            stamps[thing] = id = Define(drawn, name => $"<g id=\"{name}\">\n{drawn}</g>");
        }
        body.Append($"<use href=\"#{id}\" transform=\"translate({x:0.#} {y:0.#}) scale({size:0.##} {Math.Abs(size):0.##})\"/>\n");
    }
}
