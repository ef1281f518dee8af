namespace Nivra.Game;

public sealed partial class ThemaRewardPopup : baseUI
{
    public void Apply(StageReferenceData first, string title) => Open();
}
