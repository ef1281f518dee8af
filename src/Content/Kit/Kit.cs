namespace Nivra.Content;

/// <summary>The parts of the heroines by layer and name, each drawn where it sits on the figure.</summary>
static class Kit
{
    public static readonly (string Layer, Dictionary<string, Action<Sketch>> Parts)[] Layers =
    [
        ("hair-back", BackHair.Parts),
        ("legs", Legs.Parts),
        ("body", Bodies.Parts),
        ("outfit", Outfits.Parts),
        ("arms", Arms.Parts),
        ("neck", Collars.Parts),
        ("ears", Ears.Parts),
        ("face", Head.Faces),
        ("mouth", Head.Mouths),
        ("eyes", Eyes.Parts),
        ("hair-front", FrontHair.Parts),
        ("brows", Eyes.Brows),
    ];

    /// <summary>Heads count from the middle of the face and the crown, bodies from the middle and the top of the canvas.</summary>
    public static void InHead(Sketch s, Action draw) => s.Group("translate(360 66) rotate(-4 0 190)", draw);

    public static void InBody(Sketch s, Action draw) => s.Group("translate(360 0) rotate(1.6 0 256)", draw);

    public static void Write(string folder)
    {
        foreach (var (layer, parts) in Layers)
            foreach (var (name, draw) in parts)
            {
                var sketch = new Sketch();
                if (layer is "hair-back" or "hair-front" or "face" or "mouth" or "eyes" or "brows" or "ears" or "crown")
                    InHead(sketch, () => draw(sketch));
                else
                    InBody(sketch, () => draw(sketch));
                Directory.CreateDirectory(Path.Combine(folder, layer));
                File.WriteAllText(Path.Combine(folder, layer, name + ".svg"), sketch.Svg());
            }
    }
}
