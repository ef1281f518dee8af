using Microsoft.Xna.Framework;

namespace Nivra.Engine;

/// <summary>A figure in layers, back to front, on a canvas with y down.</summary>
/// <param name="IsTall">What it wears or carries on its head reaches the upper edge of the canvas.</param>
public sealed record PuppetData(
    string Name, Picture Picture, int Width, int Height, bool IsTall, IReadOnlyList<PuppetPart> Parts);

/// <param name="Name">The layer: "face", "eyes", "mouth" …</param>
/// <param name="State">Empty: always shown. Otherwise one part of a name shows at a time: "open", "closed", "happy" …</param>
/// <param name="Parent">Index of the part whose movement it follows, or -1.</param>
/// <param name="Source">Where it stands in the picture.</param>
/// <param name="At">Its top left corner on the canvas.</param>
/// <param name="Size">On the canvas; a soft light has fewer pixels than that.</param>
/// <param name="Pivot">The point of the canvas around which it turns.</param>
/// <param name="Breath">How far it follows the breath, 0 to 1; likewise sway and glance.</param>
public sealed record PuppetPart(string Name, string State, int Parent, Rectangle Source, Vector2 At, Vector2 Size, Vector2 Pivot,
    float Breath, float Sway, float Glance);
