namespace Nivra.Content;

/// <summary>How heroines, aides and players grow, and what it costs.</summary>
static class Growth
{
    public const int Stardust = 100001, StarSeed = 100002;

    /// <summary>Highest level at one to six stars.</summary>
    static readonly int[] LevelCaps = [60, 80, 100, 120, 140, 160];

    /// <summary>Card levels at which each of the four skills opens and rises to level 2 and 3.</summary>
    static readonly int[][] SkillSteps = [[1, 40, 90], [5, 50, 100], [12, 60, 110], [25, 70, 120]];

    public static void Write(Tables tables)
    {
        tables.New("table_exp_char", "level,gold,stardust,count,seeds,count,bonus percent,skill levels");
        // Each heroine with six stars raises the cap of all others by one.
        var last = LevelCaps[^1] + tables.Sheet("cast").Count();
        for (var level = 1; level <= last; level++)
        {
            var seeds = level % 10 == 0 ? level * level * 2 / 5 : 0;
            tables.Add("table_exp_char", level, 20 + 6 * level * level, Stardust, 2 + level * level * 3 / 5,
                seeds > 0 ? StarSeed : 0, seeds, level / 10 * 3, SkillLevels(level));
        }

        // A star costs shards and no gold: fewer for rare heroines, whose shards come less often.
        int[] pieces = [3, 5, 10, 20, 40, 0], common = [5, 10, 20, 40, 80, 0];
        foreach (var table in (string[])["table_grade_data", "table_grade_data_aide"])
        {
            tables.New(table, "star,gold,stars above birth,level cap,shards,bonus percent,honour,shards (common)");
            for (var star = 1; star <= 6; star++)
                tables.Add(table, star, 0, 6 - star, LevelCaps[star - 1], pieces[star - 1],
                    5 * (star - 1) + 2 * (star - 1) * (star - 1), star * 10, common[star - 1]);
        }

        tables.New("table_exp_aide", "level,gold,fire,water,wind,light,dark,count");
        for (var level = 1; level <= LevelCaps[^1]; level++)
        {
            var shard = level < 30 ? 110010 : level < 80 ? 110020 : 110030;
            tables.Add("table_exp_aide", level, 30 + 4 * level * level, shard + 1, shard + 2, shard + 3, shard + 4, shard + 5,
                (shard, level) switch { (110010, _) => 2 + level, (110020, _) => level / 3, _ => 2 + level / 10 });
        }

        tables.New("table_exp_user", "level,experience,note,rubies");
        for (var (level, total) = (1, 0); level <= 200; level++)
            tables.Add("table_exp_user", level, total += 60 + 30 * level + 4 * level * level, "", level % 10 == 0 ? 100 : 20);

        tables.New("table_exp_affection", "level,experience to leave,width,bonus percent");
        for (var (level, total) = (1, 0); level <= 20; level++)
        {
            var width = 40 + 20 * level + 5 * level * level;
            total += width;
            tables.Add("table_exp_affection", level, level < 20 ? total : 0, level < 20 ? width : 0, level - 1);
        }

        tables.New("table_synchronization", "slot,threads,rubies");
        for (var slot = 1; slot <= 30; slot++)
            tables.Add("table_synchronization", slot, slot <= 3 ? 1 : 1 + slot / 3, 100 + 50 * (slot / 2));

        Lab(tables, "table_enchance_lab", Stardust, 400, 4);
        Lab(tables, "table_resource_lab", StarSeed, 60, 10);
    }

    /// <param name="step">Tenths of a percent that each level adds.</param>
    static void Lab(Tables tables, string table, int item, int cost, int step)
    {
        tables.New(table, "level,kind,item,count,bonus,bonus,bonus");
        for (var level = 1; level <= 100; level++)
            tables.Add(table, level, Reward.Item(item, cost * Math.Pow(level, 1.6)),
                (level - 1) * step, (level - 1) * step, (level - 1) * step);
    }

    /// <summary>Four pairs of digits; the second of each is the level of one skill.</summary>
    static string SkillLevels(int level) =>
        string.Concat(SkillSteps.Select((steps, slot) => $"{slot + 1}{steps.Count(s => level >= s)}"));
}
