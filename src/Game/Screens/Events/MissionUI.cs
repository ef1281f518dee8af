/*
 * Opens the mission screen the same way whichever page is asked for.
 */
namespace Nivra.Game;

public enum MissionUIType { Main, Guide }

public sealed partial class MissionUI : baseUI
{
    public void Apply(MissionUIType page) => Open();
}
