/*
 * Follows missions from their rows to the places where they are done, and checks the way back, the
 * claims and the hints for what is still closed. Some walks press the button in the mission list,
 * others call GlobalUI.MissionMovePage with a mission made up for the purpose. Where progress
 * matters, the stored account is changed first, so that the wanted mission is the one on offer.
 * Bar.CurrentScene and GlobalUI.BackList tell where the player has ended up.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Missions lead to where they are done.</summary>
public sealed class MissionWalks : Walk
{
    static TopbarUI Bar => GlobalUI.Get<TopbarUI>();

    [Fact]
    public void EveryKindOfMissionLeadsToItsPlaceAndBackToTheMissions()
    {
        (MISSION_TYPE Kind, UI_TYPE Place)[] ways =
        [
            (MISSION_TYPE.Main_Stage_Clear, UI_TYPE.MainStageUI),
            (MISSION_TYPE.Stage_Clear_ID, UI_TYPE.MainStageUI),
            (MISSION_TYPE.Theme_Accumulate_STAR_Count_1_2, UI_TYPE.MainStageUI),
            (MISSION_TYPE.Theme_Accumulate_STAR_Count_15_16, UI_TYPE.MainStageUI),
            (MISSION_TYPE.InfinityTower_Clear, UI_TYPE.InfinityTowerListUI),
            (MISSION_TYPE.Accumulated_Reward, UI_TYPE.AccumulatedPopup),
            (MISSION_TYPE.NIVRA_Summon, UI_TYPE.SummonListUI),
            (MISSION_TYPE.AIDE_Summon, UI_TYPE.SummonListUI),
            (MISSION_TYPE.NIVRA_LevelUp, UI_TYPE.CardInventoryUI),
            (MISSION_TYPE.AIDE_LevelUp, UI_TYPE.CardInventoryUI),
            (MISSION_TYPE.NIVRA_Gift, UI_TYPE.CardInventoryUI),
            (MISSION_TYPE.Arena_Battle_Play, UI_TYPE.ArenaUI),
            (MISSION_TYPE.Arena_Battle_3vs3_Play, UI_TYPE.ArenaUI_3vs3),
            (MISSION_TYPE.TrainingCenter_Play, UI_TYPE.TrainingUI),
            (MISSION_TYPE.Elemental_Dungeon_Clear, UI_TYPE.AttributeDungeonListUI),
            (MISSION_TYPE.Strategy_Training_Clear, UI_TYPE.StrategyUI),
            (MISSION_TYPE.FindDifference_Clear, UI_TYPE.MiniGame),
            (MISSION_TYPE.Shop_Buy, UI_TYPE.TradeShopUI),
            (MISSION_TYPE.LAB_LEVEL_UP, UI_TYPE.LabUI),
            (MISSION_TYPE.GET_NIVRA_STORY, UI_TYPE.AlbumUI),
            (MISSION_TYPE.EQUIP_SYNTHESIS, UI_TYPE.EquipSynthesisUI),
            (MISSION_TYPE.Time_Item_Use_Count, UI_TYPE.ItemInventoryUI),
        ];
        // One round starts and ends outside the missions, so the next can open them again. A place
        // that doesn't lead back properly would upset the rounds after it.
        foreach (var (kind, place) in ways)
        {
            Tap(Texts.Missions);
            // The player has long done most of them, so the first row is lent to each.
            Tour.Shown<MissionCell>().First().Node.GetAbove<Grid<MissionData, MissionCell>>()!
                .Show([new(0, MissionCategory.Daily, kind, 304, 0, Texts.Missions, [])]);
            Tap(Texts.Go);
            See(place);
            // Both kinds of summon open the same list, so the place alone can't tell them apart.
            // The name from row 6 shows that the right banner was chosen.
            if (kind == MISSION_TYPE.AIDE_Summon) Read(SummonListTBL.GetData(6)!.nNameID);
            Back();
            // The album takes one step back more than the other places before the missions are in
            // view.
            if (place == UI_TYPE.AlbumUI) Back();
            // The missions must be the current scene with nothing left to go back through, or a
            // later Back would bring up an old popup.
            Assert.True(Bar.CurrentScene is MissionUI && GlobalUI.BackList.Count == 0, $"Back from {place} doesn't lead to the missions");
            Back();
        }
    }

    /// <summary>Nothing else was left to do, and the guide stood still.</summary>
    [Fact]
    public void TheScrollLeadsToTheSeatsOfTheConstellation()
    {
        Change(account =>
        {
            // The seats are emptied so that there is something to do there.
            foreach (var seat in account.Get<SyncSlots>().Slots) seat.Heroine = 0;
            var mission = GuideMissionTBL.All.Find(row => row.type == MISSION_TYPE.Level_Synchronization)!;
            // Marks as claimed the missions of earlier pages and the others on the same page,
            // except the one that closes the page. What remains first in line is the mission about
            // the seats, and the scroll has to lead to it.
            account.Get<Server.Missions>().Ever.UnionWith(GuideMissionTBL.All
                .Where(row => row.level < mission.level
                    || row.level == mission.level && row != mission && row.type != MISSION_TYPE.Guide_Mission_Clear_Level)
                .Select(row => row.Claim));
        });
        Tap(Texts.Go);
        See(UI_TYPE.LevelSynchronizationUI);
        Back();
        Assert.IsType<InventoryUI>(Bar.CurrentScene);
    }

    /// <summary>
    /// A gift mission shows the hearts and a level mission hides them, whatever the player has
    /// chosen. Opening the cards from the menu afterwards must bring back his own choice: with
    /// hearts chosen, the level mission shows none, and the next visit shows them again.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HeartsStayOnlyForWhoHasChosenThem(bool chosen)
    {
        Tap("menu/cards");
        if (chosen) Tap("marks/favourite");
        foreach (var kind in (MISSION_TYPE[])[MISSION_TYPE.NIVRA_Gift, MISSION_TYPE.NIVRA_LevelUp])
        {
            GoHome();
            GlobalUI.MissionMovePage(new(0, MissionCategory.Daily, kind, 1, 0, Texts.Missions, []));
            Assert.Equal(kind == MISSION_TYPE.NIVRA_Gift, Tour.Shown<AffectionCardCell>().Any());
            GoHome();
            Tap("menu/cards");
            Assert.Equal(chosen, Tour.Shown<AffectionCardCell>().Any());
        }
    }

    [Fact]
    public void TheOutfitThatTheGuideGivesIsPutOnWhereItWasWon()
    {
        const int Serin = 3303, Outfit = 33033;
        // The mission is found by the outfit it gives, so the walk holds when the guide's order
        // changes.
        var mission = GuideMissionTBL.All.Find(row => row.RewardID.Contains(Outfit))!.ReferenceID;
        // The reward is claimed by a direct call, not from the list. The offer to dress her must
        // come up all the same.
        Assert.True(Ask(done => NetManager.MissionReward(MissionCategory.Guide, mission, done)));
        Read(Kit.Say(Texts.DressHer, Kit.Say(CharacterTBL.GetData(Serin)!.NameIndex), Kit.Say(Texts.View)));
        Tap(Icons.Costume(Outfit));
        Tap(Texts.View);
        Tap(Texts.Change);
        GoHome();
        // Read after going home, so the outfit has to outlast the page where it was changed.
        Assert.Equal(Outfit, InventoryManager.I.GetCardByIdx(Serin)!.SkinID);
    }

    [Fact]
    public void WhatIsStillToComeExplainsItself()
    {
        Tap(Texts.Missions);
        Tap(Texts.ThisWeek);
        See(Texts.ClaimAll);
        // The week turns while the page is open. What could be claimed a moment ago must be gone
        // without opening the page anew.
        PassWeek();
        Assert.False(CanTap(Texts.ClaimAll));
        Hold("100", .1);
        // The step that needs most is the one held above, and its empty reward places aren't
        // drawn, so they are left out of the comparison.
        var gifts = MissionManager.I.GetMissionList(MissionCategory.WeeklyReward).MaxBy(step => step.needCount)!.rewards;
        Assert.Equal(gifts.Where(gift => gift.eType != REWARD_ITEM_TYPE.NONE),
            Tour.Shown<UI_ItemInfo>(GlobalUI.Get<ArenaItemTipPopUp>()).Select(slot => slot.Info));
        Back();
        Assert.False(GlobalUI.IsShown(UI_TYPE.ArenaItemTipPopUp));

        GoHome();
        Tap("items/scroll");
        var page = MissionManager.I.guideMaxLevel;
        // The page after the furthest one is still closed. Its message names the first mission of
        // the furthest page as the one that opens it.
        Tap(Kit.Say(Texts.GuidePage, page + 1));
        Read(Kit.Say(Texts.OpenedByStage, MissionManager.I.GetGuideMissionList(page)[0].titleText));
    }
}
