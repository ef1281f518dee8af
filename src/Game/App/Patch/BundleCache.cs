using System.Security.Cryptography;
using System.Text.Json;

namespace Nivra.Game;

/// <summary>The bundles on this device: those that came with the program stay where they are, others lie in a folder.</summary>
sealed class BundleCache(string folder)
{
    /// <summary>Beside a cached bundle: its size and date when it was last found whole.</summary>
    const string Seal = ".whole";

    public string Folder => folder;

    static readonly Lazy<AssetPatchDataUnit[]> brought = new(() => Web.OwnFile("live_patch.json") is var list && File.Exists(list)
        ? JsonSerializer.Deserialize(File.ReadAllBytes(list), PatchJson.Default.AssetPatchData)?.units ?? [] : []);

    /// <summary>The names of the program's own bundles, by their hash.</summary>
    Dictionary<string, string> Own =>
        field ??= brought.Value.ToDictionary(unit => unit.hash, unit => unit.assetbundle_name, StringComparer.OrdinalIgnoreCase);

    /// <summary>The first document that a program reads takes much longer than the others.</summary>
    public static void Prepare() => _ = (brought.Value, Web.Client, PatchJson.Default.VersionData);

    /// <summary>As if the program had come with an older one of this name: for showing an update.</summary>
    public void Outdate(string bundle) => Own.Remove(Own.First(own => own.Value == bundle).Key);

    /// <summary>Whether it is here and whole. Slow when it has been touched since the last look.</summary>
    public bool Holds(AssetPatchDataUnit unit)
    {
        if (Own.ContainsKey(unit.hash)) return true;
        var path = PathOf(unit);
        if (!File.Exists(path)) return false;
        try
        {
            using var file = File.OpenRead(path);
            if (File.Exists(path + Seal) && File.ReadAllText(path + Seal) == Stamp(path)) return true;
            if (Fits(unit, SHA256.HashData(file)))
            {
                File.WriteAllText(path + Seal, Stamp(path));
                return true;
            }
            Logger.W($"{unit.assetbundle_name} is damaged and comes anew");
        }
        catch (Exception error) when (IsDiskFault(error))
        {
            Logger.W($"{unit.assetbundle_name} can't be read: {error.Message}");
        }
        return false;
    }

    /// <summary>Only what is whole gets its name in the cache.</summary>
    public async Task Put(AssetPatchDataUnit unit, IAsyncEnumerable<ReadOnlyMemory<byte>> pieces)
    {
        Directory.CreateDirectory(folder);
        var (path, part) = (PathOf(unit), PathOf(unit) + ".part");
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        try
        {
            await using (var file = File.Create(part))
                await foreach (var piece in pieces)
                {
                    hash.AppendData(piece.Span);
                    await file.WriteAsync(piece);
                }
            if (!Fits(unit, hash.GetHashAndReset())) throw new InvalidDataException("it isn't what the list says");
            File.Move(part, path, overwrite: true);
            File.WriteAllText(path + Seal, Stamp(path));
        }
        finally
        {
            // A full disk gets its room back.
            if (File.Exists(part)) File.Delete(part);
        }
    }

    /// <summary>From now on its pictures and sounds are found by name.</summary>
    public void Open(AssetPatchDataUnit unit)
    {
        if (Own.TryGetValue(unit.hash, out var name)) Assets.AddPart($"bundles/{name}");
        else Assets.Add(PathOf(unit));
    }

    /// <summary>Earlier releases leave nothing behind, nor does what the program itself has.</summary>
    public void KeepOnly(IEnumerable<AssetPatchDataUnit> units)
    {
        if (!Directory.Exists(folder)) return;
        var kept = units.Where(unit => !Own.ContainsKey(unit.hash)).Select(PathOf).ToHashSet();
        try
        {
            foreach (var file in Directory.GetFiles(folder))
                if (!kept.Contains(Path.ChangeExtension(file, null))) File.Delete(file);
        }
        catch (Exception error) when (IsDiskFault(error))
        {
            Logger.W($"Old data stays in {folder}: {error.Message}");
        }
    }

    public static bool IsDiskFault(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Named by its content: what a server calls a bundle never becomes a path.</summary>
    string PathOf(AssetPatchDataUnit unit) => Path.Combine(folder, unit.hash.ToLowerInvariant());

    static string Stamp(string path) => $"{new FileInfo(path).Length} {File.GetLastWriteTimeUtc(path).Ticks}";

    static bool Fits(AssetPatchDataUnit unit, byte[] hash) =>
        Convert.ToHexString(hash, 0, 16).Equals(unit.hash, StringComparison.OrdinalIgnoreCase);
}
