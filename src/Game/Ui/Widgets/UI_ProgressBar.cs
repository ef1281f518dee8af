namespace Nivra.Game;

/// <summary>How much there is of what is needed, with both numbers on it.</summary>
public sealed class UI_ProgressBar : Component
{
    readonly Image fill;
    readonly Label? text;

    /// <param name="withGround">Without it, what lies behind shows beyond the filled part.</param>
    public UI_ProgressBar(string color, bool withText = true, bool withGround = true)
    {
        fill = Kit.Picture("panels/bar_fill_" + color, Place.Fill(4, 4, 4, 4));
        Bar = new ProgressBar { Fill = fill, Least = 28 }.At(Place.Fill());
        if (withGround) Bar.Node.Add(Kit.Picture("panels/bar_back", Place.Fill()));
        Bar.Node.Add(fill);
        Node.Add(Bar);
        if (withText) Node.Add(text = Kit.Count(Place.Fill(), Style.Small, Align.Middle));
    }

    public ProgressBar Bar { get; }

    /// <summary>Another picture for the filled part.</summary>
    public string Sprite { set => fill.Sprite = value; }

    public string Text { set { if (text != null) text.Text = value; } }

    public void SetProgress(long current, long required)
    {
        Bar.Value = required > 0 ? (float)current / required : 1;
        Text = $"{current}/{required}";
    }
}
