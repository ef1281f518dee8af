namespace Nivra.Game;

/// <summary>When the tutorial goes on: before the control does its work, after it, or with the next screen that asks.</summary>
public enum LessonTap
{
    /// <summary>First the next step, then the control: the screen it opens already finds that step.</summary>
    Before,
    After,
    /// <summary>The control leads away; the screen to which the player returns takes up the tutorial.</summary>
    Later,
    /// <summary>When the popup that follows has been closed.</summary>
    WithPopup,
}

/// <summary>What the tutorial points at, and what a touch of it means.</summary>
/// <param name="Target">Finds the control for the step's value; nothing while its screen isn't there.</param>
/// <param name="IsOptional">Without the control the lesson goes on; else it ends.</param>
/// <param name="Then">Right after the control has done its work.</param>
/// <param name="IsDone">The player is already where the control would lead him.</param>
public sealed record Lesson(
    Func<int, Node?> Target, LessonTap Tap = LessonTap.Before, bool IsRound = false, bool IsOptional = false,
    UI_TYPE Popup = UI_TYPE.NONE, Action<int>? Then = null, Func<bool>? IsDone = null)
{
    /// <summary>
    /// Nobody has shards to spare in his first week. Their lesson is the last one, though its steps keep their place among the
    /// others, since accounts remember them by number.
    /// </summary>
    public const int SpareShards = 20;

    /// <summary>The first place ends; a first friend is called by her shards.</summary>
    public const int PlaceEnd = 7, Calling = 8;

    /// <summary>The tower opens; ten letters are sent; new friends join the team.</summary>
    const int Tower = 9, Letters = 11, AutoTeam = 19;

    /// <summary>The banner that the letters go to.</summary>
    const int Everybody = 1;

    /// <summary>All lessons by group and number; a new mode shows its button, then says what it is.</summary>
    static readonly Dictionary<(int Group, int Number), Lesson> all = new()
    {
        [(1, 3)] = new(_ => On<MainSceneUI>()?.TutoMainStageRect),
        [(2, 1)] = new(_ => On<MainStageUI>()?.TutoBattleReadyRect),
        [(2, 2)] = new(_ => On<BattleReadyUI>()?.TutoBattleStartRect),
        [(3, 1)] = Result(ResultWay.Next, LessonTap.Before),
        [(3, 2)] = new(_ => On<BattleReadyUI>()?.TutoBattleStartRect, LessonTap.Later),
        [(3, 3)] = Result(ResultWay.Lobby, LessonTap.Before),
        [(4, 2)] = new(_ => On<MainSceneUI>()?.TutoGuideMissionRect, LessonTap.After),
        [(4, 3)] = new(Reward, LessonTap.WithPopup, Popup: UI_TYPE.CommonRewardPopup),
        [(4, 4)] = new(_ => On<MissionUI>()?.TutoHomeRect),
        [(5, 2)] = new(_ => On<MainSceneUI>()?.TutoGuideShortCutRect, IsRound: true),
        [(6, 2)] = new(_ => On<GameEndUI>()?.TutoStoryRect, LessonTap.Later),
        // The stars just won would be celebrated over the lesson.
        [(PlaceEnd, 1)] = Result(ResultWay.NextPlace, LessonTap.Later) with
        {
            Then = _ => StageManager.I.ClearGetFxStarInfo(STAGE_DIFFICULTY_TYPE.NORMAL),
        },
        [(PlaceEnd, 3)] = new(_ => On<MainStageUI>()?.GetTutoRewardRect(2), LessonTap.WithPopup, IsOptional: true,
            Popup: UI_TYPE.CommonRewardPopup),
        [(Calling, 1)] = Menu(TopbarUI.botMenu.Character, LessonTap.Before),
        [(Calling, 3)] = new(card => On<InventoryUI>()?.GeInvenCardCellRectTransform(card), LessonTap.After),
        [(Calling, 4)] = new(_ => On<PlayerInfoUI>() is { } info && info.CanActiveCard() ? info.TutoCardActiveRect : null,
            LessonTap.WithPopup, Popup: UI_TYPE.SummonResultPopup),
        [(Calling, 6)] = new(_ => On<PlayerInfoUI>()?.TutoAffectionRect),
        [(Calling, 7)] = new(_ => On<PlayerInfoUI>()?.TutoStoryRect, LessonTap.After),
        [(Calling, 8)] = new(story => On<CardStoryListPopup>()?.GetCardStoryCellRectTransform(story)),
        [(Tower, 3)] = Menu(TopbarUI.botMenu.Contents, LessonTap.After),
        [(Tower, 4)] = Mode(eContents.InfinityTower, LessonTap.After),
        [(Tower, 6)] = new(_ => On<InfinityTowerListUI>()?.GetTowerButtonRectTransform(TOWER_TYPE.BASIC_TOWER), LessonTap.After),
        [(Tower, 7)] = new(_ => On<InfinityTowerStepListUI>()?.GetTowerStepButtonRectTransform, IsOptional: true),
        [(Tower, 8)] = new(_ => On<BattleReadyUI>()?.TutoBattleStartRect),
        [(10, 3)] = Menu(TopbarUI.botMenu.Contents, LessonTap.After),
        [(10, 4)] = Mode(eContents.Setting, LessonTap.After) with { IsRound = true },
        [(Letters, 3)] = Menu(TopbarUI.botMenu.Summon, LessonTap.After) with
        {
            Then = _ => On<SummonListUI>()?.MovePageIndex(Everybody),
        },
        [(Letters, 4)] = new(_ => On<SummonListUI>()?.TutoSummonButtonRect),
        [(12, 4)] = Mode(eContents.Lab),
        [(13, 4)] = Mode(eContents.Dungeon),
        [(14, 4)] = Mode(eContents.Trainning),
        [(15, 4)] = Mode(eContents.Arena),
        [(16, 3)] = Menu(TopbarUI.botMenu.Character, LessonTap.Before),
        [(16, 4)] = new(_ => On<InventoryUI>()?.TutoLevelSyncButtonRect),
        [(17, 4)] = Mode(eContents.Strategy), [(18, 4)] = Mode(eContents.Arena3vs3),
        [(AutoTeam, 2)] = new(_ => On<BattleReadyUI>()?.TutoAutoSetRect),
        [(SpareShards, 2)] = Menu(TopbarUI.botMenu.Character, LessonTap.Before),
        [(SpareShards, 3)] = new(_ => On<InventoryUI>()?.TutoExchangeRect),
        [(21, 3)] = Menu(TopbarUI.botMenu.Summon, LessonTap.After),
        [(21, 4)] = new(_ => FirstChoice() is { } banner ? On<SummonListUI>()?.GetSummonSlotItemRectTransform(banner) : null,
            IsOptional: true),
        [(22, 4)] = Mode(eContents.Subjugation),
    };

    /// <summary>What a new mode is about, said once its screen has opened.</summary>
    static readonly Dictionary<int, int> guides = new()
    {
        [12] = Texts.AboutLab, [13] = Texts.AboutDungeons, [14] = Texts.AboutTraining, [15] = Texts.AboutArena,
        [16] = Texts.AboutSeats, [17] = Texts.AboutStrategy, [18] = Texts.AboutTeamArena,
    };

    public static Lesson? Of(TutorialRefData step) => all.TryGetValue((step.GroupNum, step.Num), out var lesson) ? lesson
        // Whatever a battle has opened begins with the way home, and goes on at the menu.
        : (step.GroupNum, step.Num) is (>= 9, 2) ? Result(ResultWay.Lobby, LessonTap.Later)
        : (step.GroupNum, step.Num) is (>= 12, 3) ? Menu(TopbarUI.botMenu.Contents, LessonTap.Before) : null;

    /// <summary>The first story and the first place's end are shown on the result of their own stage, or not at all.</summary>
    public static bool IsOfOneStage(TutorialRefData step) => step.GroupNum is 6 or PlaceEnd;

    /// <summary>The result has what the lesson points at: an older stage opens no story, and nothing follows it.</summary>
    public static bool IsOnResult(TutorialRefData step) => TutorialTBL.GetDataListByGroup(step.GroupNum)
        .Where(row => row.Num >= step.Num).Select(Of).OfType<Lesson>().FirstOrDefault()?.Target(step.TypeValue) != null;

    /// <summary>
    /// The step of a stored number. Accounts keep where a lesson begins; one in the middle of <see cref="Calling"/> is of the
    /// time when that came first, and has "Auto team" yet to learn.
    /// </summary>
    public static int StepOf(int stored) => TutorialTBL.GetData(stored) is { GroupNum: Calling, Num: > 1 }
        ? TutorialTBL.GetDataListByGroup(AutoTeam)[0].ReferenceID : stored;

    /// <summary>Somebody who is there needn't be called, nor does anybody learn what he has long been doing.</summary>
    public static bool IsKnown(TutorialRefData step) => (step.GroupNum, step.Num) switch
    {
        // Who has fewer has sent some already, and would pay for ten with rubies.
        (Letters, 1 or 3) => ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON)
            && SummonListTBL.GetData(Everybody)?.Tickets() < 10,
        (Calling, 1) => TutorialTBL.GetDataListByGroup(Calling).Find(row => row.Num == 3) is { } whom
            && InventoryManager.I.GetCardByIdx(whom.TypeValue) is { Star: > 0 },
        (Tower, 1) => TowerManager.I.GetLastStageID(TOWER_TYPE.BASIC_TOWER) > 0,
        // Who touched the button before he had new friends has seen nothing happen.
        (AutoTeam, 1) => HasAddedAFriend || GameOption.bAutoTeam && !HasRoomForAFriend,
        (SpareShards, 1) => HasTraded(DefaultData.character_mileage_item_id) || HasTraded(DefaultData.aide_mileage_item_id),
        _ => false,
    };

    /// <summary>He has lined them up himself, and the button would send away whom he likes.</summary>
    static bool HasAddedAFriend => DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1)
        .Exists(card => !DefaultCardTBL.GetData().Any(first => first.CardID == card.BaseData.ReferenceID));

    static bool HasRoomForAFriend => DeckManager.I.GetDeckCardCount(DECK_INDEX.E_NORMAL_1) is var team and < DeckManager.Places
        && InventoryManager.I.GetBattleCardList().Count > team;

    static bool HasTraded(DefaultData gain) => ItemInvenManager.I.GetItemCount(DefaultDataTBL.GetData(gain)) > 0;

    /// <summary>The text that explains the mode, or 0.</summary>
    public static int GuideOf(TutorialRefData step) => step.Num == 5 ? guides.GetValueOrDefault(step.GroupNum) : 0;

    /// <summary>A story that the battle has opened comes first: any other way passes it by.</summary>
    static Lesson Result(ResultWay way, LessonTap tap) =>
        new(_ => On<GameEndUI>() is { } end ? end.TutoStoryRect ?? end.ButtonOf(way) : null, tap);
    static Lesson Menu(TopbarUI.botMenu button, LessonTap tap) =>
        new(_ => On<TopbarUI>()?.ButtonOf(button), tap, IsDone: () => On<TopbarUI>()?.Selected == button);
    static Lesson Mode(eContents mode, LessonTap tap = LessonTap.Before) => new(_ => On<ContentsListUI>()?.ButtonOf(mode), tap);

    /// <summary>The button of a guide mission, whose page opens for it.</summary>
    static Node? Reward(int mission)
    {
        // A reward that he has taken before the lesson would be waited for in vain.
        if (On<MissionUI>() is not { } list || MissionManager.I.GetMissionData(mission)?.state == MissionState.Clear) return null;
        if (list.GetGuideMissionCellCurrButtonRectTransform(mission) is { } button) return button;
        list.ForceGuideMissionPage(mission);
        return list.GetGuideMissionCellCurrButtonRectTransform(mission);
    }

    static int? FirstChoice() => PlayerData.I.GetSummonMenuList()
        .Find(banner => banner.SummonData.summonSelectType == SummonSelectType.Nivra_Select_Pick)?.nID;

    static T? On<T>() where T : baseUI => Stage.Scene.GetBelow<T>() is { isActiveUI: true } screen ? screen : null;
}
