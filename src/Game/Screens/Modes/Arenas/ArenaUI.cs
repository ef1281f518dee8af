/*
 * Adds the chests for frequent fighting to the shared arena page. Rewards builds the bar once, and
 * SetChallengeInfo sets its value and the chests on it each time the base screen is drawn and
 * after a chest was asked for.
 */
using static Nivra.Game.ArenaCountReward;

namespace Nivra.Game;

/// <summary>One deck against another player's, for points. Chests reward those who fight often.</summary>
public sealed class ArenaUI() : ArenaScreen(eArenaType.single)
{
    const float Way = 616;

    readonly List<ArenaCountReward> countRewards = [];
    UI_ProgressBar bar = null!;
    Label challengeCount = null!;

    protected override Node Rewards() => Group(Place.Fill(),
        challengeCount = Text("", Place.TopLeft(24, 0, 280, 32), Style.Small, Align.Left),
        new TimeLeft(() => Arena.SeasonTimer, align: Align.Right) { Format = TimeLeft.DaysAndClock }
            .At(Place.TopRight(24, 0, 300, 32)),
        bar = Bar("gold", Place.TopLeft(24, 56, Way, 24), text: false));

    protected override void SetChallengeInfo()
    {
        var steps = ArenaCountTBL.GetData();
        // Chests are added just once, though this runs again and again. The local step gives each
        // click its own index.
        while (countRewards.Count < steps.Count)
        {
            var step = countRewards.Count;
            countRewards.Add(new(() => OnClickBox(step)));
            // Half of the chest's 56 is taken off to centre it: with a last step of 50, step 25
            // sits at 616 * 25 / 50 - 28 = 280.
            bar.Node.Add(countRewards[step].At(Place.MiddleLeft(Way * steps[step].Count / steps[^1].Count - 28, 0, 56, 56)));
        }
        challengeCount.Text = Say(Texts.DuelsFought, Arena.totalPlayCount);
        bar.Bar.Value = steps.Count > 0 ? (float)Arena.totalPlayCount / steps[^1].Count : 0;
        for (var i = 0; i < steps.Count; i++) countRewards[i].SetBox(StatusOf(steps[i]), $"{steps[i].Count}");
    }

    /// <summary>
    /// With 24 duels fought and rewards taken up to 5, step 5 is done, step 20 can be taken and
    /// step 30 is still ahead.
    /// </summary>
    static eStatus StatusOf(ArenaCountReferenceData step) =>
        step.Count <= Arena.recvPlayReward ? eStatus.after : step.Count <= Arena.totalPlayCount ? eStatus.on : eStatus.before;

    void OnClickBox(int step)
    {
        var row = ArenaCountTBL.GetData()[step];
        // A chest that can't be taken shows what is in it instead.
        if (StatusOf(row) != eStatus.on)
            GlobalUI.Get<ArenaItemTipPopUp>()
                .Apply(countRewards[step], DropItem_Info.Listed(row.RewardItemType, row.RewardItemID, row.RewardItemCount));
        else if (!Arena.bButtonPause) Arena.SingleArenaPlayReward(_ => SetChallengeInfo());
    }
}
