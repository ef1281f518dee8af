namespace Nivra.Game;

public sealed partial class InventoryUI
{
    const float Filters = 56;

    static readonly Vector2 cell = new(164, 164 * CardInfoUI.Height / CardInfoUI.Width + InvenCardCell.Below);

    Label heading = null!;
    Tabs tabs = null!;
    Grid<CardData, InvenCardCell> cards = null!;
    Grid<CardData, AffectionCardCell> friends = null!;
    Grid<AideData, InvenAideCell> aides = null!;
    Filter elements = null!, classes = null!;
    Toggle isAffection = null!;
    Node levelSync = null!, exchange = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(out heading, Leave, menu: true, parts: [
            Row(Place.TopRight(8, -80, 176, 80), gap: 0, parts: [
                levelSync = Entry("menu/team", Texts.LevelSync, OnClickOpenLevelSynchronizationUI,
                    new IssueMark(eIssueMarkMenuType.Character).At(Place.TopRight(12, 0, 28, 28))),
                exchange = Entry("menu/exchange", Texts.ExchangePieces, OnClickOpenExchangePopup,
                    new IssueMark(eIssueMarkMenuType.ExchangePiece).At(Place.TopRight(12, 0, 28, 28)))]),
            tabs = Tabs(Place.Top(64, down: 4, side: 8), tab => Turn((INVEN_TYPE)(tab + 1)), Texts.Heroines, Texts.Aides)
                .Marked(eIssueMarkMenuType.Nivra, eIssueMarkMenuType.Aide),
            Panel(Place.Fill(8, 66, 8, 8),
                elements = Filter.Elements(Place.TopLeft(16, 12, 400, Filters), _ => Refresh()),
                classes = Filter.Classes(Place.TopLeft(16, 12, 400, Filters), _ => Refresh()),
                isAffection = Switch(),
                cards = Grid<CardData, InvenCardCell>(List, 4, cell),
                friends = Grid<CardData, AffectionCardCell>(List, 4, cell),
                aides = Grid<AideData, InvenAideCell>(List, 4, cell))]));
        cards.Chosen = friends.Chosen = OnClick_CardCell;
        aides.Chosen = OnClick_AideCardCell;
    }

    static Place List => Place.Fill(6, Filters + 20, 6, 4);

    static Node Entry(string icon, Words name, Action press, Node dot) => Pressable(Place.At(0, 0, 88, 76), press,
        Picture(icon, Place.TopMiddle(0, 2, 48, 48), Fit.Contain), Strong(name, Place.Bottom(24, side: 2), 18), dot);

    /// <summary>Shows hearts in place of pieces.</summary>
    Toggle Switch()
    {
        Node on = Heart(1), off = Heart(Style.Spent);
        var toggle = new Toggle { OnLook = on, OffLook = off, Changed = _ => Refresh() }.At(Place.TopRight(20, 12, 52, 52));
        toggle.Node.Add(off, on);
        return toggle;

        static Node Heart(float opacity)
        {
            var heart = Picture("marks/favourite", Place.Fill(), Fit.Contain).Node;
            heart.Opacity = opacity;
            return heart;
        }
    }
}
