namespace Nivra.Game;

public sealed partial class PlayerInfoUI
{
    /// <summary>Height of the page below her.</summary>
    public const float Foot = 412;

    readonly Live2DModel model = new(Place.Fill(0, 24, 0, -24));
    readonly CharacterTouchDialogue dialogue = new();
    readonly NamePlate plate = new();
    readonly PlayerInfoGrowUI GrowUI = new();
    readonly PlayerInfoEquipUI EquipUI = new();
    readonly PlayerInfoAffectionUI affectionUI = new();
    readonly Particles fxLevelup = new(Bursts.Stars(14, 420, 40)), fxLevelups = new(Bursts.Stars(44, 640, 56));
    Node LeftCard = null!, RightCard = null!, DefaultGroup = null!;
    Tabs botMenu = null!;
    UI_RoundButton reset = null!;

    protected override void Layout(Node root)
    {
        var shade = new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.95f) }.At(Place.Bottom(360, up: Foot - 40));
        shade.Node.Touchable = false;
        root.Add(model.At(Place.Fill()), shade, dialogue,
            new Ways(Leave),
            DefaultGroup = Group(Place.Fill(),
                LeftCard = IconButton("buttons/arrow_left", Place.MiddleLeft(8, 180, 64, 64), () => OnNextCard(false)),
                RightCard = IconButton("buttons/arrow_right", Place.MiddleRight(8, 180, 64, 64), () => OnNextCard(true)),
                Column(Place.TopRight(8, 88, UI_RoundButton.Width, 400), parts: [
                    new UI_RoundButton("menu/achievements", Texts.Stats, OpenDetailPopup),
                    new UI_RoundButton("menu/chat", Texts.Rating, OnClickCardAssessmentInfo),
                    reset = new UI_RoundButton("menu/exchange", Texts.Reset, GrowUI.onClickLevelReset)]),
                plate.At(Place.Bottom(112, up: Foot + 76, side: 16))),
            botMenu = Tabs(Place.Bottom(64, up: Foot, side: 8), OnClick_BotMenu, Texts.Grow, Texts.Equipment, Texts.Affection),
            new Box { Color = Style.Night }.At(Place.Bottom(Foot)),
            Panel(Place.Bottom(Foot, side: 8) with { Position = new(0, 4) }, GrowUI.At(Page), EquipUI.At(Page),
                affectionUI.At(Page)),
            fxLevelup.At(Place.At(0, 160, 200, 200)), fxLevelups.At(Place.At(0, 160, 240, 240)),
            GrowUI.UpgradePopup);
        fxLevelup.Node.Hide();
        fxLevelups.Node.Hide();
        model.oncharactertouch = OnAffectionTouchEvent;
        model.NextCard = OnNextCard;
    }

    static Place Page => Place.Fill(16, 12, 16, 12);

    // What the tutorial points at.
    public Node TutoCardActiveRect => GrowUI.ActiveButton;
    public Node TutoAffectionRect => botMenu.Of((int)InfoMenu.Affection);
    public Node TutoStoryRect => affectionUI.StoryButton;
}
