using System.Text.RegularExpressions;

namespace Nivra.Game;

/// <summary>The player's account on the platform: what happens to the game when he logs in, out, or away.</summary>
public static class GameBaseManager
{
    internal const int NoContactPage = 6911;

    const int AlreadyLinked = 3302;
    const string Agreed = "TermsAgreed";

    /// <summary>The player's latest word on news and offers in this run.</summary>
    static PushConfiguration? savedPushConfiguration;

    public static IAccounts Accounts { get; set; } = new LocalAccounts(() => Boot.Server);

    /// <summary>Of the account that is logged in.</summary>
    public static string userId { get; private set; } = "";

    public static void Initialize(Action success)
    {
        Accounts.Observed -= GamebaseEventHandler;
        Accounts.Observed += GamebaseEventHandler;
        Launch(success);
    }

    static void GamebaseEventHandler(string category, int status)
    {
        const int RequireUpdate = 300, InspectingService = 303;
        if (category == "observerHeartbeat") NetManager.AddBlockUser(ServiceManager.GetKey());
        else if (category == "observerLaunching" && status is RequireUpdate or InspectingService)
            SceneManager.ChangeScene("IntroScene");
    }

    static void Launch(Action success) => Accounts.Launch(status =>
    {
        switch (status)
        {
            case >= 200 and <= 203: success(); break;
            case 303 or 304: GlobalUI.ShowOKPupUp(Say(Texts.Maintenance), GlobalUI.GameEnd, final: true); break;
            default:
                Logger.E($"Initialization failed. error is {status}");
                GlobalUI.ShowOKCancelPupUp(Say(Texts.NoAnswer), () => Launch(success), GlobalUI.GameEnd);
                break;
        }
    });

    /// <summary>Asks for the player's agreement until he has given it once.</summary>
    public static void ShowTermsView(Action done)
    {
        if (World.Settings.Get(Agreed, 0) == 1) { done(); return; }
        TermsPopup.Ask((news, offers) =>
        {
            World.Settings.Set(Agreed, 1);
            SetPush(news, news && offers, night: false);
            done();
        });
    }

    /// <summary>The options follow once the platform has confirmed it.</summary>
    public static void SetPush(bool contents, bool adverts, bool night)
    {
        savedPushConfiguration = new(contents, adverts, night);
        SetPush();
    }

    /// <summary>After each login to the game server: the wishes are the account's, and it may be another one now.</summary>
    public static void SetPush()
    {
        if (savedPushConfiguration == null) QueryTokenInfo();
        else Accounts.RegisterPush(savedPushConfiguration, error =>
        {
            if (error != 0)
            {
                Logger.W($"Failed GameBase Register Push reason : {error}");
                return;
            }
            Logger.N("Success GameBase Register Push");
            QueryTokenInfo();
        });
    }

    static void QueryTokenInfo() => Accounts.QueryTokenInfo((wishes, token) =>
    {
        GameOption.SetPushSave(wishes.pushEnabled, wishes.adAgreement, wishes.adAgreementNight);
        Logger.N("Success Get GameBase Push QueryTokenInfo Token : ");
        Analytics.SetDeviceToken(token);
    });

    /// <summary>Opens the page of the customer service.</summary>
    public static void SampleRequestContactURL() => Accounts.RequestContactURL(PlayerData.I.UserID, (error, address) =>
    {
        if (error == 0) ShowWebView(address);
        else if (error == NoContactPage) GlobalUI.ShowShortMessage(Say(Texts.NoSuchPage));
        else Logger.W($"GamebaseWebView : {error}");
    });

    public static void ShowWebView(string address) => Accounts.ShowWebView(address, _ =>
    {
        Logger.N("CloseCallback");
        CloseWebview();
    });

    public static void CloseWebview() => Accounts.CloseWebView();
    public static void ShowImageNotices() => Accounts.ShowImageNotices();

    public static void LoginForLastLoggedInProvider(Action success, Action fail) => Enter("", success, fail);

    public static void Login(LoginType type, Action success)
    {
        GlobalUI.ShowUI(UI_TYPE.LoadingUI);
        Enter(type == LoginType.GUEST ? "guest" : "google", success, () => { });
    }

    /// <summary>One of a developer's many players.</summary>
    public static void LoginAs(string name, Action success) => Enter($"developer_{name}", success, () => { });

    public static void LoginWithCredential(Action success) => Accounts.Login(
        new Dictionary<string, string> { ["provider_name"] = "google", ["authorization_code"] = "none" },
        account => { if (IsIn(account)) success(); });

    static void Enter(string provider, Action success, Action fail) => Accounts.Login(provider, account =>
    {
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        if (!IsIn(account))
        {
            fail();
            return;
        }
        PlayerData.I.ResetLoginType();
        foreach (var way in account.Providers) PlayerData.I.SetLoginType(way);
        success();
    });

    const string InLog = "Gamebase userId is ";

    /// <summary>Who knows all of it can play as this player, and logs are attached to questions.</summary>
    const int Logged = 4;

    static bool IsIn(PlatformAccount account)
    {
        if (account.Error == 0) userId = account.UserId;
        Logger.N(account.Error == 0 ? $"Login succeeded. {InLog}{userId[..Math.Min(userId.Length, Logged)]}"
            : $"Login failed. error is {account.Error}");
        return account.Error == 0;
    }

    /// <summary>Earlier releases wrote the whole login. Before this run's log is opened.</summary>
    public static void DropTellingLogs(string folder)
    {
        try
        {
            foreach (var log in Directory.GetFiles(folder, "log*.txt"))
                if (Regex.IsMatch(File.ReadAllText(log), $@"{InLog}\w{{{Logged + 1}}}")) File.Delete(log);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { } // at the next start, then
    }

    public static void Logout() => Accounts.Logout(error => Leave("Logout", error, Texts.LoggedOut));

    public static void Withdraw() => Accounts.Withdraw(error =>
    {
        if (error == 0) UserDataFile.ClearUserInfo();
        Leave("Withdraw", error, Texts.Withdrawn);
    });

    public static void AddMappingWithCredential() => Accounts.Link("google", error =>
    {
        if (error == AlreadyLinked) GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.AlreadyLinked));
        else Leave("AddMapping", error, Texts.Linked);
    });

    /// <summary>The account is another one now: the game begins anew with it.</summary>
    static void Leave(string what, int error, int text)
    {
        if (error != 0) Logger.E($"{what} failed. error is {error}");
        else GlobalUI.ShowOKPupUp(StringTBL.GetData(text), () => SceneManager.ChangeScene("IntroScene"), final: true);
    }
}
