/*
 * Opens the review popup through its base class, without data.
 */
namespace Nivra.Game;

public sealed partial class ReviewPopup : baseUI
{
    public void Apply() => Open();
}
