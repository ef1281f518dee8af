namespace Nivra.Game;

public enum LoginType { None, GUEST, GOOGLE }

/// <param name="Error">0, or why it failed.</param>
/// <param name="Providers">All ways in which this account can be entered.</param>
public sealed record PlatformAccount(int Error, string UserId = "", params string[] Providers);

/// <summary>What the player wants to hear of when he isn't playing: news, offers, and those at night too.</summary>
public sealed record PushConfiguration(bool pushEnabled, bool adAgreement, bool adAgreementNight);

/// <summary>Keeps the player's accounts. Every answer comes on the main thread, in a later frame.</summary>
public interface IAccounts
{
    /// <summary>What the service says unasked: a category, and for "observerLaunching" its new status.</summary>
    event Action<string, int>? Observed;

    /// <summary>Whether the service is open: 200 is the usual answer.</summary>
    void Launch(Action<int> status);

    /// <param name="provider">"guest" or "google"; empty is the one used last.</param>
    void Login(string provider, Action<PlatformAccount> done);

    /// <summary>With what a provider has handed to the player already; "provider_name" says which.</summary>
    void Login(IReadOnlyDictionary<string, string> credential, Action<PlatformAccount> done);

    /// <summary>Gives the account that is logged in a further way to enter it.</summary>
    void Link(string provider, Action<int> done);

    void Logout(Action<int> done);

    void RegisterPush(PushConfiguration wishes, Action<int> done);

    /// <param name="done">Hears the wishes in force and this device's token; nothing after a failure.</param>
    void QueryTokenInfo(Action<PushConfiguration, string> done);

    /// <param name="done">Hears 0 and the address of the customer service, or why there is none.</param>
    void RequestContactURL(string userName, Action<int, string> done);

    void ShowWebView(string address, Action<int> closed);
    void CloseWebView();

    /// <summary>The pictures that the service has for its players, one after the other.</summary>
    void ShowImageNotices();

    /// <summary>Forgets the account for good.</summary>
    void Withdraw(Action<int> done);
}
