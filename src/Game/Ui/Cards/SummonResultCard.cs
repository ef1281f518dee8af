/*
 * Shows one draw and plays its arrival. ApplyData turns id and count into a whole card or pieces
 * and sets every mark; PlayAni comes after it, because the stars depend on the light that
 * ApplyData switched. A press goes to the callback if there is one, else to a tip about the card.
 */
namespace Nivra.Game;

/// <summary>What one draw of a summon brought: a whole card, new or turned into pieces, or a few pieces.</summary>
public sealed class SummonResultCard : Component
{
    /// <summary>Up to so many are pieces; a whole card comes as more.</summary>
    const int MostPieces = 3;

    static readonly ParticleStyle burst = new()
    {
        Sprite = "cards/star_gold", Burst = 12, Life = (.4f, .9f), Speed = (120, 340), Drag = .9f, Gravity = new(0, -160),
        Size = (12, 30), Growth = [.4f, 1, 0], Colors = [Color.White, Color.White, Color.Transparent], Spin = (-180, 180),
        Glow = false,
    };

    /// <summary>
    /// The face holds everything but light and stars, so PlayAni moves picture, marks and gauge as
    /// one.
    /// </summary>
    readonly Node face, newIcon, exchange, light;
    readonly CardInfoUI cardinfo;
    readonly CardShine shine;
    readonly PiecePicture piece, exchangePiece;
    readonly Label exchangeCount, pieceCount;
    readonly PieceGauge gauge;
    readonly Particles stars;
    int index;
    Action<int>? callback;

    public SummonResultCard()
    {
        Node.Place = Place.At(0, 0, CardInfoUI.Width, CardInfoUI.Height + InvenCardCell.Below);
        Node.Add(
            light = Shine(Place.At(0, 20, 300, 300), Color.White),
            face = Pressable(Place.Fill(), Press,
                Group(Place.Fill(bottom: InvenCardCell.Below),
                    cardinfo = new CardInfoUI().At(Place.Fill()),
                    shine = new CardShine().At(Place.Fill(8, 8, 8, 8)),
                    newIcon = Picture("marks/new", Place.TopRight(-8, -8, 60, 60), Fit.Contain),
                    exchange = Group(Place.BottomRight(-4, 44, 76, 76),
                        exchangePiece = new PiecePicture().At(Place.Fill()), exchangeCount = Count(Place.Fill(0, 0, 4, 0))),
                    piece = new PiecePicture().At(Place.At(0, 0, 148, 148)),
                    pieceCount = Count(Place.BottomMiddle(0, 4, 140, 32), Style.Body, Align.Middle)),
                gauge = new PieceGauge().At(Place.Bottom(32, side: 4))),
            stars = new Particles(burst).At(Place.Fill()));
        stars.Node.Hide();
    }

    /// <summary>Id of the heroine or the aide.</summary>
    public int CARD_INDEX { get; private set; }

    /// <param name="click">Nothing explains the card instead.</param>
    public void ApplyData(int index, int id, Action<int>? click, int count, bool isNew)
    {
        var (heroine, aide) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        // An id in neither table leaves the card as it was, since nothing has been assigned yet.
        if (heroine == null && aide == null) return;
        (CARD_INDEX, this.index, callback) = (id, index, click);
        // A count of 3 is pieces, 4 a whole card. The heroine's row wins if both tables know the
        // id.
        var (grade, ofAide, whole) = (heroine?.BoneStar ?? aide!.BoneStar, heroine == null, count > MostPieces);
        (cardinfo.Node.On, piece.Node.On, pieceCount.Node.On) = (whole, !whole, !whole);
        newIcon.On = whole && isNew;
        // A whole card that isn't new shows the pieces it became; one that is new shows the mark
        // instead, and pieces show neither.
        exchange.On = whole && !isNew;
        light.On = whole && grade > 2;
        shine.Show(whole ? grade : 0);
        if (whole) cardinfo.SetUp(id);
        exchangePiece.Show(id, grade, ofAide);
        piece.Show(id, grade, ofAide);
        exchangeCount.Text = pieceCount.Text = Memo.Of("x{0}", count);
        // Each child of the light must carry an Image, or this throws.
        foreach (var part in light.Children) part.Get<Image>()!.Color = Tints.Grade(grade).Fade(.6f);

        // Only a card owned before has progress to show.
        gauge.Node.On = !isNew;
        if (isNew) return;
        if (InventoryManager.I.GetCardByIdx(id) is { } card) gauge.Show(card);
        else if (AideInventoryManager.I.GetCardByIdx(id) is { } owned) gauge.Show(owned);
    }

    /// <summary>Drops onto the table with stars around it.</summary>
    public void PlayAni()
    {
        (face.Scale, face.Opacity) = (new(1.7f), 0);
        // The fade ends at .12 while the face still shrinks from 1.7, so it is fully visible
        // before it lands; the stars start at that same moment.
        face.ScaleTo(1, .28).Ease(Ease.OutBack);
        face.FadeTo(1, .12);
        stars.Node.Hide();
        if (light.On) this.Later(.12, stars.Node.Show);
    }

    void Press()
    {
        // The callback gets the index given to ApplyData, not the card's id. For the tip the
        // inventory decides the kind: an id that InventoryManager doesn't find counts as an aide.
        if (callback != null) callback(index);
        else ItemTips.Show(face, new(InventoryManager.I.GetCardByIdx(CARD_INDEX) != null ? REWARD_ITEM_TYPE.CARD
            : REWARD_ITEM_TYPE.AIDE, CARD_INDEX), held: false);
    }
}
