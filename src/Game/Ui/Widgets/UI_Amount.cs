namespace Nivra.Game;

/// <summary>How many of something: by the slider, by steps that go on while a button is held, or all at once.</summary>
public sealed class UI_Amount : Component
{
    readonly Slider slider;
    readonly Label text;

    /// <param name="changed">The player chose another amount.</param>
    public UI_Amount(Action<long> changed)
    {
        Node.Place = Place.At(0, 0, 544, 104);
        Node.Add(
            text = Strong("", Place.Top(36), Style.Body),
            End(Texts.Least, Place.BottomLeft(0, 2, 76, 56), isMax: false),
            Step("buttons/minus", Place.BottomLeft(84, 2, 56, 56), -1),
            slider = Slide(Place.Bottom(24, up: 18, side: 176), value => { Show(); changed((long)value); }, whole: true),
            Step("buttons/plus", Place.BottomRight(84, 2, 56, 56), 1),
            End(Texts.Most, Place.BottomRight(0, 2, 76, 56), isMax: true));
    }

    public long Value => (long)slider.Value;

    public void SetRange(long least, long most, long value)
    {
        slider.SetRange(least, most, value);
        Show();
    }

    void Show() => text.Text = $"{Value:N0}/{slider.Max:N0}";

    UI_Button End(int name, Place at, bool isMax)
    {
        var button = Button(name, Look.Plain, at, () => slider.Value = isMax ? slider.Max : slider.Min);
        button.TextPlace = Place.Fill(8, 10, 8, 14);
        return button;
    }

    /// <summary>Steps stop at one; nothing at all has to be asked for.</summary>
    void Move(int way)
    {
        if (slider.Value + way >= 1) slider.Value += way;
    }

    Button Step(string sprite, Place at, int way) => IconButton(sprite, at, () => Move(way)).Repeats(() => Move(way));
}
