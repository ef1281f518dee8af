/*
 * Drives the screens of heroines, aides and items on the real stage and checks what they work out:
 * level offers, queued presentations, fading words, story locks, choices from a box and equipment
 * on offer. xUnit makes a new object for each test, so the constructor opens the assets and enters
 * the preview before each of them. The tests then act through the pointer or by direct calls, and
 * let time go by with Pass. Stage, GlobalUI and the managers are static and shared, which is why
 * the class sits in the "stage" collection, whose tests don't run side by side.
 */
namespace Nivra.Game.Tests;

/// <summary>What screens of heroines, aides and things work out by themselves.</summary>
[Collection("stage")]
public sealed class CardTests
{
    public CardTests()
    {
        Assets.Open(Assets.Folder());
        Preview.Enter();
    }

    /// <summary>
    /// Time goes by in steps of .05, so that held buttons and fades see many small frames and not
    /// one long jump: Pass(1) makes about twenty. Zero or less makes none.
    /// </summary>
    static void Pass(double seconds)
    {
        for (var left = seconds; left > 0; left -= .05) Stage.Frame(.05);
    }

    [Theory]
    [InlineData(.2, 1)] // a tap
    [InlineData(1.2, 2)] // held for two half seconds; the release adds none
    public void ALevelButtonGoesOnWhileItIsHeld(double seconds, int levels)
    {
        // The request is answered inside the callback, so agrees decides at once whether the
        // raiser gets its level.
        List<int> asked = [];
        var agrees = false;
        var raiser = new LevelRaiser([10, 100], (level, done) => { asked.Add(level); done(agrees); }, () => { })
            .At(Place.At(0, 0, 320, 72));
        Stage.Scene.Add(raiser);
        // She stands at 35 and the delegate allows levels up to 40. A single step therefore asks
        // for 36, and the longer offer checked at the end is cut to Lv40.
        raiser.Show(35, atTop: false, level => level <= 40);
        Stage.Frame(0);
        Pointer.Move(default);
        Pointer.Press();
        Pointer.Release();
        Assert.Equal([36], asked); // refused, and the button goes on
        asked.Clear();
        agrees = true;
        Pointer.Press();
        Pass(seconds);
        Pointer.Release();
        Assert.Equal(Enumerable.Repeat(36, levels), asked);
        Pass(.2);
        Assert.Equal(["Lv40"], raiser.Node.Children[^1].Children[1].Children.Where(offer => offer.On)
            .Select(offer => offer.Get<UI_Button>()!.Text));
    }

    /// <summary>The game's own server refuses the change, so another one's answer is handed in.</summary>
    [Fact]
    public void ChangedElementsArePresentedOneAfterTheOther()
    {
        var (screen, popup, shown) = (GlobalUI.Get<PlayerInfoUI>(), GlobalUI.Get<SummonCompletePopup>(), 0);
        var card = InventoryManager.I.Invenlist.First(card => card.Star == 3);
        var other = InventoryManager.I.Invenlist.First(other => other.BaseData.Property != card.BaseData.Property);
        popup.ShowResultCall = () => shown++;
        screen.Apply(card);
        screen.OnPropertyChange();
        Assert.True(Tour.CanRead(Texts.ElementNeedsStars));
        GlobalUI.CloseAllPopup();

        // The card takes over the other's BaseData and falls to 0 stars. Applying the popup for
        // the other right afterwards gives it a second presentation while the first still runs.
        screen.OnRecvProperty(other.BaseData.ReferenceID, card.CardKey);
        popup.Apply(other);
        Assert.Equal((other.BaseData, 0), (card.BaseData, card.Star));
        Pass(.5);
        Pointer.Tap(Pointer.At(default)!); // skips
        Pass(3);
        Assert.Equal(1, shown);
        Pointer.Tap(popup.Node.GetBelow<UI_Button>()!.button);
        // ShowResultCall has to come once for each presentation. The count is still 1 when 2.4
        // seconds have passed since the tap, and 2 after the last tap, which also leaves the popup
        // closed.
        Pass(2.4);
        Assert.Equal(1, shown);
        Pass(.2);
        Pointer.Tap(popup.Node.GetBelow<UI_Button>()!.button);
        Assert.Equal((2, false), (shown, popup.isActiveUI));
    }

    [Fact]
    public void ScreensWithoutANumberOpen()
    {
        // These two are loaded straight into the scene and not fetched by a UI_TYPE, yet both must
        // still enter BackList.
        baseUI.Load<PlayerInfoDetail>(Stage.Scene).Apply(InventoryManager.I.Invenlist[0]);
        baseUI.Load<AffectionResultPopup>(Stage.Scene).Sample();
        Assert.Equal(2, GlobalUI.BackList.Count(screen => screen is PlayerInfoDetail or AffectionResultPopup));
        Assert.True(Tour.CanRead(Kit.Say(Texts.AffectionGained, 120)));
    }

    [Fact]
    public void FadingWordsBeginAnewWithTheNextOnes()
    {
        var message = new DisAppearMessage();
        Stage.Scene.Add(message.At(Place.Fill()));
        var words = message.Node.GetBelow<Label>()!.Node;
        message.Apply("First");
        Pass(1);
        // The first words have had a second to fade. Had Apply kept their clock, the opacity .3
        // seconds later couldn't be above .9.
        message.Apply("Second");
        Pass(.3);
        Assert.True(words.Opacity > .9f);
        Pass(1);
        Assert.Equal((0, 64), (words.Opacity, words.Position.Y));
    }

    [Fact]
    public void AStoryWaitsForAffectionAndForTheOneBeforeIt()
    {
        var card = InventoryManager.I.GetCardByIdx(3303)!;
        card.affectData.SetExp(0);
        PlayerData.I.RewardStoryList.Clear();
        Assert.Equal([true, false, false], StoryEntry.OfCard(3303).Select(story => story.Lock == ""));
        card.affectData.SetExp(1_000_000);
        // Affection is now out of the way, so what holds the second story back is the first one's
        // missing entry in RewardStoryList. Adding its Id moves the waiting on by one.
        Assert.Equal([true, false, false], StoryEntry.OfCard(3303).Select(story => story.Waits));
        PlayerData.I.RewardStoryList.Add(StoryEntry.OfCard(3303)[0].Id);
        Assert.Equal([false, true, false], StoryEntry.OfCard(3303).Select(story => story.Waits));
    }

    [Fact]
    public void NobodyChoosesMoreThanThereAreBoxes()
    {
        var box = new ItemData(1, ItemTBL.All.Find(item => item.MainCategory == ITEM_CATEGORY.SELECT_BOX)!.ReferenceID, 5);
        var popup = GlobalUI.Get<ItemInfoPopup>();
        popup.Apply(box);
        var choice = popup.Node.GetBelow<Grid<DropItem_Info, SelectRewardCell>>()!;
        // Five boxes are there. Minus one leaves the first choice at 0, the next call brings it to
        // 3, and the 10 asked of the second is cut to the 2 that remain.
        popup.SetSelectUpdate(0, -1);
        popup.SetSelectUpdate(0, 3);
        popup.SetSelectUpdate(1, 10);
        Assert.Equal([3, 2, 0], choice.Items.Take(3).Select(entry => entry.nSelectCount));
    }

    /// <summary>Whoever gives her piece away gets the other's, which has to suit her class.</summary>
    [Fact]
    public void EquipmentComesFromTheBagAndFromOthers()
    {
        var (card, other) = (InventoryManager.I.Invenlist.First(card => card.Star > 0),
            InventoryManager.I.Invenlist.Last(card => card.Star > 0));
        ItemInvenManager.I.Init();
        var sword = ItemEquipTBL.GetPartsList(Equip_Parts.Weapon)[0].ReferenceID;
        ItemInvenManager.I.AddItem(7, sword, 3, isNew: false, equipCount: 1);
        other.SetEquipSlotIndex(0, 7);
        Assert.Equal([other, null], Offered());
        card.SetEquipSlotIndex(0, 7);
        Assert.Equal([other], Offered());

        // The popup is applied anew on each call, so the wearers are those of the slots as they
        // are now, in the order of the grid. Null stands for a piece nobody wears.
        CardData?[] Offered()
        {
            GlobalUI.Get<EquipPopup>().Apply(card.BaseData.ReferenceID, 0);
            return [.. GlobalUI.Get<EquipPopup>().Node.GetBelow<Grid<GearChoice, EquipCell>>()!.Items.Select(choice => choice.Wearer)];
        }
    }
}
