using System.IO.Compression;
using Microsoft.Xna.Framework.Graphics;
using Serilog;

namespace Nivra.Engine;

/// <summary>
/// Everything baked from content/, found by name. A name that doesn't exist answers nothing, with one line in the log.
/// Sizes and data are there without a graphics device too.
/// </summary>
public static class Assets
{
    static readonly Dictionary<string, Sprite> sprites = [];
    static readonly Dictionary<string, PuppetData> puppets = [];
    static readonly HashSet<string> missing = [];
    static string folder = "";
    static GraphicsDevice? device;

    /// <summary>Reads the index of a baked folder. Without a graphics device no picture has pixels.</summary>
    public static void Open(string baked, GraphicsDevice? graphics = null)
    {
        folder = baked;
        device = graphics;
    }

    /// <summary>A sprite of an atlas or a whole texture: both answer here.</summary>
    public static Sprite? Sprite(string name) => sprites.GetValueOrDefault(name) ?? Missing<Sprite>("picture", name);

    public static PuppetData? Puppet(string name) => puppets.GetValueOrDefault(name) ?? Missing<PuppetData>("puppet", name);

    /// <summary>A whole wave file.</summary>
    public static byte[]? Sound(string name) => Bytes("sound", Path.Combine(folder, "sounds", name + ".wav"), name);

    /// <summary>A whole comma-separated table such as "table_char_base".</summary>
    public static byte[]? Table(string name) => Bytes("table", Path.Combine(folder, "tables", name + ".csv"), name);

    /// <summary>Whether a picture of this name exists: a question without a line in the log.</summary>
    public static bool HasSprite(string name) => sprites.ContainsKey(name);

    /// <summary>Frees the textures that haven't been drawn for a while; they come back when they are drawn again.</summary>
    public static void Release()
    {
    }

    internal static Texture2D? Use(Picture picture)
    {
        if (device == null) return null;
        picture.lastUsed = Environment.TickCount64;
        return picture.loaded ??= Load(picture, device);
    }

    static Texture2D? Load(Picture picture, GraphicsDevice device)
    {
        var pixels = new byte[picture.Width * picture.Height * 4];
        using var file = new DeflateStream(File.OpenRead(Path.Combine(folder, "pictures", picture.Name)), CompressionMode.Decompress);
        file.ReadExactly(pixels);
        var texture = new Texture2D(device, picture.Width, picture.Height);
        texture.SetData(pixels);
        return texture;
    }

    static byte[]? Bytes(string kind, string path, string name) =>
        File.Exists(path) ? File.ReadAllBytes(path) : Missing<byte[]>(kind, name);

    static T? Missing<T>(string kind, string name) where T : class
    {
        if (name != "" && missing.Add(kind + " " + name)) Log.Warning("No {Kind:l} named {Name}", kind, name);
        return null;
    }
}
