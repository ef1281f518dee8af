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
        var dot = Bar.ButtonOf(TopbarUI.botMenu.ItemInven).GetBelow<IssueMark>()!.Node.GetBelow<Image>()!.Node;
        Assert.True(dot.On);
        while (ItemInvenManager.I.Invenlist.FirstOrDefault(CanBeCrafted) is { } pieces)
        {
            var count = pieces.StackCount - pieces.StackCount % pieces.refData.SubCategory;
            Assert.True(Ask(done => NetManager.SetItemMix(pieces.ItemKey, count, done)));
        }
        Assert.False(dot.On);

        static bool CanBeCrafted(ItemData item) =>
            item.refData is { MainCategory: ITEM_CATEGORY.CRAFT, SubCategory: > 0 } row && item.StackCount >= row.SubCategory;
    }
}
