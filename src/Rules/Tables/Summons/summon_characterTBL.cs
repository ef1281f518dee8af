/*
 * Lists the characters of each summon group with their ratios, and offers the sum of the ratios
 * and the joined names of a group.
 */
namespace Nivra.Rules;

public sealed class summon_characterTBL() : AbstactReferenceContainer<summon_characterTBL, SummonCharacterReferenceData>(
    row => new(row), group: entry => entry.summon_group)
{
    public static IReadOnlyList<SummonCharacterReferenceData>? GetSummonCharacterList(int group) => I.Group(group);

    /// <summary>
    /// The whole against which one entry's ratio can be set; a group that isn't found gives 10000,
    /// not 0.
    /// </summary>
    public static int GetTotalRatio(int group) => I.Group(group)?.Sum(entry => entry.ratio) ?? 10000;

    /// <summary>
    /// Every name is followed by the separator, the last one too: A and B give "A , B , ". An
    /// unknown char_id looks up text 0.
    /// </summary>
    public static string GetCharacterNameList(int group) => string.Concat(
        (I.Group(group) ?? None).Select(entry => StringTBL.GetData(CharacterTBL.GetData(entry.char_id)?.NameIndex ?? 0) + " , "));
}

public sealed class SummonCharacterReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int summon_group = row.Int(1);
    public readonly int char_id = row.Int(2);
    public readonly int ratio = row.Int(4);
    public readonly int star = row.Int(9);

    /// <summary>In percent. No cell holds it: whoever shows the odds works it out.</summary>
    public float Rate { get; set; }
}
