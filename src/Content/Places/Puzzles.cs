using System.Text;

namespace Nivra.Content;

/// <summary>
/// Crowded pictures for the mini-games: a place of 720×720, full of things that heroines leave lying about. Fourteen spots
/// stay free;
/// content/hiding.csv tells where they are, and the game puts into them what is to be found, or what differs.
/// </summary>
static class Puzzles
{
    const int Size = 720, Cells = 7, Spots = 14;

    /// <summary>The place, and where the shown part of it begins.</summary>
    static readonly (string Place, double Top)[] Pictures =
        [("kitchen", 260), ("reading_room", 330), ("harbour", 440), ("observatory", 350), ("festival", 560), ("infirmary", 330)];

    const int Butterfly = 13;

    /// <summary>Nothing that could be taken for one of the things to be found.</summary>
    static readonly Action<Sketch>[] Clutter =
    [
        .. new[] { "hammer", "ladle", "pan", "fan", "flask", "scales", "book", "bouquet", "fish-cake",
        "sceptre-spoon", "cards" }.Select(item => (Action<Sketch>)(s => Own(s, Weapons.Parts[item], 174, -411, 0.8))),
        .. new[] { "lid", "basket", "pot", "lily-leaf", "furnace", "stone" }.Select(guard =>
        (Action<Sketch>)(s => Own(s, Guards.Parts[guard], -108, -520, 0.62))),
        .. new[] { "witch", "tricorne", "top-hat", "plumed", "bobble", "straw-hat", "flat-cap", "goggles",
        "kerchief" }.Select(hat => (Action<Sketch>)(s => Own(s, Crowns.Parts[hat], 0, 0, 0.62))),
        .. Enumerable.Range(0, 20).Where(aide => aide != Butterfly).Select(aide => (Action<Sketch>)(s => Own(s, k => Companions.Draw(k, aide), 0, 120, 0.4))),
    ];

    public static void Write(string content)
    {
        var sheet = new StringBuilder("picture,x,y,size,turn\n");
        for (var number = 0; number < Pictures.Length; number++)
        {
            var random = new Random(number + 40);
            var cells = Enumerable.Range(0, Cells * Cells).ToArray();
            random.Shuffle(cells);
            var things = Enumerable.Range(0, Clutter.Length).ToArray();
            random.Shuffle(things);

            var sketch = new Sketch(Size, Size);
            var (place, top) = Pictures[number];
            sketch.Group($"translate(0 {-top})", () => Places.All[place](sketch));
            sketch.Fill($"M0 0H{Size}V{Size}H0Z", "#2b2f6b", 0.12);
            // Farther things first, so that near ones overlap them.
            foreach (var (cell, i) in cells.Skip(Spots).Order().Select((cell, i) => (cell, i)))
            {
                var (x, y) = At(cell);
                sketch.Group($"translate({x} {y}) rotate({random.Next(-24, 25)}) scale({0.8 + random.NextDouble() * 0.35:0.##})",
                    () => Clutter[things[i % things.Length]](sketch));
            }
            File.WriteAllText(Path.Combine(content, "art", "places", $"puzzle_{number + 1}.svg"), sketch.Svg());
            foreach (var cell in cells.Take(Spots))
            {
                var (x, y) = At(cell);
                sheet.AppendLine($"{number + 1},{x},{y},{random.Next(62, 92)},{random.Next(-40, 41)}");
            }

            (int X, int Y) At(int cell) =>
                (52 + cell % Cells * 102 + random.Next(-14, 15), 56 + cell / Cells * 101 + random.Next(-12, 13));
        }
        File.WriteAllText(Path.Combine(content, "hiding.csv"), sheet.ToString());
    }

    /// <summary>A thing drawn elsewhere, moved to 0,0.</summary>
    static void Own(Sketch s, Action<Sketch> draw, double x, double y, double size) =>
        s.Group($"scale({size}) translate({x} {y})", () => draw(s));
}
