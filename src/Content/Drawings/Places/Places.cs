namespace Nivra.Content;

/// <summary>
/// Every place of the game on a portrait canvas: the horizon above the middle, calm ground below for figures and text.
/// </summary>
static class Places
{
    static readonly Dictionary<string, Action<Sketch>> All = new()
    {
        // Themes, the grounds of battles: cards and heroines cover their middle, so the landmarks stand aside.
        ["lake"] = LanternLake.Draw,
        ["wood"] = WhisperingWood.Draw,
        ["ravine"] = EmberRavine.Draw,
        ["pass"] = SnowbellPass.Draw,
        ["desert"] = GlassDesert.Draw,
        ["harbour"] = CloudHarbour.Draw,
        ["city"] = MoonlessCity.Draw,
        ["edge"] = SkysEdge.Draw,
        ["moor"] = Moor.Draw,

        // The Night Observatory, the player's home. A room that is also seen by day has a twin with "_day" in its name.
        ["observatory"] = s => new Lobby(s, day: false).Draw(),
        ["observatory_day"] = s => new Lobby(s, day: true).Draw(),
        ["reading_room"] = s => new ReadingRoom(s, day: false).Draw(),
        ["reading_room_day"] = s => new ReadingRoom(s, day: true).Draw(),
        ["balcony"] = s => new Balcony(s, day: false).Draw(),
        ["balcony_day"] = s => new Balcony(s, day: true).Draw(),
        ["balcony_starry"] = s => new Balcony(s, day: false, starsHome: true).Draw(),
        ["kitchen"] = s => new Kitchen(s, day: false).Draw(),
        ["kitchen_day"] = s => new Kitchen(s, day: true).Draw(),
        ["dome"] = s => new Dome(s).Draw(),
        ["infirmary"] = s => new Infirmary(s).Draw(),
        ["lab"] = s => new Lab(s).Draw(),

        // A place for each mode.
        ["altar"] = Altar.Draw,
        ["arena"] = s => Arena.Draw(s, night: false),
        ["arena_night"] = s => Arena.Draw(s, night: true),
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

    public static void Write(Folder folder)
    {
        foreach (var (name, draw) in All) folder.Draw(name, Land.Width, Land.Height, draw);
    }
}
