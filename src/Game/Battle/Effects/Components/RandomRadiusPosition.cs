namespace Nivra.Game;

/// <summary>Puts its object anywhere in a circle around another.</summary>
/// <param name="radius">In <see cref="RandomTrailEffect.Unit"/>s.</param>
public sealed class RandomRadiusPosition(Node player, int radius = 1) : Component
{
    protected override void Start()
    {
        var (sin, cos) = MathF.SinCos(Time.Random.NextSingle() * MathF.Tau);
        var offset = new Vector2(cos, sin) * MathF.Sqrt(Time.Random.NextSingle()) * radius * RandomTrailEffect.Unit;
        Node.MoveToCanvas(player.Center + offset);
    }
}
