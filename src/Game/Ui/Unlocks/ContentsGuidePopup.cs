namespace Nivra.Game;

public sealed partial class ContentsGuidePopup : baseUI
{
    public void Apply() => Open();
}
