/*
 * Turns a mission into a way to the screen where it is done. WayTo maps the mission's type to an
 * action without running it; MissionMovePage runs it, and IsMissionMovePage only asks whether
 * there is one. The small helpers at the end open a screen and set its page. They share the list
 * of full screens to return to with the rest of GlobalUI, so the order of adding and removing
 * entries matters.
 */
namespace Nivra.Game;

public static partial class GlobalUI
{
    /// <summary>Leads to where a mission is done. False for missions that are done everywhere.</summary>
    /// <param name="from">The full screen to which Back returns; none for home.</param>
    public static bool MissionMovePage(MissionData mission, baseUI? from = null)
    {
        // Without a way nothing has been touched yet: no top bar opened, no way back added.
        if (WayTo(mission, from) is not { } way) return false;
        ShowUI(UI_TYPE.TopBarUI);
        // Added before the way runs, so that it lies beneath whatever the next screens add.
        // Content relies on this when it counts the entries.
        if (from != null) AddSubSceneBack(from);
        way();
        // A popup lies over it, or the server has still to answer.
        if (from is { isActiveUI: true }) DeleteSubSceneBack(from);
        return true;
    }

    /// <summary>
    /// Builds the action and drops it. WayTo must therefore do nothing but look things up: opening
    /// a screen there would open it for each mission merely asked about.
    /// </summary>
    public static bool IsMissionMovePage(MissionData mission) => WayTo(mission, null) != null;

    /// <summary>
    /// Null means that the mission has no place of its own. The returned action reads the mission
    /// and the screens only when it runs.
    /// </summary>
    static Action? WayTo(MissionData mission, baseUI? from)
    {
        switch (mission.missionType)
        {
            case MISSION_TYPE.Main_Stage_Clear or MISSION_TYPE.Stage_Accumulate_Clear or MISSION_TYPE.Stage_Accumulate_STAR_Count:
                return Campaign;
            case MISSION_TYPE.Stage_Clear_ID:
                // The goal is a stage's id here; if the table has no such stage, the campaign
                // opens instead of a map.
                return StageTBL.GetData(mission.goal) != null ? () => Map(mission.goal) : Campaign;
            // The range goes by the numbers of the enum, so a member placed between its two ends
            // is led to the tower as well.
            case MISSION_TYPE.InfinityTower_Clear
                or >= MISSION_TYPE.InfinityTower_BASE_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID:
                return () => Content(eContents.InfinityTower);
            case MISSION_TYPE.Accumulated_Reward or MISSION_TYPE.Accumulated_DirectReward or MISSION_TYPE.Accumulate_Reward_Count:
                return () => Get<TopbarUI>().mainscene?.onClickAccumulatedPopup();
            case MISSION_TYPE.NIVRA_Summon:
                return () => Summon(1);
            case MISSION_TYPE.AIDE_Summon:
                return () => Summon(6);
            case MISSION_TYPE.NIVRA_LevelUp
                or MISSION_TYPE.NIVRA_4STAR_COUNT or MISSION_TYPE.NIVRA_5STAR_COUNT or MISSION_TYPE.NIVRA_6STAR_COUNT
                or MISSION_TYPE.NIVRA_GRADE_UP_COUNT or MISSION_TYPE.NIVRA_LEVEL_Achieve or MISSION_TYPE.NIVRA_ACTIVE
                or MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL or MISSION_TYPE.NIVRA_3STAR_COUNT:
                return () => Cards(INVEN_TYPE.NIVRA, affection: false, mission.whom);
            case MISSION_TYPE.AIDE_LevelUp
                or MISSION_TYPE.AIDE_4STAR_COUNT or MISSION_TYPE.AIDE_5STAR_COUNT or MISSION_TYPE.AIDE_6STAR_COUNT
                or MISSION_TYPE.AIDE_GRADE_UP_COUNT or MISSION_TYPE.AIDE_LEVEL_Achieve or MISSION_TYPE.GET_AIDE_STORY
                or MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL or MISSION_TYPE.AIDE_3STAR_COUNT or MISSION_TYPE.SPECIFY_AIDE_LEVEL_GOAL:
                return () => Cards(INVEN_TYPE.AIDE, whom: mission.whom);
            case MISSION_TYPE.NIVRA_Date or MISSION_TYPE.NIVRA_Gift or MISSION_TYPE.NIVRA_AFFECTION_MAX
                or MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL:
                return () => Cards(INVEN_TYPE.NIVRA, affection: true, mission.whom);
            case MISSION_TYPE.Arena_Battle_Play:
                return () => Content(eContents.Arena);
            case MISSION_TYPE.Arena_Battle_3vs3_Play:
                return () => Content(eContents.Arena3vs3);
            case MISSION_TYPE.TrainingCenter_Play or MISSION_TYPE.Accumulate_TrainingCenter_Score:
                return () => Content(eContents.Trainning);
            case MISSION_TYPE.Elemental_Dungeon_Clear:
                return () => Content(eContents.Dungeon);
            case MISSION_TYPE.Strategy_Training_Clear:
                return () => Content(eContents.Strategy);
            case MISSION_TYPE.FindDifference_Clear:
                return () => Content(eContents.MiniGame);
            case MISSION_TYPE.AD_Play:
                return () => Get<MissionUI>().Apply(MissionUIType.Guide);
            case MISSION_TYPE.Shop_Buy:
                // The only way that hands on the screen it came from.
                return () => TradeShopUI.Visit(TradeShopType.ExchangeShop, from);
            case MISSION_TYPE.LAB_LEVEL_UP:
                return () => Get<LabUI>().Apply();
            case MISSION_TYPE.GET_NIVRA_STORY:
                return () => Get<AlbumUI>().Apply(2);
            case MISSION_TYPE.EQUIP_SYNTHESIS:
                return () => Get<EquipSynthesisUI>().Apply(whatWaits: true);
            case MISSION_TYPE.Time_Item_Use_Count:
                return () => Get<ItemInventoryUI>().Apply(0);
            case >= MISSION_TYPE.Theme_Accumulate_STAR_Count_1_2 and <= MISSION_TYPE.Theme_Accumulate_STAR_Count_15_16:
                // The mission counts the stars of two themes: the first until it has them all.
                var theme = 1 + 2 * (mission.missionType - MISSION_TYPE.Theme_Accumulate_STAR_Count_1_2);
                // The first type of the range gives theme 1, the next 3, then 5, which needs the
                // types numbered without gaps. With all stars of theme 3 the way leads to theme 4,
                // even if that one is complete too.
                if (StageManager.I.GetThemaAllStar(theme)) theme++;
                // The pattern takes the theme's first stage and fails on an empty list, which
                // leaves the campaign.
                return StageTBL.GetSubStageList(theme) is [var first, ..] ? () => Map(first.ReferenceID) : Campaign;
            default:
                return null;
        }
    }

    static void Campaign() => Get<TopbarUI>().mainscene?.onClickStage();

    static void Map(int stage)
    {
        // Set before Apply, and kept in the shared StageManager afterwards.
        StageManager.I.m_DiffcultyType = STAGE_DIFFICULTY_TYPE.NORMAL;
        Get<MainStageUI>().Apply(stage);
    }

    /// <summary>
    /// Opens the hub and has it go straight on to the content. With the missions and then the hub
    /// remembered, the hub is removed and the missions stay; a hub remembered alone is kept, so
    /// Back still finds it.
    /// </summary>
    static void Content(eContents content)
    {
        var hub = Get<ContentsListUI>();
        hub.SelectContent(content, false);
        // From the missions, Back leads to them without a stop at the hub.
        if (scenes.Count > 1) DeleteSubSceneBack(hub);
    }

    static void Summon(int banner)
    {
        var screen = Get<SummonListUI>();
        screen.Apply();
        screen.MovePageIndex(banner);
    }

    /// <summary>Only the guide leads there: in the lists of missions this one has no way.</summary>
    public static void ShowSeats()
    {
        // The inventory comes first, as the full screen over which the popup then opens.
        Cards(INVEN_TYPE.NIVRA);
        Get<LevelSynchronizationUI>().Apply();
    }

    /// <summary>
    /// Opens the inventory, then its page, then looks for the card. An affection of null leaves
    /// that setting alone, as for aides, while false switches it off.
    /// </summary>
    static void Cards(INVEN_TYPE page, bool? affection = null, int whom = 0)
    {
        var screen = Get<InventoryUI>();
        screen.Apply();
        if (affection is { } on) screen.SetAffectionPage(on);
        screen.OnChanagePage(page);
        screen.Seek(whom);
    }
}
