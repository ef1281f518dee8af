namespace Nivra.Rules;

/// <summary>Someone's standing in an arena, or a line of a ranking, of battles or of seasons.</summary>
public sealed class ArenaDataInfo
{
    public int type, rankNo, power, userIdx, profileID, frameID, userLevel, seasonNo, Year, Month, Day;
    public string userName = "";

    /// <summary>Arena points; in the player's own standing in the team arena, the reward gathered so far.</summary>
    public int point;

    /// <summary>Rank at the end of the last season, 0 for none.</summary>
    public int prevRank;

    /// <summary>A battle fought: how long ago, and the points it won or lost.</summary>
    public int elapsedTimeSec, addPoint;
    public bool bWin;
}

/// <summary>An opponent on offer.</summary>
public sealed class ArenaOpponentInfo
{
    public int userIdx, userLevel, profileID, frameID, point, power, rankNo;
    public string userName = "";

    /// <summary>How the player's battle against him went, as the server has it.</summary>
    public int result;
}

/// <summary>The last arena battle: the points or rank it led to, what changed, and the reward.</summary>
public sealed record ArenaClearInfo(int point, int subPoint, DropItem_Info? item);

public sealed class ArenaDeck
{
    public List<CardData> arenaCardList { get; } = [];
}
