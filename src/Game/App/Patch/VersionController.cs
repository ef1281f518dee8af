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
        var answer = Web.Client.GetByteArrayAsync(NetURL.VersionURL);
        yield return Wait.Until(() => answer.IsCompleted);
        data = null;
        try
        {
            data = JsonSerializer.Deserialize(answer.GetAwaiter().GetResult(), PatchJson.Default.VersionData);
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or JsonException or InvalidOperationException)
        {
            Logger.W($"{NetURL.VersionURL} can't be read: {error.Message}");
        }
        if (data == null)
        {
            done("Version data error");
            yield break;
        }
        (var server, NetURL.PatchAddress) = QAVersion
            ? NetURL.Named(data.server_qa, data.patch_qa) : NetURL.Named(data.server_live, data.patch_live);
        AdsManager.SetAdUnitId(QAVersion ? data.adsUnitId_qa : data.adsUnitId_live);
        Boot.Connect(server);
        done(null);
    }
}
