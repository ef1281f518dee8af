namespace Nivra.Game;

/// <summary>Accounts that live on this device; nothing leaves it.</summary>
public sealed class LocalAccounts : IAccounts
{
    const int NobodyYet = 3, AlreadyLinked = 3302;
    const string Last = "account_last";

    static readonly string[] providers = ["guest", "google"];

    string user = "";

    public void Launch(Action<int> status) => Later(() => status(200));

    public void Login(string provider, Action<PlatformAccount> done) => Later(() =>
    {
        if (provider == "") provider = World.Settings.Get(Last, "");
        if (provider == "") { done(new(NobodyYet)); return; }
        user = World.Settings.Get(Key(provider), "");
        if (user == "") World.Settings.Set(Key(provider), user = Guid.NewGuid().ToString("N")[..20].ToUpperInvariant());
        World.Settings.Set(Last, provider);
        done(new(0, user, [.. Mine]));
    });

    public void Link(string provider, Action<int> done) => Later(() =>
    {
        if (World.Settings.Get(Key(provider), user) != user) { done(AlreadyLinked); return; }
        World.Settings.Set(Key(provider), user);
        done(0);
    });

    public void Logout(Action<int> done) => Later(() =>
    {
        World.Settings.Remove(Last);
        done(0);
    });

    public void Subscribe(bool news, bool offers, bool atNight, Action done) => Later(done);

    public void Withdraw(Action<int> done) => Later(() =>
    {
        foreach (var provider in Mine.ToArray()) World.Settings.Remove(Key(provider));
        World.Settings.Remove(Last);
        done(0);
    });

    IEnumerable<string> Mine => providers.Where(provider => World.Settings.Get(Key(provider), "") == user);

    static string Key(string provider) => $"account_{provider}";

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
