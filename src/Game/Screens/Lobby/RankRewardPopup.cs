/*
 * Opens the rank reward popup through its base class.
 */
namespace Nivra.Game;

public sealed partial class RankRewardPopup : baseUI
{
    public void Apply(RankModeType mode, int value1, int value2, int rank) => Open();
}
