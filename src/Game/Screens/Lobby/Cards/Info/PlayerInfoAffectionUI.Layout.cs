namespace Nivra.Game;

public sealed partial class PlayerInfoAffectionUI
{
    readonly Entry gift, date, costume, story;
    readonly Label levelCurrentText, expExpectText, currentExpText, skinText, stateText, noGifts;
    readonly UI_ProgressBar expected, current;
    readonly Node lobby, giftObj, custumeObj;
    readonly Particles giftEffect = new(hearts);
    readonly Grid<DropItem_Info, GiftItemCell> giftListView;
    readonly Grid<SkinReferenceData, CostumeItem> custumeItems;
    readonly UI_Button giftButton, changeButton;

    public PlayerInfoAffectionUI()
    {
        var gauge = Place.Bottom(30, up: 2) with { Position = new(38, 2), Size = new(-76, 30) };
        Node.Add(
            Pressable(Place.Top(72), onClickAffectionInfo,
                Picture("marks/favourite", Place.MiddleLeft(0, 0, 64, 64), Fit.Contain),
                levelCurrentText = Strong("", Place.TopLeft(76, 0, 200, 36), Style.Body, Align.Left),
                expExpectText = Text("", Place.TopRight(4, 0, 200, 36), Style.Body, Align.Right, Style.Good),
                expected = Bar("green", gauge, text: false),
                current = new UI_ProgressBar("rose", withText: false, withGround: false).At(gauge),
                currentExpText = Count(gauge, Style.Small, Align.Middle)),
            lobby = Group(Place.Fill(top: 88),
                gift = new Entry("menu/gift", Texts.Gifts, () => Turn(AffectionUIType.GIFT)).At(Quarter(0, 1)),
                date = new Entry("menu/world_map", Texts.Date, StartDateStory).At(Quarter(1, 1)).Decides(),
                costume = new Entry("menu/wardrobe", Texts.Costumes, () => Turn(AffectionUIType.COSTUME)).At(Quarter(0, 0)),
                story = new Entry("menu/story", Texts.Stories, onClickStoryButton).At(Quarter(1, 0))),
            giftObj = Group(Place.Fill(top: 84),
                giftListView = Grid<DropItem_Info, GiftItemCell>(Place.Fill(bottom: 84), 5, new(112, 112), 16),
                noGifts = Text(Texts.NoGifts, Place.Fill(bottom: 84), color: Style.Faint),
                giftButton = Button(Texts.Give, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight),
                    onSendGiftButton).WhenGrey(() =>
                        IsClosest ? Texts.ClosestAlready : noGifts!.Node.On ? Texts.NoGifts : Texts.ChooseAPresent)),
            custumeObj = Group(Place.Fill(top: 84),
                custumeItems = new Grid<SkinReferenceData, CostumeItem>(Axes.Horizontal)
                    { CellSize = new(148, 148), Gap = new(16), Before = 8, After = 8 }.At(Place.Top(156)),
                skinText = Strong("", Place.TopLeft(12, 160, 392, 64), 28, Align.Left),
                stateText = Text("", Place.TopRight(8, 160, 264, 64), Style.Small, Align.Middle, Style.Good),
                changeButton = Button("", Verb.Equip, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), onClickChangeCustume)
                    .WhenGrey(Texts.WornNow)),
            giftEffect.At(Place.At(0, 420, 420, 200)));
        giftListView.Made = cell => (cell.Counted, cell.Waits) = (onClickGiftCell, WouldLove);
        custumeItems.Chosen = onClickCustumePreview;
        giftEffect.Node.Hide();
    }

    static readonly ParticleStyle hearts = new()
    {
        Sprite = "marks/favourite", Burst = 6, Rate = 28, Duration = .5f, Shape = SpawnShape.Box,
        Life = (.7f, 1), Speed = (120, 320), Angle = (70, 110),
        Size = (20, 56), Growth = [.3f, 1, .8f], Colors = [Color.White, Color.White, Color.Transparent], Glow = false,
    };

    /// <summary>For the tutorial's finger.</summary>
    public Node StoryButton => story;

    static Place Quarter(int column, int row) =>
        new(new(column / 2f, row / 2f), new((column + 1) / 2f, (row + 1) / 2f), new(.5f, .5f), default, new(-12, -12));

    /// <summary>Something to do together, with what there is to say of it.</summary>
    sealed class Entry : Component
    {
        readonly Image ground, icon;
        readonly Label title, note;
        readonly Node dot;
        readonly Button button;

        public Entry(string picture, Words name, Action press) => Node.Add(button = Pressable(Place.Fill(), press,
            ground = Picture("panels/list_row", Place.Fill()),
            icon = Picture(picture, Place.MiddleLeft(20, 0, 84, 84), Fit.Contain),
            title = Text(name, Place.Fill(), 28, Align.Left),
            note = Text("", Place.Fill(116, 72, 12, 28), Style.Small, Align.Left, Style.Faint),
            dot = Badge(Place.TopRight(-4, -4, 34, 34))));

        public void Show(string words, bool waits = false, bool possible = true)
        {
            (note.Text, dot.On, button.Enabled) = (words, waits, possible);
            ground.Sprite = possible ? "panels/list_row" : "panels/list_row_disabled";
            icon.Grey = !possible;
            title.Node.Place = Place.Fill(116, 0, 12, words == "" ? 0 : 32);
        }
    }
}
