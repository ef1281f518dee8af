namespace Nivra.Game;

/// <summary>Three decks against three of another player, for his rank. Whoever holds one gathers a reward meanwhile.</summary>
public sealed class ArenaUI_3vs3() : ArenaScreen(eArenaType.team)
{
    ArenaCountReward countReward = null!;
    UI_ProgressBar gathered = null!;
    Label rate = null!;
    Image icon = null!;

    protected override Node Rewards() => Group(Place.Fill(),
        icon = Picture("", Place.TopLeft(20, 12, 44, 44), Fit.Contain),
        rate = Text("", Place.TopLeft(72, 14, 420, 40), align: Align.Left),
        gathered = Bar("gold", Place.TopLeft(20, 68, 520, 32)),
        (countReward = new(OnClickBox)).At(Place.MiddleRight(24, 4, 88, 88)));

    protected override void SetChallengeInfo()
    {
        if (ArenaTeamRankTBL.GetData().RowOfRank(Arena.myTeamArenaInfo.rankNo) is not { } row) return;
        icon.Sprite = Icons.Of(row.RewardItemType[0], row.RewardItemID[0]);
        rate.Text = Say(Texts.AMinute, row.RewardItemCount[0]);
        gathered.SetProgress(Arena.myTeamArenaInfo.point, DefaultDataTBL.GetData(DefaultData.t_arena_rank_reward_max_value));
        countReward.SetBox(Arena.IsTeamReward(), isTaken: false, "");
    }

    /// <summary>Whatever has gathered can be taken, however little.</summary>
    void OnClickBox()
    {
        if (!Arena.bButtonPause) Arena.TeamArenaPlayReward(_ => SetChallengeInfo());
    }
}
