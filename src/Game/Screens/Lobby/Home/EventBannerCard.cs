namespace Nivra.Game;

/// <summary>A running event: what it is, how long it lasts, and whether something waits there.</summary>
sealed class EventBannerCard : Component, IUpdate
{
    readonly Label m_RemainTimeText;
    readonly Node issueObj;
    int minute;

    public EventBannerCard(EventMainData data)
    {
        Data = data;
        m_RemainTimeText = Count(Place.Bottom(24, up: 8, side: 16), align: Align.BottomLeft);
        var name = Heading(StringTBL.GetData(data.m_RefData.m_NameId), Place.BottomLeft(16, 30, 180, 32));
        (name.Align, name.Size) = (Align.Left, Style.Body);
        var picture = Group(Place.Fill(), Picture($"event_banner_{data.m_RefData.m_Index}", Place.Fill(), Fit.Cover));
        picture.Attach(new Mask("masks/banner"));
        Node.Add(Pressable(Place.Fill(), Open,
            picture, Picture("panels/picture_rim", Place.Fill()),
            name, m_RemainTimeText, issueObj = Badge(Place.TopRight(2, 2, 28, 28))));
    }

    public EventMainData Data { get; }

    public void Refresh()
    {
        var left = Data.m_RemainTimer.REMAIN_TIME;
        minute = left / 60;
        m_RemainTimeText.Text = left < TimeLeft.NoEnd ? UIUtil.GetTimeMin(left) : "";
        issueObj.On = EventManager.I.CheckIssue(Data);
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
