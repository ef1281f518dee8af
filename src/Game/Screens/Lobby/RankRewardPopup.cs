namespace Nivra.Game;

public sealed partial class RankRewardPopup : baseUI
{
    public void Apply() => Open();
}
