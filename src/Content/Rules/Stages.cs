namespace Nivra.Content;

/// <summary>The campaign: eight places with ten stages each, and all of them once more in the dark.</summary>
static class Stages
{
    public const int Themes = 8, PerTheme = 10, Hard = 10000, HardThemes = 1000;

    /// <summary>From the second place on, three strong ones wait here.</summary>
    const int Halfway = 5;

    /// <summary>The text of a new friend; those of the modes follow it by their number.</summary>
    const int Notes = 120500;

    /// <summary>A stage's number in a row, from 1 to 80, measures everything that grows along the way.</summary>
    public static int At(int theme, int stage) => (theme - 1) * PerTheme + stage;

    /// <summary>The level that a team needs for the n-th stage. All other modes lean on it.</summary>
    public static int Level(int n) => (int)(1 + 1.15 * (n - 1) + 0.0035 * (n - 1) * (n - 1));

    /// <summary>
    /// Strength of enemies beside heroines of that level: gentle at first, later with equipment, aides and the lab in mind.
    /// </summary>
    public static int Strength(int n) => n <= 30 ? 68 + n * 3 / 2 : 113 + (n - 30);

    /// <summary>Percent of HP of the first enemies. They strike harder by as much: the first battles are short.</summary>
    static int Vigour(int n) => Math.Clamp(45 + 2 * n, 66, 100);

    static int Stars(int n) => Math.Min(6, 1 + n / 16);

    public static void Write(Tables tables)
    {
        tables.New("table_main_theme", "id,number,kind,item,count,kind,item,count,kind,item,count");
        tables.New("table_main_stage", "id,theme,number,next,monsters,note text," +
            "kind,item,count,kind,item,count,kind,item,count,kind,item,count," +
            "experience a minute,gold a minute,kind,item,count a minute,kind,item,count a minute,drops,drops,drops");
        tables.New("table_hard_theme", "id,number,kind,item,count,kind,item,count,kind,item,count");
        tables.New("table_hard_stage", "id,theme,number,next,note,monsters,monsters,monsters,monsters,monsters," +
            "first kind,item,count,kind,item,count,kind,item,count,kind,item,count,box");
        tables.New("table_drop_stage", "id,group,weight,kind,item,count");
        var given = tables.Sheet("gifts").ToLookup(gift => gift.Read("stage", Stage, 0));
        foreach (var gift in given.SelectMany(stage => stage.Skip(2))) gift.Refuse("a stage has room for two gifts");
        var gifts = given.SelectMany(stage => stage).ToLookup(gift => gift.Int("stage"),
            gift => gift.Reward("kind", "id", "count"));
        // What makes a stage worth reaching is written on it: a mode that it opens, or someone who joins.
        var notes = gifts.Where(stage => stage.Any(gift => gift is { Type: REWARD_ITEM_TYPE.CARD, Count: >= 10 }))
            .ToDictionary(stage => stage.Key, _ => Notes);
        foreach (var mode in tables.Sheet("tables/table_contents_open_stage"))
            notes[mode.Read("stage", Stage, 0)] = Notes + mode.Int("type");
        var homes = tables.Sheet("cast").ToLookup(h => h.Int("home"), h => h.Int("id"));

        foreach (var place in tables.Sheet("themes"))
        {
            var theme = place.Int("theme");
            var joining = homes[theme].First();
            tables.Add("table_main_theme", theme, theme, Reward.Ruby(100), Reward.Item(100021, 2), Reward.Card(joining, 10));
            tables.Add("table_hard_theme", HardThemes + theme, theme,
                Reward.Ruby(150), Reward.Item(100022, 3), Reward.Item(100032));
            Drops(tables, theme, [.. homes[theme]]);
            for (var stage = 1; stage <= PerTheme; stage++)
            {
                int n = At(theme, stage), id = theme * 100 + stage;
                var next = stage < PerTheme ? id + 1 : theme < Themes ? (theme + 1) * 100 + 1 : 0;
                var monsters = Group(tables, place, id, n, stage, Level(n), Strength(n));
                Reward[] gift = [.. gifts[id], Reward.Item(Growth.Stardust, 60 + 20 * n + n * n), Reward.Ruby(20)];
                tables.Add("table_main_stage", id, theme, stage, next, monsters, notes.GetValueOrDefault(id),
                    gift[0], gift[1], Reward.Gold(400 + 250 * n + 12 * n * n), Reward.Exp(30 + 12 * n),
                    2 + n / 4, 20 + 6 * n, Reward.Item(Growth.Stardust, 2 + n * 3 / 5), Reward.Item(Growth.StarSeed, 1 + n / 15),
                    theme * 10 + 1, theme * 10 + 2, theme * 10 + 3);

                // In the dark: the same road against as many teams at once as one has learnt to lead.
                // It begins about where the day's road opens it, and ends where that one does.
                var (last, dark) = (theme / 3, 32 + n * 3 / 5);
                var teams = Enumerable.Range(0, 5).Select(team => (object)(team > last ? 0 : Group(tables, place,
                    (Hard + id) * 10 + team, dark + team, stage, Level(dark) + 12, Strength(dark) + 12,
                        behind: last - team))).ToArray();
                tables.Add("table_hard_stage", Hard + id, HardThemes + theme, stage, next == 0 ? 0 : Hard + next, "",
                    teams[0], teams[1], teams[2], teams[3], teams[4], Reward.Ruby(50), Reward.Gold(2000 + 600 * n),
                    Reward.Item(Growth.StarSeed, 30 + 4 * n), Reward.Item(100011, 5 + n / 8), 2000 + theme);
            }
        }
    }

    static int Stage(string id) =>
        Word.Whole(id) is var stage && stage / 100 is >= 1 and <= Themes && stage % 100 is >= 1 and <= PerTheme
            ? stage : throw new FormatException($"there is no stage {id}");

    /// <summary>Who waits in a stage: two at first, then more, and at the end the one whom the place fears.</summary>
    /// <param name="behind">Groups that follow in the same stage: each is made of others, and only the last has the boss.</param>
    static int Group(Tables tables, SheetRow place, int id, int n, int stage, int level, int strength, int behind = 0)
    {
        int element = place.Int("element", 1, 5), other = place.Int("others", 1, 5), theme = place.Int("theme");
        var foes = tables.Sheet("monsters", by: "kind");
        // Some kinds stand together better than others, so a place can even its stages out.
        if (place.Ints("percent by stage").ElementAtOrDefault(stage - 1) is > 0 and var percent)
            strength = strength * percent / 100;
        var vigour = Vigour(n);
        if (stage == PerTheme && behind == 0)
            return Foes.Set(tables, id, CARD_FORMATION_TYPE.Boss, [Foes.Id(place.Int("boss"), element)], level, Stars(n),
                strength, theme, "snd_bgm_dungeon_01",
                hp: place.Int("boss hp", 1) * vigour / 100, attack: place.Int("boss attack", 1) * 100 / vigour);
        place.Needed("kinds");
        var kinds = place.Each("kinds", kind => foes.In(kind).Int("kind"));
        var count = Math.Min(6, n + 1);
        int[] order = [2, 1, 3, 5, 4, 6]; // The front row fills first.
        var monsters = new int[6];
        var mix = stage + behind;
        for (var i = 0; i < count; i++)
            monsters[order[i] - 1] = Foes.Id(kinds[(mix + i * 2 + i / 3) % kinds.Length], (mix + i) % 4 == 3 ? other : element);
        if (stage == Halfway && n > PerTheme)
            return Foes.Trio(tables, id, monsters, level, Stars(n), strength, theme, place.Needed("music"));
        return Foes.Set(tables, id, CARD_FORMATION_TYPE.Default_6p, monsters, level, Stars(n), strength, theme,
            place.Needed("music"), hp: vigour, attack: 10000 / vigour);
    }

    /// <summary>
    /// What may lie beside the road while nobody is looking: shards of who lives there, equipment, small things.
    /// Each group is drawn once a minute, so the weights are finds in a thousand hours.
    /// </summary>
    static void Drops(Tables tables, int theme, int[] homes)
    {
        const int Minutes = 60000;
        void Group(int group, params (int Weight, Reward What)[] finds)
        {
            foreach (var (weight, what) in finds.Prepend((Minutes - finds.Sum(f => f.Weight), Reward.None)))
                tables.Add("table_drop_stage", tables.Next("table_drop_stage"), theme * 10 + group, weight, what);
        }

        Group(1, [.. homes.Select(heroine => (850 / homes.Length, Reward.Card(heroine, 1)))]);
        Group(2, [.. Enumerable.Range(1, 4).Select(part =>
            (125, Reward.Item(Items.EquipmentId(part, Math.Min(3, 1 + theme / 3), 0))))]);
        Group(3, (800, Reward.Item(180001)), (250, Reward.Item(120001)), (200, Reward.Item(130001)));

        // The clear box of the hard stages of this place. The map shows its last thing, so that has to be one of the usual ones.
        Items.Box(tables, 2000 + theme, 5, Reward.Item(100021));
        Items.Box(tables, 2000 + theme, 15, Reward.Item(100022));
        for (var part = 1; part <= 4; part++)
            Items.Box(tables, 2000 + theme, 20, Reward.Item(Items.EquipmentId(part, Math.Min(4, 1 + theme / 2), 0)));
    }
}
