namespace Nivra.Game;

public static partial class Texts
{
    // Letters
    public const int DeleteRead = 113136, Delete = 100032, Back = 196401, NoLetters = 196402, KeptForEver = 113400;
}
