using System.Text.Json.Serialization;

namespace Nivra.Game;

/// <summary>The version document: which release is out, and where its servers are. An empty game server is the one in the program.</summary>
sealed record VersionData
{
    public int version_code { get; init; } = -1;
    public string patch_live { get; init; } = "";
    public string patch_qa { get; init; } = "";
    public string server_live { get; init; } = "";
    public string server_qa { get; init; } = "";

    /// <summary>Older releases can't play on.</summary>
    public bool update { get; init; }
    public string link_googlestore { get; init; } = "";
    public string adsUnitId_live { get; init; } = "";
    public string adsUnitId_qa { get; init; } = "";
}

/// <summary>The bundles of a release.</summary>
sealed record AssetPatchData(string os_type, AssetPatchDataUnit[] units);

/// <param name="hash">The first half of its SHA-256 in hexadecimal; also its name in the cache.</param>
sealed record AssetPatchDataUnit(string assetbundle_name, string hash, uint size_kb);

[JsonSerializable(typeof(VersionData))]
[JsonSerializable(typeof(AssetPatchData))]
sealed partial class PatchJson : JsonSerializerContext;
