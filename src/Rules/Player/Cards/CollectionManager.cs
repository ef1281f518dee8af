namespace Nivra.Rules;

/// <summary>The card album: which heroines the player has ever met.</summary>
public sealed class CollectionManager : Singleton<CollectionManager>
{
    readonly SortedSet<int> met = [];

    public override void Init() => met.Clear();

    public void AddCard(int characterId)
    {
        if (CharacterTBL.GetAlbumList().Exists(row => row.ReferenceID == characterId)) met.Add(characterId);
    }

    public bool Has(int characterId) => met.Contains(characterId);

    /// <summary>Steps through the heroines met, highest id first, and stays at the ends.</summary>
    public int GetMainBGCardID(int characterId, bool next)
    {
        if (met.Count == 0) return characterId;
        if (!met.Contains(characterId)) return met.Max;
        var rest = next ? met.GetViewBetween(int.MinValue, characterId - 1) : met.GetViewBetween(characterId + 1, int.MaxValue);
        return rest.Count == 0 ? characterId : next ? rest.Max : rest.Min;
    }
}
