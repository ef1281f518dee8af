namespace Nivra.Game;

public sealed partial class ToolTipUI
{
    /// <summary>With an item: the height of all above the text, and the width beside the picture.</summary>
    const float Head = 160, NameWidth = 168;

    Node box = null!, decoObj = null!;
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
            decoObj = new Box { Color = Style.Gold.Fade(.4f) }.At(default),
            slot = new UI_ItemInfo().At(Place.TopLeft(Border - 4, Border + 4, 112, 112)),
            viewButton = Button("", Look.Secondary, Place.TopRight(Border - 4, 100, NameWidth, 44), () => { })));
        // The press itself opens: the release would come too late, since every press closes the box.
        viewButton.button.OnPressed += () => view?.Invoke();
        slot.Node.Touchable = false;
        box.Attach(new Arrival());
    }

    /// <summary>The box is as large as its text; an item stands above it, beside its name.</summary>
    void Arrange(bool withItem)
    {
        title.Wrap = withItem;
        var width = withItem ? WithItem : Math.Min(Widest, Math.Max(title.PreferredWidth, body.PreferredWidth) + 2 * Border);
        box.Resize(width, 0);
        body.Node.Place = Place.Top(0, side: Border);
        var high = body.Text == "" ? 0 : body.PreferredHeight;
        (body.Align, title.Align) = withItem ? (Align.TopLeft, Align.Left) : (Align.Top, Align.Middle);
        decoObj.On = title.Text != "";
        owned.Align = title.Align;

        var down = Head;
        if (withItem)
        {
            // Without a button the name and the count move down to the middle of the picture.
            var top = viewButton.Node.On ? 14 : owned.Text != "" ? 36 : 48;
            title.Node.Place = Place.TopRight(Border - 4, top, NameWidth, 60);
            owned.Node.Place = Place.TopRight(Border - 4, top + 58, NameWidth, 26);
        }
        else
        {
            title.Node.Place = Place.Top(32, Border, Border);
            owned.Node.Place = Place.Top(28, Border + 32, Border);
            down = Border + (title.Text != "" ? 48 : 0) + (owned.Text != "" ? 28 : 0);
        }
        decoObj.Place = Place.Top(2, down - 10, Border);
        body.Node.Place = Place.Top(high, down, Border);
        box.Resize(width, down + high + Border);
    }
}
