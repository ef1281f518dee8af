/*
 * Shows an event's daily presents as a calendar and claims those that are due. Show turns the
 * event's state into one AttendanceDay per row of the table, and AttendanceDayCell draws it.
 * Touching a ready day and pressing the screen's button both end in Receive, which asks the server
 * for the present, after an advert if the second one is meant. The refresh callback goes along
 * with that request and has the page shown again.
 */
namespace Nivra.Game;

/// <summary>A present for each day on which the player comes, and now and then a second one for an advert.</summary>
sealed class AttendanceCalendar : AttendancePage
{
    /// <summary>States of the second present.</summary>
    const int Waiting = 1, Taken = 2;

    readonly int subEvent;
    readonly AttendanceType type;
    readonly Grid<AttendanceDay, AttendanceDayCell> attendanceGridView;

    /// <param name="name">
    /// Written on its banner. A festival's calendar has neither: its keeper stands on the festival's own ground.
    /// </param>
    public AttendanceCalendar(int subEvent, AttendanceType type, Action<bool> refresh, string icon = "", int name = 0)
        : base(icon, refresh)
    {
        (this.subEvent, this.type) = (subEvent, type);
        // The length of the calendar sets its grid: 7 days stand in 4 columns, 14 in 5, and 28 in
        // 7 narrow ones.
        var days = AttendanceTBL.GetTypeList(type).Count;
        var (columns, cell, board) = days switch
        {
            <= 8 => (4, new Vector2(160, 176), Place.Bottom(384)),
            <= 15 => (5, new Vector2(126, 168), Place.Fill(top: 312)),
            _ => (7, new Vector2(90, 124), Place.Fill(top: 312)),
        };
        var picture = $"attendance_image_{subEvent}";
        Node.Add(name == 0 ? Picture(picture, Place.BottomRight(-16, 368, 560, 600)).Node : Banner(picture, name),
            Panel(board, attendanceGridView = Grid<AttendanceDay, AttendanceDayCell>(Place.Fill(8, 4, 8, 4), columns, cell)));
        // The touched place is dropped, because a claim names the event and not a day. Whichever
        // ready day is touched, the outcome is the same.
        attendanceGridView.Chosen = _ => Receive();
    }

    static Node Banner(string sprite, int name)
    {
        var title = Heading(name, Place.BottomLeft(32, 24, 340, 56));
        var banner = ShopPopup.Banner(Place.Top(300), out var picture, title);
        (picture.Sprite, title.Size, title.Align) = (sprite, 40, Align.Left);
        return banner;
    }

    /// <summary>
    /// Looked up anew at each use, so a changed state needs no handing over. Without one, the page
    /// reads as no days taken, nothing due and no second present.
    /// </summary>
    EventAttendanceData? State => EventManager.I.GetEventAttendanceData(subEvent);

    /// <summary>Days whose presents can be taken at once.</summary>
    int Due => State is not { m_RewardCount: > 0 and var count } ? 0
        : EventSubTBL.GetData(subEvent)?.m_TypeValue2 == 1 ? count
        : 1;

    public override void Show()
    {
        // With 3 days taken, 2 due and no second present, days 1 to 3 show as received, 4 and 5 as
        // ready, and the rest plain. With 3 taken, none due and the second present waiting, day 3
        // itself becomes the ready one for an advert.
        var (days, due, bonus) = (State?.m_DayCount ?? 0, Due, State?.m_State ?? 0);
        attendanceGridView.Show([.. AttendanceTBL.GetTypeList(type).Select(row => row.Day == days + due && bonus != 0
            ? new(row, Received: bonus == Taken, Ready: bonus == Waiting, ForAdvert: true)
            : new AttendanceDay(row, row.Day <= days, row.Day > days && row.Day <= days + due, ForAdvert: false))]);
    }

    /// <summary>
    /// Places count from zero, so after 3 days this leads to the fourth cell, the next to come.
    /// </summary>
    public override void Rewind() => attendanceGridView.GoTo(State?.m_DayCount ?? 0);

    /// <summary>
    /// The second present has its turn only when no ordinary one is due, and keeps it after being
    /// taken, which leaves the button grey.
    /// </summary>
    public override bool ForAdvert => State?.m_State > 0 && Due == 0;

    /// <summary>
    /// An advert never counts as waiting, so it lights the button but sets no badge on the button
    /// or the tab.
    /// </summary>
    public override (string Text, bool Active, bool Waits) Offer => ForAdvert
        ? (StringTBL.GetData(Texts.WatchAd), State?.m_State == Waiting, false)
        : (StringTBL.GetData(Texts.Claim), Due > 0, Due > 0);

    public override void Receive()
    {
        if (!Offer.Active) return;
        // The request is handed to the advert as its callback, not sent beside it.
        if (ForAdvert) World.Platform.ShowRewardedAd(() => NetManager.EventAttendanceBonus(subEvent, refresh));
        else NetManager.EventAttendanceReward(subEvent, refresh);
    }
}

/// <param name="ForAdvert">Its second present.</param>
sealed record AttendanceDay(AttendanceRefData Row, bool Received, bool Ready, bool ForAdvert);

sealed class AttendanceDayCell : Cell<AttendanceDay>
{
    readonly Image ground;
    readonly UI_ItemInfo item = new();
    readonly Label day;
    readonly Node done, advert;

    public AttendanceDayCell() => Node.Add(
        ground = Picture("", Place.Fill()),
        day = Text("", Place.Top(28, down: 6, side: 4), 18),
        item.At(Place.BottomMiddle(0, 8, 112, 112)),
        advert = Picture(Icons.Advert, Place.TopLeft(-2, 30, 36, 36), Fit.Contain),
        done = Picture("marks/done", Place.BottomMiddle(0, 18, 60, 60), Fit.Contain),
        Pressable(Place.Fill(), Press));

    public override void Show(AttendanceDay row)
    {
        // Leaves 12 across and 44 down for the edges and the day's text, then fits the item, 112
        // wide at full scale, into the smaller rest. A cell of 90 by 124 leaves 78, a scale of
        // about 0.7.
        var room = Math.Min(Node.Size.X - 12, Node.Size.Y - 44);
        item.Scale = room / 112;
        item.SetUp(row.ForAdvert ? row.Row.bonusRewardItem : row.Row.rewardItem);
        item.Node.Opacity = row.Received ? .4f : 1;
        day.Text = Say(Texts.Day, row.Row.Day);
        ground.Sprite = row.Ready ? "panels/list_row_selected" : row.Received ? "panels/list_row_disabled" : "panels/list_row";
        (done.On, advert.On) = (row.Received, row.ForAdvert);
    }

    void Press()
    {
        // Only a ready day can claim; any other explains its present.
        if (Item.Ready) Grid.Choose(Index);
        else ItemTips.Show(item, item.Info, held: false);
    }
}
