/*
 * Reads the stages of the attribute mode, with their monster, cost, rewards and look; lookups come
 * from the base container.
 */
namespace Nivra.Rules;

public sealed class AttributeModeTBL() : AbstactReferenceContainer<AttributeModeTBL, AttributeModeReferenceData>(row => new(row));

public sealed class AttributeModeReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int StageGroup = row.Int(1);
    public readonly int StageName = row.Int(3);
    public readonly int StageMonster = row.Int(5);
    public readonly int ApCost = row.Int(6);
    public readonly int GoldReward = row.Int(7);
    public readonly int UserExpReward = row.Int(8);
    /// <summary>
    /// Columns 9, 10 and 11 each hold a whole list in one cell, so each of the three arrays takes
    /// its length from its own cell.
    /// </summary>
    public readonly int[] MainRewardList = row.List(9);
    public readonly int[] MainRewardCount = row.List(10);
    public readonly int[] MainRewardPer = row.List(11);
    public readonly int TileSize = row.Int(12);
    public readonly string StageBackGround = row.Text(13);
    public readonly int CrazyTime = row.Int(14);
}
