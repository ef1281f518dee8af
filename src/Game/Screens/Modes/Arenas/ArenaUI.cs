namespace Nivra.Game;

/// <summary>One deck against another player's, for points. Chests reward those who fight often.</summary>
public sealed class ArenaUI() : ArenaScreen(eArenaType.single)
{
    const float Way = 600;

    readonly List<ArenaCountReward> countRewards = [];
    UI_ProgressBar bar = null!;
    Label challengeCount = null!;

    protected override Node Rewards() => Group(Place.Fill(),
        challengeCount = Text("", Place.TopLeft(20, 4, 280, 32), Style.Small, Align.Left),
        new TimeLeft(() => Arena.SeasonTimer, align: Align.Right) { Format = TimeLeft.DaysAndClock }
            .At(Place.TopRight(20, 4, 260, 32)),
        bar = Bar("gold", Place.TopLeft(28, 56, Way, 24), text: false));

    protected override void SetChallengeInfo()
    {
        var steps = ArenaCountTBL.GetData();
        while (countRewards.Count < steps.Count)
        {
            var step = countRewards.Count;
            countRewards.Add(new(() => OnClickBox(step)));
            bar.Node.Add(countRewards[step].At(Place.MiddleLeft(Way * steps[step].Count / steps[^1].Count - 32, 0, 64, 64)));
        }
        challengeCount.Text = Say(Texts.DuelsFought, Arena.totalPlayCount);
        bar.Bar.Value = steps.Count > 0 ? (float)Arena.totalPlayCount / steps[^1].Count : 0;
        for (var i = 0; i < steps.Count; i++) countRewards[i].SetBox(IsDue(steps[i]), steps[i].Count <= Arena.recvPlayReward, $"{steps[i].Count}");
    }

    static bool IsDue(ArenaCountReferenceData step) => step.Count > Arena.recvPlayReward && step.Count <= Arena.totalPlayCount;

    void OnClickBox(int step)
    {
        var row = ArenaCountTBL.GetData()[step];
        if (!IsDue(row))
            GlobalUI.Get<ArenaItemTipPopUp>().Apply(countRewards[step], [.. RankReward.RewardsOf(row.RewardItemType, row.RewardItemID, row.RewardItemCount)]);
        else if (!Arena.bButtonPause) Arena.SingleArenaPlayReward(_ => SetChallengeInfo());
    }
}
