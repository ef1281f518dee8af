namespace Nivra.Game;

public sealed partial class EventMainUI : baseUI
{
    public void Apply(EventMainData data) => Open();
    public void OnClickSubCardButton(int index) { }
}
