namespace Nivra.Game;

/// <summary>Covers the game with a word on why the server is closed.</summary>
public sealed class ServerCheckUI : baseUI
{
    Label text = null!;

    protected override void Layout(Node root) => root.Add(Over(Group(Place.At(0, 0, 608, 320),
        Picture("panels/dark_panel", Place.Fill()),
        Picture("buttons/settings", Place.TopMiddle(0, 40, 112, 112), Fit.Contain),
        text = Text("", Place.Fill(32, 168, 32, 24), wrap: true))));

    public override void Sample() => Apply(Say(Texts.ServerAtRest));

    public void Apply(string message)
    {
        text.Text = message;
        Open();
    }
}
