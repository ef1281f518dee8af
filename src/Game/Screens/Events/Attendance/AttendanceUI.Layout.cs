/*
 * Builds the screen from its boards: a row of tabs above, all pages laid over one another in the
 * same place, and one shared button below. A tab's place in the row is also its page's place in
 * the array, and Turn uses it to switch on that page alone. OnReveal then dresses the button from
 * the page's Offer.
 */
namespace Nivra.Game;

public sealed partial class AttendanceUI
{
    /// <summary>
    /// Events of the two calendars. The number also names the picture, as in attendance_image_9100.
    /// </summary>
    const int WelcomeCalendar = 9100, DailyCalendar = 9200;

    AttendancePage[] pages = [];
    Grid<AttendancePage, AttendanceTabCell> tabs = null!;
    UI_Button recevieBtn = null!;

    protected override void Layout(Node root)
    {
        // The order is fixed by the tabs' names, which run on from Texts.AttendanceTabs: place 0
        // takes text 113256, place 1 takes 113257. A page put in between shifts the names of all
        // that follow.
        pages =
        [
            new AttendanceCalendar(WelcomeCalendar, AttendanceType.Summon_2000, Taken, "menu/events", Texts.AttendanceTabs),
            new AttendanceCalendar(DailyCalendar, AttendanceType.Nomal, Taken, "menu/attendance", Texts.AttendanceTabs + 1),
            .. Enumerable.Range(1, MissionPassTBL.MissionPassCount).Select(number => new MissionPassPage(number, Taken)),
            new PatronPage(Taken), new RandomBoxPage(Taken),
        ];
        // The button looks up page when it is pressed, not when it is built, so it serves
        // whichever board was turned to last.
        root.Add(Page(Texts.Attendance, this, parts: [
            tabs = new Grid<AttendancePage, AttendanceTabCell>(Axes.Horizontal)
            {
                CellSize = new(112, 104), Gap = new(4), Before = 8, After = 8, Chosen = Turn,
            }.At(Place.Top(112)),
            Group(Place.Fill(left: 16, top: 116, right: 16, bottom: 124), [.. pages.Select(page => page.At(Place.Fill()).Node)]),
            Picture("panels/bottom_bar", Place.Bottom(116)),
            recevieBtn = Button("", Verb.Claim, Place.BottomMiddle(0, 14, 400, 80), () => page.Receive())
                .WhenGrey(Texts.NothingToClaim)]));
        tabs.Show(pages);
    }
}

/// <summary>The way to a board.</summary>
sealed class AttendanceTabCell : Cell<AttendancePage>
{
    readonly Image bgImage, icon;
    readonly Label titleText;
    readonly Node issueObj;

    public AttendanceTabCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        bgImage = Picture("", Place.Fill()),
        icon = Picture("", Place.TopMiddle(0, 8, 60, 60), Fit.Contain),
        titleText = Text("", Place.Bottom(28, up: 8, side: 4), Label.Smallest),
        issueObj = Badge(Place.TopRight(-2, -2, 30, 30))));

    public override void Show(AttendancePage page)
    {
        (bgImage.Sprite, icon.Sprite) = (Selected ? "panels/list_row_selected" : "panels/list_row", page.Icon);
        titleText.Text = StringTBL.GetData(Texts.AttendanceTabs + Index);
        // Follows Waits and not Active, so a calendar that has only an advert to offer carries no
        // badge.
        issueObj.On = page.Offer.Waits;
    }
}
