using System.Xml.Linq;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// The monsters: each kind is drawn once in blue and comes in the colours of the five elements.
/// A character's number is 30000 + 10 × kind + element, and that of its only costume ten times as much and 1.
/// </summary>
static class Monsters
{
    const string Body = "body";

    /// <summary>
    /// The blues of the drawings from dark to light, and what they become for fire, water, wind, light and dark.
    /// </summary>
    static readonly string[] Blues = ["#404691", "#6470c1", "#9ba3e1", "#dfe0f1"];
    static readonly string[][] Elements =
    [
        ["#8e2f46", "#d4584e", "#f59c80", "#fde4d8"],
        ["#2c5a9e", "#4a90d6", "#8fc6f5", "#e0f1fd"],
        ["#2a6a58", "#46a578", "#8ed8a6", "#e1f6e6"],
        ["#8d6d3e", "#cfb06a", "#efdfae", "#fdf8e8"],
        ["#43307c", "#7450b8", "#ab8fe4", "#e8def9"],
    ];

    public static IEnumerable<string> Bake(int kind, string file, string output)
    {
        var svg = File.ReadAllText(file);
        var (width, height) = Drawing.SizeOf(svg);
        var portraits = new List<(string, SKBitmap)>();
        var puppets = new List<string>();
        for (var element = 1; element <= Elements.Length; element++)
        {
            var id = 30000 + 10 * kind + element;
            var root = XElement.Parse(Drawing.Recolour(svg, Blues.Zip(Elements[element - 1])));
            using var easel = new Easel(width, height);
            var layers = Layers(root, easel).ToList();
            if (!layers.Exists(layer => layer.Name == Body))
                throw new FormatException($"one group must have the id \"{Body}\", which carries the others");
            puppets.Add(Puppet.Write($"model_{id}1", easel.Size, layers, output));
            using var whole = Drawing.Blank(width, height);
            using var canvas = new SKCanvas(whole);
            foreach (var layer in layers.Where(layer => layer.State == "")) layer.Cutout.Draw(canvas);
            layers.ForEach(layer => layer.Cutout.Dispose());
            portraits.Add(($"char_small_{id}", Portrait.Of(whole, whole.Info.Rect)));
        }
        return Atlas.Write($"monster_{kind}", portraits, [], output).Concat(puppets);
    }

    // The drawing's named groups, each with the point around which it turns; all hang on the body. Lids lie over the group before
    // them, and are hidden in the drawing.
    static IEnumerable<Layer> Layers(XElement root, Easel easel)
    {
        var face = "";
        foreach (var group in Drawing.Shown(root))
        {
            group.Attribute("display")?.Remove();
            using var drawing = Drawing.Alone(group);
            var (name, cutout) = ((string?)group.Attribute("id"), easel.Paint(canvas => drawing.Draw(canvas)));
            if (name == "eyes-closed")
            {
                yield return new("eyes", "closed", face, cutout, default, Breath: 0, Sway: 0, Glance: 0);
                continue;
            }
            if (name == null || ((string?)group.Attribute("data-pivot"))?.Split([' ', ',']) is not [var x, var y])
                throw Drawing.Stray(group, "that have an id and data-pivot=\"X Y\"");
            face = name;
            yield return new(name, "", name == Body ? "" : Body, cutout, new(Word.Number(x), Word.Number(y)),
                Breath: 1, Sway: name switch { Body => .2f, "head" => .5f, _ => 1 }, Glance: name == "head" ? 1 : 0);
        }
    }
}
