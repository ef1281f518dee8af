namespace Nivra.Game;

/// <summary>A button that costs something: what it does, and below it the price with its picture.</summary>
public sealed class UI_PriceButton : Component
{
    readonly UI_Button button;
    readonly Image icon;
    readonly Label price;

    public UI_PriceButton(Words text, Look look, Action press)
    {
        price = Count(Place.At(0, 0, 0, 36), Style.Body, Align.Left);
        (price.FitWidth, price.Shrink) = (true, false);
        var row = Row(Place.Bottom(36, up: 14), gap: 4, parts: [
            icon = Picture("", Place.At(0, 0, 36, 36), Fit.Contain), price]);
        row.Touchable = false;
        Node.Add(button = new UI_Button(text.Text, look).At(Place.Fill()).OnClick(press));
        button.button.Node.Add(row);
        button.TextPlace = Place.Fill(16, 6, 16, 44);
    }

    /// <param name="sprite">Picture of what is paid; none for words such as "free".</param>
    public void SetPrice(string sprite, string amount, bool tooMuch = false)
    {
        (icon.Sprite, icon.Node.On) = (sprite, sprite != "");
        (price.Text, price.Color) = (amount, tooMuch ? Color.Red : Color.White);
        icon.Node.Parent!.Get<Stack>()!.Renew();
    }

    public void SetPrice((string Sprite, string Amount, bool TooMuch) cost) => SetPrice(cost.Sprite, cost.Amount, cost.TooMuch);

    public void SetButtonActive(bool active) => button.SetButtonActive(active);
    public void SetButtonNotifyCation(bool waits) => button.SetButtonNotifyCation(waits);
}
