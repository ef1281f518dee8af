namespace Nivra.Game;

/// <summary>The stars that can be won in a place, and what they earn.</summary>
/// <param name="Stars">Won so far.</param>
/// <param name="IsTaken">Whether a reward, counted from 0, is the player's already.</param>
/// <param name="Claim">Asks for a reward, counted from 1.</param>
/// <param name="Forget">A stage's new stars have been seen.</param>
sealed record StarGoals(
    int Stages, DropItem_Info[] Rewards, int Stars, Func<int, bool> IsTaken, Action<int, Action<bool>> Claim, Action<int> Forget)
{
    public static StarGoals? Of(STAGE_DIFFICULTY_TYPE difficulty, ThemaReferenceData? theme, int stages) =>
        theme == null ? null : new(
            stages, theme.dropItems, StageManager.I.GetThemaStar(difficulty, theme.ThemaNo),
            reward => StageManager.I.GetThemaRewardInfo(difficulty, theme.ReferenceID) is { } info && info.IsReward[reward],
            (reward, done) =>
            {
                if (difficulty == STAGE_DIFFICULTY_TYPE.NORMAL) NetManager.SetThemaReward(theme.ReferenceID, reward, done);
                else NetManager.SetStageHardThemaReward(theme.ReferenceID, done);
            },
            stage => StageManager.I.RemoveGetFxStarInfo(difficulty, stage));
}
