using Microsoft.Xna.Framework.Graphics;

namespace Nivra.Engine;

/// <summary>
/// One baked image file: an atlas page, a background, or the parts of a puppet. It is read when it is first drawn.
/// </summary>
public sealed class Picture(string name, int width, int height)
{
    Texture2D? texture;
    Lazy<uint[]>? pixels;

    public string Name => name;
    public int Width { get; } = Side(width);
    public int Height { get; } = Side(height);

    /// <summary>Nobody draws larger ones; whoever claims one would have the memory for it.</summary>
    static int Side(int pixels) =>
        pixels is > 0 and <= 8192 ? pixels : throw new FormatException($"No picture has {pixels} pixels");

    /// <summary>A file of the picture's own size, moved down by so many rows.</summary>
    internal sealed record Layer(string File, int Top);

    /// <summary>What it is read from, back to front.</summary>
    internal Layer[] Stack { get; init; } = [new(name, 0)];

    /// <summary>The pixels with premultiplied alpha, or nothing without a graphics device.
    /// Ask for it at each drawing and don't keep it: a picture that nobody draws is released.</summary>
    public Texture2D? Texture
    {
        get
        {
            Prepare();
            if (texture != null) return texture;
            if (pixels == null) return null;
            texture = Assets.Upload(this, pixels);
            pixels = null;
            return texture;
        }
    }

    /// <summary>Begins to read the pixels aside, so that many pictures that appear together are read together.</summary>
    internal void Prepare()
    {
        LastDrawn = Environment.TickCount64;
        if (texture == null && pixels == null) pixels = Assets.Read(this);
    }

    internal long LastDrawn { get; private set; }
    internal long Bytes => Width * Height * 16L / 3;

    internal void Drop()
    {
        texture?.Dispose();
        (texture, pixels) = (null, null);
    }
}
