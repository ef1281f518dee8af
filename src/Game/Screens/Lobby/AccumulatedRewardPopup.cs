namespace Nivra.Game;

public sealed partial class AccumulatedRewardPopup : baseUI
{
    public void Apply() => Open();
}
