/*
 * Loads the campaign's progress, claims rewards of themes and battles, and books the replies in
 * StageManager for both difficulties. GetStage and GetStageHardInfo take the stages of their
 * difficulty and then send one more call for each theme. The Take helpers are told the difficulty
 * by their caller, since they don't read it from the reply. A theme's rewards are granted and
 * shown at once through NetReceive, while those of a battle go into StageManager's clear result,
 * from which the result screen draws.
 */
namespace Nivra.Game;

/// <summary>The campaign, normal and hard.</summary>
public static partial class NetManager
{
    const STAGE_DIFFICULTY_TYPE Normal = STAGE_DIFFICULTY_TYPE.NORMAL, Hard = STAGE_DIFFICULTY_TYPE.HARD;

    public static void GetStage(Action<bool>? done = null) => Send(NETCALL.GetStage, "GetStage", [], reply =>
    {
        PlayerData.I.SetAhTime(reply.Int("oAR_ElapsedTimeSec"));
        TakeStages(reply, Normal);
        foreach (var row in reply.RowsIfAny("oInfinityTowerInfo"))
            TowerManager.I.AddStageClearInfo((TOWER_TYPE)row.Byte("cType"), row.Int("cStage"));
        // One call goes out per theme, and none of them is given the callback. So done tells that
        // the stages are in, not that the themes' rewards are.
        foreach (var theme in ThemaTBL.GetList()) GetThemaReward(theme.ReferenceID);
    }, done);

    static void TakeStages(Row reply, STAGE_DIFFICULTY_TYPE type)
    {
        // A row with stage 0 is passed over and never reaches StageManager; the others are added
        // under the given difficulty.
        foreach (var row in reply.Rows("oStageInfo"))
            if (row.Int("cStage") is not 0 and var stage)
                StageManager.I.AddStageClearInfo(type, stage, row.Int("cStar"), row.Flag("cIsReward"), row.Flag("cIsLast"));
    }

    static void TakeTheme(Row reply, STAGE_DIFFICULTY_TYPE type)
    {
        // The theme's index is taken from the reply, not from the request, so replies may come in
        // any order and still land on the right theme.
        var row = reply.First("oInfo");
        StageManager.I.SetThemeRewardInfo(
            type, row.Int("cThemeIdx"), row.Flag("cIsReward1"), row.Flag("cIsReward2"), row.Flag("cIsReward3"));
    }

    /// <param name="theme">Id of the theme's row.</param>
    public static void GetThemaReward(int theme) => Send(
        NETCALL.GetThemaReward, "GetThemeReward", [("pThemeIdx", theme)], reply => TakeTheme(reply, Normal));

    /// <param name="step">1 to 3.</param>
    public static void SetThemaReward(int theme, int step, Action<bool>? done = null) => Send(
        NETCALL.SetThemaReward, "SetThemeReward", [("pThemeIdx", theme), ("pRewardNo", step)],
        reply => TakeThemeReward(reply, Normal), done);

    static void TakeThemeReward(Row reply, STAGE_DIFFICULTY_TYPE type)
    {
        // Read before the theme is marked, so if the rewards can't be read, the theme's flags stay
        // as they were. ConvertAll then grants every reward before Show gets the whole list.
        var rewards = reply.Rows("oRewardInfo");
        TakeTheme(reply, type);
        NetReceive.Show(rewards.ConvertAll(NetReceive.Grant));
    }

    /// <summary>
    /// A won battle. The result screen shows what <see cref="StageManager.ClearResults"/> then holds; on false the battle
    /// isn't shown, but left for the lobby.
    /// </summary>
    public static void SetStageReward(int stage, int deadCount, bool isSkipped, Action<bool>? done = null) => Send(
        NETCALL.SetStageReward, "SetStageReward",
        [("pStage", stage), ("pDeadCharCount", deadCount), ("pPlaySkip", isSkipped ? 1 : 0)], reply =>
        {
            // The old level has to be kept before UserLevel is overwritten, or no rise could be
            // seen. From 11 to 12 levelUp is true, from 12 to 12 it is false.
            var (before, level) = (PlayerData.I.UserLevel, reply.First("oAnsInfo").Int("cLevel"));
            PlayerData.I.UserLevel = level;
            StageManager.I.IsPerfectClear(Normal, deadCount);
            StageManager.I.SetClearResult(Normal, reply.RewardsIfAny(), levelUp: level > before);
        }, done);

    public static void GetStageHardInfo(Action<bool>? done = null) => Send(NETCALL.StageHard_Info, "StageHard_Info", [], reply =>
    {
        var info = reply.First("oInfo");
        StageManager.I.HardAdsBalttleCount = info.Int("cStageHardAdsPlayCnt");
        StageManager.I.HardAdsBattleViewCount = info.Int("cStageHardAdsViewCnt");
        TakeStages(reply, Hard);
        // As with the normal stages, the callback doesn't wait for these calls.
        foreach (var theme in HardStageThemeTBL.GetList()) GetStageHardThemaInfo(theme.ReferenceID);
    }, done);

    public static void GetStageHardThemaInfo(int theme) => Send(
        NETCALL.StageHard_ThemeInfo, "StageHard_ThemeInfo", [("pThemeIdx", theme)], reply => TakeTheme(reply, Hard));

    /// <summary>Takes every step of the theme that is due.</summary>
    public static void SetStageHardThemaReward(int theme, Action<bool>? done = null) => Send(
        NETCALL.StageHard_ThemeReward, "StageHard_ThemeReward", [("pThemeIdx", theme)],
        reply => TakeThemeReward(reply, Hard), done);

    /// <summary>A won battle, as <see cref="SetStageReward"/>, or an instant clear.</summary>
    /// <param name="forAdvert">An advert paid for it instead of a ticket.</param>
    public static void SetStageHardClear(int stage, int deadCount, bool forAdvert, Action<bool>? done = null) => Send(
        NETCALL.StageHard_Clear, "StageHard_Clear",
        [("pStageID", stage), ("pDeadCharCount", deadCount), ("pAdsPlay", forAdvert)], reply =>
        {
            var answer = reply.First("oAnsInfo");
            // The reply decides who paid, not forAdvert. An advert raises the local count by one;
            // a ticket passes on how many are left, not how many were spent.
            if (answer.Flag("cAdsPlay")) StageManager.I.HardAdsBalttleCount++;
            else ItemInvenManager.I.UseItem(answer.Int("cTicketItemKey"), answer.Long("cLeftTicketCount"));
            StageManager.I.IsPerfectClear(Hard, deadCount);
            // The hard reply isn't asked for a level and UserLevel stays untouched, so there is no
            // rise to report.
            StageManager.I.SetClearResult(Hard, reply.RewardsIfAny(), levelUp: false);
        }, done);
}
