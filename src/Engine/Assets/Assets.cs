using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Serilog;

namespace Nivra.Engine;

/// <summary>
/// Everything baked from content/, found by name. A name that doesn't exist answers nothing, with one line in the log.
/// Sizes and data are there without a graphics device too.
/// </summary>
public static class Assets
{
    /// <summary>Pictures stay in memory up to this many bytes, and longer while they are drawn.</summary>
    const long Room = 64 << 20;
    const long DrawnLately = 2000;

    /// <summary>When the frame being drawn began. However long it takes, its pictures must stay, or they turn black.</summary>
    internal static long? DrawingSince { get; set; }

    /// <summary>What the log says of a name that doesn't exist.</summary>
    public const string MissingLine = "No {Kind:l} named {Name:l}";

    static readonly Dictionary<string, Sprite> sprites = [];
    static readonly Dictionary<string, PuppetData?> puppets = [];
    static readonly Dictionary<string, string> names = [];
    static readonly HashSet<string> missing = [];
    static readonly List<Picture> loaded = [];
    static readonly Dictionary<string, Place> files = [];
    static string folder = "";
    static bool complete;

    /// <summary>Where the bytes of a file are: alone, or within a bundle.</summary>
    sealed record Place(string Path, long From, int Length);

    /// <summary>The baked folder: beside the program where it is installed, else in the repository around it.</summary>
    public static string Folder()
    {
        var beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside)) return beside;
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place != null; place = place.Parent)
            if (Directory.Exists(Path.Combine(place.FullName, "build", "content")))
                return Path.Combine(place.FullName, "build", "content");
        return beside;
    }

    /// <summary>Off, no picture has pixels and nothing is read for them.</summary>
    internal static bool Draws { get; set; }

    /// <summary>Set as soon as there is a window.</summary>
    internal static GraphicsDevice? Device { get; set; }

    /// <summary>Reads the index of a baked folder.</summary>
    /// <param name="part">The index of a part of it; the rest comes with <see cref="Add"/>. Empty opens everything.</param>
    public static void Open(string baked, string part = "")
    {
        foreach (var picture in loaded) picture.Drop();
        loaded.Clear();
        sprites.Clear();
        puppets.Clear();
        names.Clear();
        missing.Clear();
        files.Clear();
        (folder, complete) = (baked, part == "");
        var index = Path.Combine(folder, complete ? "index" : part);
        if (File.Exists(index)) Read(File.ReadLines(index), null);
        else Log.Error("No content in {Folder:l}: `dotnet run --project src/Content` makes it", folder);
    }

    /// <summary>Adds another part of the baked folder, by its index. A name stays with whoever brought it first.</summary>
    public static void AddPart(string part) => Read(File.ReadLines(Path.Combine(folder, part)), null);

    /// <summary>
    /// Adds what a bundle holds: a file that begins with its own index, followed by an empty line and the files of the index.
    /// </summary>
    public static void Add(string bundle)
    {
        using var file = File.OpenRead(bundle);
        using var text = new StreamReader(file);
        var lines = new List<string>();
        var length = 1L;
        while (text.ReadLine() is { Length: > 0 } line)
        {
            lines.Add(line);
            length += Encoding.UTF8.GetByteCount(line) + 1;
        }
        Read(lines, new(bundle, length, 0));
    }

    /// <summary>Begins to read pictures and puppets that will soon be drawn.</summary>
    public static void Prepare(params ReadOnlySpan<string> names)
    {
        foreach (var name in names) (HasSprite(name) ? Sprite(name)!.Picture : Puppet(name)?.Picture)?.Prepare();
    }

    /// <summary>Hands what is being read to the graphics device, while the window has nothing else to do.</summary>
    internal static void UploadPrepared()
    {
        foreach (var picture in loaded.ToArray()) _ = picture.Texture;
    }

    /// <summary>A sprite of an atlas or a whole texture: both answer here.</summary>
    public static Sprite? Sprite(string name) => Meant(name) ?? Missing<Sprite>("picture", name);

    /// <summary>Whether a picture of this name exists: a question without a line in the log.</summary>
    public static bool HasSprite(string name) => Meant(name) != null;

    // A name may stand for another name, which stands for a picture.
    static Sprite? Meant(string name)
    {
        for (var steps = 0; steps < 4 && !sprites.ContainsKey(name) && names.TryGetValue(name, out var next); steps++)
            name = next;
        return sprites.GetValueOrDefault(name);
    }

    public static PuppetData? Puppet(string name)
    {
        if (!puppets.TryGetValue(name, out var puppet)) puppets[name] = puppet = ReadPuppet(Own(name));
        return puppet ?? Missing<PuppetData>("puppet", name);
    }

    /// <summary>A wave file, open at its first byte; others may follow its last.</summary>
    public static Stream? Sound(string name) => Find($"sounds/{Own(name)}.wav") ?? Missing<Stream>("sound", name);

    /// <summary>A whole comma-separated table such as "table_char_base".</summary>
    public static byte[]? Table(string name) => Bytes($"tables/{name}.csv") ?? Missing<byte[]>("table", name);

    /// <summary>Frees all textures that aren't on the screen; they come back when they are drawn again.</summary>
    public static void Release() => Release(room: 0);

    static void Release(long room)
    {
        var used = loaded.Sum(p => p.Bytes);
        if (used <= room) return;
        var lately = Math.Min(Environment.TickCount64 - DrawnLately, DrawingSince ?? long.MaxValue);
        foreach (var picture in loaded.Where(p => p.LastDrawn < lately).OrderBy(p => p.LastDrawn).ToArray())
        {
            used -= picture.Bytes;
            picture.Drop();
            loaded.Remove(picture);
            if (used <= room) return;
        }
    }

    /// <summary>The pixels of all sizes one after the other; nothing without a window.</summary>
    internal static Lazy<uint[]>? Read(Picture picture) => Draws ? Begin(picture) : null;

    static Lazy<uint[]> Begin(Picture picture)
    {
        loaded.Add(picture);
        var places = Array.ConvertAll(picture.Stack, layer => Where($"pictures/{layer.File}"));
        var pixels = new Lazy<uint[]>(() =>
        {
            var levels = Pixels.Levels(picture.Width, picture.Height).ToArray();
            var all = new uint[levels[^1].From + 1];
            for (var i = 0; i < places.Length; i++)
            {
                using var stream = new ZLibStream(
                    Open(places[i] ?? throw new FileNotFoundException("there is none")), CompressionMode.Decompress);
                if (i > 0 || picture.Stack[i].Top != 0) Lay(stream, picture.Stack[i].Top, all, picture);
                else stream.ReadExactly(MemoryMarshal.AsBytes(all.AsSpan(0, picture.Width * picture.Height)));
            }
            foreach (var (from, width, height) in levels[..^1]) Pixels.Halve(all.AsSpan(from), width, height);
            return all;
        });
        // Whoever draws it before that has begun reads it himself.
        Task.Run(() => pixels.Value);
        return pixels;
    }

    static void Lay(Stream layer, int top, uint[] pixels, Picture picture)
    {
        var row = new uint[picture.Width];
        for (var y = top; y < picture.Height + Math.Min(top, 0); y++)
        {
            layer.ReadExactly(MemoryMarshal.AsBytes(row.AsSpan()));
            if (y >= 0) Pixels.Lay(row, pixels.AsSpan(y * row.Length, row.Length));
        }
    }

    static long? lastUpload;

    /// <summary>Once a new place has settled, the pictures of the old one go. True at that moment.</summary>
    internal static bool Tidy()
    {
        if (lastUpload is not { } last || Environment.TickCount64 - last <= DrawnLately) return false;
        lastUpload = null;
        Release(Room);
        return true;
    }

    internal static Texture2D Upload(Picture picture, Lazy<uint[]> reading)
    {
        Texture2D texture;
        try
        {
            var pixels = reading.Value;
            texture = new Texture2D(Device, picture.Width, picture.Height, mipmap: true, SurfaceFormat.Color);
            lastUpload = Environment.TickCount64;
            var level = 0;
            foreach (var (from, width, height) in Pixels.Levels(picture.Width, picture.Height))
                texture.SetData(level++, null, pixels, from, width * height);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error("Picture {Name:l} can't be read: {Why:l}", picture.Name, e.Message);
            texture = new Texture2D(Device, 1, 1);
            texture.SetData([Color.Transparent]);
        }
        Release(Room);
        return texture;
    }

    // The index is text, a line for each thing: see content/README.md.
    static void Read(IEnumerable<string> index, Place? bundle)
    {
        Picture? picture = null;
        Dictionary<string, string> ownNames = []; // within one index the last word holds
        var from = bundle?.From ?? 0;
        foreach (var line in index)
            try { Take(line.Split(' ')); }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException)
            {
                Log.Error("Content in {Place:l}: damaged line \"{Line:l}\"", bundle?.Path ?? folder, line);
            }
        foreach (var (name, meant) in ownNames) names.TryAdd(name, meant);
        missing.Clear();
        foreach (var (name, puppet) in puppets) if (puppet == null) puppets.Remove(name);

        static bool Keep(Sprite sprite) => sprites.TryAdd(sprite.Name, sprite);

        void Take(string[] words)
        {
            int At(int i) => i < words.Length ? int.Parse(words[i]) : 0;
            IEnumerable<int> Groups(int size) =>
                Enumerable.Range(0, Math.Max(words.Length - 4, 0) / size).Select(n => 4 + n * size);
            switch (words[0])
            {
                case "picture":
                    picture = null;
                    picture = new(words[1], At(2), At(3));
                    // The sprites of a second picture of one name would be cut from the first one's file.
                    if (!Keep(new(picture.Name, picture, new(0, 0, picture.Width, picture.Height), default))) picture = null;
                    break;
                case "sprite" or "pieces" when picture == null:
                    break;
                case "sprite":
                    Keep(new(words[1], picture, new(At(2), At(3), At(4), At(5)), new(At(6), At(7), At(8), At(9))));
                    break;
                case "pieces":
                    var pieces = Groups(6)
                        .Select(i => new Piece(new(At(i), At(i + 1), At(i + 2), At(i + 3)), new(At(i + 4), At(i + 5))))
                        .ToArray();
                    Keep(new(words[1], picture, new(0, 0, At(2), At(3)), default) { Pieces = pieces });
                    break;
                case "stack":
                    var stack = new Picture(words[1], At(2), At(3))
                    {
                        Stack = [.. Groups(2).Select(i => new Picture.Layer(words[i], At(i + 1)))],
                    };
                    Keep(new(words[1], stack, new(0, 0, stack.Width, stack.Height), default));
                    break;
                case "name":
                    ownNames[words[1]] = words[2];
                    break;
                case "file":
                    files.TryAdd(words[1], new(bundle?.Path ?? Path.Combine(folder, words[1]), from, At(2)));
                    if (bundle != null) from += At(2);
                    break;
                case "puppet" or "sound" or "step" or "": // the baker's own notes
                    break;
                default:
                    throw new FormatException();
            }
        }
    }

    static PuppetData? ReadPuppet(string name)
    {
        if (Bytes($"puppets/{name}") is not { } bytes) return null;
        try { return ReadPuppet(name, Encoding.UTF8.GetString(bytes).TrimEnd().Split('\n')); }
        catch (Exception e) when (e is FormatException or IndexOutOfRangeException)
        {
            Log.Error("Puppet {Name:l} is damaged", name);
            return null;
        }
    }

    static PuppetData ReadPuppet(string name, string[] lines)
    {
        var head = lines[0].Split(' ');
        var picture = new Picture(head[0], int.Parse(head[1]), int.Parse(head[2]));
        var parts = lines.Skip(1).Select(line =>
        {
            var words = line.Split(' ');
            float At(int i) => float.Parse(words[i]);
            return new PuppetPart(words[0], words[1] == "-" ? "" : words[1], int.Parse(words[2]),
                new Rectangle((int)At(3), (int)At(4), (int)At(5), (int)At(6)),
                new Vector2(At(7), At(8)), new Vector2(At(9), At(10)), new Vector2(At(11), At(12)), At(13), At(14), At(15));
        }).ToArray();
        return new PuppetData(name, picture, int.Parse(head[3]), int.Parse(head[4]), head is [.., "tall"], parts);
    }

    /// <summary>Many names share a picture, a puppet or a sound.</summary>
    static string Own(string name) => names.GetValueOrDefault(name, name);

    static byte[]? Bytes(string file)
    {
        try
        {
            using var found = Find(file);
            if (found == null) return null;
            var bytes = new byte[files.TryGetValue(file, out var place) ? place.Length : found.Length];
            found.ReadExactly(bytes);
            return bytes;
        }
        catch (IOException e)
        {
            Log.Error("{File:l} can't be read: {Why:l}", file, e.Message);
            return null;
        }
    }

    static Place? Where(string file)
    {
        if (files.TryGetValue(file, out var place)) return place;
        var path = Path.Combine(folder, file);
        return complete && File.Exists(path) ? new(path, 0, 0) : null;
    }

    /// <summary>Open at its first byte; in a bundle others follow its last.</summary>
    static FileStream Open(Place place)
    {
        var file = File.OpenRead(place.Path);
        file.Position = place.From;
        return file;
    }

    static FileStream? Find(string file)
    {
        try { return Where(file) is { } place ? Open(place) : null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("{File:l} can't be read: {Why:l}", file, e.Message);
            return null;
        }
    }

    static T? Missing<T>(string kind, string name) where T : class
    {
        if (name != "" && missing.Add(kind + " " + name)) Log.Warning(MissingLine, kind, name);
        return null;
    }
}
