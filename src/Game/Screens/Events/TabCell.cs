namespace Nivra.Game;

/// <summary>The way to a page, where there are so many that they scroll.</summary>
abstract class TabCell<T> : Cell<T>
{
    readonly Image ground;
    readonly Label name;
    readonly Node closed, dot;

    protected TabCell() => Node.Add(Pressable(Place.Fill(right: 4), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()), name = Text("", Place.Fill(8, 8, 8, 8)),
        closed = Picture("marks/lock", Place.BottomRight(2, 4, 34, 34), Fit.Contain), dot = Badge(Place.TopRight(0, 0, 28, 28))));

    protected void Show(int title, bool waits, bool open = true)
    {
        ground.Sprite = Selected ? "buttons/tab_on" : "buttons/tab_off";
        name.Text = StringTBL.GetData(title);
        name.Color = Selected ? Style.Ink : Style.Faint;
        name.Node.Opacity = open ? 1 : .4f;
        (closed.On, dot.On) = (!open, open && waits);
    }
}
