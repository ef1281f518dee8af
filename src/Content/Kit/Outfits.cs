/*
 * Holds outfits as drawing actions by name, in body coordinates with x from the middle. An outfit
 * is painted from the inside out, as separate Pieces drawn one after another: skirt, coat with
 * bodice, belt, buckle. That order matters, because each covers the raw upper edge or the seam of
 * what came before.
 */
namespace Nivra.Content;

/// <summary>What is worn between shoulders and knees.</summary>
static class Outfits
{
    const string Bodice = "-34,278! -60,292 -72,308! -63,350 -62,384 -50,424 -42,468! 0,474 42,468! 50,424 62,384 63,350 72,308! 60,292 34,278!";

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["courier"] = s =>
        {
            new Pieces(Palette.Second).Skirt(480, 50, 690, 112, 7, sway: 6, border: Palette.Metal, width: 3, lift: 8).Draw(s);
            // The coat stands open below the belt, and the wind has its left tail.
            new Pieces(Palette.Main)
                .Shape("-42,466! -58,530 -92,620 -140,724 -154,760! -120,764 -98,744! -84,756 -60,752! -52,650 -30,560 -14,480!", 8)
                .Shadow("-98,744! -84,660 -54,540! -66,660 -70,760!").Border("-160,754 -120,754 -98,735 -82,745 -56,742", 8, Palette.Second)
                .Shape("42,466! 58,530 100,620 154,706 180,734! 146,748 122,734! 108,752 80,752! 62,650 32,560 14,480!", 8)
                .Shadow("122,734! 96,650 58,540! 72,650 92,760!").Border("184,724 146,738 122,724 106,742 76,742", 8, Palette.Second)
                .Shape(Bodice, 8)
                .Shadow("-62,384! -40,404 -8,398 0,384! 8,398 40,404 62,384! 52,430 40,418 0,412 -40,418 -52,430")
                .Border("0,290! 0,480!", 1.2, Palette.Second)
                .Buttons(Palette.Metal, 4, (-15, 398), (15, 398), (-14, 424), (14, 424), (-13, 448), (13, 448))
                .Draw(s);
            // The belt spans y 458 to 491 and so hides where the bodice, ending near 474, meets
            // the coat tails that start at 466.
            new Pieces(Palette.Second).Shape("-45,458! 0,466 45,458! 48,482! 0,491 -48,482!", 5)
                .Draw(s, 4.4);
            new Pieces(Palette.Metal).Shape("-13,462! 13,462! 13,491! -13,491!", 3).Draw(s, 4);
            // Smaller than the plate by 6 on each side, which leaves a metal frame.
            new Pieces(Palette.Second).Shape("-7,468! 7,468! 7,485! -7,485!", 0).Draw(s, 0);
        },
    };
}
