/*
 * Plays the game through its own requests and battles, the way a player without payments would.
 * Visit is the way in: it collects what is due, then takes turns between Spend and the normal
 * campaign until the campaign stops, and goes on to the other modes that are open. Requests pass
 * through Ask, while battles pass through Wins, which fills decks from Best, runs the simulator
 * and reports the result. Progress lives in the shared managers, so every step reads the state
 * that the one before it left. Duels, DuelsWon and HardLost keep the record for whoever runs the
 * player.
 */
using static Nivra.Rules.CONTENT_OPEN_STAGE_TYPE;
using static Nivra.Rules.STAGE_DIFFICULTY_TYPE;

namespace Nivra.Game.Tests;

/// <summary>Somebody who pays nothing, watches no adverts, spends what he earns and fights whatever he can.</summary>
sealed class FreePlayer
{
    /// <summary>
    /// Tries is how often he fights a battle unless the mode says otherwise. The others are item
    /// ids: a hard stage needs a DarkMap in the bag, Thread pays for synchronization seats and
    /// Marks for wares.
    /// </summary>
    const int Tries = 12, DarkMap = 100054, Thread = 100004, Marks = 100006;

    readonly Team team = new();

    public int Duels { get; private set; }
    public int DuelsWon { get; private set; }

    /// <summary>Hard stages that he had to come back to.</summary>
    public HashSet<int> HardLost { get; } = [];

    public static int Reached(STAGE_DIFFICULTY_TYPE difficulty) => StageManager.I.GetReachStageIndex(difficulty);
    /// <summary>
    /// The average level of the strongest team, rounded down. The divisor is fixed, so places
    /// without a card count as level 0.
    /// </summary>
    public static int Level => Best().Take(DeckManager.Places).Sum(card => card.LEVEL) / DeckManager.Places;

    static bool IsOpen(CONTENT_OPEN_STAGE_TYPE content) => ContentsManager.IsReached(content);
    static long Has(int item) => ItemInvenManager.I.GetItemCount(item);
    static int Value(DefaultData key) => DefaultDataTBL.GetData(key);
    /// <summary>
    /// Sorted anew on every call, since levels, stars and equipment change the order between two
    /// uses.
    /// </summary>
    static List<CardData> Best() => [.. InventoryManager.I.GetBattleCardList().OrderByDescending(card => card.GetOverall(null))];

    /// <summary>Some things he just tries; a refusal is read and closed.</summary>
    static bool Ask(Action<Action<bool>> request)
    {
        // The popups are closed whatever the answer, so that none lies over the next step. Callers
        // wrap this in Assert.True where their own checks say that the request must work;
        // elsewhere a refusal is fine.
        var worked = Player.Ask(request);
        GlobalUI.CloseAllPopup();
        return worked;
    }

    public void Visit(bool firstOfDay)
    {
        Ask(NetManager.ResetDailyData);
        if (Reached(NORMAL) > 0) Ask(NetManager.AccumulatedRewardGet);
        if (firstOfDay) Presents();
        // Spending comes before each attempt, so what the last stages brought is used in the next
        // ones. The loop ends as soon as a round of the campaign gets no further.
        do Spend();
        while (Campaign(NORMAL));
        Trade();
        Campaign(HARD);
        if (IsOpen(DEFAULT_AND_INFINITY_DUNGEON)) Tower();
        // The first visit of a day ends here. Dungeons, arenas and the festival wait for a later
        // visit, so a day with a single visit leaves them out.
        if (firstOfDay) return;
        if (IsOpen(ATTRIBUTE_DUNGEON)) Dungeons();
        if (IsOpen(TRAINING_CENTER)) Training();
        if (IsOpen(STRATEGY)) Strategy();
        if (IsOpen(SUBJUGATION)) Hunt();
        if (IsOpen(ARENA)) Arena();
        if (IsOpen(ARENA_3_VS_3)) TeamArena();
        Festival();
        Spend();
    }

    // ---- earning and spending ----

    static void Presents()
    {
        // Nothing is asked before the first normal stage is cleared, as with the accumulated
        // reward in Visit.
        for (var fill = 0; Reached(NORMAL) > 0 && fill < Value(DefaultData.fast_reward_day_count_basic); fill++)
            Ask(NetManager.FastAccumulatedRewardGet);
        Ask(NetManager.GetMailList);
        Ask(NetManager.ReceiveMailAll);
        Ask(NetManager.HOFInfo);
        foreach (var honour in HonorMissionTBL.GetKeyList()) Ask(done => NetManager.HOFReward(honour, 0, done));
        Ask(NetManager.EventList);
        foreach (var part in EventSubTBL.GetDataListbyGroupId(EventSubTBL.Attendance))
            if (part.m_Type == EVENT_TYPE.MISSION_PASS) Ask(done => NetManager.EventMissionPassRewardAll(part.m_Index, done));
            else if (part.m_Type == EVENT_TYPE.MAGIC_BOX) Ask(done => NetManager.EventBoxOpen(part.m_Index, false, done));
            else if (part.m_Type == EVENT_TYPE.ATTENDANCE) Ask(done => NetManager.EventAttendanceReward(part.m_Index, done));
    }

    static void Spend()
    {
        // Counts through the enum, so the categories from Daily to Achievement must stay next to
        // each other. The list is requested first, because the check for rewards reads what
        // MissionManager holds.
        for (var list = MissionCategory.Daily; list <= MissionCategory.Achievement; list++)
        {
            Ask(done => NetManager.MissionList(list, done));
            // Guide missions are claimed for a page, the highest level reached; the other lists
            // take 0.
            var page = list == MissionCategory.Guide ? MissionManager.I.guideMaxLevel : 0;
            if (MissionManager.I.GetMissionRewardCheck(list)) Ask(done => NetManager.MissionRewardAll(list, page, done));
        }
        // The keys are copied into an array before the request, which may change the bag. The type
        // test covers both categories, and empty stacks are left out.
        int[] boxes = [.. ItemInvenManager.I.Invenlist.Where(item => item.StackCount > 0
            && item.refData.MainCategory is ITEM_CATEGORY.RANDOM_BOX or ITEM_CATEGORY.TIME).Select(item => item.ItemKey)];
        if (boxes.Length > 0) Ask(done => NetManager.UseItemAll(boxes, done));
        if (IsOpen(SUMMON_AND_LOBBY_BUTTON))
        {
            // Goes on in tens while he has ten of the item or 2000 in cash. The assertion also
            // keeps a refused summon from repeating this loop for ever.
            while (Has(100021) >= 10 || PlayerData.I.Cash >= 2000)
                Assert.True(Ask(done => NetManager.SummonByEvent(1, 10, false, done)));
            while (Has(100022) >= 10) Assert.True(Ask(done => NetManager.AideSummonByEvent(6, 10, false, done)));
        }
        Heroines();
        Belongings();
    }

    static void Heroines()
    {
        // Works on a copy, so the inventory may change while requests are answered.
        foreach (var card in InventoryManager.I.Invenlist.ToArray())
        {
            if (card.IsActiveCard()) Ask(done => NetManager.SetCardActive(card, done));
            // IsUpgrade doesn't settle the price here: gold is compared with the cost for her
            // present star, which rises or falls with each turn of the loop.
            while (card.IsUpgrade() && PlayerData.I.Gold >= GradeDataTBL.GetData(card.Star)!.Upgrade_Cost)
                Assert.True(Ask(done => NetManager.SetCardUpgrade(card.CardKey, done)));
        }

        // Those who have come furthest go on together and lift the constellation; others only when these can't.
        foreach (var some in Best().Where(card => !card.isLevelSync).Chunk(DeckManager.Places))
        {
            // The lowest of the group goes up first, so 10, 12, 12 becomes 11, 12, 12 and then 12,
            // 12, 12. It stops when all are at their limit or the lowest can't be raised.
            while (some.Where(card => card.Level < card.MAX_LEVEL).MinBy(card => card.Level) is { } card && card.IsLevelup())
                Assert.True(Ask(done => NetManager.SetCardLevelup(card.CardKey, card.Level + 1, done)));
            // Somebody below her limit means that the means have run out. The next group gets its
            // turn when this one is finished, so weaker cards don't use up what the leaders need.
            if (Array.Exists(some, card => card.Level < card.MAX_LEVEL)) break;
        }

        if (!IsOpen(LEVEL_SYNC)) return;
        var seats = PlayerData.I.SynchronizationList;
        // The next seat is the one after those he has. Coins are enough on their own; rubies are
        // used below 24 seats and if 300 would be left, so a price of 200 needs 500. A missing
        // table row ends the buying.
        while (SynchronizationTBL.GetData(seats.Count + 1) is { } seat
            && (Has(Thread) >= seat.cost_coin || seats.Count < 24 && PlayerData.I.Cash >= seat.cost_ruby + 300))
            Assert.True(Ask(done => NetManager.CharacterLvSyncBuySlot(Has(Thread) >= seat.cost_coin, done)));
        // Empty seats get a card that isn't synchronized yet, and the strongest team is passed
        // over, since it is levelled by itself. Index counts from 0 but the request from 1, hence
        // place + 1.
        foreach (var (place, seat) in seats.Index().ToArray())
            if (seat.nCardKey <= 0 && Best().Where(card => !card.isLevelSync).Skip(DeckManager.Places)
                .MaxBy(card => card.Star + card.BaseData.BoneStar) is { } card)
                Ask(done => NetManager.CharacterLvSyncEquip(place + 1, card.CardKey, false, done));
    }

    static void Belongings()
    {
        // A lab may rise to a fifth of the team's level: at level 52 it is raised while below 10.
        // One call raises each lab by one level at most.
        foreach (var lab in (eLabType[])[eLabType.Enhance, eLabType.Resource])
            if (IsOpen(LAB) && LabManager.IsIssue(lab) && LabManager.LevelOf(lab) < Level / 5)
                Ask(done => NetManager.EnchancelabLevelUp(lab, done));
        foreach (var aide in AideInventoryManager.I.Invenlist.ToArray())
        {
            if (aide.IsActiveCard()) Ask(done => NetManager.SetAideActive(aide, done));
            if (aide.IsUpgrade() && aide.LINK_CHAR > 0) Ask(done => NetManager.SetAideUpgrade(aide.CardKey, done));
            // The target is counted up first and sent in one request. It stops at the team's level
            // or at the first level that IsLevelup refuses; if nothing was gained, no request is
            // made.
            var level = aide.Level;
            while (aide.Star > 0 && aide.LINK_CHAR > 0 && level < Level && aide.IsLevelup(level + 1)) level++;
            if (level > aide.Level) Ask(done => NetManager.SetAideLevelup(aide.CardKey, level, done));
        }
        // Mixing is asked for if a piece below grade 4 has at least three in EQUIP_VALUE. The 4 in
        // the request matches that limit.
        for (var part = Equip_Parts.Weapon; part <= Equip_Parts.boots; part++)
            if (ItemInvenManager.I.GetEquipItemList(part).Exists(item => item is { EQUIP_VALUE: >= 3, equipRefData.Grade: < 4 }))
                Ask(done => NetManager.SetEquipItemMixAuto(part, 4, done));
        foreach (var card in Best().Take(2 * DeckManager.Places))
        {
            var aides = AideInventoryManager.I.Invenlist
                .Where(aide => aide is { Star: > 0, LINK_CHAR: 0 } && aide.BaseData.Class == card.BaseData.Class);
            // Empty aide slots are paired with aides that nobody has, of her class. Zip stops at
            // the shorter side, so one free aide fills one slot. GetAideSlotKey counts from 0, the
            // request from 1.
            List<(int, int)> slots = [.. Enumerable.Range(1, 2).Where(slot => card.GetAideSlotKey(slot - 1) <= 0)
                .Zip(aides.Select(aide => aide.CardKey))];
            // Equipment follows the two aide slots, so part 1 goes to slot 3 and part 4 to slot 6.
            // The best grade is taken; isUpgradeEquip has to ensure that there is a piece, because
            // the result of MaxBy is used without a check.
            foreach (var part in Enumerable.Range(1, 4).Where(card.isUpgradeEquip))
                slots.Add((part + 2, ItemInvenManager.I.GetEquipItemList((Equip_Parts)part, card.BaseData.Class)
                    .Where(item => item.EQUIP_VALUE > 0).MaxBy(item => item.equipRefData!.Grade)!.ItemKey));
            if (slots.Count > 0) Ask(done => NetManager.AutoEquip(card.CardKey, slots, done));
        }
    }

    /// <summary>Whatever is free or costs marks, and the maps that lead into the dark.</summary>
    static void Trade()
    {
        Ask(NetManager.TradeShopInfo);
        foreach (var shop in TradeShopTBL.GetTradeShopList().Select(TradeShopTBL.OpenData)
            .Where(shop => shop is { isRandom: false }))
            foreach (var ware in TradeShopListTBL.GetGroup(shop!.ReferenceID)!.Where(ware => ware.sale_count > 0))
            {
                // Decided once for each ware; the loop below then asks again about stock and means
                // before every purchase. Dark maps are wanted if hard stages are open and the last
                // of them isn't reached. Since && binds tighter than ||, that condition concerns
                // the map alone.
                var isWanted = ware.cost_item_id is Marks or 100007 || ware.cost_item_type == REWARD_ITEM_TYPE.NONE
                    || ware is { cost_item_type: REWARD_ITEM_TYPE.GOLD, sale_item_id: 100001 or 100002 }
                    || ware.sale_item_id == DarkMap && IsOpen(HARD_STAGE) && Reached(HARD) < HardStageTBL.All[^1].ReferenceID;
                while (isWanted && !ware.IsSoldOut() && Rewards.isItemBuy(ware.cost_item_type, ware.cost_item_id, ware.Price))
                    Assert.True(Ask(done => NetManager.TradeShopBuy(ware.ReferenceID, 1, done)));
            }
    }

    // ---- battles ----

    /// <summary>When he loses, he tries others from the bench, and another of his teams goes first.</summary>
    bool Wins(eGameMode mode, DECK_INDEX first = DECK_INDEX.E_NORMAL_1, int decks = 1, int tries = Tries)
    {
        DeckManager.I.CURRENT_DECK_INDEX = first;
        for (var attempt = 0; attempt < tries; attempt++)
        {
            // The bench grows by one card every second attempt: attempt 4 chooses among two more
            // than the decks can hold.
            CardData[] best = [.. Best().Take(decks * DeckManager.Places + attempt / 2)];
            // As many attempts as there are decks keep the order by strength and just change which
            // group goes first. Later ones are shuffled; with a single deck that starts at the
            // second attempt.
            if (attempt >= decks) World.Random.Shuffle(best);
            for (var deck = 0; deck < decks; deck++)
            {
                team.Load(first + deck);
                // The remainder is taken before the multiplication, so whole teams are skipped.
                // With three decks on attempt 1, the first deck gets the second group, the next
                // the third and the last one the first.
                team.Fill(best.Skip((deck + attempt) % decks * DeckManager.Places));
                team.Save(Assert.True);
                Player.Frames(3);
            }
            BattleSimulator.I.Start(mode);
            var isWon = BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win;
            // Defeats before the last attempt aren't reported. The server hears of the victory, or
            // of the final defeat.
            if (!isWon && attempt + 1 < tries) continue;
            // Null means that no answer has come. Assert.True fails on null too, so a report that
            // is still open after three frames counts as refused.
            bool? told = null;
            BattleReport.Send(mode, worked => told = worked);
            Player.Frames(3);
            GlobalUI.CloseAllPopup();
            Assert.True(told, $"A battle of {mode} is refused");
            return isWon;
        }
        // Reached if tries is 0 or less; otherwise the last attempt returns from the loop.
        return false;
    }

    /// <returns>Whether he came further.</returns>
    bool Campaign(STAGE_DIFFICULTY_TYPE difficulty)
    {
        var (before, isHard) = (Reached(difficulty), difficulty == HARD);
        IEnumerable<CampaignStage> all = isHard ? HardStageTBL.All : StageTBL.All;
        StageManager.I.m_DiffcultyType = difficulty;
        foreach (var stage in all.Where(stage => stage.ReferenceID > before))
        {
            // The map is checked before each hard stage, because a battle may have used up the
            // last one.
            if (isHard && (!IsOpen(HARD_STAGE) || Has(DarkMap) == 0)) break;
            StageManager.I.ApplyStage(difficulty, stage.ReferenceID);
            if (stage is HardStageRefData hard
                ? Wins(eGameMode.Stage, DECK_INDEX.E_HARD_STAGE_1, hard.MaxSetCount) : Wins(eGameMode.Stage))
            {
                // The last two digits of the next stage tell whether the theme goes on: with 05 it
                // does, while 01 begins another, so the rewards of the finished theme are claimed
                // first. A hard theme has one, a normal one two steps.
                if (stage.NextStageID % 100 > 1) continue;
                if (isHard) Ask(done => NetManager.SetStageHardThemaReward(stage.ThemaIndex, done));
                else for (var step = 1; step <= 2; step++) Ask(done => NetManager.SetThemaReward(stage.ThemaIndex, step, done));
                continue;
            }
            // Reached by a defeat alone, since a win continues above. Running out of maps breaks
            // earlier and isn't recorded as a lost stage.
            if (isHard) HardLost.Add(stage.ReferenceID);
            break;
        }
        return Reached(difficulty) > before;
    }

    void Tower()
    {
        var last = TowerManager.I.GetLastStageID(TOWER_TYPE.BASIC_TOWER);
        // The last floor is read once before the loop. It then climbs from there and stops at the
        // first floor he can't win.
        foreach (var floor in TowerStageTBL.GetSubTowerStageList(TOWER_TYPE.BASIC_TOWER).Where(floor => floor.ReferenceID > last))
        {
            TowerManager.I.ApplyStage(floor.ReferenceID);
            if (!Wins(eGameMode.Tower)) break;
        }
    }

    void Dungeons()
    {
        var (dungeons, today) = (AttributeDungeonManager.I, World.Clock.Now.DayOfWeek);
        foreach (var open in AttributeDungeonTBL.GetData().Where(row => row.IsOpenOn(today)))
            for (var play = 0; play < Value(DefaultData.dungeon_day_play_num); play++)
            {
                // Read again for every play, since a victory moves it on. He takes the next level,
                // or repeats the highest one when there is none above.
                var last = dungeons.ClearInfoList.GetValueOrDefault(open.attType)?.lastStageID ?? 0;
                var levels = AttributeDungeonStageTBL.GetAttDungeonStageList(open.attType);
                dungeons.ReferenceData = levels.Find(level => level.ReferenceID > last) ?? levels[^1];
                Wins(eGameMode.AttributeDungeon);
            }
    }

    void Training()
    {
        for (var play = 0; play < Value(DefaultData.dungeon_day_play_num); play++)
        {
            // Each play picks the next kind of reward after gold, so the number of plays must not
            // exceed the kinds that follow it.
            TrainingManager.I.rewardType = TRAINING_REWARD_TYPE.GOLD + play;
            Wins(eGameMode.TrainingCenter, tries: 1);
        }
    }

    void Strategy()
    {
        var strategy = StrategyManager.I;
        Ask(NetManager.StrategyTrainingInfo);
        // The filter is evaluated while the loop runs and sees a newLevel that a victory has
        // raised. The first defeat ends the climb, and the reward is asked for if any level was
        // reached.
        foreach (var day in StrategyDayRewardTBL.GerDataList().Where(day => day.Level > strategy.newLevel))
        {
            strategy.ApplyStageStrategy(StrategyTBL.GetData(strategy.currentRefID)!, day);
            strategy.set_Level = day.Level;
            if (!Wins(eGameMode.Strategy, DECK_INDEX.E_STRATEGY_1, 3, tries: 1)) break;
        }
        if (strategy.newLevel > 0) Ask(NetManager.StrategyTrainingReward);
    }

    void Hunt()
    {
        var hunt = SubjugationManager.I;
        for (var play = 0; play < SubjugationManager.ToDayMaxPlayCount; play++)
        {
            Ask(NetManager.SetSubjugationInfo);
            // The level is stored in the manager, where the battle can find it, and tested in the
            // same step. No next level or a defeat ends the hunt; MaxSetCount says how many decks
            // it takes.
            if ((hunt.m_SubjugationReferenceData = SubjugationTBL.GetData(hunt.m_LastIndex + 1)) is not { } level
                || !Wins(eGameMode.Subjugation, DECK_INDEX.E_SUBJUGATION_1, level.MaxSetCount)) break;
        }
    }

    /// <summary>The free duels, against whoever is on offer.</summary>
    void Arena()
    {
        var arena = ArenaManager.I;
        arena.arenaType = eArenaType.single;
        Ask(NetManager.SingleArenaMyInfo);
        if (arena.IsSingleRankReward()) Ask(NetManager.SingleArenaRankReward);
        for (var duel = 0; duel < Value(DefaultData.arena_free_count); duel++, Duels++)
        {
            // A new list is fetched when everyone on it has been met: with three rivals before
            // duels 0, 3 and 6. The list must already hold somebody when the loop begins, since
            // its length is the divisor.
            if (duel % arena.opponents.Count == 0) Ask(NetManager.SingleArenaOpponentList);
            var rival = arena.opponents[duel % arena.opponents.Count].userIdx;
            // The rival's deck has to arrive before the battle, because the next step hands it to
            // DeckManager. Duels is raised in the loop's head, so defeats count as well.
            Ask(done => NetManager.SingleArenaOpponentDeck(rival, done));
            (DeckManager.I.OpponentDeck, DeckManager.I.oppontIdx) = (arena.arenaDeck[0].arenaCardList, rival);
            if (Wins(eGameMode.Pvp, DECK_INDEX.E_PVP_1VS1_1, tries: 1)) DuelsWon++;
        }
        Ask(NetManager.SingleArenaMyInfo);
        if (arena.IsChallengeReward()) Ask(NetManager.SingleArenaPlayReward);
    }

    void TeamArena()
    {
        var arena = ArenaManager.I;
        arena.arenaType = eArenaType.team;
        Ask(NetManager.TeamArenaMyInfo);
        if (arena.myTeamArenaInfo.point > 0) Ask(NetManager.TeamArenaRankReward);
        Ask(NetManager.TeamArenaOpponentList);
        // The pattern takes the last rival on the list and doesn't match an empty one. Without a
        // ticket or a rival he leaves here, before any deck is requested.
        if (Has(Value(DefaultData.arena_ticket_id)) == 0 || arena.teamArenaOpponents is not [.., var rival]) return;
        Ask(done => NetManager.TeamArenaOpponentDeck(rival.userIdx, done));
        DeckManager.I.oppontIdx = rival.userIdx;
        Wins(eGameMode.Pvp, DECK_INDEX.E_PVP_3VS3_1, 3, tries: 1);
    }

    /// <summary>The day's present, the free battles and the missions; every ticket goes into the wheel.</summary>
    void Festival()
    {
        const int Dungeon = 9110, Wheel = 9120, Missions = 9130, Calendar = 9140, Road = 9150, Souvenir = 41004, Ticket = 150001;
        var events = EventManager.I;
        Ask(NetManager.EventList);
        Ask(done => NetManager.EventAttendanceReward(Calendar, done));
        Ask(done => NetManager.BuyFreeProduct(Souvenir, done));

        var dungeon = EventSubTBL.GetData(Dungeon)!;
        var floors = EventDungeonTBL.GetEventDungeonRefDataList(dungeon.m_TypeValue1)!;
        for (var play = 0; play < Value(DefaultData.event_dungeon_play_num); play++)
        {
            var last = events.GetEventDungeonClearData(Dungeon)?.m_LastIndex ?? 0;
            // The first floor above the last one cleared, or the top floor again when all are
            // done. The clear data is read for each play, so a win leads on at once.
            events.SetDungeonReferenceData(dungeon, floors.Find(floor => floor.m_Index > last) ?? floors[^1]);
            Wins(eGameMode.EventDungeon);
        }
        var road = EventSubTBL.GetData(Road)!;
        // Picks the first stage without a star, so one new stage is fought on each visit and none
        // when all have stars.
        if (EventStageTBL.GetStageList(road.m_TypeValue1).Find(stage => events.GetStageStar(stage.ReferenceID) == 0) is { } next)
        {
            events.SetStageReferenceData(road, next);
            if (Wins(eGameMode.EventStage)) Ask(done => NetManager.EventStageThemeReward(Road, road.m_TypeValue1, done));
        }

        // Mission rewards are claimed before the tickets are counted, so that tickets among them
        // go into the wheel too. The wheel's own reward is asked for last, when the spins are
        // done.
        Ask(done => NetManager.EventMissionRewardAll(Missions, done));
        while (Has(Ticket) >= 10) Assert.True(Ask(done => NetManager.EventGacha(Wheel, 10, done)));
        Ask(done => NetManager.EventGachaReward(Wheel, done));
    }
}
