namespace Nivra.Content;

/// <summary>
/// The grounds of the campaign's battles, and the hunt's. Cards and heroines cover their middle, so the landmarks stand aside.
/// </summary>
static class Themes
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["lake"] = LanternLake.Draw,
        ["wood"] = WhisperingWood.Draw,
        ["ravine"] = EmberRavine.Draw,
        ["pass"] = SnowbellPass.Draw,
        ["desert"] = GlassDesert.Draw,
        ["harbour"] = CloudHarbour.Draw,
        ["city"] = MoonlessCity.Draw,
        ["edge"] = SkysEdge.Draw,
        ["moor"] = Moor.Draw,
    };
}
