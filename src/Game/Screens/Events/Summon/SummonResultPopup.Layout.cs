/*
 * Builds the layers of the result popup, which the other half of the class shows and hides step by
 * step. What is added later lies on top: the shade and the touch layer are lowest, then come the
 * result, the opening light, the entrance, and last the Skip button and the lower buttons.
 */
namespace Nivra.Game;

public sealed partial class SummonResultPopup
{
    readonly SummonOpening startGroup = new();
    readonly SummonEntrance CharInfoGroup = new();
    /// <summary>
    /// These ten are made once and used for each draw. Begin cuts longer draws to this length, and
    /// cardPosList needs a place for each slot.
    /// </summary>
    readonly SummonResultCard[] ResultCardList = [.. Enumerable.Range(0, 10).Select(_ => new SummonResultCard())];
    readonly UI_GoodsInfo ticket = new(), ruby = new();
    Node ResultGroup = null!, SkipBtn = null!, GoodsObj = null!, buttons = null!;
    UI_PriceButton RetryBtn = null!;

    protected override void Layout(Node root)
    {
        var table = Group(Place.At(0, 50, 720, 1000));
        // The lights go in before the first card, so that no light falls over a neighbour's card.
        foreach (var slot in ResultCardList) table.Add(slot.Light.At(Place.At(0, 0, 330, 330)));
        foreach (var slot in ResultCardList) table.Add(slot);
        root.Add(
            new Box { Color = Style.Shade }.At(Place.Fill()),
            Pressable(Place.Fill(), Touch),
            ResultGroup = Group(Place.Fill(),
                new Scenery { Sprite = "places/altar", Color = Colors.Read("9488d0") },
                new Particles(SummonSparks.Rising(2)).At(Place.Fill()),
                new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.85f) }.At(Place.Bottom(320)),
                table,
                new Label(StringTBL.GetData(Texts.Answers), 48) { OutlineWidth = 6, Outline = Style.Dark, Color = Style.Gold }
                    .At(Place.Top(64, down: 40)),
                Picture("summon/rule_3", Place.TopMiddle(0, 96, 660, 60))),
            startGroup.At(Place.Fill()), CharInfoGroup.At(Place.Fill()),
            SkipBtn = Pressable(Place.TopRight(16, 16, 132, 56), OnClick_Skip,
                Picture("panels/currency_pill", Place.Fill()), Text(Texts.Skip, Place.Fill(16, 4, 16, 8))),
            buttons = Group(Place.Bottom(160),
                GoodsObj = Row(Place.Top(48, down: -56), parts: [ruby, ticket]),
                Row(Place.Fill(16, 0, 16, 40), gap: 20, parts: [
                    Button(Texts.Close, Look.Plain, Place.At(0, 0, 280, 96), OnClick_Exit),
                    RetryBtn = new UI_PriceButton(Texts.Again, Look.Gold, OnClickRetryBtn).At(Place.At(0, 0, 340, 96))]))
                .Decides());
        // Touches have to reach the full-size Pressable below, whose Touch ends the opening light.
        startGroup.Node.Touchable = false;
        ResultGroup.Clips = true;
        ResultGroup.Attach(new Blocker());
    }
}
