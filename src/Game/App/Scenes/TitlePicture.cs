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
            new Image(World.Language == 1 ? "title/nivra" : "title/nivra_ko").At(Place.TopMiddle(0, 50, 640, 240)));
        return picture;
    }
}
