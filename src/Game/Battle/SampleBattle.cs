using static Nivra.Rules.DECK_INDEX;

namespace Nivra.Game;

/// <summary>A battle of each mode for the sample player, as if he had come to it through the mode's screens.</summary>
public static class SampleBattle
{
    /// <summary>The parts of the event that is always there.</summary>
    const int Festival = 2001, FestivalDungeon = 9110, FestivalRoad = 9150;

    /// <param name="First">The first of the decks that fight, and how many there are.</param>
    sealed record Kind(eGameMode Mode, Action Choose, DECK_INDEX First = E_NORMAL_1, int Decks = 1);

    static readonly Dictionary<string, Kind> kinds = new()
    {
        ["stage"] = Campaign(305),
        ["hard"] = new(eGameMode.Stage, HardStage, E_HARD_STAGE_1, 3),
        ["tower"] = new(eGameMode.Tower, () => TowerManager.I.ApplyStage(TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER)[19].ReferenceID)),
        ["dungeon"] = new(eGameMode.AttributeDungeon, Dungeon),
        ["training"] = new(eGameMode.TrainingCenter, () => { }),
        ["strategy"] = new(eGameMode.Strategy, Strategy, E_STRATEGY_1, 3),
        ["hunt"] = new(eGameMode.Subjugation, () => SubjugationManager.I.m_SubjugationReferenceData = SubjugationTBL.GetData(1), E_SUBJUGATION_1, 3),
        ["arena"] = new(eGameMode.Pvp, () => Arena(eArenaType.single), E_PVP_1VS1_1),
        ["team-arena"] = new(eGameMode.Pvp, () => Arena(eArenaType.team), E_PVP_3VS3_1, 3),
        ["event-dungeon"] = new(eGameMode.EventDungeon, EventDungeon),
        ["event-stage"] = new(eGameMode.EventStage, EventStage),
    };

    public static IEnumerable<string> Names => kinds.Keys;

    /// <param name="name">One of <see cref="Names"/>, or the number of a stage.</param>
    /// <param name="level">Of all his heroines; 0 leaves them as they are. 1 loses most battles, 200 wins them.</param>
    /// <returns>Whether there is such a battle.</returns>
    public static bool Start(string name, int level = 0)
    {
        if ((int.TryParse(name, out var stage) ? Campaign(stage) : kinds.GetValueOrDefault(name)) is not { } kind) return false;
        SceneManager.Init();
        SceneManager.m_GameMode = kind.Mode;
        // Far enough for speed and skip.
        StageManager.I.AddStageClearInfo(STAGE_DIFFICULTY_TYPE.NORMAL, 810, 3, true, true);
        for (var deck = 0; deck < kind.Decks; deck++)
        {
            var team = Team(deck);
            if (level > 0) team.ForEach(card => card.SetLevel(level));
            DeckManager.I.ChangeDeck(kind.First + deck, team);
        }
        DeckManager.I.CURRENT_DECK_INDEX = kind.First;
        kind.Choose();
        SceneManager.ChangeScene(nameof(BattleScene));
        return true;
    }

    /// <summary>One of four colourful teams that share nobody.</summary>
    static List<CardData> Team(int number) =>
        [.. InventoryManager.I.Invenlist.Where(card => card.LEVEL > 0).Where((_, i) => i % 4 == (number + 2) % 4).Take(DeckManager.Places)];

    static Kind Campaign(int stage) => new(eGameMode.Stage, () => StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage));

    static void HardStage()
    {
        StageManager.I.m_DiffcultyType = STAGE_DIFFICULTY_TYPE.HARD;
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.HARD, HardStageTBL.All.First(stage => stage.MaxSetCount > 1).ReferenceID);
    }

    static void Dungeon()
    {
        var dungeons = AttributeDungeonManager.I;
        dungeons.ReferenceData = AttributeDungeonStageTBL.GetAttDungeonStageList(PROPERTY.WATER)[3];
        dungeons.TitleName = Say(Texts.Dungeons);
    }

    static void Strategy()
    {
        StrategyManager.I.ApplyStageStrategy(StrategyTBL.GetData(1)!, StrategyDayRewardTBL.GetData(1)!);
        StrategyManager.I.set_Level = 12;
    }

    static void Arena(eArenaType type)
    {
        var arena = ArenaManager.I;
        (arena.arenaType, arena.mySingleArenaInfo.point, arena.myTeamArenaInfo.rankNo) = (type, 1228, 17);
        DeckManager.I.OpponentDeck = Team(3);
        for (var round = 0; round < 3; round++)
        {
            arena.arenaDeck.Add(new());
            arena.arenaDeck[round].arenaCardList.AddRange(Team(3));
        }
    }

    static void EventDungeon()
    {
        var part = Join(FestivalDungeon);
        EventManager.I.SetDungeonReferenceData(part, EventDungeonTBL.GetEventDungeonRefDataList(part.m_TypeValue1)![2]);
    }

    static void EventStage()
    {
        var part = Join(FestivalRoad);
        EventManager.I.SetStageReferenceData(part, EventStageTBL.GetStageList(part.m_TypeValue1)[4]);
    }

    static EventSubRefData Join(int part)
    {
        EventManager.I.AddEventData(part, Festival, 400_000, 400_000, 0);
        return EventManager.I.GetEventSubData(part)!.m_RefData;
    }
}
