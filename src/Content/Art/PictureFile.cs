using System.IO.Compression;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// What the game loads as one texture: the bare pixels with premultiplied alpha, deflated. It makes the smaller copies itself,
/// which is quicker than reading them.
/// </summary>
static class PictureFile
{
    /// <returns>Its line of the index.</returns>
    public static string Write(string name, SKBitmap picture, string output)
    {
        var folder = Directory.CreateDirectory(Path.Combine(output, "pictures")).FullName;
        using var file = new ZLibStream(File.Create(Path.Combine(folder, name)), CompressionLevel.Optimal);
        file.Write(picture.GetPixelSpan());
        return $"picture {name} {picture.Width} {picture.Height}";
    }

    public static SKBitmap Read(string path, int width, int height)
    {
        var picture = Drawing.Blank(width, height);
        using var file = new ZLibStream(File.OpenRead(path), CompressionMode.Decompress);
        file.ReadExactly(picture.GetPixelSpan());
        return picture;
    }
}
