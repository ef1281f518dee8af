/*
 * Shows how a won page went: stars, rewards, and the ways back to the list or the lobby. It is
 * built hidden along with the scene, and the scene hands Show to the request that reports the win,
 * to be called with the stars earned and the items given. The number of stars held before is kept
 * from the start, as it decides what is said when there are no items.
 */
namespace Nivra.Game;

/// <summary>A page is done: its stars, and what it brought.</summary>
sealed class MiniGameResult : Component
{
    readonly Image[] stars = new Image[3];
    readonly RewardRow rewards = new(4);
    readonly Label noReward;
    readonly int before;

    /// <param name="before">The stars that the page had already.</param>
    public MiniGameResult(string page, int before, Action back, Action home)
    {
        this.before = before;
        var row = Group(Place.Top(136, down: 8));
        for (var i = 0; i < stars.Length; i++)
        {
            var at = Place.At((i - 1) * 136, i == 1 ? 12 : -4, 124, 124);
            // The gold star lies over a dull one at the same place, which stays in view when the
            // gold one is off.
            row.Add(Picture("cards/star_off", at), stars[i] = Picture("cards/star_gold", at));
        }
        Node.Place = Place.Fill();
        Node.Add(Popup(Texts.PageDone, 600, 560, close: null,
            row,
            Text(page, Place.Top(40, down: 152), Style.Large),
            Panel(Place.Top(160, down: 204),
                rewards.At(Place.Fill()),
                noReward = Text("", Place.Fill(24, 0, 24, 0), color: Style.Faint)),
            Button(Texts.Lobby, Look.Plain, Place.BottomLeft(0, 0, 264, Style.ButtonHeight), home),
            Button(Texts.ToSketchbook, Look.Primary, Place.BottomRight(0, 0, 264, Style.ButtonHeight), back)).Decides());
        Node.Hide();
    }

    public void Show(int earned, List<DropItem_Info> items)
    {
        Node.Show();
        rewards.Show(items);
        // Without items, going from 1 star to 2 says NewStarCounts, while 2 after 2 says
        // HadRewards.
        noReward.Text = items.Count > 0 ? "" : Say(earned > before ? Texts.NewStarCounts : Texts.HadRewards);
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Node.On = i < earned;
            stars[i].Node.Scale = Vector2.Zero;
            // The stars pop up one after another, at .25, .45 and .65 seconds.
            stars[i].Node.ScaleTo(1, .4).Ease(Ease.OutBack).Delay(.25 + .2 * i);
        }
    }
}
