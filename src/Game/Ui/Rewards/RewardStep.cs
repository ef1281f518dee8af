/*
 * Stacks a shine, the reward, a taken mark and a press area, and Show switches them by the state
 * its caller passes in.
 */
namespace Nivra.Game;

/// <summary>A reward on the bar: explains itself, or waits to be taken.</summary>
sealed class RewardStep : Component
{
    readonly UI_ItemInfo reward = new();
    readonly Node shine, dot, taken;
    readonly Label needed;

    /// <summary>
    /// Due lies over the reward, so a press takes it while Due is on and reaches the reward itself
    /// while it is off.
    /// </summary>
    public RewardStep(Action take) => Node.Add(
        shine = Shine(Place.At(0, 0, 190, 190), Style.Gold),
        reward.At(Place.At(0, 0, 112, 112)),
        taken = Group(Place.Fill(), new Box { Color = Style.Shade.Fade(.55f), Radius = 14 }.At(Place.Fill(2, 2, 2, 2)),
            Picture("marks/done", Place.At(0, 0, 56, 56), Fit.Contain)),
        Due = Pressable(Place.Fill(), take, dot = Badge(Place.TopRight(-8, -8, 28, 28))),
        needed = Count(Place.Bottom(28, up: -32), align: Align.Middle));

    /// <summary>What pays, as long as the reward waits.</summary>
    public Node Due { get; }

    /// <summary>
    /// The two flags are independent here: the caller decides that a taken reward is no longer due.
    /// </summary>
    public void Show(DropItem_Info item, int at, bool isTaken, bool isDue)
    {
        reward.SetUp(item);
        reward.Scale = .75f;
        needed.Text = $"{at}";
        (taken.On, Due.On, shine.On) = (isTaken, isDue, isDue);
        dot.On = isDue;
    }
}
