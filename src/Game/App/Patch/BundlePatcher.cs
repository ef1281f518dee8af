using System.Text.Json;

namespace Nivra.Game;

enum PatchState { NONE, BUNDLE_DOWNLOAD, BUNDLE_REGISTER, DOWNLOAD_END }

/// <summary>Brings what the patch list names onto this device and opens it. What is here already stays.</summary>
sealed class BundlePatcher
{
    const int Passes = 3;
    internal static TimeSpan Silence { get; set; } = TimeSpan.FromSeconds(30);

    readonly BundleContainer bundles = ResourceManager.BundleContainer;
    readonly CancellationTokenSource stop = new();
    long received;

    /// <summary>Why the disk took no bundle; nothing where the line is to blame.</summary>
    string? diskFault;

    public PatchState State { get; private set; }

    /// <summary>Bytes to fetch, and those that have arrived.</summary>
    public long Total { get; private set; }
    public long Received => Math.Min(Interlocked.Read(ref received), Total);

    public float PatchDownloadProgress => Received >= Total ? 1 : (float)Received / Total;
    public float PatchLoadProgress { get; private set; }

    public void Stop() => stop.Cancel();

    /// <summary>Ends when everything is there; until then the player may try again, or leave the game.</summary>
    public IEnumerable<Wait> Patch(LoadingType pass)
    {
        while (true)
        {
            (State, diskFault) = (PatchState.NONE, null);
            foreach (var wait in Attempt(pass)) yield return wait;
            if (State == PatchState.DOWNLOAD_END) yield break;
            yield return Ask(diskFault == null ? Say(Texts.NoAnswer)
                : Say(Texts.DataNotSaved, Paths.Shown(bundles.Cache.Folder), Paths.Shown(diskFault)));
        }
    }

    IEnumerable<Wait> Attempt(LoadingType pass)
    {
        var table = Task.Run(() => coPatchTable(pass));
        yield return Wait.Done(table);
        if (table.Result is not { } missing) yield break;
        if (missing.Count > 0)
            foreach (var wait in coPatchDownload(missing)) yield return wait;
        if (missing.Count > 0) yield break;

        State = PatchState.BUNDLE_REGISTER;
        var targets = bundles.GetRegisterBundleList(pass);
        foreach (var (done, unit) in targets.Index())
        {
            bundles.Open(unit);
            PatchLoadProgress = (done + 1f) / targets.Count;
            // Opening is quick: only somebody who has watched the bar so far sees it run again.
            if (Total > 0) yield return Wait.Frame;
        }
        bundles.Tidy();
        State = PatchState.DOWNLOAD_END;
    }

    /// <summary>The bundles to fetch; null when the list can't be had.</summary>
    async Task<List<AssetPatchDataUnit>?> coPatchTable(LoadingType pass)
    {
        Logger.N($"Patch URL : {NetURL.GetPatchURL()}");
        var (bytes, fault) = await NetReq.Get(NetURL.GetPatchURL(), stop.Token);
        try
        {
            if (bytes != null && JsonSerializer.Deserialize(bytes, PatchJson.Default.AssetPatchData) is { } list)
                return bundles.LoadPatchTable(list) ? bundles.GetCurrentPatchTargetList(pass) : null;
        }
        catch (JsonException error) { fault = error.Message; }
        Logger.W($"[patcher] fail to download patch table, err : {fault}");
        return null;
    }

    /// <param name="missing">Keeps those that didn't arrive.</param>
    IEnumerable<Wait> coPatchDownload(List<AssetPatchDataUnit> missing)
    {
        (Total, received) = (missing.Sum(unit => unit.size_kb * 1024L), 0);
        if (Network.Reach() != Reach.Free)
        {
            var (size, word) = GetDownloadString(Total);
            yield return Ask(Say(Texts.DownloadQuestion, size, word));
        }
        State = PatchState.BUNDLE_DOWNLOAD;
        for (var pass = 0; pass < Passes; pass++)
            foreach (var unit in missing.ToArray())
            {
                var before = Received;
                var fetched = Task.Run(() => Fetch(unit));
                yield return Wait.Done(fetched);
                if (fetched.Result) missing.Remove(unit);
                else Interlocked.Exchange(ref received, before);
            }
    }

    async Task<bool> Fetch(AssetPatchDataUnit unit)
    {
        var address = NetURL.GetBundleURL(unit.assetbundle_name);
        try
        {
            await bundles.Cache.Put(unit, Download(address, Longest(unit)));
            return true;
        }
        catch (Exception error)
        {
            if (BundleCache.IsDiskFault(error)) diskFault = error.Message;
            Logger.W($"{address} didn't arrive: {error.Message}");
            return false;
        }
    }

    /// <summary>A list may be a little out of date; whoever sends far more would fill the disk.</summary>
    static long Longest(AssetPatchDataUnit unit) => 2048L * unit.size_kb + (16 << 20);

    async IAsyncEnumerable<ReadOnlyMemory<byte>> Download(string address, long longest)
    {
        using var answer = await Web.Client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, stop.Token);
        await using var line = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(stop.Token);
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(stop.Token);
        var buffer = new byte[256 << 10];
        while (await Read() is > 0 and var length)
        {
            Interlocked.Add(ref received, length);
            if ((longest -= length) < 0) throw new InvalidDataException("it is much longer than the list says");
            yield return buffer.AsMemory(0, length);
        }

        async Task<int> Read()
        {
            silence.CancelAfter(Silence);
            // A cut line must not pass for a fault of the disk.
            try { return await line.ReadAsync(buffer, silence.Token); }
            catch (IOException error) { throw new HttpRequestException(error.Message, error); }
        }
    }

    /// <summary>Over with OK; the other answer ends the game.</summary>
    static Wait Ask(string question)
    {
        var agreed = false;
        GlobalUI.ShowOKCancelPupUp(question, () => agreed = true, GlobalUI.GameEnd);
        return Wait.Until(() => agreed);
    }

    /// <summary>A size as people read it; up to 1024 bytes it is nothing.</summary>
    internal static (string Size, string Unit) GetDownloadString(double bytes)
    {
        string[] units = ["Byte", "KByte", "MByte", "GByte"];
        var unit = 0;
        while (bytes > 1024 && unit < units.Length - 1) (bytes, unit) = (bytes / 1024, unit + 1);
        return ($"{(unit == 0 ? 0 : bytes):0.0}", units[unit]);
    }
}
