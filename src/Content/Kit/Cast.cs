/*
 * Turns the tables cast.csv and looks.csv into cast.json and the SVG files of the parts in use.
 * Write joins the two by the number in their first column, and Figure makes one JSON object of
 * each look. The parts are drawn once, in the marker colours of Palette, and each object pairs
 * those colours with the ones of its look.
 */
using System.Text;

namespace Nivra.Content;

/// <summary>
/// Writes the kit of the heroines: every part, and from the table of their looks who wears what in which colours.
/// </summary>
static class Cast
{
    static readonly Ramp[] Markers = [Palette.Skin, Palette.Hair, Palette.Tips, Palette.Eyes, Palette.Main, Palette.Second,
        Palette.Accent, Palette.Metal];

    public static void Write(string content)
    {
        var folder = Path.Combine(content, "art", "heroines");
        var who = File.ReadLines(Path.Combine(content, "cast.csv")).Skip(1).Select(line => line.Split(','))
            .ToDictionary(row => row[0]);
        var looks = File.ReadLines(Path.Combine(folder, "looks.csv")).Skip(1).Select(line => line.Split(',')).ToArray();
        // Figure throws on a bad look while this text is still being built, so a mistake in the
        // table leaves the old cast.json and the old drawings untouched.
        File.WriteAllText(Path.Combine(folder, "cast.json"),
            $"[\n{string.Join(",\n", looks.Select(look => Figure(look, who)))}\n]\n");

        // Sleeves and stances combine to more parts than anyone wears.
        var worn = looks.SelectMany(look => look[^1].Split(' ')).ToHashSet();
        foreach (var (layer, parts) in Kit.Layers)
        {
            var place = Directory.CreateDirectory(Path.Combine(folder, layer));
            foreach (var old in place.GetFiles("*.svg"))
                old.Delete();
            // A look names eyes, brows and mouth without a state, so the name is cut at its last
            // hyphen: eyes=star keeps star-open, star-half and the other states.
            foreach (var (name, draw) in parts)
                if (worn.Contains($"{layer}={name}") || layer is "eyes" or "brows" or "mouth"
                    && worn.Contains($"{layer}={name[..name.LastIndexOf('-')]}"))
                    File.WriteAllText(Path.Combine(place.FullName, name + ".svg"), Kit.Draw(layer, draw));
        }
    }

    static string Figure(string[] look, Dictionary<string, string[]> who)
    {
        if (!who.TryGetValue(look[0], out var row))
            throw new FormatException($"looks.csv: nobody has the number {look[0]}");
        // Must keep the order of Markers, since Zip pairs the two by position; columns 6 to 9 fill
        // Main, Second, Accent and Metal.
        Ramp[] colours = [Palette.Complexion(look[2]), Ramp.Of(look[3]), Ramp.Of(look[4]), Palette.Iris(look[5]),
            .. look[6..10].Select(Ramp.Of)];
        var parts = look[10].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => part.Split('='));
        foreach (var part in parts)
            if (!Kit.Layers.TryGetValue(part[0], out var drawn) || !drawn.Keys.Any(name =>
                name == part[1] || name.StartsWith(part[1] + "-")))
                throw new FormatException($"looks.csv: {row[1]} wears {part[0]}={part[1]}, which nobody has drawn");
        var palette = Markers.Zip(colours).SelectMany(pair => pair.First.Colours.Zip(pair.Second.Colours))
            .Where(pair => pair.First != pair.Second);
        return new StringBuilder("{ ")
            .Append($"\"id\": {look[0]}, \"skin\": {look[1]}, \"element\": {row[3]}, \"class\": {row[4]}, ")
            .Append($"\"parts\": {{ {string.Join(", ", parts.Select(part => $"\"{part[0]}\": \"{part[1]}\""))} }}, ")
            .Append($"\"palette\": {{ {string.Join(", ", palette.Select(pair => $"\"{pair.First}\": \"{pair.Second}\""))} }} }}")
            .ToString();
    }
}
