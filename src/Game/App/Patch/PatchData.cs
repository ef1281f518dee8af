using System.Text.Json.Serialization;

namespace Nivra.Game;

/// <summary>
/// The version document: which release is out, and where its servers are. An empty game server is the one in the program.
/// </summary>
sealed record VersionData
{
    // Not init: the generated reader would then overwrite the start values of absent keys.
    public int version_code { get; set; } = -1;
    public string patch_live { get; set; } = "";
    public string patch_qa { get; set; } = "";
    public string server_live { get; set; } = "";
    public string server_qa { get; set; } = "";

    /// <summary>Older releases can't play on.</summary>
    public bool update { get; set; }
    public string link_googlestore { get; set; } = "";
    public string link_onestore { get; set; } = "";
    public string link_galaxy { get; set; } = "";
    public string adsUnitId_live { get; set; } = "";
    public string adsUnitId_qa { get; set; } = "";
}

/// <summary>When this build was made.</summary>
sealed record BuildData(int year, int month, int day, int hour, int min);

/// <summary>Which bundles a pass of the patcher covers.</summary>
public enum LoadingType { DownLoad, PreDownLoad, AllDownLoad }

/// <summary>The bundles of a release.</summary>
sealed record AssetPatchData(string os_type, AssetPatchDataUnit[]? units);

/// <param name="hash">The first half of its SHA-256 in hexadecimal; also its name in the cache.</param>
/// <param name="preloading">The <see cref="LoadingType"/> that fetches it.</param>
sealed record AssetPatchDataUnit(string assetbundle_name, string hash, uint size_kb, int preloading = 1)
{
    public bool BelongsTo(LoadingType pass) => pass == LoadingType.AllDownLoad || preloading == (int)pass;
}

[JsonSerializable(typeof(VersionData))]
[JsonSerializable(typeof(BuildData))]
[JsonSerializable(typeof(AssetPatchData))]
sealed partial class PatchJson : JsonSerializerContext;
