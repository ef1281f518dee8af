/*
 * Builds the wheel's screen and wires its buttons; the values are filled in later by OnReveal in
 * the other half of the class. The draw buttons lead to Draw, the claim button and the marks on
 * the gauge to Receive, and the ranking button opens a popup that reads the list last fetched by
 * Tick. GachaLeader is the small card used for each of the top three.
 */
namespace Nivra.Game;

public sealed partial class EventGachaUI
{
    readonly Wheel wheel = new();
    /// <summary>
    /// Matched by position with the first entries of the ranking list, so the list's order decides
    /// who stands where.
    /// </summary>
    readonly GachaLeader[] leaders = [new(), new(), new()];
    readonly UI_GoodsInfo tickets = new();
    /// <summary>
    /// Cells are 184 wide without a gap, and each half bar in them is 92, so the bars of neighbours
    /// touch and read as one gauge.
    /// </summary>
    Grid<Milestone, EventGachaRewardCell> milestones = null!;
    Label titleText = null!, countText = null!;
    UI_PriceButton once = null!, ten = null!;
    UI_Button receiveBtn = null!;
    Scenery ground = null!;

    /// <summary>Takes every touch while the wheel turns.</summary>
    Button spin = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, this, scene: "places/festival", parts: [
            RemainTime(Place.TopMiddle(0, 0, 360, 36), hasCaption: true),
            tickets.At(Place.TopRight(16, -64, 136, 48)),
            Row(Place.Top(112, down: 44), gap: 8, parts: [.. leaders.Select(leader => leader.Node)]),
            Shine(Place.At(0, 80, 560, 560), Style.Gold),
            wheel.At(Place.At(0, 80, Wheel.Size, Wheel.Size)),
            new UI_RoundButton("buttons/help", Texts.Rates, OnClickRateIcon)
                .At(Place.TopLeft(24, 176, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, () => GlobalUI.Get<EventGachaInfoPopup>().Apply())
                .At(Place.TopRight(24, 176, UI_RoundButton.Width, UI_RoundButton.Height)),
            Panel(Place.Bottom(248, up: 132, side: 16),
                countText = Strong("", Place.TopLeft(24, 14, 400, 56), align: Align.Left),
                receiveBtn = Button(Texts.Claim, Verb.Claim, Place.TopRight(16, 12, 180, 60), Receive)
                    .WhenGrey(Texts.NothingToClaim),
                milestones = new Grid<Milestone, EventGachaRewardCell>(Axes.Horizontal) { CellSize = new(184, 0), Gap = new(0) }
                    .At(Place.Fill(8, 80, 8, 12))),
            Picture("panels/bottom_bar", Place.Bottom(120)),
            once = new UI_PriceButton(Texts.DrawOnce, Look.Secondary, () => Draw(1)).At(Place.BottomLeft(24, 12, 324, 92)),
            ten = new UI_PriceButton(Texts.DrawTen, Look.Gold, () => Draw(10)).At(Place.BottomRight(24, 12, 324, 92))]),
            spin = Pressable(Place.Fill(), () => wheel.Rest()));
        // Hidden until Spin shows it. It is added after the page so that it covers all of it, and
        // a touch on it calls wheel.Rest.
        spin.Node.Hide();
        // Page creates the scenery itself, so it has to be looked up once the page hangs below
        // root. OnReveal needs it to set the event's own background.
        ground = root.GetBelow<Scenery>()!;
        // The index is ignored: a claim names only the event, so touching a due mark does the same
        // as the claim button.
        milestones.Chosen = _ => Receive();
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.GACHA);
}

/// <summary>One of the three who turned the wheel most.</summary>
sealed class GachaLeader : Component
{
    readonly RankMark rank = new();
    readonly ContentsUserInfo userInfo = new();
    readonly Label name, count;

    public GachaLeader()
    {
        Node.Place = Place.At(0, 0, 224, 112);
        Node.Add(
            Picture("panels/dark_panel", Place.Fill()),
            name = Text("", Place.Top(28, down: 6, side: 12), Style.Small, Align.Left),
            userInfo.At(Place.BottomLeft(10, 10, 66, 66)),
            count = Strong("", Place.BottomLeft(88, 22, 80, 36), align: Align.Left, color: Style.Gold),
            rank.At(Place.BottomRight(10, 18, 40, 44)));
    }

    /// <summary>
    /// Null hides the card. That happens while no ranking has been fetched, and when fewer players
    /// than cards are ranked.
    /// </summary>
    public void Show(Rank? who)
    {
        Node.On = who != null;
        if (who == null) return;
        rank.Rank = who.rank;
        var user = who.userInfo;
        userInfo.SetUser(user.userID, user.profileCardID, user.profileframeID, user.userLevel);
        (name.Text, count.Text) = (user.userName, Say(Texts.DrawCount, who.count));
    }
}
