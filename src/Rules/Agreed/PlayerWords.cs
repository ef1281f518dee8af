namespace Nivra.Rules;

/// <summary>How long a player's name and introduction may be. Blanks around them don't count, and aren't kept.</summary>
public static class PlayerWords
{
    const int NarrowestName = 4, WidestName = 16, WidestIntroduction = 40;

    public static bool FitAsName(string words) => Width(words) is >= NarrowestName and <= WidestName;
    public static bool FitAsIntroduction(string words) => Width(words) is > 0 and <= WidestIntroduction;

    /// <summary>
    /// The forbidden words are listed in small letters. One that begins with a blank is meant only where a word begins: Badminton
    /// is no admin.
    /// </summary>
    public static bool AreDecent(string words) => badWrodTBL.CheckWord($" {words.ToLowerInvariant()}");

    /// <summary>A Hangul syllable is as wide as two letters.</summary>
    static int Width(string words) => words.Trim().Sum(letter => letter is >= '\uac00' and <= '\ud7a3' ? 2 : 1);
}
