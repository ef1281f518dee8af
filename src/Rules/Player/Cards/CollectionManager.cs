namespace Nivra.Rules;

/// <summary>A heroine in the album, and whether the player has met her.</summary>
public sealed record CollectionCardData(CharacterReferenceData CharacterReferenceData, bool bHave);

/// <summary>The card album: which heroines the player has ever met.</summary>
public sealed class CollectionManager : Singleton<CollectionManager>
{
    readonly HashSet<int> met = [];

    /// <summary>By the grade of birth, the highest first.</summary>
    public ILookup<int, CollectionCardData> AlbumLists => CharacterTBL.GetAlbumList()
        .OrderByDescending(row => row.BoneStar)
        .ToLookup(row => (int)row.BoneStar, row => new CollectionCardData(row, Has(row.ReferenceID)));

    public override void Init() => met.Clear();

    public void AddCard(int characterId)
    {
        if (CharacterTBL.GetData(characterId) is { InAlbum: true }) met.Add(characterId);
    }

    public bool Has(int characterId) => met.Contains(characterId);

    /// <summary>Steps through the heroines met.</summary>
    public int GetMainBGCardID(int characterId, bool next) => Step(met, characterId, next);

    /// <summary>Highest id first, staying at the ends. From somebody who isn't among them the way leads to the first.</summary>
    internal static int Step(IEnumerable<int> ids, int from, bool next)
    {
        List<int> order = [.. ids.Distinct().OrderDescending()];
        if (order.Count == 0) return from;
        var place = order.IndexOf(from);
        return order[place < 0 ? 0 : Math.Clamp(place + (next ? 1 : -1), 0, order.Count - 1)];
    }
}
