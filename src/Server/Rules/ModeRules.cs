/*
 * Checks and books the results of four battle modes. A clear is first held against the tables, the
 * player's progress and, outside the tower, the plays used; then the progress is stored and the
 * reward granted. Plays are counted in Uses, tower floors are kept in Campaign and the other
 * progress in Modes. The Info calls report that state, and SubjugationInfo also turns the week,
 * which ClearSubjugation leaves to it.
 */
namespace Nivra.Server;

/// <summary>Tower, elements' dungeons, training and subjugation.</summary>
static class ModeRules
{
    /// <summary>A battle begun before midnight may end after it.</summary>
    static bool IsOpen(Func<DayOfWeek, bool> on) => on(Day.Now.DayOfWeek) || on(Day.Lately.DayOfWeek);

    public static void ClearTower(Request request, Reply reply)
    {
        var campaign = request.Get<Campaign>();
        var floor = TowerStageTBL.GetData(request.Int("pStage"));
        Unless(floor != null && (int)floor.TowerType == request.Int("pType"), DBError);
        var tower = TowerTypeTBL.GetData().Find(row => row.towerType == floor!.TowerType);
        Unless(tower != null && campaign.Normal.Reached >= tower.ConditionStage, Not_Exists_ClearStage);
        Unless(IsOpen(tower!.IsOpenOn), Stale);
        // Floors holds the floor's id, not its number, so the row is looked up again. Without a
        // row the last number is 0, and only floor 1 can be cleared.
        var last = TowerStageTBL.GetData(campaign.Floors.GetValueOrDefault(floor!.TowerType))?.StageNum ?? 0;
        Unless(floor.StageNum == last + 1, Stale);

        campaign.Floors[floor.TowerType] = floor.ReferenceID;
        request.Did(MISSION_TYPE.InfinityTower_Clear);
        reply.Row("oAnsInfo", ("cLastStageID", floor.ReferenceID));
        reply.Rows("oRewardInfo", request.Grant(Rewards.Of(floor.RewardItemType, floor.RewardItemID, floor.RewardItemCount)));
    }

    // Elements' dungeons: two plays a day, and after an advert one more

    static Use PlaysOf(PROPERTY element) => Use.FireDungeon + (element - PROPERTY.FIRE);
    /// <summary>
    /// Here and in PlaysOf the distance from FIRE picks the counter, so the members of Use must
    /// stand in the same order as the elements.
    /// </summary>
    public static Use AdvertOf(PROPERTY element) => Use.FireAdvert + (element - PROPERTY.FIRE);

    /// <summary>Watched today. The first release counted one for all five.</summary>
    static int AdvertsFor(this Uses uses, PROPERTY element) => uses[AdvertOf(element)] + uses[Use.DungeonAdvert];

    public static void DungeonInfo(Request request, Reply reply)
    {
        var uses = request.Get<Uses>();
        reply.Set("oRemainTimeSec", Day.SecondsLeft);
        // Stage -1 tells that the element has no cleared stage yet.
        reply.Rows("oInfo", Enumerable.Range(1, (int)PROPERTY.DARK).Select(element => (PROPERTY)element), element =>
        [
            ("cType", element), ("cTodayPlayCount", uses[PlaysOf(element)]),
            ("cStage", request.Get<Modes>().Dungeons.GetValueOrDefault(element, -1)), ("cAdsViewCount", uses.AdvertsFor(element)),
        ]);
    }

    public static void ClearDungeon(Request request, Reply reply)
    {
        var element = (PROPERTY)request.Int("pType");
        var stages = AttributeDungeonStageTBL.GetAttDungeonStageList(element);
        // Places are positions in the element's list, not ids, and -1 means not found.
        var place = stages.FindIndex(stage => stage.ReferenceID == request.Int("pStage"));
        var dungeons = request.Get<Modes>().Dungeons;
        var last = stages.FindIndex(stage => stage.ReferenceID == dungeons.GetValueOrDefault(element));
        // Any stage up to the one after the highest may be played. With last at 3 places 0 to 4
        // pass; with nothing cleared last is -1 and only place 0 does.
        Unless(place >= 0 && place <= last + 1, Stale);
        Unless(AttributeDungeonTBL.GetData(element) is { } days && IsOpen(days.IsOpenOn), Stale);
        // Comes after the checks of stage and day, so that a refused clear uses up no play.
        var plays = request.Play(PlaysOf(element), DefaultData.dungeon_day_play_num_max);

        // Replaying a lower stage must not lower the progress. The reward below is still drawn for
        // the stage that was played.
        dungeons[element] = stages[Math.Max(place, last)].ReferenceID;
        request.Did(MISSION_TYPE.Elemental_Dungeon_Clear);
        reply.Row("oAnsInfo", ("cRuby", request.Get<Profile>().Ruby),
            ("cType", element), ("cPlayCount", plays), ("cLastStageID", dungeons[element]));
        reply.Rows("oItemInfo", [request.Grant(Rewards.Draw(stages[place].ClearRewardBox))]);
    }

    /// <summary>Counts one more play today. Returns how many there were with it.</summary>
    static int Play(this Request request, Use use, DefaultData most)
    {
        var uses = request.Get<Uses>();
        // A ceiling for the whole day, whatever Spend would allow. The count changes only after
        // it.
        Unless(uses[use] < DefaultDataTBL.GetData(most), Not_Enough_Count);
        return uses[use] = request.Spend(uses[use], Use.LateClear);
    }

    // Training

    public static void TrainingInfo(Request request, Reply reply)
    {
        var uses = request.Get<Uses>();
        reply.Row("oInfo", ("cRank", HonourRules.RankOf(request, HOF_Type.Tranning)),
            ("cMaxDamage", request.Get<Modes>().Training), ("cTodayPlayCount", uses[Use.Training]),
            ("cRemainTimeSec", Day.SecondsLeft), ("cAdsViewCount", uses[Use.TrainingAdvert]));
    }

    public static void ClearTraining(Request request, Reply reply)
    {
        var (modes, damage) = (request.Get<Modes>(), request.Int("pDamage"));
        // Counts from 1, hence the step down by one where the reward is picked.
        var choice = request.Count("pSelect", 3);
        var sections = TrainingTBL.GetData();
        Unless(damage >= 0 && sections.Count > 0, DBError);
        var plays = request.Play(Use.Training, DefaultData.dungeon_day_play_num_max);

        modes.Training = Math.Max(modes.Training, damage);
        request.Did(MISSION_TYPE.TrainingCenter_Play);
        request.Did(MISSION_TYPE.Accumulate_TrainingCenter_Score, damage);
        // The level follows from the best damage ever, not from this run: after a record of 500 a
        // run of 200 is still paid for 500. Levels count from 1, places in the list from 0.
        var reached = sections[TrainingTBL.LevelOf(modes.Training) - 1];
        var rewards = Rewards.Of(reached.RewardItemType, reached.RewardItemID, reached.RewardItemCount).ToArray();
        reply.Row("oAnsInfo", ("cRuby", request.Get<Profile>().Ruby), ("cPlayCount", plays), ("cDamage", damage),
            ("cRank", HonourRules.RankOf(request, HOF_Type.Tranning)));
        // One of the first three rewards is the player's choice, the fourth and fifth always come
        // with it: choice 2 grants places 1, 3 and 4. So each training row must yield at least
        // five.
        reply.Rows("oRewardInfo", request.Grant([rewards[choice - 1], rewards[3], rewards[4]]));
    }

    // Subjugation: each week half of the way is lost, and its rewards can be won again

    static Modes Subjugation(Request request)
    {
        var modes = request.Get<Modes>();
        // Both values are worked out before either is assigned, so Turn still gets the old week
        // together with the level reached in it. Within the same week nothing changes.
        if (!Day.Holds(modes.SubjugationWeek, Span.Week))
            (modes.Subjugation, modes.SubjugationWeek) =
                (modes.LaterSubjugation.Turn(modes.SubjugationWeek, modes.Subjugation, Day.WeekOf(Day.Today), AfterAWeek),
                    Day.WeekOf(Day.Today));
        return modes;
    }

    /// <summary>
    /// Rounds down: level 7 becomes 3, and level 1 becomes 0.
    /// </summary>
    static int AfterAWeek(int level) => level / 2;

    public static void SubjugationInfo(Request request, Reply reply)
    {
        // Reading the level through Subjugation may halve it first, so this call changes the
        // player's state.
        var (uses, last) = (request.Get<Uses>(), Subjugation(request).Subjugation);
        reply.Set("oRemainTimeSec", Day.WeekSecondsLeft);
        // cResetLevel is the level to fight first after the next turn of the week: from 9 the way
        // falls to 4, so it is 5.
        reply.Row("oInfo", ("cPlayCount", uses[Use.Subjugation]), ("cAdsViewCount", uses[Use.SubjugationAdvert]),
            ("cLastLevel", last), ("cResetLevel", AfterAWeek(last) + 1));
    }

    public static void ClearSubjugation(Request request, Reply reply)
    {
        // The week turns when the screen next asks: a level chosen on Sunday night may still be won.
        var (modes, uses) = (request.Get<Modes>(), request.Get<Uses>());
        var level = SubjugationTBL.GetData(request.Int("pClearLevel"));
        // Only the very next level counts. Sending the same clear twice fails the second time,
        // because the first has moved the level on.
        Unless(level != null && level.ReferenceID == modes.Subjugation + 1, Stale);
        // Each advert counted raises the limit by one. The play is then counted directly, without
        // Spend.
        Unless(uses[Use.Subjugation] < SubjugationManager.ToDayMaxPlayCount + uses[Use.SubjugationAdvert], Not_Enough_Count);
        uses[Use.Subjugation]++;
        modes.Subjugation = level!.ReferenceID;
        reply.Row("oInfo", ("cLastLevel", modes.Subjugation));
        reply.Rows("oRewardInfo", request.Grant(level.dropItems));
    }
}
