namespace Nivra.Game;

/// <summary>A button that costs something: what it does, and below it the price with its picture.</summary>
public sealed class UI_PriceButton : Component
{
    readonly UI_Button button;
    readonly Image icon;
    readonly Label price;

    public UI_PriceButton(Words text, Look look, Action press)
    {
        price = Strong("", Place.At(0, 0, 0, 32), Style.Body, Align.Left);
        (price.FitWidth, price.Shrink) = (true, false);
        // White and red both read on the dark ground, whatever the colour of the button.
        var tag = Group(Place.Bottom(32, up: 16, side: 20), new Box { Color = Style.Contour, Radius = 16 }.At(Place.Fill()),
            Row(Place.Fill(), gap: 4, parts: [icon = Picture("", Place.At(0, 0, 34, 34), Fit.Contain), price]));
        tag.Touchable = false;
        Node.Add(button = new UI_Button(text.Text, look).At(Place.Fill()).OnClick(press));
        button.button.Node.Add(tag);
        button.TextPlace = Place.Fill(Style.Inside, 8, Style.Inside, 48);
    }

    /// <param name="sprite">Picture of what is paid; none for words such as "free".</param>
    public void SetPrice(string sprite, string amount, bool tooMuch = false)
    {
        (icon.Sprite, icon.Node.On) = (sprite, sprite != "");
        (price.Text, price.Color) = (amount, tooMuch ? Style.Bad : Color.White);
    }

    public void SetPrice((string Sprite, string Amount, bool TooMuch) cost) => SetPrice(cost.Sprite, cost.Amount, cost.TooMuch);

    public string Text { set => button.Text = value; }
    public Look Look { set => button.Look = value; }

    public UI_PriceButton WhenGrey(Action explain)
    {
        button.WhenGrey(explain);
        return this;
    }

    public UI_PriceButton WhenGrey(int text)
    {
        button.WhenGrey(text);
        return this;
    }

    public void SetButtonActive(bool active) => button.SetButtonActive(active);
    public void SetButtonNotifyCation(bool waits) => button.SetButtonNotifyCation(waits);
}
