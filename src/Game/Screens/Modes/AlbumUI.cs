/*
 * Opens the album screen by a call to Open.
 */
namespace Nivra.Game;

public sealed partial class AlbumUI : baseUI
{
    public void Apply(int category) => Open();
}
