namespace Nivra.Game;

/// <summary>The title: from the icon to an account. Every new beginning returns here.</summary>
public sealed partial class IntroScene : SceneRoot
{
    bool isStart;

    /// <summary>A touch would start the game.</summary>
    public bool IsReady => guideObj.On;

    protected override void Awake()
    {
        // The old scene went on asking while it faded.
        NetManager.CancelAll();
        PlayerState.Init();
        ServiceManager.Init();
        GameOption.LoadOption();
        UserDataFile.LoadUserInfo();
        (GlobalUI.NextUIType, GlobalUI.CanBackButton, MainScene.Starttype) = (UI_TYPE.NONE, true, MainScene.StartType.None);
    }

    protected override void Start()
    {
        Sounds.Music("snd_bgm_main");
        this.Run(Watch(this.Run(coPatch())));
    }

    /// <summary>Nobody plays on after half a start.</summary>
    static IEnumerable<Wait> Watch(Sequence start)
    {
        yield return Wait.Until(() => !start.Running);
        if (start.Failed) GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.NoAnswer), NetManager.ToTitle, GlobalUI.GameEnd);
    }

    IEnumerable<Wait> coPatch()
    {
        var ready = false;
        GameBaseManager.Initialize(() => ready = true);
        yield return Wait.Until(() => ready);
        foreach (var wait in coVersion()) yield return wait;
        foreach (var wait in PatchManager.PrePatchStart()) yield return wait;
        foreach (var share in GameTables.Load())
        {
            line.Text = Say(Texts.GettingReady, share * 100);
            yield return default;
        }
        line.Text = "";
        Atlases.Preload();
        customerObj.Show();
        if (VersionController.QAVersion && VersionController.LoadBuildData() is var built)
            buildVersion.Text = $"{built.year}/{built.month:00}/{built.day:00} {built.hour:00}:{built.min:00}(GoogleStore)";

        var agreed = false;
        GameBaseManager.ShowTermsView(() => agreed = true);
        if (!agreed) yield return Wait.Until(() => agreed);
        if (Boot.Developer)
        {
            GlobalUI.Get<DevLoginPopup>().Set(name => GameBaseManager.LoginAs(name, Enter));
            adTests?.MoveTo(Stage.Find("TopbarCanvas")); // out of the question's shade
            yield break;
        }

        // Without a last account the player's choice leads out of the scene.
        GameBaseManager.LoginForLastLoggedInProvider(() => (logoutObj.On, guideObj.On) = (true, true), () => loginObj.Show());
        yield return Wait.Until(() => isStart);
        guideObj.Hide();
        Enter();
    }

    /// <summary>Until the version document is there and allows this release to play.</summary>
    IEnumerable<Wait> coVersion()
    {
        for (var next = true; next;)
        {
            string? fault = null;
            foreach (var wait in VersionController.coVersionDataConnect(why => fault = why)) yield return wait;
            (version.Text, next) = (VersionController.DisplayVersion, false);
            if (fault != null)
            {
                GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.NoAnswer), () => next = true, GlobalUI.GameEnd);
                yield return Wait.Until(() => next);
            }
            // There is no way around it, so the message comes back each time it is closed.
            while (VersionController.ForceUpdate)
            {
                var closed = false;
                GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NewVersion), () => closed = true, final: true);
                yield return Wait.Until(() => closed);
                Links.Open(VersionController.AppLink);
                yield return default;
            }
        }
    }

    /// <summary>A touch before the prompt doesn't count.</summary>
    void OnClickStart() => isStart = IsReady;

    static void OnClickShowAds() => AdsManager.ShowRewardedAd(null);

    void StartLogin(LoginType type)
    {
        if (type == LoginType.GUEST)
            GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.GuestQuestion), () => GameBaseManager.Login(type, Enter));
        else GameBaseManager.Login(type, Enter);
    }

    static void Enter() => SceneManager.ChangeScene("StartScene");
}
