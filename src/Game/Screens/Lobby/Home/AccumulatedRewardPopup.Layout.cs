/*
 * Builds the chest popup and, beside it, a second popup for the quick filling, and keeps the
 * labels, buttons and gauge that the other half of the class writes to. Layout only places them
 * and ties the buttons to their handlers; the contents come later from OnReveal, and the running
 * time from Update. The second popup starts hidden by Init, is shown by the fill button, and goes
 * away through CloseInnerPage or once its claim button is pressed.
 */
namespace Nivra.Game;

public sealed partial class AccumulatedRewardPopup
{
    /// <summary>
    /// One plate for each thing a minute brings. ShowRates fills them by index, so the yield may
    /// not hold more entries than there are plates.
    /// </summary>
    readonly Rate[] rates = [new(), new(), new(), new()];
    Grid<DropItem_Info, ItemCell> rewardGridView = null!;
    Label text_ElapsedTime = null!, text_MaxTime = null!, text_FR_RemainTime = null!, text_FR_RemainCount = null!;
    Image place = null!;
    ProgressBar gauge = null!;
    UI_Button fastButton = null!, receive = null!;
    UI_PriceButton btn_FR_Recv = null!;
    Node FastRewardPopup = null!, nothing = null!;

    protected override void Layout(Node root)
    {
        // Made ahead of the tree because two things are needed from it: the node to place, and its
        // inner Bar, which takes the value.
        var bar = Bar("gold", Place.TopLeft(232, 140, 344, 28), text: false);
        var view = Group(Place.Fill(8, 8, 8, 8), place = Picture("", Place.Fill(), Fit.Cover),
            new Box { Color = Style.Night.Fade(.45f), Lower = Style.Night.Fade(.8f) }.At(Place.Fill()),
            Shine(Place.MiddleLeft(-92, 0, 400, 400), Style.Gold));
        // The shine is 400 high in a view of 192 and starts left of its edge, so without clipping
        // it would spill over the popup.
        view.Clips = true;
        gauge = bar.Bar;
        root.Add(
            Popup(Texts.Chest, 656, 744, Leave,
                Group(Place.Top(208), view, Picture("panels/picture_rim", Place.Fill())),
                Picture("items/chest_gold_open", Place.TopLeft(28, 16, 176, 176), Fit.Contain),
                text_ElapsedTime = Text("", Place.TopLeft(232, 32, 344, 64), 52, Align.Left, Style.Gold),
                text_MaxTime = Count(Place.TopLeft(234, 98, 344, 32), Style.Small, Align.Left),
                bar,
                Row(Place.Top(56, down: 216), gap: 8, parts: [.. rates.Select(rate => rate.Node)]),
                Panel(Place.Fill(top: 280, bottom: 104),
                    rewardGridView = Grid<DropItem_Info, ItemCell>(Place.Fill(8, 10, 8, 6), 5, new(112, 112), gap: 4)
                        .WithSlots(2),
                    nothing = Nothing(Texts.ChestIsEmpty)),
                fastButton = Button(Texts.Fill, Look.Secondary, Place.BottomLeft(0, 0, 272, 80), () => FastRewardPopup.Show()),
                receive = Button(Texts.Claim, Verb.Claim, Place.BottomRight(0, 0, 312, 80), OnClick_Reward)),
            FastRewardPopup = Popup(Texts.Fill, 560, 488, Leave,
                Picture("items/chest_gold", Place.TopMiddle(0, -8, 128, 128), Fit.Contain),
                Text(Texts.AboutFill, Place.Top(64, down: 120), wrap: true),
                text_FR_RemainCount = Strong("", Place.Top(32, down: 192), color: Style.Gold),
                text_FR_RemainTime = Text("", Place.Top(28, down: 224), Style.Small, color: Style.Faint),
                btn_FR_Recv = new UI_PriceButton(Texts.Claim, Verb.Claim, OnClick_FastReward).WhenGrey(Texts.OverForToday)
                    .At(Place.BottomMiddle(0, 0, 280, 96))));
    }

    /// <summary>How much of one thing a minute brings.</summary>
    sealed class Rate : Component
    {
        /// <summary>
        /// The picture and text are made once and refilled by Show each time the popup is revealed.
        /// </summary>
        readonly ThingPicture what;
        readonly Label text;

        public Rate()
        {
            Node.Place = Place.At(0, 0, 144, 48);
            Node.Add(Picture("panels/currency_pill", Place.Fill()),
                what = new ThingPicture().At(Place.MiddleLeft(2, 0, 40, 40)),
                text = Strong("", Place.Fill(left: 44, right: 12), Style.Small, Align.Right));
        }

        public void Show(IdleYield each, bool raised)
        {
            what.Thing = new(each.Kind, each.Id);
            // The cast drops any fraction before formatting: 12.7 a minute is written as 12.
            text.Text = $"+{UIUtil.GetValueToString((long)each.Count)}/m";
            // The caller decides on green: the first plate stays white, the others turn green from
            // lab level 2.
            text.Color = raised ? Style.Good : Color.White;
        }
    }
}
