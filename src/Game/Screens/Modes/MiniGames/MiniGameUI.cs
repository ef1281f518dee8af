/*
 * Shows one game's current book and starts its pages. The field game says which game is on show,
 * while MiniGameManager keeps the current book of each game, the stars and the page to return to.
 * The handlers for tabs and books change that state and then call OnReveal, which reads everything
 * again. A page is started through NetManager, and only a successful answer leads to the game's
 * scene.
 */
namespace Nivra.Game;

/// <summary>Three games in sketchbooks of ten pages. Each page is a stage, and the stars of a book bring rewards.</summary>
public sealed partial class MiniGameUI : baseUI
{
    /// <summary>
    /// The order must match the values of eMiniGameType, because the index is cast to it and back.
    /// </summary>
    static readonly (int Name, int About, DefaultData? Opener)[] games =
    [
        (Texts.FindDifference, Texts.AboutDifference, null),
        (Texts.FindHidden, Texts.AboutHidden, DefaultData.hidden_picture_open_stage),
        (Texts.SlidingPuzzle, Texts.AboutPuzzle, DefaultData.sliding_open_stage),
    ];

    eMiniGameType game;

    static MiniGameManager Games => MiniGameManager.I;
    static int Reached => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);

    int Theme => Games.GetCurrTheme(game);

    /// <summary>
    /// A game without an opener needs stage 0.
    /// </summary>
    static int OpenerOf(int game) => games[game].Opener is { } opener ? DefaultDataTBL.GetData(opener) : 0;

    public override void Sample() => Apply();

    public void Apply()
    {
        (game, pages.Offset) = (Games.m_eMiniGameType, default);
        Open();
    }

    protected internal override void OnReveal()
    {
        // Also puts the tab back when a locked game was pressed, since game has not changed then.
        tabs.Selected = (int)game;
        for (var i = 0; i < games.Length; i++)
        {
            tabs.Mark(i, Games.IsIssue((eMiniGameType)i));
            locks[i].On = Reached < OpenerOf(i);
        }
        about.Text = Say(games[(int)game].About);

        var all = Games.GetThemes(game);
        books.Show([.. all.Select(theme => new MiniGameThemeData(game, theme.m_Index, []))]);
        // Becomes -1 if the current book is not in the list.
        books.Selected = all.FindIndex(theme => theme.m_Index == Theme);
        var stars = Games.GetFindThemeStar(game, Theme);
        count.Text = $"{stars}";
        bar.Bar.Value = stars / (float)MiniGameManager.ThemeRewardStarCounts[^1];
        for (var i = 0; i < steps.Length; i++)
            steps[i].Show(Book?.dropItems[i] ?? new(), MiniGameManager.ThemeRewardStarCounts[i],
                Games.GetThemeData(game, Theme)?.m_IsRewards[i] == true, CheckThemeReward(i));
        // A page without a record gets a new one with 0, so each stage has a card.
        pages.Show([.. Games.GetStages(game, Theme)
            .Select(page => Games.GetStageData(game, page.m_Index) ?? new(game, page.m_Index, 0))]);
        // Back from a page: it is in view again, once.
        pages.GoTo(Games.GetReturnIdx(game));
        Games.SetReturnIdx(game, -1);
    }

    MiniGameThemeRefData? Book => Games.GetThemes(game).Find(theme => theme.m_Index == Theme);

    /// <summary>
    /// A missing book makes the first comparison false, so nothing is due. A missing record passes
    /// the last test, as nothing has been taken yet.
    /// </summary>
    bool CheckThemeReward(int step) =>
        Reached >= Book?.m_OpenStage
        && Games.GetFindThemeStar(game, Theme) >= MiniGameManager.ThemeRewardStarCounts[step]
        && Games.GetThemeData(game, Theme)?.m_IsRewards[step] != true;

    void OnClickMenuButton(int chosen)
    {
        if (Reached < OpenerOf(chosen)) ContentsLock.Explain(OpenerOf(chosen));
        else (game, pages.Offset) = ((eMiniGameType)chosen, default);
        OnReveal();
    }

    void OnClickTabCellButton(int index)
    {
        var theme = Games.GetThemes(game)[index];
        if (Reached < theme.m_OpenStage)
        {
            ContentsLock.Explain(theme.m_OpenStage, Texts.ModeLocked);
            return;
        }
        Games.SetCurrTheme(game, theme.m_Index);
        pages.Offset = default;
        OnReveal();
    }

    /// <summary>Brings everything that is due in this book.</summary>
    void OnClickRewardItem() => NetManager.MiniGameReward(game, Theme, Refresh);

    /// <summary>
    /// A locked book only explains itself. Below the maximum the page starts at once; with 3 plays
    /// of 3 used, an advert comes first.
    /// </summary>
    void OnClickPage(int index)
    {
        // The first book is on show before it opens.
        if (Reached < Book?.m_OpenStage) ContentsLock.Explain(Book.m_OpenStage);
        else if (Games.GetPlayCount(game) < Games.GetMaxPlayCount(game)) Enter(forAdvert: false);
        else World.Platform.ShowRewardedAd(() => Enter(forAdvert: true));

        void Enter(bool forAdvert)
        {
            // Read before the request, because the list may be filled anew by the time the answer
            // comes.
            var page = pages.Items[index].m_Index;
            // All of this is stored before the scene changes, and only on success. OnReveal later
            // uses the return index to bring the page into view.
            NetManager.MiniGameStart(game, worked =>
            {
                if (!worked) return;
                Games.m_eMiniGameType = game;
                Games.SetStageIndex(game, page);
                Games.SetReturnIdx(game, index);
                SceneManager.ChangeScene("MiniGameScene");
            }, forAdvert);
        }
    }
}
