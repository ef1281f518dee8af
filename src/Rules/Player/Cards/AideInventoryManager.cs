/*
 * Holds the aide records that card stats, story rewards and the aide lists are worked out from.
 * SetAllAideCards has to run first: it creates a blank record per album row, and SetCard then
 * copies the owned state into it. Later changes edit those same records in place, found by table
 * id when aides or pieces are gained and by server key when they are raised or spent. The list
 * queries and red dots are computed from the current records on each call.
 */
namespace Nivra.Rules;

/// <summary>The player's aides, one record for each of the album, met or not.</summary>
public sealed class AideInventoryManager : Singleton<AideInventoryManager>
{
    public List<AideData> Invenlist { get; } = [];

    public override void Init() => Invenlist.Clear();

    public void SetAllAideCards()
    {
        // Starting over avoids duplicates but also drops owned state, so SetCard has to fill the
        // records again afterwards.
        Invenlist.Clear();
        foreach (var row in AideTBL.GetAlbumList())
            if (row.StoryOpen == 0) Invenlist.Add(new AideData(row.ReferenceID, -1));
    }

    /// <summary>The login's record of an owned aide.</summary>
    public void SetCard(AideData aide) => GetCardByIdx(aide.BaseData.ReferenceID)?.Copy(aide);

    /// <summary>Adds a whole aide or pieces; true when one has joined who was not there before.</summary>
    public bool AddNewCard(int key, int aideId, int count, bool isWholeAide)
    {
        // Two cases end here: an id the table lacks, which is logged, and a known aide without a
        // record, which is passed over silently.
        if (GetCardByIdx(aideId) is not { } aide)
        {
            if (AideTBL.GetData(aideId) == null) Logger.W($"{aideId}의 에이드 정보가 없습니다.");
            return false;
        }
        // Only a whole aide at star 0 joins, at star 1 and level 1 with her pieces untouched. One
        // already owned falls through and counts as pieces: 5 held and a count of 10 make 15.
        if (isWholeAide && aide.Star == 0)
        {
            (aide.CardKey, aide.Star, aide.Level) = (key, 1, 1);
            return true;
        }
        // Pieces can arrive before the aide does; taking the key now lets ActiveCard find her by
        // it later, while Star stays 0.
        if (!isWholeAide) aide.CardKey = key;
        aide.StackCount += count;
        return false;
    }

    /// <summary>
    /// With an unknown key the first call returns false and the level step is skipped.
    /// </summary>
    public bool ActiveCard(long key, int star, int level, int pieces) => UgradeCard(key, star, pieces) && LevelupCard(key, level);

    public bool LevelupCard(long key, int level)
    {
        if (GetCardByKey(key) is not { } aide) return false;
        aide.Level = level;
        return true;
    }

    /// <summary>
    /// The pieces given are the total left, not the number spent: with 30 held and 20 used, pass
    /// 10. UseCardPiece takes the number spent instead.
    /// </summary>
    public bool UgradeCard(long key, int star, int pieces)
    {
        if (GetCardByKey(key) is not { } aide) return false;
        (aide.Star, aide.StackCount) = (star, pieces);
        return true;
    }

    public void UseCardPiece(long key, int count)
    {
        if (GetCardByKey(key) is { } aide) aide.StackCount -= count;
    }

    /// <summary>
    /// Unmet aides share key -1, so a key singles out one aide only after it was assigned;
    /// CardData.Aide asks only with keys above 0.
    /// </summary>
    public AideData? GetCardByKey(long key)
    {
        foreach (var aide in Invenlist)
            if (aide.CardKey == key) return aide;
        return null;
    }

    public AideData? GetCardByIdx(int aideId)
    {
        foreach (var aide in Invenlist)
            if (aide.BaseData.ReferenceID == aideId) return aide;
        return null;
    }

    public int GetCardStackCount(int aideId) => GetCardByIdx(aideId)?.StackCount ?? 0;
    /// <summary>
    /// Aides above level 0 out of all records, such as 3/40.
    /// </summary>
    public string GetCardCountState() => $"{Invenlist.Count(aide => aide.Level > 0)}/{Invenlist.Count}";

    // Lists for the screens; CLASS.NONE asks for every class

    IEnumerable<AideData> Of(CLASS type) => Invenlist.Where(aide => type == CLASS.NONE || aide.BaseData.Class == type);

    /// <summary>
    /// True sorts before false when descending, so aides ready to be activated lead. The closing
    /// ReferenceID keeps the order of otherwise equal aides fixed.
    /// </summary>
    public List<AideData> GetCardList(CLASS type) => Of(type)
        .OrderByDescending(aide => aide.IsActiveCard())
        .ThenByDescending(aide => aide.Level)
        .ThenByDescending(aide => aide.BaseData.BoneStar)
        .ThenBy(aide => aide.BaseData.Class)
        .ThenBy(aide => aide.BaseData.Property)
        .ThenBy(aide => aide.BaseData.ReferenceID)
        .ToList();

    /// <summary>NONE asks for every element.</summary>
    public List<AideData> GetCardPropertyList(PROPERTY element) => Invenlist
        .Where(aide => element == PROPERTY.NONE || aide.BaseData.Property == element)
        .OrderByDescending(aide => aide.IsActiveCard())
        .ThenByDescending(aide => aide.Level)
        .ThenByDescending(aide => aide.Star)
        .ThenByDescending(aide => aide.BaseData.BoneStar)
        .ThenBy(aide => aide.BaseData.Property)
        .ThenBy(aide => aide.BaseData.ReferenceID)
        .ToList();

    /// <summary>
    /// Activated aides come first, and among them those with a story reward waiting.
    /// </summary>
    public List<AideData> GetStoryAideList(CLASS type) => Of(type)
        .OrderByDescending(aide => aide.Star > 0)
        .ThenByDescending(aide => aide.isStoryReward())
        .ThenByDescending(aide => aide.BaseData.BoneStar)
        .ThenBy(aide => aide.BaseData.Class)
        .ThenBy(aide => aide.BaseData.Property)
        .ThenBy(aide => aide.BaseData.ReferenceID)
        .ToList();

    /// <summary>Aides at their last star who still hold pieces: these can be exchanged.</summary>
    public List<AideData> GetMaxCard() => Invenlist
        .Where(aide => aide.IS_MAX && aide.StackCount > 0)
        .OrderByDescending(aide => aide.BaseData.BoneStar)
        .ToList();

    /// <summary>Aide ids that the heroine could wear, best match first.</summary>
    public List<int> GetEquipPossibleList(CardData card) =>
    [
        .. Of(card.BaseData.Class)
            .Where(aide => aide.Star > 0 && card.GetSlotAideIndex(aide.CardKey) == 0)
            .OrderByDescending(aide => aide.BaseData.Property == card.BaseData.Property)
            .ThenByDescending(aide => aide.Level)
            .ThenByDescending(aide => aide.Star)
            .ThenByDescending(aide => aide.BaseData.BoneStar)
            .ThenByDescending(aide => aide.BaseData.ReferenceID)
            .Select(aide => aide.BaseData.ReferenceID),
    ];

    // Red dots

    public bool IsIssue() => Invenlist.Exists(aide => aide.IS_MAX && aide.StackCount > 0);
    public bool GetCardUpgrade() => Invenlist.Exists(aide => aide.IsUpgrade());
    public bool GetStroyRewardCheck() => Invenlist.Exists(aide => aide.isStoryReward());
}
