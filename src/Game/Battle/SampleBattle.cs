/*
 * Puts the player straight into a battle of a named mode or a numbered stage, with account, decks
 * and target prepared first. The table ties each name to a game mode, its decks and a deferred
 * choice of target. Start looks the name up, changes the account if need be, fills the decks, runs
 * that choice and changes to the battle scene last. The choices leave what they pick in the
 * managers, so the scene is handed nothing directly. Hunt and arena depend on requests that have
 * to settle before their results are read.
 */
using Nivra.Server;
using static Nivra.Rules.DECK_INDEX;

namespace Nivra.Game;

/// <summary>A battle of each mode for the player of the <see cref="Preview"/>, as if he came from the mode's screens.</summary>
public static class SampleBattle
{
    /// <param name="First">The first of the decks that fight, and how many there are.</param>
    sealed record Kind(eGameMode Mode, Action Choose, DECK_INDEX First = E_NORMAL_1, int Decks = 1);

    /// <summary>
    /// Each Choose runs only when Start calls it, so building this table touches no manager. An
    /// entry without deck arguments fights with a single deck, E_NORMAL_1.
    /// </summary>
    static readonly Dictionary<string, Kind> kinds = new()
    {
        ["stage"] = Campaign(305),
        ["hard"] = new(eGameMode.Stage, HardStage, E_HARD_STAGE_1, 3),
        ["tower"] = new(eGameMode.Tower, Tower),
        ["dungeon"] = new(eGameMode.AttributeDungeon, Dungeon),
        ["training"] = new(eGameMode.TrainingCenter, () => TrainingManager.I.rewardType = TRAINING_REWARD_TYPE.GOLD),
        ["strategy"] = new(eGameMode.Strategy, Strategy, E_STRATEGY_1, 3),
        ["hunt"] = new(eGameMode.Subjugation, Hunt, E_SUBJUGATION_1, 3),
        ["arena"] = new(eGameMode.Pvp, () => Arena(eArenaType.single), E_PVP_1VS1_1),
        ["team-arena"] = new(eGameMode.Pvp, () => Arena(eArenaType.team), E_PVP_3VS3_1, 3),
        ["event-dungeon"] = new(eGameMode.EventDungeon, EventDungeon),
        ["event-stage"] = new(eGameMode.EventStage, EventStage),
    };

    public static IEnumerable<string> Names => kinds.Keys;

    /// <param name="name">One of <see cref="Names"/>, or the number of a stage.</param>
    /// <param name="level">Of all his heroines; 0 leaves them as they are. 1 loses most battles, 200 wins them.</param>
    /// <param name="team">Who fights in the first deck; by default his best.</param>
    /// <returns>Whether there is such a battle.</returns>
    public static bool Start(string name, int level = 0, params int[] team)
    {
        // A number bypasses the table: "310" becomes the campaign stage with that ID. For a name
        // the failed parse leaves stage at 0, even for "stage", which plays 305, so no earlier
        // stages are cleared for it. An unknown name returns before anything has changed.
        if ((int.TryParse(name, out var stage) ? Campaign(stage) : kinds.GetValueOrDefault(name)) is not { } kind) return false;
        if (level > 0 || stage > MidGame.Stage || team.Length > 0)
            Preview.Change(account => Advance(account, level, stage, team));
        SceneManager.m_GameMode = kind.Mode;
        // Only his teams for the team arena share nobody.
        for (var deck = 0; deck < kind.Decks; deck++)
            DeckManager.I.ChangeDeck(kind.First + deck, [.. DeckManager.I.GetDeckCardList(E_PVP_3VS3_1 + deck)]);
        // Has to follow the loop, which would overwrite the first deck again, and the account
        // change, which adds these heroines before they are looked up here.
        if (team.Length > 0) DeckManager.I.ChangeDeck(kind.First, [.. team.Select(InventoryManager.I.GetCardByIdx)]);
        DeckManager.I.CURRENT_DECK_INDEX = kind.First;
        kind.Choose();
        SceneManager.ChangeScene(nameof(BattleScene));
        return true;
    }

    /// <summary>
    /// Brings the account to the point the battle asks for. With stage 310, the normal stages with
    /// a lower ID are cleared and 310 itself is left open; with stage 0 and level 0, only the team
    /// is added.
    /// </summary>
    static void Advance(Account account, int level, int stage, int[] team)
    {
        // Comes before the level pass below, so that newcomers are levelled with the rest. That
        // pass leaves out heroines with no star.
        foreach (var heroine in team) account.Get<Cards>().Add(heroine, 1, whole: true);
        foreach (var before in StageTBL.All.Where(row => row.ReferenceID < stage))
            account.Get<Campaign>().Normal.Clear(before.ReferenceID, 0);
        foreach (var heroine in account.Get<Cards>().Heroines.Values)
            if (level > 0 && heroine.Star > 0) heroine.Level = level;
    }

    static Kind Campaign(int stage) => new(eGameMode.Stage, () => StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage));

    static void HardStage()
    {
        StageManager.I.m_DiffcultyType = STAGE_DIFFICULTY_TYPE.HARD;
        // The table gives this mode three decks, so stages with a MaxSetCount of 1 are passed
        // over.
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.HARD, HardStageTBL.All.First(stage => stage.MaxSetCount > 1).ReferenceID);
    }

    /// <summary>
    /// The list counts from zero: a Floor of 10 would pick the eleventh stage.
    /// </summary>
    static void Tower() =>
        TowerManager.I.ApplyStage(TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER)[MidGame.Floor].ReferenceID);

    static void Dungeon()
    {
        var (dungeons, today) = (AttributeDungeonManager.I, World.Clock.Now.DayOfWeek);
        // The dungeon depends on the weekday of the game's clock, so the same call can lead
        // elsewhere tomorrow. First throws if none is open.
        var open = AttributeDungeonTBL.GetData().First(row => row.IsOpenOn(today));
        dungeons.ReferenceData = AttributeDungeonStageTBL.GetAttDungeonStageList(open.attType)[3];
        dungeons.TitleName = Say(Texts.Dungeons);
    }

    static void Hunt()
    {
        // The callback is empty because the answer is read from the manager: m_LastIndex counts
        // only once the request has settled. A last index of 4 leads to hunt 5.
        NetManager.SetSubjugationInfo(_ => { });
        Sandbox.Settle();
        SubjugationManager.I.m_SubjugationReferenceData = SubjugationTBL.GetData(SubjugationManager.I.m_LastIndex + 1);
    }

    static void Strategy()
    {
        StrategyManager.I.ApplyStageStrategy(StrategyTBL.GetData(1)!, StrategyDayRewardTBL.GetData(1)!);
        StrategyManager.I.set_Level = 12;
    }

    /// <summary>
    /// Two rounds of asking, each settled before its result is read: the first makes sure of the
    /// list of opponents, the second fetches the deck of the first one in it. An empty list throws.
    /// </summary>
    static void Arena(eArenaType type)
    {
        var arena = ArenaManager.I;
        arena.arenaType = type;
        if (type == eArenaType.team) NetManager.TeamArenaMyInfo(_ => { });
        Sandbox.Settle();
        var opponent = (type == eArenaType.single ? arena.opponents : arena.teamArenaOpponents)[0].userIdx;
        arena.GetOppenentDeck(type, opponent, _ => { });
        Sandbox.Settle();
        (DeckManager.I.OpponentDeck, DeckManager.I.oppontIdx) = (arena.arenaDeck[0].arenaCardList, opponent);
    }

    static void EventDungeon()
    {
        var part = Preview.EventPart(EVENT_TYPE.DUNGEON).m_RefData;
        EventManager.I.SetDungeonReferenceData(part, EventDungeonTBL.GetEventDungeonRefDataList(part.m_TypeValue1)![3]);
    }

    static void EventStage()
    {
        var part = Preview.EventPart(EVENT_TYPE.STAGE).m_RefData;
        EventManager.I.SetStageReferenceData(part, EventStageTBL.GetStageList(part.m_TypeValue1)[4]);
    }
}
