namespace Nivra.Game;

/// <summary>The bundles of this run. One that has been opened stays until the next start, whatever later lists say.</summary>
sealed class BundleContainer(string folder)
{
    /// <summary>The only system that lists are made for, and the name of the bundle that describes the others.</summary>
    const string Manifest = "Android";

    readonly List<AssetPatchDataUnit> units = [];
    readonly HashSet<AssetPatchDataUnit> opened = [];

    public BundleCache Cache { get; } = new(folder);

    /// <returns>False for a list that isn't meant for this game.</returns>
    public bool LoadPatchTable(AssetPatchData list)
    {
        if (list.os_type != Manifest)
        {
            Logger.W("OS type not match with patch list");
            return false;
        }
        units.RemoveAll(unit => !opened.Contains(unit));
        HashSet<string> listed = [], known = [.. units.Select(unit => unit.assetbundle_name)];
        foreach (var unit in list.units ?? [])
            if (unit is not { assetbundle_name: { } name, hash.Length: 32 } || !unit.hash.All(char.IsAsciiHexDigit))
                Logger.E("The patch list has a bundle without a name or a hash");
            else if (!listed.Add(name)) Logger.E($"Bundle name is not unique, duplicated name : {name}");
            else if (known.Add(name)) units.Add(unit);
        return true;
    }

    /// <summary>What has to be fetched. It reads the disk, so ask it aside.</summary>
    public List<AssetPatchDataUnit> GetCurrentPatchTargetList(LoadingType pass) =>
        [.. Unopened(pass).Where(unit => !Cache.Holds(unit))];

    /// <summary>What is still to be opened, in that order.</summary>
    public List<AssetPatchDataUnit> GetRegisterBundleList(LoadingType pass) =>
        [.. Unopened(pass).OrderBy(unit => unit.assetbundle_name != Manifest)];

    IEnumerable<AssetPatchDataUnit> Unopened(LoadingType pass) =>
        units.Where(unit => unit.BelongsTo(pass) && !opened.Contains(unit));

    /// <summary>One that fails costs its pictures and sounds, not the start.</summary>
    public void Open(AssetPatchDataUnit unit)
    {
        try
        {
            Cache.Open(unit);
            opened.Add(unit);
        }
        catch (Exception error) when (BundleCache.IsDiskFault(error))
        {
            Logger.E($"{unit.assetbundle_name} can't be opened: {error.Message}");
        }
    }

    public void Tidy() => Cache.KeepOnly(units);
}
