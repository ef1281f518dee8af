/*
 * Build makes the game and everything around it, and StartAction then counts the player in and
 * sets isPlaying. From there Update takes each frame's time off the clock through Spend, and a
 * wrong touch takes off the penalty the same way. The round ends once, in Win or in TimeOver, both
 * of which call End to stop the clock and the touches. A win is reported to the server before its
 * result is shown; running out of time leads straight back to the list.
 */
namespace Nivra.Game;

/// <summary>Plays a page of one of the mini-games against the clock.</summary>
public sealed class MiniGameScene : SceneRoot, IUpdate
{
    /// <summary>
    /// Seconds that each of the two opening words gets, so play begins 1.5 seconds after Prepare is
    /// done.
    /// </summary>
    const double EachWord = .75;

    MiniGame game = null!;
    MiniGameClock clock = null!;
    MiniGameResult result = null!;
    Node table = null!, wrong = null!, exit = null!, timeIsUp = null!, unsaved = null!;
    Label word = null!, progress = null!;
    float time;
    /// <summary>
    /// True from the end of the opening words until End. The clock runs, and a win counts, only in
    /// between.
    /// </summary>
    bool isPlaying;

    static MiniGameManager Games => MiniGameManager.I;
    static eMiniGameType Kind => Games.m_eMiniGameType;
    static int Page => Games.GetStageIndex(Kind);

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        // Made first, since the clock and the time left are set from its Duration and StarTimes.
        game = MiniGame.Of(Kind, Page);
        time = game.Duration;
        var (theme, stage) = Games.StepOf(Kind, Page);
        var name = Say(Texts.PageOfBook, theme, stage);
        canvas.Add(Picture("grounds/night", Place.Fill(), Fit.Cover),
            exit = new Ways(Ask, home: false),
            Heading(name, Place.Top(64, down: 8, side: 160)),
            progress = Count(Place.TopRight(24, 8, 130, 64), Style.Large, Align.Right),
            clock = new MiniGameClock(game.Duration, game.StarTimes).At(Place.Top(56, down: 84, side: 8)),
            table = Group(Place.Fill(top: 160), game.At(Place.Fill())),
            wrong = Picture("buttons/close", Place.At(0, 0, 80, 80)),
            timeIsUp = Over(Word(Texts.TimeIsUp)),
            word = Word(""),
            unsaved = Popup(Texts.PageDone, 600, 360, close: null,
                Text(Texts.ResultNotSaved, Place.Fill(bottom: Style.ButtonHeight + Style.Gap), wrap: true),
                Button(Texts.LeaveUnsaved, Look.Plain, Place.BottomLeft(0, 0, 264, Style.ButtonHeight), ToList),
                Button(Texts.SendAgain, Look.Primary, Place.BottomRight(0, 0, 264, Style.ButtonHeight), Report)).Decides(),
            result = new MiniGameResult(
                name, Games.GetStageData(Kind, Page)?.m_StarCount ?? 0, ToList, () => GoMainScene(toList: false)));
        wrong.Opacity = 0;
        // The table takes no touches until StartAction opens it, and the mark for a wrong touch
        // never does, so it can't block the picture under it.
        wrong.Touchable = table.Touchable = exit.On = timeIsUp.On = unsaved.On = false;
        (game.Won, game.Missed) = (Win, OnClick_NotFind);
        clock.SetTime(time);
        yield break;
    }

    static Label Word(Words text)
    {
        var word = Heading(text, Place.At(0, 0, 680, 160));
        (word.Size, word.OutlineWidth) = (96, 9);
        return word;
    }

    protected override void Start()
    {
        Sounds.Music(game.Music);
        this.Run(StartAction());
    }

    IEnumerable<Wait> StartAction()
    {
        yield return this.Run(game.Prepare());
        // The way out appears only when the game is prepared.
        exit.Show();
        Call(Texts.GetReady, "df_eff_ready");
        yield return Wait.For(EachWord);
        Call(Texts.Begins, "df_eff_go");
        yield return Wait.For(EachWord);
        // Not waited for: play begins while the word is still fading.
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
        progress.Text = game.Progress;
        if (isPlaying) Spend(Time.Delta);
    }

    void Spend(float seconds)
    {
        // Held at 0, so the exact comparison below is met even when a penalty overshoots: 3
        // seconds less 5 gives 0.
        time = Math.Max(0, time - seconds);
        clock.SetTime(time);
        if (time == 0) TimeOver();
    }

    void OnClick_NotFind()
    {
        Sounds.Play("df_wrong_click");
        wrong.MoveToCanvas(Pointer.Position);
        wrong.FadeTo(1, .5).Ease(Ease.OutQuad).Then(() => wrong.FadeTo(0, .5));
        clock.Take(game.Penalty);
        Spend(game.Penalty);
        // The penalty may have used up the time, and then the round is over and nothing shakes.
        if (isPlaying) table.Shake(5, .5);
    }

    void End()
    {
        isPlaying = table.Touchable = exit.On = false;
        // Also closes the question whether to leave, should Ask have opened it.
        GlobalUI.CloseAllPopup();
    }

    void TimeOver()
    {
        End();
        Sounds.Play("df_eff_timeout", Channel.Voice);
        (timeIsUp.On, timeIsUp.Opacity) = (true, 0);
        timeIsUp.FadeTo(1, 1).Then(ToList);
    }

    void Win()
    {
        // Pieces also arrive while they are mixed, and when the time is up.
        if (!isPlaying) return;
        // Clears isPlaying, so a second call to Win returns at once.
        End();
        Sounds.Play("df_result_success");
        Sounds.Play("df_eff_clear", Channel.Voice);
        this.Run(CoEndGame());
    }

    IEnumerable<Wait> CoEndGame()
    {
        yield return this.Run(game.Finish());
        // Only after the game's own ending has played out.
        Report();
    }

    /// <summary>After a refusal the win is kept until the player gives it up.</summary>
    void Report()
    {
        unsaved.Hide();
        // Whole seconds, and at least 1: a win with .6 left is sent as 1. The time stands still
        // after End, so sending again reports the same number.
        NetManager.MiniGameClear(Kind, Page, Math.Max(1, (int)time), result.Show, worked => unsaved.On = !worked);
    }

    static void Ask() => GlobalUI.ShowOKCancelPupUp(Say(Texts.LeaveGame), ToList);

    static void ToList() => GoMainScene(toList: true);

    static void GoMainScene(bool toList)
    {
        // Set before the change of scene, so that it is in place when the main scene starts.
        MainScene.Starttype = toList ? MainScene.StartType.ContentsReady : MainScene.StartType.None;
        SceneManager.ChangeScene("MainScene");
    }
}
