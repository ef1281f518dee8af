/*
 * Works backwards from what the game defines to what its tables use, and reports enum values and
 * buffs that are left over. The skills come from cards in the album or in a set of monsters, and
 * the buffs from those skills, so a rule on a card outside both does not count as used. All does
 * the comparison for skills, buffs, formations and mission goals, with a list of values that may
 * stay unused. The constructor loads the tables before each test.
 */
namespace Nivra.Rules.Tests;

/// <summary>Each rule that the game knows is on some card or in some row, so that players meet it.</summary>
public sealed class VarietyTests
{
    readonly Findings findings = new();

    public VarietyTests() => GameData.Load();

    /// <summary>
    /// OfType drops the nulls that GetData gives for ids without a skill, so callers get real rows
    /// only.
    /// </summary>
    static IEnumerable<SkillReferenceData> SkillsOf(CharacterReferenceData card) =>
        card.SkillID.Select(id => SkillTBL.GetData(id)).OfType<SkillReferenceData>();

    [Fact]
    public void Somebody_fights_by_each_rule()
    {
        var met = MonsterSetTBL.All.SelectMany(set => set.MonsterID).ToHashSet();
        var skills = CharacterTBL.All.Where(card => card.InAlbum || met.Contains(card.ReferenceID)).SelectMany(SkillsOf).ToList();
        var buffs = skills.SelectMany(skill => skill.m_BuffIDs).Select(id => SkillBuffTBL.GetData(id))
            .OfType<SkillBuffRefData>().ToHashSet();
        All(skills.Select(skill => skill.m_TargetType));
        All(skills.Select(skill => skill.m_Type), SKILL_TYPE.NONE);
        All(skills.Select(skill => skill.m_TriggerConditionType), SKILL_TRIGGER_CONDITION_TYPE.NONE);
        // Skills without a target value are left out first, so that their m_StatsIgnore cannot
        // make a value count as used.
        All(skills.Where(skill => skill.m_TargetValue != SKILL_BUFF_TYPE.NONE).Select(skill => skill.m_StatsIgnore));
        All(buffs.Select(buff => buff.m_Type), SKILL_BUFF_TYPE.NONE);
        All(MonsterSetTBL.All.Select(set => set.FormationType), CARD_FORMATION_TYPE.NONE);
        foreach (var buff in SkillBuffTBL.All.Except(buffs)) findings.Add("Buffs that nobody gives", buff.m_ID);
        findings.Rule(buffs.Any(buff => buff is { m_Type: SKILL_BUFF_TYPE.SHIELD, m_Accumulate: > 1 }), "a shield stacks");
        foreach (var change in new[] { SKILL_BUFF_TYPE.INCREASE_STAT_1, SKILL_BUFF_TYPE.DECREASE_STAT_1 })
            findings.Rule(buffs.Any(buff => buff.m_Type == change && buff.m_ValueMins[2] > 0),
                $"some {change} changes the most HP");
        findings.Report();
    }

    [Fact]
    public void A_skill_tells_only_of_values_that_it_has()
    {
        // Values are told from 1 while the array counts from 0: if m_ValueMins[1] is 0, a
        // description with {2} is reported.
        foreach (var skill in SkillTBL.All)
            for (var value = 0; value < skill.m_ValueMins.Length; value++)
                if (skill.m_ValueMins[value] == 0 && StringTBL.GetData(skill.m_DescID).Contains($"{{{value + 1}}}"))
                    findings.Add("Skills that promise 0", skill.m_ID);
        findings.Report();
    }

    [Fact]
    public void Some_mission_asks_for_each_goal()
    {
        // The range goes by the numbers of the enum, so a member added between these two is
        // excused as well.
        var beyondTheCampaign = Enum.GetValues<MISSION_TYPE>().Where(goal =>
            goal is >= MISSION_TYPE.Theme_Accumulate_STAR_Count_9_10 and <= MISSION_TYPE.Theme_Accumulate_STAR_Count_15_16);
        // The goals of all these tables are pooled, so one row in any of them is enough for a
        // goal.
        All(
        [
            .. DailyMissionTBL.All.Concat(WeeklyMissionTBL.All).Select(row => row.type),
            .. GuideMissionTBL.All.Select(row => row.type),
            .. AchievementMissionTBL.All.Select(row => row.type), .. EventMissionTBL.All.Select(row => row.m_Type),
            .. HonorMissionTBL.All.Select(row => (MISSION_TYPE)row.type),
            .. MissionPassTBL.All.Select(row => (MISSION_TYPE)row.type),
        ], [MISSION_TYPE.None, .. beyondTheCampaign]);
        foreach (var step in DailyMissionTBL.All.Concat(WeeklyMissionTBL.All))
            if (step is { type: MISSION_TYPE.Daily_Point_Goal or MISSION_TYPE.Weekly_Point_Goal, mission_Value: > 100 })
                findings.Add("Rewards beyond the end of their gauge", step.ReferenceID);
        findings.Report();
    }

    /// <summary>
    /// Takes the enum's values, removes the used ones, then the excused ones, and reports the rest.
    /// With NONE, A and B defined, A used and NONE excused, B is reported.
    /// </summary>
    void All<T>(IEnumerable<T> used, params T[] except) where T : struct, Enum
    {
        foreach (var kind in Enum.GetValues<T>().Except(used).Except(except))
            findings.Add($"No row has the {typeof(T).Name}", kind);
    }
}
