/*
 * Builds the lobby's tree and keeps the nodes that change later. Layout has to run before ShowNews
 * or SetServerMaintenance, since both reach into the fields that it fills. Buttons get their press
 * handlers and the checks for their red dots here, while ShowNews decides what is shown, locked or
 * hidden. Column, strip and foot are placed by Foot and the heights in Style, so a change there
 * moves them together.
 */
namespace Nivra.Game;

public sealed partial class MainSceneUI
{
    /// <summary>Height of what lies between the heroine and the menu.</summary>
    const float Foot = 276;

    readonly LobbyGround ground = new();
    UI_RoundButton dailyTalkBtn = null!, firstBuy = null!;
    /// <summary>
    /// Layout's place for it holds until ShowNews, which takes 256 from its left while banners
    /// show: their width of 244 and a gap of 12.
    /// </summary>
    GuideMissionButton guideMissionButton = null!;
    JourneyButton journey = null!;
    IdleRewardButton idle = null!;
    HotDealButton hotDealBtn = null!;
    BannerController banners = null!;
    Node ways = null!, strip = null!, ServerMaintenance = null!;
    Label ServerMaintenanceMsg = null!;

    protected override void Layout(Node root)
    {
        // It is 276 + 160 = 436 high, and so begins above the foot and grows darker downwards.
        var shade = new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.85f) }
            .At(Place.Bottom(Foot + 160, up: Style.Menu));
        // It lies over the ground, where the character answers to a touch, so it must let touches
        // through.
        shade.Node.Touchable = false;
        root.Add(ground, shade, ground.Dialogue,
            ways = Group(Place.Fill(top: Style.TopBar),
                Column(Place.TopLeft(12, 16, UI_RoundButton.Width, 640), parts: [
                    new UI_RoundButton("menu/missions", Texts.Missions, onClickMissionUI).Marked(MissionWaits),
                    new UI_RoundButton("menu/mail", Texts.Mail, onClickMail).Marked(LetterWaits),
                    new UI_RoundButton("menu/attendance", Texts.Attendance, onClickAttendanceUI)
                        .Marked(() => EventManager.I.isAttendanceIssue),
                    dailyTalkBtn = new UI_RoundButton("menu/chat", Texts.DailyTalk, StartDailyDailogue).Marked(TalkWaits)]),
                Column(Place.TopRight(12, 16, UI_RoundButton.Width, 640), parts: [
                    new UI_RoundButton("menu/shop", Texts.Shop, OnClickCashShop).Marked(ParcelWaits),
                    new UI_RoundButton("menu/exchange", Texts.Exchange, onClickExchangeShop)
                        .Marked(() => TradeShopManager.I.isIssue),
                    firstBuy = new UI_RoundButton("menu/gift", Texts.FirstGift, onClickFirstBuyBenefit)
                        .Marked(PackageManager.I.HasPaid),
                    hotDealBtn = new HotDealButton(onClickHotdeal)])),
            strip = new BannerUI().At(Place.BottomRight(16, Style.Menu + Foot + Style.Unit, 240, 92)),
            Group(Place.Bottom(Foot, up: Style.Menu, side: 16),
                banners = new BannerController().At(Place.TopLeft(0, 0, 244, 116)),
                guideMissionButton = new GuideMissionButton(onClickGuide).At(Place.Top(100)),
                idle = new IdleRewardButton(onClickAccumulatedPopup).At(Place.BottomLeft(4, 16, 152, 136)),
                journey = new JourneyButton(onClickStage).At(Place.BottomRight(0, 16, 496, 136))),
            ServerMaintenance = Group(Place.Top(64, down: Style.TopBar),
                Picture("panels/band", Place.Fill()),
                ServerMaintenanceMsg = Text("", Place.Fill(48, 4, 48, 4), color: Style.Gold)));
        // Stays hidden until SetServerMaintenance shows it, which also moves the ways down by its
        // height.
        ServerMaintenance.Hide();
    }

    // What the tutorial points at.
    public Node TutoMainStageRect => journey;
    public Node TutoGuideMissionRect => guideMissionButton.Whole;
    /// <summary>
    /// Read it when it is needed and don't keep it: the button behind it changes with the mission's
    /// state.
    /// </summary>
    public Node TutoGuideShortCutRect => guideMissionButton.Way;
}
