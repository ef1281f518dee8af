using System.IO.Compression;
using SkiaSharp;

namespace Nivra.Content;

/// <summary>
/// What the game loads as one texture: the bare pixels with premultiplied alpha, then the same at half the size and so on
/// down to one pixel, all deflated. Ready for the graphics card without any further work.
/// </summary>
static class PictureFile
{
    public static void Write(string path, SKBitmap picture)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new ZLibStream(File.Create(path), CompressionLevel.Optimal);
        file.Write(picture.GetPixelSpan());
        var (pixels, width, height) = (picture.GetPixelSpan().ToArray(), picture.Width, picture.Height);
        while (width > 1 || height > 1)
        {
            (pixels, width, height) = Half(pixels, width, height);
            file.Write(pixels);
        }
    }

    public static SKBitmap Read(string path, int width, int height)
    {
        var picture = Drawing.Blank(width, height);
        using var file = new ZLibStream(File.OpenRead(path), CompressionMode.Decompress);
        var pixels = new byte[picture.ByteCount];
        file.ReadExactly(pixels);
        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, picture.GetPixels(), pixels.Length);
        return picture;
    }

    static (byte[], int, int) Half(byte[] from, int width, int height)
    {
        var (w, h) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var to = new byte[w * h * 4];
        for (var y = 0; y < h; y++)
        {
            var (above, below) = (y * 2 * width, Math.Min(y * 2 + 1, height - 1) * width);
            for (var x = 0; x < w; x++)
            {
                var (left, right) = (x * 2, Math.Min(x * 2 + 1, width - 1));
                for (var c = 0; c < 4; c++)
                    to[(y * w + x) * 4 + c] = (byte)((from[(above + left) * 4 + c] + from[(above + right) * 4 + c]
                        + from[(below + left) * 4 + c] + from[(below + right) * 4 + c] + 2) / 4);
            }
        }
        return (to, w, h);
    }
}
