using System.Text;

namespace Nivra.Content.Puzzles;

/// <summary>
/// The pictures of the two find games. Each is a scene and a front; the game lays loose things between the two, where
/// content/hiding.csv allows them.
/// </summary>
static class CrowdedPictures
{
    public static Scene[] Draw() => [new BakingDay(), new Quay(), new Study(), new Stall(), new PostRoom(), new Forge()];

    public static void Write(string content)
    {
        var places = Path.Combine(content, "art", "places");
        var sprites = Directory.CreateDirectory(Path.Combine(content, "art", "interface", "things"));
        foreach (var old in sprites.GetFiles("*.svg"))
            old.Delete();
        File.WriteAllText(Path.Combine(sprites.FullName, "shadow.svg"), Scene.Shadow.Tile());

        var sheet = new StringBuilder("picture,spot,thing,drawing,x,y,size,turn,foot\n");
        var sights = new StringBuilder("picture,x,y\n");
        foreach (var (i, scene) in Draw().Index())
        {
            File.WriteAllText(Path.Combine(places, $"puzzle_{i + 1}.svg"), scene.S.Svg());
            File.WriteAllText(Path.Combine(places, $"puzzle_{i + 1}_front.svg"), scene.Front.Svg());
            sights.AppendJoin("", scene.Sights.Select(sight => $"{i + 1},{sight.X:0},{sight.Y:0}\n"));
            foreach (var at in scene.Hidings)
            {
                // The same prop has other colours in another scene.
                var drawing = at.Prop.Name.ToLowerInvariant() + (at.Prop.IsLoose ? $"_{i + 1}" : "");
                File.WriteAllText(Path.Combine(sprites.FullName, drawing + ".svg"), at.Prop.Tile());
                sheet.Append($"{i + 1},{at.Spot},{at.Thing},{drawing},{at.X:0},{at.Y:0},{at.Size:0},{at.Turn},{at.Foot:0}\n");
            }
        }
        File.WriteAllText(Path.Combine(content, "hiding.csv"), sheet.ToString());
        File.WriteAllText(Path.Combine(content, "sights.csv"), sights.ToString());
    }
}
