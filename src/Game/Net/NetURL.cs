namespace Nivra.Game;

/// <summary>Where the servers are. Settings hold other addresses; the version document may replace them at the start.</summary>
public static class NetURL
{
    /// <summary>Empty: the game server inside the program answers.</summary>
    public static string ServerAddress { get; set; } = "";

    /// <summary>"game.example.org"</summary>
    public static string ServerHost => Uri.TryCreate(ServerAddress, UriKind.Absolute, out var uri) ? uri.IdnHost : ServerAddress;

    public static string PatchAddress { get; set; } = "";

    public static string VersionURL { get; set; } = "";

    /// <summary>At the start. Where the settings name nothing, the program is its own server.</summary>
    public static void Load() => (ServerAddress, PatchAddress, VersionURL) = (
        Setting(nameof(ServerAddress), ""), Setting(nameof(PatchAddress), Web.Here),
        Setting(nameof(VersionURL), $"{Web.Here}/patch_config.json"));

    /// <summary>What a version document names holds, unless that is the program itself: then the settings do.</summary>
    public static (string Server, string Patch) Named(string? server, string? patch) => (
        server is null or "" ? Setting(nameof(ServerAddress), "") : server,
        patch is null or "" or Web.Here ? Setting(nameof(PatchAddress), Web.Here) : patch);

    static string Setting(string name, string otherwise)
    {
        var address = World.Settings.Get(name, "").TrimEnd('/');
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https") return address;
        if (address != "") Logger.E($"{name} in the settings is no web address and is passed over");
        return otherwise;
    }

    public static string GetReqURL(string path) => ServerAddress + path;
    public static string GetPatchURL() => PatchAddress + "/table/Android/live_patch.json";
    public static string GetBundleURL(string bundle) => $"{PatchAddress}/resources/Android/{bundle}.u3";
}
