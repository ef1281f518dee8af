namespace Nivra.Game;

/// <summary>
/// A number that has just grown: counts up in half a second and goes by itself. The next one takes its place for its full time.
/// </summary>
public abstract class CountResultUI : baseUI
{
    const double ViewTime = 2, Counting = .5;

    Node band = null!;

    protected abstract Node[] Parts();

    protected override void Layout(Node root)
    {
        root.Touchable = false;
        root.Add(band = Group(Place.At(0, 20, Stage.Width, 88), Picture("panels/band", Place.Fill())).Add(Parts()));
    }

    protected void Count(int from, int to, Action<int> show)
    {
        show(from);
        PassBy(band, ViewTime);
        band.Number(from, to, Counting, value => show((int)MathF.Round(value)), "count");
    }
}
