/*
 * Shows the time left of the first hot deal, which SetUp picks and Update follows, and hides when
 * there is none.
 */
namespace Nivra.Game;

/// <summary>An offer that runs out: its name is the time left.</summary>
sealed class HotDealButton : Component, IUpdate
{
    readonly UI_RoundButton button;
    CustomTimer? timer;
    int shown;

    public HotDealButton(Action press)
    {
        Node.Place = Place.At(0, 0, UI_RoundButton.Width, UI_RoundButton.Height);
        Node.Add(button = new UI_RoundButton("items/gift_box", "", press).At(Place.Fill()));
    }

    public void SetUp()
    {
        timer = PackageManager.I.GetHotDealList() is [var first, ..] ? first.endTimer : null;
        Node.On = timer != null;
        if (timer != null) button.Text = UIUtil.GetTimeEx(shown = timer.REMAIN_TIME);
    }

    public void Update()
    {
        // SetUp reads the list again, so once the first offer has left it, the next one's timer
        // takes over.
        if (timer != null && timer.REMAIN_TIME != shown) SetUp();
    }
}
