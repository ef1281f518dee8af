namespace Nivra.Game;

public sealed partial class SkillInfoPopup : baseUI
{
    public void Apply() => Open();
}
