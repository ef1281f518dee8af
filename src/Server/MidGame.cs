/*
 * Builds a ready-made account of a player some weeks in, by writing the account's sections
 * directly and by calling the same rules that serve real requests. Create makes the account, runs
 * UserInit on it and hands it to Fill, which runs the steps in a fixed order. Later steps read
 * what earlier ones left: Teams picks from the cards of Company, Duels reads the power that Teams
 * works out, and Stories looks at the cards. What varies comes from the position in a table and
 * not from chance, so the same tables give the same cards.
 */
using static Nivra.Rules.DECK_INDEX;

namespace Nivra.Server;

/// <summary>
/// Somebody who has played for some weeks, for looking at screens and for walking through them: every mode is open, rewards wait
/// everywhere, and nothing of today is used up. All dates count from today.
/// </summary>
public static class MidGame
{
    /// <summary>The last stage that he has won, and the last floor of the plain tower.</summary>
    public const int Stage = 506, Floor = 19;

    /// <summary>
    /// Days is how long ago the Honours began to count; Level is the player's own level, not that
    /// of his cards.
    /// </summary>
    const int Days = 24, Level = 27;

    /// <summary>Shards of levels and stars, and tickets that last for one draw of ten; of all else he has a few.</summary>
    static readonly Dictionary<int, int> stock = new()
    {
        [100001] = 184_000, [100002] = 2_400, [100006] = 860, [100007] = 640, [100008] = 720, [100009] = 380, [100010] = 380,
        [100021] = 12, [100022] = 12, [150001] = 25,
    };

    /// <summary>Makes his account for a login that has none.</summary>
    public static void Create(Store store, string link) => Account.Change(store, store.Create(link), account =>
    {
        // UserInit reads pUserName with Text, which refuses a missing key, so an empty name is
        // passed; Person overwrites it. The starters, the first frame and the welcome letter that
        // it gives are built upon below.
        AccountRules.UserInit(Asks(account, ("pUserName", "")), new());
        Fill(account);
    });

    /// <summary>Turns a new account into his.</summary>
    public static void Fill(Account account)
    {
        // This request holds no values: it only gives the steps access to the sections and to Did.
        // A rule that reads a key needs a request of its own, as in Duels.
        var request = Asks(account);
        Person(account.Get<Profile>());
        Things(account.Get<Bag>());
        Company(account.Get<Cards>());
        Teams(request);
        Journey(request);
        Duels(account);
        Presents(request);
        Stories(request);
        // Has to stay last, because it wipes whatever the steps above have counted as used.
        account.Get<Uses>().Counts.Clear();
    }

    /// <summary>
    /// Values become text as they would from a client. An enum would turn into its name here, which
    /// Int can't read, so cast it to a number first.
    /// </summary>
    static Request Asks(Account account, params (string Key, object Value)[] values) =>
        new("", values.ToDictionary(pair => pair.Key, pair => $"{pair.Value}"), account);

    /// <summary>
    /// The experience is the mean of the table's values for levels 26 and 27, so Level needs a row
    /// before it. The tutorial number is one past the last row.
    /// </summary>
    static void Person(Profile profile)
    {
        (profile.Name, profile.Words) = World.Language == 1 ? ("Starkeeper", "Lanterns first.") : ("별지기하늘", "등불부터 켜요.");
        (profile.Level, profile.Exp) = (Level, (ExpUserTBL.GetData(Level - 1)!.exp + ExpUserTBL.GetData(Level)!.exp) / 2);
        (profile.Gold, profile.Ruby, profile.EnhanceLab, profile.ResourceLab) = (1_284_500, 8_420, 7, 3);
        (profile.Tutorial, profile.Review) = (TutorialTBL.All[^1].ReferenceID + 1, 1);
    }

    /// <summary>
    /// Frames are left out of the general handing out and get a line of their own at the end.
    /// </summary>
    static void Things(Bag bag)
    {
        // Compared with the id divided by 100, so it covers 110000 to 110099; those get 400 each
        // unless the stock names them.
        const int aidesMaterials = 1100;
        var things = ItemTBL.All.Where(item => item.DisplayNo > 0 && item.MainCategory != ITEM_CATEGORY.FRAME);
        // An amount in the stock wins. Otherwise the position decides: 4 + i % 9 runs from 4 to 12
        // and starts over, so position 10 gets 5.
        foreach (var (i, id) in things.Select(item => item.ReferenceID).Index())
            bag.Add(id, stock.GetValueOrDefault(id, id / 100 == aidesMaterials ? 400 : 4 + i % 9));
        // UserInit has already given the first frame, so this adds the second, or nothing if the
        // table has only one.
        foreach (var frame in ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME).Skip(1).Take(1)) bag.Add(frame.ReferenceID, 1);
    }

    /// <summary>Every fourth sleeps, with or without the pieces to wake her. Some others can gain a star.</summary>
    static void Company(Cards cards)
    {
        // The position among the rows that pass the filter sets all the numbers below, so a new
        // row in the table shifts those of the cards after it.
        foreach (var (i, row) in CharacterTBL.GetAlbumList().Where(row => row.StoryOpen == 0).Index())
        {
            // A heroine who is already there, such as a starter, stays awake even at a fourth
            // place; her entry is still replaced by the new one.
            var isAwake = i % 4 != 3 || cards.Heroines.ContainsKey(row.ReferenceID);
            // Stars go 1, 2, 3 and over again, but not above what her BoneStar allows.
            var star = Math.Min(1 + i % 3, GradeDataTBL.GetMaxStar(row.BoneStar));
            // Position 5 gives 3 stars if allowed, level 31 + 65 % 28 = 40, 5 pieces and affection
            // 485. Sleepers keep no star, which is how the rest of this class tells them apart;
            // positions 3, 7 and 11 get 2, 7 and 12 pieces.
            cards.Heroines[row.ReferenceID] = isAwake
                ? new() { Star = star, Level = 31 + i * 13 % 28, Pieces = i * 7 % 30, Affection = i * 97 % 1500 }
                : new() { Pieces = 2 + i % 3 * 5 };
        }
        // One has all her stars: her pieces are for the exchange.
        var best = CharacterTBL.GetAlbumList().First(row => row is { StoryOpen: 0, BoneStar: 4 });
        // Comes after the loop, since it replaces the entry made there.
        cards.Heroines[best.ReferenceID] = new() { Star = GradeDataTBL.GetMaxStar(best.BoneStar), Level = 64, Pieces = 24 };

        // Aides follow the same pattern, with 1 or 2 stars and levels 8 to 27, but without regard
        // to those he has already.
        foreach (var (i, row) in AideTBL.GetAlbumList().Index())
            cards.Aides[row.ReferenceID] = i % 4 != 3
                ? new() { Star = 1 + i % 2, Level = 8 + i * 7 % 20, Pieces = i * 5 % 24 }
                : new() { Pieces = 2 + i % 3 * 5 };
        // At most one costume: the first that isn't the heroine's own and whose heroine is awake.
        cards.Skins.UnionWith(SkinTBL.All
            .Where(skin => CharacterTBL.GetData(skin.BaseCharID) is { } heroine && heroine.SkinID != skin.ReferenceID
                && cards.Heroines.GetValueOrDefault(skin.BaseCharID) is { Star: > 0 })
            .Take(1).Select(skin => skin.ReferenceID));
    }

    /// <summary>Three colourful teams that share nobody, for every mode. The first wears gear and aides.</summary>
    static void Teams(Request request)
    {
        var (cards, decks, bag) = (request.Get<Cards>(), request.Get<Decks>(), request.Get<Bag>());
        // The id settles ties between equal BoneStars, so the order, and with it the teams, stays
        // the same from run to run.
        int[] awake = [.. cards.Heroines.Where(card => card.Value.Star > 0).Select(card => card.Key)
            .OrderByDescending(id => CharacterTBL.GetData(id)!.BoneStar).ThenBy(id => id)];
        // Deals the ranking out in turn: team 0 takes places 0, 3, 6, team 1 takes 1, 4, 7. So
        // nobody is in two teams and their strength is alike. Each call makes a new array, so
        // decks with the same team don't share one.
        int[] TeamOf(int number) => [.. awake.Where((_, i) => i % 3 == number).Take(Decks.Places)];

        foreach (var id in TeamOf(0))
        {
            var heroine = cards.Heroines[id];
            foreach (var part in (Equip_Parts[])[Equip_Parts.Weapon, Equip_Parts.Weapon + 1])
            {
                // The slot is the distance from Weapon, here 0 and 1. The second piece of each
                // part's list is taken, so the list needs two.
                var gear = heroine.Equipment[part - Equip_Parts.Weapon] = ItemEquipTBL.GetPartsList(part)[1].ReferenceID;
                bag.Add(gear, 1);
                // The piece must be in the bag before it can be counted as worn; each wearer adds
                // one and wears one.
                bag.Items[gear].Worn++;
            }
            // IsWorn is asked anew for each heroine, so two don't get the same aide. If no free
            // one of her class is awake, the slot gets 0, which means none.
            heroine.Aides[0] = cards.Aides.Keys.FirstOrDefault(aide => cards.Aides[aide].Star > 0 && !cards.IsWorn(aide)
                && AideTBL.GetData(aide)!.Class == CharacterTBL.GetData(id)!.Class);
        }

        decks.Slots[(int)E_NORMAL_1] = TeamOf(0);
        decks.Slots[(int)E_PVP_1VS1_1] = TeamOf(0);
        for (var number = 0; number < 3; number++) decks.Slots[(int)E_PVP_3VS3_1 + number] = TeamOf(number);
        var team = new Team(cards, decks.Slots);
        // Only now, when decks, gear and aides are set, is the power right; Duels takes it from
        // here.
        for (var deck = 0; deck < decks.Power.Length; deck++) decks.Power[deck] = team.Power(cards, deck);

        // One slot of each kind: filled with the last of the ranking, locked for two hours, and
        // free.
        request.Get<SyncSlots>().Slots = [new() { Heroine = awake[^1] }, new() { LockedUntil = Day.Now.AddHours(2) }, new()];
    }

    static void Journey(Request request)
    {
        var (campaign, modes) = (request.Get<Campaign>(), request.Get<Modes>());
        foreach (var stage in StageTBL.All.Select(row => row.ReferenceID).Where(id => id <= Stage))
            campaign.Normal.Clear(stage, deadCount: stage % 4 == 0 ? 1 : 0);
        // The next hard stage is the first that takes more than one team.
        foreach (var stage in HardStageTBL.All.TakeWhile(row => row.MaxSetCount == 1)) campaign.Hard.Clear(stage.ReferenceID, 0);
        // Floors count from 1 and the list from 0, so floor 19 is entry 18. What is kept is the
        // stage's id, not the floor.
        foreach (var (tower, floor) in ((TOWER_TYPE, int)[])[(TOWER_TYPE.BASIC_TOWER, Floor), (TOWER_TYPE.FIRE_TOWER, 4)])
            campaign.Floors[tower] = TowerStageTBL.GetSubTowerStageList(tower)[floor - 1].ReferenceID;
        for (var element = PROPERTY.FIRE; element <= PROPERTY.DARK; element++)
            modes.Dungeons[element] = AttributeDungeonStageTBL.GetAttDungeonStageList(element)[2].ReferenceID;
        (modes.Training, modes.Subjugation, modes.SubjugationWeek) = (31_000, 2, Day.WeekOf(Day.Today));
        request.Did(MISSION_TYPE.Accumulate_TrainingCenter_Score, modes.Training);
        modes.Strategy = new() { Number = Season.Current, Level = 10, Turns = 20 };

        var games = request.Get<MiniGames>();
        // Max is only the end mark and isn't played. The odd pages, 10101, 10103 and 10105, are
        // cleared with one loss.
        for (var game = eMiniGameType.FindDifference; game < eMiniGameType.Max; game++)
            for (var page = 10101; page <= 10105; page++) games.Of(game).Clear(page, deadCount: page % 2);
        request.Get<Idle>().Since = Day.Now.AddHours(-5.5);
        request.Get<Honours>().Since = Day.Now.AddDays(-Days);
    }

    /// <summary>Enough for the first chest; the reward of the last season waits too.</summary>
    static void Duels(Account account)
    {
        var (arena, teams, request) = (account.Get<Arena>(), account.Get<TeamArena>(), Asks(account));
        var power = account.Get<Decks>().Power[(int)E_PVP_1VS1_1];
        arena.Past = [new() { Number = Season.Current - 1, Points = 1_380, Battles = 31, Rewarded = 30, Power = power }];
        (arena.Season, arena.Opponents) = (new() { Number = Season.Current, Points = 1_160 }, []);
        // Opponents were just emptied, and the loop below takes the first of them, so this call
        // has to come before it.
        ArenaRules.Info(request, new());
        account.Get<Bag>().Add(DefaultDataTBL.GetData(DefaultData.arena_ticket_id), 8);
        // Duels 1 and 4 are lost, which makes five wins of seven.
        for (var duel = 0; duel < 7; duel++)
        {
            ArenaRules.Result(Duel(arena.Opponents.Keys.First(), isWon: duel % 3 != 1), new());
            ArenaRules.Opponents(request, new());
        }
        TeamArenaRules.Info(request, new());
        for (var duel = 0; duel < 4; duel++)
        {
            TeamArenaRules.Result(Duel(teams.Opponents[^1], isWon: duel % 2 == 0), new());
            TeamArenaRules.Opponents(request, new());
        }
        teams.Until = Day.Now.AddHours(-2);
        // The battles were all fought just now, so their dates are spread: 10, 80, 290 and 640
        // minutes ago for the first four.
        foreach (var battles in (List<ArenaBattle>[])[arena.Battles, teams.Battles])
            foreach (var (i, battle) in battles.Index()) battle.Date = Day.Now.AddMinutes(-10 - 70 * i * i);

        Request Duel(int opponent, bool isWon) =>
            Asks(account, ("pOpponentIdx", opponent), ("pGameResult", (int)(isWon ? eBattleResult.Win : eBattleResult.Lose)));
    }

    /// <summary>Letters, missions, an offer, the summons' gauges, and a start in whatever event runs.</summary>
    static void Presents(Request request)
    {
        var mailbox = request.Get<Mailbox>();
        // Marked as read and taken through the last place in the list, so no other letter may be
        // sent in between. The two after it stay unread.
        mailbox.Send(Letter.Review, new DropItem_Info(REWARD_ITEM_TYPE.RUBY, 0, 100));
        (mailbox.Mails[^1].IsRead, mailbox.Mails[^1].IsTaken) = (true, true);
        mailbox.Send(Letter.Pass, new DropItem_Info(REWARD_ITEM_TYPE.RUBY, 0, 50));
        mailbox.Send(Letter.Purchase, new(REWARD_ITEM_TYPE.GOLD, 0, 50_000), new(REWARD_ITEM_TYPE.ITEM, 100001, 500));

        request.Did(MISSION_TYPE.Main_Stage_Clear, 22);
        request.Did(MISSION_TYPE.NIVRA_LevelUp, 6);
        request.Did(MISSION_TYPE.NIVRA_Summon, 10);
        request.Did(MISSION_TYPE.InfinityTower_Clear, 2);
        request.Get<Purchases>().HotDeals[CashShopProductTBL.GetTypeListData(CashShopType.Stage_Hot_deal)[0].ReferenceID] =
            Day.Now.AddHours(3);
        foreach (var banner in Banners.Open) request.Get<Banners>().Of(banner.ReferenceID).Count = 34;

        var events = request.Get<Events>();
        // Days since the event began, at most 2: one that began today has 0, so no more days are
        // counted than have passed.
        foreach (var part in EventRules.Running(EVENT_TYPE.ATTENDANCE))
            events.Of(part.m_Index).Count = Math.Min(2, (Day.Today - Period.Of(part).Start.Date).Days);
        foreach (var part in EventRules.Running(EVENT_TYPE.GACHA)) events.Of(part.m_Index).Count = 34;
        foreach (var part in EventRules.Running(EVENT_TYPE.DUNGEON))
            events.Of(part.m_Index).Step = EventDungeonTBL.GetEventDungeonRefDataList(part.m_TypeValue1)![2].m_Index;
        foreach (var part in EventRules.Running(EVENT_TYPE.STAGE))
            foreach (var stage in EventStageTBL.GetStageList(part.m_TypeValue1).Take(4))
                events.Of(part.m_Index).Stages.Clear(stage.ReferenceID, deadCount: 0);
    }

    /// <summary>Two of three that are open to him and bring a picture; a card tells hers in their order.</summary>
    static void Stories(Request request)
    {
        var (read, cards) = (request.Get<Profile>().Stories, request.Get<Cards>());
        // The position counts all pictures, open or not, so those at 0, 3, 6 are left out whatever
        // their state.
        read.UnionWith(IllustBGTBL.GetAllData().Select(picture => picture.contents_id)
            .Where((story, i) => i % 3 > 0 && StoryRules.IsOpen(request, story)));
        // Goes backwards to the last story that is read and adds it with all before it: if only
        // the third of four is read, the first two are added and the fourth isn't. A card without
        // a list adds nothing.
        foreach (var told in cards.Heroines.Keys.Select(StoryCharacterTBL.GetStoryList)
            .Concat(cards.Aides.Keys.Select(StoryAideTBL.GetStoryList)))
            read.UnionWith([.. (told ?? []).Select(row => row.ReferenceID).Reverse().SkipWhile(story => !read.Contains(story))]);
    }
}
