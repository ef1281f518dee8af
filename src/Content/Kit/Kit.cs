namespace Nivra.Content;

/// <summary>
/// The parts of the heroines by layer and name, each drawn where it sits on the figure. Their order is in puppet.json.
/// </summary>
static class Kit
{
    public static readonly Dictionary<string, Dictionary<string, Action<Sketch>>> Layers = new()
    {
        ["aura"] = Auras.Parts,
        ["wings"] = Wings.Parts,
        ["hair-back"] = BothWays(BackHair.Parts),
        ["legs"] = Legs.Parts,
        ["body"] = Bodies.Parts,
        ["outfit"] = Outfits.Parts,
        ["arm-right"] = Arms.RightParts,
        ["arm-left"] = Arms.LeftParts,
        ["neck"] = BothWays(Collars.Parts),
        ["ears"] = Ears.Parts,
        ["face"] = Head.Faces,
        ["mouth"] = Head.Mouths,
        ["eyes"] = Eyes.Parts,
        ["hair-front"] = BothWays(FrontHair.Parts),
        ["brows"] = Eyes.Brows,
        ["crown"] = BothWays(Crowns.Parts),
        ["item"] = Weapons.Parts,
        ["item-left"] = Turned(Weapons.Parts),
        ["guard"] = Guards.Parts,
        ["guard-right"] = Turned(Guards.Parts),
        ["cloak"] = Cloaks.Parts,
    };

    /// <summary>What isn't the same on both sides also exists the other way round, as NAME-mirrored.</summary>
    static Dictionary<string, Action<Sketch>> BothWays(Dictionary<string, Action<Sketch>> parts) =>
        parts.Concat(Turned(parts).Select(part => KeyValuePair.Create(part.Key + "-mirrored", part.Value))).ToDictionary();

    static Dictionary<string, Action<Sketch>> Turned(Dictionary<string, Action<Sketch>> parts) =>
        parts.ToDictionary(part => part.Key, part => (Action<Sketch>)(s => s.Group("scale(-1 1)", () => part.Value(s))));

    /// <summary>
    /// Heads count from the middle of the face and the crown, bodies from the middle and the top; both lean a little.
    /// The figure is somewhat smaller than the canvas, so that hats and ears have room.
    /// </summary>
    public static string Draw(string layer, Action<Sketch> part)
    {
        var sketch = new Sketch();
        var head = layer is "hair-back" or "ears" or "face" or "mouth" or "eyes" or "hair-front" or "brows" or "crown";
        sketch.Group("translate(18 86) scale(0.95)", () =>
            sketch.Group(head ? "translate(360 66) rotate(-4 0 190)" : "translate(360 0) rotate(1.6 0 256)", () => part(sketch)));
        return sketch.Svg();
    }
}
