/*
 * Turns game numbers, enum values and table rows into text for display. Most methods choose a
 * string id, often as a base number plus an enum's value, and hand it to one of the two Text
 * helpers, which look it up in StringTBL and fill in any placeholders. The class keeps no state of
 * its own, but the results depend on the loaded tables and, for the day countdowns, on
 * World.Clock. Many of the name lookups answer a value they don't know with an empty string.
 */
namespace Nivra.Rules;

/// <summary>Game values as players read them: amounts, times left, names, and what skills do.</summary>
public static class UIUtil
{
    const int Hour = 3600, Day = 24 * Hour;

    static string Text(int id) => StringTBL.GetData(id);
    /// <summary>
    /// The looked-up text is itself the format string, so the order of the values passed must match
    /// the numbered placeholders in the table.
    /// </summary>
    static string Text(int id, params ReadOnlySpan<object?> values) => string.Format(StringTBL.GetData(id), values);

    // Amounts and times

    public static string GetValueToString(long value) => $"{new Compact(value)}";

    /// <summary>Days, hours and minutes left. The minute that has begun counts.</summary>
    public static string GetTimeMin(long seconds)
    {
        var hours = seconds / Hour;
        // Adding one counts the minute in progress, and the upper clamp keeps the result at 59 so
        // that 60 is never shown. With 3,660 seconds left, hours is 1 and minutes is 61 - 60 + 1 =
        // 2; with 3,599 it is 59, as it is with 3,540.
        var minutes = Math.Clamp(seconds / 60 - hours * 60, 0, 58) + 1;
        return seconds < Hour ? Text(100053, minutes)
            : seconds < Day ? Text(100052, hours, minutes)
            : Text(100051, seconds / Day, hours % 24, minutes);
    }

    /// <summary>A clock that runs down; whole days from 25 hours on, unless hours are wanted.</summary>
    public static string GetTimeEx(long seconds, bool alwaysHours = false) =>
        seconds <= 0 ? "00:00:00"
        : seconds >= Day + Hour && !alwaysHours ? Text(100012, seconds / Day)
        : $"{seconds / Hour:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";

    /// <param name="format">Takes hours, minutes and seconds.</param>
    public static string GetTimeEx(string format, long seconds) =>
        string.Format(format, seconds / Hour, seconds / 60 % 60, seconds % 60);

    /// <summary>
    /// Only full hours count: 7,199 seconds give 1. Negative time gives 0.
    /// </summary>
    public static int GetTimeHour(long seconds) => (int)Math.Max(0, seconds / Hour);
    public static string GetTimeDay(long seconds) => Text(100012, Math.Max(0, seconds / Day));
    public static bool InOneHour(long seconds) => seconds < Hour;

    /// <summary>What is left of today on the device's clock.</summary>
    public static string GetTime() => GetTime(World.Clock.Now.DayOfWeek);

    /// <summary>Until the next such day is over; today counts.</summary>
    public static string GetTime(DayOfWeek last)
    {
        // Read once, so that the weekday, the date and the time subtracted below belong to the
        // same moment even around midnight.
        var now = World.Clock.Now;
        // Adding 7 before the remainder keeps the day difference from going negative, and the last
        // 1 moves on to the midnight that ends the day. On a Wednesday (3) asked for Monday (1):
        // (1 - 3 + 7) % 7 + 1 = 6, so it counts to the start of Tuesday. Asked for Wednesday it
        // gives 1, the coming midnight.
        var left = now.Date.AddDays((last - now.DayOfWeek + 7) % 7 + 1) - now;
        // Both texts get the same three values, so hours are placeholder 1 and minutes placeholder
        // 2 even in the text used when less than a day is left.
        return Text(left.Days == 0 ? 902231 : 902232, left.Days, left.Hours, left.Minutes);
    }

    // Names

    public static string PropertyString(PROPERTY element) => element == PROPERTY.NONE ? "" : Text(902219 + (int)element);
    /// <summary>
    /// The id is computed from the enum's number, so renumbering CLASS or moving the strings in the
    /// table changes which name appears.
    /// </summary>
    public static string ClassString(CLASS type) => type == CLASS.NONE ? "Common" : Text(111009 + (int)type);

    public static string GetStatusString(STAT_TYPE stat) =>
        stat switch { STAT_TYPE.ATK => "ATK", STAT_TYPE.DEF => "DEF", STAT_TYPE.HP => "HP", _ => "" };

    public static string GetGradeText(int grade) => Text(109100 + grade);

    public static string GetTribeString(int tribe) =>
        tribe switch { 1 => "Nivra", 2 => "Human", 3 => "Mutant", 4 => "Mech", _ => "" };

    public static string GetModeString(RankModeType mode) => mode switch
    {
        RankModeType.TimeLimit => Text(902086),
        RankModeType.Mode2048 => Text(902088),
        RankModeType.Combo2048 => Text(902130),
        RankModeType.MaxDefence => Text(902132),
        RankModeType.Challenge => Text(902202),
        _ => "",
    };

    public static string GetCollectStatsName(COLLECT_STATS_TYPE stat) => stat switch
    {
        COLLECT_STATS_TYPE.Attack => Text(902251),
        COLLECT_STATS_TYPE.Hp => Text(902249),
        COLLECT_STATS_TYPE.Heal => Text(902252),
        _ => "",
    };

    /// <summary>
    /// The guarded cases look up the row first; an id without a row falls through to the empty
    /// string. Heroine and aide names are looked up and then set into a second text, while items
    /// and costumes use their name alone.
    /// </summary>
    public static string GetItemNameString(REWARD_ITEM_TYPE kind, int id) => kind switch
    {
        REWARD_ITEM_TYPE.GOLD => Text(213001),
        REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE => Text(213007),
        REWARD_ITEM_TYPE.CARD when CharacterTBL.GetData(id) is { } row => Text(213009, Text(row.NameIndex)),
        REWARD_ITEM_TYPE.AIDE when AideTBL.GetData(id) is { } row => Text(213009, Text(row.NameIndex)),
        REWARD_ITEM_TYPE.ITEM when ItemTBL.GetData(id) is { } row => Text(row.NameID),
        REWARD_ITEM_TYPE.NIVRA_COSTUME when SkinTBL.GetData(id) is { } row => Text(row.NameID),
        REWARD_ITEM_TYPE.USER_EXP => Text(213011),
        _ => "",
    };

    /// <summary>Title of a list in the hall of fame.</summary>
    public static string SetListTitleText(HOF_Type type) => type switch
    {
        >= HOF_Type.Stage_Clear and <= HOF_Type.Wind_Tower => Text(113046 + (type - HOF_Type.Stage_Clear)),
        >= HOF_Type.Total and <= HOF_Type.Total_Aide => Text(113039 + (type - HOF_Type.Total)),
        HOF_Type.Tranning => Text(113051),
        HOF_Type.AFFECTION => Text(113343),
        _ => "",
    };

    /// <summary>
    /// What someone in the hall of fame has reached: a stage, a floor, or a number written in the given format.
    /// </summary>
    public static string GetHOFTitleText(MISSION_TYPE type, string format, long value) => type switch
    {
        MISSION_TYPE.Stage_Clear_ID =>
            StageTBL.GetData((int)value) is { } stage ? Text(222102, StageManager.CovertTitle(stage)) : $"{value}",
        >= MISSION_TYPE.InfinityTower_BASE_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID =>
            TowerStageTBL.GetData((int)value) is { } floor ? Text(222000 + (int)type, floor.StageNum) : $"{value:N0}",
        _ => string.Format(format, value),
    };

    // Skills

    public static string GetSkillTypeText(SkillReferenceData skill) => skill.m_Type switch
    {
        SKILL_TYPE.ATTACK => Text(skill.m_TriggerConditionType switch
        {
            SKILL_TRIGGER_CONDITION_TYPE.CHANGE_NORMAL_ATTACK => 113373,
            SKILL_TRIGGER_CONDITION_TYPE.GAUGE => 113371,
            _ => 113372,
        }),
        >= SKILL_TYPE.DEBUFF and <= SKILL_TYPE.CHARGE_GUAGE => Text(113374 + (skill.m_Type - SKILL_TYPE.DEBUFF)),
        SKILL_TYPE.DISCHARGE_GUAGE_ATTACK => Text(113372),
        SKILL_TYPE.PASSIVE_DEBUFF => Text(113380),
        _ => "",
    };

    public static string GetSkillTargetType(SKILL_TARGET_TYPE target)
    {
        // Targets outside this range, RANDOM among them, are all named by the first text, 139003.
        // Those inside add their own enum number, so the strings must follow the enum's order.
        var named = target is > SKILL_TARGET_TYPE.RANDOM and <= SKILL_TARGET_TYPE.SELF ? (int)target : 0;
        return $"{Text(139002)} <color=#00FFA5>{Text(139003 + named)}</color>";
    }

    /// <summary>
    /// For the attribute and class buffs that carry a prefix, the name is put straight in front of
    /// the formatted text, so any space between them has to come from the table.
    /// </summary>
    public static string LeaderBuffString(LeaderBuff buff, float value, PROPERTY element, CLASS type) => buff switch
    {
        LeaderBuff.AllAttack => Text(902225, value),
        LeaderBuff.AttributeAttack => PropertyString(element) + Text(902226, value),
        LeaderBuff.ClassAttack => ClassString(type) + Text(902226, value),
        LeaderBuff.AllHp => Text(902227, value),
        LeaderBuff.AttributeHp => PropertyString(element) + Text(902228, value),
        LeaderBuff.ClassHp => Text(902229, value),
        LeaderBuff.ComboUp => Text(902230, value),
        _ => "",
    };

    /// <summary>A team's bonus in one line. A stat without a word of its own leaves a gap in it.</summary>
    public static string GetTeamBuffStatDesc(TeamBuffReferenceData buff)
    {
        var line = "";
        foreach (var (entry, stat) in buff.Upstat_type.Index())
        {
            // The separator depends on the stat being set, not on its having a word, and is left
            // out before the first entry. Stats 2 and 4 with values 10 and 5 give the two words as
            // "… 10% + … 5%".
            if (entry > 0 && stat > 0) line += " + ";
            var word = (int)stat switch { 2 => 902251, 3 => 902250, 4 => 902249, 5 => 710028, 8 => 902252, 9 => 902279, _ => 0 };
            // Upstat_value is read at the same position as the stat, so it needs an entry wherever
            // a stat has a word.
            if (word != 0) line += $"{Text(word)} {buff.Upstat_value[entry]}%";
        }
        return $"{line} {Text(710027)}";
    }

    /// <summary>Skills have three levels: the values' minimum, the middle and the maximum.</summary>
    static int AtLevel(float min, float max, int level) => Whole.Of(min + Math.Clamp((level - 1) * 0.5f, 0, 1) * (max - min));

    /// <summary>
    /// Placeholder 0 is the target count, 1 to 5 are the values at the given level, and 6 is the
    /// trigger value. A value running from 10 to 20 is 10 at level 1, 15 at level 2 and 20 at level
    /// 3; levels beyond either end are held there.
    /// </summary>
    public static string GetSkillDesc(SkillReferenceData skill, int level)
    {
        object[] values = new object[7];
        values[0] = skill.m_TargetCount;
        for (var i = 0; i < 5; i++) values[i + 1] = AtLevel(skill.m_ValueMins[i], skill.m_ValueMaxs[i], level);
        values[6] = skill.m_TriggerValue;
        return Text(skill.m_DescID, values);
    }

    /// <summary>Every value with those of all three levels.</summary>
    public static string GetSkillBuffDesc(SkillBuffRefData buff)
    {
        // Placeholder 0 is the number of turns and 1 to 5 are the values, each already joined into
        // one string: 10 to 20 reads "10/15/20". No level is passed in, since all three are shown.
        object[] values = new object[6];
        values[0] = buff.m_Turn;
        for (var i = 0; i < 5; i++)
        {
            var (min, max) = (buff.m_ValueMins[i], buff.m_ValueMaxs[i]);
            values[i + 1] = $"{AtLevel(min, max, 1)}/{AtLevel(min, max, 2)}/{AtLevel(min, max, 3)}";
        }
        return Text(buff.m_DescID, values);
    }
}
