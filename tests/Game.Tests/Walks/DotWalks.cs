using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Whoever follows a red dot, each to the next, comes to something to do; and doing it puts them out.</summary>
public sealed class DotWalks : Walk
{
    const string Dot = "marks/red_dot";

    /// <summary>How calls end that do something for the player, and screens on which he goes on without dots.</summary>
    static readonly string[] deeds =
    [
        "Reward", "RewardAll", "Mail", "Mail_all", "Get", "Buy", "BuySlot", "FreeProduct", "LevelUp", "Active", "Upgrade", "Swap",
        "Mileage", "Open", "ItemMix", "ByPresent",
    ];

    static readonly UI_TYPE[] ends = [UI_TYPE.BattleReadyUI, UI_TYPE.StoryDialoguePopup, UI_TYPE.SummonSelectPopup];

    /// <summary>What can be touched and has a dot: the smallest part around it that holds a control.</summary>
    internal static List<(string Name, Control Control)> Marked()
    {
        return
        [
            .. from image in Tour.Shown<Image>()
               where image.Sprite == Dot
               let control = ControlAt(image.Node)
               where control != null && Pointer.At(control.Node.Center) == control
               select (NameOf(control), control),
        ];

        static Control? ControlAt(Node dot)
        {
            for (var part = dot.Parent; part?.Parent != null; part = part.Parent)
                if (Tour.Shown<Control>(part).FirstOrDefault(control => control is { Enabled: true } and not (Blocker or ScrollView))
                    is { } found) return found;
            return null;
        }
    }

    static string NameOf(Control control) => $"{control.Node.GetAbove<baseUI>()?.GetType().Name}/"
        + (Tour.Shown<Label>(control.Node).Select(label => label.Text).FirstOrDefault(text => text.Any(char.IsLetter))
            ?? Tour.Shown<Image>(control.Node).First().Sprite);

    /// <summary>From dot to dot, those first that the last step has brought.</summary>
    void Follow(string first)
    {
        List<string> way = [], before = [];
        var isDone = false;
        Server.Fault = call =>
        {
            // The strategy's screen asks for its ranking in this way.
            isDone |= call != "StrategyTrainingRankReward" && deeds.Any(call.EndsWith);
            return null;
        };
        for (var next = first; next != null;)
        {
            way.Add(next);
            Pointer.Tap(Marked().First(one => one.Name == next).Control);
            Linger(1.2);
            if (isDone || ends.Any(GlobalUI.IsShown) || CanRead(Texts.AdvertLine)) return;
            string[] now = [.. Marked().Select(one => one.Name)];
            // An arrow may have to be touched again.
            next = now.Except(before).Except(way)
                .Concat(now.Where(name => name == next && name.Contains("arrow")))
                .Concat(now.Except(way)).FirstOrDefault();
            before = [.. now];
        }
        Assert.Fail($"Nothing to do behind {string.Join(" > ", way)}");
    }

    [Theory]
    [InlineData(Texts.Missions)]
    [InlineData(Texts.Mail)]
    [InlineData(Texts.Attendance)]
    [InlineData(Texts.DailyTalk)]
    [InlineData(Texts.Shop)]
    [InlineData(Texts.Exchange)]
    [InlineData(Texts.Journey)]
    public void DoingAllThatWaitsPutsTheDotOut(int button)
    {
        // A ticket for a hard battle would be followed there.
        Change(account => account.Get<Bag>().Items.Remove(StageManager.HardTicketItemInfo.nID));
        var name = $"{nameof(MainSceneUI)}/{Kit.Say(button)}";
        for (var step = 0; Marked().Exists(one => one.Name == name); step++)
        {
            Assert.True(step < 40, "It stays");
            Follow(name);
            if (CanTap(Texts.SkipStory)) Tap(Texts.SkipStory);
            if (CanRead(Texts.AdvertLine)) WatchAdvert();
            Linger(1);
            GoHome();
        }
    }

    [Theory]
    [InlineData(Texts.Heroines)]
    [InlineData(Texts.Summon)]
    [InlineData(Texts.Adventure)]
    [InlineData(Texts.Bag)]
    public void EachDotLeadsToSomethingToDo(int menu)
    {
        const int BrokenStar = 180001;
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, BrokenStar, 20));
        HashSet<string> seen = [];
        while (true)
        {
            Tap(menu);
            Linger(1);
            var next = Marked().Select(one => one.Name).FirstOrDefault(name => !name.StartsWith(nameof(TopbarUI)) && seen.Add(name));
            if (next == null) break;
            Follow(next);
            if (CanRead(Texts.AdvertLine)) WatchAdvert();
            GoHome();
        }
        Assert.NotEmpty(seen);
    }
}
