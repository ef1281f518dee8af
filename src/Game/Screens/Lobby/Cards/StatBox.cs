/*
 * Sets an icon at the left of a dark plate and a right-aligned value beside it; the constructor
 * fixes icon and width, and Text replaces the value.
 */
namespace Nivra.Game;

/// <summary>A stat in short: its picture and the value.</summary>
public sealed class StatBox : Component
{
    readonly Label value;

    public StatBox(string icon, float width)
    {
        Node.Place = Place.At(0, 0, width, 40);
        Node.Add(Picture("panels/dark_panel", Place.Fill()), Picture(icon, Place.MiddleLeft(6, 0, 30, 30), Fit.Contain),
            value = Strong("", Place.Fill(left: 40, right: 12), 22, Align.Right));
    }

    public string Text { set => this.value.Text = value; }
}
