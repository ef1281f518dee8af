/*
 * Opens the mailbox through its base class, without loading letters itself.
 */
namespace Nivra.Game;

public sealed partial class MailUI : baseUI
{
    public void Apply() => Open();
}
