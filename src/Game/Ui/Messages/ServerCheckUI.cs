namespace Nivra.Game;

/// <summary>The servers are being looked after: says until when.</summary>
public sealed class ServerCheckUI : baseUI
{
    Label text = null!;

    protected override void Layout(Node root) => root.Add(Over(
        Picture("menu/forge", Place.At(0, 72, 128, 128)),
        text = Text("", Place.At(0, -56, 560, 160), wrap: true)));

    public void Apply(string message)
    {
        text.Text = message;
        Open();
    }
}
