namespace Nivra.Content;

/// <summary>The parts of the heroines by layer and name, each drawn where it sits on the figure. Their order is in puppet.json.</summary>
static class Kit
{
    public static readonly Dictionary<string, Dictionary<string, Action<Sketch>>> Layers = new()
    {
        ["wings"] = Wings.Parts,
        ["hair-back"] = BackHair.Parts,
        ["legs"] = Legs.Parts,
        ["body"] = Bodies.Parts,
        ["outfit"] = Outfits.Parts,
        ["arm-right"] = Arms.RightParts,
        ["arm-left"] = Arms.LeftParts,
        ["neck"] = Collars.Parts,
        ["ears"] = Ears.Parts,
        ["face"] = Head.Faces,
        ["mouth"] = Head.Mouths,
        ["eyes"] = Eyes.Parts,
        ["hair-front"] = FrontHair.Parts,
        ["brows"] = Eyes.Brows,
        ["crown"] = Crowns.Parts,
        ["item"] = Weapons.Parts,
        ["guard"] = Guards.Parts,
        ["cloak"] = Cloaks.Parts,
    };

    /// <summary>
    /// Heads count from the middle of the face and the crown, bodies from the middle and the top; both lean a little.
    /// The figure is somewhat smaller than the canvas, so that hats and ears have room.
    /// </summary>
    public static string Draw(string layer, Action<Sketch> part)
    {
        var sketch = new Sketch();
        var head = layer is "hair-back" or "ears" or "face" or "mouth" or "eyes" or "hair-front" or "brows" or "crown";
        sketch.Group("translate(18 86) scale(0.95)", () => sketch.Group(head ? "translate(360 66) rotate(-4 0 190)" : "translate(360 0) rotate(1.6 0 256)", () => part(sketch)));
        return sketch.Svg();
    }
}
