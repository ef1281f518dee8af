/*
 * Opens the event screen through Open, whether or not a sub event is given.
 */
namespace Nivra.Game;

public sealed partial class EventMainUI : baseUI
{
    public void Apply(EventMainData data) => Open();
    public void SubApply(EventMainData data, EventSubData sub) => Open();
    public void OnClickSubCardButton(int index) { }
}
