namespace Nivra.Game;

/// <summary>A fault to be read, apart from the usual messages, so that none of them takes its place.</summary>
public sealed class ErrorOk : baseUI
{
    MessageBox box = null!;

    protected override void Layout(Node root) =>
        root.Add(box = new MessageBox(Button(Texts.Ok, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), Leave)));

    public override void Sample()
    {
        Set(Say(Texts.NoConnection));
        Open();
    }

    public void Set(string text) => box.Show(Say(Texts.Fault), text);
}
