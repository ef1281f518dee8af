/*
 * Shows a list of rewards and lets its cells jump in one after another. SetRewardList settles the
 * previous list, sorts the new one, chooses row or grid, then starts the arrival. EndArrival
 * finishes it, whether by the timer, a new list or closing. Shown follows whichever of row and
 * grid is on, so both the arrival and its end reach the visible cells.
 */
namespace Nivra.Game;

/// <summary>What the player has just received.</summary>
public sealed partial class CommonRewardPopup : baseUI
{
    const int Fixed = 5;
    const double Arriving = 1.1;

    Call? arrived;

    public override void Sample() => SetRewardList(
    [
        new(REWARD_ITEM_TYPE.GOLD, 0, 12000), new(REWARD_ITEM_TYPE.RUBY, 0, 50), new(REWARD_ITEM_TYPE.CARD, 1102, 10),
        new(REWARD_ITEM_TYPE.ITEM, 170130, 1), new(REWARD_ITEM_TYPE.GOLD, 0, 3000),
    ], Texts.Rewards);

    /// <summary>Equal rewards become one. Up to five stand in a row, more in a grid.</summary>
    public void SetRewardList(IEnumerable<DropItem_Info> rewards, int title)
    {
        if (!isActiveUI) OnEnter();
        // Must come before row and grid are switched, while Shown still means the old cells; it
        // also cancels the old timer, which would cut the new arrival short.
        EndArrival();
        information.Node.Hide();
        heading.Text = StringTBL.GetData(title);
        var list = Rewards.SetDropItemListSort(rewards);
        // Only the first costume whose wearer the player owns, with at least one star, gets the
        // line.
        if (SceneManager.InLobby && list.Select(WearerOf).FirstOrDefault(wearer => wearer is { Star: > 0 }) is { } friend)
            SetInformation(Say(Texts.DressHer, friend.NAME, Say(Texts.View)));
        var inRow = list.Count <= Fixed;
        row.On = inRow;
        grid.Node.On = !inRow;
        Fit(list.Count);
        if (inRow)
            for (var i = 0; i < Fixed; i++)
            {
                cells[i].Node.On = i < list.Count;
                if (i < list.Count) cells[i].Show(list[i]);
            }
        else
        {
            grid.Offset = default;
            grid.Show(list);
        }
        // The grid stays disabled until EndArrival enables it again.
        grid.Enabled = false;
        // Turn i is done after .08 * i + .3 s: turn 4 at .62, turn 10 at 1.1. Later turns are set
        // to full size by EndArrival.
        for (var i = 0; i < Shown.Count; i++) Shown[i].Arrive(i);
        arrived = this.Later(Arriving, EndArrival);
    }

    static CardData? WearerOf(DropItem_Info reward) =>
        reward.eType == REWARD_ITEM_TYPE.NIVRA_COSTUME && SkinTBL.GetData(reward.nID) is { } costume
            ? InventoryManager.I.GetCardByIdx(costume.BaseCharID)
            : null;

    /// <summary>For rewards that come under a finger which was still opening their chest.</summary>
    public void GiveTimeToRead() => shown.GiveTimeToRead();

    public void SetInformation(string line)
    {
        information.Text = line;
        information.Node.Show();
    }

    IReadOnlyList<RewardCell> Shown => grid.Node.On ? grid.Cells : cells;

    void EndArrival()
    {
        arrived?.Cancel();
        arrived = null;
        grid.Enabled = true;
        foreach (var cell in Shown) cell.EndArrival();
    }

    protected override void OnClosed() => EndArrival();
}
