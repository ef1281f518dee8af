namespace Nivra.Game;

/// <summary>Pieces of those who have all their stars become ribbons, for which the exchange has other things.</summary>
public sealed class PieceExchangePopup : baseUI
{
    const int ForHeroines = 100009, ForAides = 100010;

    readonly UI_ItemInfo[] gains = [new(), new()];
    Grid<PieceData, InvenPieceCell> pieceGridView = null!;
    Label empty = null!;
    UI_Button exchange = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.ExchangePieces, 656, 912, Leave,
        Panel(Place.Fill(bottom: 248), pieceGridView = Grid<PieceData, InvenPieceCell>(Place.Fill(8, 4, 8, 4), 5, new(108, 108)),
            empty = Text(Texts.NoSparePieces, Place.Fill(), color: Style.Faint)),
        Picture("buttons/arrow_down", Place.BottomMiddle(0, 196, 48, 48), Fit.Contain),
        Row(Place.Bottom(104, up: 88), gap: 24, parts: [.. gains.Select(gain => gain.At(Place.At(0, 0, 104, 104)).Node)]),
        exchange = Button(Texts.ExchangeNow, Look.Gold, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClick_Exchange)));

    public override void Sample() => Apply();

    public void Apply() => OnEnter();

    protected internal override void OnReveal() => RefreshRewardList();

    public void RefreshRewardList()
    {
        var (cards, aides) = (InventoryManager.I.GetMaxCard(), AideInventoryManager.I.GetMaxCard());
        pieceGridView.Show([.. cards.Select(card => new PieceData(card.BaseData.ReferenceID)),
            .. aides.Select(aide => new PieceData(aide.BaseData.ReferenceID))]);
        empty.Node.On = pieceGridView.Items.Count == 0;
        exchange.SetButtonActive(!empty.Node.On);
        gains[0].SetUp(new(REWARD_ITEM_TYPE.ITEM, ForHeroines,
            cards.Sum(card => Worth(card.BaseData.BoneStar) * card.StackCount)));
        gains[1].SetUp(new(REWARD_ITEM_TYPE.ITEM, ForAides, aides.Sum(aide => Worth(aide.BaseData.BoneStar) * aide.StackCount)));
    }

    /// <summary>Of one piece, by the grade with which somebody was born.</summary>
    static long Worth(int grade) => DefaultDataTBL.GetData(DefaultData.character_summon_mileage_normal_piece_value + grade - 1);

    void OnClick_Exchange()
    {
        IEnumerable<int> Keys(REWARD_ITEM_TYPE kind) =>
            pieceGridView.Items.Where(piece => piece.cardType == kind).Select(piece => piece.cardKey);
        NetManager.ConvertCardToMileage(Keys(REWARD_ITEM_TYPE.CARD), Keys(REWARD_ITEM_TYPE.AIDE), done => { if (done) Leave(); });
    }
}
