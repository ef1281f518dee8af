/*
 * Fills the tables for towers, element dungeons, training, strategy seasons, hunts and arena
 * rewards, all by formula from loop counters and small arrays. Write runs one method per mode.
 * Each mode declares its own tables before adding rows to them, and no mode reads what another
 * wrote. Most fights go through Group, which registers a monster set and returns the value that
 * the mode then stores in its own row. Those set ids are computed in ranges that must stay apart:
 * 201001 to 206050 for towers, 300101 to 300520 for dungeons, 400001 for training, 410011 to
 * 410243 for strategy and 420010 to 420604 for hunts.
 */
namespace Nivra.Content;

/// <summary>
/// Everything to fight in beside the campaign. Strength follows the campaign's measure, see <see cref="Stages.Level"/>.
/// </summary>
static class Modes
{
    const int TowerFloors = 100, ElementFloors = 50, DungeonLevels = 20, TrainingLevels = 40, Seasons = 24, Hunts = 60;
    const string Music = "snd_bgm_dungeon_01", Late = "snd_bgm_dungeon_06";

    /// <summary>Kinds that stand in the modes' groups: a defender in front, strikers, someone who helps.</summary>
    static readonly int[][] Groups =
    [
        [3, 4, 1, 2, 8, 5], [12, 10, 13, 7, 11, 22], [26, 15, 9, 14, 8, 5],
        [17, 20, 18, 19, 16, 22], [25, 24, 13, 23, 21, 14], [6, 15, 20, 7, 18, 5],
    ];

    public static void Write(Tables tables)
    {
        Towers(tables);
        Dungeons(tables);
        Training(tables);
        Strategy(tables);
        Hunt(tables);
        Arena(tables);
    }

    /// <summary>
    /// Registers one set and returns what Foes gives back for it. Here n only picks the line-up,
    /// the mixed elements and the stars; level and strength come from the caller. With element 0
    /// the whole group is mixed.
    /// </summary>
    static int Group(Tables tables, int id, int n, int element, float level, int strength, int ground, string music, int size = 6)
    {
        // The remainder lets n grow without limit: n = 7 takes the second line-up again.
        var kinds = Groups[n % Groups.Length];
        // With an element given, places 0, 1, 3 and 4 have it, while 2 and 5 take one from 1 to 5
        // by n: for n = 4, place 2 gets 1 + 6 % 5 = 2. Place 1 is thus always of the wanted
        // element, which matters because a champion is taken from there.
        var monsters = kinds.Select((kind, place) =>
            Foes.Id(kind, element > 0 && place % 3 != 2 ? element : 1 + (n + place) % 5)).ToArray();
        // The level is cut to a whole number of at least 1. Stars rise by one for every 16 of n
        // and reach the limit of 6 at n = 80.
        var (whole, stars) = (Math.Max(1, (int)level), Math.Clamp(1 + n / 16, 1, 6));
        return size switch
        {
            1 => Foes.Champion(tables, id, monsters[1], whole, stars, strength, ground, music),
            3 => Foes.Trio(tables, id, monsters, whole, stars, strength, ground, music),
            _ => Foes.Set(tables, id, CARD_FORMATION_TYPE.Default_6p, monsters, whole, stars, strength, ground, music),
        };
    }

    static void Towers(Tables tables)
    {
        tables.New("table_tower_type", "id,tower,note,from stage,on days only,day,day,day,last floor");
        tables.New("table_tower_stage", "id,tower,floor,monsters,ground,music,kind,item,count,kind,item,count,kind,item,count");
        (int, int, int)[] days = [default, default, (1, 4, 0), (2, 5, 0), (3, 6, 0), (1, 4, 0), (2, 5, 0)];
        for (var tower = 1; tower <= 6; tower++)
        {
            var last = tower == 1 ? TowerFloors : ElementFloors;
            // The array is indexed by the tower's number, so its first entry only fills index 0.
            // Tower 1 gets zeros, matching the 0 in its "on days only" column.
            var (a, b, c) = days[tower];
            tables.Add("table_tower_type", tower, tower, "", tower == 1 ? 202 : 301, tower == 1 ? 0 : 1, a, b, c, last);
            for (var floor = 1; floor <= last; floor++)
            {
                // The base tower is as long as the campaign; the others start where one has met all elements.
                var n = tower == 1 ? 10 + floor * 0.75f : 20 + floor * 1.3f;
                // Tower 1 passes element 0 and is mixed; towers 2 to 6 pass elements 1 to 5.
                // Multiples of 10 are tested before multiples of 5, since floor 10 is both and
                // must get the champion, not the trio.
                var set = Group(tables, 200000 + tower * 1000 + floor, floor + tower, tower - 1, Stages.Level((int)n),
                    Stages.Strength((int)n), 20 + tower, Music, size: floor % 10 == 0 ? 1 : floor % 5 == 0 ? 3 : 6);
                tables.Add("table_tower_stage", tower * 1000 + floor, tower, floor, set, "", Music,
                    Reward.Item(Growth.StarSeed, 10 + floor), floor % 5 == 0 ? Reward.Ruby(50) : Reward.Gold(1000 + 300 * floor),
                    floor % 10 == 0 ? Reward.Item(tower == 1 ? 100021 : 100022, 3) : Reward.None);
            }
        }
    }

    static void Dungeons(Tables tables)
    {
        tables.New("table_attribute_dungeon_day", "id,element,day,day,day");
        tables.New("table_attribute_dungeon", "id,element,level,monsters,ground,music,box");
        (int, int, int)[] days = [(1, 3, 6), (1, 4, 6), (3, 5, 0), (2, 4, 0), (2, 5, 0)];
        for (var element = 1; element <= 5; element++)
        {
            var (a, b, c) = days[element - 1];
            tables.Add("table_attribute_dungeon_day", element, element, a, b, c);
            for (var level = 1; level <= DungeonLevels; level++)
            {
                // Whole-number arithmetic: level 1 gives n = 8 + 7 / 2 = 11, level 20 gives 78.
                // The box number derives from the id, so each dungeon level fills a box of its
                // own, 3101 to 3520.
                int id = element * 100 + level, n = 8 + level * 7 / 2, box = 3000 + id;
                // The divisions round down, so the best item gains slowly: large is 0 up to level
                // 7 and 2 from level 16, which makes 1 and 3 pieces.
                int small = level * 2, middle = level / 2, large = level / 8;
                var set = Group(
                    tables, 300000 + id, level, element, Stages.Level(n), Stages.Strength(n), 30 + element, Music);
                tables.Add("table_attribute_dungeon", id, element, level, set, "", Music, box);
                Items.Box(tables, box, 60, Reward.Item(110010 + element, 20 + small * 5));
                Items.Box(tables, box, 30, Reward.Item(110020 + element, 4 + middle * 3));
                Items.Box(tables, box, 10, Reward.Item(110030 + element, 1 + large));
            }
        }
    }

    /// <summary>
    /// A dummy that has more HP than anyone can take off it: the damage is the score. Its blows wear down whoever brings neither
    /// guardian nor healer; what they cost a young team in damage, its thin straw gives back.
    /// </summary>
    static void Training(Tables tables)
    {
        tables.New("table_training", "id,damage,kind,item,count,kind,item,count,kind,item,count,kind,item,count,kind,item,count");
        // The damage asked for grows by 10.5 percent a level and is rounded down to hundreds:
        // level 2 gives 27625, stored as 27600. The cast comes before the division, which must be
        // a whole-number one for this to work.
        for (var level = 1; level <= TrainingLevels; level++)
            tables.Add("table_training", level, (int)(25000 * Math.Pow(1.105, level - 1)) / 100 * 100,
                Reward.Gold(3000 + 1500 * level + 80 * level * level),
                Reward.Item(Growth.Stardust, 200 + 120 * level + 6 * level * level),
                Reward.Item(Growth.StarSeed, 10 + 4 * level), Reward.Item(120001, 1 + level / 10),
                    level % 5 == 0 ? Reward.Item(100022) : Reward.Item(180001, 1 + level / 8));
        // Written straight into the set table, without Group. The joined strings carry commas and
        // so fill several columns with one argument; the fifteen zeros must keep their count, or
        // the values behind them shift.
        tables.Add("table_monster_set_stage", 400001, "", CARD_FORMATION_TYPE.Boss,
            $"{Foes.Id(Foes.Dummy, 4)},30,1", string.Join(',', new int[15]), 500000, 120, 45, 40, 0, Music);
    }

    static void Strategy(Tables tables)
    {
        tables.New("table_strategy", "season,note,monsters,monsters,monsters");
        for (var season = 1; season <= Seasons; season++)
        {
            // From the table with the map out into the field: each team waits in another place, to other music.
            (int Ground, string Music)[] fronts = [(41, Late), (1 + season % Stages.Themes, "snd_bgm_stage_05b"), (21, Music)];
            // The three teams share level 1 and differ in strength: 95, 100 and 105. Adding the
            // season to the team shifts line-up and element each season; season 1 has elements 3,
            // 4 and 5.
            var sets = Enumerable.Range(1, 3).Select(team => (object)Group(tables, 410000 + season * 10 + team, season + team,
                1 + (season + team) % 5, 1, 90 + team * 5, fronts[team - 1].Ground, fronts[team - 1].Music)).ToArray();
            tables.Add("table_strategy", season, "", sets[0], sets[1], sets[2]);
        }
        tables.New("table_strategy_day_reward",
            "id,level,kind,item,count,kind,item,count,kind,item,count,kind,item,count,kind,item,count,stars,percent");
        // Reward.None holds the place of an empty reward, keeping stars and percent in their
        // columns. Stars reach 6 at step 15; percent runs from 83 to 140.
        for (var step = 1; step <= 20; step++)
            tables.Add("table_strategy_day_reward", step, step * 10,
                Reward.Item(100007, 10 + 4 * step), Reward.Gold(5000 + 2500 * step), Reward.Item(Growth.Stardust, 200 * step),
                step % 2 == 0 ? Reward.Item(100022) : Reward.None, Reward.None, Math.Min(6, 1 + step / 3), 80 + step * 3);
        tables.New("table_strategy_rank_reward", "id,rank,kind,item,count,kind,item,count,kind,item,count");
        // The lambda's argument is the share from Ranks, 1000 down to 100, not the place. The last
        // item therefore comes to 3 for a share of 1000 and 1 for 300.
        Ranks(tables, "table_strategy_rank_reward",
            rank => [Reward.Ruby(rank), Reward.Item(100007, rank), Reward.Item(100032, 1 + rank / 400)]);
    }

    /// <summary>Old names that take several teams, one after the other.</summary>
    static void Hunt(Tables tables)
    {
        tables.New("table_subjugation", "level,note,monsters,monsters,monsters,monsters,monsters," +
            "kind,item,count,kind,item,count,kind,item,count,kind,item,count");
        for (var level = 1; level <= Hunts; level++)
        {
            // Two teams up to level 14, then one more at 15, 30 and 45, where the limit of five is
            // reached.
            int teams = Math.Min(5, 2 + level / 15), n = 30 + level;
            // Five entries are always made because the table has five monster columns; unused ones
            // are 0. Team 0 is the boss, of kind 51 to 58 by level. The others are mixed groups,
            // each measured 3 steps of n below the one before: at level 15, n is 45 for the boss
            // and 42 and 39 for its followers.
            var sets = Enumerable.Range(0, 5).Select(team => (object)(team >= teams ? 0 : team == 0
                ? Foes.Set(tables, 420000 + level * 10, CARD_FORMATION_TYPE.Boss, [Foes.Id(51 + level % 8, 1 + level % 5)],
                    Stages.Level(n), Math.Min(6, 1 + n / 16), Stages.Strength(n), 42, Late, hp: 1000, attack: 190)
                : Group(tables, 420000 + level * 10 + team, level + team, 0,
                    Stages.Level(n - 3 * team), Stages.Strength(n - 3 * team), 42, Late))).ToArray();
            tables.Add("table_subjugation", level, "", sets[0], sets[1], sets[2], sets[3], sets[4], Reward.Ruby(20 + level / 2),
                Reward.Item(100011, 10 + level), Reward.Item(Growth.StarSeed, 20 + 5 * level),
                level % 5 == 0 ? Reward.Item(130002) : Reward.None);
        }
    }

    static void Arena(Tables tables)
    {
        tables.New("table_arena_count_reward", "id,matches,kind,item,count,kind,item,count");
        int[] counts = [5, 10, 20, 30, 50];
        for (var step = 1; step <= counts.Length; step++)
            tables.Add("table_arena_count_reward", step, counts[step - 1],
                Reward.Item(100006, 20 * step), Reward.Ruby(20 * step));
        tables.New("table_arena_rank_reward", "id,rank,kind,item,count,kind,item,count,kind,item,count");
        Ranks(tables, "table_arena_rank_reward", rank => [Reward.Ruby(rank), Reward.Item(100006, rank), Reward.Gold(100 * rank)]);
        tables.New("table_t_arena_rank_reward", "id,rank,kind,item,count a minute");
        int[] ranks = [1, 2, 3, 4, 11, 31, 101, 301, 1000];
        // The count falls by one per entry, from 9 to 1. The lower bound of 1 takes effect only if
        // the subtraction stops matching the list's length.
        for (var i = 0; i < ranks.Length; i++)
            tables.Add("table_t_arena_rank_reward", i + 1, ranks[i],
                new Reward(REWARD_ITEM_TYPE.ITEM, 100006, Math.Max(1, ranks.Length - i)));
    }

    /// <summary>Rewards by place: the first gets most, and each bracket below it less.</summary>
    static void Ranks(Tables tables, string table, Func<int, Reward[]> rewards)
    {
        (int Rank, int Share)[] brackets =
            [(1, 1000), (2, 800), (3, 700), (4, 600), (11, 500), (31, 400), (101, 300), (301, 200), (1000, 100)];
        // The caller must have declared the table with three rewards after id and rank. The
        // rewards are joined into one comma-separated argument, so their number has to match those
        // columns.
        for (var i = 0; i < brackets.Length; i++)
            tables.Add(table, i + 1, brackets[i].Rank, string.Join(',', rewards(brackets[i].Share)));
    }
}
