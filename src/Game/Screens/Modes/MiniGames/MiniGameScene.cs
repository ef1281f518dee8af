namespace Nivra.Game;

/// <summary>Plays a page of one of the mini-games against the clock.</summary>
public sealed class MiniGameScene : SceneRoot, IUpdate
{
    const double EachWord = .75;

    MiniGame game = null!;
    MiniGameClock clock = null!;
    MiniGameResult result = null!;
    Node table = null!, wrong = null!;
    Label word = null!, progress = null!;
    float time;
    bool isPlaying;

    static MiniGameManager Games => MiniGameManager.I;
    static eMiniGameType Kind => Games.m_eMiniGameType;
    static int Page => Games.GetStageIndex(Kind);

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        game = MiniGame.Of(Kind, Page);
        time = game.Duration;
        var (theme, stage) = Games.StepOf(Kind, Page);
        var name = Say(Texts.PageOfBook, theme, stage);
        canvas.Add(Picture("grounds/night", Place.Fill(), Fit.Cover),
            new Ways(Ask, home: false),
            Heading(name, Place.Top(64, down: 16, side: 160)),
            progress = Count(Place.TopRight(24, 16, 130, 64), Style.Large, Align.Right),
            clock = new MiniGameClock(game.Duration, game.StarTimes).At(Place.Top(56, down: 84, side: 8)),
            table = Group(Place.Fill(top: 160), game.At(Place.Fill())),
            wrong = Picture("buttons/close", Place.At(0, 0, 80, 80)),
            word = Heading("", Place.At(0, 0, 680, 160)),
            result = new MiniGameResult(name, () => GoMainScene(toList: true), () => GoMainScene(toList: false)));
        (word.Size, word.OutlineWidth, wrong.Opacity, wrong.Touchable, table.Touchable) = (96, 9, 0, false, false);
        (game.Won, game.Missed) = (Win, OnClick_NotFind);
        clock.SetTime(time);
        yield break;
    }

    protected override void Start()
    {
        Sounds.Music(game.Music);
        this.Run(StartAction());
    }

    IEnumerable<Wait> StartAction()
    {
        yield return this.Run(game.Prepare());
        Call(Texts.GetReady, "df_eff_ready");
        yield return Wait.For(EachWord);
        Call(Texts.Begins, "df_eff_go");
        yield return Wait.For(EachWord);
        word.Node.FadeTo(0, .2);
        isPlaying = table.Touchable = true;
    }

    void Call(int text, string sound)
    {
        (word.Text, word.Node.Opacity, word.Node.Scale) = (Say(text), 1, new(1.5f));
        word.Node.ScaleTo(1, .3).Ease(Ease.OutBack);
        Sounds.Play(sound, Channel.Voice);
    }

    public void Update()
    {
        if (Keys.Take(Key.Back))
        {
            if (GlobalUI.BackList.Count > 0) GlobalUI.OnBackButton();
            else if (!result.Node.On) Ask();
            else GoMainScene(toList: true);
        }
        progress.Text = game.Progress;
        if (isPlaying) Spend(Time.Delta);
    }

    void Spend(float seconds)
    {
        time = Math.Max(0, time - seconds);
        clock.SetTime(time);
        if (time == 0) this.Run(TimeOver());
    }

    void OnClick_NotFind()
    {
        Sounds.Play("df_wrong_click");
        wrong.MoveToCanvas(Pointer.Position);
        wrong.FadeTo(1, .15).Ease(Ease.OutQuad).Then(() => wrong.FadeTo(0, .5));
        clock.Take(game.Penalty);
        Spend(game.Penalty);
        if (isPlaying) table.Shake(5, .5);
    }

    void End()
    {
        isPlaying = table.Touchable = false;
        GlobalUI.CloseAllPopup();
    }

    IEnumerable<Wait> TimeOver()
    {
        End();
        Call(Texts.TimeIsUp, "df_eff_timeout");
        yield return Wait.For(1.6);
        GoMainScene(toList: true);
    }

    void Win()
    {
        End();
        Sounds.Play("df_result_success");
        Sounds.Play("df_eff_clear", Channel.Voice);
        this.Run(CoEndGame());
    }

    /// <summary>Without an answer there is no result, but always a way back.</summary>
    IEnumerable<Wait> CoEndGame()
    {
        yield return this.Run(game.Finish());
        NetManager.MiniGameClear(Kind, Page, Math.Max(1, (int)time), result.Show, worked => { if (!worked) GoMainScene(toList: true); });
    }

    void Ask() => GlobalUI.ShowOKCancelPupUp(Say(Texts.LeaveGame), () => GoMainScene(toList: true));

    static void GoMainScene(bool toList)
    {
        MainScene.Starttype = toList ? MainScene.StartType.Contents : MainScene.StartType.None;
        SceneManager.ChangeScene("MainScene");
    }
}
