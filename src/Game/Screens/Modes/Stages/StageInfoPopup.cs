namespace Nivra.Game;

public sealed partial class StageInfoPopup : baseUI
{
    public void Apply(CampaignStage stage, bool isCleared, bool canStart, Action start) => Open();
}
