/*
 * Fills the tables of three attendance calendars and of a festival, which has a dungeon of 20
 * levels, a wheel with prizes, and a theme of ten stages. Write runs both parts, and each opens a
 * table with New before adding its rows. The numbers come from the day, level or stage and from
 * the constants here; no sheet is read. Rows refer by number to groups that Foes.Set writes and to
 * boxes that Items.Box fills, so both sides must change together.
 */
namespace Nivra.Content;

/// <summary>Calendars and the festival that comes again with every round.</summary>
static class Events
{
    /// <summary>
    /// Dungeon, Wheel and Theme times 100 begin the ids of their rows: level 20 of the dungeon is
    /// 710120.
    /// </summary>
    const int Dungeon = 7101, Wheel = 7201, WheelPrizes = 4001, Theme = 7001;

    public static void Write(Tables tables)
    {
        Calendars(tables);
        Festival(tables);
    }

    static void Calendars(Tables tables)
    {
        // A Reward passed to Add fills three columns: kind, item and count. The bonus begins under
        // "for an ad".
        tables.New("table_attendance", "id,calendar,note,day,note,kind,item,count,for an ad,item,count");
        // Two thousand letters are a dream; two hundred in the first fortnight will do.
        Reward[] week = [Reward.Gold(5000), Reward.Item(Growth.Stardust, 300), Reward.Item(120001, 3), Reward.Ruby(50),
            Reward.Item(100022, 2), Reward.Item(160001, 3), Reward.Item(100021, 3)];
        for (var day = 1; day <= 14; day++)
            Add(1, day, day == 7 ? Reward.Item(100032) : day == 14 ? Reward.Item(100031) : Reward.Item(100021, 5),
                Reward.Gold(3000));
        // The week's rewards repeat, multiplied by the number of the week. Day 10 takes the third,
        // 3 of item 120001, times 16 / 7 = 2, so 6.
        for (var day = 1; day <= 28; day++)
            Add(2, day, week[(day - 1) % 7] with { Count = week[(day - 1) % 7].Count * ((day + 6) / 7) }, Reward.Gold(2000));
        for (var day = 1; day <= 7; day++) Add(3, day, Reward.Item(150001, 5 + day), Reward.None);

        // Two digits for the day keep the ids of the calendars apart: day 14 is 114 in the first
        // and 214 in the second.
        void Add(int calendar, int day, Reward reward, Reward bonus) =>
            tables.Add("table_attendance", calendar * 100 + day, calendar, "", day, "", reward, bonus);
    }

    static void Festival(Tables tables)
    {
        tables.New("table_event_dungoen",
            "id,group,level,monsters,note,kind,item,count,note,kind,item,count,note,kind,item,count,box");
        int[] rogues = [9, 11, 21, 18, 14, 13];
        // The strength n begins 3, 7, 11, 15 and then grows by 3 a level, to 63. The monsters
        // shift by one place a level, so kind 9 leads at level 1 and again at level 7.
        for (var level = 1; level <= 20; level++)
        {
            // A red dot leads everybody here after the fourth stage, so the first steps are lower.
            var (id, n) = (Dungeon * 100 + level, level * 3 + Math.Min(level - 1, 3));
            // They take turns in the first place, which is the floor's face.
            int[] monsters = [.. rogues.Select((_, place) =>
                Foes.Id(rogues[(level - 1 + place) % rogues.Length], 1 + (level + place) % 5))];
            // The stars rise with every 16 of n: 1 at first, 2 from level 5 (n = 18), 4 at level
            // 20.
            Foes.Set(tables, 430000 + level, CARD_FORMATION_TYPE.Default_6p, monsters, Stages.Level(n), Math.Min(6, 1 + n / 16),
                Stages.Strength(n), 51, "snd_bgm_dungeon_01");
            tables.Add("table_event_dungoen", id, Dungeon, level, 430000 + level, "", Reward.Item(150001, 3 + level / 2), "",
                Reward.Gold(2000 + 800 * level), "", Reward.None, 4100 + level);
            // The three entries share the box number that ends the row above, and their weights
            // add up to 100.
            Items.Box(tables, 4100 + level, 50, Reward.Item(120001, 1));
            Items.Box(tables, 4100 + level, 35, Reward.Item(100022, 1));
            Items.Box(tables, 4100 + level, 15, Reward.Item(100021, 1));
        }

        // A festival gives about five hundred tickets, every two weeks: richer prizes would shorten the campaign by weeks.
        (int Weight, Reward What)[] prizes =
        [
            (1, new(REWARD_ITEM_TYPE.NIVRA_COSTUME, 33033, 1)), (1, Reward.Item(100031)), (4, Reward.Item(100032)),
            (50, Reward.Item(100021)), (60, Reward.Item(100022)), (114, Reward.Ruby(10)), (120, Reward.Item(120002)),
            (100, Reward.Item(130002)), (200, Reward.Item(160001)), (350, Reward.Gold(3000)),
        ];
        // The weights add up to 1000, so a 4 is 0.4 percent; changing one alone shifts the share
        // of all.
        foreach (var (weight, what) in prizes) Items.Box(tables, WheelPrizes, weight, what);
        tables.New("table_event_gacha_count_reward", "id,group,draws,note,kind,item,count,note,kind,item,count");
        int[] draws = [10, 30, 60, 100, 150, 200, 300];
        // The third and sixth steps, at 60 and 200 draws, give item 100032 in place of rubies.
        for (var i = 0; i < draws.Length; i++)
            tables.Add("table_event_gacha_count_reward", Wheel * 100 + i + 1, Wheel, draws[i], "", Reward.Item(100021, 3 + i), "",
                i % 3 == 2 ? Reward.Item(100032) : Reward.Ruby(50 + 10 * i));
        tables.New("table_event_gacha_rank_reward", "id,note,rank,kind,item,count,kind,item,count,kind,item,count");
        int[] ranks = [1, 2, 3, 4, 11, 51, 100];
        int[] rubies = [1000, 500, 350, 250, 200, 150, 100];
        // Ranks and rubies are matched by index and need the same length. The count of item 100021
        // falls from 20 to 8.
        for (var i = 0; i < ranks.Length; i++)
            tables.Add("table_event_gacha_rank_reward", i + 1, "", ranks[i],
                Reward.Ruby(rubies[i]), Reward.Item(100021, 20 - 2 * i), i < 3 ? Reward.Item(100031) : Reward.None);

        tables.New("table_event_theme", "id,kind,item,count,kind,item,count,kind,item,count,name");
        tables.Add("table_event_theme", Theme, Reward.Ruby(100), Reward.Item(100021, 5), Reward.Item(120010), 117007);
        tables.New("table_event_stage",
            "id,theme,number,next,story,note,monsters,kind,item,count,kind,item,count,kind,item,count,kind,item,count");
        for (var stage = 1; stage <= 10; stage++)
        {
            // Stage 1 has three monsters, and from stage 4 on there are six; Foes.Set fills empty
            // places with zeros.
            int id = Theme * 100 + stage, n = 2 + stage * 2;
            int[] monsters =
                [.. rogues.Take(Math.Min(6, 2 + stage)).Select((kind, place) => Foes.Id(kind, 1 + (stage + place) % 5))];
            Foes.Set(tables, 440000 + stage, CARD_FORMATION_TYPE.Default_6p, monsters, Stages.Level(n), 1,
                Stages.Strength(n), 51, "snd_bgm_stage_03b");
            // Each stage names the next by its id, and 0 ends the chain at stage 10. Stages 5 and
            // 10 give a fourth reward.
            tables.Add("table_event_stage", id, Theme, stage, stage < 10 ? id + 1 : 0, 0, "", 440000 + stage,
                Reward.Item(150001, 5 + stage), Reward.Gold(3000 + 500 * stage), Reward.Item(Growth.Stardust, 150 + 50 * stage),
                stage % 5 == 0 ? Reward.Item(100021, 2) : Reward.None);
        }
    }
}
