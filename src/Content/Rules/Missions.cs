/*
 * Writes the tables of missions, achievements, honours and passes from their sheets. Write
 * registers a title for each goal and checks that rows use known goals, then groups the missions
 * by list. Points, Pages and OfEvent each take their lists out of that shared dictionary, so
 * whatever is left at the end is a list nobody shows and is refused. Chains, honours and passes
 * don't use it. Many ids are counted while rows are added, so the order of calls and rows decides
 * them.
 */
namespace Nivra.Content;

/// <summary>Daily and weekly missions, the guide's pages, chains of achievements, honours and passes.</summary>
static class Missions
{
    /// <summary>
    /// Each kind counts its ids from its own thousand, so a kind must stay below a thousand rows to
    /// keep clear of the next.
    /// </summary>
    const int Titles = 116000,
        Daily = 1000, Weekly = 2000, Guide = 3000, Achievements = 4000, Events = 5000, Honours = 6000, Passes = 7000;

    /// <summary>
    /// These fill the group column of table_event_mission; several lists may share one group.
    /// </summary>
    public const int Patrons = 7302, Festival = 7301;

    public static void Write(Tables tables)
    {
        tables.New("table_mission_daily", "id,goal,value,name,note,kind,item,count,kind,item,count,kind,item,count");
        tables.New("table_mission_weekly", "id,goal,value,name,note,kind,item,count,kind,item,count,kind,item,count");
        tables.New("table_mission_guide", "id,page,goal,value,next,name,note,kind,item,count,kind,item,count,claim");
        tables.New("table_mission_achievement",
            "id,goal,step,next,value,name,note,kind,item,count,kind,item,count,kind,item,count");
        tables.New("table_event_mission", "id,group,note,daily,goal,value,value,name,note," +
            "note,kind,item,count,note,kind,item,count,note,kind,item,count");
        tables.New("table_honor", "id,kind,order,value,name,note,reward,item,count");
        tables.New("table_mission_pass", "id,group,kind,value,note,free,item,count,note,pass,item,count,note,pass,item,count");

        var goals = tables.Sheet("goals", by: "type");
        // One title serves all missions with the same goal, so it is registered here once and only
        // referred to later.
        foreach (var goal in goals.Values) tables.Text("table_ui_string", Title(Goal(goal)), goal["ko"], goal["en"]);
        // The row found is dropped; the call is there to check that the type stands in the goals
        // sheet and so has a title.
        foreach (var asking in (string[])["missions", "chains", "honours"])
            foreach (var row in tables.Sheet(asking)) row.In("type", goals);

        var lists = tables.Sheet("missions").GroupBy(m => m["list"]).ToDictionary(list => list.Key, list => list.ToArray());
        Points("daily", Daily);
        Points("weekly", Weekly);
        Pages(tables, lists);
        // Ids count through all these lists together, so a row added to an earlier list moves the
        // ids of all that follow.
        OfEvent("festival daily", Festival, true);
        OfEvent("festival", Festival, false);
        OfEvent("patron", Patrons, false);
        // Accounts remember missions by their ids, which count on: later lists come last.
        OfEvent("patron days", Patrons, false);
        OfEvent("festival friends", Festival, false);
        Chains(tables);
        foreach (var honour in tables.Sheet("honours"))
        {
            // Starts again for each honour, while the ids run on through all. Arguments are
            // evaluated from left to right, so ++order already counts in the reward: 50 rubies for
            // the first step, 70 for the second.
            var order = 0;
            foreach (var value in Steps(honour))
                tables.Add("table_honor", Honours + tables.Next("table_honor"), Goal(honour), ++order, value,
                    Title(Goal(honour)), "", Reward.Ruby(30 + 20 * order));
        }
        Pass(tables);
        // Has to come after every call that takes a list. It also catches guide pages behind a
        // gap: without "guide 2", "guide 3" is never reached and ends up here.
        foreach (var (list, missions) in lists) missions[0].Refuse($"no screen has a list \"{list}\"");

        // Removes the list as it hands it over, so asking for the same one twice fails just like
        // asking for one that isn't there.
        SheetRow[] List(string name) => lists.Remove(name, out var missions) ? missions : throw Word.Unknown(name, lists.Keys);

        void Points(string list, int from)
        {
            foreach (var mission in List(list))
                tables.Add($"table_mission_{list}", from + tables.Next($"table_mission_{list}"), Goal(mission),
                    mission.Int("value", 1), Title(Goal(mission)), "", string.Join(',', mission.Rewards("rewards", 3)));
        }

        void OfEvent(string list, int group, bool daily)
        {
            foreach (var mission in List(list))
            {
                var rewards = mission.Rewards("rewards", 3);
                // "3 of 3303": a goal that names a heroine or an aide
                var value = mission.Read(
                    "value", words => words.Split(" of ").Select(word => Word.Whole(word, 1)).ToArray(), [1]);
                // "3 of 3303" fills the two value columns with 3 and 3303; a plain "3" gives 3 and
                // 0.
                tables.Add("table_event_mission", Events + tables.Next("table_event_mission"), group, "", daily, Goal(mission),
                    value[0], value.ElementAtOrDefault(1), Title(Goal(mission)), "", "",
                    rewards[0], "", rewards[1], "", rewards[2]);
            }
        }
    }

    static MISSION_TYPE Goal(SheetRow row) => row.As<MISSION_TYPE>("type");

    static int[] Steps(SheetRow series)
    {
        // Without a value the loops over the steps would add no row and say nothing, so the cell
        // is demanded first.
        series.Needed("values");
        return series.Ints("values");
    }

    /// <summary>
    /// The text's number follows from the enum's value, so renumbering a goal moves its title too.
    /// </summary>
    static int Title(MISSION_TYPE goal) => Titles + (int)goal;

    /// <summary>
    /// The order of the sheet is the order in which the player is led, whatever the numbers under which accounts remember the
    /// rewards. A page's last mission asks for all others of that page to be claimed. It names the first mission of the next
    /// page, and taking its reward turns the leaf.
    /// </summary>
    static void Pages(Tables tables, Dictionary<string, SheetRow[]> lists)
    {
        // Looks at the claims of all pages together, and so must run before the loop takes the
        // pages out. The result is dropped; only the check of the keys matters.
        SheetRow.By("claim", lists.Where(list => list.Key.StartsWith("guide ")).SelectMany(list => list.Value));
        var id = Guide;
        // Pages must be numbered from 1 without a gap, since the loop ends at the first one
        // missing.
        for (var page = 1; lists.Remove($"guide {page}", out var missions); page++)
            foreach (var mission in missions)
            {
                var closes = Goal(mission) == MISSION_TYPE.Guide_Mission_Clear_Level;
                // The closing mission must be last because its link is simply the next id, which
                // is the next page's first only from there.
                if (closes != (mission == missions[^1]))
                    mission.Refuse(
                        $"type: the last mission of a page, and no other, is {MISSION_TYPE.Guide_Mission_Clear_Level}");
                var rewards = mission.Rewards("rewards", 2);
                // ++id comes first, so id + 1 further on means the following row. If page 1 has
                // five missions, they are 3001 to 3005, and the last asks for 4 and names 3006. On
                // the last page the link is 0. The claim comes from the sheet and stays put when
                // rows are moved.
                tables.Add("table_mission_guide", ++id, page, Goal(mission),
                    closes ? missions.Length - 1 : mission.Int("value", 1),
                    closes && lists.ContainsKey($"guide {page + 1}") ? id + 1 : 0, Title(Goal(mission)), "",
                    rewards[0], rewards[1], mission.Int("claim", Guide + 1, Achievements - 1));
            }
    }

    static void Chains(Tables tables)
    {
        // Runs on through all chains. A first chain of three steps is 4001 to 4003, each naming
        // the next and the last naming 0; a step added to it moves all later chains. Every step of
        // a chain gives the same rewards.
        var id = Achievements;
        foreach (var chain in tables.Sheet("chains"))
        {
            var values = Steps(chain);
            for (var step = 0; step < values.Length; step++)
                tables.Add("table_mission_achievement", ++id, Goal(chain), step + 1, step + 1 < values.Length ? id + 1 : 0,
                    values[step], Title(Goal(chain)), "", string.Join(',', chain.Rewards("rewards", 3)));
        }
    }

    /// <summary>
    /// Two passes, one by level and one by stage, each with a sequel that follows when the first is done: groups 1 to 4.
    /// </summary>
    static void Pass(Tables tables)
    {
        // Groups 1 and 3: levels 3 to 60, and 63 to 120 in the sequel.
        for (var part = 0; part < 2; part++)
            for (var step = 1; step <= 20; step++)
                Add(1 + part * 2, MissionPassType.LEVEL, part * 60 + step * 3, step, part);
        for (var part = 0; part < 2; part++)
            for (var step = 1; step <= 20; step++)
            {
                // Counts stages across themes, 2 to 40 and then 42 to 80. The formula below turns
                // that into a stage number: the first stage of the first theme is 101, and n =
                // PerTheme + 1 gives 201.
                var n = part * 40 + step * 2;
                Add(2 + part * 2, MissionPassType.STAGE,
                    (n - 1) / Stages.PerTheme * 100 + 100 + (n - 1) % Stages.PerTheme + 1, step, part);
            }

        // Ids are 7101 to 7420, with room for 99 steps in a group. Step 1 gives 2000 gold, 60
        // rubies and 200 stardust, in the sequel 8000, 90 and 1000. Every fifth step has items in
        // the first two places, every tenth in the third as well.
        void Add(int group, MissionPassType type, int value, int step, int part) => tables.Add("table_mission_pass",
            Passes + group * 100 + step, group, type, value, "",
            step % 5 == 0 ? Reward.Item(100021) : Reward.Gold(2000 * (1 + part * 3) * step), "",
            step % 5 == 0 ? Reward.Item(100021, 3 + part) : Reward.Ruby(60 + part * 30), "",
            step % 10 == 0 ? Reward.Item(100032) : Reward.Item(Growth.Stardust, 200 * (1 + part * 4) * step));
    }
}
