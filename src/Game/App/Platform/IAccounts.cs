namespace Nivra.Game;

public enum LoginType { None, GUEST, GOOGLE }

/// <param name="Error">0, or why it failed.</param>
/// <param name="Providers">All ways in which this account can be entered.</param>
public sealed record PlatformAccount(int Error, string UserId = "", params string[] Providers);

/// <summary>Keeps the player's accounts. Every answer comes on the main thread, in a later frame.</summary>
public interface IAccounts
{
    /// <summary>Whether the service is open: 200 is the usual answer.</summary>
    void Launch(Action<int> status);

    /// <param name="provider">"guest" or "google"; empty is the one used last.</param>
    void Login(string provider, Action<PlatformAccount> done);

    /// <summary>Gives the account that is logged in a further way to enter it.</summary>
    void Link(string provider, Action<int> done);

    void Logout(Action<int> done);

    /// <summary>What the player wants to hear of when he isn't playing.</summary>
    void Subscribe(bool news, bool offers, bool atNight, Action done);

    /// <summary>Forgets the account for good.</summary>
    void Withdraw(Action<int> done);
}
