namespace Nivra.Game;

/// <summary>Small explosions of joy.</summary>
public static class Bursts
{
    /// <summary>Golden stars that fly apart and sink.</summary>
    public static ParticleStyle Stars(int count, float speed = 260, float size = 26) => new()
    {
        Sprite = "cards/star_gold", Burst = count, Life = (.4f, .9f), Speed = (speed * .35f, speed), Drag = .9f, Gravity = new(0, -160),
        Size = (size * .45f, size), Growth = [.4f, 1, 0], Colors = [Color.White, Color.White, Color.Transparent], Spin = (-180, 180), Glow = false,
    };

    /// <summary>Begins it anew.</summary>
    public static void Restart(this Particles burst)
    {
        burst.Node.Hide();
        burst.Node.Show();
    }
}
