namespace Nivra.Rules;

/// <summary>The best stars of a mini-game's stage.</summary>
public sealed record MiniGameStageData(eMiniGameType m_eMiniGameType, int m_Index, int m_StarCount);

/// <summary>Which of a theme's four star rewards are taken.</summary>
public sealed record MiniGameThemeData(eMiniGameType m_eMiniGameType, int m_Index, bool[] m_IsRewards);

/// <summary>The player's way through the three mini-games.</summary>
public sealed class MiniGameManager : Singleton<MiniGameManager>
{
    /// <summary>Stars of a theme that open its rewards.</summary>
    public static readonly int[] ThemeRewardStarCounts = [0, 10, 20, 30];

    const int FirstTheme = 101, FirstStage = 10101, AllStars = 3;

    sealed class Game(
        DefaultData freePlays,
        Func<IReadOnlyList<MiniGameThemeRefData>> themes,
        Func<int, IReadOnlyList<MiniGameStageRefData>> stages)
    {
        public readonly Dictionary<int, MiniGameStageData> Stages = [];
        public readonly Dictionary<int, MiniGameThemeData> Themes = [];
        public int Stage, Theme, ReturnTo, Plays;

        public DefaultData FreePlays => freePlays;
        public IReadOnlyList<MiniGameThemeRefData> AllThemes => themes();
        public IReadOnlyList<MiniGameStageRefData> StagesOf(int theme) => stages(theme);

        public void Reset()
        {
            Stages.Clear();
            Themes.Clear();
            (Stage, Theme, ReturnTo, Plays) = (FirstStage, FirstTheme, 0, 0);
        }
    }

    readonly Game[] games =
    [
        new(DefaultData.find_difference_free_play_num, FindDifferenceThemeTBL.GetDataList, FindDifferenceStageTBL.GetDataList),
        new(DefaultData.hidden_picture_free_play_num, FindHiddenThemeTBL.GetDataList, FindHiddenStageTBL.GetDataList),
        new(DefaultData.sliding_free_play_num, SlidingPuzzleThemeTBL.GetDataList, SlidingPuzzleStageTBL.GetDataList),
    ];

    public MiniGameManager() => Init();

    Game this[eMiniGameType type] => games[(int)type];

    /// <summary>The game that the mini-game scene plays.</summary>
    public eMiniGameType m_eMiniGameType { get; set; }

    public override void Init()
    {
        m_eMiniGameType = eMiniGameType.FindDifference;
        Array.ForEach(games, game => game.Reset());
    }

    public IReadOnlyList<MiniGameThemeRefData> GetThemes(eMiniGameType type) => this[type].AllThemes;
    public IReadOnlyList<MiniGameStageRefData> GetStages(eMiniGameType type, int theme) => this[type].StagesOf(theme);

    /// <summary>The places of a stage's theme and of the stage in it, from 1 on; zeros when there is no such stage.</summary>
    public (int Theme, int Stage) StepOf(eMiniGameType type, int stage)
    {
        foreach (var (i, theme) in GetThemes(type).DistinctBy(theme => theme.m_Index).Index())
            foreach (var (j, row) in GetStages(type, theme.m_Index).DistinctBy(row => row.m_Index).Index())
                if (row.m_Index == stage) return (i + 1, j + 1);
        return default;
    }

    // Where the player is: the stage being played, the theme on show, the place in the list to come back to

    public int GetStageIndex(eMiniGameType type) => this[type].Stage;
    public void SetStageIndex(eMiniGameType type, int stage) => this[type].Stage = stage;
    public int GetCurrTheme(eMiniGameType type) => this[type].Theme;
    public void SetCurrTheme(eMiniGameType type, int theme) => this[type].Theme = theme;
    public int GetReturnIdx(eMiniGameType type) => this[type].ReturnTo;
    public void SetReturnIdx(eMiniGameType type, int place) => this[type].ReturnTo = place;

    /// <summary>Plays today, and how many are free.</summary>
    public int GetPlayCount(eMiniGameType type) => this[type].Plays;
    public void SetPlayCount(eMiniGameType type, int count) => this[type].Plays = count;

    public int GetMaxPlayCount(eMiniGameType type) => DefaultDataTBL.GetData(this[type].FreePlays) is not 0 and var plays
        ? plays
        : DefaultDataTBL.GetData(DefaultData.find_difference_free_play_num);

    // Progress

    public void AddStageData(eMiniGameType type, int stage, int starCount) =>
        this[type].Stages[stage] = new(type, stage, Math.Max(starCount, GetStageData(type, stage)?.m_StarCount ?? 0));

    /// <summary>The stage being played is done.</summary>
    public void ClearStage(eMiniGameType type, int starCount) => AddStageData(type, GetStageIndex(type), starCount);

    public void AddThemeData(eMiniGameType type, int theme, bool[] isRewards) =>
        this[type].Themes[theme] = new(type, theme, isRewards);

    public MiniGameStageData? GetStageData(eMiniGameType type, int stage) => this[type].Stages.GetValueOrDefault(stage);
    public MiniGameThemeData? GetThemeData(eMiniGameType type, int theme) => this[type].Themes.GetValueOrDefault(theme);

    int Stars(eMiniGameType type, MiniGameStageRefData stage) => GetStageData(type, stage.m_Index)?.m_StarCount ?? 0;
    public int GetFindThemeStar(eMiniGameType type, int theme) => this[type].StagesOf(theme).Sum(stage => Stars(type, stage));

    /// <summary>What lies before the first theme counts as cleared; a theme of the sliding puzzle never does.</summary>
    public bool CheckClearedTheme(eMiniGameType type, int theme)
    {
        if (type is not (eMiniGameType.FindDifference or eMiniGameType.FindHidden)) return false;
        return GetThemes(type).Exists(row => row.m_Index == theme)
            ? GetStages(type, theme).All(stage => GetStageData(type, stage.m_Index) != null)
            : GetThemes(type).All(row => theme < row.m_Index);
    }

    /// <summary>Shows the first theme with something left to do. The sliding puzzle's changes by its tabs only.</summary>
    public void SetCurrentTheme(eMiniGameType type)
    {
        if (type == eMiniGameType.SlidingPuzzle) return;
        var open = this[type].Themes.Keys.Where(theme => this[type].StagesOf(theme).Any(stage => Stars(type, stage) < AllStars));
        this[type].Theme = open.FirstOrDefault(this[type].Theme);
    }

    // Red dots

    static int Reached => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);

    /// <summary>The theme is open and a star reward of it waits.</summary>
    public bool IsIssue(eMiniGameType type, MiniGameThemeRefData theme)
    {
        if (Reached < theme.m_OpenStage) return false;
        var stars = GetFindThemeStar(type, theme.m_Index);
        var taken = GetThemeData(type, theme.m_Index)?.m_IsRewards;
        for (var i = 0; i < ThemeRewardStarCounts.Length; i++)
            if (stars >= ThemeRewardStarCounts[i] && taken?[i] != true) return true;
        return false;
    }

    public bool IsIssue(eMiniGameType type) => this[type].AllThemes.Exists(theme => IsIssue(type, theme));

    /// <summary>The games open one after the other.</summary>
    public bool IsIssue() =>
        ContentsManager.CheckUnLockContent(eContents.MiniGame)
        && (IsIssue(eMiniGameType.FindDifference)
            || Reached >= DefaultDataTBL.GetData(DefaultData.sliding_open_stage)
            && (IsIssue(eMiniGameType.SlidingPuzzle)
                || Reached >= DefaultDataTBL.GetData(DefaultData.hidden_picture_open_stage)
                    && IsIssue(eMiniGameType.FindHidden)));

    /// <summary>No theme that the server named has a reward left.</summary>
    public bool IsAllClearCheck() => games.All(game => game.Themes.Values.All(theme => theme.m_IsRewards.All(taken => taken)));
}
