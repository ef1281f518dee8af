namespace Nivra.Game;

/// <summary>A line that passes by itself; the next one takes its place for its full time.</summary>
public sealed class ShortMessageUI : baseUI
{
    /// <summary>Seconds for which even a single word stays.</summary>
    const double ViewTime = 3;

    Label text = null!;
    Node band = null!;

    protected override void Layout(Node root)
    {
        root.Touchable = false;
        root.Add(band = Group(Place.At(0, 96, 720, 96),
            Picture("panels/toast", Place.Fill()),
            text = Text("", Place.Fill(left: 64, right: 64), wrap: true)));
    }

    public override void Sample() => Apply(StringTBL.GetData(Texts.NotOpenYet));

    public void Apply(string message)
    {
        text.Text = message;
        band.Resize(720, Math.Max(96, text.PreferredHeight + 48));
        PassBy(band, Math.Max(ViewTime, new Words(message).ReadingTime));
    }
}
