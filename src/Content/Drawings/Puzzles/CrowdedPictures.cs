namespace Nivra.Content.Puzzles;

/// <summary>
/// The pictures of the two find games. Each is a scene and a front; the game lays loose things between the two, where
/// content/hiding.csv allows them.
/// </summary>
static class CrowdedPictures
{
    public static void Write(Folder places, Folder sprites, Folder content)
    {
        Scene[] scenes = [new BakingDay(), new Quay(), new Study(), new Stall(), new PostRoom(), new Forge()];
        List<string> hidings = ["picture,spot,thing,drawing,x,y,size,turn,foot"], sights = ["picture,x,y"];
        sprites.Save("shadow", Scene.Shadow.Tile());
        foreach (var (i, scene) in scenes.Index())
        {
            places.Save($"puzzle_{i + 1}", scene.Back);
            places.Save($"puzzle_{i + 1}_front", scene.Front);
            sights.AddRange(scene.Sights.Select(sight => $"{i + 1},{sight.X:0},{sight.Y:0}"));
            foreach (var at in scene.Hidings)
            {
                // The same prop has other colours in another scene.
                var drawing = at.Prop.Name.ToLowerInvariant() + (at.Prop.IsLoose ? $"_{i + 1}" : "");
                sprites.Save(drawing, at.Prop.Tile());
                hidings.Add($"{i + 1},{at.Spot},{at.Thing},{drawing},{at.X:0},{at.Y:0},{at.Size:0},{at.Turn},{at.Foot:0}");
            }
        }
        content.Write("hiding.csv", hidings);
        content.Write("sights.csv", sights);
    }
}
