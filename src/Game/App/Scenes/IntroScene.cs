namespace Nivra.Game;

/// <summary>The title: from the icon to an account. Every new beginning returns here.</summary>
public sealed partial class IntroScene : SceneRoot
{
    bool isStart;

    protected override void Awake()
    {
        PlayerState.Init();
        GameOption.LoadOption();
        UserDataFile.LoadUserInfo();
        (GlobalUI.NextUIType, GlobalUI.CanBackButton, MainScene.Starttype) = (UI_TYPE.NONE, true, MainScene.StartType.None);
    }

    protected override void Start()
    {
        Sounds.Music("snd_bgm_main");
        this.Run(coPatch());
    }

    IEnumerable<Wait> coPatch()
    {
        var ready = false;
        GameBaseManager.Initialize(() => ready = true);
        yield return Wait.Until(() => ready);

        foreach (var share in GameTables.Load())
        {
            Say(string.Format(StringTBL.GetData(101), share * 100f));
            yield return default;
        }
        Say("");

        var (known, asked) = (false, false);
        GameBaseManager.LoginForLastLoggedInProvider(() => known = true, () => asked = true);
        yield return Wait.Until(() => known || asked);
        if (asked)
        {
            // From here on the player's choice leads out of the scene.
            loginObj.Show();
            yield break;
        }
        logoutObj.Show();
        isStart = false;
        guideObj.Show();
        yield return Wait.Until(() => isStart);
        guideObj.Hide();
        Enter();
    }

    void OnClickStart() => isStart = true;

    void StartLogin(LoginType type)
    {
        if (type == LoginType.GUEST) GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.GuestQuestion), () => GameBaseManager.Login(type, Enter));
        else GameBaseManager.Login(type, Enter);
    }

    static void Enter() => SceneManager.ChangeScene("StartScene");
}
