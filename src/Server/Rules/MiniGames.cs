namespace Nivra.Server;

public sealed class MiniGames
{
    /// <summary>Stars by stage, and the steps taken by theme.</summary>
    public Dictionary<eMiniGameType, Way> Ways { get; set; } = [];

    /// <summary>Games with a play that was started and isn't cleared yet, on whichever day.</summary>
    public HashSet<eMiniGameType> Started { get; set; } = [];

    public Way Of(eMiniGameType game)
    {
        if (!Ways.TryGetValue(game, out var way)) Ways.Add(game, way = new());
        return way;
    }
}
