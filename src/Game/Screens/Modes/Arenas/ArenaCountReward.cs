/*
 * Draws a chest with a caption and changes its look by status. SetBox sets light, badge, tick,
 * ground and chest together, so no trace of an earlier status remains; the press action is fixed
 * at construction and runs without a look at the status.
 */
namespace Nivra.Game;

/// <summary>A chest on the way: waits for enough duels, then for the player.</summary>
sealed class ArenaCountReward : Component
{
    /// <summary>
    /// The numbers are part of sprite names: on, being 1, uses stage_star_rewards_bg_1.
    /// </summary>
    public enum eStatus { before, on, after }

    readonly Node light, issue, taken;
    readonly Image ground, chest;
    readonly Label count;

    public ArenaCountReward(Action press) => Node.Add(
        light = Shine(Place.At(0, 0, 150, 150), Style.Gold),
        Pressable(Place.Fill(), press,
            ground = Picture("", Place.Fill()),
            chest = Picture("", Place.Fill(4, 4, 4, 4), Fit.Contain),
            taken = Picture("marks/done", Place.At(0, 0, 40, 40), Fit.Contain),
            issue = Badge(Place.TopRight(-4, -6, 24, 24))),
        count = Count(Place.Bottom(28, up: -28), align: Align.Middle));

    public void SetBox(eStatus status, string reachedBy = "")
    {
        light.On = issue.On = status == eStatus.on;
        taken.On = status == eStatus.after;
        ground.Sprite = Memo.Of("stage_star_rewards_bg_{0}", (int)status);
        (chest.Sprite, chest.Color) = taken.On ? ("items/chest_gold_open", Color.Gray) : ("items/chest_gold", Color.White);
        count.Text = reachedBy;
    }
}
