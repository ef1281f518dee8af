/*
 * Adds the reward that a rank earns over time to the shared arena page. SetChallengeInfo compares
 * what has gathered with the most that can gather, and runs again once the server has answered a
 * click on the chest.
 */
using static Nivra.Game.ArenaCountReward;

namespace Nivra.Game;

/// <summary>Three decks against three of another player, for his rank. Whoever holds one gathers a reward meanwhile.</summary>
public sealed class ArenaUI_3vs3() : ArenaScreen(eArenaType.team)
{
    ArenaCountReward countReward = null!;
    UI_ProgressBar gathered = null!;
    Label rate = null!;
    ThingPicture earned = null!;

    protected override Node Rewards() => Group(Place.Fill(),
        Text(Texts.RankEarns, Place.TopLeft(24, 16, 280, 40), align: Align.Left),
        earned = new ThingPicture().At(Place.TopLeft(408, 14, 44, 44)),
        rate = Strong("", Place.TopLeft(452, 16, 92, 40), align: Align.Right, color: Style.Gold),
        gathered = Bar("gold", Place.TopLeft(24, 68, 520, 36)),
        (countReward = new(OnClickBox)).At(Place.MiddleRight(28, 4, 88, 88)));

    protected override void SetChallengeInfo()
    {
        var rows = ArenaTeamRankTBL.GetData();
        // A rank without a row in the table leaves the reward as it was last drawn.
        if (rows.RowOfRank(Arena.myTeamArenaInfo.rankNo) is not { } row) return;
        // Here point holds the gathered reward and not a score, which is why the page hides the
        // points figure for this arena.
        var (now, most) = (Arena.myTeamArenaInfo.point, DefaultDataTBL.GetData(DefaultData.t_arena_rank_reward_max_value));
        // The picture comes from the first row, the amount from the row of the player's own rank.
        earned.Thing = new(rows[0].RewardItemType[0], rows[0].RewardItemID[0]);
        rate.Text = $"{row.RewardItemCount[0]} / m";
        gathered.SetProgress(now, most);
        gathered.Text = $"{now} / {most}";
        countReward.SetBox(Arena.IsTeamReward() ? eStatus.on : eStatus.before);
    }

    /// <summary>Whatever has gathered can be taken, however little.</summary>
    void OnClickBox()
    {
        if (!Arena.bButtonPause) Arena.TeamArenaPlayReward(_ => SetChallengeInfo());
    }
}
