namespace Nivra.Game;

/// <summary>Numbers of texts in the text table.</summary>
public static partial class Texts
{
    public const int Ok = 106, Cancel = 107, Notice = 108, QuitQuestion = 109, NoConnection = 113,
        Drew = 113418, Raised = 113419;
}
