/*
 * Checks when the red dots on menus light up and go out, and when a mode is open at all.
 * IssueManager holds no answer of its own in these tests: they change the state of the other
 * managers and ask IssueCheck again. Dots pairs each menu with one action that gives a reason and
 * one that removes it. The later tests cover what can hide a dot, a mode that is still closed, and
 * what can keep it lit, a second reward that waits.
 */
namespace Nivra.Rules.Tests;

public class RedDotTests
{
    /// <summary>
    /// One world serves all menus, with numbers that fit the actions in Dots. Two plays a day are
    /// used up by a clear count of 2; the lab needs 3 of item 9, so 3 light its dot and 2 left put
    /// it out; 12 arena plays pass the reward at 10. No row closes a mode here, so a test that
    /// wants one closed adds it.
    /// </summary>
    readonly SmallWorld world = new SmallWorld()
        .Default(DefaultData.dungeon_day_play_num, 2)
        .Default(DefaultData.summon_perpect_piece_count, 10)
        .Default(DefaultData.sliding_open_stage, 999)
        .Heroine(1)
        .Row("table_grade_data", 1, (7, 5))
        .Row("table_exp_affection", 1)
        .Row("table_story_character", 501, (1, 1))
        .Row("table_attribute_dungeon_day", 1, (1, 1), (2, 1)) // fire on Mondays
        .Row("table_enchance_lab", 1, (2, 9), (3, 3)).Row("table_enchance_lab", 2)
        .Row("table_item", 9, (6, 10), (7, 3))
        .Row("table_arena_count_reward", 1, (1, 10))
        .Row("table_find_difference_theme", 101)
        .Row("table_mission_daily", 1, (1, 12), (2, 3))
        .Row("table_mission_weekly", 2, (1, (int)MISSION_TYPE.Weekly_Point_Goal), (2, 3))
        .Row("table_mission_achievement", 4, (1, 12), (2, 0), (3, 5), (4, 1));

    // What lights the dot, and what the player does to put it out
    public static readonly TheoryData<eIssueMarkMenuType, Action, Action> Dots = new()
    {
        { eIssueMarkMenuType.Training, PlayerState.LightTodaysModes, () => TrainingManager.I.SetTainingClearInfo(2, 0, 0) },
        { eIssueMarkMenuType.Att_Fire, PlayerState.LightTodaysModes, () => AttributeDungeonManager.I.SetAttributeDungeonClearInfo(PROPERTY.FIRE, 2, 1) },
        { eIssueMarkMenuType.Attribute, PlayerState.LightTodaysModes, () => AttributeDungeonManager.I.SetAttributeDungeonClearInfo(PROPERTY.FIRE, 2, 1) },
        { eIssueMarkMenuType.StrategyDayReward, () => StrategyManager.I.AddStrategyClearInfo(5, 3, 9, false, true), () => StrategyManager.I.IsTodayReward = true },
        { eIssueMarkMenuType.LabEnchance, () => ItemInvenManager.I.AddItem(1, 9, 3, true), () => ItemInvenManager.I.UseItem(1, 2) },
        { eIssueMarkMenuType.Inventory, () => ItemInvenManager.I.AddItem(1, 9, 3, true), () => ItemInvenManager.I.UseItem(1, 0) },
        { eIssueMarkMenuType.CharacterStory, () => SmallWorld.Own(1), () => PlayerData.I.RewardStoryList.Add(501) },
        { eIssueMarkMenuType.ExchangePiece, () => SmallWorld.Own(1).StackCount = 1, () => InventoryManager.I.UseCardPiece(1001, 1) },
        { eIssueMarkMenuType.Mission_Daily, () => MissionManager.I.AddMissionData(MissionCategory.Daily, 1, 3, false), () => MissionManager.I.AddMissionData(MissionCategory.Daily, 1, 3, true) },
        { eIssueMarkMenuType.Mission_Weekly, () => MissionManager.I.AddMissionData(MissionCategory.Weekly, 2, 3, false), () => MissionManager.I.AddMissionData(MissionCategory.Weekly, 2, 3, true) },
        { eIssueMarkMenuType.Mission_Achieve, () => MissionManager.I.AddMissionData(MissionCategory.Achievement, 4, 1, false), () => MissionManager.I.AddMissionData(MissionCategory.Achievement, 4, 1, true) },
        { eIssueMarkMenuType.ArenaChallengeReward, () => ArenaManager.I.totalPlayCount = 12, () => ArenaManager.I.GetArenaPlayReward([], 10) },
        { eIssueMarkMenuType.ArenaRankingReward, () => ArenaManager.I.mySingleArenaInfo.prevRank = 5, () => ArenaManager.I.ReceiveArenaRankingReward([], 5) },
        { eIssueMarkMenuType.ArenaTeam, () => ArenaManager.I.myTeamArenaInfo.point = 1, () => ArenaManager.I.GetTeamArenaPlayReward([]) },
        { eIssueMarkMenuType.HOF_Reward, () => RankingManager.I.hof_Rewardlist.Add(HOF_Type.Total), () => RankingManager.I.SetMissionReward(HOF_Type.Total) },
        { eIssueMarkMenuType.Minigame, () => MiniGameManager.I.SetPlayCount(eMiniGameType.FindDifference, 0), () => MiniGameManager.I.AddThemeData(eMiniGameType.FindDifference, 101, [true, true, true, true]) },
    };

    /// <summary>
    /// The actions in Dots are created before the world of a case exists, but they run inside the
    /// test and so change that case's own world.
    /// </summary>
    [Theory]
    [MemberData(nameof(Dots))]
    public void ADotGoesWhenItsReasonDoes(eIssueMarkMenuType menu, Action light, Action answer)
    {
        // A dot that was lit from the start would prove nothing about its reason. The minigame's
        // dot is exempt from this first check.
        if (menu != eIssueMarkMenuType.Minigame) Assert.False(IssueManager.IssueCheck(menu));
        light();
        Assert.True(IssueManager.IssueCheck(menu));
        answer();
        Assert.False(IssueManager.IssueCheck(menu));
    }

    [Fact]
    public void AClosedModeShowsNoDot()
    {
        // The arena now waits for stage 210. The 12 plays would light the dot otherwise, as they
        // do in Dots.
        world.Row("table_contents_open_stage", (int)CONTENT_OPEN_STAGE_TYPE.ARENA, (2, 210));
        ArenaManager.I.totalPlayCount = 12;
        Assert.False(IssueManager.IssueCheck(eIssueMarkMenuType.ArenaChallengeReward));
        StageManager.I.AddStageClearInfo(STAGE_DIFFICULTY_TYPE.NORMAL, 210, 1, true, false);
        // The reason was hidden, not lost: clearing the stage shows the dot without another play.
        Assert.True(IssueManager.IssueCheck(eIssueMarkMenuType.ArenaChallengeReward));
    }

    /// <summary>
    /// Hard stage 10210 has the higher number but doesn't open the mode; normal stage 210 itself
    /// does.
    /// </summary>
    [Theory]
    [InlineData(STAGE_DIFFICULTY_TYPE.NORMAL, 209, false, "clear 2-10")]
    [InlineData(STAGE_DIFFICULTY_TYPE.HARD, 10210, false, "clear 2-10")]
    [InlineData(STAGE_DIFFICULTY_TYPE.NORMAL, 210, true, "")]
    public void AClosedModeNamesTheStageThatOpensIt(STAGE_DIFFICULTY_TYPE difficulty, int cleared, bool isOpen, string message)
    {
        world.Row("table_contents_open_stage", (int)CONTENT_OPEN_STAGE_TYPE.ARENA, (2, 210)).Row("table_main_stage", 210, (1, 2), (2, 10))
            .Row("table_ui_string", 113250, (3, "clear {0}"));
        StageManager.I.AddStageClearInfo(difficulty, cleared, 1, true, false);
        // The tuple is evaluated from left to right, so said is filled before it is compared. It
        // holds the name of the missing stage, 2-10 for row 210, and is empty once the mode is
        // open.
        Assert.Equal((isOpen, message), (ContentsManager.CheckUnLockContent(MISSION_TYPE.Arena_Battle_Play, out var said), said));
        // The table has no row for minigames, which leaves them open whatever was cleared.
        Assert.True(ContentsManager.CheckUnLockContent(eContents.MiniGame));
    }

    [Fact]
    public void TheServersDotOfEventMissionsGoesWithTheLastReward()
    {
        world.Event(1, 11, 12)
            .Row("table_event_mission", 1, (4, 12), (5, 2)).Row("table_event_mission", 2, (4, 12), (5, 2));
        var events = EventManager.I;
        events.AddEventData(11, 1, 100, 100, 0);
        // Marks both parts as the server would; the mark of 12 must not keep part 11 lit.
        events.m_MissionIssueIdxList.AddRange([11, 12]);
        // Both missions reach their goal of 2 with the reward not yet taken.
        foreach (var mission in (int[])[1, 2]) events.AddEventMissionData(11, mission, 2, false);
        foreach (var (mission, isLit) in new[] { (1, true), (2, false) })
        {
            events.AddEventMissionData(11, mission, 2, true);
            // Asked for after each reward, but the mark may go only when none is left: after
            // mission 1 the reward of mission 2 still waits and the dot stays, after mission 2 it
            // goes.
            events.RemoveMissionIssueIndex(11);
            Assert.Equal(isLit, events.CheckIssue(events.GetEventSubData(11)!));
        }
    }
}
