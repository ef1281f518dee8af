/*
 * Wins the stages that open the arena, fights one duel, then plays a sketchbook page to its end.
 * WinUpTo, which LobbyStations uses too, speaks to StageManager and NetManager without any taps.
 * The other stations tap their way on from the screen the last one left, and Search and FindAll
 * divide the things of one page between them.
 */
namespace Nivra.Game;

/// <summary>Some stages further on: the first duel, and a page of a sketchbook.</summary>
static class ModeStations
{
    public static Station[] All =>
    [
        new("arena", OpenArena),
        new("duel", PrepareDuel),
        new("duel-over", FightDuel),
        new("mini-games", OpenMiniGames),
        new("hidden-things", Search, Rest: false),
        new("page-done", FindAll),
    ];

    /// <summary>The stages up to the one that opens something are won without being shown.</summary>
    public static IEnumerable<Wait> WinUpTo(Tour player, CONTENT_OPEN_STAGE_TYPE content)
    {
        // The content must have a stage in the table, or this throws.
        var opener = ContentsManager.GetStageReferenceData(content)!.ReferenceID;
        var reached = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
        // With 5 reached and 8 as the opener, 6, 7 and 8 are won; with 8 or more reached, none is.
        foreach (var stage in StageTBL.All.Select(row => row.ReferenceID).Where(id => id > reached && id <= opener))
        {
            // Set by the callback when the answer comes, and waited for, so the stages are won one
            // after another. Declared inside the loop, it starts out false for each stage.
            var isWon = false;
            StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
            NetManager.SetStageReward(stage, 0, false, worked => isWon = worked);
            yield return player.Until(() => isWon, $"Stage {stage} isn't won");
        }
    }

    static IEnumerable<Wait> OpenArena(Tour player)
    {
        foreach (var wait in WinUpTo(player, CONTENT_OPEN_STAGE_TYPE.ARENA)) yield return wait;
        yield return player.Tap(Texts.Adventure);
        yield return player.Tap(Texts.Arena);
        yield return player.See(Texts.Duel);
    }

    static IEnumerable<Wait> PrepareDuel(Tour player)
    {
        yield return player.Tap(Texts.Duel);
        yield return player.Tap(Texts.AutoTeam);
    }

    static IEnumerable<Wait> FightDuel(Tour player)
    {
        yield return player.Tap(Texts.SetOut);
        yield return player.Scene("BattleScene");
        yield return Wait.For(3);
        yield return player.Tap("battle/skip");
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.GameEndUI), "The duel doesn't end");
        // Gives the offer time to open, since it is looked for only once here.
        yield return Wait.For(1);
        // Who loses is comforted with an offer.
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) yield return player.Tap("buttons/close");
        yield return player.See(Texts.GoBack);
    }

    static IEnumerable<Wait> OpenMiniGames(Tour player)
    {
        // Asked again, as the offer may have opened after FightDuel looked for it.
        if (GlobalUI.IsShown(UI_TYPE.FirstBuyBenefitPopup)) yield return player.Tap("buttons/close"); // after a defeat
        yield return player.Tap(Texts.GoBack);
        yield return player.See(Texts.Duel);
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.MiniGames);
        yield return player.Tap(Texts.FindHidden);
    }

    static IEnumerable<Wait> Search(Tour player)
    {
        yield return player.Tap("1-1");
        yield return player.Scene("MiniGameScene");
        yield return player.Tap(Sought[0]);
        yield return player.Tap(Sought[1]);
        yield return Wait.For(.5);
    }

    static IEnumerable<Wait> FindAll(Tour player)
    {
        // Search has tapped the first two, so the rest begins at index 2.
        foreach (var thing in Sought[2..]) yield return player.Tap(thing);
        yield return player.See(Texts.ToSketchbook);
    }

    /// <summary>
    /// Worked out anew at each use from the stage the mini game is on, so a page must have been
    /// opened first. A number 3 above HiddenThings.Names becomes thing_3.
    /// </summary>
    static string[] Sought =>
        [.. FindHiddenStageTBL.GetData(MiniGameManager.I.GetStageIndex(eMiniGameType.FindHidden))!.m_HiddenNameID
            .Select(name => $"thing_{name - HiddenThings.Names}")];
}
