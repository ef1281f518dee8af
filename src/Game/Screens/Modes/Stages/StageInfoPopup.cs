/*
 * Fills the popup for one stage and opens it. Apply stores the stage and the callback, then sets
 * the title, the opponents and rewards by kind of stage, and last the start button. A touch on
 * that button closes the popup and runs the callback, so the caller decides what setting out
 * means.
 */
namespace Nivra.Game;

/// <summary>A stage before the player sets out: who waits there, and what is won.</summary>
public sealed partial class StageInfoPopup : baseUI
{
    /// <summary>
    /// ShowRewards and the box's handler read this field, not a parameter, so Apply sets it before
    /// anything else.
    /// </summary>
    CampaignStage? stage;
    /// <summary>
    /// Does nothing until Apply brings a real callback, so it can be called without a null check.
    /// </summary>
    Action start = () => { };

    public override void Sample() => Apply(StageTBL.GetData(205)!, isCleared: false, whyNot: 0, () => { });

    /// <param name="stage">Of the campaign, normal or hard, or of an event.</param>
    /// <param name="whyNot">What keeps the player from setting out, or 0.</param>
    /// <param name="setOut">The player wants to go there.</param>
    public void Apply(CampaignStage stage, bool isCleared, int whyNot, Action setOut, bool needsAdvert = false)
    {
        (this.stage, start) = (stage, setOut);
        // Comes first because the start button below takes its text from the title.
        ShowTitle(stage);
        place.Sprite = BattleReadyUI.GroundOf(stage);
        switch (stage)
        {
            case StageReferenceData row:
                opponents.Show(eGameMode.Stage, row.MonsterSetID);
                ShowRewards(row.dropItems, isCleared, isCleared);
                break;
            case HardStageRefData row:
                opponents.Show(eGameMode.Stage, row.MonsterSet[0]);
                // The initial drop leads the list because ShowRewards treats index 0 apart from
                // the rest. On a cleared stage only that one is marked as taken, and not even that
                // if its type is NONE.
                ShowRewards([row.InitialDropItem, .. row.dropItems],
                    isFirstTaken: isCleared && row.InitialDropItem.eType != REWARD_ITEM_TYPE.NONE, isRestTaken: false);
                break;
            case EventStageRefData row:
                opponents.Show(eGameMode.EventStage, row.MonsterSetID);
                ShowRewards(DropItem_Info.Listed(row.RewardItemType, row.RewardItemID, row.RewardItemCount),
                    isCleared, isCleared);
                break;
        }
        // Power belongs to the team that Show has just set up, so both lines must follow the
        // switch.
        power.Text = UIUtil.GetValueToString(opponents.Power.totalOverall);
        buff.Sprite = $"elementForm_{opponents.Power.teamBuff?.ConditionStr}";

        ticket.Setup(REWARD_ITEM_TYPE.ITEM, StageManager.HardTicketItemInfo.nID);
        ticket.Node.On = stage is HardStageRefData && StageManager.HardTickets > 0;
        // The order counts: SetInstantBattle switches the advert off and sets the title, and
        // Advert then looks at that title to find its place.
        startButton.SetInstantBattle(title.Text, stage is HardStageRefData);
        // With 0 the button works; any other value greys it and is the text that a touch then
        // shows.
        startButton.SetButtonActive(whyNot == 0, whyNot);
        startButton.Advert = needsAdvert;
        Open();
    }

    void ShowTitle(CampaignStage stage)
    {
        var hard = stage is HardStageRefData;
        title.Text = BattleReadyUI.NameOf(stage);
        title.On(Look.Primary);
        // Overrides the colours of the look, so it has to come after title.On.
        if (hard) (title.Color, title.Outline) = (Tints.Difficulty(STAGE_DIFFICULTY_TYPE.HARD), Style.Shade);
        prizesName.Text = Say(hard ? Texts.RewardGuide : Texts.FirstRewards);
        var count = stage is EventStageRefData ? EventManager.I.GetStageStar(stage.ReferenceID)
            : StageManager.I.GetStar(hard ? STAGE_DIFFICULTY_TYPE.HARD : STAGE_DIFFICULTY_TYPE.NORMAL, stage.ReferenceID);
        // With a count of 2 the first two stars are gold and the third is off.
        for (var i = 0; i < stars.Length; i++) stars[i].Sprite = i < count ? "cards/star_gold" : "cards/star_off";
        (note.Text, note.Color) = count == 0 && stage is StageReferenceData { EventIno: > 0 and var text }
            ? (Say(text), Style.Gold) : (Say(Texts.OtherSide), Style.Faint);
    }

    /// <summary>The first reward of a hard stage is given once; of other stages all are.</summary>
    void ShowRewards(IReadOnlyList<DropItem_Info> items, bool isFirstTaken, bool isRestTaken)
    {
        rewards.Show(items);
        foreach (var (i, reward) in rewards.Items.Index()) reward.Taken = i == 0 ? isFirstTaken : isRestTaken;
        box.Node.On = stage is HardStageRefData;
        idle.On = stage is StageReferenceData;
        // Only an event stage has neither the box nor the idle rates. The view's usual -104
        // repeats the 104 in Layout, so change them together; with room to spare it sits 8 lower
        // and the prizes 56 lower.
        var hasRoom = !idle.On && !box.Node.On;
        (view.Position, prizes.Position) = (new(0, hasRoom ? -112 : -104), new(0, hasRoom ? -56 : 0));
        if (stage is StageReferenceData row) rates.Show(row);
    }

    void OnClickRandomBoxItemButton()
    {
        // The box is shown for hard stages alone, and the test also gives access to their reward
        // group.
        if (stage is HardStageRefData hard) GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(hard.m_ClearRewardBoxGroup));
    }

    void OnSelectBattleReadyButton()
    {
        // Closes first, since start may open the preparation screen and Close would otherwise run
        // after that is up.
        Close();
        start();
    }
}
