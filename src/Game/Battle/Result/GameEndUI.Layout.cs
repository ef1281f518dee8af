namespace Nivra.Game;

public sealed partial class GameEndUI
{
    Label title = null!;

    protected override void Layout(Node root) => root.Add(Over(
        title = Heading("", Place.At(0, 200, 640, 100)),
        Button(Texts.Lobby, Look.Primary, Place.BottomMiddle(0, 80, 320, Style.ButtonHeight), OnMain)));
}
