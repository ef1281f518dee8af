using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Figures put together from the parts of a kit. Each becomes a puppet and one picture of the whole figure,
/// of which busts are sections; the heads of all stand together in an atlas.
/// </summary>
/// <param name="kind">First word of the pictures' names: "char" or "aide".</param>
sealed class Figures(string folder, string kind, string output)
{
    /// <summary>Sections of the whole picture, as fractions of its width: left, top, right, bottom.</summary>
    sealed record Sections(SKRect Half, SKRect Big, SKRect Head, SKRect Bust);

    // Heroines are cut around the face; aides are small and stand on the ground.
    readonly Sections sections = kind == "aide"
        ? new(new(.07f, .6f, .93f, 1.747f), new(.055f, .4f, .945f, 1.735f), new(.04f, .81f, .96f, 1.73f),
            new(.04f, .6f, .96f, 1.75f))
        : new(new(.23f, .11f, .77f, .83f), new(.12f, .06f, .88f, 1.2f), new(.336f, .17f, .664f, .498f),
            new(.305f, .15f, .695f, .6375f));

    /// <param name="Pivots">Those that are not where the layer has its own: what she holds turns around her hand.</param>
    sealed record Figure(int Id, int Skin, Dictionary<string, string> Parts, Dictionary<string, string> Palette, string? Pose,
        Dictionary<string, float[]>? Pivots)
    {
        /// <summary>The everyday costume of a figure has its number and a 1 behind.</summary>
        public int Costume => Skin == Id ? Id * 10 + 1 : Skin;
    }

    /// <param name="Line">Which line of a pose the layer follows, if any.</param>
    /// <param name="Stiff">It goes where its pivot goes, without bending.</param>
    /// <param name="Shaded">What lies before it throws a shadow on it.</param>
    sealed record Place(string Name, string Parent, float[] Pivot, float Breath, float Sway, float Glance, string? Line,
        bool Stiff, bool Shaded);

    /// <summary>Pixels for each unit of the canvas: heroines stand large in the lobby.</summary>
    readonly float detail = kind == "aide" ? 1 : 1.5f;

    readonly Place[] places = Read<Place[]>(Path.Combine(folder, "puppet.json"));
    readonly Figure[] cast = Read<Figure[]>(Path.Combine(folder, "cast.json"));
    readonly Dictionary<string, Dictionary<string, Joint[]>> poses = kind == "aide" ? []
        : Read<Dictionary<string, Dictionary<string, Joint[]>>>(Path.Combine(folder, "poses.json"));

    public IEnumerable<Step> Steps(string code) => cast.Select(figure => new Step($"{kind}_{figure.Costume}",
        [code, Describe(figure), Path.Combine(folder, "puppet.json"), .. places.SelectMany(p => Files(figure, p))],
        () => Bake(figure)));

    /// <summary>
    /// The heads, cut from the whole pictures that the steps above have written. An everyday costume shows the card's.
    /// </summary>
    public Step Portraits(string code) => new(kind + "_portraits", [code, folder], () =>
    {
        var heads = cast.OrderBy(figure => !Everyday(figure)).AsParallel().AsOrdered().SelectMany(figure =>
        {
            using var whole = PictureFile.Read(Path.Combine(output, "pictures", Whole(figure)), Size.Width, Size.Height);
            var head = Portrait.Of(whole, Scaled(sections.Head));
            return Everyday(figure)
                ? new[] { ($"{kind}_small_{figure.Id}", head),
                    ($"{kind}_bust_{figure.Id}", Portrait.Of(whole, Scaled(sections.Bust), 1.25f)) }
                : [($"skin_smaill_{figure.Costume}", head)];
        });
        return Atlas.Write(kind, [.. heads], [], output)
            .Concat(cast.Where(Everyday).Select(figure => $"name skin_smaill_{figure.Costume} {kind}_small_{figure.Id}"));
    });

    SKSizeI Size { get; } = new(720, 1280);

    // Where a figure has several costumes, the first is the one on her card.
    bool Everyday(Figure figure) => cast.First(f => f.Id == figure.Id) == figure;

    string Whole(Figure figure) => Everyday(figure) ? $"{kind}_full_{figure.Id}" : $"{kind}_costume_{figure.Costume}";

    SKRectI Scaled(SKRect part) =>
        SKRectI.Truncate(new(part.Left * Size.Width, part.Top * Size.Width, part.Right * Size.Width, part.Bottom * Size.Width));

    string Describe(Figure figure) =>
        JsonSerializer.Serialize(new { figure, lines = poses.GetValueOrDefault(figure.Pose ?? "") });

    // One drawing, or one for each state: "star-open.svg", "star-closed.svg".
    IEnumerable<string> Files(Figure figure, Place place)
    {
        if (!figure.Parts.TryGetValue(place.Name, out var part)) return [];
        var (layer, single) = (Path.Combine(folder, place.Name), part + ".svg");
        return File.Exists(Path.Combine(layer, single)) ? [Path.Combine(layer, single)]
            : Directory.Exists(layer) ? Directory.GetFiles(layer, part + "-*.svg").Order(StringComparer.Ordinal) : [];
    }

    IEnumerable<string> Bake(Figure figure)
    {
        var layers = new List<Layer>();
        foreach (var place in places)
            foreach (var file in Files(figure, place))
            {
                using var drawing = Drawing.Read(file, figure.Palette.Select(p => (p.Key, p.Value)));
                var state = Path.GetFileNameWithoutExtension(file)[figure.Parts[place.Name].Length..].TrimStart('-');
                var (picture, pivot) = Posed(drawing, figure, place);
                layers.Add(new(place.Name, state, place.Parent, picture, pivot * detail, place.Breath, place.Sway, place.Glance));
            }
        if (figure.Pose is not null) ThrowShadows(layers);
        yield return Puppet.Write($"model_{figure.Costume}", layers, output);

        using var whole = Drawing.Blank(Size.Width, Size.Height);
        using var canvas = new SKCanvas(whole);
        canvas.Scale(1 / detail);
        foreach (var layer in layers.Where(l => l.State == "" || l.State == (l.Name == "mouth" ? "closed" : "open")))
            canvas.DrawBitmap(layer.Picture, 0, 0, new SKSamplingOptions(SKCubicResampler.Mitchell));
        PictureFile.Write(Path.Combine(output, "pictures", Whole(figure)), whole);
        layers.ForEach(l => l.Picture.Dispose());

        yield return $"picture {Whole(figure)} {whole.Width} {whole.Height}";
        if (!Everyday(figure)) yield break;
        foreach (var (name, section) in new[] { ("half", sections.Half), ("big", sections.Big) })
        {
            var box = Scaled(section);
            yield return $"sprite {kind}_{name}_{figure.Id} {box.Left} {box.Top} {box.Width} {box.Height}";
        }
    }

    (SKBitmap Picture, Vector2 Pivot) Posed(Drawing drawing, Figure figure, Place place)
    {
        var pivot = new Vector2(figure.Pivots?.GetValueOrDefault(place.Name) ?? place.Pivot);
        if (figure.Pose is null || place.Line is null) return (drawing.Render(detail), pivot);
        var line = new Bend(poses[figure.Pose][place.Line]);
        using var upright = drawing.Render(detail);
        return (Bend.Draw(upright, detail, place.Stiff ? line.Carry(pivot) : line.Move), line.Move(pivot));
    }

    /// <summary>Layers move so little against each other that their shadows can be painted on.</summary>
    void ThrowShadows(List<Layer> layers)
    {
        using var before = Drawing.Blank(layers[0].Picture.Width, layers[0].Picture.Height);
        using var gathered = new SKCanvas(before);
        using var dusk = SKColorFilter.CreateBlendMode(new SKColor(0x38, 0x1c, 0x78, 0x3c), SKBlendMode.SrcIn);
        using var shadow = new SKPaint { ColorFilter = dusk, BlendMode = SKBlendMode.SrcATop };
        foreach (var layer in Enumerable.Reverse(layers).Where(layer => layer.State == ""))
        {
            using var canvas = new SKCanvas(layer.Picture);
            if (places.First(place => place.Name == layer.Name).Shaded)
                canvas.DrawBitmap(before, 4 * detail, 10 * detail, SKSamplingOptions.Default, shadow);
            gathered.DrawBitmap(layer.Picture, 0, 0, SKSamplingOptions.Default);
        }
    }

    static T Read<T>(string file) =>
        JsonSerializer.Deserialize<T>(File.ReadAllText(file), new JsonSerializerOptions(JsonSerializerDefaults.Web))!;
}
