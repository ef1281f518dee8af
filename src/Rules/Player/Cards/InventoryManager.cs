namespace Nivra.Rules;

/// <summary>What an inventory list is opened for.</summary>
public enum InvenType { None, Limit, LevelUp, TeamSetting, PlayerInfo }

/// <summary>The player's heroines, one record for each of the album: who was never met is there too and gathers pieces.</summary>
public sealed class InventoryManager : Singleton<InventoryManager>
{
    /// <summary>The sixth-best heroine gives her level to those in the level-sync slots.</summary>
    public const int SyncSources = 6;

    public List<CardData> Invenlist { get; } = [];

    /// <summary>Costumes owned, each once.</summary>
    public List<SkinReferenceData> skinList { get; } = [];

    /// <summary>Heroines never met count as well.</summary>
    public int MaxCardCount { get; private set; } = 100;

    public override void Init()
    {
        Invenlist.Clear();
        skinList.Clear();
    }

    // Replies change the inventory here

    public void SetAllNivraCards()
    {
        Invenlist.Clear();
        foreach (var row in CharacterTBL.GetAlbumList())
            if (row.StoryOpen == 0) Add(new CardData(row.ReferenceID, -1, true));
    }

    void Add(CardData card)
    {
        Invenlist.Add(card);
        World.Screens.CardAdded(card);
    }

    /// <summary>The login's record of an owned card. Call <see cref="RecomputeSyncLevel"/> when all have come.</summary>
    public void SetCharacterCard(CardData card) => GetCardByIdx(card.BaseData.ReferenceID)?.Copy(card);

    public CardData NewCard(int key, int characterId, int level, int star, bool isNew)
    {
        var card = new CardData(characterId, key, true) { Star = star, bNewCard = isNew };
        card.SetLevel(Math.Max(level, 1));
        Add(card);
        CollectionManager.I.AddCard(characterId);
        RecomputeSyncLevel();
        return card;
    }

    /// <summary>Adds a whole card or pieces; true when a heroine has joined who was not there before.</summary>
    public bool AddNewCard(int key, int characterId, int count, bool isWholeCard)
    {
        if (GetCardByIdx(characterId) is not { } card) return false;
        if (isWholeCard && card.Star == 0)
        {
            card.CardKey = key;
            card.Star = 1;
            card.SetLevel(1);
            RecomputeSyncLevel();
            return true;
        }
        if (!isWholeCard) card.CardKey = key;
        card.StackCount += count;
        return false;
    }

    public void UseCardPiece(long key, int count)
    {
        if (GetCardByKey(key) is { } card) card.StackCount -= count;
    }

    public bool LevelupCard(long key, int level)
    {
        if (GetCardByKey(key) is not { } card) return false;
        card.SetLevel(level);
        RecomputeSyncLevel();
        return true;
    }

    public bool UgradeCard(long key, int star, int pieces)
    {
        if (GetCardByKey(key) is not { } card) return false;
        card.Star = star;
        card.StackCount = pieces;
        return true;
    }

    public bool ActiveCard(long key, int star, int level, int pieces) => UgradeCard(key, star, pieces) && LevelupCard(key, level);

    public void Remove(long key)
    {
        if (GetCardByKey(key) is not { } card) return;
        World.Screens.CardRemoved(key);
        Invenlist.Remove(card);
        RecomputeSyncLevel();
    }

    /// <summary>Whoever isn't there yet stays out: the device may keep the team of another account.</summary>
    public void ChangeDeck(DECK_INDEX deck, IReadOnlyList<int> keys) =>
        DeckManager.I.ChangeDeck(deck, [.. keys.Select(key => GetCardByKey(key) is { Star: > 0 } card ? card : null)]);

    public void AddSkin(int id)
    {
        if (IsSkin(id)) return;
        if (SkinTBL.GetData(id) is { } skin) skinList.Add(skin);
        else Logger.W($"Costume {id} has no row and is left out");
    }

    public void ClearNewCard() => Invenlist.ForEach(card => card.bNewCard = false);

    /// <summary>To be called whenever a level, an activation or a level-sync slot has changed.</summary>
    public void RecomputeSyncLevel()
    {
        if (GetSynchronizationCardList() is [.., var last]) PlayerData.I.SynchronizationLevel = last.LEVEL;
    }

    // Single cards

    public CardData? GetCardByKey(long key)
    {
        foreach (var card in Invenlist)
            if (card.CardKey == key) return card;
        return null;
    }

    public CardData? GetCardByIdx(int characterId)
    {
        foreach (var card in Invenlist)
            if (card.BaseData.ReferenceID == characterId) return card;
        return null;
    }

    public List<CardData> GetCardList(int characterId) => Invenlist.FindAll(card => card.BaseData.ReferenceID == characterId);

    /// <summary>Steps through the heroines, owned or not.</summary>
    public int GetMainBGCardID(int characterId, bool next) => CollectionManager.Step(
        Invenlist.Where(card => card.IsHeroine).Select(card => card.BaseData.ReferenceID), characterId, next);

    public int GetCardStackCount(int characterId) => GetCardByIdx(characterId)?.StackCount ?? 0;

    /// <summary>A card as she is now, to be shown beside what she becomes.</summary>
    public CardData? CopyCardData(int characterId)
    {
        if (GetCardByIdx(characterId) is not { } card) return null;
        var copy = new CardData(characterId, card.CardKey, true);
        copy.Copy(card);
        return copy;
    }

    public bool IsMaxCount() => Invenlist.Count >= MaxCardCount;
    public string GetCardCountState() => $"{Invenlist.Count(card => card.LEVEL > 0)}/{Invenlist.Count}";
    public int GetMaxStarCardCount() => Invenlist.Count(card => card.Star >= GradeDataTBL.TopStar);
    public bool IsSkin(int id) => skinList.Exists(skin => skin.ReferenceID == id);

    /// <summary>Key of the card that wears the aide, 0 for none.</summary>
    public int GetLinkAideIndex(int aideKey) => Invenlist.Find(card => card.GetSlotAideIndex(aideKey) > 0)?.CardKey ?? 0;

    public List<int> GetEquipCardList(int itemKey) =>
        [.. Invenlist.Where(card => card.isEquipKey(itemKey)).Select(card => card.CardKey)];

    // Lists for the screens

    public List<CardData> GetCardList(InvenType type, PROPERTY property = PROPERTY.NONE) => Invenlist
        .Where(card => type switch
        {
            InvenType.Limit => card.IsUpgrade(),
            InvenType.LevelUp => card.IsLevelup(),
            InvenType.TeamSetting or InvenType.PlayerInfo => card.IsHeroine,
            _ => true,
        })
        .Where(card => card.IsOf(property))
        .OrderByDescending(card => card.LEVEL)
        .ThenByDescending(card => card.BaseData.BoneStar)
        .ThenByDescending(card => card.BaseData.ReferenceID)
        .ToList();

    public List<CardData> GetCardList(PROPERTY property) => Invenlist
        .Where(card => card.IsHeroine && card.IsOf(property))
        .OrderByDescending(card => card.IsActiveCard())
        .ThenByDescending(card => card.LEVEL)
        .ThenBy(card => card.isLevelSync)
        .ThenByDescending(card => card.BaseData.BoneStar)
        .ThenBy(card => card.BaseData.Property)
        .ThenBy(card => card.BaseData.ReferenceID)
        .ToList();

    public List<CardData> GetStoryCardList(PROPERTY property) => Invenlist
        .Where(card => card.IsHeroine && card.IsOf(property))
        .OrderByDescending(card => card.Star > 0)
        .ThenBy(card => card.BaseData.StoryOpen)
        .ThenByDescending(card => card.isStoryReward())
        .ThenByDescending(card => card.BaseData.BoneStar)
        .ThenByDescending(card => card.BaseData.Property)
        .ThenByDescending(card => card.BaseData.ReferenceID)
        .ToList();

    public List<CardData> GetBattleCardList() => [.. Invenlist.Where(card => card.CheckBattleCard)];

    /// <summary>Heroines at their last star who still hold pieces: these can be exchanged.</summary>
    public List<CardData> GetMaxCard() => Invenlist
        .Where(card => card.IS_MAX && card.StackCount > 0)
        .OrderByDescending(card => card.BaseData.BoneStar)
        .ToList();

    /// <summary>Those whose levels count for level sync, best first; nothing without any.</summary>
    /// <param name="but">Who would be left if she stepped back.</param>
    public List<CardData>? GetSynchronizationCardList(CardData? but = null)
    {
        List<CardData> sources =
        [
            .. Invenlist
                .Where(card => card.Star > 0 && !card.isLevelSync && card != but)
                .OrderByDescending(card => card.LEVEL)
                .ThenByDescending(card => card.BaseData.BoneStar)
                .ThenBy(card => card.BaseData.Property)
                .ThenBy(card => card.BaseData.ReferenceID)
                .Take(SyncSources),
        ];
        return sources.Count > 0 ? sources : null;
    }

    /// <summary>Character ids of those who could wear the aide, best match first.</summary>
    public List<int> GetEquipPossibleList(AideData aide)
    {
        var wearer = GetLinkAideIndex(aide.CardKey);
        return
        [
            .. Invenlist
                .Where(card => card.Star > 0 && card.BaseData.Class == aide.BaseData.Class && card.CardKey != wearer)
                .OrderByDescending(card => card.BaseData.Property == aide.BaseData.Property)
                .ThenByDescending(card => card.LEVEL)
                .ThenByDescending(card => card.BaseData.BoneStar)
                .ThenByDescending(card => card.BaseData.ReferenceID)
                .Select(card => card.BaseData.ReferenceID),
        ];
    }

    // Red dots

    public bool IsIssue() => Invenlist.Exists(card => card.IS_MAX && card.StackCount > 0);
    public bool GetStoryRewardCheck() => Invenlist.Exists(card => card.BaseData.StoryOpen == 0 && card.isStoryReward());
    public bool GetIsEquipUpgrade() => Invenlist.Exists(card => card.isUpgradeEquipAllParts());
    public bool GetCardUpgrade() => Invenlist.Exists(card => card.IsUpgrade());

    /// <summary>A further level-sync slot can be bought.</summary>
    public bool GetLevelSyncPossible()
    {
        var slots = PlayerData.I.SynchronizationList.Count;
        return ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.LEVEL_SYNC)
            && slots < SynchronizationTBL.MaxSlotCount()
            && SynchronizationTBL.GetData(slots + 1) is { } next
            && ItemInvenManager.I.GetItemCount(DefaultDataTBL.GetData(DefaultData.synchronization_item_id)) >= next.cost_coin;
    }
}
