namespace Nivra.Game;

public sealed partial class CardEvaluationPopup : baseUI
{
    public void Apply() => Open();
}
