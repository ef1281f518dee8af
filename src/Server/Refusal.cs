namespace Nivra.Server;

/// <summary>A rule says no: the request changes nothing, and the player reads why.</summary>
public sealed class Refusal(Result_Enum code) : Exception(code.ToString())
{
    public Result_Enum Code => code;

    public static void Unless(bool condition, Result_Enum code)
    {
        if (!condition) throw new Refusal(code);
    }
}
