using System.Text.RegularExpressions;

namespace Nivra.Game.Tests;

/// <summary>
/// Somebody who has never held such a game, and does only what it tells him: he touches what Serin lights and what has a red dot,
/// follows the scroll, sets out, and does what he reads after a defeat. <c>BEGINNERS="0 12 9"</c> plays twelve of them for nine
/// days; ten shall have won 4-3 by then.
/// </summary>
public sealed class BeginnerWalks : Walk
{
    /// <summary>
    /// Seconds that he plays each day, that a thing is looked at before he touches it, and of a frame. In longer ones his touches
    /// would count as quicker than they are.
    /// </summary>
    const double Evening = 20 * 60, Glance = 1.2, Step = .1;

    /// <summary>The last stages of the first day and of the ninth.</summary>
    const int FirstGoal = 105, LastGoal = 403;

    static readonly int[] plan =
        [.. (Environment.GetEnvironmentVariable("BEGINNERS") ?? "0 1 1").Split(' ').Select(int.Parse)];

    readonly List<string> diary = [], trail = [];

    /// <summary>What he has followed since the last stage: a thing that gives nothing bores him.</summary>
    readonly HashSet<string> touched = [];

    /// <summary>Dots that have led him to defeats, and to how many.</summary>
    readonly Dictionary<string, int> feared = [];

    /// <summary>Those for whom he has done what he is about to do for each, or who would cost too much.</summary>
    readonly HashSet<string> served = [];

    int seed, defeats, watched;
    bool hasLost, isOver;

    /// <summary>The dots that he saw when he touched the last one, and the one in the lobby that has led him here.</summary>
    HashSet<string> seen = [];
    string last = "";
    string? dot;

    /// <summary>What he has been told to do. It does the next step wherever he is, and is false where there is none.</summary>
    Func<bool>? errand;

    public BeginnerWalks() : base(isNew: true) { }

    public static TheoryData<int> Seeds => [.. Enumerable.Range(plan[0], plan[1])];

    static int Reached => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
    static long Letters => ItemInvenManager.I.GetItemCount(100021);
    static long Whistles => ItemInvenManager.I.GetItemCount(100022);
    static TopbarUI? Bar => Stage.Scene.GetBelow<TopbarUI>();

    // ---- tempers ----

    bool Reads => seed % 3 > 0;
    bool LikesDots => seed % 2 == 0;
    bool IsBold => seed % 4 < 2;

    [Theory, MemberData(nameof(Seeds))]
    public void WhoDoesWhatTheGameSaysGetsOn(int seed)
    {
        (this.seed, World.Random, Time.Random) = (seed, new(seed), new(seed));
        try
        {
            for (var day = 1; day <= plan[2]; day++)
            {
                if (day > 1)
                {
                    Clock.Pass(TimeSpan.FromDays(1).TotalSeconds - Time.Real);
                    Restart();
                }
                touched.Clear();
                Done();
                for (isOver = false; Time.Real < Evening && !isOver;) Act();
                Sandbox.Settle();
                diary.Add($"day {day}: {Reached}, {defeats} defeats, {State()}");
            }
        }
        finally
        {
            if (Environment.GetEnvironmentVariable("BEGINNERS_DIARIES") is { } folder)
                System.IO.File.WriteAllLines(Path.Combine(folder, $"{seed}.txt"), [.. diary, .. trail]);
        }
        // A training leaves its own damage here, where a new login finds that of the best.
        Ask(NetManager.TrainingCenterInfo);
        Assert.True(Reached >= (plan[2] < 9 ? FirstGoal : LastGoal), string.Join('\n', diary));
    }

    static string State()
    {
        static string Of(IEnumerable<CardData> cards) => string.Join(" ", cards.Select(card => $"{card.NAME} {card.LEVEL}"));
        var team = DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1);
        var others = InventoryManager.I.Invenlist.Where(card => card.CheckBattleCard).Except(team);
        return $"team {Of(team)}; at home {Of(others)}; stardust {ItemInvenManager.I.GetItemCount(100001)}, letters {Letters}";
    }

    // ---- what he does ----

    void Act()
    {
        if (GlobalUI.IsShown(UI_TYPE.TutorialUI)) Listen(GlobalUI.Get<TutorialUI>());
        else if (GlobalUI.BackList is [.., var popup]) Answer(popup);
        else if (SceneManager.IsLoading || Bar is not { } bar) Watch();
        else if (bar.CurrentScene is { } screen) LookAround(screen);
        else Choose();
    }

    void Listen(TutorialUI guide)
    {
        if (guide.Talk.Active)
        {
            Pass(Reads ? 5 : 1);
            Pointer.Tap(guide.Talk);
        }
        else if (guide.Target is { } target && Pointer.At(target.Center) is { } light) Press(light, "Serin's light");
        else if (GlobalUI.BackList is [.., var popup]) Answer(popup);
        Pass(.5);
    }

    void Answer(baseUI popup)
    {
        switch (popup)
        {
            case CreateAccountPopup:
                Keys.Type("Robin");
                Keys.Press(Engine.Key.Enter);
                break;
            case StoryDialoguePopup:
                const string Answer = "panels/list_row";
                if (Touch(Answer)) break;
                Pass(Reads ? 30 : 2);
                if (!CanTap(Answer)) Touch(Texts.SkipStory);
                break;
            case GameEndUI end: GoOn(end); break;
            case SummonResultPopup:
                if (!Touch(Texts.Close)) Pointer.Tap(Stage.Scene);
                break;
            case PopupOkCancel: Touch(CanRead(Texts.RubiesForSummon) ? Texts.Cancel : Texts.Ok); break;
            case PopupOk:
                // Serin has shown him how.
                if (CanRead(Texts.EmptyTeam) || CanRead(Texts.EmptyTeams)) errand = () => Once(Texts.AutoTeam);
                Touch(Texts.Ok);
                break;
            default:
                if (FollowDot()) break;
                // Where something was given, there may be more.
                if (popup is CommonRewardPopup) touched.RemoveWhere(name => name.Split('/')[0] == last.Split('/')[0]);
                var beside = StringTBL.GetData(Texts.TouchBeside);
                if (Tour.Shown<Label>(popup.Node).FirstOrDefault(label => label.Text == beside) is { } hint)
                    Pointer.Tap(hint.Node);
                else Keys.Press(Engine.Key.Back);
                break;
        }
        Pass(Glance);
    }

    /// <summary>Once he has seen a few battles, he skips what lasts too long for him.</summary>
    void Watch()
    {
        Pass(1);
        if (++watched > (Reads ? 30 : 3) && Reached > FirstGoal && Tour.Find("battle/skip") is { } skip) Pointer.Tap(skip);
    }

    /// <summary>Away from home.</summary>
    void LookAround(baseUI screen)
    {
        if (errand?.Invoke() == true || FollowDot()) return;
        if (screen is BattleReadyUI or MainStageUI or InfinityTowerStepListUI && Touch(Texts.SetOut)) return;
        Keys.Press(Engine.Key.Back);
        Pass(Glance);
    }

    /// <summary>At home. Who likes the road looks around when it is barred.</summary>
    void Choose()
    {
        dot = null;
        if (errand?.Invoke() == true) return;
        var looks = LikesDots || hasLost;
        if (looks && FollowDot() || FollowScroll() || !looks && FollowDot()) return;
        dot = null;
        if (!Touch(Texts.Journey)) Pass(1);
    }

    bool FollowDot()
    {
        var dots = DotWalks.Marked();
        // What the last touch has brought comes first.
        var (name, control) = dots.OrderBy(one => seen.Contains(one.Name))
            .FirstOrDefault(one => feared.GetValueOrDefault(one.Name) < (IsBold ? 3 : 1) && !touched.Contains(one.Name));
        seen = [.. dots.Select(one => one.Name)];
        if (control == null) return false;
        dot ??= name;
        touched.Add(last = name);
        Press(control, name);
        // Asked once more in the same words, he agrees.
        if (Tour.Find(name.Split('/')[^1]) is { } yes && yes != control) Press(yes, "yes");
        return true;
    }

    bool FollowScroll()
    {
        if (MissionManager.I.GetCurrentGuideMission() is not { } mission || !touched.Add(last = mission.titleText)) return false;
        trail.Add($"scroll: {mission.titleText}");
        if (Touch(Texts.Claim)) return true;
        if (!Touch(Texts.Go)) return false;
        errand = mission.missionType switch
        {
            MISSION_TYPE.NIVRA_Summon => WriteLetters,
            MISSION_TYPE.AIDE_Summon => () => Whistles == 0 ? !Done()
                : Touch(Whistles < 10 ? Texts.WhistleOnce : Texts.WhistleTenTimes),
            MISSION_TYPE.NIVRA_LevelUp => () => RaiseFirst(mission.needCount),
            MISSION_TYPE.NIVRA_LEVEL_Achieve => () => RaiseTeam(mission.needCount),
            MISSION_TYPE.NIVRA_Gift => () => Give(mission.needCount),
            MISSION_TYPE.NIVRA_Date => () => Visit(null) || Touch(Texts.Affection) && Once(Texts.Date) || !Done(),
            MISSION_TYPE.InfinityTower_BASE_Clear_ID =>
                () => Tour.Find<TowerTypeReferenceData>(_ => true) is { } tower ? Press(tower, "the first tower") : !Done(),
            _ => null,
        };
        return true;
    }

    // ---- after a battle ----

    /// <summary>Of all ways on he takes the one whose button stands out.</summary>
    void GoOn(GameEndUI end)
    {
        Pass(Reads ? 5 : 2);
        // Something else has come up.
        if (GlobalUI.BackList is not [.., GameEndUI] || GlobalUI.IsShown(UI_TYPE.TutorialUI)) return;
        // Whatever waits at home he has seen before he went to a dungeon.
        if (SceneManager.m_GameMode == eGameMode.Stage) touched.Clear();
        (hasLost, watched) = (end.ButtonOf(ResultWay.GrowStronger) != null, 0);
        if (hasLost) Heed(Words(end));
        var way = end.TutoStoryRect ?? Enum.GetValues<ResultWay>().Select(end.ButtonOf).OfType<Node>().MaxBy(way => way.Size.X)!;
        Press(way.GetBelow<Control>()!, Words(way.GetBelow<Control>()!)[0]);
        while (end.isActiveUI && !GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup)) Pass(.5);
    }

    void Heed(List<string> lines)
    {
        defeats++;
        if (dot != null) feared[dot] = feared.GetValueOrDefault(dot) + 1;
        foreach (var (words, follow) in Advice)
        {
            // Names stand in the place of the braces.
            var pattern = $"^{Regex.Replace(Regex.Escape(StringTBL.GetData(words)), @"\\{\d}", "(.+)")}$";
            if (lines.Select(line => Regex.Match(line, pattern)).FirstOrDefault(match => match.Success) is not { } read) continue;
            trail.Add($"lost {BattleTitle.Of(SceneManager.m_GameMode).Text}: {read}");
            errand = () => follow(read.Groups[1].Value, read.Groups[2].Value);
            return;
        }
        Assert.Fail($"Nobody knows what to do who reads {string.Join(" / ", lines)}");
    }

    /// <summary>What he reads, and what he does wherever it leads him, as long as there is something to do.</summary>
    (int Words, Func<string, string, bool> Follow)[] Advice =>
    [
        (Texts.FillTeam, (button, _) => Prepare() || Once(button)),
        (Texts.FillLaterTeam, (number, button) => Prepare() || GoTo(number) || Once(button)),
        (Texts.OtherTeam, (button, _) => Prepare() || Once(button)),
        (Texts.TakeAlong, Exchange),
        (Texts.RaiseAndTake, RaiseAndTake),
        (Texts.ChangePlaces, Exchange),
        (Texts.SoClose, (_, _) => Prepare() || !Done()),
        (Texts.GoodMatch, (_, _) => !Done()),
        (Texts.RaiseLowest, (_, _) => RaiseTeam()),
        (Texts.WearBest, (her, button) => Visit(her) || Touch(Texts.Equipment) && Once(button)),
        (Texts.NewStar, (her, _) => Visit(her) || Touch(Texts.AddStar) && Once(Texts.AddStar)),
        (Texts.WakeHer, (her, button) => Visit(her) || Once(button)),
        (Texts.EmptyChest, (_, _) => OpenChest()),
        (Texts.WriteLetters, (_, _) => WriteLetters()),
        (Texts.JourneyFirst, (_, _) => Once(Texts.Journey)),
        (Texts.OpenThings, (_, _) => OpenBag()),
        (Texts.ChestGathers, (_, _) => isOver = true),
    ];

    /// <summary>As soon as he comes to where this is.</summary>
    bool Once(Words what) => Touch(what) && Done();

    bool Done()
    {
        errand = null;
        served.Clear();
        return true;
    }

    /// <summary>To where he lines up his team. False when he is there.</summary>
    bool Prepare() => Bar!.CurrentScene is not BattleReadyUI && (Touch(Texts.SetOut) || Touch(Texts.Journey));

    /// <summary>To one of his teams. False when he is there.</summary>
    bool GoTo(string team) =>
        $"{DeckManager.NumberOf(DeckManager.I.CURRENT_DECK_INDEX)}" != team && Touch("buttons/arrow_right");

    /// <summary>To her page, or that of the first in the list. False when he is there.</summary>
    bool Visit(string? her) => Bar!.CurrentScene is not PlayerInfoUI && (Bar.CurrentScene is not InventoryUI list
        ? Touch(Texts.Heroines)
        : Tour.Find<CardData>(card => her == null || card.NAME == her) is { } card
        ? Press(card, her ?? "the first in the list")
        : Press(Tour.Shown<Toggle>(Tour.Shown<Tabs>(list).First()).First(), "from the aides to the heroines"));

    /// <summary>The lowest of his team for whom he can still do something.</summary>
    CardData? Next() => DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1).Where(card => !served.Contains(card.NAME))
        .MinBy(card => card.Level);

    /// <summary>The lowest first, by a few levels; then who is the lowest now.</summary>
    bool RaiseTeam(int goal = int.MaxValue)
    {
        if (Next() is not { } her || her.Level >= goal) return !Done();
        if (Visit(her.NAME)) return true;
        var before = her.Level;
        for (var i = 0; i < 5 && her.Level < goal && Raise(); i++) { }
        if (her.Level == before) served.Add(her.NAME);
        Keys.Press(Engine.Key.Back);
        Pass(Glance);
        return true;
    }

    bool RaiseAndTake(string her, string other)
    {
        if (Visit(her)) return true;
        while (LevelOf(her) < LevelOf(other) && Raise()) { }
        errand = () => Exchange(her, other);
        return true;

        static int LevelOf(string name) => InventoryManager.I.Invenlist.Find(card => card.NAME == name)!.Level;
    }

    /// <summary>Nobody has said whom: he takes the first in the list.</summary>
    bool RaiseFirst(int levels)
    {
        if (Visit(null)) return true;
        while (levels-- > 0 && Raise()) { }
        return !Done();
    }

    /// <summary>One level, for her on whose page he is.</summary>
    bool Raise()
    {
        if (Tour.Find(Texts.RaiseLevel) is not { Node.Grey: false } button) return false;
        Pointer.Tap(button);
        Pass(.5);
        return true;
    }

    bool Give(int presents)
    {
        if (Visit(null)) return true;
        Touch(Texts.Affection);
        Touch(Texts.Gifts);
        while (presents-- > 0 && Tour.Find<DropItem_Info>(_ => true) is { } present) Press(present, "a present");
        return Once(Texts.Give) || !Done();
    }

    bool OpenChest()
    {
        if (Tour.Shown<IdleRewardButton>().FirstOrDefault()?.Node.GetBelow<Control>() is not { } chest) return false;
        errand = () => RaiseTeam();
        return Press(chest, "the chest");
    }

    bool OpenBag()
    {
        if (Bar!.CurrentScene is not ItemInventoryUI) return Touch(Texts.Bag);
        Touch(Texts.OpenAll);
        return Once(Texts.OpenAll) || !Done();
    }

    bool WriteLetters() => Letters == 0 ? !Done()
        : Touch(Bar!.CurrentScene is not SummonListUI ? Texts.Summon : Letters < 10 ? Texts.Once : Texts.TenTimes);

    /// <summary>The first comes in the place of the other, who takes hers if she has one.</summary>
    bool Exchange(string her, string other)
    {
        if (Prepare()) return true;
        var isThere = TakeOut(her);
        TakeOut(other);
        foreach (var name in isThere ? [her, other] : (string[])[her])
            if (Tour.Find<CardData>(card => card.NAME == name) is { } card) Press(card, name);
        return Done();

        bool TakeOut(string name) => Tour.Shown<TeamSlot>()
            .FirstOrDefault(slot => Tour.Shown<DeckCard>(slot.Node).Any(card => card.cardData?.NAME == name)) is { } slot
            && Press(slot, name);
    }

    // ---- hands ----

    bool Touch(Words what) => Tour.Find(what) is { } control && Press(control, what.Text);

    bool Press(Control control, string name)
    {
        trail.Add($"{Time.Real:0}s {Bar?.CurrentScene?.GetType().Name ?? Stage.Scene.Name}: {name}");
        Pointer.Tap(control.Node);
        Pass(Glance);
        if (CanRead(Texts.AdvertLine) && Tour.Find("buttons/close") is { } close) Pointer.Tap(close);
        return true;
    }

    void Pass(double seconds)
    {
        for (var end = Time.Real + seconds; Time.Real < end;)
        {
            Sequences.AwaitTasks();
            Stage.Frame(Step);
        }
    }
}
