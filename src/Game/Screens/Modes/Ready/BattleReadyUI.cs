namespace Nivra.Game;

/// <summary>
/// Before every battle: who waits there, and who goes. All modes prepare here; each says in its <c>Apply</c> whom the player meets
/// and which of his teams fight.
/// </summary>
public sealed partial class BattleReadyUI : baseUI
{
    const int DecksOfMode = 5;

    readonly Team team = new();
    eGameMode gameMode;
    DECK_INDEX first;

    /// <summary>The monsters of each battle; against another player, his teams.</summary>
    int[] sets = [];
    List<ArenaDeck> rivals = [];
    string rivalName = "";
    int Battles => gameMode == eGameMode.Pvp ? rivals.Count : sets.Length;

    /// <summary>Each team meets monsters of its own, and all of them fight.</summary>
    bool isPaired;

    /// <summary>Teams that share the heroines among them: each fights in one only.</summary>
    DECK_INDEX[] group = [];

    /// <summary>The monsters shown.</summary>
    int set;

    static DeckManager Decks => DeckManager.I;
    bool IsHard => gameMode == eGameMode.Stage && StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.HARD;

    public override void Sample() => Apply(StageTBL.GetData(StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL))!);

    // ---- where the player comes from ----

    public void Apply(StageReferenceData stage)
    {
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        Decks.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1;
        Prepare(eGameMode.Stage, GroundOf(stage), Say(Texts.StageName, stage.ThemaIndex, stage.SubIndex), [stage.MonsterSetID],
            stars: StageManager.I.GetStar(STAGE_DIFFICULTY_TYPE.NORMAL, stage.ReferenceID));
        TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.ENTER_MAIN_STAGE_BATTLE_READY);
    }

    public void Apply(HardStageRefData stage)
    {
        var theme = StageManager.CovertThemeNo(stage);
        Share(DECK_USE_TYPE.E_STAGE_HARD, DECK_INDEX.E_HARD_STAGE_1);
        Prepare(eGameMode.Stage, GroundOf(stage), $"{Say(Texts.StageName, theme, stage.SubIndex)} {Say(Texts.Hard)}", stage.MonsterSet, shared: true, paired: true);
    }

    public void ApplyFromTower(TowerStageReferenceData floor, string scene, string name)
    {
        Decks.CURRENT_DECK_USE_TYPE = floor.TowerType == TOWER_TYPE.BASIC_TOWER ? DECK_USE_TYPE.E_STAGE : DECK_USE_TYPE.E_ELEMENT;
        if (floor.TowerType != TOWER_TYPE.BASIC_TOWER) Decks.CURRENT_DECK_INDEX = DECK_INDEX.E_FIRE + (floor.TowerType - TOWER_TYPE.FIRE_TOWER);
        Prepare(eGameMode.Tower, scene, name, [floor.MonsterSetID], element: (PROPERTY)(floor.TowerType - TOWER_TYPE.BASIC_TOWER));
    }

    public void ApplyFromAttDungeon(AttributeDungeonStageReferenceData stage, string scene, string name) =>
        PrepareStageDeck(eGameMode.AttributeDungeon, stage.MonsterSetID, scene, name);

    public void ApplyFromTraining(int monsters, string scene, string name) => PrepareStageDeck(eGameMode.TrainingCenter, monsters, scene, name);

    public void ApplyFromEventDungeon(int monsters, string scene, string name) => PrepareStageDeck(eGameMode.EventDungeon, monsters, scene, name);

    public void ApplyFromEventStage(EventStageRefData stage)
    {
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        Prepare(eGameMode.EventStage, GroundOf(stage), Say(Texts.EventStageName, stage.SubIndex), [stage.MonsterSetID],
            stars: EventManager.I.GetStageStar(stage.ReferenceID));
    }

    public void ApplyFromStrategy(StrategyReferenceData level, string scene, string name)
    {
        Share(DECK_USE_TYPE.E_STRATEGY, DECK_INDEX.E_STRATEGY_1);
        Prepare(eGameMode.Strategy, scene, name, level.MonsterSet, shared: true);
    }

    public void ApplyFromSubjugation(SubjugationReferenceData level, string scene, string name)
    {
        Share(DECK_USE_TYPE.E_SUBJUGATION, DECK_INDEX.E_SUBJUGATION_1);
        Prepare(eGameMode.Subjugation, scene, name, level.MonsterSet, shared: true, paired: true);
    }

    /// <param name="user">Number of the other player.</param>
    /// <param name="theirs">One team, or three for the team arena.</param>
    public void ApplyFromArena(string scene, string name, int user, string userName, List<ArenaDeck> theirs, eArenaType type)
    {
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_PVP;
        Decks.CURRENT_DECK_INDEX = type == eArenaType.single ? DECK_INDEX.E_PVP_1VS1_1 : DECK_INDEX.E_PVP_3VS3_1;
        (Decks.OpponentDeck, Decks.oppontIdx, rivals, rivalName) = (theirs[0].arenaCardList, user, theirs, userName);
        Prepare(eGameMode.Pvp, scene, name, [], shared: type == eArenaType.team, paired: true);
    }

    static DECK_INDEX[] Range(DECK_INDEX from, int count) => [.. Enumerable.Range((int)from, count).Select(deck => (DECK_INDEX)deck)];

    internal static string GroundOf(CampaignStage stage) => stage switch
    {
        EventStageRefData => "places/festival",
        HardStageRefData hard => $"ground_{StageManager.CovertThemeNo(hard)}",
        _ => $"ground_{stage.ThemaIndex}",
    };

    /// <summary>With the team that fought in the campaign last.</summary>
    void PrepareStageDeck(eGameMode mode, int monsters, string scene, string name)
    {
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        Prepare(mode, scene, name, [monsters]);
    }

    static void Share(DECK_USE_TYPE use, DECK_INDEX deck)
    {
        Decks.CheckEmptyDeckAndCopy(deck);
        (Decks.CURRENT_DECK_USE_TYPE, Decks.CURRENT_DECK_INDEX) = (use, deck);
    }

    void Prepare(eGameMode mode, string scene, string name, int[] monsters, int? stars = null, bool shared = false, bool paired = false,
        PROPERTY element = PROPERTY.NONE)
    {
        (gameMode, first, set, isPaired) = (mode, Decks.CURRENT_DECK_INDEX, 0, paired);
        sets = [.. monsters.Where(id => id > 0)];
        var decks = !shared ? 0 : paired ? Battles : DecksOfMode;
        group = Range(first, decks);
        team.Resting = shared && mode != eGameMode.Pvp ? Range(first + decks, DecksOfMode - decks) : [];
        ground.Sprite = scene;
        (title.Text, title.Color) = (name, IsHard ? Tints.Difficulty(STAGE_DIFFICULTY_TYPE.HARD) : Style.Ink);
        start.SetInstantBattle("", IsHard);
        starRow.On = stars != null;
        for (var i = 0; i < starMarks.Length; i++) starMarks[i].Sprite = i < stars ? "cards/star_gold" : "cards/star_off";
        elements.Selected = (int)element;
        elements.Node.Touchable = element == PROPERTY.NONE;
        team.Load(Decks.CURRENT_DECK_INDEX);
        Open();
        list.GoTo(0);
    }

    // ---- both sides ----

    protected internal override void OnReveal()
    {
        ShowMonsters();
        ShowTeam();
        ShowBoxes();
    }

    void ShowMonsters()
    {
        monsterSet.On = Battles > 1;
        monsterSetName.Text = $"{set + 1}/{Battles}";
        (previousSet.Node.On, nextSet.Node.On) = (!isPaired && set > 0, !isPaired && set + 1 < Battles);
        if (gameMode == eGameMode.Pvp) opponents.Show(rivals[set].arenaCardList, team.Deck);
        else opponents.Show(gameMode, sets.ElementAtOrDefault(set));
    }

    void ShowTeam()
    {
        for (var i = 0; i < slots.Length; i++) slots[i].Show(team.Places[i], team.Next == i);
        list.Show(team.Others((PROPERTY)elements.Selected, group));
        nobody.On = list.Items.Count == 0;
        (previousDeck.Node.On, nextDeck.Node.On) = (CanStep(-1), CanStep(1));
        var number = Decks.CURRENT_DECK_USE_TYPE == DECK_USE_TYPE.E_ELEMENT ? "" : $" {team.Deck - FirstOfKind + 1}";
        power.Show(Say(Texts.TeamNumber) + number, Decks.GetDeckPower(team.Cards),
            gameMode == eGameMode.Pvp ? rivalName : Say(Texts.OtherSide), opponents.Power);
    }

    // ---- the team ----

    void Changed(int? landed = null)
    {
        ShowTeam();
        if (landed is { } place) slots[place].Land();
    }

    void OnClick_DeckCard(int place)
    {
        Sounds.Play("snd_ui_common_selectcard");
        team.TakeOut(place);
        Changed();
    }

    void OnClick_InvenCard(int index)
    {
        Sounds.Play("snd_ui_common_selectcard");
        var place = team.Next;
        if (place < 0) return;
        team.Put(list.Items[index]);
        Changed(place);
    }

    void OnClickEmptySlot(int place)
    {
        team.Choose(place);
        Changed();
    }

    /// <summary>A dragged card changes places with the one it is dropped on; dropped beside the team, it leaves.</summary>
    void OnDrop(TeamSlot from)
    {
        var to = Array.Find(slots, slot => slot.Node.Covers(from.CardCenter));
        if (to == null && !formation.Covers(from.CardCenter)) team.TakeOut(from.Index);
        else if (to != null && to != from) team.Swap(from.Index, to.Index);
        Changed(to?.Index);
    }

    void OnClickAutoDeck()
    {
        team.Fill(team.Others((PROPERTY)elements.Selected, group, withTeam: true));
        Changed();
        foreach (var slot in slots) slot.Land();
    }

    // ---- other teams ----

    DECK_INDEX FirstOfKind => Decks.CURRENT_DECK_USE_TYPE == DECK_USE_TYPE.E_STAGE ? DECK_INDEX.E_NORMAL_1 : first;

    bool CanStep(int by) => Decks.CURRENT_DECK_USE_TYPE != DECK_USE_TYPE.E_ELEMENT && Decks.IsChangeDeck(by > 0)
        && (!isPaired || team.Deck - first + by is var to && to >= 0 && to < Battles);

    void Step(int by) => team.Save(worked =>
    {
        if (!worked || !CanStep(by)) return;
        Sounds.Play("snd_ui_common_page");
        team.Load(Decks.CURRENT_DECK_INDEX += by);
        if (isPaired) set = team.Deck - first;
        OnReveal();
    });

    void StepSet(int by)
    {
        set += by;
        OnReveal();
    }

    void OnClick_TeamBuffPopup() => GlobalUI.Get<TeamBuffPopup>().ApplyData(team.Cards);
}
