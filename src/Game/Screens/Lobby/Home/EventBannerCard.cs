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
        m_RemainTimeText = Count(Place.BottomLeft(16, 10, 124, 22), 18, Align.Left);
        m_RemainTimeText.Color = Style.Gold;
        // The right third belongs to the face in the picture.
        var name = Count(Place.TopLeft(16, 10, 120, 58), Style.Body, Align.Left);
        (name.Text, name.Wrap, name.Leading) = (StringTBL.GetData(data.m_RefData.m_NameId), true, .85f);
        var shade = Picture("shine/glow", Place.MiddleLeft(-150, 0, 400, 400));
        shade.Color = Style.Night;
        var picture = Group(Place.Fill(), Picture($"event_banner_{data.m_RefData.m_Index}", Place.Fill(), Fit.Cover), shade);
        picture.Attach(new Mask("masks/banner"));
        Node.Add(Pressable(Place.Fill(), Open,
            picture, Picture("panels/picture_rim", Place.Fill()),
            name, m_RemainTimeText, issueObj = Badge(Place.TopRight(0, 0, 24, 24))));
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
