using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// Figures put together from the parts of a kit. Each becomes a puppet, a small texture with her portraits, and in her
/// everyday costume a picture of the whole figure.
/// </summary>
/// <param name="kind">First word of the pictures' names: "char" or "aide".</param>
sealed class Figures(string folder, string kind, string output)
{
    /// <summary>Sections of the whole picture, as fractions of its width: left, top, right, bottom.</summary>
    sealed record Sections(SKRect Half, SKRect Head, SKRect Bust);

    // Heroines are cut around the face; aides are small and stand on the ground.
    readonly Sections sections = kind == "aide"
        ? new(new(.07f, .6f, .93f, 1.747f), new(.04f, .81f, .96f, 1.73f), new(.04f, .6f, .96f, 1.75f))
        : new(new(.23f, .11f, .77f, .83f), new(.336f, .17f, .664f, .498f), new(.305f, .15f, .695f, .6375f));

    /// <param name="Pivots">Those that are not where the layer has its own: what she holds turns around her hand.</param>
    /// <param name="Lines">Instead of those of a pose.</param>
    /// <param name="Behind">Seen from behind.</param>
    /// <param name="Margin">Room on each side of the canvas for what she thrusts out of it.</param>
    sealed record Figure(int Id, int Skin, Dictionary<string, string> Parts, Dictionary<string, string> Palette, string? Pose,
        Dictionary<string, float[]>? Pivots, Dictionary<string, Joint[]>? Lines, bool Behind, int Margin)
    {
        /// <summary>The everyday costume of a figure has its number and a 1 behind.</summary>
        public int Costume => Skin == Id ? Id * 10 + 1 : Skin;
    }

    /// <param name="Line">Which line of a pose the layer follows, if any.</param>
    /// <param name="Stiff">It goes where its pivot goes, without bending.</param>
    /// <param name="Shaded">What lies before it throws a shadow on it.</param>
    /// <param name="Juts">Its own shadow is wider: a chin, a cape, a hem.</param>
    /// <param name="Grain">See <see cref="Layer"/>.</param>
    sealed record Place(string Name, string Parent, float[] Pivot, float Breath, float Sway, float Glance, string? Line,
        bool Stiff, bool Shaded, bool Juts, float Grain = 1);

    /// <summary>Who is seen from behind has on her back what else hides behind her.</summary>
    static readonly string[] fromBehind =
        ["legs", "body", "outfit", "neck", "ears", "cloak", "burden", "wings", "hair-back", "face", "crown"];

    /// <summary>Pixels for each unit of the canvas: heroines stand large in the lobby.</summary>
    public float Detail { get; init; } = kind == "aide" ? 1 : 1.5f;

    readonly Place[] places = JsonFile.Read<Place[]>(Path.Combine(folder, "puppet.json"));
    readonly Figure[] cast = JsonFile.Read<Figure[]>(Path.Combine(folder, "cast.json"));
    readonly Dictionary<string, Dictionary<string, Joint[]>> poses = kind == "aide" ? []
        : JsonFile.Read<Dictionary<string, Dictionary<string, Joint[]>>>(Path.Combine(folder, "poses.json"));
    readonly Dictionary<string, Figure> roles = kind == "aide" ? []
        : JsonFile.Read<Dictionary<string, Figure>>(Path.Combine(folder, "roles.json"));

    /// <summary>All figures, and those roles that are puppets themselves: "title_33031".</summary>
    public IEnumerable<Step> Steps(string code) => cast.Select(figure => new Step($"{kind}_{figure.Costume}",
        [code, .. Inputs(figure)], () => Bake(figure))).Concat(
        from role in roles
        where role.Key.StartsWith("title_")
        select new Step(role.Key, [code, .. Inputs(role.Value)],
            () => [Puppet.Write(role.Key, Canvas(role.Value), Layers(role.Value), output)]));

    /// <summary>Whoever acts in a picture, on a canvas as large as her puppet's and its margin.</summary>
    public SKBitmap Act(string role)
    {
        if (!roles.TryGetValue(role, out var figure)) throw Word.Unknown(role, roles.Keys);
        var size = Canvas(figure);
        var whole = Drawing.Blank(size.Width, size.Height);
        using var canvas = new SKCanvas(whole);
        foreach (var layer in Layers(figure))
            using (layer.Cutout) layer.Cutout.Draw(canvas);
        return whole;
    }

    /// <summary>What decides how she looks in a role.</summary>
    public IEnumerable<string> Script(string role) => roles.TryGetValue(role, out var figure) ? Inputs(figure) : [];

    IEnumerable<string> Inputs(Figure figure) =>
        [Describe(figure), Path.Combine(folder, "puppet.json"), .. places.SelectMany(p => Files(figure, p))];

    SKSizeI Size { get; } = new(720, 1280);

    // Where a figure has several costumes, the first is the one on her card.
    bool Everyday(Figure figure) => cast.First(f => f.Id == figure.Id) == figure;

    SKRectI Scaled(SKRect part) =>
        SKRectI.Truncate(new(part.Left * Size.Width, part.Top * Size.Width, part.Right * Size.Width, part.Bottom * Size.Width));

    string Describe(Figure figure) =>
        JsonSerializer.Serialize(new { figure, everyday = Everyday(figure), lines = Lines(figure) });

    Dictionary<string, Joint[]>? Lines(Figure figure) => figure.Lines ?? poses.GetValueOrDefault(figure.Pose ?? "");

    // One drawing, or one for each state: "star-open.svg", "star-closed.svg".
    IEnumerable<string> Files(Figure figure, Place place)
    {
        if (!figure.Parts.TryGetValue(place.Name, out var part)) return [];
        var (layer, single) = (Path.Combine(folder, place.Name), part + ".svg");
        return File.Exists(Path.Combine(layer, single)) ? [Path.Combine(layer, single)]
            : Directory.Exists(layer) ? Directory.GetFiles(layer, part + "-*.svg").Order(StringComparer.Ordinal) : [];
    }

    SKSizeI Canvas(Figure figure) =>
        new((int)((Size.Width + 2 * figure.Margin) * Detail), (int)((Size.Height + 2 * figure.Margin) * Detail));

    List<Layer> Layers(Figure figure)
    {
        var size = Canvas(figure);
        using var easel = new Easel(size.Width, size.Height);
        var layers = new List<Layer>();
        foreach (var place in figure.Behind ? [.. places.OrderBy(place => Array.IndexOf(fromBehind, place.Name))] : places)
            foreach (var file in Files(figure, place))
            {
                using var drawing = Drawing.Read(file, figure.Palette.Select(p => (p.Key, p.Value)));
                var state = Path.GetFileNameWithoutExtension(file)[figure.Parts[place.Name].Length..].TrimStart('-');
                var (cutout, pivot) = Posed(easel, drawing, figure, place);
                layers.Add(new(place.Name, state, place.Parent, cutout, pivot * Detail,
                    place.Breath, place.Sway, place.Glance, place.Grain));
            }
        if (Lines(figure) is not null) ThrowShadows(layers, easel.Size);
        return layers;
    }

    List<string> Bake(Figure figure)
    {
        var layers = Layers(figure);
        using var whole = Drawing.Blank(Size.Width, Size.Height);
        using var canvas = new SKCanvas(whole);
        canvas.Scale(1 / Detail);
        foreach (var layer in layers.Where(l => l.State == "" || l.State == (l.Name == "mouth" ? "closed" : "open")))
            layer.Cutout.Draw(canvas, new(SKCubicResampler.Mitchell));
        List<string> lines =
            [Puppet.Write($"model_{figure.Costume}", Canvas(figure), layers, output), .. Pictures(figure, whole)];
        layers.ForEach(layer => layer.Cutout.Dispose());
        return lines;
    }

    /// <summary>Portraits share no atlas with those of others: one face in a corner would keep all of them in memory.</summary>
    IEnumerable<string> Pictures(Figure figure, SKBitmap whole)
    {
        var (portraits, head) = ($"{kind}_portraits_{figure.Costume}", Portrait.Of(whole, Scaled(sections.Head)));
        if (!Everyday(figure)) return Atlas.Write(portraits, [($"skin_smaill_{figure.Costume}", head)], [], output);
        var (bust, half) = (Portrait.Of(whole, Scaled(sections.Bust), 1.25f), Scaled(sections.Half));
        return
        [
            PictureFile.Write($"{kind}_full_{figure.Id}", whole, output),
            $"sprite {kind}_half_{figure.Id} {half.Left} {half.Top} {half.Width} {half.Height}",
            .. Atlas.Write(portraits, [($"{kind}_small_{figure.Id}", head), ($"{kind}_bust_{figure.Id}", bust)], [], output),
            $"name skin_smaill_{figure.Costume} {kind}_small_{figure.Id}",
        ];
    }

    (Cutout Cutout, Vector2 Pivot) Posed(Easel easel, Drawing drawing, Figure figure, Place place)
    {
        var pivot = new Vector2(figure.Pivots?.GetValueOrDefault(place.Name) ?? place.Pivot);
        var margin = new Vector2(figure.Margin);
        var upright = easel.Paint(canvas =>
        {
            canvas.Translate(figure.Margin * Detail, figure.Margin * Detail);
            drawing.Draw(canvas, Detail);
        });
        if (place.Line is null || Lines(figure) is not { } lines) return (upright, pivot);
        if ((lines.GetValueOrDefault(place.Name) ?? lines.GetValueOrDefault(place.Line)) is not { } joints)
            return (upright, pivot);
        var line = new Bend(joints);
        var move = place.Stiff ? line.Carry(pivot) : line.Move;
        using (upright)
            return (easel.Paint(canvas => Bend.Draw(canvas, upright, Detail, point => move(point - margin) + margin)),
                line.Move(pivot));
    }

    /// <summary>
    /// Layers move so little against each other that their shadows can be painted on: a narrow one under everything, and a
    /// second, wider one under what juts out.
    /// </summary>
    void ThrowShadows(List<Layer> layers, SKSizeI size)
    {
        using var before = Drawing.Blank(size.Width, size.Height);
        using var jutting = Drawing.Blank(size.Width, size.Height);
        using SKCanvas narrow = new(before), wide = new(jutting);
        narrow.Translate(4 * Detail, 10 * Detail);
        wide.Translate(9 * Detail, 27 * Detail);
        using var dusk = SKColorFilter.CreateBlendMode(new SKColor(0x38, 0x1c, 0x78, 0x3c), SKBlendMode.SrcIn);
        using var shadow = new SKPaint { ColorFilter = dusk, BlendMode = SKBlendMode.SrcATop };
        foreach (var layer in Enumerable.Reverse(layers).Where(layer => layer.State == ""))
        {
            var place = places.First(place => place.Name == layer.Name);
            if (place.Shaded)
            {
                using var canvas = new SKCanvas(layer.Cutout.Picture);
                foreach (var all in new[] { jutting, before })
                {
                    using var falling = Drawing.Section(all, layer.Cutout.Box);
                    canvas.DrawBitmap(falling, 0, 0, SKSamplingOptions.Default, shadow);
                }
            }
            layer.Cutout.Draw(narrow);
            if (place.Juts) layer.Cutout.Draw(wide);
        }
    }
}
