/*
 * Plays one touch effect on a pooled node: a ring that grows while it fades, and a burst of
 * sparks. Play sets the starting state anew each time, then hands the node back to the pool by
 * itself after Life seconds.
 */
using static Nivra.Game.Kit;

namespace Nivra.Game;

/// <summary>A ripple with a few sparks.</summary>
public sealed class TouchFx : Component
{
    const double Fade = .35, Life = 2;

    static readonly ParticleStyle sparks = new()
    {
        Sprite = "effects/spark", Burst = 5, Life = (.25f, .45f), Speed = (60, 170), Drag = 2, Size = (12, 22),
        Growth = [.6f, 1, 0], Colors = [Colors.Read("fff3c4"), Colors.Read("ffe08a"), Color.Transparent],
    };

    readonly Image ring = Picture("shine/ring", Place.Fill());
    readonly Particles burst = new(sparks);

    public TouchFx()
    {
        (ring.Glow, ring.Color) = (true, Colors.Read("ffe9b0"));
        Node.Place = Place.At(0, 0, 88, 88);
        Node.Touchable = false;
        Node.Add(ring, burst.At(Place.At(0, 0, 0, 0)));
        (ring.Node.Opacity, burst.Node.On) = (0, false);
    }

    public void Play()
    {
        Node.Show();
        // Life outlasts both the ring's .35 seconds and the longest spark's .45, so neither is cut
        // off.
        Node.Later(Life, () => ResourceManager.ReturnToPool(nameof(TouchFx), Node));
        (ring.Node.Scale, ring.Node.Opacity) = (new(.2f), .9f);
        ring.Node.ScaleTo(1, Fade).Ease(Ease.OutCubic).RealTime();
        ring.Node.FadeTo(0, Fade).RealTime();
        // The title can be touched before the effects have been fetched.
        if (!Assets.HasSprite(sparks.Sprite)) return;
        burst.Restart();
        burst.Node.Show();
    }
}
