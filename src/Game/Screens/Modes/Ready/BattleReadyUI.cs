namespace Nivra.Game;

public sealed partial class BattleReadyUI : baseUI
{
    public void Apply(StageReferenceData stage) => Open();
    public void Apply(HardStageRefData stage) => Open();
}
