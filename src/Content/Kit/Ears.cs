/*
 * Draws the one ear ornament, a feather quill on the side of negative x, with its metal holder
 * first so that the feather covers the upper end.
 */
namespace Nivra.Content;

/// <summary>What grows or sticks out from under the fringe: ears, quills, pins.</summary>
static class Ears
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["quill"] = s =>
        {
            new Pieces(Palette.Metal).Lock("-58,126,6 -76,96,5 -84,82,4").Draw(s, 4.6);
            // The three short folds start at the notches of the outline, -122,34, -130,8 and
            // -108,60, and have to move with them.
            new Pieces(new Material(Palette.Tips, Palette.Hair, -30, 80))
                .Shape("-78,96! -70,60 -84,20 -120,-18 -142,-24! -140,0 -130,8! -134,26 -122,34! -122,54 -108,60! -104,78 -92,82!", 4)
                .Folds("-80,92,1.6 -98,42,2 -138,-20,0", "-122,34,0 -112,26,1.4 -104,30,0", "-130,8,0 -122,4,1.4 -116,10,0", "-108,60,0 -100,52,1.4 -94,54,0")
                .Draw(s);
        },
    };
}
