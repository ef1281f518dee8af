namespace Nivra.Game;

public static partial class Texts
{
    // The title
    public const int TouchToStart = 100057, AsGuest = 191001, AsAccount = 191002, Motto = 191003;
    public const int GuestQuestion = 113338, NoAnswer = 105, NewVersion = 116;

    // Accounts
    public const int LoggedOut = 191010, Withdrawn = 191011, Linked = 191012, AlreadyLinked = 191013;
}
