using System.Numerics;

namespace Nivra.Content;

/// <summary>
/// The parts of the heroines by layer and name, each drawn where it sits on the figure. Their order is in puppet.json.
/// </summary>
static class Kit
{
    const double Size = 0.95, Top = 86;

    public static readonly Dictionary<string, Dictionary<string, Action<Sketch>>> Layers = new()
    {
        ["glow"] = Auras.Glows,
        ["aura"] = Auras.Parts,
        ["nimbus"] = Legends.Beside([], own => own.Nimbus),
        ["wings"] = Legends.Beside(Wings.Parts.Concat(Keepsake.Layer(own => own.Beyond)).ToDictionary(), own => own.Wings),
        ["hair-back"] = BothWays(BackHair.Parts),
        ["legs"] = Legs.Parts,
        ["body"] = Bodies.Parts,
        ["outfit"] = Woven(Legends.Beside(Outfits.Parts.Concat(Legendary.Costumes.Parts).ToDictionary(), own => own.Outfit)),
        ["arm-right"] = Woven(Arms.RightParts),
        ["arm-left"] = Woven(Arms.LeftParts),
        ["neck"] = BothWays(Legends.Beside(Collars.Parts, own => own.Collar)),
        ["ears"] = Ears.Parts,
        ["face"] = Head.Faces,
        ["mouth"] = Mouths.Parts,
        ["eyes"] = Eyes.Parts,
        ["hair-front"] = BothWays(FrontHair.Parts),
        ["brows"] = Brows.Parts,
        ["crown"] = BothWays(Legends.Beside(Crowns.Parts, own => own.Crown)),
        ["item"] = InHand(Legends.Beside(Weapons.Parts, own => own.Weapon)),
        ["item-left"] = Turned(InHand(Legends.Beside(Weapons.Parts, own => own.Weapon))),
        ["guard"] = Near(Legends.Beside(Guards.Parts, own => own.Guard)),
        ["guard-right"] = Turned(Legends.Beside(Guards.Parts, own => own.Guard)),
        ["cloak"] = Woven(Legends.Beside(Cloaks.Parts, own => own.Cloak)),
        ["keepsake"] = Keepsake.Layer(own => own.Before),
        ["burden"] = Keepsake.Layer(own => own.Behind),
    };

    /// <summary>What isn't the same on both sides also exists the other way round, as NAME-mirrored.</summary>
    static Dictionary<string, Action<Sketch>> BothWays(Dictionary<string, Action<Sketch>> parts) =>
        parts.Concat(Turned(parts).Select(part => KeyValuePair.Create(part.Key + "-mirrored", part.Value))).ToDictionary();

    /// <summary>What is made of cloth also comes with each pattern, as NAME.PATTERN.</summary>
    static Dictionary<string, Action<Sketch>> Woven(Dictionary<string, Action<Sketch>> parts) => parts.Concat(
        from part in parts
        from pattern in Pattern.All
        select KeyValuePair.Create($"{part.Key}.{pattern.Key}",
            (Action<Sketch>)(s => s.Patterned(pattern.Value, () => part.Value(s))))).ToDictionary();

    static Dictionary<string, Action<Sketch>> Turned(Dictionary<string, Action<Sketch>> parts) =>
        parts.ToDictionary(part => part.Key, part => (Action<Sketch>)(s => s.Group("scale(-1 1)", () => part.Value(s))));

    /// <summary>How much larger what is thrust towards the viewer becomes.</summary>
    public const double Closer = 1.4;

    /// <summary>What comes towards the viewer, as near-NAME.</summary>
    static Dictionary<string, Action<Sketch>> Near(Dictionary<string, Action<Sketch>> parts) => parts.Concat(parts.Select(part =>
        KeyValuePair.Create("near-" + part.Key, (Action<Sketch>)(s => s.At(0, 0, Closer, () => part.Value(s))))))
        .ToDictionary();

    /// <summary>Each thing in the fist of each arm, as ACTION-THING.</summary>
    static Dictionary<string, Action<Sketch>> InHand(Dictionary<string, Action<Sketch>> things) => (
        from action in Arms.Actions
        let fist = action.Value.Fist
        let near = action.Value.Near
        from thing in things
        select (Name: $"{action.Key}-{thing.Key}", Draw: (Action<Sketch>)(s =>
            s.At(fist.X, fist.Y, near, fist.Turn, () => thing.Value(s)))))
            .ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>
    /// Where a point of the body lies. The figure is somewhat smaller than the canvas, so that hats and ears have room.
    /// </summary>
    public static Vector2 OnCanvas(double x, double y) =>
        new((float)Math.Round(360 + x * Size, 1), (float)Math.Round(Top + y * Size, 1));

    /// <summary>
    /// Heads count from the middle of the face and the crown, bodies from the middle and the top, a nimbus from its centre.
    /// </summary>
    public static Sketch Draw(string layer, Action<Sketch> part)
    {
        var sketch = new Sketch { Backlight = "#b9c4ff" };
        var head = layer is "hair-back" or "ears" or "face" or "mouth" or "eyes" or "hair-front" or "brows" or "crown";
        var origin = OnCanvas(0, head ? 66 : 0);
        if (layer == "nimbus") origin = OnCanvas(0, 170);
        return sketch.At(origin.X, origin.Y, Size, () => part(sketch));
    }
}
