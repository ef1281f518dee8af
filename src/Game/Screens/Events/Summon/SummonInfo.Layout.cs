/*
 * Builds the page's nodes in the constructor and leaves them blank; Apply then writes texts,
 * sprites and prices and switches parts on or off. A banner for everybody shows title and
 * pityText, while one with a guest shows guest, charInfo and mileageObj in much the same lower
 * left corner, so the two sets must not be on together. The handlers read banner at the moment of
 * the touch, so Apply has to come before the first one.
 */
namespace Nivra.Game;

sealed partial class SummonInfo
{
    readonly SummonBackdrop backdrop = new();
    readonly Label title, pityText, remainText, nameText;
    readonly Node guest, charInfo, mileageObj, issueObj;
    readonly Image grade, classImg, elementImg;
    readonly PiecePicture reward;
    readonly UI_ProgressBar gauge;
    readonly UI_PriceButton one, ten;
    readonly UI_RoundButton adSummonBtn;

    public SummonInfo()
    {
        Label Big(Place at) => new Label("", 48)
        {
            Align = Align.Left, OutlineWidth = 6, Outline = Style.Dark, Shrink = true,
        }.At(at);
        // Runs from clear at the top to .9 at the bottom of the lowest 520 units. It is added
        // after the backdrop and before the texts, so it darkens the picture and not the writing.
        var shade = new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.9f) }.At(Place.Bottom(520));
        // It covers part of the backdrop and must not take the touches there.
        shade.Node.Touchable = false;
        Node.Add(backdrop.At(Place.Fill()), shade,
            Column(Place.TopRight(12, 224, UI_RoundButton.Width, 400), parts: [
                new UI_RoundButton("items/scroll", Texts.Rates, OnClickProbabilityPopup),
                charInfo = new UI_RoundButton("menu/profile", Texts.View, OnClickCharInfo),
                adSummonBtn = new UI_RoundButton(Icons.Advert, "", OnClickAdSummon).WithTwoLines()
                    .Marked(() => banner != null && !AdvertUsed)]),

            title = Big(Place.BottomLeft(28, 200, 620, 64)),
            guest = Group(Place.BottomLeft(28, 268, 660, 96),
                grade = Picture("", Place.BottomLeft(-6, 0, 60, 60), Fit.Contain),
                elementImg = Picture("", Place.BottomLeft(54, 4, 50, 50), Fit.Contain),
                classImg = Picture("", Place.BottomLeft(106, 4, 50, 50), Fit.Contain),
                nameText = Big(Place.BottomLeft(166, 0, 460, 60))),
            remainText = Count(Place.BottomLeft(28, 212, 660, 52), 18, Align.Left),
            pityText = Count(Place.BottomLeft(28, 156, 560, 40), Style.Body, Align.Left),
            IconButton("buttons/help", Place.BottomRight(20, 152, 48, 48), OnClickPityGuide),
            mileageObj = Pressable(Place.BottomLeft(20, 140, 600, 72), OnClickRewardPickUp,
                gauge = Bar("rose", Place.Fill(left: 60, top: 20, right: 0, bottom: 20)),
                reward = new PiecePicture().At(Place.MiddleLeft(0, 0, 76, 76)),
                issueObj = Badge(Place.TopLeft(56, -4, 30, 30))),
            one = new UI_PriceButton(Texts.Once, Look.Secondary, () => Draw(banner, 1)).At(Place.BottomLeft(20, 20, 300, 104)),
            ten = new UI_PriceButton(Texts.TenTimes, Look.Gold, () => Draw(banner, 10)).At(Place.BottomRight(20, 20, 364, 104)));
    }

    /// <summary>
    /// SummonListUI hands this on as the place the tutorial points at.
    /// </summary>
    public Node TenButton => ten;
}
