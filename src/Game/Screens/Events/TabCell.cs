/*
 * Gives scrolling tabs their common look; a press chooses the cell's Index in its grid, and
 * derived cells pass title and state to the protected Show.
 */
namespace Nivra.Game;

/// <summary>The way to a page, where there are so many that they scroll.</summary>
abstract class TabCell<T> : Cell<T>
{
    readonly Image ground;
    readonly Label name;
    readonly Node closed, dot;

    protected TabCell() => Node.Add(Pressable(Place.Fill(right: 4), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()), name = Strong("", Place.Fill(12, 12, 12, 2)),
        closed = Picture("marks/lock", Place.TopRight(-2, -2, 32, 32), Fit.Contain),
        dot = Badge(Place.TopRight(0, 0, 28, 28))).AsSwitch());

    /// <summary>
    /// A tab that isn't open is faded and wears the lock, and its dot stays off even if something
    /// waits there.
    /// </summary>
    protected void Show(int title, bool waits, bool open = true)
    {
        (ground.Sprite, ground.Node.Place) = Selected
            ? ("buttons/tab_on", Place.Fill())
            : ("buttons/tab_off", Place.Fill(top: 8));
        name.Text = StringTBL.GetData(title);
        name.On(Selected ? Look.Primary : Look.Plain);
        // Set after the look, which is chosen just above, so that this colour has the last word.
        if (!Selected) name.Color = Style.Faint;
        name.Node.Opacity = open ? 1 : .55f;
        (closed.On, dot.On) = (!open, open && waits);
    }
}
