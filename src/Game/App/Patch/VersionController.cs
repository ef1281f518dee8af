using System.Text.Json;

namespace Nivra.Game;

/// <summary>This release, and what the version document says about it.</summary>
public static class VersionController
{
    public const int BundleCode = 1000035;
    const string Version = "1.0.9";

    static VersionData? data;

    /// <summary>The player has to install a newer release first.</summary>
    public static bool ForceUpdate => data is { update: true, version_code: > BundleCode };

    /// <summary>Newer than what is out: plays on the test servers.</summary>
    public static bool QAVersion => data is { version_code: < BundleCode };

    public static string DisplayVersion => QAVersion ? $"ver {Version}(QA)" : $"ver {Version}";

    /// <summary>Where the newest release is to be had.</summary>
    public static string AppLink => data?.link_googlestore ?? "";

    /// <summary>Fetches the document and turns to the servers that it names.</summary>
    /// <param name="done">Hears why it failed, or nothing.</param>
    public static IEnumerable<Wait> coVersionDataConnect(Action<string?> done)
    {
        Logger.N($"#### acccess : {NetURL.VersionURL}");
        data = null;
        var answer = Fetch(NetURL.VersionURL);
        if (!answer.IsCompleted) yield return Wait.Done(answer);
        (data, var fault) = answer.Result;
        if (data == null)
        {
            Logger.W($"{NetURL.VersionURL} can't be read: {fault}");
            done(fault);
            yield break;
        }
        (var server, NetURL.PatchAddress) = QAVersion
            ? NetURL.Named(data.server_qa, data.patch_qa) : NetURL.Named(data.server_live, data.patch_live);
        AdsManager.SetAdUnitId(QAVersion ? data.adsUnitId_qa : data.adsUnitId_live);
        Boot.Connect(server);
        done(null);
    }

    static async Task<(VersionData?, string?)> Fetch(string address)
    {
        var (bytes, fault) = await NetReq.Get(address);
        if (bytes == null) return (null, fault);
        try
        {
            if (JsonSerializer.Deserialize(bytes, PatchJson.Default.VersionData) is { } document) return (document, null);
        }
        catch (JsonException error) { Logger.W($"Version data exception : {error.Message}"); }
        return (null, "Version data error");
    }

    /// <summary>When the content was baked; now, where it doesn't say.</summary>
    internal static BuildData LoadBuildData()
    {
        var (file, now) = (Web.OwnFile("BuildInfo"), Time.Local());
        return (File.Exists(file) ? JsonSerializer.Deserialize(File.ReadAllBytes(file), PatchJson.Default.BuildData) : null)
            ?? new(now.Year, now.Month, now.Day, now.Hour, now.Minute);
    }
}
