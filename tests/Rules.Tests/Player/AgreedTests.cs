/*
 * Pins down lookups at their edge values: name widths, reward ranks, training scores and star
 * costs. xUnit builds the class anew for each case, so each test fills its own SmallWorld with the
 * few rows it needs before it asks.
 */
namespace Nivra.Rules.Tests;

/// <summary>The edges of what screens promise and the server keeps.</summary>
public class AgreedTests
{
    readonly SmallWorld world = new();

    [Theory]
    [InlineData("Wren", true)]
    [InlineData(" Ivy ", false)]
    [InlineData("    ", false)]
    [InlineData("별빛", true)]
    [InlineData("Sixteen  letters", true)]
    [InlineData("Seventeen letters", false)]
    [InlineData("아홉글자나되는이름", false)]
    public void NamesAreMeasuredByWidth(string name, bool fits) => Assert.Equal(fits, PlayerWords.FitAsName(name));

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 4)]
    [InlineData(10, 4)]
    [InlineData(11, 11)]
    [InlineData(999, 11)]
    [InlineData(0, 11)] // no rank
    public void ARowHoldsUpToTheNext(int rank, int row)
    {
        // Ranks 4 to 10 belong to row 4 and 11 upwards to the last row; rank 0 gets that last row
        // too, not null.
        foreach (var first in (int[])[1, 4, 11]) world.Row("table_strategy_rank_reward", first, (1, first));
        Assert.Equal(row, StrategyRankRewardTBL.All.RowOfRank(rank)?.rank);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 1)]
    [InlineData(101, 2)]
    [InlineData(9999, 2)]
    public void AScoreEarnsALevelOfTraining(int score, int level)
    {
        // A level covers its own limit: 100 is still level 1, 101 is level 2, and 9999, beyond the
        // last limit, stays at 2.
        world.Row("table_training", 1, (1, 100)).Row("table_training", 2, (1, 250));
        Assert.Equal(level, TrainingTBL.LevelOf(score));
    }

    [Fact]
    public void CommonHeroinesPayMoreForAStarThanTheirWayToTheTopTells()
    {
        for (var star = 1; star <= 3; star++) world.Row("table_grade_data", star, (2, 3 - star), (4, star), (7, 10 * star));
        // The next star costs column 7, while the sum to the top below adds column 4; stars 0 and
        // 3 have no price.
        Assert.Equal([null, 10, 20, null], Enumerable.Range(0, 4).Select(star => GradeDataTBL.PiecesForNextStar(1, star)));
        Assert.Equal(1 + 2, GradeDataTBL.GetPieceToMax(1, 1, 0));

        for (var star = 1; star <= 3; star++) world.Row("table_grade_data_aide", star, (2, 3 - star), (4, star), (7, 10 * star));
        Assert.Equal((10 + 20, 2), (AideGradeDataTBL.GetPieceToMax(1, 1, 0), AideGradeDataTBL.GetPieceToMax(3, 2, 0)));
    }
}
