/*
 * Answers whether a button should show its red dot. IssueCheck first asks ContentsManager whether
 * the button's mode is open and only then the manager that owns the state, so a closed mode never
 * lights up. Summon banners have their own check, which takes no menu type. No result is stored;
 * the once-a-day dots of Minigame and Subjugation go through IsNew, which reads a setting keyed by
 * the player's index, and a stored 0 silences them.
 */
namespace Nivra.Rules;

/// <summary>The buttons that can carry a red dot.</summary>
public enum eIssueMarkMenuType
{
    /// <summary>
    /// The order matters. IssueCheck and ContentsManager test ranges of these members, and Att_Fire
    /// to Att_Dark must run in step with PROPERTY from FIRE on, since one is computed from the
    /// other. Add new members outside those runs.
    /// </summary>
    None, Contents, Tower, Attribute, Att_Fire, Att_Water, Att_Wind, Att_Light, Att_Dark, Training, ExchangePiece, Strategy,
    StrategyDayReward, Lab, LabEnchance, LabResource, LabLevelUp, Album, StageStory, CharacterStory, AideStory, Mission_Daily,
    Mission_Weekly, Mission_Achieve, HOF_Reward, Minigame, ArenaSingle, ArenaChallengeReward, ArenaRankingReward, Character,
    ArenaTeam, Inventory, Nivra, Aide, EventStory, Subjugation, HARD_MODE,
}

/// <summary>Red dots: something waits behind a button. Asked anew each time, from the state as it is.</summary>
public static class IssueManager
{
    /// <summary>
    /// The item of which the player must hold at least one before the HARD_MODE dot shows.
    /// </summary>
    const int HardModeItem = 100054;

    /// <summary>
    /// The elements are mapped by distance: Att_Wind minus Att_Fire is 2, which added to
    /// PROPERTY.FIRE gives the element two after fire. Subjugation and HARD_MODE test their stages
    /// in their own arms because the check in front maps them to NONE. HARD_MODE also needs its
    /// table row to exist, as a missing row counts as stage 0 and would pass as reached. For
    /// Minigame, "and" goes before "or": a waiting issue lights the dot even when all games are
    /// cleared. None and Tower have no arm and give false.
    /// </summary>
    public static bool IssueCheck(eIssueMarkMenuType menu) => ContentsManager.CheckUnLockContent(menu) && menu switch
    {
        eIssueMarkMenuType.Contents => ContentsIssueCheck(),
        eIssueMarkMenuType.Attribute => AttributeDungeonManager.I.IsIssue(),
        >= eIssueMarkMenuType.Att_Fire and <= eIssueMarkMenuType.Att_Dark =>
            AttributeDungeonManager.I.IsIssue(menu - eIssueMarkMenuType.Att_Fire + PROPERTY.FIRE),
        eIssueMarkMenuType.Training => TrainingManager.I.IsIssue(),
        eIssueMarkMenuType.ExchangePiece => InventoryManager.I.IsIssue() || AideInventoryManager.I.IsIssue(),
        eIssueMarkMenuType.Strategy => StrategyManager.I.IsIssue(),
        eIssueMarkMenuType.StrategyDayReward => StrategyManager.I.IsDayReward(),
        eIssueMarkMenuType.Lab => LabManager.I.IsIssue(),
        eIssueMarkMenuType.LabEnchance => LabManager.IsIssue(eLabType.Enhance),
        eIssueMarkMenuType.LabResource => LabManager.IsIssue(eLabType.Resource),
        eIssueMarkMenuType.LabLevelUp => LabManager.I.IsIssueLevelUp(),
        eIssueMarkMenuType.Album => StageManager.I.GetStroyRewardCheck() || InventoryManager.I.GetStoryRewardCheck()
            || AideInventoryManager.I.GetStroyRewardCheck(),
        eIssueMarkMenuType.StageStory => StageManager.I.GetStroyRewardCheck(),
        eIssueMarkMenuType.CharacterStory => InventoryManager.I.GetStoryRewardCheck(),
        eIssueMarkMenuType.AideStory => AideInventoryManager.I.GetStroyRewardCheck(),
        eIssueMarkMenuType.Mission_Daily => MissionWaits(MissionCategory.Daily) || MissionWaits(MissionCategory.DailyReward),
        eIssueMarkMenuType.Mission_Weekly => MissionWaits(MissionCategory.Weekly) || MissionWaits(MissionCategory.WeeklyReward),
        eIssueMarkMenuType.Mission_Achieve => MissionWaits(MissionCategory.Achievement),
        eIssueMarkMenuType.HOF_Reward => RankingManager.I.hof_Rewardlist.Count > 0,
        eIssueMarkMenuType.Minigame =>
            MiniGameManager.I.IsIssue() || !MiniGameManager.I.IsAllClearCheck() && IsNew("bMiniGame"),
        eIssueMarkMenuType.ArenaSingle => ArenaManager.I.IsIssue(eArenaType.single),
        eIssueMarkMenuType.ArenaChallengeReward => ArenaManager.I.IsChallengeReward(),
        eIssueMarkMenuType.ArenaRankingReward => ArenaManager.I.IsSingleRankReward(),
        eIssueMarkMenuType.ArenaTeam => ArenaManager.I.IsIssue(eArenaType.team),
        eIssueMarkMenuType.Character => InventoryManager.I.GetLevelSyncPossible(),
        eIssueMarkMenuType.Inventory => ItemInvenManager.I.IsCraftItem(),
        eIssueMarkMenuType.Nivra => InventoryManager.I.GetIsEquipUpgrade() || InventoryManager.I.GetCardUpgrade(),
        eIssueMarkMenuType.Aide => AideInventoryManager.I.GetCardUpgrade(),
        eIssueMarkMenuType.EventStory => EventManager.I.GetStroyRewardCheck(),
        eIssueMarkMenuType.Subjugation => IsNew("bSubJugation") && ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUBJUGATION),
        eIssueMarkMenuType.HARD_MODE => ContentsOpenStageTBL.GetData(CONTENT_OPEN_STAGE_TYPE.HARD_STAGE) != null
            && ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.HARD_STAGE) && ItemInvenManager.I.GetItemCount(HardModeItem) > 0,
        _ => false,
    };

    /// <summary>
    /// One banner that asks for attention is enough; an empty list gives false.
    /// </summary>
    public static bool SummonIssueCheck() => PlayerData.I.GetSummonMenuList().Exists(SummonIssueCheck);

    /// <summary>The banner has its gift ready, or waits for the player to choose whom it calls.</summary>
    public static bool SummonIssueCheck(summon_Info banner) => banner.isPickUpReward
        || banner is { isSelectPickUp: true, targetId: 0 } && ContentsManager.CheckUnLockContent(eContents.SelectSummon);

    /// <summary>
    /// Stops at the first manager that reports something. Mini-games count here by IsIssue alone,
    /// so one that is merely unopened today lights the Minigame dot but not the one on Contents.
    /// </summary>
    static bool ContentsIssueCheck() =>
        AttributeDungeonManager.I.IsIssue() || TrainingManager.I.IsIssue()
        || StrategyManager.I.IsIssue() || LabManager.I.IsIssue()
        || ArenaManager.I.IsIssue(eArenaType.single) || ArenaManager.I.IsIssue(eArenaType.team) || MiniGameManager.I.IsIssue();

    /// <summary>
    /// The daily and weekly dots call this twice, once for the missions and once for the category
    /// of their rewards, and either is enough.
    /// </summary>
    static bool MissionWaits(MissionCategory category) => MissionManager.I.GetMissionRewardCheck(category);

    /// <summary>The entry has not been opened today; the options keep this for each player.</summary>
    static bool IsNew(string entry) => World.Settings.Get($"{PlayerData.I.UserIndex}|{entry}", 1) != 0;
}
