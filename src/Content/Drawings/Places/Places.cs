namespace Nivra.Content;

/// <summary>
/// Every place of the game on a portrait canvas: the horizon above the middle, calm ground below for figures and text.
/// </summary>
static class Places
{
    public static readonly Dictionary<string, Action<Sketch>> All = new([.. Themes.Parts, .. Observatory.Parts])
    {
        ["altar"] = Altar.Draw,
        ["arena"] = Arena.Draw,
        ["tower"] = Tower.Draw,
        ["dungeon_fire"] = FireDungeon.Draw,
        ["dungeon_water"] = WaterDungeon.Draw,
        ["dungeon_wind"] = WindDungeon.Draw,
        ["dungeon_light"] = LightDungeon.Draw,
        ["dungeon_dark"] = DarkDungeon.Draw,
        ["training"] = TrainingGround.Draw,
        ["strategy"] = StrategyHall.Draw,
        ["festival"] = Festival.Draw,
        ["shop"] = Shop.Draw,
    };

    public static void Write(string content, string only = "")
    {
        var folder = Directory.CreateDirectory(Path.Combine(content, "art", "places")).FullName;
        foreach (var (name, draw) in All)
            if (only == "" || only == name)
            {
                var sketch = new Sketch();
                draw(sketch);
                File.WriteAllText(Path.Combine(folder, name + ".svg"), sketch.Svg());
            }
    }
}
