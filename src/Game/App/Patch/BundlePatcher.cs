using System.Security.Cryptography;
using System.Text.Json;

namespace Nivra.Game;

enum PatchState { NONE, BUNDLE_DOWNLOAD, BUNDLE_REGISTER, DOWNLOAD_END }

/// <summary>
/// Brings everything that the patch list names onto this device and opens it. What is here already stays; what was damaged comes anew.
/// </summary>
sealed class BundlePatcher
{
    const int Passes = 3;
    static readonly TimeSpan Silence = TimeSpan.FromSeconds(30);

    readonly CancellationTokenSource stop = new();

    /// <summary>Bundles that were whole a moment ago.</summary>
    readonly HashSet<string> sound = [];
    readonly string cache = Directory.CreateDirectory(Path.Combine(Boot.Data, "bundles")).FullName;
    long received, read;

    public PatchState State { get; private set; }

    /// <summary>Bytes to fetch, and those that have arrived.</summary>
    public long Total { get; private set; }
    public long Received => Math.Min(Interlocked.Read(ref received), Total);

    /// <summary>The share that is ready to play.</summary>
    public float Ready => all > 0 ? Math.Min(1, (float)Interlocked.Read(ref read) / all) : 1;
    long all;

    public void Stop() => stop.Cancel();

    /// <summary>Ends when everything is there; until then the player may try again, or leave the game.</summary>
    public IEnumerable<Wait> Patch()
    {
        while (true)
        {
            var list = Task.Run(List);
            yield return Wait.Until(() => list.IsCompleted);
            var wanted = list.Result;
            List<AssetPatchDataUnit> missing = [.. wanted.Where(unit => !File.Exists(PathOf(unit)))];
            if (wanted.Count > 0 && missing.Count > 0)
            {
                (Total, received) = (missing.Sum(unit => unit.size_kb * 1024L), 0);
                if (Network.Reach() != Reach.Free)
                {
                    var agreed = false;
                    var (size, word) = Words(Total);
                    GlobalUI.ShowOKCancelPupUp(string.Format(StringTBL.GetData(104), size, word), () => agreed = true, GlobalUI.GameEnd);
                    yield return Wait.Until(() => agreed);
                }
                State = PatchState.BUNDLE_DOWNLOAD;
                for (var pass = 0; pass < Passes && missing.Count > 0; pass++)
                    foreach (var unit in missing.ToArray())
                    {
                        var before = Received;
                        var fetched = Task.Run(() => Fetch(unit));
                        yield return Wait.Until(() => fetched.IsCompleted);
                        if (fetched.Result) missing.Remove(unit);
                        else Interlocked.Exchange(ref received, before);
                    }
            }
            if (wanted.Count == 0 || missing.Count > 0)
            {
                var again = false;
                GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.NoAnswer), () => again = true, GlobalUI.GameEnd);
                yield return Wait.Until(() => again);
                continue;
            }

            State = PatchState.BUNDLE_REGISTER;
            (all, read) = (wanted.Sum(unit => unit.size_kb * 1024L), 0);
            var whole = true;
            foreach (var unit in wanted)
            {
                if (!Assets.Holds(PathOf(unit)) && !sound.Contains(unit.hash))
                {
                    var check = Task.Run(() => IsWhole(unit));
                    yield return Wait.Until(() => check.IsCompleted);
                    if (!check.Result)
                    {
                        whole = false;
                        continue;
                    }
                }
                Assets.Add(PathOf(unit));
            }
            if (!whole) continue;
            Tidy(wanted);
            State = PatchState.DOWNLOAD_END;
            yield break;
        }
    }

    /// <summary>The bundles of the release; none when the list can't be had.</summary>
    async Task<List<AssetPatchDataUnit>> List()
    {
        var address = NetURL.GetPatchURL();
        try
        {
            var list = JsonSerializer.Deserialize(await Web.Client.GetByteArrayAsync(address, stop.Token), PatchJson.Default.AssetPatchData);
            if (list is not { os_type: "Android", units: not null }) throw new JsonException("it isn't a list for this game");
            var units = new List<AssetPatchDataUnit>();
            foreach (var unit in list.units)
                if (unit is not { assetbundle_name: not null, hash.Length: 32 } || !unit.hash.All(char.IsAsciiHexDigit))
                    Logger.E($"{address} has a bundle without a name or a hash");
                else if (units.Exists(known => known.assetbundle_name == unit.assetbundle_name))
                    Logger.E($"Bundle name is not unique, duplicated name : {unit.assetbundle_name}");
                else units.Add(unit);
            return units;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or JsonException or InvalidOperationException)
        {
            Logger.W($"{address} can't be read: {error.Message}");
            return [];
        }
    }

    /// <summary>Only what is whole gets its name in the cache.</summary>
    async Task<bool> Fetch(AssetPatchDataUnit unit)
    {
        var address = NetURL.GetBundleURL(unit.assetbundle_name);
        var part = PathOf(unit) + ".part";
        try
        {
            using var answer = await Web.Client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            await using var from = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(stop.Token);
            using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            using var silence = CancellationTokenSource.CreateLinkedTokenSource(stop.Token);
            await using (var to = File.Create(part))
            {
                var buffer = new byte[256 << 10];
                while (true)
                {
                    silence.CancelAfter(Silence);
                    var length = await from.ReadAsync(buffer, silence.Token);
                    if (length == 0) break;
                    hash.AppendData(buffer, 0, length);
                    await to.WriteAsync(buffer.AsMemory(0, length), stop.Token);
                    Interlocked.Add(ref received, length);
                }
            }
            if (!Fits(unit, hash)) throw new InvalidDataException("it isn't what the list says");
            File.Move(part, PathOf(unit), overwrite: true);
            sound.Add(unit.hash);
            return true;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Logger.W($"{address} didn't arrive: {error.Message}");
            return false;
        }
    }

    /// <summary>A damaged bundle is thrown away.</summary>
    bool IsWhole(AssetPatchDataUnit unit)
    {
        try
        {
            using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            using (var file = File.OpenRead(PathOf(unit)))
            {
                var buffer = new byte[256 << 10];
                while (file.Read(buffer) is > 0 and var length)
                {
                    hash.AppendData(buffer, 0, length);
                    Interlocked.Add(ref read, length);
                }
            }
            if (Fits(unit, hash)) return true;
            Logger.W($"{unit.assetbundle_name} is damaged and comes anew");
            File.Delete(PathOf(unit));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.W($"{unit.assetbundle_name} can't be read: {error.Message}");
        }
        return false;
    }

    static bool Fits(AssetPatchDataUnit unit, IncrementalHash hash) =>
        Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 16)).Equals(unit.hash, StringComparison.OrdinalIgnoreCase);

    /// <summary>Named by its content: what a server calls a bundle never becomes a path.</summary>
    string PathOf(AssetPatchDataUnit unit) => Path.Combine(cache, unit.hash.ToLowerInvariant());

    /// <summary>Earlier releases leave nothing behind.</summary>
    void Tidy(List<AssetPatchDataUnit> wanted)
    {
        try
        {
            foreach (var file in Directory.GetFiles(cache))
                if (!wanted.Exists(unit => PathOf(unit) == file) && !Assets.Holds(file)) File.Delete(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.W($"Old data stays in {cache}: {error.Message}");
        }
    }

    /// <summary>A size as people read it; up to 1024 bytes it is nothing.</summary>
    internal static (string Size, string Unit) Words(double bytes)
    {
        string[] units = ["Byte", "KByte", "MByte", "GByte"];
        var unit = 0;
        while (bytes > 1024 && unit < units.Length - 1) (bytes, unit) = (bytes / 1024, unit + 1);
        return ($"{(unit == 0 ? 0 : bytes):0.0}", units[unit]);
    }
}
