namespace Nivra.Game;

/// <summary>Covers the game with a word on why the server is closed.</summary>
public sealed class ServerCheckUI : baseUI
{
    Label text = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Notice, 608, 360, null,
        Picture("buttons/settings", Place.TopMiddle(0, 8, 112, 112), Fit.Contain),
        text = Text("", Place.Fill(top: 136), wrap: true)));

    public override void Sample() => Apply(Say(Texts.ServerAtRest));

    public void Apply(string message)
    {
        text.Text = message;
        Open();
    }
}
