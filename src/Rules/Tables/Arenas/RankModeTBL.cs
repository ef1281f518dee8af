/*
 * Groups the stages by ranked mode and tells whether the player's level opens a mode. The first
 * row of a mode in the file speaks for the whole mode, so the order of rows matters.
 */
namespace Nivra.Rules;

/// <summary>
/// Table cells are cast to these by number, from ModeDefault at 0 to pvp at 8, so new members
/// belong at the end.
/// </summary>
public enum RankModeType { ModeDefault, TimeLimit, Mode2048, Combo2048, MaxDefence, Challenge, DailyDungeon, NftDungeon, pvp }

/// <summary>The stages of the ranked modes, and the player's level that opens each mode.</summary>
public sealed class RankModeTBL() : AbstactReferenceContainer<RankModeTBL, RankModeStageReferenceData>(
    row => new(row), group: stage => (int)stage.RankModeType)
{
    public static bool IsOpen(RankModeType type, out int lv)
    {
        var stage = I.Group((int)type)?[0];
        lv = stage?.UserLv ?? 0;
        // A mode without rows reports lv 0, which any level would meet; the null check keeps it
        // closed.
        return stage is not null && PlayerData.I.UserLevel >= lv;
    }
}

public sealed class RankModeStageReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly RankModeType RankModeType = (RankModeType)row.Int(1);
    public readonly int DayOfWeek = row.Int(2);

    /// <summary>The boss first.</summary>
    public readonly int[] StageMonster = row.List(4);

    public readonly int ApCost = row.Int(5);
    public readonly int TileSize = row.Int(6);
    public readonly string StageBackGround = row.Text(7);
    public readonly int CrazyTime = row.Int(8);
    public readonly string StageLobbyBGM = row.Text(9);
    public readonly string StageTile = row.Text(10);
    public readonly string StageLobbyBG = row.Text(11);
    public readonly int day = row.Int(12);
    public readonly int UserLv = row.Int(13);
    public readonly string ModeListBG = row.Text(14);
    public readonly string ModeRewardBG = row.Text(15);
}
