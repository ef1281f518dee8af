/*
 * Draws bare skin from neck to chest, its outline mirrored around x = 0 and 74 wide at each side,
 * which takes in the arms' shoulder point.
 */
namespace Nivra.Content;

/// <summary>Neck, shoulders and chest under the outfit.</summary>
static class Bodies
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["slender"] = s => new Pieces(Palette.Skin)
            .Shape("-15,222! -15,258 -34,280 -66,298 -74,330 -62,380! 62,380! 74,330 66,298 34,280 15,258 15,222!")
            .Shadow("-22,215! -20,258 2,274 20,254 22,215!")
            .Folds("-8,296,0 -24,293,1.6 -46,298,0", "8,296,0 24,293,1.6 46,298,0")
            .Draw(s),
    };
}
