namespace Nivra.Server;

/// <summary>
/// A rule says no: the request changes nothing, and the player reads why. <c>DBError</c> and the other codes without a sentence
/// are for values that no screen sends. What depends on the account or the clock gets a code with a sentence,
/// or <see cref="Stale"/>.
/// </summary>
public sealed class Refusal(Result_Enum code) : Exception(code.ToString())
{
    /// <summary>The screen showed what is no longer so. The player is offered to connect anew, which mends that.</summary>
    public const Result_Enum Stale = None_Error;

    public Result_Enum Code => code;

    public static void Unless(bool condition, Result_Enum code)
    {
        if (!condition) throw new Refusal(code);
    }
}
