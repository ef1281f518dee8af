/*
 * Plays the mini games through the interface and checks entry limits, stars, rewards and locked
 * pages. A walk usually changes the stored account first, then goes in with Open, picks a page
 * with Choose and waits in Begin until the game takes input. Game and Pages are looked up anew at
 * each use, so they only work while their scene or list is shown. What the player sees is checked
 * on the screen, and what was kept is read from MiniGameManager.
 */
using Nivra.Server;
using static Nivra.Game.Kit;

namespace Nivra.Game.Tests;

public sealed class MiniGameWalks : Walk
{
    const string Exit = "buttons/back";

    static MiniGameManager Games => MiniGameManager.I;
    static MiniGame Game => Stage.Scene.GetBelow<MiniGame>()!;
    static ScrollView Pages => (ScrollView)Tour.Shown<IListOf<MiniGameStageData>>().Single();

    void Open(int game)
    {
        Tap(Texts.Adventure);
        Tap(Texts.MiniGames);
        Tap(game);
    }

    void Choose(int page) => Tap<MiniGameStageData>(stage => stage.m_Index == page);

    /// <summary>
    /// The scene is there before the game can be touched, so this also waits for its parent node to
    /// become touchable. Input sent earlier could go astray.
    /// </summary>
    void Begin()
    {
        Scene(nameof(MiniGameScene));
        Until(() => Game.Node.Parent!.Touchable, "The game doesn't begin");
    }

    void Miss(int times)
    {
        var picture = Tour.Shown<Button>(Tour.Shown<CrowdedPicture>().First()).First();
        for (var i = 0; i < times; i++) picture.Click();
    }

    [Fact]
    public void TheyLookClosedUntilTheFirstBookOpens()
    {
        // The new campaign has only 201 to 203 cleared, which leaves 2-4 as the stage that both
        // lock messages must name.
        Change(account =>
        {
            var way = account.Get<Campaign>().Normal = new();
            for (var stage = 201; stage <= 203; stage++) way.Clear(stage, 0);
        });
        GoHome();
        Tap(Texts.Adventure);
        Tap("marks/lock", place: 6);
        Read(Say(Texts.ModeLocked, "2-4"));

        // A mission shows the pages all the same.
        GlobalUI.MissionMovePage(new(0, MissionCategory.Guide, MISSION_TYPE.FindDifference_Clear, 5, 0, Texts.MiniGames, []));
        See(UI_TYPE.MiniGame);
        Assert.False(CanRead(Texts.EnterGame), "Closed pages look open");
        Choose(10101);
        Read(Say(Texts.OpenedByStage, "2-4"));
    }

    [Fact]
    public void MissesCostStarsAndARefusedWinIsSentAgain()
    {
        Open(Texts.FindHidden);
        Choose(10106);
        Begin();
        // These misses are made before the win is refused, and must still count once it is sent
        // again: the page ends with two stars.
        Miss(11);
        // A hint finds nothing, and leaves its thing to be found.
        Tour.Shown<FindMarker>().First().FindItemUse();
        Read("0 / 6");

        // Only the call that reports the win is refused. Other calls get null and go through, and
        // so does the win after the fault is taken away.
        Server.Fault = call => call == "FindHiddenStageClear" ? Result_Enum.Not_Exists_ClearStage : null;
        foreach (var name in FindHiddenStageTBL.GetData(10106)!.m_HiddenNameID) Tap($"thing_{name - HiddenThings.Names}");
        Tap(Texts.Ok);
        See(Texts.LeaveUnsaved);
        Server.Fault = null;
        Tap(Texts.SendAgain);
        Tap(Texts.ToSketchbook);
        See(UI_TYPE.MiniGame);
        Assert.Equal(2, Games.GetStageData(eMiniGameType.FindHidden, 10106)!.m_StarCount);
    }

    [Fact]
    public void AfterTheLastFreePlayAnAdvertPaysUntilMidnight()
    {
        // Four of five plays are used, so one is left. That play makes five and the one paid by
        // advert six, even though the player walks out of it.
        Change(account => account.Get<Uses>()[Use.FindDifference] = 4);
        Open(Texts.FindDifference);
        Read("Enter 1/5");
        Choose(10109);
        Begin();
        Miss(18);
        Read(Texts.TimeIsUp);
        Assert.False(CanTap(Exit));
        // As a last piece does that arrives too late.
        Game.Won();
        See(UI_TYPE.MiniGame);
        Assert.Null(Games.GetStageData(eMiniGameType.FindDifference, 10109));

        // The page is in view again, but only this once.
        See("1-9");
        // Scrolled back to the start, the list must stay there on the next visit instead of
        // jumping to page 1-9 again.
        Pages.Offset = default;
        Back();
        Tap(Texts.MiniGames);
        Assert.Equal(default, Pages.Offset);

        Choose(10101);
        WatchAdvert();
        Begin();
        Tap(Exit);
        Tap(Texts.Ok);
        See(UI_TYPE.MiniGame);
        Assert.Equal(6, Games.GetPlayCount(eMiniGameType.FindDifference));

        // An advert that outlasts the day costs nothing of the next.
        Choose(10101);
        // Midnight falls between choosing the page and the end of the advert. The play belongs to
        // the old day, so the new one still has all five.
        PassMidnight();
        WatchAdvert();
        Begin();
        Tap(Exit);
        Tap(Texts.Ok);
        Read("Enter 5/5");
    }

    /// <summary>
    /// Book 1 has a puzzle of 12 cells and book 3 one of 16. Mixing takes five moves a cell, 60 or
    /// 80, and mixing again doubles the history to 120 or 160.
    /// </summary>
    [Theory]
    [InlineData(1, 10107, 12)]
    [InlineData(3, 10301, 16)]
    public void LargerPuzzlesAreMixedAndSolved(int book, int page, int cells)
    {
        // Two stars are stored beforehand, so solving the page with three has a new count to show.
        Change(account => account.Get<Server.MiniGames>().Of(eMiniGameType.SlidingPuzzle).Stars[page] = 2);
        Open(Texts.SlidingPuzzle);
        Tap(Say(Texts.Sketchbook, book));
        Choose(page);
        Scene(nameof(MiniGameScene));
        Assert.False(CanTap(Exit) || CanRead(Texts.WholePicture));
        Begin();
        var puzzle = (SlidingPuzzle)Game;
        Assert.Equal(cells * 5, puzzle.History.Count());
        See(Exit);
        Hold(Texts.WholePicture, 1);

        puzzle.TestPuzzleMix();
        Until(() => puzzle.History.Count() == cells * 10, "It isn't mixed again");
        puzzle.TestStartAutoGame();
        Linger(cells);
        Until(() => !CanRead(Texts.WholePicture), "It isn't solved");
        Assert.False(CanTap(Exit));
        Read(Texts.NewStarCounts);
        Tap(Texts.ToSketchbook);
        // The last two digits are the page within its book: 10107 is page 7 of book 1, 10301 page
        // 1 of book 3.
        See(Say(Texts.PageOfBook, book, page % 100));
        Assert.Equal(3, Games.GetStageData(eMiniGameType.SlidingPuzzle, page)!.m_StarCount);
    }

    [Fact]
    public void ASketchbookPaysWhatIsDueOnce()
    {
        Open(Texts.FindDifference);
        foreach (var game in (int[])[Texts.FindDifference, Texts.FindHidden, Texts.SlidingPuzzle])
        {
            Tap(game);
            // The first step is due and pays two rewards. The second isn't, so touching it only
            // explains it in a tooltip.
            Touch(step: 0);
            Assert.Equal(2, TakeRewards().Count);
            Touch(step: 1);
            See(UI_TYPE.ToolTipUI);
        }

        void Touch(int step)
        {
            Pointer.Tap(Tour.Shown<RewardStep>().ElementAt(step).Node);
            Linger(.2);
        }
    }
}
