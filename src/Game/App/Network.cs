using System.Net.NetworkInformation;

namespace Nivra.Game;

public enum Reach { None, Metered, Free }

/// <summary>How the game's servers are reached.</summary>
public static class Network
{
    /// <summary>The server inside the game needs no line. Tests and whoever works on bad lines set their own answer.</summary>
    public static Func<Reach> Reach { get; set; } = () =>
        NetURL.ServerAddress == "" || NetworkInterface.GetIsNetworkAvailable() ? Game.Reach.Free : Game.Reach.None;
}
