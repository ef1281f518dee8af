/*
 * Turns the aides of five families into separate layer drawings, plus a cast.json that tells how
 * to put them together again. Write goes through them once and draws by way of Save, which gives
 * the layers the same canvas, place and scale so that they fit when stacked. Draw puts one whole
 * aide into another picture, in that picture's own units.
 */
namespace Nivra.Content;

/// <summary>The small companions as parts of a kit, and whole for places in which they are at home.</summary>
static class Companions
{
    /// <summary>Pixels for a unit, and where on its canvas an aide stands.</summary>
    const double Size = 1.9, Middle = 360, Ground = 1226;

    static readonly Aide[] All = [.. FireAides.All, .. WaterAides.All, .. WindAides.All, .. LightAides.All, .. DarkAides.All];

    public static void Write(Folder folder, Folder content)
    {
        // Keyed by id: a duplicate id stops the run here, an aide without a row does so at the
        // lookup below.
        var who = content.Rows("aides.csv", new()).ToDictionary(row => row.Int("id"), row => row.Cells);
        foreach (var layer in (string[])["back", "body", "head", "eyes", "front"]) folder[layer].Emptied();
        var cast = new List<string>();
        foreach (var aide in All)
        {
            var layers = aide.Layers("open").ToArray();
            foreach (var (layer, draw) in layers.Where(part => part.Layer != "eyes"))
                Save(layer, aide.Name, s =>
                {
                    // The backmost layer carries the shadow, so that it lies under the rest: back
                    // where there is one, otherwise body.
                    if (layer == layers[0].Layer && !aide.Hangs) s.Oval(0, 0, 112, 11, Ink, 0.2);
                    draw(s);
                });
            foreach (var state in (string[])["open", "half", "closed", "happy", "angry", "wide"])
                Save("eyes", $"{aide.Name}-{state}", aide.Layers(state).Single(part => part.Layer == "eyes").Draw);
            var parts = string.Join(", ", layers.Select(part => $"\"{part.Layer}\": \"{aide.Name}\""));
            // Pivots are stored in canvas pixels: 0,-300 becomes 360 and 1226 - 300 * 1.9 = 656.
            var pivots = string.Join(", ", aide.Pivots().Select(at =>
                $"\"{at.Layer}\": [{N(Middle + at.X * Size)}, {N(Ground + at.Y * Size)}]"));
            // Both cells go into the JSON unquoted, so they must be valid JSON values as they
            // stand.
            var (element, job) = (who[aide.Id][3], who[aide.Id][4]);
            cast.Add($"{{ \"id\": {aide.Id}, \"skin\": {aide.Id}, \"element\": {element}, \"class\": {job}, " +
                $"\"pivots\": {{ {pivots} }}, \"parts\": {{ {parts} }}, \"palette\": {{}} }}");
        }
        folder.Write("cast.json", $"[\n{string.Join(",\n", cast)}\n]\n");

        void Save(string layer, string name, Action<Sketch> draw) =>
            folder[layer].Draw(name, Land.Width, Land.Height, s => s.At(Middle, Ground, Size, () => draw(s)));
    }

    /// <summary>All of one.</summary>
    public static void Draw(Sketch s, string name, string eyes = "open")
    {
        foreach (var (_, draw) in All.Single(aide => aide.Name == name).Layers(eyes)) draw(s);
    }
}
