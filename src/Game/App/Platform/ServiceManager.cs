namespace Nivra.Game;

/// <summary>Who the player is to the game server.</summary>
public static class ServiceManager
{
    public static string GetID() => $"{GameBaseManager.userId}@nivra.local";
    public static string GetKey() => GameBaseManager.userId;
}
