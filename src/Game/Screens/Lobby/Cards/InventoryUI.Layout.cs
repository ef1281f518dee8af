/*
 * Builds the screen that lists heroines and aides: heading, tabs, filters, the heart switch and
 * three grids laid over the same area. Layout keeps the widgets in fields, and ShowList later
 * decides which grid and which filter are visible. Filters, tabs and the heart switch lead to
 * ShowFromTop, directly or through Turn and TurnHearts, so a changed choice shows its list from
 * the beginning.
 */
namespace Nivra.Game;

public sealed partial class InventoryUI
{
    const float Filters = 56;

    /// <summary>
    /// The card keeps the proportions of CardInfoUI at a width of 164, and Below adds room beneath
    /// it.
    /// </summary>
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
        var syncOpener = ContentsManager.OpenerOf(CONTENT_OPEN_STAGE_TYPE.LEVEL_SYNC);
        // Tabs count from 0 while INVEN_TYPE begins with NONE, hence tab + 1: tab 0 gives NIVRA
        // and tab 1 gives AIDE. The order of the tabs must follow the enum.
        root.Add(Page(out heading, this, parts: [
            Row(Place.TopRight(8, -80, 216, 80), gap: 0, align: 1, parts: [
                levelSync = Entry("menu/team", Texts.LevelSync, 128, eIssueMarkMenuType.Character,
                    OnClickOpenLevelSynchronizationUI).Add(new ContentsLock(syncOpener, small: true)),
                exchange = Entry("menu/exchange", Texts.ExchangePieces, 88, eIssueMarkMenuType.ExchangePiece,
                    OnClickOpenExchangePopup)]),
            tabs = Tabs(Place.Top(64, down: 4, side: 8), tab => Turn((INVEN_TYPE)(tab + 1)), Texts.Heroines, Texts.Aides)
                .Marked(eIssueMarkMenuType.Nivra, eIssueMarkMenuType.Aide),
            Panel(Place.Fill(8, 66, 8, 8),
                elements = Filter.Elements(Place.TopLeft(16, 12, 400, Filters), _ => ShowFromTop()),
                classes = Filter.Classes(Place.TopLeft(16, 12, 400, Filters), _ => ShowFromTop()),
                isAffection = Switch(),
                cards = Grid<CardData, InvenCardCell>(List, 4, cell),
                friends = Grid<CardData, AffectionCardCell>(List, 4, cell),
                aides = Grid<AideData, InvenAideCell>(List, 4, cell))]));
        // Both grids are filled from cardList, so one handler can take an index from either.
        cards.Chosen = friends.Chosen = OnClick_CardCell;
        aides.Chosen = OnClick_AideCardCell;
    }

    /// <summary>
    /// The filters start at 12 and are 56 high, so they end at 68; the grids begin at 76.
    /// </summary>
    static Place List => Place.Fill(6, Filters + 20, 6, 4);

    /// <summary>
    /// The widths of the two entries, 128 and 88, fill their row of 216 exactly.
    /// </summary>
    static Node Entry(string icon, Words name, float width, eIssueMarkMenuType menu, Action press) =>
        Pressable(Place.At(0, 0, width, 76), press,
            Picture(icon, Place.TopMiddle(0, 2, 48, 48), Fit.Contain), Strong(name, Place.Bottom(24, side: 2), 18),
            new IssueMark(menu).At(Place.TopMiddle(20, 0, 28, 28)));

    /// <summary>Shows hearts in place of pieces.</summary>
    Toggle Switch()
    {
        Node on = Heart(1), off = Heart(Style.Spent);
        // Changed leads to TurnHearts, which also remembers the choice in likesHearts for the next
        // visit.
        var toggle = new Toggle { OnLook = on, OffLook = off, Changed = _ => TurnHearts() }.At(Place.TopRight(20, 12, 52, 52));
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
