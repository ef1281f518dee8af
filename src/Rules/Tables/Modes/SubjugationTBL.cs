namespace Nivra.Rules;

/// <summary>The levels of subjugation, numbered by their ids.</summary>
public sealed class SubjugationTBL() : AbstactReferenceContainer<SubjugationTBL, SubjugationReferenceData>(
    row => new(row), guard: Guard.Plain)
{
    public static SubjugationReferenceData? GetStartData() => I.Rows.FirstOrDefault();

    public static SubjugationReferenceData? GetEndData() => I.Rows.LastOrDefault();
}

public sealed class SubjugationReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int[] MonsterSet = row.Ints(2, 5);

    /// <summary>How many decks fight on each side.</summary>
    public int MaxSetCount => MonsterSet.Count(set => set > 0);

    public readonly DropItem_Info[] dropItems = row.Rewards(7, 4);
}
