namespace Nivra.Game;

public sealed partial class PlayerInfoUI
{
    /// <summary>Height of the page below her.</summary>
    public const float Foot = 412;

    static readonly ParticleStyle oneLevel = Bursts.Stars(14, 420, 40), someLevels = Bursts.Stars(32, 560, 48),
        tenLevels = Bursts.Stars(56, 720, 60);

    readonly Live2DModel model = new(Place.Fill(0, 24, 0, -24), bows: true);
    readonly CharacterTouchDialogue dialogue = new();
    readonly NamePlate plate = new();
    readonly PlayerInfoGrowUI GrowUI = new();
    readonly PlayerInfoEquipUI EquipUI = new();
    readonly PlayerInfoAffectionUI affectionUI = new();
    readonly Particles fxLevelup = new(oneLevel);
    readonly GameObjectPool levelupObjPool = Bursts.Pool(Bursts.Sparks(12)), addLevelupObjPool = Bursts.Pool(Bursts.Sparks(32));
    Node LeftCard = null!, RightCard = null!, DefaultGroup = null!, pages = null!;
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
                    reset = new UI_RoundButton("menu/exchange", Texts.Reset, GrowUI.onClickLevelReset)])),
            plate,
            botMenu = Tabs(Place.Bottom(64, up: Foot, side: 8), OnClick_BotMenu, Texts.Grow, Texts.Equipment, Texts.Affection),
            new Box { Color = Style.Night }.At(Place.Bottom(Foot)),
            Panel(Place.Bottom(Foot, side: 8) with { Position = new(0, 4) },
                pages = Group(Place.Fill(16, 12, 16, 12),
                    GrowUI.At(Place.Fill()), EquipUI.At(Place.Fill()), affectionUI.At(Place.Fill()))),
            Group(Place.At(0, 160, 200, 200),
                levelupObjPool.At(Place.Fill()), addLevelupObjPool.At(Place.Fill()), fxLevelup.At(Place.Fill())),
            GrowUI.UpgradePopup, GrowUI.commonPopup);
        fxLevelup.Node.Hide();
        model.oncharactertouch = OnAffectionTouchEvent;
        model.NextCard = OnNextCard;
    }

    // What the tutorial points at.
    public Node TutoCardActiveRect => GrowUI.ActiveButton;
    public Node TutoAffectionRect => botMenu.Of((int)InfoMenu.Affection);
    public Node TutoStoryRect => affectionUI.StoryButton;
}
