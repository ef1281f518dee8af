namespace Nivra.Game;

public sealed partial class CardEvaluationPopup : baseUI
{
    public void Apply() => Open();

    /// <summary>How many gave her one star, two and so on, and what the player gave; 0 for nothing.</summary>
    public void Apply(int card, int mine, int[] counts) => Open();
}
