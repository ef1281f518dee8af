namespace Nivra.Game;

/// <summary>Between the title and the lobby: the game server's login, and for a new player the beginning of his story.</summary>
public sealed class StartScene : SceneRoot
{
    const int OpeningStory = 101000, FirstCard = 3303;

    bool bStart;

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        canvas.Add(TitlePicture.Take());
        return [];
    }

    protected override void Start()
    {
        Sounds.Music("snd_bgm_main");
        this.Run(coStart());
    }

    IEnumerable<Wait> coStart()
    {
        var answers = 0;
        NetManager.GetStopServerTime(ServiceManager.GetID(), _ => answers++);
        NetManager.GetSeverTime(_ => answers++);
        yield return Wait.Until(() => answers == 2);
        if (GameOption.FirstEnter)
        {
            GameOption.FirstEnter = false;
            GameOption.SaveOption();
            World.Platform.Note("FIRST_OPEN");
        }
        NetManager.Login(ServiceManager.GetID(), ServiceManager.GetKey(), ReceiveLogin);
    }

    /// <summary>The whole account is there.</summary>
    void ReceiveLogin()
    {
        if (!Node.Active) return;
        if (PlayerData.I.TutorialStep == 0) Open();
        else GameStart();
    }

    /// <summary>A new player hears how it all began, tells his name, and meets his first Nivra.</summary>
    void Open()
    {
        GlobalUI.CanBackButton = false;
        if (!GlobalUI.Get<StoryDialoguePopup>().ApplyData(OpeningStory, _ => Meet(), ingTuto: true, eDialogueType.Input)) Meet();
    }

    void Meet()
    {
        var card = GlobalUI.Get<SummonResultPopup>();
        card.SetExitFunc(() =>
        {
            (GlobalUI.CanBackButton, PlayerData.I.TutorialStep) = (true, 1);
            GameStart();
        });
        card.Activate(REWARD_ITEM_TYPE.CARD, FirstCard);
    }

    void GameStart()
    {
        if (bStart) return;
        bStart = true;
        this.Run(coGameStart());
    }

    IEnumerable<Wait> coGameStart()
    {
        if (PlayerData.I.TutorialStep > 1) SoundManager.Play(Channel.Voice, $"snd_ui_gamestart_{World.Random.Next(1, 6)}");
        yield return Wait.For(Node.GetBelow<TitlePicture>()!.Leave());
        SceneManager.ChangeScene("MainScene");
    }
}
