/*
 * Opens the event stage screen by passing Apply on to Open.
 */
namespace Nivra.Game;

public sealed partial class EventStageUI : baseUI
{
    public void Apply() => Open();
}
