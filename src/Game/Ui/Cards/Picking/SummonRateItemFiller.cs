namespace Nivra.Game;

/// <summary>Whom a pool holds and how likely each is, five to a row.</summary>
public sealed class SummonRateItemFiller : Component
{
    readonly List<SummonCharacterReferenceData> m_ItemList = [];
    readonly Grid<SummonRate, SummonRateCard> listScrollRect;

    public SummonRateItemFiller() =>
        Node.Add(listScrollRect = Grid<SummonRate, SummonRateCard>(Place.Fill(), SummonRateCard.InARow, new(0, 168)));

    public void AddCardData(SummonCharacterReferenceData row) => m_ItemList.Add(row);

    public void Clear() => m_ItemList.Clear();

    /// <summary>Shows what has been added since the last time.</summary>
    public void RefreshItems() =>
        listScrollRect.Show(
            [.. m_ItemList.Where(row => row.char_id > 0).Select(row => new SummonRate(row.char_id, row.star, row.Rate))]);

    /// <summary>Rows of five.</summary>
    public int GetItemCount() => (m_ItemList.Count + SummonRateCard.InARow - 1) / SummonRateCard.InARow;
}
