using System.Xml.Linq;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Pictures that are already baked, for those that are put together from them; and what only such a picture shows.
/// </summary>
sealed class Library
{
    readonly Figures? heroines;
    readonly string scenes, output;
    readonly Dictionary<string, (string Step, string[] Page, SKRectI Box)> sprites = [];
    readonly Dictionary<string, string> names = [];

    /// <summary>The step of each puppet.</summary>
    readonly Dictionary<string, string> puppets = [];

    /// <param name="heroines">Dresses whoever acts in a picture.</param>
    /// <param name="scenes">Drawings of things for one picture each.</param>
    public Library(IEnumerable<string> index, string output, Figures? heroines = null, string scenes = "")
    {
        (this.heroines, this.scenes, this.output) = (heroines, scenes, output);
        var (step, page) = ("", Array.Empty<string>());
        foreach (var line in index)
        {
            var words = line.Split(' ');
            int At(int i) => int.Parse(words[i]);
            switch (words[0])
            {
                case "step": step = line; break;
                case "picture":
                    page = words;
                    sprites[words[1]] = (step, page, SKRectI.Create(At(2), At(3)));
                    break;
                case "sprite": sprites[words[1]] = (step, page, SKRectI.Create(At(2), At(3), At(4), At(5))); break;
                case "puppet": puppets[words[1]] = step; break;
                case "name": names[words[1]] = words[2]; break;
            }
        }
    }

    /// <summary>What a picture comes from: something else means another picture.</summary>
    public IEnumerable<string> Origins(string name) => name.Split(':')[0].Split('/', '_') switch
    {
        ["role", var role] => heroines!.Script(role),
        ["scenes", var scene, ..] => [Path.Combine(scenes, scene + ".svg")],
        _ => [Find(name, out var sprite) ? sprite.Step : puppets.GetValueOrDefault(name.Split(':')[0], "")],
    };

    /// <summary>
    /// "model_33031" is a puppet at rest, "model_33031:sad" has that face, ":sad/sad/half" names eyes, brows and mouth;
    /// "role_haul" is somebody of art/heroines/roles.csv.
    /// </summary>
    public static bool IsFigure(string name) => name.StartsWith("model_") || name.StartsWith("role_");

    /// <summary>A drawing for one picture only, "scenes/letters", or a layer of it, "scenes/bell/far".</summary>
    public static bool IsScene(string name) => name.StartsWith("scenes/");

    public SKBitmap Read(string name)
    {
        if (name.StartsWith("role_")) return heroines!.Act(name["role_".Length..]);
        if (IsFigure(name)) return Posed(name.Split(':', '/'));
        if (IsScene(name)) return Layer(name.Split('/'));
        if (!Find(name, out var sprite)) throw new FormatException($"there is no picture \"{name}\"");
        using var page = PictureFile.Read(
            Path.Combine(output, "pictures", sprite.Page[1]), int.Parse(sprite.Page[2]), int.Parse(sprite.Page[3]));
        return Drawing.Section(page, sprite.Box);
    }

    SKBitmap Layer(string[] words)
    {
        var file = Path.Combine(scenes, words[1] + ".svg");
        using var drawing = words is [_, _, var layer]
            ? Drawing.Alone(XElement.Load(file).Elements().First(group => (string?)group.Attribute("id") == layer))
            : Drawing.Read(file);
        return drawing.Render();
    }

    SKBitmap Posed(string[] words)
    {
        var (name, face) = (words[0], words[1..] is [var all] ? [all, all, all] : words[1..]);
        if (!puppets.ContainsKey(name)) throw Word.Unknown(name, puppets.Keys);
        string[][] lines = [.. File.ReadLines(Path.Combine(output, "puppets", name)).Select(line => line.Split(' '))];
        var sizes = Array.ConvertAll(lines[0][1..5], int.Parse);
        using var page = PictureFile.Read(Path.Combine(output, "pictures", name), sizes[0], sizes[1]);
        var figure = Drawing.Blank(sizes[2], sizes[3]);
        using var canvas = new SKCanvas(figure);
        foreach (var part in lines[1..].Where(part => part[1] == "-" || part[1] == State(part[0])))
        {
            var at = Array.ConvertAll(part[3..11], int.Parse);
            using var piece = Drawing.Section(page, SKRectI.Create(at[0], at[1], at[2], at[3]));
            canvas.DrawBitmap(piece, SKRect.Create(at[4], at[5], at[6], at[7]), new SKSamplingOptions(SKFilterMode.Linear));
        }
        return figure;

        string State(string layer)
        {
            var wanted = face.ElementAtOrDefault(Array.IndexOf(["eyes", "brows", "mouth"], layer));
            return lines.Any(part => part[0] == layer && part[1] == wanted) ? wanted! : layer == "mouth" ? "closed" : "open";
        }
    }

    /// <summary>The file and size of a picture that shares its texture with no other.</summary>
    public (string File, SKSizeI Size)? Texture(string name) =>
        Find(name, out var sprite) && sprite.Box == SKRectI.Create(int.Parse(sprite.Page[2]), int.Parse(sprite.Page[3]))
            ? (sprite.Page[1], sprite.Box.Size) : null;

    bool Find(string name, out (string Step, string[] Page, SKRectI Box) sprite)
    {
        // A name may stand for another name, which stands for a drawing.
        for (var steps = 0; steps < 4 && !sprites.ContainsKey(name) && names.TryGetValue(name, out var next); steps++)
            name = next;
        return sprites.TryGetValue(name, out sprite);
    }
}
