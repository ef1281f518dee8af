namespace Nivra.Game;

/// <summary>
/// Pieces held of those for the next star, or for the first: blue while they are too few, green when they do, gold at the end.
/// </summary>
public sealed class PieceGauge : Component
{
    readonly UI_ProgressBar bar;
    readonly Node ready;

    public PieceGauge() => Node.Add(
        bar = Bar("sky", Place.Fill()),
        ready = Picture("buttons/arrow_up", Place.MiddleLeft(-6, 2, 36, 36), Fit.Contain));

    /// <summary>The next star, or the first, can be had now.</summary>
    public bool Ready => ready.On;

    public void Show(CardData card) => Show(card.StackCount, card.Star, card.IS_MAX, card.IsUpgrade() || card.IsActiveCard(),
        GradeDataTBL.PiecesForNextStar(card.BaseData.BoneStar, card.Star) ?? 0);

    public void Show(AideData aide) => Show(aide.StackCount, aide.Star, aide.IS_MAX, aide.IsUpgrade() || aide.IsActiveCard(),
        AideGradeDataTBL.PiecesForNextStar(aide.BaseData.BoneStar, aide.Star) ?? 0);

    /// <summary>On a short gauge the arrow would hide the numbers, so it stands above them.</summary>
    protected override void Resized() => ready.Position = new(-6, Node.Size.X < 120 ? 30 : 2);

    void Show(int held, int star, bool top, bool enough, int cost)
    {
        var needed = star > 0 ? cost : Pieces.OfACard;
        var full = star > 0 && (top || needed <= 0);
        ready.On = enough && !full;
        bar.Sprite = full ? "piece_gauge_2" : enough ? "piece_gauge_1" : "piece_gauge_0";
        bar.Bar.Value = full ? 1 : (float)held / needed;
        bar.Text = full ? "MAX" : Memo.Of("{0} / {1}", held, needed);
    }
}
