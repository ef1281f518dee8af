namespace Nivra.Game.Tests;

/// <summary>Mini-games in the real scene, cleared at the real server.</summary>
[Collection("stage")]
public sealed class MiniGameTests : IDisposable
{
    readonly Player player = new();

    public MiniGameTests()
    {
        for (var stage = 101; stage <= 204; stage = stage == 110 ? 201 : stage + 1) player.Win(stage);
    }

    public void Dispose() => player.Dispose();

    /// <summary>A thing counts once, in whichever picture it is touched; then the next touch on it is neither a find nor a miss.</summary>
    [Theory]
    [InlineData(eMiniGameType.FindDifference, 5)]
    [InlineData(eMiniGameType.FindHidden, 6)]
    public void EachThingIsFoundOnce(eMiniGameType game, int goal)
    {
        var (games, page) = (MiniGameManager.I, MiniGameManager.I.GetStages(game, 101)[0].m_Index);
        Assert.True(Player.Ask(done => NetManager.MiniGameStart(game, done)));
        games.m_eMiniGameType = game;
        games.SetStageIndex(game, page);
        SceneManager.Init();
        SceneManager.ChangeScene("MiniGameScene");
        Until(() => Stage.Scene.GetBelow<MiniGame>() is { Node.Parent.Touchable: true });

        var play = Stage.Scene.GetBelow<MiniGame>()!;
        Node[] marks = [.. Below(play).Where(node => node.Name.StartsWith("thing_")).DistinctBy(node => node.Name)];
        Assert.Equal(goal, marks.Length);
        for (var i = 0; i < goal; i++)
        {
            Assert.Equal($"{i}/{goal}", play.Progress);
            Assert.True(Pointer.Tap(marks[i]));
            Pointer.Tap(marks[i]);
        }
        Until(() => games.GetStageData(game, page) != null);
        Assert.Equal(3, games.GetStageData(game, page)!.m_StarCount);
        Assert.True(Stage.Scene.GetBelow<MiniGameResult>()!.Node.On);
    }

    static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(Below).Prepend(node);

    static void Until(Func<bool> condition)
    {
        for (var i = 0; i < 1000 && !condition(); i++) Stage.Frame(.02);
        Assert.True(condition());
    }
}
