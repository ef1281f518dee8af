namespace Nivra.Game;

/// <summary>What drifts behind somebody, or through a place: a row of <see cref="Air"/>.</summary>
public sealed class EffectBG : Component
{
    int shown;

    public EffectBG() => (Node.Place, Node.Touchable) = (Place.Fill(), false);

    /// <param name="number">0 leaves the air clear.</param>
    public void Show(int number)
    {
        if (shown == number) return;
        shown = number;
        Node.Clear();
        if (Air.Of(number) is { } style) Node.Add(new Particles(style).At(Place.Fill()));
    }
}
