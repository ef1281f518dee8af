namespace Nivra.Game;

/// <summary>Serin under the stars, behind the title and the start that follows it.</summary>
public sealed class TitlePicture : Component
{
    /// <summary>The one on show moves on to the next scene as it is; else there is a new one.</summary>
    public static Node Take()
    {
        if (Stage.Scene.GetBelow<TitlePicture>() is { } shown)
        {
            shown.Node.MoveTo(null);
            return shown;
        }
        var picture = new TitlePicture().At(Place.Fill());
        picture.Node.Add(
            new Box { Color = Colors.Read("2E3A86"), Lower = Colors.Read("F2A7BC") }.At(Place.Fill()),
            new Puppet($"model_{DefaultDataTBL.GetData(DefaultData.title_char_skin)}") { Watches = true }.At(Place.BottomMiddle(0, -60, 720, 1100)),
            new Label("Nivra", 132) { Lower = Colors.Read("FFD27A"), Outline = Colors.Read("3A2560"), OutlineWidth = 7 }.At(Place.TopMiddle(0, 70, 700, 160)));
        return picture;
    }
}
