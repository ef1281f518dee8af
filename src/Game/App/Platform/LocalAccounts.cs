using System.Security.Cryptography;
using System.Text;
using Nivra.Server;

namespace Nivra.Game;

/// <summary>Accounts that live on this device; nothing leaves it. Their keys lie in one file with the progress.</summary>
/// <param name="server">The one inside the program.</param>
/// <param name="file">Where its accounts are being opened from, if they have a copy to look after.</param>
public sealed class LocalAccounts(Func<GameServer> server, Task<AccountsFile>? file = null) : IAccounts
{
    public const string Domain = "@nivra.local";

    const int Open = 200, NobodyYet = 3, NotSaved = 4, AlreadyLinked = 3302;

    /// <summary>Among the logins, beside each provider with its user: the provider that was used last.</summary>
    const string Last = "last";

    /// <summary>Any other name is one of a developer's players.</summary>
    static readonly string[] providers = ["guest", "google"];

    string user = "";
    PushConfiguration? wishes;

    /// <summary>The title is entered many times; damage is told of once.</summary>
    bool isTold;

    Dictionary<string, string>? logins;

    Dictionary<string, string> Logins => logins ??= server().Store.Logins();

    /// <summary>This service never closes and throws nobody out.</summary>
    public event Action<string, int>? Observed { add { } remove { } }

    public void Launch(Action<int> status) => Stage.Persistent.Run(Launching(status));

    IEnumerable<Wait> Launching(Action<int> status)
    {
        yield return Wait.Done(file ?? Task.CompletedTask);
        if (file?.Exception?.InnerException is { } error)
        {
            Logger.E($"{AccountsFile.Name} can't be opened: {error.Message}");
            GlobalUI.ShowOKPupUp(AccountsFile.Advice(error, Boot.Data) ?? Say(Texts.AccountsOutOfReach, AccountsFile.Name),
                GlobalUI.GameEnd, final: true);
            yield break;
        }
        TakeFromSettings();
        if (file?.Result is { WasDamaged: true, BackAt: var backAt } && !isTold)
        {
            isTold = true;
            var news = backAt is { } day
                ? Say(Texts.AccountsRestored, AccountsFile.Name, day.Year, $"{day.Month:00}", $"{day.Day:00}")
                : Say(Texts.AccountsLost, AccountsFile.Name);
            GlobalUI.ShowOKPupUp(news, () => status(Open), final: true);
        }
        else status(Open);
    }

    /// <summary>The first release kept the logins among the options.</summary>
    void TakeFromSettings()
    {
        const string Prefix = "account_";
        if (World.Settings is not DeviceSettings settings) return;
        string[] keys = [.. settings.Keys.Where(key => key.StartsWith(Prefix, StringComparison.Ordinal))];
        foreach (var key in keys) Logins.TryAdd(key[Prefix.Length..], World.Settings.Get(key, ""));
        Save();
        foreach (var key in keys) World.Settings.Remove(key);
    }

    public void Login(string provider, Action<PlatformAccount> done) => Change(() =>
    {
        if (provider == "") provider = providers.FirstOrDefault(known => known == Logins.GetValueOrDefault(Last), "");
        if (provider == "") return;
        var isPlayer = providers.Contains(provider);
        var known = Logins.GetValueOrDefault(provider);
        // Another server's accounts aren't to be found here.
        var leads = known != null && (NetURL.ServerAddress != "" || server().Store.Find(known + Domain) > 0);
        user = Logins[provider] = (isPlayer && !leads ? Forgotten() : null) ?? known ?? NewKey();
        if (isPlayer) Logins[Last] = provider;
    }, error => done(
        error != 0 ? new(error)
        : provider == "" ? new(NobodyYet)
        : new(0, UserId, [.. providers.Where(known => Logins.GetValueOrDefault(known) == user)])));

    /// <summary>Keys without it are from earlier releases, which sent them to every server as they are.</summary>
    const string Secret = "N";

    static string NewKey() => $"{Secret}{Guid.NewGuid():N}"[..20].ToUpperInvariant();

    /// <summary>
    /// Each server knows the player by a name of its own, or whoever runs one could play as him on the others. Only the host
    /// counts: a server may change its port, and begin to speak https.
    /// </summary>
    string UserId => NetURL.ServerAddress == "" || !user.StartsWith(Secret, StringComparison.Ordinal) ? user
        : Convert.ToHexString(
            HMACSHA256.HashData(Encoding.ASCII.GetBytes(user), Encoding.UTF8.GetBytes(NetURL.ServerHost)))[..20];

    /// <summary>An account to which no login leads: its key was lost while it lay among the options, or a letter of it.</summary>
    string? Forgotten() => server().Store.Links().Where(link => link.EndsWith(Domain, StringComparison.Ordinal))
        .Select(link => link[..^Domain.Length]).FirstOrDefault(known => !Logins.ContainsValue(known));

    public void Login(IReadOnlyDictionary<string, string> credential, Action<PlatformAccount> done) =>
        Login(credential["provider_name"], done);

    public void Link(string provider, Action<int> done)
    {
        if (Logins.GetValueOrDefault(provider, user) != user) Later(() => done(AlreadyLinked));
        else Change(() => Logins[provider] = user, done);
    }

    public void Logout(Action<int> done) => Change(() => Logins.Remove(Last), done);

    public void Withdraw(Action<int> done) => Change(() =>
    {
        // The progress first: were it left behind without its key, the next guest would find it. Another server's account is
        // gone with the key alone, and what was played at home goes on under a new one.
        if (NetURL.ServerAddress == "") server().Delete(user + Domain);
        else server().Store.Relink(user + Domain, NewKey() + Domain);
        foreach (var (name, _) in Logins.Where(login => login.Key == Last || login.Value == user).ToArray()) Logins.Remove(name);
    }, done);

    /// <summary>What the disk doesn't take hasn't happened, and the player reads why.</summary>
    void Change(Action change, Action<int> done) => Later(() =>
    {
        try
        {
            change();
            Save();
        }
        catch (Exception error) when (AccountsFile.Advice(error, Boot.Data) is { } advice)
        {
            Logger.E($"The logins can't be saved: {error.Message}");
            logins = null;
            GlobalUI.ShowOKPupUp(advice);
            done(NotSaved);
            return;
        }
        done(0);
    });

    /// <summary>A change is flushed, and in the copy, before anybody hears of it.</summary>
    void Save()
    {
        if (server().Store.Logins().ToHashSet().SetEquals(Logins)) return;
        server().Store.SetLogins(Logins);
        file?.Result.Keep();
    }

    public void RegisterPush(PushConfiguration wishes, Action<int> done) => Later(() =>
    {
        this.wishes = wishes;
        done(0);
    });

    /// <summary>Between two starts the options are its memory.</summary>
    public void QueryTokenInfo(Action<PushConfiguration, string> done) => Later(() => done(
        wishes ?? new(GameOption.bEnableContentsPush, GameOption.bEnableAdPush, GameOption.bEnableAdNightPush), user));

    public void RequestContactURL(string userName, Action<int, string> done) =>
        Later(() => done(Links.CustomerService == "" ? GameBaseManager.NoContactPage : 0, Links.CustomerService));

    /// <summary>The page goes to the system's browser, so the game has nothing to close.</summary>
    public void ShowWebView(string address, Action<int> closed)
    {
        Device.Open(address);
        Later(() => closed(0));
    }

    public void CloseWebView() { }

    /// <summary>The game's own notices are all that this service has to show.</summary>
    public void ShowImageNotices() => GlobalUI.Get<NoticePopup>().Apply();

    /// <summary>Real services never answer inside the call; neither does this one.</summary>
    internal static void Later(Action answer)
    {
        Stage.Persistent.Run(Next());

        IEnumerable<Wait> Next()
        {
            yield return default;
            answer();
        }
    }
}
