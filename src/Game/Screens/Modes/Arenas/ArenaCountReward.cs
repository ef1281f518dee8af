namespace Nivra.Game;

/// <summary>A chest on the way: waits for enough duels, then for the player.</summary>
sealed class ArenaCountReward : Component
{
    readonly Node light, issue, taken;
    readonly Image chest;
    readonly Label count;

    public ArenaCountReward(Action press) => Node.Add(
        light = Shine(Place.At(0, 0, 150, 150), Style.Gold),
        Pressable(Place.Fill(), press, chest = Picture("", Place.Fill(4, 4, 4, 4), Fit.Contain),
            taken = Picture("marks/done", Place.At(0, 0, 40, 40), Fit.Contain), issue = Badge(Place.TopRight(-2, -2, 28, 28))),
        count = Count(Place.Bottom(28, up: -22), align: Align.Middle));

    public void SetBox(bool isDue, bool isTaken, string reachedBy)
    {
        (light.On, issue.On, taken.On) = (isDue, isDue, isTaken);
        chest.Sprite = isTaken ? "items/chest_gold_open" : "items/chest_gold";
        chest.Color = isTaken ? Color.Gray : Color.White;
        count.Text = reachedBy;
    }
}
