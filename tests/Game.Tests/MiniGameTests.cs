/*
 * Plays mini-games by touch, from the start at the server to the stars it gives. Enter asks the
 * server for the first page, changes the scene and waits until the game takes touches; the test
 * then plays, and Won waits for the stage's record and checks it. Until draws the frames for both.
 * The player is made for each case and disposed after it.
 */
namespace Nivra.Game.Tests;

/// <summary>Mini-games in the real scene, cleared at the real server.</summary>
[Collection("stage")]
public sealed class MiniGameTests : IDisposable
{
    readonly Player player = new();

    public MiniGameTests()
    {
        // Wins each stage up to and including the one that opens the first puzzle theme, before
        // any game is entered.
        foreach (var row in StageTBL.All.Where(row => row.ReferenceID <= SlidingPuzzleThemeTBL.GetDataList()[0].m_OpenStage)) player.Win(row.ReferenceID);
    }

    public void Dispose() => player.Dispose();

    /// <summary>A thing counts once, in whichever picture it is touched; then the next touch on it is neither a find nor a miss.</summary>
    [Theory]
    [InlineData(eMiniGameType.FindDifference, 5)]
    [InlineData(eMiniGameType.FindHidden, 6)]
    public void EachThingIsFoundOnce(eMiniGameType game, int goal)
    {
        var page = Enter(game);
        var play = Stage.Scene.GetBelow<MiniGame>()!;
        // A thing has a node of the same name in more than one picture; keeping one of each name
        // leaves as many marks as there are things.
        Node[] marks = [.. Below(play).Where(node => node.Name.StartsWith("thing_")).DistinctBy(node => node.Name)];
        Assert.Equal(goal, marks.Length);
        var misses = 0;
        play.Missed += () => misses++;
        var picture = Below(play).First(node => node.Get<Button>() != null);
        for (var click = 0; click < 2; click++)
        {
            Pointer.Move(new(picture.CanvasBounds.X + 2, picture.CanvasBounds.Y + 2));
            Pointer.Press();
            Pointer.Release();
        }
        Assert.Equal(1, misses); // a double click is one guess
        for (var i = 0; i < goal; i++)
        {
            // Read before each find, this also checks the double tap of the round before: after
            // two taps on the first mark it must say 1, not 2.
            Assert.Equal($"{i} / {goal}", play.Progress);
            Assert.True(Pointer.Tap(marks[i]));
            Pointer.Tap(marks[i]);
        }
        Won(game, page);
    }

    /// <summary>Taking back what the mixing did completes the picture, and only then.</summary>
    [Fact]
    public void AMixedPictureIsPutTogether()
    {
        var page = Enter(eMiniGameType.SlidingPuzzle);
        var puzzle = Stage.Scene.GetBelow<SlidingPuzzle>()!;
        Assert.Equal(45, puzzle.History.Count());

        var pieces = Below(puzzle).Where(node => node.Name.StartsWith("piece_")).ToArray();
        // The history is copied first, since the taps make moves of their own while the loop runs.
        // Each entry is an index into the pieces in tree order.
        foreach (var piece in puzzle.History.ToArray())
        {
            // The game still takes touches before each move, the last included, so it hasn't
            // counted the picture as complete too early.
            Assert.True(Stage.Scene.GetBelow<MiniGame>()!.Node.Parent!.Touchable);
            Assert.True(Pointer.Tap(pieces[piece]));
            Player.Frames(8);
        }
        Won(eMiniGameType.SlidingPuzzle, page);
    }

    /// <summary>The first page of a game, ready to be played.</summary>
    static int Enter(eMiniGameType game)
    {
        var page = MiniGameManager.I.GetStages(game, 101)[0].m_Index;
        Assert.True(Player.Ask(done => NetManager.MiniGameStart(game, done)));
        MiniGameManager.I.m_eMiniGameType = game;
        MiniGameManager.I.SetStageIndex(game, page);
        SceneManager.Init();
        SceneManager.ChangeScene("MiniGameScene");
        // The scene change takes frames, and touches before the parent is touchable would be lost.
        Until(() => Stage.Scene.GetBelow<MiniGame>() is { Node.Parent.Touchable: true });
        return page;
    }

    static void Won(eMiniGameType game, int page)
    {
        // The record appears only some frames after the last touch, so it is waited for and not
        // read at once.
        Until(() => MiniGameManager.I.GetStageData(game, page) != null);
        Assert.Equal(3, MiniGameManager.I.GetStageData(game, page)!.m_StarCount);
        Assert.True(Stage.Scene.GetBelow<MiniGameResult>()!.Node.On);
    }

    /// <summary>
    /// The node itself comes first, then its children depth first; First and the piece indexes
    /// depend on this order.
    /// </summary>
    static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(Below).Prepend(node);

    /// <summary>
    /// Looks before drawing, so a condition that already holds costs no frame. It gives up after
    /// 1000 frames, 20 seconds of game time, and the last assertion then fails the test.
    /// </summary>
    static void Until(Func<bool> condition)
    {
        for (var i = 0; i < 1000 && !condition(); i++) Stage.Frame(.02);
        Assert.True(condition());
    }
}
