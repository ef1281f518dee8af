namespace Nivra.Engine;

/// <summary>
/// Shows nothing, but holds pictures ready that come only now and then and must not be waited for. Else they are read when they
/// are first drawn, and may be released between two times.
/// </summary>
public sealed class Reserve(params string[] sprites) : Visual
{
    protected internal override void Activated() => Assets.Prepare(sprites);

    protected internal override void Draw(Painter painter)
    {
        foreach (var name in sprites) _ = Assets.Sprite(name)?.Picture.Texture;
    }
}
