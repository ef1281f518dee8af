namespace Nivra.Rules;

/// <summary>Best stars of a stage, 0 to 3, and whether its first reward was taken.</summary>
public sealed class StarInfo
{
    public bool IsReward;
    public int count;
}

/// <summary>Which of a theme's three star rewards are taken.</summary>
public sealed record ThemeRewardInfo(int nThemeNo, bool[] IsReward);

/// <summary>Stars before and after a clear, still to be shown on the stage map.</summary>
public sealed record FxStarInfo(int referenceID, int fxStartCnt, int fxEndCnt);

/// <summary>What a clear brought, and whether it raised the player's level.</summary>
public sealed record StageClearResult(List<DropItem_Info> DropItem, bool LevelUp);
