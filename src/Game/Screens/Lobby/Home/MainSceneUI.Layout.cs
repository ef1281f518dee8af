namespace Nivra.Game;

public sealed partial class MainSceneUI
{
    /// <summary>Height of what lies between the heroine and the menu.</summary>
    const float Foot = 276;

    readonly LobbyGround ground = new();
    UI_RoundButton missions = null!, dailyTalkBtn = null!, mail = null!,
        attendance = null!, shop = null!, exchange = null!, firstBuy = null!;
    GuideMissionButton guideMissionButton = null!;
    JourneyButton journey = null!;
    IdleRewardButton idle = null!;
    HotDealButton hotDealBtn = null!;
    BannerController banners = null!;
    Node strip = null!, ServerMaintenance = null!;
    Label ServerMaintenanceMsg = null!;

    protected override void Layout(Node root)
    {
        var shade = new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.85f) }
            .At(Place.Bottom(Foot + 160, up: Style.Menu));
        shade.Node.Touchable = false;
        root.Add(ground, shade, ground.Dialogue,
            Column(Place.TopLeft(12, Style.TopBar + 16, UI_RoundButton.Width, 640), parts: [
                missions = new("menu/missions", Texts.Missions, onClickMissionUI),
                mail = new("menu/mail", Texts.Mail, onClickMail),
                attendance = new("menu/attendance", Texts.Attendance, onClickAttendanceUI),
                dailyTalkBtn = new("menu/chat", Texts.DailyTalk, StartDailyDailogue)]),
            Column(Place.TopRight(12, Style.TopBar + 16, UI_RoundButton.Width, 640), parts: [
                shop = new("menu/shop", Texts.Shop, OnClickCashShop),
                exchange = new("menu/exchange", Texts.Exchange, onClickExchangeShop),
                firstBuy = new("menu/gift", Texts.FirstGift, onClickFirstBuyBenefit),
                hotDealBtn = new HotDealButton(onClickHotdeal)]),
            strip = new BannerUI().At(Place.BottomRight(16, Style.Menu + Foot + Style.Unit, 240, 92)),
            Group(Place.Bottom(Foot, up: Style.Menu, side: 16),
                banners = new BannerController().At(Place.TopLeft(0, 0, 244, 116)),
                guideMissionButton = new GuideMissionButton(onClickGuide).At(Place.Top(100)),
                idle = new IdleRewardButton(onClickAccumulatedPopup).At(Place.BottomLeft(4, 16, 152, 136)),
                journey = new JourneyButton(onClickStage).At(Place.BottomRight(0, 16, 496, 136))),
            ServerMaintenance = Group(Place.Top(64, down: Style.TopBar),
                Picture("panels/toast", Place.Fill()),
                ServerMaintenanceMsg = Text("", Place.Fill(48, 4, 48, 4), color: Style.Gold)));
        ServerMaintenance.Hide();
    }

    // What the tutorial points at.
    public Node TutoMainStageRect => journey;
    public Node TutoGuideMissionRect => guideMissionButton.Whole;
    public Node TutoGuideShortCutRect => guideMissionButton.Way;
    public Node TutoTradeRect => exchange;
}
