namespace Nivra.Game;

/// <summary>
/// The road of the campaign, one place at a time: its stages, the stars won there and what they earn, and the way on.
/// </summary>
public sealed partial class MainStageUI : baseUI
{
    /// <summary>Seconds in which the next place comes out of the dark.</summary>
    const double Dusk = .4;

    public override Above Above => Above.Nothing;

    STAGE_DIFFICULTY_TYPE difficulty;
    int theme;

    /// <summary>The last battle has just opened the way to the next place.</summary>
    bool hasOpened;

    /// <summary>The map was opened on its last place; a step to it says nothing of the end.</summary>
    bool isEnd;

    /// <summary>A story that was watched after a battle and has still to be paid for.</summary>
    public static StoryStageReferenceData? m_StoryStageReferenceData { get; set; }

    bool IsHard => difficulty == STAGE_DIFFICULTY_TYPE.HARD;
    static StageManager Progress => StageManager.I;

    public override void Sample() => Apply(Progress.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL));

    /// <summary>Opens the place of a stage, in the difficulty that was played last.</summary>
    /// <param name="ready">Goes on to the preparation of the chosen stage at once.</param>
    public void Apply(int stage, bool ready = false)
    {
        difficulty = Progress.m_DiffcultyType;
        if (Find(stage) is not { } row) return;
        theme = ThemeOf(row);
        hasOpened = !IsHard && Progress.ShowNextAreaThemaIndex != -1;
        isEnd = !IsHard && StagesOf(theme + 1).Count == 0;
        Progress.ShowNextAreaThemaIndex = -1;
        Open();
        map.Arrive();
        if (ready) StageStart(Progress.GetSelectStageIndex(difficulty));
        if (!IsHard) PayStory(then: () => TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.ENTER_MAINSTAGE));
    }

    protected internal override void OnReveal()
    {
        ruby.Setup(REWARD_ITEM_TYPE.RUBY, 0);
        ShowTheme();
    }

    protected override void OnClosed() => rewards.FxStop();

    // ---- the tables of both difficulties ----

    CampaignStage? Find(int stage) => IsHard ? HardStageTBL.GetData(stage) : StageTBL.GetData(stage);
    ThemaReferenceData? Row(int number) => IsHard ? HardStageThemeTBL.GetDataByNo(number) : ThemaTBL.GetDataByNo(number);
    static int ThemeOf(CampaignStage stage) =>
        stage is HardStageRefData hard ? StageManager.CovertThemeNo(hard) : stage.ThemaIndex;

    IReadOnlyList<CampaignStage> StagesOf(int number) => StageManager.StagesOf(difficulty, number);

    /// <summary>The stage after the furthest one cleared; nothing when all are.</summary>
    CampaignStage? NextStage => Find(Progress.GetReachStageIndex(difficulty)) is { } last ? Find(last.NextStageID)
        : Find(IsHard ? HardStageTBL.GetFirstStageID() : StageTBL.GetFirstStageID());

    // ---- a place ----

    void ShowTheme()
    {
        rewards.FxStop();
        var (stages, next) = (StagesOf(theme), NextStage);
        title.Text = Say(Texts.PlaceBefore + theme);
        chapter.Text = Say(Texts.Chapter, theme) + (IsHard ? $" {Say(Texts.Hard)}" : "");
        chapter.Color = IsHard ? Tints.Difficulty(difficulty) : Style.Ink;
        Allow(previous, Row(theme - 1) != null);
        Allow(following, Row(theme + 1) == null || next == null || ThemeOf(next) > theme);

        var reached = Progress.GetReachStageIndex(difficulty);
        map.Show($"tex_ui_world_stage_bg_{theme:00}", RoadTBL.GetData(theme)!, MapAir.Of(theme), stages.Count,
            stages.Count(stage => stage.ReferenceID <= reached), IsHard);
        foreach (var (i, stage) in stages.Index())
        {
            var state = stage.ReferenceID == next?.ReferenceID ? StageState.Next
                : stage.ReferenceID <= reached ? StageState.Cleared
                : StageState.Locked;
            map[i].Apply(stage, state,
                Progress.GetStar(difficulty, stage.ReferenceID), Progress.GetFxStarInfo(difficulty, stage.ReferenceID),
                i == stages.Count - 1 && state != StageState.Cleared ? BossOf(stage) : "");
        }

        rewards.Show(StarGoals.Of(difficulty, Row(theme), stages.Count));
        var won = stages.Select((stage, i) => (Star: Progress.GetFxStarInfo(difficulty, stage.ReferenceID)!, map[i].Node))
            .Where(one => one.Star != null)
            .ToArray();
        if (won.Length > 0) rewards.Fly(won);
        ShowDifficulty();
        ShowWayOn(next);
        IssueMark.CheckAll();
    }

    static void Allow(Button step, bool isOpen) =>
        (step.Enabled, step.Node.Grey, step.Node.Opacity) = (isOpen, !isOpen, isOpen ? 1 : .5f);

    static string BossOf(CampaignStage stage)
    {
        var monsters = stage is HardStageRefData hard ? hard.MonsterSet[0] : ((StageReferenceData)stage).MonsterSetID;
        return MonsterSetTBL.GetData(monsters) is { } set
            && CharacterTBL.GetData(Array.Find(set.MonsterID, id => id > 0)) is { } monster
            ? $"model_{monster.SkinID}"
            : "";
    }

    /// <summary>The start of the next stage, or what has opened in its place.</summary>
    void ShowWayOn(CampaignStage? next)
    {
        nextArea.On = hasOpened || isEnd;
        nextAreaText.Text = isEnd ? Say(Texts.TheRoadEnds) : "";
        nextAreaButton.SetInstantBattle(isEnd ? null : Say(Texts.PlaceBefore + theme + 1));
        instantBattle.SetInstantBattle(
            nextArea.On || next == null ? null : Say(Texts.StageName, ThemeOf(next), next.SubIndex), IsHard);
        instantBattle.Advert = NeedsAdvert;
        instantBattle.Waits = IsHard && HasTicket;
    }

    void OnBackStage()
    {
        theme--;
        Travel();
    }

    void OnNextStage()
    {
        if (StagesOf(theme + 1).Count == 0)
        {
            GlobalUI.ShowShortMessage(Say(Texts.NothingBeyond));
            return;
        }
        theme++;
        Travel();
    }

    void Travel()
    {
        hasOpened = isEnd = false;
        ShowTheme();
        map.Arrive();
        // Whoever leafs on before it has gone stays in the dark until he rests: light and dark in quick turns would flash.
        var hold = curtain.Opacity > 0 ? Dusk : 0;
        curtain.Opacity = .8f;
        curtain.FadeTo(0, Dusk).Delay(hold);
    }

    void OnThemaRewardPopUp()
    {
        if (StagesOf(theme) is [StageReferenceData first, ..]) GlobalUI.Get<ThemaRewardPopup>().Apply(first, title.Text);
    }

    public Node? GetTutoRewardRect(int step) => rewards.GetTutoRewardRect(step);

    // ---- difficulty, and what hard battles cost ----

    void ShowDifficulty()
    {
        idleRewards.Node.On = !IsHard;
        difficultyButton.Node.On = ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.HARD_STAGE);
        difficultyButton.Text = Say(IsHard ? Texts.DifficultyHard : Texts.DifficultyNormal);
        difficultyButton.Look = IsHard ? Look.Danger : Look.Secondary;
        difficultyButton.button.Meaning = difficulty;
        ticket.Setup(REWARD_ITEM_TYPE.ITEM, StageManager.HardTicketItemInfo.nID);
        ticket.Node.On = IsHard && StageManager.HardTickets > 0;
        instantBattle.SetButtonActive(CanPay, Texts.NoHardTicket);
    }

    static bool HasTicket => IssueManager.IssueCheck(eIssueMarkMenuType.HARD_MODE);

    /// <summary>A hard battle is paid for, or stars have earned something there.</summary>
    bool OtherDifficultyWaits() => IsHard ? Progress.GetRewardThemas(STAGE_DIFFICULTY_TYPE.NORMAL).Any()
        : HasTicket || Progress.GetRewardThemas(STAGE_DIFFICULTY_TYPE.HARD).Any();

    bool NeedsAdvert => IsHard && Progress.HardNeedsAdvert;
    bool CanPay => !IsHard || Progress.CanPayHard;

    void OnClickDifficultyButton()
    {
        difficulty = IsHard ? STAGE_DIFFICULTY_TYPE.NORMAL : STAGE_DIFFICULTY_TYPE.HARD;
        var chosen = Find(Progress.GetSelectStageIndex(difficulty))
            ?? Find(IsHard ? HardStageTBL.GetFirstStageID() : StageTBL.GetFirstStageID());
        theme = chosen == null ? 1 : ThemeOf(chosen);
        Travel();
    }

    // ---- to the battle ----

    void SelectSubStage(int place)
    {
        var stages = StagesOf(theme);
        if (place >= stages.Count) return;
        var stage = stages[place];
        Progress.ApplyStage(difficulty, stage.ReferenceID);
        var reached = Progress.GetReachStageIndex(difficulty);
        var isOpen = stage.ReferenceID <= reached || stage.ReferenceID == NextStage?.ReferenceID;
        GlobalUI.Get<StageInfoPopup>().Apply(stage, isCleared: stage.ReferenceID <= reached,
            whyNot: !isOpen ? Texts.WinTheStageBefore : CanPay ? 0 : Texts.NoHardTicket,
            () => StageStart(stage.ReferenceID), NeedsAdvert);
    }

    /// <summary>To the team that shall fight there; hard stages may ask for an advert first.</summary>
    public void StageStart(int stage)
    {
        // The road goes on from any place that the map shows.
        if (Find(stage) is { } row) Progress.currentThemeIndex = ThemeOf(row);
        Progress.m_DiffcultyType = difficulty;
        Progress.ApplyStage(difficulty, stage);
        if (IsHard && !ExtraPlay.PaysHardStage(Paid)) return;
        GlobalUI.AddSubSceneBack(this);
        if (IsHard && Progress.HardReferenceData is { } hard) GlobalUI.Get<BattleReadyUI>().Apply(hard);
        else if (Progress.ReferenceData is { } normal) GlobalUI.Get<BattleReadyUI>().Apply(normal);

        void Paid()
        {
            Apply(Progress.GetSelectStageIndex(difficulty));
            StageStart(stage);
        }
    }

    /// <param name="from">The type that the preparation takes: it tells from where the player came.</param>
    public void SelectBattleReady(STAGE_DIFFICULTY_TYPE level, int stage, UI_TYPE from)
    {
        difficulty = level;
        StageStart(stage);
        GlobalUI.Get<BattleReadyUI>().eType = from;
    }

    // ---- after a battle ----

    /// <param name="then">When the reward, if there is one, has been put away.</param>
    static void PayStory(Action then)
    {
        var story = m_StoryStageReferenceData;
        m_StoryStageReferenceData = null;
        if (story is not { reward_type: not REWARD_ITEM_TYPE.NONE } || PlayerData.I.RewardStoryList.Contains(story.ReferenceID))
            then();
        else NetManager.StoryReward(story.ReferenceID, type: 3, worked =>
        {
            if (GlobalUI.IsShown(UI_TYPE.CommonRewardPopup)) GlobalUI.Get<CommonRewardPopup>().SetExitFunc(then);
            else if (worked) then();
        });
    }
}
