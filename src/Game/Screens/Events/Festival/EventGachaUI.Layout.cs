namespace Nivra.Game;

public sealed partial class EventGachaUI
{
    /// <summary>On the picture of the wheel, clockwise from the top, and which of them is golden.</summary>
    const int Fields = 10, Golden = 8;

    readonly WheelPrize[] prizes = [.. Enumerable.Range(0, Fields).Select(field => new WheelPrize((field + .5f) / Fields))];
    readonly GachaLeader[] leaders = [new(), new(), new()];
    readonly UI_GoodsInfo tickets = new();
    Grid<Milestone, EventGachaRewardCell> milestones = null!;
    Label titleText = null!, countText = null!;
    UI_PriceButton once = null!, ten = null!;
    UI_Button receiveBtn = null!;
    Scenery ground = null!;

    protected override void Layout(Node root)
    {
        var wheel = Picture("places/festival_wheel", Place.At(0, 80, 440, 440));
        wheel.Node.Attach(new Turning());
        foreach (var prize in prizes) wheel.Node.Add(prize);
        root.Add(Page(out titleText, this, scene: "places/festival", parts: [
            RemainTime(Place.TopMiddle(0, 0, 360, 36), hasCaption: true),
            tickets.At(Place.TopRight(16, -64, 136, 48)),
            Row(Place.Top(112, down: 44), gap: 8, parts: [.. leaders.Select(leader => leader.Node)]),
            Shine(Place.At(0, 80, 560, 560), Style.Gold),
            wheel,
            Picture("panels/wheel_hand", Place.At(0, 294, 88, 104)),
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
            ten = new UI_PriceButton(Texts.DrawTen, Look.Gold, () => Draw(10)).At(Place.BottomRight(24, 12, 324, 92))]));
        ground = root.GetBelow<Scenery>()!;
        milestones.Chosen = _ => Receive();
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.GACHA);
}

/// <summary>A prize on its field of the wheel.</summary>
sealed class WheelPrize : Component
{
    const float Way = 124;

    readonly Image icon;
    readonly Label count;

    /// <param name="turn">How far its field is from the top, clockwise; 1 is once around.</param>
    public WheelPrize(float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * MathF.Tau);
        Node.Place = Place.At(Way * sine, Way * cosine, 68, 68);
        Node.Rotation = -360 * turn;
        Node.Add(icon = Picture("", Place.Fill(), Fit.Contain), count = Count(Place.Bottom(24, up: -6, side: -8),
            align: Align.Middle));
    }

    public void Show(DropItem_Info prize)
    {
        icon.Sprite = Icons.Of(prize.eType, prize.nID);
        count.Text = prize.nCount > 1 ? UIUtil.GetValueToString(prize.nCount) : "";
    }
}

/// <summary>One of the three who turned the wheel most.</summary>
sealed class GachaLeader : Component
{
    readonly RankMark rank = new();
    readonly ContentsUserInfo userInfo = new();
    readonly Label level, name, count;

    public GachaLeader()
    {
        Node.Place = Place.At(0, 0, 224, 112);
        Node.Add(
            Picture("panels/dark_panel", Place.Fill()),
            userInfo.At(Place.TopLeft(8, 8, 72, 72)),
            level = Text("", Place.TopLeft(8, 80, 72, 24), Style.Small, color: Style.Faint),
            name = Text("", Place.TopLeft(84, 8, 136, 52), Style.Small, Align.Left, wrap: true),
            count = Strong("", Place.TopLeft(84, 68, 88, 32), align: Align.Left, color: Style.Gold),
            rank.At(Place.TopRight(8, 62, 40, 44)));
        name.Shrink = true;
    }

    public void Show(Rank? who)
    {
        Node.On = who != null;
        if (who == null) return;
        rank.Rank = who.rank;
        var user = who.userInfo;
        userInfo.SetUser(user.userID, user.profileCardID, user.profileframeID, user.userLevel, showLevel: false);
        (level.Text, name.Text, count.Text) = ($"Lv.{user.userLevel}", user.userName, Say(Texts.DrawCount, who.count));
    }
}
