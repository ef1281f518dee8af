namespace Nivra.Game;

/// <summary>Where the servers are. Settings hold other addresses; the version document may replace them at the start.</summary>
public static class NetURL
{
    /// <summary>Empty: the game server inside the program answers.</summary>
    public static string ServerAddress { get; set; } = "";

    public static string PatchAddress { get; set; } = "";

    public static string VersionURL { get; set; } = "";

    public static string GetReqURL(string path) => ServerAddress + path;
    public static string GetPatchURL() => PatchAddress + "/table/Android/live_patch.json";
    public static string GetBundleURL(string bundle) => $"{PatchAddress}/resources/Android/{bundle}.u3";
}
