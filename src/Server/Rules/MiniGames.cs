namespace Nivra.Server;

public sealed class MiniGames
{
    /// <summary>Stars by stage, and the steps taken by theme.</summary>
    public Dictionary<eMiniGameType, Way> Ways { get; set; } = [];

    public Way Of(eMiniGameType game)
    {
        if (!Ways.TryGetValue(game, out var way)) Ways.Add(game, way = new());
        return way;
    }
}
