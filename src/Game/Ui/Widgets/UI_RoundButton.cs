namespace Nivra.Game;

/// <summary>A way to another place: a round picture with its name below, and a red dot while something waits there.</summary>
public sealed class UI_RoundButton : Component
{
    public const float Width = 88, Height = 96;

    readonly Node closed, picture;
    readonly Label name;

    public UI_RoundButton(string icon, Words text, Action press)
    {
        Node.Place = Place.At(0, 0, Width, Height);
        name = Text(text, Place.Bottom(28, side: -20), Style.Small);
        (name.OutlineWidth, name.Outline) = (3, Style.Contour);
        Node.Add(Pressable(Place.Fill(), press,
            Picture("buttons/round", Place.TopMiddle(0, 0, 76, 76)),
            picture = Picture(icon, Place.TopMiddle(0, 8, 58, 58), Fit.Contain),
            closed = Picture("marks/lock", Place.TopMiddle(22, 40, 36, 36), Fit.Contain),
            name));
        Locked = false;
    }

    /// <summary>The way isn't open yet; a touch may still say why.</summary>
    public bool Locked { set => picture.Grey = closed.On = value; }

    /// <summary>The name, or what takes its place: a time that runs out.</summary>
    public string Text { set => name.Text = value; }

    /// <summary>Makes room for a second line below the name.</summary>
    public UI_RoundButton WithTwoLines()
    {
        (name.Size, name.Node.Place) = (18, Place.Bottom(52, up: -24, side: -8));
        return this;
    }

    /// <summary>Gives it the red dot of a menu, which looks after itself.</summary>
    public UI_RoundButton Marked(eIssueMarkMenuType menu) => Marked(() => IssueManager.IssueCheck(menu));

    public UI_RoundButton Marked(Func<bool> waits)
    {
        Node.Add(new IssueMark(waits).At(Place.TopRight(2, -4, 30, 30)));
        return this;
    }
}
