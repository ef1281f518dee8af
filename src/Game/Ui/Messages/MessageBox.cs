/*
 * Builds a box once around the given buttons and refits it at each Show. The text is measured at
 * its final width, and the height of the box follows from it, the buttons and an optional amount.
 */
namespace Nivra.Game;

/// <summary>A message with its buttons below: as high as its text needs, with an amount of something if there is one.</summary>
public sealed class MessageBox : Component
{
    const float Width = 608;

    readonly Node box;
    readonly Label title, text, value;
    readonly Image icon;
    readonly Node amount;

    public MessageBox(params ReadOnlySpan<Node> buttons)
    {
        title = Title();
        text = Text("", default, wrap: true);
        icon = Picture("", Place.At(0, 0, 64, 64), Fit.Contain);
        value = Text("", Place.At(0, 0, 0, 64), Style.Large, color: Style.Gold);
        value.FitWidth = true;
        amount = Row(Place.BottomMiddle(0, 128, Width - 128, 72), parts: [icon, value]);
        box = Group(Place.At(0, 0, Width, 0),
            Picture("panels/popup", Place.Fill()), title, text, amount,
            Row(Place.Bottom(Style.ButtonHeight, up: 32, side: 32), parts: buttons)).Decides();
        box.Attach(new Arrival());
        Node.Place = Place.Fill();
        Node.Add(Over(box));
    }

    /// <param name="sprite">Stands before the amount.</param>
    public void Show(string name, string message, string sum = "", string sprite = "")
    {
        title.Text = name;
        (text.Text, value.Text, icon.Sprite) = (message, sum, sprite);
        // Icon and amount are switched separately: a sum may stand without a sprite, but a sprite
        // without a sum stays unseen, as the whole row is off.
        icon.Node.On = sprite != "";
        amount.On = sum != "";
        // Sets the width for measuring: 608 - 96 = 512, the same as the final place leaves with 48
        // at each side. Different widths would wrap the lines differently from what was measured.
        text.Node.Place = Place.At(0, 0, Width - 96, 0);
        var high = Math.Max(text.PreferredHeight, 72);
        // The space under the text: margin, button and gap, plus 88 for the amount. The shortest
        // text, 72 high, gives a box of 248 plus the button's height, or 336 plus it with an
        // amount.
        var below = 32 + Style.ButtonHeight + 24 + (sum != "" ? 88 : 0);
        text.Node.Place = Place.Top(high, down: 64 + 32, side: 48);
        box.Resize(Width, 64 + 32 + high + 24 + below);
        box.GiveTimeToRead();
    }
}
