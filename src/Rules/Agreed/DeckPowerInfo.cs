namespace Nivra.Rules;

/// <summary>The power of a deck and the buff its mix of elements earns.</summary>
public readonly record struct DeckPowerInfo(int totalOverall, TeamBuffReferenceData? teamBuff)
{
    public static DeckPowerInfo Of(IReadOnlyList<CardData> cards)
    {
        var buff = BuffOf(cards);
        return new(cards.Sum(card => card.GetOverall(buff)), buff);
    }

    /// <summary>
    /// Light joins the largest group of an element, dark counts for itself: "DE" and "SE" in the keys of the table
    /// name how many dark and how many equal cards the buff asks for.
    /// </summary>
    public static TeamBuffReferenceData? BuffOf(IReadOnlyList<CardData> cards)
    {
        Span<int> count = stackalloc int[(int)PROPERTY.DARK + 1];
        foreach (var card in cards) count[(int)card.BaseData.Property]++;

        var (best, second, darkIsBest) = (0, 0, false);
        foreach (var element in (ReadOnlySpan<PROPERTY>)[PROPERTY.FIRE, PROPERTY.WATER, PROPERTY.WIND, PROPERTY.DARK])
        {
            var n = count[(int)element];
            if (n > best) (second, best, darkIsBest) = (best, n, element == PROPERTY.DARK);
            else if (n > second) second = n;
        }
        var same = best + count[(int)PROPERTY.LIGHT];
        var dark = count[(int)PROPERTY.DARK];

        var key = dark == 0 ? "" : $"DE{(darkIsBest ? same : dark)}";
        if (darkIsBest)
        {
            if (second >= 1) key += $"_SE{same}";
        }
        else if (same >= 3)
        {
            key += dark == 0 ? $"SE{same}" : $"_SE{same}";
            var longer = $"{key}_{second}";
            if (second >= 2 && (dark == 0 || TeamBuffTBL.ContainsKey(longer))) key = longer;
        }
        return TeamBuffTBL.GetData(key);
    }
}
