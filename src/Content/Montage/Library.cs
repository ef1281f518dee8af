using SkiaSharp;

namespace Nivra.Content;

/// <summary>Pictures that are already baked, for those that are put together from them.</summary>
sealed class Library
{
    readonly string output;
    readonly Dictionary<string, (string Step, string[] Page, SKRectI Box)> sprites = [];
    readonly Dictionary<string, string> names = [];

    public Library(IEnumerable<string> index, string output)
    {
        this.output = output;
        var (step, page) = ("", Array.Empty<string>());
        foreach (var line in index)
        {
            var words = line.Split(' ');
            int At(int i) => int.Parse(words[i]);
            switch (words[0])
            {
                case "step": step = line; break;
                case "picture":
                    page = words;
                    sprites[words[1]] = (step, page, SKRectI.Create(At(2), At(3)));
                    break;
                case "sprite": sprites[words[1]] = (step, page, SKRectI.Create(At(2), At(3), At(4), At(5))); break;
                case "name": names[words[1]] = words[2]; break;
            }
        }
    }

    /// <summary>The step that made a picture: another one means another picture.</summary>
    public string Origin(string name) => Find(name, out var sprite) ? sprite.Step : "";

    public SKBitmap Read(string name)
    {
        if (!Find(name, out var sprite)) throw new InvalidDataException($"there is no picture \"{name}\"");
        using var page = PictureFile.Read(Path.Combine(output, "pictures", sprite.Page[1]), int.Parse(sprite.Page[2]), int.Parse(sprite.Page[3]));
        return Drawing.Section(page, sprite.Box);
    }

    /// <summary>The file and size of a picture that shares its texture with no other.</summary>
    public (string File, SKSizeI Size)? Texture(string name) =>
        Find(name, out var sprite) && sprite.Box == SKRectI.Create(int.Parse(sprite.Page[2]), int.Parse(sprite.Page[3]))
            ? (sprite.Page[1], sprite.Box.Size) : null;

    bool Find(string name, out (string Step, string[] Page, SKRectI Box) sprite)
    {
        // A name may stand for another name, which stands for a drawing.
        for (var steps = 0; steps < 4 && !sprites.ContainsKey(name) && names.TryGetValue(name, out var next); steps++) name = next;
        return sprites.TryGetValue(name, out sprite);
    }
}
