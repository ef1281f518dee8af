namespace Nivra.Content;

/// <summary>
/// The Night Observatory, the player's home. A room that is also seen by day has a twin with "_day" in its name.
/// </summary>
static class Observatory
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["observatory"] = s => new Lobby(s, day: false).Draw(),
        ["observatory_day"] = s => new Lobby(s, day: true).Draw(),
        ["reading_room"] = s => new ReadingRoom(s, day: false).Draw(),
        ["reading_room_day"] = s => new ReadingRoom(s, day: true).Draw(),
        ["balcony"] = s => new Balcony(s, day: false).Draw(),
        ["balcony_day"] = s => new Balcony(s, day: true).Draw(),
        ["kitchen"] = s => new Kitchen(s, day: false).Draw(),
        ["kitchen_day"] = s => new Kitchen(s, day: true).Draw(),
        ["dome"] = s => new Dome(s).Draw(),
        ["infirmary"] = s => new Infirmary(s).Draw(),
        ["lab"] = s => new Lab(s).Draw(),
    };
}
