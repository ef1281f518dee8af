/*
 * Takes a mode's stage, floor or rival and turns it into one preparation screen. Each entry point
 * sets the deck kind, and mostly the deck index, in DeckManager, then hands an Encounter to
 * Prepare, which resets the state of the visit, loads the team and opens the screen. OnReveal
 * draws both sides from that state, and clicks on cards change Team and redraw only the player's
 * side. Moving to another deck goes through Step, which saves first.
 */
namespace Nivra.Game;

/// <summary>
/// Before every battle: who waits there, and who goes. All modes prepare here; each says in its <c>Apply</c> whom the player
/// meets and which of his teams fight.
/// </summary>
public sealed partial class BattleReadyUI : baseUI
{
    public override Above Above => Above.Nothing;

    const int DecksOfMode = 5;

    readonly Team team = new();
    Encounter encounter = new(eGameMode.Stage, "", "");
    /// <summary>
    /// The deck that was current when Prepare ran. In paired modes battle n is fought by deck first
    /// + n.
    /// </summary>
    DECK_INDEX first;

    /// <summary>Teams that share the heroines among them: each fights in one only.</summary>
    DECK_INDEX[] group = [];

    /// <summary>The monsters shown.</summary>
    int set;

    static DeckManager Decks => DeckManager.I;
    eGameMode gameMode => encounter.Mode;
    int Battles => encounter.Battles;
    bool IsPaired => encounter.Teamwork == Teamwork.Paired;

    public override void Sample() => Apply(StageTBL.GetData(StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL))!);

    // ---- where the player comes from ----

    public void Apply(StageReferenceData stage)
    {
        // Kind and index come before Prepare, which copies the index into first and loads that
        // deck.
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        Decks.CURRENT_DECK_INDEX = DECK_INDEX.E_NORMAL_1;
        Prepare(new(eGameMode.Stage, GroundOf(stage), NameOf(stage), stage.MonsterSetID)
        {
            Stars = StageManager.I.GetStar(STAGE_DIFFICULTY_TYPE.NORMAL, stage.ReferenceID),
        });
        TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.ENTER_MAIN_STAGE_BATTLE_READY);
    }

    public void Apply(HardStageRefData stage)
    {
        Share(DECK_USE_TYPE.E_STAGE_HARD, DECK_INDEX.E_HARD_STAGE_1);
        Prepare(new(eGameMode.Stage, GroundOf(stage), NameOf(stage), stage.MonsterSet)
        {
            Teamwork = Teamwork.Paired, IsHard = true,
        });
    }

    public void ApplyFromTower(TowerStageReferenceData floor, string scene, string name)
    {
        // The distance from BASIC_TOWER is cast to PROPERTY, so tower types have to keep the order
        // of the elements.
        var element = (PROPERTY)(floor.TowerType - TOWER_TYPE.BASIC_TOWER);
        Decks.CURRENT_DECK_USE_TYPE = element == PROPERTY.NONE ? DECK_USE_TYPE.E_STAGE : DECK_USE_TYPE.E_ELEMENT;
        // Element decks lie in the order of the elements: the one after FIRE gets E_FIRE + 1.
        // Without an element the index stays as it was.
        if (element != PROPERTY.NONE) Decks.CURRENT_DECK_INDEX = DECK_INDEX.E_FIRE + (element - PROPERTY.FIRE);
        Prepare(new(eGameMode.Tower, scene, name, floor.MonsterSetID)
        {
            Element = element, IsOpenOn = day => TowerTypeTBL.IsOpenOn(floor.TowerType, day),
        });
    }

    /// <summary>
    /// A missing table row gives null, which the comparison with true turns into "closed". The day
    /// is asked only when the battle is started.
    /// </summary>
    public void ApplyFromAttDungeon(AttributeDungeonStageReferenceData stage, string scene, string name) =>
        PrepareStageDeck(new(eGameMode.AttributeDungeon, scene, name, stage.MonsterSetID)
        {
            IsOpenOn = day => AttributeDungeonTBL.GetData(stage.attType)?.IsOpenOn(day) == true,
        });

    public void ApplyFromTraining(int monsters, string scene, string name) =>
        PrepareStageDeck(new(eGameMode.TrainingCenter, scene, name, monsters));

    public void ApplyFromEventDungeon(int monsters, string scene, string name, bool isPaid) =>
        PrepareStageDeck(new(eGameMode.EventDungeon, scene, name, monsters) { IsPaid = isPaid });

    public void ApplyFromEventStage(EventStageRefData stage) =>
        PrepareStageDeck(new(eGameMode.EventStage, GroundOf(stage), NameOf(stage), stage.MonsterSetID)
        {
            Stars = EventManager.I.GetStageStar(stage.ReferenceID),
        });

    public void ApplyFromStrategy(StrategyReferenceData level, string scene, string name)
    {
        Share(DECK_USE_TYPE.E_STRATEGY, DECK_INDEX.E_STRATEGY_1);
        Prepare(new(eGameMode.Strategy, scene, name, level.MonsterSet) { Teamwork = Teamwork.Relay });
    }

    public void ApplyFromSubjugation(SubjugationReferenceData level, string scene, string name)
    {
        Share(DECK_USE_TYPE.E_SUBJUGATION, DECK_INDEX.E_SUBJUGATION_1);
        Prepare(new(eGameMode.Subjugation, scene, name, level.MonsterSet) { Teamwork = Teamwork.Paired });
    }

    /// <param name="user">Number of the other player.</param>
    /// <param name="theirs">One team, or three for the team arena.</param>
    public void ApplyFromArena(string scene, string name, int user, string userName, List<ArenaDeck> theirs, eArenaType type)
    {
        // The rivals need at least one team, since the first is given to Decks at once. No
        // monsters are passed, so the number of battles is the number of rival teams.
        var isSingle = type == eArenaType.single;
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_PVP;
        Decks.CURRENT_DECK_INDEX = isSingle ? DECK_INDEX.E_PVP_1VS1_1 : DECK_INDEX.E_PVP_3VS3_1;
        (Decks.OpponentDeck, Decks.oppontIdx) = (theirs[0].arenaCardList, user);
        Prepare(new(eGameMode.Pvp, scene, name)
        {
            Rivals = theirs, RivalName = userName, Teamwork = isSingle ? Teamwork.Single : Teamwork.Paired,
        });
    }

    /// <summary>
    /// Hard stages take their theme from CovertThemeNo instead of ThemaIndex, here and in GroundOf,
    /// so title and picture agree.
    /// </summary>
    internal static string NameOf(CampaignStage stage) => stage switch
    {
        EventStageRefData => Say(Texts.EventStageName, stage.SubIndex),
        HardStageRefData hard => $"{Say(Texts.StageTitle, StageManager.CovertThemeNo(hard), stage.SubIndex)} {Say(Texts.Hard)}",
        _ => Say(Texts.StageTitle, stage.ThemaIndex, stage.SubIndex),
    };

    /// <summary>
    /// Consecutive decks: Range(first, 3) gives first, first + 1 and first + 2. A count of 0 gives
    /// none, a negative one throws.
    /// </summary>
    static DECK_INDEX[] Range(DECK_INDEX from, int count) =>
        [.. Enumerable.Range((int)from, count).Select(deck => (DECK_INDEX)deck)];

    internal static string GroundOf(CampaignStage stage) => stage switch
    {
        EventStageRefData => "places/festival",
        HardStageRefData hard => $"ground_{StageManager.CovertThemeNo(hard)}",
        _ => $"ground_{stage.ThemaIndex}",
    };

    /// <summary>With the team that fought in the campaign last.</summary>
    void PrepareStageDeck(Encounter next)
    {
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        Prepare(next);
    }

    static void Share(DECK_USE_TYPE use, DECK_INDEX deck)
    {
        Decks.CheckEmptyDeckAndCopy(deck);
        (Decks.CURRENT_DECK_USE_TYPE, Decks.CURRENT_DECK_INDEX) = (use, deck);
    }

    void Prepare(Encounter next)
    {
        (encounter, first, set) = (next, Decks.CURRENT_DECK_INDEX, 0);
        // Battles, IsPaired and gameMode read encounter, so it is assigned before this. The result
        // is the number of decks that share heroines: 3 for three paired battles, 5 for a relay, 0
        // for a single team.
        var decks = next.Teamwork switch { Teamwork.Paired => Battles, Teamwork.Relay => DecksOfMode, _ => 0 };
        group = Range(first, decks);
        // With three paired battles the decks first + 3 and first + 4 rest, and Team may take
        // heroines out of them. More battles than DecksOfMode would make the count negative.
        team.Resting = IsPaired && gameMode != eGameMode.Pvp ? Range(first + decks, DecksOfMode - decks) : [];
        ground.Sprite = next.Scene;
        (title.Text, title.Color) = (next.Name, next.IsHard ? Tints.Difficulty(STAGE_DIFFICULTY_TYPE.HARD) : Style.Ink);
        start.SetInstantBattle("", next.IsHard);
        starRow.On = next.Stars != null;
        // Without stars the comparison with null is false, so each mark is drawn unlit.
        for (var i = 0; i < starMarks.Length; i++) starMarks[i].Sprite = i < next.Stars ? "cards/star_gold" : "cards/star_off";
        elements.Selected = (int)next.Element;
        // Where the encounter demands an element, the player can't switch the filter away from it.
        elements.Node.Touchable = next.Element == PROPERTY.NONE;
        whyNobody.Text = next.Element == PROPERTY.NONE ? Say(Texts.NobodyFits)
            : Say(Texts.OnlyOfElement, Say(Texts.ElementBefore + (int)next.Element));
        team.Load(Decks.CURRENT_DECK_INDEX);
        Open();
        list.GoTo(0);
    }

    // ---- both sides ----

    protected internal override void OnReveal()
    {
        ruby.Setup(REWARD_ITEM_TYPE.RUBY, 0);
        // The opponents come before the team, because ShowTeam passes their power on to the power
        // bar.
        ShowMonsters();
        ShowTeam();
        ShowBoxes();
        start.Advert = encounter.IsHard && StageManager.I.HardNeedsAdvert;
    }

    /// <summary>
    /// In paired modes the arrows for sets stay hidden, as Step moves the set along with the deck.
    /// Elsewhere each shows only if there is a set on its side: at set 0 of 3, only the next one.
    /// </summary>
    void ShowMonsters()
    {
        monsterSet.On = encounter.Teamwork != Teamwork.Single && gameMode != eGameMode.Pvp;
        monsterSetName.Text = $"{Say(Texts.TeamNumber)} {set + 1}";
        monsterMarks.Show(set, Battles);
        (previousSet.Node.On, nextSet.Node.On) = (!IsPaired && set > 0, !IsPaired && set + 1 < Battles);
        // Rival cards are placed by their slot in the player's current deck index, so set and deck
        // have to move together in the team arena. An encounter without monsters passes 0 as its
        // id.
        if (gameMode == eGameMode.Pvp) opponents.Show(encounter.Rivals[set].arenaCardList, team.Deck);
        else opponents.Show(gameMode, encounter.Monsters.ElementAtOrDefault(set));
    }

    void ShowTeam()
    {
        for (var i = 0; i < slots.Length; i++) slots[i].Show(team.Places[i], team.Next == i);
        list.Show(team.Others((PROPERTY)elements.Selected, group));
        // OnStartGameReady reads this too, to choose what it says about an empty team.
        nobody.On = list.Items.Count == 0;
        (previousDeck.Node.On, nextDeck.Node.On) = (CanStep(-1), CanStep(1));
        var number = Decks.CURRENT_DECK_USE_TYPE == DECK_USE_TYPE.E_ELEMENT ? "" : $" {DeckManager.NumberOf(team.Deck)}";
        // Reckoned from the cards on screen, so changes not yet saved count.
        power.Show(Say(Texts.TeamNumber) + number, Decks.GetDeckPower(team.Cards),
            gameMode == eGameMode.Pvp ? encounter.RivalName : Say(Texts.OtherSide), opponents.Power);
    }

    /// <summary>From the best.</summary>
    void ShowElement()
    {
        ShowTeam();
        list.GoTo(0);
    }

    // ---- the team ----

    void Changed(int? landed = null)
    {
        ShowTeam();
        if (landed is { } place) slots[place].Land();
    }

    void OnClick_DeckCard(int place)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        team.TakeOut(place);
        Changed();
    }

    void OnClick_InvenCard(int index)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        // Read before Put, which moves Next to the first empty place. With 0 and 3 empty and 0
        // next, she lands on 0 while Next becomes 3.
        var place = team.Next;
        if (place < 0)
        {
            GlobalUI.ShowShortMessage(Say(Texts.TeamIsFull));
            return;
        }
        team.Put(list.Items[index]);
        Changed(place);
    }

    void OnClickEmptySlot(int place)
    {
        team.Choose(place);
        Changed();
    }

    void OnClickAutoDeck()
    {
        // The team's own cards are among the candidates, or its best would be passed over. In
        // paired modes empty decks of the group share: with two of them, this team gets ranks 0,
        // 3, 6 and so on. ShowTeam runs again when the server answers for those decks, as the list
        // of free cards may have shrunk.
        team.Fill(team.Others((PROPERTY)elements.Selected, group, withTeam: true), ShowTeam, IsPaired ? group : []);
        Changed();
        foreach (var slot in slots) slot.Land();
        GameOption.bAutoTeam = true;
    }

    // ---- other teams ----

    bool CanStep(int by) => Decks.CURRENT_DECK_USE_TYPE != DECK_USE_TYPE.E_ELEMENT && Decks.IsChangeDeck(by > 0)
        && (!IsPaired || team.Deck - first + by is var to && to >= 0 && to < Battles);

    /// <summary>
    /// CanStep is asked after the save is answered, since another step may have moved the deck
    /// meanwhile. A refused save leaves the player on this deck.
    /// </summary>
    void Step(int by) => team.Save(worked =>
    {
        if (!worked || !CanStep(by)) return;
        SoundManager.Play(Channel.Effect, "snd_ui_common_page");
        // Moves the shared index and loads the same deck, so that CanStep and Team speak of one
        // deck.
        team.Load(Decks.CURRENT_DECK_INDEX += by);
        if (IsPaired) set = team.Deck - first;
        OnReveal();
    });

    void StepSet(int by)
    {
        // Has no bounds of its own: the arrows that ShowMonsters hides at either end keep set
        // within the battles.
        set += by;
        OnReveal();
    }

    void OnClick_TeamBuffPopup()
    {
        GlobalUI.Get<TeamBuffPopup>().ApplyData(team.Cards);
        SoundManager.Play(Channel.Effect, "snd_ui_common_menu");
    }
}
