namespace Nivra.Game;

public static partial class Texts
{
    // On the field
    public const int Miss = 192001, Ready = 192002, Fight = 192003, Round = 192004, TurnsOver = 192005, NoBattle = 192006, Turn = 112053;

    // The result
    public const int Victory = 192010, Defeat = 192011;
}
