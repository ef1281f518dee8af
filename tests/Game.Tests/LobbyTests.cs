/*
 * Plays the lobby, the summon popup and the banners frame by frame: touches go in through Pointer,
 * and nodes, sprites and opacities are read back. xUnit makes a new instance for each case, so the
 * constructor opens the assets and the preview anew before it. Tests move the scene on with
 * Stage.Frame, mostly through Pass, so the moments they name are sums of frames. The world, the
 * player's data and the popups from GlobalUI are reached through statics, so a test that swaps one
 * of them, as the clock is swapped here, has to think of the next test.
 */
namespace Nivra.Game.Tests;

/// <summary>The lobby and the summons, as a player meets them.</summary>
[Collection("stage")]
public sealed class LobbyTests
{
    public LobbyTests()
    {
        Assets.Open(Assets.Folder());
        Preview.Enter();
    }

    /// <summary>
    /// Cuts the time into frames of at most .1 second, so that animations go through their middle
    /// states: Pass(.25) draws .1, .1 and about .05. Zero draws nothing, and rounding can add a
    /// tiny last frame.
    /// </summary>
    static void Pass(double seconds)
    {
        for (; seconds > 0; seconds -= .1) Stage.Frame(Math.Min(seconds, .1));
    }

    /// <summary>Answers nothing as it was asked, and counts.</summary>
    sealed class Refusing : ITransport
    {
        public int Asked { get; private set; }

        /// <summary>
        /// The task is already finished when it is returned, so no answer waits for another thread.
        /// Every path gets the same code.
        /// </summary>
        public Task<string> Post(string path, string body)
        {
            Asked++;
            return Task.FromResult("""{"oCode":"7"}""");
        }
    }

    [Fact]
    public void WhateverTheServerRefusesTheChestAppearsAndEveryQuestionIsAsked()
    {
        // The chest is missing right after Apply and has to be there two seconds later, though
        // each answer was a refusal. At least three questions show that one refusal doesn't stop
        // those after it.
        var server = new Refusing();
        NetManager.Init(server);
        var lobby = baseUI.Load<MainSceneUI>(Stage.Scene);
        lobby.Apply();
        Assert.Null(Active<IdleRewardButton>(lobby));
        Pass(2);
        Assert.NotNull(Active<IdleRewardButton>(lobby));
        Assert.True(server.Asked >= 3);
    }

    /// <summary>
    /// One second takes the clock from 05:59:59 to 06:00:00, or from 17:59:59 to 18:00:00, and one
    /// frame has to be enough to change the picture. The lake stays the same across the hour.
    /// </summary>
    [Theory]
    [InlineData("places/observatory", "05:59:59", "places/observatory", "places/observatory_day")]
    [InlineData("tex_model_bg0", "17:59:59", "places/observatory_day", "places/observatory")]
    [InlineData("places/lake", "05:59:59", "places/lake", "places/lake")]
    public void TheLobbyFollowsTheDayWhileItIsOpen(string place, string time, string first, string then)
    {
        // The clock is shared by the process, so the usual one is kept and put back in the finally
        // block, even when an assertion fails.
        var (usual, clock) = (World.Clock, new ManualClock(DateTime.Parse("2026-03-04 " + time)));
        World.Clock = clock;
        try
        {
            var lobby = baseUI.Load<MainSceneUI>(Stage.Scene);
            lobby.Apply();
            var ground = lobby.Node.GetBelow<Scenery>()!;
            ground.Sprite = place;
            // The slash ends the name: without it "places/observatory" would also match
            // "places/observatory_day", and the test couldn't tell night from day.
            Assert.StartsWith(first + "/", ground.Node.GetBelow<Image>()!.Sprite);
            clock.Pass(1);
            Pass(.1);
            Assert.StartsWith(then + "/", ground.Node.GetBelow<Image>()!.Sprite);
        }
        finally { World.Clock = usual; }
    }

    /// <summary>
    /// Gives null both when there is no such component and when its node is inactive, so a caller
    /// can't tell the two apart.
    /// </summary>
    static T? Active<T>(Node node) where T : Component => node.GetBelow<T>() is { Node.Active: true } found ? found : null;

    [Fact]
    public void TheChancesOfEveryBannerAddUp()
    {
        foreach (var row in SummonListTBL.All)
        {
            // Puts the banner among the player's own, so that GetSummonData finds it on the next
            // line.
            PlayerData.I.AddSummonInfo(row.ReferenceID, 1000, 0);
            var banner = PlayerData.I.GetSummonData(row.ReferenceID)!;
            // A banner with a choice gets its target before the rows are made, of the kind it
            // offers: 1103 among heroines, 20017 otherwise.
            if (banner.isSelectPickUp) banner.targetId = row.OfHeroines ? 1103 : 20017;
            var rows = SummonRatePopup.Rows(banner);
            // Rows with cardId 0 and rows of cards are two separate lists of chances, and each has
            // to reach 100 by itself; summed together they would give 200. For a card, the whole
            // and its pieces count together. Two decimals leave room for rounded shares.
            Assert.Equal(100, rows.Where(line => line.cardId == 0).Sum(line => line.charRate), 2);
            Assert.Equal(100, rows.Where(line => line.cardId != 0).Sum(line => line.charRate + line.pieceRate), 2);
            Assert.Equal(!banner.ForEverybody(), rows[0].grade == -1);
        }
    }

    [Theory]
    [InlineData(.2)]   // her card is falling
    [InlineData(1.6)]  // the flash is rising
    [InlineData(2.2)]  // only her shape is seen
    public void ATouchAtAnyMomentOfAGrandEntranceShowsHerClearly(double moment)
    {
        var popup = GlobalUI.Get<SummonResultPopup>();
        popup.Activate(REWARD_ITEM_TYPE.CARD, 1103);
        var entrance = popup.Node.GetBelow<SummonEntrance>()!;
        Pass(moment);
        // Makes sure that the touch falls inside the entrance; after its end the test would prove
        // nothing.
        Assert.True(entrance.Playing);

        Pointer.Tap(popup.Node);
        Pass(1);

        // Whatever state the touch cut short, the end is the same: the puppet in plain white tint,
        // and the last child, the flash, fully transparent.
        var puppet = entrance.Node.GetBelow<Puppet>()!;
        Assert.True(puppet.Node.Active && !entrance.Playing);
        Assert.Equal(Color.White, puppet.Color);
        Assert.Equal(0, entrance.Node.Children[^1].Opacity);
    }

    [Fact]
    public void WhatSheCouldHardlyHoldDoesntHideTheNextCard()
    {
        var popup = GlobalUI.Get<SummonResultPopup>();
        popup.Apply([new(REWARD_ITEM_TYPE.CARD, 1103, 10, true), new(REWARD_ITEM_TYPE.CARD, 1302, 10, true)], 0);
        Touch(1); // enough of the sky
        Touch(.6); // her card trembles
        Touch(.5);
        Pass(.3);
        // The node is found by its place, third under the parent of the card's info, so a change
        // in the order of those children has to be followed here.
        Assert.Equal(0, popup.Node.GetBelow<SummonEntrance>()!.Node.GetBelow<CardInfoUI>()!.Node.Parent!.Children[2].Opacity);

        // Waits first and taps then, so each number is the time since the touch before: the taps
        // come at 1, 1.6 and 2.1 seconds.
        void Touch(double moment)
        {
            Pass(moment);
            Pointer.Tap(popup.Node);
        }
    }

    /// <summary>One dark picture between her and the lobby would flash.</summary>
    [Fact]
    public void WhoWokeUpIsSeenUntilHerPopupHasGone()
    {
        var popup = GlobalUI.Get<SummonResultPopup>();
        popup.Activate(REWARD_ITEM_TYPE.CARD, 1103);
        Pass(6);
        Pointer.Tap(popup.Node);
        // Steps of a sixtieth look at each frame of the closing, where the tenths of Pass would
        // step over a short gap.
        while (popup.isActiveUI)
        {
            Assert.NotNull(Active<SummonEntrance>(popup));
            Stage.Frame(1 / 60.0);
        }
    }

    [Fact]
    public void EverybodyNewStepsOutByHerselfAndSkippingStopsAtEachOfThem()
    {
        SummonedCard Card(int id, int count, bool isNew) => new(REWARD_ITEM_TYPE.CARD, id, count, isNew);
        var popup = GlobalUI.Get<SummonResultPopup>();
        popup.Apply([Card(1103, 10, true), Card(2501, 2, false), Card(3303, 10, false), Card(4101, 10, true)], 0);
        Pass(1);

        // Only 1103 and 4101 are new, so only they stop the skipping. For each, the first skip
        // leads to her entrance and the second ends it; a fifth skip then tells the rest.
        foreach (var met in (int[])[1103, 4101])
        {
            Skip();
            var name = StringTBL.GetData(CharacterTBL.GetData(met)!.NameIndex);
            Assert.False(popup.Told);
            var entrance = popup.Node.GetBelow<SummonEntrance>()!;
            Assert.Contains(Texts(entrance), text => text == name);
            // She is seen before the next skip goes on.
            Skip();
            Assert.False(entrance.Playing || popup.Told);
        }
        Skip();
        Assert.True(popup.Told);

        void Skip()
        {
            // The label only carries the text, so the tap goes to its parent. Asserting the result
            // shows that the touch landed on something.
            Assert.True(Pointer.Tap(Find(popup, StringTBL.GetData(Game.Texts.Skip))!.Parent!));
            Pass(.6);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(280, 590)] // the button to skip
    public void WhoTapsInAHurrySeesNoMoreThanThreeFlashesASecond(float x, float y)
    {
        var popup = GlobalUI.Get<SummonResultPopup>();
        popup.Apply([.. ((int[])[1103, 3303, 5402, 4402, 4101]).Select(id => new SummonedCard(REWARD_ITEM_TYPE.CARD, id, 10, true))], 0);
        List<double> flashes = [];
        for (var (frame, wasWhite) = (0, false); !popup.Told; frame++)
        {
            Pointer.Move(new(x, y));
            // One press in four frames of .05 second makes five taps a second.
            if (frame % 4 == 0) Pointer.Press();
            else Pointer.Release();
            Stage.Frame(.05);
            var isWhite = popup.Node.GetBelow<SummonEntrance>() is { Node.Active: true } entrance && entrance.Node.Children[^1].Opacity > .6;
            // Counts a flash only as it rises above .6, so one that stays bright for several
            // frames is still one.
            if (isWhite && !wasWhite) flashes.Add(Time.Real);
            wasWhite = isWhite;
        }
        Assert.True(flashes.Count > 4);
        // Pairs each flash with the third after it: flashes 0 and 3, 1 and 4, and so on. Four in a
        // row must take more than a second. The count above keeps this from passing on an empty
        // list.
        Assert.All(flashes.Zip(flashes.Skip(3)), four => Assert.True(four.Second - four.First > 1));
    }

    /// <summary>
    /// This method hides the class of the same name here, which is why Skip writes Game.Texts.
    /// </summary>
    static IEnumerable<string> Texts(Node node) =>
        node.Components.OfType<Label>().Select(label => label.Text).Concat(node.Children.SelectMany(Texts));

    /// <summary>
    /// Goes depth first and stops at the first label with exactly this text; null when there is
    /// none.
    /// </summary>
    static Node? Find(Node node, string text) => node.Get<Label>()?.Text == text ? node : node.Children.Select(child => Find(child, text)).FirstOrDefault(found => found != null);

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void BannersGoRoundWithoutEndAndFollowTheFinger(int count)
    {
        var banners = new BannerController().At(Place.At(0, 0, 228, 116));
        Stage.Scene.Add(banners);
        banners.Apply([.. Enumerable.Range(0, count).Select(_ => new EventMainData(EventMainTBL.GetData(2001)!))]);
        // One turn more than there are banners, to cross the end: with 2 the middle goes 0, 1, 0,
        // 1. Each card rests for two seconds, then has up to six to give way to the next.
        for (var turn = 1; turn <= count + 1; turn++)
        {
            Pass(2);
            Assert.Equal((turn - 1) % count, Middle());
            for (var frame = 0; frame < 60 && Middle() != turn % count; frame++) Pass(.1);
            Assert.Equal(turn % count, Middle());
        }

        // The finger takes the card back, and holds it as long as it likes.
        Pointer.Move(banners.Node.Center);
        // The loop ends with card 1 in the middle. Dragging it 150 of its 228 to the right brings
        // card 0 back, and nine seconds under the finger must not turn it on.
        Pointer.Press();
        Pointer.Move(banners.Node.Center + new Vector2(150, 0));
        Pass(9);
        Pointer.Release();
        Pass(1.5);
        Assert.Equal(0, Middle());

        int Middle()
        {
            // Cards are carried round to the other side, so none may lie further out than half the
            // row: 342 for three cards, plus 1 for rounding. While no card is within 3 of the
            // middle the answer is -1; two there at once would throw.
            var cards = banners.Node.Children[0].Children;
            Assert.All(cards, card => Assert.True(Math.Abs(card.Position.X) <= 228 * count / 2f + 1));
            return Enumerable.Range(0, count).Where(i => Math.Abs(cards[i].Position.X) < 3).DefaultIfEmpty(-1).Single();
        }
    }
}
