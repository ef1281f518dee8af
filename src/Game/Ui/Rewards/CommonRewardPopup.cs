namespace Nivra.Game;

public sealed partial class CommonRewardPopup : baseUI
{
    public void Apply() => Open();
}
