namespace Nivra.Game;

/// <summary>One of the player's heroines, with her way to the next star.</summary>
public sealed class InvenCardCell : CardCell<CardData>
{
    public const float Below = 40;

    /// <summary>Close under its own card, and well apart from the next row.</summary>
    public static Place Gauge => Place.Bottom(32, up: 10, side: 6);

    readonly PieceGauge pieces;
    readonly Image link;
    readonly Node newCard;

    public InvenCardCell() : base(Below) => button.Node.Add(
        pieces = new PieceGauge().At(Gauge),
        link = Picture("menu/companion", Place.TopRight(8, 36, 40, 40), Fit.Contain),
        newCard = Picture("marks/new", Place.TopRight(-4, -4, 56, 56), Fit.Contain));

    public override void Show(CardData card)
    {
        cardinfo.SetUp(card);
        pieces.Show(card);
        Shine(card.Star, card.BaseData.BoneStar);
        Waits = card.Star > 0 && (card.IsUpgrade() || card.isUpgradeEquipAllParts());
        Marked = false;
        newCard.On = card.bNewCard;
        ShowLink(card);
    }

    /// <summary>Both aides are there: golden when both share her element and so give their buffs.</summary>
    void ShowLink(CardData card)
    {
        link.Node.On = card.GetAideSlotKey(0) != 0 && card.GetAideSlotKey(1) != 0;
        link.Color = Tints.Bond(link.Node.On && SharesElement(card, 0) && SharesElement(card, 1));
    }

    static bool SharesElement(CardData card, int slot) => card.Aide(slot)?.BaseData.Property == card.BaseData.Property;

    protected override void Press()
    {
        if (!NotMetYet(Item)) base.Press();
    }
}

/// <summary>One of the player's heroines, with how close she has become.</summary>
public sealed class AffectionCardCell : CardCell<CardData>
{
    readonly UI_ProgressBar gauge;

    public AffectionCardCell() : base(InvenCardCell.Below) => button.Node.Add(gauge = Bar("rose", InvenCardCell.Gauge));

    public override void Show(CardData card)
    {
        cardinfo.SetCardAlbum(card);
        Shine(card.Star, card.BaseData.BoneStar);
        Waits = Marked = false;
        var share = Share(card.affectData.level, card.affectData.exp);
        gauge.Bar.Value = share;
        var tenths = (int)(share * 1000 + .5f);
        gauge.Text = Memo.Of("{0}.{1}%", tenths / 10, tenths % 10);
    }

    /// <summary>How much of a level of affection is done.</summary>
    public static float Share(int level, int exp) => ExpAffectionTBL.GetData(level) is not { NeedExp: > 0 } row ? 1
        : Math.Clamp(level <= 1 ? (float)exp / row.NeedExp : 1 - (float)(row.Exp - exp) / row.NeedExp, 0, 1);

    protected override void Press()
    {
        if (!NotMetYet(Item)) base.Press();
    }
}

/// <summary>One of the player's aides.</summary>
public sealed class InvenAideCell : CardCell<AideData>
{
    readonly PieceGauge pieces;
    readonly Image link;

    public InvenAideCell() : base(InvenCardCell.Below) => button.Node.Add(
        pieces = new PieceGauge().At(InvenCardCell.Gauge),
        link = Picture("menu/cards", Place.TopRight(8, 36, 40, 40), Fit.Contain));

    public override void Show(AideData aide)
    {
        cardinfo.SetUp(aide);
        pieces.Show(aide);
        Shine(aide.Star, aide.BaseData.BoneStar);
        Waits = pieces.Ready;
        Marked = false;
        link.Node.On = aide.LINK_CHAR != 0;
        link.Color = Tints.Bond(link.Node.On && aide.GetUseBuff());
    }

    protected override void Press()
    {
        if (!NotMetYet(Item)) base.Press();
    }
}

/// <summary>Pieces that can be exchanged.</summary>
public sealed class InvenPieceCell : Cell<PieceData>
{
    readonly PiecePicture piece;
    readonly Label stackCountText;

    public InvenPieceCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        piece = new PiecePicture().At(Place.Fill()), stackCountText = Count(Place.Fill(8, 8, 12, 8), Style.Body)));

    public override void Show(PieceData data)
    {
        piece.Show(data.cardIndex, data.bornRare, data.cardType != REWARD_ITEM_TYPE.CARD);
        stackCountText.Text = Memo.Of("{0}", data.stackPiece);
    }
}

/// <summary>A heroine who could join the team; holding her opens her information.</summary>
public sealed class DeckInvenCardCell : CardCell<CardData>
{
    public DeckInvenCardCell() => button.HoldForInfo(() => Item);

    public override void Show(CardData card)
    {
        cardinfo.SetUp(card);
        Shine(card.Star, card.BaseData.BoneStar);
        Waits = Marked = false;
    }
}
