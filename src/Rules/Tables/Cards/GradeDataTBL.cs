namespace Nivra.Rules;

/// <summary>The stars of cards or aides, numbered from 1 without gaps.</summary>
public abstract class GradeTBL<TTable>() : AbstactReferenceContainer<TTable, GradeDataReferenceData>(row => new(row))
    where TTable : GradeTBL<TTable>, new()
{
    public static float GetBonusStatPer(int star) => GetData(star)?.AddBonusPer ?? 0;

    /// <summary>The most stars that something born with a grade can have; -1 when there is no such grade.</summary>
    public static int GetMaxStar(int grade) =>
        grade > 0 && grade <= I.Found.Count && GetData(grade) is { } row ? grade + row.Upgrade_LimitCount : -1;

    /// <summary>What the next star costs: pieces, and nothing else. Nothing for who isn't awake or has all her stars.</summary>
    public static int? PiecesForNextStar(int bornGrade, int star) =>
        star > 0 && star < GetMaxStar(bornGrade) ? GetData(star)?.PieceCost(bornGrade) : null;

    /// <summary>The pieces still missing to the most stars.</summary>
    protected static int PiecesToMax(int bornGrade, int curGrade, int curCount, Func<GradeDataReferenceData, int> cost)
    {
        var top = GetMaxStar(bornGrade);
        if (top < 0) return 1000;
        var pieces = -curCount;
        for (var star = curGrade; star <= top && star < I.Found.Count; star++) pieces += GetData(star) is { } row ? cost(row) : 0;
        return pieces;
    }
}

public sealed class GradeDataTBL : GradeTBL<GradeDataTBL>
{
    /// <summary>From here on a heroine's highest level rises with every heroine who has come as far.</summary>
    public const int TopStar = 6;

    /// <summary>At the common price, whatever the grade.</summary>
    public static int GetPieceToMax(int bornGrade, int curGrade, int curCount) =>
        PiecesToMax(bornGrade, curGrade, curCount, star => star.Piece_Cost);

    /// <param name="atTheTop">How many heroines of the player have <see cref="TopStar"/> stars.</param>
    public static int GetMaxLevel(int star, int atTheTop) => GetData(star) is not { } grade ? 0
        : grade.MaxLv + (star < TopStar ? 0 : atTheTop * DefaultDataTBL.GetData(DefaultData.max_star_add_lv));
}

public sealed class AideGradeDataTBL : GradeTBL<AideGradeDataTBL>
{
    public static int GetPieceToMax(int bornGrade, int curGrade, int curCount) =>
        PiecesToMax(bornGrade, curGrade, curCount, star => star.PieceCost(bornGrade));
}

public sealed class GradeDataReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int Upgrade_Cost = row.Int(1);

    /// <summary>How many stars something born with this grade can gain.</summary>
    public readonly byte Upgrade_LimitCount = row.Byte(2);

    public readonly int MaxLv = row.Int(3);
    public readonly int Piece_Cost = row.Int(4);
    public readonly float AddBonusPer = row.Float(5);
    public readonly int honor_Point = row.Int(6);
    public readonly int Piece_Cost_Rare = row.Int(7);

    /// <summary>The pieces for the next star; what was born with two stars or fewer needs others.</summary>
    public int PieceCost(int bornGrade) => bornGrade <= 2 ? Piece_Cost_Rare : Piece_Cost;
}
