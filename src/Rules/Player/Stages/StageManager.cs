namespace Nivra.Rules;

/// <summary>
/// The player's way through the story campaign, normal and hard: stages reached and chosen, stars, theme rewards.
/// </summary>
public sealed class StageManager : Singleton<StageManager>
{
    /// <summary>Rewards that the result screen shows.</summary>
    const int ShownRewards = 4;

    public static readonly int[] StartStageIndexs = [101, 10101];

    /// <summary>Advert battles allowed a day in hard mode.</summary>
    public const int MaxHardAdsBalttleCount = 1;

    sealed class Campaign(int start)
    {
        public int Reached = start - 1, Selected = start, Battle = -1;
        public readonly Dictionary<int, StarInfo> Stars = [];
        public readonly Dictionary<int, ThemeRewardInfo> ThemeRewards = [];
        public readonly Dictionary<int, FxStarInfo> NewStars = [];
    }

    readonly Campaign[] campaigns = new Campaign[StartStageIndexs.Length];

    public StageManager() => Init();

    Campaign this[STAGE_DIFFICULTY_TYPE type] => campaigns[(int)type];

    /// <summary>What the stage map shows and battles are fought in.</summary>
    public STAGE_DIFFICULTY_TYPE m_DiffcultyType { get; set; }

    public StageReferenceData? ReferenceData => StageTBL.GetData(this[STAGE_DIFFICULTY_TYPE.NORMAL].Selected);
    public HardStageRefData? HardReferenceData => HardStageTBL.GetData(this[STAGE_DIFFICULTY_TYPE.HARD].Selected);

    /// <summary>Per difficulty, what the last clear brought.</summary>
    public StageClearResult[] ClearResults { get; } = new StageClearResult[StartStageIndexs.Length];

    /// <summary>Idle rewards that wait, as the server reported them last.</summary>
    public List<DropItem_Info> AccumulatedRewardList { get; } = [];

    /// <summary>The theme that a first clear has just opened, for the stage map to present; -1 for none.</summary>
    public int ShowNextAreaThemaIndex { get; set; }

    public int currentThemeIndex { get; set; }

    /// <summary>Hard mode, today: advert battles fought, and adverts watched for them.</summary>
    public int HardAdsBalttleCount { get; set; }
    public int HardAdsBattleViewCount { get; set; }

    public override void Init()
    {
        for (var i = 0; i < campaigns.Length; i++)
        {
            campaigns[i] = new(StartStageIndexs[i]);
            ClearResults[i] = new([], false);
        }
        m_DiffcultyType = STAGE_DIFFICULTY_TYPE.NORMAL;
        ShowNextAreaThemaIndex = -1;
        currentThemeIndex = HardAdsBalttleCount = HardAdsBattleViewCount = 0;
        AccumulatedRewardList.Clear();
    }

    // Reached and chosen stages

    /// <summary>The furthest stage cleared; one below the first while none is.</summary>
    public int GetReachStageIndex(STAGE_DIFFICULTY_TYPE type) => this[type].Reached;

    public int GetSelectStageIndex(STAGE_DIFFICULTY_TYPE type) => this[type].Selected;
    public void ApplyStage(STAGE_DIFFICULTY_TYPE type, int stage) => this[type].Selected = stage;

    /// <summary>The stage the map returns to after a battle, -1 for none.</summary>
    public int GetBattleStageIndex(STAGE_DIFFICULTY_TYPE type) => this[type].Battle;
    public void SetBattleStageIndex(STAGE_DIFFICULTY_TYPE type, int stage) => this[type].Battle = stage;

    public bool IsNextStage(STAGE_DIFFICULTY_TYPE type) => type switch
    {
        STAGE_DIFFICULTY_TYPE.NORMAL => StageTBL.GetData(this[type].Selected + 1) != null,
        STAGE_DIFFICULTY_TYPE.HARD => HardStageTBL.GetData(this[type].Selected + 1) != null,
        _ => false,
    };

    public void NextStage(STAGE_DIFFICULTY_TYPE type) => this[type].Selected++;

    public bool IsNextTheme(STAGE_DIFFICULTY_TYPE type) => currentThemeIndex < type switch
    {
        STAGE_DIFFICULTY_TYPE.NORMAL => StageTBL.GetMaxThemaIndex(),
        STAGE_DIFFICULTY_TYPE.HARD => HardStageTBL.GetMaxThemaIndex(),
        _ => 0,
    };

    // Clears and stars

    /// <summary>What the server knows of a cleared stage. The best star count stays.</summary>
    public void AddStageClearInfo(STAGE_DIFFICULTY_TYPE type, int stage, int starCount, bool isRewarded, bool isLast)
    {
        var stars = StarsOf(type, stage);
        stars.IsReward = isRewarded;
        stars.count = Math.Max(stars.count, starCount);
        this[type].Reached = Math.Max(this[type].Reached, stage);
        if (isLast) ApplyStage(type, stage);
    }

    StarInfo StarsOf(STAGE_DIFFICULTY_TYPE type, int stage)
    {
        if (!this[type].Stars.TryGetValue(stage, out var stars)) this[type].Stars.Add(stage, stars = new());
        return stars;
    }

    /// <summary>Stars for a won battle, by the heroines lost in it.</summary>
    public static int ClearStars(int deadCount) => deadCount switch { 0 => 3, <= 3 => 2, _ => 1 };

    /// <summary>
    /// Counts the stars of a won battle that the server has confirmed. True when the stage has all of them, now or before.
    /// </summary>
    public bool IsPerfectClear(STAGE_DIFFICULTY_TYPE type, int deadCount)
    {
        var stage = this[type].Selected;
        var stars = StarsOf(type, stage);
        var earned = ClearStars(deadCount);
        if (stars.count < earned)
        {
            AddGetFxStarInfo(type, stage, stars.count, earned);
            stars.count = earned;
        }
        ShowNextAreaThemaIndex = type == STAGE_DIFFICULTY_TYPE.NORMAL ? ThemeOpenedBy(stage) : -1;
        return stars.count == 3;
    }

    /// <summary>The theme behind this stage when it was its theme's last and is cleared for the first time.</summary>
    int ThemeOpenedBy(int stage)
    {
        var reached = this[STAGE_DIFFICULTY_TYPE.NORMAL].Reached;
        var isFirstClear = reached >= StartStageIndexs[0] && reached < stage;
        return isFirstClear && StageTBL.GetData(stage) is { } row && StageTBL.GetData(row.NextStageID) is { } next
            && next.ThemaIndex > row.ThemaIndex
            ? next.ThemaIndex
            : -1;
    }

    /// <summary>What the confirmed clear of the chosen stage has brought; its stars are counted before.</summary>
    public void SetClearResult(STAGE_DIFFICULTY_TYPE type, List<DropItem_Info> rewards, bool levelUp)
    {
        ClearResults[(int)type] = new([.. rewards.Take(ShownRewards)], levelUp);
        var stage = this[type].Selected;
        AddStageClearInfo(type, stage, GetStar(type, stage), true, true);
    }

    public int GetStar(STAGE_DIFFICULTY_TYPE type, int stage) => GetStarInfo(type, stage)?.count ?? 0;

    /// <summary>Whether star 0, 1 or 2 of the stage is earned.</summary>
    public bool GetStar(STAGE_DIFFICULTY_TYPE type, int stage, int number) => number < GetStar(type, stage);

    /// <summary>Nothing for a stage that was never cleared.</summary>
    public StarInfo? GetStarInfo(STAGE_DIFFICULTY_TYPE type, int stage) => this[type].Stars.GetValueOrDefault(stage);

    /// <summary>Stars of a theme, which both difficulties name by the number that players see.</summary>
    public int GetThemaStar(STAGE_DIFFICULTY_TYPE type, int themeNo) =>
        StagesOf(type, themeNo).Sum(stage => GetStar(type, stage.ReferenceID));

    public static IReadOnlyList<CampaignStage> StagesOf(STAGE_DIFFICULTY_TYPE type, int themeNo) => type switch
    {
        STAGE_DIFFICULTY_TYPE.NORMAL => StageTBL.GetSubStageList(themeNo),
        STAGE_DIFFICULTY_TYPE.HARD when HardStageThemeTBL.GetDataByNo(themeNo) is { } theme =>
            HardStageTBL.GetSubStageList(theme.ReferenceID),
        _ => [],
    };

    /// <summary>The numbers of the themes whose stars have earned a reward that wasn't taken yet.</summary>
    public IEnumerable<int> GetRewardThemas(STAGE_DIFFICULTY_TYPE type) =>
        (type == STAGE_DIFFICULTY_TYPE.HARD ? HardStageThemeTBL.GetList() : ThemaTBL.GetList())
        .Where(theme => StarRewards.IsAnyDue(StagesOf(type, theme.ThemaNo).Count, GetThemaStar(type, theme.ThemaNo),
            GetThemaRewardInfo(type, theme.ReferenceID)?.IsReward))
        .Select(theme => theme.ThemaNo);

    public bool GetThemaAllStar(int themeNo) =>
        StageTBL.GetSubStageList(themeNo).TrueForAll(stage => GetStar(STAGE_DIFFICULTY_TYPE.NORMAL, stage.ReferenceID) == 3);

    /// <summary>The star rewards taken, by the id of the theme's row.</summary>
    public ThemeRewardInfo? GetThemaRewardInfo(STAGE_DIFFICULTY_TYPE type, int themeId) =>
        this[type].ThemeRewards.GetValueOrDefault(themeId);

    public void SetThemeRewardInfo(STAGE_DIFFICULTY_TYPE type, int themeId, bool reward1, bool reward2, bool reward3) =>
        this[type].ThemeRewards[themeId] = new(themeId, [reward1, reward2, reward3]);

    // Stars that the stage map has still to show

    public void AddGetFxStarInfo(STAGE_DIFFICULTY_TYPE type, int stage, int from, int to) =>
        this[type].NewStars[stage] = new(stage, from, to);
    public FxStarInfo? GetFxStarInfo(STAGE_DIFFICULTY_TYPE type, int stage) => this[type].NewStars.GetValueOrDefault(stage);
    public void RemoveGetFxStarInfo(STAGE_DIFFICULTY_TYPE type, int stage) => this[type].NewStars.Remove(stage);
    public void ClearGetFxStarInfo(STAGE_DIFFICULTY_TYPE type) => this[type].NewStars.Clear();

    // Idle reward

    public void ResetAccumulatedReward() => AccumulatedRewardList.Clear();

    /// <summary>The server's count of one reward; it replaces the one before.</summary>
    public void SetAccumulatedReward(DropItem_Info reward)
    {
        if (AccumulatedRewardList.Find(item => item.eType == reward.eType && item.nID == reward.nID) is { } held)
            held.nCount = reward.nCount;
        else AccumulatedRewardList.Add(reward);
    }

    // Hard mode: a battle costs a ticket or an advert

    public static DropItem_Info HardTicketItemInfo =>
        new(REWARD_ITEM_TYPE.ITEM, DefaultDataTBL.GetData(DefaultData.hard_stage_ticket_id));

    public static int HardTickets => (int)ItemInvenManager.I.GetItemCount(HardTicketItemInfo.nID);

    public bool CanPayHard => HardTickets > 0 || CheckCanAdsBattle() || CheckCanViewAds();

    /// <summary>Tickets are spent first, even while a watched advert waits.</summary>
    public bool AdvertPaysHard => HardTickets == 0 && CheckCanAdsBattle();

    public bool HardNeedsAdvert => HardTickets == 0 && CheckCanViewAds();

    /// <summary>Every advert watched so far has been used for a battle, and another is allowed.</summary>
    public bool CheckCanViewAds() =>
        HardAdsBalttleCount < MaxHardAdsBalttleCount && HardAdsBalttleCount == HardAdsBattleViewCount;

    /// <summary>A watched advert waits to be used.</summary>
    public bool CheckCanAdsBattle() =>
        HardAdsBalttleCount < MaxHardAdsBalttleCount && HardAdsBalttleCount < HardAdsBattleViewCount;

    // Texts

    public static string CovertTitle(StageReferenceData stage) => $"{stage.ThemaIndex}-{stage.SubIndex}";
    public static string CovertTitle(HardStageRefData stage) => $"{CovertThemeNo(stage)}-{stage.SubIndex}";
    public static int CovertThemeNo(HardStageRefData stage) => HardStageThemeTBL.GetData(stage.ThemaIndex)?.ThemaNo ?? 0;

    public string CurrentStageText() =>
        StageTBL.GetData(GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL)) is { } stage ? CovertTitle(stage) : "0";

    /// <summary>Red dot: a reached stage story has not been rewarded yet.</summary>
    public bool GetStroyRewardCheck()
    {
        var reached = GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
        return StageTBL.GetData(reached) is { } last && Enumerable.Range(1, last.ThemaIndex).Any(chapter =>
            StoryStageTBL.GetStoryList(chapter) is { } stories
            && stories.Exists(story => story.reward_type != 0 && story.type_value <= reached
                && !PlayerData.I.RewardStoryList.Contains(story.ReferenceID)));
    }
}
