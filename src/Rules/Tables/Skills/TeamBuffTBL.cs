/*
 * Keeps the team buffs by id and, beside that, by their condition text. Store fills both indexes
 * while the table loads, and the static lookups read the second one.
 */
namespace Nivra.Rules;

/// <summary>What a deck gains from its make-up, found by a text such as "SE3_3" (two times three of an element).</summary>
public sealed class TeamBuffTBL() : AbstactReferenceContainer<TeamBuffTBL, TeamBuffReferenceData>(
    row => new(row), guard: Guard.Saying("## Teambuff Table Load Failed, num="))
{
    readonly Dictionary<string, TeamBuffReferenceData> byCondition = [];

    public static TeamBuffReferenceData? GetData(string condition) => I.byCondition.GetValueOrDefault(condition);

    public static bool ContainsKey(string condition) => I.byCondition.ContainsKey(condition);

    /// <summary>
    /// The first row with a condition wins. A later one with the same text skips base.Store, so its
    /// id isn't stored either, and is refused with 1, the column of the condition.
    /// </summary>
    protected override void Store(TeamBuffReferenceData buff, TableRow row)
    {
        if (byCondition.TryAdd(buff.ConditionStr, buff)) base.Store(buff, row);
        else row.Refuse(1);
    }
}

public sealed class TeamBuffReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly string ConditionStr = row.Text(1);
    public readonly STAT_TYPE[] Upstat_type = [(STAT_TYPE)row.Int(3), (STAT_TYPE)row.Int(5), (STAT_TYPE)row.Int(7)];

    /// <summary>In percent.</summary>
    public readonly int[] Upstat_value = row.Ints(4, 3, step: 2);

    /// <summary>
    /// Pairs type and value by position, (3, 4), (5, 6) and (7, 8) by column, and drops pairs whose
    /// type is None.
    /// </summary>
    public IEnumerable<(STAT_TYPE Stat, int Percent)> Ups => Upstat_type.Zip(Upstat_value).Where(up => up.First > STAT_TYPE.None);
}
