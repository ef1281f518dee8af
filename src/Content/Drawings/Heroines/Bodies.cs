/*
 * Draws the bare torso in the skin ramp; one entry is enough, since Cast.Dress sets the body part
 * to "slender" and Build reshapes the pose for other bodies.
 */
namespace Nivra.Content;

/// <summary>Neck, shoulders and chest under the outfit.</summary>
static class Bodies
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["slender"] = s => new Pieces(Palette.Skin)
            .Shape("-16,222! -17,260 -34,282 -58,296! -52,380! 52,380! 58,296! 34,282 17,260 16,222!")
            .Shadow("-22,215! -20,258 2,274 20,254 22,215!")
            .Folds("-8,296,0 -24,293,1.6 -46,298,0", "8,296,0 24,293,1.6 46,298,0")
            .Draw(s),
    };
}
