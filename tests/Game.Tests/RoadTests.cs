/*
 * Walks from the lobby through the campaign map, a battle's preparation and a card's page, then
 * back by the back key. The test prepares the player and the scene, hands Walk to a Tour and
 * drives frames until the tour calls back. Walk yields a Wait after each action, so its next step
 * runs only when that wait is over. The tour is also the log's sink, so it can collect faults
 * while it runs.
 */
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>Into the depth of the campaign and back, with the finger and the back key.</summary>
[Collection("stage")]
public sealed class RoadTests : IDisposable
{
    readonly Player player = new();

    public void Dispose()
    {
        // The test's logger is disposed when the test ends, so the static one must stop pointing
        // at it.
        Log.Logger = Serilog.Core.Logger.None;
        player.Dispose();
    }

    static baseUI? Current => GlobalUI.Get<TopbarUI>().CurrentScene;

    /// <summary>
    /// Presses the key at once and returns half a second of waiting, which the caller must yield
    /// for the screen to change.
    /// </summary>
    static Wait Back()
    {
        Keys.Press(Key.Back);
        return Wait.For(.5);
    }

    [Fact]
    public void TheBackKeyRetracesTheWayAndTheTeamStaysAsItWasArranged()
    {
        player.Win(101);
        player.Win(102);
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        Player.Frames(100);
        GlobalUI.CloseAllPopup();
        var (tour, over) = (new Tour(), false);
        using var log = new LoggerConfiguration().WriteTo.Sink(tour).CreateLogger();
        Log.Logger = log;
        tour.Begin([new("road", Walk)], () => over = true);
        // 3000 frames of a thirtieth are 100 seconds of game time, a limit for a tour that gets
        // stuck. Faults are checked first, because they say why it did.
        for (var frame = 0; !over && frame < 3000; frame++) Stage.Frame(1 / 30.0);
        Assert.Empty(tour.Faults);
        Assert.True(over);
    }

    static IEnumerable<Wait> Walk(Tour player)
    {
        yield return player.Tap(Texts.Journey);
        // Stages that were only looked at leave no trace on the way back.
        foreach (var stage in (string[])["1-1", "1-2", "1-3"])
        {
            yield return player.Tap(stage);
            yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.StageInfoPopup), $"{stage} says nothing");
            yield return Back();
        }
        yield return player.Tap("1-4");
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.StageInfoPopup), "1-4 says nothing");
        Pointer.Tap(Tour.Shown<InstantBattleUI>(GlobalUI.Get<StageInfoPopup>()).Single());
        yield return player.Read(Texts.WinTheStageBefore);
        yield return Back();
        yield return player.Tap(Texts.SetOut);
        yield return player.Until(() => Current is BattleReadyUI, "Nobody gets ready");
        yield return player.Tap(Icons.Bust(3303)); // she rests today
        var slot = Slots(Current!).First(slot => slot.GetBelow<DeckCard>() is { Node.Active: true });
        var card = slot.GetBelow<DeckCard>()!.cardData!;
        Pointer.Move(slot.Center);
        Pointer.Press();
        // Held for 1.3 seconds, the card opens her page instead of being taken out of the team.
        yield return Wait.For(1.3);
        Pointer.Release();
        yield return player.Until(() => Current is PlayerInfoUI, "A held card tells nothing");
        yield return player.Tap(Texts.RaiseLevel);
        yield return player.Until(() => card.Level == 2, "She doesn't learn");
        yield return Back();
        Assert.IsType<BattleReadyUI>(Current);
        Assert.Equal(3, Slots(Current!).Count(slot => slot.GetBelow<DeckCard>() is { Node.Active: true }));
        yield return Back();
        Assert.IsType<MainStageUI>(Current);
        yield return Back();
        Assert.Null(Current);
        Assert.Equal(3, DeckManager.I.GetDeckCardCount(DECK_INDEX.E_NORMAL_1));
    }

    /// <summary>
    /// Searches the children first and adds a node only if the TeamSlot found from it is its own,
    /// so an ancestor of a slot is not counted as one.
    /// </summary>
    static IEnumerable<Node> Slots(Node node) => node.Children.SelectMany(Slots).Concat(node.GetBelow<TeamSlot>()?.Node == node ? [node] : []);
}
