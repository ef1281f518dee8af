namespace Nivra.Game;

public sealed partial class ToolTipUI
{
    Node box = null!;
    Label title = null!, body = null!, owned = null!;
    UI_ItemInfo slot = null!;
    UI_Button viewButton = null!;

    protected override void Layout(Node root)
    {
        root.Add(box = Group(Place.At(0, 0, 0, 0),
            Picture("panels/tooltip", Place.Fill()),
            title = Strong("", default, color: Style.Gold),
            owned = Text("", default, Style.Small, color: Style.Faint),
            body = Text("", default, Style.Small, wrap: true),
            slot = new UI_ItemInfo(),
            viewButton = Button("", Look.Secondary, default, () => { })));
        // The press itself opens: the release would come too late, since every press closes the box.
        viewButton.button.OnPressed += () => view?.Invoke();
        slot.Node.Touchable = false;
        box.Attach(new Arrival());
    }

    /// <summary>The box is as large as its text; an item stands above it, beside its name.</summary>
    void Arrange(bool withItem)
    {
        var width = withItem ? WithItem : Math.Min(Widest, Math.Max(title.PreferredWidth, body.PreferredWidth) + 2 * Border);
        box.Resize(width, 0);
        body.Node.Place = Place.Top(0, side: Border);
        var high = body.Text == "" ? 0 : body.PreferredHeight;
        var (down, side) = (Border, withItem ? 112 + 16f : 0);
        body.Align = withItem ? Align.TopLeft : Align.Top;
        title.Align = owned.Align = withItem ? Align.Left : Align.Middle;

        title.Node.On = title.Text != "";
        title.Node.Place = Line(32);
        if (title.Text != "") down += 32;
        owned.Node.On = owned.Text != "";
        owned.Node.Place = Line(28);
        if (owned.Text != "") down += 28;
        viewButton.Node.Place = Place.TopLeft(Border + side, Border + 64, width - side - 2 * Border, 48);
        slot.Node.Place = Place.TopLeft(Border, Border, 112, 112);
        if (withItem) down = Border + 112;
        if (title.Text != "" || withItem) down += 12;

        body.Node.Place = Place.Top(high, down, Border);
        box.Resize(width, down + high + Border);

        Place Line(float height) => Place.TopLeft(Border + side, down, width - side - 2 * Border, height);
    }
}
