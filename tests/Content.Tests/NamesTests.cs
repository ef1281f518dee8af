/*
 * Compares the names that the game will ask for with the index of the baked content, which must
 * have been built into build/content beforehand. Names come from three places: columns of the
 * baked tables put into a pattern, string literals in the game's source, and the targets of the
 * index's own "name" lines. The tests gather the offenders and compare their joined text with an
 * empty one, so that a failure lists them all.
 */
using System.Text.RegularExpressions;

namespace Nivra.Content.Tests;

/// <summary>The game forms names of pictures, puppets and sounds from its tables: each must have been baked.</summary>
public sealed partial class NamesTests
{
    /// <summary>
    /// The three fields are filled in the order in which they stand, and each needs the one before
    /// it.
    /// </summary>
    static readonly string baked = Find("build/content");
    /// <summary>
    /// The first word of a line is its kind and the second its name; in a "name" line the third is
    /// what that name leads to.
    /// </summary>
    static readonly string[][] index = [.. File.ReadLines(Path.Combine(baked, "index")).Select(line => line.Split(' '))];
    /// <summary>
    /// A step is no picture or sound that could be asked for, so its name is left out. Names that
    /// lead to others count as known.
    /// </summary>
    static readonly HashSet<string> known = [.. index.Where(w => w[0] != "step").Select(w => w[1])];

    static string Find(string folder)
    {
        // Climbs from the test binaries to the nearest folder that contains the wanted one. Above
        // the root place is null and the next turn throws, so a missing build fails every test
        // here.
        var place = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(place!.FullName, folder))) place = place.Parent;
        return Path.Combine(place.FullName, folder);
    }

    /// <summary>
    /// A table, one of its columns and the pattern that the value goes into: id 7 of "item" asks
    /// for "item_icon_7". A "*" takes in all tables whose names fit.
    /// </summary>
    [Theory]
    [InlineData("item", "id", "item_icon_{0}")]
    [InlineData("skill_list", "icon", "skill_icon_{0}")]
    [InlineData("skill_buff", "icon", "buff_icon_{0}")]
    [InlineData("teambuff_list", "condition", "elementForm_{0}")]
    [InlineData("char_base", "id", "char_small_{0}")]
    [InlineData("char_base", "skin", "model_{0}")]
    [InlineData("char_skin", "id", "model_{0}")]
    [InlineData("char_skin", "ground", "tex_model_bg{0}")]
    [InlineData("aide", "id", "aide_small_{0}")]
    [InlineData("aide", "picture", "aide_full_{0}")]
    [InlineData("monster_set_stage", "ground", "tex_model_bg{0}")]
    [InlineData("monster_set_stage", "music", "{0}")]
    [InlineData("main_theme", "number", "tex_ui_world_stage_bg_0{0}")]
    [InlineData("main_theme", "number", "story_stage_chapter_0{0}")]
    [InlineData("story_stage", "id", "story_stage_list_{0}")]
    [InlineData("story_character", "id", "story_illust_{0}")]
    [InlineData("story_aide", "id", "aide_full_{0}")]
    [InlineData("story_event", "id", "story_illust_{0}")]
    [InlineData("event_main", "icon", "{0}")]
    [InlineData("cash_shop", "picture", "{0}")]
    [InlineData("event_theme", "id", "tex_ui_event_stage_bg_{0}")]
    [InlineData("find_difference_stage", "id", "find_diff_bg_{0}")]
    [InlineData("find_hidden_stage", "id", "find_hidd_bg_{0}")]
    [InlineData("hiding_spot", "sprite", "{0}")]
    [InlineData("hiding_spot", "picture", "places/puzzle_{0}_front")]
    [InlineData("sliding_stage", "id", "sliding_puzzle_bg_{0}")]
    [InlineData("monthly_option", "id", "shop_monthly0{0}")]
    [InlineData("story_dialogue_*", "background", "story_bg_{0}")]
    [InlineData("story_dialogue_*", "picture", "story_illust_{0}")]
    [InlineData("story_dialogue_*", "figure", "model_{0}")]
    [InlineData("story_dialogue_*", "music", "{0}")]
    [InlineData("story_dialogue_*", "sound", "{0}")]
    public void Exists(string tables, string column, string name)
    {
        var asked = Directory.GetFiles(Path.Combine(baked, "tables"), $"table_{tables}.csv").SelectMany(table =>
        {
            string[][] rows = [.. File.ReadLines(table).Select(line => line.Split(','))];
            // Columns are found by their heading, so a table may change their order but not rename
            // them.
            var at = Array.IndexOf(rows[0], column);
            Assert.True(at >= 0, $"{Path.GetFileName(table)} has no column \"{column}\"");
            return rows.Skip(1).Select(row => row[at]);
        });
        // An empty cell or 0 stands for no picture or sound and asks for nothing.
        var missing = asked.Where(value => value is not ("" or "0")).Distinct().Select(value => string.Format(name, value)).Except(known);
        Assert.Equal("", string.Join(' ', missing));
    }

    /// <summary>A name in the game's code is known by its beginning: that of some baked picture or sound.</summary>
    [Fact]
    public void WhatScreensSpellOutExists()
    {
        // "item_icon_7" begins with "item_" and "buttons/gold" with "buttons/". A name without
        // such a beginning, like "ok", gives an empty match and is dropped.
        var beginnings = known.Select(name => Beginning().Match(name).Value).Where(start => start != "").ToHashSet();
        // A literal whose beginning no baked name shares is taken for something else than a
        // picture or sound and passed over.
        var missing = Directory.GetFiles(Find("src/Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Spelled().Matches(File.ReadAllText(file)).Select(match => match.Groups[1].Value))
            .Where(name => beginnings.Contains(Beginning().Match(name).Value) && !known.Contains(name));
        Assert.Equal("", string.Join(' ', missing.Distinct()));
    }

    /// <summary>
    /// The target may itself be a name that leads on, since known holds those too.
    /// </summary>
    [Fact]
    public void OtherNamesLeadSomewhere() =>
        Assert.Equal("", string.Join(' ', index.Where(line => line[0] == "name").Select(line => line[2]).Except(known)));

    [Fact]
    public void AHeroinesSkillsLookDifferent()
    {
        // Two icon names may lead to the same drawing, so it is the drawings behind the names that
        // are compared. Single throws when an icon has no "name" line or several.
        var drawings = index.Where(line => line[0] == "name").ToLookup(line => line[1], line => line[2]);
        string[][] skills =
            [.. File.ReadLines(Path.Combine(baked, "tables", "table_skill_list.csv")).Select(line => line.Split(','))];
        var icon = Array.IndexOf(skills[0], "icon");
        // A skill's id is that of its owner with one more digit; heroines have four.
        var twice = skills.Skip(1).Where(skill => skill[0].Length == 5)
            .CountBy(skill => $"{skill[0][..4]}:{drawings[$"skill_icon_{skill[icon]}"].Single()}").Where(use => use.Value > 1);
        // Skill 10012 belongs to heroine 1001 and is counted under "1001:" and its drawing. Two
        // heroines may share a drawing; one heroine may not use it twice.
        Assert.Equal("", string.Join(' ', twice.Select(use => use.Key)));
    }

    [GeneratedRegex("^[a-z]+[/_]")]
    private static partial Regex Beginning();

    /// <summary>
    /// The last character must be a letter or digit, so a literal like "item_icon_", to which code
    /// adds a number, is not taken for a whole name. Text with braces doesn't match either.
    /// </summary>
    [GeneratedRegex("\"([a-z]+[/_][A-Za-z0-9_/]*[A-Za-z0-9])\"")]
    private static partial Regex Spelled();
}
