namespace Nivra.Game;

/// <summary>A line that passes by itself; the next one takes its place for its full time.</summary>
public sealed class ShortMessageUI : baseUI
{
    const double ViewTime = 2;

    Label text = null!;
    Node band = null!;

    protected override void Layout(Node root)
    {
        root.Touchable = false;
        root.Add(band = Group(Place.At(0, 160, 720, 96),
            Picture("panels/toast", Place.Fill()),
            text = Text("", Place.Fill(left: 64, right: 64), wrap: true)));
    }

    public override void Sample() => Apply(StringTBL.GetData(Texts.NotOpenYet));

    public void Apply(string message)
    {
        Node.Hide();
        text.Text = message;
        band.Resize(720, Math.Max(96, text.PreferredHeight + 48));
        OnEnter();
        this.Run(Pass());
    }

    IEnumerable<Wait> Pass()
    {
        band.Scale = new(1, .6f);
        band.Opacity = 0;
        band.ScaleTo(1, .18).Ease(Ease.OutBack);
        band.FadeTo(1, .12);
        yield return Wait.For(ViewTime - .2);
        band.FadeTo(0, .2);
        yield return Wait.For(.2);
        OnExit();
    }
}
