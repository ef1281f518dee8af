namespace Nivra.Game;

/// <summary>A card has become a greater one: all that it could do, and what it can do now.</summary>
public sealed class PromotionCompletePopup : baseUI
{
    readonly CardPair cards = new();
    readonly CardInfoGroup[] info = [new(), new()];

    protected override void Layout(Node root) => root.Add(Popup(Texts.StarAdded, 608, 688, close: null,
        cards.At(Place.Top(208, down: 8)),
        Row(Place.Top(CardInfoGroup.Height, down: 232), parts: [.. info.Select(group => group.Node)]),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), OnOk)));

    public override void Sample() => CardPair.Sample(Apply);

    public void Apply(CardData before, CardData after)
    {
        cards.Show(before, after);
        info[0].Apply(before, bResult: false);
        info[1].Apply(after, bResult: true);
        Open();
    }

    void OnOk() => OnExit();
}
