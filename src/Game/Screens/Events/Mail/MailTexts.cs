namespace Nivra.Game;

public static partial class Texts
{
    // Letters
    public const int DeleteRead = 113136, Delete = 100033, Back = 100032, NoLetters = 196402, KeptForEver = 113400,
        LettersRanOut = 196403, NothingToDelete = 196404;
}
