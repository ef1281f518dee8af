/*
 * Turns the outcome of a finished battle into the BattleResult that the result screen shows. Of
 * picks a builder by mode, and each builder reads its row, rewards and progress from that mode's
 * manager, so the managers must already hold this battle's outcome. Defeats mostly go through
 * Lost, which asks Advice for the notice; training and the arena word their own. The order of Ways
 * matters, since the first one stands out unless the notice names another.
 */
namespace Nivra.Game;

/// <summary>The result of a battle in each mode. What no table foretells, the server's reply has left with the player.</summary>
static class BattleResults
{
    /// <summary>
    /// Cast to int, these also pick the entry of StageManager.ClearResults for their difficulty.
    /// </summary>
    const STAGE_DIFFICULTY_TYPE Normal = STAGE_DIFFICULTY_TYPE.NORMAL, Hard = STAGE_DIFFICULTY_TYPE.HARD;

    /// <param name="again">The stage had already given its first reward before this battle.</param>
    /// <param name="onField">The battle was shown, not settled at once.</param>
    public static BattleResult Of(eGameMode mode, bool won, bool again, bool onField) => mode switch
    {
        eGameMode.Stage when StageManager.I.m_DiffcultyType == Hard => OfHardStage(won, onField),
        eGameMode.Stage => OfStage(won, again),
        eGameMode.Pvp => OfArena(won),
        eGameMode.Tower => OfTower(won),
        eGameMode.AttributeDungeon => OfDungeon(mode, won,
            AttributeDungeonManager.I.ClearResult, "ATT_DUNGEON", AttributeDungeonManager.I.ReferenceData?.ReferenceID),
        eGameMode.TrainingCenter => OfTraining(won),
        eGameMode.Strategy => OfStrategy(won),
        eGameMode.EventDungeon => OfDungeon(mode, won,
            EventManager.I.m_DungeonClearRewardList, "EVENT_DUNGEON",
            EventManager.I.m_DungeonEventSubReferenceData?.m_Index, canRetry: false),
        eGameMode.EventStage => OfEventStage(won),
        eGameMode.Subjugation => OfHunt(won),
    };

    /// <summary>A defeat that is followed by advice, which counts as heard with it.</summary>
    static BattleResult Lost(eGameMode mode, string note, params List<ResultWay> ways) => new(mode, false)
    {
        Notice = Advice.AfterDefeat(BattleTitle.Of(mode).Text), Ways = ways, Note = note,
    };

    /// <summary>
    /// Three outcomes: a defeat with advice, a repeated clear with stars but no rewards, and a
    /// first clear with everything that it opens.
    /// </summary>
    static BattleResult OfStage(bool won, bool again)
    {
        var (stages, row) = (StageManager.I, StageManager.I.ReferenceData!);
        if (!won)
            return Lost(eGameMode.Stage, $"STAGE_FAIL_{row.ReferenceID}",
                ResultWay.TryAgain, ResultWay.GrowStronger, ResultWay.Map, ResultWay.Lobby);

        // Both are read before the split below, because a repeated clear shows stars and a new
        // level too.
        var stars = stages.GetStar(Normal, row.ReferenceID);
        var levelUp = stages.ClearResults[(int)Normal].LevelUp;
        if (again)
            return new(eGameMode.Stage, true)
            {
                Stars = stars, Notice = Say(Texts.FirstRewardTaken), Ways = [ResultWay.Map, ResultWay.Lobby], LevelUp = levelUp,
            };
        // The rewards come from the stage's table row, whose entries of type NONE are left out.
        // The next stage is offered before the next theme, and where there is neither, the map
        // comes first. Story and HotDeal fall back to 0 when no row matches this stage.
        return new(eGameMode.Stage, true)
        {
            Stars = stars, Notice = Say(Texts.RewardTaken), Rewards = [.. row.dropItems.Where(Exists)], Rates = row,
            Ways = stages.IsNextStage(Normal) ? [ResultWay.Next, ResultWay.Map, ResultWay.Lobby]
                : stages.IsNextTheme(Normal) ? [ResultWay.NextPlace, ResultWay.Map, ResultWay.Lobby]
                : [ResultWay.Map, ResultWay.Lobby],
            Story = StoryStageTBL.FindTypeValue(row.ReferenceID)?.ReferenceID ?? 0,
            Mission = MissionOf(MISSION_TYPE.Stage_Clear_ID, row.ReferenceID),
            HotDeal = CashShopProductTBL.GetTypeListData(CashShopType.Stage_Hot_deal)
                .Find(offer => offer.shopTypeVale == row.ReferenceID)?.ReferenceID ?? 0,
            LevelUp = levelUp,
            Note = $"STAGE_CLEAR_{row.ReferenceID}_{stars}",
        };
    }

    /// <summary>
    /// Hard stages share eGameMode.Stage with normal ones, so Of tells them apart by the chosen
    /// difficulty. Unlike a normal stage, the rewards are what ClearResults holds and not the
    /// table's, and a repeated clear is not treated apart.
    /// </summary>
    static BattleResult OfHardStage(bool won, bool onField)
    {
        var (stages, row) = (StageManager.I, StageManager.I.HardReferenceData!);
        if (!won)
            return Lost(eGameMode.Stage, "", ResultWay.TryAgain, ResultWay.GrowStronger, ResultWay.Map, ResultWay.Lobby);

        // Going on needs a battle that was shown, a next hard stage and the means to pay for it.
        // If one is missing, Next is left out and Map becomes the first way.
        var goesOn = onField && stages.IsNextStage(Hard) && stages.CanPayHard;
        return new(eGameMode.Stage, true)
        {
            Stars = stages.GetStar(Hard, row.ReferenceID), Notice = Say(Texts.RewardTaken),
            Rewards = stages.ClearResults[(int)Hard].DropItem,
            Tickets = StageManager.HardTickets, NeedsAdvert = stages.HardNeedsAdvert,
            Ways = [.. goesOn ? [ResultWay.Next] : (ReadOnlySpan<ResultWay>)[], ResultWay.Map, ResultWay.Lobby],
        };
    }

    static BattleResult OfTower(bool won)
    {
        var floor = TowerManager.I.ReferenceData!;
        if (!won)
            return Lost(eGameMode.Tower, $"TOWER_FAIL_{floor.ReferenceID}",
                ResultWay.TryAgain, ResultWay.GrowStronger, ResultWay.Lobby);
        // Mission types for the towers follow the base type in the order of TOWER_TYPE: the tower
        // two after BASIC_TOWER uses the base type plus two. Math.Max keeps a type below
        // BASIC_TOWER on the base type.
        var goal = MISSION_TYPE.InfinityTower_BASE_Clear_ID + Math.Max(0, floor.TowerType - TOWER_TYPE.BASIC_TOWER);
        var mission = MissionOf(goal, floor.ReferenceID);
        // A mission title is only found when GuideMissionTBL has a row for this goal and floor, so
        // testing the title first is what allows the ! on the second lookup. Keep that order.
        var pays = mission != "" && GuideMissionTBL.GetData(goal, floor.ReferenceID)!.level <= MissionManager.I.guideMaxLevel;
        return new(eGameMode.Tower, true)
        {
            Notice = Say(Texts.RewardTaken),
            Rewards = DropItem_Info.Listed(floor.RewardItemType, floor.RewardItemID, floor.RewardItemCount),
            Ways = TowerManager.IsClearTower(floor.TowerType, floor.ReferenceID)
                ? [ResultWay.Lobby]
                // The scroll has led him here, and pays at home.
                : pays ? [ResultWay.Lobby, ResultWay.Next, ResultWay.GoBack]
                : [ResultWay.Next, ResultWay.GoBack, ResultWay.Lobby],
            Mission = mission,
            Note = $"TOWER_CLEAR_{floor.ReferenceID}",
        };
    }

    /// <summary>
    /// Serves both the attribute dungeon and the event dungeon, which differ in rewards, note and
    /// id. Without canRetry, a defeat offers GoBack in the place of TryAgain.
    /// </summary>
    static BattleResult OfDungeon(
        eGameMode mode, bool won, List<DropItem_Info> rewards, string note, int? id, bool canRetry = true)
    {
        if (!won)
            return Lost(mode, $"{note}_FAIL_{id}",
                canRetry ? ResultWay.TryAgain : ResultWay.GoBack, ResultWay.GrowStronger, ResultWay.Lobby);
        return new(mode, true)
        {
            Notice = Say(Texts.RewardTaken), Rewards = rewards, Ways = [ResultWay.GoBack, ResultWay.Lobby],
            Note = $"{note}_CLEAR_{id}",
        };
    }

    /// <summary>
    /// A defeat does not go through Lost here: rewards, score and record are shown either way, and
    /// won changes only the result's flag and the word in the note.
    /// </summary>
    static BattleResult OfTraining(bool won)
    {
        var training = TrainingManager.I;
        return new(eGameMode.TrainingCenter, won)
        {
            Notice = Say(Texts.RewardTaken), Rewards = training.ClearResultTraining, IsRecord = training.IsNewRecord,
            Lines =
            [
                Say(Texts.TrainingLevel, training.CurrLevel),
                $"{Caption(Texts.DamageScore)}{Tinted($"{training.CurrScore:n0}", Style.Gold)}",
            ],
            Ways = [ResultWay.GoBack, ResultWay.Lobby], Note = $"TRAINING_CENTER_{(won ? "CLEAR" : "FAIL")}_{training.CurrLevel}",
        };
    }

    static BattleResult OfStrategy(bool won)
    {
        var strategy = StrategyManager.I;
        if (!won)
            return Lost(eGameMode.Strategy, $"STRATEGY_FAIL_LEVEL{strategy.newLevel}",
                ResultWay.TryAgain, ResultWay.GrowStronger, ResultWay.GoBack, ResultWay.Lobby);
        // The reward belongs to newLevel, while the line shown names set_Level. A level without a
        // row in the table gives an empty list of rewards.
        var day = StrategyDayRewardTBL.GetDataByLevel(strategy.newLevel);
        return new(eGameMode.Strategy, true)
        {
            Notice = Say(Texts.BestLevelPays), IsRecord = strategy.newRecord,
            Lines = [Say(Texts.StrategyLevel, strategy.set_Level)],
            Rewards = day == null ? [] : DropItem_Info.Listed(day.RewardItemType, day.RewardItemID, day.RewardItemCount),
            Ways = [ResultWay.GoBack, ResultWay.Lobby], Note = $"STRATEGY_CLEAR_LEVEL{strategy.newLevel}",
        };
    }

    static BattleResult OfEventStage(bool won)
    {
        var row = EventManager.I.m_StageReferenceData!;
        if (!won) return Lost(eGameMode.EventStage, "", ResultWay.GoBack, ResultWay.GrowStronger, ResultWay.Lobby);
        var stage = EventManager.I.GetEventStageData(row.ReferenceID);
        // A missing stage entry counts as no first clear, and so gives 0 stars, no rewards and no
        // story.
        var isFirst = stage is { m_FirstClear: true };
        return new(eGameMode.EventStage, true)
        {
            Stars = stage?.m_StarCount ?? 0, Notice = Say(isFirst ? Texts.RewardTaken : Texts.FirstRewardTaken),
            Rewards = isFirst ? EventManager.I.m_StageClearRewardList : [],
            Story = isFirst ? StoryEventTBL.FindTypeValue(row.ReferenceID)?.ReferenceID ?? 0 : 0,
            Ways = [ResultWay.GoBack, ResultWay.Lobby],
        };
    }

    static BattleResult OfHunt(bool won)
    {
        // The level is the ReferenceID of the current row and is compared with the last row of the
        // table below. If the table has no last row, the comparison with null is false and Next is
        // not offered.
        var (hunt, level) = (SubjugationManager.I, SubjugationManager.I.m_SubjugationReferenceData!.ReferenceID);
        if (!won) return Lost(eGameMode.Subjugation, "", ResultWay.GoBack, ResultWay.GrowStronger, ResultWay.Lobby);
        // An advert is needed once today's plays reach the daily limit plus m_AdCount. With a
        // limit of 3 and an m_AdCount of 1, the first 4 plays are covered and the next one needs
        // an advert.
        return new(eGameMode.Subjugation, true)
        {
            Notice = Say(Texts.RewardTaken), Rewards = hunt.m_ClearRewardList,
            NeedsAdvert = hunt.m_ToDayPlayCount >= SubjugationManager.ToDayMaxPlayCount + hunt.m_AdCount,
            Ways = level < SubjugationTBL.GetEndData()?.ReferenceID
                ? [ResultWay.Next, ResultWay.GoBack, ResultWay.Lobby]
                : [ResultWay.GoBack, ResultWay.Lobby],
        };
    }

    /// <summary>Points and their change in the single arena; the team arena answers with the new rank and the old one.</summary>
    static BattleResult OfArena(bool won)
    {
        var arena = ArenaManager.I;
        // Without ClearInfo both numbers are 0, which reads as no change in either arena.
        var (point, change) = (arena.ClearInfo?.point ?? 0, arena.ClearInfo?.subPoint ?? 0);
        List<string> lines = [];
        // The format gives every change a sign: 12 becomes (+12), -8 becomes (-8) and 0 becomes
        // (+0), which is tinted as good.
        if (arena.arenaType == eArenaType.single)
            lines.Add($"{Caption(Texts.ArenaScore)}{point} "
                + Tinted($"({change:+0;-0;+0})", change >= 0 ? Style.Good : Style.Bad));
        else
        {
            lines.Add(string.Join("  ",
                arena.m_TeamBattleResults.Select(isWon => Tinted(isWon ? "Win" : "Lose", Tints.Result(isWon)))));
            // Here point is the new rank and change the old one, and a smaller rank is better.
            // From 12 to 9 the line puts rank 12 before rank 9 in the good colour, since 9 < 12.
            lines.Add(point == change ? Say(Texts.SameRank, point)
                : Tinted($"{Say(Texts.Rank, change)} > {Say(Texts.Rank, point)}", point < change ? Style.Good : Style.Bad));
        }
        // The notice is the same for victory and defeat, without advice; a defeat only adds
        // GrowStronger to the ways. A missing item leaves the rewards empty.
        return new(eGameMode.Pvp, won)
        {
            Notice = Say(Texts.GoodMatch), Lines = lines, Rewards = arena.ClearInfo?.item is { } item ? [item] : [],
            Ways = won ? [ResultWay.GoBack, ResultWay.Lobby] : [ResultWay.GoBack, ResultWay.GrowStronger, ResultWay.Lobby],
        };
    }

    /// <summary>
    /// A table row can hold reward entries of type NONE, which would otherwise get a cell of their
    /// own.
    /// </summary>
    static bool Exists(DropItem_Info reward) => reward.eType != REWARD_ITEM_TYPE.NONE;

    /// <summary>The title of a guide mission that this clear brings forward.</summary>
    static string MissionOf(MISSION_TYPE type, int value) =>
        GuideMissionTBL.GetData(type, value) is { } row
        && MissionManager.I.GetMissionData(row.ReferenceID) is { } mission && mission.count < mission.needCount
            ? mission.titleText
            : "";

    /// <summary>Says what the number behind it is.</summary>
    static string Caption(int text) => $"<size=28>{Tinted(Say(text), Style.Faint)}</size>  ";

    /// <summary>
    /// Writes each channel as two hex digits, so 255, 201, 60 becomes #FFC93C. Alpha is not
    /// written, so a faded colour loses its fade here.
    /// </summary>
    static string Tinted(string text, Color color) => $"<color=#{color.R:X2}{color.G:X2}{color.B:X2}>{text}</color>";
}
