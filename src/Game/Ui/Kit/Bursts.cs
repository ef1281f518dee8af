namespace Nivra.Game;

/// <summary>Small explosions of joy.</summary>
public static class Bursts
{
    /// <summary>Golden stars that fly apart and sink.</summary>
    public static ParticleStyle Stars(int count, float speed = 260, float size = 26) => new()
    {
        Sprite = "cards/star_gold", Burst = count, Life = (.4f, .9f), Speed = (speed * .35f, speed),
        Drag = .9f, Gravity = new(0, -160), Size = (size * .45f, size), Growth = [.4f, 1, 0],
        Colors = [Color.White, Color.White, Color.Transparent], Spin = (-180, 180), Glow = false,
    };

    /// <summary>A ring of light that runs outwards.</summary>
    public static ParticleStyle Sparks(int count) => new()
    {
        Sprite = "effects/spark", Burst = count, Shape = SpawnShape.Ring, Outward = true, Life = (.5f, .8f), Speed = (280, 360),
        Drag = .9f, Size = (32, 64), Growth = [.4f, 1, 0], Colors = [Color.White, Style.Cream, Style.Gold],
    };

    /// <summary>For bursts that may follow each other so quickly that the one before is still in the air.</summary>
    public static GameObjectPool Pool(ParticleStyle style) => new(() =>
    {
        var burst = new Particles(style).At(Place.At(0, 0, 200, 200)).Node;
        burst.Attach(new AutoDestroyEffect { durationTime = style.Life.To });
        return burst;
    }, initSize: 2, stepSize: 2);

    /// <summary>One burst of such a pool, where the pool is.</summary>
    public static void Burst(this GameObjectPool pool) => pool.New().Get<AutoDestroyEffect>()!.Play(pool.Node.Center, pool);

    /// <summary>Sparks that come and go all over their place.</summary>
    public static readonly ParticleStyle Twinkles = new()
    {
        Sprite = "effects/spark", Rate = 14, Head = 2, Life = (.9f, 1.8f), Speed = (10, 40), Angle = (60, 120), Size = (18, 52),
        Shape = SpawnShape.Box, Growth = [0, 1, .5f, 0], Colors = [Color.White, Style.Cream, Style.Gold],
    };
}
