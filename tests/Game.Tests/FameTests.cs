/*
 * Walks through the hall of fame with the back key and checks two ways home. Opened plainly, it
 * begins with its list, so one press leads from a ranking to the list and the next leaves the
 * screen. Opened with a ranking and a screen to return to, a single press goes to that screen.
 */
namespace Nivra.Game.Tests;

/// <summary>The hall of fame has a list before its rankings, but whoever comes for one ranking goes back to where he was.</summary>
[Collection("stage")]
public sealed class FameTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static UI_TYPE? Current => GlobalUI.Get<TopbarUI>().CurrentScene?.eType;

    static void Back()
    {
        Keys.Press(Key.Back);
        Player.Frames(2);
    }

    [Fact]
    public void BackLeadsWhereThePlayerCameFrom()
    {
        Assert.True(Player.Ask(NetManager.HOFInfo));
        var hall = GlobalUI.Get<HallofFameUI>();
        hall.Apply();
        // The 60 frames let the tour tap the ranking and see its honours before the open page is
        // examined.
        new Tour().Begin([new("", tour => [tour.Tap(UIUtil.SetListTitleText(HOF_Type.Stage_Clear)), tour.See(Texts.Honours)])], () => { });
        Player.Frames(60);
        Assert.Contains(Stage.Scene.GetBelow<HallofFameUI>()!.Node.Children, page => page.GetBelow<RankLists>() is { Node.Active: true });
        Back();
        Assert.Equal(UI_TYPE.HallofFameUI, Current);
        Back();
        Assert.Null(Current);

        var training = GlobalUI.Get<TrainingUI>();
        training.Apply();
        hall.Apply(HOF_Type.Tranning, training);
        Player.Frames(5);
        Assert.Equal(UI_TYPE.HallofFameUI, Current);
        Back();
        Assert.Equal(UI_TYPE.TrainingUI, Current);
    }
}
