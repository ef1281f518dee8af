/*
 * One cell of the list of pages, built once and filled by Show for whichever page it is given.
 * Picture, stars and rewards come from the page and its manager, while the button tells one of
 * three things: the stage that opens a locked book, the free plays left, or that a play now costs
 * an advert. A press only passes the cell's Index to the grid.
 */
namespace Nivra.Game;

/// <summary>A page of a sketchbook: its picture, the stars won, and what the first time brings.</summary>
sealed class MiniGameStageCardCell : Cell<MiniGameStageData>
{
    /// <summary>Which picture, and the part of it that is shown: of a heroine, her face.</summary>
    static readonly (string Name, Rect Part)[] pictures =
    [
        ("find_diff_bg_{0}", new(0, 0, 1, 1)),
        ("find_hidd_bg_{0}", new(0, 0, 1, 1)),
        ("sliding_puzzle_bg_{0}", new(0, .5f, 1, .5f)),
    ];

    readonly Image picture, button;
    readonly Image[] stars = new Image[3];
    readonly Label step, plays;
    readonly RewardRow rewards = new(3, align: 0);
    readonly Node advert, locked;

    public MiniGameStageCardCell()
    {
        var view = Group(Place.Top(164, side: 8, down: 8), picture = Picture("", Place.Fill(), Fit.Cover), Shadow(56, .7f));
        view.Attach(new Mask("masks/journey"));
        var row = Row(Place.BottomLeft(16, 98, 96, 32), gap: 0);
        for (var i = 0; i < stars.Length; i++) row.Add(stars[i] = Picture("", Place.At(0, 0, 32, 32), Fit.Contain));
        // Index is read at the press and not here, so the choice fits the page on show at that
        // time.
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
            Picture("panels/list_row", Place.Fill()), view,
            step = Count(Place.TopLeft(24, 16, 120, 44), Style.Large, Align.TopLeft), row,
            Group(Place.BottomRight(12, 14, 152, 64), button = Picture("", Place.Fill()),
                locked = Picture("marks/lock", Place.MiddleLeft(16, 2, 36, 36), Fit.Contain),
                plays = Count(Place.Fill(8, 4, 8, 10), align: Align.Middle),
                advert = Picture(Icons.Advert, Place.TopRight(-6, -12, 40, 40), Fit.Contain))),
            rewards.At(Place.BottomLeft(14, 6, 340, 112)));
        // Small enough for three beside the button, at the same corner.
        rewards.Node.Place = Place.BottomLeft(10, 16, 352, 112) with { Pivot = Vector2.Zero };
        // Scaled about the corner set above: 352 by 112 takes up about 155 by 49.
        rewards.Scale = .44f;
    }

    public override void Show(MiniGameStageData page)
    {
        var (games, game) = (MiniGameManager.I, page.m_eMiniGameType);
        var (theme, stage) = games.StepOf(game, page.m_Index);
        (picture.Sprite, picture.Part) = (Memo.Of(pictures[(int)game].Name, page.m_Index), pictures[(int)game].Part);
        // Say is given the placeholders themselves, which leaves a format for Memo to fill with
        // the two numbers.
        step.Text = Memo.Of(Say(Texts.PageOfBook, "{0}", "{1}"), theme, stage);
        for (var i = 0; i < stars.Length; i++) stars[i].Sprite = i < page.m_StarCount ? "cards/star_gold" : "cards/star_off";
        // Looked up by the cell's place in the list, so the grid has to show the pages of the
        // current theme in the order of GetStages.
        rewards.Show(games.GetStages(game, games.GetCurrTheme(game))[Index].dropItems);
        // Rewards come with the first win, so a page with any star has given them.
        foreach (var reward in rewards.Items) reward.Taken = page.m_StarCount > 0;
        // With 5 plays allowed and 3 used, free is 2 and the button reads 2/5.
        var (free, all) = (games.GetMaxPlayCount(game) - games.GetPlayCount(game), games.GetMaxPlayCount(game));
        // The first book is on show before it opens.
        var opener = StageTBL.GetData(
            games.GetThemes(game).Find(book => book.m_Index == games.GetCurrTheme(game))?.m_OpenStage ?? 0);
        // Without an opening stage the comparison is with null, which is false, so the book counts
        // as open. This is also why opener can't be null where the locked text uses it.
        locked.On = picture.Grey = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) < opener?.ReferenceID;
        button.Sprite = locked.On ? "buttons/disabled" : "buttons/primary";
        plays.Text = locked.On ? StageManager.CovertTitle(opener!)
            : free > 0 ? $"{Say(Texts.EnterGame)} {free}/{all}" : Say(Texts.EnterGame);
        // A locked page shows no advert, even with no free plays left.
        advert.On = free <= 0 && !locked.On;
    }
}
