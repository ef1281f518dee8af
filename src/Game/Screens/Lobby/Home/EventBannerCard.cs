/*
 * Builds an event's banner once, in the constructor, and afterwards rewrites only its time left.
 * BannerController calls Refresh after each Apply, and Update calls it when the minute has
 * changed. A press opens the event's page with the same Data that the card was made from.
 */
namespace Nivra.Game;

/// <summary>A running event: what it is, how long it lasts, and whether something waits there.</summary>
sealed class EventBannerCard : Component, IUpdate
{
    readonly Label m_RemainTimeText;
    readonly Node clock;
    int minute;

    public EventBannerCard(EventMainData data)
    {
        Data = data;
        // Somebody stands in the right third.
        m_RemainTimeText = Count(Place.BottomLeft(38, 12, 152, 26), 18, Align.Left);
        m_RemainTimeText.Color = Style.Gold;
        var name = Count(Place.TopLeft(16, 8, 150, 54), 22, Align.Left);
        (name.Text, name.Wrap, name.Leading) = (StringTBL.GetData(data.m_RefData.m_NameId), true, .8f);
        Node.Add(Pressable(Place.Fill(), Open,
            Carousel.Ground($"event_banner_{data.m_RefData.m_Index}").Add(Shadow(64)),
            Picture("panels/picture_rim", Place.Fill()),
            name, clock = Picture("marks/time", Place.BottomLeft(14, 15, 20, 20), Fit.Contain), m_RemainTimeText,
            new IssueMark(() => EventManager.I.CheckIssue(data)).At(Place.TopRight(0, 0, 24, 24))));
    }

    public EventMainData Data { get; }

    public void Refresh()
    {
        var left = Data.m_RemainTimer.REMAIN_TIME;
        // Whole minutes, cut off: 119 seconds give 1 and 59 give 0, so Update rewrites the text
        // once a minute and not every second.
        minute = left / 60;
        // From NoEnd upwards there is nothing to count down, so clock and text both go.
        clock.On = left < TimeLeft.NoEnd;
        m_RemainTimeText.Text = clock.On ? UIUtil.GetTimeMin(left) : "";
    }

    public void Update()
    {
        if (Data.m_RemainTimer.REMAIN_TIME / 60 != minute) Refresh();
    }

    void Open()
    {
        World.Platform.Note("MAIN_EVENT_BANNER");
        GlobalUI.Get<EventMainUI>().Apply(Data);
    }
}
