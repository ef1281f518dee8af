/*
 * Runs the wheel: drawing, claiming and refreshing. Arrived and every successful change go through
 * UpdateContent, which redraws from the data at hand, scrolls the gauge and asks for the ranking
 * through Tick, whose answer refreshes the screen again. Draw hands its request two callbacks:
 * Changed for the outcome, and Spin, which turns the wheel and calls open once the turn is over.
 */
namespace Nivra.Game;

/// <summary>A wheel that turns for the event's tickets. Each turn counts towards rewards, and against the others.</summary>
public sealed partial class EventGachaUI : EventPartUI
{
    /// <summary>Else the manager's list may be that of an earlier festival.</summary>
    bool hasRanking;

    int Ticket => Data.m_TypeValue3;
    long Tickets => ItemInvenManager.I.GetItemCount(Ticket);

    protected override void Arrived()
    {
        hasRanking = false;
        UpdateContent();
    }

    /// <summary>The others go on drawing.</summary>
    protected override void Tick() => NetManager.EventRankGacha(Data.m_Index, worked =>
    {
        // Refresh is told true even after a failure; hasRanking alone carries the failure, and
        // OnReveal then gives each leader null.
        hasRanking = worked;
        Refresh(worked: true);
    });

    /// <summary>Begins with the last reward that was taken.</summary>
    public override void UpdateContent()
    {
        OnReveal();
        // OnReveal must have filled the items before this. The start mark is never taken, so the
        // count is also the index of the last taken mark: two claims give index 2.
        milestones.GoTo(milestones.Items.Count(step => step.IsTaken), .5f);
        Tick();
    }

    protected internal override void OnReveal()
    {
        var state = Events.GetEventGachaData(Data.m_Index) ?? new();
        (titleText.Text, ground.Sprite) = (Title, $"event_gacha_bg_{Data.m_Index}");
        countText.Text = Say(Texts.Draws, state.m_TotalCount);
        wheel.Show(Rewards.ChancesOf(Data.m_TypeValue2).OrderBy(prize => prize.DropRate));
        milestones.Show(Milestone.Along(EventGachaRewardTBL.GetEventGachaRewardRefDataList(Data.m_TypeValue1), state));
        var waits = milestones.Items.Any(step => step.IsDue);
        receiveBtn.SetButtonActive(waits);
        receiveBtn.SetButtonNotifyCation(waits);
        tickets.Setup(REWARD_ITEM_TYPE.ITEM, Ticket);
        ShowPrice(once, 1);
        ShowPrice(ten, 10);
        foreach (var (place, leader) in leaders.Index())
            leader.Show(hasRanking ? Events.m_GachaRankList.ElementAtOrDefault(place) : null);
    }

    void ShowPrice(UI_PriceButton button, int count)
    {
        button.SetPrice(Icons.Item(Ticket), $"{UIUtil.GetValueToString(Tickets)}/{count}", Tickets < count);
        button.SetButtonNotifyCation(Tickets >= count);
    }

    void Draw(int count)
    {
        if (Tickets < count) GlobalUI.ShowShortMessage(Say(Texts.NotEnough));
        else NetManager.EventGacha(Data.m_Index, count, Changed, Spin);
    }

    void Spin(List<DropItem_Info> won, Action open)
    {
        spin.Node.Show();
        // The wheel gets just one prize to stop at, the last of the list, even after ten draws.
        wheel.Turn(won.LastOrDefault(), () =>
        {
            spin.Node.Hide();
            open();
        });
    }

    protected override bool CloseInnerPage() => wheel.Rest();

    void Receive()
    {
        // Touches on the gauge arrive here too, so the button's state is checked again.
        if (receiveBtn.isActive) NetManager.EventGachaReward(Data.m_Index, Changed);
    }

    void Changed(bool worked)
    {
        // The answer may come after the player has left the screen.
        if (worked && isActiveUI) UpdateContent();
    }

    void OnClickRateIcon() => GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(Data.m_TypeValue2));
}
