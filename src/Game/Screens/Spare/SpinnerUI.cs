/*
 * Turns a star over a glow, one full turn every 1.5 seconds. Init starts the loop, with a linear
 * ease so that the speed stays even from turn to turn.
 */
namespace Nivra.Game;

/// <summary>A star that turns while nothing can be touched.</summary>
public sealed class SpinnerUI : baseUI
{
    const double Turn = 1.5;

    Node star = null!;

    protected override void Layout(Node root) => root.Add(Over(
        Shine(Place.At(0, 0, 280, 280), Style.Gold),
        star = Picture("star_big_on_1", Place.At(0, 0, 88, 88), Fit.Contain)));

    protected override void Init() =>
        star.Animate(Turn, share => star.Rotation = -360 * share, "turn").Ease(Ease.Linear).Loop(thereAndBack: false);
}
