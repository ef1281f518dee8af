/*
 * Checks what the screens have in common: the way home, the goods in the bar, the red dots,
 * tooltips and numbers that count up. Most walks open a screen directly with Sample or Apply
 * instead of tapping their way to it, and then judge it by what is shown on the stage. Where
 * motion matters they step time with Linger or Stage.Frame, so their figures are tied to how long
 * the animations last.
 */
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
            // A popup left above the screen would catch the tap meant for the way home. Some
            // screens have a home button of their own; the others are left through the menu.
            GlobalUI.CloseAllPopup();
            Tap(CanTap("buttons/home") ? "buttons/home" : "menu/lobby");
            Until(() => Bar.CurrentScene == null && Bar.mainscene!.isActiveUI, $"{screen.Type} doesn't lead home");
            // Without this a screen could lead home and still be remembered as the one to go back
            // to.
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
        // Mixes the 20 pieces given above by a direct call, without opening the bag, so the dot
        // has to follow the data and not a visit to the page.
        Assert.True(Ask(done => NetManager.SetItemMix(ItemInvenManager.I.GetItemByID(BrokenStar)!.ItemKey, 20, done)));
        Assert.False(dot.On);
    }

    [Fact]
    public void TheMissionsDotsGoAsTheirRewardsAreTaken()
    {
        Tap(Texts.Missions);
        var tabs = GlobalUI.Get<MissionUI>().Node.GetBelow<Tabs>()!;
        Assert.True(HasDot(tabs.Of(0)) && HasDot(tabs.Of(1)));
        Tap(Texts.ThisWeek);
        Assert.Equal("snd_ui_common_main", SoundManager.On(Channel.Effect)!.Name);
        Tap(Texts.ClaimAll);
        TakeRewards();
        Assert.Equal((true, false), (HasDot(tabs.Of(0)), HasDot(tabs.Of(1))));

        static bool HasDot(Node part) => Tour.Shown<Image>(part).Any(image => image.Sprite == "marks/red_dot");
    }

    /// <summary>
    /// The goods are a pattern for the icon names with "item_icon_" taken off. The group (\d)
    /// catches a last digit and \1 asks for the same one again: "110013 110023 110033" fits,
    /// "110013 110024 110033" doesn't. The second place has to be an item in each row, because its
    /// number is parsed below.
    /// </summary>
    [Theory]
    [InlineData(UI_TYPE.PlayerInfoUI, "100002 100001 gold")]
    [InlineData(UI_TYPE.TrainingUI, "100002 100001 gold")]
    [InlineData(UI_TYPE.AttributeDungeonListUI, @"11001(\d) 11002\1 11003\1")]
    [InlineData(UI_TYPE.AideInfoUI, @"11003(\d) 11002\1 11001\1")]
    [InlineData(UI_TYPE.SummonListUI, @"ruby \d+")]
    public void TheBarShowsWhatAScreenSpendsAndExplainsIt(UI_TYPE screen, string goods)
    {
        GlobalUI.Get(screen)!.Sample();
        Linger(.5);
        var icons = Tour.Shown<UI_GoodsInfo>(Bar).Select(slot => Tour.Shown<Image>(slot).Last().Sprite).ToList();
        Assert.Matches($"^{goods}$", string.Join(' ', icons).Replace("item_icon_", ""));
        var (second, item) = (Tour.Shown<UI_GoodsInfo>(Bar).ElementAt(1), int.Parse(icons[1]["item_icon_".Length..]));
        Assert.Equal(UIUtil.GetValueToString(ItemInvenManager.I.GetItemCount(item)), second.Node.GetBelow<Label>()!.Text);
        Pointer.Tap(second);
        See(UI_TYPE.ToolTipUI);
        Read(ItemTBL.GetData(item)!.NameID);
        Back();
        Assert.False(GlobalUI.IsShown(UI_TYPE.ToolTipUI));
    }

    [Fact]
    public void AToolTipWaitsForTheLastOfManyQuickTaps()
    {
        GlobalUI.Get<TrainingUI>().Sample();
        Linger(.5);
        var (tip, slot, seen) = (GlobalUI.Get<ToolTipUI>(), Tour.Shown<UI_GoodsInfo>(Bar).First(), 0);
        // Five taps of 0.2 seconds each. Exactly one of the five looks may find the tip visible,
        // and half a second later it stands there in full.
        for (var tap = 0; tap < 5; tap++)
        {
            Pointer.Move(slot.Node.Center);
            Pointer.Press();
            Stage.Frame(.1);
            Pointer.Release();
            Stage.Frame(.1);
            if (tip is { isActiveUI: true, Node.Opacity: > 0 }) seen++;
        }
        Assert.Equal(1, seen);
        Linger(.5);
        Assert.Equal((true, 1), (tip.isActiveUI, tip.Node.Opacity));
    }

    [Fact]
    public void TheRubiesOfANewLevelAreExplainedAboveItsPopup()
    {
        var (popup, tip) = (GlobalUI.Get<UserLevelUpPopup>(), GlobalUI.Get<ToolTipUI>());
        popup.Sample();
        Linger(1.5);
        Pointer.Tap(Tour.Shown<UI_ItemInfo>(popup).Single());
        Read(Texts.AboutRuby);
        Assert.Same(tip.Node, Stage.Layers[^1]);

        // The tip was lifted over the popup for that one case; opened without it, it has to leave
        // the persistent layer on top again.
        popup.Close();
        tip.Sample();
        Assert.Same(Stage.Persistent, Stage.Layers[^1]);
    }

    [Fact]
    public void NoStoryOfTheMidGameIsReadAndLocked()
    {
        List<StoryEntry> read =
        [
            .. InventoryManager.I.Invenlist.Select(card => card.BaseData.ReferenceID)
                .Concat(AideTBL.GetAlbumList().Select(aide => aide.ReferenceID)).SelectMany(StoryEntry.OfCard)
                .Concat(StoryStageTBL.GetStoryChapterList().SelectMany(StoryEntry.OfChapter)).Where(story => story.Read),
        ];
        // Assert.All passes on an empty list, so the list must be shown to hold something first.
        Assert.NotEmpty(read);
        Assert.All(read, story => Assert.Equal("", story.Lock));
    }

    [Fact]
    public void AGrownNumberCountsUpAndTheNextOneGetsItsFullTime()
    {
        GlobalUI.Get<OverallResultUI>().Apply(12_000, 12_500);
        GlobalUI.Get<DateResultUI>().Apply(120);
        Assert.True(CanRead("12,000") && CanRead("+500"));
        Linger(.1);
        Assert.False(CanRead("12,000") || CanRead("12,500"));
        Linger(1);
        Assert.True(CanRead("12,500") && CanRead(Kit.Say(Texts.AffectionGained, 120)));
        // Comes 1.1 seconds after the first two. 1.2 seconds later the date's result has run out,
        // while this one, restarted, is still shown; after 2.2 seconds of its own it is gone too.
        GlobalUI.Get<OverallResultUI>().Apply(12_500, 13_000);
        Linger(1.2);
        Assert.Equal((true, false), (CanRead("13,000"), GlobalUI.IsShown(UI_TYPE.DateResultUI)));
        Linger(1);
        Assert.False(GlobalUI.IsShown(UI_TYPE.OverallResultUI));
    }
}
