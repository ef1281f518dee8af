/*
 * Shows one drawn card, which lies face down and is turned by a timer or by a touch. Show comes
 * first, because it sets drawn and grade, which Whole, Touch and Turn read, and puts back what an
 * earlier turn changed. TurnLater then keeps the pending call in turn, and Touch takes that field
 * as the state: while it is set a touch turns the card, afterwards a touch explains it. Turn
 * squeezes the face flat, swaps the sides and lets it spring open.
 */
namespace Nivra.Game;

/// <summary>What one draw of a summon brought: a whole card, new or turned into pieces, or a few pieces.</summary>
sealed class SummonResultCard : Component
{
    readonly Node face, front, reverse, few, newIcon, exchange;
    readonly CardInfoUI cardinfo = new();
    readonly CardShine shine = new();
    readonly PiecePicture piece = new(), exchangePiece = new();
    readonly PieceGauge gauge = new();
    readonly Particles stars = new(SummonSparks.Burst(1));
    readonly Box edge = new() { Radius = 16 };
    readonly Image rim, glow;
    readonly Label exchangeCount, pieceCount, pieceName;
    /// <summary>
    /// Null until the first Show, so Whole can't be asked before that.
    /// </summary>
    SummonedCard drawn = null!;
    Call? turn;
    /// <summary>
    /// The BoneStar of the heroine or aide; 1 if neither table knows the id.
    /// </summary>
    int grade;

    public SummonResultCard()
    {
        Node.Place = Place.At(0, 0, CardInfoUI.Width, CardInfoUI.Height);
        Node.Add(
            Pressable(Place.Fill(), Touch, face = Group(Place.Fill(),
                reverse = Group(Place.Fill(),
                    Picture("summon/reverse", Place.Fill()),
                    rim = Picture("", Place.Fill(-8, -10, -8, -10))),
                front = Group(Place.Fill(),
                    few = Group(Place.Fill(),
                        edge.At(Place.Fill(4, 4, 4, 4)),
                        new Box { Color = Colors.Read("4a44a0"), Lower = Style.Night, Radius = 14 }.At(Place.Fill(6, 6, 6, 6)),
                        glow = Picture("shine/glow", Place.At(0, 14, 210, 220)),
                        piece.At(Place.At(6, 22, 144, 144)),
                        pieceCount = Count(Place.BottomRight(10, 40, 80, 40), Style.Large),
                        pieceName = Count(Place.Bottom(32, up: 12, side: 12), Style.Small, Align.Middle)),
                    cardinfo.At(Place.Fill()),
                    shine.At(Place.Fill(8, 8, 8, 8)),
                    newIcon = Picture("marks/new", Place.TopRight(-12, -12, 56, 56), Fit.Contain),
                    exchange = Group(Place.TopRight(-14, -14, 64, 64),
                        exchangePiece.At(Place.Fill()), exchangeCount = Count(Place.Fill(0, 0, 4, -8))),
                    gauge.At(Place.Bottom(28, up: -22, side: 8))))),
            stars.At(Place.Fill()));
        glow.Glow = true;
    }

    /// <summary>Shines behind a whole card. Its owner lays it below all the cards.</summary>
    public SummonLight Light { get; } = new(even: true);

    public bool Whole => drawn.IsWhole;

    /// <summary>It lies face down at first; its rim already tells the grade.</summary>
    public void Show(SummonedCard card)
    {
        var (heroine, aide) = (CharacterTBL.GetData(card.Id), AideTBL.GetData(card.Id));
        (drawn, grade) = (card, heroine?.BoneStar ?? aide?.BoneStar ?? 1);
        // The card is used again for later draws, so a flip still under way must not go on with
        // the new one.
        Tweens.Stop(face);
        // Likewise an old timer would turn the new card too early.
        turn?.Cancel();
        (face.Scale, reverse.On, front.On, stars.Node.On, Light.Node.On) = (Vector2.One, true, false, false, false);
        (cardinfo.Node.On, few.On, newIcon.On, exchange.On) =
            (Whole, !Whole, Whole && card.IsFirst, Whole && card is { IsFirst: false, Count: > 0 });
        (rim.Sprite, glow.Color) = (Whole ? $"cards/rim_{grade}" : "cards/rim_1", Tints.Grade(grade).Fade(.2f * grade));
        (edge.Color, edge.Lower) = (Tints.Grade(grade), Tints.Grade(grade).Fade(.3f));
        shine.Show(Whole ? grade : 0);
        cardinfo.SetUp(card.Id);
        exchangePiece.Show(card.Id, grade, ofAide: heroine == null);
        piece.Show(card.Id, grade, ofAide: heroine == null);
        // Both labels get the count, but at most one is seen: few is on for pieces, exchange for a
        // whole card met before. Such a card with a Count of 10 reads x10 in its corner.
        exchangeCount.Text = pieceCount.Text = Memo.Of("x{0}", card.Count);
        pieceName.Text = StringTBL.GetData(heroine?.NameIndex ?? aide?.NameIndex ?? 0);

        // A first meeting hides the gauge, even though it is still filled below if the card is
        // owned.
        gauge.Node.On = !card.IsFirst;
        if (InventoryManager.I.GetCardByIdx(card.Id) is { } own) gauge.Show(own);
        else if (AideInventoryManager.I.GetCardByIdx(card.Id) is { } owned) gauge.Show(owned);
    }

    /// <summary>It turns by itself then, unless a touch does it before.</summary>
    public void TurnLater(double seconds) => turn = this.Later(seconds, Turn);

    void Touch()
    {
        var info = new DropItem_Info(drawn.Kind, drawn.Id);
        // The touch that turns a card doesn't explain it too; that takes a second one.
        if (turn != null) Turn();
        else if (newIcon.On) SummonEntrance.Explain(Node, info);
        else ItemTips.Show(Node, info, held: false);
    }

    void Turn()
    {
        // A touch may come before the timer, which would otherwise turn the card a second time.
        turn?.Cancel();
        turn = null;
        // The sides are swapped when the width has reached 0, so the change itself isn't seen.
        face.ScaleTo(new Vector2(0, 1.1f), .09).Ease(Ease.InQuad).Then(() =>
        {
            Sounds.Play("snd_ui_common_selectcard");
            // Whole cards stop at the third burst: grade 4 gives Burst(3) with 6 * 9 + 4 = 58
            // sparks. Pieces get Burst(1) with 10, whatever their grade.
            stars.Style = SummonSparks.Burst(Whole ? Math.Min(grade, 3) : 1);
            (reverse.On, front.On, stars.Node.On, Light.Node.On) = (false, true, true, Whole);
            // A whole card bursts open from a narrow, tall shape; pieces unfold from the width of
            // 0.
            if (Whole) face.Scale = new(.6f, 1.5f);
            face.ScaleTo(1, .3).Ease(Ease.OutBack);
            Light.Show(grade, withHeart: false);
        });
    }
}
