/*
 * Shows up to five dots in a row. Show(1, 3) turns on the first three and lights the second,
 * because shown counts from 0; a count above five still gives five dots.
 */
namespace Nivra.Game;

/// <summary>A dot for each group of monsters, the one on show lit.</summary>
sealed class WaveMarks : Component
{
    const int Most = 5;

    readonly Box[] marks = new Box[Most];

    public WaveMarks(float size)
    {
        for (var i = 0; i < Most; i++) marks[i] = new Box { Radius = size / 2 }.At(Place.At(0, 0, size, size));
        Node.Add(Row(Place.Fill(), gap: size / 2, parts: [.. marks.Select(mark => mark.Node)]));
    }

    public void Show(int shown, int count)
    {
        foreach (var (i, mark) in marks.Index())
            (mark.Node.On, mark.Color) = (i < count, i == shown ? Style.Gold : Style.Faint.Fade(.7f));
    }
}
