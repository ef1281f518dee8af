/*
 * Sets a card before and after its new star side by side through CardPair, with the old and new
 * top level beneath.
 */
namespace Nivra.Game;

/// <summary>How much higher a card can rise now that it has gained a star.</summary>
public sealed class LimitCompletePopup : baseUI
{
    readonly CardPair cards = new();
    Label text_Result = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.StarAdded, 560, 480, close: null,
        cards.At(Place.Top(208, down: 8)),
        text_Result = Strong("", Place.Top(48, down: 232), color: Style.Gold),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), OnOk)));

    public override void Sample() => CardPair.Sample(Apply);

    /// <summary>
    /// The two must be separate objects; one card passed twice would show the same level on both
    /// sides.
    /// </summary>
    public void Apply(CardData before, CardData after)
    {
        cards.Show(before, after);
        text_Result.Text = Say(Texts.TopLevelRises, before.MAX_LEVEL, after.MAX_LEVEL);
        Open();
    }

    void OnOk() => OnExit();
}
