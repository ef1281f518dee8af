namespace Nivra.Content;

/// <summary>
/// What stands between the figures of a story's picture, in up to three layers: art/montages.txt puts the figures before and
/// behind them.
/// </summary>
static class Scenes
{
    static readonly Dictionary<string, Action<Sketch>> All = new()
    {
        ["verse"] = LakeScenes.Verse,
        ["bell"] = LakeScenes.Bell,
        ["cake"] = WoodScenes.Cake,
        ["branch"] = WoodScenes.Branch,
        ["footprint"] = RavineScenes.Footprint,
        ["eye"] = RavineScenes.Eye,
        ["watch"] = PassScenes.Watch,
        ["cracked"] = PassScenes.CrackedBell,
        ["jar"] = DesertScenes.Jar,
        ["tags"] = DesertScenes.Tags,
        ["rail"] = HarbourScenes.Rail,
        ["storm"] = HarbourScenes.Storm,
        ["umbrella"] = CityScenes.Umbrella,
        ["bow"] = CityScenes.Bow,
        ["chair"] = EdgeScenes.Chair,
        ["sugar"] = EdgeScenes.Sugar,
        ["name"] = EdgeScenes.Name,
        ["rocket"] = FestivalScenes.Rocket,
    };

    public static void Write(Folder folder)
    {
        foreach (var (name, draw) in All) folder.Draw(name, Land.Width, Land.Height, draw);
    }
}
