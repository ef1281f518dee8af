/*
 * Lays out the page for adding a star: the growing card on the left, its name, level and cost in
 * the middle, the material's slot on the right, and the list to choose from below. Apply, Clear
 * and the selection handlers fill these fields and switch them on and off.
 */
namespace Nivra.Game;

public sealed partial class PlayerLimitUI
{
    readonly InvenGroupUIEx invenGroupEx = new();
    readonly Card TargetCard = new(), materialCard = new();
    Label CharacterName = null!, CharacterLevel = null!, cost = null!, MaterialTextEx = null!;
    /// <summary>
    /// More than decoration: while it is on, Stays keeps the player on the page, so whatever turns
    /// it on must lead to Clear.
    /// </summary>
    Node CardEffect = null!;

    protected override void Layout(Node root) => root.Add(Page(Texts.AddStar, this, parts: [
        Panel(Place.Top(344, side: 16),
            CardEffect = Shine(Place.TopLeft(-32, -16, 288, 288), Style.Gold),
            Group(Place.TopLeft(32, 24, CardInfoUI.Width, CardInfoUI.Height), TargetCard),
            CharacterName = Strong("", Place.TopMiddle(0, 40, 272, 48), Style.Large),
            CharacterLevel = Text("", Place.TopMiddle(0, 88, 272, 40)),
            Row(Place.TopMiddle(0, 144, 272, 48), gap: 8, parts: [
                Picture("items/gold_coin", Place.At(0, 0, 40, 40), Fit.Contain),
                cost = new Label("", Style.Body) { FitWidth = true }]),
            Group(Place.TopRight(32, 24, CardInfoUI.Width, CardInfoUI.Height),
                Picture("panels/slot_empty", Place.Fill()),
                MaterialTextEx = Text("", Place.Fill(16, 16, 16, 16), Style.Small, wrap: true, color: Style.Faint),
                materialCard),
            Button(Texts.AddStar, Verb.AddStar, Place.BottomMiddle(0, 20, 320, Style.ButtonHeight), OnLimit)),
        invenGroupEx.At(Place.Fill(16, 360, 16, 16))]));
}
