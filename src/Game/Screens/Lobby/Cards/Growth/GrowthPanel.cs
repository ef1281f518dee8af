/*
 * Shows one of two faces: for a card with a star, the pieces for the next star beside the price of
 * the next level; for one without, the pieces that call her. Each public Show fills both faces,
 * then the star, the call and the level in that order, because the level's text depends on
 * hasAllStars. Presses go out through the actions given to the constructor, and grey buttons
 * explain what is missing. The panel doesn't follow the card by itself, so Show has to be called
 * again after a change.
 */
namespace Nivra.Game;

/// <summary>
/// What raises a heroine or an aide: pieces for her next star, gold and things for her next level; or the pieces that call her
/// at first.
/// </summary>
public sealed class GrowthPanel : Component
{
    static readonly ParticleStyle glitter = Bursts.Twinkles with { Rate = 5, Size = (12, 28), Speed = (4, 16) };

    readonly Node grows, waits, canUpgrade;
    readonly Label topLevel;
    readonly PiecePicture piece = new(), firstPiece = new();
    readonly PieceGauge pieces = new(), firstPieces = new();
    readonly Costs costs = new();
    readonly LevelRaiser raiser;
    readonly UI_Button upgrade, activate;
    /// <summary>
    /// Replaced at each Show; the tips read the field when pressed, so they tell of the current
    /// card.
    /// </summary>
    DropItem_Info pieceInfo = new();
    /// <summary>
    /// Set by OfferStar, read by Raise and ExplainStar.
    /// </summary>
    bool hasAllStars;

    /// <param name="steps">Of the round levels that are offered at once.</param>
    public GrowthPanel(int[] steps, Action<int, Action<bool>> raise, Action addStar, Action call) => Node.Add(
        grows = Group(Place.Fill(),
            Group(Place.Left(320),
                Pressable(Place.TopLeft(0, 0, 76, 76), () => ItemTips.Show(piece!, pieceInfo, held: false),
                    piece.At(Place.Fill())), pieces.At(Place.TopRight(0, 24, 236, 32)),
                upgrade = Button(Texts.AddStar, Verb.AddStar, Place.Bottom(Style.ButtonHeight, up: 4), addStar)
                    .WhenGrey(ExplainStar),
                canUpgrade = new Particles(glitter).At(Place.Bottom(Style.ButtonHeight, side: 16))),
            LevelGroup = Group(Place.Right(320),
                costs.At(Place.Top(76)), topLevel = Text("", Place.Top(76), color: Style.Gold),
                raiser = new LevelRaiser(steps, raise, ExplainLevel).At(Place.Bottom(Style.ButtonHeight, up: 4)))),
        waits = Group(Place.Fill(),
            Pressable(Place.MiddleLeft(16, 0, 128, 128), () => ItemTips.Show(firstPiece!, pieceInfo, held: false),
                firstPiece.At(Place.Fill())), firstPieces.At(Place.TopRight(8, 20, 472, 40)),
            activate = Button(Texts.Activate, Look.Gold, Place.BottomRight(8, 8, 472, Style.ButtonHeight), call)
                .WhenGrey(() => ItemTips.Show(firstPiece!, pieceInfo, held: false))));

    /// <summary>What belongs to levels, for whoever has something else to say there.</summary>
    public Node LevelGroup { get; }

    public Node ActiveButton => activate;

    public void Show(CardData card)
    {
        Show(card.BaseData.ReferenceID, card.BaseData.BoneStar, ofAide: false, card.Star > 0);
        pieces.Show(card);
        firstPieces.Show(card);
        // Has to come before Raise, which would otherwise choose its text by the stars of the card
        // shown before.
        OfferStar(card.IsUpgrade(), card.IS_MAX);
        OfferCall(card.IsActiveCard());
        // The row of the present level holds the price of the next. If there is no row, the old
        // price stays in costs, which Raise hides at the top level.
        if (ExpCharTBL.GetData(card.LEVEL) is { } cost) costs.Show(cost.costGold, (cost.costItem1_ID, cost.costItem1_Count),
            (cost.costItem2_ID, cost.costItem2_Count));
        Raise(card.LEVEL, card.IsMaxLevel(), card.IsLevelup);
    }

    public void Show(AideData aide)
    {
        Show(aide.BaseData.ReferenceID, aide.BaseData.BoneStar, ofAide: true, aide.Star > 0);
        pieces.Show(aide);
        firstPieces.Show(aide);
        OfferStar(aide.IsUpgrade(), aide.IS_MAX);
        OfferCall(aide.IsActiveCard());
        // Which item an aide needs depends on her Property, which counts from 1: Property 1 reads
        // costItem_ID[0]. The second item that a heroine's level may cost doesn't exist here.
        if (ExpAideTBL.GetData(aide.Level) is { } cost) costs.Show(cost.costGold,
            (cost.costItem_ID[(int)aide.BaseData.Property - 1], cost.costItem_Count));
        Raise(aide.Level, aide.IsMaxLevel(), aide.IsLevelup);
    }

    /// <summary>
    /// Exactly one face is on, but both pictures are filled. The kind in pieceInfo keeps the tips
    /// from taking an aide's id for a heroine's.
    /// </summary>
    void Show(int id, int grade, bool ofAide, bool active)
    {
        (grows.On, waits.On) = (active, !active);
        pieceInfo = new(ofAide ? REWARD_ITEM_TYPE.AIDE : REWARD_ITEM_TYPE.CARD, id);
        piece.Show(id, grade, ofAide);
        firstPiece.Show(id, grade, ofAide);
    }

    void OfferStar(bool possible, bool hasAll)
    {
        hasAllStars = hasAll;
        upgrade.SetButtonActive(possible);
        upgrade.SetButtonNotifyCation(possible);
        canUpgrade.On = possible;
    }

    void OfferCall(bool possible)
    {
        activate.SetButtonActive(possible);
        activate.SetButtonNotifyCation(possible);
    }

    /// <summary>
    /// The button is grey for two reasons: with all stars there is nothing left to add, which a
    /// message says; otherwise pieces are missing, and their tip opens.
    /// </summary>
    void ExplainStar()
    {
        if (hasAllStars) GlobalUI.ShowShortMessage(Say(Texts.HasAllStars));
        else ItemTips.Show(piece, pieceInfo, held: false);
    }

    /// <summary>
    /// Tells the two reasons for a grey level button apart by what Raise left visible: the top
    /// level repeats its own text, and a price names the first thing that is short.
    /// </summary>
    void ExplainLevel()
    {
        if (topLevel.Node.On) GlobalUI.ShowShortMessage(topLevel.Text);
        else costs.Explain();
    }

    /// <summary>
    /// atTop is the limit for the present stars, not the last level of all. With stars still to
    /// gain the text says that a star lifts it, and only with all of them that this is the end.
    /// Price and text share one spot, so just one is on.
    /// </summary>
    void Raise(int level, bool atTop, Func<int, bool> reachable)
    {
        (costs.Node.On, topLevel.Node.On) = (!atTop, atTop);
        topLevel.Text = Say(hasAllStars ? Texts.TopLevel : Texts.StarLiftsIt);
        // reachable is kept and asked again for later targets, so it has to answer for any level,
        // not only the next.
        raiser.Show(level, atTop, reachable);
    }
}
