namespace Nivra.Game;

/// <summary>How long an event still runs, to the minute, on a dark plate. Nothing is seen of one that has no end.</summary>
public sealed class MinutesLeft : Component, IUpdate
{
    const int Over = -1, Endless = -2;

    readonly Label text = Text("", Place.Fill(16, 0, 16, 0), Style.Small, color: Style.Gold);
    readonly Func<CustomTimer?> timer;
    readonly bool hasCaption;
    readonly Node plate;
    int? shown;

    public MinutesLeft(Func<CustomTimer?> timer, bool hasCaption = false)
    {
        (this.timer, this.hasCaption) = (timer, hasCaption);
        Node.Add(plate = Group(Place.Fill(), new Box { Color = Style.Night.Fade(.8f), Radius = 18 }.At(Place.Fill()), text));
    }

    public void Update()
    {
        var left = timer()?.REMAIN_TIME ?? TimeLeft.NoEnd;
        var minute = left <= 0 ? Over : left >= TimeLeft.NoEnd ? Endless : left / 60;
        if (minute == shown) return;
        (shown, plate.On) = (minute, minute != Endless);
        text.Text = minute == Over ? Say(Texts.EventEnded)
            : hasCaption ? $"{Say(Texts.RemainingTime)} : {UIUtil.GetTimeMin(left)}"
            : UIUtil.GetTimeMin(left);
    }
}
