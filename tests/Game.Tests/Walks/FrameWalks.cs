namespace Nivra.Game.Tests;

/// <summary>What surrounds every screen: the way home, and the red dots of the menu.</summary>
public sealed class FrameWalks : Walk
{
    static TopbarUI Bar => GlobalUI.Get<TopbarUI>();

    [Fact]
    public void EveryFullScreenIsOneTapFromHome()
    {
        // Back leads home from the map; the festival's map belongs to its hub.
        UI_TYPE[] maps = [UI_TYPE.MainStageUI, UI_TYPE.EventStageUI];
        foreach (var screen in Screens.All.Where(screen => screen.SubType == UI_SUBTYPE.SUBSCENE && !maps.Contains(screen.Type)))
        {
            GlobalUI.Get(screen.Type)!.Sample();
            Sandbox.Settle();
            GlobalUI.CloseAllPopup();
            Tap(CanTap("buttons/home") ? "buttons/home" : "menu/lobby");
            Until(() => Bar.CurrentScene == null && Bar.mainscene!.isActiveUI, $"{screen.Type} doesn't lead home");
            Assert.Null(GlobalUI.GetPreviousSceneInfo());
        }
    }

    [Fact]
    public void TheBagsDotGoesWithTheLastPiecesPutTogether()
    {
        const int BrokenStar = 180001;
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, BrokenStar, 20));
        var dot = Bar.ButtonOf(TopbarUI.botMenu.ItemInven).GetBelow<IssueMark>()!.Node.GetBelow<Image>()!.Node;
        Assert.True(dot.On);
        Assert.True(Ask(done => NetManager.SetItemMix(ItemInvenManager.I.GetItemByID(BrokenStar)!.ItemKey, 20, done)));
        Assert.False(dot.On);
    }
}
