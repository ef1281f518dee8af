namespace Nivra.Rules;

/// <summary>How likely a summon yields which grade of heroine.</summary>
public sealed class SummonGradeTBL() : AbstactReferenceContainer<SummonGradeTBL, SummonGradeRefData>(row => new(row));

/// <summary>How likely a summon yields which grade of aide.</summary>
public sealed class AideSummonGradeTBL() : AbstactReferenceContainer<AideSummonGradeTBL, SummonGradeRefData>(row => new(row));

public sealed class SummonGradeRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>By <see cref="SUMMON_GRADE_TYPE"/>, in millionths.</summary>
    public readonly int[] nGradeRatio = row.Ints(3, (int)SUMMON_GRADE_TYPE.MAX);

    public readonly int nPickupCardID = row.Int(13);

    public int nTotalRatio => nGradeRatio.Sum();
}
