namespace Nivra.Rules;

/// <summary>
/// The player's decks of six places, and the enemies of a battle. Decks up to 8 live on the server, the others on this device.
/// Each card also knows its place, since those of other players and enemies stand in no deck here.
/// </summary>
public sealed class DeckManager : Singleton<DeckManager>
{
    public const int Places = 6;
    const int DecksOfMode = 5;

    static readonly DECK_INDEX[] firsts =
    [
        DECK_INDEX.E_NORMAL_1, DECK_INDEX.E_PVP_1VS1_1, DECK_INDEX.E_PVP_3VS3_1,
        DECK_INDEX.E_FIRE, DECK_INDEX.E_WATER, DECK_INDEX.E_WIND, DECK_INDEX.E_LIGHT, DECK_INDEX.E_DARK,
        DECK_INDEX.E_STRATEGY_1, DECK_INDEX.E_SUBJUGATION_1, DECK_INDEX.E_HARD_STAGE_1,
    ];

    readonly CardData?[][] decks = [.. Enumerable.Range(0, (int)DECK_INDEX.E_MAX).Select(_ => new CardData?[Places])];
    DECK_INDEX current, stageDeck;
    DECK_USE_TYPE useType;

    public override void Init()
    {
        ClearAll();
        current = stageDeck = PrevDeckIndex = DECK_INDEX.E_NORMAL_1;
        useType = DECK_USE_TYPE.E_INVEN;
        (OpponentDeck, oppontIdx) = ([], 0);
    }

    // The deck on screen

    public DECK_INDEX CURRENT_DECK_INDEX
    {
        get => current;
        set
        {
            current = value;
            if (value != DECK_INDEX.E_PVP_3VS3_1) PrevDeckIndex = value;
            if (useType == DECK_USE_TYPE.E_STAGE) stageDeck = value;
        }
    }

    /// <summary>The deck shown last, the team arena's first aside.</summary>
    public DECK_INDEX PrevDeckIndex { get; private set; }

    /// <summary>Stages come back to the deck they were fought with last.</summary>
    public DECK_USE_TYPE CURRENT_DECK_USE_TYPE
    {
        get => useType;
        set
        {
            useType = value;
            if (value == DECK_USE_TYPE.E_STAGE) current = stageDeck;
        }
    }

    /// <summary>Whether the deck screen may step to the next or the previous deck of the group.</summary>
    public bool IsChangeDeck(bool next)
    {
        (DECK_INDEX first, DECK_INDEX last)? group = useType switch
        {
            DECK_USE_TYPE.E_INVEN => (DECK_INDEX.E_NORMAL_1, DECK_INDEX.E_PVP_3VS3_1),
            DECK_USE_TYPE.E_STAGE => (DECK_INDEX.E_NORMAL_1, DECK_INDEX.E_NORMAL_5),
            DECK_USE_TYPE.E_PVP when ArenaManager.I.arenaType == eArenaType.single =>
                (DECK_INDEX.E_PVP_1VS1_1, DECK_INDEX.E_PVP_1VS1_1),
            DECK_USE_TYPE.E_PVP => (DECK_INDEX.E_PVP_3VS3_1, DECK_INDEX.E_PVP_3VS3_3),
            DECK_USE_TYPE.E_STRATEGY => (DECK_INDEX.E_STRATEGY_1, DECK_INDEX.E_STRATEGY_5),
            DECK_USE_TYPE.E_SUBJUGATION => (DECK_INDEX.E_SUBJUGATION_1, DECK_INDEX.E_SUBJUGATION_5),
            _ => null,
        };
        return group is not { } g || (next ? current < g.last : current > g.first);
    }

    /// <summary>As the player counts them: the teams of each mode begin with 1.</summary>
    public static int NumberOf(DECK_INDEX deck) => deck - firsts.Last(first => first <= deck) + 1;

    // Contents

    public void SetDeck(DECK_INDEX deck, int place, CardData? card)
    {
        if (card == null || place is < 0 or >= Places) return;
        var id = card.BaseData.ReferenceID;
        if (Array.Exists(decks[(int)deck], other => other?.BaseData.ReferenceID == id))
        {
            Logger.E($"겹침 {(int)deck}번덱 id = [{id}]");
            return;
        }
        decks[(int)deck][place]?.SetSlotIndex(deck, -1);
        decks[(int)deck][place] = card;
        card.SetSlotIndex(deck, place);
    }

    public void ClearDeck(DECK_INDEX deck)
    {
        foreach (var card in decks[(int)deck]) card?.SetSlotIndex(deck, -1);
        Array.Clear(decks[(int)deck]);
    }

    /// <summary>For the login, whose new cards stand in no deck yet.</summary>
    public void ClearAll() => Array.ForEach(decks, Array.Clear);

    /// <summary>Saves what a deck screen shows: one card or none for each place.</summary>
    public void ChangeDeck(DECK_INDEX deck, IReadOnlyList<CardData?> places)
    {
        ClearDeck(deck);
        for (var place = 0; place < places.Count; place++) SetDeck(deck, place, places[place]);
    }

    /// <summary>Whether a deck screen shows anything but the saved deck, its order included.</summary>
    public bool IsChanged(DECK_INDEX deck, IReadOnlyList<CardData?> places) => !decks[(int)deck].SequenceEqual(places);

    public List<CardData> GetDeckCardList(DECK_INDEX deck) => [.. decks[(int)deck].OfType<CardData>()];
    public List<CardData> GetCurrentDeckCardList() => GetDeckCardList(current);
    public int GetDeckCardCount(DECK_INDEX deck) => decks[(int)deck].Count(card => card != null);

    public int GetStrategyDeckCount() =>
        Enumerable.Range((int)DECK_INDEX.E_STRATEGY_1, DecksOfMode).Count(deck => GetDeckCardCount((DECK_INDEX)deck) > 0);

    // Power

    public TeamBuffReferenceData? GetTeamBuffData(IReadOnlyList<CardData> cards) => DeckPowerInfo.BuffOf(cards);

    public DeckPowerInfo GetDeckPower(IReadOnlyList<CardData> cards) => DeckPowerInfo.Of(cards);

    public int GetCurrentDeckOverall() => GetDeckPower(GetCurrentDeckCardList()).totalOverall;

    // Enemies

    /// <summary>The arena opponent of the coming battle: first deck, and the player it belongs to.</summary>
    public List<CardData> OpponentDeck { get; set; } = [];
    public int oppontIdx { get; set; }

    public int GetMonsterPower(eGameMode mode, MonsterSetReferenceData set) =>
        GetDeckPower(MakeMonsterDeck(mode, set)).totalOverall;

    public List<CardData> MakeMonsterDeck(eGameMode mode, MonsterSetReferenceData set)
    {
        // Strategy training sets level and star by the difficulty the player chose, not by the monster set.
        var day = mode == eGameMode.Strategy ? StrategyManager.I.DayRewardReferenceData : null;
        var deck = new List<CardData>();
        for (var i = 0; i < Places; i++)
        {
            var id = set.MonsterID[i];
            if (id <= 0) continue;
            if (CharacterTBL.GetData(id) == null)
            {
                Logger.E("Don't Load Monster Card");
                continue;
            }
            var card = new CardData(id, i + 1, false) { Star = day?.Mon_grade ?? set.MonsterLimitCount[i] };
            card.SetLevel(day != null ? StrategyManager.I.set_Level : set.MonsterLevel[i]);
            card.SetMobBonusStat(set, day);
            card.SetSlotIndex(DECK_INDEX.E_NORMAL_1, i + 1);
            deck.Add(card);
        }
        return deck;
    }

    /// <summary>The monster set of the battle being prepared; modes with several waves give each its own. 0 for none.</summary>
    public static int GetMonsterSetID(eGameMode mode, int wave) => mode switch
    {
        eGameMode.Stage when StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.NORMAL =>
            StageManager.I.ReferenceData?.MonsterSetID,
        eGameMode.Stage => Wave(StageManager.I.HardReferenceData?.MonsterSet, wave),
        eGameMode.Tower => TowerManager.I.ReferenceData?.MonsterSetID,
        eGameMode.AttributeDungeon => AttributeDungeonManager.I.ReferenceData?.MonsterSetID,
        eGameMode.TrainingCenter => DefaultDataTBL.GetData(DefaultData.training_boss_id),
        eGameMode.Strategy => Wave(StrategyManager.I.ReferenceData?.MonsterSet, wave),
        eGameMode.EventDungeon => EventManager.I.m_DungeonReferenceData?.m_MonsterSetID,
        eGameMode.EventStage => EventManager.I.m_StageReferenceData?.MonsterSetID,
        eGameMode.Subjugation => Wave(SubjugationManager.I.m_SubjugationReferenceData?.MonsterSet, wave),
        eGameMode.Pvp => 0,
    } ?? 0;

    static int? Wave(int[]? sets, int wave) => wave < sets?.Length ? sets[wave] : null;

    // Decks kept on this device: the player's index and six card keys, each followed by "|"

    /// <summary>What another player of this device has left there moves to a place of his own.</summary>
    public static void SaveContentsUseDeck(DECK_INDEX deck, IEnumerable<int> keys)
    {
        var last = World.Settings.Get(deck.ToString(), "");
        if (last != "" && !last.StartsWith($"{PlayerData.I.UserIndex}|"))
            World.Settings.Set($"{last.Split('|')[0]}|{deck}", last);
        World.Settings.Set(deck.ToString(), string.Concat(keys.Prepend(PlayerData.I.UserIndex).Select(field => $"{field}|")));
    }

    public void LoadContentsDeck()
    {
        for (var deck = DECK_INDEX.E_FIRE; deck < DECK_INDEX.E_MAX; deck++)
        {
            var saved = World.Settings.Get(deck.ToString(), "");
            if (!saved.StartsWith($"{PlayerData.I.UserIndex}|"))
                saved = World.Settings.Get($"{PlayerData.I.UserIndex}|{deck}", saved);
            if (saved == "") continue;
            int[] fields = [.. saved.Split('|')
                .Take(Places + 1)
                .TakeWhile(field => int.TryParse(field, out _))
                .Select(int.Parse)];
            if (fields.Length <= Places)
                Logger.W($"The saved deck {deck} cannot be read: {saved}");
            else if (fields[0] == PlayerData.I.UserIndex)
                InventoryManager.I.ChangeDeck(deck, fields[1..]);
        }
    }

    /// <summary>A mode entered for the first time starts with a copy of the first deck.</summary>
    public void CheckEmptyDeckAndCopy(DECK_INDEX first)
    {
        for (var deck = first; deck < first + DecksOfMode; deck++)
            if (GetDeckCardCount(deck) > 0) return;
        var origin = decks[(int)DECK_INDEX.E_NORMAL_1];
        ChangeDeck(first, origin);
        SaveContentsUseDeck(first, origin.Select(card => card?.CardKey ?? 0));
    }
}
