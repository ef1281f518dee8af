namespace Nivra.Game;

/// <summary>How many of something: by the slider, by steps that go on while a button is held, or all at once.</summary>
public sealed class UI_Amount : Component
{
    const float FirstRepeat = .5f, Repeat = .1f;

    readonly Slider slider;
    readonly Label text;
    float held, wait;

    /// <param name="changed">The player chose another amount.</param>
    public UI_Amount(Action<long> changed)
    {
        Node.Place = Place.At(0, 0, 544, 104);
        Node.Add(
            text = Strong("", Place.Top(36), Style.Body),
            Step("buttons/minus", Place.BottomLeft(0, 0, 60, 60), -1),
            slider = Slide(Place.Bottom(24, up: 18, side: 104), value => { Show(); changed((long)value); }, whole: true),
            Step("buttons/plus", Place.BottomRight(0, 0, 60, 60), 1));
    }

    public long Value => (long)slider.Value;

    public void SetRange(long least, long most, long value)
    {
        slider.SetRange(least, most, value);
        Show();
    }

    void Show() => text.Text = $"{slider.Value:N0} / {slider.Max:N0}";

    Button Step(string sprite, Place at, int way)
    {
        var button = IconButton(sprite, at, () => slider.Value += way);
        button.OnPressed += () => (held, wait) = (0, FirstRepeat);
        button.WhilePressed += () =>
        {
            if ((held += Time.Delta) <= wait) return;
            (held, wait) = (0, Repeat);
            slider.Value += way;
        };
        return button;
    }
}
