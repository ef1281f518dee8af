namespace Nivra.Rules;

/// <summary>The summons on offer.</summary>
public sealed class SummonListTBL() : AbstactReferenceContainer<SummonListTBL, SummonListRefData>(row => new(row))
{
    /// <summary>How long a player's choice holds, and how long the same stand to choose.</summary>
    public static TimeSpan Choosing => TimeSpan.FromDays(DefaultDataTBL.GetData(DefaultData.select_pickup_summon_days));
}

public sealed class SummonListRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int nNameID = row.Int(1);
    public readonly byte btDisplayNo = row.Byte(3);
    public readonly bool bExpire = row.Flag(4);
    public readonly bool bFreeSummon = row.Flag(5);
    public readonly COST_TYPE btCostType = (COST_TYPE)row.Int(6);
    public readonly int nCost1 = row.Int(7);
    public readonly int nCost10 = row.Int(8);
    public readonly int nCostItemID = row.Int(9);

    /// <summary>Odd codes summon heroines, even ones aides; from 5 on the player chooses whom to look for.</summary>
    public readonly SummonType eSummonType = row.Byte(10) % 2 == 1 ? SummonType.Nivra : SummonType.Aide;

    public readonly SummonSelectType summonSelectType = row.Byte(10) switch
    {
        <= 4 => SummonSelectType.None,
        var code => code % 2 == 1 ? SummonSelectType.Nivra_Select_Pick : SummonSelectType.Aide_Select_Pick,
    };

    /// <summary>Names both the grades' odds and the pool.</summary>
    public readonly int nSummonGradeID = row.Int(11);

    /// <summary>Summons after which the featured card can be taken.</summary>
    public readonly int nCount_mileage = row.Int(12);

    /// <summary>0: one card is featured.</summary>
    public readonly int nCeiling_group = row.Int(13);

    public readonly DateTime startTime = row.Time(14);
    public readonly DateTime endTime = row.Time(15);

    public bool OfHeroines => eSummonType == SummonType.Nivra;

    public SummonGradeRefData? Odds =>
        OfHeroines ? SummonGradeTBL.GetData(nSummonGradeID) : AideSummonGradeTBL.GetData(nSummonGradeID);

    /// <summary>Everybody of a grade, counted from 0, who may answer.</summary>
    public IReadOnlyList<SummonDetailItem> Pool(int grade) => (OfHeroines
        ? SummonDetailTBL.GetSummonDetailGrade(nSummonGradeID, grade)
        : AideSummonDetailTBL.GetSummonDetailGrade(nSummonGradeID, grade)) ?? [];

    /// <summary>Whom the banner is about: whoever the player chose, or its guest. 0 for a banner for everybody.</summary>
    public int Guest(int chosen) => chosen != 0 ? chosen : Odds?.nPickupCardID ?? 0;
}
