/*
 * Feeds short texts to the table loaders and checks which rows survive, what the lookups return
 * and what is logged. A test fills files, calls Init for all tables or Load for one, and then asks
 * the table classes. The constructor points the static World.Table at files, and Dispose puts the
 * former source back and loads again, so that other tests find their tables. The loaders differ in
 * how they treat a bad row: some stop there, one leaves it out, and one keeps half of it.
 */
using System.Text;

namespace Nivra.Rules.Tests;

/// <summary>How tables are read, on files of a few lines.</summary>
public sealed class LoadingTests : IDisposable
{
    readonly Dictionary<string, string> files = [];
    readonly Lines log = [];
    /// <summary>
    /// Field initialisers run before the constructor's body, so this still holds the source that
    /// was there before the test.
    /// </summary>
    readonly Func<string, byte[]?> tables = World.Table;

    public LoadingTests()
    {
        World.Table = name => files.TryGetValue(name, out var text) ? Encoding.UTF8.GetBytes(text) : null;
        TBLManager.I.Init();
    }

    public void Dispose()
    {
        World.Table = tables;
        // Putting the source back isn't enough, as the tables still hold the rows of the test.
        TBLManager.I.Init();
        log.Dispose();
    }

    [Theory]
    [InlineData("1,5,1,0,1\r\n1,10,1,0,1\r\n2,20,1,0,1\r\n", "10 20", 10, null)]         // the first line is never read
    [InlineData("\uFEFFhead\n1,10,1,0,1,more\n1,20,1,0,1", "10 20", 10, null)]          // the first row of an id is found
    [InlineData("head\n1,10,1,0,1\n\n2,20,1,0,1", "10", 10, "line 3, column 0: \"\"")]
    [InlineData("head\n1,10,1,0,1\n2,20,gold,0,1\n3,30,1,0,1", "10", 10, "line 3, column 2: \"gold\"")]
    [InlineData("head\n1,10,1,0", "", null, "line 2, column 4: no cell")]
    [InlineData("head", "", null, null)]
    public void A_bad_row_ends_a_table(string text, string ranks, int? first, string? fault)
    {
        files["table_t_arena_rank_reward"] = text;
        files["table_gift"] = "head\n7,,1,,2,,3,,4";
        TBLManager.I.Init();

        Assert.Equal(ranks, string.Join(' ', ArenaTeamRankTBL.GetData().Select(row => row.Rank)));
        Assert.Equal(first, ArenaTeamRankTBL.GetData(1)?.Rank);
        if (fault is null) Assert.Empty(log);
        else Assert.EndsWith("table_t_arena_rank_reward " + fault, Assert.Single(log));
        // A fault in one table doesn't keep the others from loading, and the empty cells between
        // the gifts do no harm.
        Assert.Equal([7], GiftTBL.GetGiftPreferList(3));
    }

    [Fact]
    public void A_guarded_table_leaves_bad_rows_out()
    {
        files["table_drop_stage"] = "head\n1,7,10,5,100001,1\n2,7,x,5,100001,1\n3,7,70,5,100001,1";
        DropTBL.Load();

        // Rows 1 and 3 add up to 10 + 70 = 80. Reading went on after the bad row, unlike in the
        // arena table above.
        Assert.Equal(80, DropTBL.GetDropGroupList(7)!.nTotalRatio);
        Assert.Equal("table_drop_stage line 3, column 2: \"x\"", Assert.Single(log));
    }

    [Fact]
    public void Heroines_keep_what_stands_before_a_bad_cell()
    {
        // FIRE stands where a number belongs. The cells before it are kept and those after it stay
        // 0, yet the heroine is still in the album.
        files["table_char_base"] = "head\n3303,55,,1,8,2,3,FIRE,1,9,9,9,9,9,9,9,9,4,1,2,3,4,0";
        CharacterTBL.Load();

        var heroine = Assert.Single(CharacterTBL.GetAlbumList());
        Assert.Equal((3303, 55, 3, 0), (heroine.ReferenceID, heroine.NameIndex, heroine.BoneStar, heroine.SkillID[0]));
        Assert.Single(log);
    }

    [Theory]
    [InlineData("table_char_base", "7,1,,x", "## Table Load Failed, x, current index 3, ", 1)]
    [InlineData("table_char_collection", "7,x,1", "## Table Load Failed, x, current index 1, ", 2)]
    [InlineData("table_ui_string", "5,,,a,b\n7,,short", "## Table Load Failed, 7num=5, ", 3)]
    [InlineData("table_skill_list", "7,,,,x", "## Skill Table Load Failed, num=0 Error : ", 1)]
    [InlineData("table_mob_detail", "7,,x\n8,,x", "MonsterDetailTBL error id = 7, ", 1)]
    [InlineData("table_story_dialogue_date", "7,x\n8,x", "StoryDialogueTBL error id = 7, Error ", 2)]
    [InlineData("table_story_aide", "7,1,x", "## Table Load Failed, id = 7, current index 2, ", 1)]
    [InlineData("table_char_stat", "7,,1,NaN,1,1,1,1", "## Table Load Failed, num=0, table_char_stat line 2, column 3", 1)]
    [InlineData("table_enchance_lab", "7,1,1,1,1,Infinity,1", "## Table Load Failed, num=0, ", 1)]
    [InlineData("table_package_once", "1,1,1,,1,,1,1,1,,\n2,1,1,,1,,1,1,1,,\n3,1,1,,1,,1,1,1,chest1,\n4,1,1,,1,,1,1,1,chest1,",
        "## Table Load Failed, num=3, ", 1)]
    public void The_log_tells_of_a_bad_row(string file, string rows, string begins, int lines)
    {
        // Each table words its message in its own way. Where num counts the rows read before the
        // fault, a bad first row gives num=0, and the fourth package, which repeats the name
        // chest1, gives num=3. NaN and Infinity are refused as numbers.
        files[file] = "head\n" + rows;
        TBLManager.I.Init();

        // This isn't the number of bad rows: a single one in table_char_collection leaves two
        // lines.
        Assert.Equal(lines, log.Count);
        Assert.StartsWith(begins, log[0]);
        Assert.All(log, line => Assert.Contains(file + " line ", line));
    }

    [Theory]
    [InlineData("", Mood.None)]
    [InlineData(",shy", Mood.Shy)]
    [InlineData(",ask the writer", Mood.None)]
    public void A_mood_may_be_left_out(string rest, Mood mood)
    {
        files["table_tutorials"] = "head\n1,1,1,,1,1,0,0" + rest;
        TutorialTBL.Load();

        // The name is matched without regard to case, and an unknown one becomes None without a
        // word in the log.
        Assert.Equal(mood, TutorialTBL.GetData(1)?.Mood);
        Assert.Empty(log);
    }

    [Theory]
    [InlineData("", 7)]
    [InlineData(",3001", 3001)]
    public void A_guide_without_numbers_for_its_rewards_has_all_its_missions(string rest, int claim)
    {
        // The optional number is column 13. Without it, the mission's own id, 7, serves as the
        // claim.
        files["table_mission_guide"] = "head\n7,1,102,101,0,5,,1,0,10,0,0,0" + rest;
        GuideMissionTBL.Load();

        Assert.Equal(claim, GuideMissionTBL.GetData(7)?.Claim);
    }

    [Fact]
    public void A_repeated_index_takes_no_step()
    {
        // Both tables get rows of 14 cells, and the 1 in the second cell puts the stages into
        // theme 1.
        string Rows(params int[] ids) =>
            "head" + string.Concat(ids.Select(id => $"\n{id},1" + string.Concat(Enumerable.Repeat(",0", 12))));
        files["table_find_difference_theme"] = Rows(3, 3, 1);
        files["table_find_difference_stage"] = Rows(11, 11, 12);
        TBLManager.I.Init();

        // Steps follow the order in the file, not the size of the index: theme 1 comes after 3 and
        // is step 2. Counting the repeated 3 would make it step 3.
        Assert.Equal((2, 2), (FindDifferenceThemeTBL.GetThemeStep(1), FindDifferenceStageTBL.GetStageStep(1, 12)));
    }

    [Fact]
    public void Slots_and_catalogue_go_together()
    {
        // A slot may bear the name of its class with or without the ending TBL.
        Assert.Equal(TABLELIST_TYPE.HardStageThemeTBL, TBLManager.SlotOf<HardStageThemeTBL>());
        Assert.Equal(TABLELIST_TYPE.Road, TBLManager.SlotOf<RoadTBL>());
        // Whoever adds a table must add both its slot and its entry in the catalogue.
        Assert.Equal(TBLManager.Catalogue.Length, Enum.GetValues<TABLELIST_TYPE>().Count(slot => slot != TABLELIST_TYPE.MAX));

        // A slot that has no table is logged and throws nothing.
        TBLManager.I.CreateTable(TABLELIST_TYPE.MAX);
        TBLManager.I.CreateTable((TABLELIST_TYPE)(-1));
        Assert.Equal(["can`t reward data MAX", "can`t reward data -1"], log);
    }

    [Theory]
    [InlineData("3;5;7", 3)]
    [InlineData("4", 1)]
    [InlineData("3;;7", null)]
    [InlineData("", null)]
    public void Lists_in_a_cell_have_no_gaps(string cell, int? numbers)
    {
        // The list is column 5. An empty piece, or an empty cell, makes the row bad, so GetData
        // finds nothing and the result is null.
        files["table_mode_set"] = "head\n1,2,,,3," + cell;
        ModeSetTBL.Load();

        Assert.Equal(numbers, ModeSetTBL.GetData(1)?.Group.Length);
    }

    [Fact]
    public void Stages_stand_in_the_order_of_their_theme()
    {
        // The third cell is the place within the theme and the fourth the next stage, here simply
        // the id plus one.
        string Stage(int id, int thema, int place) =>
            $"\n{id},{thema},{place},{id + 1}" + string.Concat(Enumerable.Repeat(",0", 25));
        files["table_main_stage"] = "head" + Stage(103, 1, 3) + Stage(101, 1, 1) + Stage(102, 1, 2) + Stage(201, 2,
            1) + Stage(101, 2, 9);
        StageTBL.Load();

        Assert.Equal([101, 102, 103], StageTBL.GetSubStageList(1).Select(stage => stage.ReferenceID));
        // The first stage is the first one in the file, 103, although 101 has the first place in
        // its theme. An unknown stage has -1 as its next.
        Assert.Equal((103, 2, 102, -1),
            (StageTBL.GetFirstStageID(), StageTBL.GetMaxThemaIndex(), StageTBL.GetNextStageIndex(101),
                StageTBL.GetNextStageIndex(9)));
        // The second 101 is refused by its id, so theme 2 doesn't get it and the first 101 stays
        // in theme 1.
        Assert.Contains("line 6, column 0", Assert.Single(log));
    }

    [Theory]
    [InlineData(0, 0, 3, 100, 0)]
    [InlineData(0, 100, 2, 150, 0)]     // a full section moves on
    [InlineData(0, 249, 2, 150, 149)]
    [InlineData(0, 300, 1, 250, 50)]
    [InlineData(0, 500, 0, 250, 250)]   // everything full
    [InlineData(0, 9999, 0, 250, 9749)]
    [InlineData(2, 10, 0, 250, 10)]     // the last section takes all that comes
    public void Damage_fills_the_sections_of_the_training_boss(int from, int damage, int left, int size, int done)
    {
        // The rows hold running totals, so the sections are 100, 150 and 250 wide. Damage of 249
        // from the start fills the first and leaves 149 in the second.
        files["table_training"] = "head" + string.Concat(new[] { 100, 250, 500 }.Select((end, i) =>
            $"\n{i + 1},{end}" + string.Concat(Enumerable.Repeat(",0", 15))));
        TrainingTBL.Load();

        TrainingTBL.CalcPoint(from, damage, out var sections, out var hp, out var rest);
        Assert.Equal((left, size, done), (sections, hp, rest));
    }

    [Fact]
    public void Texts_break_lines_and_hold_commas()
    {
        // A comma would end the cell, so the files write it as a semicolon, and a line break as
        // /n.
        files["table_ui_string"] = "head\n100,,,하나/n둘,one;/ntwo";
        files["table_mail_string"] = "head\n100,,,later,later";
        StringTBL.Load();

        Assert.Equal("하나\n둘", StringTBL.GetData(100));
        World.Language = 1;
        // Language 1 reads the next column. Id 100 is in both files and the text of
        // table_ui_string wins; the unknown 101 comes back as its own number.
        Assert.Equal(("one,\ntwo", "101"), (StringTBL.GetData(100), StringTBL.GetData(101)));
        // The language is static and would otherwise stay set for later tests.
        World.Language = 0;
    }
}
