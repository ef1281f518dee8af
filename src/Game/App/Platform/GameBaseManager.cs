namespace Nivra.Game;

/// <summary>The player's account on the platform: what happens to the game when he logs in, out, or away.</summary>
public static class GameBaseManager
{
    const int AlreadyLinked = 3302;
    const string Agreed = "TermsAgreed";

    public static IAccounts Accounts { get; set; } = new LocalAccounts();

    /// <summary>Of the account that is logged in.</summary>
    public static string userId { get; private set; } = "";

    public static void Initialize(Action success) => Accounts.Launch(status =>
    {
        switch (status)
        {
            case >= 200 and <= 203: success(); break;
            case 303 or 304: GlobalUI.ShowOKPupUp(StringTBL.GetData(113342), GlobalUI.GameEnd, final: true); break;
            default:
                Logger.E($"Initialization failed. error is {status}");
                GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(105), () => Initialize(success), GlobalUI.GameEnd);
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
            SetPush(news, offers, offers);
            done();
        });
    }

    /// <summary>The options follow once the platform has confirmed it.</summary>
    public static void SetPush(bool contents, bool adverts, bool night) =>
        Accounts.Subscribe(contents, adverts, night, () => GameOption.SetPushSave(contents, adverts, night));

    public static void LoginForLastLoggedInProvider(Action success, Action fail) => Enter("", success, fail);

    public static void Login(LoginType type, Action success)
    {
        GlobalUI.ShowUI(UI_TYPE.LoadingUI);
        Enter(type == LoginType.GUEST ? "guest" : "google", success, () => { });
    }

    /// <summary>One of a developer's many players.</summary>
    public static void LoginAs(string name, Action success) => Enter($"developer_{name}", success, () => { });

    static void Enter(string provider, Action success, Action fail) => Accounts.Login(provider, account =>
    {
        GlobalUI.CloseUI(UI_TYPE.LoadingUI);
        if (account.Error != 0)
        {
            Logger.N($"Login failed. error is {account.Error}");
            fail();
            return;
        }
        userId = account.UserId;
        PlayerData.I.ResetLoginType();
        foreach (var way in account.Providers) PlayerData.I.SetLoginType(way);
        Logger.N($"Login succeeded. Gamebase userId is {userId}");
        success();
    });

    public static void Logout() => Accounts.Logout(error => Leave("Logout", error, Texts.LoggedOut));
    public static void Withdraw() => Accounts.Withdraw(error => Leave("Withdraw", error, Texts.Withdrawn));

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
