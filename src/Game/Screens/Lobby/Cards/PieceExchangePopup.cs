/*
 * Lists those whose spare pieces can be exchanged and works out what they bring. OnReveal rebuilds
 * list, totals and button through RefreshRewardList. OnClick_Exchange takes the keys from the
 * items of the grid rather than asking the inventories again, so what is sent is what was shown.
 * Heroines and aides share the grid but have separate totals and separate keys in the request.
 */
namespace Nivra.Game;

/// <summary>Pieces of those who have all their stars become ribbons, for which the exchange has other things.</summary>
public sealed class PieceExchangePopup : baseUI
{
    /// <summary>
    /// These keys serve both the stock at the top and the gains at the bottom. Each needs a row in
    /// ItemTBL, because Gain reads the name without a check for null.
    /// </summary>
    const int ForHeroines = 100009, ForAides = 100010;

    readonly UI_GoodsInfo cardGoodsInfo = new(), aideGoodsInfo = new();
    Grid<PieceData, InvenPieceCell> pieceGridView = null!;
    Label cardCountText = null!, aideCountText = null!;
    Node empty = null!;
    UI_Button exchange = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.ExchangePieces, 656, 912, Leave,
        Row(Place.Top(48), gap: 24, parts: [cardGoodsInfo, aideGoodsInfo]),
        Panel(Place.Fill(top: 64, bottom: 256),
            pieceGridView = Grid<PieceData, InvenPieceCell>(Place.Fill(8, 4, 8, 4), 5, new(108, 108)).WithSlots(4),
            // Lower than in the middle, where the words of the grey button would cover half of it.
            empty = Group(Place.Fill(top: 232), Nothing(Texts.NoSparePieces))),
        Picture("buttons/arrow_down", Place.BottomMiddle(0, 200, 48, 48), Fit.Contain),
        Gain(ForHeroines, Place.BottomLeft(0, 96, 296, 96), out cardCountText),
        Gain(ForAides, Place.BottomRight(0, 96, 296, 96), out aideCountText),
        exchange = Button(Texts.ExchangeNow, Look.Gold, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClick_Exchange)
            .WhenGrey(Texts.WhoHasSparePieces).Marked(eIssueMarkMenuType.ExchangePiece)));

    /// <summary>
    /// Hands out the label of the amount, which RefreshRewardList fills later.
    /// </summary>
    static Node Gain(int item, Place at, out Label count) => Panel(at,
        new ThingPicture { Thing = new(REWARD_ITEM_TYPE.ITEM, item) }.At(Place.MiddleLeft(16, 0, 64, 64)),
        Text(ItemTBL.GetData(item)!.NameID, Place.TopLeft(92, 12, 192, 28), Style.Small, Align.Left, Style.Faint),
        count = Text("", Place.TopLeft(92, 40, 192, 44), Style.Large, Align.Left, Style.Gold));

    public override void Sample() => Apply();

    public void Apply()
    {
        OnEnter();
        pieceGridView.GoTo(0);
    }

    protected internal override void OnReveal() => RefreshRewardList();

    public void RefreshRewardList()
    {
        var (cards, aides) = (InventoryManager.I.GetMaxCard(), AideInventoryManager.I.GetMaxCard());
        // Heroines come first, then aides; cardType tells them apart again when the exchange is
        // sent.
        pieceGridView.Show([.. cards.Select(card => new PieceData(card.BaseData.ReferenceID)),
            .. aides.Select(aide => new PieceData(aide.BaseData.ReferenceID))]);
        empty.On = pieceGridView.Items.Count == 0;
        // The empty notice and the button are opposites: with nothing to exchange, the button is
        // grey and explains itself by its own words.
        exchange.SetButtonActive(!empty.On);
        cardGoodsInfo.Setup(REWARD_ITEM_TYPE.ITEM, ForHeroines);
        aideGoodsInfo.Setup(REWARD_ITEM_TYPE.ITEM, ForAides);
        // The worth of one piece depends on the grade at birth and is multiplied by the pieces in
        // stock: 3 pieces worth 10 and 2 worth 50 make 130. An empty list gives 0.
        cardCountText.Text = UIUtil.GetValueToString(cards.Sum(card => Pieces.WorthOf(card.BaseData.BoneStar) * card.StackCount));
        aideCountText.Text = UIUtil.GetValueToString(aides.Sum(aide => Pieces.WorthOf(aide.BaseData.BoneStar) * aide.StackCount));
    }

    void OnClick_Exchange()
    {
        // The filter runs when the receiver goes through the sequence, not at this call.
        IEnumerable<int> Keys(REWARD_ITEM_TYPE kind) =>
            pieceGridView.Items.Where(piece => piece.cardType == kind).Select(piece => piece.cardKey);
        // After a failure the popup stays open, with its list as it was.
        NetManager.ConvertCardToMileage(Keys(REWARD_ITEM_TYPE.CARD), Keys(REWARD_ITEM_TYPE.AIDE), done => { if (done) Leave(); });
    }
}
